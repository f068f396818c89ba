using Practice;

namespace Game.Tests;

/// <summary>The way from the window's opening to the roles, played against the practice server.</summary>
public sealed class LoginRoadTests : IDisposable
{
    private readonly PracticeServer server = new();
    private readonly GameScreen screen;

    public LoginRoadTests()
    {
        server.Start();
        screen = new GameScreen(server);
        screen.Player.WaitFor("the notice", () => screen.Player.Find("AnnouncementUI") is not null);
    }

    public void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }

    [Fact]
    public void ANewPlayerIsAskedForAnAccountAndComesToTheRoles()
    {
        Assert.True(screen.Player.Sees(server.Web.Notice.Title));
        LogIn();
    }
    [Fact]
    public void AKickLeadsBackToTheLogin()
    {
        LogIn();
        foreach (var link in server.Data.Links)
        {
            link.Send(Frame.Of(new Package.KickNty()));
        }
        screen.Player.Click("BtnConfirm", "NetworkDialogUI");
        screen.Player.WaitFor("the login", () => screen.Player.Find("AnnouncementUI") is not null);
        Assert.False(NetworkManager.Instance.HasShowForceQuit || NetworkManager.Instance.IsExistPing);
    }
    private void LogIn()
    {
        screen.Player.Click("Confirm", "AnnouncementUI");
        screen.Player.Click("Goto");
        screen.Player.TypeInto("User", "ann");
        screen.Player.Click("Sure");
        screen.Player.Click("Goto");
        screen.Player.WaitFor("the roles", () => LoginManager.Instance.ServerAccount == "ann");
    }
}
