using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class DeveloperConsoleTests() : TownGame(
    new Practice.Role { Id = 7, Account = "maker", Name = "试剑人", Career = 4, Map = Towns.First },
    options: new ServerOptions { Developers = ["maker"] })
{
    private const int Stage = 10102;
    private const int ServerFight = 11701;

    [Fact]
    public void ADeveloperOpensFeaturesMovesTheDayAndEntersAnyFight()
    {
        var day = TimeManager.Instance.PreciseServerTime.Date;
        Assert.StartsWith("ok", Say("#skip 7d 24h"));
        Assert.StartsWith("ok", Say("#open"));
        Assert.Equal(day.AddDays(8), TimeManager.Instance.PreciseServerTime.Date);
        Assert.True(SystemOpenManager.IsSystemOn(SystemID.ExpInstance));

        Say($"#enter {ServerFight}");
        screen.Player.WaitFor("the fight of the server", () => InstanceManager.CurrentInstanceDataID == ServerFight && screen.Shows("BattleUI"));
        Say("end");
        screen.Player.WaitFor("the town", () => screen.Shows("TownUI"));
        Say($"#enter {Stage}");
        screen.Player.WaitFor("the fight of the client", () => InstanceManager.CurrentInstanceDataID == Stage && screen.Shows("BattleUI"));
        ClientGMManager.Instance.Obey("end");
        screen.Player.WaitFor("its rewards", () => screen.Shows("CommonBattlePassUI"));
    }

    [Fact]
    public void TheCommandLineShowsWhatTheServerSays()
    {
        ClientGMManager.Instance.GMOpen = true;
        screen.Player.Step(2);
        screen.Player.TypeInto("Field", "#level 12");
        screen.Player.Click("GM", "GMWindow");
        screen.Player.WaitFor("the answer", () => ClientGMManager.Instance.ServerAnswer is { Length: > 0 } said && screen.Player.Sees(said));
        ClientGMManager.Instance.GMOpen = false;
    }

    [Fact]
    public void ACameraOnTrialGoesWithItsPanel()
    {
        ClientGMManager.Instance.GetGMResult("panel SceneStats");
        screen.Player.Step(2);
        screen.Player.ClickText("SceneUI");
        screen.Player.WaitFor("the camera", static () => SceneStats.cameraController);
        ClientGMManager.Instance.GetGMResult("panel SceneStats");
        screen.Player.Step(2);
        Assert.False(SceneStats.cameraController);
        Assert.False(SceneStats.IsSceneUI);
    }

    private string Say(string line)
    {
        ClientGMManager.Instance.Obey(line);
        screen.Player.WaitFor("the answer", () => ClientGMManager.Instance.ServerAnswer != "");
        return ClientGMManager.Instance.ServerAnswer;
    }
}
