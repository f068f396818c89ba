/*
 * Keeps the guild shop as the server last sent it and feeds it to the window that the markets
 * share. OpenShop makes this the current manager, asks for the goods if the copy is missing or
 * outdated, and opens the window. Update stores each full answer, clears the outdated mark and
 * redraws. Buying and restocking only send requests; the copy changes when their answers arrive.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The guild's shop, in the window of the markets.</summary>
public class GuildMarketManager : BaseMarketManager
{
    private const int NoRefreshLeftText = 508034;
    private const int BoughtText = 508038;

    private QueryGuildShopInfoRes? shop;

    /// <summary>When it has new goods, in the server's seconds.</summary>
    private int refreshTime;

    /// <summary>The server has told of new goods since.</summary>
    private bool isOld;

    public static GuildMarketManager Instance { get; } = new();

    /// <summary>
    /// The window is shared, so being open isn't enough: without the second check a late answer
    /// would draw guild goods over another market.
    /// </summary>
    private bool IsShown => UIManagerControl.Instance.IsOpen("ShoppingUI") && CurrentManagerInstance == this;

    public void OpenShop()
    {
        if (!GuildManager.Instance.IsJoinInGuild())
        {
            StateManager.Instance.StateShow(Status.NOT_JOIN_IN_AGUILD, 0);
            return;
        }
        // IsShown depends on this, so it has to be set for the answer to be drawn.
        CurrentManagerInstance = this;
        SendQueryGuildShopInfo();
        Open("ShoppingUI", UINodesManager.MiddleUIRoot, UIType.Pop);
    }

    /// <summary>By the guild's level; null until the server has been asked.</summary>
    public GongHuiShangDian? GetLVShop() => DataReader<GongHuiShangDian>.DataList.FirstOrDefault(row => row.lv == shop?.shopLv);

    public int GetRemainRefreshTimes() => shop == null ? 0 : shop.refreshLimit - shop.useRefresh;

    /// <summary>Seconds until it has new goods.</summary>
    public int GetRemainRefreshTime() => Math.Max(0, refreshTime - TimeManager.Instance.PreciseServerSecond);

    /// <summary>Of the next time that it is restocked; the last price stays.</summary>
    public int GetRefreshPrices()
    {
        // The list is indexed by the restocks already used and held at its last entry. With prices
        // 10, 20 and 50, one used restock gives 20 and five give 50. Without a row or a readable
        // number the price is 0. A price in the list means that a row was found, which needs a
        // shop, so the shop can't be null in the next line.
        string[] prices = GameDataUtils.SplitString4Dot0(GetLVShop()?.RefreshPrice ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries);
        return prices.Length > 0 && int.TryParse(prices[Math.Min(shop!.useRefresh, prices.Length - 1)], out var price) ? price : 0;
    }

    public CommodityInfo? GetCommodityInfo(int commodityId) => shop?.info.Find(lot => lot.commodityId == commodityId);

    public override void RefreshShopOnOpen()
    {
        ShoppingUIViewModel.Instance.CurrentPageIndex = 0;
        RefreshShop();
    }

    public override void RefreshShop()
    {
        if (IsShown)
        {
            // Until the first answer an empty shop is drawn; Update draws again when the goods
            // arrive.
            ShoppingUIViewModel.Instance.RefreshShop(shop ?? new QueryGuildShopInfoRes());
        }
    }

    public override void OnRefresh()
    {
        // Only a level whose row has initiativeRefresh 1 lets the player restock. Before the first
        // answer there is no row, so the press does nothing.
        if (GetLVShop() is not { initiativeRefresh: 1 } row)
        {
            return;
        }
        if (GetRemainRefreshTimes() < 1)
        {
            Toast.Show(NoRefreshLeftText);
            return;
        }
        // The shop goes in as a function, so whoever calls it gets the shop held at that moment,
        // not the one held at the press.
        AskToRestock(GetRefreshPrices(), row.refreshCostType, () => shop, static () => VitalSend(new CostRefreshGuildShopReq()));
    }

    /// <summary>
    /// The price is for the whole lot: 5 items at 30 each give 150. An unknown lot gives 0, and the
    /// group plays no part.
    /// </summary>
    public override int GetCommodityPrice(int iId, int group) => GetCommodityInfo(iId) is { } lot ? lot.unitPrice * lot.itemNum : 0;

    public override int GetCommodityMoneyType(int iId) => GetCommodityInfo(iId)?.moneyType ?? 0;

    /// <param name="count">doesn't matter: a lot is sold as a whole</param>
    public override void Buy(int commodityId, int count)
    {
        if (GetCommodityInfo(commodityId) != null)
        {
            VitalSend(new BuyReq { goodsId = commodityId });
        }
        else
        {
            StateManager.Instance.StateShow(Status.NOT_HAD_COMMODITY, 0); // the shop has been restocked since it was chosen
        }
    }

    public override void Release() => (shop, refreshTime, isOld) = (null, 0, false);

    protected override void AddListener()
    {
        Answer<GuildShopPush>(down =>
        {
            isOld = down.data?.refreshFlag == true;
            // With the window closed only the mark is kept, and the next OpenShop sends the query
            // because of it.
            if (isOld && IsShown)
            {
                SendQueryGuildShopInfo();
            }
        });
        Listen(EventNames.OnDissolveGuildRes, () => isOld = true); // nobody tells of new goods until the player is in a guild again
        Answer<QueryGuildShopInfoRes>(Update);
        Answer<CostRefreshGuildShopRes>(down =>
        {
            // The answer to a paid restock is turned into an ordinary shop answer, so that it is
            // stored, timed and drawn in the same way.
            Update(new QueryGuildShopInfoRes
            {
                shopLv = down.shopLv,
                remainingRefreshTime = down.remainingRefreshTime,
                useRefresh = down.useRefresh,
                refreshLimit = down.refreshLimit,
                info = { down.info },
            });
        });
        Answer<BuyRes>(down =>
        {
            // The lot is marked in the stored copy, so the redraw below knows of the sale without
            // a new query. A lot that is no longer there is passed over.
            GetCommodityInfo(down.goodsId)?.sell = true;
            RefreshShop();
            UIManagerControl.Instance.ShowToastText(Words.Of(BoughtText), 1, 2);
        });
    }

    private void SendQueryGuildShopInfo()
    {
        // A guild that has changed its level needs another shop, so the stored level is compared,
        // too. If nothing has changed, no request is sent.
        if (shop == null || isOld || shop.shopLv != GuildManager.Instance.GetGuildLevel())
        {
            VitalSend(new QueryGuildShopInfoReq());
        }
    }

    private void Update(QueryGuildShopInfoRes down)
    {
        (shop, isOld) = (down, false);
        // The server sends the seconds left, which become a point on its clock so that the
        // countdown goes on by itself: 600 left at second 1000 gives 1600, and at second 1100
        // GetRemainRefreshTime returns 500.
        refreshTime = TimeManager.Instance.PreciseServerSecond + down.remainingRefreshTime;
        RefreshShop();
    }
}
