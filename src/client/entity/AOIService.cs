using Package;

namespace Game;

/// <summary>Who is in sight of the player's role, as the server tells.</summary>
public partial class AOIService
{
    private static AOIService instance;

    public static AOIService Instance => instance ??= new AOIService();

    /// <summary>Those who are there when the role arrives.</summary>
    public void SetMapArrivedObj(List<MapObjInfo> mapObjs)
    {
    }
}
