using Game;
using GameData;
using Package;
using static Package.Task.TaskStatus;
using static Package.Task.TaskType;

namespace Practice;

/// <summary>
/// Opens quests one after another, and pays for them. Talks, gathering and escorts the client reports; fights and what is
/// done in other features the server sees for itself.
/// </summary>
public sealed class Quests : IFeature
{
    private const string DoublePrice = "routinePrice";

    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Entered += player => player.Send(Begin(player.Role));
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

    /// <summary>The main quest comes last: each becomes the current one.</summary>
    private LoginPushTaskInfo Begin(Role role)
    {
        var log = role.Own<QuestLog>();
        if (!log.Open.ContainsKey(log.Main) && FindMain(log.Main) is { } row)
        {
            log.Main = row.id;
            log.Open[row.id] = new QuestState { Status = FirstStatus(role, row) };
        }
        var list = new LoginPushTaskInfo();
        list.taskInfo.AddRange(log.Open.OrderBy(quest => quest.Key == log.Main).Select(quest => Tell(quest.Key, quest.Value)));
        list.lastTaskId.AddRange(log.Last.Select(last => new LastTaskId { taskType = (int)last.Key, taskId = last.Value }));
        return list;
    }

    /// <summary>The first of the story, or the one that has taken the place of a quest that is no longer told.</summary>
    private RenWuPeiZhi? FindMain(int reached) => server.Content.All<RenWuPeiZhi>().FirstOrDefault(row => row.taskType == (int)MainTask && row.id >= reached);

    private static Package.Task.TaskStatus FirstStatus(Role role, RenWuPeiZhi row) => role.Level < row.lv ? TaskNotOpen : TaskCanAccept;

    private Package.Task Tell(int quest, QuestState state) => new()
    {
        taskId = quest,
        status = state.Status,
        count = state.Count,
        taskType = (Package.Task.TaskType)(server.Content.Row<RenWuPeiZhi>(quest)?.taskType ?? (int)MainTask),
        ratio = 1,
    };

    private void Open(Player player, int quest)
    {
        var row = server.Content.Row<RenWuPeiZhi>(quest);
        var state = new QuestState { Status = row == null ? TaskCanAccept : FirstStatus(player.Role, row) };
        player.Role.Own<QuestLog>().Open[quest] = state;
        player.Tell(Tell(quest, state));
    }

    private void Move(Player player, int quest, Package.Task.TaskStatus to)
    {
        var state = player.Role.Own<QuestLog>().Open[quest];
        state.Status = to;
        player.Tell(Tell(quest, state));
    }

    private (RenWuPeiZhi Row, QuestState State) Find(Player player, int quest) =>
        player.Role.Own<QuestLog>().Open.GetValueOrDefault(quest) is { } state && server.Content.Row<RenWuPeiZhi>(quest) is { } row
            ? (row, state)
            : throw new Refusal(Status.TASK_NOT_EXISTED);

    private void Accept(Player player, int quest)
    {
        var (row, state) = Find(player, quest);
        if (state.Status != TaskCanAccept)
        {
            throw new Refusal(state.Status == TaskNotOpen ? Status.TASK_NOT_CAN_ACCEPT : Status.TASK_EXISTED);
        }

        Move(player, quest, TaskReceived);
        if (QuestWork.IsDone(server, player.Role, row))
        {
            Move(player, quest, WaitingToClaimPrize);
        }
    }

    /// <summary>Has no answer but the quest itself.</summary>
    private void Finish(Player player, int quest)
    {
        if (player.Role.Own<QuestLog>().Open.GetValueOrDefault(quest) is { Status: TaskReceived }
            && server.Content.Row<RenWuPeiZhi>(quest) is { } row && QuestWork.IsReported(row))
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

        bool isDouble = ask.useDiamond && row.doubleReward == 1;
        if (isDouble)
        {
            player.Pay(Currency.Diamond, int.Parse(server.Content.Row<PaoHuanRenWuPeiZhi>(DoublePrice)!.value));
        }

        player.Give(row.reward.Select(reward => (reward.key, reward.value * (isDouble ? 2 : 1))));
        row.rewardId.ForEach(rule => player.GiveDrop(rule));
        GoOn(player, row, state);
    }

    private void GoOn(Player player, RenWuPeiZhi done, QuestState state)
    {
        var log = player.Role.Own<QuestLog>();
        bool isMain = done.taskType == (int)MainTask;
        state.Status = TaskFinished;
        log.Last[(Package.Task.TaskType)done.taskType] = done.id;
        if (done.nextTask > 0 || !isMain)
        {
            log.Open.Remove(done.id);
        }

        foreach (var beside in server.Content.All<RenWuPeiZhi>().Where(row => isMain && row.taskType != (int)MainTask && row.frontTask == done.id))
        {
            Open(player, beside.id);
        }

        if (done.nextTask > 0)
        {
            log.Main = isMain ? done.nextTask : log.Main;
            Open(player, done.nextTask);
        }

        if (isMain)
        {
            player.Did(DeedKind.MainTaskDone, done.id);
        }
    }

    private void Count(Player player, Deed deed)
    {
        foreach (var (quest, state) in player.Role.Own<QuestLog>().Open.ToList())
        {
            if (server.Content.Row<RenWuPeiZhi>(quest) is not { } row)
            {
                continue;
            }

            if (state.Status == TaskNotOpen && deed.Kind == DeedKind.LevelReached && player.Role.Level >= row.lv)
            {
                Move(player, quest, TaskCanAccept);
            }
            else if (state.Status == TaskReceived && QuestWork.Advance(server, player.Role, row, state, deed) is { } isDone)
            {
                Move(player, quest, isDone ? WaitingToClaimPrize : TaskReceived);
            }
        }
    }
}
