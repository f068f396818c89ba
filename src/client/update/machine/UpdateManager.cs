using System.Globalization;
using FSM;

namespace Game;

/// <summary>
/// Brings the client's resources to the version the server list names: before login, and for the optional
/// extend resources during play. One machine lives as long as the process; a run starts when somebody resumes it.
/// This file holds its states and how runs start and stop; the other parts of the class hold what the states do.
/// </summary>
public partial class UpdateManager : FSMSystem<UpdateEvent, UpdateState>
{
    public const string KeyCoreVersion = "CoreVersion";
    public const string KeyExtendVersion = "ExtendVersion";
    /// <summary>The role level from which the extend resources are required.</summary>
    public const int ExtraPackLevel = 30;
    /// <summary>The version assumed off the phones, where nothing is updated.</summary>
    public const string TestVersion = "1804251833";
    public const bool TestUpdate = false;
    public const double BToMB = 1048576.0;

    /// <summary>Root of the resource host on the developers' network.</summary>
    public static string HotUpdateURL = AppConst.LanResourceHost + "Resources/";
    public static readonly DateTime DefaultExtendVersion = DateTime.MaxValue;

    /// <summary>Developer overrides, taken up when the server list is next read.</summary>
    public static string GMResVersion = "";
    public static string GMSdkName = "";
    public static bool bUseLocalNetURL;
    public static bool bShowTestServer;
    public static bool bUseGMSdkName;

    public readonly CultureInfo DefaultCulture = DateVersionCulture();

    public UpdatePatchInfo UpdateInfo = new();
    public Downloader CurrentDownloader = new();
    public bool ShouldExtendDownload;
    public bool ShouldCoreDownload;
    /// <summary>A silent run: no preloading view, no progress, and a failed download ends it without a word.</summary>
    public bool IsDownloadBackground;
    public Action? OnUpdateEnd;
    public Platform CurrentPlatform;
    public string CoreVersionInApp = "";
    public bool IsDownloading;

    private readonly UpdateDialogs dialogs;
    private int run;

    public UpdateManager() : this(new UpdateDialogs())
    {
    }

    /// <summary>Tests answer the dialogs themselves.</summary>
    internal UpdateManager(UpdateDialogs dialogs) => this.dialogs = dialogs;

    public bool Updating { get; private set; }

    public bool IsInDownloading() => IsDownloading;

    public static bool IsResourcesUpdateEnable() => !string.IsNullOrEmpty(GameManager.Instance.ResVersion);

    private bool IsPhone => CurrentPlatform is Platform.Android or Platform.IPhone;

    public void Resume(bool shoudExtendDownload, Action? onUpdateEnd, bool isInBackgorund)
    {
        ShouldExtendDownload = shoudExtendDownload;
        Start(onUpdateEnd, isInBackgorund);
    }

    public void ResumeCore(bool shouldCoreDownload, Action? onUpdateEnd, bool isInBackgorund)
    {
        ShouldCoreDownload = shouldCoreDownload;
        Start(onUpdateEnd, isInBackgorund);
    }

    /// <summary>Stops the run, wherever it is. Open dialogs and the preloading view stay as they are.</summary>
    public void Abort()
    {
        if (!IsPhone)
        {
            return;
        }

        CurrentDownloader?.Stop();
        CurrentDownloader = new Downloader();
        UnZipFile.Instance.Stop();
        IsDownloading = false;
        run++;
        Resume(UpdateState.Abort);
    }

    public void DownloadServerListAndUpdate()
    {
        LoginManager.Instance.GetServerListFile(LoginManager.AddressType.DOMAIN);
        Resume(false, null, false);
    }

    /// <summary>
    /// Offers the extend resources, or below the level that requires them fetches them silently.
    /// True when either happened, false when the role can go on.
    /// </summary>
    public bool TryUpdateByRoleLv(int roleLv, bool isInBackground)
    {
        Debuger.Info("TryUpdateByRoleLv {0}  {1}", roleLv, isInBackground);
        if (IsExtendDownloaded())
        {
            return false;
        }

        if (isInBackground && roleLv < ExtraPackLevel)
        {
            if (!IsDownloading)
            {
                Resume(true, null, true);
            }

            return true;
        }

        if (roleLv < ExtraPackLevel)
        {
            return false;
        }

        dialogs.ExtendResources(() => Resume(true, null, false));
        return true;
    }

    public bool CheckNeedDownloadCore()
    {
        if (IsCoreDownloaded())
        {
            return false;
        }

        dialogs.CoreResources(() => ResumeCore(true, null, false));
        return true;
    }

    protected override void DoInit()
    {
        CurrentPlatform = Application.Platform;
        stagedInstall = new StagedInstall(PathSystem.PersistentDataPath);
        CoreVersionInApp = GetCoreVersionFromApp();
        var isUsingOBB = NativeCallManager.GetIsUsingOBB();
        InitAllState(isUsingOBB);
        InitAllTransition(isUsingOBB);
    }

    private void InitAllState(bool isUsingOBB)
    {
        InitState(UpdateState.Init, OnInitEnter, OnInitUpdate, null);
        if (isUsingOBB)
        {
            InitState(UpdateState.CheckKeyCoreVerion, OnCheckKeyCoreVerionEnter, null, null);
            InitState(UpdateState.CheckOBB, OnCheckOBBEnter, OnCheckOBBUpdate, null);
            InitState(UpdateState.DownloadOBB, OnDownloadOBBEnter, OnDownloadOBBUpdate, null);
            InitState(UpdateState.UnzipOBB, OnUnzipOBBEnter, OnUnzipOBBUpdate, null);
            InitState(UpdateState.QuitGame, OnQuitAppEnter, null, null);
        }
        InitState(UpdateState.CheckVersion, OnCheckVersionEnter, null, null);
        InitState(UpdateState.CleanPatch, OnCleanPatchEnter, null, null);
        InitState(UpdateState.GetUpdateInfo, OnGetUpdateInfoEnter, null, null);
        InitState(UpdateState.ShouldDownload, OnShouldDownloadEnter, OnShouldDownloadUpdate, null);
        InitState(UpdateState.DownloadPatch, OnDownloadPatchEnter, OnDownloadPatchUpdate, null);
        InitState(UpdateState.ValidatePatch, OnValidatePatchEnter, null, null);
        InitState(UpdateState.AskForDownloadAgain, OnAskForDownloadAgainEnter, null, null);
        InitState(UpdateState.InstallPatch, OnInstallPatchEnter, OnInstallPatchUpdate, null);
        InitState(UpdateState.Restart, OnRestartEnter, null, null);
        InitState(UpdateState.End, OnEndEnter, null, null);
    }

    private void InitAllTransition(bool isUsingOBB)
    {
        if (isUsingOBB)
        {
            InitTransition(UpdateState.Init, UpdateEvent.Next, UpdateState.CheckKeyCoreVerion);
            InitTransition(UpdateState.CheckKeyCoreVerion, UpdateEvent.False, UpdateState.CheckOBB);
            InitTransition(UpdateState.CheckOBB, UpdateEvent.True, UpdateState.UnzipOBB);
            InitTransition(UpdateState.UnzipOBB, UpdateEvent.Next, UpdateState.CheckVersion);
            InitTransition(UpdateState.CheckOBB, UpdateEvent.False, UpdateState.DownloadOBB);
            InitTransition(UpdateState.DownloadOBB, UpdateEvent.True, UpdateState.CheckOBB);
            InitTransition(UpdateState.DownloadOBB, UpdateEvent.False, UpdateState.QuitGame);
            InitTransition(UpdateState.CheckKeyCoreVerion, UpdateEvent.True, UpdateState.CheckVersion);
        }
        else
        {
            InitTransition(UpdateState.Init, UpdateEvent.Next, UpdateState.CheckVersion);
        }
        InitTransition(UpdateState.CheckVersion, UpdateEvent.True, UpdateState.GetUpdateInfo);
        InitTransition(UpdateState.CheckVersion, UpdateEvent.False, UpdateState.CleanPatch);
        InitTransition(UpdateState.CleanPatch, UpdateEvent.Next, UpdateState.End);
        InitTransition(UpdateState.CleanPatch, UpdateEvent.InstallRestart, UpdateState.Restart);
        InitTransition(UpdateState.GetUpdateInfo, UpdateEvent.Next, UpdateState.ShouldDownload);
        InitTransition(UpdateState.ShouldDownload, UpdateEvent.True, UpdateState.DownloadPatch);
        InitTransition(UpdateState.ShouldDownload, UpdateEvent.False, UpdateState.ValidatePatch);
        InitTransition(UpdateState.DownloadPatch, UpdateEvent.Next, UpdateState.ValidatePatch);
        InitTransition(UpdateState.DownloadPatch, UpdateEvent.Abort, UpdateState.End);
        InitTransition(UpdateState.ValidatePatch, UpdateEvent.True, UpdateState.InstallPatch);
        InitTransition(UpdateState.ValidatePatch, UpdateEvent.False, UpdateState.AskForDownloadAgain);
        InitTransition(UpdateState.AskForDownloadAgain, UpdateEvent.True, UpdateState.ShouldDownload);
        InitTransition(UpdateState.InstallPatch, UpdateEvent.InstallRestart, UpdateState.Restart);
        InitTransition(UpdateState.InstallPatch, UpdateEvent.InstallEnd, UpdateState.End);
        InitTransition(UpdateState.Restart, UpdateEvent.InstallEnd, UpdateState.End);
    }

    /// <summary>A run that is under way is not disturbed: it goes on with the new parameters.</summary>
    private void Start(Action? onUpdateEnd, bool isInBackground)
    {
        Updating = false;
        OnUpdateEnd = onUpdateEnd;
        IsDownloadBackground = isInBackground;

        var isIdle = CurrentState == null
            || (UpdateState)CurrentState.StateID is UpdateState.Init or UpdateState.Abort or UpdateState.End;
        Debuger.Info("UpdateManager.Resume resume:{0}", isIdle);
        if (!isIdle)
        {
            return;
        }

        run++;
        Resume(UpdateState.Init);
    }

    private void OnInitEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Debuger.Info("UpdateManager init");
        UpdateInfo = new UpdatePatchInfo();
        OnInitUpdate(currentState);
    }

    private void OnInitUpdate(FSMState currentState)
    {
        if (LoginManager.Instance.IsAnalysisSuccess)
        {
            React(UpdateEvent.Next);
        }
    }

    private void OnEndEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Updating = false;
        UpdateInfo = new UpdatePatchInfo();
        if (OnUpdateEnd != null)
        {
            OnUpdateEnd();
        }
        else
        {
            PreloadingUIView.Close();
        }
    }

    /// <summary>
    /// Runs work on the pool and answers on the main thread, unless the run has been aborted meanwhile:
    /// a worker left over from one run must not steer the next.
    /// </summary>
    private void RunOnWorker<T>(Func<T> work, Action<T> onDone, Action onFailed)
    {
        var startedIn = run;
        Loom.RunAsync(() =>
        {
            Action answer;
            try
            {
                T result = work();
                answer = () => onDone(result);
            }
            catch (Exception e)
            {
                Log.Exception(e);
                answer = onFailed;
            }
            Loom.QueueOnMainThread(() =>
            {
                if (startedIn == run)
                {
                    answer();
                }
            });
        });
    }
}
