namespace Game;

/// <summary>What the hunt has brought so far. New things fly into the bag one after another, a stack at a time.</summary>
public sealed partial class HookInstance
{
    private const int Experience = 1;
    private const int Gold = 2;

    /// <summary>How many cells of the bag are open from each VIP level on.</summary>
    private readonly XDict<int, int> backpackLockInfo = new();

    private readonly List<(int Id, long Count)> fixRealTimeDrop = [];

    /// <summary>Those that still have to fly.</summary>
    private readonly Queue<(int Id, long Count)> fixNewRealTimeDrop = [];

    private long fixRealTimeExp;
    private long fixRealTimeGold;
    private bool isFlying;

    public override void GetNewRealTimeDrop(XDict<int, long> newRealTimeDrop)
    {
        foreach (var stack in LootStacks.Of(newRealTimeDrop))
        {
            fixNewRealTimeDrop.Enqueue(stack);
        }
        if (!isFlying)
        {
            CheckPlayBattleBackpackItem();
        }
    }

    /// <summary>The finest first.</summary>
    public override void UpdateRealTimeDrop(XDict<int, long> realTimeDrop)
    {
        realTimeDrop.TryGetValue(Experience, out fixRealTimeExp);
        realTimeDrop.TryGetValue(Gold, out fixRealTimeGold);
        fixRealTimeDrop.Clear();
        fixRealTimeDrop.AddRange(LootStacks.Of(realTimeDrop));
        ShowGains();
        (UIManagerControl.Instance.GetUIIfExist("BattleBackpackUI") as BattleBackpackUI)?.SetItem(fixRealTimeDrop, backpackLockInfo, "");
    }

    /// <summary>Each VIP level opens its own cells besides those of the levels below it.</summary>
    private void ReadBackpackCells()
    {
        backpackLockInfo[0] = HuntManager.GetIntOtherData("beginItems");
        foreach (var (level, cells) in ReadList("vips").Zip(ReadList("unlockItems")))
        {
            backpackLockInfo[level] = backpackLockInfo.TryGetValue(level, out var known) ? known + cells : cells;
        }
        for (var i = 1; i < backpackLockInfo.Count; i++)
        {
            backpackLockInfo.Values[i] += backpackLockInfo.Values[i - 1];
        }
    }

    private void ClearDrops()
    {
        fixRealTimeDrop.Clear();
        fixNewRealTimeDrop.Clear();
        (fixRealTimeExp, fixRealTimeGold, isFlying) = (0, 0, false);
    }

    private void ShowGains()
    {
        if (EntityWorld.Instance.EntSelf != null)
        {
            battleUI?.ShowRewardPreviewUI(true, RewardPreviewUI.CopyType.HOOK, fixRealTimeExp, CurrentArea?.exp ?? 0);
        }
    }

    /// <summary>Without the fight's interface nobody sees them.</summary>
    private void CheckPlayBattleBackpackItem()
    {
        isFlying = battleUI != null && fixNewRealTimeDrop.Count > 0;
        if (!isFlying)
        {
            fixNewRealTimeDrop.Clear();
            return;
        }
        var (id, count) = fixNewRealTimeDrop.Dequeue();
        battleUI!.PlayBattleBackpackItem(id, count, CheckPlayBattleBackpackItem);
    }

    /// <summary>From the result.</summary>
    private void ShowHookDrop()
    {
        if (UIManagerControl.Instance.OpenUI("BattleBackpackUI", UINodesManager.MiddleUIRoot) is BattleBackpackUI view)
        {
            view.SetTitleName(Words.Of(BagTitle));
            view.ShowTips(false);
            UpdateRealTimeDrop(InstanceManager.RealTimeDropCache);
        }
    }
}
