using System.Collections;

namespace Game;

/// <summary>
/// The application object. It leads from the first frame to the login view, drives clock and network,
/// and starts the game over after a kick or a change of account.
/// </summary>
public partial class ClientApp : Behaviour
{
    private const string IntroMovie = "kvx.mp4";
    private const int LoginMusic = 119;
    private const float LeastTimeBetweenBacks = 0.1f;

    /// <summary>Milliseconds after which a phone has its pictures back for certain.</summary>
    private const uint PictureReturnTime = 2000;

    // A float would stop growing by frames after some days.
    private double unScaleEscapeTime;
    private double scaleEscapeTime;
    private float lastCheckExitApplicationTime;

    public static ClientApp Instance { get; private set; }

    /// <summary>Developers can have every blow written down.</summary>
    public static bool isShowFightLog { get; set; }

    /// <summary>From the end of the update on: packets are handled only now.</summary>
    public bool IsApplicationInited { get; private set; }

    /// <summary>This start-up is the first since launch.</summary>
    public bool IsFirstInit { get; set; } = true;

    public static void QuitApp()
    {
        if (Application.Platform != Platform.IPhone)
        {
            Application.Quit();
        }
    }

    /// <summary>The way to the login view. The movie and the base set-up belong to the first time only.</summary>
    public IEnumerator AsyncInit(bool InitIsFirstTime)
    {
        IsFirstInit = InitIsFirstTime;
        if (InitIsFirstTime)
        {
            StartRoutine(HeadStart.Run());
            yield return ShowMovie(IntroMovie);
            yield return null;
        }
        CamerasMgr.CameraUI.Enabled = true;
        PreloadingUIView.ResetProgress();
        Screen.KeepsAwake = true;
        Log.Info("==>AsyncInit.Server");
        NetworkManager.Instance.ConnectLoginServer();
        if (InitIsFirstTime)
        {
            Log.Info("==>AsyncInit.InitBase");
            InitBase();
        }
        while (!LoginManager.Instance.IsAnalysisSuccess)
        {
            yield return null;
        }
        if (!InitIsFirstTime)
        {
            TownUI.IsFirstEnable = true;
            GameManager.Instance.CurrentUpdateManager.Abort();
        }
        GameManager.Instance.ShowPreloading();
        GameManager.Instance.CurrentUpdateManager.Resume(false, () => OnUpdateEnd(InitIsFirstTime), false);
    }

    public void OnUpdateEnd(bool InitIsFirstTime) => StartRoutine(AfterUpdate(InitIsFirstTime));

    public IEnumerator AfterUpdate(bool InitIsFirstTime)
    {
        PreloadingUIView.SetProgressName(Words.Of(621300));
        IsApplicationInited = true;
        if (InitIsFirstTime)
        {
            LoginLoadingRes.Init(SceneObject);
            Log.Info("==>AsyncInit.PreloadAsset");
            PreloadingUIView.PlayProgressFX();
            while (!LoginLoadingRes.Instance!.IsPreloadEnd())
            {
                yield return null;
            }
            yield return null;
        }
        yield return OpenLogin(InitIsFirstTime);
    }

    private IEnumerator OpenLogin(bool isFirstTime)
    {
        if (Array.Find(LoginLoadingRes.Tables, static table => table.IsDamaged) is { } damaged)
        {
            DamageNotice.Show(damaged.GetFileName(), () =>
            {
                GameManager.RestartResources();
                StartRoutine(OpenLogin(isFirstTime));
            });
            yield break;
        }
        Log.Info("==>AsyncInit.InitManager");
        InitManager();
        PreloadingUIView.SetProgressInSmooth(1);
        Log.Info("==>AsyncInit.LoginUI");
        yield return null;
        ShowLogin(isFirstTime);
    }

    private static void ShowLogin(bool isFirstTime) => UIManagerControl.Instance.OpenUI_Async("LoginUI", view =>
    {
        if (view != null)
        {
            OnLoginViewOpen(isFirstTime);
            return;
        }
        DamageNotice.Show("LoginUI", () =>
        {
            GameManager.RestartResources();
            ShowLogin(isFirstTime);
        });
    });

    public void InitBase()
    {
        InitSubgroup();
        InitSetting();
        Debuger.Info("==>clientapp  start");
    }

    public void InitSubgroup()
    {
        XUtility.AddMissingComponent<XInputManager>(SceneObject);
        if (SystemConfig.IsDebugInfoOn)
        {
            XUtility.AddMissingComponent<DebugInfoUIViewManager>(SceneObject);
        }
        if (SystemConfig.IsDebugPing)
        {
            XUtility.AddMissingComponent<PingDebug>(SceneObject);
        }
        KeepOnLoad(UINodesManager.UIRoot!.SceneObject);
    }

    public void InitSetting()
    {
        UIUtils.SwitchAudioVolume();
        _ = new CameraSetting();
        CameraSetting.InitManagers();
    }

    public void InitManager()
    {
        NetworkService.Instance.Init();
        SceneLoadedUIManager.Instance.Init();
        BaseServiceMgr.InitManagers();
        if (AssetBundleLoader.Instance.Knows(LuaManager.Entry))
        {
            XUtility.AddMissingComponent<LuaManager>(SceneObject);
        }
    }

    /// <summary>Back to the login view: drops everything of the account and starts up again, without the movie.</summary>
    public void ReInit()
    {
        // The publisher's logout can ask twice: with two ways to the login all would hear everything twice.
        StopAllRoutines();
        GameManager.Instance.CurrentUpdateManager?.OnUpdateEnd = null;
        EndDarkness();
        Release();
        StartRoutine(AsyncInit(false));
    }

    public void Release()
    {
        NetworkManager.Instance.ShutDownAllServer();
        NetworkService.Instance.Release();
        BaseServiceMgr.ReleaseManagers();
        UIManagerControl.Instance.HideEverything();
        TownUI.Instance?.DropCards();
        CityInstance.Instance.HasEnteredCityBefore = false;
        MySceneManager.Instance.CurSceneID = 0;
        CameraGlobal.DestroyCamera();
        XInputManager.EnabledLogic = true;
        Utils.PauseGame(false);
    }

    /// <summary>Seconds of game time.</summary>
    public void DelayAction(float time, Action act)
    {
        StartRoutine(Wait());

        IEnumerator Wait()
        {
            yield return new WaitSeconds(time);
            act?.Invoke();
        }
    }

    protected override void Awake()
    {
        Log.Info("ClientApp created");
        Instance = this;
        AppConst.GlobalTimeScale = FrameClock.TimeScale;
        BaseServiceMgr.InitGameSettingManagers();
        Log.Info("==>clientapp.SystemConfig.Init");
        SystemConfig.Init();
    }

    protected override void Start()
    {
        Log.Info("==>clientapp.start");
        StartRoutine(AsyncInit(true));
    }

    protected override void Update()
    {
        InputManager.UpdateInputManager();
        TimeManager.Instance.TimeUpdate(FrameClock.RealtimeSinceStartup);
        CheckExitApplication();
        if (Application.Platform != Platform.Android && Input.GetKeyDown(Key.Escape))
        {
            UIManagerControl.Instance.GoBack();
        }
        CountSeconds(ref unScaleEscapeTime, FrameClock.UnscaledDeltaTime, TimeManagerProtectedEvent.UnscaleSecondUpdate);
        CountSeconds(ref scaleEscapeTime, FrameClock.DeltaTime, TimeManagerProtectedEvent.ScaleSecondUpdate);
        // Last, for a handler that fails ends the call.
        if (IsApplicationInited)
        {
            NetworkManager.Instance.Update(FrameClock.PatientDeltaTime);
        }
    }

    protected override void LateUpdate()
    {
        if (IsApplicationInited)
        {
            OrganHandler.Instance.Update();
            LocalAgent.Update(FrameClock.DeltaTime);
        }
    }

    protected override void OnApplicationPause(bool paused)
    {
        FixedRT();
        if (paused)
        {
            return;
        }
        if (Application.Platform == Platform.Android)
        {
            UIUtils.SetHardwareResolution();
        }
        if (Application.Platform == Platform.IPhone && EntityWorld.Instance.EntSelf != null && !ClientGMManager.Instance.netSwitch00)
        {
            EventDispatcher.Broadcast(HeartbeatManagerEvent.ForceSendHeartbeat);
        }
        if (!Application.IsEditor && File.Exists(AppConst.LogOnFilePath))
        {
            SystemConfig.LogSetting(true);
        }
    }

    protected override void OnApplicationQuit()
    {
        PushNotificationManager.Instance.DoOnApplicationQuit();
        NetworkManager.Instance.ShutDownAllServer();
        NetBufferPool.Instance.Release();
        GameManager.Instance.CurrentUpdateManager?.CurrentDownloader?.Stop();
        StopwatchLog.Release();
        AssetLoader.ReleaseLoader();
    }

    /// <summary>One event for each whole second that the frame crosses.</summary>
    private static void CountSeconds(ref double total, float delta, string eventName)
    {
        var before = (int)total;
        total += delta;
        for (var i = before; i < (int)total; i++)
        {
            EventDispatcher.Broadcast(eventName);
        }
    }

    private static void OnLoginViewOpen(bool isFirstTime)
    {
        PreloadingUIView.Close();
        if (isFirstTime || !LoginChannels.WithLoginOnce.Contains(SDKManager.Instance.GetSDKType()))
        {
            SDKManager.Instance.TryLogin();
        }
        UIManagerControl.Instance.HideUI("AccountUI");
        SoundManager.Instance?.PlayBGMByID(LoginMusic);
        OpenControlStick();
        if (isFirstTime)
        {
            LoginLoadingRes.Instance?.PreAwake();
            LoginLoadingRes.Uninit();
            // While the player reads the notice; before, it would hold up the tables.
            Task.Run(Package.GamePackets.PrepareLogin);
        }
        UIManagerControl.Instance.OpenUI("AnnouncementUI", UINodesManager.TopUIRoot);
    }

    /// <summary>It lies under everything as long as the account plays, and shows when the town wants it.</summary>
    private static void OpenControlStick()
    {
        if (FileSystem.HasKey(ResourceConfig.ControlStick + FileSystem.key_suffix_prefab))
        {
            Log.Info("==>AsyncInit.ControlStick");
            UIManagerControl.Instance.OpenUI(ResourceConfig.ControlStick, UINodesManager.NoEventsUIRoot);
        }
    }

    /// <summary>A phone may take the models' picture away while the game rests.</summary>
    private static void FixedRT()
    {
        Fix();
        TimerHeap.AddTimer(PictureReturnTime, 0, Fix);

        static void Fix()
        {
            if (RTManager.Instance)
            {
                RTManager.Instance.FixedCamera2RTCommon();
            }
        }
    }

    /// <summary>Phones have a back key: held, it asks whether to leave.</summary>
    private void CheckExitApplication()
    {
        if (Application.Platform != Platform.Android || !Input.GetKey(Key.Escape)
            || FrameClock.RealtimeSinceStartup - lastCheckExitApplicationTime <= LeastTimeBetweenBacks)
        {
            return;
        }
        lastCheckExitApplicationTime = FrameClock.RealtimeSinceStartup;
        if (!SDKManager.Instance.ApplicationQuit())
        {
            DialogExitUIViewModel.Instance.ShowAsOKCancel(
                Words.Of(505136),
                Words.Of(505137),
                QuitApp,
                null,
                Words.Of(505138),
                Words.Of(505139),
                ButtonColorMgr.BTN.ORANGE,
                ButtonColorMgr.BTN.YELLOW);
        }
    }
}
