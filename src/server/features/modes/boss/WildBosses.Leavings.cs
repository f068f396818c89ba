namespace Practice;

/// <summary>What dead bosses leave in the field, for those who were near and for those who come back from the fight.</summary>
public sealed partial class WildBosses
{
    private const int LeftForEach = 4;
    private const int Rule = 22303;

    private readonly List<Leaving> leavings = [];

    private void Leave(Player player, WildBoss boss, Pos place)
    {
        var left = new Leaving(player, boss.Map, place, boss.Kind) { Count = LeftForEach };
        leavings.Add(left);
        Tell(left);
    }

    /// <summary>What lay there is gone from a place that the client has left.</summary>
    private void TellLeavings(Player player) => leavings.FindAll(left => left.Player == player).ForEach(Tell);

    private static void Tell(Leaving left)
    {
        if (left.Player.Role.Place == new Place(left.Map, 0))
        {
            left.Player.Tell(new WildBossCityDropNty { dropCount = left.Count, pos = left.Pos, bossCode = left.Kind });
        }
    }

    private PickUpWildBossItemRes PickUp(Player player, PickUpWildBossItemReq ask)
    {
        // Clients don't say of which boss.
        var left = leavings.Find(left => left.Player == player && left.Map == player.Role.Map) ?? throw new Refusal(Status.ILLEGAL_ACTION);
        left.Count--;
        leavings.RemoveAll(static left => left.Count == 0);
        return new PickUpWildBossItemRes { item = { player.GiveDrop(Rule).Select(static item => new DropItem { typeId = item.cfgId, count = item.count }) } };
    }

    private sealed record Leaving(Player Player, int Map, Pos Pos, int Kind)
    {
        public int Count { get; set; }
    }
}
