using Award = Package.PyramidPvpScoreAwardInfo.Enum;
using STEP = Package.PyramidPvpStepNty.STEP;

namespace Practice;

/// <summary>
/// All against all, in stages that follow each other from the beginning of each hour. Points of one hour count together: they
/// open the later stages, and the first places are paid when it is over.
/// </summary>
public sealed class Pyramids(PracticeServer server) : IFeature
{
    private const int Activity = 10010;

    // Ways of making points, as the stages' rows have them.
    private const int ByPeople = 1;
    private const int ByMonsters = 2;
    private const int ByToad = 3;

    // Kinds of conditions of a stage.
    private const int ByLevel = 1;
    private const int ByScore = 2;
    private const int ByRank = 3;

    /// <summary>Of daily rewards: those that wait for points.</summary>
    private const int ForPoints = 4;

    private const int Experience = 1;
    private const int ResultDrop = 786506;
    private const int WinnersTitle = 29;
    private const uint PlaceLetter = 7864;

    /// <summary>Of practice people who climb.</summary>
    private const int LowestLevel = 25;

    private const int RoomSize = 8;
    private const int MostInRoom = 10;
    private const int Shown = 50;
    private const int Health = 3;

    private readonly List<PyramidRoom> rooms = [];
    private Board board = null!;
    private STEP step = STEP.NotOpen;

    private Calendar Calendar => server.Feature<Calendar>();

    /// <summary>Since 1970, in the players' clocks.</summary>
    private int Hour => (int)((Calendar.Now - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerHour);

    public void Register(Answers on)
    {
        board = new Board(server, "pyramid") { Season = () => Hour, Usual = Usual };
        on.Entered += player =>
        {
            player.Send(new PyramidPvpStepNty { step = step });
            Honour(player);
        };
        on.DayEnded += PayLastHour;
        server.Time.After(TimeSpan.Zero, Look);
        on.Request<GetPyramidPvpRankReq, GetPyramidPvpRankRes>((player, _) => Describe(player));
        on.Request<EnterPyramidPvpBattleReq>(Enter);
        on.Request<LeavePyramidPvpBattleReq>((player, _) => server.Feature<Fights>().Leave(player, new LeavePyramidPvpBattleRes()));
        on.Request<OpenPyramidPvpScoreAwardReq, OpenPyramidPvpScoreAwardRes>(Claim);
    }

    /// <summary>Practice people climb as well as they can fight, each hour in another order.</summary>
    private static long Usual(Role role, int hour) => role.Level < LowestLevel ? 0 : role.Level + (role.Id * 7 + hour * 13) % 60;

    private IReadOnlyList<LuanDouZhanChangPeiZhi> Stages => server.Content.All<LuanDouZhanChangPeiZhi>();

    private LuanDouZhanChangPeiZhi? Running => step is STEP.FirstBegin or STEP.SecondBegin or STEP.ThirdBegin ? Stages[((int)step / 2) - 1] : null;

    /// <summary>Now, and whenever a stage begins or ends.</summary>
    private void Look()
    {
        var (now, left) = FindStep();
        server.Time.After(left, Look);
        PayLastHour();
        if (now == step)
        {
            return;
        }

        step = now;
        foreach (var room in rooms.Where(room => room.Stage != Running).ToList())
        {
            room.Fight.Do(() => room.Fight.End(false));
        }
        server.TellAll(new PyramidPvpStepNty { step = step });
    }

    /// <returns>how long it still lasts, too</returns>
    private (STEP Step, TimeSpan Left) FindStep()
    {
        var passed = TimeSpan.FromTicks(Calendar.Now.Ticks % TimeSpan.TicksPerHour);
        var (now, end) = (STEP.NotOpen, TimeSpan.Zero);
        foreach (int seconds in Stages.SelectMany(static stage => new[] { stage.stageTime, stage.waitTime }))
        {
            (now, end) = (now + 1, end + TimeSpan.FromSeconds(seconds));
            if (passed < end)
            {
                break;
            }
        }
        return (Calendar.IsOpen(Activity) ? now : STEP.IsClose, end > passed ? end - passed : TimeSpan.FromHours(1) - passed);
    }

    /// <summary>The first of an hour in which somebody has played find a letter, whenever the next one begins. The title waits for who is away.</summary>
    private void PayLastHour()
    {
        var paid = server.World.Own<PaidHour>();
        if (paid.Last == Hour)
        {
            return;
        }

        int hour = paid.Last;
        paid.Last = Hour;
        var first = board.First(Stages.Count, hour).ToList();
        if (first.FirstOrDefault() is { IsPlayed: true } winner)
        {
            winner.Own<PyramidCrown>().IsDue = true;
            if (server.Playing(winner.Id) is { } player)
            {
                Honour(player);
            }
        }
        foreach (var row in server.Content.All<LuanDouPaiMingJiangLi>())
        {
            if (first.ElementAtOrDefault(row.rankingMax - 1) is { IsPlayed: true } role)
            {
                server.Feature<Mails>().Send(
                    role, PlaceLetter, $"{hour % 24:00}:00", $"{row.rankingMax}", server.Drops.Roll(role, row.dropId).Select(static gift => new Enclosure(gift.Item, gift.Count)));
            }
        }
    }

    private void Honour(Player player)
    {
        var crown = player.Role.Own<PyramidCrown>();
        if (crown.IsDue)
        {
            crown.IsDue = false;
            server.Feature<Titles>().Give(player, WinnersTitle);
        }
    }

    private bool MayEnter(Role role) => Running?.condition switch
    {
        [ByLevel, var level, ..] => role.Level >= level,
        [ByScore, var score, ..] => board.ScoreOf(role) >= score,
        [ByRank, var rank, ..] => board.PlaceOf(role) is var place && place > 0 && place <= rank,
        _ => false,
    };

    private void Enter(Player player, EnterPyramidPvpBattleReq ask)
    {
        int refused =
            Running == null ? Status.PYRAMID_PVP_NOT_OPEN
            : !MayEnter(player.Role) || player.Role.IsAway ? Status.CAN_NOT_ENTER_PYRAMID_PVP
            : 0;
        if (refused != 0)
        {
            player.Refuse<EnterPyramidPvpBattleRes>(refused);
            return;
        }

        player.Send(new EnterPyramidPvpBattleRes());
        rooms.RemoveAll(static room => room.Fight.IsOver);
        if (rooms.Find(room => room.Stage == Running && room.Fight.Plan.IsOpen && room.Fight.Fighters.Count(static fighter => fighter.Role != null) < MostInRoom) is { } known)
        {
            server.Feature<Fights>().Join(known.Fight, player);
            Report(known);
            return;
        }

        var room = new PyramidRoom(Running!, Hour);
        rooms.Add(room);
        var near = server.Feature<Teams>().Free(player.Role).Where(static role => role.Level >= LowestLevel).Take(RoomSize * 2).ToArray();
        server.Random.Shuffle(near);
        room.Fight = server.Feature<Fights>().Begin(Plan(room), [player], near.Take(RoomSize - 1));
        Report(room);
    }

    /// <summary>Where somebody else could follow, the server moves the practice people: a client can do it only for its own player.</summary>
    private FightPlan Plan(PyramidRoom room) => new(room.Stage.copyid)
    {
        Kind = BattleFieldLogicType.BFLT.PyramidPvp,
        IsOpen = server.Players.Count(player => player.Role is { } role && role.Level >= Stages[0].condition.ElementAtOrDefault(1)) > 1,
        IsEndless = true,
        Camp = room.CampOf,
        Comes = (fight, fighter) =>
        {
            if (fighter.Role is { } role)
            {
                room.Welcome(role, fight.Wave);
                fighter.Stand(room.NextPlace(server.Content));
                fighter.Harden(Health);
            }
        },
        ComesBack = (_, _) => room.NextPlace(server.Content),
        WavesFor = player => room.WavesFor(player.Role),
        Died = (fight, fallen) => Fall(fight, room, fallen),
        Found = (player, thing) => Reward(player, room, [thing]),
        Ended = (fight, _) => Settle(fight, room),
        Left = (fight, player) =>
        {
            if (!fight.IsOver)
            {
                GiveUp(player.Role, room);
            }
        },
        Returned = (_, player) =>
        {
            Report(room);
            Fight.ShowGains(player, room.Bags.GetValueOrDefault(player.Role.Id, []));
        },
    };

    private void Fall(Fight fight, PyramidRoom room, Fighter fallen)
    {
        var slayer = fight.SlayerOf(fallen);
        if (slayer?.Role is not { } winner || (fallen.Role == null && fallen.Monster == null))
        {
            return;
        }

        int way = fallen.Role != null ? ByPeople : fallen.IsBoss ? ByToad : ByMonsters;
        int points = room.Stage.scoreNum.ElementAtOrDefault(room.Stage.score.IndexOf(way));
        room.Points[winner.Id] = room.Points.GetValueOrDefault(winner.Id) + points;
        board.Add(winner, points);
        if (fallen.Monster != null)
        {
            var drops = (fallen.IsBoss ? room.Stage.bossdropId : room.Stage.dropId).SelectMany(rule => server.Drops.Roll(winner, rule)).ToList();
            drops = fallen.IsBoss ? fight.Scatter(fallen, drops) : drops;
            if (slayer.Player is { } player)
            {
                Reward(player, room, drops);
            }
        }
        Report(room);
    }

    private static void Reward(Player player, PyramidRoom room, List<(int Item, long Count)> drops)
    {
        if (!room.Bags.TryGetValue(player.Role.Id, out var bag))
        {
            room.Bags[player.Role.Id] = bag = [];
        }
        bag.AddRange(drops);
        Fight.ShowGains(player, drops);
    }

    /// <summary>Everybody there, the best first.</summary>
    private void Report(PyramidRoom room)
    {
        var news = new PyramidPvpRoomRankNty
        {
            rankList = { room.Fight.Fighters.Select(static fighter => fighter.Role).OfType<Role>().OrderByDescending(board.ScoreOf).Select((role, index) => Describe(role, index + 1)) },
        };
        foreach (var player in room.Fight.Players)
        {
            player.Tell(news);
        }
    }

    private PyramidPvpRankRole Describe(Role role, int place) =>
        new() { roleId = role.Id, name = role.Name, lv = role.Level, career = role.Career, score = (int)board.ScoreOf(role), rank = place };

    /// <summary>Everybody takes home what his waves were worth, and keeps his points. Who only looked in at the end gets nothing.</summary>
    private void Settle(Fight fight, PyramidRoom room)
    {
        rooms.Remove(room);
        foreach (var player in fight.Players)
        {
            var news = new SettlementAwardsNty { isClose = Running != room.Stage };
            news.awards.AddRange(player.Give(PayOf(player, room)));
            var best = Daily.Of(player, "pyramid");
            best.Used = Math.Max(best.Used, (int)board.ScoreOf(player.Role));
            player.Tell(news);
            player.Tell(new PyramidPvpMyRankNty { score = (int)board.ScoreOf(player.Role), rank = board.PlaceOf(player.Role) });
            player.Did(DeedKind.SystemUsed, SystemID.PyramidGangFight);
        }
    }

    /// <summary>All but the experience lies in his bag, which the result opens.</summary>
    private IEnumerable<(int Item, long Count)> PayOf(Player player, PyramidRoom room)
    {
        var role = player.Role;
        int waves = room.WavesOf(role);
        if (waves == 0 && !room.Points.ContainsKey(role.Id) && !room.Bags.ContainsKey(role.Id))
        {
            return [];
        }

        Reward(player, room, server.Drops.Roll(role, ResultDrop));
        long experience = (server.Content.Row<LuanDouDengJiJingYan>(role.Level)?.exp ?? 0) * waves;
        return room.Bags[role.Id].Prepend((Experience, experience)).Where(static gift => gift.Item2 > 0);
    }

    /// <summary>The points of a fight that somebody leaves are lost.</summary>
    private void GiveUp(Role role, PyramidRoom room)
    {
        room.Forget(role);
        if (room.Points.Remove(role.Id, out int points) && room.Hour == Hour)
        {
            board.Add(role, -points);
        }
    }

    private GetPyramidPvpRankRes Describe(Player player) => new()
    {
        ownerRank = Describe(player.Role, board.PlaceOf(player.Role)),
        rankList = { board.First(Shown).Select((role, index) => Describe(role, index + 1)) },
        scoreAward = { Awards.Select(row => new PyramidPvpScoreAwardInfo { idx = row.id, Status = StateOf(player, row) }) },
    };

    private IEnumerable<PVPMeiRiJiangLi> Awards => server.Content.All<PVPMeiRiJiangLi>().Where(static row => row.type == ForPoints);

    private static Daily ClaimOf(Player player, PVPMeiRiJiangLi row) => Daily.Of(player, $"pyramid award {row.id}");

    /// <summary>The best hour of the day counts.</summary>
    private static Award StateOf(Player player, PVPMeiRiJiangLi row) =>
        ClaimOf(player, row).Used > 0 ? Award.HasGet
        : Daily.Of(player, "pyramid").Used >= row.completeTarget.ElementAtOrDefault(1) ? Award.CanGet
        : Award.NotGet;

    private OpenPyramidPvpScoreAwardRes Claim(Player player, OpenPyramidPvpScoreAwardReq ask)
    {
        var row = Awards.FirstOrDefault(row => row.id == ask.idx);
        switch (row == null ? Award.NotGet : StateOf(player, row))
        {
            case Award.NotGet:
                throw new Refusal(Status.CAN_NOT_GET_PYRAMID_PVP_AWARD);
            case Award.HasGet:
                throw new Refusal(Status.PYRAMID_PVP_AWARD_HAS_GET);
        }

        ClaimOf(player, row!).Used++;
        return new OpenPyramidPvpScoreAwardRes { idx = row!.id, reward = { player.Give(row.reward.SelectMany(rule => server.Drops.Roll(player.Role, rule))) } };
    }
}

/// <summary>A role was the first of an hour and hasn't been given its title yet.</summary>
public sealed class PyramidCrown
{
    public bool IsDue { get; set; }
}

/// <summary>The last hour whose first places have been paid.</summary>
public sealed class PaidHour
{
    public int Last { get; set; }
}
