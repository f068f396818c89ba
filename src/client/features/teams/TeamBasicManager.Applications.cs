using Package;

namespace Game;

/// <summary>Looking for a team and asking to join it, and, for leaders, who asks to join theirs.</summary>
public partial class TeamBasicManager
{
    /// <summary>Teams on a page of the search.</summary>
    private const int TeamsOfPage = 10;

    private const int AppliedText = 502058;

    private readonly List<InviteCdTimeData> joinTeamCDTimeList = [];

    /// <summary>What the last search was for.</summary>
    private TeamDungeonInfo? searched;

    /// <summary>As last asked for; the server only says that it is so.</summary>
    private bool isAutoAgree;

    /// <summary>All pages that have been found so far; null begins a new search.</summary>
    public List<TeamBaseInfo>? QueryTeamList { get; set; }

    /// <summary>There are no further pages.</summary>
    public bool CanNotRequire { get; private set; }

    /// <summary>Who asks to join the role's team, the latest last.</summary>
    public List<MemberResume> AskForJoinTeamList { get; } = [];

    public void SendFindTeamInfoReq(int nPage, DungeonType.ENUM dungeonType, List<int>? dungeonParams)
    {
        searched = MakeTarget(dungeonType, dungeonParams);
        Ask(new FindTeamInfoReq { nPage = nPage, dungeonInfo = searched });
    }

    /// <summary>Asks all teams with this target.</summary>
    public void SendQuickEnterTeamReq(DungeonType.ENUM type, List<int>? dungeonParams) =>
        VitalSend(new QuickEnterTeamReq { dungeonInfo = MakeTarget(type, dungeonParams) });

    public void SendAppointJoinTeamInfoReq(int teamID) => VitalSend(new AppointJoinTeamInfoReq { teamId = teamID });

    /// <summary>The player has pressed a call for members in the chat. One's own leads nowhere.</summary>
    public void HandleWorldInvite(long roleID, string name, int teamID, string activityName)
    {
        if (roleID != SelfID || !IsHaveTeam())
        {
            SendAppointJoinTeamInfoReq(teamID);
        }
    }

    /// <summary>Milliseconds until the team can be asked again; below 1 it can.</summary>
    public int GetJoinTeamTime(int teamID) => GetTimeLeft(joinTeamCDTimeList, teamID);

    public void RemoveJoinTeamCDTime(int teamID) => joinTeamCDTimeList.RemoveAll(entry => entry.roleId == teamID);

    /// <param name="cdTime">seconds</param>
    public void AddJoinTeamTimer(int teamID, int cdTime)
    {
        RemoveJoinTeamCDTime(teamID);
        joinTeamCDTimeList.Add(new InviteCdTimeData(teamID, Now.AddSeconds(cdTime)));
    }

    public void SendLeaderProcessAppointReq(long roleID, bool agree) => VitalSend(new LeaderProcessAppointReq { roleId = roleID, agree = agree });

    public void ClearAskForJoinList()
    {
        AskForJoinTeamList.Clear();
        EventDispatcher.Broadcast(EventNames.UpadateAskForJoinList);
    }

    public void SendAutoAgreedSettingReq(bool isAutoAgree)
    {
        this.isAutoAgree = isAutoAgree;
        VitalSend(new AutoAgreedSettingReq { autoAgreed = isAutoAgree });
    }

    private void AddApplicationListeners()
    {
        Answer<FindTeamInfoRes>(OnFindTeamInfoRes);
        NetworkManager.AddListenEvent<AppointJoinTeamInfoRes>(OnAppointJoinTeamInfoRes, ServerType.Data);
        NetworkManager.AddListenEvent<QuickEnterTeamRes>(OnQuickEnterTeamRes, ServerType.Data);
        Answer<AppointJoinTeamInfoNty>(OnAppointJoinTeamInfoNty);
        NetworkManager.AddListenEvent<LeaderProcessAppointRes>(OnLeaderProcessAppointRes, ServerType.Data);
        Answer<AutoAgreedSettingRes>(OnAutoAgreedSettingRes);
    }

    private void OnFindTeamInfoRes(FindTeamInfoRes down)
    {
        if (down.dungeonInfo is { } target && (target.dungeonType != searched?.dungeonType || !target.dungeonParams.SequenceEqual(searched.dungeonParams)))
        {
            return; // the player looks for others by now
        }
        CanNotRequire = down.teamInfo.Count < TeamsOfPage;
        QueryTeamList ??= [];
        QueryTeamList.AddRange(down.teamInfo.Where(team => !QueryTeamList.Exists(known => known.teamId == team.teamId)).ToList());
        EventDispatcher.Broadcast(EventNames.UpdateQueryTeamBaseInfoList);
    }

    private void OnAppointJoinTeamInfoRes(short state, AppointJoinTeamInfoRes? down)
    {
        if (IsGoodForLevel(state, TeamBasicChineseID.CanNotMakeTeamChineseID) && down != null)
        {
            Toast.Show(AppliedText);
            Wait(down.teamId, down.cdTime);
        }
    }

    /// <summary>Teams that have been asked are left alone for a while, also where none could take the role.</summary>
    private void OnQuickEnterTeamRes(short state, QuickEnterTeamRes? down)
    {
        foreach (var team in down?.teamJoinCd ?? [])
        {
            Wait(team.teamId, team.cd);
        }
        if (IsGood(state) && down != null)
        {
            Toast.Show(AppliedText);
            EventDispatcher.Broadcast(EventNames.OnQuickEnterTeamRes);
        }
    }

    /// <param name="seconds">0 for the usual time</param>
    private void Wait(int teamID, int seconds)
    {
        var time = seconds >= 1 ? seconds : CdTime;
        AddJoinTeamTimer(teamID, time);
        EventDispatcher.Broadcast(EventNames.UpdateJoinInTeamCoolDown, teamID, time);
    }

    private void OnAppointJoinTeamInfoNty(AppointJoinTeamInfoNty down)
    {
        AskForJoinTeamList.RemoveAll(known => known.roleId == down.resume.roleId);
        AskForJoinTeamList.Add(down.resume);
        EventDispatcher.Broadcast(EventNames.UpadateAskForJoinList);
    }

    /// <summary>Whoever has been answered goes from the list, also when it could no longer join.</summary>
    private void OnLeaderProcessAppointRes(short state, LeaderProcessAppointRes? down)
    {
        if (down != null)
        {
            AskForJoinTeamList.RemoveAll(known => known.roleId == down.roleId);
            EventDispatcher.Broadcast(EventNames.UpadateAskForJoinList);
        }
        IsGood(state);
    }

    private void OnAutoAgreedSettingRes(AutoAgreedSettingRes down)
    {
        if (MyTeamData is { } team)
        {
            team.IsAutoAgree = isAutoAgree;
            EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
        }
    }
}
