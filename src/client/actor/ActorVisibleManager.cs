namespace Game;

/// <summary>Who of the people in town is shown.</summary>
public partial class ActorVisibleManager
{
    public static ActorVisibleManager Instance { get; } = new();

    public bool IsShow(long uuid) => EntityWorld.Instance.EntSelf != null;
}
