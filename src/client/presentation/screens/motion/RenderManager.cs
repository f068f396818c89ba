namespace Game;

/// <summary>
/// Shows developers how what isn't scenery moves over the screen: red and green say how far to the right and up, in the
/// place of the camera's picture.
/// </summary>
public class RenderManager : Behaviour, ICameraEffect
{
    private const string DebugShader = "Hidden/Motion/Debug";
    private const string VectorShader = "Hidden/Motion/SolidVectorsMobile";

    private Material? m_debugMaterial;
    private Material? m_solidVectorsMaterial;
    private RenderTexture? m_motionRT;

    /// <summary>Who is on other layers isn't drawn.</summary>
    public int CullingMask = Layers.All;

    public static RenderManager? Instance { get; private set; }

    public RenderCamera PostProcessRenderCamera { get; private set; } = null!;

    public Material? SolidVectorsMaterial => m_solidVectorsMaterial;

    /// <summary>As large as the camera's picture was at the start.</summary>
    public RenderTexture MotionRenderTexture
    {
        get
        {
            var camera = GetComponent<Camera>()!;
            ShaderEffectUtils.SafeCreateRenderTexture(ref m_motionRT, "Motion", camera.PixelWidth, camera.PixelHeight);
            return m_motionRT!;
        }
    }

    /// <summary>What has come since the last call takes part, too.</summary>
    public void Init()
    {
        Instance = this;
        Enabled = true;
        PostProcessRenderCamera = XUtility.AddMissingComponent<RenderCamera>(SceneObject);
        if (!ShaderEffectUtils.CheckSupport() || !CreateMaterials())
        {
            Enabled = false;
            return;
        }
        XUtility.AddMissingComponent<PP_Holywood>(SceneObject).Initialization();
        XUtility.AddMissingComponent<PP_Vignette>(SceneObject).Initialization();
        FindObjectsOfType<Renderer>().ForEach(TryRegister);
    }

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        if (m_debugMaterial)
        {
            ScreenQuad.Draw(MotionRenderTexture, destination, m_debugMaterial);
            return;
        }
        ScreenQuad.Copy(source, destination);
    }

    protected override void OnDestroy()
    {
        ShaderEffectUtils.SafeDestroyMaterial(ref m_debugMaterial);
        ShaderEffectUtils.SafeDestroyMaterial(ref m_solidVectorsMaterial);
        ShaderEffectUtils.SafeDestroyRenderTexture(ref m_motionRT);
    }

    /// <summary>Scenery and what one can see through stay out.</summary>
    private static void TryRegister(Renderer renderer)
    {
        var isSolid = renderer.SharedMaterials.Any(static material => material is { Queue: < Shader.TransparentQueue });
        if (renderer is SkinnedMeshRenderer or MeshRenderer { IsStatic: false } && renderer.Enabled && isSolid)
        {
            XUtility.AddMissingComponent<RenderCompoent>(renderer.SceneObject);
        }
    }

    private bool CreateMaterials()
    {
        ShaderEffectUtils.SafeCreateMaterial(ref m_debugMaterial, DebugShader);
        ShaderEffectUtils.SafeCreateMaterial(ref m_solidVectorsMaterial, VectorShader);
        return ShaderEffectUtils.CheckMaterialAndShader(m_debugMaterial, DebugShader)
            && ShaderEffectUtils.CheckMaterialAndShader(m_solidVectorsMaterial, VectorShader);
    }
}
