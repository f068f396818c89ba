namespace Game;

/// <summary>Tells when an animated panel is cut off, and keeps its animation from going on later.</summary>
public class UIAnimatorDisableWhenNoactive : Behaviour
{
    public Action DisableCallBack;

    protected override void OnDisable()
    {
        DisableCallBack?.Invoke();
        if (GetComponent<Animator>() is { } animator)
        {
            animator.Enabled = false;
        }
    }
}
