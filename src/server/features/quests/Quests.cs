using static Package.Task.TaskStatus;
using static Package.Task.TaskType;

namespace Practice;

/// <summary>
/// Opens quests one after another, and pays for them. Talks, gathering and escorts the client reports; fights and what is
/// done in other features the server sees for itself.
/// </summary>
public sealed class Quests(PracticeServer server) : IFeature
{
    // What a reward for diamonds costs, and how often it comes then.
    private const string DoublePrice = "routinePrice";
    private const string DoubleTimes = "routineCoefficient";

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Begin(player));
        on.Did += Count;
        on.Request<AcceptTaskReq, AcceptTaskRes>((player, ask) =>
        {
            Accept(player, ask.taskId);
            return new AcceptTaskRes();
        });
        on.Request<TaskDataNty>((player, ask) => Finish(player, ask.taskId));
        on.Request<CommitTaskReq, CommitTaskRes>((player, ask) =>
        {
            Commit(player, ask);
            return new CommitTaskRes();
        });
    }

    /// <summary>The story has come past this quest.</summary>
    public static bool HasPassed(Role role, int quest) => quest < role.Own<QuestLog>().Main;

    /// <summary>Of the story or beside it.</summary>
    public static bool IsDone(Role role, int quest) => IsDone(role.Own<QuestLog>(), quest);

    /// <summary>On to another quest of the story, whatever there was to do before it.</summary>
    public void Advance(Player player, int quest)
    {
        var log = player.Role.Own<QuestLog>();
        int done = log.Main;
        log.Open.Remove(done);
        log.Main = quest;
        Open(player, quest);
        player.Did(DeedKind.MainTaskDone, done);
    }

    /// <summary>
    /// Gives a quest, also one that was done before. What follows another quest opens by itself: this is for features with quests
    /// of their own, which hear of the end by `SideTaskDone`. Of most kinds a role has one at a time, and the new one takes its place.
    /// </summary>
    /// <param name="belongings">what the client is told of it besides, which stays as it is until it is opened again</param>
    public void Open(Player player, int quest, params List<int> belongings)
    {
        var open = player.Role.Own<QuestLog>().Open;
        if (Row(quest) is { } row && KindOf(row) is not (MainTask or BranchTask or ZeroCity or AdvancedTask))
        {
            open.Keys.Where(other => Row(other)?.taskType == row.taskType).ToList().ForEach(other => open.Remove(other));
        }

        Put(player, quest, FirstStatus(player.Role, Row(quest)), belongings);
    }

    /// <summary>The same for one that is taken already. The role doesn't set out for it until the player says so.</summary>
    public void Hand(Player player, int quest) => Put(player, quest, TaskReceived, []);

    /// <summary>What is over stays in the player's list, and says what it belonged to.</summary>
    public void Keep(Player player, int quest, params List<int> belongings) => Put(player, quest, TaskFinished, belongings);

    /// <summary>Takes back what was given.</summary>
    public static void Drop(Role role, int quest) => role.Own<QuestLog>().Open.Remove(quest);

    /// <summary>The main quest comes last: each becomes the current one.</summary>
    private LoginPushTaskInfo Begin(Player player)
    {
        var log = player.Role.Own<QuestLog>();
        GoOnWithStory(log);
        GoOnBeside(log);
        foreach (var (quest, state) in log.Open.Where(quest => quest.Value.Status == TaskNotOpen))
        {
            state.Status = FirstStatus(player.Role, Row(quest)); // levels come also to those who are away
        }
        foreach (var (quest, state) in log.Open.Where(quest => quest.Value.Status == TaskCanAccept))
        {
            if (Row(quest) is { quickReceive: 1 } row && KindOf(row) == BranchTask)
            {
                state.Status = StatusOfTaken(player, row, state); // the client would take one, and the role would leave for it
            }
        }
        foreach (var (quest, state) in log.Open.Where(quest => quest.Value.Status == TaskReceived))
        {
            if (Row(quest) is { } row && !QuestWork.ComesAgain(row))
            {
                state.Status = StatusOfTaken(player, row, state); // older worlds may have taken no notice that it was done before
            }
        }

        return new LoginPushTaskInfo
        {
            taskInfo = { log.Open.OrderBy(quest => quest.Key == log.Main).Select(quest => Tell(quest.Key, quest.Value)) },
            lastTaskId = { log.Last.Select(last => new LastTaskId { taskType = (int)last.Key, taskId = last.Value }) },
            guildTaskFlag = !log.Last.ContainsKey(GuildTask),
        };
    }

    /// <summary>With its first quest, with a chapter that has been added, or with what stands in the place of a quest that is no longer told.</summary>
    private void GoOnWithStory(QuestLog log)
    {
        int reached = IsDone(log, log.Main) && Row(log.Main) is { nextTask: > 0 and var next } ? next : log.Main;
        var row = server.Content.All<RenWuPeiZhi>().FirstOrDefault(row => KindOf(row) == MainTask && row.id >= reached);
        if (row != null && !log.Open.ContainsKey(row.id))
        {
            log.Open.Remove(log.Main);
            log.Open[row.id] = new QuestState();
            log.Main = row.id;
        }
    }

    private void GoOnBeside(QuestLog log)
    {
        bool isOlder = log.Done.Count == 0 && log.Last.Keys.Any(kind => kind != MainTask); // logs once kept the last of each kind only
        foreach (var row in server.Content.All<RenWuPeiZhi>().Where(row => IsNewBeside(log, row) && IsDone(log, row.frontTask)))
        {
            if (isOlder)
            {
                log.Done.Add(row.id);
            }
            else
            {
                log.Open[row.id] = new QuestState();
            }
        }
    }

    private static bool IsDone(QuestLog log, int quest) =>
        quest < log.Main || log.Done.Contains(quest) || log.Open.GetValueOrDefault(quest)?.Status == TaskFinished;

    /// <summary>It comes once, after another one, and has not come yet.</summary>
    private static bool IsNewBeside(QuestLog log, RenWuPeiZhi row) =>
        row.frontTask > 0 && KindOf(row) != MainTask && !QuestWork.ComesAgain(row) && !log.Done.Contains(row.id) && !log.Open.ContainsKey(row.id);

    private RenWuPeiZhi? Row(int quest) => server.Content.Row<RenWuPeiZhi>(quest);

    private static Package.Task.TaskType KindOf(RenWuPeiZhi? row) => (Package.Task.TaskType)(row?.taskType ?? (int)MainTask);

    private static Package.Task.TaskStatus FirstStatus(Role role, RenWuPeiZhi? row) => role.Level < row?.lv ? TaskNotOpen : TaskCanAccept;

    private static Package.Task.TaskStatus StatusOfTaken(Player player, RenWuPeiZhi row, QuestState state) =>
        QuestWork.IsDone(player, row, state) ? WaitingToClaimPrize : TaskReceived;

    private Package.Task Tell(int quest, QuestState state)
    {
        var task = new Package.Task { taskId = quest, status = state.Status, count = state.Count, taskType = KindOf(Row(quest)), ratio = 1 };
        task.extParams.AddRange(state.Params);
        return task;
    }

    private void Put(Player player, int quest, Package.Task.TaskStatus status, List<int> belongings)
    {
        var state = player.Role.Own<QuestLog>().Open[quest] = new QuestState { Status = status, Params = belongings };
        player.Tell(Tell(quest, state));
    }

    private void Move(Player player, int quest, Package.Task.TaskStatus to)
    {
        var state = player.Role.Own<QuestLog>().Open[quest];
        state.Status = to;
        player.Tell(Tell(quest, state));
    }

    private (RenWuPeiZhi Row, QuestState State) Find(Player player, int quest) =>
        player.Role.Own<QuestLog>().Open.GetValueOrDefault(quest) is { } state && Row(quest) is { } row
            ? (row, state)
            : throw new Refusal(Status.TASK_NOT_EXISTED);

    private void Accept(Player player, int quest)
    {
        var (row, state) = Find(player, quest);
        if (state.Status != TaskCanAccept || TaskGroups.IsOffered(state))
        {
            throw new Refusal(state.Status == TaskNotOpen ? Status.TASK_NOT_CAN_ACCEPT : Status.TASK_EXISTED);
        }

        Move(player, quest, TaskReceived);
        if (StatusOfTaken(player, row, state) is WaitingToClaimPrize and var done)
        {
            Move(player, quest, done);
        }
    }

    /// <summary>Has no answer but the quest itself.</summary>
    private void Finish(Player player, int quest)
    {
        if (player.Role.Own<QuestLog>().Open.GetValueOrDefault(quest) is { Status: TaskReceived }
            && Row(quest) is { } row && QuestWork.IsReported(row))
        {
            Move(player, quest, WaitingToClaimPrize);
        }
    }

    private void Commit(Player player, CommitTaskReq ask)
    {
        var (row, state) = Find(player, ask.taskId);
        if (state.Status != WaitingToClaimPrize)
        {
            throw new Refusal(state.Status == TaskFinished ? Status.TASK_HAS_GOT_PRIZE : Status.TASK_NOT_FINISHED);
        }

        row.reward.ForEach(reward => server.Things.Check(reward.key));
        row.rewardId.ForEach(rule => server.Drops.Check(player.Role, rule));
        int times = 1;
        if (ask.useDiamond && row.doubleReward == 1)
        {
            player.Pay(Currency.Diamond, server.Feature<QuestRounds>().Setting(DoublePrice));
            times = server.Feature<QuestRounds>().Setting(DoubleTimes);
        }

        List<(int Item, long Count)> rewards =
        [
            .. row.reward.Select(static reward => (reward.key, reward.value)),
            .. row.rewardId.SelectMany(rule => server.Drops.Roll(player.Role, rule)),
        ];
        player.Give(rewards.Select(reward => (reward.Item, reward.Count * times)));
        GoOn(player, row, state);
    }

    private void GoOn(Player player, RenWuPeiZhi done, QuestState state)
    {
        var log = player.Role.Own<QuestLog>();
        bool isMain = KindOf(done) == MainTask;
        state.Status = TaskFinished;
        log.Last[KindOf(done)] = done.id;
        if (!isMain)
        {
            log.Done.Add(done.id);
            log.Open.Remove(done.id);
        }
        else if (done.nextTask > 0)
        {
            log.Main = done.nextTask;
            log.Open.Remove(done.id);
        }

        var following = server.Content.All<RenWuPeiZhi>().Where(row => row.frontTask == done.id && IsNewBeside(log, row)).Select(row => row.id);
        foreach (int quest in following.Union(done.nextTask > 0 ? [done.nextTask] : []).ToList())
        {
            Open(player, quest);
        }

        player.Did(isMain ? DeedKind.MainTaskDone : DeedKind.SideTaskDone, done.id);
    }

    /// <summary>What is done while a quest waits to be taken counts, too: what it was to be done with may be used up.</summary>
    private void Count(Player player, Deed deed)
    {
        foreach (var (quest, state) in player.Role.Own<QuestLog>().Open.ToList())
        {
            if (Row(quest) is not { } row)
            {
                continue;
            }

            if (state.Status == TaskNotOpen && deed.Kind == DeedKind.LevelReached && player.Role.Level >= row.lv)
            {
                Move(player, quest, TaskCanAccept);
            }
            else if (state.Status is TaskCanAccept or TaskReceived)
            {
                bool? isDone = QuestWork.Advance(server, player.Role, row, state, deed);
                if (isDone != null && state.Status == TaskReceived)
                {
                    Move(player, quest, isDone.Value ? WaitingToClaimPrize : StatusOfTaken(player, row, state));
                }
            }
        }
    }
}
