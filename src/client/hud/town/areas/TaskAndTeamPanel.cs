namespace Game;

/// <summary>The tasks or the team. The panel slides out at the left.</summary>
public class TaskAndTeamPanel
{
    private readonly BaseUIBehaviour view;
    private readonly Slides slides;
    private readonly SceneObject mTaskAndTeamPanel;
    private readonly Image mSwitchTeamArrow;
    private TownUI.TaskAndTeamState currentTaskOrTeamState = TownUI.TaskAndTeamState.TaskState;
    private bool mIsShowTeam = true;

    public TaskAndTeamPanel(BaseUIBehaviour view, Slides slides)
    {
        (this.view, this.slides) = (view, slides);
        mTaskAndTeamPanel = view.FindTransform("TaskAndTeamPanel").SceneObject;
        mSwitchTeamArrow = view.FindComponent<Image>("BtnTaskTeamSwitch");
        view.SetUITextContentIfExist("Text", 530815, view.FindTransform("ButtonOpenTask"));
        view.SetUITextContentIfExist("Text", 502085, view.FindTransform("ButtonOpenTeam"));
        view.FindComponent<ButtonCustom>("BtnTaskTeamSwitch").onClickCustom = _ => SwitchTaskTeamButton();
        UpdateTaskOrTeamState();
    }

    public bool IsTask => currentTaskOrTeamState == TownUI.TaskAndTeamState.TaskState;

    /// <summary>Where its switch sends it next.</summary>
    public float NextX => mIsShowTeam ? TownUI.LeftTaskTeamButtonXClose : TownUI.LeftTaskTeamButtonXOpen;

    public void Show(bool isShow)
    {
        mTaskAndTeamPanel.SetActive(isShow);
        mSwitchTeamArrow.SceneObject.SetActive(isShow);
    }

    public void Choose(TownUI.TaskAndTeamState state)
    {
        currentTaskOrTeamState = state;
        UpdateTaskOrTeamState();
    }

    public void UpdateTaskOrTeamState()
    {
        Show("MainTaskUIRoot", IsTask);
        Show("OpenTaskSelect", IsTask);
        Show("TeamTownUIRoot", !IsTask);
        Show("OpenTeamSelect", !IsTask);
    }

    /// <summary>The role before may have left the team's page, or all of it out of the way.</summary>
    public void Reset()
    {
        Choose(TownUI.TaskAndTeamState.TaskState);
        if (!mIsShowTeam)
        {
            SwitchTaskTeamButton();
        }
    }

    private void SwitchTaskTeamButton()
    {
        var x = NextX;
        mIsShowTeam = !mIsShowTeam;
        // Out of the way it isn't there: a wide screen shows what lies beyond the edge of the view.
        Show("TaskAndTeamContent", true);
        slides.Slide((RectTransform)mTaskAndTeamPanel.Transform, x, () => Show("TaskAndTeamContent", mIsShowTeam));
        Show("BtnTaskTeamSwitchLeftImage", mIsShowTeam);
        Show("BtnTaskTeamSwitchRightImage", !mIsShowTeam);
    }

    private void Show(string element, bool isShown) => Utils.SetTransformZOn(view.FindTransform(element), isShown);
}
