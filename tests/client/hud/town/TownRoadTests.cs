using Practice;
using Practice.Tests;

namespace Game.Tests;

/// <summary>The interface over the town, as a player uses it.</summary>
[Trait("Takes", "long")]
public sealed class TownRoadTests : IDisposable
{
    private readonly PracticeServer server = new();
    private readonly GameScreen screen;
    private readonly Play.Person player;

    public TownRoadTests()
    {
        server.World.Roles.Add(new Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First });
        server.Start();
        screen = new GameScreen(server);
        player = screen.Player;
        player.WaitFor("the notice", () => player.Find("AnnouncementUI") is not null);
        screen.LogIn("ann");
        player.WaitFor("the list", () => screen.Shows("RoleListUI") && !screen.Shows("RoleLoadingUI"));
        player.Step(3);
        player.Click("btnEnterGame");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI") && screen.Shows("TownUI"));
        player.Step(3);
    }

    public void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }

    /// <summary>Every button leads somewhere; what the game doesn't have yet has none.</summary>
    [Fact]
    public void TheRowOpensAndLeadsToTheBag()
    {
        Assert.Null(player.Find("ItemBackPackButton"));
        Assert.Null(player.Find("BossBook"));
        player.Click("btnSwitchBottom");
        player.Step(30);
        player.Click("ItemBackPackButton");
        player.WaitFor("the bag", () => screen.Shows("BackpackUI"));
        Assert.False(screen.Shows("TownUI"));
        player.Click("BtnBack");
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Assert.NotNull(player.Find("ItemBackPackButton"));
        player.Click("btnSwitchBottom");
        player.Step(30);
        Assert.Null(player.Find("ItemBackPackButton"));
        Assert.Empty(screen.Errors);
    }

    [Fact]
    public void APressOnTheMapSendsTheRoleThere()
    {
        var start = EntityWorld.Instance.TraSelf.Position;
        player.Click("RadarRegion");
        player.WaitFor("the map", () => screen.Shows("RadarMapUI"));
        player.Step(3);
        var self = Play.Person.PointOf(player.Find("FlagSelf", "RadarMapUI"));
        player.ClickAt(self + new System.Numerics.Vector2(-40, 0));
        player.WaitFor("the town", () => screen.Shows("TownUI"));
        Assert.True(RadarManager.Instance.CheckIsNavByRadar());
        player.WaitFor("the arrival", () => !RadarManager.Instance.IsNaving && !RadarManager.Instance.CheckIsNavByRadar());
        var way = EntityWorld.Instance.TraSelf.Position - start;
        Assert.Equal((-8, 0), ((int)way.X, (int)way.Z)); // 108 m on 512
        Assert.Empty(screen.Errors);
    }
}
