using Package;

namespace Game;

/// <summary>What the stores of the server sell. Each is asked once, and again when its goods have changed.</summary>
public partial class XMarketManager : BaseSubSystemManager
{
    public const int SHOP_FASHION_ID = 3;

    private const int BoughtText = 508038;
    private const int OwnedText = 1005027;
    private const uint LongestWait = 3000;

    private readonly List<StoreInfo> mStoreInfo = [];
    private int mCurrentShopID;

    /// <summary>Runs once, when the fashion store is known.</summary>
    private Action? m_actionCheckFashionServerData;

    public static XMarketManager Instance { get; } = new();

    public StoreInfo? GetShop(int shopId) => mStoreInfo.Find(shop => shop.storeId == shopId);

    /// <summary>Of the store that was asked last.</summary>
    public StoreGoodsInfo? GetCommodityInfo(int id) => GetShop(mCurrentShopID)?.goodsInfo.Find(goods => goods.iId == id);

    /// <param name="action">runs when the goods are there, never when they can't be had</param>
    public void CheckFashionServerData(Action? action)
    {
        mCurrentShopID = SHOP_FASHION_ID;
        if (GetShop(SHOP_FASHION_ID) != null)
        {
            action?.Invoke();
            return;
        }
        m_actionCheckFashionServerData = action;
        WaitUI.OpenUI(LongestWait);
        NetworkManager.Send(new GetStoreInfoReq { storeId = SHOP_FASHION_ID }, ServerType.Depend);
    }

    /// <param name="index">which of its prices: for a month or for good</param>
    public void BuyFashion(int id, int index)
    {
        if (GetCommodityInfo(id) is { } goods && index < goods.unitPrice.Count)
        {
            NetworkManager.Send(new BuyGoodsReq { storeId = SHOP_FASHION_ID, iId = id, count = 1, price = goods.unitPrice[index] }, ServerType.Depend);
        }
    }

    public override void Release()
    {
        mStoreInfo.Clear();
        mCurrentShopID = 0;
        m_actionCheckFashionServerData = null;
    }

    protected override void AddListener()
    {
        Answer<GetStoreInfoRes>(OnGetStoreInfoRes, _ => m_actionCheckFashionServerData = null);
        NetworkManager.AddListenEvent<BuyGoodsRes>(OnBuyGoodsRes, ServerType.Data);
    }

    private void OnGetStoreInfoRes(GetStoreInfoRes down)
    {
        WaitUI.CloseUI(0);
        mStoreInfo.RemoveAll(shop => shop.storeId == down.storeInfo.storeId);
        mStoreInfo.Add(down.storeInfo);
        var then = m_actionCheckFashionServerData;
        m_actionCheckFashionServerData = null;
        then?.Invoke();
    }

    private static void OnBuyGoodsRes(short state, BuyGoodsRes? down)
    {
        if (state is Status.SUCCESS or Status.FASHION_EXISTED)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(state == Status.SUCCESS ? BoughtText : OwnedText));
        }
        else
        {
            StateManager.Instance.StateShow(state, 0);
        }
    }
}
