namespace Practice;

/// <summary>
/// Two camps around a ford. Players who look for a fight at the same time meet each other, and practice people take the places
/// that stay free. Whoever leaves in the middle has lost.
/// </summary>
public sealed class Battlefields(PracticeServer server) : IFeature
{
    private const int Activity = 10006;
    private const int ActivityAbroad = 30006;
    private const int Instance = 12101;

    // What counts for the rewards of the day, as their rows number it.
    private const int Fought = 1;
    private const int Won = 2;
    private const int Beaten = 3;

    // Points of the scene.
    private const int LeftBase = 7;
    private const int RightBase = 8;

    /// <summary>Real people come first: after so many seconds practice people step in.</summary>
    private const double ShortestSearch = 3;
    private const double LongestSearch = 8;

    /// <summary>Of a camp's power, for each fight that it has won more than lost lately: its mates are the weaker for it.</summary>
    private const double Handicap = 0.06;

    private readonly List<Party> searching = [];

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Progress(player));
        on.NewDay += (player, _) => player.Tell(Progress(player));
        on.LostClient += player => searching.RemoveAll(party => party.Players.Remove(player) && party.Players.Count == 0);
        on.Request<MultiPvpBeginMatchReq, MultiPvpBeginMatchRes>(Search);
        on.Request<LeaveMultiPvpReq>((player, _) => server.Feature<Fights>().Leave(player, new LeaveMultiPvpRes()));
        on.Request<MultiPvpGetDailyRewardReq, MultiPvpGetDailyRewardRes>(Claim);
    }

    private int Setting(string key) => server.Content.Row<DianFengZhanChangPeiZhi>(key)?.value.FirstOrDefault() ?? 0;

    private MultiPvpBeginMatchRes Search(Player player, MultiPvpBeginMatchReq ask)
    {
        var teams = server.Feature<Teams>();
        int refused =
            !server.Feature<Calendar>().IsOpen(player.IsAbroad ? ActivityAbroad : Activity) ? Status.PVP_NOT_OPEN
            : BarredBy(player.Role) != null ? Status.ROLE_LEVEL_LIMIT
            : player.Role.IsAway ? Status.TEAM_STATE_ERROR
            : searching.Exists(party => party.Players.Contains(player)) ? Status.MATCH_IS_GOING
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        if (teams.Of(player.Role) is { Members.Count: > 1 })
        {
            teams.Assemble(player, DungeonType.ENUM.MultiPvp, Instance, BarredBy, (players, people) =>
            {
                players.ForEach(static member => member.Tell(new TeamMemFightReqConfirmNty { dungeonType = DungeonType.ENUM.MultiPvp, allAgree = true }));
                Wait(new Party(players, people));
            }, showsLeader: true);
        }
        else
        {
            Wait(new Party([player], []));
        }
        return new MultiPvpBeginMatchRes();
    }

    private TeamDetailReason.RSType? BarredBy(Role role) =>
        role.Level < server.Content.Row<HuoDongZhongXin>(Activity)?.minLv ? TeamDetailReason.RSType.LvLimit : null;

    /// <summary>Who has searched alone before his team does goes with it.</summary>
    private void Wait(Party party)
    {
        searching.RemoveAll(other => other.Players.RemoveAll(party.Players.Contains) > 0 && other.Players.Count == 0);
        searching.Add(party);
        BeginSoon(party);
    }

    /// <summary>A party that finds no room waits for the next fight.</summary>
    private void BeginSoon(Party party) =>
        server.LinkTime.After(TimeSpan.FromSeconds(ShortestSearch + server.Random.NextDouble() * (LongestSearch - ShortestSearch)), () =>
        {
            if (searching.Contains(party))
            {
                Begin();
                BeginSoon(party);
            }
        });

    /// <summary>All who wait, as far as there is room. Who has gone into another fight meanwhile stays there.</summary>
    private void Begin()
    {
        int size = Setting("people");
        var (left, right, players) = (new List<Role>(), new List<Role>(), new List<Player>());
        foreach (var party in searching.ToList())
        {
            party.Players.RemoveAll(static player => player.Role.IsAway);
            var camp = left.Count <= right.Count ? left : right;
            if (camp.Count + party.Players.Count + party.People.Count <= size)
            {
                searching.Remove(party);
                camp.AddRange(party.Players.Select(static player => player.Role));
                camp.AddRange(party.Players.Count > 0 ? party.People : []);
                players.AddRange(party.Players);
            }
        }
        if (players.Count == 0)
        {
            return;
        }

        FillUp(left, right, size);
        if (right.Count == 0)
        {
            players.ForEach(static player => player.Tell(new TeamAutoMatchFailedNty { dungeonType = DungeonType.ENUM.MultiPvp }));
            return;
        }
        var field = new Battlefield(left, right, Setting("victory"));
        server.Feature<Fights>().Begin(Plan(field), players, left.Concat(right).Where(static role => !role.IsPlayed));
    }

    /// <summary>With other people every time. The strongest go first, each to the camp that is weaker until then.</summary>
    private void FillUp(List<Role> left, List<Role> right, int size)
    {
        int missing = size * 2 - left.Count - right.Count;
        var near = server.Feature<Teams>().Free(left[0]).Except(left).Except(right).Take(missing * 2).ToArray();
        server.Random.Shuffle(near);
        foreach (var role in near.Take(missing).OrderByDescending(PowerOf))
        {
            (right.Count >= size || (left.Count < size && StrengthOf(left) <= StrengthOf(right)) ? left : right).Add(role);
        }
    }

    private long PowerOf(Role role) => Keenness.PowerOf(server, role);

    private double StrengthOf(List<Role> camp) => camp.Sum(PowerOf) * (1 + Handicap * camp.Sum(static role => role.Own<BattlefieldBook>().Form));

    private FightPlan Plan(Battlefield field) => new(Instance)
    {
        Kind = BattleFieldLogicType.BFLT.MultiPvp,
        Camp = field.CampOf,
        Level = _ => server.Content.Row<HuoDongZhongXin>(Activity)!.minLv,
        Comes = (_, fighter) => fighter.Harden(Setting("health")),
        ComesBack = (fight, fallen) => server.Content.Point(fight.Scene, fallen.Camp == Battlefield.Left ? LeftBase : RightBase),
        Died = (fight, fallen) => Fall(fight, field, fallen),
        WaveBeaten = static (_, _) => false, // the boss comes once, and the fight goes on without it
        Ended = (fight, _) => Settle(fight, field),
        Left = GiveUp,
        Returned = (fight, player) =>
        {
            Tell(fight, field, player.Role);
            player.Tell(field.Count());
        },
    };

    private void Fall(Fight fight, Battlefield field, Fighter fallen)
    {
        var slayer = fight.SlayerOf(fallen);
        if (fallen.Role is { } loser)
        {
            field.Of(loser).Fall();
            Tell(fight, field, loser);
        }
        if (slayer?.Role is not { } winner || (fallen.Role == null && fallen.Monster == null))
        {
            return;
        }

        var fortune = field.Of(winner);
        if (fallen.Monster is { } boss)
        {
            fortune.Bosses++;
            fight.Strengthen(slayer, Setting("blessing"));
            TellAll(fight, new MultiPvpBattleKillNty { killerName = winner.Name, deadName = server.Content.Text(boss.name) });
            return;
        }

        fortune.Win();
        Tell(fight, field, winner);
        TellAll(fight, field.Count());
        TellAll(fight, new MultiPvpBattleKillNty { killerName = winner.Name, deadName = fallen.Role!.Name });
        if (fortune.Combo > 1)
        {
            TellAll(fight, new MultiPvpBattleComboNty { roleName = winner.Name, combo = fortune.Combo });
        }
        if (field.IsDecided)
        {
            fight.End(false);
        }
    }

    private void Tell(Fight fight, Battlefield field, Role role) =>
        fight.Find(role.Id)?.Player?.Tell(new MultiPvpRoleInfoUpdateNty { killCount = field.Of(role).Kills, deathCount = field.Of(role).Deaths });

    private static void TellAll(Fight fight, object news)
    {
        foreach (var player in fight.Players)
        {
            player.Tell(news);
        }
    }

    private void Settle(Fight fight, Battlefield field)
    {
        int winner = field.FindWinner(fight.Facts);
        foreach (var player in fight.Players)
        {
            bool isWon = field.CampOf(player.Role) == winner;
            player.Role.Own<BattlefieldBook>().Count(isWon);
            CountOf(player, Fought).Used++;
            CountOf(player, Won).Used += isWon ? 1 : 0;
            CountOf(player, Beaten).Used += field.Of(player.Role).Kills;
            var rewards = server.Feature<Teams>().Pay(player, fight, isWon, server.Drops.Roll(player.Role, Setting(isWon ? "victoryDrop" : "defeatDrop")));
            player.Tell(new MultiPvpSettleNty
            {
                isWin = isWon,
                infoList = { field.Table },
                rewards = { rewards.Select(static gift => new DropItem { typeId = gift.cfgId, count = gift.count }) },
            });
            player.Tell(Progress(player));
            player.Did(DeedKind.SystemUsed, SystemID.MultiPVP);
        }
    }

    /// <summary>Goes while the fight is undecided.</summary>
    private static void GiveUp(Fight fight, Player player)
    {
        if (!fight.IsOver)
        {
            player.Role.Own<BattlefieldBook>().Count(false);
        }
    }

    private static Daily CountOf(Player player, int kind) => Daily.Of(player, $"battlefield {kind}");

    private IEnumerable<PVPMeiRiJiangLi> Rewards => server.Content.All<PVPMeiRiJiangLi>().Where(static row => row.type is Fought or Won or Beaten);

    private static Daily ClaimOf(Player player, PVPMeiRiJiangLi row) => Daily.Of(player, $"battlefield reward {row.id}");

    private MultiPvpDailyRewardInfoNty Progress(Player player)
    {
        var news = new MultiPvpDailyRewardInfoNty();
        news.dailyReward.AddRange(Rewards.Select(row => new MultiPvpDailyRewardInfoNty.MultiPvpRewardInfo
        {
            rewardId = row.id,
            getFlag = ClaimOf(player, row).Used > 0,
            process = CountOf(player, row.type).Used,
        }));
        return news;
    }

    private MultiPvpGetDailyRewardRes Claim(Player player, MultiPvpGetDailyRewardReq ask)
    {
        var row = Rewards.FirstOrDefault(row => row.type == ask.rewardType) ?? throw new Refusal(Status.MULTI_PVP_REWARD_CANT_GET);
        if (CountOf(player, row.type).Used < row.completeTarget.ElementAtOrDefault(1))
        {
            throw new Refusal(Status.MULTI_PVP_REWARD_CANT_GET);
        }
        if (ClaimOf(player, row).Used > 0)
        {
            throw new Refusal(Status.MULTI_PVP_DAILY_REWARD_GET_ALREADY);
        }

        ClaimOf(player, row).Used++;
        var answer = new MultiPvpGetDailyRewardRes { rewardList = { player.Give(row.reward.SelectMany(rule => server.Drops.Roll(player.Role, rule))) } };
        player.Tell(Progress(player));
        return answer;
    }

    /// <summary>Those who stay together.</summary>
    private sealed record Party(List<Player> Players, List<Role> People);
}

/// <summary>How a role has fared on battlefields.</summary>
public sealed class BattlefieldBook
{
    private const int Longest = 3;

    /// <summary>Fights won more than lost, of the last ones.</summary>
    public int Form { get; set; }

    public void Count(bool isWon) => Form = Math.Clamp(Form + (isWon ? 1 : -1), -Longest, Longest);
}
