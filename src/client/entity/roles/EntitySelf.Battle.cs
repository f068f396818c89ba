/*
 * Moves the role between town and fight and keeps its states there in step with the screen and the
 * server. ApplyBattle takes over the town's numbers on the way in and clears the fight's on the
 * way out, with ResetBattleState wiping skills, buffs and states both times. The state setters
 * store through base and add what the player's own role needs: values on BattleBlackboard, a skill
 * broken off, a message to the server. Several of them also end the catching up after a reconnect,
 * so the order inside them matters.
 */
namespace Game;

/// <summary>Its way from the town into a fight and back, and how it fares there.</summary>
public partial class EntitySelf
{
    private bool isSynchronizingServerBattle;
    /// <summary>
    /// Set by ShowVictory and called by VictoryEnd; it stays until the next pose replaces it.
    /// </summary>
    private Action? victoryCallBack;

    public override bool IsInBattle
    {
        get => base.IsInBattle;
        set
        {
            base.IsInBattle = value;
            // Asked on both ways, into the fight and out of it, once base has the new value.
            UIQueueManager.Instance.CheckQueue(PopCondition.BackToCity);
        }
    }

    /// <summary>The player sees the fight with the pet's eyes, and its face beside the role's name.</summary>
    public override bool IsFuse
    {
        get => base.IsFuse;
        set
        {
            // Must be compared before the next line stores the value; afterwards the two would be
            // equal. The blackboard gets the value each time, the lens and the face only on a
            // change.
            var isNew = value != base.IsFuse;
            BattleBlackboard.Instance.SelfFuse = base.IsFuse = value;
            if (isNew)
            {
                EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_SCREEN_LENS, value);
                // A model without a row gives icon 0. When the fusion ends, the role's own IconID
                // is back.
                BattleBlackboard.Instance.SelfHead = value ? DataReader<GameData.AvatarModel>.Get(FixModelID)?.icon ?? 0 : IconID;
            }
        }
    }

    /// <summary>Real seconds since the program's start.</summary>
    public float FellAt { get; private set; }

    public override bool IsDead
    {
        get => base.IsDead;
        set
        {
            // Each setting to true renews FellAt, and the running skill is checked before base
            // learns of the death. Setting false leaves the time as it was.
            if (value)
            {
                FellAt = FrameClock.RealtimeSinceStartup;
                SelfActor?.CheckIsCancelCurSkill();
            }
            BattleBlackboard.Instance.SelfDead = base.IsDead = value;
        }
    }

    public override bool IsStatic
    {
        get => base.IsStatic;
        set
        {
            base.IsStatic = value;
            GiveUpSkill(value);
        }
    }

    public override bool IsDizzy
    {
        get => base.IsDizzy;
        set
        {
            base.IsDizzy = value;
            GiveUpSkill(value);
        }
    }

    public override bool IsAssault
    {
        get => base.IsAssault;
        set
        {
            // Needs the old state, so it stands before base stores the new one. The server hears
            // of the end only when an assault was really under way; a false on top of a false
            // sends nothing.
            if (IsAssault && !value && Actor is { } actor)
            {
                GlobalBattleNetwork.Instance.SendEndAssault(actor.FixTransform.Position, actor.FixTransform.Forward);
            }
            base.IsAssault = value;
            ShowAssault(value);
            EndSynchronizing(value);
        }
    }

    public override bool IsHitMoving
    {
        get => base.IsHitMoving;
        set
        {
            base.IsHitMoving = value;
            EndSynchronizing(value);
        }
    }

    public override bool IsSkillInTrustee
    {
        get => base.IsSkillInTrustee;
        set
        {
            base.IsSkillInTrustee = value;
            EndSynchronizing(value);
        }
    }

    /// <summary>After a reconnect, until the server's fight has been caught up with.</summary>
    public bool IsSynchronizingServerBattle
    {
        get => isSynchronizingServerBattle;
        set
        {
            // Only the step from true to false counts. The setters that call EndSynchronizing may
            // thus set false again and again, and the reconnector is told once.
            var hasEnded = isSynchronizingServerBattle && !value;
            isSynchronizingServerBattle = value;
            if (hasEnded)
            {
                NetworkService.Instance.CurDataServerReconnector?.EndSynchronizeServerBattle();
            }
        }
    }

    public void ChangeToBattleMode()
    {
        IsInBattle = true;
        EventDispatcher.Broadcast(FloatTextAddManager.EventNames.EnableFloating, true);
    }

    public void ChangeToCityMode()
    {
        IsInBattle = false;
        XInputManager.Instance?.StartSendPosAndDir();
        EventDispatcher.Broadcast(FloatTextAddManager.EventNames.EnableFloating, true);
    }

    /// <summary>As if it had never fought.</summary>
    public void ResetBattleState()
    {
        GetAIManager()?.ResetAIManager();
        GetConditionManager()?.UnregistCondition();
        ClearSkill();
        ClearSkillLevel();
        ClearSkillExtend();
        GetSkillManager()?.ResetData();
        GetWarningManager()?.ClearWarningMessage();
        GetBuffManager()?.ClearBuff();
        // Runs from right to left, IsDizzy first and IsDead last, each through its own setter. So
        // the blackboard's SelfDead and SelfFuse are cleared as well, and a fused role gets its
        // own face back.
        IsDead = IsFuse = IsFixed = IsStatic = IsCloseRenderer = IsDizzy = false;
        ClearFrameLayer();
    }

    /// <summary>The next round of a fight that the client runs.</summary>
    public void ReloadClientBattleState()
    {
        ReloadSkills();
        GetWarningManager()?.ClearWarningMessage();
        ClearFrameLayer();
    }

    /// <summary>The next round of a fight that the server runs.</summary>
    public void ReloadServerBattleState()
    {
        // The client's AI is stopped before skills and buffs are reset.
        InstanceManager.StopAllClientAI(false);
        ReloadClientBattleState();
        GetBuffManager()?.ClearBuff();
        BattleBlackboard.Instance.ContinueCombo = false;
    }

    /// <summary>Who comes into a fight is announced only where the client reckons it.</summary>
    public override void DebutBattle()
    {
        GetSkillManager()?.SetDebutCD();
        AnnounceEntry();
    }

    public override void DieBegin()
    {
        InstanceManager.SelfDie();
        base.DieBegin();
    }

    /// <summary>It lies there until it is called back, so its death has no end.</summary>
    public override void DieEndDefuse() => Defuse();

    public override void Revive()
    {
        InstanceManager.SelfRelive();
        StandUp();
        // IsDead is read only after StandUp, so the billboards follow the state that it leaves
        // behind.
        ShowBillboards(!IsDead);
        AnnounceEntry();
    }

    /// <summary>Strikes a pose at a place.</summary>
    /// <param name="posePos">x and z</param>
    /// <param name="act">when the pose has been struck</param>
    public void ShowVictory(Vector2 posePos, Vector3 eulerAngles, int poseFloor, Action? act)
    {
        // A dead role, or one without an actor, strikes no pose, and act is neither kept nor
        // called. A caller must not count on it.
        if (IsDead || Actor is not { } actor)
        {
            return;
        }
        victoryCallBack = act;
        // The floor's number times the height of a floor gives the height to look from; floor 0
        // gives 0.
        actor.FixTransform.Position = PosDirUtility.ToTerrainPoint(posePos, poseFloor * MySceneManager.FloorHeight);
        actor.FixTransform.EulerAngles = eulerAngles;
        actor.ChangeAction(ActionStatusName.VICTORY, true, true);
    }

    public override void VictoryEnd() => victoryCallBack?.Invoke();

    /// <summary>Those of its pets that the player owns.</summary>
    public List<long> GetPetInBattle() => OwnedIDs.FindAll(PetManager.Instance.MaplistPet.ContainsKey);

    protected override void ApplyBattle(bool isInBattle)
    {
        if (isInBattle)
        {
            // The fight starts from a copy of the town's numbers, so what it changes doesn't touch
            // those.
            BattleBaseAttrs.AssignAllAttrs(CityBaseAttrs);
            ResetBattleState();
        }
        else
        {
            UIStackManager.Instance.RemoveStack("BattleUI");
            BattleBaseAttrs.ResetAllAttrs();
            OldRealHpLmt = 0;
            ResetBattleState();
            Camp = 0;
            // Filled up only after the fight's numbers are cleared and the role is no longer dead.
            Hp = RealHpLmt;
            SelfActor?.HidePointer(0);
        }
        // RealSpeeds takes its set by IsInBattle, so a change of mode can bring other speeds.
        PushSpeeds();
        Actor?.ClearFreezeFrame();
        Actor?.ClearStraight();
        Actor?.StopAllMove();
        base.ApplyBattle(isInBattle);
        UpdateFollowPet();
    }

    /// <summary>
    /// Setting IsAssault does more than store it: a running assault is reported to the server as
    /// ended, and the catching up after a reconnect ends even when there was no assault.
    /// </summary>
    private void GiveUpSkill(bool isStopped)
    {
        if (isStopped)
        {
            SelfActor?.CheckIsCancelCurSkill();
            IsAssault = false;
        }
    }

    /// <summary>After a reconnect the end of what throws the role about is the end of catching up.</summary>
    private void EndSynchronizing(bool isThrown)
    {
        if (!isThrown)
        {
            IsSynchronizingServerBattle = false;
        }
    }

    /// <summary>
    /// A start without a target that has an actor shows nothing, while the end is broadcast in any
    /// case.
    /// </summary>
    private void ShowAssault(bool isAssaulting)
    {
        if (!isAssaulting)
        {
            EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_ASSAULT, false, Vector3.Zero);
        }
        else if (AITarget?.Actor is { } target)
        {
            EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_ASSAULT, true, target.FixTransform.Position);
        }
    }

    private void AnnounceEntry()
    {
        if (InstanceManager.IsLocalBattle)
        {
            EnterBattleFieldAnnouncer.Announce(this);
        }
    }

    /// <summary>
    /// The debut cool-downs come last, after the old ones have been cleared from the blackboard.
    /// Without a skill manager the blackboard stays as it is.
    /// </summary>
    private void ReloadSkills()
    {
        if (GetSkillManager() is { } skills)
        {
            skills.ResetData();
            BattleBlackboard.Instance.ClearSelfSkillCD();
            skills.SetDebutCD();
        }
    }

    private void ClearFrameLayer()
    {
        if (Actor is { } actor)
        {
            actor.FrameLayerState = 0;
        }
    }
}
