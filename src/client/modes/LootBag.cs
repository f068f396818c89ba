namespace Game;

/// <summary>
/// What a fight has brought so far, where it lies in a bag with so many cells for each VIP level. New things fly into it one
/// after another, a stack at a time.
/// </summary>
public sealed class LootBag
{
    private const int Experience = 1;
    private const int Gold = 2;

    /// <summary>Named on the results of fights.</summary>
    private const int Title = 511612;

    /// <summary>How many cells are open from each VIP level on.</summary>
    private readonly XDict<int, int> backpackLockInfo = new();

    private readonly List<(int Id, long Count)> fixRealTimeDrop = [];

    /// <summary>Those that still have to fly.</summary>
    private readonly Queue<(int Id, long Count)> fixNewRealTimeDrop = [];

    private bool isFlying;

    /// <summary>Each VIP level opens its own cells besides those of the levels below it.</summary>
    public LootBag()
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

    public long fixRealTimeExp { get; private set; }

    public long fixRealTimeGold { get; private set; }

    public void Add(XDict<int, long> newDrop)
    {
        foreach (var stack in LootStacks.Of(newDrop))
        {
            fixNewRealTimeDrop.Enqueue(stack);
        }
        if (!isFlying)
        {
            CheckPlayBattleBackpackItem();
        }
    }

    /// <summary>The finest first.</summary>
    /// <param name="allDrop">of the whole fight</param>
    public void Fill(XDict<int, long> allDrop)
    {
        fixRealTimeExp = allDrop.TryGetValue(Experience, out var exp) ? exp : 0;
        fixRealTimeGold = allDrop.TryGetValue(Gold, out var gold) ? gold : 0;
        fixRealTimeDrop.Clear();
        fixRealTimeDrop.AddRange(LootStacks.Of(allDrop));
        (UIManagerControl.Instance.GetUIIfExist("BattleBackpackUI") as BattleBackpackUI)?.SetItem(fixRealTimeDrop, backpackLockInfo, "");
    }

    /// <summary>From the result.</summary>
    public void Open()
    {
        if (BattleBackpackUI.OpenView() is { } view)
        {
            view.SetTitleName(Words.Of(Title));
            view.ShowTips(false);
            Fill(InstanceManager.RealTimeDropCache);
        }
    }

    public void Clear()
    {
        fixRealTimeDrop.Clear();
        fixNewRealTimeDrop.Clear();
        (fixRealTimeExp, fixRealTimeGold, isFlying) = (0, 0, false);
    }

    private static IEnumerable<int> ReadList(string key) =>
        HuntManager.GetStringOtherData(key).Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse);

    /// <summary>Without the fight's interface nobody sees them.</summary>
    private void CheckPlayBattleBackpackItem()
    {
        isFlying = BattleUI.Instance != null && fixNewRealTimeDrop.Count > 0;
        if (!isFlying)
        {
            fixNewRealTimeDrop.Clear();
            return;
        }
        var (id, count) = fixNewRealTimeDrop.Dequeue();
        BattleUI.Instance!.PlayBattleBackpackItem(id, count, CheckPlayBattleBackpackItem);
    }
}
