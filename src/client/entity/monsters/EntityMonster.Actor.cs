namespace Game;

/// <summary>The body of a monster, from its birth on. Those that the client moves may wait for it.</summary>
public partial class EntityMonster
{
    private const int TriggerMode = 1;

    private readonly ActorRequest actorRequest = new();

    /// <summary>Its body is a thing of the scene.</summary>
    private bool isGolem;

    /// <summary>Its body stays where it fell.</summary>
    public bool IsLasting => isGolem && row.disappear <= 0;

    public override void CreateActor()
    {
        if (IsComponont)
        {
            CreateComponentActor();
        }
        else if (row.golem > 0 && Golem.Find(row.golem) is { } golem)
        {
            isGolem = true;
            SetActor(golem.Haunt(FixModelID, row.disappear > 0));
        }
        else if (IsClientDominate)
        {
            actorRequest.Get(MonsterPool.Instance, FixModelID, SetActor);
        }
        else if (MonsterPool.Instance.Get(FixModelID) is { } actor)
        {
            SetActor(actor);
        }
    }

    public override void OnLeaveField()
    {
        StopActing();
        actorRequest.GiveUp();
        EndMusic();
        base.OnLeaveField();
    }

    /// <summary>The others go on when it has made its entrance.</summary>
    public override void BornEnd()
    {
        if (row.aiStop != 0)
        {
            InstanceManager.IsAIThinking = true;
        }
        EventDispatcher.Broadcast(GuideManager.EventNames.MonsterBorn, TypeID);
    }

    /// <summary>Some have a tune of their own.</summary>
    public void BeginMusic()
    {
        if (row.exclusiveBGM > 0 && SoundManager.Instance?.CurrentBGM != row.exclusiveBGM)
        {
            SoundManager.Instance?.PlayBGMByID(row.exclusiveBGM);
        }
    }

    protected override void InitEntityState()
    {
        base.InitEntityState();
        IsInBattle = true;
    }

    protected override void InitActorState()
    {
        base.InitActorState();
        CreateComponents();
        BeginMusic();
        EventDispatcher.BroadcastAsync(EventNames.BattleDialogTrigger, BattleDialogType.MonsterBorn, this, "");
        EventDispatcher.Broadcast(CameraEvent.MonsterBorn, TypeID, Actor!.FixTransform);
        if (IsClientDominate && row.mode == TriggerMode)
        {
            GetConditionManager()?.RegistTriggerSkillCondition(row.triggerCondition, row.triggerSkillId);
        }
        if (!IsClientDominate || InstanceManager.IsDebut)
        {
            DebutBattle();
        }
        if (IsDisplayBoss)
        {
            InstanceManager.CurrentInstance.BossInitEnd(this);
        }
    }

    /// <summary>Whoever is moved by the server hears it only while it fights.</summary>
    protected override void SetIsFighting(bool state)
    {
        if (Actor == null)
        {
            return;
        }
        if (state)
        {
            StartActing();
        }
        else if (!IsDead)
        {
            StopActing();
        }
        ShowPartFighting(state);
    }

    /// <summary>The scene's music comes back, unless another has the same or the fight's end has silenced it.</summary>
    private void EndMusic()
    {
        if (row.exclusiveBGM > 0 && SoundManager.Instance?.CurrentBGM == row.exclusiveBGM
            && !EntityWorld.Instance.GetEntities<EntityMonster>().Values.Exists(other => !other.IsDead && ((EntityMonster)other).row.exclusiveBGM == row.exclusiveBGM && other != this))
        {
            MySceneManager.Instance.PlayBGM();
        }
    }

    internal void SetActor(ActorMonster actor)
    {
        Actor = actor;
        actor.theEntity = this;
        actor.Name = ID.ToString();
        SetUpModel(actor);
        actor.SetColour(row.colour);
        ResetBillBoard();
        ShadowController.ShowShadow(ID, actor, row.shadow == 0, FixModelID);
        if (IsComponont)
        {
            // Born with its body.
        }
        else if (IsShowBornAction && InstanceManager.CurrentInstance.IsShowMonsterBorn(TypeID))
        {
            actor.SetBorn();
            if (row.aiStop != 0)
            {
                InstanceManager.IsAIThinking = false;
            }
        }
        else
        {
            BornEnd();
        }
        if (IsLogicBoss)
        {
            BubbleDialogueManager.Instance.BubbleDialogueTrigger(BubbleType.TargetMonsterBorn, 0);
        }
        LocalInstanceHandler.Instance.LetGreet(this);
        PosDirUtility.AddDirectionFlag(PosDirUtility.DirectionFlagType.Monster, actor.FixTransform);
        InitActorState();
    }
}
