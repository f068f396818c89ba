/*
 * Holds the current mode and waits for three signals of a load: the end of the scene load, the
 * role's position got, and that position updated. Each sets its flag and calls
 * CheckClientLoadDone, so whichever comes last creates the camera and, in a main scene, starts the
 * mode's common logic. ChangeInstanceManager clears the flags, so it has to run before the signals
 * of the load it belongs to.
 */
namespace Game;

/// <summary>A load is done when the scene is there and the player's role has its place in it, in whatever order.</summary>
public static partial class InstanceManager
{
    private static InstanceParent? currentInstance;
    private static bool hasSceneLoaded;
    private static bool hasSelfPositionGot;
    private static bool hasSelfPositionUpdated;
    private static uint mainSceneDelayTimer;

    /// <summary>
    /// Never null: the first read, also after Release, makes a plain InstanceParent.
    /// </summary>
    public static InstanceParent CurrentInstance => currentInstance ??= new InstanceParent();

    public static InstanceType CurrentInstanceType => CurrentInstance.Type;

    public static void Init()
    {
        EventDispatcher.AddListener(SceneManagerEvent.ClearSceneDependentLogic, ClearSceneDependentLogic);
        EventDispatcher.AddListener<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
    }

    public static void Release()
    {
        EventDispatcher.RemoveListener(SceneManagerEvent.ClearSceneDependentLogic, ClearSceneDependentLogic);
        EventDispatcher.RemoveListener<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
        ResetInstanceProcessArgument();
        currentInstance = null;
    }

    /// <param name="isForceChange">also when the mode is the current one: it starts over</param>
    public static void ChangeInstanceManager(InstanceParent newManager, bool isForceChange)
    {
        if (newManager == currentInstance && !isForceChange)
        {
            return;
        }
        // Comes before the switch because a timer still waiting would call SetCommonLogic on the
        // new mode.
        ResetInstanceProcessArgument();
        currentInstance = newManager;
    }

    public static void PreLoadData(int sceneID) => CurrentInstance.PreLoadData(sceneID);

    public static void SelfPositionGot()
    {
        hasSelfPositionGot = true;
        CheckClientLoadDone(MySceneManager.Instance.CurSceneID);
    }

    public static void SelfPositionUpdated()
    {
        hasSelfPositionUpdated = true;
        CheckClientLoadDone(MySceneManager.Instance.CurSceneID);
    }

    private static void ClearSceneDependentLogic()
    {
        CameraGlobal.cameraType = CameraType.None;
        CameraGlobal.isAreaPointBActive = false;
    }

    private static void LoadSceneEnd(int sceneID)
    {
        hasSceneLoaded = true;
        CheckClientLoadDone(sceneID);
    }

    private static void CheckClientLoadDone(int sceneID)
    {
        // The flags stay set after a finished load, until the mode changes or Release runs.
        if (!hasSceneLoaded || !hasSelfPositionGot || !hasSelfPositionUpdated)
        {
            return;
        }
        CameraGlobal.CreateCamera();
        if (MySceneManager.IsMainScene(sceneID))
        {
            // Runs from the timer, not within the signal that completed the load, and asks for
            // CurrentInstance only then. The ID is kept so that a reset can still cancel it.
            mainSceneDelayTimer = TimerHeap.AddTimer(0, 0, () => CurrentInstance.SetCommonLogic());
        }
    }

    private static void ResetInstanceProcessArgument()
    {
        hasSceneLoaded = hasSelfPositionGot = hasSelfPositionUpdated = false;
        TimerHeap.DelTimer(mainSceneDelayTimer);
        mainSceneDelayTimer = 0;
    }
}
