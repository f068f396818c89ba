namespace Game;

/// <summary>Keeps a part of an effect where something else is.</summary>
public class FXSyncPosition : Behaviour
{
    private Transform? TargetTransform;

    public void SetTargetTransform(Transform? target)
    {
        TargetTransform = target;
        Update();
    }

    /// <summary>The next play of the effect may be of another kind.</summary>
    protected override void OnDisable() => Enabled = false;

    protected override void Update()
    {
        if (TargetTransform is { } target && target)
        {
            Transform.Position = target.Position;
        }
    }
}
