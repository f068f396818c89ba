/*
 * Runs a hunt in which a player and a rival role race to do more damage to one target. Accept
 * checks the poster and leaves the search to Teams; Begin then picks the rival and starts the
 * fight, and Settle turns its outcome into score, stars and, after a win, the rewards. Boxes won
 * there open later through Open, and collected stars open further boxes through OpenStarBox. What
 * a role has is kept in its BountyLog, the score on the board. LogOf must be used wherever stars
 * or posters matter, because it starts the new day and makes sure that both posters exist.
 */
using System.Globalization;

namespace Practice;

/// <summary>
/// One is on all posters, and two hunt him: who has done more when he falls has caught him. What he carried opens in its own time.
/// </summary>
public sealed class Bounties(PracticeServer server) : IFeature
{
    private const string Kind = "bounty";
    private const int Instance = 11301;
    /// <summary>
    /// The drop that Reward rolls for a win while the day's paid wins last.
    /// </summary>
    private const int Pay = 786701;

    /// <summary>
    /// Normal and Urgent are compared with missionType in the rows of the posters.
    /// </summary>
    private const int Normal = 1;
    private const int Urgent = 2;
    private const int BestQuality = 5;
    /// <summary>
    /// A win while this many boxes are waiting brings no further one.
    /// </summary>
    private const int MostBoxes = 4;
    private const int MostInRanking = 50;
    /// <summary>
    /// How many of the nearest in strength the rival is drawn from.
    /// </summary>
    private const int Rivals = 3;

    /// <summary>Seconds that bring a star.</summary>
    private const int Fast = 60;

    // For the score. A win brings more for a better poster.
    private const int ForWin = 4;
    private const int ForQuality = 2;
    private const int ForDraw = 2;
    /// <summary>
    /// Negative, as it is added to the score; GiveUp uses it as well.
    /// </summary>
    private const int ForDefeat = -2;

    /// <summary>
    /// This and the next field are null until Register has run.
    /// </summary>
    private Board board = null!;
    private List<OpenTimes> urgentTimes = null!;

    /// <summary>
    /// Asks the calendar anew each time; one open window among them is enough.
    /// </summary>
    private bool IsUrgentOpen => urgentTimes.Exists(server.Feature<Calendar>().IsOn);

    public void Register(Answers on)
    {
        // Level 20 and id 100 give 4 * 11 + 100 % 37 = 44 + 26 = 70, while level 16 and below give
        // 0. The remainder sets roles of the same level apart.
        board = new Board(server, Kind) { Usual = static (role, _) => Math.Max(0, role.Level - 16) * 11 + (role.Level > 16 ? role.Id % 37 : 0) };
        urgentTimes = server.Content.All<JinJiKaiFangShiJian>().Select(ReadTime).ToList();
        // The flag of the single window is ignored and IsUrgentOpen read instead, since another
        // window may still be open when one ends.
        urgentTimes.ForEach(times => server.Feature<Calendar>().Watch(times, _ => TellUrgent()));
        on.Entered += Enter;
        // DescribeStars goes through LogOf, which does the reset, so the player is told the
        // emptied counts.
        on.NewDay += (player, _) => player.Tell(DescribeStars(player.Role));
        on.Request<BountyTaskRefreshReq, BountyTaskRefreshRes>(Exchange);
        on.Request<BountyAcceptTaskReq, BountyAcceptTaskRes>(Accept);
        // The answer is handed over as a function, so the score is not read before Leave starts.
        // GiveUp may lower it on the way out.
        on.Request<BountyTaskExitBtlReq>((player, _) =>
            server.Feature<Fights>().Leave(player, () => new BountyTaskExitBtlRes { totalScore = ScoreOf(player.Role) }));
        // Shares Open with the request below; false means that the box must be ready.
        on.Request<BountyTaskOpenBoxReq, BountyTaskOpenBoxRes>((player, ask) => new BountyTaskOpenBoxRes
        {
            items = { Open(player, ask.uId, false).Select(static item => new BountyTaskOpenBoxRes.DropItemInfo { cfgId = item.cfgId, count = (int)item.count }) },
        });
        on.Request<BountyAccelerateBoxOpenReq, BountyAccelerateBoxOpenRes>((player, ask) => new BountyAccelerateBoxOpenRes
        {
            uId = ask.uId,
            items = { Open(player, ask.uId, true).Select(static item => new BountyAccelerateBoxOpenRes.DropItemInfo { cfgId = item.cfgId, count = (int)item.count }) },
        });
        on.Request<BountyGetStarBoxReq, BountyGetStarBoxRes>(OpenStarBox);
        on.Request<BountyRankListReq, BountyRankListRes>((player, _) => new BountyRankListRes
        {
            myRankListInfo = DescribePlace(player.Role, board.PlaceOf(player.Role)),
            rankListInfo = { board.First(MostInRanking).Select((role, index) => DescribePlace(role, index + 1)) },
        });
    }

    /// <summary>
    /// A win with a poster of quality 5 gives 4 + 2 * 5 = 14 points, a draw 2 and a defeat -2.
    /// Quality matters only for a win.
    /// </summary>
    private static int PointsFor(int win, int quality) => win switch { > 0 => ForWin + ForQuality * quality, 0 => ForDraw, _ => ForDefeat };

    private OpenTimes ReadTime(JinJiKaiFangShiJian row)
    {
        // 20:00 with 3600 seconds ends at 21:00. From 23:30 the sum would pass midnight, so the
        // window is cut at 24:00.
        var end = TimeSpan.Parse(row.openTime, CultureInfo.InvariantCulture) + TimeSpan.FromSeconds(row.time);
        return server.Feature<Calendar>().Hours(row.openTime, end < TimeSpan.FromDays(1) ? $"{end:hh\\:mm}" : "24:00");
    }

    private XuanShangRenWuPeiZhi? Row(int task) => server.Content.Row<XuanShangRenWuPeiZhi>(task);

    /// <summary>
    /// A missing setting counts as 0.
    /// </summary>
    private int Setting(string key) => server.Content.Row<XuanShangSheZhi>(key)?.num ?? 0;

    private int ScoreOf(Role role) => (int)board.ScoreOf(role);

    /// <summary>With today's stars.</summary>
    private BountyLog LogOf(Role role)
    {
        var log = role.Own<BountyLog>();
        // Only stars and the marks of opened star boxes belong to the day. Posters and won boxes
        // stay.
        if (log.Day != server.Time.Day)
        {
            (log.Day, log.Stars, log.UrgentStars, log.HasGotBox) = (server.Time.Day, 0, 0, false);
            log.GotUrgentBoxes.Clear();
        }
        log.FreeAt = server.Time.EndOf(log.FreeAt, Setting("freeTime"));
        // A stored id whose row does not exist is replaced by a new draw, so callers find a usable
        // poster in both fields.
        log.Task = Row(log.Task)?.id ?? Draw(Normal);
        log.UrgentTask = Row(log.UrgentTask)?.id ?? Draw(Urgent);
        return log;
    }

    /// <param name="quality">0 for any</param>
    private int Draw(int type, int quality = 0) => server.Random.Draw(
        server.Content.All<XuanShangRenWuPeiZhi>().Where(row => row.missionType == type && (quality == 0 || row.quality == quality)).ToList(), static row => row.probability).id;

    private void Enter(Player player)
    {
        var log = LogOf(player.Role);
        // The ends of the boxes are brought up to date first, because the message and the timers
        // below are both made from them.
        log.Boxes = [.. log.Boxes.Select(box => box with { ReadyAt = server.Time.EndOf(box.ReadyAt, server.Content.Row<ShengChanJiDi>(box.Kind)?.time ?? 0) })];
        // A countdown of -1 tells the client that the next exchange is free.
        var push = new BountyLoginPush
        {
            taskId = log.Task,
            urgentTaskId = log.UrgentTask,
            freeCountDown = log.FreeAt > server.Time.Second ? log.FreeAt - server.Time.Second : -1,
            score = ScoreOf(player.Role),
            hasStar = log.Stars,
            hasStarUrgent = log.UrgentStars,
        };
        push.productions.AddRange(log.Boxes.Select(Describe));
        player.Send(push);
        player.Send(DescribeStars(player.Role));
        // Asks again at each entry for a message when a box that is still closed gets ready.
        log.Boxes.ForEach(box => Watch(player, box));
    }

    /// <summary>
    /// A box that is ready has a countdown of 0, never a negative one.
    /// </summary>
    private ProductionInfo Describe(WonBox box) => new() { uId = box.Id, typeId = box.Kind, countDown = Math.Max(0, box.ReadyAt - server.Time.Second) };

    private ProductionInfoNty DescribeBoxes(Role role) => new() { productions = { role.Own<BountyLog>().Boxes.Select(Describe) } };

    private BountyStarBoxNty DescribeStars(Role role)
    {
        var log = LogOf(role);
        return new BountyStarBoxNty
        {
            typeIdDaily = BoxOfDay,
            hasStarDaily = log.Stars,
            hasGotDaily = log.HasGotBox,
            hasStar = log.UrgentStars,
            hasGotBoxCfgIds = { log.GotUrgentBoxes },
        };
    }

    /// <summary>
    /// One box kind a day, in turn: with 3 rows, day 7 takes index 7 % 3 = 1.
    /// </summary>
    private int BoxOfDay => server.Content.All<ShengLiBaoXiang>() is var boxes ? boxes.ElementAt(server.Time.Day % boxes.Count()).id : 0;

    private BountyRankListInfo DescribePlace(Role role, int place) =>
        new() { roleId = role.Id, roleName = role.Name, career = role.Career, rank = place, score = ScoreOf(role), roleLv = role.Level, vipLv = role.VipLevel };

    /// <summary>The client lights a dot when a box is ready, and the tutorial may point at it.</summary>
    private void Watch(Player player, WonBox box)
    {
        // A box that is ready already needs no timer. When one fires, the message describes all
        // boxes of the role, not just this one.
        if (box.ReadyAt > server.Time.Second)
        {
            player.At(box.ReadyAt, () => player.Tell(DescribeBoxes(player.Role)));
        }
    }

    private void TellUrgent()
    {
        foreach (var player in server.Players)
        {
            // The poster comes from LogOf for each player, since everyone has his own.
            player.Tell(new BountyTaskNty { taskType = BountyTaskType.ENUM.Urgent, taskId = LogOf(player.Role).UrgentTask, bOpen = IsUrgentOpen });
        }
    }

    private BountyTaskRefreshRes Exchange(Player player, BountyTaskRefreshReq ask)
    {
        var log = LogOf(player.Role);
        // The client must name the poster the role has now, so a request for one that was
        // exchanged already changes nothing.
        if (ask.taskId != log.Task || Row(ask.taskId) is not { } row)
        {
            throw new Refusal(Status.BOUNTY_TASK_NOT_FOUNT);
        }
        if (row.quality >= BestQuality)
        {
            throw new Refusal(Status.BOUNTY_REACH_MAX_QUALITY);
        }

        // Costs diamonds while the wait still runs and leaves that wait as it is; a free exchange
        // starts a new wait.
        if (log.FreeAt > server.Time.Second)
        {
            player.Pay(Currency.Diamond, row.upgradeCost);
        }
        else
        {
            log.FreeAt = server.Time.Second + Setting("freeTime");
        }
        // The new poster is one quality better, for example 4 after 3. The check above keeps this
        // from going past the best.
        log.Task = Draw(Normal, row.quality + 1);
        return new BountyTaskRefreshRes { taskId = log.Task, freeCountDown = log.FreeAt - server.Time.Second };
    }

    private BountyAcceptTaskRes Accept(Player player, BountyAcceptTaskReq ask)
    {
        var log = LogOf(player.Role);
        bool isUrgent = ask.taskId == log.UrgentTask;
        if (!server.IsOpen(player.Role, SystemID.BountyTask) || player.Role.IsAway)
        {
            throw new Refusal(Status.BOUNTY_NOT_REACH_OPEN_TIME);
        }
        // Any poster but the role's own two is refused, also if its row exists.
        if ((!isUrgent && ask.taskId != log.Task) || Row(ask.taskId) is not { } row)
        {
            throw new Refusal(Status.BOUNTY_TASK_NOT_FOUNT);
        }
        if (isUrgent && !IsUrgentOpen)
        {
            throw new Refusal(Status.BOUNTY_TASK_CLOSE);
        }

        // The answer goes out on its own; the fight begins only when the search calls back.
        server.Feature<Teams>().PlanSearch(player, () => Begin(player, row));
        return new BountyAcceptTaskRes();
    }

    private void Begin(Player player, XuanShangRenWuPeiZhi row)
    {
        // Checked in Accept already, but the player may have gone elsewhere while the search ran.
        if (player.Role.IsAway)
        {
            return;
        }
        if (FindRival(player.Role) is not { } rival)
        {
            player.Refuse<BountyMatchStatusNty>(Status.BOUNTY_MATCH_FAILED);
            return;
        }

        player.Tell(new BountyMatchStatusNty { dungeonId = Instance });
        // The level follows the player and the poster: a player of level 30 meets level 30 at
        // quality 2 and level 33 at quality 5. The message about a death is for fallen roles only,
        // not for the target.
        var plan = new FightPlan(Instance)
        {
            Level = _ => player.Role.Level + row.quality - 2,
            Died = static (fight, fallen) =>
            {
                if (fallen.Role is { } role)
                {
                    fight.Players.ToList().ForEach(hunter => hunter.Tell(new BountyRoleDeadNty { roleId = role.Id }));
                }
            },
            Ended = (fight, isCaught) => Settle(fight, player, rival, row, isCaught),
            Left = GiveUp,
        };
        server.Feature<Fights>().Begin(plan, [player], [rival]);
    }

    /// <summary>One of those who are about as strong: against a weaker one there is no race.</summary>
    private Role? FindRival(Role role)
    {
        long power = Keenness.PowerOf(server, role);
        // For a power of 1000, others with 950, 1100, 1300 and 400 are 50, 100, 300 and 600 away,
        // so the first three remain and one is drawn. With nobody free the result is null, and
        // Begin reports a failed match.
        var near = server.Feature<Teams>().Free(role).OrderBy(other => Math.Abs(Keenness.PowerOf(server, other) - power)).Take(Rivals).ToList();
        return near.Count > 0 ? server.Random.Pick(near) : null;
    }

    /// <summary>Whom nobody has caught in time nobody has won, but who was behind has lost.</summary>
    private void Settle(Fight fight, Player player, Role rival, XuanShangRenWuPeiZhi row, bool isCaught)
    {
        var (role, own) = (player.Role, fight.Facts.Of(player.Role.Id));
        int lead = own.BossDamage.CompareTo(fight.Facts.Of(rival.Id).BossDamage);
        // When the target falls, the greater damage wins and equal damage is a draw. When it does
        // not, being ahead is worth only a draw, and equal damage counts as a defeat.
        int win = isCaught ? lead : lead > 0 ? 0 : -1;
        var news = new BountyTaskResultNty
        {
            win = win,
            gotScore = Score(role, PointsFor(win, row.quality)),
            ownerToBossHurt = (int)own.BossDamage,
            oppositeToBossHurt = (int)fight.Facts.Of(rival.Id).BossDamage,
            btlCostSec = fight.Seconds,
        };
        // Each condition includes the win, so a defeat or draw brings no star. A win in 75 seconds
        // without a death brings 2 of the 3.
        news.gotStarCondition.AddRange([win > 0, win > 0 && fight.Seconds <= Fast, win > 0 && own.Deaths == 0]);
        news.gotStar = news.gotStarCondition.Count(static isGot => isGot);
        if (win > 0)
        {
            // Fills in the same message, so it has to come before the message is sent.
            Reward(player, row, news);
        }
        // Read after Score and Reward, so the total and the list of boxes include what this hunt
        // has brought.
        news.totalScore = ScoreOf(role);
        news.productions.AddRange(role.Own<BountyLog>().Boxes.Select(Describe));
        player.Tell(news);
        player.Did(DeedKind.SystemUsed, SystemID.BountyTask);
    }

    /// <returns>what it comes to: nobody falls below 0</returns>
    private int Score(Role role, int points)
    {
        // From a score of 1 a defeat leads to 0, not -1, and the result is -1 instead of -2. The
        // player is thus told the change that really took place.
        int before = ScoreOf(role);
        board.Set(role, Math.Max(0, before + points));
        return ScoreOf(role) - before;
    }

    private void Reward(Player player, XuanShangRenWuPeiZhi row, BountyTaskResultNty news)
    {
        var log = LogOf(player.Role);
        // Only a win gets here, so a poster stays after a draw or defeat. The poster that was won
        // is replaced and its stars go to the count of its kind.
        if (row.missionType == Urgent)
        {
            log.UrgentStars += news.gotStar;
            log.UrgentTask = Draw(Urgent);
        }
        else
        {
            log.Stars += news.gotStar;
            log.Task = Draw(Normal);
        }
        news.totalStar = row.missionType == Urgent ? log.UrgentStars : log.Stars;
        player.Tell(DescribeStars(player.Role));
        player.Tell(new BountyTaskNty { taskType = BountyTaskType.ENUM.Normal, taskId = log.Task, value = log.FreeAt > server.Time.Second ? log.FreeAt : 0 });
        player.Tell(new BountyTaskNty { taskType = BountyTaskType.ENUM.Urgent, taskId = log.UrgentTask, bOpen = IsUrgentOpen });
        // The number of paid wins a day is limited; stars and boxes do not depend on it.
        if (Daily.Of(player, Kind) is var today && today.Left(Setting("payNum")) > 0)
        {
            today.Used++;
            // The poster's ratio scales the rolled counts and the fraction is cut off: 7 at 1.5
            // gives 10.
            var pay = server.Drops.Roll(player.Role, Pay).Select(item => (item.Item, (long)(item.Count * row.dropRatio)));
            news.items.AddRange(player.Give(pay).Select(static item => new BountyTaskResultNty.DropItemInfo { cfgId = item.cfgId, count = (int)item.count }));
        }
        // The kind of box follows the quality of the poster. Without a free place or a fitting
        // kind the win brings none.
        if (log.Boxes.Count < MostBoxes && server.Content.All<ShengChanJiDi>().FirstOrDefault(kind => kind.baseQuality == row.quality) is { } kind)
        {
            // Ids come from a counter in the log that goes on rising, so an opened box's id is not
            // given to the next one.
            var box = new WonBox(log.NextBox++, kind.id, server.Time.Second + kind.time);
            log.Boxes.Add(box);
            news.newProductionUId = box.Id;
            Watch(player, box);
        }
    }

    /// <summary>Who leaves before the end leaves him to the other one.</summary>
    private void GiveUp(Fight fight, Player player)
    {
        // Leaving after the end costs nothing, because Settle has scored the hunt. Before it, the
        // defeat goes through Score and so stops at 0.
        if (!fight.IsOver)
        {
            Score(player.Role, ForDefeat);
        }
    }

    private List<ItemBriefInfo> Open(Player player, ulong id, bool isPaid)
    {
        var boxes = player.Role.Own<BountyLog>().Boxes;
        // The box must belong to the player and its kind must have a row, which is needed for the
        // drop.
        if (boxes.Find(box => box.Id == id) is not { } box || server.Content.Row<ShengChanJiDi>(box.Kind) is not { } kind)
        {
            throw new Refusal(Status.BOUNTY_BOX_NOT_FOUND);
        }
        int left = box.ReadyAt - server.Time.Second;
        if (left > 0 && !isPaid)
        {
            throw new Refusal(Status.BOUNTY_REFRESH_COUNT_DOWN);
        }

        // Only remaining time is paid for, so a request to speed up a box that is ready is free.
        // If Pay refuses, the box is still there.
        if (left > 0)
        {
            player.Pay(Setting("quickenCoinType"), BountyRules.PriceOf(TimeSpan.FromSeconds(left), Setting("quickenCost"), Setting("quickenTime")));
        }
        // Taken out before the message, so the list the client gets no longer has it.
        boxes.Remove(box);
        player.Tell(DescribeBoxes(player.Role));
        return player.GiveDrop(kind.dropId);
    }

    private BountyGetStarBoxRes OpenStarBox(Player player, BountyGetStarBoxReq ask)
    {
        var log = LogOf(player.Role);
        bool isUrgent = ask.taskType == BountyTaskType.ENUM.Urgent;
        // For urgent hunts the client names the box; for normal ones its id is ignored and the box
        // of the day is taken.
        var (needed, contents) = (isUrgent, server.Content.Row<JinJiShengLiBaoXiang>(ask.boxTypeId), server.Content.Row<ShengLiBaoXiang>(BoxOfDay)) switch
        {
            (true, { } row, _) => (row.star, BountyRules.ContentsOf(row)),
            (false, _, { } row) => (row.star, BountyRules.ContentsOf(row)),
            _ => throw new Refusal(Status.BOUNTY_BOX_NOT_FOUND),
        };
        // Stars are compared but not spent: with 6 of them, urgent boxes that need 3 and 6 can
        // both be opened.
        if ((isUrgent ? log.UrgentStars : log.Stars) < needed)
        {
            throw new Refusal(Status.BOUNTY_OPEN_BOX_NEED_MORE_STAR);
        }
        // Urgent boxes are remembered one by one, the daily one by a single flag. LogOf clears
        // both on a new day.
        if (isUrgent ? log.GotUrgentBoxes.Contains(ask.boxTypeId) : log.HasGotBox)
        {
            throw new Refusal(Status.BOUNTY_HAS_GOT_STAR_BOX);
        }

        if (isUrgent)
        {
            log.GotUrgentBoxes.Add(ask.boxTypeId);
        }
        else
        {
            log.HasGotBox = true;
        }
        var answer = new BountyGetStarBoxRes { taskType = ask.taskType };
        // The score decides which of the box's contents the player gets. A bracket beyond the last
        // of them gives an answer without items.
        int bracket = BountyRules.BracketOf(ScoreOf(player.Role), name => server.Content.Row<XuanShangJiFenDuan>(name)!);
        if (bracket < contents.Length)
        {
            var (items, counts) = contents[bracket];
            answer.items.AddRange(player.Give(items.Zip(counts)).Select(static item => new BountyGetStarBoxRes.DropItemInfo { cfgId = item.cfgId, count = (int)item.count }));
        }
        // Sent after the mark is set, so the client sees the box as taken.
        player.Tell(DescribeStars(player.Role));
        return answer;
    }
}
