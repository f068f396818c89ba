using Package;

namespace Game;

/// <summary>The registry of all that stand in the map: whoever looks for somebody looks here.</summary>
public partial class EntityWorld
{
    /// <summary>By the exact class: the player's own role is none of the players here.</summary>
    private readonly XDict<Type, XDict<long, EntityParent>> subEntities = new();
    private ActorSelf? actSelf;
    private Transform? traSelf;

    public static EntityWorld Instance { get; } = new();

    public XDict<long, EntityParent> AllEntities { get; } = new();

    /// <summary>The player's own role; none before it has entered the world.</summary>
    public EntitySelf? EntSelf { get; internal set; }

    public ActorSelf? ActSelf
    {
        get => actSelf;
        set
        {
            actSelf = value;
            EventDispatcher.Broadcast(EventNames.ActSelfChanged);
        }
    }

    public Transform? TraSelf
    {
        get => traSelf;
        set
        {
            traSelf = value;
            EventDispatcher.Broadcast(EventNames.TraSelfChanged);
        }
    }

    public bool IsEntitySelfInBattle => EntSelf is { IsInBattle: true };

    /// <summary>The pets that fight beside the player, by their ids.</summary>
    public Dictionary<long, EntityPet> EntCurPet { get; } = [];

    /// <summary>Whom the camera keeps in sight.</summary>
    public EntityParent? LockOnTarget { get; set; }

    /// <summary>How far the players of this server are; 0 until it says so.</summary>
    public int WorldLv { get; private set; }

    public void Init()
    {
        EventDispatcher.AddListener<BattleAction_Relive, bool>(BattleActionEvent.Relive, CheckEntityRelive);
        EventDispatcher.AddListener<BattleAction_AllLoadDoneNty, bool>(BattleActionEvent.AllLoadDoneNty, GetAllClientLoadDone);
        NetworkManager.AddListenEvent<WorldLvInfoNty>(OnWorldLvInfoNty, ServerType.Data);
    }

    public void Release()
    {
        EventDispatcher.RemoveListener<BattleAction_Relive, bool>(BattleActionEvent.Relive, CheckEntityRelive);
        EventDispatcher.RemoveListener<BattleAction_AllLoadDoneNty, bool>(BattleActionEvent.AllLoadDoneNty, GetAllClientLoadDone);
        NetworkManager.RemoveListenEvent<WorldLvInfoNty>(OnWorldLvInfoNty, ServerType.Data);
        ClearAllMapObjects();
        ReleaseSelf();
        subEntities.Clear();
        AllEntities.Clear();
        ActSelf = null;
        TraSelf = null;
    }

    public void AddEntity<T>(T entity) where T : EntityParent
    {
        if (AllEntities.ContainsKey(entity.ID))
        {
            Log.Error("AddSameEntity: " + entity.ID);
            return;
        }
        AllEntities.Add(entity.ID, entity);
        OfKind(entity.GetType()).Add(entity.ID, entity);
    }

    /// <summary>Only itself: one that was refused because its id was taken removes nobody else.</summary>
    public void RemoveEntity<T>(T entity) where T : EntityParent => Remove(entity, entity.ID);

    /// <summary>Those of exactly this class, in the order of their coming.</summary>
    public XDict<long, EntityParent> GetEntities<T>() where T : EntityParent => OfKind(typeof(T));

    public T? GetEntity<T>(long entityId) where T : EntityParent => GetEntityByID(entityId) as T;

    public EntityParent? GetEntityByID(long id) => AllEntities.TryGetValue(id, out var entity) ? entity : null;

    public XDict<long, T> GetEntitiesByCamp<T>(int camp) where T : EntityParent => Select<T>(entity => entity.Camp == camp);

    public XDict<long, T> GetEntitiesByTypeID<T>(int typeID) where T : EntityParent => Select<T>(entity => entity.TypeID == typeID);

    public T? GetAnEntityByTypeID<T>(int typeID) where T : EntityParent =>
        GetEntities<T>().Values.Find(entity => entity.TypeID == typeID) as T;

    public bool IsContainOtherLogicBoss(long id) => GetEntities<EntityMonster>().Values.Exists(monster => monster.ID != id && monster.IsLogicBoss);

    public bool IsContainOtherDisplayBoss(long id) => GetEntities<EntityMonster>().Values.Exists(monster => monster.ID != id && monster.IsDisplayBoss);

    private XDict<long, EntityParent> OfKind(Type kind)
    {
        if (!subEntities.TryGetValue(kind, out var sameKind))
        {
            subEntities.Add(kind, sameKind = new XDict<long, EntityParent>());
        }
        return sameKind;
    }

    private void Remove(EntityParent entity, long id)
    {
        if (GetEntityByID(id) != entity)
        {
            return;
        }
        AllEntities.Remove(id);
        if (subEntities.TryGetValue(entity.GetType(), out var sameKind))
        {
            sameKind.Remove(id);
        }
    }

    private XDict<long, T> Select<T>(Func<T, bool> isWanted) where T : EntityParent
    {
        var found = new XDict<long, T>();
        foreach (var entity in GetEntities<T>().Values)
        {
            if (entity is T wanted && isWanted(wanted))
            {
                found.Add(wanted.ID, wanted);
            }
        }
        return found;
    }

    /// <summary>Who comes back to life may have been taken off the map.</summary>
    private void CheckEntityRelive(BattleAction_Relive? data, bool isServerData)
    {
        if (data?.soldierInfo is { } soldier && GetEntityByID(soldier.id) == null)
        {
            AOIService.Instance.CreateEntity(soldier, !isServerData);
        }
    }

    private static void GetAllClientLoadDone(BattleAction_AllLoadDoneNty? data, bool isServerData) =>
        EventDispatcher.Broadcast(InstanceManagerEvent.GetAllClientLoadDone);

    private void OnWorldLvInfoNty(short state, WorldLvInfoNty? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else if (down != null)
        {
            WorldLv = down.worldLv;
        }
    }
}
