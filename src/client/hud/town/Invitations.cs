namespace Game;

/// <summary>Others ask the role for something: teams to join them, applicants to be let into its guild, friends to help with their carts.</summary>
public class Invitations : BaseUIBehaviour
{
    private const uint InvitationTime = 30000;

    private uint teamBeInviteTimerID;

    public void Show()
    {
        UpdateKuaFuBeInvitedUI();
        UpdateTeamBeInvitedUI();
        UpdateShowGuildApplicationTip();
        CheckTramcarInviteMessage();
    }

    /// <summary>The oldest invitation is forgotten when the list has rested for a while.</summary>
    public void UpdateTeamBeInvitedUI()
    {
        var isInvited = TeamBasicManager.Instance.BeInviteList.Count > 0;
        ShowPart("TeamBeInvitedTip", isInvited);
        TimerHeap.DelTimer(teamBeInviteTimerID);
        if (isInvited && SceneObject.ActiveInHierarchy)
        {
            teamBeInviteTimerID = TimerHeap.AddTimer(InvitationTime, 0, TeamBasicManager.Instance.TeamInviteTimeOut);
        }
    }

    public void UpdateKuaFuBeInvitedUI() => ShowPart("KuaFuBeInvitedTip", KuaFuActivityManager.Instance.TeamInviteInfo != null);

    public void UpdateShowGuildApplicationTip() => ShowPart("guildApplicationTip", GuildManager.Instance.ApplicationPlayers is { Count: > 0 });

    public void CheckTramcarInviteMessage()
    {
        if (SceneObject.ActiveInHierarchy && TramcarManager.Instance is { IsDontShowAgainBeInvite: false, InviteMessage.Count: > 0 })
        {
            LinkNavigationManager.OpenInFrontOfTown("TramcarBeInviteUI");
        }
    }

    public void Hide() => TimerHeap.DelTimer(teamBeInviteTimerID);

    protected override void InitUI()
    {
        On("TeamBeInvitedTip", OnClickTeamBeInvited);
        On("KuaFuBeInvitedTip", () => ShowPart("KuaFuBeInvitedTip", false));
        On("guildApplicationTip", OnClickGuildApplicationTip);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateBeInvitedCount, UpdateTeamBeInvitedUI);
        Listen(EventNames.UpdateBeInvitedKuaFuCount, UpdateKuaFuBeInvitedUI);
        Listen(EventNames.UpdateGuildApplication, UpdateShowGuildApplicationTip);
        Listen(EventNames.TramcarInviteFriendNty, CheckTramcarInviteMessage);
    }

    private void OnClickTeamBeInvited()
    {
        if (TeamBasicManager.Instance.BeInviteList.Count > 0)
        {
            TeamBasicManager.Instance.HandleTeamInvite();
            UpdateTeamBeInvitedUI(); // others may wait behind it
        }
    }

    private static void OnClickGuildApplicationTip()
    {
        if (GuildManager.Instance.CheckMemberHasPrivilege(GuildPrivilegeState.AcceptOrRefuseMember))
        {
            LinkNavigationManager.OpenInFrontOfTown("GuildApplicationUI");
        }
    }
}
