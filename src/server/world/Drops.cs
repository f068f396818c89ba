using System.Globalization;

namespace Practice;

/// <summary>Rolls what the game's drops give.</summary>
public sealed class Drops(PracticeServer server)
{
    private const int PerMille = 1000; // a line that weighs so much always comes

    /// <summary>Throws when the drop has something that can't be given. Whoever takes a price for it calls this first.</summary>
    public void Check(Role role, int rule)
    {
        foreach (var line in DropRules.LinesFor(server.Content, rule, role.Level, role.Career))
        {
            foreach (int item in line.IsItem ? [line.Row.goodsId] : line.Choices.Select(choice => choice.itemId))
            {
                server.Things.Check(item);
            }
        }
    }

    /// <summary>What a drop of a gift has for the role, to show it before: all that comes for certain.</summary>
    public List<(int Item, long Count)> Contents(Role role, int rule) =>
    [
        .. DropRules.LinesFor(server.Content, rule, role.Level, role.Career)
            .Where(static line => line.Row.weigh >= PerMille && (line.IsItem || line.Choices.Count > 0))
            .Select(static line => line.IsItem ? (line.Row.goodsId, line.Row.minNum) : (line.Choices[0].itemId, line.Choices[0].Num)),
    ];

    public List<(int Item, long Count)> Roll(Role role, int rule)
    {
        var dropped = new List<(int Item, long Count)>();
        foreach (var line in DropRules.LinesFor(server.Content, rule, role.Level, role.Career))
        {
            if (!IsTime(line.Row) || server.Random.Next(PerMille) >= line.Row.weigh || !IsLeft(role, line.Row))
            {
                continue;
            }

            if (line.IsItem)
            {
                dropped.Add((line.Row.goodsId, server.Random.NextInt64(line.Row.minNum, Math.Max(line.Row.minNum, line.Row.maxNum) + 1)));
            }
            else if (line.Choices.Count > 0)
            {
                var drawn = server.Random.Draw(line.Choices, choice => choice.weigh);
                dropped.Add((drawn.itemId, drawn.Num));
            }
        }
        return dropped;
    }

    /// <summary>Lines of a feast come only while it lasts.</summary>
    private bool IsTime(DiaoLuo row)
    {
        var now = server.Time.Clock;
        return (string.IsNullOrEmpty(row.beginTime) || now >= Read(row.beginTime)) && (string.IsNullOrEmpty(row.endTime) || now < Read(row.endTime));

        static DateTime Read(string time) => DateTime.Parse(time, CultureInfo.InvariantCulture);
    }

    /// <summary>Counts it for the role and for the world; both may be limited.</summary>
    private bool IsLeft(Role role, DiaoLuo row)
    {
        var own = row.maxPersonalCount > 0 ? Counter(role, row, row.PersonalTimePeriod) : null;
        var everybodys = row.maxGlobalCount > 0 ? Counter(server.World, row, row.GlobleTimePeriod) : null;
        if (own?.Count >= row.maxPersonalCount || everybodys?.Count >= row.maxGlobalCount)
        {
            return false;
        }

        own?.Count += 1;
        everybodys?.Count += 1;
        return true;
    }

    /// <param name="period">days after which it begins anew; 0 for never</param>
    private DropCount Counter(Owner owner, DiaoLuo row, int period)
    {
        var counts = owner.Own<DropCounts>().Lines;
        int today = server.Time.Day;
        if (!counts.TryGetValue(row.id, out var count) || (period > 0 && today >= count.Day + period))
        {
            counts[row.id] = count = new DropCount { Day = today };
        }
        return count;
    }
}

/// <summary>How often the limited lines have come, by their rows.</summary>
public sealed class DropCounts
{
    public Dictionary<int, DropCount> Lines { get; set; } = [];
}

public sealed class DropCount
{
    /// <summary>The first day of the period.</summary>
    public int Day { get; set; }
    public int Count { get; set; }
}
