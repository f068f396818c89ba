namespace Game;

/// <summary>What a boss in town has left. It lies there until the player fetches it or enters a fight.</summary>
public class CityFakeDrop : DropParent
{
    private static readonly List<CityFakeDrop> allCityFakeDrop = [];

    public static CityFakeDrop? CreateCityFakeDrop(int modelID, Vector3 originPoint, Vector3 waitPoint, int waitFxID)
    {
        var drop = Create<CityFakeDrop>(modelID, originPoint, waitPoint, waitFxID);
        if (drop != null)
        {
            allCityFakeDrop.Add(drop);
        }
        return drop;
    }

    public static void DeleteAllCityFakeDrop()
    {
        allCityFakeDrop.ForEach(static drop => drop.Delete());
        allCityFakeDrop.Clear();
    }

    protected override void OnSelfEnter()
    {
        CurrentState = DropState.None;
        EntityWorld.Instance.EntSelf?.GetFakeDrop();
        EventDispatcher.Broadcast(WildBossManagerEvent.GetCityFakeDrop);
        Delete();
    }

    protected override void OnDestroy()
    {
        allCityFakeDrop.Remove(this);
        base.OnDestroy();
    }
}
