using GameData;

namespace Game;

/// <summary>What a fight brings, cut into stacks as they lie in a bag. Money and experience don't lie there.</summary>
public static class LootStacks
{
    private const int Experience = 1;
    private const int Gold = 2;

    /// <summary>The finest first.</summary>
    /// <param name="drops">counts by item</param>
    public static List<(int Id, long Count)> Of(XDict<int, long> drops)
    {
        var things = new List<(Items Item, long Count)>();
        for (var i = 0; i < drops.Count; i++)
        {
            if (drops.Keys[i] is not (Experience or Gold) && drops.Values[i] > 0 && GameTables.Instance.Row<Items>(drops.Keys[i]) is { } item)
            {
                things.Add((item, drops.Values[i]));
            }
        }
        return [.. things.OrderByDescending(static thing => thing.Item.color).ThenByDescending(static thing => thing.Item.step).SelectMany(Cut)];
    }

    private static IEnumerable<(int Id, long Count)> Cut((Items Item, long Count) thing)
    {
        var (id, size, left) = (thing.Item.id, thing.Item.overlay, thing.Count);
        if (size == 0)
        {
            Log.Error("Logic Error overlay == 0: " + id);
            yield break;
        }
        for (; left > size; left -= size)
        {
            yield return (id, size);
        }
        yield return (id, left);
    }
}
