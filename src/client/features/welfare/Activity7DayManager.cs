using Package;

namespace Game;

/// <summary>The goals of the first seven days, with a reward for each, and the chest for who comes through all of them.</summary>
public sealed class Activity7DayManager : BaseSubSystemManager
{
    private const int Claimed = 513103;

    private readonly Dictionary<int, ActivityItemInfo> activityInfos = [];

    /// <summary>The end of the seven days, in the server's seconds; null when there is none.</summary>
    private int? endsAt;

    private Activity7DayManager()
    {
    }

    public static Activity7DayManager Instance { get; } = new();

    /// <summary>Today's number, from 1 on. Goals of later days aren't open yet.</summary>
    public int startDay { get; private set; }

    public int? SecondsLeft => endsAt is { } end ? Math.Max(0, end - TimeManager.Instance.PreciseServerSecond) : null;

    /// <summary>1: the chest can be taken, 0: not yet; others: there is none any more.</summary>
    public int boxFlag { get; private set; } = -1;

    public List<ItemInfo1> boxItems { get; private set; } = [];

    /// <param name="timeouts">seconds, the first one for all the seven days</param>
    public void Begin(int day, List<int> timeouts)
    {
        startDay = day;
        endsAt = timeouts is [var seconds, ..] ? TimeManager.Instance.PreciseServerSecond + seconds : null;
    }

    public ActivityItemInfo? Find(int activityId) => activityInfos.GetValueOrDefault(activityId);

    /// <param name="openDay">0 for all days</param>
    /// <param name="type">0 for all tabs</param>
    /// <param name="isSort">what can be claimed comes first</param>
    public List<RawInfo> GetRawInfoList(int openDay, int type, bool isSort)
    {
        var goals = activityInfos.Values.Select(static goal => goal.rawInfo)
            .Where(goal => goal != null && (type == 0 || type == (int)goal.tab) && (openDay == 0 || openDay == goal.startDay));
        return isSort ? [.. goals.OrderByDescending(goal => CanClaim(goal)).ThenBy(static goal => goal.acId)] : [.. goals];
    }

    /// <summary>Something can be claimed in this tab of the day.</summary>
    public bool GetSubPageRedPoint(int type, int dayNum) => startDay >= dayNum && GetRawInfoList(dayNum, type, false).Exists(CanClaim);

    public bool GetDayRedPoint(int dayNum) => GetRawInfoList(dayNum, 0, false).Exists(CanClaim);

    /// <summary>Something can be claimed by now.</summary>
    public bool GetRedPoint() => activityInfos.Values.Any(goal => goal.canGetFlag && goal.rawInfo?.startDay <= startDay);

    public void SendGetActivityItemPrizeReq(int typeId, int activityItemId) =>
        VitalSend(new GetActivityItemPrizeReq { typeId = typeId, activityItemId = activityItemId });

    public void SendGetOpenServerBoxReq() => VitalSend(new GetOpenServerBoxReq());

    /// <param name="newInfo">needn't describe a goal that is known</param>
    public void UpdateActivityItemInfo(int activityId, ActivityItemInfo newInfo)
    {
        newInfo.rawInfo ??= Find(activityId)?.rawInfo!;
        activityInfos[activityId] = newInfo;
    }

    public override void Release() => endsAt = null;

    protected override void AddListener()
    {
        Answer<ActivityItemChangeNty>(OnActivityItemChangeNty);
        Answer<GetActivityItemPrizeRes>(OnGetActivityItemPrizeRes);
        Answer<ActivityUpdateInfo>(down =>
        {
            startDay = down.startDay;
            OperateActivityManager.Instance.OnUpdateActivity7DayReward(); // goals that were reached before their day
        });
        Answer<OpenServerBoxPush>(down =>
        {
            boxItems = down.infos;
            UpdateBox(down.boxFlag);
        });
        Answer<GetOpenServerBoxRes>(down =>
        {
            UpdateBox(down.boxFlag);
            UIManagerControl.Instance.ShowToastText(Words.Of(Claimed), 1, 2);
        });
    }

    private bool CanClaim(RawInfo goal) => Find(goal.acId) is { canGetFlag: true };

    private void OnActivityItemChangeNty(ActivityItemChangeNty down)
    {
        foreach (var goal in down.activitiesInfo.Where(static goal => goal.typeId == OperateActivityTypeID.Activity7Day))
        {
            UpdateActivityItemInfo(goal.activityId, goal);
        }
        OperateActivityManager.Instance.OnUpdateActivity7DayReward();
    }

    /// <summary>The growth plan is claimed by the same message.</summary>
    private static void OnGetActivityItemPrizeRes(GetActivityItemPrizeRes down)
    {
        if (down.typeId == OperateActivityTypeID.Activity7Day)
        {
            EventDispatcher.Broadcast(EventNames.GetActivityItemPrize, down.typeId);
        }
        else if (down.typeId == OperateActivityTypeID.GrowUpPlan)
        {
            GrowUpPlanManager.Instance.OnGetRewardRes(down);
        }
    }

    private void UpdateBox(int flag)
    {
        boxFlag = flag;
        EventDispatcher.Broadcast(EventNames.OpenServerBoxUpdate);
    }
}
