using GameData;
using Package;

namespace Game;

/// <summary>
/// The team of the role: who is in it, who leads it and what it wants to do. Where several servers meet the role has another
/// team, which no view follows.
/// </summary>
public partial class TeamBasicManager : BaseSubSystemManager
{
    /// <summary>So many are a full team.</summary>
    public const int TeamMemberFullNum = 3;

    private const int MemberLeftText = 50738;

    public static TeamBasicManager Instance { get; } = new();

    /// <summary>Null for who is in none.</summary>
    public TeamData? MyTeamData { get; private set; }

    /// <summary>The one where several servers meet.</summary>
    public TeamData? MyTeamData_KuaFu { get; private set; }

    /// <summary>Seconds: how long others may think about an offer, and how long the role waits before the next where the server names no time.</summary>
    public int CdTime { get; private set; }

    private static long SelfID => EntityWorld.Instance.EntSelf?.ID ?? 0;

    /// <summary>The team at home has come over, and both links tell of it.</summary>
    private bool IsSameTeam => MyTeamData != null && MyTeamData.TeamID == MyTeamData_KuaFu?.TeamID;

    /// <summary>The one that counts where the role is now.</summary>
    private TeamData? CurrentTeam => KuaFuActivityManager.Instance.IsInKuaFu ? MyTeamData_KuaFu : MyTeamData;

    public override void Init()
    {
        base.Init();
        CdTime = GameDataUtils.ToNumber(GetSetting("cd_invite")) / 1000;
        TeamChatGlobal.Instance.Init();
        SetMakeTeamInstanceType();
        InstanceManager.RegisterSecurityCheck(IsTeamTypeCheck);
    }

    public override void Release()
    {
        ClearTeamData(false);
        ClearTeamData(true);
        BeInviteList.Clear();
        inviteRoleId.Clear();
        joinTeamCDTimeList.Clear();
        CloseTeamStartFightReplyUI();
        TeamChatGlobal.Instance.Release();
    }

    /// <param name="bKuaFu">the team where several servers meet</param>
    public void ClearTeamData(bool bKuaFu)
    {
        if (bKuaFu)
        {
            MyTeamData_KuaFu = null;
            return;
        }
        MyTeamData = null;
        ClearCandidates();
        QueryTeamList = null;
        AskForJoinTeamList.Clear();
        RemoveWorldRecruitCD();
    }

    public bool IsHaveTeam() => MyTeamData != null;

    public bool IsTeamLeader() => MyTeamData is { } team && EntityWorld.Instance.EntSelf?.ID == team.LeaderID;

    public bool IsOffLine(long roleID) => MyTeamData?.TeamRoleList.Find(member => member.roleId == roleID) is { isOffline: 1 };

    public bool CheckTeamMateIsInFight() => MyTeamData?.TeamRoleList.Exists(member => member.inFighting && member.roleId != SelfID) == true;

    public int GetTeamLowestLv() => Levels.Min();

    public int GetTeamHighestLv() => Levels.Max();

    private IEnumerable<int> Levels => (MyTeamData?.TeamRoleList ?? []).Select(member => member.level).Prepend(EntityWorld.Instance.EntSelf?.Lv ?? 0);

    /// <param name="systemID">the feature that the team is for</param>
    public void SendOrganizeTeamReq(DungeonType.ENUM dungeonType, List<int>? dungeonParams, int systemID) =>
        VitalSend(new OrganizeTeamReq { systemId = systemID, dungeonInfo = MakeTarget(dungeonType, dungeonParams) });

    /// <summary>Who has a team keeps it.</summary>
    public void OnMakeTeamByDungeonType(DungeonType.ENUM dungeonType, List<int>? dungeonParam, int systemID)
    {
        if (!IsHaveTeam())
        {
            SendOrganizeTeamReq(dungeonType, dungeonParam, systemID);
        }
    }

    public void SendTeamSettingReq(int minLV, int maxLV, DungeonType.ENUM dungeonType, List<int>? dungeonParams) =>
        VitalSend(new TeamSettingReq { minLv = minLV, maxLv = maxLV, dungeonInfo = MakeTarget(dungeonType, dungeonParams) });

    public void SendTeamChangeLeaderReq(long roleID) => VitalSend(new TeamChangeLeaderReq { roleId = roleID });

    public void SendKickoffMemberReq(long roleID) => VitalSend(new KickoffMemberReq { roleId = roleID });

    /// <summary>Leaves every team that the role can leave from where it is.</summary>
    public void SendPartnerLeaveTeamReq()
    {
        if (MyTeamData_KuaFu != null && KuaFuActivityManager.Instance.IsInKuaFu)
        {
            NetworkManager.VitalSend(new PartnerLeaveTeamReq(), ServerType.KuaFu);
        }
        if (IsHaveTeam())
        {
            NetworkManager.VitalSend(new PartnerLeaveTeamReq(), ServerType.Data);
        }
    }

    /// <summary>Opens the window of the team, which is for this target from now on if the player leads it.</summary>
    public void ShowTeamFor(DungeonType.ENUM dungeonType, List<int> dungeonParams)
    {
        if (MyTeamData is not { } team)
        {
            return;
        }
        LinkNavigationManager.OpenTeamBasicUI();
        if (IsTeamLeader())
        {
            SendTeamSettingReq(team.MinLV, team.MaxLV, dungeonType, dungeonParams);
        }
    }

    /// <summary>The player is asked first.</summary>
    public void AskToLeave() => Dialog.Ask(TeamBasicChineseID.LeaveTipChineseID, SendPartnerLeaveTeamReq);

    protected override void AddListener()
    {
        Answer<OrganizeTeamRes>(OnOrganizeTeamRes);
        Answer<KillTowerOrganizeTeamRes>(OnOrganizeTeamRes_SlaySpire);
        Answer<JoinTeamNty>(OnJoinTeamNty);
        Answer<TeamSettingRes>(_ => { });
        Answer<TeamSettingNty>(OnTeamSettingNty);
        Answer<TeamChangeLeaderRes>(down => ChangeLeader(down.roleId));
        Answer<TeamChangeLeaderNty>(OnTeamChangeLeaderNty);
        Answer<TeamPartnerRefreshNty>(OnTeamPartnerRefreshNty);
        Answer<KickoffMemberRes>(OnKickoffMemberRes);
        Answer<KickoffNty>(_ => LeaveTeam());
        Answer<PartnerLeaveTeamRes>(OnPartnerLeaveTeamRes);
        AddListenerOfKuaFu();
        AddInvitationListeners();
        AddApplicationListeners();
        AddFightListeners();
    }

    private void AddListenerOfKuaFu()
    {
        Answer<OrganizeTeamRes>(
            down => MyTeamData_KuaFu = Found(down.teamId, down.teamName, (down.minLv, down.maxLv), down.autoAgreed, down.dungeonInfo, 0), null, ServerType.KuaFu);
        Answer<JoinTeamNty>(OnJoinTeamNty_KuaFu, null, ServerType.KuaFu);
        Answer<TeamSettingNty>(down => Change(MyTeamData_KuaFu, down), null, ServerType.KuaFu);
        Answer<TeamPartnerRefreshNty>(down => Refresh(MyTeamData_KuaFu, down, !IsSameTeam), null, ServerType.KuaFu);
        Answer<TeamChangeLeaderRes>(
            down =>
            {
                MyTeamData_KuaFu?.LeaderID = down.roleId;
                MyTeamData_KuaFu?.PutTeamLeaderToFirst();
            },
            null,
            ServerType.KuaFu);
        Answer<PartnerLeaveTeamRes>(
            down =>
            {
                if (MyTeamData_KuaFu?.TeamID == down.teamId)
                {
                    ClearTeamData(true);
                }
            },
            null,
            ServerType.KuaFu);
    }

    /// <summary>Who comes over with his team is told nothing new.</summary>
    private void OnJoinTeamNty_KuaFu(JoinTeamNty down)
    {
        MyTeamData_KuaFu = Join(down);
        if (!IsSameTeam)
        {
            Welcome(MyTeamData_KuaFu);
        }
    }

    private void OnOrganizeTeamRes(OrganizeTeamRes down)
    {
        BeginTeam(down.teamId, down.teamName, (down.minLv, down.maxLv), down.autoAgreed, down.dungeonInfo);
        if (!UIManagerControl.Instance.IsOpen("TeamBasicUI"))
        {
            LinkNavigationManager.OpenTeamBasicUI();
        }
    }

    private void OnOrganizeTeamRes_SlaySpire(KillTowerOrganizeTeamRes down)
    {
        BeginTeam(down.teamId, down.teamName, (down.minLv, down.maxLv), down.autoAgreed, down.dungeonInfo);
        LinkNavigationManager.OpenSlayChallengeUI();
    }

    private void BeginTeam(int id, string name, (int Min, int Max) levels, bool isAutoAgree, TeamDungeonInfo? target)
    {
        Toast.Show(TeamBasicChineseID.organizeSuccessChineseID);
        MyTeamData = Found(id, name, levels, isAutoAgree, target, EntityWorld.Instance.EntSelf?.FriendshipPoint ?? 0);
        TellNewTeam();
    }

    /// <summary>With the role alone in it.</summary>
    private static TeamData Found(int id, string name, (int Min, int Max) levels, bool isAutoAgree, TeamDungeonInfo? target, int friendship)
    {
        var team = new TeamData(id, SelfID) { TeamName = name, MinLV = levels.Min, MaxLV = levels.Max, IsAutoAgree = isAutoAgree };
        team.SetTarget(target);
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            team.Add2RoleMemberList(new MemberResume
            {
                roleId = self.ID,
                career = (CareerType.CT)self.TypeID,
                fighting = self.Fighting,
                inFighting = self.IsInBattle,
                level = self.Lv,
                vipLv = self.VipLv,
                name = self.Name,
                friendshipValue = friendship,
            });
        }
        return team;
    }

    private void OnJoinTeamNty(JoinTeamNty down)
    {
        MyTeamData = Join(down);
        Welcome(MyTeamData);
        TellNewTeam();
    }

    private static TeamData Join(JoinTeamNty down)
    {
        var info = down.teamInfo;
        var team = new TeamData(info.teamId, (long)info.leaderId)
        {
            TeamName = info.teamName,
            MinLV = info.minLv,
            MaxLV = info.maxLv,
            IsAutoAgree = info.autoAgreed,
        };
        team.TeamRoleList.AddRange(info.memberResume);
        team.PutTeamLeaderToFirst();
        team.SetTarget(down.dungeonInfo);
        return team;
    }

    private static void Welcome(TeamData team) =>
        Toast.Show(team.LeaderID == SelfID ? TeamBasicChineseID.organizeSuccessChineseID : TeamBasicChineseID.SuccessJoinInChineseID);

    private static void TellNewTeam()
    {
        EventDispatcher.Broadcast(EventNames.CreateTeamSuccess);
        EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
    }

    private void OnTeamSettingNty(TeamSettingNty down)
    {
        if (Change(MyTeamData, down))
        {
            EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
        }
    }

    private static bool Change(TeamData? team, TeamSettingNty down)
    {
        if (team?.TeamID != down.teamId)
        {
            return false;
        }
        (team.MinLV, team.MaxLV, team.TeamName, team.LeaderID) = (down.minLv, down.maxLv, down.teamName, down.leaderId);
        if (down.dungeonInfo != null)
        {
            team.SetTarget(down.dungeonInfo);
        }
        return true;
    }

    private void OnTeamChangeLeaderNty(TeamChangeLeaderNty down)
    {
        if (MyTeamData?.TeamID == down.teamId)
        {
            ChangeLeader(down.roleId);
        }
    }

    /// <summary>Who asks to join asks the new leader.</summary>
    private void ChangeLeader(long roleID)
    {
        if (MyTeamData is not { } team)
        {
            return;
        }
        team.LeaderID = roleID;
        if (roleID != SelfID)
        {
            ClearAskForJoinList();
        }
        team.PutTeamLeaderToFirst();
        EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
    }

    private void OnTeamPartnerRefreshNty(TeamPartnerRefreshNty down)
    {
        if (MyTeamData != null)
        {
            Refresh(MyTeamData, down, true);
            if (down.refreshType == TeamRefreshType.ENUM.Enter)
            {
                EventDispatcher.Broadcast(EventNames.InviteMemberUpdate, down.memberResume);
            }
            EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
        }
    }

    /// <param name="isNews">the player hasn't been told on the other link</param>
    private static void Refresh(TeamData? team, TeamPartnerRefreshNty down, bool isNews)
    {
        switch (down.refreshType)
        {
            case TeamRefreshType.ENUM.Enter:
                team?.Add2RoleMemberList(down.memberResume);
                break;
            case TeamRefreshType.ENUM.Leave when team != null:
                if (isNews)
                {
                    Toast.Show(MemberLeftText, down.memberResume.name);
                }
                team.RemoveRoleMemberByID(down.memberResume.roleId);
                break;
            case TeamRefreshType.ENUM.Update:
                team?.Update2RoleMemberList(down.memberResume);
                break;
        }
    }

    private void OnKickoffMemberRes(KickoffMemberRes down)
    {
        if (MyTeamData != null)
        {
            MyTeamData.RemoveRoleMemberByID(down.roleId);
            EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
        }
    }

    private void OnPartnerLeaveTeamRes(PartnerLeaveTeamRes down)
    {
        if (MyTeamData?.TeamID == down.teamId)
        {
            LeaveTeam();
        }
    }

    private void LeaveTeam()
    {
        if (MyTeamData != null)
        {
            ClearTeamData(false);
            EventDispatcher.Broadcast(EventNames.LeaveTeamNty);
        }
    }

    private static TeamDungeonInfo MakeTarget(DungeonType.ENUM dungeonType, List<int>? dungeonParams) => new()
    {
        dungeonType = dungeonType,
        dungeonParams = { dungeonParams ?? [] },
    };

    private static string GetSetting(string key) => GameTables.Instance.Row<team>(key)?.value ?? "";
}
