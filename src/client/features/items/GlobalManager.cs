using Package;

namespace Game;

/// <summary>Things that come by themselves: from opened chests, treasures, fields of the guild. Shows them where nobody else does.</summary>
public class GlobalManager : BaseSubSystemManager
{
    /// <summary>The way of showing gifts in the reward window.</summary>
    public const int REWARD_UI_WAY = 1;

    private const int Shown = -1;
    private const string ExperienceColor = "50ff14";

    public static GlobalManager Instance { get; } = new();

    /// <summary>What came last; the results of fights show it.</summary>
    public List<ItemBriefInfo>? DropGoods { get; set; }

    /// <summary>What each run of a sweep has brought so far.</summary>
    public List<List<DropItem>> ListDropGoods { get; } = [];

    /// <summary>Runs of the sweep.</summary>
    public int collectMopupDropitemsTimes { get; private set; }

    /// <summary>How the next gifts are shown. It counts once.</summary>
    public int PromptWay { get; set; }

    /// <summary>The player need not take them: the window counts down and closes.</summary>
    public bool CountToAutoOpen { get; private set; }

    public override void Release()
    {
        DropGoods?.Clear();
        ListDropGoods.Clear();
    }

    public void ShowBackpackUseGoodRewards(List<ItemBriefInfo>? rewardList, Transform root)
    {
        if (PromptWay == REWARD_UI_WAY)
        {
            var isCounting = CountToAutoOpen;
            UIQueueManager.Instance.WhenFree(() => RewardUI.OpenRewardUI(rewardList, root, "", isCounting)); // a pill also raises the level
        }
        PromptWay = Shown;
    }

    /// <summary>Experience floats up over the role.</summary>
    public void ShowExpFloatTips(List<ItemBriefInfo> rewardItems)
    {
        if (EntityWorld.Instance.EntSelf is { Actor: { } actor } self && rewardItems.Find(item => item.cfgId == SpecialItem.Exp) is { } gained)
        {
            var text = $"{GameDataUtils.GetItemName(SpecialItem.Exp, false)}+{Utils.SwitchChineseValue(gained.count)}";
            FloatTipManager.Instance.AddFloatTip(self.ID, actor.FixTransform, text, ExperienceColor, false, 1, 1, 2.5f, 58);
        }
    }

    /// <summary>A sweep begins.</summary>
    public void CollectMopupDropitems(int time)
    {
        ListDropGoods.Clear();
        collectMopupDropitemsTimes = time;
    }

    protected override void AddListener() => Answer<DropItemsNotice>(OnGetDropItems);

    private void OnGetDropItems(DropItemsNotice down)
    {
        CountToAutoOpen = down.type == DropType.DT.Treasure;
        if (down.type == DropType.DT.GuildField)
        {
            ShowExpFloatTips(down.items);
            return;
        }
        if (CountToAutoOpen)
        {
            PromptWay = REWARD_UI_WAY;
        }
        DropGoods = down.items;
        ShowBackpackUseGoodRewards(down.items, CountToAutoOpen ? UINodesManager.TopUIRoot : UINodesManager.MiddleUIRoot);
        EventDispatcher.Broadcast(DungeonManagerEvent.OnGetDropItems);
    }
}
