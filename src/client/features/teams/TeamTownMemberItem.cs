using Package;

namespace Game;

/// <summary>Somebody of the team, in town. The leader finds a menu behind the head.</summary>
public class TeamTownMemberItem : BaseUIBehaviour
{
    private MemberResume? m_memberResume;

    public void RefreshUI(MemberResume member)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        m_memberResume = member;
        ResourceManager.SetSprite(FindComponent<Image>("Face"), UIUtils.GetRoleSmallIcon((int)member.career));
        SetText("NameLab", member.name);
        SetText("LevelLab", "Lv." + member.level);
        SetText("num", member.hp.ToString());
        Show("leaderIcon", TeamBasicManager.Instance.MyTeamData?.LeaderID == member.roleId);
        Show("helpIcon", member.isOffline == 1);
        Show("InFightingStatusIcon", member.inFighting);
    }

    protected override void InitUI()
    {
        base.InitUI();
        FindComponent<ButtonCustom>("HeadIcon").onClickCustom = _ => OnClickHeadIcon();
    }

    private void OnClickHeadIcon()
    {
        if (m_memberResume is not { } member || !TeamBasicManager.Instance.IsTeamLeader())
        {
            return;
        }
        var buttons = new List<ButtonInfoData>();
        if (member.isOffline != 1)
        {
            buttons.Add(PopButtonTabsManager.GetButtonData2ChangeLeader(member.roleId, member.name));
        }
        buttons.Add(PopButtonTabsManager.GetButtonData2LeaveTeam(member.roleId, member.name));
        PopButtonsAdjustUIViewModel.Open(FindTransform("PopButtonRoot"));
        PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(buttons);
    }

    private void SetText(string name, string content) => FindComponent<Text>(name).Content = content;

    private void Show(string part, bool isShow) => FindTransform(part).SceneObject.SetActive(isShow);
}
