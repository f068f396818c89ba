/*
 * Plays a whole client in a GameScreen against a RunningServer in the same test and compares what
 * both sides hold. A test adds its roles, then Start runs the server and LogIn opens the screen,
 * gets past the notice and logs in as ann. WaitForList and ArriveInTown then step the client until
 * the next stage is really usable. They all work on the screen field, so LogIn must have run
 * before them. The client is read through EntityWorld, the server only through Ask and Do.
 */
using Package;
using Play;
using Practice;
using Practice.Tests;

namespace Game.Tests;

/// <summary>The way from the login through the roles into the town, played against the practice server.</summary>
[Trait("Takes", "long")]
public sealed class RoleRoadTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so no role outlives the test that
    /// added it.
    /// </summary>
    private readonly RunningServer server = new();
    private readonly Role ann = new() { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First };
    /// <summary>
    /// Null until LogIn sets it, so Dispose must allow for a test that failed earlier.
    /// </summary>
    private GameScreen screen;

    public void Dispose()
    {
        // The client goes first, while the server it is connected to still runs.
        screen?.Dispose();
        server.Dispose();
    }

    [Fact]
    public void ANewRoleIsNamedAndWalksInTown()
    {
        // The role belongs to bob, so ann's login still has no role and leads to SelectRoleUI
        // instead of the list, yet the name "Taken" is in use.
        Add(new Role { Id = 90, Account = "bob", Name = "Taken" });
        var player = Start();
        player.WaitFor("the careers", () => screen.Shows("SelectRoleUI") && !screen.Shows("RoleLoadingUI"));
        player.Step(5);
        player.Click("role_2_3");
        player.TypeInto("inputField", "");
        player.Click("btnCreateRole");
        player.WaitFor("the refusal", () => player.Sees(Words.Of(530220)));
        // After the empty name comes one of 17 characters, which is refused with other words than
        // the empty one.
        player.TypeInto("inputField", new string('x', 17));
        player.Click("btnCreateRole");
        player.WaitFor("the refusal", () => player.Sees(Words.Of(530223)));
        player.TypeInto("inputField", "Taken");
        player.Click("btnCreateRole");
        player.WaitFor("the refusal", () => player.Sees(Status.GetStatusDesc(Status.ROLE_NAME_HAS_EXIST)));
        // Three refusals have been shown by now, but only one error may have been logged.
        Assert.Single(screen.TakeErrors());
        // WaitUI lies over the button while an answer is awaited, so the next click has to wait
        // until it is gone.
        player.WaitFor("the end of waiting", () => !screen.Shows("WaitUI"));

        player.TypeInto("inputField", "Mulan");
        player.Click("btnCreateRole");
        ArriveInTown();
        var self = EntityWorld.Instance.EntSelf;
        // Ask uses Single, so this also fails if one of the refused attempts left a role behind on
        // the server.
        Assert.Equal(("Mulan", 7, self.ID), Ask(static role => (role.Name, role.Career, role.Id)));
        Assert.Equal(7001, self.FixModelID);
        player.WaitFor("the end of the chapter's card", () => player.Find("ControlStickDot") is not null);
        Assert.Equal("Mulan", player.WordsOf("NameLab"));

        var start = Place;
        player.Press(Key.W, 30);
        // The server counts in hundredths and calls Y what the client calls Z: a Y of 300 there is
        // a Z of 3 here. Its position follows the client's steps by messages, hence the wait and
        // the tolerance of 0.1.
        player.WaitFor("the server's notice of the steps", () => MathF.Abs(Ask(static role => role.Y) / 100 - Place.Z) < 0.1f);
        Assert.True(Place.Z > start.Z + 3);
        // Taken again so that the drag is measured by itself, without the way walked by key.
        start = Place;
        player.Drag(player.Find("ControlStickDot"), new System.Numerics.Vector2(90, 0), 30);
        player.WaitFor("the server's notice of the steps", () => MathF.Abs(Ask(static role => role.X) / 100 - Place.X) < 0.1f);
        Assert.True(Place.X > start.X + 3);
    }

    [Fact]
    public void OneOfManyRolesIsChosen()
    {
        for (var i = 1; i <= 5; i++)
        {
            // Only the fourth role has another career, and its id is what the town must show in
            // the end.
            Add(new Role { Id = i, Account = "ann", Name = "Role" + i, Career = i == 4 ? 8 : 4, Map = Towns.First });
        }
        var player = Start();
        WaitForList();
        Assert.NotNull(player.Find("imgDownTip"));
        // 960 by 720 is 4:3, and both the picture's rectangle and its texture must follow. The
        // cast to float matters below, since in whole numbers 960 / 720 would be 1.
        Screen.SetResolution(960, 720, false);
        player.Step(2);
        var picture = player.Find("RawImageActor").GetComponent<RawImage>();
        Assert.Equal((4 / 3f, 4 / 3f), (picture.RectTransform.Rect.Width / picture.RectTransform.Rect.Height, (float)picture.Texture.Width / picture.Texture.Height));
        player.Click("Background", "4");
        // Holds the server's answer back for 0.2 seconds, so that WaitUI is sure to be there still
        // when it is checked right after the click.
        server.Data.Faults.Delay = TimeSpan.FromSeconds(0.2);
        player.Click("btnEnterGame");
        Assert.True(screen.Shows("WaitUI")); // lies over the button, so that it can't ask twice
        ArriveInTown();
        server.Data.Faults.Delay = TimeSpan.Zero;
        Assert.Equal(4, EntityWorld.Instance.EntSelf.ID);
    }

    /// <summary>The last word of the server counts, however many come while a scene loads.</summary>
    [Fact]
    public void MapSwitchesWaitForTheRunningLoad()
    {
        Add(ann);
        var player = Start();
        WaitForList();
        player.Click("btnEnterGame");
        ArriveInTown();
        var scenes = MySceneManager.Instance;
        var loads = 0;
        // Kept in a variable because RemoveListener needs the same delegate that was added.
        Callback<int> count = _ => loads++;
        EventDispatcher.AddListener(SceneManagerEvent.LoadSceneEnd, count);

        // No frame is stepped between the three answers, so the second and third arrive while the
        // first is still loading. One load may end, and the role must stand at 300 / 100 = 3.
        foreach (var x in new[] { 100, 200, 300 })
        {
            scenes.SwitchMapResp(Status.SUCCESS, To(x));
        }
        ArriveInTown();
        EventDispatcher.RemoveListener(SceneManagerEvent.LoadSceneEnd, count);
        Assert.Equal(1, loads);
        Assert.Equal(3, Place.X, 1);

        // A refused switch throws and must leave the scene as it was: the last data still says
        // 300, not 400.
        var refusal = Assert.Throws<MySceneManager.SwitchMapException>(() => scenes.SwitchMapResp(Status.WILL_SWITCH_MAP_NOT_EXIST, To(400)));
        Assert.Equal($"mapID:{Towns.First} state:{Status.WILL_SWITCH_MAP_NOT_EXIST}", refusal.Message);
        Assert.True(scenes.IsSceneExist);
        Assert.Equal(300, scenes.LastSceneData.selfObj.pos.x);
        Assert.Equal(2, screen.TakeErrors().Count);
    }

    /// <summary>
    /// One player is in town before ann logs in and the other enters after her, so both ways of
    /// learning about somebody are covered. That is why the server is started here directly and not
    /// through Start.
    /// </summary>
    [Fact]
    public void PlayersInTownSeeEachOtherWalk()
    {
        Add(ann);
        server.Start();
        using var early = WireClient.InGame(server, "early");
        var player = LogIn();
        WaitForList();
        player.Click("btnEnterGame");
        ArriveInTown();
        using var late = WireClient.InGame(server, "late");
        var (first, second) = server.Ask(static server => (server.World.Find("early").Id, server.World.Find("late").Id));
        // Both must have an actor before the walk, because the next wait reads the second one's
        // position without a null check.
        player.WaitFor("both", () => Seen(first) is { } && Seen(second) is { });

        // In the client's units this is (4, 0, -12), the point the next line waits for.
        late.Send(new RoleMoveReq { toPos = new Pos { x = 400, y = -1200 } });
        player.WaitFor("the walk", () => XUtility.DistanceNoY(new Vector3(4, 0, -12), Seen(second).FixTransform.Position) < 0.3f);
        server.Do(server => server.Dismiss(server.Playing(first), AbnormalDisconnectNty.AbnormalType.AnotherDeviceLogin));
        player.WaitFor("one to leave", () => Seen(first) is null);
        player.WaitFor("the other to stand", () => Seen(second).CurActionStatus == "idle");
    }

    /// <summary>Its actor is the mount then, and its body sits on it with the weapon.</summary>
    [Fact]
    public void ARoleRidesAndWalksAgain()
    {
        Add(ann);
        var player = Start();
        WaitForList();
        player.Click("btnEnterGame");
        ArriveInTown();
        var self = EntityWorld.Instance.EntSelf;
        var place = Place;

        Ride(20001);
        player.WaitFor("the rider", () => self.PuppetActor is { resGUID: 4001 });
        Assert.Equal((20001, 0), (self.Actor.resGUID, XUtility.DistanceNoY(place, Place)));
        Assert.True(self.PuppetActor.Transform.IsChildOf(self.Actor.Transform));
        // Mount 0 means on foot: the body 4001 becomes the actor itself again, nobody is left as
        // PuppetActor, and the role has not moved.
        Ride(0);
        player.Step(2);
        Assert.Equal((4001, null, 0), (self.Actor.resGUID, self.PuppetActor, XUtility.DistanceNoY(place, Place)));

        static void Ride(int mount)
        {
            // The object id is that of ann's role. The notice is handed to the client directly, so
            // the server's own record of the role does not change.
            var look = new MapObjDecorationChangedNty { objId = 1, decorations = new MapObjDecorations { career = 4, mapParams = { mount } } };
            News.Hear(look);
        }
    }

    [Fact]
    public void TwentyLoginsLeaveNothingBehind()
    {
        Add(ann);
        var player = Start();
        WaitForList();
        var left = new List<(int Objects, long Memory)>();
        for (var login = 0; login < 20; login++)
        {
            player.Click("btnEnterGame");
            ArriveInTown();
            UIManagerControl.Instance.OpenUI("PVPUpUI"); // would lie over the notice
            ClientApp.Instance.ReInit();
            player.WaitFor("the notice", () => player.Find("AnnouncementUI") is not null);
            player.Step(10);
            // Measured at the same point of each round, with only the notice open, so the numbers
            // can be compared. GetTotalMemory(true) collects garbage first.
            left.Add((EngineObject.FindObjectsOfType<Transform>().Count, GC.GetTotalMemory(true)));
            player.Click("Confirm", "AnnouncementUI");
            player.Click("Goto");
            WaitForList();
        }
        // The second round is the measure, so what the first one loads for good does not count.
        // From there to the last are 18 rounds: one object left per login would make 18 more and
        // break the limit of 10.
        Assert.True(left[^1].Objects < left[1].Objects + 10); // not one for each
        Assert.True(left[^1].Memory < left[1].Memory + 1_000_000);
    }

    /// <param name="frames">between the two; after a few the first has just begun to look for old files</param>
    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void WhoGoesBackToTheLoginTwiceAtOnceHearsEverythingOnce(int frames)
    {
        Add(ann);
        var player = Start();
        WaitForList();
        ClientApp.Instance.ReInit();
        player.Step(frames);
        ClientApp.Instance.ReInit();
        player.WaitFor("the notice", () => player.Find("AnnouncementUI") is not null);
        // Logs in on the screen that is already there; the LogIn of this class would create a
        // second one.
        screen.LogIn("ann");
        WaitForList();
        player.Click("btnEnterGame");
        ArriveInTown();
        // Bob is never added to the world; the role only serves to build the notice that he
        // enters. Were the client listening twice, this one notice would be handled twice.
        var bob = new Role { Id = 2, Name = "Bob", Career = 4, Map = Towns.First };
        News.Hear(new MapObjEnterMapNty { mapObjs = { server.Ask(server => server.Records.OnMap(bob)) } });
        Assert.Empty(screen.Errors); // he came once
    }

    private static Vector3 Place => EntityWorld.Instance.TraSelf.Position;

    /// <summary>
    /// Null both when the client knows no such entity and when the entity has no actor yet.
    /// </summary>
    private static ActorParent Seen(long id) => EntityWorld.Instance.GetEntityByID(id)?.Actor;

    /// <summary>
    /// The x is in the server's hundredths, as in a real answer; the old and the new map are the
    /// same, so only the position tells the answers apart.
    /// </summary>
    private SwitchMapRes To(int x)
    {
        var role = new Role { Id = 1, Name = "Ann", Career = 4, Map = Towns.First, X = x };
        return new SwitchMapRes { oldMapId = Towns.First, newMapId = Towns.First, selfObj = server.Ask(server => server.Records.OnMap(role)) };
    }

    private void Add(Role role) => server.Do(server => server.World.Roles.Add(role));

    /// <summary>About the only role of ann.</summary>
    private T Ask<T>(Func<Role, T> ask) => server.Ask(server => ask(server.World.RolesOf("ann").Single()));

    private Play.Person Start()
    {
        server.Start();
        return LogIn();
    }

    private Play.Person LogIn()
    {
        screen = new GameScreen(server);
        screen.Player.WaitFor("the notice", () => screen.Player.Find("AnnouncementUI") is not null);
        screen.LogIn("ann");
        return screen.Player;
    }

    private void WaitForList()
    {
        screen.Player.WaitFor("the list", () => screen.Shows("RoleListUI") && !screen.Shows("RoleLoadingUI"));
        screen.Player.Step(3);
    }

    /// <summary>
    /// A scene alone is not enough: the loading view must be gone and the town's view open before
    /// clicks and positions mean anything.
    /// </summary>
    private void ArriveInTown()
    {
        screen.Player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI") && screen.Shows("TownUI"));
        screen.Player.Step(3);
    }
}
