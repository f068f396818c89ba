using GameData;
using Package;

namespace Game;

/// <summary>
/// Does in an instance that the client runs what the server does in the others: it counts the time, lets the monsters come,
/// keeps everybody's hit points, and says when it is won or lost.
/// </summary>
public sealed partial class LocalInstanceHandler : BaseSubSystemManager, ILocalDimension
{
    private int sceneID;

    /// <summary>Has been set up.</summary>
    private bool isEnable;
    private bool isStart;
    private float totalDeltaTime;

    /// <summary>Seconds.</summary>
    private int timeOutLimit;

    /// <summary>Ids never come again while the program runs: what belongs to somebody of an earlier instance finds nobody.</summary>
    private int poolID = 1;

    public static LocalInstanceHandler Instance { get; } = new();

    /// <summary>Seconds since the start.</summary>
    public int LocalTime { get; private set; }

    /// <summary>The clock stands, also for a cut-scene in the middle of the fight.</summary>
    public bool IsPauseTimeEscape { get => field || InstanceManager.IsPauseTimeEscape; private set; }

    public override void Release() => ResetData();

    public void SetData(FuBenJiChuPeiZhi instanceData, int monsterRefreshAppointedLevel) =>
        SetData(instanceData, [instanceData.completeTarget], instanceData.targetValue, monsterRefreshAppointedLevel);

    /// <param name="finishArgs">the numbers of the conditions; a time limit comes first</param>
    /// <param name="monsterRefreshAppointedLevel">of those monsters that take the instance's level</param>
    public void SetData(FuBenJiChuPeiZhi instanceData, List<int> theWinCondition, List<int> finishArgs, int monsterRefreshAppointedLevel)
    {
        isEnable = true;
        sceneID = instanceData.scene;
        timeOutLimit = instanceData.time;
        spawnPoints = new LocalSpawnPoints(MapDataManager.Instance.GetPointDataBySceneID(sceneID));
        SetFinishCondition(theWinCondition, instanceData.failJudge, finishArgs);
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            SetPet(PetManager.Instance.GetPetBattleInfo((InstanceType)instanceData.type), self.ID);
        }
        ghostRow = instanceData;
        SetMonster(instanceData.refreshId, instanceData.limit, monsterRefreshAppointedLevel);
    }

    public void Start()
    {
        SetReconnectHandler(DataServerClientBattleReconnectHandler.Instance);
        isStart = true;
        isFinished = IsPauseTimeEscape = false;
        totalDeltaTime = LocalTime = 0;
        CreateGhostMonster();
        StartBatch(1);
        if (InstanceManager.CurrentInstanceType != InstanceType.ChangeCareer)
        {
            var request = new BattleOperationReq { operationId = (int)LocalBattleOperation.Start, dungeonType = (int)InstanceManager.CurrentInstanceType };
            Send(request);
        }
    }

    /// <summary>One second at most; a long frame is made up for by the next ones.</summary>
    public void Update(float deltaTime)
    {
        if (!isEnable || !isStart || IsPauseTimeEscape)
        {
            return;
        }
        totalDeltaTime += deltaTime;
        if (totalDeltaTime > 1)
        {
            totalDeltaTime--;
            LocalTime++;
            CheckTimeOut();
        }
    }

    public void ResetData()
    {
        isStart = isFinished = IsPauseTimeEscape = false;
        LocalTime = 0;
        spawnPoints = new LocalSpawnPoints([]);
        ghostRow = null;
        ResetFinishCondition();
        ResetPet();
        spirits.Clear();
        ResetMonster();
        ClientEffectHandler.Instance.ResetEffect();
        if (isEnable)
        {
            EntityWorld.Instance.EntSelf?.ResetBattleState();
        }
        isEnable = false;
    }

    protected override void AddListener()
    {
        NetworkManager.AddListenEvent<BattleOperationRes>(OnBattleOperationRes, ServerType.Data);
        Listen<EntityPet>(LocalInstanceEvent.MarkSelfPet, MarkSelfPet);
        Listen<EntityPet>(LocalInstanceEvent.UnmarkSelfPet, pet => EntityWorld.Instance.EntCurPet.Remove(pet.ID));
        Listen<long, int>(LocalInstanceEvent.SetMonsterDie, (id, _) => Kill(id));
        Listen<BattleAction_Relive, bool>(BattleActionEvent.Relive, (data, _) => Revive(data.soldierInfo));
        Listen(InstanceManagerEvent.BossDieEnd, () => CheckDeadFinish());
    }

    private static void SetReconnectHandler(IDataServerReconnectHandler handler)
    {
        if (NetworkService.Instance.CurDataServerReconnector is DataServerReconnector reconnector)
        {
            reconnector.ReconnectHandler = handler;
        }
    }

    /// <summary>What the server refuses to begin, to hold or to let go on stays as it was.</summary>
    private void OnBattleOperationRes(short state, BattleOperationRes? down)
    {
        var isDone = state == Status.SUCCESS;
        if (!isDone)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        switch ((LocalBattleOperation?)down?.operationId)
        {
            case LocalBattleOperation.Start:
                IsPauseTimeEscape = !isDone;
                break;
            case LocalBattleOperation.Pause:
                IsPauseTimeEscape = isDone;
                (isDone ? (Action)InstanceManager.TryPauseSuccess : InstanceManager.TryPauseFailed)();
                break;
            case LocalBattleOperation.Resume:
                IsPauseTimeEscape = !isDone;
                (isDone ? (Action)InstanceManager.TryResumeSuccess : InstanceManager.TryResumeFailed)();
                break;
        }
    }

    private enum LocalBattleOperation
    {
        Start = 0,
        Pause = 1,
        Resume = 2,
    }
}
