namespace Practice;

/// <summary>
/// Teams against two men of paper, who mend each other where they stand together, and faster once the lamp is out. The faster
/// a team is, the more it gets; so many runs a day pay.
/// </summary>
public sealed class DarkTrials(PracticeServer server) : IFeature
{
    private const string Kind = "dark trial";

    /// <summary>Both twins, black and white, and what keeps them weak.</summary>
    private static readonly HashSet<int> Twins = [122001, 122002];
    private const int Lamp = 39021;

    /// <summary>Centimetres within which they mend each other.</summary>
    private const float Near = 500;

    // Of their hit points, each second.
    private const double Mending = 0.005;
    private const double MendingInTheDark = 0.02;

    /// <summary>Levels that each difficulty has more.</summary>
    private const int LevelsHarder = 3;

    // What the fallen leave.
    private const int Leavings = 22701;
    private const int GreatLeavings = 22702;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(Times(player));
            player.Send(Records(player.Role));
        };
        on.NewDay += (player, _) => player.Tell(Times(player));
        on.Request<EnterMultiPveReq, EnterMultiPveRes>(Enter);
        on.Request<LeaveMultiPveReq>((player, _) => server.Feature<Fights>().Leave(player, new LeaveMultiPveRes()));
    }

    private int Paid => int.Parse(server.Content.Row<DarkTrial>("AwardNum")?.value ?? "0");

    private static MultiPveInfoNty Times(Player player) => new() { todayPlayerTimes = Daily.Of(player, Kind).Used };

    private static MultiPveBestRecordInfoNty Records(Role role)
    {
        var news = new MultiPveBestRecordInfoNty();
        news.records.AddRange(role.Own<DarkTrialRecords>().Best.Select(static best =>
            new MultiPveBestRecordInfoNty.BestRecordInfo { dungeonId = best.Key, passTime = best.Value }));
        return news;
    }

    private EnterMultiPveRes Enter(Player player, EnterMultiPveReq ask)
    {
        var group = server.Content.All<DarkGroup>().FirstOrDefault(group => group.FubenId.Contains(ask.dungeonId)) ?? throw new Refusal(Status.DUNGEON_NOT_EXIST);
        server.Feature<Teams>().Assemble(
            player,
            DungeonType.ENUM.MultiPve,
            ask.dungeonId,
            role => role.Level < group.Lv ? TeamDetailReason.RSType.LvLimit : null,
            (players, people) => server.Feature<Fights>().Begin(Plan(ask.dungeonId, group.FubenId.IndexOf(ask.dungeonId), players), players, people));
        return new EnterMultiPveRes();
    }

    private FightPlan Plan(int instance, int difficulty, List<Player> players)
    {
        int level = players.Max(static player => player.Role.Level) + difficulty * LevelsHarder;
        var run = new Run(players.Where(player => Daily.Of(player, Kind).Left(Paid) > 0));
        return new FightPlan(instance)
        {
            Kind = BattleFieldLogicType.BFLT.Pve,
            IsOpen = true,
            Level = _ => level,
            WaveBegan = (fight, wave) =>
            {
                if (wave == 1)
                {
                    fight.After(1, () => Mend(fight));
                }
            },
            Died = (fight, fallen) => Fall(fight, run, fallen),
            Ended = (fight, isWon) => Settle(fight, run, isWon),
            Returned = (_, player) => Fight.ShowGains(player, run.Gains.GetValueOrDefault(player, [])),
        };
    }

    private static void Mend(Fight fight)
    {
        if (fight.Fighters.Where(static fighter => IsTwin(fighter) && !fighter.IsDead).ToList() is [var black, var white] && black.DistanceTo(white) < Near)
        {
            double share = fight.Fighters.Any(static fighter => fighter is { Monster.id: Lamp, IsDead: false }) ? Mending : MendingInTheDark;
            fight.Heal(black, white, (long)(white.HpLimit * share));
            fight.Heal(white, black, (long)(black.HpLimit * share));
        }
        fight.After(1, () => Mend(fight));
    }

    private static bool IsTwin(Fighter fighter) => fighter.Monster is { } kind && Twins.Contains((int)kind.id);

    private void Fall(Fight fight, Run run, Fighter fallen)
    {
        if (fallen.Role != null)
        {
            fight.LoseIfAllLie();
            return;
        }
        if (fallen.Camp == Fight.PlayerCamp)
        {
            return;
        }
        foreach (var player in fight.Players.Where(run.Gains.ContainsKey))
        {
            var drops = server.Drops.Roll(player.Role, fallen.IsBoss ? GreatLeavings : Leavings);
            if (drops.Count == 0)
            {
                continue;
            }
            run.Gains[player].AddRange(drops);
            Fight.ShowGains(player, drops);
        }
    }

    /// <summary>Those who have won get what has fallen and what the grade pays. A defeat brings nothing, and uses up none of the day's paid runs.</summary>
    private void Settle(Fight fight, Run run, bool isWon)
    {
        int instance = fight.Plan.Instance;
        var ranks = server.Content.All<DarkLevel>().Where(row => row.Id == instance).OrderBy(static row => row.Lv).ToList();
        var rank = ranks.Find(row => row.Time > fight.Seconds) ?? ranks[^1];
        foreach (var player in fight.Players)
        {
            var news = new MultiPveSettleNty { isWin = isWon };
            if (isWon && run.Gains.TryGetValue(player, out var gains))
            {
                news.items.AddRange(server.Feature<Teams>().Pay(player, fight, isWon, gains.Concat(rank.DropId.SelectMany(rule => server.Drops.Roll(player.Role, rule)))));
                Daily.Of(player, Kind).Used++;
                player.Tell(Times(player));
            }
            player.Tell(news);
            player.Did(DeedKind.SystemUsed, SystemID.MultiPVE);
            if (!isWon)
            {
                continue;
            }
            var best = player.Role.Own<DarkTrialRecords>().Best;
            best[instance] = Math.Min(best.GetValueOrDefault(instance, int.MaxValue), fight.Seconds);
            player.Tell(Records(player.Role));
            player.Did(DeedKind.StageWon, instance);
        }
    }

    /// <param name="paid">whom it pays today</param>
    private sealed class Run(IEnumerable<Player> paid)
    {
        public Dictionary<Player, List<(int Item, long Count)>> Gains { get; } = paid.ToDictionary(static player => player, static _ => new List<(int, long)>());
    }
}

public sealed class DarkTrialRecords
{
    /// <summary>Seconds, by instance.</summary>
    public Dictionary<int, int> Best { get; set; } = [];
}
