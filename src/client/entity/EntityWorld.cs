namespace Game;

/// <summary>The registry of all entities.</summary>
public partial class EntityWorld
{
    public static EntityWorld Instance { get; } = new();

    /// <summary>The player's own role; none before it has entered the world.</summary>
    public EntitySelf EntSelf { get; internal set; }

    public ActorParent ActSelf => EntSelf?.Actor;

    public bool IsEntitySelfInBattle => EntSelf is { IsInBattle: true };
}
