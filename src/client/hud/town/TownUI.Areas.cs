namespace Game;

/// <summary>The rows of buttons and the panel at the left, which slide out of the way, and what the tutorial does with them.</summary>
public partial class TownUI
{
    public const float TopRightButtonXClose = 800;
    public const float TopRightButtonXOpen = 58;
    public const float RightMoreButtonXClose = 272;
    public const float RightMoreButtonXOpen = -68;
    public const float LeftTaskTeamButtonXClose = -270;
    public const float LeftTaskTeamButtonXOpen = 0;

    private const float MakeRoomTime = 2;

    private Slides slides;
    private TopRightRow topRight;
    private MoreRow more;
    private BottomRightRow bottomRight;
    private TaskAndTeamPanel taskAndTeam;

    /// <summary>Shared with the interface of fights.</summary>
    private TopLeftTabs tabs;

    public enum TaskAndTeamState
    {
        TaskState = 1,
        TeamState = 2,
    }

    /// <summary>The row below stays open until the player closes it: the tutorial points at it.</summary>
    public bool IsForceOpenRightBottom { get => bottomRight.IsForceOpen; set => bottomRight.IsForceOpen = value; }

    public void SwitchTopRightButton(bool rightNow) => topRight.Switch(rightNow);

    public void SwitchTopRightButtonRightNow(bool isShow) => topRight.Put(isShow);

    public void SwitchTopRightButtonToShow() => topRight.Open();

    public static float GetTopRightButtonX(bool isShow) => isShow ? TopRightButtonXClose : TopRightButtonXOpen;

    public void ShowTopRightButtonsInScene(bool isShow)
    {
        topRight.ShowInScene(isShow);
        ShowSwitches();
    }

    public void SwitchRightBottom(bool isShow, bool isRightNow) => bottomRight.Switch(isShow, isRightNow);

    /// <returns>whether it was closed and has to be given back</returns>
    public bool ForceOpenRightBottom() => bottomRight.ForceOpen();

    /// <summary>Opens the row for one of its buttons.</summary>
    /// <returns>as above</returns>
    public bool LendRightBottom(Transform button) => button.IsChildOf(bottomRight.Buttons) && ForceOpenRightBottom();

    /// <summary>Others want its place, too: the chat's last lines.</summary>
    public void GiveBackRightBottom()
    {
        IsForceOpenRightBottom = false;
        SwitchRightBottom(false, false);
    }

    public void RefreshRightBottomBgPos(bool isRightNow) => bottomRight.Measure(isRightNow);

    /// <summary>The next press of its switch opens it again.</summary>
    public void CloseRightMoreButton()
    {
        more.Close();
        ShowSwitches();
    }

    public float GetRightMoreButtonX() => more.NextX;

    /// <summary>Makes room for a button that is about to come.</summary>
    /// <param name="offsets">for each of the buttons</param>
    public void MoveAreaButtons(int area, List<SceneObject>? buttons, List<Vector2> offsets)
    {
        var start = area switch
        {
            2 => FindComponent<RectTransform>("ButtonsLeftBase").AnchoredPosition,
            3 => FindComponent<RectTransform>("ButtonsTopRightBase").AnchoredPosition,
            _ => Vector2.Zero,
        };
        for (var i = 0; i < buttons?.Count; i++)
        {
            var button = (RectTransform)buttons[i].Transform;
            if (SceneObject.ActiveInHierarchy)
            {
                StartRoutine(Auto.MoveToAnchoredPosition(button, start + offsets[i], MakeRoomTime, EaseType.Linear));
            }
            else
            {
                button.AnchoredPosition = start + offsets[i];
            }
        }
    }

    /// <summary>Shows up to two tabs, or none.</summary>
    public void ShowTopLeftTabs(bool isShow, params TopLeftTabData[] args) => tabs.ShowTopLeftTabs(isShow, args);

    /// <summary>Without any panel to show there is nothing to switch.</summary>
    public void ShowTaskAndTeam(bool isShow) => taskAndTeam.Show(isShow && (m_goMainTaskRootUI != null || m_teamTownUI != null));

    public void UpdateTaskOrTeamState() => taskAndTeam.UpdateTaskOrTeamState();

    public float GetLeftTeamButtonX() => taskAndTeam.NextX;

    private void BindAreas()
    {
        slides = new Slides(this);
        topRight = new TopRightRow(this, slides);
        more = new MoreRow(this, slides, ShowSwitches);
        bottomRight = new BottomRightRow(this, slides, isShow =>
        {
            if (SceneObject.ActiveInHierarchy)
            {
                ShowChatTipUI(true, !isShow);
            }
        });
        taskAndTeam = new TaskAndTeamPanel(this, slides);
        tabs = new TopLeftTabs(this);
    }

    private void ShowSwitches()
    {
        topRight.ShowSwitch();
        more.ShowSwitch();
        ShowDotsOfSwitches();
    }

    private void OnClickOpenTask() => taskAndTeam.Choose(TaskAndTeamState.TaskState);

    /// <summary>The team's page; who has a team is taken to it.</summary>
    private void OnClickOpenTeam()
    {
        if (!SystemOpenManager.IsSystemClickOpen(SystemID.TownTeam, 0, true))
        {
            return;
        }
        taskAndTeam.Choose(TaskAndTeamState.TeamState);
        UpdateTeamChatTip(null);
        if (TeamBasicManager.Instance.IsHaveTeam())
        {
            LinkNavigationManager.OpenTeamBasicUI();
        }
    }
}
