/*
 * Keeps the client's copy of the bag in step with the server and sends the player's requests to
 * use, sell or tidy. A full load goes through OnGetBagsData and rebuilds the tabs first, then the
 * bag from them; later changes go through OnUpdateGoods and touch single stacks. Both paths have
 * to keep the bag, the tabs, the sort flags and the proposals in agreement, as the other methods
 * of the class read them without checking. SendUseGood leaves state behind that OnGetUseGoodRes
 * reads when the answer comes.
 */
using Package;

namespace Game;

/// <summary>What the server says about the bag, and what the player does with it.</summary>
public partial class BackpackManager
{
    private const int UsedUp = 401; // first type of what can be used without an effect of its own
    private const int LevelsUp = 65; // second type
    private const int ShowsPrompt = 2;

    private const int UpdateFailed = 505148;
    private const int BagIsFull = 505150;
    private const int LevelMissing = 509004;
    private const int LevelReached = 505060;
    private const int SoldTitle = 530030;

    /// <summary>What is being used leads to the next level.</summary>
    private bool isShowLevelUp;

    /// <summary>One at a time: of two chests only one would be shown.</summary>
    /// <param name="promptWay">how its gifts are shown</param>
    public void SendUseGood(long goodId, int count, int promptWay)
    {
        // Nothing is sent while an earlier use is unanswered, for a stack that is not in the bag,
        // or for an item that has no effect and is not of the type that may do without one.
        if (IsUnderWay<UseItemReq>() || OnGetGood(goodId)?.LocalItem is not { } item || item is { firstType: not UsedUp, effectId: < 1 })
        {
            return;
        }
        // Settled before sending, because the level may have risen by the time the answer is
        // handled. With lvIpData 50, a role at 49 gets true and a role at 50 false.
        isShowLevelUp = item.secondType == LevelsUp && EntityWorld.Instance.EntSelf?.Lv < item.lvIpData;
        GlobalManager.Instance.PromptWay = promptWay;
        VitalSend(new UseItemReq { id = goodId, count = count });
    }

    /// <summary>The new order comes as updates.</summary>
    public void SendCleanUpReq() => VitalSend(new CleanUpReq());

    public void SendSellGood(long goodId, int countNum) =>
        VitalSend(new SystemRecoveryReq { id = goodId, count = countNum });

    protected override void AddListener()
    {
        Answer<Bags>(OnGetBagsData);
        Answer<SystemRecoveryRes>(OnSellGoods);
        // These two handlers take the status as well, because they deal with a refusal themselves.
        NetworkManager.AddListenEvent<UseItemRes>(OnGetUseGoodRes, ServerType.Data);
        NetworkManager.AddListenEvent<ItemUpdates>(OnUpdateGoods, ServerType.Data);
        Listen(ParticularCityAttrChangedEvent.LvChanged, OnRoleLevelUp);
    }

    internal void OnGetBagsData(Bags down)
    {
        foreach (var part in down.bags)
        {
            // A part without items counts as empty, so what was held of it is cleared.
            var items = part.items?.items ?? [];
            switch (part.type)
            {
                case BagType.BT.Bag:
                    FillTabs(items);
                    break;
                case BagType.BT.Role_bag:
                    Replace(RoleBag, items);
                    break;
                case BagType.BT.Fashion_bag:
                    Replace(FashionBag, items);
                    break;
            }
        }
        // The checks read the tabs, so they come after the loop has filled them.
        CheckBagCanShowRedPoint();
        CheckItemCanUseRecommendTip();
        GemManager.Instance.CheckCanShowWearingGemPromoteWay();
    }

    /// <summary>The whole bag. After a lost link it comes again.</summary>
    private void FillTabs(List<ItemInfo> items)
    {
        foreach (var (number, tab) in AllGoods)
        {
            tab.Clear();
            // The refilled tab is in the server's order; with the flag down, the next TrySortGoods
            // sorts it.
            AllGoodsSort[number].IsSorted = false;
        }
        foreach (var goods in items.Select(info => new Goods(info)))
        {
            // An item without a row in the tables is logged and reaches no tab. As the bag is
            // built from the tabs below, it is missing there too.
            if (goods.LocalItem is not { } item)
            {
                Log.Error("item is null, id = " + goods.GetItemId());
            }
            else if (AllGoods.TryGetValue(item.tab, out var tab))
            {
                tab.Add(goods);
            }
        }
        Replace(bag, AllGoods.Keys.Order().SelectMany(tab => AllGoods[tab]));
    }

    /// <summary>
    /// The old list is emptied before the new items are read, so they must not be a lazy query over
    /// that same list: it would yield nothing.
    /// </summary>
    private static void Replace<T>(List<T> old, IEnumerable<T> now)
    {
        old.Clear();
        old.AddRange(now);
    }

    internal void OnUpdateGoods(short state, ItemUpdates? down)
    {
        if (state != Status.SUCCESS)
        {
            Warn(UpdateFailed);
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (down == null)
        {
            return;
        }
        foreach (var info in down.updates.Where(update => update.bagType == BagType.BT.Bag).SelectMany(update => update.items))
        {
            Update(info);
        }
        // Asked once, after the whole batch, because IsBackpackFull remembers the count at each
        // call and compares with it. With room for 100, going from 99 to 102 stacks gives no
        // warning, but from 102 to 103 does.
        if (IsBackpackFull())
        {
            Warn(BagIsFull);
        }
        EventDispatcher.Broadcast(EventNames.OnUpdateGoods);
    }

    /// <summary>
    /// The count sent is the new total, not a difference: below 1 the stack goes, otherwise a known
    /// stack takes the number over and an unknown one is added.
    /// </summary>
    private void Update(ItemInfo info)
    {
        var goods = OnGetGood(info.baseInfo.id);
        if (info.baseInfo.count < 1)
        {
            if (goods != null) // what came and went within one update was never here
            {
                Unfile(goods);
                bag.Remove(goods);
            }
        }
        else if (goods != null)
        {
            goods.ServerItem.baseInfo.count = info.baseInfo.count;
        }
        else
        {
            goods = new Goods(info);
            // Into the bag before filing, since File may broadcast, and a listener that looks the
            // stack up by its id then finds it.
            bag.Add(goods);
            File(goods);
        }
    }

    private void File(Goods goods)
    {
        if (goods.LocalItem is not { } item)
        {
            Log.Error("配置没有所对应的ID：" + goods.GetLongId());
            return;
        }
        if (AllGoods.TryGetValue(item.tab, out var tab))
        {
            tab.Add(goods);
            // The stack was put at the end, so the order no longer holds. Unfile leaves the flag
            // alone, as taking one out does not disturb the order of the rest.
            AllGoodsSort[item.tab].IsSorted = false;
        }
        if (item.tab == GoodsTab.Prop)
        {
            UpdateItemCanUseRecommendTip(goods, true);
        }
    }

    private void Unfile(Goods goods)
    {
        if (goods.LocalItem is { } item && AllGoods.TryGetValue(item.tab, out var tab))
        {
            tab.Remove(goods);
            if (item.tab == GoodsTab.Prop)
            {
                UpdateItemCanUseRecommendTip(goods, false);
            }
        }
    }

    private void OnGetUseGoodRes(short state, UseItemRes? down)
    {
        // Comes before the early returns below, so that the prompt way set by SendUseGood is
        // cleared for the level limit as well.
        if (state != Status.SUCCESS)
        {
            GlobalManager.Instance.PromptWay = 0; // no gifts will come for it
        }
        var item = GetItem(down?.itemId ?? 0);
        if (state == Status.ROLE_LEVEL_LIMIT)
        {
            if (item != null)
            {
                Toast.Show(LevelMissing, item.minLv);
            }
            return;
        }
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
            return;
        }
        if (item == null)
        {
            return;
        }
        // The item's own prompt goes first; the words about the new level appear only for an item
        // without it.
        if (item.promptWay == ShowsPrompt)
        {
            Toast.Show(item.promptId);
        }
        else if (item.secondType == LevelsUp && isShowLevelUp)
        {
            Toast.Show(LevelReached, EntityWorld.Instance.EntSelf?.Lv ?? 0);
        }
        EventDispatcher.Broadcast(EventNames.OnGetUseGoodRes);
    }

    private static void OnSellGoods(SystemRecoveryRes down) =>
        RewardUI.OpenRewardUI(down.itemInfo, title: Words.Of(SoldTitle));

    private static void Warn(int text) => Dialog.Tell(text, button: 621599);
}
