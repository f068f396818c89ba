using GameData;

namespace Game;

/// <summary>Wings to collect: the player's first, then those that last only for a while.</summary>
public class WingSelectUI : UIBase<WingSelectUI>
{
    private const int ActiveFX = 2205;
    private const int FXDepth = 2001;

    private ListPool m_listPool;

    private static List<wings> SortWingList() =>
    [
        .. WingManager.GetSelectWingInfos()
            .OrderByDescending(static row => WingManager.GetWingLv(row.id))
            .ThenByDescending(static row => row.time > 0)
            .ThenBy(static row => row.id),
    ];

    protected override void InitUI()
    {
        base.InitUI();
        m_listPool = FindComponent<ListPool>("Items");
    }

    protected override void AddListeners()
    {
        Listen(WingManager.EventNames.Changed, RefreshWings);
        Listen(EventNames.OnUpdateGoods, RefreshWings);
        Listen<int>(WingManager.EventNames.Activated, PlayActiveSuccess);
    }

    protected override void UpdateDataUI() => RefreshWings();

    private void RefreshWings()
    {
        if (isVisible)
        {
            var rows = SortWingList();
            m_listPool.Create(rows.Count, index => m_listPool.GetItemComponent<WingCell>(index).RefreshWing(rows[index]));
        }
    }

    private void PlayActiveSuccess(int wingId)
    {
        if (isVisible && m_listPool.Items.Find(item => item?.GetComponent<WingCell>()?.wingId == wingId) is { } cell)
        {
            FXSpineManager.Instance.PlaySpine(ActiveFX, cell.GetComponent<WingCell>()!.FindTransform("CellFX"), prefabName, FXDepth);
        }
    }
}

/// <summary>A pair of wings: what they are made of, or how long they last.</summary>
public class WingCell : BaseUIBehaviour
{
    private const int CanActiveFX = 2202;
    private const int FXDepth = 2001;

    private int m_fxId;

    public int wingId { get; private set; }

    public void RefreshWing(wings row)
    {
        wingId = row.id;
        var isOwned = WingManager.GetWingLv(row.id) > 0;
        var price = row.activation.FirstOrDefault();
        SetText("WingName", TextColorMgr.GetColorByQuality(row.name, row.color));
        ResourceManager.SetSprite(FindComponent<Image>("WingIcon"), GameDataUtils.GetIcon(row.icon));
        ResourceManager.SetSprite(FindComponent<Image>("Background"), GameDataUtils.GetItemFrameByColor(row.color));
        ImageColorMgr.SetImageColor(FindComponent<Image>("WingIcon"), !isOwned);
        ShowPart("imgHighlight", WingManager.IsWorn(row.id));
        ShowPart("imgTimeLimit", row.time > 0);
        SetText("txtTimeLimit", isOwned && row.time > 0 ? TimeConverter.GetLeft(WingManager.GetWingRemainTime(row.id)) : "");
        ShowPart("activeRequire", !isOwned && price != null);
        if (price != null)
        {
            var owned = BackpackManager.Instance.OnGetGoodCount(price.key);
            SetText("txtProgress", $"{owned}/{price.value}");
            FindComponent<Image>("imgProgress").FillAmount = Math.Min(1, (float)owned / price.value);
        }
        PlayCanActiveSpine(WingManager.IsCanActiveWing(row.id));
    }

    protected override void InitUI() => On("Card", OnClickWing);

    protected override void OnDisable() => PlayCanActiveSpine(false);

    /// <summary>Those for which there is enough are made at once.</summary>
    private void OnClickWing()
    {
        if (WingManager.IsCanActiveWing(wingId))
        {
            WingManager.Instance.SendWingComposeReq(wingId);
        }
        else
        {
            WingPreviewOneUI.Open(wingId);
        }
    }

    private void PlayCanActiveSpine(bool isOn)
    {
        if (!isOn)
        {
            FXSpineManager.Instance.DeleteSpine(m_fxId, false);
            m_fxId = 0;
        }
        else if (m_fxId == 0)
        {
            m_fxId = FXSpineManager.Instance.PlaySpine(CanActiveFX, FindTransform("CellFX"), nameof(WingSelectUI), FXDepth);
        }
    }
}
