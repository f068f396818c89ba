namespace Practice;

/// <summary>
/// The tasks of the day. Each counts how often one feature is used; those that are done bring activity, and activity opens
/// chests. What was missed yesterday can be made up for.
/// </summary>
public sealed class DailyTasks(PracticeServer server) : IFeature
{
    private const int ForGold = 2;

    /// <summary>0 would read as made up for.</summary>
    private const int NothingMissed = -1;

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(All(player.Role));
        on.NewDay += BeginDay;
        on.Did += Count;
        on.Request<ClaimActivityPrizeReq, ClaimActivityPrizeRes>(OpenChest);
        on.Request<GetDailyTaskPrizeReq, GetDailyTaskPrizeRes>(MakeUp);
    }

    private DailyTaskNotice All(Role role) => new()
    {
        totalActivity = role.Own<Activity>().Today,
        dailyTasks = { TasksOf(role).Where(row => CanBeDone(role, row)).Select(row => Describe(role, row)) },
        activityIds = { role.Own<DailyTaskLog>().Chests },
    };

    /// <summary>Some wait for a level of their own, though the way to their feature has long been open.</summary>
    private IEnumerable<MeiRiMuBiao> TasksOf(Role role) => server.Content.All<MeiRiMuBiao>().Where(row => row.openLv <= role.Level);

    /// <summary>Nobody is asked for what has grown as far as it can, unless he has begun with it today.</summary>
    private bool CanBeDone(Role role, MeiRiMuBiao row) => role.Own<DailyTaskLog>().Done.ContainsKey(row.id) || row.sysId switch
    {
        SystemID.EquipStrengthen => !server.Feature<Strengthening>().IsFull(role),
        SystemID.EquipStarUp => !server.Feature<Stars>().IsFull(role),
        SystemID.Wing => !server.Feature<Wings>().IsFull(role) || !server.Feature<WingWashing>().IsFull(role),
        _ => true,
    };

    private DailyTask Describe(Role role, MeiRiMuBiao row)
    {
        var log = role.Own<DailyTaskLog>();
        var task = new DailyTask
        {
            taskId = row.id,
            count = log.Done.GetValueOrDefault(row.id),
            canFindTimes = log.Missed.GetValueOrDefault(row.id, NothingMissed),
        };
        task.dropList.AddRange(server.Content.Row<MZhaoHui>(row.id)?.diamondReward.Select(static rule => (long)rule) ?? []);
        return task;
    }

    private void BeginDay(Player player, DayChange change)
    {
        var (role, log) = (player.Role, player.Role.Own<DailyTaskLog>());
        var yesterday = change.Last == change.Today - 1 ? log.Done : [];
        log.Missed = change.Last == 0 ? [] : TasksOf(role)
            .Where(row => row.Retrieve == 1 && server.IsOpen(role, row.sysId))
            .Select(row => (row.id, Count: row.completeTime - yesterday.GetValueOrDefault(row.id)))
            .Where(static missed => missed.Count > 0)
            .ToDictionary(static missed => missed.id, static missed => missed.Count);
        log.Done = [];
        log.Chests.Clear();
        role.Own<Activity>().Begin(change);
        player.Tell(All(role));
        player.Tell(new DailyTaskResetNty());
    }

    private void Count(Player player, Deed deed)
    {
        switch (deed.Kind)
        {
            case DeedKind.LevelReached:
                player.Tell(All(player.Role)); // it may have new ones
                break;
            case DeedKind.SystemUsed:
                foreach (var row in TasksOf(player.Role).Where(row => row.sysId == deed.Id))
                {
                    Count(player, row, deed.Amount);
                }
                break;
        }
    }

    /// <summary>Clients lose a task that is done more often than it asks for.</summary>
    private void Count(Player player, MeiRiMuBiao row, long times)
    {
        var (role, done) = (player.Role, player.Role.Own<DailyTaskLog>().Done);
        int before = done.GetValueOrDefault(row.id);
        if (before >= row.completeTime)
        {
            return;
        }

        done[row.id] = (int)Math.Min(row.completeTime, before + times);
        if (done[row.id] == row.completeTime)
        {
            role.Own<Activity>().Add(row.vitality);
            player.Did(DeedKind.BecameActive, amount: role.Own<Activity>().Today);
        }

        player.Tell(new DailyTaskNty { dailyTask = Describe(role, row), totalActivity = role.Own<Activity>().Today });
    }

    private ClaimActivityPrizeRes OpenChest(Player player, ClaimActivityPrizeReq ask)
    {
        var opened = player.Role.Own<DailyTaskLog>().Chests;
        if (server.Content.Row<HuoYueDuJiangLi>(ask.activity) is not { } chest || player.Role.Own<Activity>().Today < chest.numericalValue)
        {
            throw new Refusal(Status.NOT_EXIST_AWARD);
        }
        if (!opened.Add(chest.id))
        {
            throw new Refusal(Status.AWARD_IS_RECEIVED);
        }

        chest.reward.ForEach(rule => player.GiveDrop(rule));
        player.Tell(new DailyTaskActivityNty { totalActivity = player.Role.Own<Activity>().Today, activityIds = { opened } });
        return new ClaimActivityPrizeRes();
    }

    private GetDailyTaskPrizeRes MakeUp(Player player, GetDailyTaskPrizeReq ask)
    {
        var missed = player.Role.Own<DailyTaskLog>().Missed;
        if (server.Content.Row<MZhaoHui>(ask.taskId) is not { } price || ask.findTimes < 1 || ask.findTimes > missed.GetValueOrDefault(ask.taskId))
        {
            throw new Refusal(Status.NOT_EXIST_AWARD);
        }

        bool isForGold = ask.opType == ForGold;
        player.Pay(isForGold ? Currency.Gold : Currency.Diamond, (long)ask.findTimes * (isForGold ? price.goldUnivalent : price.diamondUnivalent));
        var rules = isForGold ? price.goldReward : price.diamondReward;
        var reward = Enumerable.Range(0, ask.findTimes).SelectMany(_ => rules).SelectMany(rule => server.Drops.Roll(player.Role, rule)).ToList();
        var found = player.Give(reward);
        missed[ask.taskId] -= ask.findTimes; // last: a new level tells of all tasks, and clients take these times off with the answer
        return new GetDailyTaskPrizeRes { itemList = { found.Select(static item => new ItemInfo1 { itemId = item.cfgId, count = (int)item.count }) } };
    }
}

/// <summary>By the tasks' rows.</summary>
public sealed class DailyTaskLog
{
    /// <summary>How often today.</summary>
    public Dictionary<int, int> Done { get; set; } = [];

    /// <summary>Yesterday's, less what was made up for.</summary>
    public Dictionary<int, int> Missed { get; set; } = [];

    /// <summary>Opened today.</summary>
    public HashSet<int> Chests { get; set; } = [];
}

/// <summary>How active a role is. Guilds, rankings and events go by it.</summary>
public sealed class Activity
{
    public int Today { get; set; }
    public int Week { get; set; }
    public long Total { get; set; }

    internal void Add(int points)
    {
        Today += points;
        Week += points;
        Total += points;
    }

    internal void Begin(DayChange change)
    {
        Today = 0;
        Week = change.IsNewWeek ? 0 : Week;
    }
}
