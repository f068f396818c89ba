namespace Practice;

/// <summary>
/// Several players against waves of monsters. Teams go as they are; who has none waits for others, and practice people take the
/// places that stay free.
/// </summary>
public sealed class TeamDungeons(PracticeServer server) : IFeature
{
    private const int Activity = 10002;
    private const int Kind = 103; // of instances

    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(4);

    private readonly List<Player> waiting = [];

    private Calendar Calendar => server.Feature<Calendar>();

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Left(player));
        on.NewDay += (player, _) => player.Tell(Left(player));
        on.LostClient += player => waiting.Remove(player);
        on.WentAway += player => waiting.Remove(player);
        on.Request<DarkTrainChallengeReq, DarkTrainChallengeRes>(Challenge);
        on.Request<DarkTrainQuickEnterReq, DarkTrainQuickEnterRes>(Wait);
        on.Request<DarkTrainCancelMatchReq, DarkTrainCancelMatchRes>((player, _) =>
            waiting.Remove(player) ? new DarkTrainCancelMatchRes() : throw new Refusal(Status.TEAM_STATE_ERROR));
        on.Request<PveExitBattleReq>((player, _) => server.Feature<Fights>().Leave(player, new PveExitBattleRes()));
        on.Request<ExitBattleReq, ExitBattleRes>((_, _) => new ExitBattleRes());
    }

    private PveTodayChallengeCountNty Left(Player player) => new() { count = Calendar.Left(player, Activity) };

    private DarkTrainChallengeRes Challenge(Player player, DarkTrainChallengeReq ask)
    {
        var reason = server.Feature<Teams>().TryMuster(player, DungeonType.ENUM.Team, 0, BarredBy, Begin);
        return reason == null ? new DarkTrainChallengeRes() : throw new Refusal(Status.TEAM_COMPOUND_ERROR, new DarkTrainChallengeRes { reasons = { reason } });
    }

    private TeamDetailReason.RSType? BarredBy(Role role) =>
        role.Level < server.Content.Row<HuoDongZhongXin>(Activity)?.minLv ? TeamDetailReason.RSType.LvLimit
        : !Calendar.IsOpen(Activity) ? TeamDetailReason.RSType.Others
        : server.Playing(role.Id) is { } player && Calendar.Left(player, Activity) == 0 ? TeamDetailReason.RSType.TimesLimit
        : null;

    private DarkTrainQuickEnterRes Wait(Player player, DarkTrainQuickEnterReq ask)
    {
        if (BarredBy(player.Role) != null || player.Role.IsAway)
        {
            throw new Refusal(Status.TEAM_STATE_ERROR);
        }
        if (server.Feature<Teams>().Of(player.Role) != null)
        {
            throw new Refusal(Status.TEAM_HAS_EXIST);
        }

        if (!waiting.Contains(player))
        {
            waiting.Add(player);
            server.LinkTime.After(LongestWait, () =>
            {
                if (waiting.Contains(player))
                {
                    GoTogether();
                }
            });
        }
        return new DarkTrainQuickEnterRes();
    }

    private void GoTogether()
    {
        var players = waiting.Take(Team.Full).ToList();
        waiting.RemoveRange(0, players.Count);
        Begin(players, [.. server.Feature<Teams>().Free(players[0].Role).Take(Team.Full - players.Count)]);
    }

    private void Begin(List<Player> players, List<Role> people)
    {
        var places = server.Content.All<FuBenJiChuPeiZhi>().Where(static row => row.type == Kind).ToList();
        int place = places[server.Random.Next(places.Count)].id;
        foreach (var player in players)
        {
            Calendar.Count(player, Activity);
            player.Tell(Left(player));
            player.Tell(new PveEnterBattleNty { dungeonId = place });
        }
        var plan = new FightPlan(place)
        {
            Kind = BattleFieldLogicType.BFLT.Pve,
            System = SystemID.MultiInstance,
            Ended = Settle,
            Left = GiveUp,
        };
        server.Feature<Fights>().Begin(plan, players, people);
    }

    private void Settle(Fight fight, bool isWon)
    {
        foreach (var player in fight.Players)
        {
            var role = player.Role;
            var news = new PveBattleResultNty { result = new ChallengeResult { winnerId = isWon ? role.Id : 0 } };
            news.result.settleInfos.AddRange(fight.Facts.Fighters);
            if (isWon && server.Content.All<TongGuanDiaoLuo>().FirstOrDefault(row => row.lv is [var from, var to] && role.Level >= from && role.Level <= to) is { } prize)
            {
                news.normalPrize.AddRange(server.Feature<Teams>().Pay(player, fight, isWon, server.Drops.Roll(role, prize.ruleId)));
            }
            player.Tell(news);
            if (isWon)
            {
                player.Did(DeedKind.StageWon, fight.Plan.Instance);
            }
        }
    }

    /// <summary>It counts as a defeat for him, and who stays may go too.</summary>
    private static void GiveUp(Fight fight, Player leaver)
    {
        if (fight.IsOver)
        {
            return;
        }

        var news = new PvePlayerExitNty { roles = { new PvePlayerExitNty.RoleInfo { roleId = leaver.Role.Id, roleName = leaver.Role.Name } } };
        foreach (var other in fight.Players.Where(player => player != leaver))
        {
            other.Tell(news);
        }
    }
}
