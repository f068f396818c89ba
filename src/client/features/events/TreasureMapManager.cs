using Package;

namespace Game;

/// <summary>Maps that lead to buried treasure.</summary>
public partial class TreasureMapManager
{
    public static TreasureMapManager Instance { get; } = new();

    /// <summary>Begins the search that a map from the bag leads to.</summary>
    public void SendGetTreasureMap(long uuid, int count) => NetworkManager.Send(new GetTreasureMapReq { uId = uuid, count = count }, ServerType.Depend);
}
