/*
 * Keeps every registered entity twice, by id in AllEntities and by exact class in subEntities, and
 * AddEntity and RemoveEntity change both together. Entities enter through Enter or CreateSelf and
 * go through OnLeaveField, which leads back to RemoveEntity. The player's own role is held in
 * EntSelf as well and outlives the clearing of a map. ActSelf and TraSelf broadcast when they are
 * set.
 */
using Package;

namespace Game;

/// <summary>The registry of all entities.</summary>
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
        // The event carries no value and goes out even if the actor is the same, so the field is
        // stored first for listeners to read.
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

    /// <summary>After the login, before the first map.</summary>
    public void CreateSelf(RoleInfo info)
    {
        // A second login must not leave the former role registered. The data comes before
        // OnEnterField because the registry needs the ID.
        ReleaseSelf();
        EntSelf = new EntitySelf();
        EntSelf.SetDataByRoleInfo(info);
        EntSelf.OnEnterField();
        EntSelf.CreateActor();
    }

    public void CreateCityOtherPlayer(MapObjInfo info) => Enter(GetACityPlayer(), info);

    public void CreateOtherPlayer(MapObjInfo info) => Enter(new EntityPlayer(), info);

    public void AddEntity<T>(T entity) where T : EntityParent
    {
        // The first holder of an id stays and the newcomer is only logged.
        if (AllEntities.ContainsKey(entity.ID))
        {
            Log.Error("AddSameEntity: " + entity.ID);
            return;
        }
        // Goes by GetType and not by T: OnEnterField passes itself as EntityParent, which would
        // put all kinds into one list.
        if (!subEntities.TryGetValue(entity.GetType(), out var sameKind))
        {
            subEntities.Add(entity.GetType(), sameKind = new XDict<long, EntityParent>());
        }
        AllEntities.Add(entity.ID, entity);
        sameKind.Add(entity.ID, entity);
    }

    public void RemoveEntity<T>(T entity) where T : EntityParent
    {
        AllEntities.Remove(entity.ID);
        if (subEntities.TryGetValue(entity.GetType(), out var sameKind))
        {
            sameKind.Remove(entity.ID);
        }
    }

    public void ClearEntities<T>() where T : EntityParent
    {
        // Works on a copy, since OnLeaveField takes the entity out of the very collection that is
        // being walked.
        foreach (var entity in GetEntities<T>().Values.ToArray())
        {
            entity.OnLeaveField();
        }
    }

    /// <summary>Those of exactly this class, in the order of their coming.</summary>
    public XDict<long, EntityParent> GetEntities<T>() where T : EntityParent =>
        subEntities.TryGetValue(typeof(T), out var sameKind) ? sameKind : new XDict<long, EntityParent>();

    /// <summary>
    /// Accepts subclasses, unlike GetEntities: asked for an EntityPlayer with the own role's id, it
    /// returns that role, while GetEntities&lt;EntityPlayer&gt; doesn't contain it. Null for an
    /// unknown id or another kind.
    /// </summary>
    public T? GetEntity<T>(long entityId) where T : EntityParent => GetEntityByID(entityId) as T;

    public EntityParent? GetEntityByID(long id) => AllEntities.TryGetValue(id, out var entity) ? entity : null;

    public XDict<long, T> GetEntitiesByCamp<T>(int camp) where T : EntityParent => Select<T>(entity => entity.Camp == camp);

    public XDict<long, T> GetEntitiesByTypeID<T>(int typeID) where T : EntityParent => Select<T>(entity => entity.TypeID == typeID);

    public T? GetAnEntityByTypeID<T>(int typeID) where T : EntityParent =>
        GetEntities<T>().Values.Find(entity => entity.TypeID == typeID) as T;

    public void RemoveEntityByID(long id)
    {
        // The own role is spared here, as EntSelf would go on pointing at it; ReleaseSelf is its
        // way out.
        if (GetEntityByID(id) is { } entity && entity != EntSelf)
        {
            entity.OnLeaveField();
        }
    }

    /// <summary>All but the player's own role, which goes from map to map.</summary>
    public void ClearAllMapObjects()
    {
        // Each class needs its own line, because ClearEntities doesn't reach subclasses.
        EntCurPet.Clear();
        ClearEntities<EntityCityPlayer>();
        ClearEntities<EntityPlayer>();
        ClearEntities<EntityMonster>();
        ClearEntities<EntityPet>();
        EventDispatcher.Broadcast(CameraEvent.ClearWorld);
    }

    public void ReleaseSelf()
    {
        EntSelf?.OnLeaveField();
        EntSelf = null;
    }

    public void Release()
    {
        // Entities leave one by one before the maps are emptied, so that each can release its
        // actor and managers.
        ClearAllMapObjects();
        ReleaseSelf();
        subEntities.Clear();
        AllEntities.Clear();
        ActSelf = null;
        TraSelf = null;
    }

    private static void Enter(EntityParent entity, MapObjInfo info)
    {
        // The order matters: OnCreate sets the ID under which OnEnterField registers the entity,
        // and the actor comes after the managers.
        entity.OnCreate(info, false);
        entity.OnEnterField();
        entity.CreateActor();
    }

    /// <summary>
    /// Builds a new dictionary, so callers may remove entities while they walk it. T must be the
    /// exact class; the abstract EntityParent finds nothing.
    /// </summary>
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
}
