using Package;

namespace Game;

/// <summary>Holding the fight, and coming back to life: both are the server's to grant.</summary>
public static partial class InstanceManager
{
    // What it says to a fight that is to be held or to go on.

    public static void TryPauseSuccess() => Utils.PauseGame(true);

    public static void TryPauseFailed()
    {
        if (IsLocalBattle)
        {
            LocalBattleHandler.Instance.SetLogicResume();
        }
        else if (!IsServerBattle)
        {
            Utils.PauseGame(false);
        }
    }

    public static void TryResumeSuccess()
    {
        LocalBattleHandler.Instance.SetLogicResume();
        Utils.PauseGame(false);
    }

    public static void TryResumeFailed() => Utils.PauseGame(true);

    /// <summary>Where it is granted, everybody hears of it as of any other action of the fight.</summary>
    public static void GlobalRelive() => NetworkManager.VitalSend(new BattleReliveReq(), ServerType.Depend);

    public static void GlobalGiveUpRelive() => CurrentInstance.GiveUpRelive();

    private static void OnPauseAnswer(Action follow)
    {
        WaitUI.CloseUI(0);
        follow();
    }
}
