namespace Game;

/// <summary>
/// A shop. Several share the window of the markets, which comes back after others were looked at in between.
/// </summary>
public abstract class BaseMarketManager : BaseSubSystemManager
{
    private const int RestockTitle = 530097;
    private const int RestockText = 508021;

    /// <summary>Who sells in the window of the markets.</summary>
    public static BaseMarketManager? CurrentManagerInstance { get; protected set; }

    /// <summary>The window is there: its first page, filled.</summary>
    public abstract void RefreshShopOnOpen();

    /// <summary>Fills the open window anew.</summary>
    public abstract void RefreshShop();

    /// <summary>The player wants other goods.</summary>
    public abstract void OnRefresh();

    /// <param name="group">how many; shops that sell whole lots have one price</param>
    public abstract int GetCommodityPrice(int iId, int group);

    public abstract int GetCommodityMoneyType(int iId);

    public abstract void Buy(int commodityId, int count);

    /// <param name="goods">a record that changes with them: those that come under the question aren't paid away</param>
    protected static void AskToRestock(int price, int money, Func<object?> goods, Action restock)
    {
        var seen = goods();
        Dialog.Ask(
            Words.Of(RestockText, price, MoneyType.GetName(money)),
            () =>
            {
                if (goods() == seen)
                {
                    restock();
                }
            },
            title: RestockTitle);
    }

    /// <summary>A window that is open already shows the other shop.</summary>
    protected void Open(string window, Transform? root, UIType type)
    {
        if (UIManagerControl.Instance.IsOpen(window))
        {
            RefreshShopOnOpen();
        }
        else
        {
            UIManagerControl.Instance.OpenUI(window, root, false, type);
        }
    }
}
