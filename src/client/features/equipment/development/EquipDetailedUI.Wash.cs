/*
 * Lets the player roll one attribute of the worn piece anew and decide on the result. The result
 * waits in the piece's refineData, which Rolled reads, so the view keeps no copy of it.
 * RefreshRightWash first settles which place is chosen and whether it is locked, then draws rows,
 * costs and result from that. Wash sends the chosen place, OnClickWashChange keeps the result, and
 * ShowIsSaveWashResult asks before the player moves on and the result is given up.
 */
using GameData;
using Package;

namespace Game;

// One of the attributes that were rolled for the piece is rolled anew. What comes out waits until the player keeps it or not.
public partial class EquipDetailedUI
{
    private const int OnlyThatOneText = 505045;
    private const int BestIsLostText = 505048;
    private const int RangeSize = 18;
    private const int WashedFX = 1503;
    private const int KeptFX = 109;

    /// <summary>
    /// Counts from 0 and serves both as the index into excellentAttrs and as the position that is
    /// sent.
    /// </summary>
    private int currentSelectWashIndex;

    /// <summary>A piece that was washed once is only washed in the same place.</summary>
    private bool isLockWashPos;

    /// <summary>
    /// True when there is nothing to lose: another page is open, or no result waits.
    /// </summary>
    public bool IsFirstWash => currentEquipDetailedUIState != EquipDetailedUIState.EquipWash || Rolled is null;

    /// <summary>What a wash has brought and the player hasn't decided on.</summary>
    private NoteData? Rolled => Worn?.refineData is { attrId: > 0 } rolled ? rolled : null;

    private void InitWash()
    {
        for (var i = 0; FindIfExist($"BrilliantAttr{i + 1}") is { } row; i++)
        {
            // A copy for each handler; they would otherwise share the loop variable and its last
            // value.
            var index = i;
            row.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickSelectExcellentAttrPosBtn(index);
        }
        On("BtnCheckBrilliantAttr", () => EquipWashCheckUI.OpenView()?.RefreshUI(Worn?.cfgId ?? 0));
        OnSingle("BtnWash", OnClickWashBtn);
        OnSingle("BtnWashChange", OnClickWashChange);
    }

    private void RefreshRightWash()
    {
        var attributes = Worn?.excellentAttrs ?? [];
        ShowPart("NoExcellentAttr", attributes.Count == 0);
        ShowPart("HaveExcellentAttr", attributes.Count > 0);
        if (Worn is not { } piece || attributes.Count == 0)
        {
            return;
        }
        // The place of a waiting result goes before the one noted on the piece. A negative number
        // means that no place is fixed yet.
        var place = Rolled?.position ?? piece.position;
        // A fixed place overrules the choice. Otherwise the choice stays but is held inside the
        // list: index 4, left from a piece with more attributes, becomes 2 when there are 3.
        currentSelectWashIndex = place >= 0 ? place : Math.Min(currentSelectWashIndex, attributes.Count - 1);
        isLockWashPos = place >= 0;
        ShowWashRows(piece);
        ShowWashCosts(piece);
        ShowPart("BtnWashChange", Rolled is not null);
        SetText("ExtraAttrText", Rolled is { } rolled
            ? $"{Describe(rolled.attrId, rolled.value, rolled.color)}  <size={RangeSize}>{EquipGlobal.GetExcellentRangeText(piece.cfgId, rolled.attrId)}</size>"
            : Words.Of(EquipChineseID.WashFirstOperateChineseID));
    }

    /// <summary>
    /// The share only sets the colour, which is used for both colours of the text.
    /// </summary>
    private static string Describe(int attrId, long value, float share)
    {
        var color = EquipGlobal.GetExcellentTypeColor(share);
        return AttrUtility.GetStandardAddDesc(attrId, value, color, color);
    }

    private void ShowWashRows(EquipSimpleInfo piece)
    {
        for (var i = 0; FindIfExist($"BrilliantAttr{i + 1}") is { } row; i++)
        {
            row.SceneObject.SetActive(i < piece.excellentAttrs.Count);
            // Rows beyond the attributes get null and keep their old text, which doesn't show
            // because they are hidden.
            if (piece.excellentAttrs.ElementAtOrDefault(i) is { } attr)
            {
                row.Find("AttrText")!.GetComponent<Text>()!.Content = Describe(attr.attrId, attr.value, attr.color);
                row.Find("AttrRangeText")!.GetComponent<Text>()!.Content = EquipGlobal.GetExcellentRangeText(piece.cfgId, attr.attrId);
            }
            row.Find("BrilliantSelectImg")!.SceneObject.SetActive(i == currentSelectWashIndex);
            row.Find("BrilliantLockImg")!.SceneObject.SetActive(i == currentSelectWashIndex && isLockWashPos);
        }
    }

    private void ShowWashCosts(EquipSimpleInfo piece)
    {
        var costs = Rules.ExcellentAttributes.WashPrice(GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)!);
        for (var i = 0; FindIfExist($"WashCostRegion{i + 1}") is { } region; i++)
        {
            // The view has a fixed number of regions; those without a price are hidden.
            region.SceneObject.SetActive(i < costs.Count);
            if (i < costs.Count)
            {
                var (item, count) = costs[i];
                ResourceManager.SetSprite(region.Find("ImageWashCost")!.GetComponent<Image>()!, GameDataUtils.GetItemLitterIcon(item));
                region.Find("TextCostNumWash")!.GetComponent<Text>()!.Content = GetCostContent(count, BackpackManager.Instance.OnGetGoodCount(item));
            }
        }
    }

    private void OnClickSelectExcellentAttrPosBtn(int index)
    {
        // Comes before the check of the lock, so a click on the locked row itself brings no
        // message.
        if (index == currentSelectWashIndex)
        {
            return;
        }
        if (isLockWashPos)
        {
            Toast.Show(OnlyThatOneText);
            return;
        }
        // The refresh keeps this choice, because without a lock no fixed place overrules it.
        currentSelectWashIndex = index;
        RefreshRightWash();
    }

    private void OnClickWashBtn()
    {
        // A new wash replaces the waiting result, so one whose share has reached 1 is only given
        // up after a question. Lower ones go without asking.
        if (Rolled is { color: >= 1 })
        {
            Dialog.Ask(BestIsLostText, Wash);
        }
        else
        {
            Wash();
        }
    }

    private void Wash()
    {
        // Read anew, since Wash can run from the dialog some time after the click.
        if (Worn is { } piece)
        {
            Manager.SendRefineEquipReq((int)currentSelectPos, currentSelectWashIndex, piece.equipId);
        }
    }

    private void OnClickWashChange()
    {
        if (Worn is { } piece && Rolled is { } rolled)
        {
            // Attribute and position come from the result and not from the chosen row, so what is
            // kept is what was rolled.
            Manager.SendRefineEquipResultAckReq((int)currentSelectPos, rolled.attrId, piece.equipId, rolled.position);
        }
    }

    private void OnRefineEquipRes(ExcellentAttr attr)
    {
        // Without a waiting result, or on another page, there is nothing to draw here.
        if (!IsFirstWash)
        {
            RefreshRightWash();
            Play(WashedFX, "ExtraAttrFX");
        }
    }

    private void OnRefineEquipResultAckRes(int part)
    {
        RefreshPiece();
        Play(KeptFX, "CenterFX");
    }

    /// <summary>Before the player goes on from a result that waits: it would be lost.</summary>
    private void ShowIsSaveWashResult(Action goOn)
    {
        // Nothing waits, so the player goes on without a question.
        if (IsFirstWash)
        {
            goOn();
            return;
        }
        Dialog.Ask(EquipChineseID.IsSaveWashTipChineseID, () =>
        {
            if (Manager.GetLib(currentSelectPos) is { } part)
            {
                // Sent before goOn, which may choose another part; the request has to name the
                // part whose result is dropped.
                Manager.SendCancelRefineDataReq((int)currentSelectPos, part.wearingId);
            }
            // Runs even when the part isn't found, so the player isn't held up.
            goOn();
        });
    }
}
