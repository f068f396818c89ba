namespace Game;

/// <summary>The start-up object: the first of the game's code to run, and there until the process ends.</summary>
public partial class GameManager : Behaviour
{
    public static GameManager Instance;

    public UpdateManager CurrentUpdateManager { get; private set; }

    public void OpenPreloadingUI() => UIManagerControl.Instance.OpenUI("PreloadingUI", UINodesManager.T3RootOfSpecial);

    /// <summary>With the beginner's award, for a download the player watches.</summary>
    public void OpenPreloadingUI(bool isDownloadCore)
    {
        OpenPreloadingUI();
        PreloadingUIView.Instance?.ShowBeginnerAward();
    }

    /// <summary>Takes up changed resources without a restart; only possible before the game has been played.</summary>
    public bool ReLoad() => false;

    /// <summary>The resources are up to date: hands over to the application object.</summary>
    private void OnResourceInited()
    {
    }

    protected override void Awake()
    {
        Instance = this;
        PathSystem.Init();
        FinishUpdates();
    }

    protected override void Update() => CurrentUpdateManager?.Update();
}
