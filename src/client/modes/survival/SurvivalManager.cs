using GameData;
using Package;

namespace Game;

/// <summary>
/// The fight that goes on as long as one dares: how far the player has come today, which stages the view lists, and the
/// question after each boss whether to go on.
/// </summary>
public sealed class SurvivalManager : BaseSubSystemManager
{
    private const string ListedKey = "stageNum";
    private const string AheadKey = "lockStageNum";

    private const int Title = 512048;
    private const int GoOnText = 512052;
    private const int StopButton = 512057;
    private const int GoOnButton = 512056;

    /// <summary>Milliseconds in which the player sees the boss fall.</summary>
    private const int QuestionDelay = 3000;

    private int selectedStage;

    private SurvivalManager()
    {
    }

    public static SurvivalManager Instance { get; } = new();

    /// <summary>No batch is left today.</summary>
    public bool IsPassAll { get; private set; }

    /// <summary>Of the running fight.</summary>
    public int BattleCurrentStage { get; private set; }

    /// <summary>The highest that the view lists.</summary>
    public int StageMax { get; private set; }

    /// <summary>That the player fights next.</summary>
    public int StageCurr { get; private set; }

    /// <summary>So many the view lists.</summary>
    public int StageMaxHis { get; private set; }

    /// <summary>The last that there is.</summary>
    public int StageTop { get; private set; }

    /// <summary>Null until the server has spoken.</summary>
    public SecretAreaLoginPush? ScInfo { get; private set; }

    /// <summary>By their places.</summary>
    public List<SecretAreaRankInfo> ScRankingInfo { get; private set; } = [];

    /// <summary>Without a choice it is the stage that comes next.</summary>
    public int CurrentSelectId
    {
        get => selectedStage >= 1 || ScInfo == null ? selectedStage : selectedStage = StageCurr;
        set => selectedStage = value;
    }

    public override void Init()
    {
        base.Init();
        StageMaxHis = StageMax = Setting(ListedKey);
        StageTop = DataReader<TiaoZhanBoCi>.DataList.Select(static batch => batch.stage).DefaultIfEmpty().Max();
    }

    public override void Release()
    {
        IsPassAll = false;
        ScInfo = null;
        selectedStage = 0;
        ScRankingInfo = [];
    }

    /// <summary>The batch with the boss of the chosen stage: it says what the stage brings.</summary>
    public TiaoZhanBoCi? GetCurrentInfo() => GetBossBatch(CurrentSelectId);

    public static TiaoZhanBoCi? GetBossBatch(int stage) => DataReader<TiaoZhanBoCi>.DataList.Find(batch => batch.stage == stage && batch.bossId > 0);

    /// <summary>Goes in, if nothing else that the player does stands against it. The server knows the stage.</summary>
    public void SendChallengeSecretAreaReq() => InstanceManager.SecurityCheck(
        InstanceType.SurvivalChallenge,
        () =>
        {
            BattleCurrentStage = StageCurr;
            SendEntry(new ChallengeSecretAreaReq());
        },
        null);

    public void SendSurvivalChallengeRankingListReq(int page) => Ask(new SecretAreaRankListReq { page = page });

    public void SendPurchaseSecretAreaTimesReq() => VitalSend(new PurchaseSecretAreaTimesReq());

    public void SendExitSecretAreaChallengeReq() => VitalSend(new ExitSecretAreaChallengeReq());

    protected override void AddListener()
    {
        Answer<SecretAreaLoginPush>(OnScPush);
        Answer<ChallengeSecretAreaRes>(static down => InstanceManager.ChangeInstanceManager(down.copyId, true));
        Answer<ChallengeBatchInfoNty>(OnChallengeBatchInfoNty);
        Answer<ClearMonsterBatchNty>(static down =>
        {
            if (down.isBossBatch)
            {
                InstanceManager.After(QuestionDelay, AskToGoOn);
            }
        });
        Answer<ContinueSecretAreaChallengeRes>(static _ => EntityWorld.Instance.EntSelf?.ReloadClientBattleState());
        Answer<SecretAreaChallengeResultNty>(static down =>
        {
            SurvivalInstance.Instance.GetInstanceResult(down);
            InstanceManager.StopAllClientAI(true);
        });
        Answer<SecretAreaRankListRes>(OnScRankingListRes);
        Answer<PurchaseSecretAreaTimesRes>(static _ => { });
        Answer<ExitSecretAreaChallengeRes>(static _ => { }, InstanceManager.OnExitRefused);
    }

    private static int Setting(string key) => GameTables.Instance.Row<ShengCunMiJingPeiZhi>(key)?.value ?? 0;

    private void OnScPush(SecretAreaLoginPush down)
    {
        ScInfo = down;
        var next = GameTables.Instance.Row<TiaoZhanBoCi>(down.currClearBatch + 1);
        IsPassAll = next == null;
        StageCurr = next?.stage ?? StageTop;
        StageMax = StageCurr < StageMaxHis ? StageMaxHis : Math.Min(StageCurr + Setting(AheadKey), StageTop);
        EventDispatcher.Broadcast(EventNames.SCUpdateUI);
    }

    private void OnChallengeBatchInfoNty(ChallengeBatchInfoNty down)
    {
        BattleCurrentStage = down.stage;
        BattleBlackboard.Instance.BossDead = GameTables.Instance.Row<TiaoZhanBoCi>(down.batch) is not { bossId: > 0 }; // the one of the stage before
        EventDispatcher.Broadcast(EventNames.SetProgress);
    }

    private static void AskToGoOn()
    {
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(Title), Words.Of(GoOnText), static () => Decide(false), static () => Decide(true), Words.Of(StopButton), Words.Of(GoOnButton),
            btnR: "button_orange_1", isShowCloseBtn: false, isClickMask: false);

        static void Decide(bool isContinued) => VitalSend(new ContinueSecretAreaChallengeReq { isContinue = isContinued });
    }

    private void OnScRankingListRes(SecretAreaRankListRes down)
    {
        ScRankingInfo = [.. down.rankInfos.OrderBy(static info => info.rank)];
        (UIManagerControl.Instance.OpenUI("SCRankingListUI", UINodesManager.TopUIRoot) as SCRankingListUI)?.SCUpdateList(ScRankingInfo);
    }
}
