/*
 * Runs a pet that fights beside its owner, on the numbers in BattleBaseAttrs. CreateActor takes a
 * model from the pool, places it and starts its state; SetIsFighting then shows it and lets it
 * act, or hides it again. Setting IsDead stops its acting, and DieBegin tells of the death. For
 * the pet of the player's own role, health, death and countdown also go to BattleBlackboard, and
 * events mark and unmark it.
 */
using GameData;
using Package;

namespace Game;

/// <summary>A pet beside its owner. It can be seen only while it fights.</summary>
public class EntityPet : EntityParent
{
    public EntityPet()
    {
        // Made here and not in an initializer, which could not refer to the instance method
        // OnAttrChanged.
        BattleBaseAttrs = new BattleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override BattleBaseAttrs BattleBaseAttrs { get; }

    public override BackUpBattleBaseAttrs BackUpBattleBaseAttrs { get; } = new();

    public override bool IsEntityPetType => true;

    public override int LayerEntityNumber => 2;

    /// <summary>Seconds that it stays in the fight.</summary>
    public float ExistTime { get; set; }

    /// <summary>Whole seconds that its owner can be changed into it.</summary>
    public float FuseTime => PetGrowth.SecondsAsPet(Affinity, Lv);

    public override bool IsDead
    {
        get => base.IsDead;
        set
        {
            // The base takes the value first, so what follows already sees the pet as dead.
            // Nothing compares old and new: setting true twice stops and broadcasts twice, while
            // false only reaches the base.
            base.IsDead = value;
            if (!value)
            {
                return;
            }
            StopActing();
            if (IsOfSelf)
            {
                BattleBlackboard.Instance.IsAllPetAlive = false;
                EventDispatcher.Broadcast(LocalInstanceEvent.UnmarkSelfPet, this);
            }
        }
    }

    /// <summary>
    /// False as well while there is no owner.
    /// </summary>
    private bool IsOfSelf => Owner is { IsEntitySelfType: true };

    /// <summary>
    /// A pet on the player's side is a teammate's or the player's own, as IsOfMate tells; the rest
    /// are enemies.
    /// </summary>
    private int BillboardKind => IsPlayerMate
        ? IsOfMate ? ActorType.PlayerTeammatePet : ActorType.PlayerPet
        : ActorType.PlayerEnemyPet;

    /// <summary>
    /// While there is no own role, the compared ID is null and differs from every OwnerID, so a
    /// friendly pet then counts as a mate's.
    /// </summary>
    private bool IsOfMate => IsPlayerMate && OwnerID != EntityWorld.Instance.EntSelf?.ID;

    public override void SetDataByMapObjInfo(MapObjInfo? info, bool isClientCreate)
    {
        base.SetDataByMapObjInfo(info, isClientCreate);
        ModelID = PetManagerBase.GetPlayerPetModel(TypeID, TypeRank, WakenStar);
        // Only a pet that the client decides over fills the backup; without battle info it keeps
        // the values it has.
        if (IsClientDominate && info?.battleInfo != null)
        {
            BackUpBattleBaseAttrs.AssignAllAttrs(info.battleInfo);
        }
    }

    public override void CreateActor()
    {
        // The pool answers at once here, with no callback. If it has nothing, Actor stays unset,
        // and SetIsFighting does nothing for this pet.
        if (PetPool.Instance.Get(FixModelID) is not { } actor)
        {
            return;
        }
        Actor = actor;
        actor.theEntity = this;
        actor.Name = ID.ToString();
        SetUpModel(actor);
        ShaderEffectUtils.SetHSV(actor.FixGameObject, DataReader<Pet>.Get(TypeID)?.colour ?? []);
        ResetBillBoard();
        ShadowController.ShowShadow(ID, actor, false, FixModelID);
        // Comes before InitActorState, so the pet's state starts where it is to stand.
        PlaceBesideOwner();
        InitActorState();
    }

    public override void OnLeaveField()
    {
        // Acting ends before the base takes the entity down.
        StopActing();
        base.OnLeaveField();
    }

    public override void DieBegin()
    {
        if (IsOfMate)
        {
            ShowLiveText(LiveTextKind.PetDeath, DataReader<Pet>.Get(TypeID)?.dieTips ?? 0);
        }
        if (IsOfSelf)
        {
            // Clears the countdown in the slot that this pet has in its owner's list.
            BattleBlackboard.Instance.SetPetCountDown(OwnerListIdx, default);
        }
        base.DieBegin();
    }

    protected override void InitBillboard(ActorParent shown, float height, List<int> bloodBarSize)
    {
        BillboardManager.Instance.AddBillboardsInfo(BillboardKind, shown, height, ID, false, true, !IsDead);
        HeadInfoManager.Instance.SetName(ID, Name);
        UpdateBlood();
    }

    protected override ISubSystem[] CreateSubSystems() =>
        [new PetAIManager(), new PetBattleManager(), new BuffManager(), new ConditionManager(), new PetSkillManager(), new WarningManager()];

    protected override void InitEntityState()
    {
        base.InitEntityState();
        IsInBattle = true;
    }

    protected override void SetIsFighting(bool state)
    {
        // Without a model there is nothing to show, so neither visibility nor acting changes.
        if (Actor == null)
        {
            return;
        }
        if (state)
        {
            IsVisible = true;
            StartActing();
            if (IsOfSelf)
            {
                EventDispatcher.Broadcast(LocalInstanceEvent.MarkSelfPet, this);
            }
        }
        else if (!IsDead)
        {
            // Only a living pet is hidden when its fight ends. A dead one stays visible for its
            // death, and IsDead has already stopped its acting.
            IsVisible = false;
            StopActing();
        }
    }

    protected override void OnChangeHp(long oldValue, long newValue)
    {
        base.OnChangeHp(oldValue, newValue);
        ReportHp();
    }

    protected override void OnChangeRealHpLmt(long oldValue, long newValue)
    {
        base.OnChangeRealHpLmt(oldValue, newValue);
        ReportHp();
    }

    protected override void UpdateHpChangeInfluence(HPChangeMessage data)
    {
        // A miss counts as well as a hit, but only for a mate's pet; the player's own and enemies
        // give no line.
        if (IsOfMate && (data.IsHit || data.hpChangeType == HPChangeMessage.HPChangeType.Miss))
        {
            ShowLiveText(LiveTextKind.PetHit, DataReader<Pet>.Get(TypeID)?.hitTips ?? 0);
        }
    }

    /// <summary>Where another player's pet stands that the client moves, only its owner's place tells.</summary>
    private void PlaceBesideOwner()
    {
        // The pet keeps its position if the client doesn't move it, if its owner is the player's
        // own role, or if the owner has no model to measure from.
        if (IsClientDrive && Owner is { IsEntitySelfType: false, Actor: { } owner })
        {
            // The offset from the pet's row is applied to the owner's transform, and the pet then
            // looks the way its owner does.
            Pos = new XPoint(owner.FixTransform).ApplyOffset(DataReader<Pet>.Get(TypeID)?.summonOffset).position;
            Dir = owner.FixTransform.Forward;
        }
    }

    private void ReportHp()
    {
        // Health that changes outside a fight isn't reported, except for a dead pet, whose last
        // value must still arrive. Health and limit go as a pair, whichever of them changed.
        if (IsOfSelf && (IsFighting || IsDead))
        {
            BattleBlackboard.Instance.PetHpMessage = (Hp, RealHpLmt);
        }
    }
}
