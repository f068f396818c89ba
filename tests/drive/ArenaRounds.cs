using System.Diagnostics;
using Engine;
using Game;
using Package;
using Play;

namespace Drive;

/// <summary>Fights in the arena again and again, and prints how each fight went: whom a player meets there, how often he wins, and how long it takes.</summary>
internal sealed class ArenaRounds(Person player, KeyFighter fighter)
{
    private static PVPManager Arena => PVPManager.Instance;

    /// <summary>From the town or from the arena's page.</summary>
    public void Play(int rounds)
    {
        var (wins, stepped, start, begun) = (0, player.Stepped, Stopwatch.GetTimestamp(), FrameClock.Time);
        player.Stepped = () =>
        {
            stepped?.Invoke();
            var ahead = Commands.Ahead(start, begun);
            if (ahead > TimeSpan.Zero)
            {
                Thread.Sleep(ahead); // the server has its own clock
            }
        };
        for (var round = 1; round <= rounds; round++)
        {
            wins += Fight() ? 1 : 0;
            Console.WriteLine($"{wins} of {round} won");
        }
        player.Stepped = stepped;
    }

    private bool Fight()
    {
        if (player.Find("PVPUI") is null)
        {
            LinkNavigationManager.OpenPVPUI(PVPManager.IsKuaFu);
        }
        player.WaitFor("the arena", () => player.Find("PVPButton", "PVPUI") is not null && player.Find("LoadingUI") is null, 60);
        player.Step(30);
        if (player.Find("PVPUpUI") is not null)
        {
            UIManagerControl.Instance.HideUI("PVPUpUI");
            player.Step(10);
        }
        player.Click("PVPButton", "PVPUI");
        player.WaitFor("the fight", () => player.Find("BattleUI") is not null, 60);
        var start = Stopwatch.GetTimestamp();
        while (PVPInstance.Instance.InstanceResult is null)
        {
            fighter.Fight(1);
        }
        fighter.Stop();
        var (self, other, result) = (EntityWorld.Instance.EntSelf!, Arena.MatchData!, PVPInstance.Instance.InstanceResult);
        Console.WriteLine($"{result.status} in {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s with {self.Hp * 100 / Math.Max(1, self.RealHpLmt)} % health "
            + $"against {other.name}, level {other.lv}, power {other.fighting}, score {other.score}; {result.oldScore} {result.gainScore:+0;-0} points");
        player.WaitFor("the result", () => player.Find("BtnExit", "CommonBattlePassUI") is not null, 40);
        player.Step(30);
        player.Click("BtnExit", "CommonBattlePassUI");
        return result.status == ArenaChallengeBattleResult.BattleResult.Win;
    }
}
