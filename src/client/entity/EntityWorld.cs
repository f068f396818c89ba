using Package;

namespace Game;

/// <summary>The registry of all entities.</summary>
public partial class EntityWorld
{
    private const int maxPosRecord = 500;

    private readonly Queue<PosRecord> allPosRecord = new();

    public static EntityWorld Instance { get; } = new();

    public XDict<long, EntityParent> AllEntities { get; } = new();

    /// <summary>The player's own role; none before it has entered the world.</summary>
    public EntitySelf EntSelf { get; internal set; }

    public ActorParent ActSelf => EntSelf?.Actor;

    public Transform TraSelf => ActSelf is { } actor && actor ? actor.FixTransform : null;

    public bool IsEntitySelfInBattle => EntSelf is { IsInBattle: true };

    /// <summary>After the login, before the first map.</summary>
    public void CreateSelf(RoleInfo info)
    {
        ReleaseSelf();
        var self = new EntitySelf();
        self.SetDataByRoleInfo(info);
        EntSelf = self;
        AddEntity(self);
        self.CreateActor();
    }

    public void CreateCityOtherPlayer(MapObjInfo info)
    {
        if (AllEntities.ContainsKey(info.id))
        {
            Log.Error("CreateSameEntity: " + info.id);
            return;
        }
        var player = GetACityPlayer();
        player.SetDataByMapObjInfo(info, false);
        AddEntity(player);
        player.CreateActor();
    }

    public EntityParent GetEntityByID(long id) => AllEntities.TryGetValue(id, out var entity) ? entity : null;

    public void RemoveEntityByID(long id)
    {
        if (GetEntityByID(id) is { } entity && entity != EntSelf)
        {
            Remove(entity);
        }
    }

    public void AddEntity(EntityParent entity)
    {
        if (AllEntities.ContainsKey(entity.ID))
        {
            Log.Error("AddSameEntity: " + entity.ID);
            return;
        }
        AllEntities.Add(entity.ID, entity);
    }

    /// <summary>All but the player's own role, which goes from map to map.</summary>
    public void ClearAllMapObjects()
    {
        foreach (var entity in AllEntities.Values.Where(entity => entity != EntSelf).ToArray())
        {
            Remove(entity);
        }
        EventDispatcher.Broadcast(CameraEvent.ClearWorld);
    }

    public void ReleaseSelf()
    {
        if (EntSelf != null)
        {
            Remove(EntSelf);
            EntSelf = null;
        }
    }

    public void Release()
    {
        ClearAllMapObjects();
        ReleaseSelf();
    }

    public void AddPosRecord(long theID, Vector3 thePos, int theWay)
    {
        while (allPosRecord.Count >= maxPosRecord)
        {
            allPosRecord.Dequeue();
        }
        allPosRecord.Enqueue(new PosRecord(theID, MySceneManager.Instance.CurSceneID, thePos, theWay));
    }

    public string ShowAllPosState() => string.Concat(allPosRecord) + "\n";

    private void Remove(EntityParent entity)
    {
        AllEntities.Remove(entity.ID);
        if (entity.Actor)
        {
            EngineObject.Destroy(entity.Actor);
        }
        entity.Actor = null;
    }
}
