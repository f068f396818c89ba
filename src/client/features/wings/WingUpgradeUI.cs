using GameData;

namespace Game;

/// <summary>The pair of wings that grows: first it is made of fragments, then raised level by level.</summary>
public class WingUpgradeUI : UIBase<WingUpgradeUI>
{
    private const int Wing = WingManager.WINGSYS_WINGID;
    private const int Lines = 6;
    private const int NotActiveText = 530579;
    private const int RankText = 237038;

    private const int CanActiveFX = 2201;
    private const int IconFX = 2203;
    private const int ActiveFX = 2205;
    private const int UpgradeFX = 2208;
    private const int ProgressFX = 2206;
    private const float ProgressFXSize = 0.6f;
    private const int FXDepth = 2001;

    private int m_fxIconSpine;
    private int m_fxCanActiveSpine;

    protected override void InitUI()
    {
        base.InitUI();
        On("btnActive", static () => WingManager.Instance.SendWingComposeReq(Wing));
        On("btnUpgrade", Upgrade);
        On("btnWear", static () => WingManager.Instance.SendWingWearReq(Wing));
        On("btnUndress", static () => WingManager.Instance.SendWingHiddenReq(true));
        On("btnWash", WingManager.Instance.GetWingWashInfo);
        On("btnIcon", OpenLooks);
    }

    protected override void AddListeners()
    {
        Listen(WingManager.EventNames.Changed, Refresh);
        Listen(EventNames.OnUpdateGoods, Refresh);
        Listen<int>(WingManager.EventNames.Activated, _ => Play(ActiveFX));
        Listen(WingManager.EventNames.Raised, () =>
        {
            Play(UpgradeFX);
            Play(ProgressFX, "CostBar", ProgressFXSize);
        });
    }

    protected override void UpdateDataUI() => Refresh();

    protected override void OnDisable()
    {
        StopEffect(ref m_fxIconSpine);
        StopEffect(ref m_fxCanActiveSpine);
        base.OnDisable();
    }

    private void Refresh()
    {
        var lv = WingManager.GetWingLv(Wing);
        if (!isVisible || WingManager.GetWingLvInfo(Wing, lv) is not { } row)
        {
            return;
        }
        var isOwned = lv > 0;
        var isMax = isOwned && WingManager.IsMaxWingLv(Wing, lv);
        var rank = WingManager.GetNextJobLv(Wing, lv);
        var isBarred = isOwned && !isMax && RankUpChangeManager.Instance.CurRank < rank;
        SetText("txtName", TextColorMgr.GetColorByQuality(row.name, row.color));
        SetText("txtLv", isOwned ? $"Lv.{lv}" : Words.Of(NotActiveText));
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(row.icon));
        ImageColorMgr.SetImageColor(FindComponent<Image>("Icon"), !isOwned);
        ShowLines(row, isMax ? null : WingManager.GetWingLvInfo(Wing, lv + 1));
        ShowCost(isMax ? null : isOwned ? row.update.Select(static part => (part.key, part.value)).FirstOrDefault()
            : WingManager.GetWingInfo(Wing)?.activation.Select(static part => (part.key, part.value)).FirstOrDefault());
        SetText("ChangeCareerLimit", isBarred ? Words.Of(RankText, rank) : "");
        ShowPart("maxLevelTip", isMax);
        ShowPart("btnActive", !isOwned);
        Enable("btnActive", WingManager.IsCanActiveWing(Wing));
        ShowPart("btnUpgrade", isOwned && !isMax && !isBarred);
        ShowPart("btnWear", isOwned && !WingGlobal.IsWingWearAndNoHidden(Wing));
        ShowPart("btnUndress", WingGlobal.IsWingWearAndNoHidden(Wing));
        ShowPart("btnWash", isOwned);
        ShowPart("btnWashPoint", WingManager.Instance.CanWash);
        Attract(ref m_fxIconSpine, IconFX, "IconFX", isOwned && WingManager.Instance.firstGetWingDetail);
        Attract(ref m_fxCanActiveSpine, CanActiveFX, "ActiveFX", WingManager.IsCanActiveWing(Wing));
    }

    /// <summary>Before there are wings the first level stands behind the arrows.</summary>
    private void ShowLines(wingLv row, wingLv? next)
    {
        var (now, then) = (GameTables.Instance.Row<Attrs>(row.templateId), GameTables.Instance.Row<Attrs>(next?.templateId ?? 0));
        for (var i = 0; i < Lines; i++)
        {
            var line = FindComponent<GrowthLine>("Line" + (i + 1));
            var type = (then ?? now)?.attrs.ElementAtOrDefault(i) ?? 0;
            line.SceneObject.SetActive(type != 0);
            if (type != 0)
            {
                line.Show(AttrUtility.GetAttrName(type), Value(now), then is null ? "" : Value(then));
            }

            string Value(Attrs? from) => AttrUtility.GetAttrValueDisplay(type, from is null ? 0 : (long)AttrUtility.GetAttValue(from, type));
        }
    }

    private void ShowCost((int Item, int Count)? price)
    {
        ShowPart("Cost", price is { Item: > 0 });
        if (price is { Item: > 0 and var item, Count: var count })
        {
            CostItemShow.SetItem(FindTransform("CostItem").SceneObject, item, ItemShow.NoCount);
            SetText("CostName", GameDataUtils.GetItemName(item, true));
            SetText("CostCount", ItemCost.Text(item, count));
            FindComponent<Image>("CostFill").FillAmount = Math.Min(1, (float)BackpackManager.Instance.OnGetGoodCount(item) / count);
        }
    }

    private static void Upgrade()
    {
        if (WingManager.GetWingLvInfo(Wing, WingManager.GetWingLv(Wing)) is { update: [var price, ..] } && ItemCost.CanPay((price.key, price.value)))
        {
            WingManager.Instance.SendWingUpLvReq(Wing);
        }
    }

    private static void OpenLooks()
    {
        LinkNavigationManager.OpenInFrontOfTown("WingPreviewTwoUI");
        if (WingManager.Instance.firstGetWingDetail && WingManager.GetWingLv(Wing) > 0)
        {
            WingManager.Instance.SendGetWingDetailReq();
        }
    }

    private void Play(int effect, string host = "IconFX", float size = 1)
    {
        if (isVisible)
        {
            FXSpineManager.Instance.PlaySpine(effect, FindTransform(host), prefabName, FXDepth, xScale: size, yScale: size);
        }
    }

    private void Attract(ref int uid, int effect, string host, bool isOn)
    {
        if (!isOn)
        {
            StopEffect(ref uid);
        }
        else if (uid == 0)
        {
            uid = FXSpineManager.Instance.PlaySpine(effect, FindTransform(host), prefabName, FXDepth);
        }
    }

    private static void StopEffect(ref int uid)
    {
        FXSpineManager.Instance.DeleteSpine(uid, false);
        uid = 0;
    }
}
