using GameData;
using Package;

namespace Game;

/// <summary>The divine arms: the chosen one in its light, what it gives, and what it can be fed.</summary>
public class GodSoldierUI : UIBase<GodSoldierUI>
{
    private const int Title = 110043;
    private const int TouchTime = 200;
    private const int GroundDepth = 2000;
    private const int BodyDepth = 2002;
    private const int FrontDepth = 2003;
    private const int TopDepth = 2004;
    private const int UnsealingFX = 3710;
    private const uint UnsealingTime = 500;
    private const int TouchFX = 3702;
    private const int LevelUpFX = 2206;
    private const int PowerText = 530271;
    private const int OpensText = 530272;
    private const int UnsealText = 530273;
    private const int FullText = 530274;
    private const int FullTitle = 530275;
    private const int RaiseText = 530276;
    private const int NextTitle = 530277;
    private const int RankButtonText = 510086;
    private const int RankText = 510087;

    private static readonly (int Effect, int Depth, float Y)[] Ground =
        [(3701, GroundDepth, -205), (3711, GroundDepth, -210), (3712, FrontDepth, -260), (3712, FrontDepth, -260), (3712, FrontDepth, -260)];

    /// <summary>Of each kind, and how far it lies from the middle of its picture.</summary>
    private static readonly (int Effect, float X, float Y)[] Glows = [(3703, 5, 19), (3707, 2, 36), (3705, 29, 20), (5009, 0, 10), (5008, -6, 5)];

    private readonly List<int> mFxBottomIds = [];
    private ChoiceList<GodSoldierToggle, GodWeaponInfo> soldiers = null!;
    private ChoiceList<GodSoldierItem, int> materials = null!;
    private ListPool attributes = null!;
    private int mFxOpenGodId;

    /// <summary>As it was shown last. What has grown since is seen to grow.</summary>
    private GodWeaponInfo? shown;
    private long shownPower;
    private bool mIsNeedRankUp;

    private static GodSoldierManager Manager => GodSoldierManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        soldiers = new(FindComponent<ListPool>("Toggles"), static (toggle, soldier) => toggle.SetData(soldier), Refresh);
        materials = new(FindComponent<ListPool>("Grid"), static (cell, item) => cell.SetData(item), static _ => { });
        attributes = FindComponent<ListPool>("AttrPanel");
        On("BtnUpGrade", OnClickUpGrade);
        FindComponent<ButtonCustom>("EffectPanel").onClickEventData = OnClickEffect;
    }

    protected override void AddListeners() => Listen<int>(EventNames.GodSoldierListNty, OnGodListPush);

    /// <summary>At every showing on the first one.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title, "", () =>
        {
            Close();
            SoundManager.SetBGMFade(true);
        });
        shown = null;
        ShowGround(false); // the end of a scene takes effects along
        soldiers.Show(Manager.GodList);
        WaitUI.CloseUI(0);
    }

    private void OnGodListPush(int type)
    {
        if (isVisible)
        {
            soldiers.Show(Manager.GodList, Manager.GodList.ToList().FindIndex(soldier => soldier.Type == (soldiers.Chosen?.Type ?? type)));
        }
    }

    private void Refresh(GodWeaponInfo soldier)
    {
        var before = shown?.Type == soldier.Type ? shown : null;
        shown = soldier;
        ShowBody(soldier, before is { isOpen: false } && soldier.isOpen);
        ShowMaterials(soldier, before != null);
        ShowGrowth(soldier, before);
    }

    private void ShowBody(GodWeaponInfo soldier, bool isNew)
    {
        if (isNew)
        {
            PlayThen(UnsealingFX, FindTransform("EffectPanel"), TopDepth, UnsealingTime, () => ShowBody(shown!, false));
            return;
        }
        var body = FindComponent<Image>("Body");
        ResourceManager.SetSprite(body, ResourceManager.GetIconSprite("shenbing_" + soldier.Type));
        body.Color = soldier.isOpen ? Color.White : new Color(0.4f, 0.4f, 0.4f, 1);
        ShowPart("Lock", !soldier.isOpen);
        FXSpineManager.Instance.DeleteSpine(mFxOpenGodId, true);
        mFxOpenGodId = soldier.isOpen && Glows.ElementAtOrDefault(soldier.Type - 1) is { Effect: > 0 } glow
            ? FXSpineManager.Instance.PlaySpine(glow.Effect, body.Transform, prefabName, BodyDepth, xOffset: glow.X, yOffset: glow.Y)
            : 0;
        ShowGround(soldier.isOpen);
    }

    private void ShowGround(bool isOn)
    {
        if (isOn == mFxBottomIds.Count > 0)
        {
            return;
        }
        if (isOn)
        {
            mFxBottomIds.AddRange(Ground.Select(part =>
                FXSpineManager.Instance.PlaySpine(part.Effect, FindTransform("EffectPanel"), prefabName, part.Depth, yOffset: part.Y)));
        }
        else
        {
            mFxBottomIds.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, true));
            mFxBottomIds.Clear();
        }
    }

    /// <param name="isSame">the chosen food stays while there is some left</param>
    private void ShowMaterials(GodWeaponInfo soldier, bool isSame)
    {
        var items = GameTables.Instance.Row<SShenBingPeiZhi>(soldier.Type)?.material ?? [];
        var chosen = isSame ? items.IndexOf(materials.Chosen) : -1;
        if (chosen < 0 || !Has(items[chosen]))
        {
            chosen = items.FindIndex(Has) is >= 0 and var first ? first : Math.Max(0, chosen);
        }
        materials.Show(items, chosen);
    }

    private static bool Has(int item) => BackpackManager.Instance.OnGetGoodCount(item) > 0;

    private void ShowGrowth(GodWeaponInfo soldier, GodWeaponInfo? before)
    {
        var levels = GodSoldierManager.LevelsOf(soldier.Type);
        var current = soldier.isOpen ? levels.ElementAtOrDefault(soldier.gLevel - 1) : null;
        var next = levels.ElementAtOrDefault(soldier.gLevel);
        mIsNeedRankUp = current != null && RankUpChangeManager.Instance.CurRank < next?.advancedStep;
        FindComponent<Image>("ExpSlider").FillAmount = next is null ? 1 : (float)soldier.gExp / next.EXP;
        SetText("txExp", next is null ? "MAX" : $"{soldier.gExp}/{next.EXP}");
        SetText("txAttrTitle", Words.Of(next is null ? FullTitle : current is null ? UnsealText : NextTitle));
        SetText("txUpGrade", Words.Of(mIsNeedRankUp ? RankButtonText : current is null ? UnsealText : RaiseText));
        SetText("txOpenTips", next is null ? Words.Of(FullText) : current is null ? GodSoldierToggle.NameOf(soldier) + Words.Of(OpensText) : "");
        SetText("txRankUpTips", mIsNeedRankUp ? Words.Of(RankText, next!.advancedStep) : "");
        ShowPart("BtnUpGrade", next != null);
        ShowPart("MaxLevel", next is null);
        if (before?.gLevel < soldier.gLevel)
        {
            FXSpineManager.Instance.PlaySpine(LevelUpFX, FindTransform("ExpBar"), prefabName, GroundDepth + 1);
        }
        ShowAttributes(Gains(current ?? next), current is null ? null : Gains(next), before != null);
    }

    private static Attrs? Gains(SShenBingDengJi? level) => GameTables.Instance.Row<Attrs>(level?.attrID ?? 0);

    private void ShowAttributes(Attrs? now, Attrs? next, bool isSame)
    {
        attributes.Create(now?.attrs.Count ?? 0, place => attributes.GetItemComponent<GrowthLine>(place).Show(
            AttrUtility.GetAttrName(now!.attrs[place]),
            AttrUtility.GetAttrValueDisplay(now.attrs[place], now.values[place]),
            next is null ? "" : AttrUtility.GetAttrValueDisplay(now.attrs[place], next.values[place])));
        var power = EquipGlobal.CalculateFightingByIDAndValue(now?.attrs, now?.values);
        var text = FindComponent<Text>("txPower");
        XUtility.AddMissingComponent<ChangeNumAnim>(text.SceneObject).ShowChangeNumAnim(
            ChangeNumAnim.AnimType.Normal, text, isSame ? shownPower : power, power, null, number => text.Content = Words.Of(PowerText) + number);
        shownPower = power;
    }

    private void OnClickUpGrade()
    {
        if (mIsNeedRankUp)
        {
            LinkNavigationManager.OpenRankUpChangeUI();
        }
        else if (shown is null || GodSoldierManager.WaitUpGradeRes)
        {
            return;
        }
        else if (Has(materials.Chosen))
        {
            Manager.SendUpGradeGodSoldier(shown.Type, materials.Chosen);
        }
        else if (GameTables.Instance.Row<SShenBingPeiZhi>(shown.Type) is { } row && row.material.Find(Has) is > 0 and var other)
        {
            materials.Show(row.material, row.material.IndexOf(other));
            Manager.SendUpGradeGodSoldier(shown.Type, other);
        }
        else
        {
            LinkNavigationManager.ItemNotEnoughToLink(materials.Chosen, true, null, true);
        }
    }

    /// <summary>A spark where one touches it.</summary>
    private void OnClickEffect(PointerEvent touch)
    {
        UIStateSystem.LockOfClickInterval(TouchTime);
        var panel = FindComponent<RectTransform>("EffectPanel");
        if (panel.TryGetLocalPoint(touch.Position, touch.PressCamera, out var place))
        {
            FXSpineManager.Instance.PlaySpine(TouchFX, panel, prefabName, TopDepth, xOffset: place.X, yOffset: place.Y);
        }
    }
}
