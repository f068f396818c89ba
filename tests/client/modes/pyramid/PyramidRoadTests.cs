using Practice;

namespace Game.Tests;

/// <summary>From the day's list to the pyramid, and to what its toad leaves.</summary>
[Trait("Takes", "long")]
public sealed class PyramidRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 36, Map = Towns.First },
    options: new ServerOptions { Date = new DateTime(2026, 12, 8, 18, 1, 0, DateTimeKind.Local).ToUniversalTime() })
{
    private const int Chest = 20001;

    [Fact]
    public void WhoStaysAtTheToadsChestGetsIt()
    {
        ActivityCenterManager.OpenActivity((int)ActivityType.PyramidGangFight);
        Player.Click("BtnStartFight", "PyramidGangFightUI");
        Player.WaitFor("the toad", () => screen.Shows("BattleUI") && InFight(static fight => fight?.Fighters.Any(static fighter => fighter.IsBoss) == true));
        InFight(fight => fight.Hurt(fight.Find(Id), fight.Fighters.First(static fighter => fighter.IsBoss), 10_000_000));
        RealDrop drop = null;
        Player.WaitFor("its chest", () => (drop = EngineObject.FindObjectsOfType<RealDrop>().FirstOrDefault()) is not null);
        var place = drop.Transform.Position;
        EntityWorld.Instance.EntSelf.NavToSameScenePoint(place.X, place.Z, 0, null);
        Player.WaitFor("the bar", () => screen.Shows("BattleProgressBarUI"));
        RealDrop.LetPickAgain(); // another one has been refused late
        Assert.Equal(DropState.Leaving, drop.CurrentState);
        Player.WaitFor("the server's word that it is his", () => InstanceManager.RealTimeDropCache.ContainsKey(Chest));
        Assert.False(drop);
        InFight(static fight => fight.End(false));
        Player.WaitFor("the chest", () => CountThings(Chest) == 1);
    }
}
