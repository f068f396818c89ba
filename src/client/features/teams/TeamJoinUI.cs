/*
 * Lets the player search for teams by target, then join, create or quickly enter one. Pressing a
 * tab or one of its buttons leads to Search, which starts at page one and sends the request; the
 * answer arrives as an event, and RefreshUI draws the list that TeamBasicManager holds. Scrolling
 * to the end asks for the next page through LoadMore. currentBtnTypeItem holds the pressed tab,
 * and refreshing, creating and quick entry do nothing without it.
 */
using Package;

namespace Game;

/// <summary>The hall of open teams: at the left what they are for, at the right who looks for members, page by page.</summary>
public class TeamJoinUI : UIBase<TeamJoinUI>
{
    private const int numPerPage = 10;

    /// <summary>Milliseconds between two calls to all teams.</summary>
    private const uint QuickRest = 2000;

    private ListPool btnListPool;
    private ListPool rows;
    private TeamBtnTypeItem? currentBtnTypeItem;

    /// <summary>The next page to ask for.</summary>
    private int currentPage = 1;

    /// <summary>A further page is on its way.</summary>
    private bool haseRequire;

    private uint quickBtnTimerID;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    public void RefreshLeftBtnList()
    {
        var targets = TeamBasicManager.GetTeamTargetFirstTypeCfgList();
        var selected = Teams.SelectTeamTargetID;
        var isOpen = TeamBasicManager.CheckSelectTeamTargetIsOpen(selected);
        // Must be null while the tabs are built: SetSelectTeamTargetID broadcasts a click, and
        // OnClickTeamTargetSecondBtn ignores it as long as no tab is current. Only OnClickTabBtn
        // then searches, once instead of twice.
        currentBtnTypeItem = null;
        btnListPool.Create(targets.Count, index =>
        {
            var tab = btnListPool.GetItemComponent<TeamBtnTypeItem>(index);
            tab.UpdateUI(targets[index].Id);
            tab.TeamFirstBtn.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickTabBtn(tab);
            // Presses the tab of the remembered target if that is open, otherwise the first tab.
            if (isOpen ? tab.SetSelectTeamTargetID(selected) : index == 0)
            {
                OnClickTabBtn(tab);
            }
        });
    }

    public void RefreshUI()
    {
        if (Teams.QueryTeamList is { } found)
        {
            // Counts the full pages received: 20 teams give 2, and LoadMore raises that to 3
            // before it asks.
            currentPage = found.Count / numPerPage;
            RefreshTeamInfoList(found);
        }
    }

    public void RefreshTeamInfoList(List<TeamBaseInfo> teamList)
    {
        ShowPart("NoTeamTipText", teamList.Count == 0);
        TeamBaseInfo[] shown = [.. teamList]; // the next search empties it
        rows.Create(shown.Length, index => rows.GetItemComponent<TeamInfoItem>(index).RefreshUI(shown[index]));
        // The answer is here, so scrolling may ask again.
        haseRequire = false;
    }

    public void OnSendQueryTeamInfo(int type, List<int> param)
    {
        // Fewer than ten teams make the page 0 in RefreshUI; requests start at 1.
        currentPage = Math.Max(1, currentPage);
        Teams.SendFindTeamInfoReq(currentPage, GetSearchedType(type), param);
    }

    public void SetQuickBtnState(bool isEnable) => Enable("BtnQuick", isEnable);

    protected override void InitUI()
    {
        base.InitUI();
        btnListPool = FindComponent<ListPool>("TeamFirstTypeTab");
        rows = FindComponent<ListPool>("Contair");
        On("BtnRefresh", OnClickRefresh);
        On("BtnCreate", OnClickCreateBtn);
        On("BtnQuick", OnClickBtnQuick);
        FindComponent<ScrollView>("ListViewTeamInfo").ValueChanged = LoadMore;
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateQueryTeamBaseInfoList, RefreshUI);
        Listen(EventNames.CreateTeamSuccess, Close);
        Listen<TeamSecondBtnTypeItem>(EventNames.OnClickTeamTargetSecondBtn, OnClickTeamTargetSecondBtn);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, OnClickRefresh); // overnight roles grow
    }

    protected override void UpdateDataUI()
    {
        // Clears what an earlier showing may have left, the quick button's rest and the old rows,
        // before the tabs start a new search.
        StopResting();
        rows.Clear();
        RefreshLeftBtnList();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // With null, RefreshUI and LoadMore do nothing.
        Teams.QueryTeamList = null;
        btnListPool.Clear();
        StopResting();
    }

    /// <summary>
    /// Types 0 and 1 are searched as Other; from 2 on the number is the type itself. A tab without
    /// a row reports 0.
    /// </summary>
    private static DungeonType.ENUM GetSearchedType(int type) => type < 2 ? DungeonType.ENUM.Other : (DungeonType.ENUM)type;

    private void OnClickTabBtn(TeamBtnTypeItem tab)
    {
        // Closes the tab pressed before. Pressing the same tab again skips this and only folds or
        // unfolds its buttons below, though it still searches.
        if (currentBtnTypeItem is { } last && last != tab)
        {
            (last.Selected, last.IsShowSecond) = (false, false);
        }
        currentBtnTypeItem = tab;
        (tab.Selected, tab.IsShowSecond) = (true, !tab.IsShowSecond);
        Search(tab.DungeonType, tab.DungeonParams);
    }

    /// <summary>Its tab may be about to be pressed, which searches for the same.</summary>
    private void OnClickTeamTargetSecondBtn(TeamSecondBtnTypeItem button)
    {
        if (currentBtnTypeItem != null)
        {
            Search(button.DungeonType, button.DungeonParams);
        }
    }

    /// <summary>From the first page on.</summary>
    private void Search(int type, List<int> param)
    {
        (currentPage, haseRequire) = (1, false);
        // An empty list also keeps LoadMore quiet until the first page has come.
        Teams.QueryTeamList?.Clear();
        OnSendQueryTeamInfo(type, param);
    }

    private void OnClickRefresh()
    {
        if (currentBtnTypeItem is { } tab)
        {
            Search(tab.DungeonType, tab.DungeonParams);
        }
    }

    private void LoadMore(Vector2 position)
    {
        // Y at 0 or below is taken as the lower end. haseRequire allows one request at a time,
        // since scrolling can report the same end repeatedly.
        if (position.Y <= 0 && !haseRequire && !Teams.CanNotRequire && currentBtnTypeItem is { } tab && Teams.QueryTeamList is { Count: > 0 })
        {
            haseRequire = true;
            currentPage++;
            OnSendQueryTeamInfo(tab.DungeonType, tab.DungeonParams);
        }
    }

    private void OnClickBtnQuick()
    {
        if (currentBtnTypeItem is not { } tab)
        {
            return;
        }
        Teams.SendQuickEnterTeamReq((DungeonType.ENUM)tab.DungeonType, tab.DungeonParams);
        SetQuickBtnState(false);
        // Locks the button for two seconds, whatever the answer is.
        quickBtnTimerID = TimerHeap.AddTimer(QuickRest, 0, StopResting);
    }

    private void StopResting()
    {
        // Also called on opening and closing, so that a timer from an earlier click cannot end a
        // later rest too soon.
        TimerHeap.DelTimer(quickBtnTimerID);
        SetQuickBtnState(true);
    }

    private void OnClickCreateBtn()
    {
        // Does nothing for somebody who already has a team.
        if (Teams.IsHaveTeam() || currentBtnTypeItem is not { } tab)
        {
            return;
        }
        var type = GetSearchedType(tab.DungeonType);
        // Where no row fits the target, 0 is passed as the system.
        Teams.OnMakeTeamByDungeonType(type, tab.DungeonParams, TeamBasicManager.GetTeamTargetCfg(type, tab.DungeonParams)?.SystemId ?? 0);
    }
}
