/*
 * Keeps the server's count of rounds left for each kind of task and queues the extra rewards that
 * fall due. PushOtherData updates the counters, queues rewards and drops the current tasks of
 * used-up kinds; ExtraRewardPush brings the records of what was claimed. Both end with the same
 * event, so that listeners look again. SendGetExtraReward asks for a reward, and
 * OnGetExtraRewardRes turns the answer into a result of 1, 0 or -1.
 */
using GameData;
using Package;
using static Package.Task.TaskType;

namespace Game;

/// <summary>How often kinds of task can still be done today, and what is given for many of them.</summary>
public partial class MainTaskManager
{
    /// <summary>
    /// By kind of task. SetCounters makes an entry when a kind is first told of; ExtraRewardPush
    /// replaces entries whole with the server's.
    /// </summary>
    private readonly Dictionary<int, ExtraRewardInfo> mExtraRewardInfos = [];

    /// <summary>Rounds that are left today, by kind.</summary>
    public Dictionary<int, int> TaskTimes { get; } = [];

    /// <summary>A day, with those for VIPs.</summary>
    public int RingMaxTimes { get; private set; }

    /// <summary>Scripts set it.</summary>
    public int Ring2MaxTimes { get; set; }

    /// <summary>
    /// 0 if none are left, but also if the server hasn't told of the kind yet; IsUsedUp tells the
    /// two apart.
    /// </summary>
    public int RingTaskTimes => TaskTimes.GetValueOrDefault((int)RingTask);

    public int RingTask2Times => TaskTimes.GetValueOrDefault((int)RingTask2);

    public int GuildTaskTimes => TaskTimes.GetValueOrDefault((int)GuildTask);

    public int ZeroTaskTimes => TaskTimes.GetValueOrDefault((int)ZeroCity);

    public List<EWaiRenWuJiangLi> ExtraRewardDatas { get; private set; } = [];

    /// <summary>Due and not yet claimed.</summary>
    public Queue<EWaiRenWuJiangLi> ExtraRewardQueue { get; } = new();

    public Package.Task.TaskType LastGetExtraRewardTaskType { get; private set; }

    /// <param name="time">the number of rounds that it is for</param>
    public void SendGetExtraReward(int type, int time, bool isUseDiamond)
    {
        // The kind is remembered before sending, as the handler of the answer names it in its log
        // from here. It holds the latest request only.
        Log.Info($"请求领取[{(Package.Task.TaskType)type}]任务额外奖励");
        (LastGetExtraRewardTaskType, IsUseDiamond) = ((Package.Task.TaskType)type, isUseDiamond);
        VitalSend(new GetExtraRewardReq { taskType = type, timePoint = time, useDiamond = isUseDiamond });
    }

    private void AddCounterListeners()
    {
        Answer<PushOtherData>(OnPushOtherData);
        Answer<ExtraRewardPush>(OnExtraRewardPush);
        // Listened to together with its state, because refusals have to be passed on as well.
        NetworkManager.AddListenEvent<GetExtraRewardRes>(OnGetExtraRewardRes, ServerType.Data);
        AddZeroCityListeners();
    }

    private void ReleaseCounters()
    {
        TaskTimes.Clear();
        mExtraRewardInfos.Clear();
        ExtraRewardQueue.Clear();
        RingMaxTimes = 0;
        ReleaseZeroCity();
    }

    private void OnPushOtherData(PushOtherData down)
    {
        foreach (var data in down.otherData)
        {
            // Has to come first: the test below reads the maximum and the record that this call
            // sets.
            SetCounters(data);
            // Rounds done are the maximum less those left: with 20 a day and 10 left, a reward for
            // 10 rounds matches. The match is exact, and kinds without a maximum in GetMaxTimes
            // queue nothing here.
            if (GetMaxTimes(data.taskType) is { } most && FindExtraReward(data.taskType) is { } reward && most - data.taskTimes == reward.time
                && mExtraRewardInfos[data.taskType] is var info && (info.gotTimesPoint.Count == 0 || info.gotTimesPoint[0] < info.commitTimes))
            {
                ExtraRewardQueue.Enqueue(reward);
            }
        }
        // Comes after the loop and before the events, so that listeners find the used-up tasks
        // already gone.
        EndUsedUpLines();
        TellTasksChanged();
        EventDispatcher.Broadcast(EventNames.PushOtherData);
    }

    private void SetCounters(OtherData data)
    {
        switch ((Package.Task.TaskType)data.taskType)
        {
            case ZeroCity:
                (ZeroTaskFreeTimes, ZeroTaskRefreshTime) = (data.freeRefreshTimes, data.nextFreshTime);
                break;
            case RingTask:
                // The VIP rounds are added to the constant each time, not to the last sum, so
                // repeated pushes don't pile up.
                RingMaxTimes = ConstRingMaxTimes + data.lastVipAddTimes;
                break;
        }
        TaskTimes[data.taskType] = data.taskTimes;
        if (!mExtraRewardInfos.TryGetValue(data.taskType, out var info))
        {
            mExtraRewardInfos.Add(data.taskType, info = new ExtraRewardInfo { taskType = data.taskType });
        }
        info.commitTimes = data.taskTimes;
    }

    private int? GetMaxTimes(int type) => (Package.Task.TaskType)type switch
    {
        RingTask => RingMaxTimes,
        ZeroCity => ZeroMaxTimes,
        _ => null,
    };

    private EWaiRenWuJiangLi? FindExtraReward(int type) => ExtraRewardDatas.Find(row => row.taskType == type);

    /// <summary>Their tasks stay in the list until tomorrow.</summary>
    private void EndUsedUpLines()
    {
        // The id must be above 0 so that this happens once. Later pushes with 0 left would
        // otherwise clear CurTaskId again, when it may already stand for another task.
        if (IsUsedUp(GuildTask) && GuildTaskId > 0)
        {
            GuildTaskId = CurTaskId = 0;
        }
        if (IsUsedUp(RingTask) && RingTaskId > 0)
        {
            RingTaskId = CurTaskId = 0;
        }
        if (IsUsedUp(RingTask2) && RingTask2Id > 0)
        {
            RingTask2Id = CurTaskId = 0;
        }
    }

    /// <summary>Not one of which nothing has been told yet: its errand goes on.</summary>
    private bool IsUsedUp(Package.Task.TaskType kind) => TaskTimes.TryGetValue((int)kind, out var left) && left < 1;

    private void OnExtraRewardPush(ExtraRewardPush down)
    {
        foreach (var info in down.record)
        {
            // Replaced before the test, which goes by the claims in the new record.
            mExtraRewardInfos[info.taskType] = info;
            // Queues if the reward's round number isn't among those claimed. A kind that
            // PushOtherData hasn't told of yet is passed over.
            if (FindExtraReward(info.taskType) is { } reward && TaskTimes.ContainsKey(info.taskType) && !info.gotTimesPoint.Contains(reward.time))
            {
                ExtraRewardQueue.Enqueue(reward);
            }
        }
        EventDispatcher.Broadcast(EventNames.PushOtherData);
    }

    /// <summary>Tells 1 with the items, 0 when there is nothing to give any more, and -1 when it should be asked for again.</summary>
    private void OnGetExtraRewardRes(short state, GetExtraRewardRes? down)
    {
        // Both codes mean that asking again is of no use, so they count as an ordinary end and not
        // as an error.
        if (state is Status.TASK_HAS_GOT_PRIZE or Status.TASK_TIMES_NOT_ENOUGH)
        {
            Tell(0, null);
        }
        else if (state != Status.SUCCESS)
        {
            Log.Error($"状态错误：错误码为: {state} {Status.GetStatusDesc(state)}");
            Tell(-1, null);
        }
        else if (down != null)
        {
            // A success without a body falls through all branches, and nothing is broadcast.
            Log.Info($"返回领取[{LastGetExtraRewardTaskType}]任务额外奖励");
            Tell(1, down.item);
        }

        static void Tell(int result, List<ItemBriefInfo>? items) => EventDispatcher.Broadcast(EventNames.GetExtraRewardRes, result, items);
    }
}
