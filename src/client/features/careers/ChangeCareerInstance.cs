using GameData;
using Package;

namespace Game;

/// <summary>The fight in which another career is tried. Who wins may take it at once; either way leads back to the window.</summary>
public sealed class ChangeCareerInstance : BattleInstanceParent<object>
{
    public const int ChangeCareerInstanceDataID = 110001;

    private const int WonTitle = 530088;
    private const int WonText = 530089;
    private const int QuitTitle = 100;
    private const int QuitText = 511999;

    private ChangeCareerInstance() => Type = InstanceType.ChangeCareer;

    public static ChangeCareerInstance Instance { get; } = new();

    public override int InstanceDataID
    {
        get => ChangeCareerInstanceDataID;
        set { }
    }

    protected override Action QuitAction => static () => LocalInstanceHandler.Instance.Finish(false);

    protected override (string Title, string Text) QuitQuestion => (GameDataUtils.GetNoticeText(QuitTitle), Words.Of(QuitText));

    private static ChangeCareerInstanceManager Trial => ChangeCareerInstanceManager.Instance;

    public override void AddInstanceListeners() => Listen<bool>(LocalInstanceEvent.LocalInstanceFinish, End);

    public override void LoadSceneStart(int lastSceneID, int nextSceneID)
    {
        LocalBattleHandler.Instance.SetData([]);
        LocalInstanceHandler.Instance.SetData(InstanceData!, 0);
    }

    /// <summary>Nobody else has to be waited for.</summary>
    public override void SendClientLoadDoneReq(int sceneID) => InstanceManager.SendClientLoadDoneResp(new BattleLoadInfo());

    public override void SetCommonLogic() => LocalInstanceHandler.Instance.Start();

    public override void SetTime()
    {
        base.SetTime();
        BattleTimeManager.Instance.ClientSetBattleTime(InstanceData?.time ?? 0);
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        LeadBack();
        ShowMessageChangeCareerDialog();
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        LeadBack();
        ExitInstance();
    }

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);

    private static void End(bool isWin) => (isWin ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();

    private static void LeadBack()
    {
        SceneLoadedUIManager.Instance.IsFromBattleClick = true;
        SceneLoadedUISetting.CurrentType = SceneLoadedUISetting.SHOW_CHANGE_CAREER_UI;
        UIManagerControl.Instance.HideUI("BattleUI");
        LinkNavigationManager.BattleFinishSetting();
    }

    private static void ShowMessageChangeCareerDialog()
    {
        var name = Words.Of(GameTables.Instance.Row<ZhuanZhiJiChuPeiZhi>(Trial.dst_profession)?.jobName ?? 0);
        Dialog.Ask(Words.Of(WonText, name), () => Change(), no: ExitInstance, canTapAway: false, title: WonTitle);

        static void Change()
        {
            Trial.IsWinWithChange = true;
            ExitInstance();
        }
    }

    private static void ExitInstance()
    {
        InstanceManager.SimulateExitField();
        ChangeCareerManager.SendOutChallengeNty();
    }
}
