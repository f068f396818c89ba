namespace Game;

/// <summary>Lifts a widget over the mask of the guide, where it can still be pressed.</summary>
public class DepthOfGuide : Behaviour
{
    private const int Order = 10002;

    private bool m_isGuideOn;

    public void GuideOn()
    {
        m_isGuideOn = true;
        DepthManager.SetGraphicRaycaster(SceneObject);
        DepthManager.SetDepth(SceneObject, Order);
    }

    public void GuideOff()
    {
        if (!m_isGuideOn)
        {
            return;
        }
        m_isGuideOn = false;
        if (GetComponent<GraphicRaycaster>() is { } raycaster)
        {
            DestroyNow(raycaster);
        }
        if (GetComponent<Canvas>() is { } canvas)
        {
            DestroyNow(canvas);
        }
    }

    /// <summary>A greater event has the screen for a moment.</summary>
    public void PauseGuideSystem(bool isPause)
    {
        if (m_isGuideOn)
        {
            DepthManager.SetDepth(SceneObject, isPause ? 0 : Order);
        }
    }
}
