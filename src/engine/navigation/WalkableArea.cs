namespace Engine;

/// <summary>Where characters may walk: what an outline encloses, without the holes that lie in it.</summary>
public sealed class WalkableArea : Behaviour
{
    /// <summary>The corners in order, x and z relative to the object.</summary>
    public List<Vector2> Outline = [];

    protected override void OnEnable()
    {
        Navigation.Areas.Add(this);
        Navigation.Forget();
    }

    protected override void OnDisable()
    {
        Navigation.Areas.Remove(this);
        Navigation.Forget();
    }
}

/// <summary>A piece cut out of every walkable area, such as the ground that a house stands on.</summary>
public sealed class WalkableHole : Behaviour
{
    /// <summary>The corners in order, x and z relative to the object.</summary>
    public List<Vector2> Outline = [];

    protected override void OnEnable()
    {
        Navigation.Holes.Add(this);
        Navigation.Forget();
    }

    protected override void OnDisable()
    {
        Navigation.Holes.Remove(this);
        Navigation.Forget();
    }
}
