using System.Numerics;
using Engine;
using Game;
using Play;

namespace Drive;

/// <summary>The road that is played, one step after another. Each step leaves a picture.</summary>
internal sealed class Road(Person player, DesktopHand hand, EngineHost host, ScreenWatch screen)
{
    private int pictures;
    private HashSet<string> viewsOfTown = [];

    public void Play()
    {
        Launch();
        LogIn();
        MakeRole();
        WalkInTown();
        new YardFight(player, hand, Take).Play();
        ComeBack();
        UseWindow();
    }

    public void Launch()
    {
        player.WaitFor("the first view", () => player.Find("PreloadingUI") is not null);
        player.Step(10);
        Take("launch");
    }

    /// <summary>From the login view to the roles of an account.</summary>
    public void LogIn(string account = "driver")
    {
        player.WaitFor("the login view", () => player.Find("LoginUI") is not null, 60);
        player.Step(60);
        Take("login");
        if (player.Find("AnnouncementUI") is not null)
        {
            player.Click("Confirm", "AnnouncementUI");
            player.Step(15);
        }
        player.Click("SwitchAccout", "LoginUI"); // the way in leads to the last account
        player.Step(20);
        player.TypeInto("User", account);
        Take("account");
        player.Click("Sure", "AccountUI");
        player.Step(20);
        player.Click("Goto", "LoginUI");
    }

    public void MakeRole()
    {
        player.WaitFor("the creation of a role", () => player.Find("SelectRoleUI") is not null);
        player.Step(60);
        Take("new-role");
        foreach (var career in new[] { "role_2_3", "role_3_3" })
        {
            player.Click(career);
            player.Step(40);
            Take(career);
        }
        player.Drag(player.Find("ImageTouchPlace")!, new Vector2(120, 0));
        player.Step(10);
        player.TypeInto("inputField", "江南客");
        Take("turned-and-named");
        player.Click("btnCreateRole");
    }

    /// <summary>With a new client, to the only role of an account.</summary>
    public void EnterAgain(string account)
    {
        Launch();
        Enter(account);
    }

    /// <summary>From the login view to the only role of an account.</summary>
    public void Enter(string account)
    {
        LogIn(account);
        player.WaitFor("the list of roles", () => player.Find("RoleListUI") is not null);
        player.Step(40);
        player.Click("btnEnterGame");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null && player.Find("TownUI") is not null, 60);
        player.Step(30);
        Take("again");
    }

    /// <param name="memory">the file with what was before</param>
    public static void Compare(string memory, string now)
    {
        var old = File.ReadAllText(memory);
        if (old != now)
        {
            throw new TimeoutException($"something is not as it was:\n{old}\nis now\n{now}");
        }
    }

    private void ArriveInTown()
    {
        player.WaitFor("the loading view", () => player.Find("LoadingUI") is not null);
        player.Step(4);
        Take("loading");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null, 40);
        player.Step(30);
        player.WaitFor("the town behind its chapter's card", () => player.Find("ChapterUI") is null);
        Take("town");
    }

    private void WalkInTown()
    {
        ArriveInTown();
        var start = EntityWorld.Instance.TraSelf!.Position;
        hand.Press(Key.Up);
        player.Step(45);
        Take("running");
        player.Step(45);
        hand.Release(Key.Up);
        player.Step(30);
        Take("arrived");
        player.WaitFor("steps", () => Vector3.Distance(start, EntityWorld.Instance.TraSelf!.Position) > 5, 1);
        var stick = Person.PointOf(player.Find("ControlStickDot")!);
        hand.Move(stick);
        player.Step(2);
        hand.Press();
        player.Step(2);
        hand.Move(stick + new Vector2(80, 50));
        player.Step(45);
        Take("steered");
        hand.Release();
        player.Step(15);
        player.WaitFor("the typed name", () => player.Sees("江南客"), 1);
        viewsOfTown = ShownViews();
    }

    /// <summary>A lost account leads to the login, from a fight as well; the role is still there.</summary>
    private void ComeBack()
    {
        ClientApp.Instance.ReInit();
        player.WaitFor("the login view", () => player.Find("LoginUI") is not null, 30);
        player.Step(60);
        Take("login-again");
        if (player.Find("AnnouncementUI") is not null)
        {
            player.Click("Confirm", "AnnouncementUI");
            player.Step(15);
        }
        player.Click("Goto", "LoginUI");
        player.WaitFor("the list of roles", () => player.Find("RoleListUI") is not null);
        player.Step(40);
        Take("roles");
        player.Click("btnEnterGame");
        ArriveInTown();
        player.WaitFor("the views of before: " + string.Join(", ", viewsOfTown.Except(ShownViews())), () => !viewsOfTown.Except(ShownViews()).Any(), 5);
    }

    private static HashSet<string> ShownViews() => [.. EngineObject.FindObjectsOfType<UIBase>().Where(static view => view.isVisible && view.SceneObject.ActiveInHierarchy).Select(static view => view.prefabName)];

    private void UseWindow()
    {
        hand.Resize(1024, 768);
        player.WaitFor("the new size", () => (Screen.Width, Screen.Height) == (1024, 768));
        player.Step(10);
        Take("smaller");
        hand.Focus(false);
        player.WaitFor("a window in the background", () => !Application.IsFocused);
        hand.Focus(true);
        player.WaitFor("a window in front", () => Application.IsFocused);
        hand.Move(new Vector2(Screen.Width, Screen.Height) / 2);
        hand.Scroll(up: true);
        player.WaitFor("a turn of the wheel", () => Input.ScrollDelta.Y > 0);
        Leave();
    }

    /// <summary>The game runs by itself here, as it does for a player, and a hidden window has to close too.</summary>
    private void Leave()
    {
        using var patience = new Timer(_ => Environment.FailFast("the close button does nothing"), null, 20_000, Timeout.Infinite);
        hand.Minimize(true);
        _ = Task.Delay(500).ContinueWith(_ => hand.CloseWindow());
        host.Run();
    }

    public void Take(string name)
    {
        player.Look();
        screen.Take(host, $"{++pictures:00}-{name}");
    }
}
