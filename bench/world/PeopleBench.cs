using System.Diagnostics;
using Engine;
using Game;
using Play;
using Practice;

/// <summary>A frame of the game in a town full of people who walk about, without drawing. Wants built content.</summary>
internal static class PeopleBench
{
    /// <summary>As long as they walk.</summary>
    private const int Frames = 150;

    public static void Run()
    {
        var data = Directory.CreateTempSubdirectory("bench").FullName;
        using var server = new PracticeServer(new ServerOptions { People = 200 });
        server.World.Roles.Add(new Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First });
        server.Start();
        var options = new LaunchOptions { Server = server.Web.Address.ToString(), Content = Path.GetFullPath("out/content"), Data = data };
        using var host = new EngineHost(HostOptions.Headless);
        options.Apply();
        new StartUpCommand().Execute(null);
        var player = new Person(host) { Pause = TimeSpan.FromMilliseconds(5) };
        player.WaitFor("the notice", () => player.Find("AnnouncementUI") is not null, 60);
        player.Click("Confirm", "AnnouncementUI");
        player.Step(45);
        player.Click("SwitchAccout");
        player.TypeInto("User", "ann");
        player.Click("Sure");
        player.Click("Goto");
        player.WaitFor("the list", () => player.Find("RoleListUI") is not null && player.Find("RoleLoadingUI") is null, 60);
        player.Step(3);
        player.Click("btnEnterGame");
        player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null, 60);

        foreach (var count in new[] { 0, 50, 100, 200 })
        {
            server.Do(() => Gather(server, count));
            AOIService.MaxCounter = count;
            server.Do(() => server.Feature<Towns>().Move(server.Playing(1)!, Towns.First));
            player.Step(60);
            player.WaitFor("the people", () => MySceneManager.Instance.IsSceneExist && player.Find("LoadingUI") is null
                && EntityWorld.Instance.GetEntities<EntityCityPlayer>().Values.Count(other => other.Actor) >= count, 60);
            player.Step(200);
            server.Do(() => WalkAll(server));
            player.Step(20);
            foreach (var animator in EngineObject.FindObjectsOfType<Animator>())
            {
                animator.Culling = AnimatorCulling.Always; // nothing is drawn, so nobody would move
            }
            Measure(host, count);
        }
        Directory.Delete(data, true);
    }

    /// <summary>So many of them are in the first town, the others elsewhere.</summary>
    private static void Gather(PracticeServer server, int count)
    {
        var places = server.Content.Points(Towns.First, 20);
        foreach (var (role, i) in server.World.Roles.Where(role => !role.IsPlayed).Select((role, i) => (role, i)))
        {
            role.Map = i < count ? Towns.First : 0;
            (role.X, role.Y) = places[i % places.Count];
        }
    }

    private static void WalkAll(PracticeServer server)
    {
        var places = server.Content.Points(Towns.First, 20);
        foreach (var role in server.World.Roles.Where(role => !role.IsPlayed && role.Map == Towns.First))
        {
            server.Feature<Towns>().Walk(role, server.Random.Pick([.. places.Where(place => float.Hypot(place.X - role.X, place.Y - role.Y) > 1500)]));
        }
    }

    private static void Measure(EngineHost host, int count)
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
        var walking = EntityWorld.Instance.GetEntities<EntityCityPlayer>().Values.Count(other => other.Actor?.CurActionStatus == "run");
        Console.WriteLine(
            $"{count} people, {ActorVisibleManager.Instance.StatisticsShowPeople} shown, {walking} still walking: {times[Frames / 2]:0.00} ms a frame, 1 in 20 above {times[Frames * 95 / 100]:0.00} ms, {kilobytes:0.0} kB");
    }
}
