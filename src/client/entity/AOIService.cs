using Package;

namespace Game;

/// <summary>Who is in sight of the player's role, as the server tells.</summary>
public partial class AOIService
{
    /// <summary>So many other players are shown and one more; the rest are too many to draw.</summary>
    public static int MaxCounter = 99;

    private static AOIService instance;

    private int counter;

    public static AOIService Instance => instance ??= new AOIService();

    public void Init()
    {
        NetworkManager.AddListenEvent<MapObjEnterMapNty>(OnAOIEnterMap, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjLeaveMapNty>(OnAOILeaveMap, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjectMoveNty>(OnMove, ServerType.Data);
    }

    public void Release()
    {
        NetworkManager.RemoveListenEvent<MapObjEnterMapNty>(OnAOIEnterMap, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjLeaveMapNty>(OnAOILeaveMap, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjectMoveNty>(OnMove, ServerType.Data);
        counter = 0;
    }

    /// <summary>Those who are there when the role arrives.</summary>
    public void SetMapArrivedObj(List<MapObjInfo> mapObjs)
    {
        counter = 0;
        mapObjs?.ForEach(CreateEntity);
    }

    private void OnAOIEnterMap(short state, MapObjEnterMapNty down)
    {
        if (IsGood(state))
        {
            down?.mapObjs.ForEach(CreateEntity);
        }
    }

    private void OnAOILeaveMap(short state, MapObjLeaveMapNty down)
    {
        if (!IsGood(state) || down == null)
        {
            return;
        }
        foreach (var id in down.objIds)
        {
            if (EntityWorld.Instance.GetEntityByID(id) is EntityCityPlayer)
            {
                counter--;
            }
            EntityWorld.Instance.RemoveEntityByID(id);
        }
    }

    /// <summary>The player's own role goes where the player says.</summary>
    private static void OnMove(short state, MapObjectMoveNty down)
    {
        if (IsGood(state) && down != null && EntityWorld.Instance.GetEntityByID(down.objId) is EntityCityPlayer player)
        {
            player.WalkTo(down.toPos);
        }
    }

    private static bool IsGood(short state)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        return state == Status.SUCCESS;
    }

    private void CreateEntity(MapObjInfo item)
    {
        if (item.objType != MapObjectType.ENUM.Role || counter > MaxCounter)
        {
            return;
        }
        counter++;
        EntityWorld.Instance.CreateCityOtherPlayer(item);
    }
}
