/*
 * Holds a player during a fight: its numbers, its thinking, its plate and the way it leaves.
 * GetActor fetches the model, InitActorState announces it, and SetIsFighting switches AI and
 * feedback for those that the client decides over. Changes of other players are passed on to
 * InstanceManager. Removal needs two signals that may come in either order, HasServerRemove and
 * IsDieEnd; both setters end in LeaveAfterDeath, which decides whether the player may go.
 */
using Package;

namespace Game;

/// <summary>Another player in a fight, and the base of the player's own role.</summary>
public partial class EntityPlayer : EntityRole
{
    private bool isDieEnd;
    private bool hasServerRemove;

    public EntityPlayer()
    {
        BattleBaseAttrs = new BattleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override BattleBaseAttrs BattleBaseAttrs { get; }

    public override BackUpBattleBaseAttrs BackUpBattleBaseAttrs { get; } = new();

    public override bool IsEntityPlayerType => true;

    public override int LayerEntityNumber => 4;

    public override int TypeRank
    {
        get => base.TypeRank;
        set
        {
            base.TypeRank = value;
            // Sent on each set, even if the rank is the same, so that the plate can follow.
            EventDispatcher.Broadcast(BillboardManager.EventNames.MilitaryRank, ID, value);
        }
    }

    public override bool IsInBattle
    {
        get => base.IsInBattle;
        set
        {
            base.IsInBattle = value;
            // Runs after the base has stored the value. Here it returns the model to idle; a
            // derived role can do something else.
            ApplyBattle(value);
        }
    }

    public override bool IsDead
    {
        get => base.IsDead;
        set
        {
            if (value)
            {
                IsAssault = false;
                if (!IsEntitySelfType)
                {
                    // The instance is told before the base takes the value, so during this call
                    // IsDead still gives the old one.
                    InstanceManager.CurrentInstance.PlayerDie(this);
                }
            }
            // Coming alive clears the flag: true and false give false. Dying leaves it as it is.
            // It writes the field and not the property, so LeaveAfterDeath doesn't run from here.
            isDieEnd &= value;
            base.IsDead = value;
        }
    }

    /// <summary>Its death has been shown.</summary>
    public bool IsDieEnd
    {
        get => isDieEnd;
        set
        {
            isDieEnd = value;
            LeaveAfterDeath();
        }
    }

    /// <summary>The server has taken it away. A dead one stays until its death has been shown.</summary>
    public bool HasServerRemove
    {
        get => hasServerRemove;
        set
        {
            hasServerRemove = value;
            LeaveAfterDeath();
        }
    }

    public void ReceiveServerRemove() => HasServerRemove = true;

    protected override ISubSystem[] CreateSubSystems() =>
    [
        new PlayerAIManager(), new PlayerBattleManager(), new BuffManager(), new ConditionManager(), new PlayerSkillManager(), new WarningManager(),
        new PlayerFeedbackManager(),
    ];

    public override void SetDataByMapObjInfo(MapObjInfo? info, bool isClientCreate)
    {
        base.SetDataByMapObjInfo(info, isClientCreate);
        // Only a player that the client decides over keeps these backup values, and only if battle
        // info came along.
        if (IsClientDominate && info?.battleInfo != null)
        {
            BackUpBattleBaseAttrs.AssignAllAttrs(info.battleInfo);
        }
    }

    public override void OnLeaveField()
    {
        if (Actor is { } actor)
        {
            // The camera is told on leaving too, not only on death, and before the base call,
            // while the model can still be passed on.
            TellCameraOfDeath(actor);
        }
        if (!IsEntitySelfType)
        {
            InstanceManager.CurrentInstance.PlayerLeave(this);
        }
        base.OnLeaveField();
    }

    protected override void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
        var kind = IsPlayerMate ? ActorType.PlayerTeammate : ActorType.PlayerEnemy;
        BillboardManager.Instance.AddBillboardsInfo(kind, shown, height, ID, false, true, !IsDead);
        FillPlate();
        HeadInfoManager.Instance.SetBloodBarSize(ID, bloodBarSize);
        UpdateBlood();
    }

    protected override void UpdatePlateName() => HeadInfoManager.Instance.SetName(ID, Lv, IsEntitySelfType ? 0 : ServerID, Name);

    protected virtual void ApplyBattle(bool isInBattle) => Actor?.ChangeAction(ActionStatusName.IDLE, true, false);

    protected override void InitEntityState()
    {
        base.InitEntityState();
        if (!IsEntitySelfType)
        {
            // Others count as in battle from the start; the own role isn't switched here.
            IsInBattle = true;
        }
    }

    protected override void AddNetworkListener()
    {
        base.AddNetworkListener();
        // Where the client decides over the movement, only teleports are taken from the network.
        // The others follow moves, turns, teleports and height changes as well.
        if (IsClientDominate)
        {
            AddNetworkTeleportListener();
        }
        else
        {
            AddNetworkMoveRotateTeleportGoUpAndDownListener();
        }
    }

    protected override void RemoveNetworkListener()
    {
        base.RemoveNetworkListener();
        // Removes the full set without asking which of the two ways was chosen on adding.
        RemoveNetworkMoveRotateTeleportGoUpAndDownListener();
    }

    protected override void GetActor(Action<ActorParent> callback) => actorRequest.Get(PlayerPool.Instance, FixModelID, actor =>
    {
        // The model must know its entity before the callback begins to set it up.
        actor.theEntity = this;
        callback(actor);
    });

    protected override void InitActorState()
    {
        base.InitActorState();
        // One that the client doesn't decide over makes its debut whenever its model is ready; the
        // others only if the instance has a debut.
        if (!IsClientDominate || InstanceManager.IsDebut)
        {
            DebutBattle();
        }
        if (!IsPlayerMate && Actor is { } actor)
        {
            EventDispatcher.Broadcast(CameraEvent.PlayerBorn, TypeID, actor.FixTransform);
        }
        if (!IsEntitySelfType)
        {
            // Comes last, so the instance hears of the player only after the base state, debut and
            // camera event are done.
            InstanceManager.PlayerInitEnd(this);
        }
    }

    /// <summary>Who is driven by the client thinks only while it fights.</summary>
    protected override void SetIsFighting(bool state)
    {
        // Nothing is switched without a model, or for a player whose thinking isn't the client's.
        if (!Actor || !IsClientDominate)
        {
            return;
        }
        if (state)
        {
            GetAIManager()?.Active();
            GetFeedbackManager()?.Active();
        }
        else if (!IsDead)
        {
            // A dead player is skipped on purpose of the condition above: its managers aren't
            // switched off from here.
            GetAIManager()?.Deactive();
            GetFeedbackManager()?.Deactive();
        }
    }

    protected override void OnChangeHp(long oldValue, long newValue)
    {
        base.OnChangeHp(oldValue, newValue);
        if (!IsEntitySelfType)
        {
            InstanceManager.CurrentInstance.PlayerHpChange(this);
        }
    }

    protected override void OnChangeRealHpLmt(long oldValue, long newValue)
    {
        base.OnChangeRealHpLmt(oldValue, newValue);
        if (!IsEntitySelfType)
        {
            InstanceManager.CurrentInstance.PlayerHpLmtChange(this);
        }
    }

    /// <summary>One whose model still loads has nothing to show, and nobody would take it away later.</summary>
    private void LeaveAfterDeath()
    {
        // Until the server's removal comes, the end of a death changes nothing. After it, a player
        // without a model leaves at once, and a living one has its model destroyed at once. A dead
        // one whose death still plays stays, until setting IsDieEnd leads here again.
        if (!HasServerRemove)
        {
            return;
        }
        if (Actor is not { } actor)
        {
            OnLeaveField();
        }
        else if (!IsDead || IsDieEnd)
        {
            actor.DeadToDestroy();
        }
    }

    protected void TellCameraOfDeath(ActorParent actor)
    {
        // The camera follows the deaths of opponents only; a mate, or the own role counted as one,
        // is passed over.
        if (!IsPlayerMate)
        {
            EventDispatcher.Broadcast(CameraEvent.PlayerDie, actor.FixTransform);
        }
    }
}
