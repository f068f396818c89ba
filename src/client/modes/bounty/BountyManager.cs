using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>Tasks with a price on somebody's head: the posters, the boxes that they bring, and the score.</summary>
public sealed partial class BountyManager : BaseSubSystemManager
{
    public const int UrgentBoxes = 3;

    private const string TownDot = TipsEvents.ButtonTipsTownUiBountyUI;

    /// <summary>The server's last word: it tells of each change, and not always when the client's clock shows that hour. Null since the login.</summary>
    private bool? isUrgentOpen;

    private BountyManager()
    {
    }

    public static BountyManager Instance { get; } = new();

    /// <summary>As the server last told; null before the login.</summary>
    public BountyLoginPush? Info { get; private set; }

    /// <summary>Seconds until the daily task can be exchanged for nothing, when that was last told.</summary>
    public int freeCountDown { get; private set; }

    /// <summary>From then on the daily task can be exchanged for nothing.</summary>
    public DateTime Countdown { get; private set; }

    /// <summary>Today's box for stars.</summary>
    public int rewardBoxId { get; private set; } = 1;

    public bool HasGotRewardDaily { get; private set; }

    public bool[] HasGotRewardUrgent { get; } = new bool[UrgentBoxes];

    /// <summary>When each box that was won is ready.</summary>
    public Dictionary<ulong, DateTime> ProductionTimeMap { get; } = [];

    /// <summary>The board shows the day's task, not the urgent one.</summary>
    public bool isSelectDaily { get; set; }

    /// <summary>The server hasn't answered yet who claims a box for stars.</summary>
    public static bool GettingReward => IsUnderWay<BountyGetStarBoxReq>();

    private static DateTime Now => TimeManager.Instance.PreciseServerTime;

    /// <summary>An urgent task can be had now.</summary>
    public bool HasOpenedUrgentTask()
    {
        var now = Now;
        return isUrgentOpen ?? DataReader<JinJiKaiFangShiJian>.DataList.Exists(window => GetWindow(window, now) is var (start, end) && now > start && now < end);
    }

    /// <summary>Its stars are there, and nobody has claimed it.</summary>
    /// <param name="box">from 1</param>
    public bool IsUrgentBoxReady(int box) => DataReader<JinJiShengLiBaoXiang>.Get(box) is { } row && Info?.hasStarUrgent >= row.star && !HasGotRewardUrgent[box - 1];

    /// <summary>When an urgent task can be had on that day.</summary>
    public static (DateTime Start, DateTime End) GetWindow(JinJiKaiFangShiJian window, DateTime day)
    {
        var start = day.Date + TimeSpan.Parse(window.openTime, CultureInfo.InvariantCulture);
        return (start, start.AddSeconds(window.time));
    }

    /// <summary>What boxes for stars hold goes by it; 4 lies outside of all.</summary>
    public int GetMarkIndex() => BountyRules.BracketOf(Info?.score ?? 0, static bracket => DataReader<XuanShangJiFenDuan>.Get(bracket));

    /// <summary>A box was ready when the server last told of them.</summary>
    public bool HasProductionPos() => Info?.productions.Exists(static box => box.countDown < 1) == true;

    public void SetTaskCountdown() =>
        Countdown = Info!.freeCountDown < 0 ? TimeManager.Instance.GetServerTimeBegin() : Now.AddSeconds(Info.freeCountDown);

    public void SetProductionCountdown()
    {
        ProductionTimeMap.Clear();
        Info!.productions.ForEach(box => ProductionTimeMap[box.uId] = Now.AddSeconds(box.countDown));
    }

    public void BroadcastRefreshEvent()
    {
        var now = Now;
        EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TownDot, HasOpenedUrgentTask() || Enumerable.Range(1, UrgentBoxes).Any(IsUrgentBoxReady) || ProductionTimeMap.Values.Any(ready => ready <= now));
        EventDispatcher.Broadcast(EventNames.BountyRefreshUI);
    }

    public void ShowRewardDailog(XDict<int, long> itemIdNum, Action? CallBack = null) =>
        BountyDialogBoxRewardUI.OpenView()?.InitUI(0, itemIdNum);

    public void SendAcceptTask(int task) => SendEntry(new BountyAcceptTaskReq { taskId = task });

    public void SendRefreshTask() => VitalSend(new BountyTaskRefreshReq { taskId = Info!.taskId });

    /// <param name="box">of the urgent ones, from 1; 0 for the day's</param>
    public void SendGetStarBox(int box)
    {
        VitalSend(new BountyGetStarBoxReq { taskType = box == 0 ? BountyTaskType.ENUM.Normal : BountyTaskType.ENUM.Urgent, boxTypeId = box });
    }

    public void SendOpenBox(ulong uId) => VitalSend(new BountyTaskOpenBoxReq { uId = uId });

    public void SendAccelerateBox(ulong uId) => VitalSend(new BountyAccelerateBoxOpenReq { uId = uId });

    public void SendRankList() => Ask(new BountyRankListReq());

    public void SendExitBattle() => VitalSend(new BountyTaskExitBtlReq());

    /// <summary>The next login tells everything anew.</summary>
    public override void Release()
    {
    }
}
