using Package;

namespace Game;

/// <summary>Inviting others, or everybody at once, and being invited. Nobody is asked again before a while has passed.</summary>
public partial class TeamBasicManager
{
    /// <summary>Stands for everybody.</summary>
    private const long World = 0;

    private const int InvitedText = 530132;

    private readonly List<InviteCdTimeData> inviteRoleId = [];
    private TimeCountDown? timeCoundDown;

    // Friends and members of the guild who could come, those who are away apart.

    public List<MemberResume> buddyRoleList { get; } = [];

    public List<MemberResume> guildRoleList { get; } = [];

    public List<MemberResume> buddyRoleListOffLine { get; } = [];

    public List<MemberResume> guildRoleListOffLine { get; } = [];

    /// <summary>The oldest first.</summary>
    public List<BeInviteData> BeInviteList { get; } = [];

    /// <param name="boffline">1 for those who are away</param>
    public void SendGetRoleResumeListReq(int boffline) => VitalSend(new GetRoleResumeListReq { isOffline = boffline });

    /// <summary>The server's clock: the device's may be put forward.</summary>
    private static DateTime Now => TimeManager.Instance.PreciseServerTime;

    /// <param name="roleID">0 asks the whole world</param>
    public void SendInvitePartnerReq(long roleID) => VitalSend(new InvitePartnerReq { roleId = roleID });

    public void SendInviteOffLinePartnerReq(long roleID) => VitalSend(new InvitingAssistReq { role_id = roleID });

    public void SendPartnerAnswerReq(long teamID, long inviteRoleID, bool agree) =>
        VitalSend(new PartnerAnswerReq { teamId = (int)teamID, inviteRoleId = inviteRoleID, agree = agree });

    /// <param name="cdTime">milliseconds until the role can be asked again</param>
    public void AddTime(long id, int cdTime)
    {
        RemoveRoleCd(id);
        inviteRoleId.Add(new InviteCdTimeData(id, Now.AddMilliseconds(cdTime)));
    }

    public void RemoveRoleCd(long id) => inviteRoleId.RemoveAll(entry => entry.roleId == id);

    /// <summary>Each with the time that it still has to be left alone.</summary>
    public List<InviteData> UpdateInviteList(List<MemberResume>? roleResumeList) => (roleResumeList ?? []).ConvertAll(role =>
    {
        var left = GetTimeLeft(inviteRoleId, role.roleId);
        if (left < 1)
        {
            RemoveRoleCd(role.roleId);
        }
        return new InviteData(left >= 1, Math.Max(0, left), role);
    });

    /// <summary>Everybody can be asked again.</summary>
    public void RemoveWorldRecruitCD()
    {
        timeCoundDown?.Dispose();
        timeCoundDown = null;
        EventDispatcher.Broadcast(EventNames.UpdateWorldRecruiteCDOnSecond, -1);
    }

    /// <summary>Shows the oldest invitation.</summary>
    public void HandleTeamInvite()
    {
        if (BeInviteList is not [var invitation, ..])
        {
            return;
        }
        var inviter = invitation.TeamMemberResume;
        Dialog.Ask(
            Words.Of(InvitedText, inviter.name),
            () => SendPartnerAnswerReq(invitation.TeamID, inviter.roleId, true),
            no: () => SendPartnerAnswerReq(invitation.TeamID, inviter.roleId, false),
            yesButton: 505114,
            noButton: 502027,
            title: 530133);
        BeInviteList.RemoveAt(0);
        if (BeInviteList.Count > 0)
        {
            EventDispatcher.Broadcast(EventNames.UpdateBeInvitedCount);
        }
    }

    /// <summary>The oldest invitation is too old.</summary>
    public void TeamInviteTimeOut()
    {
        if (BeInviteList.Count > 0)
        {
            BeInviteList.RemoveAt(0);
            EventDispatcher.Broadcast(EventNames.UpdateBeInvitedCount);
        }
    }

    /// <summary>Rounded up to whole milliseconds; below 1 the time is over.</summary>
    private static int GetTimeLeft(List<InviteCdTimeData> list, long id) =>
        list.FindIndex(entry => entry.roleId == id) is >= 0 and var place ? (int)Math.Ceiling((list[place].overTime - Now).TotalMilliseconds) : 0;

    private void AddInvitationListeners()
    {
        NetworkManager.AddListenEvent<GetRoleResumeListRes>(OnGetRoleResumeListRes, ServerType.Data);
        NetworkManager.AddListenEvent<InvitePartnerRes>(OnInvitePartnerRes, ServerType.Data);
        NetworkManager.AddListenEvent<InvitingAssistRes>(OnInviteOffLinePartnerRes, ServerType.Data);
        Answer<PartnerBeInviteRoleNty>(OnPartnerBeInviteRoleNty);
        Answer<PartnerAnswerRes>(_ => { });
        Answer<PartnerRejectNty>(down => Toast.Show(TeamBasicChineseID.RefuseTipChineseID, down.roleName));
    }

    private void OnGetRoleResumeListRes(short state, GetRoleResumeListRes? down)
    {
        if (!IsGood(state) || down == null || MyTeamData is not { } team)
        {
            return;
        }
        var isAway = down.isOffline == 1;
        Fill(isAway ? buddyRoleListOffLine : buddyRoleList, down.buddyRoleList);
        Fill(isAway ? guildRoleListOffLine : guildRoleList, down.guildRoleList);
        EventDispatcher.Broadcast(EventNames.UpdateCanInviteListByTeamBasic);

        void Fill(List<MemberResume> list, List<MemberResume> roles)
        {
            list.Clear();
            list.AddRange(roles.Where(role => !team.IsMember(role.roleId)));
        }
    }

    private void OnInvitePartnerRes(short state, InvitePartnerRes? down)
    {
        if (!IsGoodForLevel(state, TeamBasicChineseID.BeInvitedLVNotFitChineseID) || down == null)
        {
            return;
        }
        if (down.roleId == World)
        {
            HandeWorldRecruitCoundDown(down.cdTime);
        }
        else
        {
            EventDispatcher.Broadcast(EventNames.MultiInviteItemUpdate, new InviteRoleRes { roleId = down.roleId, cdTime = down.cdTime });
        }
    }

    private static void OnInviteOffLinePartnerRes(short state, InvitingAssistRes? down)
    {
        if (IsGoodForLevel(state, TeamBasicChineseID.BeInvitedLVNotFitChineseID) && down is { role_id: not World })
        {
            EventDispatcher.Broadcast(EventNames.MultiInviteItemUpdate, new InviteRoleRes { roleId = down.role_id, cdTime = down.cd_time });
        }
    }

    /// <summary>Tells the seconds until everybody can be asked again, and -1 when it is so.</summary>
    private void HandeWorldRecruitCoundDown(int countDown)
    {
        RemoveWorldRecruitCD();
        if (countDown < 1)
        {
            return;
        }
        timeCoundDown = new TimeCountDown(
            countDown,
            TimeFormat.SECOND,
            () => EventDispatcher.Broadcast(EventNames.UpdateWorldRecruiteCDOnSecond, timeCoundDown!.GetSeconds()),
            RemoveWorldRecruitCD,
            true);
    }

    private void OnPartnerBeInviteRoleNty(PartnerBeInviteRoleNty down)
    {
        BeInviteList.Add(new BeInviteData(down.teamId, down.teamName, down.inviteResume));
        Toast.Show(InvitedText, down.inviteResume.name); // other windows hide the town's mark
        EventDispatcher.Broadcast(EventNames.UpdateBeInvitedCount);
    }

    private void ClearCandidates()
    {
        buddyRoleList.Clear();
        guildRoleList.Clear();
        buddyRoleListOffLine.Clear();
        guildRoleListOffLine.Clear();
    }

    private static bool IsGood(short state)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        return state == Status.SUCCESS;
    }

    /// <param name="text">for who is too weak or too strong for the team</param>
    private static bool IsGoodForLevel(short state, int text)
    {
        if (state == Status.TEAM_LV_HAS_NOT_FIT)
        {
            Toast.Show(text);
            return false;
        }
        return IsGood(state);
    }
}

/// <summary>An invitation that waits for an answer.</summary>
public sealed record BeInviteData(long TeamID, string TeamName, MemberResume TeamMemberResume);

/// <summary>Until when a role isn't to be invited, or a team not to be asked again.</summary>
/// <param name="overTime">of the server</param>
public readonly record struct InviteCdTimeData(long roleId, DateTime overTime);

/// <summary>Somebody who could be invited.</summary>
/// <param name="isInvited">has been asked a short while ago</param>
/// <param name="cdTime">milliseconds until it can be asked again</param>
public readonly record struct InviteData(bool isInvited, int cdTime, MemberResume role);
