using Package;

namespace Game;

/// <summary>
/// The running instance, and the town that lies between two of them. It leads every mode through the same steps, from the
/// server's word that the player enters to the word that the player leaves; the mode says what each step looks like.
/// </summary>
public static partial class InstanceManager
{
    private static readonly News news = new();

    public static void Init()
    {
        ReadAILimit();
        news.Init();
    }

    public static void Release()
    {
        DeactiveCurrentInstance();
        currentInstance = null;
        LastInstanceType = InstanceType.None;
        isCurrentInBattle = IsCurrentInstanceWithTask = IsLastInstanceWithTask = false;
        serverBatch = 1;
        ResetSwitches(false);
        ResetDrops(true);
        ClearBattleSituation();
        ForgetSecurityChecks();
    }

    /// <summary>All that it hears of.</summary>
    private sealed class News : BaseSubSystemManager
    {
        public override void Release()
        {
        }

        protected override void AddListener()
        {
            Answer<RoleEnteredFieldNty>(EnterBattleField);
            Answer<BattleLoadInfo>(SendClientLoadDoneResp);
            Answer<BattleFieldResetNty>(ResetBattleFieldResp);
            Answer<RoleWillLeaveFieldNty>(_ => ExitBattleField());
            Answer<PauseFieldRes>(_ => OnPauseAnswer(TryPauseSuccess), _ => OnPauseAnswer(TryPauseFailed));
            Answer<ResumeFieldRes>(_ => OnPauseAnswer(TryResumeSuccess), _ => OnPauseAnswer(TryResumeFailed));
            Answer<BattleReliveRes>(_ => { });
            Answer<QueryBattleInfoRes>(SetBattleSituation);
            Answer<BattleDropItemInfoNty>(OnBattleDropItemInfoNty);
            Answer<BattleCollectItemAddNty>(OnBattleCollectItemInfoAddNty);
            Answer<BattleCollectItemRemoveNty>(OnBattleCollectItemInfoRemoveNty);
            Answer<BattlePickCollectionRes>(_ => { }, _ => RealDrop.LetPickAgain());
            Listen<BattleAction_NewBatchNty, bool>(BattleActionEvent.NewBatchNty, (action, _) => ServerBatch = action.batch);
            Listen(SceneManagerEvent.ClearSceneDependentLogic, ClearSceneDependentLogic);
            Listen<int, int>(SceneManagerEvent.UnloadScene, (_, _) => DeactiveSelfAI());
            Listen<int, int>(SceneManagerEvent.LoadSceneStart, LoadSceneStart);
            Listen<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
            Listen(InstanceManagerEvent.GetAllClientLoadDone, GetAllClientLoadDone);
        }
    }
}
