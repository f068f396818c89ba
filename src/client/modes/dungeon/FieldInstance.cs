using Package;

namespace Game;

/// <summary>A fight of a task in a copy of the open land. The server runs and judges it; what follows is up to the task.</summary>
public sealed class FieldInstance : BattleInstanceParent<ResultMirrorNty>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;
    private const string Progress = "TaskProgressUI";

    private FieldInstance() => Type = InstanceType.Field;

    public static FieldInstance Instance { get; } = new();

    protected override Action QuitAction => MainTaskManager.Instance.SendExitMirrorReq;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void ShowWinPose()
    {
    }

    /// <summary>Who has left already neither wins nor loses.</summary>
    public override void GetInstanceResult(ResultMirrorNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        (UIManagerControl.Instance.GetUIIfExist("BattleUI") as BattleUI)?.BtnQuitAction = null;
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            (result.isWin ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
        }
        UIManagerControl.Instance.HideUI(Progress);
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        TaskProgressUI.OpenView();
    }
}
