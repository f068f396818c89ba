/*
 * Measures frames of a local fight with 10, 20 and then 50 monsters in one session of BenchedGame.
 * Run enters the yard through InstanceManager without the server's field, waits until the local
 * clock runs, and for each count summons, settles and measures.
 */
using System.Numerics;
using Engine;
using Game;
using GameData;

/// <summary>A frame in the yard among monsters that all attack, drawn or not. Wants built content.</summary>
internal static class FightBench
{
    private const int Yard = 10198;
    private const int Biter = 31001;

    public static void Run(bool isDrawn)
    {
        using var game = new BenchedGame(isDrawn ? new HostOptions { Title = "Bench" } : HostOptions.Headless);
        DataReader<FuBenJiChuPeiZhi>.Get(Yard)!.limit = int.MaxValue;
        InstanceManager.ChangeInstanceManager(Yard, true);
        InstanceManager.SimulateEnterField((int)InstanceType.ClientTest, null);
        InstanceManager.SimulateSwicthMap(Yard, LocalInstanceHandler.Instance.CreateSelfInfo(Yard), null, 0);
        game.Player.WaitFor("the fight", () => LocalInstanceHandler.Instance.LocalTime > 0, 60);
        var self = EntityWorld.Instance.EntSelf!;
        foreach (var count in new[] { 10, 20, 50 })
        {
            // The monsters of the round before stay, so the second round adds only what is missing
            // to 20.
            while (EntityWorld.Instance.GetEntities<EntityMonster>().Count < count)
            {
                LocalInstanceHandler.Instance.SummonMonster(Biter, 1, 0, 2, self.Actor!.Transform.Position + new Vector3(count % 7 - 3, 0, count % 5 + 2));
            }
            // Refilled in each round, so that the growing crowd doesn't end the fight by killing
            // the player.
            self.Hp = self.RealHpLmt;
            LocalInstanceHandler.Instance.SetSpiritCurHp(self, int.MaxValue);
            game.Player.Step(120);
            // Comes after the summoning, as it reaches only animators that already exist.
            BenchedGame.MoveUnseen();
            var (milliseconds, slow, kilobytes) = game.Measure();
            Console.WriteLine($"{count} monsters: {milliseconds:0.00} ms a frame, 1 in 20 above {slow:0.00} ms, {kilobytes:0.0} kB");
        }
    }
}
