/*
 * Checks the login's timers on a NetworkRig that steps time without a real wait: how often a
 * silent server is asked again, and which chat answers still count. Dispose clears the static
 * player and the timer heap, so that no timer of one test fires in the next.
 */
using Package;

namespace Game.Tests;

/// <summary>What the login does when a server doesn't answer.</summary>
public sealed class LoginTimersTests : IDisposable
{
    private readonly NetworkRig network = new();
    private readonly LoginManager login = new();
    private readonly LogRecorder log = new();

    public LoginTimersTests() => network.Step();

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        TimerHeap.Clear();
        network.Dispose();
        log.Dispose();
    }

    [Fact]
    public void ASilentLoginServerIsAskedSixTimesMoreAndMoreRarely()
    {
        var asked = new List<int>();
        login.GetDataServerList(ServerType.LoginOuter);
        for (var start = FrameClock.Time; FrameClock.Time < start + 30; network.Step())
        {
            // Each request leaves a line in the log, and a new line gives the second at which it
            // was sent.
            if (log.Infos.Count(line => line.StartsWith("GetDataServerList")) > asked.Count)
            {
                asked.Add((int)(FrameClock.Time - start));
            }
        }
        // The gaps grow by two, 2, 4, 6, 8, and then stay at 8.
        Assert.Equal([0, 2, 6, 12, 20, 28], asked);
    }

    [Fact]
    public void ChatAnswersCountOnceAndInTime()
    {
        EntityWorld.Instance.EntSelf = new EntitySelf();
        login.OnChatServerInfoRes(0, new ChatServerInfo { ip = "127.0.0.1", port = 1, key = "k", token = "t" });
        var results = new List<string>();
        void Ask() => login.SendLoginChat(() => results.Add("in"), () => results.Add("out"));

        Ask();
        login.OnLoginChatRes(0, new ChatLoginRes());
        // The second answer finds nobody asking and adds no result.
        login.OnLoginChatRes(0, new ChatLoginRes());
        Ask();
        // Once the time is up the second question has failed, so the answer after it comes too
        // late to add another "in".
        network.Pass(16);
        login.OnLoginChatRes(0, new ChatLoginRes());
        Assert.Equal(["in", "out"], results);
    }
}
