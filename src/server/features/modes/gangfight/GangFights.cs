namespace Practice;

/// <summary>
/// Fights of two, one after another: who wins takes his wounds along into the next one, who falls begins anew. When the time
/// is up, nobody has won.
/// </summary>
public sealed class GangFights(PracticeServer server) : IFeature
{
    private const int Instance = 90001;
    private const int Activity = 10001;
    private const int OtherCamp = 2;
    private const int Shown = 3;

    /// <summary>So many times their own: one is over before two others have met.</summary>
    private const int Hardness = 10;
    private const int MostRecords = 30;

    /// <summary>Victories of a day that bring something, and the drop rule that says what.</summary>
    private const int PaidWins = 5;
    private const int Reward = 786200;

    /// <summary>Each victory in the row adds so much of experience and gold.</summary>
    private const double MoreForStreak = 0.2;
    private const int LongestPaidStreak = 5;

    /// <summary>What each victory has cost practice people.</summary>
    private const double WoundOfWin = 0.15;
    private const double LeastHealth = 0.4;

    /// <summary>The clients show who meets whom for so long.</summary>
    private static readonly TimeSpan Introduction = TimeSpan.FromSeconds(3.5);

    /// <summary>The last blow, then the result, which goes by itself after 4.5 seconds. Who has lost doesn't ask to leave.</summary>
    private static readonly TimeSpan TimeForResult = TimeSpan.FromSeconds(6.5);

    /// <summary>Who has won asks; his client may be away.</summary>
    private static readonly TimeSpan LongestStay = TimeSpan.FromSeconds(20);

    /// <summary>Of those who have been introduced and don't fight yet.</summary>
    private readonly Dictionary<Player, GangDuel> duels = [];
    private Board board = null!;
    private OpponentSearch search = null!;

    public void Register(Answers on)
    {
        board = new Board(server, "gangfight") { Season = () => server.Time.Day, Usual = Usual };
        search = new OpponentSearch(server, on) { System = SystemID.Melee, Distance = (one, other) => Keenness.DistanceOf(server, one, other), Found = Introduce, GaveUp = TellNobody };
        on.Entered += player => player.Send(Describe(player.Role));
        on.NewDay += (player, _) => player.Tell(Describe(player.Role));
        on.LostClient += StayAway;
        on.WentAway += StayAway;
        on.Request<StartGangFightingReq, StartGangFightingRes>((player, _) =>
        {
            int refused =
                !server.IsOpen(player.Role, SystemID.Melee) ? Status.NOT_REACH_GANG_FIGHT_OPEN_LV
                : !IsOpen ? Status.GANG_FIGHT_NOT_IN_OPEN_TIME
                : player.Role.IsAway || duels.ContainsKey(player) ? Status.ALREADY_GANG_FIGHTING
                : 0;
            if (refused != 0)
            {
                throw new Refusal(refused);
            }

            search.Begin(player);
            return new StartGangFightingRes();
        });
        on.Request<CancelGangFightingReq, CancelGangFightingRes>((player, _) =>
        {
            search.Cancel(player);
            return new CancelGangFightingRes();
        });
        on.Request<QueryCombatWinRankingsInfoReq, QueryCombatWinRankingsInfoRes>((player, _) =>
        {
            player.Tell(Rank());
            return new QueryCombatWinRankingsInfoRes();
        });
        on.Request<QueryFightRecordInfoReq, QueryFightRecordInfoRes>((player, _) =>
        {
            player.Tell(new FightRecordList { records = { server.World.Own<GangReport>().Records } });
            return new QueryFightRecordInfoRes();
        });
        on.Request<ExitFromGangFightFieldReq>((player, _) => server.Feature<Fights>().Leave(player, new ExitFromGangFightFieldRes()));
    }

    private bool IsOpen => server.Feature<Calendar>().IsOpen(Activity);

    private int FirstLevel => server.Content.Row<SystemOpen>(SystemID.Melee)?.level ?? 1;

    /// <summary>Some of the practice people have been here today, too.</summary>
    private long Usual(Role role, int day) => role.Level < FirstLevel ? 0 : (role.Id * 7 + day) % 5;

    private GangBook BookOf(Role role)
    {
        var book = role.Own<GangBook>();
        book.Begin(server.Time.Day);
        return book;
    }

    private GangFightPersonalInfo Describe(Role role)
    {
        var (book, hours) = (BookOf(role), server.Content.Row<HuoDongZhongXin>(Activity));
        return new GangFightPersonalInfo
        {
            combatWin = book.Streak,
            topCombatWin = book.BestToday,
            historyCombatWin = book.BestEver,
            totalWin = book.Wins,
            openTime = hours?.starttime.FirstOrDefault() ?? "",
            closeTime = hours?.endtime.FirstOrDefault() ?? "",
        };
    }

    private CombatWinRankingsInfo Rank()
    {
        var ranking = new CombatWinRankingsInfo();
        ranking.items.AddRange(board.First(Shown).Select(role => new CombatWinRankingsItem
        {
            roleId = role.Id,
            name = role.Name,
            modelId = ModelOf(role),
            lv = role.Level,
            winCount = (int)board.ScoreOf(role),
            fighting = Keenness.PowerOf(server, role),
        }));
        return ranking;
    }

    private static void TellNobody(Player player) => player.Tell(new GangFightMatchFail());

    private void Introduce(Opponents opponents)
    {
        if (!IsOpen)
        {
            opponents.Players.ToList().ForEach(TellNobody); // it has closed meanwhile
            return;
        }

        var own = BookOf(opponents.Player.Role);
        var first = new GangFighter(opponents.Player.Role, opponents.Player, own.Streak, own.Health);
        var second = opponents.OtherPlayer is { } other
            ? new GangFighter(other.Role, other, BookOf(other.Role).Streak, BookOf(other.Role).Health)
            : Meet(opponents.Other, own.Streak);
        var duel = new GangDuel(first, second);
        foreach (var fighter in duel.Fighters)
        {
            if (fighter.Player is { } player)
            {
                duels[player] = duel;
                player.Tell(Describe(fighter, duel.Against(fighter)));
            }
        }
        server.LinkTime.After(Introduction, () => Begin(duel));
    }

    /// <summary>Practice people have about as many victories behind them as the player, and the wounds of these.</summary>
    private GangFighter Meet(Role role, int streak)
    {
        int wins = server.Random.Next(Math.Max(0, streak - 1), streak + 2);
        return new GangFighter(role, null, wins, Math.Max(LeastHealth, 1 - (wins * WoundOfWin)));
    }

    private GangFightMatchRoleSummary Describe(GangFighter self, GangFighter other)
    {
        var (own, limit) = (LimitOf(self.Role), LimitOf(other.Role));
        var summary = new GangFightMatchRoleSummary
        {
            roleId = other.Role.Id,
            name = other.Role.Name,
            lv = other.Role.Level,
            fighting = Keenness.PowerOf(server, other.Role),
            modelId = ModelOf(other.Role),
            currHp = (int)(limit * other.Health),
            maxHp = limit,
            combatWin = other.Streak,
            vipLv = other.Role.VipLevel,
            career = (CareerType.CT)other.Role.Career,
            selfCurrHp = (int)(own * self.Health),
            selfMaxHp = own,
        };
        summary.petInfo.AddRange(server.Feature<Pets>().Members(other.Role, 0)
            .Select(static (pet, place) => new GangFightMatchRoleSummary.PetInfo { petId = pet.petId, petLv = pet.lv, petIdx = place }));
        return summary;
    }

    private int ModelOf(Role role) => server.Content.Row<RoleCreate>(role.Career)?.modle ?? 0;

    private int LimitOf(Role role) => (int)(Keenness.HealthOf(server, role) * Hardness);

    /// <summary>He has gone before it begins: his row ends, and the other one meets his role as one of the practice people.</summary>
    private void StayAway(Player player)
    {
        if (duels.Remove(player, out var duel))
        {
            duel.Of(player.Role).Player = null;
            BookOf(player.Role).Lose();
        }
    }

    private void Begin(GangDuel duel)
    {
        var players = duel.Fighters.Select(static fighter => fighter.Player).OfType<Player>().ToList();
        players.ForEach(player => duels.Remove(player));
        if (players.Count == 0)
        {
            return;
        }

        var plan = new FightPlan(Instance)
        {
            Kind = BattleFieldLogicType.BFLT.Gang,
            Camp = role => role == players[0].Role ? Fight.PlayerCamp : OtherCamp,
            Comes = (_, fighter) =>
            {
                fighter.Harden(Hardness); // he strikes no harder than that: wounds stay
                if (fighter.Role != null)
                {
                    fighter.Hp = Math.Max(1, (long)(fighter.HpLimit * duel.Of(fighter.Role).Health));
                }
            },
            Ended = (fight, _) => Settle(duel, WinnerOf(duel, fight)),
            Left = (fight, player) => GiveUp(duel, fight, player),
        };
        duel.Fight = server.Feature<Fights>().Begin(plan, players, duel.Fighters.Where(static fighter => fighter.Player == null).Select(static fighter => fighter.Role));
    }

    /// <summary>Null when both still stand, or neither does.</summary>
    private static GangFighter? WinnerOf(GangDuel duel, Fight fight)
    {
        var standing = duel.Fighters.Where(fighter => fight.Find(fighter.Role.Id) is { IsDead: false }).ToList();
        return standing is [var only] ? only : null;
    }

    private void GiveUp(GangDuel duel, Fight fight, Player player)
    {
        Settle(duel, duel.Against(duel.Of(player.Role)), player);
        fight.End(false);
    }

    /// <param name="quitter">he doesn't wait for the result</param>
    private void Settle(GangDuel duel, GangFighter? winner, Player? quitter = null)
    {
        if (duel.IsSettled)
        {
            return;
        }

        duel.IsSettled = true;
        foreach (var fighter in duel.Fighters)
        {
            WriteDown(duel, fighter, fighter == winner);
        }
        Report(duel, winner);
        foreach (var fighter in duel.Fighters)
        {
            if (fighter.Player is { } player)
            {
                Tell(duel, fighter, winner, player == quitter);
                TakeOut(player, duel, fighter == winner ? LongestStay : TimeForResult);
            }
        }
    }

    private void WriteDown(GangDuel duel, GangFighter fighter, bool isWon)
    {
        if (isWon && (fighter.Player != null || !fighter.Role.IsPlayed))
        {
            board.Raise(fighter.Role, fighter.Streak + 1);
        }
        if (fighter.Player == null)
        {
            return;
        }
        if (isWon)
        {
            BookOf(fighter.Role).Win(duel.Fight?.Find(fighter.Role.Id) is { IsDead: false } standing ? standing.Hp / (double)standing.HpLimit : fighter.Health);
        }
        else
        {
            BookOf(fighter.Role).Lose();
        }
    }

    private void Report(GangDuel duel, GangFighter? winner)
    {
        if (winner == null)
        {
            return;
        }

        var (records, loser) = (server.World.Own<GangReport>().Records, duel.Against(winner));
        records.Add(new FightRecord
        {
            time = server.Feature<Calendar>().Now.ToString("HH:mm"),
            fromId = winner.Role.Id,
            fromName = winner.Role.Name,
            fromWinCount = winner.Streak + 1,
            toId = loser.Role.Id,
            toName = loser.Role.Name,
            toWinCount = loser.Streak,
            winnerId = winner.Role.Id,
        });
        records.RemoveRange(0, Math.Max(0, records.Count - MostRecords));
    }

    private void Tell(GangDuel duel, GangFighter self, GangFighter? winner, bool hasQuit)
    {
        var (player, other) = (self.Player!, duel.Against(self));
        var result = new GangFightBattleResult
        {
            toRoleId = other.Role.Id,
            toName = other.Role.Name,
            toLv = other.Role.Level,
            toLastCombatWinCount = other.Streak,
            toCurrCombatWinCount = other == winner ? other.Streak + 1 : 0,
            fromLastCombatWinCount = self.Streak,
            fromCurrCombatWinCount = self == winner ? self.Streak + 1 : 0,
            winnerId = winner?.Role.Id ?? 0,
            elapseSec = duel.Fight?.Seconds ?? 0,
            forceExist = hasQuit,
        };
        if (self == winner)
        {
            Pay(player, self.Streak, result);
        }
        player.Did(DeedKind.SystemUsed, SystemID.Melee);
        player.Tell(result);
        player.Tell(Describe(player.Role));
    }

    private static void Pay(Player player, int streak, GangFightBattleResult result)
    {
        var today = Daily.Of(player, "gangfight");
        if (today.Left(PaidWins) == 0)
        {
            return;
        }

        today.Used++;
        result.reward.AddRange(player.GiveDrop(Reward));
        double more = MoreForStreak * Math.Min(streak, LongestPaidStreak);
        if (more > 0)
        {
            result.rewardExt.AddRange(player.Give(result.reward.TakeWhile(static item => item.count > 1).Select(item => (item.cfgId, (long)(item.count * more)))));
        }
    }

    private void TakeOut(Player player, GangDuel duel, TimeSpan after) => server.LinkTime.After(after, () =>
    {
        if (duel.Fight != null && server.Feature<Fights>().Of(player) == duel.Fight)
        {
            server.Feature<Fights>().Leave(player, new GangFightExitBattle());
        }
    });
}

/// <summary>The last fights of all, the latest last.</summary>
public sealed class GangReport
{
    public List<FightRecord> Records { get; set; } = [];
}
