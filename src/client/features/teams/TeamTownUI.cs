using Package;

namespace Game;

/// <summary>The team at the left edge of the town: the others who are in it, or the ways to a team.</summary>
public class TeamTownUI : BaseUIBehaviour
{
    private readonly List<TeamTownMemberItem> teamMemberTransList = [];

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    public void RefreshUI()
    {
        var members = Teams.MyTeamData?.TeamRoleList;
        ShowPart("NoTeamRoot", members == null);
        ShowPart("HaveTeamRoot", members != null);
        if (members != null)
        {
            SetPanelVisible(members);
        }
    }

    public void UpdateWorldRecruitDownCount(int countDownSecond) =>
        TeamBasicUI.ShowRecruitRest(FindComponent<ButtonCustom>("worldRecruitBtn"), "Text", countDownSecond);

    protected override void InitUI()
    {
        base.InitUI();
        while (FindIfExist("Member" + (teamMemberTransList.Count + 1))?.GetComponent<TeamTownMemberItem>() is { } member)
        {
            teamMemberTransList.Add(member);
        }
        On("CreateTeamBtn", static () => Teams.SendOrganizeTeamReq(DungeonType.ENUM.MultiPvp, null, 0));
        On("FindTeamBtn", static () => Teams.OpenSeekTeamUI(DungeonType.ENUM.MultiPvp, 0, null));
        On("friendRecruitBtn", MultiInviteListUI.Open);
        On("worldRecruitBtn", static () => Teams.SendInvitePartnerReq(0));
        On("quitBtn", Teams.AskToLeave);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateTeamBasicInfo, RefreshUI);
        Listen(EventNames.LeaveTeamNty, RefreshUI);
        Listen<int>(EventNames.UpdateWorldRecruiteCDOnSecond, UpdateWorldRecruitDownCount);
        Listen<ChatManager.ChatInfo?>(EventNames.UpdateTeamChatTip, chatInfo => teamMemberTransList.ForEach(member => member.UpdateTeamChatTip(chatInfo)));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        RefreshUI();
    }

    private void SetPanelVisible(List<MemberResume> members)
    {
        var others = members.FindAll(static member => member.roleId != EntityWorld.Instance.EntSelf?.ID);
        ShowPart("NoMemberRoot", others.Count == 0);
        ShowPart("HaveMemberRoot", others.Count > 0);
        for (var i = 0; i < teamMemberTransList.Count; i++)
        {
            teamMemberTransList[i].SceneObject.SetActive(i < others.Count);
            if (i < others.Count)
            {
                teamMemberTransList[i].RefreshUI(others[i]);
            }
        }
    }
}
