using Package;

namespace Game;

/// <summary>A place in the team: who stands there and what the player can do about it, or the way to invite somebody.</summary>
public class TeamMemberItem : BaseUIBehaviour
{
    private MemberResume? m_memberResume;

    public void RefreshUI(MemberResume? memberResume)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        m_memberResume = memberResume;
        ShowPart("NoMember", memberResume == null);
        ShowPart("Invitation", TeamBasicManager.Instance.IsTeamLeader());
        ShowPart("HaveMember", memberResume != null);
        if (memberResume is { } member)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), UIUtils.GetRoleSmallIcon((int)member.career));
            SetText("roleName", member.name);
            SetText("roleLV", "Lv." + member.level);
            SetText("roleFighting", member.fighting.ToString());
            SetText("friendshipValue", member.friendshipValue.ToString());
            ShowPart("leaderIcon", TeamBasicManager.Instance.MyTeamData?.LeaderID == member.roleId);
            ShowPart("helpIcon", member.isOffline == 1);
            FindComponent<VipMark>("Vip").Show(member.vipLv);
        }
        SetButtonVisible();
    }

    public void SetButtonVisible()
    {
        var isSelf = m_memberResume?.roleId == EntityWorld.Instance.EntSelf?.ID;
        var canRule = m_memberResume != null && !isSelf && TeamBasicManager.Instance.IsTeamLeader();
        FindComponent<ButtonCustom>("HeadFrame").Enabled = !isSelf;
        ShowPart("BtnQuit", isSelf);
        ShowPart("BtnKickOff", canRule);
        ShowPart("BtnChangeLeader", canRule && !TeamBasicManager.Instance.IsOffLine(m_memberResume!.roleId));
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("NoMember", OnClickNoMemberBtn);
        On("HeadFrame", OnClickHaveMemberBtn);
        On("BtnQuit", TeamBasicManager.Instance.AskToLeave);
        On("BtnChangeLeader", () => PopButtonTabsManager.GetButtonData2ChangeLeader(m_memberResume!.roleId, m_memberResume.name).onCall!());
        On("BtnKickOff", () => PopButtonTabsManager.GetButtonData2LeaveTeam(m_memberResume!.roleId, m_memberResume.name).onCall!());
    }

    /// <summary>The team's window makes room when the player looks at him.</summary>
    private void OnClickHaveMemberBtn() => PopButtonTabsManager.Open(
        FindTransform("HeadFrame"), PopButtonTabsManager.GetMeeting(m_memberResume!.roleId, static () => UIManagerControl.Instance.HideUI("TeamBasicUI")));

    private static void OnClickNoMemberBtn()
    {
        if (TeamBasicManager.Instance.IsTeamLeader())
        {
            MultiInviteListUI.Open();
        }
    }
}
