/*
 * Shows the player's own team in a window of two pages: the team itself and, for its leader, the
 * people who ask to join. InitUI finds the parts and ties the buttons, AddListeners ties the
 * events, and UpdateDataUI opens the team page. ShowPage leads from one page to the other: it
 * stores currentState, lights the tabs, then refreshes the chosen page. Team data is read anew
 * from TeamBasicManager at each refresh; the buttons send requests through that manager and leave
 * the data itself alone.
 */
using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The page of the team's window.</summary>
public enum TeamBasicBtnState
{
    TeamInfoBtn = 1,
    TeamApplicationBtn = 2,
}

/// <summary>The team of the role: its members and its target, and, for the leader, who wants to join.</summary>
public class TeamBasicUI : UIBase<TeamBasicUI>
{
    private const string LitTab = "fenleianniu_1";
    private const string DimTab = "fenleianniu_2";
    private const string SettingView = "TeamSettingUI";
    /// <summary>
    /// Compared with Button in the row of a target: the leader sees GoToDungeonBtn only where the
    /// row holds this value.
    /// </summary>
    private const int EnterButton = 1;

    // Words.
    private const int RecruitText = 530381;

    /// <summary>What is more experience worth, in per cent, for a team of one, two, three.</summary>
    private readonly List<int> addExpCfgList = [];

    private ListPool teamMemberListPool;
    private ListPool applications;
    private Text noTeamTipText;
    private TeamBasicBtnState currentState;
    private bool isAutoJoin;

    private static TeamData? Team => TeamBasicManager.Instance.MyTeamData;

    public void RefreshUI()
    {
        // Without a team the old content stays. RefreshTeamInfoText, RefreshTeamAddExp and
        // SetTeamAutoJoin read Team without a check of their own, so whoever calls them directly
        // must make sure that there is a team.
        if (Team is not { } team)
        {
            return;
        }
        SetBtnVisible(TeamBasicManager.Instance.IsTeamLeader());
        RefreshMemberList(team.TeamRoleList);
        RefreshTeamInfoText();
        RefreshTeamAddExp();
        SetTeamAutoJoin();
    }

    /// <summary>
    /// Fills as many rows as a full team has. Places beyond the end of memberList get null, so the
    /// row of somebody who has left is refreshed too.
    /// </summary>
    public void RefreshMemberList(List<MemberResume> memberList) => teamMemberListPool.Create(
        TeamBasicManager.TeamMemberFullNum, index => teamMemberListPool.GetItemComponent<TeamMemberItem>(index).RefreshUI(memberList.ElementAtOrDefault(index)));

    public void RefreshTeamInfoText()
    {
        SetText("TeamTargetText", TeamBasicManager.GetTeamTargetName(Team!.TargetDungeonType, Team.ChallengeIDParams));
        SetText("TeamLvText", $"{Team.MinLV}-{Team.MaxLV}");
        SetDungeonType(Team.TargetDungeonType);
    }

    public void RefreshTeamAddExp()
    {
        // The bonus for n members stands at index n - 1, and the smaller count keeps the index
        // inside the list. With bonuses of 0, 5 and 10 and two members, count is 2, the text is
        // "5%" and the first two stars light up. With no members or no bonuses the text is empty
        // and no star is lit.
        var count = Math.Min(Team!.TeamRoleList.Count, addExpCfgList.Count);
        SetText("AddExpText", count > 0 ? $"{addExpCfgList[count - 1]}%" : "");
        for (var star = 1; star <= TeamBasicManager.TeamMemberFullNum; star++)
        {
            ShowPart($"ImageStar{star}_1", star <= count);
        }
    }

    public void SetTeamAutoJoin()
    {
        // Overwrites what a click has set in advance, so the tick returns to the team's own value
        // at each refresh.
        isAutoJoin = Team!.IsAutoAgree;
        ShowPart("BtnAutoJoinSelect", isAutoJoin);
    }

    /// <summary>The leader leads the team from here to the targets that allow it.</summary>
    public void SetDungeonType(DungeonType.ENUM type) => ShowPart(
        "GoToDungeonBtn",
        TeamBasicManager.GetTeamTargetCfg(type, Team?.ChallengeIDParams ?? []) is { Button: EnterButton } && TeamBasicManager.Instance.IsTeamLeader());

    /// <param name="isShow">what only leaders do</param>
    public void SetBtnVisible(bool isShow)
    {
        ShowPart("ApplicationListBtn", isShow);
        ShowPart("WorldRecruiteBtn", isShow);
        ShowPart("BtnManager", isShow);
        ShowPart("BtnAutoJoinTeam", isShow);
        ShowPart("BtnAutoJoinTeamTip", isShow);
        // Somebody who no longer leads may not stay on the application page. ShowPage calls
        // RefreshUI, which comes back here; that ends after one round because currentState has
        // already been changed by then.
        if (!isShow && currentState == TeamBasicBtnState.TeamApplicationBtn)
        {
            ShowPage(TeamBasicBtnState.TeamInfoBtn);
        }
    }

    public void SetBtnState()
    {
        // Any value but TeamInfoBtn counts as the application page, even the initial 0, so
        // ShowPage has to choose a page first.
        var isTeam = currentState == TeamBasicBtnState.TeamInfoBtn;
        SetBtnLightAndDim("TeamInfoBtn", isTeam);
        SetBtnLightAndDim("ApplicationListBtn", !isTeam);
        ShowPart("TeamInfoPanel", isTeam);
        ShowPart("TeamAskForJoinPanel", !isTeam);
    }

    public void RefreshApplicationUI()
    {
        var asking = TeamBasicManager.Instance.AskForJoinTeamList;
        noTeamTipText.SceneObject.SetActive(asking.Count == 0);
        applications.Create(asking.Count, index =>
        {
            // The list is not copied here, so the index is checked again when a row is filled, in
            // case the list has become shorter since Create was called.
            if (index < asking.Count)
            {
                applications.GetItemComponent<TeamApplicationItem>(index).RefreshUI(asking[index]);
            }
        });
    }

    public void UpadateAskForJoinList() => ShowPart("ButtonOpenTeamBadge", TeamBasicManager.Instance.AskForJoinTeamList.Count > 0);

    public void UpdateWorldRecruitDownCount(int countDownSecond) =>
        ShowRecruitRest(FindComponent<ButtonCustom>("WorldRecruiteBtn"), "btnText", countDownSecond);

    /// <param name="countDownSecond">below 0 everybody can be asked again</param>
    internal static void ShowRecruitRest(ButtonCustom button, string caption, int countDownSecond)
    {
        // 0 still belongs to the wait: 3 and 0 show as red numbers on a disabled button, and only
        // -1 brings back the usual words and enables it.
        button.Enabled = countDownSecond < 0;
        button.Transform.Find(caption)!.GetComponent<Text>()!.Content =
            countDownSecond < 0 ? Words.Of(RecruitText) : $"<color=#ff0000>{countDownSecond}</color>";
    }

    protected override void InitUI()
    {
        base.InitUI();
        teamMemberListPool = FindComponent<ListPool>("TeamMemberList");
        applications = FindComponent<ListPool>("Contair");
        noTeamTipText = FindComponent<Text>("NoTeamTipText");
        ReadBonus();
        On("TeamInfoBtn", () => ShowPage(TeamBasicBtnState.TeamInfoBtn));
        On("ApplicationListBtn", () => ShowPage(TeamBasicBtnState.TeamApplicationBtn));
        On("BtnAutoJoinTeam", OnClickBtnAutoJoin);
        On("GoToDungeonBtn", TeamBasicManager.Instance.OnGoToDungeon);
        On("WorldRecruiteBtn", static () => TeamBasicManager.Instance.SendInvitePartnerReq(0));
        On("BtnManager", OnClickSettingBtn);
        On("QuitBtn", TeamBasicManager.Instance.AskToLeave);
        On("ClearBtn", TeamBasicManager.Instance.ClearAskForJoinList);
        On("RefreshBtn", RefreshApplicationUI);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateTeamBasicInfo, RefreshUI);
        Listen(ParticularCityAttrChangedEvent.FriendshipPointChanged, RefreshUI);
        Listen(EventNames.LeaveTeamNty, Close);
        // One event, two listeners: the first rebuilds the rows, the second switches the badge,
        // which is also set when the window opens.
        Listen(EventNames.UpadateAskForJoinList, RefreshApplicationUI);
        Listen(EventNames.UpadateAskForJoinList, UpadateAskForJoinList);
        Listen<int>(EventNames.UpdateWorldRecruiteCDOnSecond, UpdateWorldRecruitDownCount);
    }

    protected override void UpdateDataUI()
    {
        ShowPage(TeamBasicBtnState.TeamInfoBtn);
        UpadateAskForJoinList();
    }

    /// <summary>Pairs of how many they are and what they get.</summary>
    private void ReadBonus()
    {
        foreach (var pair in (GameTables.Instance.Row<team>("PeopleExp")?.value ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            // Only the second number of a pair is kept, and its place in the list stands for the
            // team size, so the pairs must be in order from one member upwards. Fractions are cut
            // off: "2,7.5" adds 7. A pair without a comma throws.
            addExpCfgList.Add((int)float.Parse(pair.Split(',')[1], CultureInfo.InvariantCulture));
        }
    }

    private void ShowPage(TeamBasicBtnState page)
    {
        // Must come before the refresh, since SetBtnState and SetBtnVisible both read it.
        currentState = page;
        SetBtnState();
        if (page == TeamBasicBtnState.TeamInfoBtn)
        {
            RefreshUI();
        }
        else
        {
            RefreshApplicationUI();
        }
    }

    /// <summary>The team changes when the server has heard.</summary>
    private void OnClickBtnAutoJoin()
    {
        // The tick moves at once, ahead of the answer. A request goes out only from the leader and
        // only if the new value differs from the team's, so two quick clicks that end where they
        // began send nothing the second time.
        isAutoJoin = !isAutoJoin;
        ShowPart("BtnAutoJoinSelect", isAutoJoin);
        if (TeamBasicManager.Instance.IsTeamLeader() && isAutoJoin != Team!.IsAutoAgree)
        {
            TeamBasicManager.Instance.SendAutoAgreedSettingReq(isAutoJoin);
        }
    }

    private static void OnClickSettingBtn()
    {
        // Asked again at the click, because the button's visibility is only as recent as the last
        // refresh.
        if (TeamBasicManager.Instance.IsTeamLeader())
        {
            LinkNavigationManager.OpenInFrontOfTown(SettingView);
        }
    }

    private void SetBtnLightAndDim(string button, bool isLight) =>
        UIHelper.SetFenLeiAnNiuImg(FindTransform(button).SceneObject, isLight ? LitTab : DimTab, isLight, "btnText");
}
