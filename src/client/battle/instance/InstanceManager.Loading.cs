using Package;

namespace Game;

/// <summary>
/// A load is done when the scene is there and the player's role has its place in it, in whatever order. A fight begins when
/// everybody's load is done.
/// </summary>
public static partial class InstanceManager
{
    /// <summary>What waits for its time. None of it outlives the stay.</summary>
    private static readonly List<uint> timers = [];

    private static bool hasSceneLoaded;
    private static bool hasSelfPositionGot;
    private static bool hasSelfPositionUpdated;

    /// <summary>The others didn't wait for this client any longer.</summary>
    private static bool isLoadingTimeOut;

    /// <summary>This client is ready and waits for the beginning.</summary>
    private static bool isWaitingEnter;

    private static bool IsLoaded => hasSceneLoaded && hasSelfPositionGot && hasSelfPositionUpdated;

    /// <summary>Runs it later, unless the player has left the instance by then.</summary>
    /// <param name="delay">milliseconds</param>
    public static void After(int delay, Action action) => timers.Add(TimerHeap.AddTimer((uint)delay, 0, action));

    public static void PreLoadData(int sceneID) => CurrentInstance.PreLoadData(sceneID);

    public static void SelfPositionGot() => Mark(ref hasSelfPositionGot, MySceneManager.Instance.CurSceneID);

    public static void SelfPositionUpdated() => Mark(ref hasSelfPositionUpdated, MySceneManager.Instance.CurSceneID);

    /// <summary>Some fights begin without a load of their own.</summary>
    public static void SetIsWaitingEnter(bool isWaiting) => isWaitingEnter = isWaiting;

    /// <summary>The answer to this client's report. Fights of the server begin when it says so.</summary>
    public static void SendClientLoadDoneResp(BattleLoadInfo down)
    {
        if (down.loadTimeout <= 0 && IsClientCreate)
        {
            Log.Info("战场直接开始" + new string('!', 65));
            SetAllClientLoadDone();
        }
    }

    private static void ClearSceneDependentLogic()
    {
        CameraGlobal.cameraType = CameraType.None;
        CameraGlobal.isAreaPointBActive = false;
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.Everything);
    }

    /// <summary>The role has got its place before.</summary>
    private static void LoadSceneStart(int lastSceneID, int nextSceneID)
    {
        hasSceneLoaded = hasSelfPositionUpdated = false;
        CurrentInstance.LoadSceneStart(lastSceneID, nextSceneID);
    }

    private static void LoadSceneEnd(int sceneID)
    {
        CurrentInstance.LoadSceneEnd(sceneID);
        Mark(ref hasSceneLoaded, sceneID);
    }

    /// <summary>Once a load: the role is also placed anew while a fight runs.</summary>
    private static void Mark(ref bool step, int sceneID)
    {
        if (!step)
        {
            step = true;
            CheckClientLoadDone(sceneID);
        }
    }

    private static void CheckClientLoadDone(int sceneID)
    {
        if (!IsLoaded)
        {
            return;
        }
        CameraGlobal.CreateCamera();
        if (MySceneManager.IsMainScene(sceneID))
        {
            After(0, () =>
            {
                CurrentCommunicationType = CommunicationType.None;
                CurrentInstance.SetCommonLogic();
            });
            return;
        }
        if (CurrentInstance is CityInstance)
        {
            Loading.Instance.Fail(); // a mode that this build doesn't have: nobody would begin the fight
            return;
        }
        UIManagerControl.Instance.HideLateWindows();
        isWaitingEnter = true;
        if (isLoadingTimeOut)
        {
            SetAllClientLoadDone();
            return;
        }
        Log.Info("加载完成上发");
        CurrentInstance.SendClientLoadDoneReq(sceneID);
    }

    private static void GetAllClientLoadDone()
    {
        Log.Info("所有玩家加载完毕或超时，战场开始" + new string('!', 65));
        if (IsLoaded)
        {
            SetAllClientLoadDone();
        }
        else
        {
            isLoadingTimeOut = true;
        }
    }

    private static void SetAllClientLoadDone()
    {
        if (!isWaitingEnter)
        {
            return;
        }
        isWaitingEnter = false;
        LoadingUIView.Close();
        CurrentInstance.SetBGM();
        foreach (var monster in EntityWorld.Instance.GetEntities<EntityMonster>().Values.Where(static monster => !monster.IsDead))
        {
            ((EntityMonster)monster).BeginMusic(); // who joins a fight has got its boss while he loaded
        }
        IsCurrentInstanceWithTask = MainTaskManager.Instance.IsGoingTask(CurrentInstanceDataID);
        CheckOpeningCG();
    }

    private static void ResetInstanceProcessArgument()
    {
        hasSceneLoaded = hasSelfPositionGot = hasSelfPositionUpdated = isLoadingTimeOut = IsDebut = false;
        timers.ForEach(TimerHeap.DelTimer);
        timers.Clear();
    }
}
