using System.Globalization;
using GameData;

namespace Game;

/// <summary>What the game proposes to use, now or at a higher level, and the red dots of the backpack.</summary>
public partial class BackpackManager
{
    /// <summary>Stacks that the player can use now.</summary>
    public List<long> ItemCanUseRecommendTipList { get; } = [];

    /// <summary>Stacks that wait for a level.</summary>
    public List<long> ItemWillCanUseRecommendList { get; } = [];

    /// <summary>On the button of the backpack. Opening it takes the dot away.</summary>
    public bool IsCanShowRedPoint { get; set; }

    /// <summary>A gift, a chest that the player can pay for, or a level waits to be had.</summary>
    public static bool IsWaiting(Items item) => item is { function: > 0, secondType: 11 or 44 or 65 } && IsLevelReached(item) && CanPayFor(item);

    /// <summary>The dot on a cell and on its tab: treasure maps call too.</summary>
    public static bool HasRedPoint(Items item) => IsWaiting(item) || item is { function: < 1, tab: GoodsTab.TreasureMap } && IsLevelReached(item);

    public void ClearAllItemCanUseTip() => ItemCanUseRecommendTipList.Clear();

    public void ClearItemCanUseTip(long itemServerID) => ItemCanUseRecommendTipList.Remove(itemServerID);

    public void CheckBagCanShowRedPoint()
    {
        if (EntityWorld.Instance.EntSelf != null)
        {
            IsCanShowRedPoint = AllGoods[GoodsTab.Prop].Exists(goods => goods.LocalItem is { } item && IsWaiting(item));
        }
    }

    public bool CheckTabCanShowRedPoint(int tab) =>
        AllGoods.TryGetValue(tab, out var goods) && goods.Exists(goods => goods.LocalItem is { } item && HasRedPoint(item));

    private static bool IsLevelReached(Items item) => EntityWorld.Instance.EntSelf?.Lv >= item.minLv;

    private static bool CanPayFor(Items item) => item.discountedPrice.Count > 0
        ? item.discountedPrice.TrueForAll(static price => IsHeld(price.key, price.value))
        : item.originalPrice.TrueForAll(static price => IsHeld(price.key, price.value));

    private static bool IsHeld(int item, string count) => Instance.OnGetGoodCount(item) >= long.Parse(count, CultureInfo.InvariantCulture);

    private void CheckItemCanUseRecommendTip()
    {
        foreach (var goods in AllGoods[GoodsTab.Prop])
        {
            if (goods.LocalItem is { useTips: > 0 } item)
            {
                Propose(goods.GetLongId(), item);
            }
        }
    }

    private void UpdateItemCanUseRecommendTip(Goods goods, bool isAdd)
    {
        if (goods.LocalItem is not { useTips: > 0, function: > 0 } item)
        {
            return;
        }
        if (isAdd)
        {
            Propose(goods.GetLongId(), item);
        }
        else
        {
            ItemCanUseRecommendTipList.Remove(goods.GetLongId());
            ItemWillCanUseRecommendList.Remove(goods.GetLongId());
        }
        EventDispatcher.Broadcast(EventNames.UpdateItemUseRecommendTip);
    }

    private void Propose(long id, Items item)
    {
        var list = IsLevelReached(item) ? ItemCanUseRecommendTipList : ItemWillCanUseRecommendList;
        if (!list.Contains(id))
        {
            list.Add(id);
        }
    }

    internal void OnRoleLevelUp()
    {
        if (ItemWillCanUseRecommendList.Count == 0)
        {
            return;
        }
        foreach (var id in ItemWillCanUseRecommendList.FindAll(id => OnGetGood(id)?.LocalItem is { } item && IsLevelReached(item)))
        {
            ItemWillCanUseRecommendList.Remove(id);
            if (!ItemCanUseRecommendTipList.Contains(id))
            {
                ItemCanUseRecommendTipList.Add(id);
            }
        }
        EventDispatcher.Broadcast(EventNames.UpdateItemUseRecommendTip);
    }
}
