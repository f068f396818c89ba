/*
 * Starts the client with one damaged bundle or map and checks that the player is told its name and
 * can go on. Most of the tests run a practice server and a GameScreen that is given the bundle to
 * damage; they wait for the message, call Repair and then retry or log in. The last one needs no
 * server: it writes a broken map into a game folder and runs the start-up command itself. Errors
 * are taken from the screen after each repair, before the player goes on.
 */
using GameData;
using Practice;

namespace Game.Tests;

public sealed class DamagedContentTests
{
    private static readonly ITableReader[] NeededTables =
        [DataReader<UINameTable>.Reader, DataReader<ChineseData>.Reader, DataReader<GameData.Scene>.Reader];

    [Theory]
    [InlineData("UINameTable")]
    [InlineData("ChineseData")]
    [InlineData("Scene")]
    public void ThePlayerReadsWhatIsDamagedAndGoesOnAfterTheRepair(string table)
    {
        // The readers are static and may still hold a table from an earlier test. Without Forget
        // the damaged bundle might not be read at all.
        Array.Find(NeededTables, needed => needed.GetFileName() == table)!.Forget();
        using var server = new RunningServer();
        server.Start();
        var bundle = $"data/{table.ToLowerInvariant()}.vbnd";
        // The server is declared first, so it is disposed last and outlives the screen that talks
        // to it.
        using var screen = new GameScreen(server, bundle);
        screen.Player.WaitFor("the damage", () => screen.Player.Sees("重 试"));
        Assert.Contains(EngineObject.FindObjectsOfType<Text>(), text => text.Content.Contains("已损坏：" + table));
        // Nothing is repaired yet, so this retry has to end in the same question again.
        screen.Player.ClickText("重 试");
        screen.Player.WaitFor("the damage again", () => screen.Player.Sees("重 试"));
        screen.Repair(bundle);
        screen.TakeErrors();
        screen.Player.ClickText("重 试");
        screen.Player.WaitFor("the notice", () => screen.Shows("AnnouncementUI"));
        Assert.False(screen.Player.Sees("重 试"));
    }

    [Fact]
    public void TheLoginComesOnceItsViewIsRepaired()
    {
        const string View = "view/loginui.vbnd";
        using var server = new RunningServer();
        server.Start();
        using var screen = new GameScreen(server, View);
        screen.Player.WaitFor("the damage", () => screen.Player.Sees("重 试"));
        screen.Repair(View);
        screen.TakeErrors();
        screen.Player.ClickText("重 试");
        screen.Player.WaitFor("the notice", () => screen.Shows("AnnouncementUI"));
        // The login view itself was the damaged part, so the notice alone wouldn't prove that the
        // retry loaded it.
        Assert.True(screen.Shows("LoginUI"));
    }

    [Fact]
    public void ASceneThatCantBeReadIsNamedAndLeadsBackToTheLogin()
    {
        const string Town = "scene/s10001.vbnd";
        using var server = new RunningServer();
        // The role is there before the server starts, so "ann" gets the list of roles and not the
        // making of a new one. Its map is the first town, whose scene is the damaged one.
        server.Do(static server => server.World.Roles.Add(new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First }));
        server.Start();
        using var screen = new GameScreen(server, Town);
        screen.Player.WaitFor("the notice", () => screen.Shows("AnnouncementUI"));
        screen.LogIn("ann");
        // The list can be shown while the loading view still covers it, so both are checked before
        // the click.
        screen.Player.WaitFor("the list", () => screen.Shows("RoleListUI") && !screen.Shows("RoleLoadingUI"));
        screen.Player.Step(3);
        screen.Player.Click("btnEnterGame");
        screen.Player.WaitFor("the damage", () => screen.Player.Sees("资源缺失：Scenes/s10001"));
        screen.Repair(Town);
        screen.TakeErrors();
        screen.Player.Step(10);
        screen.Player.ClickAt(new Vector2(20, 20));
        Assert.True(screen.Shows("DialogBoxUI")); // nobody can go past it
        // Escape closes the message where the click beside it couldn't, and the repaired town can
        // then be entered.
        screen.Player.Press(Key.Escape);
        screen.EnterTown("ann");
    }

    [Fact]
    public void WithoutItsMapNoContentIsFound()
    {
        using var folder = new GameFolder();
        using var host = new EngineHost(HostOptions.Headless);
        Directory.CreateDirectory(Application.PackagedDataPath);
        // A lone brace is a map that breaks off at once.
        File.WriteAllText(Path.Combine(Application.PackagedDataPath, "abmap.txt"), "{");
        // The loader's state is static: it is reset here so that the broken map is read, and again
        // at the end so that later tests don't inherit it.
        AssetLoader.BeginAnew();
        new StartUpCommand().Execute(null);
        host.Step(0.1f);
        Assert.Contains(EngineObject.FindObjectsOfType<Text>(), text => text.Content.Contains("已损坏：abmap"));
        AssetLoader.BeginAnew();
    }
}
