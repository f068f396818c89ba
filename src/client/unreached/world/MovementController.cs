namespace Game.Gears;

/// <summary>While it is on, its mover leads; otherwise it follows.</summary>
public class MovementController : Behaviour
{
    public Mover? mover;

    protected override void Awake() => mover ??= GetComponent<Mover>();

    protected override void OnEnable() => mover?.ApplyPosition = false;

    protected override void OnDisable() => mover?.ApplyPosition = true;
}
