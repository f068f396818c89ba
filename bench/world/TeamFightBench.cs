/*
 * Finds the share of a core that the practice server needs for 1, 5 and 20 fights at once, each
 * with a server of its own. Measure logs in four BenchedPlayers per fight, groups them with Begin,
 * lets the fights open, tops up the monsters with Fill and then plays 60 simulated seconds.
 * Clients and server take turns on one thread, and the stopwatch runs only while the server steps.
 */
using System.Diagnostics;
using Package;
using Practice;
using AttrType = GameData.AttrType;

/// <summary>
/// How many fights of four players and 20 monsters one core of the practice server carries. The players strike as fast as
/// their skills allow, and watch the monsters as real clients do.
/// </summary>
internal static class TeamFightBench
{
    private const int Instance = 10201;
    private const int Players = 4;
    private const int Monsters = 20;
    private const int Biter = 31001;
    private const int Seconds = 60;

    // Seconds.
    private const double Moment = 0.05;
    private const double Opening = 10;

    public static void Run()
    {
        foreach (var fights in new[] { 1, 5, 20 })
        {
            var busy = Measure(fights);
            // Assumes that cost grows evenly with the fights: 5 fights at 0.1 of a core print as
            // 10.0 % and 50 to fill it.
            Console.WriteLine($"{fights} fights: {busy * 100:0.0} % of a core, {fights / busy:0} would fill it");
        }
    }

    /// <returns>the share of a core that is busy</returns>
    private static double Measure(int count)
    {
        using var server = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
        server.Start();
        // Ids run on across the teams, so 20 fights take 1 to 80, and Chunk makes teams of
        // consecutive ids.
        var clients = Enumerable.Range(1, count * Players).Select(id => new BenchedPlayer(server, id)).ToList();
        var fights = clients.Chunk(Players).Select(team => Begin(server, team)).ToList();
        // Twenty steps of half a second. The clients only read here, which empties their sockets
        // and sends the acknowledgements.
        for (var waited = 0.0; waited < Opening; waited += 0.5)
        {
            clients.ForEach(static client => client.Read());
            server.Step(0.5);
            Thread.Sleep(5);
        }
        server.Do(() => fights.ForEach(Fill));
        var busy = Stopwatch.StartNew();
        // Stopped and back at zero, so the time adds up only between Start and Stop below.
        busy.Reset();
        for (var now = 0.0; now < Seconds; now += Moment)
        {
            foreach (var client in clients)
            {
                client.Play(now);
            }
            busy.Start();
            server.Step(Moment);
            busy.Stop();
            Thread.Sleep(1); // the links take real time
        }
        // One finished fight or one missing player is enough to reject the whole run, as the
        // server would then have had less to do.
        if (fights.Exists(static fight => fight.IsOver || fight.Facts.People.Count < Players) || server.Log.Failures.Length + server.Log.BrokenRules.Length > 0)
        {
            throw new InvalidOperationException("it was no fair fight: " + string.Join("; ", server.Log.Failures.Concat(server.Log.BrokenRules)));
        }
        clients.ForEach(static client => client.Dispose());
        return busy.Elapsed.TotalSeconds / Seconds;
    }

    private static Fight Begin(PracticeServer server, BenchedPlayer[] team)
    {
        Fight fight = null;
        // The fight is handed out through the captured variable, so the lines below rely on Do
        // having run the action when it returns.
        server.Do(() => fight = server.Feature<Fights>().Begin(new FightPlan(Instance) { Ended = static (_, _) => { } }, [.. team.Select(client => client.Player)]));
        foreach (var client in team)
        {
            client.Fight = fight;
            client.Send(new MapLoadDoneReport());
        }
        return fight;
    }

    /// <summary>Nobody falls while it is measured.</summary>
    private static void Fill(Fight fight)
    {
        var leader = fight.Fighters.First();
        // Starts at the number of monsters already there: with 3 present, 17 are summoned.
        for (var i = fight.Fighters.Count(static fighter => fighter.Monster != null); i < Monsters; i++)
        {
            // Rows of five, 150 apart, beginning 300 from the first fighter: number 7 stands at
            // 300 in x and 450 in y.
            fight.Summon(Biter, 10, Fight.MonsterCamp, (leader.X + i % 5 * 150, leader.Y + 300 + i / 5 * 150));
        }
        // After the summoning, so that the new monsters are covered as well.
        foreach (var fighter in fight.Fighters)
        {
            fighter.Attributes[AttrType.RealHpLmt] = fighter.Attributes[AttrType.Hp] = int.MaxValue;
        }
    }
}
