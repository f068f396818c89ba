namespace Game;

/// <summary>
/// A shop that sells through the common window and the common question. These reach the one that opened last by
/// <see cref="CurrentManagerInstance"/>.
/// </summary>
public abstract class BaseMarketManager : BaseSubSystemManager
{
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
}
