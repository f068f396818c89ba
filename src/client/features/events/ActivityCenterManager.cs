using GameData;
using Package;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Game;

/// <summary>
/// The calendar of the modes that open at certain hours. The server says which are open; the table of hours is only there to
/// be read by players.
/// </summary>
public partial class ActivityCenterManager : BaseSubSystemManager
{
    /// <summary>The last number of activities that aren't variants of others.</summary>
    private const int LastOwn = 19999;

    private const int Unlimited = -1;
    private const int HasNoTip = 1;

    private const int MultiPeopleText = 530028;
    private const int LevelText = 513512;
    private const int NoGuildText = 34157;

    /// <summary>What the server last said of each.</summary>
    public static Dictionary<int, ActiveCenterInfo> infoDict { get; } = [];

    public static ActivityCenterManager Instance { get; } = new();

    /// <summary>Those that have begun and that the player hasn't been told of, in their order.</summary>
    public OrderedDictionary<int, ActiveCenterInfo> CurrentACInfoDic { get; } = [];

    public override void Release()
    {
        infoDict.Clear();
        CurrentACInfoDic.Clear();
    }

    /// <summary>By the number as the server names it.</summary>
    public bool CheckActivityIsOpen(int activityID) => infoDict.GetValueOrDefault(activityID) is { status: AS.Start };

    /// <summary>The role can take part now.</summary>
    public bool IsRunning(int activityID) => (ActivityType)activityID switch
    {
        ActivityType.GuildWar => GuildManager.Instance.IsJoinInGuild() && IsMatch(GuildWarManager.Instance.GuildWarTimeStep),
        ActivityType.GuildField => GuildManager.Instance.IsJoinInGuild() && GuildManager.Instance.IsGuildFieldOpen,
        _ => CheckActivityIsOpen(activityID),
    };

    /// <summary>Something runs that doesn't run all day, and the role may go there. What guilds do is nothing to those without one.</summary>
    public bool CheckHasActivityOpen() =>
        infoDict.Values.Any(static info => info.status == AS.Start && info.id != (int)ActivityType.Tramcar && !IsOfGuild(info.id) && !IsOpenAllDay(info.id) && IsOfLevel(info.id))
        || IsRunning((int)ActivityType.GuildWar)
        || IsRunning((int)ActivityType.GuildField);

    /// <summary>All of them; before the server has spoken, those of the table.</summary>
    public List<ActiveCenterInfo> GetActivityInfoList()
    {
        if (infoDict.Count == 0)
        {
            foreach (var row in DataReader<HuoDongZhongXin>.DataList.Where(static row => row.activityid <= LastOwn))
            {
                infoDict[row.activityid] = new ActiveCenterInfo { id = row.activityid, status = AS.NotOpen, remainTimes = row.num < 1 ? Unlimited : row.num };
            }
        }
        return [.. infoDict.Values];
    }

    public static bool IsOfLevel(int activityID) => GetActivityCfgData(activityID) is { } row && EntityWorld.Instance.EntSelf?.Lv >= row.minLv;

    /// <summary>Leads from the card to the activity, if it still runs and the role may.</summary>
    public void OpenCurrentActivityUI(int activityID)
    {
        if (CurrentACInfoDic.GetValueOrDefault(activityID) is not { status: AS.Start })
        {
            Toast.ShowNotNow();
            return;
        }
        OpenActivity(activityID);
    }

    /// <summary>Leads to it, if the role may.</summary>
    public static void OpenActivity(int activityID)
    {
        if (GetActivityCfgData(activityID) is not { } row)
        {
            return;
        }
        if (IsOfGuild(activityID) && !GuildManager.Instance.IsJoinInGuild())
        {
            Toast.Show(NoGuildText);
        }
        else if (IsOfGuild(activityID))
        {
            LinkNavigationManager.OpenInFrontOfTown((ActivityType)activityID == ActivityType.GuildField ? "GuildActivityCenterUI" : "GuildWarVSInfoUI");
        }
        else if (IsOfLevel(activityID))
        {
            OpenActivityByType((ActivityType)activityID);
        }
        else
        {
            Toast.Show(LevelText, row.minLv);
        }
    }

    public static void OpenActivityByType(ActivityType type)
    {
        switch (type)
        {
            case ActivityType.GangFight:
                InstanceManagerUI.OpenGangFightUI();
                break;
            case ActivityType.MultiPeople:
                MultiPlayerManager.Instance.OpenMultiPlayerUI((int)type, Words.Of(MultiPeopleText));
                break;
            case ActivityType.MushroomGargen:
                LinkNavigationManager.OpenMushroomHitUI();
                break;
            case ActivityType.MultiPVP:
                LinkNavigationManager.OpenMultiPVPUI();
                break;
            case ActivityType.Tramcar:
                LinkNavigationManager.OpenTramcarUI();
                break;
            case ActivityType.WorldBoss:
                LinkNavigationManager.OpenWorldBossUI();
                break;
            case ActivityType.CatchPet:
                LinkNavigationManager.OpenMemCollabUI();
                break;
            case ActivityType.PyramidGangFight:
                LinkNavigationManager.OpenPyramidGangFightUI(false);
                break;
        }
    }

    public void RemoveCurrentActivityTip(int activityID)
    {
        if (CurrentACInfoDic.Remove(activityID))
        {
            EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
        }
    }

    /// <summary>The player has seen the list of them.</summary>
    public void RemoveCurrentActivityTips()
    {
        if (CurrentACInfoDic.Count > 0)
        {
            CurrentACInfoDic.Clear();
            EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
        }
    }

    /// <summary>The guilds' war runs while a match does.</summary>
    public void ChangeGuildWarActivityTip(GWTS guildWarStep) => ChangeGuildTip(ActivityType.GuildWar, IsMatch(guildWarStep));

    public void ChangeGuildFieldActivityTip(bool isOpen) => ChangeGuildTip(ActivityType.GuildField, isOpen);

    protected override void AddListener()
    {
        Answer<ActiveCenterLoginPush>(down =>
        {
            down.activeInfos.ForEach(Update);
            if (CurrentACInfoDic.Count > 0)
            {
                EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
            }
        });
        Answer<ActiveChangeNty>(down =>
        {
            down.activeInfos.ForEach(Update);
            EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
        });
        Answer<ActiveCenterPushRes>(static _ => { });
        Listen(TimeManagerEvent.ClockCorrected, static () => EventDispatcher.Broadcast(EventNames.ActivityAnnounce)); // which hours run is read from the clock
    }

    private static bool IsOfGuild(int activityID) => (ActivityType)activityID is ActivityType.GuildField or ActivityType.GuildWar;

    private static bool IsMatch(GWTS step) => step is GWTS.HALF_MATCH1_BEG or GWTS.HALF_MATCH2_BEG or GWTS.FINAL_MATCH_BEG;

    private void Update(ActiveCenterInfo info)
    {
        infoDict[info.id] = info;
        if (info.status != AS.Start)
        {
            CurrentACInfoDic.Remove(info.id);
        }
        else if (CheckCanShowTownTip(info.id))
        {
            Propose(info);
        }
    }

    /// <summary>What has begun last comes first: the others may stay open all day.</summary>
    private void Propose(ActiveCenterInfo info)
    {
        if (!CurrentACInfoDic.ContainsKey(info.id))
        {
            CurrentACInfoDic.Insert(0, info.id, info);
        }
    }

    /// <summary>Only members hear of what their guild does.</summary>
    private void ChangeGuildTip(ActivityType activity, bool isOpen)
    {
        if (isOpen && GuildManager.Instance.IsJoinInGuild())
        {
            Propose(new ActiveCenterInfo { id = (int)activity, status = AS.Start });
        }
        else
        {
            CurrentACInfoDic.Remove((int)activity);
        }
        EventDispatcher.Broadcast(EventNames.ActivityAnnounce);
    }
}
