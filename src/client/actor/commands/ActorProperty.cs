namespace Game;

/// <summary>What animations change of an actor for a while.</summary>
public static class ActorProperty
{
    /// <summary>How fast the animation itself goes.</summary>
    public const string AnimFactor = "AnimFactor";
    public const string ModelHeight = "ModelHeight";
    public const string FrozenActionSpeed = "FrozenActionSpeed";
}
