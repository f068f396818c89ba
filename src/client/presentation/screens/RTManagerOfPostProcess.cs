/*
 * Keeps a set of the effects that want the front layers sharp, and a second camera that draws
 * those layers. SetPostProcessType, called directly or by event, adds or removes a wish; while any
 * is left the camera is set up and on, and with the last one it is switched off. Effects read the
 * picture through RTPostProcess, as MobileBlurBlurryCulling does in each RenderImage.
 */
namespace Game;

/// <summary>
/// Draws everything but the scenery into a texture of its own, for effects that leave people sharp, and only while one
/// of them wants it.
/// </summary>
public class RTManagerOfPostProcess : Behaviour
{
    private const string TextureName = "Buffer2RTCommon";

    /// <summary>
    /// A set, since an effect may ask again at each Initialization and takes its wish back only
    /// once.
    /// </summary>
    private readonly HashSet<PostProcessType> m_listOn = [];
    private RenderTexture? m_RTPostProcess;
    private Camera? CullingCamera;

    public enum PostProcessType
    {
        None = 0,
        MobileBlurBlurry = 1,
    }

    public static RTManagerOfPostProcess? Instance { get; private set; }

    public RenderTexture RTPostProcess
    {
        get
        {
            // The field goes by reference, so the call can put another texture there. Handing it
            // to the camera at each read keeps the camera drawing into what the reader gets.
            var texture = ShaderEffectUtils.SafeCreateScreenTexture(ref m_RTPostProcess, TextureName);
            if (CullingCamera)
            {
                CullingCamera.TargetTexture = texture;
            }
            return texture;
        }
    }

    public static int GetExcludeLayers() => Utils.GetCullingMask(Utils.CullingMaskType.LayersToFront);

    public void SetPostProcessType(bool bOn, PostProcessType type)
    {
        if (bOn)
        {
            m_listOn.Add(type);
        }
        else
        {
            m_listOn.Remove(type);
        }
        if (m_listOn.Count > 0)
        {
            SetCullingCamera();
        }
        else if (CullingCamera)
        {
            CullingCamera.Enabled = false;
        }
    }

    protected override void Awake()
    {
        Instance = this;
        EventDispatcher.AddListener<bool, PostProcessType>(EventNames.ENABLE_POSTPROCESS_TYPE, SetPostProcessType);
    }

    protected override void OnDestroy() =>
        EventDispatcher.RemoveListener<bool, PostProcessType>(EventNames.ENABLE_POSTPROCESS_TYPE, SetPostProcessType);

    private void SetCullingCamera()
    {
        if (!CullingCamera)
        {
            CullingCamera = FindOrMakeCamera();
        }
        // The view must match the main camera's, or the sharp people wouldn't lie over their
        // blurred picture.
        var main = CamerasMgr.CameraMain;
        (CullingCamera.NearClip, CullingCamera.FarClip, CullingCamera.FieldOfView) = (main.NearClip, main.FarClip, main.FieldOfView);
        CullingCamera.TargetTexture = RTPostProcess;
        CullingCamera.Enabled = true;
    }

    /// <summary>On black, for what isn't there stays blurred.</summary>
    private static Camera FindOrMakeCamera()
    {
        var node = SceneObject.Find(CameraName.BlurCullingCameraName) is { } found ? found : new SceneObject(CameraName.BlurCullingCameraName);
        node.Transform.SetParent(CamerasMgr.MainCameraRoot, false);
        ViewTools.ResetTransform(node.Transform);
        // Its depth is one below the main camera's, so that its picture is there before an effect
        // on the main one reads it.
        var camera = XUtility.AddMissingComponent<Camera>(node);
        (camera.ClearMode, camera.BackgroundColor) = (ClearMode.Color, Color.Black);
        (camera.Depth, camera.CullingMask) = (CamerasMgr.CameraMain.Depth - 1, GetExcludeLayers());
        return camera;
    }

    public static class EventNames
    {
        public const string ENABLE_POSTPROCESS_TYPE = "RTManager.ENABLE_POSTPROCESS_TYPE";
    }
}
