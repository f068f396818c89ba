namespace Game;

/// <summary>Blurs what is out of focus in the interface as long as it is there, on devices that can do everything.</summary>
public class DepthOfFieldOfUI_ctrl : Behaviour
{
    private const int LeastQuality = 1000;

    public float maxBlurSize = 3.5f;

    private DepthOfFieldOfUI? m_DepthOfFieldOfUI;

    protected override void OnEnable()
    {
        if (!m_DepthOfFieldOfUI && GameLevelManager.IsPostProcessReachQuality(LeastQuality))
        {
            m_DepthOfFieldOfUI = CamerasMgr.CameraUI.SceneObject.AddComponent<DepthOfFieldOfUI>();
        }
    }

    protected override void Update()
    {
        if (m_DepthOfFieldOfUI)
        {
            m_DepthOfFieldOfUI.maxBlurSize = maxBlurSize;
        }
    }

    protected override void OnDisable()
    {
        Destroy(m_DepthOfFieldOfUI);
        m_DepthOfFieldOfUI = null;
    }
}
