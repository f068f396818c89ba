using Package;

namespace Game.Tests;

/// <summary>What the player owns in a test. Stacks have ids from 1 on.</summary>
public static class TestBag
{
    public static void Fill(params (int Item, int Count)[] things)
    {
        BackpackManager.Instance.Release();
        var items = new ItemInfos();
        items.items.AddRange(things.Select((thing, i) => Stack(i + 1, thing.Item, thing.Count)));
        BackpackManager.Instance.OnGetBagsData(new Bags { bags = { new Bag { type = BagType.BT.Bag, items = items } } });
    }

    public static ItemInfo Stack(long id, int item, int count) => new() { baseInfo = new ItemBaseInfo { id = id, itemId = item, count = count } };
}
