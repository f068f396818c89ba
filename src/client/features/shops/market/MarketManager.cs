using GameData;
using Package;

namespace Game;

/// <summary>
/// The shops that change their goods by the hour. Each lot is sold once. A shop is asked for its goods when it is first
/// opened, and again when the server has said that there are new ones.
/// </summary>
public partial class MarketManager : BaseMarketManager
{
    public const int NO_LIMIT_FLAG = -1;

    private const int NoRefreshLeftText = 508034;
    private const int BoughtText = 508038;

    private readonly Dictionary<int, GetShopInfos> shops = [];

    /// <summary>When each has new goods, in the server's seconds.</summary>
    private readonly Dictionary<int, int> refreshTimes = [];

    private readonly Dictionary<int, bool> refreshFlags = [];

    public static MarketManager Instance { get; } = new();

    public int CurrentShopID { get; private set; }

    /// <summary>The flea market has goods that the player hasn't looked at.</summary>
    public bool IsFleaShopBadgeTip
    {
        get;
        private set
        {
            field = value;
            EventDispatcher.Broadcast(MarketTools.EventNames.FleaShopBadgeTip, value);
        }
    }

    /// <summary>The server has told of it.</summary>
    public bool IsFleaShopOpen() => refreshFlags.ContainsKey(MarketShopID.FleaShop);

    public void OpenShop(int shopId)
    {
        CurrentManagerInstance = this;
        CurrentShopID = shopId;
        SendOpenShop(shopId);
        EventDispatcher.Broadcast(MarketManagerEvents.ShopTypeSwitch, shopId);
        Open("ShoppingUI", UINodesManager.MiddleUIRoot, UIType.Pop);
    }

    public void SwitchPVPShop(int shopId)
    {
        if (shopId != CurrentShopID)
        {
            OpenShop(shopId);
        }
    }

    public GetShopInfos? GetShop(int shopId) => shops.GetValueOrDefault(shopId);

    /// <summary>Seconds until the shop has new goods.</summary>
    public int GetRemainRefreshTime(int shopId) => Math.Max(0, refreshTimes.GetValueOrDefault(shopId) - TimeManager.Instance.PreciseServerSecond);

    /// <summary>Of the shop that is shown.</summary>
    public CommodityInfo? GetCommodityInfo(int commodityId) => GetShop(CurrentShopID)?.commodities.Find(lot => lot.commodityId == commodityId);

    /// <summary>Of the next time that the shop is restocked; the last price stays.</summary>
    public int GetRefreshPrices(int shopId, int priceId)
    {
        var next = (GetShop(shopId)?.useRefresh ?? 0) + 1;
        return DataReader<ShouDongShuaXinFeiYong>.DataList
            .Where(row => row.refreshPriceId == priceId && row.refreshTime <= next)
            .MaxBy(static row => row.refreshTime)?.num ?? 0;
    }

    public override void RefreshShopOnOpen()
    {
        if (CurrentShopID == MarketShopID.FleaShop)
        {
            IsFleaShopBadgeTip = false;
        }
        ShoppingUIViewModel.Instance.CurrentPageIndex = 0;
        RefreshShop();
    }

    public override void RefreshShop()
    {
        if (UIManagerControl.Instance.IsOpen("ShoppingUI") && CurrentManagerInstance == this)
        {
            // What another shop, or another role, had there goes before the list has come.
            ShoppingUIViewModel.Instance.RefreshShop(GetShop(CurrentShopID) ?? new GetShopInfos { shopId = CurrentShopID });
        }
    }

    public override void OnRefresh()
    {
        if (GameTables.Instance.Row<ShangChengBiao>(CurrentShopID) is not { initiativeRefresh: 1 } row)
        {
            return;
        }
        if (GetShop(CurrentShopID) is not { } shop)
        {
            SendOpenShop(CurrentShopID); // the first answer got lost
            return;
        }
        if (shop.remainRefresh == 0)
        {
            Toast.Show(NoRefreshLeftText);
            return;
        }
        AskToRestock(
            GetRefreshPrices(CurrentShopID, row.refreshPrice),
            row.refreshCostType,
            () => GetShop(CurrentShopID),
            () => NetworkManager.VitalSend(new GetShopReq { shopId = CurrentShopID }, ServerType.Data));
    }

    public override int GetCommodityPrice(int iId, int group) => GetCommodityInfo(iId) is { } lot ? lot.unitPrice * lot.itemNum : 0;

    public override int GetCommodityMoneyType(int iId) => GetCommodityInfo(iId)?.moneyType ?? 0;

    /// <param name="count">doesn't matter: a lot is sold as a whole</param>
    public override void Buy(int commodityId, int count)
    {
        if (GetCommodityInfo(commodityId) != null)
        {
            NetworkManager.VitalSend(new BuyShopCommodityReq { shopId = CurrentShopID, commodityId = commodityId }, ServerType.Data);
        }
        else
        {
            StateManager.Instance.StateShow(Status.NOT_HAD_COMMODITY, 0); // the shop has been restocked since it was chosen
        }
    }

    public override void Release()
    {
        shops.Clear();
        refreshTimes.Clear();
        refreshFlags.Clear();
        CurrentShopID = 0;
        IsFleaShopBadgeTip = false;
    }

    protected override void AddListener()
    {
        Answer<ShopInfoLoginPush>(down => OnShopRefreshPush(down.shopInfos));
        Answer<ShopRefreshPush>(down => OnShopRefreshPush(down.shopInfos));
        Answer<OpenShopRes>(OnOpenShopRes);
        AnswerForArenaMoney<GetShopRes>(down => UpdateShops(down.shopInfos), static shop => shop.refreshCostType);
        AnswerForArenaMoney<BuyShopCommodityRes>(OnBuyShopCommodityRes, static shop => shop.moneyType);
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, TellWhetherOpen);
        Listen(TimeManagerEvent.ZeroPointTrigger, () =>
        {
            shops.Clear(); // restocking costs the first price again
            AskForShown();
        });
    }

    /// <summary>Who is short of the arena's money is told where it is won.</summary>
    private void AnswerForArenaMoney<T>(Action<T> handler, Func<ShangChengBiao, int> moneyOf) where T : class => AnswerPaid(
        handler,
        _ => GameTables.Instance.Row<ShangChengBiao>(CurrentShopID) is { } shop ? MoneyType.GetItemId(moneyOf(shop)) : 0,
        TellShort,
        Status.COMPETITIVE_CURRENCY_NOT_ENOUGH,
        Status.CS_COMPETITIVE_CURRENCY_NOT_ENOUGH);

    private void TellWhetherOpen() => EventDispatcher.Broadcast(MarketTools.EventNames.FleaShopOpen, IsFleaShopOpen());

    private void SendOpenShop(int shopId)
    {
        if (!shops.ContainsKey(shopId) || refreshFlags.GetValueOrDefault(shopId))
        {
            NetworkManager.VitalSend(new OpenShopReq { shopId = shopId }, ServerType.Data);
        }
    }

    private void OnShopRefreshPush(List<RefreshShopInfo> changed)
    {
        var wasOpen = IsFleaShopOpen();
        changed.ForEach(shop => refreshFlags[shop.shopId] = shop.sysRefreshFlag);
        if (wasOpen != IsFleaShopOpen())
        {
            TellWhetherOpen(); // with a new level the server tells after the level itself
        }
        if (AskForShown() != MarketShopID.FleaShop && refreshFlags.GetValueOrDefault(MarketShopID.FleaShop))
        {
            IsFleaShopBadgeTip = true;
        }
    }

    /// <returns>the shop that the player looks at; 0 for none</returns>
    private int AskForShown()
    {
        var shown = UIManagerControl.Instance.IsOpen("ShoppingUI") && CurrentManagerInstance == this ? CurrentShopID : 0;
        if (shown > 0)
        {
            SendOpenShop(shown);
        }
        return shown;
    }

    private void OnOpenShopRes(OpenShopRes down)
    {
        down.shopInfos.ForEach(shop => refreshFlags[shop.shopId] = false);
        UpdateShops(down.shopInfos);
    }

    private void UpdateShops(List<GetShopInfos> changed)
    {
        foreach (var shop in changed)
        {
            shops[shop.shopId] = shop;
            refreshTimes[shop.shopId] = TimeManager.Instance.PreciseServerSecond + shop.remainingRefreshTime;
        }
        RefreshShop();
    }

    private void OnBuyShopCommodityRes(BuyShopCommodityRes down)
    {
        if (GetCommodityInfo(down.commodityId) is { } lot)
        {
            lot.sell = true;
        }
        RefreshShop();
        UIManagerControl.Instance.ShowToastText(Words.Of(BoughtText), 1, 2);
    }
}

public static class MarketShopID
{
    public const int ArenaShop = 2;
    public const int FleaShop = 3;
    public const int VIPShop = 4;
    public const int KuaFuArenaShop = 8;

    public static List<int> GetShopIds() => [.. DataReader<ShangChengBiao>.DataList.Select(static row => row.shopId)];
}

public static class MarketManagerEvents
{
    /// <summary>Another shop is shown (int).</summary>
    public const string ShopTypeSwitch = "MarketManagerEvents.ShopTypeSwitch";
}
