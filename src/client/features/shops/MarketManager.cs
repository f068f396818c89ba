using Package;

namespace Game;

/// <summary>The shops for what the role earns, and whether they have new goods.</summary>
public partial class MarketManager : BaseSubSystemManager
{
    private const int FleaShop = 3;

    private readonly Dictionary<int, bool> refreshFlags = [];

    public static MarketManager Instance { get; } = new();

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
    public bool IsFleaShopOpen() => refreshFlags.ContainsKey(FleaShop);

    public override void Release() => refreshFlags.Clear();

    protected override void AddListener()
    {
        Answer<ShopInfoLoginPush>(down => OnShopRefreshPush(down.shopInfos));
        Answer<ShopRefreshPush>(down => OnShopRefreshPush(down.shopInfos));
        Listen(UpgradeManager.MEventNames.RoleSelfLevelUp, () => EventDispatcher.Broadcast(MarketTools.EventNames.FleaShopOpen, IsFleaShopOpen()));
    }

    private void OnShopRefreshPush(List<RefreshShopInfo> shops)
    {
        shops.ForEach(shop => refreshFlags[shop.shopId] = shop.sysRefreshFlag);
        if (refreshFlags.GetValueOrDefault(FleaShop))
        {
            IsFleaShopBadgeTip = true;
        }
    }
}
