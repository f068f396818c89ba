namespace Game;

/// <summary>A body that is there for a moment of an animation.</summary>
public class VisibleCollider : BaseUnit
{
    public override void OnEnter() => SetCollider(true);

    public override void OnExit() => SetCollider(false);

    private void SetCollider(bool isThere)
    {
        if (GetComponent<Collider>() is { } body)
        {
            body.Enabled = isThere;
        }
    }
}
