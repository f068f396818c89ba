namespace Game;

/// <summary>What the markets share.</summary>
public static partial class MarketTools
{
    public static bool IsEnoughMoney(long price, int moneyType) => MoneyType.GetNum(moneyType) >= price;

    /// <summary>Each with whether it is so (bool).</summary>
    public static class EventNames
    {
        public const string FleaShopBadgeTip = "MarketManager.FleaShopBadgeTip";
        public const string FleaShopOpen = "MarketManager.FleaShopOpen";
        public const string XMarketBadgeTip = "MarketManager.XMarketBadgeTip";
    }
}
