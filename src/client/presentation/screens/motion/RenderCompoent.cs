namespace Game;

/// <summary>Lets the object beside it take part in the picture of what moves, as long as it is there.</summary>
public class RenderCompoent : Behaviour
{
    protected override void OnEnable()
    {
        if (GetComponent<Renderer>() is { } renderer && RenderManager.Instance is { } manager)
        {
            manager.PostProcessRenderCamera.RegisterObject(renderer);
        }
        else
        {
            Enabled = false;
        }
    }

    protected override void OnDisable()
    {
        if (GetComponent<Renderer>() is { } renderer)
        {
            RenderManager.Instance?.PostProcessRenderCamera.UnregisterObject(renderer);
        }
    }
}
