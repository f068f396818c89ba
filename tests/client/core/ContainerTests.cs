/*
 * Pins down how the game's containers and shared comparers behave, above all in edge cases:
 * repeated or missing keys, equal priorities, places out of range and null. Some misuse throws,
 * while other misuse is only logged and leaves a harmless result. Tests of the latter open a
 * LogRecorder before the calls and compare its errors afterwards.
 */
using GameData;

namespace Game.Tests;

public class ContainerTests
{
    [Fact]
    public void KeyedPriorityQueueStaysInOrderThroughRemovals()
    {
        // The fixed seed gives the same priorities on every run. With 500 keys on 100 priorities,
        // ties are certain.
        var random = new Random(5);
        var queue = new KeyedPriorityQueue<int, string, int>();
        var expected = new Dictionary<int, int>();
        for (var key = 1; key <= 500; key++)
        {
            expected[key] = random.Next(100);
            queue.Enqueue(key, key.ToString(), expected[key]);
        }
        // The keys are copied into a list first, since the loop removes from the dictionary they
        // come from.
        foreach (var key in expected.Keys.Where(key => key % 3 == 0).ToList())
        {
            Assert.Equal(key.ToString(), queue.Remove(key));
            expected.Remove(key);
        }
        Assert.Null(queue.Remove(3));
        Assert.Equal("4", queue.Get(4));
        Assert.Equal(expected.Keys, queue.Keys.Order());

        var order = new List<int>();
        // Dequeue returns null once the queue is empty, which ends the loop.
        while (queue.Dequeue() is { } value)
        {
            order.Add(expected[int.Parse(value)]);
        }

        // Compares priorities rather than keys, so the order among equal priorities stays open.
        Assert.Equal(expected.Values.Order(), order);
    }

    [Fact]
    public void KeyedPriorityQueueTellsWhenItsHeadChanges()
    {
        var queue = new KeyedPriorityQueue<string, string, int>();
        var heads = new List<string>();
        queue.FirstElementChanged += (_, change) => heads.Add($"{change.OldFirstElement}>{change.NewFirstElement}");

        queue.Enqueue("b", "B", 2);
        queue.Enqueue("c", "C", 3);
        queue.Enqueue("a", "A", 1);
        queue.Remove("c");
        queue.Dequeue();
        queue.Dequeue();

        // Adding or removing "c" behind the head tells nothing. Dequeuing A reports B as the new
        // head but no old one, hence the empty left side, and dequeuing the last element raises no
        // event.
        Assert.Equal([">B", "B>A", ">B"], heads);
    }

    [Fact]
    public void KeyedPriorityQueueFindsTheFirstOfARepeatedKey()
    {
        var queue = new KeyedPriorityQueue<string, string, int>();
        queue.Enqueue("x", "late", 9);
        queue.Enqueue("x", "early", 1);
        queue.Enqueue("y", "other", 5);

        Assert.Equal("late", queue.FindByPriority(9, value => value.Length == 4));
        // "late" has four letters but priority 9, so a search with 8 doesn't find it.
        Assert.Null(queue.FindByPriority(8, value => value.Length == 4));
        // Entries under one key come out by priority, not by when they were added: 1 before 9,
        // then null.
        Assert.Equal(["early", "late", null], new[] { queue.Remove("x"), queue.Remove("x"), queue.Remove("x") });

        queue.Clear();
        queue.Enqueue("z", "again", 1);
        Assert.Equal("again", queue.Remove("z"));
    }

    [Fact]
    public void XDictKeepsItsOrder()
    {
        var dict = new XDict<int, string> { [5] = "a", [3] = "b", [9] = "a" };
        // Setting a key that exists changes its value but keeps its place in front of 9.
        dict[5] = "c";
        dict.Remove(3);
        dict.Remove(4);

        Assert.Equal([5, 9], dict.Keys);
        Assert.Equal("a", dict.ElementValueAt(1));
        // A place outside the dictionary gives the defaults instead of throwing, whereas the
        // indexer throws for a missing key.
        Assert.Equal((0, null), (dict.ElementKeyAt(-1), dict.ElementValueAt(2)));
        Assert.True(dict.TryGetValue(5, out var value) && value == "c");
        Assert.False(dict.TryGetValue(3, out value) || value is not null);
        Assert.Throws<KeyNotFoundException>(() => dict[3]);
    }

    [Fact]
    public void XDictRefusesASecondEntryForAKey()
    {
        using var log = new LogRecorder();
        var dict = new XDict<int, string>();
        dict.Add(5, "first");
        // Add keeps the first value and logs an error, where the indexer would overwrite.
        dict.Add(5, "second");

        Assert.Equal("first", dict[5]);
        Assert.Equal(1, dict.Count);
        Assert.Equal(["already exist key[5] in dictionary"], log.Errors);
    }

    [Fact]
    public void IndexListHoldsKeyedAndUnkeyedValues()
    {
        var list = new IndexList<int, int> { [1] = 7 };
        // 7 is already held under key 1, so it isn't added again without a key, while 9 is kept
        // twice.
        list.AddValue(7);
        list.AddValue(9);
        list.AddValue(9);

        // Count covers the keyed values only, and GetAllValue names a repeated value once.
        Assert.Equal(1, list.Count);
        Assert.Equal([9, 9], list.GetSinglePart());
        Assert.Equal([7, 9], list.GetAllValue());

        list.Add(2, 7);
        // Removing by value takes away every key that holds it, here both 1 and 2.
        Assert.True(list.Remove(7));
        Assert.False(list.ContainsKey(1) || list.ContainsKey(2) || list.ContainsValue(7));
        Assert.True(list.ContainsValue(9));
    }

    [Theory]
    [InlineData(true, "1a 2b 2c 3d")]
    [InlineData(false, "3d 2b 2c 1a")]
    public void ListSortKeepsTheOrderOfEquals(bool ascending, string expected)
    {
        var rows = new List<Row> { new(2, "b"), new(3, "d"), new(2, "c"), new(1, "a") };

        new IListSort<Row>(rows, [nameof(Row.Id)], [ascending]).Sort(typeof(Row));

        // Descending isn't ascending read backwards: "2b" stays before "2c" both ways.
        Assert.Equal(expected, string.Join(' ', rows.Select(row => row.Id + row.Name)));
    }

    [Fact]
    public void ListSortGoesOnToTheNextProperty()
    {
        var rows = new List<Row> { new(1, "a"), new(2, "b"), new(1, "c") };

        new IListSort<Row>(rows, [nameof(Row.Id), nameof(Row.Name)]).Sort(typeof(Row));

        // Without directions both properties sort downwards: 2 comes first, then "c" before "a"
        // among the ones.
        Assert.Equal(["b", "c", "a"], rows.Select(row => row.Name));
        Assert.Throws<ArgumentNullException>(() => new IListSort<Row>(rows, ["Missing"]).Sort(typeof(Row)));
    }

    [Fact]
    public void LimitedQueueForgetsItsOldest()
    {
        var queue = new LimitedQueue<string>(2);
        foreach (var entry in new[] { "a", "b", "c" })
        {
            queue.Enqueue(entry);
        }

        Assert.Equal(["b", "c"], queue);
    }

    [Fact]
    public void ReadOnlyDictionaryRefusesChanges()
    {
        var map = new ReadOnlyDictionary<string, int>(new Dictionary<string, int> { ["A"] = 1 }, StringComparer.OrdinalIgnoreCase);

        Assert.Throws<ReadOnlyException>(() => map.Add("b", 2));
        // The constructor without arguments throws too, so a map has to be wrapped around an
        // existing dictionary.
        Assert.Throws<ReadOnlyException>(() => new ReadOnlyDictionary<string, int>());
        Assert.Equal(1, map["a"]);
        Assert.Single(map);
    }

    [Fact]
    public void SharedOrdersSortTheirRows()
    {
        using var log = new LogRecorder();
        var items = new List<Items> { new() { id = 1, color = 3 }, new() { id = 2, color = 5 }, new() { id = 3, color = 5, step = 2 } };
        items.Sort(ComparisonUtility.ItemComparison);
        // The higher color comes first. Items 2 and 3 share color 5, and the one with step 2
        // leads.
        Assert.Equal([3, 2, 1], items.Select(item => item.id));

        var levels = new List<DarkLevel> { new() { Lv = 20 }, new() { Lv = 10 } };
        levels.Sort(ComparisonUtility.DarkLevelComparison);
        Assert.Equal(10, levels[0].Lv);

        // Comparing with null counts as equal and logs an error, so a sort isn't broken off by an
        // exception.
        Assert.Equal(0, ComparisonUtility.ItemComparison.Compare(items[0], null));
        Assert.Equal(0, ComparisonUtility.CityDataComparison.Compare(null, new ZhuChengPeiZhi()));
        Assert.Equal(["ItemComparer比较对象为空", "CityDataComparer比较对象为空"], log.Errors);
    }

    private record Row(int Id, string Name);
}
