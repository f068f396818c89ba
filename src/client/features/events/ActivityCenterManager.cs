using GameData;
using Package;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Game;

/// <summary>Activities that open at certain hours.</summary>
public partial class ActivityCenterManager : BaseSubSystemManager
{
    private const int KuaFuVariant = 20000;
    private const int LocalVariant = 10000;

    private readonly Dictionary<int, ActiveCenterInfo> infoDict = [];

    public static ActivityCenterManager Instance { get; } = new();

    /// <summary>Those that have begun and that the player hasn't been told of, in their order.</summary>
    public OrderedDictionary<int, ActiveCenterInfo> CurrentACInfoDic { get; } = [];

    /// <summary>Some have other hours where several servers meet.</summary>
    public static int GetFixActivityTypeID(int typeID) => typeID is not (10005 or 10006 or 10010) ? typeID
        : KuaFuActivityManager.Instance.IsInKuaFu ? typeID + KuaFuVariant
        : KuaFuActivityManager.Instance.IsOpenActivity ? typeID + LocalVariant
        : typeID;

    /// <summary>Its hours: the running ones, otherwise the first of the day.</summary>
    /// <param name="showAll">all of them</param>
    /// <param name="showWeek">the days as well, with the gap behind them</param>
    public static string GetFormatOpenTime(HuoDongZhongXin activityInfo, bool showAll, bool showWeek, string weekdayGap)
    {
        var hours = activityInfo.starttime.Zip(activityInfo.endtime, static (start, end) => $"{start}-{end}").ToList();
        var days = showWeek ? GetDays(activityInfo.date) : "";
        if (showAll || hours.Count == 0)
        {
            return days + weekdayGap + string.Join("、", hours);
        }
        var now = TimeManager.Instance.PreciseServerTime.TimeOfDay;
        var running = hours.FindLastIndex(hour => hour.Split('-') is [var start, var end]
            && TimeSpan.TryParse(start, out var from) && TimeSpan.TryParse(end, out var to) && from <= now && now <= to);
        return days + weekdayGap + hours[Math.Max(0, running)];
    }

    /// <summary>Leads from the card to the activity, if it still runs and the role may.</summary>
    public void OpenCurrentActivityUI(int activityID)
    {
        if (CurrentACInfoDic.GetValueOrDefault(activityID) is not { status: AS.Start })
        {
            UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(513526));
        }
        else if (GameTables.Instance.Row<HuoDongZhongXin>(GetFixActivityTypeID(activityID)) is { } row && EntityWorld.Instance.EntSelf?.Lv < row.minLv)
        {
            UIManagerControl.Instance.ShowToastText(string.Format(GameDataUtils.GetChineseContent(513512), row.minLv));
        }
        else
        {
            OpenActivityByType(activityID);
        }
    }

    public bool CheckHasActivityOpen() => infoDict.Values.Any(static info => info.status == AS.Start);

    public void RemoveCurrentActivityTip(int activityID)
    {
        if (CurrentACInfoDic.Remove(activityID))
        {
            EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
        }
    }

    public override void Release()
    {
        infoDict.Clear();
        CurrentACInfoDic.Clear();
    }

    protected override void AddListener()
    {
        Answer<ActiveCenterLoginPush>(down => Update(down.activeInfos));
        Answer<ActiveChangeNty>(down => Update(down.activeInfos));
    }

    private static string GetDays(List<int> days) => days.Count switch
    {
        >= 7 => GameDataUtils.GetChineseContent(88880007),
        0 => "",
        _ => GameDataUtils.GetChineseContent(513518 + days[0]) + GameDataUtils.GetChineseContent(530027) + GameDataUtils.GetChineseContent(513518 + days[^1]),
    };

    private static void OpenActivityByType(int type)
    {
        switch (type)
        {
            case 10001:
                LinkNavigationManager.OpenGangFightUI();
                break;
            case 10003:
                LinkNavigationManager.OpenMushroomHitUI();
                break;
            case 10004:
                LinkNavigationManager.OpenInFrontOfTown("GuildActivityCenterUI");
                break;
            case 10005:
                LinkNavigationManager.OpenInFrontOfTown("GuildWarVSInfoUI");
                break;
            case 10006:
                LinkNavigationManager.OpenMultiPVPUI();
                break;
            case 10007:
                LinkNavigationManager.OpenTramcarUI();
                break;
            case 10008:
                LinkNavigationManager.OpenWorldBossUI();
                break;
            case 10009:
                LinkNavigationManager.OpenMemCollabUI();
                break;
            case 10010:
                LinkNavigationManager.OpenPyramidGangFightUI(false);
                break;
        }
    }

    private void Update(List<ActiveCenterInfo> infos)
    {
        foreach (var info in infos)
        {
            infoDict[info.id] = info;
            if (info.status != AS.Start)
            {
                CurrentACInfoDic.Remove(info.id);
            }
            else if (EntityWorld.Instance.EntSelf?.Lv >= GameTables.Instance.Row<HuoDongZhongXin>(GetFixActivityTypeID(info.id))?.minLv)
            {
                CurrentACInfoDic.TryAdd(info.id, info);
            }
        }
        EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
    }
}
