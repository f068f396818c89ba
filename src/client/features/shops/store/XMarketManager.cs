/*
 * Keeps the last known contents of each shelf and decides when to ask for them again. Choosing a
 * shelf through CurrentShopID draws what is stored, then sends a request if needed; the answer is
 * stored, clears the refresh flag and draws again. The lookups of goods, prices and limits work on
 * the shelf in mCurrentShopID, so that has to be set first. Purchases change the stored goods from
 * the server's answer before the page is redrawn. The VIP shelf goes through its own field and
 * messages.
 */
using GameData;
using Package;

namespace Game;

/// <summary>
/// The store for diamonds. Its shelves are the rows of a table; each is asked for once, and again when the server has refilled
/// it. The one of the VIP levels has messages of its own and is asked for at every look.
/// </summary>
public partial class XMarketManager : BaseMarketManager
{
    /// <summary>
    /// Stands in vipLmtTimes or stockCfg for no limit, so it must be compared before any
    /// subtraction.
    /// </summary>
    public const int BUY_TIME_NO_LIMIT = -1;
    /// <summary>
    /// The most that can be bought at once where the shelf sets no limit.
    /// </summary>
    public const int BUY_MAX_COUNT = 9999;
    public const int SHOP_FASHION_ID = 3;
    public const int SHOP_VIP_ID = 4;

    private const int BoughtText = 508038;
    private const int OwnedText = 1005027;
    private const int NoPrivilegeText = 508080;

    /// <summary>
    /// By shelf ID, from the last answer. The VIP shelf is kept in mVipShopInfo instead.
    /// </summary>
    private readonly Dictionary<int, StoreInfo> mStoreInfo = [];
    /// <summary>
    /// True asks for the shelf to be fetched again even though it is stored, and lights the badge.
    /// A missing entry counts as false.
    /// </summary>
    private readonly Dictionary<int, bool> mStoreRefreshFlags = [];
    private VipShopInfoRes? mVipShopInfo;
    /// <summary>
    /// 0 while no shelf has been chosen.
    /// </summary>
    private int mCurrentShopID;

    /// <summary>Runs once, when the fashion store is known.</summary>
    private Action? m_actionCheckFashionServerData;

    public static XMarketManager Instance { get; } = new();

    /// <summary>The shelf that is looked at; choosing one asks for it.</summary>
    public int CurrentShopID
    {
        get => mCurrentShopID;
        set
        {
            mCurrentShopID = value;
            // Draws what is stored, which can be nothing yet, so the page doesn't keep showing the
            // previous shelf while an answer is awaited.
            RefreshShop();
            if (value == SHOP_VIP_ID)
            {
                SendGetVIPStoreInfo();
            }
            else
            {
                SendGetStoreInfo(value);
            }
        }
    }

    /// <param name="index">its row in the table of shelves</param>
    public void OpenShop(int index) => Open(GetShopID(index));

    public void OpenFashion() => Open(SHOP_FASHION_ID);

    /// <summary>
    /// A row outside the table gives 0, which is no shelf.
    /// </summary>
    public int GetShopID(int index) => DataReader<SShangChengLeiXing>.DataList.ElementAtOrDefault(index)?.shopId ?? 0;

    /// <summary>
    /// FindIndex gives -1 for an unknown shelf; Max turns that into 0, the first row.
    /// </summary>
    public int GetShopIndex(int shopId) => Math.Max(0, DataReader<SShangChengLeiXing>.DataList.FindIndex(row => row.shopId == shopId));

    public StoreInfo? GetShop(int shopId) => mStoreInfo.GetValueOrDefault(shopId);

    /// <summary>Of the shelf that is looked at.</summary>
    public StoreGoodsInfo? GetCommodityInfo(int id) => GetShop(mCurrentShopID)?.goodsInfo.Find(goods => goods.iId == id);

    /// <summary>Of the whole shelf.</summary>
    public int GetCurrentShopCanBuyMax() =>
        GetShop(mCurrentShopID)?.storeExtra is { vipLmtTimes: not BUY_TIME_NO_LIMIT } extra ? Math.Max(0, extra.vipLmtTimes - extra.buyTimes) : BUY_MAX_COUNT;

    /// <summary>
    /// The tighter of two limits. With a stock of 10 and 7 bought, 3 are left; if the shelf allows
    /// 5 and 3 were bought there, 2 are left, so the result is 2. Goods without a stock limit, or
    /// unknown ones, have only the limit of the shelf.
    /// </summary>
    public int GetMaxBuyCount(int id) => GetCommodityInfo(id) is { stockCfg: not BUY_TIME_NO_LIMIT } goods
        ? Math.Min(goods.stockCfg - goods.buyTimes, GetCurrentShopCanBuyMax())
        : GetCurrentShopCanBuyMax();

    public void RequestRefreshVIPShop()
    {
        if (!VIPManager.Instance.IsVIPPrivilegeOn())
        {
            Toast.Show(NoPrivilegeText);
            return;
        }
        VitalSend(new VipShopRefreshReq());
    }

    public void SendBuyVIPGoods(int id) => VitalSend(new VipShopBuyReq { indexId = id });

    /// <param name="action">runs when the goods are there, never when they can't be had</param>
    public void CheckFashionServerData(Action? action)
    {
        // Sets the field, not the property, so that nothing is drawn or sent yet. GetCommodityInfo
        // and BuyFashion need the fashion shelf to be the current one.
        mCurrentShopID = SHOP_FASHION_ID;
        if (!IsNeedRequestFromServer(SHOP_FASHION_ID))
        {
            action?.Invoke();
            return;
        }
        // Stored before the request, so that it is there when the answer comes. It replaces an
        // action that is still waiting.
        m_actionCheckFashionServerData = action;
        SendGetStoreInfo(SHOP_FASHION_ID);
    }

    /// <param name="index">which of its prices: for a month or for good</param>
    public void BuyFashion(int id, int index)
    {
        // Looks on the current shelf, so fashion has to be chosen first. Unknown goods or an index
        // past the last price send nothing.
        if (GetCommodityInfo(id) is { } goods && index < goods.unitPrice.Count)
        {
            VitalSend(new BuyGoodsReq { storeId = SHOP_FASHION_ID, iId = id, count = 1, price = goods.unitPrice[index] });
        }
    }

    /// <summary>As if the shelf had been chosen now: a VIP level may do more there than before.</summary>
    public override void RefreshShopOnOpen() => CurrentShopID = mCurrentShopID;

    public override void RefreshShop()
    {
        // Answers also come while the page is closed; they are stored all the same and drawn when
        // it is next refreshed.
        if (!UIManagerControl.Instance.IsOpen("XShopUI"))
        {
            return;
        }
        if (mCurrentShopID == SHOP_VIP_ID)
        {
            XShopUIViewModel.Instance.RefreshVIPShop(mVipShopInfo);
        }
        else
        {
            XShopUIViewModel.Instance.RefreshShop(GetShop(mCurrentShopID));
        }
    }

    public override void OnRefresh()
    {
    }

    /// <summary>Each one more can have another price.</summary>
    public override int GetCommodityPrice(int iId, int group) => GetCommodityInfo(iId) is { unitPrice: [var price, ..] } goods
        ? (int)Math.Min(int.MaxValue, StorePrices.Sum(price, goods.extraInfo?.discountIds ?? [], goods.buyTimes, group))
        : 0;

    /// <summary>
    /// Goods that aren't on the current shelf count as costing diamonds.
    /// </summary>
    public override int GetCommodityMoneyType(int iId) => GetCommodityInfo(iId)?.moneyType ?? MoneyType.Diamond;

    /// <summary>
    /// Buys from the current shelf. Unlike BuyFashion it sends no price.
    /// </summary>
    public override void Buy(int commodityId, int count) =>
        VitalSend(new BuyGoodsReq { storeId = mCurrentShopID, iId = commodityId, count = count });

    /// <summary>
    /// Drops the stored shelves, flags and choice, and also the waiting action, so that a late
    /// answer can't run it.
    /// </summary>
    public override void Release()
    {
        mStoreInfo.Clear();
        mStoreRefreshFlags.Clear();
        mVipShopInfo = null;
        mCurrentShopID = 0;
        m_actionCheckFashionServerData = null;
    }

    protected override void AddListener()
    {
        // Only sets flags and the badge; a flagged shelf is fetched when it is chosen.
        Answer<StoreLoginPush>(down => UpdateFlags(down.info));
        Answer<StoreRefreshPush>(OnStoreRefreshPush);
        // The second handler drops the waiting action without running it.
        Answer<GetStoreInfoRes>(OnGetStoreInfoRes, _ => m_actionCheckFashionServerData = null);
        Answer<VipShopInfoRes>(OnGetVIPStoreInfoRes);
        AnswerPurchase<BuyGoodsRes>(down =>
        {
            // Has to come before TellBought, which redraws from the stored goods.
            Take(down);
            TellBought();
        });
        AnswerPurchase<VipShopBuyRes>(OnBuyVIPGoodsRes);
    }

    private void Open(int shop)
    {
        // Sets the field and not the property, so this sends no request by itself.
        mCurrentShopID = shop;
        Open("XShopUI", null, UIType.FullScreen);
    }

    /// <summary>
    /// True for a shelf that was never received or has been flagged since; this is what keeps a
    /// stored shelf from being asked for at every look.
    /// </summary>
    private bool IsNeedRequestFromServer(int shopId) => !mStoreInfo.ContainsKey(shopId) || mStoreRefreshFlags.GetValueOrDefault(shopId);

    private void SendGetStoreInfo(int shopId)
    {
        if (IsNeedRequestFromServer(shopId))
        {
            VitalSend(new GetStoreInfoReq { storeId = shopId });
        }
    }

    private static void SendGetVIPStoreInfo() => VitalSend(new VipShopInfoReq());

    private void UpdateFlags(List<StoreRefreshInfo> changed)
    {
        // Shelves that the message doesn't name keep their flags.
        changed.ForEach(store => mStoreRefreshFlags[store.storeId] = store.sysRefreshFlag);
        CheckBadgeTip();
    }

    /// <summary>
    /// One flagged shelf is enough for the badge; entries that are false don't count.
    /// </summary>
    private void CheckBadgeTip() => EventDispatcher.Broadcast(MarketTools.EventNames.XMarketBadgeTip, mStoreRefreshFlags.ContainsValue(true));

    private void OnStoreRefreshPush(StoreRefreshPush down)
    {
        UpdateFlags(down.info);
        // Only a shelf on display is fetched at once. 0 is no shelf, and the VIP one has a request
        // of its own.
        if (UIManagerControl.Instance.IsOpen("XShopUI") && mCurrentShopID is not (0 or SHOP_VIP_ID))
        {
            SendGetStoreInfo(mCurrentShopID);
        }
    }

    private void OnGetStoreInfoRes(GetStoreInfoRes down)
    {
        mStoreInfo[down.storeInfo.storeId] = down.storeInfo;
        // The contents are fresh now. The flag has to go before CheckBadgeTip, or the badge would
        // still count this shelf.
        mStoreRefreshFlags.Remove(down.storeInfo.storeId);
        CheckBadgeTip();
        RefreshShop();
        var then = m_actionCheckFashionServerData;
        // Cleared before the call, so that an action which asks for the fashion shelf again can
        // leave a new one without it being wiped here.
        m_actionCheckFashionServerData = null;
        then?.Invoke();
    }

    private void OnGetVIPStoreInfoRes(VipShopInfoRes down)
    {
        mVipShopInfo = down;
        RefreshShop();
    }

    /// <summary>Who has a costume already is told so in the shop's own words.</summary>
    private static void AnswerPurchase<T>(Action<T> bought) where T : class =>
        AnswerPaid(bought, static _ => 0, static _ => Toast.Show(OwnedText), Status.FASHION_EXISTED);

    private void Take(BuyGoodsRes down)
    {
        // The shelf named in the answer is updated, even if another is on display by now; one that
        // isn't stored needs no update.
        if (GetShop(down.storeId) is not { } shop)
        {
            return;
        }
        var place = shop.goodsInfo.FindIndex(goods => goods.iId == down.goodsInfo.iId);
        if (place >= 0)
        {
            // Replaced at the same place, so the order of the shelf doesn't change. Goods that
            // aren't found are left out.
            shop.goodsInfo[place] = down.goodsInfo;
        }
        if (down.extra != null)
        {
            // Only the count is taken over; the limit in storeExtra stays, and
            // GetCurrentShopCanBuyMax subtracts the one from the other.
            shop.storeExtra.buyTimes = down.extra.buyTimes;
        }
    }

    private void OnBuyVIPGoodsRes(VipShopBuyRes down)
    {
        if (mVipShopInfo?.vipGoodsInfos.Find(goods => goods.indexId == down.indexId) is { } goods)
        {
            // Counted up here from the index in the answer, so that the redraw shows the purchase
            // without another request.
            goods.isBuy++;
        }
        TellBought();
    }

    private void TellBought()
    {
        // Does nothing while the store page is closed; the toast appears either way.
        RefreshShop();
        UIManagerControl.Instance.ShowToastText(Words.Of(BoughtText), 1, 2);
    }
}
