/*
 * Shows the level of the chosen part and lets the player raise it. Try notes the part and sends;
 * OnIntensifyPosSuccessOrFailed gets the answer and starts Roll, which fills the bar through the
 * gained levels. RefreshRightStrengthen stops a running roll, unlocks the buttons and draws the
 * present state at once, and Roll itself ends with it. While roll isn't null no other try is sent.
 */
using System.Collections;
using GameData;
using Package;

namespace Game;

// The level of the part. A try fills a bar: the fuller, the likelier the next level.
public partial class EquipDetailedUI
{
    private const int AnswerText = 530236;
    private const int NothingMoreText = 510102;
    private const int BurstFX = 3801;
    private const int BarFullFX = 2206;
    private const int LevelUpFX = 102;
    private const int EffectDepth = 2007;
    private const int Bursts = 5;

    /// <summary>Seconds that the bar takes for a whole level, or for several at once.</summary>
    private const float LevelTime = 0.75f;

    private Image bar;
    private EquipLibType.ELT triedPart;
    private Routine? roll;

    /// <summary>
    /// A row holds what it takes to reach its level: a part at 4 reads row 5. Null means that the
    /// part is at the top.
    /// </summary>
    private static zBuWeiQiangHua? NextLevel(EquipLib part) => GameTables.Instance.Row<zBuWeiQiangHua>(part.lv + 1);

    /// <summary>There is a next level, and the worn piece is good enough for it.</summary>
    private static bool CanRise(EquipLib part) =>
        NextLevel(part) is { } next && GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(Manager.GetWorn(part)?.cfgId ?? 0)?.step >= next.openStep;

    private void InitStrengthen()
    {
        bar = FindComponent<Image>("nextLevelTip");
        OnSingle("BtnStrengthen", () => Try(Manager.SendIntensifyPositionReq));
        // This request takes only the part, so the second argument is dropped to fit Try.
        OnSingle("BtnAutoStrengthen", () => Try((part, _) => Manager.SendAutoIntensifyPositionReq(part)));
    }

    private void RefreshRightStrengthen()
    {
        if (Manager.GetLib(currentSelectPos) is not { } part || Worn is not { } piece)
        {
            return;
        }
        // Must come first, or a running roll would go on writing over what is drawn here.
        RemoveStrengthSuccessRationAni();
        var canRise = CanRise(part);
        ShowAttributes(piece.cfgId, part.lv, canRise);
        ShowButtons(part, canRise);
        ShowPart("StrengthenCost", canRise);
        ShowStrengthenCost();
        ShowBar(part.blessValue, part);
    }

    private void ShowStrengthenCost()
    {
        // Only the first coin and its cost are shown. Without a next level the old text stays, but
        // RefreshRightStrengthen has hidden the cost then.
        if (Manager.GetLib(currentSelectPos) is { } part && NextLevel(part) is { coinType: [var coin, ..], cost: [var cost, ..] })
        {
            SetText("TextCostNumStrengthen1", GetCostContent(cost, BackpackManager.Instance.OnGetGoodCount(coin)));
            ResourceManager.SetSprite(FindComponent<Image>("ImageStrengThenCost1"), GameDataUtils.GetItemLitterIcon(coin));
        }
    }

    private void ShowAttributes(int cfgId, int level, bool canRise)
    {
        var attributes = GameTables.Instance.Row<Attrs>(GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(cfgId)?.attrBaseValue ?? 0);
        var (now, after) = (EquipGlobal.GetEquipmentProperties(cfgId, level), EquipGlobal.GetEquipmentProperties(cfgId, level + 1));
        for (var i = 0; FindIfExist($"Attr{i + 1}Strengthen") is { } line; i++)
        {
            line.SceneObject.SetActive(i < now.Count);
            if (i < now.Count)
            {
                // The lists run side by side: one index gives the type in the row and the values
                // of this level and the next.
                var type = attributes!.attrs[i];
                line.GetComponent<GrowthLine>()!.Show(
                    AttrUtility.GetAttrName(type),
                    AttrUtility.GetAttrValueDisplay(type, now[i]),
                    canRise && after[i] != now[i] ? AttrUtility.GetAttrValueDisplay(type, after[i]) : "");
            }
        }
    }

    private void ShowButtons(EquipLib part, bool canRise)
    {
        ShowPart("BtnStrengthen", canRise);
        ShowPart("BtnAutoStrengthen", canRise);
        ShowPart("BtnStrengthenFull", !canRise);
        SetText("BtnStrengthenFull", Words.Of(NextLevel(part) is null ? EquipChineseID.FullLevelChineseID : NothingMoreText));
    }

    /// <summary>What fills the bar at once, without a roll.</summary>
    private void ShowBar(int bless, EquipLib part)
    {
        bar.FillAmount = ShareOf(part);
        // Without a next level the text says so. A part that can rise and has less than it needs
        // shows "30/120"; in the other cases the value goes into a text of its own.
        SetText("NextSuccessRatio", NextLevel(part) is not { } next ? Words.Of(EquipChineseID.FullLevelChineseID)
            : CanRise(part) && bless < next.proficiency ? $"{bless}/{next.proficiency}"
            : Words.Of(AnswerText, bless));
    }

    /// <summary>
    /// 30 of 120 gives 0.25; without the cast the division of whole numbers would give 0. A surplus
    /// is cut to 1, and a part that can't rise shows a full bar.
    /// </summary>
    private static float ShareOf(EquipLib part) =>
        CanRise(part) ? Math.Min(1, (float)part.blessValue / NextLevel(part)!.proficiency) : 1;

    /// <summary>"x120", red while there is less.</summary>
    private static string GetCostContent(long need, long have) => ItemCost.RedWhenShort($"x{need}", have, need);

    private void Try(Action<int, int> send)
    {
        if (Manager.GetLib(currentSelectPos) is not { } part || !CanRise(part))
        {
            Toast.Show(NothingMoreText);
            return;
        }
        if (roll is null)
        {
            // Kept because the player can choose another part before the answer comes.
            triedPart = currentSelectPos;
            send((int)currentSelectPos, 0);
        }
    }

    private void OnIntensifyPosSuccessOrFailed(bool isSuccess)
    {
        if (!IsActiveAndEnabled)
        {
            return;
        }
        // The answer is no longer for what is on the screen, so the view is only redrawn, without
        // a roll.
        if (triedPart != currentSelectPos || currentEquipDetailedUIState != EquipDetailedUIState.EquipStrengthen || Manager.GetLib(triedPart) is not { } part)
        {
            Refresh();
            return;
        }
        // Read before the refresh, so that the roll starts from what the player saw. During a roll
        // the bar stands somewhere on its way, and the part's own share is taken instead.
        var from = roll is null ? bar.FillAmount : ShareOf(part);
        RefreshPiece();
        // Two rolls at once would both write to the bar.
        StopRoutine(roll);
        // The difference is the number of levels gained: 7 after 5 gives 2, a try without a rise
        // gives 0.
        roll = StartRoutine(Roll(part, from, part.lv - Manager.LastLv));
    }

    /// <summary>Fills the bar from where it was, as often as levels were gained. Meanwhile nothing else can be pressed.</summary>
    private IEnumerator Roll(EquipLib part, float share, int levels)
    {
        var target = ShareOf(part);
        // Several levels share the same time: three take 0.25 seconds each. Max keeps a try
        // without a rise from dividing by 0.
        var time = LevelTime / Math.Max(1, levels);
        LockButtons(true);
        yield return null; // with nothing to fill it would end before it is noted as running
        // Counts the levels still to come. At level 7 after a gain of 2 it shows +5 and +6, each
        // with a bar filled to the end, then +7 with the bar filled up to the target.
        for (var passed = levels; passed >= 0; passed--)
        {
            center.level.Content = part.lv > passed ? $"+{part.lv - passed}" : "";
            // The amount needed at the level shown just now, not at the final one; 0 when there is
            // no further row.
            var most = GameTables.Instance.Row<zBuWeiQiangHua>(part.lv - passed + 1)?.proficiency ?? 0;
            for (var end = passed > 0 ? 1 : target; share < end;)
            {
                var next = Math.Min(end, share + FrameClock.UnscaledDeltaTime / time);
                // True when the step crosses a fifth of the bar: from 0.38 to 0.41 the products
                // are 1.9 and 2.05, so the whole part goes from 1 to 2. The full bar is left out,
                // as it has effects of its own.
                if ((int)(next * Bursts) > (int)(share * Bursts) && next < 1)
                {
                    Play(BurstFX, "ExploredFXRoot");
                }
                bar.FillAmount = share = next;
                SetText("NextSuccessRatio", $"{(int)(share * most)}/{most}");
                yield return null;
            }
            if (passed > 0)
            {
                // The next level begins with an empty bar; only the first one starts from the old
                // share.
                share = 0;
                Play(BarFullFX, "StrengthSliderFX");
                Play(LevelUpFX, "CenterFX");
            }
        }
        // Brings back the exact texts, sets roll to null and unlocks the buttons. It stops this
        // very routine, so it has to be the last step.
        RefreshRightStrengthen();
    }

    /// <summary>
    /// Stopping and unlocking belong together: a roll that is cut short never reaches its own end,
    /// and the buttons would stay locked.
    /// </summary>
    private void RemoveStrengthSuccessRationAni()
    {
        StopRoutine(roll);
        roll = null;
        LockButtons(false);
    }

    private void LockButtons(bool isRolling)
    {
        ShowPart("StrengthFXMask", isRolling);
        Enable("BtnStrengthen", !isRolling);
        Enable("BtnAutoStrengthen", !isRolling);
    }

    private int Play(int effect, string place, int depth = EffectDepth) => FXSpineManager.Instance.PlaySpine(effect, FindTransform(place), prefabName, depth);
}
