namespace Game;

/// <summary>Lets an effect fly ahead from where it begins.</summary>
public class FXFlight : Behaviour
{
    /// <summary>Metres a second.</summary>
    public float speed;

    /// <summary>Metres above the ground that it is played on.</summary>
    public float height;

    protected override void OnEnable() => Transform.Position += Vector3.UnitY * height;

    protected override void Update() => Transform.Position += Transform.Forward * speed * FrameClock.DeltaTime;
}
