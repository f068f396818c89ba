/*
 * Measures a world boss fight twice: first the server alone with one BenchedPlayer, then a whole
 * game client that takes part. Both go through Prepare, which levels all roles and moves the
 * measured one to the boss's scene, and through Harden, which must come after the fight has begun
 * because it changes the fighters present. MeasureServer drives a stepped server and times only
 * its steps; the client's figures come from BenchedGame.Measure.
 */
using System.Diagnostics;
using Engine;
using Game;
using Package;
using Practice;
using AttrType = GameData.AttrType;

/// <summary>A boss of the whole server with 50 fighters: what it costs the practice server, and a client that is there.</summary>
internal static class BossBench
{
    /// <summary>
    /// The measured role comes on top and makes 50.
    /// </summary>
    private const int People = 49;
    private const int Level = 28;
    private const int Seconds = 60;

    // Seconds.
    private const double Moment = 0.05;
    private const double Opening = 10;

    public static void Run(bool isDrawn)
    {
        Console.WriteLine($"server: {MeasureServer() * 100:0.0} % of a core");
        using var game = new BenchedGame(isDrawn ? new HostOptions { Title = "Bench" } : HostOptions.Headless, People);
        var boss = Prepare(game.Server, BenchedGame.RoleId);
        // The boss can be entered only from its scene, so the move that Prepare started has to be
        // finished and loaded first.
        game.Player.WaitFor("the field", () => CityManager.Instance.CurrentCityID == boss.Row.Scene && MySceneManager.Instance.IsSceneExist && game.Player.Find("LoadingUI") is null, 60);
        WorldBossManager.Instance.EnterWorldBoss(boss.Row.Id);
        game.Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.WorldBoss && game.Player.Find("BattleUI") is not null, 60);
        // Lets the fight get going before it is measured.
        game.Player.Step(300);
        game.Server.Do(() => Harden(boss.Fight));
        if (!isDrawn)
        {
            BenchedGame.MoveUnseen();
        }
        var (milliseconds, slow, kilobytes) = game.Measure();
        Console.WriteLine($"client, {boss.Fight.Fighters.Count(static fighter => fighter.Role != null)} people with pets in the fight: {milliseconds:0.00} ms a frame, 1 in 20 above {slow:0.00} ms, {kilobytes:0.0} kB");
    }

    private static double MeasureServer()
    {
        using var server = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), People = People });
        server.Start();
        using var client = new BenchedPlayer(server, 1);
        var boss = Prepare(server, 1);
        // The order counts: ask to enter, give the server five seconds to set up the fight, take
        // the fight over, and only then report the map as loaded. Ten more seconds pass before the
        // fighters are hardened.
        client.Send(new EnterWorldBossBattleReq { bossId = boss.Row.Id });
        Pass(Opening / 2, () => client.Read());
        client.Fight = boss.Fight;
        client.Send(new MapLoadDoneReport());
        Pass(Opening, () => client.Read());
        server.Do(() => Harden(boss.Fight));
        var busy = new Stopwatch();
        var now = 0.0;
        // Each Pass starts a new stopwatch, so busy holds just these 60 seconds and nothing of the
        // opening.
        Pass(Seconds, () => client.Play(now += Moment));
        // A fight that ended early, lost people or broke rules would give a figure that means
        // nothing, so it throws instead of returning one.
        if (boss.Fight.IsOver || boss.Fight.Facts.People.Count < People || server.Log.Failures.Length + server.Log.BrokenRules.Length > 0)
        {
            throw new InvalidOperationException("it was no fair fight: " + string.Join("; ", server.Log.Failures.Concat(server.Log.BrokenRules)));
        }
        // Busy time over simulated time: 0.6 seconds of work for 60 make 0.01, printed as 1.0 %.
        return busy.Elapsed.TotalSeconds / Seconds;

        void Pass(double seconds, Action play)
        {
            busy = new Stopwatch();
            for (var passed = 0.0; passed < seconds; passed += Moment)
            {
                play();
                // Runs only around the server's step, so the client's work and the sleep don't
                // count.
                busy.Start();
                server.Step(Moment);
                busy.Stop();
                Thread.Sleep(1); // the links take real time
            }
        }
    }

    /// <summary>All are strong enough, and the role is where the boss is.</summary>
    private static WorldBoss Prepare(PracticeServer server, long role)
    {
        var boss = server.Feature<WorldBosses>().All[0];
        // Changes to the world go through Do, here and in Run, and not straight from the calling
        // code.
        server.Do(() =>
        {
            foreach (var one in server.World.Roles)
            {
                one.Level = Level;
            }
            server.Feature<Towns>().Move(server.Playing(role), boss.Row.Scene);
        });
        return boss;
    }

    /// <summary>Nobody falls while it is measured.</summary>
    private static void Harden(Fight fight)
    {
        foreach (var fighter in fight.Fighters)
        {
            // Limit and health are both raised, so the health is not above its limit.
            fighter.Attributes[AttrType.RealHpLmt] = fighter.Attributes[AttrType.Hp] = int.MaxValue;
        }
    }
}
