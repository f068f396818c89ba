namespace Practice;

/// <summary>Who has killed the bosses of the fields, and what they have left. The latest first.</summary>
public sealed class BossLog
{
    private const int Longest = 100;

    public List<BossDeed> Kills { get; set; } = [];
    public List<BossDeed> Drops { get; set; } = [];

    /// <param name="boss">its row among the bosses of the fields</param>
    internal static void Add(List<BossDeed> log, int boss, int second, Role role, IEnumerable<ItemBriefInfo> items)
    {
        var counts = items.GroupBy(static item => item.cfgId).ToDictionary(static same => same.Key, static same => same.Sum(static item => item.count));
        log.Insert(0, new BossDeed { Boss = boss, Second = second, Name = role.Name, Items = counts });
        log.RemoveRange(Math.Min(Longest, log.Count), Math.Max(0, log.Count - Longest));
    }
}

public sealed class BossDeed
{
    public int Boss { get; set; }

    /// <summary>Since 1970.</summary>
    public int Second { get; set; }
    public string Name { get; set; } = "";

    /// <summary>With their counts.</summary>
    public Dictionary<int, long> Items { get; set; } = [];
}
