using GameData;
using Package;

namespace Game;

/// <summary>The goods of a market, six on a page.</summary>
public partial class ShoppingUIViewModel : ViewModelBase
{
    private const int PAGE_NUM = 6;
    private const int RefreshButtonText = 508011;

    private TimeCountDown? countDown;

    public static ShoppingUIViewModel Instance { get; private set; }

    public int CurrentPageIndex { get; set; }

    public ObservableCollection<OOShoppingPage> ItemList1 { get; } = [];

    public Vector3 ShiftType { get; set => Set(ref field, value); }

    public string MarketName { get; set => Set(ref field, value); } = "";

    public bool CurrentCoinVisibility { get; set => Set(ref field, value); }

    public SpriteRenderer? CurrentCoinIcon { get; set => Set(ref field, value); }

    public string CurrentCoinNum { get; set => Set(ref field, value); } = "";

    /// <summary>Until there are new goods.</summary>
    public string RefreshTime { get; set => Set(ref field, value); } = "";

    public bool RemainRefreshTimesRegion { get; set => Set(ref field, value); }

    public string RemainRefreshTimes { get; set => Set(ref field, value); } = "";

    public bool BtnRefreshVisibility { get; set => Set(ref field, value); } = true;

    public string BtnRefreshName { get; set => Set(ref field, value); } = "";

    public SpriteRenderer? RefreshCoinIcon { get; set => Set(ref field, value); }

    public string RefreshCoinNum { get; set => Set(ref field, value); } = "";

    public void RefreshShop(GetShopInfos shop)
    {
        if (GameTables.Instance.Row<ShangChengBiao>(shop.shopId) is not { } row)
        {
            return;
        }
        ShowCounter(row.heading, row.moneyType, MarketManager.Instance.GetRemainRefreshTime(shop.shopId), shop.remainRefresh);
        ShowRefresh(row.initiativeRefresh == 1, row.refreshCostType, MarketManager.Instance.GetRefreshPrices(shop.shopId, row.refreshPrice));
        ShowGoods(shop.commodities);
    }

    /// <summary>The guild's.</summary>
    public void RefreshShop(QueryGuildShopInfoRes shop)
    {
        var market = GuildMarketManager.Instance;
        var row = market.GetLVShop();
        ShowCounter(row?.heading ?? 0, row?.moneyType ?? 0, market.GetRemainRefreshTime(), market.GetRemainRefreshTimes());
        ShowRefresh(row?.initiativeRefresh == 1, row?.refreshCostType ?? 0, market.GetRefreshPrices());
        ShowGoods(shop.info);
    }

    public void OnArrowLUp() => ShiftType = ListShifts.GetShift(ListShifts.Move2Previous, 0, false);

    public void OnArrowRUp() => ShiftType = ListShifts.GetShift(ListShifts.Move2Next, 0, false);

    public void OnBtnRefreshUp() => BaseMarketManager.CurrentManagerInstance?.OnRefresh();

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        BaseMarketManager.CurrentManagerInstance?.RefreshShopOnOpen();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        countDown?.Dispose();
        countDown = null;
    }

    private void ShowCounter(int heading, int money, int seconds, int refreshesLeft)
    {
        MarketName = heading > 0 ? Words.Of(heading) : "";
        ShowCoin(money);
        RemainRefreshTimesRegion = refreshesLeft != MarketManager.NO_LIMIT_FLAG;
        RemainRefreshTimes = $"{refreshesLeft}";
        CountDown(seconds);
    }

    private void ShowRefresh(bool isPossible, int money, int price)
    {
        BtnRefreshVisibility = isPossible;
        BtnRefreshName = Words.Of(RefreshButtonText);
        RefreshCoinIcon = MoneyType.GetIcon(money);
        RefreshCoinNum = $"(       {price})";
    }

    private void ShowCoin(int money)
    {
        CurrentCoinVisibility = money > 0;
        CurrentCoinIcon = MoneyType.GetIcon(money);
        CurrentCoinNum = $"{MoneyType.GetNum(money)}";
    }

    private void CountDown(int seconds)
    {
        countDown?.Dispose();
        countDown = new TimeCountDown(seconds, TimeFormat.HHMMSS, ShowTime, ShowTime, true);
        ShowTime();

        void ShowTime() => RefreshTime = countDown?.GetTime() ?? "";
    }

    private void ShowGoods(List<CommodityInfo> lots)
    {
        ItemList1.Clear();
        ItemList1.Add(lots.OrderBy(static lot => PoolOf(lot)?.commodityPool).ThenByDescending(static lot => PoolOf(lot)?.weight).ThenBy(static lot => lot.commodityId)
            .Select(static lot => new OOShoppingUnit(lot)).Chunk(PAGE_NUM).Select(static page => new OOShoppingPage { Items = new(page) }));
        ShiftType = ListShifts.GetShift(ListShifts.Move2Page, CurrentPageIndex, true);
    }

    private static ShangPinKu? PoolOf(CommodityInfo lot) => DataReader<ShangPinKu>.DataList.FirstOrDefault(row => row.commodityId == lot.commodityId);
}

public partial class OOShoppingPage : ObservableObject
{
    public ObservableCollection<OOShoppingUnit> Items { get; init; } = [];
}

/// <summary>A lot; what is sold stays, stamped.</summary>
public partial class OOShoppingUnit(CommodityInfo lot) : ObservableObject
{
    private const int LevelTooLowText = 530502;

    /// <summary>The level of the arena that it takes; 0 for none.</summary>
    private readonly int level = GameTables.Instance.Row<ShangPinBiao>(lot.commodityId)?.pvpLevel ?? 0;

    public SpriteRenderer? ItemFrame { get; } = GameDataUtils.GetItemFrame(lot.itemId);

    public SpriteRenderer? ItemIcon { get; } = GameDataUtils.GetItemIcon(lot.itemId);

    public string ItemName { get; } = GameDataUtils.GetEquipItemNameAndLV(lot.itemId);

    public string ItemNum { get; } = lot.itemNum > 1 ? $"{lot.itemNum}" : "";

    public bool ItemFlagIconBg { get; } = lot.sell;

    public bool EnableBtnBuy { get; } = !lot.sell;

    public SpriteRenderer? CoinIcon { get; } = MoneyType.GetIcon(lot.moneyType);

    public string PriceNow { get; } = $"{lot.unitPrice * lot.itemNum}";

    public bool HasPVPLevel => level > 0;

    public SpriteRenderer? PVPIcon => level > 0 ? ResourceManager.GetIconSprite(PVPManager.Instance.GetGetIntegralByLevel(level, false)) : null;

    public string PVPName => level > 0 ? Words.Of(GameTables.Instance.Row<JingJiChangFenDuan>(level)?.name ?? 0) : "";

    /// <summary>The player hasn't reached it yet.</summary>
    public bool TipShow { get; } = !MarketTools.IsEnoughIntergral(lot.commodityId);

    public void OnBtnBuyUp()
    {
        if (GameTables.Instance.Row<ShangPinBiao>(lot.commodityId) is not { } row)
        {
            return;
        }
        if (!MarketTools.IsEnoughIntergral(lot.commodityId))
        {
            Toast.Show(LevelTooLowText);
            return;
        }
        var market = BaseMarketManager.CurrentManagerInstance!;
        BuyUIViewModel.Open(count => market.Buy(lot.commodityId, count)).RefreshInfo(row, market.GetCommodityPrice(lot.commodityId, 1), market.GetCommodityMoneyType(lot.commodityId));
    }
}
