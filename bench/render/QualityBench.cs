using Engine;
using Game;
using GameData;

/// <summary>The drawn frame in town and in the yard at each quality level, as a share of the plainest. Wants built content.</summary>
internal static class QualityBench
{
    private const int Yard = 10198;

    private static readonly int[] Levels =
        [GameLevelManager.LODLevel.Normal, GameLevelManager.LODLevel.Better, GameLevelManager.LODLevel.Excellent, GameLevelManager.LODLevel.TopEffectHidden];

    public static void Run()
    {
        using var game = new BenchedGame(new HostOptions { Title = "Bench" });
        game.Player.Step(60);
        Compare("town", game);
        Compare("town without bloom", game, isBloomOn: false);
        DataReader<FuBenJiChuPeiZhi>.Get(Yard)!.limit = int.MaxValue;
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        game.Player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0, 60);
        LocalInstanceHandler.Instance.SetSpiritCurHp(EntityWorld.Instance.EntSelf!, int.MaxValue);
        game.Player.Step(120);
        Compare("yard", game);
    }

    private static void Compare(string place, BenchedGame game, bool isBloomOn = true)
    {
        SystemConfig.PP_BloomOn = isBloomOn;
        var times = Array.ConvertAll(Levels, level =>
        {
            GameLevelManager.SetGameQuality(level, false);
            game.Player.Step(30);
            return game.Measure().Milliseconds;
        });
        Console.WriteLine($"{place}: " + string.Join(", ", Levels.Zip(times, (level, time) => $"{level} {time:0.0} ms × {time / times[0]:0.00}")));
    }
}
