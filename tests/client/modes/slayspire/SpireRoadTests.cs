using Play;
using Practice;

namespace Game.Tests;

/// <summary>Up the tower through its doors, down again with nothing left, and what lies on the floors behind one.</summary>
[Trait("Takes", "long")]
public sealed class SpireRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 40, Map = Towns.First, Purse = { [Currency.Diamond] = 1000, [Currency.Gold] = 100000 } },
    options: new ServerOptions { People = 10 })
{
    private static SlaySpireManager Tower => SlaySpireManager.Instance;

    private SpireClimb Climb => role.Own<SpireClimb>();

    private Fight Fight => server.Feature<Fights>().Of(server.Players[0]);

    private SpireRoad Road => field ??= new SpireRoad(screen.Player, () => server.Do(() => Fight.End(true)));

    [Fact]
    public void EveryKindOfDoorLeadsUp()
    {
        Road.Enter();
        var missing = new HashSet<int> { 1, 2, 3, 4, 5, 6 };
        while (missing.Count > 0)
        {
            var kinds = Enumerable.Range(0, Tower.DoorInfos.Count).ToDictionary(Road.LookBehind);
            var kind = kinds.Keys.FirstOrDefault(missing.Contains, kinds.Keys.First());
            missing.Remove(kind);
            Road.GoThrough(kinds[kind]);
        }
        Assert.Empty(screen.TakeErrors());
    }
}
