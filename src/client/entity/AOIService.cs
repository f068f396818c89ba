using Package;

namespace Game;

/// <summary>Who is in sight of the player's role, as the server tells.</summary>
public partial class AOIService : BaseSubSystemManager
{
    /// <summary>So many other players are shown and one more; the rest are too many to draw.</summary>
    public static int MaxCounter = 99;

    private int counter;

    public static AOIService Instance { get; } = new();

    public override void Release() => counter = 0;

    /// <summary>Those who are there when the role arrives.</summary>
    public void SetMapArrivedObj(List<MapObjInfo> mapObjs)
    {
        counter = 0;
        mapObjs?.ForEach(CreateEntity);
    }

    protected override void AddListener()
    {
        Answer<MapObjEnterMapNty>(down => down.mapObjs.ForEach(CreateEntity));
        Answer<MapObjLeaveMapNty>(OnAOILeaveMap);
        Answer<MapObjectMoveNty>(OnMove);
    }

    private void OnAOILeaveMap(MapObjLeaveMapNty down)
    {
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
    private static void OnMove(MapObjectMoveNty down)
    {
        if (EntityWorld.Instance.GetEntityByID(down.objId) is EntityCityPlayer player)
        {
            player.WalkTo(down.toPos);
        }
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
