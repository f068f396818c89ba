using Package;

namespace Game;

/// <summary>The start-up object: the first of the game's code to run, and there until the process ends.</summary>
public partial class GameManager : Behaviour
{
    private const string MissingFilesName = "MissingFiles.txt";
    private const float TickInterval = 0.03f;
    private const float GestureTime = 2.5f;

    public static GameManager Instance { get; internal set; }

    /// <summary>Only the test panels run.</summary>
    public static bool IsDebug;

    /// <summary>The bundles of the extension package, where there is one: others are not reported as missing.</summary>
    [NotSaved] public HashSet<string>? ExtendFiles;

    public readonly HashSet<string> MissingFiles = new();

    private readonly List<string> missingInOrder = new();
    private bool bUnloadDone;
    private bool IsInDebugInfoCountStatus;
    private float time;
    private float sinceTick;

    public UpdateManager CurrentUpdateManager { get; internal set; }

    /// <summary>Everything up to the application object, which goes on from there.</summary>
    public void StartUp()
    {
        PathSystem.Init();
        FinishUpdates();
        IsDebug = !Application.IsEditor && File.Exists(AppConst.IsDebugFilePath);
        EditorConfig.S.Init();
        Log.Info("GameManager created");
        Application.RunInBackground = true;
        if (AppConst.UseAssetBundle)
        {
            AssetBundleLoader.Instance.Initialize(ChooseFailureReport());
        }
        CamerasMgr.InitMainCamera();
        UINodesManager.InitUICanvas();
        Init();
    }

    public void OpenPreloadingUI() => UIManagerControl.Instance.OpenUI("PreloadingUI", UINodesManager.T3RootOfSpecial);

    /// <summary>With the beginner's award, for a download the player watches.</summary>
    public void OpenPreloadingUI(bool isDownloadCore)
    {
        OpenPreloadingUI();
        PreloadingUIView.Instance?.ShowBeginnerAward();
    }

    public void Tick() => TimerHeap.Tick();

    /// <summary>Told once a bundle, and kept in a list beside the program.</summary>
    public void OnAssetBundleLoadFailed(string file)
    {
        if (ExtendFiles?.Contains(file) == false || !MissingFiles.Add(file))
        {
            return;
        }
        var message = Words.Of(530023, file);
        Log.Info(message);
        Toast.Show(message);
        missingInOrder.Add(file);
        try
        {
            File.WriteAllLines(MissingFilesName, missingInOrder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{MissingFilesName}: {e.Message}");
        }
    }

    /// <summary>Lets all resources go and starts the game anew.</summary>
    public void UnLoadResource()
    {
        bUnloadDone = false;
        ShowPreloading();
        PreloadingUIView.ResetProgress();
        AssetBundleLoader.Instance.UnloadAllAB(
            _ => AssetLoader.UnloadUnusedAssets(() => bUnloadDone = true),
            PreloadingUIView.SetProgressInSmooth);
        StartRoutine(Restart());
    }

    /// <summary>Takes up changed resources without a restart; only possible before the game has been played.</summary>
    public bool ReLoad()
    {
        if (!ClientApp.Instance.IsFirstInit)
        {
            return false;
        }
        RestartResources();
        return true;
    }

    internal void ShowPreloading()
    {
        if (!PreloadingUIView.IsShowing)
        {
            OpenPreloadingUI();
            PreloadingUIView.PlayProgressFX();
        }
    }

    protected override void Awake() => Instance = this;

    protected override void Update()
    {
        for (sinceTick += FrameClock.DeltaTime; sinceTick >= TickInterval; sinceTick -= TickInterval)
        {
            Tick();
        }
        TimerHeap.TickReal(FrameClock.PatientDeltaTime);
        CheckShowDebugInfo();
        if (Input.TouchCount == 6 && ClientGMManager.IsForDevelopers)
        {
            AppConst.UseLAN = true;
        }
        CurrentUpdateManager?.Update();
    }

    /// <summary>Phones report missing bundles only when the switch file is there.</summary>
    private Action<string>? ChooseFailureReport()
    {
        if (SwitchFile.Instance.IsFileExist(SwitchFile.FileName.ABCheck))
        {
            return OnAssetBundleLoadFailed;
        }
        if (Application.Platform != Platform.Desktop)
        {
            return null;
        }
        var list = PathUtil.Combine(PathSystem.StreamingAssetsPath, PathSystem.SubPackageInfoFile.ExtendList);
        Log.Info($"extendList :{list}");
        if (ExtendFiles == null && File.Exists(list))
        {
            ExtendFiles = File.ReadAllLines(list).ToHashSet();
        }
        return OnAssetBundleLoadFailed;
    }

    private void Init()
    {
        FileSystem.ResetResourcePaths();
        KeepOnLoad(SceneObject);
        FileSystem.Init();
        PreloadUIBaseSystem.Init();
        if (AppConst.UseAssetBundle && FindDamage() is { } part)
        {
            DamageNotice.Show(part, () =>
            {
                RestartResources();
                Init();
            });
            return;
        }
        if (GamePackets.SendPackets.Count == 0)
        {
            GamePackets.Register();
        }
        _ = Loom.Current;
        CrashReport.Start();
        XUtility.AddMissingComponent<RemoteLogSender>(SceneObject);
        if (IsDebug)
        {
            if (ClientGMManager.IsForDevelopers)
            {
                SceneObject.AddComponent<GameTestPanels>();
            }
            return;
        }
        CamerasMgr.CameraUI.Enabled = false;
        OpenPreloadingUI();
        PreloadingUIView.SetProgressName(Words.Of(530024));
        Screen.KeepsAwake = true;
        Log.Info(Device.Model);
        CurrentUpdateManager = new UpdateManager();
        CurrentUpdateManager.Init();
        CheckUpdate();
    }

    /// <summary>Without these no view can be shown, or none with words.</summary>
    private static string? FindDamage()
    {
        if (!AssetBundleLoader.Instance.HasMap)
        {
            return "abmap";
        }
        if (FileSystem.ResourcePaths == null)
        {
            return FileSystem.Resources2JsonName;
        }
        ITableReader[] tables = [DataReader<GameData.ChineseData>.Reader, DataReader<GameData.UINameTable>.Reader];
        return Array.Find(tables, static table => table.IsDamaged)?.GetFileName();
    }

    private void CheckUpdate()
    {
        Log.Info(">>>>>>>>>>>>>>>>>OnResourceInited");
        OnResourceInited();
    }

    private void OnResourceInited()
    {
        Log.Info("Initialize OK!!!");
        OnInitialize();
    }

    private void OnInitialize() => SceneObject?.AddComponent<ClientApp>();

    private System.Collections.IEnumerator Restart()
    {
        while (!bUnloadDone)
        {
            yield return null;
        }
        PreloadingUIView.Close();
        RestartResources();
        ClientApp.Instance.IsFirstInit = true;
        ClientApp.Instance.ReInit();
    }

    internal static void RestartResources()
    {
        AssetBundleLoader.Instance.Restart();
        FileSystem.Restart();
        PreloadUIBaseSystem.Restart();
    }

    /// <summary>Five fingers held on the screen show the developers' figures.</summary>
    private void CheckShowDebugInfo()
    {
        IsInDebugInfoCountStatus = Input.TouchCount > 4;
        time = IsInDebugInfoCountStatus ? time + FrameClock.DeltaTime : 0;
        if (time > GestureTime && ClientGMManager.IsForDevelopers)
        {
            ClientGMManager.Instance.ShowDebugInfo(true);
        }
    }
}
