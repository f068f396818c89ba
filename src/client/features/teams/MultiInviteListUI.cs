using Package;

namespace Game;

/// <summary>Whose names the list of invitations shows.</summary>
public enum ButtonInviteType
{
    None = 0,
    friend = 1,
    guild = 2,
}

/// <summary>Whom the leader can invite into the team: friends and members of the guild, or friends who are away.</summary>
public class MultiInviteListUI : UIBase<MultiInviteListUI>
{
    private const string LitTab = "fenleianniu_1";
    private const string DimTab = "fenleianniu_2";

    private ListPool rows;
    private ButtonInviteType currentInviteType = ButtonInviteType.friend;
    private bool bOffline;

    /// <summary>Since the last showing. They are asked for when somebody looks.</summary>
    private bool bHasRequestOfflineList;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    /// <summary>Asks who is there; the answer fills the window.</summary>
    public static void Open()
    {
        Teams.SendGetRoleResumeListReq(0);
        LinkNavigationManager.OpenInFrontOfTown("InviteUI");
    }

    /// <summary>The strongest first.</summary>
    public void InitUIData()
    {
        var roles = Teams.UpdateInviteList(Choose().FindAll(static role => Teams.MyTeamData?.IsMember(role.roleId) != true));
        roles.Sort(static (one, other) => other.role.fighting.CompareTo(one.role.fighting));
        rows.Create(roles.Count, index => rows.GetItemComponent<MultiInviteItem>(index).UpdateRow(roles[index], bOffline));
        FindTransform("Tips").SceneObject.SetActive(roles.Count == 0);
        FindTransform("ButtonZone").SceneObject.SetActive(!bOffline);
    }

    public void SetBtnState()
    {
        Light("OnLineBtn", "btnText", !bOffline);
        Light("OffLineBtn", "btnText", bOffline);
        Light("friend", "friendText", currentInviteType == ButtonInviteType.friend);
        Light("guild", "guildText", currentInviteType == ButtonInviteType.guild);
    }

    protected override void InitUI()
    {
        base.InitUI();
        rows = FindComponent<ListPool>("Contair");
        On("OnLineBtn", () => SetOffline(false));
        On("OffLineBtn", () => SetOffline(true));
        On("friend", () => SetType(ButtonInviteType.friend));
        On("guild", () => SetType(ButtonInviteType.guild));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateCanInviteListByTeamBasic, InitUIData);
        Listen(EventNames.UpdateTeamBasicInfo, InitUIData);
        Listen(EventNames.LeaveTeamNty, Close);
    }

    protected override void UpdateDataUI()
    {
        bHasRequestOfflineList = false;
        SetOffline(bOffline);
    }

    private List<MemberResume> Choose() => (bOffline, currentInviteType) switch
    {
        (true, _) => Teams.buddyRoleListOffLine,
        (_, ButtonInviteType.guild) => Teams.guildRoleList,
        _ => Teams.buddyRoleList,
    };

    private void SetOffline(bool isOffline)
    {
        bOffline = isOffline;
        SetBtnState();
        InitUIData();
        if (isOffline && !bHasRequestOfflineList)
        {
            bHasRequestOfflineList = true;
            Teams.SendGetRoleResumeListReq(1);
        }
    }

    private void SetType(ButtonInviteType type)
    {
        currentInviteType = type;
        SetBtnState();
        InitUIData();
    }

    private void Light(string button, string label, bool isLight) =>
        UIHelper.SetFenLeiAnNiuImg(FindTransform(button).SceneObject, isLight ? LitTab : DimTab, isLight, label);
}
