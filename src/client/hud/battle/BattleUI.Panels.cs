namespace Game;

// What only some modes show. Each mode begins with ResetAllInstancePart and switches on its own.
public partial class BattleUI
{
    private BattleTimeUI battleTimeUI;
    private SceneObject TeamMember;

    public void ResetAllInstancePart()
    {
        ShowBattleTimeUI(false);
        ShowTeamMember(false);
    }

    public void ShowBattleTimeUI(bool isShow) => battleTimeUI.SceneObject.SetActive(isShow);

    public void ShowTeamMember(bool isShow) => Utils.SetTransformZOn(TeamMember.Transform, isShow);

    private void InitPanels()
    {
        battleTimeUI = FindComponent<BattleTimeUI>("BattleTimeUI");
        TeamMember = FindTransform("TeamMember").SceneObject;
    }
}
