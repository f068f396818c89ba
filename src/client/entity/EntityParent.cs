using System.Diagnostics.CodeAnalysis;
using GameData;
using Package;

namespace Game;

/// <summary>
/// What all that stands in a map have in common. It knows what the server says of it, owns the sub-systems that act for it,
/// and tells its actor what is to be seen.
/// </summary>
public abstract partial class EntityParent : Entity, ICombatant
{
    private int camp;
    private int titleID;
    private string guildTitle = "";
    private int floor;
    private Vector3 pos;
    private Vector3 dir;

    public long ID { get; set; }

    public virtual string Name { get; set; } = "";

    public virtual int TitleID
    {
        get => titleID;
        set
        {
            titleID = value;
            EventDispatcher.Broadcast(BillboardManager.EventNames.Title, ID, value);
        }
    }

    /// <summary>Its guild and its rank there.</summary>
    public virtual string GuildTitle
    {
        get => guildTitle;
        set
        {
            guildTitle = value;
            EventDispatcher.Broadcast(BillboardManager.EventNames.GuildTitle, ID, value);
        }
    }

    /// <summary>Its side: those of the same camp don't fight each other.</summary>
    public virtual int Camp
    {
        get => camp;
        set
        {
            camp = value;
            ResetBillBoard();
            Actor?.UpdateLayer();
        }
    }

    public long TeamID { get; set; }

    /// <summary>The row of its kind: a monster, a pet, or the career of a role.</summary>
    public virtual int TypeID { get; set; }

    public virtual int TypeRank { get; set; }

    public virtual int WakenStar { get; set; }

    public virtual int ModelID { get; set; }

    /// <summary>The model that it shows now.</summary>
    public virtual int FixModelID => ModelID;

    /// <summary>A role without a model of its own has the head of its career.</summary>
    public int IconID => (ModelID != 0 ? ModelID : FixModelID) is not 0 and var model ? DataReader<AvatarModel>.Get(model)?.icon ?? 0 : 0;

    /// <summary>What it wears, rides and has with it.</summary>
    [AllowNull]
    public virtual MapObjDecorations Decorations
    {
        get;
        set => field = value ?? new MapObjDecorations();
    } = new();

    public int Element { get; set; }

    public int Function { get; set; }

    /// <summary>The game server that it comes from.</summary>
    public int ServerID { get; set; }

    public MapObjectType.ENUM ObjType { get; set; }

    /// <summary>What a soldier of a fight is: a role, a monster or a pet.</summary>
    public MapObjectType.ENUM WrapType { get; set; }

    /// <summary>The client itself made it, for a fight that the client runs.</summary>
    public bool IsClientCreate { get; set; }

    /// <summary>The server made it, the client moves it and fights for it.</summary>
    public bool IsClientDrive { get; set; }

    public virtual bool IsClientDominate => IsClientCreate || IsClientDrive;

    public virtual bool IsMixEntity => !IsClientCreate && IsClientDrive;

    public virtual bool IsEntitySelfType => false;

    public virtual bool IsEntityCityPlayerType => false;

    public virtual bool IsEntityPlayerType => false;

    public virtual bool IsEntityPetType => false;

    public virtual bool IsEntityMonsterType => false;

    /// <summary>Names the layer on which it collides.</summary>
    public virtual int LayerEntityNumber => 0;

    public int Floor
    {
        get => floor;
        set
        {
            floor = value;
            SetFloor(value);
        }
    }

    public float CurFloorStandardHeight => Floor * MySceneManager.FloorHeight;

    /// <summary>Where the server or a fight put it last. Its actor walks on from there.</summary>
    public Vector3 Pos
    {
        get => pos;
        set
        {
            pos = value;
            SetPos(value);
        }
    }

    public Vector3 Dir
    {
        get => dir;
        set
        {
            dir = value;
            SetDir(value);
        }
    }

    public override void OnCreate(MapObjInfo info, bool isClientCreate) => SetDataByMapObjInfo(info, isClientCreate);

    public override void OnEnterField()
    {
        EntityWorld.Instance.AddEntity(this);
        InitManager();
        InitEntityState();
    }

    public override void CreateActor() => InitActorState();

    public override void OnLeaveField()
    {
        ReleaseActorState();
        ReleaseEntityState();
        DestroyManager();
        EventDispatcher.Broadcast(BillboardManager.EventNames.RemoveBillboards, ID, Actor?.FixTransform);
        if (Actor is { } actor)
        {
            actor.ClearData();
            actor.DestroyScript();
            Actor = null;
        }
        ReleaseEntityData();
    }

    public override void OnDestroy()
    {
    }

    /// <summary>Takes what the server says of it. Without a position it stays where it is.</summary>
    public virtual void SetDataByMapObjInfo(MapObjInfo? info, bool isClientCreate)
    {
        if (info == null)
        {
            return;
        }
        IsClientCreate = isClientCreate;
        ObjType = info.objType;
        ID = info.id;
        OwnerID = info.ownerId;
        TypeID = info.typeId;
        ModelID = info.modelId;
        Name = info.name;
        TypeRank = info.rankValue;
        WakenStar = info.holeNum / 10;
        TitleID = info.titleId;
        GuildTitle = HeadInfoManager.GetGuildTitle(info.guildInfo);
        if (!IsEntitySelfType || !KuaFuActivityManager.Instance.IsInKuaFu)
        {
            ServerID = info.game_id;
        }
        Floor = info.mapLayer;
        if (info.pos != null)
        {
            Pos = PosDirUtility.ToTerrainPoint(info.pos, CurFloorStandardHeight);
            Dir = new Vector3(info.vector?.x ?? 0, 0, info.vector?.y ?? 0);
        }
        Decorations = info.decorations;
        if (info.otherInfo != null)
        {
            SimpleBaseAttrs?.AssignAllAttrs(info.otherInfo);
        }
        if (info.cityInfo != null)
        {
            CityBaseAttrs?.AssignAllAttrs(info.cityInfo);
        }
        if (info.battleInfo != null)
        {
            SetMapObjBattleInfo(info.battleInfo);
        }
        if (IsClientDominate)
        {
            LocalAgent.AddGlobalBuff(this);
        }
    }

    /// <summary>Whoever comes back to life stands where the fight puts it, not where the record says.</summary>
    public virtual void SetDataByMapObjInfoOnRelive(MapObjInfo? info, bool isClientCreate) => SetDataByMapObjInfo(info, isClientCreate);

    protected virtual void InitEntityState() => AddNetworkListener();

    protected virtual void ReleaseEntityState() => RemoveNetworkListener();

    protected virtual void AddNetworkListener() => AddNetworkAttrChangeListener();

    protected virtual void RemoveNetworkListener() => RemoveNetworkAttrChangeListener();

    protected virtual void ReleaseEntityData() => EntityWorld.Instance.RemoveEntity(this);

    /// <summary>The state of a fight that runs already.</summary>
    private void SetMapObjBattleInfo(BattleBaseInfo info)
    {
        WrapType = info.wrapType;
        Camp = info.camp;
        IsClientDrive = info.clientDrive;
        IsShowBornAction = info.isBorning;
        BattleBaseAttrs?.AssignAllAttrs(info);
        OwnerListIdx = info.ownedListIdx;
        OwnedIDs = info.ownedIds;
        FinalOwnerID = info.finalOwnerId;
        SetSkills(info);
        IsLoading = info.isLoading;
        IsFuse = info.isFit;
        IsFusing = info.isInFit;
        isFighting = info.isFighting;
        IsFixed = info.isFixed;
        IsStatic = info.isStatic;
        IsTaunt = info.isTaunt;
        IsEndure = info.isSuperArmor;
        IsIgnoreFormula = info.isIgnoreDmgFormula;
        IsCloseRenderer = info.isCloseRenderer;
        IsDizzy = info.isStun;
        IsMoveCast = info.isMoveCast;
        IsAssault = info.isAssaulting;
        IsHitMoving = info.isKnocking;
        IsSuspended = info.isSuspended;
        IsSkillInTrustee = info.isSkillManaging;
        IsSkillPressing = info.isSkillPressing;
        PressingSkillID = info.pressingSkillId;
    }
}
