using System.Globalization;

namespace Practice;

/// <summary>Teams against elites. Each grade that a role has won opens the next; so many wins pay, and more when it is time.</summary>
public sealed class EliteDungeons(PracticeServer server) : IFeature
{
    private const int MostPaid = 17; // kind of privilege

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new EliteCopyPush
            {
                info = { server.Content.All<JJingYingFuBenQuYu>().Select(arena => new MapInfo { mapId = arena.map, openFlag = player.Role.Level >= arena.level }) },
            });
            player.Send(new EliteCanGetPrizeTimesNty { remainTimes = Paid(player.Role) });
        };
        foreach (var (_, hour) in Recoveries)
        {
            server.Feature<Calendar>().At($"{hour}:00", () => server.Players.ToList().ForEach(TellPaid));
        }
        on.Did += OpenArenas;
        on.Request<GetEliteCopyInfoReq, GetEliteCopyInfoRes>((player, ask) =>
        {
            TellPaid(player);
            return new GetEliteCopyInfoRes
            {
                info = { server.Content.All<JingYingFuBenPeiZhi>().Where(row => row.map == ask.mapId && IsOpen(player.Role, row)).Select(row => Describe(player.Role, row)) },
            };
        });
        on.Request<EliteChallengeReq, EliteChallengeRes>(Challenge);
        on.Request<EliteExitReq>((player, _) => server.Feature<Fights>().Leave(player, new EliteExitRes()));
    }

    private static EliteCopyInfo Describe(Role role, JingYingFuBenPeiZhi row) =>
        new() { mapId = row.map, copyId = row.id, clearance = role.Own<EliteProgress>().Won.Contains(row.id) };

    private bool IsOpen(Role role, JingYingFuBenPeiZhi row) =>
        (row.mission == 0 || Quests.HasPassed(role, row.mission)) && (row.rank <= 1 || HasWonEasier(role, row));

    private bool HasWonEasier(Role role, JingYingFuBenPeiZhi row) =>
        server.Content.All<JingYingFuBenPeiZhi>().Any(easier =>
            easier.map == row.map && easier.bossName == row.bossName && easier.rank == row.rank - 1 && role.Own<EliteProgress>().Won.Contains(easier.id));

    private void OpenArenas(Player player, Deed deed)
    {
        if (deed.Kind != DeedKind.LevelReached)
        {
            return;
        }
        foreach (var arena in server.Content.All<JJingYingFuBenQuYu>().Where(arena => arena.level > deed.Id && arena.level <= deed.Amount))
        {
            player.Tell(new MapChangeNty { info = new MapInfo { mapId = arena.map, openFlag = true } });
        }
    }

    private EliteChallengeRes Challenge(Player player, EliteChallengeReq ask)
    {
        if (server.Content.Row<JingYingFuBenPeiZhi>(ask.copyId) is not { } row)
        {
            throw new Refusal(Status.DUNGEON_NOT_EXIST);
        }

        var reason = server.Feature<Teams>().TryMuster(player, DungeonType.ENUM.Elite, row.id, BarredBy, (players, people) => server.Feature<Fights>().Begin(
            new FightPlan(row.copyId)
            {
                Kind = BattleFieldLogicType.BFLT.Elite,
                Ended = (fight, isWon) => Settle(fight, isWon, row),
            },
            players,
            people));
        return reason == null ? new EliteChallengeRes() : throw new Refusal(Status.TEAM_COMPOUND_ERROR, new EliteChallengeRes { reasons = { reason } });

        TeamDetailReason.RSType? BarredBy(Role role) =>
            role.Level < row.level ? TeamDetailReason.RSType.LvLimit : IsOpen(role, row) ? null : TeamDetailReason.RSType.DungeonLimit;
    }

    private void Settle(Fight fight, bool isWon, JingYingFuBenPeiZhi row)
    {
        var rating = server.Content.All<JTongGuanPingJi>().FirstOrDefault(rating => rating.time > fight.Seconds) ?? server.Content.All<JTongGuanPingJi>()[^1];
        foreach (var player in fight.Players)
        {
            var role = player.Role;
            var news = new EliteBattleResultNty { result = new ChallengeResult { winnerId = isWon ? role.Id : 0 }, remainTimes = Paid(role) };
            news.result.settleInfos.AddRange(fight.Facts.Fighters);
            if (isWon)
            {
                if (news.remainTimes > 0)
                {
                    role.Own<EliteProgress>().Paid--;
                    news.normalPrize.AddRange(server.Feature<Teams>().Pay(
                        player,
                        fight,
                        isWon,
                        row.normalDrop.SelectMany(rule => server.Drops.Roll(role, rule)).Select(drop => (drop.Item, Raise(drop.Item, drop.Count, rating.ratio)))));
                }
                Win(player, row, fight, news.result);
            }
            player.Tell(news);
            TellPaid(player);
        }
    }

    /// <summary>Who is fast gets more money and experience.</summary>
    private static long Raise(int item, long count, float ratio) => item is 1 or 2 ? (long)(count * ratio) : count;

    private void Win(Player player, JingYingFuBenPeiZhi row, Fight fight, ChallengeResult result)
    {
        if (server.Content.Row<ZhuXianPeiZhi>(row.copyId) is { } stage && fight.Find(player.Role.Id) is { } self)
        {
            var facts = new SettleDungeonReq { isWin = true, elapseSec = fight.Seconds, selfDead = self.IsDead, remainingHpPcnt = (int)(self.Hp * 100 / Math.Max(1, self.HpLimit)) };
            server.Feature<Dungeons>().GiveStars(player, stage, facts, result);
        }
        bool isFirst = player.Role.Own<EliteProgress>().Won.Add(row.id);
        player.Did(DeedKind.StageWon, row.copyId);
        player.Did(DeedKind.SystemUsed, SystemID.ExpertInstance);
        if (isFirst && server.Content.All<JingYingFuBenPeiZhi>().FirstOrDefault(next => next.map == row.map && next.bossName == row.bossName && next.rank == row.rank + 1) is { } opened)
        {
            player.Tell(new EliteChangeNty { info = Describe(player.Role, opened) });
        }
    }

    private void TellPaid(Player player) => player.Tell(new EliteCanGetPrizeTimesNty { remainTimes = Paid(player.Role) });

    /// <summary>So many wins pay now. What has come back since the last look is counted first.</summary>
    internal int Paid(Role role)
    {
        var progress = role.Own<EliteProgress>();
        int most = (server.Content.Row<JJingYingFuBenPeiZhi>("prizeTimes")?.date.FirstOrDefault() ?? 0)
            + server.Feature<Vip>().Times(role, MostPaid);
        int now = server.Time.Second;
        if (progress.Seen == 0)
        {
            progress.Paid = most;
        }
        foreach (var (count, hour) in Recoveries)
        {
            int times = Passed(now, hour) - Passed(progress.Seen, hour);
            progress.Paid = Math.Max(progress.Paid, (int)Math.Min(most, progress.Paid + (long)times * count));
        }
        progress.Seen = now;
        return progress.Paid;
    }

    /// <summary>So many wins more pay from this hour of each day on.</summary>
    private IEnumerable<(int Count, int Hour)> Recoveries => (server.Content.Row<JJingYingFuBenPeiZhi>("recoverAndTime")?.value ?? "")
        .Split(';', StringSplitOptions.RemoveEmptyEntries)
        .Select(static entry => entry.Split(',', ':'))
        .Select(static parts => (int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture)));

    /// <summary>How often this hour has come since 1970.</summary>
    private int Passed(int second, int hour) => (server.Time.ClockAt(second).AddHours(-hour) - DateTime.UnixEpoch).Days;
}

public sealed class EliteProgress
{
    /// <summary>Grades.</summary>
    public HashSet<int> Won { get; set; } = [];

    /// <summary>So many wins pay.</summary>
    public int Paid { get; set; }

    /// <summary>When that was last counted, in seconds since 1970.</summary>
    public int Seen { get; set; }
}
