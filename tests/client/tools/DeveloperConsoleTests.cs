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
        Assert.True(SystemOpenManager.Instance.IsSystemOn(SystemID.ExpInstance));

        Say($"#enter {ServerFight}");
        screen.Player.WaitFor("the fight of the server", () => InstanceManager.CurrentInstanceDataID == ServerFight && screen.Shows("BattleUI"));
        Say("#end");
        screen.Player.WaitFor("the town", () => screen.Shows("TownUI"));
        Say($"#enter {Stage}");
        screen.Player.WaitFor("the fight of the client", () => InstanceManager.CurrentInstanceDataID == Stage && screen.Shows("BattleUI"));
    }

    private string Say(string line)
    {
        ClientGMManager.Instance.Obey(line);
        screen.Player.WaitFor("the answer", () => ClientGMManager.Instance.ServerAnswer != "");
        return ClientGMManager.Instance.ServerAnswer;
    }
}
