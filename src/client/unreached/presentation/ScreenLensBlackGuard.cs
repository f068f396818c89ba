namespace Game;

/// <summary>Shows what lies beside it only while the story holds the cameras.</summary>
public class ScreenLensBlackGuard : Behaviour
{
    protected override void Awake()
    {
        EnableRenders(false);
        EventDispatcher.AddListener<bool>(ShaderEffectEvent.CAMERA_IN_STORY, EnableRenders);
    }

    protected override void OnDestroy() => EventDispatcher.RemoveListener<bool>(ShaderEffectEvent.CAMERA_IN_STORY, EnableRenders);

    private void EnableRenders(bool bEnable)
    {
        if (GetComponent<Renderer>() is { } renderer)
        {
            renderer.Enabled = bEnable;
        }
    }
}
