using Package;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>The tasks of the board come in groups that are taken, exchanged, given up and rewarded as one.</summary>
public partial class MainTaskManager
{
    private const int TakenText = 310043;
    private const int AbandonedText = 310044;

    private readonly int[] mZeroTaskId = new int[5];
    private readonly SelfReleasingLock mZeroTaskRefreshLock = new(1000);

    /// <summary>The task of each group; 0 for none.</summary>
    public IReadOnlyList<int> ZeroTaskId => mZeroTaskId;

    public int ZeroTaskFreeTimes { get; private set; }

    public int ZeroTaskRefreshTime { get; private set; }

    /// <summary>Whoever has shown the reward sets it back to 0.</summary>
    public int LastGetRewardZeroTaskGroupId { get; set; }

    public bool ZeroTaskRefreshLock
    {
        get => mZeroTaskRefreshLock.IsSet;
        set => mZeroTaskRefreshLock.IsSet = value;
    }

    public void SendTaskGroupAcceptReq(int number)
    {
        Log.Info($"<请求接取零城任务组[{number}]>");
        VitalSend(new TaskGroupAcceptReq { num = number });
    }

    public void SendGetZeroCityPrizeReq(int number)
    {
        Log.Info($"<请求领取零城任务组[{number}]奖励>");
        LastGetRewardZeroTaskGroupId = number;
        VitalSend(new GetZeroCityPrizeReq { num = number });
    }

    public void SendZeroCityRefreshReq()
    {
        Log.Info("<请求刷新零城任务>");
        ZeroTaskRefreshLock = true;
        VitalSend(new ZeroCityRefreshReq { free = ZeroTaskFreeTimes > 0 });
    }

    public void SendAbandonTaskReq(int num)
    {
        Log.Info("<请求放弃零城任务>");
        VitalSend(new AbandonTaskReq { number = num });
    }

    /// <summary>A group that is done is rewarded at once.</summary>
    public void CheckZeroTaskGroupReward(BaseTask? task)
    {
        if (task?.Task is { taskType: Package.Task.TaskType.ZeroCity, extParams: [var group, _, _, _, (int)WaitingToClaimPrize, ..] })
        {
            SendGetZeroCityPrizeReq(group);
        }
    }

    private static void AddZeroCityListeners()
    {
        Answer<TaskGroupAcceptRes>(static _ => Toast.Show(TakenText));
        Answer<AbandonTaskRes>(static _ => Toast.Show(AbandonedText));
        Answer<GetZeroCityPrizeRes>(static _ => EventDispatcher.Broadcast(EventNames.GetZeroTaskRewardRes));
        Answer<ZeroCityRefreshRes>(static _ => EventDispatcher.Broadcast(EventNames.RefreshZeroTaskRes));
    }

    private void ReleaseZeroCity()
    {
        Array.Clear(mZeroTaskId);
        ZeroTaskFreeTimes = ZeroTaskRefreshTime = LastGetRewardZeroTaskGroupId = 0;
        ZeroTaskRefreshLock = false;
    }

    /// <summary>Its group has been offered, not taken.</summary>
    private static bool IsGroupToBeTaken(Package.Task record) =>
        record is { taskType: Package.Task.TaskType.ZeroCity, extParams: [_, _, _, _, (int)TaskCanAccept, 0, ..] };

    /// <summary>A task can move to another group. What no group has any more ends.</summary>
    private void SetZeroTaskId(Package.Task record)
    {
        if (record.taskType != Package.Task.TaskType.ZeroCity || record.extParams is not [var slot, ..] || slot < 0 || slot >= mZeroTaskId.Length)
        {
            return;
        }
        var old = mZeroTaskId[slot];
        if (old == record.taskId)
        {
            return;
        }
        if (Array.IndexOf(mZeroTaskId, record.taskId) is >= 0 and var before)
        {
            mZeroTaskId[before] = 0;
        }
        mZeroTaskId[slot] = record.taskId;
        if (old > 0)
        {
            NextDeleteTask(old);
        }
    }
}
