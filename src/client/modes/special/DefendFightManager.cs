using GameData;
using Package;
using DFMD = Package.DefendFightMode.DFMD;

namespace Game;

/// <summary>The lamp, the cart and the drums: how often one may go in today, and what happens in there.</summary>
public sealed class DefendFightManager : BaseSubSystemManager
{
    private const int CarReachedText = 502271;
    private const int WavesText = 513536;
    private const int GatesText = 513537;
    private const int DrumsText = 513546;

    /// <summary>Seconds.</summary>
    private const float TipTime = 2;

    private readonly Dictionary<DFMD, SpecialFightCommonTableData> commonTableInfo = [];

    private DefendFightManager()
    {
    }

    public static DefendFightManager Instance { get; } = new();

    /// <summary>There is something to do that the player hasn't looked at today, or since coming in.</summary>
    public bool IsShowTip => !HasSeen && ModeInfo.Any(static mode => mode.Value.todayCanChallengeTimes > 0
        && SystemOpenManager.IsSystemOn(SpecialFightManager.GetSystemIDByMode((SpecialFightMode)mode.Key)));

    public Dictionary<DFMD, DefendFightModeInfo> ModeInfo { get; } = [];

    /// <summary>How likely a strong one drops in whom nobody has asked, in per cent.</summary>
    public int BossRandomRate { get; private set; }

    /// <summary>The one that <see cref="StartFight"/> enters.</summary>
    public DFMD SelectDetailMode { get; set; } = DFMD.Hold;

    /// <summary>The one that is fought: who comes back into it with a new client has selected nothing.</summary>
    public static DFMD RunningMode => (InstanceType?)InstanceManager.CurrentInstanceData?.type switch
    {
        InstanceType.Escort => DFMD.Protect,
        InstanceType.Salvation => DFMD.Save,
        _ => DFMD.Hold,
    };

    /// <summary>The last one that the server has announced.</summary>
    public int wave { get; private set; }

    /// <summary>So many gates the cart has passed.</summary>
    public int Carts { get; private set; }

    private bool HasSeen { get; set; }

    public override void Init()
    {
        base.Init();
        commonTableInfo[DFMD.Hold] = SpecialFightCommonTableData.Read<FShouHuShuiJingFuBenPeiZhi>(static row => row.num, static row => row.date);
        commonTableInfo[DFMD.Protect] = SpecialFightCommonTableData.Read<FHuSongKuangCheFuBenPeiZhi>(static row => row.num, static row => row.date);
        commonTableInfo[DFMD.Save] = SpecialFightCommonTableData.Read<FXueCaiDianFengFuBenPeiZhi>(static row => row.num, static row => row.date);
    }

    public override void Release()
    {
        ModeInfo.Clear();
        HasSeen = false;
        ResetSteps();
    }

    public DefendFightModeInfo? GetModeInfo(DFMD mode) => ModeInfo.GetValueOrDefault(mode);

    public SpecialFightCommonTableData? GetSpecialFightCommonTableData(DFMD mode) => commonTableInfo.GetValueOrDefault(mode);

    /// <summary>How far the player has come, in the words of the running fight.</summary>
    public string DescribeProgress(int steps) => Words.Of(
        RunningMode switch { DFMD.Protect => GatesText, DFMD.Save => DrumsText, _ => WavesText }, steps);

    /// <summary>The window has been looked at: its dot goes.</summary>
    public void See()
    {
        HasSeen = true;
        BroadcastRefreshEvent();
    }

    public void StartFight()
    {
        if (GetModeInfo(SelectDetailMode) is { dungeonIds: [var dungeon, ..] })
        {
            ChallengeDefendFightReq(dungeon);
        }
    }

    /// <summary>Goes in, if nothing else that the player does stands against it.</summary>
    public void ChallengeDefendFightReq(int instanceID) => InstanceManager.SecurityCheck(
        InstanceType.Defence,
        () => SendEntry(new DefendFightReq { dungeonId = instanceID }),
        null);

    public void ExitDefendFightReq(bool isChallengeAgain) => VitalSend(new DefendFightExitBtlReq { again = isChallengeAgain });

    public void OnBuyDefendTimes(SpecialFightMode mode)
    {
        var id = (DFMD)mode;
        if (GetModeInfo(id) is { } info && GetSpecialFightCommonTableData(id) is { } table)
        {
            FurtherEntries.Ask(info.todayBuyTimes, info.todayCanBuyTimes, table.priceList, () => SendDefendFightBuyChallengeReq(id));
        }
    }

    public void SendDefendFightBuyChallengeReq(DFMD mode) => VitalSend(new DefendFightBuyChallengeReq { mode = mode });

    public bool CanShowBuyBtnInDailyTask(SpecialFightMode mode) => GetModeInfo((DFMD)mode) is { todayCanChallengeTimes: < 1 };

    /// <summary>Nobody can buy more, whatever the player's level.</summary>
    public bool IsFinishInDailyTask(SpecialFightMode mode) =>
        GetModeInfo((DFMD)mode)?.todayBuyTimes >= VIPPrivilegeManager.Instance.GetMaxVipTimesByType(mode switch
        {
            SpecialFightMode.Hold => VIPPrivilegeType.SpecialOfGuard,
            SpecialFightMode.Protect => VIPPrivilegeType.SpecialOfEscort,
            _ => VIPPrivilegeType.SpecialOfAttack,
        });

    protected override void AddListener()
    {
        Listen<int, int>(SceneManagerEvent.LoadSceneStart, (_, _) => ResetSteps());
        Listen(TimeManagerEvent.ZeroPointTrigger, () =>
        {
            HasSeen = false;
            BroadcastRefreshEvent();
        });
        Answer<DefendFightInitNty>(down =>
        {
            down.modeInfo.ForEach(info => ModeInfo[info.mode] = info);
            BossRandomRate = down.bossRandomRate;
            BroadcastRefreshEvent();
        });
        Answer<DefendFightModeInfoNty>(down =>
        {
            ModeInfo[down.modeInfo.mode] = down.modeInfo;
            BroadcastRefreshEvent();
            EventDispatcher.Broadcast(EventNames.UpdateSpecialInstanceDetailUI);
        });
        Answer<DefendFightBuyChallengeRes>(static _ =>
        {
            EventDispatcher.Broadcast(EventNames.UpdateSpecialInstanceDetailUI);
            FurtherEntries.TellDailyTasks();
        });
        Answer<DefendFightRes>(static _ => { });
        Answer<DefendFightStepNty>(static down =>
        {
            if (down.step == DefendFightStep.DFS.BossRandomEnter)
            {
                (UIManagerControl.Instance.OpenUI("SpecialInstanceTipsUI", UINodesManager.TopUIRoot) as SpecialInstanceTips)?.SetInit(DefendFightTips.BossEnter, null);
            }
        });
        Answer<DefendFightMonsterTipsNty>(down =>
        {
            wave = down.wave;
            Tell(InstanceManager.CurrentInstanceData?.waveShow ?? 0, wave);
            EventDispatcher.Broadcast(EventNames.DefendFightMonsterTipsNty, wave);
        });
        Answer<DefendFightCarReachTipsNty>(down =>
        {
            Carts = down.wave;
            Tell(CarReachedText, Carts);
            EventDispatcher.Broadcast(EventNames.DefendFightCarReachTipsNty, Carts);
        });
        Answer<DefendFightBtlResultNty>(down =>
        {
            BossRandomRate = down.bossRandomRate;
            TowerInstance.Instance.GetInstanceResult(down);
        });
        Answer<DefendFightExitBtlRes>(static _ => { }, InstanceManager.OnExitRefused);
    }

    private void ResetSteps() => (wave, Carts) = (0, 0);

    private void BroadcastRefreshEvent()
    {
        EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TipsEvents.ButtonTipsBattleTypeUISpecial, IsShowTip);
        TownUI.Instance?.CheckInstanceTips();
    }

    private static void Tell(int text, int count) =>
        UIManagerControl.Instance.ShowBattleToastText(Words.Of(text, count), TipTime);
}
