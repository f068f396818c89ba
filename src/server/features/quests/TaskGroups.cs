using static Package.Task.TaskStatus;
using static Package.Task.TaskType;

namespace Practice;

/// <summary>
/// Small tasks in groups. Some groups are offered; the player takes those that he likes, and exchanges the others. A group's
/// quests come one after another, and its prize behind the last.
/// </summary>
public sealed class TaskGroups(PracticeServer server) : IFeature
{
    private const int Offers = 4;

    private QuestRounds Rounds => server.Feature<QuestRounds>();

    private Quests Quests => server.Feature<Quests>();

    public void Register(Answers on)
    {
        on.Entered += Begin;
        on.NewDay += (player, _) =>
        {
            Offer(player, static group => group.State is TaskCanAccept or TaskFinished);
            Tell(player);
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind is DeedKind.LevelReached or DeedKind.MainTaskDone)
            {
                Begin(player);
            }
            else if (deed.Kind == DeedKind.SideTaskDone && Log(player).Groups.Find(group => group.Quest == deed.Id) is { State: TaskReceived } group)
            {
                GoOn(player, group);
            }
        };
        on.Request<TaskGroupAcceptReq, TaskGroupAcceptRes>(Accept);
        on.Request<AbandonTaskReq, AbandonTaskRes>(Abandon);
        on.Request<GetZeroCityPrizeReq, GetZeroCityPrizeRes>(Pay);
        on.Request<ZeroCityRefreshReq, ZeroCityRefreshRes>(Exchange);
    }

    /// <summary>Its group hasn't been taken.</summary>
    internal static bool IsOffered(QuestState quest) => quest.Params is [_, _, _, _, (int)TaskCanAccept, ..];

    private static GroupLog Log(Player player) => player.Role.Own<GroupLog>();

    private static QuestGroup Find(Player player, int slot, Package.Task.TaskStatus state) =>
        Log(player).Groups.Find(group => group.Slot == slot && group.State == state) ?? throw new Refusal(Status.TASK_NOT_EXISTED);

    /// <summary>A group that can be taken counts as untouched for clients: one that was given up consists of what is left of it.</summary>
    private static List<int> Belongings(QuestGroup group)
    {
        int past = group.State == TaskCanAccept ? group.Done : 0;
        return [group.Slot, group.Library, group.Kind, group.Quests.Count - past, (int)group.State, group.Done - past];
    }

    /// <summary>What is done of a group that was given up would be paid again with the next one.</summary>
    private static bool IsExchangeable(QuestGroup group) => group is { State: TaskFinished } or { State: TaskCanAccept, Done: 0 };

    /// <summary>Also the city where they are to be done.</summary>
    private bool IsOpen(Role role) => server.IsOpen(role, SystemID.ZeroTask)
        && server.Content.Row<NPC>(Rounds.Setting("receiveNpc")) is { } giver && server.Feature<Towns>().IsOpen(role, giver.scene);

    private void Begin(Player player)
    {
        if (IsOpen(player.Role) && Log(player).Groups.Count == 0)
        {
            Offer(player, IsExchangeable);
            Tell(player);
        }
    }

    private void Tell(Player player)
    {
        if (Counter(player) is { } counter)
        {
            QuestRounds.Tell(player, counter);
        }
    }

    /// <summary>Free exchanges gather while nobody uses them. Null until the board opens.</summary>
    internal OtherData? Counter(Player player)
    {
        if (!IsOpen(player.Role))
        {
            return null;
        }

        var log = Log(player);
        int most = Rounds.Setting("freeRefresh");
        log.Free ??= most;
        log.NextFree = server.Time.EndOf(log.NextFree, Rounds.Setting("countDown"));
        while (log.Free < most && log.NextFree <= server.Time.Second)
        {
            log.Free++;
            log.NextFree += Rounds.Setting("countDown");
        }
        bool isWaiting = log.Free < most;
        if (isWaiting)
        {
            player.At(log.NextFree, () => Tell(player));
        }
        return new OtherData
        {
            taskType = (int)ZeroCity,
            taskTimes = Rounds.Left(player, ZeroCity),
            freeRefreshTimes = log.Free.Value,
            nextFreshTime = isWaiting ? log.NextFree : -1,
        };
    }

    /// <summary>New groups in the place of old ones.</summary>
    private void Offer(Player player, Func<QuestGroup, bool> isOld)
    {
        if (!IsOpen(player.Role))
        {
            return;
        }

        var groups = Log(player).Groups;
        var old = groups.Where(isOld).ToDictionary(static group => group.Slot, static group => group.Quest);
        foreach (int quest in old.Values)
        {
            Quests.Drop(player.Role, quest);
        }
        groups.RemoveAll(group => old.ContainsKey(group.Slot));
        var libraries = new Queue<int>(server.Content.All<LingChengRenWuKuPeiZhi>().Select(static row => row.taskBranch)
            .Where(library => !groups.Exists(group => group.Library == library)).OrderBy(_ => server.Random.Next()));
        for (int slot = 1; slot <= Offers; slot++)
        {
            if (!groups.Exists(group => group.Slot == slot) && libraries.TryDequeue(out int library))
            {
                groups.Add(Make(slot, library, old.GetValueOrDefault(slot)));
                Show(player, groups[^1]);
            }
        }
    }

    /// <param name="old">doesn't come first again: clients take the same quest at the same place for the same word said twice</param>
    private QuestGroup Make(int slot, int library, int old)
    {
        var kinds = server.Content.All<LingChengRenWuZuPeiZhi>().Where(row => row.taskLibrary.Contains(library)).ToList();
        var counts = server.Content.Row<LingChengRenWuKuPeiZhi>(library)!.taskNum;
        var quests = server.Content.All<RenWuPeiZhi>().Where(row => row.taskType == (int)ZeroCity && row.taskBranch == library)
            .Select(static row => row.id).OrderBy(quest => quest == old).ThenBy(_ => server.Random.Next());
        return new QuestGroup
        {
            Slot = slot,
            Library = library,
            Kind = server.Random.Draw(kinds, static row => row.weight).groupId,
            Quests = [.. quests.Take(server.Random.Draw(counts, static pair => pair.value).key)],
        };
    }

    private void Show(Player player, QuestGroup group) => Quests.Open(player, group.Quest, Belongings(group));

    private TaskGroupAcceptRes Accept(Player player, TaskGroupAcceptReq ask)
    {
        var group = Find(player, ask.num, TaskCanAccept);
        if (Log(player).Groups.Count(static group => group.State is TaskReceived or WaitingToClaimPrize) >= Rounds.Left(player, ZeroCity))
        {
            throw new Refusal(Status.TASK_TIMES_NOT_ENOUGH);
        }

        group.State = TaskReceived;
        Show(player, group);
        return new TaskGroupAcceptRes { num = ask.num };
    }

    private AbandonTaskRes Abandon(Player player, AbandonTaskReq ask)
    {
        var group = Find(player, ask.number, TaskReceived);
        Quests.Drop(player.Role, group.Quest);
        group.State = TaskCanAccept; // what is done has been paid, so it stays done
        Show(player, group);
        return new AbandonTaskRes();
    }

    private void GoOn(Player player, QuestGroup group)
    {
        int last = group.Quest;
        group.Done++;
        if (group.Done < group.Quests.Count)
        {
            Show(player, group);
            return;
        }

        group.State = WaitingToClaimPrize;
        Quests.Keep(player, last, Belongings(group));
    }

    private GetZeroCityPrizeRes Pay(Player player, GetZeroCityPrizeReq ask)
    {
        var group = Find(player, ask.num, WaitingToClaimPrize);
        group.State = TaskFinished;
        if (server.Content.Row<LingChengRenWuZuPeiZhi>(group.Kind) is { } kind)
        {
            player.Give(kind.reward.Select(static pair => (pair.key, (long)pair.value)));
            kind.rewardId.ForEach(rule => player.GiveDrop(rule));
        }
        Rounds.Count(player, ZeroCity);
        Quests.Keep(player, group.Quest, Belongings(group));
        Tell(player);
        player.Did(DeedKind.SystemUsed, SystemID.ZeroTask);
        return new GetZeroCityPrizeRes();
    }

    private ZeroCityRefreshRes Exchange(Player player, ZeroCityRefreshReq ask)
    {
        var log = Log(player);
        if (Rounds.Left(player, ZeroCity) == 0 || (ask.free && log.Free is not > 0))
        {
            throw new Refusal(Status.TASK_TIMES_NOT_ENOUGH);
        }
        if (!log.Groups.Exists(IsExchangeable))
        {
            throw new Refusal(Status.TASK_NOT_FINISHED);
        }

        if (!ask.free)
        {
            player.Pay(Rounds.Setting("refreshCard"), 1);
        }
        else if (log.Free-- == Rounds.Setting("freeRefresh"))
        {
            log.NextFree = server.Time.Second + Rounds.Setting("countDown");
        }
        Offer(player, IsExchangeable);
        Tell(player);
        return new ZeroCityRefreshRes();
    }
}

/// <summary>The groups of a role, and its free exchanges.</summary>
public sealed class GroupLog
{
    public List<QuestGroup> Groups { get; set; } = [];

    /// <summary>Null until the first groups are offered.</summary>
    public int? Free { get; set; }

    /// <summary>The second in which one more comes.</summary>
    public int NextFree { get; set; }
}

public sealed class QuestGroup
{
    /// <summary>Its place on the board, from 1.</summary>
    public int Slot { get; set; }

    /// <summary>Where its quests come from.</summary>
    public int Library { get; set; }

    /// <summary>How much it brings.</summary>
    public int Kind { get; set; }

    public List<int> Quests { get; set; } = [];

    public int Done { get; set; }

    public Package.Task.TaskStatus State { get; set; } = TaskCanAccept;

    /// <summary>The one that is due, or the last.</summary>
    internal int Quest => Quests[Math.Min(Done, Quests.Count - 1)];
}
