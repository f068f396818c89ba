using Practice;

namespace Game.Tests;

/// <summary>What opens by itself at the first login of a day.</summary>
[Trait("Takes", "long")]
public sealed class FirstLoginTests
{
    [Fact]
    public void NobodyIsToldUnaskedWhatIsStillClosed()
    {
        using var server = new RunningServer();
        server.Do(static server => server.World.Roles.Add(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First }));
        server.Start();
        using var screen = new GameScreen(server);
        LocalStorage.SetString("key_firstblood16", ""); // it came never before
        screen.EnterTown("ann");
        Assert.True(LoginManager.Instance.IsFirstLoginToday);
        Assert.False(screen.Shows("ToastUI"));
        Assert.False(screen.Shows("PrivilegeUI"));
    }
}
