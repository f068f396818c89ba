/*
 * Keeps the role's team, the invitations it has received and the roles that ask to join. Server
 * messages fill all three and raise an event for each change. Invitations form a queue:
 * HandleTeamInvite takes the oldest and asks the player, TeamInviteTimeOut drops the oldest
 * unanswered, and either button of the dialog sends its answer through SendPartnerAnswerReq.
 */
using Package;

namespace Game;

/// <summary>The team of the role, who invites it and who wants to join.</summary>
public partial class TeamBasicManager : BaseSubSystemManager
{
    public static TeamBasicManager Instance { get; } = new();

    /// <summary>Null for who is in none.</summary>
    public TeamData? MyTeamData { get; private set; }

    /// <summary>The oldest first.</summary>
    public List<PartnerBeInviteRoleNty> BeInviteList { get; } = [];

    /// <summary>Who has asked the role's team.</summary>
    public List<MemberResume> AskForJoinTeamList { get; } = [];

    public bool IsHaveTeam() => MyTeamData != null;

    /// <summary>Shows the oldest invitation.</summary>
    public void HandleTeamInvite()
    {
        // Does nothing on an empty list; otherwise it also takes out the first entry for use
        // below.
        if (BeInviteList is not [var invitation, ..])
        {
            return;
        }
        // Removed before the player has answered, so the dialog's buttons needn't touch the list.
        // They work with the captured invitation, even if others arrive meanwhile.
        BeInviteList.RemoveAt(0);
        // The first action belongs to the cancelling button and sends agree as false, the second
        // confirms and sends true. Swapping them would turn refusals into consent.
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            GameDataUtils.GetChineseContent(530133),
            string.Format(GameDataUtils.GetChineseContent(530132), invitation.inviteResume.name),
            () => SendPartnerAnswerReq(invitation.teamId, invitation.inviteResume.roleId, false),
            () => SendPartnerAnswerReq(invitation.teamId, invitation.inviteResume.roleId, true),
            GameDataUtils.GetChineseContent(502027),
            GameDataUtils.GetChineseContent(505114));
        if (BeInviteList.Count > 0)
        {
            EventDispatcher.Broadcast(EventNames.UpdateBeInvitedCount);
        }
    }

    /// <summary>The oldest invitation is too old.</summary>
    public void TeamInviteTimeOut()
    {
        // The check keeps RemoveAt from throwing when the list is already empty.
        if (BeInviteList.Count > 0)
        {
            BeInviteList.RemoveAt(0);
            EventDispatcher.Broadcast(EventNames.UpdateBeInvitedCount);
        }
    }

    public void SendPartnerAnswerReq(int teamID, long inviteRoleID, bool agree) =>
        NetworkManager.Send(new PartnerAnswerReq { teamId = teamID, inviteRoleId = inviteRoleID, agree = agree }, ServerType.Depend);

    public override void Release()
    {
        MyTeamData = null;
        BeInviteList.Clear();
        AskForJoinTeamList.Clear();
    }

    protected override void AddListener()
    {
        Answer<JoinTeamNty>(down =>
        {
            // A new object replaces the former team; of the message, the leader's ID is all that
            // is kept.
            MyTeamData = new TeamData((long)down.teamInfo.leaderId);
            EventDispatcher.Broadcast(EventNames.UpdateTeamBasicInfo);
        });
        Answer<PartnerBeInviteRoleNty>(down =>
        {
            // Added at the end, which keeps the oldest at index 0, where both methods above take
            // it.
            BeInviteList.Add(down);
            EventDispatcher.Broadcast(EventNames.UpdateBeInvitedCount);
        });
        Answer<AppointJoinTeamInfoNty>(down =>
        {
            // A role that asks again is moved to the end with its new data instead of standing in
            // the list twice: 4, 9 and another request from 4 give 9, 4.
            AskForJoinTeamList.RemoveAll(known => known.roleId == down.resume.roleId);
            AskForJoinTeamList.Add(down.resume);
            EventDispatcher.Broadcast(EventNames.UpadateAskForJoinList);
        });
    }
}
