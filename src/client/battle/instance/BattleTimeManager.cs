using Package;

namespace Game;

/// <summary>
/// The clock of the running instance, in whole seconds. Where the server makes those who fight, it also says when the fight
/// begins and ends; else the mode does.
/// </summary>
public class BattleTimeManager : BaseSubSystemManager
{
    private readonly List<Action<int>> currentTimeUIAction = [];
    private int usedTime;
    private int uiTime;
    private bool uiTimeDirty;
    private bool isStopped;

    public static BattleTimeManager Instance { get; } = new();

    /// <summary>A fight is entered or runs.</summary>
    public bool IsEnable { get; private set; }

    /// <summary>It is known when it begins and ends, on the server's clock.</summary>
    public bool HasGotTime { get; private set; }

    public DateTime StartTime { get; private set; }

    public DateTime EndTime { get; private set; }

    /// <summary>From the beginning to the end; 0 where the end has passed already or there is none.</summary>
    public int InstanceTime { get; private set; }

    /// <summary>Ends with the fight.</summary>
    public int UsedTime
    {
        get => usedTime;
        private set
        {
            usedTime = value;
            EventDispatcher.Broadcast(EventNames.BattleDialogInstanceEscapeTime, (float)value);
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceOfTime, value);
        }
    }

    /// <summary>Goes on after the end.</summary>
    public int TotalUsedTime { get; private set; }

    public int LeftTime { get; private set; }

    public int LeftTimePercentage => InstanceTime == 0 ? 0 : LeftTime * 100 / InstanceTime;

    /// <summary>Whether the player sees the seconds that are left or those that have passed.</summary>
    public bool IsUITimeCountDown { get; set; }

    private int UITime
    {
        set
        {
            uiTimeDirty |= IsEnable && value != uiTime;
            uiTime = value;
        }
    }

    public override void Release()
    {
    }

    /// <summary>For a new fight.</summary>
    public void WaitForSetTime()
    {
        IsEnable = true;
        SetToZero();
    }

    public void ResetTimeToZero()
    {
        IsEnable = false;
        SetToZero();
    }

    /// <summary>The fight is decided before its time is up.</summary>
    public void Stop() => isStopped = true;

    public void ServerSetBattleTime(BattleTimeInfo info)
    {
        var clock = TimeManager.Instance;
        clock.ForceSyncTime(info.serverTick);
        SetTime(clock.CalculateLocalServerTimeBySecond(info.battleBeginTick), clock.CalculateLocalServerTimeBySecond(info.battleEndTick));
    }

    /// <summary>For modes that end at a time of the day.</summary>
    /// <param name="instanceAppointedEndTime">a second of the server</param>
    public void ServerSetBattleTime(int instanceAppointedEndTime)
    {
        var clock = TimeManager.Instance;
        SetTime(clock.CalculateLocalServerTimeBySecond(clock.PreciseServerSecond), clock.CalculateLocalServerTimeBySecond(instanceAppointedEndTime));
    }

    /// <summary>It begins now.</summary>
    public void ClientSetBattleTime(int instanceTime)
    {
        var now = TimeManager.Instance.PreciseServerTime;
        SetTime(now, now.AddSeconds(instanceTime));
    }

    /// <summary>Hears of every new second that the player is to see, and of the present one at once.</summary>
    public void AddCurrentTimeUIAction(Action<int> action)
    {
        if (!currentTimeUIAction.Contains(action))
        {
            currentTimeUIAction.Add(action);
        }
        action(uiTime);
    }

    public void RemoveCurrentTimeUIAction(Action<int> action) => currentTimeUIAction.Remove(action);

    protected override void AddListener()
    {
        Answer<BattleTimeInfoRes>(down => ServerSetBattleTime(down.timeInfo));
        Answer<BattleTimeInfoNty>(down => ServerSetBattleTime(down.timeInfo));
        Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondsPast);
    }

    private void SetToZero()
    {
        HasGotTime = isStopped = false;
        InstanceTime = TotalUsedTime = LeftTime = 0;
        UsedTime = UITime = 0;
    }

    private void SetTime(DateTime start, DateTime end)
    {
        HasGotTime = true;
        (StartTime, EndTime) = (start, end);
        InstanceTime = Math.Max((int)(end - start).TotalSeconds, 0);
        if (InstanceManager.IsClientCreate)
        {
            var now = TimeManager.Instance.PreciseServerTime;
            UsedTime = (int)(now - start).TotalSeconds;
            LeftTime = (int)(end - now).TotalSeconds;
        }
    }

    private void OnSecondsPast()
    {
        if (ClientGMManager.Instance.TimeSwitch00)
        {
            Log.Info($"OnSecondsPast: {IsEnable} {HasGotTime} {InstanceManager.IsCurrentInBattle} {InstanceManager.CurrentCommunicationType}");
        }
        if (!IsEnable || !HasGotTime || !InstanceManager.IsCurrentInBattle)
        {
            return;
        }
        if (InstanceManager.IsClientCreate)
        {
            CountOn();
        }
        else if (InstanceManager.IsServerCreate)
        {
            FollowServer();
        }
        else
        {
            return;
        }
        UITime = IsUITimeCountDown ? LeftTime : UsedTime;
        if (uiTimeDirty)
        {
            currentTimeUIAction.ToList().ForEach(action => action(uiTime));
            uiTimeDirty = false;
        }
    }

    private void CountOn()
    {
        if (!LocalInstanceHandler.Instance.IsPauseTimeEscape)
        {
            UsedTime = Math.Min(UsedTime + 1, InstanceTime);
            TotalUsedTime++;
            LeftTime = Math.Max(LeftTime - 1, 0);
        }
    }

    private void FollowServer()
    {
        var now = TimeManager.Instance.PreciseServerTime;
        if (!isStopped)
        {
            var passed = (int)(now - StartTime).TotalSeconds;
            UsedTime = Math.Clamp(passed, 0, InstanceTime);
            LeftTime = passed < 1 ? InstanceTime : Math.Max((int)(EndTime - now).TotalSeconds, 0);
        }
        if (UsedTime >= 1)
        {
            TotalUsedTime++;
        }
    }
}
