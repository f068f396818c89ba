using System.Diagnostics;
using Engine;
using Game;
using Play;
using Practice;

/// <summary>The whole game with a server of its own, played up to the first town. Wants built content.</summary>
internal sealed class BenchedGame : IDisposable
{
    /// <summary>Of the role, away from those that fights give to monsters.</summary>
    public const long RoleId = 1_700_000_000;
    private const int Frames = 150;

    private readonly string data = Directory.CreateTempSubdirectory("bench").FullName;
    private readonly EngineHost host;

    public BenchedGame(HostOptions window, int people = 0)
    {
        Server = new PracticeServer(new ServerOptions { People = people });
        Server.World.Roles.Add(new Role { Id = RoleId, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First });
        Server.Start();
        var options = new LaunchOptions { Server = Server.Web.Address.ToString(), Content = Path.GetFullPath("out/content"), Data = data };
        host = new EngineHost(window);
        options.Apply();
        new StartUpCommand().Execute(null);
        Player = new Person(host) { Pause = TimeSpan.FromMilliseconds(5) };
        LogIn();
    }

    public PracticeServer Server { get; }

    public Person Player { get; }

    /// <summary>Of the frames that follow: the middle one, the one that 1 in 20 exceeds, and what a frame leaves as garbage.</summary>
    public (double Milliseconds, double Slow, double Kilobytes) Measure()
    {
        var times = new double[Frames];
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            host.Step(1f / 60);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        var kilobytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1024.0 / Frames;
        Array.Sort(times);
        return (times[Frames / 2], times[Frames * 95 / 100], kilobytes);
    }

    /// <summary>Where nothing is drawn, nobody would move.</summary>
    public static void MoveUnseen()
    {
        foreach (var animator in EngineObject.FindObjectsOfType<Animator>())
        {
            animator.Culling = AnimatorCulling.Always;
        }
    }

    public void Dispose()
    {
        host.Dispose();
        Server.Dispose();
        Directory.Delete(data, true);
    }

    private void LogIn()
    {
        Player.WaitFor("the notice", () => Player.Find("AnnouncementUI") is not null, 60);
        Player.Click("Confirm", "AnnouncementUI");
        Player.Step(45);
        Player.Click("SwitchAccout");
        Player.TypeInto("User", "ann");
        Player.Click("Sure");
        Player.Click("Goto");
        Player.WaitFor("the list", () => Player.Find("RoleListUI") is not null && Player.Find("RoleLoadingUI") is null, 60);
        Player.Step(3);
        Player.Click("btnEnterGame");
        Player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && Player.Find("LoadingUI") is null, 60);
    }
}
