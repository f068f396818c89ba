namespace Practice;

/// <summary>
/// Fights of two for a score. Whoever searches meets another player or one of the practice people. Who leaves before it is
/// decided has lost.
/// </summary>
public sealed class Arena(PracticeServer server) : IFeature
{
    private const int Instance = 80001;
    private const int OtherCamp = 2;

    /// <summary>So many times their own: there is time to dodge, and to wait for one's skills.</summary>
    private const int Health = 12;

    /// <summary>A twentieth more power, which is about a level, weighs as much as the points of a level.</summary>
    private const int PointsOfPower = 2000;

    /// <summary>The clients show who meets whom for so long.</summary>
    private static readonly TimeSpan Introduction = TimeSpan.FromSeconds(2.5);

    /// <summary>Of those who have been introduced, until it is decided.</summary>
    private readonly Dictionary<Player, Duel> duels = [];
    private ArenaLadder home = null!;
    private ArenaLadder cross = null!;
    private OpponentSearch search = null!;
    private OpponentSearch crossSearch = null!;

    public void Register(Answers on)
    {
        home = new ArenaLadder(server, "arena") { Money = Currency.CompetitiveCurrency };
        cross = new ArenaLadder(server, "crossarena") { Money = Currency.CrossCompetitiveCurrency, IsShared = true };
        (search, crossSearch) = (SearchIn(home, on), SearchIn(cross, on));
        on.DayEnded += () =>
        {
            home.Close();
            cross.Close();
        };
        on.Entered += player =>
        {
            home.Honour(player);
            cross.Honour(player);
            Tell(player);
        };
        on.Did += (player, deed) =>
        {
            if ((deed.Kind is DeedKind.LevelReached or DeedKind.MainTaskDone && !home.IsEnrolled(player.Role)) || ChangesPurse(player, deed))
            {
                Tell(player);
            }
        };
        if (home.Setting("seasonStopTime").value is { Length: > 0 } hour)
        {
            server.Feature<Calendar>().At(hour, () =>
            {
                home.Close();
                cross.Close();
                server.Players.ToList().ForEach(Tell);
            });
        }
        on.WentAbroad += player => player.TellAbroad(cross.Describe(player.Role));
        on.LostClient += StayAway;
        on.WentAway += StayAway;
        on.Request<StartChallengingReq, StartChallengingRes>(Search);
        on.Request<CancelChallengingReq, CancelChallengingRes>((player, _) =>
            search.Cancel(player) || crossSearch.Cancel(player) || !duels.ContainsKey(player)
                ? new CancelChallengingRes()
                : throw new Refusal(Status.CAN_NOT_CANCEL_IN_FIGHTING));
        on.Request<QueryRankingsInfoReq, QueryRankingsInfoRes>((player, _) =>
        {
            player.Tell(LadderOf(player).Rankings(player.Role, LadderOf(player) == cross ? GameId : 0));
            Tell(player); // others have passed him since
            return new QueryRankingsInfoRes();
        });
        on.Request<QueryChallengeRecordInfoReq, QueryChallengeRecordInfoRes>((player, _) =>
        {
            player.Tell(LadderOf(player).Records(player.Role));
            return new QueryChallengeRecordInfoRes();
        });
        on.Request<ExitAreaBattleReq, ExitAreaBattleRes>((player, _) =>
            duels.TryGetValue(player, out var duel) && GiveUp(duel, player) ? new ExitAreaBattleRes() : throw new Refusal(Status.SOLDIER_NOT_FIGHTING));
        on.Request<ArenaRoomDestoryReq>((player, _) => server.Feature<Fights>().Leave(player, new ArenaRoomDestoryRes()));
    }

    /// <summary>That of the ladder which the player has reached now.</summary>
    public int LevelOf(Player player) => LadderOf(player).LevelOf(player.Role);

    private int GameId => server.Web.ServerList.ServerId;

    /// <summary>The shared server has an arena of its own.</summary>
    private ArenaLadder LadderOf(Player player) => player.Cross?.Link != null ? cross : home;

    /// <summary>The record says what the player has of the arena's money, and his purchases bring no other.</summary>
    private bool ChangesPurse(Player player, Deed deed) =>
        deed.Kind is DeedKind.ItemGot or DeedKind.MoneySpent && deed.Id == server.Things.ItemOf(LadderOf(player).Money);

    private StartChallengingRes Search(Player player, StartChallengingReq ask)
    {
        if (!server.IsOpen(player.Role, SystemID.PVP))
        {
            throw new Refusal(Status.NOT_REACH_ARENA_OPEN_LV);
        }
        if (player.Role.IsAway || duels.ContainsKey(player))
        {
            throw new Refusal(Status.IN_FIGHTING);
        }

        (LadderOf(player) == cross ? crossSearch : search).Begin(player);
        return new StartChallengingRes();
    }

    private OpponentSearch SearchIn(ArenaLadder ladder, Answers on) => new(server, on)
    {
        System = SystemID.PVP,
        Distance = (one, other) => Math.Abs(ladder.ScoreOf(one) - ladder.ScoreOf(other)) + (PointsOfPower * Keenness.DistanceOf(server, one, other)),
        Found = opponents => Introduce(new Duel(ladder, opponents)),
    };

    /// <summary>Not before one may fight there: from nothing to the first place in the ladder is no rise.</summary>
    private void Tell(Player player)
    {
        if (server.IsOpen(player.Role, SystemID.PVP))
        {
            player.Tell(LadderOf(player).Describe(player.Role));
        }
    }

    private void Introduce(Duel duel)
    {
        foreach (var player in duel.Opponents.Players)
        {
            duels[player] = duel;
            player.Tell(Describe(duel.Ladder, duel.Against(player.Role)));
        }
        server.LinkTime.After(Introduction, () => Begin(duel));
    }

    /// <summary>He has gone before it begins.</summary>
    private void StayAway(Player player)
    {
        if (duels.GetValueOrDefault(player) is { Fight: null })
        {
            duels.Remove(player);
        }
    }

    /// <summary>Somebody who has gone meanwhile fights like the practice people.</summary>
    private void Begin(Duel duel)
    {
        var players = duel.Opponents.Players.Where(player => duels.GetValueOrDefault(player) == duel).ToList();
        if (players.Count == 0)
        {
            return;
        }

        duel.First = players[0].Role;
        var plan = new FightPlan(Instance)
        {
            Kind = BattleFieldLogicType.BFLT.PVP,
            Camp = role => role == duel.First ? Fight.PlayerCamp : OtherCamp,
            Comes = (fight, fighter) =>
            {
                duel.Fight = fight;
                Keenness.Oppose(fighter, Health);
            },
            Ended = (fight, isWon) => Settle(duel, OutcomeOf(fight, isWon)),
            Left = (_, player) => GiveUp(duel, player),
        };
        server.Feature<Fights>().Begin(plan, players, duel.Roles.Except(players.Select(static player => player.Role)));
    }

    /// <summary>When the time is up, the greater share of health wins.</summary>
    /// <returns>1 where the first side has won, 0 where the other one has, 0.5 for neither</returns>
    private static double OutcomeOf(Fight fight, bool isWon)
    {
        var sides = fight.Fighters.Where(static fighter => fighter.Role != null).ToLookup(static fighter => fighter.Camp == Fight.PlayerCamp, static fighter => fighter.Hp / (double)fighter.HpLimit);
        bool isOutOfTime = !isWon && sides[true].Any(static share => share > 0) && sides[false].Any(static share => share > 0);
        return isOutOfTime ? (sides[true].First().CompareTo(sides[false].First()) + 1) / 2.0 : isWon ? 1 : 0;
    }

    /// <returns>false for what is decided, or hasn't begun</returns>
    private bool GiveUp(Duel duel, Player player)
    {
        if (duel is not { Fight: { } fight, IsSettled: false })
        {
            return false;
        }

        bool isFirst = player.Role == duel.First;
        Settle(duel, isFirst ? 0 : 1);
        fight.End(!isFirst);
        return true;
    }

    /// <param name="outcome">of the first side</param>
    private void Settle(Duel duel, double outcome)
    {
        if (duel.IsSettled)
        {
            return;
        }

        duel.IsSettled = true;
        var ladder = duel.Ladder;
        var (first, second) = (duel.First, duel.Against(duel.First));
        var (gain, loss) = (ladder.GainOf(first, second, outcome), ladder.GainOf(second, first, 1 - outcome));
        var results = new Dictionary<Role, ArenaChallengeBattleResult>
        {
            [first] = ladder.Settle(first, second, outcome, gain),
            [second] = ladder.Settle(second, first, 1 - outcome, loss),
        };
        foreach (var player in duel.Opponents.Players.Where(player => duels.GetValueOrDefault(player) == duel))
        {
            duels.Remove(player);
            Pay(player, ladder, results[player.Role]);
        }
    }

    private void Pay(Player player, ArenaLadder ladder, ArenaChallengeBattleResult result)
    {
        var today = ladder.Today(player);
        if (result.status == ArenaChallengeBattleResult.BattleResult.Win && today.Left((int)ladder.Setting("paidWins").num) > 0)
        {
            today.Used++;
            int money = (int)ladder.Setting("winMoney").num;
            player.Gain(ladder.Money, money);
            result.competitiveCurrency = money;
            result.crossCompetitiveCurrency = ladder == cross ? money : 0;
        }
        player.Did(DeedKind.SystemUsed, SystemID.PVP);
        player.Tell(result);
        player.Tell(ladder.Describe(player.Role)); // before he leaves the place, or a new level would be shown at once
    }

    private MatchRoleInfo Describe(ArenaLadder ladder, Role role)
    {
        var info = new MatchRoleInfo
        {
            roleId = role.Id,
            name = role.Name,
            fighting = Keenness.PowerOf(server, role),
            career = (CareerType.CT)role.Career,
            score = (int)ladder.ScoreOf(role),
            lv = role.Level,
            game_id = GameId,
        };
        info.petInfos.AddRange(server.Feature<Pets>().Members(role, 0).Select(static pet => new ArenaMirrorPet { petId = pet.id, lv = pet.lv, typeId = pet.petId, star = pet.star }));
        return info;
    }

    private sealed class Duel(ArenaLadder ladder, Opponents opponents)
    {
        public ArenaLadder Ladder => ladder;

        public Opponents Opponents => opponents;

        public IReadOnlyList<Role> Roles { get; } = [opponents.Player.Role, opponents.Other]; // a player who leaves has none any more

        /// <summary>Who fights on the players' side; the client of one who is alone takes himself to be there.</summary>
        public Role First { get => field ?? Roles[0]; set; }

        public Fight? Fight { get; set; }

        public bool IsSettled { get; set; }

        public Role Against(Role role) => Roles[role == Roles[0] ? 1 : 0];
    }
}
