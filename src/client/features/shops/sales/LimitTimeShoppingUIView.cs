/*
 * Shows the goods that are on sale now and the period of the sale. Opening asks the manager and
 * draws what is stored; when the answer comes, the manager calls RefreshUI again.
 */
namespace Game;

/// <summary>What is cheaper for some hours.</summary>
public class LimitTimeShoppingUIView : UIBase<LimitTimeShoppingUIView>
{
    private const int PeriodText = 530390;

    private ListPool m_listPool;

    private static LimitTimeMarketManager Market => LimitTimeMarketManager.Instance;

    public void RefreshUI()
    {
        var goods = Market.GetCurrentShowGoods();
        m_listPool.Create(goods.Count, index => m_listPool.GetItemComponent<LimitTimeShoppingUnit>(index).Show(goods[index]));
        SetText("Time", $"{Words.Of(PeriodText)}{Market.GetActivityTimeBegin()}~{Market.GetActivityTimeEnd()}");
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_listPool = FindComponent<ListPool>("ListItems");
    }

    protected override void UpdateDataUI()
    {
        // The request may empty the stored list, so the drawing after it can't show stale goods.
        Market.SendTimeLimitedSales(1);
        RefreshUI();
    }
}
