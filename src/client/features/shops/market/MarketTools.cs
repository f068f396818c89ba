using GameData;

namespace Game;

/// <summary>What the markets share.</summary>
public static partial class MarketTools
{
    /// <summary>Some goods are only for those who have reached a level of the arena.</summary>
    public static bool IsEnoughIntergral(int commodityId) =>
        GameTables.Instance.Row<ShangPinBiao>(commodityId) is not { pvpLevel: > 0 and var level } || PVPManager.Instance.GetIntegralLevel().id >= level;

    public static bool IsEnoughMoney(long price, int moneyType) => MoneyType.GetNum(moneyType) >= price;

    /// <summary>Each with whether it is so (bool).</summary>
    public static class EventNames
    {
        public const string FleaShopBadgeTip = "MarketManager.FleaShopBadgeTip";
        public const string FleaShopOpen = "MarketManager.FleaShopOpen";
        public const string XMarketBadgeTip = "MarketManager.XMarketBadgeTip";
    }
}
