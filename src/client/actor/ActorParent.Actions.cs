namespace Game;

/// <summary>Who triggers the effects of the next action; None leaves it to the client.</summary>
public enum EffectFrameSetMode
{
    Client,
    Server,
    Ignore,
    None,
}

/// <summary>Who triggers the effects of the action that plays.</summary>
public enum EffectFrameMode
{
    Client,
    Server,
    Ignore,
}

// What it does: one action at a time, each a state of its animations. An action gives way to one of a higher priority.
public partial class ActorParent
{
    private const string CitySuffix = "_city";
    private const string SuffixPrefix = "_";

    private bool canAnimatorApplyMotion;
    private bool freezeXZ;
    private bool canRepeat;
    private string stageSuffix = "";

    /// <summary>Empty before the first action.</summary>
    public virtual string CurActionStatus { get; set; } = "";

    /// <summary>The state of the animations that shows it: in town and in some stances there are others.</summary>
    public virtual string CurOutPutAction { get; set; } = "";

    /// <summary>The server may give a single action another priority.</summary>
    public XDict<string, int> ActionPriorityTable { get; } = new();

    /// <summary>Of the wing that it wears; it moves along.</summary>
    public Animator? WingAnimator { get; set; }

    /// <summary>The stance in battle, which has its own idle, run and hit.</summary>
    public string StageSuffix
    {
        get => stageSuffix;
        set
        {
            IsStageSuffixDirty |= stageSuffix != value;
            stageSuffix = value;
        }
    }

    /// <summary>What plays still shows the last stance.</summary>
    public bool IsStageSuffixDirty { get; private set; }

    /// <summary>The animation moves it.</summary>
    public bool CanAnimatorApplyMotion
    {
        get => canAnimatorApplyMotion;
        set
        {
            canAnimatorApplyMotion = value;
            if (value)
            {
                IsClearTargetPosition = true;
            }
        }
    }

    /// <summary>The animation may not move it over the ground.</summary>
    public bool FreezeXZ
    {
        get => freezeXZ || GetEntity() is { IsFixed: true };
        set => freezeXZ = value;
    }

    /// <summary>The animation may not lift it.</summary>
    public bool FreezeY { get; set; }

    /// <summary>The action has done its work; any other may follow.</summary>
    public bool IsUnderTermination { get; set; }

    /// <summary>The next skill of the chain may follow.</summary>
    public bool IsUnderCombo { get; set; }

    public float RepeatPoint { get; set; }

    public bool CanRepeat
    {
        get => canRepeat;
        set
        {
            if (canRepeat && !value && GetEntity() is { } entity)
            {
                EventDispatcher.Broadcast(SkillEvent.EndRepeatUseSkill, entity.ID);
            }
            canRepeat = value;
        }
    }

    public EffectFrameSetMode SetEffectFrameMode { get; set; } = EffectFrameSetMode.None;

    public EffectFrameMode CurEffectFrameState { get; private set; }

    /// <summary>Of the skill that the action belongs to, as the tag below.</summary>
    public int ActionSkillComboID { get; set; }

    public string ActionSkillTag { get; set; } = "";

    /// <summary>Does nothing when the action may not begin now.</summary>
    public void CastAction(
        string actionStatusName,
        bool isCheckHitMoving = true,
        float extraSpeed = 1,
        int candidateSkillID = 0,
        int candidateSkillComboID = 0,
        string candidateSkillTag = "")
    {
        if (CanChangeActionTo(actionStatusName, isCheckHitMoving, candidateSkillID))
        {
            ChangeAction(actionStatusName, false, true, extraSpeed, candidateSkillID, candidateSkillComboID, candidateSkillTag);
        }
    }

    /// <summary>What the server says happens in any case. The priority counts until the action ends.</summary>
    public void ServerCastAction(
        string actionStatusName,
        int actionPriority,
        EffectFrameSetMode effectSetMode,
        float extraSpeed = 1,
        int candidateSkillID = 0,
        int candidateSkillComboID = 0,
        string candidateSkillTag = "")
    {
        ActionPriorityTable[actionStatusName] = actionPriority;
        SetEffectFrameMode = effectSetMode;
        ChangeAction(actionStatusName, true, true, extraSpeed, candidateSkillID, candidateSkillComboID, candidateSkillTag);
    }

    /// <param name="isLogOpen">writes down why the player's own role may not</param>
    public virtual bool CanChangeActionTo(string newAction, bool isCheckHitMoving = true, int candidateSkillID = 0, bool isLogOpen = false)
    {
        var refusal = FindRefusal(newAction, isCheckHitMoving, candidateSkillID);
        if (refusal != null && isLogOpen && GetEntity() is { IsEntitySelfType: true })
        {
            Log.Error(refusal);
        }
        return refusal == null;
    }

    /// <summary>Begins an action whatever its priority.</summary>
    /// <param name="isForceChange">also when it is dead, and from the start when the action loops already</param>
    /// <param name="isBreakChange">the last action didn't end by itself</param>
    /// <returns>false when it can't</returns>
    public virtual bool ChangeAction(
        string newAction,
        bool isForceChange,
        bool isBreakChange,
        float extraSpeed = 1,
        int candidateSkillID = 0,
        int candidateSkillComboID = 0,
        string candidateSkillTag = "")
    {
        if (newAction.Length == 0)
        {
            return true;
        }
        if (GetEntity() is not { IsStatic: false } entity || !FixAnimator)
        {
            return false;
        }
        if (newAction == ActionStatusName.IDLE && AvatarRow is { mineCar: 1 })
        {
            newAction = ActionStatusName.RUN;
        }
        if (!isForceChange && entity.IsDead && !ActionStatusName.IsDieAction(newAction))
        {
            newAction = ActionStatusName.DIE;
        }
        if (!HasActionOrFixAction(newAction))
        {
            return false;
        }
        CheckIsEndAssault(CurActionStatus, newAction);
        if (!isForceChange && newAction == CurActionStatus && IsLoop(newAction))
        {
            return true;
        }
        CommandCenter.ExecuteCommand(FixTransform, new PlayActionCmd
        {
            actName = newAction,
            jumpToPlay = true,
            isBreak = isBreakChange,
            tempSpeed = extraSpeed,
            skillID = candidateSkillID,
            skillComboID = candidateSkillComboID,
            skillTag = candidateSkillTag,
        });
        return true;
    }

    /// <summary>Ends its run, and nothing else that it does.</summary>
    public void StopRunning()
    {
        if (IsRunning)
        {
            ChangeAction(ActionStatusName.IDLE, true, true);
        }
    }

    public virtual void EndAnimationResetToIdle() => ChangeAction(ActionStatusName.IDLE, true, false);

    public virtual void InitActionPriorityTable()
    {
        ActionPriorityTable.Clear();
        foreach (var row in DataReader<GameData.Action>.DataList)
        {
            ActionPriorityTable.Add(row.action, row.priority);
        }
    }

    /// <summary>0 for an action without a row.</summary>
    public virtual int GetOriginalPriority(string name) => FindAction(name)?.priority ?? 0;

    public bool HasAction(string actionName) => FixAnimator is { } animator && animator && animator.HasState(actionName);

    /// <summary>Also when it only has the form for where it is now.</summary>
    public bool HasActionOrFixAction(string actionName) =>
        HasAction(actionName) || (HasForms(actionName) && HasAction(GetRealActionResourceName(actionName)));

    /// <summary>A part of a bigger monster, which dies with the whole.</summary>
    protected virtual bool IsComponent => false;

    /// <summary>The number of the action's name, as animators have it.</summary>
    public override int GetCurrentActionHash() => Animator.StringToHash(CurActionStatus);

    public void AddStageSuffix(string name)
    {
        if (name.StartsWith(SuffixPrefix, StringComparison.Ordinal))
        {
            StageSuffix = name;
        }
    }

    public void RemoveStageSuffix(string name)
    {
        if (stageSuffix == name)
        {
            StageSuffix = "";
        }
    }

    public void CheckIsCancelSkill(string actionName)
    {
        if (ActionStatusName.IsSkillAction(actionName) && GetEntity() is { } entity)
        {
            EventDispatcher.Broadcast(SkillEvent.CancelUseSkill, entity.ID);
        }
    }

    /// <summary>The wing moves as its owner does, or is idle where it can't.</summary>
    public void PlayWing()
    {
        if (WingAnimator is { } wing && wing && wing.Controller)
        {
            wing.Play(wing.HasState(CurOutPutAction) ? CurOutPutAction : ActionStatusName.IDLE, 0);
        }
    }

    public override void OnPlayAction(PlayActionCmd cmd)
    {
        if (cmd.isBreak)
        {
            OnAnimationBreakEnd(CurOutPutAction);
        }
        OnActionStatusExit(new ActionStatusExitCmd { actName = CurActionStatus, isBreak = cmd.isBreak });
        var from = CurActionStatus;
        CurActionStatus = cmd.actName;
        TempActionSpeed = cmd.tempSpeed;
        EventDispatcher.Broadcast(ActorActionEvent.SetActionSkillID, GetEntity()?.ID ?? 0, cmd.skillID);
        (ActionSkillComboID, ActionSkillTag) = (cmd.skillComboID, cmd.skillTag);
        OnActionStatusEnter(new ActionStatusEnterCmd { actName = CurActionStatus });
        TryPlayAnimator(from, CurActionStatus, cmd.jumpToPlay ? cmd.percent : 0);
        PlayWing();
    }

    public override void OnActionStatusEnter(ActionStatusEnterCmd cmd)
    {
        CurEffectFrameState = SetEffectFrameMode switch
        {
            EffectFrameSetMode.Server => EffectFrameMode.Server,
            EffectFrameSetMode.Ignore => EffectFrameMode.Ignore,
            _ => EffectFrameMode.Client,
        };
        SetEffectFrameMode = EffectFrameSetMode.None;
        UpdateMoveSpeed();
        UpdateActionSpeed();
        GetEntity()?.SyncPuppetActor();
    }

    /// <summary>What an animation changed while it played ends with it.</summary>
    public override void OnActionStatusExit(ActionStatusExitCmd cmd)
    {
        if (ActionPriorityTable.ContainsKey(cmd.actName))
        {
            ActionPriorityTable[cmd.actName] = GetOriginalPriority(cmd.actName);
        }
        StopAnimationMotion();
        ResetAnimationSpeeds();
        IsLockFaceForward = AllowToChangeSpeed = AllowToChangeDirection = false;
        m_speed = 0;
        var isSingle = FindAction(cmd.actName) is { loop: 0 };
        if (cmd.isBreak && isSingle && !IsUnderCombo && !IsUnderTermination && GetEntity() is { } speaker)
        {
            SoundManager.Instance.StopPlayer(speaker.ID);
        }
        IsUnderTermination = IsUnderCombo = IsJumpFollow = false;
        ActionSkillComboID = 0;
        ModelHeight = DefaultModelHeight;
        FrameLayerState = 0;
        if (ActionStatusName.IsBornAction(cmd.actName) && GetEntity() is { IsEntityMonsterType: true } monster)
        {
            ShadowController.ShowShadow(monster.ID, this, false, monster.FixModelID);
        }
        units.ForEach(unit => unit.OnExit());
        if (isSingle)
        {
            CommandCenter.ExecuteCommand(FixTransform, new RemoveActionFXCmd());
        }
        CurEffectFrameState = EffectFrameMode.Client;
        if (GetEntity() is { IsSkillInTrustee: true } trustee)
        {
            EventDispatcher.Broadcast(ActorActionEvent.CheckSkillTrustee, cmd.actName, trustee.ID);
        }
    }

    public override void OnAnimationEnd(AnimationEndCmd cmd)
    {
        if (CurOutPutAction.Length > 0 && CurOutPutAction != cmd.actName)
        {
            return;
        }
        if (ActionStatusName.IsDieAction(CurActionStatus))
        {
            if (!IsComponent)
            {
                DeadAnimationEnd();
            }
            return;
        }
        if (!ActionStatusName.IsSpinAction(CurActionStatus) || IsRotating)
        {
            TellEnd(CurActionStatus);
            if (GoesOn(CurActionStatus))
            {
                return;
            }
        }
        EndAnimationResetToIdle();
    }

    public override void OnSetTermination(SetTerminationCmd cmd)
    {
        var isMeant = cmd.actionName.Length == 0 || cmd.actionName == CurActionStatus;
        if (isMeant && GetEntity() != null && InstanceManager.IsLocalBattle)
        {
            IsUnderTermination = true;
        }
    }

    public override void OnRootMotion(RootMotionCmd cmd)
    {
        if (GetEntity() != null)
        {
            CanAnimatorApplyMotion = cmd.rootMotion;
        }
    }

    public override void OnIgnoreCollision(IgnoreCollisionCmd cmd)
    {
        if (cmd.closeCollision)
        {
            FrameLayerState = 1;
        }
    }

    /// <summary>As the support reads it; null when the action may begin.</summary>
    private string? FindRefusal(string newAction, bool isCheckHitMoving, int candidateSkillID)
    {
        if (newAction.Length == 0 || CurActionStatus.Length == 0)
        {
            return null;
        }
        var (isDie, isHit) = (ActionStatusName.IsDieAction(newAction), ActionStatusName.IsHitAction(newAction));
        var entity = GetEntity();
        if (entity is { IsStatic: true })
        {
            return "return 5.4.2";
        }
        if (isCheckHitMoving && entity is { IsHitMoving: true } && !isDie)
        {
            return "return 5.4.3";
        }
        if (isCheckHitMoving && IsStraight && !isDie && !isHit)
        {
            return "return 5.4.4";
        }
        if (entity is { IsEndure: true } && isHit)
        {
            return "return 5.4.5";
        }
        if (entity is { IsWeak: true } && (ActionStatusName.IsActionCauseNormalMove(newAction) || ActionStatusName.IsSpinAction(newAction)))
        {
            return "return 5.4.6";
        }
        if (entity is { IsFixed: true } && newAction.StartsWith(ActionStatusName.RUN, StringComparison.Ordinal))
        {
            return "return 5.4.9";
        }
        if (!HasActionOrFixAction(newAction))
        {
            return "return 5.4.7";
        }
        return MayFollow(newAction, candidateSkillID) ? null : "return 5.4.8";
    }

    private bool MayFollow(string newAction, int candidateSkillID) =>
        (IsUnderCombo && ActionSkillComboID != 0 && ActionSkillComboID == candidateSkillID)
        || newAction == CurActionStatus
        || IsUnderTermination
        || ActionStatusName.IsIdleAction(newAction)
        || (ActionStatusName.IsActionCauseNormalMove(CurActionStatus) && ActionStatusName.IsActionCauseNormalMove(newAction))
        || PriorityOf(newAction) > PriorityOf(CurActionStatus);

    private int PriorityOf(string name) => ActionPriorityTable.TryGetValue(name, out var priority) ? priority : 0;

    private static bool IsLoop(string name) => FindAction(name) is { loop: not 0 };

    private static GameData.Action? FindAction(string name) =>
        DataReader<GameData.Action>.Contains(name) ? DataReader<GameData.Action>.Get(name) : null;

    private static bool HasForms(string name) => name is ActionStatusName.IDLE or ActionStatusName.RUN or ActionStatusName.HIT;

    private string GetRealActionResourceName(string toActionName)
    {
        if (!HasForms(toActionName))
        {
            return toActionName;
        }
        if (GetEntity() is { IsInBattle: true })
        {
            return toActionName + stageSuffix;
        }
        var inCity = toActionName + CitySuffix;
        return HasAction(inCity) ? inCity : toActionName;
    }

    private bool TryPlayAnimator(string fromActionStatus, string toActionStatus, float normalizedPercent)
    {
        var state = GetRealActionResourceName(toActionStatus);
        if (!HasAction(state))
        {
            Log.Warning($"{Name} does not have actionName '{state}', try to use origin actionName {toActionStatus}");
            if (!HasAction(toActionStatus))
            {
                Log.Warning($"{Name} does not have origin actionName '{toActionStatus}'");
                return false;
            }
            state = toActionStatus;
        }
        PlayAnimator(fromActionStatus, state, normalizedPercent);
        return true;
    }

    private void PlayAnimator(string fromActionStatus, string toActionStatus, float normalizedPercent)
    {
        IsStageSuffixDirty = false;
        CurOutPutAction = toActionStatus;
        FixAnimator!.CrossFade(toActionStatus, ActionFades.Get(fromActionStatus, CurActionStatus), normalizedPercent);
    }

    private void StopAnimationMotion()
    {
        canAnimatorApplyMotion = freezeXZ = FreezeY = false;
        if (FixAnimator is { } animator && animator && animator.Transform != FixTransform)
        {
            animator.Transform.LocalPosition = animator.Transform.LocalPosition with { Y = 0 };
        }
    }

    /// <summary>A birth, a death or a victory that is broken off has ended all the same.</summary>
    private void OnAnimationBreakEnd(string breakActionName)
    {
        if (ActionStatusName.IsDieAction(breakActionName))
        {
            DeadAnimationEnd();
        }
        TellEnd(breakActionName);
    }

    private void TellEnd(string actionName)
    {
        if (ActionStatusName.IsBornAction(actionName))
        {
            BornAnimationEnd();
        }
        if (ActionStatusName.IsVictoryAction(actionName))
        {
            VictoryAnimationEnd();
        }
    }

    /// <summary>Loops go on until there is a new stance to show, and winners keep their pose.</summary>
    private bool GoesOn(string actionName)
    {
        if (FindAction(actionName) is { } row)
        {
            return row.loop != 0 ? !IsStageSuffixDirty : ActionStatusName.IsVictoryAction(actionName);
        }
        if (actionName.Length > 0)
        {
            Log.Error("Action表不存在 " + actionName);
        }
        return false;
    }
}
