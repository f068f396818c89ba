using System.Runtime.InteropServices;
using GameData;

namespace Game;

/// <summary>A monster to come: its type, the groups of places where it may appear, and when, in milliseconds.</summary>
internal readonly record struct LocalMonsterOrder(int TypeID, List<int> BornPoint, float Time);

/// <summary>
/// Draws the monsters of a wave from libraries, so that the commonest kind doesn't come too often in a row. One kind may come
/// in any case, in groups of its own.
/// </summary>
internal static class LocalRandomMonsters
{
    public static IEnumerable<LocalMonsterOrder> Choose(MonsterRandom row)
    {
        var drawn = Arrange(DrawKinds(row), row.serialNum).Select((typeID, place) => new LocalMonsterOrder(typeID, row.bornPoint, place * row.inteval));
        return drawn.Concat(Appoint(row));
    }

    /// <summary>Each kind as often as its number says, none more than <paramref name="longestRun"/> times in a row where the others suffice.</summary>
    /// <param name="longestRun">0 for any</param>
    internal static List<int> Arrange(Dictionary<int, int> kinds, int longestRun)
    {
        if (kinds.Count == 0)
        {
            return [];
        }
        var (commonest, count) = kinds.MaxBy(kind => kind.Value);
        var others = kinds.Where(kind => kind.Key != commonest).SelectMany(kind => Enumerable.Repeat(kind.Key, kind.Value)).ToList();
        var runs = longestRun > 0 ? (count + longestRun - 1) / longestRun : 1;
        return runs - 1 > others.Count ? DrawFreely(kinds) : ArrangeInRuns(commonest, count, others, runs, longestRun > 0 ? longestRun : count);
    }

    /// <summary>Every kind left has the same chance, however many there are of it.</summary>
    private static List<int> DrawFreely(Dictionary<int, int> kinds)
    {
        var left = new Dictionary<int, int>(kinds);
        var result = new List<int>();
        while (left.Count > 0)
        {
            var kind = left.Keys.ElementAt(Random.Shared.Next(left.Count));
            result.Add(kind);
            if (--left[kind] == 0)
            {
                left.Remove(kind);
            }
        }
        return result;
    }

    /// <summary>The others are dealt to the runs in turn. One of them stays at the end of each run and parts it from the next.</summary>
    private static List<int> ArrangeInRuns(int commonest, int count, List<int> others, int runs, int longestRun)
    {
        var groups = Enumerable.Range(0, runs).Select(run => Enumerable.Repeat(commonest, Math.Min(longestRun, count - run * longestRun)).ToList()).ToList();
        for (var i = 0; i < others.Count; i++)
        {
            groups[i % runs].Add(others[i]);
        }
        foreach (var group in groups)
        {
            Random.Shared.Shuffle(CollectionsMarshal.AsSpan(group)[..^1]);
        }
        return [.. groups.SelectMany(group => group)];
    }

    /// <summary>So many kinds of each library, each with the next of the row's numbers.</summary>
    private static Dictionary<int, int> DrawKinds(MonsterRandom row)
    {
        var kinds = new Dictionary<int, int>();
        var numbers = new Queue<int>(row.num);
        foreach (var (library, count) in row.librariesId.Zip(row.randomTypeNum))
        {
            var pool = GameDataUtils.GetAllMonsterIDByMonsterLibraryID(library).ToArray();
            Random.Shared.Shuffle(pool);
            foreach (var typeID in pool.Take(Math.Min(count, numbers.Count)))
            {
                if (numbers.Dequeue() is > 0 and var number)
                {
                    kinds[typeID] = kinds.GetValueOrDefault(typeID) + number;
                }
            }
        }
        return kinds;
    }

    private static IEnumerable<LocalMonsterOrder> Appoint(MonsterRandom row)
    {
        var left = row.appointedId > 0 ? row.appointedNum : 0;
        for (var group = 0; left > 0; group++)
        {
            var size = Math.Max(1, row.appointedNumRange switch
            {
                [var from, var below, ..] => Random.Shared.Next(from, Math.Max(below, from)),
                [var number] => number,
                _ => 1,
            });
            for (; size > 0 && left > 0; size--, left--)
            {
                yield return new LocalMonsterOrder(row.appointedId, row.bornPoint, row.appointedDelay + group * row.appointedInterval);
            }
        }
    }
}
