using Package;

namespace Game;

/// <summary>From the wish to enter a stage to the way back to town.</summary>
public sealed partial class DungeonManager
{
    /// <summary>The stage in which a new role learns to fight.</summary>
    private const int FirstStage = 10101;

    private const int GoalEffect = 90200;

    /// <summary>Whoever starts a fight sets it before.</summary>
    public InsType DungeonInstanceType { get; set; }

    /// <summary>What a task asks for: a time limit in seconds, then a kind of target with its numbers.</summary>
    public List<int> DungeonTarget { get; set; } = [];

    /// <summary>The one that is tried.</summary>
    public int WeaponModelId { get; set; }

    /// <summary>What the last fight has brought.</summary>
    public ChallengeResult? ChallengeData { get; set; }

    /// <summary>The stage that runs.</summary>
    public int InstanceDataID
    {
        get;
        set
        {
            field = value;
            InstanceManager.ChangeInstanceManager(value, false);
        }
    }

    // The mark of the main task at its stage.

    public int TaskEffectInstanceID { get; set; }

    public int TaskEffectFxID { get; set; }

    /// <summary>The server hasn't yet let the role into a fight that it wants.</summary>
    public bool IsEntering => IsUnderWay<ChallengeDungeonReq>() || IsUnderWay<ChallengeMirrorReq>();

    public void SendChallengeDungeonReq(int dungeonId) => SendEntry(new ChallengeDungeonReq { dungeonId = dungeonId });

    /// <summary>Where the story begins: whoever loses there may try again at once.</summary>
    public static bool IsFirstStage(int dungeonId) => dungeonId == FirstStage;

    /// <summary>The window that asked has closed.</summary>
    public void SendReChallengeReq() => VitalSend(new ReChallengeReq());

    /// <summary>A task fight ends where the role stands.</summary>
    public void SendExitDungeonReq()
    {
        EventDispatcher.Broadcast(GuideManager.EventNames.InstanceExit);
        if (MultiPlayerInstance.Instance.isMulti)
        {
            MultiPlayerManager.Instance.SendPveExitBattleReq();
            return;
        }
        var request = new ExitChallengeReq();
        if (DungeonInstanceType == InsType.FIELD && EntityWorld.Instance.ActSelf is { } actor && actor)
        {
            request.pos = Pos.FromScenePos(actor.FixTransform.Position);
        }
        VitalSend(request);
    }

    /// <summary>One that is decided already is reported again: the first report, or its answer, may have been lost.</summary>
    public void GiveUp()
    {
        if (!LocalInstanceHandler.Instance.Finish(false))
        {
            NotifyLocalDungeonInstanceFinish(false);
        }
    }

    /// <summary>The same stage from its beginning.</summary>
    public void BeginAnew()
    {
        var stage = InstanceManager.CurrentInstanceDataID;
        InstanceManager.SimulateExitField();
        InstanceDataID = stage;
        EnterStage();
    }

    /// <summary>Marks the place to which friends are to be led.</summary>
    public void ShowTaskEffect(int sceneID, int point)
    {
        var place = MapDataManager.Instance.GetPoint(sceneID, point) * 0.01f;
        TaskEffectInstanceID = InstanceManager.CurrentInstanceDataID;
        TaskEffectFxID = FXManager.Instance.PlayFX(GoalEffect, null, MySceneManager.GetTerrainPoint(place.X, place.Y, 0), Quaternion.Identity);
    }

    public void DeleteTaskEffect()
    {
        FXManager.Instance.DeleteFX(TaskEffectFxID);
        TaskEffectInstanceID = 0;
    }

    private void AddRunListeners()
    {
        Answer<ChallengeDungeonRes>(OnChallengeDungeonRes, _ => EndChallenge(false));
        Answer<ReChallengeRes>(_ => BeginAnew(), _ => SendExitDungeonReq());
        Answer<SettleDungeonRes>(OnSettleDungeonRes, _ => SendExitDungeonReq());
        Answer<ExitChallengeRes>(_ => OnExitChallengeRes(), InstanceManager.OnExitRefused);
        Answer<RequestClientExitChallengeNty>(_ => GiveUp());
        Listen<bool>(LocalInstanceEvent.LocalInstanceFinish, NotifyLocalDungeonInstanceFinish);
        Listen(ExperienceInstanceManagerEvent.ExperienceInstanceEnd, ExperienceInstanceEnd);
    }

    private void OnChallengeDungeonRes(ChallengeDungeonRes down)
    {
        UIStackManager.Instance.PopUIIfTarget("InstanceDetailUI");
        InstanceDataID = down.dungeonId;
        EnterStage();
        EndChallenge(true);
    }

    private static void EndChallenge(bool isAccepted)
    {
        EventDispatcher.Broadcast(EventNames.ChallengeDungeonResult, isAccepted);
    }

    /// <summary>What the server says for fights that it runs itself.</summary>
    private static void EnterStage()
    {
        if (InstanceManager.CurrentInstanceData is not { } row)
        {
            return;
        }
        InstanceManager.SimulateEnterField(row.type, null);
        InstanceManager.SimulateSwicthMap(row.scene, LocalInstanceHandler.Instance.CreateSelfInfo(row.id), null, 0);
    }

    private void NotifyLocalDungeonInstanceFinish(bool isWin)
    {
        if (InstanceManager.CurrentInstanceType == InstanceType.DungeonNormal)
        {
            SendSettleDungeonReq();
        }
    }

    /// <summary>The server judges stars and rewards by these facts.</summary>
    private static void SendSettleDungeonReq()
    {
        var board = BattleBlackboard.Instance;
        var request = new SettleDungeonReq
        {
            selfDead = board.SelfDead,
            friendDead = !board.IsAllMateAlive,
            targetDead = board.BossDead,
            allPetNotDead = board.IsAllPetAlive,
            minimumHpPcnt = (int)board.SelfLowestHPPercentage,
            minimumHpPcntPet = (int)board.PetLowestHPPercentage,
            remainingHpPcnt = (int)board.SelfCurrentHPPercentage,
            killTargetUsedTime = (int)board.BossLifeTime,
            npcDead = board.IsAllNPCDead,
            anyNpcDead = board.IsAnyNPCDead,
            npcArrivedDst = board.IsAllNPCArrived,
            isWin = board.IsWinEnd,
            elapseSec = board.FinishTime,
            tick = TimeManager.Instance.ScaleServerSecond,
        };
        request.summonedPetTypeIds.AddRange(board.AllAttendPet);
        request.fittedPetTypeIds.AddRange(board.AllFusePet);
        request.deadMonster.AddRange(board.DeadMonserCount.Select(dead => new SettleDungeonReq.DeadMonster { monsterId = dead.Key, monsterCount = dead.Value }));
        ClientGMManager.Instance.SendSettleReq.Add((InstanceManager.CurrentInstanceDataID, DateTime.Now));
        VitalSend(request);
    }

    private void OnSettleDungeonRes(SettleDungeonRes down)
    {
        if (down.result is not { } result)
        {
            SendExitDungeonReq();
            return;
        }
        if (InstanceManager.CurrentInstanceData is { serverBorn: 1 })
        {
            BattleDmgCollectManager.Instance.SetDmgCalByChallengeResult(result.settleInfos);
        }
        ChallengeData = result;
        if (InstanceManager.CurrentInstanceType == InstanceType.DungeonNormal)
        {
            DungeonNormalInstance.Instance.GetInstanceResult(result);
        }
        var isWin = result.winnerId == EntityWorld.Instance.EntSelf?.ID;
        EventDispatcher.Broadcast(EventNames.DungeonResultNty, isWin);
        if (isWin && MainTaskManager.Instance.IsGoingTask(InstanceManager.CurrentInstanceDataID))
        {
            DeleteTaskEffect();
        }
    }

    private static void OnExitChallengeRes()
    {
        LocalInstanceHandler.Instance.Finish(false);
        InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);
    }

    /// <summary>No town is there yet to which a new role could go back, so its way into the fight isn't forgotten with a broken link.</summary>
    private void ExperienceInstanceEnd()
    {
        DungeonInstanceType = InsType.MAIN;
        VitalSend(new ChallengeDungeonReq { dungeonId = FirstStage });
    }
}
