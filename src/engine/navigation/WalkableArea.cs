namespace Engine;

/// <summary>Where characters may walk: what an outline encloses, without the holes that lie in it.</summary>
public sealed class WalkableArea : Behaviour
{
    /// <summary>The corners in order, x and z relative to the object.</summary>
    public List<Vector2> Outline = [];

    protected override void OnEnable() => Navigation.Add(this);

    protected override void OnDisable() => Navigation.Remove(this);
}

/// <summary>A piece cut out of the walkable areas at its height, such as the ground that a house stands on.</summary>
public sealed class WalkableHole : Behaviour
{
    /// <summary>The corners in order, x and z relative to the object.</summary>
    public List<Vector2> Outline = [];

    protected override void OnEnable() => Navigation.Add(this);

    protected override void OnDisable() => Navigation.Remove(this);
}
