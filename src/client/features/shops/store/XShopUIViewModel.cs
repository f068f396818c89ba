using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The shelves of the store, and the goods of the one that is looked at.</summary>
public partial class XShopUIViewModel : ViewModelBase
{
    private const int LimitText = 508045;
    private const int DailyText = 508042;
    private const int WeeklyText = 508046;
    private const int Sunday = 7;
    private const int DayText = 513518; // before Monday's
    private const int RefillsText = 530706;

    private VipShopInfoRes vipShopInfo = new();

    public static XShopUIViewModel Instance { get; private set; }

    public ObservableCollection<OOButtonToggle2SubUI> ButtonShops { get; } = [];

    public ObservableCollection<OOXShoppingUnit> ItemList { get; } = [];

    public ObservableCollection<OOVipBtn> VipBtns { get; } = [];

    public ObservableCollection<OOXShoppingUnit> ItemList2 { get; } = [];

    /// <summary>How much more of the whole shelf one may buy.</summary>
    public string BuyTimeName { get; set => Set(ref field, value); } = "";

    /// <summary>When it is filled again.</summary>
    public string RefreshTime { get; set => Set(ref field, value); } = "";

    public string RefreshNum { get; set => Set(ref field, value); } = "";

    public string RefreshPrice { get; set => Set(ref field, value); } = "";

    public bool IsVipShop { get; set => Set(ref field, value); }

    /// <summary>The shelf of the player's own VIP level can be filled again.</summary>
    public bool CanRefill { get; set => Set(ref field, value); }

    private static XMarketManager Market => XMarketManager.Instance;

    private static int VipLevel => EntityWorld.Instance.EntSelf?.VipLv ?? 0;

    /// <param name="store">null while it isn't known: nothing of another shelf stays</param>
    public void RefreshShop(StoreInfo? store)
    {
        IsVipShop = false;
        if (store?.storeExtra is not { } extra)
        {
            ItemList.Clear();
            BuyTimeName = RefreshTime = "";
            return;
        }
        BuyTimeName = extra.vipLmtTimes == XMarketManager.BUY_TIME_NO_LIMIT || extra.refreshData.Count == 0
            ? ""
            : Words.Of(LimitText, Math.Max(0, extra.vipLmtTimes - extra.buyTimes), extra.vipLmtTimes, string.Join("/", extra.LmtRefreshTime));
        RefreshTime = DescribeRefill(extra);
        ItemList.Clear();
        ItemList.Add(store.storeId == XMarketManager.SHOP_FASHION_ID
            ? store.goodsInfo.OrderBy(static goods => FashionManager.Instance.IsHasEternalFashion(goods.iId)).ThenBy(static goods => goods.iId).Select(OOXShoppingUnit.OfFashion)
            : store.goodsInfo.OrderBy(static goods => goods.iId).Select(OOXShoppingUnit.OfStore));
    }

    public void RefreshVIPShop(VipShopInfoRes? info)
    {
        IsVipShop = true;
        vipShopInfo = info ?? new VipShopInfoRes();
        RefreshNum = vipShopInfo.totalRefreshNum < 1 ? "" : Words.Of(RefillsText, vipShopInfo.refreshNum, vipShopInfo.totalRefreshNum);
        RefreshPrice = vipShopInfo.totalRefreshNum < 1 ? "" : $"{vipShopInfo.refreshDiamond}";
        var first = Math.Max(1, VipLevel);
        VipBtns.Clear();
        VipBtns.Add(DataReader<VipDengJi>.DataList.Where(row => row.level >= first).Select(row => new OOVipBtn
        {
            BtnName = "VIP " + row.level,
            callback = () => ShowVipLevel(row.level),
        }));
        ShowVipLevel(first);
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ButtonShops.Clear();
        ButtonShops.Add(DataReader<SShangChengLeiXing>.DataList.Select(static (row, i) =>
        {
            var tab = new OOButtonToggle2SubUI { ToggleIndex = i, Name = Words.Of(row.title) };
            tab.SetIsToggleOn(row.shopId == Market.CurrentShopID);
            tab.Action2CallBack = static index => Market.CurrentShopID = Market.GetShopID(index);
            return tab;
        }));
        Market.RefreshShopOnOpen();
    }

    /// <summary>Every day, or on the next of the weekdays named.</summary>
    private static string DescribeRefill(StoreExtra extra)
    {
        if (extra.refreshData is not [var first, ..] || extra.stockRefreshTime == "")
        {
            return "";
        }
        if (first == 0)
        {
            return Words.Of(DailyText, extra.stockRefreshTime);
        }
        var now = TimeManager.Instance.PreciseServerTime;
        var today = now.DayOfWeek == DayOfWeek.Sunday ? Sunday : (int)now.DayOfWeek;
        var isAhead = now.TimeOfDay < TimeSpan.Parse(extra.stockRefreshTime, CultureInfo.InvariantCulture);
        var day = extra.refreshData.Contains(today) && isAhead ? today : extra.refreshData.Find(listed => listed > today);
        return Words.Of(WeeklyText, Words.Of(DayText + (day == 0 ? first : day)), extra.stockRefreshTime);
    }

    private void ShowVipLevel(int level)
    {
        foreach (var button in VipBtns)
        {
            button.ImageGreyVisibility = button.BtnName != "VIP " + level;
        }
        ItemList2.Clear();
        ItemList2.Add(vipShopInfo.vipGoodsInfos.Where(goods => goods.vipLv == level).Select(OOXShoppingUnit.OfVip));
        CanRefill = level == VipLevel && vipShopInfo.totalRefreshNum > 0;
    }
}
