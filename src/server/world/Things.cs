namespace Practice;

/// <summary>
/// Gives roles things and takes them away: money, experience, equipment, and what else lies in a bag. All of it has a row
/// of the table of items. It works for those who are away too; clients hear of it by themselves.
/// </summary>
public sealed class Things(PracticeServer server)
{
    internal const int Experience = 1;
    internal const int Gold = 2;
    private const int Money = 4; // first type; the item's effect is the attribute that counts it
    private const int EquipmentTab = 2;

    private readonly Dictionary<int, Purse> purses = [];

    /// <summary>Money that is counted elsewhere than with the role.</summary>
    public void Add(Purse purse) => purses.Add(purse.Item, purse);

    /// <summary>The item that stands for this money; 0 for energy, which has none.</summary>
    public int ItemOf(Currency currency) => server.Content.All<Items>().FirstOrDefault(row => row.firstType == Money && row.effectId == (int)currency)?.id ?? 0;

    public long Count(Role role, int item) => PurseOf(item) is { } purse ? purse.Held(role) : role.Own<Bag>().Count(item);

    /// <summary>What came in, as clients want it in most answers. A full bag takes more: nothing that was earned gets lost.</summary>
    public List<ItemBriefInfo> Give(Role role, int item, long count = 1)
    {
        if (count <= 0)
        {
            return [];
        }

        var row = Check(item);
        List<ItemBriefInfo> given = [new() { cfgId = item, count = count }];
        if (item == Experience)
        {
            Learn(role, count);
        }
        else if (PurseOf(item) is { } purse)
        {
            purse.Add(role, count);
        }
        else if (row.tab == EquipmentTab)
        {
            given = [.. Enumerable.Range(0, checked((int)count)).Select(_ => GivePiece(role, item))];
        }
        else
        {
            given[0].uId = Stack(role.Own<Bag>(), row, count);
        }

        server.Playing(role.Id)?.Did(DeedKind.ItemGot, item, count);
        return given;
    }

    /// <summary>Gives a piece of equipment that has been somebody else's: no luck that the world should hear of.</summary>
    public void Give(Role role, EquipSimpleInfo piece)
    {
        role.Own<Wardrobe>().Add(server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)!.position, piece);
        role.Own<Bag>().Add(new Stack { Id = piece.equipId, Item = piece.cfgId, Count = 1 });
    }

    /// <summary>What food brings to whoever eats it.</summary>
    public int Worth(int food) => server.Content.Row<ConsumeEffect>(server.Content.Row<Items>(food)?.effectId ?? 0)?.value ?? 0;

    /// <summary>Throws for what can't be given. Whoever takes a price for something calls it first.</summary>
    public Items Check(int item) =>
        server.Content.Row<Items>(item) is not { } row ? throw new InvalidDataException($"there is no item {item}")
        : row.tab == EquipmentTab && server.Content.Row<zZhuangBeiPeiZhiBiao>(item) == null ? throw new InvalidDataException($"item {item} is no equipment")
        : row;

    /// <summary>Takes the whole price or, with a `Refusal`, nothing of it.</summary>
    public void Pay(Role role, params IEnumerable<(int Item, long Count)> price) => Pay(role, [], price);

    /// <summary>Takes what the player chose and the price beside it or, with a `Refusal`, nothing. Both may ask for the same item.</summary>
    public void Pay(Role role, IReadOnlyList<(Stack Stack, int Count)> chosen, params IEnumerable<(int Item, long Count)> price)
    {
        var rest = Sums(price);
        if (rest.Exists(part => part.Count < 0) || chosen.Any(part => part.Count < 1))
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        foreach (var parts in chosen.GroupBy(part => part.Stack.Id, part => part.Count))
        {
            Find(role, parts.Key, parts.Sum());
        }

        foreach (var (item, count) in Sums(rest.Concat(chosen.Select(part => (part.Stack.Item, (long)part.Count)))))
        {
            if (Count(role, item) < count)
            {
                throw new Refusal(PurseOf(item)?.Short ?? Status.ITEM_NOT_ENOUGH_COUNT);
            }
        }

        foreach (var (stack, count) in chosen)
        {
            Take(role, stack, count);
        }

        foreach (var (item, count) in rest)
        {
            Take(role, item, count);
        }
    }

    /// <summary>The stack with this id, of which so many can be taken.</summary>
    public Stack Find(Role role, long id, int count = 1)
    {
        var stack = role.Own<Bag>().Find(id)
            ?? throw new Refusal(role.Own<Wardrobe>().Worn.Any(piece => piece.equipId == id) ? Status.EQUIP_IS_WEARING : Status.ITEM_NOT_EXIST);
        return count < 1 ? throw new Refusal(Status.INVALID_PARAMS)
            : count > stack.Count ? throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT)
            : stack;
    }

    /// <summary>Fills half-full stacks from others of their kind.</summary>
    public void Tidy(Role role)
    {
        var bag = role.Own<Bag>();
        foreach (var stacks in bag.Stacks.GroupBy(stack => stack.Item).Where(stacks => stacks.Skip(1).Any()).ToList())
        {
            int most = Math.Max(1, server.Content.Row<Items>(stacks.Key)?.overlay ?? 1);
            var open = stacks.Where(stack => stack.Count < most).ToList();
            long left = open.Sum(stack => (long)stack.Count);
            foreach (var stack in open)
            {
                int count = (int)Math.Min(left, most);
                left -= count;
                if (count != stack.Count)
                {
                    bag.Change(stack, count);
                }
            }
        }
    }

    public void Learn(Role role, long exp)
    {
        int before = role.Level;
        (role.Level, role.Exp) = Levels.After(server.Content, role.Level, role.Exp + exp);
        if (role.Level > before)
        {
            server.Playing(role.Id)?.Did(DeedKind.LevelReached, before, role.Level);
        }
    }

    private static List<(int Item, long Count)> Sums(IEnumerable<(int Item, long Count)> price) =>
        [.. price.GroupBy(part => part.Item, part => part.Count).Select(parts => (parts.Key, parts.Sum()))];

    private void Take(Role role, Stack stack, int count)
    {
        role.Own<Bag>().Change(stack, stack.Count - count);
        if (server.Content.Row<Items>(stack.Item)?.tab == EquipmentTab)
        {
            role.Own<Wardrobe>().Remove(stack.Id);
        }
    }

    private void Take(Role role, int item, long count)
    {
        if (PurseOf(item) is { } purse)
        {
            purse.Add(role, -count);
            server.Playing(role.Id)?.Did(DeedKind.MoneySpent, item, count);
            return;
        }

        foreach (var stack in role.Own<Bag>().Stacks.Where(stack => stack.Item == item).ToList())
        {
            int taken = (int)Math.Min(count, stack.Count);
            if (taken > 0)
            {
                Take(role, stack, taken);
                count -= taken;
            }
        }
    }

    private Purse? PurseOf(int item)
    {
        if (purses.TryGetValue(item, out var known))
        {
            return known;
        }

        if (server.Content.Row<Items>(item) is not { firstType: Money, effectId: > 0 } row)
        {
            return null;
        }

        var currency = (Currency)row.effectId;
        return purses[item] = new Purse(item, role => role.Has(currency), (role, amount) => role.Purse[currency] = role.Has(currency) + amount, currency.Short());
    }

    private ItemBriefInfo GivePiece(Role role, int item)
    {
        var piece = server.Smith.Make(server.Content.Row<zZhuangBeiPeiZhiBiao>(item)!, server.World.NextThingId++);
        Give(role, piece);
        return new ItemBriefInfo { cfgId = item, count = 1, uId = piece.equipId };
    }

    /// <summary>Fills stacks up and begins others. Gives the id of the last one.</summary>
    private long Stack(Bag bag, Items row, long count)
    {
        int most = Math.Max(1, row.overlay);
        long last = 0;
        foreach (var stack in bag.Stacks.Where(stack => stack.Item == row.id && stack.Count < most).ToList())
        {
            int added = (int)Math.Min(count, most - stack.Count);
            if (added > 0)
            {
                bag.Change(stack, stack.Count + added);
                last = stack.Id;
                count -= added;
            }
        }

        while (count > 0)
        {
            int begun = (int)Math.Min(count, most);
            last = server.World.NextThingId++;
            bag.Add(new Stack { Id = last, Item = row.id, Count = begun });
            count -= begun;
        }
        return last;
    }
}
