using System.Globalization;

namespace Practice;

/// <summary>
/// The bosses that walk in the fields. One fight at a time for each: the others wait, and get their turn when it is lost. Who
/// wins is paid some times a day, and the dead come back after minutes.
/// </summary>
public sealed partial class WildBosses(PracticeServer server) : IFeature
{
    /// <summary>Clients keep names by these numbers, as by those of the people in the towns.</summary>
    private const int FirstNumber = 2_000_001;

    private readonly List<WildBoss> bosses = [];

    public void Register(Answers on)
    {
        on.Arrived += Tell;
        on.NewDay += (player, _) => player.Tell(Used(player));
        on.LostClient += player => bosses.ForEach(boss => Forget(boss, player));
        on.Missed += player =>
        {
            if (Awaited(player) is { } boss)
            {
                EndWait(boss, player); // his turn would hold up the others, with nobody in the fight
                TellQueue(boss);
            }
        };
        on.Left += player => leavings.RemoveAll(left => left.Player == player);
        on.Request<ChallengeWildBossReq>(Challenge);
        on.Request<ExitWildBossReq>((player, _) => server.Feature<Fights>().Leave(player, new ExitWildBossRes()));
        // Whoever asks may have been let in meanwhile.
        on.Request<WildBossQueueUpDetailReq, WildBossQueueUpDetailRes>((player, _) =>
        {
            if (Awaited(player) is { } boss)
            {
                TellQueue(player, boss);
            }
            return new WildBossQueueUpDetailRes();
        });
        on.Request<WildBossCancelQueueUpReq, WildBossCancelQueueUpRes>((player, _) =>
        {
            var boss = Awaited(player);
            bosses.ForEach(other => Forget(other, player));
            return new WildBossCancelQueueUpRes { teamBoss = boss?.IsForTeams == true };
        });
        on.Request<PickUpWildBossItemReq, PickUpWildBossItemRes>(PickUp);
        server.Time.After(TimeSpan.Zero, Populate);
    }

    public IReadOnlyList<WildBoss> All => bosses;

    /// <summary>One has died, or come back.</summary>
    internal event Action<WildBoss>? Changed;

    private BossLog Log => server.World.Own<BossLog>();

    private static Daily Paid(Player player, bool isForTeams) => Daily.Of(player, isForTeams ? "wild boss for teams" : "wild boss");

    private static WildBossRewardInfoNty Used(Player player) =>
        new() { singleRewardTms = Paid(player, false).Used, teamRewardTms = Paid(player, true).Used };

    /// <summary>The first where there are several.</summary>
    private int Setting(string key) =>
        (int)float.Parse(server.Content.Row<YeWaiBOSS>(key)?.value.Split(';')[0] ?? "0", CultureInfo.InvariantCulture);

    private void Populate()
    {
        foreach (var field in server.Content.All<YeWaiBOSSMoXing>())
        {
            foreach (var home in field.pointboss)
            {
                if (server.Content.Row<YeWaiBOSSXinXi>(home.value) is { } row
                    && server.Content.All<Monster>().FirstOrDefault(monster => monster.model == row.ModelId) is { } kind
                    && server.Content.Points(field.scene, home.key) is { Count: > 0 } places)
                {
                    var boss = new WildBoss(FirstNumber + bosses.Count, row, (int)kind.id, field.scene, places);
                    bosses.Add(boss);
                    Stroll(boss);
                }
            }
        }
    }

    /// <summary>It turns up somewhere else now and then.</summary>
    private void Stroll(WildBoss boss) => server.LinkTime.After(TimeSpan.FromSeconds(Math.Max(1, boss.Row.Move)), () =>
    {
        Stroll(boss);
        if (boss.Status == WildBossStatus.ENUM.Born && Near(boss).Any())
        {
            boss.Place = server.Random.Pick(boss.Places);
            Show(boss, new WildBossMoveNty { moveInfo = { new WildBossMoveNty.WildBossMoveInfo { idx = boss.Number, pos = boss.Pos } } });
        }
    });

    private IEnumerable<Player> Near(WildBoss boss) => server.PlayersAt(new Place(boss.Map, 0));

    private void Show(WildBoss boss, object news)
    {
        foreach (var player in Near(boss))
        {
            player.Tell(news);
        }
    }

    /// <summary>Whoever comes into an empty field finds its bosses about as strong as himself.</summary>
    private void Tell(Player player)
    {
        var role = player.Role;
        if (role.IsAway)
        {
            return;
        }

        var news = new WildBossInfoNty { rewardLmt = true };
        foreach (var boss in bosses.Where(boss => boss.Map == role.Map))
        {
            if (boss.Status == WildBossStatus.ENUM.Born && Near(boss).All(other => other == player))
            {
                boss.Level = Math.Clamp(role.Level, boss.Row.Lv[0], boss.Row.Lv[^1]);
            }
            news.bossInfo.Add(boss.Info);
        }
        player.Tell(news);
        player.Tell(Used(player));
        TellLeavings(player);
    }

    private void Challenge(Player player, ChallengeWildBossReq ask)
    {
        var boss = bosses.Find(boss => boss.Number == ask.idx);
        int refused =
            boss == null || boss.Status == WildBossStatus.ENUM.Death || boss.Map != player.Role.Map || player.Role.IsAway ? Status.NOT_FOUND
            : !Dares(player.Role, boss) ? Status.ROLE_LEVEL_LIMIT
            : boss.IsForTeams && server.Feature<Teams>().Of(player.Role) is { } team && team.Leader != player.Role ? Status.TEAM_ROLE_NOT_LEADER
            : Paid(player, boss.IsForTeams).Left(Setting(boss.IsForTeams ? "limitB" : "limitA")) == 0 ? Status.DAILY_CHALLENGE_TIMES_LIMIT
            : 0;
        if (refused != 0)
        {
            player.Refuse<ChallengeWildBossRes>(refused);
            return;
        }

        bosses.ForEach(other => Forget(other, player));
        if (boss!.Status == WildBossStatus.ENUM.Challenge || boss.IsPromised)
        {
            boss.Queue.Add(player);
            TellQueue(boss);
        }
        else
        {
            Enter(player, boss, player.Refuse<ChallengeWildBossRes>);
        }
    }

    private bool Dares(Role role, WildBoss boss) => role.Level >= Setting("player_lv") && Math.Abs(role.Level - boss.Level) <= Setting("match_lv");

    /// <summary>A boss for several meets the player's team, or whoever of the practice people comes along.</summary>
    /// <param name="refused">told why his team can't</param>
    private void Enter(Player player, WildBoss boss, Action<int> refused)
    {
        var teams = server.Feature<Teams>();
        if (!boss.IsForTeams)
        {
            Begin(boss, [player], []);
            return;
        }
        if (teams.Of(player.Role) == null)
        {
            Begin(boss, [player], [.. teams.Free(player.Role).Take(Team.Full - 1)]);
            return;
        }

        try
        {
            var why = teams.TryMuster(player, DungeonType.ENUM.MultiWildBoss, boss.Row.DungeonId, BarredBy, Go, Stay);
            boss.IsPromised = why == null;
            if (why != null)
            {
                refused(Status.TEAM_COMPOUND_ERROR);
            }
        }
        catch (Refusal refusal)
        {
            refused(refusal.State);
        }

        TeamDetailReason.RSType? BarredBy(Role role) => Dares(role, boss) ? null : TeamDetailReason.RSType.LvLimit;

        void Go(List<Player> players, List<Role> people)
        {
            boss.IsPromised = false;
            Begin(boss, players, people);
        }

        void Stay()
        {
            boss.IsPromised = false;
            CallNext(boss);
        }
    }

    private void Begin(WildBoss boss, List<Player> players, List<Role> people)
    {
        SetStatus(boss, WildBossStatus.ENUM.Challenge);
        players.ForEach(player => player.Tell(new ChallengeWildBossRes { dungeonId = boss.Row.DungeonId }));
        var plan = new FightPlan(boss.Row.DungeonId)
        {
            Kind = boss.IsForTeams ? BattleFieldLogicType.BFLT.WildBossSvr : BattleFieldLogicType.BFLT.WildBoss,
            Level = _ => boss.Level,
            Ended = (fight, isWon) => Settle(boss, fight, isWon),
            Left = (_, _) => LookLater(),
        };
        boss.Fight = server.Feature<Fights>().Begin(plan, players, people);
    }

    private void Settle(WildBoss boss, Fight fight, bool isWon)
    {
        if (isWon)
        {
            Die(boss, fight); // whatever its reward may come to
        }
        foreach (var player in fight.Players)
        {
            var news = new ResultWildBossNty { isWin = isWon };
            if (isWon)
            {
                Pay(player, boss, fight, news.item);
            }
            player.Tell(news);
        }
        LookLater();
    }

    private void Pay(Player player, WildBoss boss, Fight fight, List<ItemBriefInfo> reward)
    {
        var paid = Paid(player, boss.IsForTeams);
        if (paid.Left(Setting(boss.IsForTeams ? "limitB" : "limitA")) > 0)
        {
            paid.Used++;
            reward.AddRange(server.Feature<Teams>().Pay(player, fight, true, boss.Row.DropRule.SelectMany(rule => server.Drops.Roll(player.Role, rule))));
            BossLog.Add(Log.Drops, boss.Row.Id, server.Time.Second, player.Role, reward);
        }
        player.Tell(Used(player));
        player.Did(DeedKind.SystemUsed, SystemID.RadarMap); // which shows where they are
    }

    private void Die(WildBoss boss, Fight fight)
    {
        var winner = fight.Players.First();
        BossLog.Add(Log.Kills, boss.Row.Id, server.Time.Second, winner.Role, []);
        foreach (var player in fight.Players.ToList())
        {
            player.Did(DeedKind.BossSlain, boss.Kind, player == winner ? 1 : 0);
        }
        SetStatus(boss, WildBossStatus.ENUM.Death);
        boss.BackAt = server.Time.Second + (int.Parse(boss.Row.RenovateTime, CultureInfo.InvariantCulture) * 60);
        Near(boss).ToList().ForEach(player => Leave(player, boss, boss.Pos));
        fight.Players.ToList().ForEach(player => Leave(player, boss, RoleRecords.Position(player.Role))); // where he went into the fight
        foreach (var waiting in boss.Queue.ToList())
        {
            EndWait(boss, waiting);
        }
        server.Time.After(TimeSpan.FromSeconds(boss.BackAt - server.Time.Second), () =>
        {
            boss.Place = server.Random.Pick(boss.Places);
            boss.Status = WildBossStatus.ENUM.Born;
            Show(boss, new WildBossInfoNty { rewardLmt = true, bossInfo = { boss.Info } });
            Changed?.Invoke(boss);
        });
        Changed?.Invoke(boss);
    }

    private void SetStatus(WildBoss boss, WildBossStatus.ENUM status)
    {
        boss.Status = status;
        Show(boss, new WildBossUpdateNty { idx = boss.Number, updateType = (int)WildBossUpdateType.ENUM.Status, updateValue = (int)status });
    }
}
