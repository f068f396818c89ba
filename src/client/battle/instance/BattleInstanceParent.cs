using Package;

namespace Game;

/// <summary>What all modes share that are fought. Each has the singleton that the table of modes asks for.</summary>
/// <typeparam name="TResult">what the server settles the fight by</typeparam>
public partial class BattleInstanceParent<TResult> : InstanceParent where TResult : class
{
    /// <summary>Seconds.</summary>
    private const float OpeningHintTime = 2;

    private static readonly HashSet<(long Role, int Timeline, int Section)> toldStories = [];

    /// <summary>Once it is there, the fight is over.</summary>
    public TResult? InstanceResult { get; private set; }

    /// <summary>The stories of instances belong to the main quest.</summary>
    protected virtual bool IsStoryDue => InstanceManager.IsCurrentInstanceWithTask;

    /// <summary>Modes go on to <see cref="InstanceManager.InstanceWin"/> or <see cref="InstanceManager.InstanceLose"/>.</summary>
    public virtual void GetInstanceResult(TResult result)
    {
        OnGetInstanceResultHideUI();
        InstanceResult = result;
    }

    public virtual void OnGetInstanceResultHideUI() => UIManagerControl.Instance.HideUI("GlobalReliveUI");

    /// <summary>Who leaves by the server's word is in town before the fight is told to end.</summary>
    public override void ReleaseData()
    {
        InstanceResult = null;
        HasQuit = false;
    }

    public override void ExitBattleField() => InstanceResult = null;

    public override void SendClientLoadDoneReq(int sceneID) => NetworkManager.VitalSend(new MapLoadDoneReport { mapId = sceneID }, ServerType.Depend);

    // Modes without cut-scenes and count-downs go on at once.

    public override void PlayOpeningCG(int timeline, Action onPlayerCGEnd) => onPlayerCGEnd();

    public override void EndingCountdown(Action onCountdownEnd) => onCountdownEnd();

    public override void PlayEndingCG(int timeline, Action onPlayerCGEnd) => onPlayerCGEnd();

    /// <summary>Who tries a fight again has seen its story.</summary>
    /// <param name="section">0 for the opening, 1 for the ending</param>
    protected void PlayTimeline(int timeline, int section, Action onEnd)
    {
        var story = (EntityWorld.Instance.EntSelf?.ID ?? 0, timeline, section);
        if (!IsStoryDue || toldStories.Contains(story))
        {
            onEnd();
            return;
        }
        TimelineGlobal.Init(timeline, section, () =>
        {
            toldStories.Add(story);
            onEnd();
        });
    }

    public override void SetAI(bool isOpen)
    {
        if (isOpen)
        {
            InstanceManager.IsAIThinking = true;
        }
    }

    public override void SetTime() => BattleTimeManager.Instance.IsUITimeCountDown = InstanceData is { timingMode: 1 };

    public override void SetDebutCD()
    {
        foreach (var entity in EntityWorld.Instance.AllEntities.Values.FindAll(entity => entity.IsClientDominate))
        {
            entity.DebutBattle();
        }
    }

    /// <summary>Not over a fight that is decided already.</summary>
    public override void ShowBattleUI()
    {
        if (InstanceResult == null && LinkNavigationManager.OpenBattleUI() is { } view)
        {
            view.BtnQuitAction = QuitAction is { } quit ? () => AskToQuit(quit) : null;
            view.ResetAllInstancePart();
            ShowPanels(view);
            view.IsPauseCheck = false;
            view.IsInAuto = InstanceData is { autoFight: 0 };
            if (EntityWorld.Instance.EntSelf is { IsDead: true } fallen)
            {
                fallen.DieBegin(); // others have slain it while this client was loading, where nobody could see it
            }
        }
    }

    public override void ShowOpeningHint(int textID)
    {
        if (DataReader<GameData.KaiShiXinXi>.Get(textID) is { } row)
        {
            UIManagerControl.Instance.ShowBattleToastText(row.info, OpeningHintTime);
        }
    }

    public override void HideBattleUIs()
    {
        UIManagerControl.Instance.HideUI("GlobalReliveUI");
        UIManagerControl.Instance.HideUI("GlobalBattleDialogUI");
    }

    public override bool ShouldSetEndingCamera() => !HasQuit;

    public override void ShowWinUI() => SetWinAndLose(true);

    public override void ShowLoseUI() => SetWinAndLose(false);

    /// <summary>What the mode shows over the fight besides what all do.</summary>
    protected virtual void ShowPanels(BattleUI view)
    {
    }

    /// <summary>The tutorial hears of it.</summary>
    protected static void SetWinAndLose(bool isWin)
    {
        EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
        if (isWin)
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.InstanceWin);
        }
    }
}
