namespace Game;

/// <summary>Carries an effect to somebody, where it is over.</summary>
public class FXFollow : Behaviour
{
    private Transform? targetFollow;
    private float speed;
    private float lessDistance;
    private float offset;

    public void Begin(Transform target, float metresPerSecond, float stopDistance, float height)
    {
        (targetFollow, speed, lessDistance, offset) = (target, metresPerSecond, stopDistance, height);
        Enabled = true;
    }

    /// <summary>The next play of the effect may be of another kind.</summary>
    protected override void OnDisable() => Enabled = false;

    protected override void Update()
    {
        var way = targetFollow is { } target && target ? target.Position + Vector3.UnitY * offset - Transform.Position : Vector3.Zero;
        var distance = way.Length();
        if (distance <= lessDistance)
        {
            GetComponent<ActorFX>()?.FXFinished();
            return;
        }
        Transform.Position += way / distance * MathF.Min(distance, speed * FrameClock.DeltaTime);
    }
}
