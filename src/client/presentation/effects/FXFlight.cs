namespace Game;

/// <summary>Lets an effect fly ahead from where it begins, up and down with the ground.</summary>
public class FXFlight : Behaviour
{
    /// <summary>Metres a second.</summary>
    public float speed;

    /// <summary>Metres above the ground that it is played on.</summary>
    public float height;

    protected override void OnEnable() => Transform.Position += Vector3.UnitY * height;

    protected override void Update()
    {
        var way = speed * FrameClock.DeltaTime;
        var next = Transform.Position + Transform.Forward * way;
        if (MySceneManager.GetTerrainPoint(next.X, next.Z, next.Y - height, out var ground))
        {
            next.Y += Math.Clamp(ground.Y + height - next.Y, -way, way); // no steeper than a hill
        }
        Transform.Position = next;
    }
}
