namespace Game;

/// <summary>Where the player wants to go on the map.</summary>
public partial class RadarManager
{
    public static RadarManager Instance { get; } = new();

    private bool IsNavByRadar { get; set; }

    public bool CheckIsNavByRadar() => IsNavByRadar;

    /// <summary>Walks to a point of the scene, in metres.</summary>
    /// <param name="finishCallback">on arrival; a walk that is broken off doesn't call it</param>
    public void BeginNav(float pointX, float pointZ, Action? finishCallback)
    {
        IsNavByRadar = true;
        EntityWorld.Instance.EntSelf?.NavToSameScenePoint(pointX, pointZ, 0, () => finishCallback?.Invoke());
    }

    public void StopNav()
    {
        IsNavByRadar = false;
        EntityWorld.Instance.EntSelf?.StopNavigation();
        EventDispatcher.Broadcast(EventNames.EndNav);
        EventDispatcher.Broadcast(GuideManager.EventNames.OnEndNav);
    }
}
