using Package;

namespace Game;

/// <summary>Somebody of the team, in town. Behind the head there is a menu.</summary>
public class TeamTownMemberItem : BaseUIBehaviour
{
    private MemberResume? m_memberResume;

    public void RefreshUI(MemberResume member)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        if (m_memberResume?.roleId != member.roleId)
        {
            UpdateTeamChatTip(null); // somebody else said that
        }
        m_memberResume = member;
        ResourceManager.SetSprite(FindComponent<Image>("Face"), UIUtils.GetRoleSmallIcon((int)member.career));
        SetText("NameLab", member.name);
        SetText("LevelLab", "Lv." + member.level);
        SetText("num", member.hp.ToString());
        FindComponent<VipMark>("Vip").Show(member.vipLv);
        ShowPart("leaderIcon", TeamBasicManager.Instance.MyTeamData?.LeaderID == member.roleId);
        ShowPart("helpIcon", member.isOffline == 1);
        ShowPart("InFightingStatusIcon", member.inFighting);
    }

    /// <summary>What the team has said last; null once it has been there long enough.</summary>
    public void UpdateTeamChatTip(ChatManager.ChatInfo? chatInfo) => FindComponent<ChatInfo2Bubble>("TeamTalkToot").Hear(m_memberResume?.roleId ?? 0, chatInfo);

    protected override void InitUI()
    {
        base.InitUI();
        FindComponent<ButtonCustom>("HeadIcon").onClickCustom = _ => OnClickHeadIcon();
    }

    private void OnClickHeadIcon()
    {
        if (m_memberResume is not { } member || member.roleId == EntityWorld.Instance.EntSelf?.ID)
        {
            return;
        }
        var buttons = PopButtonTabsManager.GetMeeting(member.roleId);
        if (TeamBasicManager.Instance.IsTeamLeader())
        {
            if (member.isOffline != 1)
            {
                buttons.Add(PopButtonTabsManager.GetButtonData2ChangeLeader(member.roleId, member.name));
            }
            buttons.Add(PopButtonTabsManager.GetButtonData2LeaveTeam(member.roleId, member.name));
        }
        PopButtonTabsManager.Open(FindTransform("PopButtonRoot"), buttons);
    }
}
