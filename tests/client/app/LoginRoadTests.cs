/*
 * Plays the login as a person would, by clicks, keys and typed letters, against a practice server
 * in the same process. Most tests call Start, which opens the server and the screen and closes the
 * notice, and then EnterAs or single clicks to get to the making of a role. Server faults, a
 * queue, changed pages or a kick are set up on the server's side. The client answers only while
 * frames are stepped, so nearly each action is followed by a wait for what should appear.
 */
using System.Text.Json;
using Package;
using Play;
using Practice;

namespace Game.Tests;

/// <summary>The way from the window's opening to the roles, played against the practice server.</summary>
[Trait("Takes", "long")]
public sealed class LoginRoadTests : IDisposable
{
    private readonly RunningServer server = new();
    /// <summary>
    /// It is empty until the test has started the server and made the screen. Player and Dispose
    /// need it, so each test has to do that first.
    /// </summary>
    private GameScreen screen;

    public void Dispose()
    {
        // The client goes before the server, so that it doesn't meet a lost connection while
        // closing.
        screen.Dispose();
        server.Dispose();
    }

    private Person Player => screen.Player;

    [Fact]
    public void ANewPlayerIsAskedForAnAccountAndComesToTheRoles()
    {
        Start();
        // The point is kept because the clicks must land on the same spot even when another view
        // has come to lie over the button.
        var enter = Person.PointOf(Player.Find("Goto"));
        Player.ClickAt(enter);
        Player.ClickAt(enter); // who double-clicks meets the next view with the second click
        Player.Step(30);
        Assert.NotNull(InputField.Focused);
        // The default point is (0, 0), which lies outside the account view, and a click there
        // closes it.
        Player.ClickAt(default); // beside it
        Player.Step(30);
        Assert.False(screen.Shows("AccountUI"));
        Player.ClickAt(enter);
        Player.WaitFor("a field that is ready for letters", () => InputField.Focused != null);
        // Answers held back for a second leave time to see the waiting view between the link and
        // the making of a role.
        server.Data.Faults.Delay = TimeSpan.FromSeconds(1);
        Player.TypeInto("User", "ann");
        Player.Click("Sure"); // which leads on to where the player was going
        Player.WaitFor("the link", () => server.Data.Links.Length > 0);
        Player.Step(10);
        Assert.True(screen.Shows("WaitUI"));
        Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
        Assert.False(screen.Shows("WaitUI"));
    }

    [Fact]
    public void EnterAloneLeadsToTheRoles()
    {
        server.Start();
        screen = new GameScreen(server);
        // The title can be seen while the view is still moving in and input is locked, so the end
        // of the motion is awaited too.
        Player.WaitFor("the notice", () => Player.Sees(server.Web.Notice.Title) && !UIMotionSystem.IsLock);
        PressEnterUntil("the login", () => !screen.Shows("AnnouncementUI"));
        PressEnterUntil("the account", () => InputField.Focused != null);
        // Enter on an empty field brings the request for an account, and the field must take
        // letters again without a click.
        Player.Press(Key.Enter);
        Player.WaitFor("the field to be ready again", () => Player.Sees("请输入账号") && InputField.Focused != null);
        // The letters go to the focused field one per frame, without the help of TypeInto, which
        // would name the field.
        foreach (var letter in "ann")
        {
            Input.Type(letter.ToString());
            Player.Step();
        }
        PressEnterUntil("the making of a role", () => screen.Shows("SelectRoleUI"));
        Assert.Equal("ann", LoginManager.Instance.ServerAccount);
    }

    [Fact]
    public void TheBackKeyOfAPhoneAsksBeforeTheGameQuits()
    {
        Start();
        // The dialog is closed first, so that the Escape below has to open it.
        DialogExitUIViewModel.Instance.Close();
        try
        {
            // The platform is static, so it is set back in the finally block even when a check
            // fails. Otherwise later tests would run as on a phone.
            Application.Platform = Platform.Android;
            Player.Press(Key.Escape);
            Assert.True(Player.Sees("真的要离开吗"));
            Player.ClickText("再玩一会");
            Assert.False(screen.Shows("DialogExitUI"));
        }
        finally
        {
            Application.Platform = Platform.Desktop;
        }
    }

    [Fact]
    public void ARefusedAccountCanBeChanged()
    {
        Start();
        server.Data.Faults.Refuse<LoginAuthRes>(Status.ACCOUNT_INVALID);
        Player.Click("SwitchAccout");
        EnterAs("nobody");
        Player.WaitFor("the reason", () => Player.Sees(Status.GetStatusDesc(Status.ACCOUNT_INVALID)));
        screen.TakeErrors();
        // The waiting view has to be gone before the account can be changed by a click.
        Player.WaitFor("the end of waiting", () => !screen.Shows("WaitUI"));
        Player.Click("SwitchAccout");
        EnterAs("ann");
        Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
    }

    [Fact]
    public void WhoWaitsInLineSeesTheirPlaceAndCanLeave()
    {
        // With 120 ahead and a rate of 7 the wait is 120 / 7 = 17.1, shown as 17 minutes.
        server.Do(static server => server.Feature<LoginQueue>().Open(120, 7));
        Start();
        Player.Click("SwitchAccout");
        EnterAs("ann");
        Player.WaitFor("the place", () => Player.Sees("第120位") && Player.Sees("17分钟"));
        Player.ClickText("取消排队");
        // The queue is emptied before the next try. The account is still known, so "Goto" alone is
        // enough.
        server.Do(server => server.Feature<LoginQueue>().Open(0));
        Player.Click("Goto");
        Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
    }

    /// <summary>Also out of a paused game, and past a feature that fails on the way.</summary>
    [Fact]
    public void AKickLeadsBackToTheLogin()
    {
        Start();
        Player.Click("SwitchAccout");
        EnterAs("ann");
        Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
        var broken = new BrokenFeature();
        // It stands first in the list, so its exception comes before the managers behind it are
        // released; the way back to the login must go on regardless.
        BaseSubSystemManager.ListManager.Insert(0, broken);
        // The pause stops the game's time, so the kick has to work without it and restore the time
        // scale checked below.
        Utils.PauseGame(true);
        foreach (var link in server.Data.Links)
        {
            link.Send(Frame.Of(new KickNty()));
        }
        Player.Click("BtnConfirm", "NetworkDialogUI");
        Player.WaitFor("the login", () => screen.Shows("AnnouncementUI"));
        // The list is static and would carry the broken feature into the next test, where its
        // Release would throw again.
        BaseSubSystemManager.ListManager.Remove(broken);
        Assert.False(NetworkManager.Instance.HasShowForceQuit || NetworkManager.Instance.IsExistPing);
        Assert.Equal(AppConst.GlobalTimeScale, FrameClock.TimeScale);
        // Single also proves that the broken feature caused the only error on the way.
        Assert.EndsWith("a feature of this test", screen.TakeErrors().Single());
    }

    [Fact]
    public void TheGameStartsAnewWithoutItsResources()
    {
        Start();
        GameManager.Instance.UnLoadResource();
        Assert.True(screen.Shows("PreloadingUI"));
        // The old login view is still there at first. Without waiting for its end, the next wait
        // could be met by the old view and not the new one.
        Player.WaitFor("the end of the login view", () => !screen.Shows("LoginUI"));
        Player.WaitFor("the notice", () => screen.Shows("AnnouncementUI") && screen.Shows("LoginUI"));
        Assert.False(GameManager.Instance.ReLoad());
        Player.Click("Confirm", "AnnouncementUI");
        Player.Click("SwitchAccout");
        EnterAs("ann");
        Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
    }

    [Fact]
    public void WithoutItsServerTheGameGoesBackToTheLogin()
    {
        Start();
        Player.Click("SwitchAccout");
        EnterAs("ann");
        Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
        // The server goes away in the middle of the game. The test's own Dispose calls this a
        // second time, so it must bear that.
        server.Dispose();
        Player.Click("BtnConfirm", "NetworkDialogUI");
        Player.WaitFor("the question for the notice", () => screen.Shows("DialogBoxUI"));
        Player.ClickText(Words.Of(500012));
        Assert.True(screen.Shows("LoginUI"));
        // The notice comes from the server that is gone, so the login view has to do without it.
        Assert.False(screen.Shows("AnnouncementUI"));
        screen.TakeErrors();
    }

    [Fact]
    public void TwentyLoginsLeaveNothingBehind()
    {
        Start();
        Player.Click("SwitchAccout");
        EnterAs("ann");
        // The counts of the sixth login are the measure for the twentieth. Anything left behind by
        // each of the 14 rounds between them would add up and show.
        var (listeners, objects) = (0, 0);
        for (var login = 1; login <= 20; login++)
        {
            Player.WaitFor("the making of a role", () => screen.Shows("SelectRoleUI"));
            Player.Step(5);
            if (login == 6) // what was played to warm up is over by then
            {
                (listeners, objects) = Count();
            }
            // The last round stays in the making of a role, so both counts are taken in the same
            // view.
            if (login < 20)
            {
                Player.Click("btnBack", "SelectRoleUI");
                Player.WaitFor("the notice", () => screen.Shows("AnnouncementUI"));
                Player.Click("Confirm", "AnnouncementUI");
                Player.Click("Goto");
            }
        }
        Assert.Equal((listeners, objects), Count());

        // Empty entries in the event table aren't counted. Each scene object has a Transform, so
        // their number stands for the objects.
        static (int, int) Count() =>
            (EventDispatcher.eventTable.Values.Sum(handlers => handlers.Count(handler => handler != null)), EngineObject.FindObjectsOfType<Transform>().Count);
    }

    /// <summary>As does one whose servers are all for other versions.</summary>
    [Fact]
    public void AnEmptyServerListSaysSoAndIsFetchedAgain()
    {
        const string Page = "/server_list2/practice/server.json";
        // The page holds one server, but for version 0.0.1, so none is left for this client and
        // the reason names the client's own version.
        server.Web.Pages[Page] = """{"version":"0.0.1","serverlist":[{"sid":1,"ip":"h","ip2":"","port":1,"name":"S1","state":0,"is_test":0,"desc":""}]}"""u8.ToArray();
        Start();
        Player.Click("Goto");
        Player.WaitFor("the reason", () => Player.Sees(AppConst.ClientVersion));
        // With the replaced page removed the practice server gives its own list again, which the
        // confirmed dialog fetches.
        server.Web.Pages.Remove(Page, out _);
        Player.Click("BtnConfirm", "NetworkDialogUI");
        Player.WaitFor("the server", () => Player.Sees("S1-"));
    }

    [Fact]
    public void AServerIsChosenFromItsPage()
    {
        var servers = Enumerable.Range(1, 25).Select(id => new
        {
            sid = id,
            ip = "127.0.0.1",
            ip2 = "",
            port = 1,
            name = $"S{id}-x",
            state = id == 3 ? 6 : 0,
            is_test = 0,
            desc = id == 3 ? "new here" : "",
        });
        server.Web.Pages["/server_list2/practice/server.json"] = JsonSerializer.SerializeToUtf8Bytes(new { version = "2.0.2", serverlist = servers });
        Start();
        // Without a choice the newest server is offered, the one with the highest number.
        Assert.Equal("S25-x", Player.WordsOf("Name", "LoginUI"));
        Player.Click("SNameImg");
        Player.WaitFor("the newest", () => Player.Sees("S21-x"));
        // The servers are paged by tens and the view opens on the last page, 21 to 25. S20 belongs
        // to the page before, and S3 to the one called "S1-10".
        Assert.False(Player.Sees("S20-x"));
        Player.ClickText("S1-10");
        Player.ClickText("S3-x");
        Player.WaitFor("the note", () => Player.Sees("new here"));
        Assert.False(screen.Shows("ServerUI"));
        Assert.Equal("S3-x", Player.WordsOf("Name", "LoginUI"));
        Assert.NotNull(Player.Find("stateImage"));
    }

    /// <summary>Up to the login view, with the notice read.</summary>
    private void Start()
    {
        // The server has to listen before the screen opens, because the client fetches the notice
        // from it at once.
        server.Start();
        screen = new GameScreen(server);
        Player.WaitFor("the notice", () => Player.Sees(server.Web.Notice.Title));
        Player.Click("Confirm", "AnnouncementUI");
        Player.Step(45);
    }

    /// <summary>
    /// The condition acts as well as asks: each time it is called it presses Enter, steps 20 frames
    /// and only then looks. So Enter is pressed at least once, even if the goal is already reached.
    /// </summary>
    private void PressEnterUntil(string what, Func<bool> isThere) => Player.WaitFor(what, () =>
    {
        Player.Press(Key.Enter);
        Player.Step(20);
        return isThere();
    });

    /// <summary>
    /// The account view must be open already, or be about to open after a click on "SwitchAccout".
    /// </summary>
    private void EnterAs(string account)
    {
        Player.TypeInto("User", account);
        Player.Click("Sure");
        Player.Click("Goto");
    }

    private sealed class BrokenFeature : BaseSubSystemManager
    {
        /// <summary>
        /// Throwing here, where the managers are released on the way back to the login, puts the
        /// failure in the middle of that way.
        /// </summary>
        public override void Release() => throw new InvalidOperationException("a feature of this test");

        protected override void AddListener()
        {
        }
    }
}
