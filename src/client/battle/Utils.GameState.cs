namespace Game;

public static partial class Utils
{
    /// <summary>Shows the player's victory: the scene's actors and effects without the interface behind them.</summary>
    public static void WinSetting(bool win)
    {
        if (win)
        {
            PetManager.Instance.DeleteScreenFXOfBattles();
        }
        if (EntityWorld.Instance.ActSelf is { } self && self)
        {
            self.IsDisplayingByLayer = win;
        }
        SetCameraCullingMask(CamerasMgr.CameraMain, win ? CullingMaskType.Win : CullingMaskType.Everything);
        UINodesManager.SetNoEventsUIRootByIsShow(!win);
    }

    /// <summary>Holds or frees whatever the client itself moves in an instance.</summary>
    public static void SetInstanceLock(bool instanceLock)
    {
        InstanceManager.IsClientWeakOn = !instanceLock;
        InstanceManager.IsActorAnimatorOn = !instanceLock;
        PauseAI(instanceLock);
    }

    public static void PauseAI(bool instanceLock)
    {
        if (instanceLock)
        {
            EventDispatcher.Broadcast(UIManagerControl.EventNames.InterruptStick);
            InstanceManager.PauseAllClientAI();
        }
        else
        {
            InstanceManager.ResumeAllClientAI();
        }
    }

    /// <summary>Stops game time and the timers on it.</summary>
    public static void PauseGame(bool isPause)
    {
        FrameClock.TimeScale = isPause ? 0 : AppConst.GlobalTimeScale;
        TimerHeap.Pause(isPause);
    }
}
