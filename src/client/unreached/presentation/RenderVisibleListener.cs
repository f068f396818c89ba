namespace Game;

/// <summary>Tells when a camera begins or ceases to see what is beside it.</summary>
public class RenderVisibleListener : Behaviour
{
    public Action? actionBecameVisible;
    public Action? actionBecameInVisible;

    private bool wasVisible;

    protected override void LateUpdate()
    {
        var isVisible = GetComponent<Renderer>() is { IsVisible: true };
        if (isVisible == wasVisible)
        {
            return;
        }
        wasVisible = isVisible;
        (isVisible ? actionBecameVisible : actionBecameInVisible)?.Invoke();
    }
}
