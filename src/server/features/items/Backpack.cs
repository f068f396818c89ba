/*
 * Fills the bag of a new role, sends its contents on entry, and serves requests to use, sell and
 * tidy items. Use checks the item and the role's level, then takes one of two ways: a handler that
 * Answers.UseOf finds, or opening the item, where Open runs once for each piece and the results
 * are given together. Sell exchanges pieces for the items in their selling price.
 */
using System.Globalization;

namespace Practice;

/// <summary>Using, selling and tidying what lies in the bag.</summary>
public sealed class Backpack(PracticeServer server) : IFeature
{
    private const int Level = 65; // second type

    public void Register(Answers on)
    {
        on.Created += Fill;
        on.Entered += player => player.Send(Bags(player.Role));
        on.Request<UseItemReq, UseItemRes>(Use);
        on.Request<SystemRecoveryReq, SystemRecoveryRes>(Sell);
        on.Request<CleanUpReq>((player, _) => server.Things.Tidy(player.Role));
    }

    private void Fill(Role role)
    {
        if (server.Content.Row<RoleCreate>(role.Career) is { } beginning)
        {
            // Zip pairs items and counts by position and stops at the shorter list, so an item
            // without a count is not given.
            foreach (var (item, count) in beginning.item.Zip(beginning.num))
            {
                server.Things.Give(role, item, count);
            }
        }
    }

    private static Bags Bags(Role role)
    {
        var lying = new ItemInfos { items = { role.Own<Bag>().Stacks.Select(RoleRecords.Item) } };
        return new Bags { bags = { new Package.Bag { type = BagType.BT.Bag, items = lying } } };
    }

    private UseItemRes Use(Player player, UseItemReq ask)
    {
        var stack = server.Things.Find(player.Role, ask.id, ask.count);
        var item = server.Content.Row<Items>(stack.Item);
        // The pattern fails for null too, so an item without a row is refused just like one whose
        // function or effectId is not above 0.
        if (item is not { function: > 0, effectId: > 0 })
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        if (player.Role.Level < item.minLv)
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT, new UseItemRes { id = ask.id, itemId = item.id });
        }

        if (server.Answers.UseOf(item) is { } use)
        {
            // The handler runs before the payment. If it throws, Pay is not reached.
            use(player, item, ask.count);
            player.Pay(stack, ask.count);
            player.Did(DeedKind.ItemUsed, item.id, ask.count);
            return new UseItemRes { id = ask.id, count = ask.count, itemId = item.id };
        }

        // Checked before Pay, so that an exception here comes before the pieces and the cost are
        // taken.
        server.Drops.Check(player.Role, item.effectId);
        // The cost grows with the number of pieces: opening 3 with a price part of 20 takes 60 of
        // that item.
        player.Pay(stack, ask.count, CostOf(item).Select(part => (part.Item, ask.count * part.Count)));
        var found = new List<(int Item, long Count)>();
        // Open reads the role's level afresh for each piece. If one piece lifts the role to
        // lvIpData, the next ones roll drops instead.
        for (int i = 0; i < ask.count; i++)
        {
            found.AddRange(Open(player, item));
        }

        player.Tell(new DropItemsNotice { type = DropType.DT.Gift, items = { player.Give(found) } });
        return new UseItemRes { id = ask.id, count = ask.count, itemId = item.id };
    }

    /// <summary>What opening it takes, with the discount where there is one.</summary>
    private static IEnumerable<(int Item, long Count)> CostOf(Items item) => item.discountedPrice.Count > 0
        ? item.discountedPrice.Select(part => (part.key, long.Parse(part.value, CultureInfo.InvariantCulture)))
        : item.originalPrice.Select(part => (part.key, long.Parse(part.value, CultureInfo.InvariantCulture)));

    /// <summary>Below a certain level some things lead to the next one, whatever it takes.</summary>
    private List<(int Item, long Count)> Open(Player player, Items item)
    {
        if (item.secondType != Level || player.Role.Level >= item.lvIpData)
        {
            return server.Drops.Roll(player.Role, item.effectId);
        }

        // Asks for one more than the limit of the current level. The list stays empty because this
        // gain is not an item to hand out.
        server.Things.Learn(player.Role, Levels.Limit(server.Content, player.Role.Level) + 1);
        return [];
    }

    private SystemRecoveryRes Sell(Player player, SystemRecoveryReq ask)
    {
        var stack = server.Things.Find(player.Role, ask.id, ask.count);
        // An item without a row and one with an empty price look the same from here on, and both
        // are refused before any piece is taken.
        var price = server.Content.Row<Items>(stack.Item)?.sellPrice ?? [];
        if (price.Count == 0)
        {
            throw new Refusal(Status.DATA_NOT_CAN_RECOVERY);
        }

        player.Pay(stack, ask.count);
        // Each price part is multiplied by the count: 5 pieces with a part of 30 bring 150 of that
        // item.
        return new SystemRecoveryRes
        {
            id = ask.id,
            itemInfo = { player.Give(price.Select(part => (part.key, ask.count * long.Parse(part.value, CultureInfo.InvariantCulture)))) },
        };
    }
}
