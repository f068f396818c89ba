namespace Game;

/// <summary>
/// Puts the picture beside it behind the models that views show, into the same texture: so what is transparent about a model
/// shows the picture.
/// </summary>
public class RTSyncBackground : Behaviour
{
    /// <summary>Metres: behind every model, before the mist.</summary>
    private const float Distance = 12;

    private static Transform? RTCanvas;
    private static Material? _BackgroundMat;

    private SceneObject? m_goSync;
    private Image? m_thisImage;
    private RawImage? m_thisRawImage;
    private Image? m_syncImage;
    private RawImage? m_syncRawImage;

    /// <summary>Unlike that of views it stays behind what stands nearer.</summary>
    public static Material BackgroundMat => _BackgroundMat ??= new Material(ShaderManager.Find(ShaderManager.ParticleAlphaBlended));

    public void Create()
    {
        if (CamerasMgr.Camera2RTCommon is not { } camera)
        {
            Enabled = false;
            return;
        }
        if (m_goSync is { } copy && copy)
        {
            copy.SetActive(true);
            SyncImage();
            return;
        }
        m_goSync = new SceneObject(Name, typeof(RectTransform)) { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.FX) };
        m_goSync.Transform.SetParent(GetCanvas(camera), false);
        if ((m_thisImage = GetComponent<Image>()) is not null)
        {
            m_syncImage = m_goSync.AddComponent<Image>();
            m_syncImage.Material = BackgroundMat;
        }
        else if ((m_thisRawImage = GetComponent<RawImage>()) is not null)
        {
            m_syncRawImage = m_goSync.AddComponent<RawImage>();
            m_syncRawImage.Material = BackgroundMat;
        }
        SyncImage();
        if (GetComponent<UIMaskLayer>() is not null)
        {
            m_goSync.AddComponent<UIMaskLayer>();
        }
    }

    public void Release()
    {
        Destroy(m_goSync);
        m_goSync = null;
    }

    protected override void OnEnable() => Create();

    protected override void Update() => SyncImage();

    protected override void OnDisable() => Release();

    private void SyncImage()
    {
        if (m_syncImage is { } image && image)
        {
            image.Sprite = m_thisImage!.Sprite;
        }
        else if (m_syncRawImage is { } picture && picture)
        {
            picture.Texture = m_thisRawImage!.Texture;
        }
    }

    /// <summary>All copies share it.</summary>
    private static Transform GetCanvas(Camera camera)
    {
        if (RTCanvas is { } known && known)
        {
            return known;
        }
        var node = new SceneObject("RTCanvas", typeof(RectTransform), typeof(Canvas), typeof(CanvasScaler))
        {
            Layer = LayerSystem.NameToLayer(LayerSystem.Layers.FX),
        };
        node.Transform.SetParent(camera.Transform, false);
        var canvas = node.GetComponent<Canvas>()!;
        (canvas.Mode, canvas.WorldCamera, canvas.PlaneDistance) = (CanvasMode.Camera, camera, Distance);
        return RTCanvas = node.Transform;
    }
}
