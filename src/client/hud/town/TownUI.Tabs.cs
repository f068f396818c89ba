namespace Game;

/// <summary>The panel that shows the tasks or the team, and the tabs that a mode brings along. Both slide out at the left.</summary>
public partial class TownUI
{
    public const float LeftTaskTeamButtonXClose = -270;
    public const float LeftTaskTeamButtonXOpen = 0;

    private const float SlideTime = 0.3f;

    /// <summary>What is on its way.</summary>
    private readonly Dictionary<RectTransform, (Routine? Way, float X, Action? Arrived)> slides = [];
    private TaskAndTeamState currentTaskOrTeamState = TaskAndTeamState.TaskState;
    private SceneObject mTaskAndTeamPanel;
    private Image mSwitchTeamArrow;
    private bool mIsShowTeam = true;

    /// <summary>Shared with the interface of fights.</summary>
    private TopLeftTabs tabs;

    public enum TaskAndTeamState
    {
        TaskState = 1,
        TeamState = 2,
    }

    /// <summary>Shows up to two tabs, or none.</summary>
    public void ShowTopLeftTabs(bool isShow, params TopLeftTabData[] args) => tabs.ShowTopLeftTabs(isShow, args);

    /// <summary>Without any panel to show there is nothing to switch.</summary>
    public void ShowTaskAndTeam(bool isShow)
    {
        isShow &= m_goMainTaskRootUI != null || m_teamTownUI != null;
        mTaskAndTeamPanel.SetActive(isShow);
        mSwitchTeamArrow.SceneObject.SetActive(isShow);
    }

    public void UpdateTaskOrTeamState()
    {
        var isTask = currentTaskOrTeamState == TaskAndTeamState.TaskState;
        Utils.SetTransformZOn(FindTransform("MainTaskUIRoot"), isTask);
        Utils.SetTransformZOn(FindTransform("OpenTaskSelect"), isTask);
        Utils.SetTransformZOn(FindTransform("TeamTownUIRoot"), !isTask);
        Utils.SetTransformZOn(FindTransform("OpenTeamSelect"), !isTask);
    }

    /// <summary>Where its switch sends it next.</summary>
    public float GetLeftTeamButtonX() => mIsShowTeam ? LeftTaskTeamButtonXClose : LeftTaskTeamButtonXOpen;

    private void BindTabs()
    {
        mTaskAndTeamPanel = FindTransform("TaskAndTeamPanel").SceneObject;
        mSwitchTeamArrow = FindComponent<Image>("BtnTaskTeamSwitch");
        SetUITextContentIfExist(FindTransformByParent("ButtonOpenTask", "Text")?.GetComponent<Text>(), Words.Of(530815));
        SetUITextContentIfExist(FindTransformByParent("ButtonOpenTeam", "Text")?.GetComponent<Text>(), Words.Of(502085));
        tabs = new TopLeftTabs(this);
        UpdateTaskOrTeamState();
    }

    /// <summary>The role before may have left the team's page, or all of it out of the way.</summary>
    private void ResetTabs()
    {
        OnClickOpenTask(SceneObject);
        if (!mIsShowTeam)
        {
            SwitchTaskTeamButton(SceneObject);
        }
    }

    private void OnClickOpenTask(SceneObject go)
    {
        currentTaskOrTeamState = TaskAndTeamState.TaskState;
        UpdateTaskOrTeamState();
    }

    /// <summary>The team's page; who has a team is taken to it.</summary>
    private void OnClickOpenTeam(SceneObject go)
    {
        if (!SystemOpenManager.Instance.IsSystemClickOpen(SystemID.TownTeam, 0, true))
        {
            return;
        }
        currentTaskOrTeamState = TaskAndTeamState.TeamState;
        UpdateTaskOrTeamState();
        UpdateTeamChatTip(null);
        if (TeamBasicManager.Instance.IsHaveTeam())
        {
            LinkNavigationManager.OpenTeamBasicUI();
        }
    }

    private void SwitchTaskTeamButton(SceneObject go)
    {
        var x = GetLeftTeamButtonX();
        mIsShowTeam = !mIsShowTeam;
        // Out of the way it isn't there: a wide screen shows what lies beyond the edge of the view.
        ShowPart("TaskAndTeamContent", true);
        Slide((RectTransform)mTaskAndTeamPanel.Transform, x, () => ShowPart("TaskAndTeamContent", mIsShowTeam));
        Utils.SetTransformZOn(FindTransform("BtnTaskTeamSwitchLeftImage"), mIsShowTeam);
        Utils.SetTransformZOn(FindTransform("BtnTaskTeamSwitchRightImage"), !mIsShowTeam);
    }

    /// <summary>To the side; a hidden view is there at once. A press during the slide turns it round.</summary>
    private void Slide(RectTransform panel, float x, Action? arrived = null)
    {
        StopSlide(panel);
        if (!SceneObject.ActiveInHierarchy)
        {
            Arrive(panel, x, arrived);
            return;
        }
        var target = panel.AnchoredPosition with { X = x };
        slides[panel] = (StartRoutine(Auto.MoveToAnchoredPosition(panel, target, SlideTime, EaseType.Linear, () => Arrive(panel, x, arrived))), x, arrived);
    }

    private void StopSlide(RectTransform panel)
    {
        if (slides.Remove(panel, out var slide))
        {
            StopRoutine(slide.Way);
        }
    }

    /// <summary>Nothing moves on in a hidden view.</summary>
    private void EndSlides()
    {
        foreach (var (panel, slide) in slides.ToList())
        {
            Arrive(panel, slide.X, slide.Arrived);
        }
    }

    private void Arrive(RectTransform panel, float x, Action? arrived)
    {
        slides.Remove(panel);
        panel.AnchoredPosition = panel.AnchoredPosition with { X = x };
        arrived?.Invoke();
    }
}
