using Game;
using Package;

namespace Practice.Tests;

public sealed class DeveloperLinesTests
{
    [Theory]
    [InlineData("ann", "#level 30", Status.SUCCESS, 30)]
    [InlineData("ann", "#level 300", Status.INVALID_PARAMS, 1)]
    [InlineData("ann", "#level", Status.INVALID_PARAMS, 1)]
    [InlineData("bob", "#level 30", Status.ILLEGAL_ACTION, 1)]
    public void OnlyDevelopersAreObeyed(string account, string line, int state, int level)
    {
        using var server = new PracticeServer(new ServerOptions { SteppedFrom = DateTime.UnixEpoch.AddYears(60), Developers = ["ann"] });
        server.Start();
        using var client = WireClient.InGame(server, account);
        client.Send(new GMCommandReq { content = line });
        client.Expect<GMCommandRes>(state);
        Assert.Equal(level, server.Players[0].Role.Level);
    }
}
