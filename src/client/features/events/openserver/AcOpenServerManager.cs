using System.Globalization;
using GameData;
using Package;
using Goal = Package.TargetTaskInfo.GetRewardStatus;

namespace Game;

/// <summary>The contests of a server's first days: goals to reach, and places to take.</summary>
public class AcOpenServerManager : BaseSubSystemManager
{
    private const int RewardTitle = 513164;
    private const int SecondsOfDay = 86400;
    private const int ToReach = 1;

    private readonly HashSet<int> unlockedActivityTypeList = [];
    private readonly HashSet<int> typesWithReward = [];

    public static AcOpenServerManager Instance { get; } = new();

    /// <summary>By contest, as the server told last. One that nobody has looked at isn't here.</summary>
    public Dictionary<int, List<TargetTaskInfo>> ActivityTargetTaskDic { get; } = [];

    public Dictionary<int, List<RankingRoleInfo>> ActivityRankingRoleInfoDic { get; } = [];

    public bool IsOpenActivity { get; private set; }

    /// <summary>The player knows the way there.</summary>
    public bool IsHideTownFX { get; set; }

    /// <summary>In the contest that was told last; below 1 for no place.</summary>
    public int MyRoleRankNum { get; private set; } = -1;

    public long MyRoleScore { get; private set; }

    /// <summary>0 until the server tells it.</summary>
    public int OpenServerDay { get; private set; }

    public override void Release()
    {
        IsOpenActivity = IsHideTownFX = false;
        MyRoleRankNum = -1;
        OpenServerDay = 0;
        unlockedActivityTypeList.Clear();
        typesWithReward.Clear();
        ActivityTargetTaskDic.Clear();
        ActivityRankingRoleInfoDic.Clear();
    }

    public void SendGetOpenServerActInfoReq(int typeID) =>
        Ask(new GetOpenServerActInfoReq { activityType = (OpenServerType.acType)typeID });

    public void SendGetOpenServerActRewardReq(int targetID, int typeID) =>
        VitalSend(new GetOpenServerActRewardReq { activityType = (OpenServerType.acType)typeID, targetID = targetID });

    public bool CheckActivityTypeUnLock(int type) => unlockedActivityTypeList.Contains(type);

    public bool CheckCanShowAcTypeRedPoint(int type) => typesWithReward.Contains(type);

    /// <summary>Any contest has a reward to take.</summary>
    public bool CheckCanShowAllRedPoint() => typesWithReward.Count > 0;

    public TargetTaskInfo? GetTargetTaskInfo(int type, int taskID) => ActivityTargetTaskDic.GetValueOrDefault(type)?.Find(goal => goal.targetID == taskID);

    /// <summary>Who holds the places that the goal asks for.</summary>
    public List<RankingRoleInfo> GetRoleRankingInfoListByTargetID(int taskID) =>
        GameTables.Instance.Row<KaiFuPaiMing>(taskID) is { objective: not ToReach } goal && ActivityRankingRoleInfoDic.GetValueOrDefault(goal.Type) is { } roles
            ? roles.FindAll(role => role.roleId != 0 && role.number >= goal.ranking1 && role.number <= goal.ranking2)
            : [];

    /// <summary>The same as three columns: places, names and scores.</summary>
    public List<string> GetRoleRankingNameContent(int taskID)
    {
        var roles = GetRoleRankingInfoListByTargetID(taskID);
        return
        [
            Column(static role => $"{role.number}."),
            Column(static role => role.name.Plain()),
            Column(static role => role.value.ToString(CultureInfo.InvariantCulture)),
        ];

        string Column(Func<RankingRoleInfo, string> show) => string.Concat(roles.Select(role => $"<color=#f0d7b9>{show(role)}</color>\n"));
    }

    public List<KaiFuHuoDong> GetCanShowActivityTypes() => DataReader<KaiFuHuoDong>.DataList.FindAll(static row => row.openDay is [> 0, ..]);

    public List<KaiFuPaiMing> GetActivityTaskListByType(int type) =>
        [.. (Row(type)?.taskList ?? []).Select(GameTables.Instance.Row<KaiFuPaiMing>).OfType<KaiFuPaiMing>()];

    public string GetAcOpenServerRightText(int type) => Row(type) is { } row ? Words.Of(row.chinese) : "";

    public string GetAcTypeLeftPictureName(int type) => GameTables.Instance.Row<Icon>(Row(type)?.picture ?? 0)?.icon ?? "";

    public List<int> GetUpWayListByType(int type) => [.. Row(type)?.link ?? []];

    /// <summary>Seconds until the midnight that ends the contest; -1 afterwards.</summary>
    public int GetRemainActivityTime(int type) => Row(type) is { openDay: [.., var last] } && last >= OpenServerDay
        ? (last - OpenServerDay + 1) * SecondsOfDay - (int)TimeManager.Instance.PreciseServerTime.TimeOfDay.TotalSeconds
        : -1;

    /// <summary>The place of the contest to look at first: with something to take, or of today.</summary>
    public int GetSelectBtnTab() => Math.Max(0, DataReader<KaiFuHuoDong>.DataList.FindIndex(
        row => row.openDay.Count > 0 && (typesWithReward.Contains(row.Type) || row.openDay.Contains(OpenServerDay))));

    protected override void AddListener()
    {
        Answer<OpenServerActStatusNty>(OnOpenServerActStatusNty);
        Answer<GetOpenServerActInfoRes>(down =>
        {
            var type = (int)down.activityType;
            ActivityTargetTaskDic[type] = down.targetInfos;
            ActivityRankingRoleInfoDic[type] = down.role;
            UpdateCheckAcTypeCanGetRewardDic(type);
            (MyRoleRankNum, MyRoleScore) = (down.myRankNum, down.myScore);
            EventDispatcher.Broadcast(EventNames.OnGetOpenServerActInfoRes);
        });
        Answer<GetOpenServerActRewardRes>(OnGetOpenServerActRewardRes);
    }

    private static KaiFuHuoDong? Row(int type) => GameTables.Instance.Row<KaiFuHuoDong>(type);

    private void OnOpenServerActStatusNty(OpenServerActStatusNty down)
    {
        IsOpenActivity = down is { isOpenActivity: true, unLockActTypes.Count: > 0 };
        OpenServerDay = down.nowDay;
        unlockedActivityTypeList.Clear();
        unlockedActivityTypeList.UnionWith(down.unLockActTypes);
        foreach (var target in down.targetInfos.Where(static target => target.status == Goal.Available))
        {
            if (GameTables.Instance.Row<KaiFuPaiMing>(target.targetID) is { } goal)
            {
                typesWithReward.Add(goal.Type);
            }
        }
        EventDispatcher.Broadcast(EventNames.OnOpenServerActStatusNty);
    }

    private void OnGetOpenServerActRewardRes(GetOpenServerActRewardRes down)
    {
        var type = (int)down.activityType;
        GetTargetTaskInfo(type, down.targetID)?.status = Goal.HadGet;
        if (down.rewards.Count > 0 && LinkNavigationManager.OpenRewardUI(UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(RewardTitle), [.. down.rewards.Select(static reward => (reward.cfgId, reward.count))], true, false, null);
            view.SetAsLastSibling();
        }
        UpdateCheckAcTypeCanGetRewardDic(type);
        EventDispatcher.Broadcast(EventNames.OnGetOpenServerActRewardRes, down.targetID);
    }

    private void UpdateCheckAcTypeCanGetRewardDic(int type)
    {
        if (ActivityTargetTaskDic.TryGetValue(type, out var goals))
        {
            if (goals.Exists(static goal => goal.status == Goal.Available))
            {
                typesWithReward.Add(type);
            }
            else
            {
                typesWithReward.Remove(type);
            }
        }
        EventDispatcher.Broadcast(EventNames.UpdateAcTypeCanGetRewardTip);
    }
}
