/*
 * Wires four debugging buttons to the local dungeon, the client and its fight log, and lets the
 * configuration decide at set-up whether the GM part shows.
 */
namespace Game;

// For those who make the game.
public partial class BattleUI
{
    public void ShowButtonGM(bool isShow) => FindTransform("LeftToGM").SceneObject.SetActive(isShow);

    private void InitDebugButtons()
    {
        ShowButtonGM(SystemConfig.IsBattleGMOn);
        FindComponent<ButtonCustom>("ButtonWin").onClickCustom = OnClickBtnWin;
        FindComponent<ButtonCustom>("ButtonLose").onClickCustom = static _ => ClientApp.Instance.ReInit();
        FindComponent<ButtonCustom>("ButtonPetDie").onClickCustom = static _ => ClientGMManager.Instance.ShowDebugInfo(true);
        FindComponent<ButtonCustom>("ButtonLogOn").onClickCustom = OnClickLogOn;
    }

    private static void OnClickBtnWin(SceneObject go)
    {
        // A win is granted only in a normal dungeon; in other instances the press does nothing.
        if (InstanceManager.CurrentInstanceType == InstanceType.DungeonNormal)
        {
            LocalInstanceHandler.Instance.Finish(true);
        }
    }

    private void OnClickLogOn(SceneObject go)
    {
        ClientApp.isShowFightLog = !ClientApp.isShowFightLog;
        // The flag has just been flipped, so the label tells what the next press does: Log/Off
        // while the log is on.
        FindChildComponent<Text>(go.Transform, "Text")!.Content = ClientApp.isShowFightLog ? "Log/Off" : "Log/On";
    }
}
