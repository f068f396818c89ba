/*
 * Holds the list of cheaper goods and, separately, how often each can still be bought. The page
 * asks through SendTimeLimitedSales and reads the getters; each answer is stored first and then
 * redraws the page if it is open. A notice from the server makes the stored list stale, and it is
 * fetched at once only for an open page.
 */
using Package;

namespace Game;

/// <summary>Goods that are cheaper for some hours. The list is asked for once, and again when the server says that it has changed.</summary>
public class LimitTimeMarketManager : BaseSubSystemManager
{
    private const int BoughtText = 513183;

    /// <summary>
    /// Null until the first answer, and again after Release; the getters then give empty lists,
    /// empty texts or 0.
    /// </summary>
    private TimeLimitedSalesRes? m_TimeLimitedSalesRes;
    private List<BuyGoodsInfo> m_BuyGoodsInfos = [];

    public static LimitTimeMarketManager Instance { get; } = new();

    /// <summary>The list has been asked for.</summary>
    public bool IsPush { get; set; }

    public override void Release() => (m_TimeLimitedSalesRes, m_BuyGoodsInfos, IsPush) = (null, [], false);

    public void SendTimeLimitedSales(int page)
    {
        // Both conditions are needed: with the flag alone, a request whose answer never came would
        // block every later one.
        if (IsPush && m_TimeLimitedSalesRes != null) // an answer can get lost
        {
            return;
        }
        // Clears the old goods and counts. It has to come before the flag is set, because Release
        // sets it to false.
        Release();
        IsPush = true;
        Ask(new TimeLimitedSalesReq { nPage = page });
    }

    public void SendTimeLimitedSalesBuy(long goodsNumber) => VitalSend(new TimeLimitedSalesBuyReq { goodsNumber = goodsNumber });

    public List<SingleGoods> GetCurrentShowGoods() => m_TimeLimitedSalesRes?.goods.FindAll(IsGoodShow) ?? [];

    public SingleGoods? GetGood(long goodsNumber) => m_TimeLimitedSalesRes?.goods.Find(good => good.goodsNumber == goodsNumber);

    /// <summary>
    /// The count reported for the player comes first, then the limit of the goods, then 0. With a
    /// limit of 5 and no report the result is 5; after a purchase that leaves 4 it is 4.
    /// </summary>
    public int GetRemainBuyCount(long goodsNumber) => Find(goodsNumber)?.remainBuyCount ?? GetGood(goodsNumber)?.limitBuyCount ?? 0;

    public string GetActivityTimeBegin() => Write(m_TimeLimitedSalesRes?.beginTime);

    public string GetActivityTimeEnd() => Write(m_TimeLimitedSalesRes?.endTime);

    protected override void AddListener()
    {
        Answer<TimeLimitedSalesRes>(down =>
        {
            m_TimeLimitedSalesRes = down;
            RefreshUI();
        });
        Answer<TimeLimitedSalesInfo>(down =>
        {
            // Replaces all known counts, unlike the answer to a purchase, which changes one.
            m_BuyGoodsInfos = down.buyGoodsInfo;
            RefreshUI();
        });
        Answer<TimeLimitedSalesNty>(_ => ReRequestData());
        Answer<TimeLimitedSalesBuyRes>(down =>
        {
            // The count has to be stored before the redraw, which reads it through
            // GetRemainBuyCount.
            UpdateBuyGoodsInfo(down.goodsNumber, down.remainBuyCount);
            Toast.Show(BoughtText);
            RefreshUI();
        });
    }

    /// <summary>
    /// Shown from the moment no second is left until the start, up to the last full second before
    /// the end: 0 and 1 left shows it, 0 and 0 hides it.
    /// </summary>
    private static bool IsGoodShow(SingleGoods good) =>
        TimeManager.Instance.GetRemainSecond(good.beginUtc) < 1 && TimeManager.Instance.GetRemainSecond(good.endUtc) >= 1;

    private static string Write(int? second) =>
        second is { } time ? TimeConverter.GetTime(TimeManager.Instance.CalculateLocalServerTimeBySecond(time), TimeFormat.MDHHMM) : "";

    private static LimitTimeShoppingUIView? Page => UIManagerControl.Instance.IsOpen("LimitTimeShoppingUI") ? LimitTimeShoppingUIView.Instance : null;

    private static void RefreshUI() => Page?.RefreshUI();

    private void ReRequestData()
    {
        // Makes the next request go through. If the page is closed, that is the one it sends when
        // its data is updated.
        IsPush = false;
        if (Page != null)
        {
            SendTimeLimitedSales(1);
        }
    }

    private BuyGoodsInfo? Find(long goodsNumber) => m_BuyGoodsInfos.Find(info => info.goodsNumber == goodsNumber);

    private void UpdateBuyGoodsInfo(long goodsNumber, int remainBuyCount)
    {
        if (Find(goodsNumber) is { } known)
        {
            known.remainBuyCount = remainBuyCount;
        }
        else
        {
            m_BuyGoodsInfos.Add(new BuyGoodsInfo { goodsNumber = goodsNumber, remainBuyCount = remainBuyCount });
        }
    }
}
