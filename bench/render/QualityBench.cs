/*
 * Measures the frame time of a running game at several quality levels, first where the game starts
 * and then inside an instance. `Compare` works on whatever place the game is in at the time, so
 * the steps in `Run` that change the place must stay between its two calls. Each level is set and
 * measured by `Measure`, without bloom and then with it.
 */
using Engine;
using Game;
using GameData;

/// <summary>The drawn frame in town and in the yard at each quality level, as a share of the plainest. Wants built content.</summary>
internal static class QualityBench
{
    private const int Yard = 10198;

    /// <summary>Of each level in turn: the best one counts, for other programs disturb.</summary>
    private const int Rounds = 4;

    /// <summary>
    /// The first entry is the base of the printed shares, so moving another level to the front
    /// changes what they mean.
    /// </summary>
    private static readonly int[] Levels =
        [GameLevelManager.LODLevel.Normal, GameLevelManager.LODLevel.Better, GameLevelManager.LODLevel.Excellent, GameLevelManager.LODLevel.TopEffectHidden];

    public static void Run()
    {
        using var game = new BenchedGame(new HostOptions { Title = "Bench" });
        game.Player.Step(60);
        Compare("town", game);
        DataReader<FuBenJiChuPeiZhi>.Get(Yard)!.limit = int.MaxValue;
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        // The fight's clock has to be running before health is set and the frames are measured.
        game.Player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0, 60);
        LocalInstanceHandler.Instance.SetSpiritCurHp(EntityWorld.Instance.EntSelf!, int.MaxValue);
        game.Player.Step(120);
        Compare("yard", game);
    }

    private static void Compare(string place, BenchedGame game)
    {
        foreach (var isBloomOn in new[] { false, true })
        {
            SystemConfig.PP_BloomOn = isBloomOn;
            // Each round goes through all levels before the next begins, so a passing disturbance
            // spoils one round and not one level. The rounds are merged by position: [5, 6] and
            // [4, 7] give [4, 6].
            var times = Enumerable.Range(0, Rounds)
                .Select(_ => Array.ConvertAll(Levels, level => Measure(game, level)))
                .Aggregate((best, round) => [.. best.Zip(round, Math.Min)]);
            Console.WriteLine(
                $"{place}{(isBloomOn ? " with bloom" : "")}: "
                + string.Join(", ", Levels.Zip(times, (level, time) => $"{level} {time:0.0} ms × {time / times[0]:0.00}")));
        }
    }

    private static double Measure(BenchedGame game, int level)
    {
        // Ten frames pass after the change, so the switch itself stays out of the measurement.
        GameLevelManager.SetGameQuality(level, false);
        game.Player.Step(10);
        return game.Measure().Milliseconds;
    }
}
