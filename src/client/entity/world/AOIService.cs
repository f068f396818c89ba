/*
 * Turns the server's lists of map objects into entities of EntityWorld and takes them out again
 * when they leave. Both the list at arrival and the later messages go through Admit, which limits
 * the people of the town, and then to CreateEntity, which picks the class. Direct callers of
 * CreateEntity skip that limit. Init and Release have to be paired, as they add and remove the
 * same listeners.
 */
using Package;

namespace Game;

/// <summary>Who is in sight of the player's role, as the server tells.</summary>
public partial class AOIService
{
    /// <summary>Seconds after which a monster comes that the client makes itself.</summary>
    private const float MonsterDelay = 0.1f;

    public static AOIService Instance { get; } = new();

    public static int DefaultMaxCounter => 99;

    /// <summary>So many other players are shown and one more; the rest are too many to draw.</summary>
    public static int MaxCounter { get; set; } = DefaultMaxCounter;

    public void Init()
    {
        NetworkManager.AddListenEvent<MapObjEnterMapNty>(OnAOIEnterMap, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjLeaveMapNty>(OnAOILeaveMap, ServerType.Data);
    }

    public void Release()
    {
        NetworkManager.RemoveListenEvent<MapObjEnterMapNty>(OnAOIEnterMap, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjLeaveMapNty>(OnAOILeaveMap, ServerType.Data);
    }

    /// <summary>Those who are there when the role arrives: players, then pets, then monsters.</summary>
    public void SetMapArrivedObj(List<MapObjInfo>? mapObjs)
    {
        // Goes through the list once for each kind, which gives the order whatever the server
        // sent. Objects whose kind is null match no pass and are left out; a missing list counts
        // as empty.
        foreach (var kind in new[] { MapObjectType.ENUM.Role, MapObjectType.ENUM.Pet, MapObjectType.ENUM.Monster })
        {
            Admit((mapObjs ?? []).FindAll(info => GetKind(info) == kind));
        }
    }

    /// <param name="isClientCreate">for a fight that the client runs</param>
    public void CreateEntity(MapObjInfo item, bool isClientCreate)
    {
        var world = EntityWorld.Instance;
        // A player whom the server has removed may still be showing its death under this id. It
        // has to leave first, or the check below would refuse the newcomer.
        if (world.GetEntityByID(item.id) is EntityPlayer { HasServerRemove: true } dying)
        {
            dying.OnLeaveField();
        }
        if (world.GetEntityByID(item.id) != null)
        {
            Log.Error("CreateSameEntity: " + item.id);
            return;
        }
        // Must come before the switch: GetKind gives Role for people of the town and for fighting
        // players alike, and only objType tells them apart.
        if (item.objType == MapObjectType.ENUM.Role)
        {
            world.CreateCityOtherPlayer(item);
            return;
        }
        switch (GetKind(item))
        {
            case MapObjectType.ENUM.Role:
                world.CreateOtherPlayer(item);
                break;
            case MapObjectType.ENUM.Pet:
                world.CreatePet(item, isClientCreate);
                break;
            case MapObjectType.ENUM.Monster when isClientCreate:
                // Nothing is registered under the id when this call returns; the monster comes
                // with the delayed action.
                Loom.QueueOnMainThread(() => world.CreateMonster(item, true, 0), MonsterDelay);
                break;
            case MapObjectType.ENUM.Monster:
                world.CreateMonster(item, false, 0);
                break;
        }
    }

    /// <summary>What it is; null for what the game doesn't know.</summary>
    private static MapObjectType.ENUM? GetKind(MapObjInfo info) => info.objType switch
    {
        MapObjectType.ENUM.Role => MapObjectType.ENUM.Role,
        MapObjectType.ENUM.Soldier => info.battleInfo?.wrapType,
        _ => null,
    };

    private void OnAOIEnterMap(short state, MapObjEnterMapNty? down)
    {
        if (IsGood(state) && down != null)
        {
            Admit(down.mapObjs);
        }
    }

    private void OnAOILeaveMap(short state, MapObjLeaveMapNty? down)
    {
        if (!IsGood(state) || down == null)
        {
            return;
        }
        foreach (var id in down.objIds)
        {
            // The world decides how each one goes: the own role stays, and an unknown id does
            // nothing.
            EntityWorld.Instance.RemoveEntityByID(id);
        }
    }

    private void Admit(List<MapObjInfo> mapObjs)
    {
        foreach (var info in mapObjs)
        {
            // The count is read anew for each object. With a limit of 99 somebody still enters
            // while 99 are there, but not while 100 are. Fighters come as soldiers and pass
            // regardless.
            if (info.objType != MapObjectType.ENUM.Role || EntityWorld.Instance.GetEntities<EntityCityPlayer>().Count <= MaxCounter)
            {
                CreateEntity(info, false);
            }
        }
    }

    /// <summary>
    /// Also shows the player a failed state, so the handlers ask it first, even when the message is
    /// null.
    /// </summary>
    private static bool IsGood(short state)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        return state == Status.SUCCESS;
    }
}
