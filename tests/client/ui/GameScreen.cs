using System.Text.RegularExpressions;
using Play;
using Practice;

namespace Game.Tests;

/// <summary>
/// The game's interface with all its content and no window, and a person in front of it. Errors in the log fail the
/// test at its end, unless it has taken them with <see cref="TakeErrors"/>.
/// </summary>
public sealed class GameScreen : IDisposable
{
    private static readonly Regex OfLinks = new("reset by peer|Final Send Failed|SetDataToCache|TryStateDisconnect|InstantlyAck");

    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly LogRecorder log = new();
    private readonly GameFolder folder = new(BuiltContent.Folder);
    private readonly RunningServer server;

    /// <param name="server">with one the game starts for real; without, the start ends where the interface stands</param>
    /// <param name="damaged">a bundle that <see cref="Repair"/> makes whole again</param>
    public GameScreen(RunningServer server = null, string damaged = null)
    {
        if (damaged != null)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(UpdateOf(damaged)));
            File.WriteAllText(UpdateOf(damaged), "rotten");
        }
        this.server = server;
        Player = new Person(host) { Pause = TimeSpan.FromMilliseconds(server == null ? 0 : 10) };
        if (server == null)
        {
            File.WriteAllText(Path.Combine(folder.User, "IsDebug"), "");
        }
        else
        {
            AppConst.UseServer(server.Address);
        }
        AssetLoader.BeginAnew();
        FileSystem.Restart();
        PreloadUIBaseSystem.Restart();
        Tables.Restore();
        new StartUpCommand().Execute(null);
        TownUI.IsFirstEnable = true;
        TownRoad.RefuseOffers();
        Player.Step();
    }

    public Person Player { get; }

    /// <summary>The test does so, and the log may speak of it at any time.</summary>
    public bool BreaksLinks { get; set; }

    public List<string> Errors => BreaksLinks ? [.. log.Errors.Where(static error => !OfLinks.IsMatch(error))] : log.Errors;

    public void Repair(string damaged) => File.Delete(UpdateOf(damaged));

    public List<string> TakeErrors() => log.TakeErrors();

    public T Open<T>(string view, Transform root = null) where T : UIBase
    {
        var opened = (T)UIManagerControl.Instance.OpenUI(view, root);
        Player.Step(2);
        return opened;
    }

    /// <summary>From the notice on.</summary>
    public void LogIn(string account) => Player.LogIn(account);

    /// <summary>With the first role of an account, from the start on.</summary>
    public void EnterTown(string account) => Player.EnterTown(account);

    public bool Shows(string view) => UIManagerControl.Instance.IsOpen(view);

    /// <summary>Cuts somebody's link to the server, and waits until his client has the next.</summary>
    public void BreakLink(long role)
    {
        BreaksLinks = true;
        var link = LinkOf(role);
        link.Close(true);
        Player.WaitFor("the next link", () => LinkOf(role) is { } next && next != link);
    }

    public void Dispose()
    {
        End();
        Complaints.None([.. server?.Log.Failures ?? [], .. Errors]);
    }

    /// <summary>Leaves nothing behind for the next test, and doesn't complain.</summary>
    public void End()
    {
        if (ClientApp.Instance is { IsApplicationInited: true } game && game)
        {
            game.Release();
        }
        InstanceManager.Release();
        UIStackManager.Instance.Release();
        Player.Step(6);
        TimerHeap.Clear();
        host.Dispose();
        log.Dispose();
        Log.WritesToConsole = false; // nobody is left to unload what is let go
        AssetManager.AssetOfTPManager.Instance.ReleaseAll();
        AssetManager.ReleaseAll(); // before, what still loads would complain
        Log.WritesToConsole = true;
        AssetLoader.BeginAnew();
        Tables.Restore();
        TimerHeap.Clear();
        UIStateSystem.is_click_interval_lock = UIMotionSystem.IsLock = false; // what would end them is gone
        UIMotionsCounter.Instance.listMotions.Clear();
        GameManager.IsDebug = SystemConfig.IsLogOn = false;
        folder.Dispose();
    }

    private Link LinkOf(long role) => server.Ask(server => server.Playing(role).Data.Link);

    /// <summary>What an update has brought counts more than what came with the game.</summary>
    private string UpdateOf(string bundle) => Path.Combine(folder.User, "windows", bundle);
}
