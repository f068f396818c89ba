/*
 * Checks the history of logins that LoginManager keeps in local storage. Enter logs in and saves
 * for a row of servers and accounts, and Restart replaces the manager by a new one that reads the
 * storage. What a test then sees has therefore been written and read back, not just remembered.
 */
namespace Game.Tests;

public sealed class LoginHistoryTests : IDisposable
{
    private readonly TestPhone phone = new();
    private LoginManager login = new();

    public LoginHistoryTests() => phone.Answers["getSDKType"] = 0;

    public void Dispose() => phone.Dispose();

    [Fact]
    public void TheLastUsedComesFirstAndSurvivesARestart()
    {
        // Server 1 is used twice but listed once: its second login moves it to the front and
        // replaces "ann" by the later account.
        Enter((1, "ann"), (2, "ann"), (1, "李白"));
        Restart();
        Assert.Equal([1, 2], login.RecentLoginHistoryDatas.Select(entry => entry.serverID));
        Assert.True(login.TryGetLastServerAndAccount(out var server, out var account));
        Assert.Equal((1, "李白"), (server, account));
        Assert.True(login.TryGetLastAccountByServerID("host:1", 2, out account));
        Assert.Equal("ann", account);
        Assert.False(login.TryGetLastAccountByServerID("host:2", 2, out _));
    }

    [Fact]
    public void TenServersAreKept()
    {
        Enter(Enumerable.Range(1, 12).Select(id => (id, "ann")).ToArray());
        Restart();
        // Of servers 1 to 12 the two oldest drop out, which leaves 12 down to 3.
        Assert.Equal(Enumerable.Range(3, 10).Reverse(), login.RecentLoginHistoryDatas.Select(entry => entry.serverID));
    }

    [Theory]
    [InlineData("SaveLoginDomainDataKey", """["host:1","[7]"]""")]
    [InlineData("SaveLoginServerDataKey", """["one","[0]"]""")]
    [InlineData("SaveRecentLoginHistoryDatasKey", """["host:1",1]""")]
    public void ADamagedHistoryIsForgotten(string key, string text)
    {
        // A good login is saved first, so that there is something to lose. Damage under one key is
        // enough to drop the whole history, and reading it must not throw.
        Enter((1, "ann"));
        LocalStorage.SetString(key, text);
        Restart();
        Assert.Empty(login.RecentLoginHistoryDatas);
        Assert.False(login.TryGetLastServerAndAccount(out _, out _));
    }

    private void Enter(params (int Server, string Account)[] logins)
    {
        foreach (var (server, account) in logins)
        {
            // Host and port together make the "host:1" by which the history is looked up.
            login.CurrentServerInfo = new LoginManager.ServerInfo { serverId = server, host = "host", port = 1 };
            login.SetAccount(account);
            login.SaveLoginPrefs();
        }
    }

    private void Restart()
    {
        login = new LoginManager();
        login.GetLoginPrefs();
    }
}
