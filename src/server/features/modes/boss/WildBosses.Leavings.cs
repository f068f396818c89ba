using Game;
using Package;

namespace Practice;

/// <summary>What dead bosses leave in the field, for those who were near and for those who come back from the fight.</summary>
public sealed partial class WildBosses
{
    private const int LeftForEach = 4;
    private const int Rule = 22303;

    private readonly Dictionary<Player, Leaving> leavings = [];

    private void Leave(Player player, WildBoss boss, Pos place)
    {
        leavings[player] = new Leaving(boss.Map, place, boss.Kind) { Count = LeftForEach };
        TellLeavings(player);
    }

    /// <summary>What lay there is gone from a place that the client has left.</summary>
    private void TellLeavings(Player player)
    {
        if (leavings.GetValueOrDefault(player) is { Count: > 0 } left && player.Role.Place == new Place(left.Map, 0))
        {
            player.Tell(new WildBossCityDropNty { dropCount = left.Count, pos = left.Pos, bossCode = left.Kind });
        }
    }

    private PickUpWildBossItemRes PickUp(Player player, PickUpWildBossItemReq ask)
    {
        if (leavings.GetValueOrDefault(player) is not { Count: > 0 } left || left.Map != player.Role.Map)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        left.Count--;
        var answer = new PickUpWildBossItemRes();
        answer.item.AddRange(player.GiveDrop(Rule).Select(static item => new DropItem { typeId = item.cfgId, count = item.count }));
        return answer;
    }

    private sealed record Leaving(int Map, Pos Pos, int Kind)
    {
        public int Count { get; set; }
    }
}
