/*
 * Outlines the players by drawing them a second time with a camera of its own. Start makes four
 * materials and a disabled camera below the main one. RenderImage then goes through a fixed chain,
 * in which each step reads the result of an earlier one: players into a distance texture, that
 * into an occlusion picture, that stretched in two passes, and finally the mix with the source.
 * OnDestroy removes the camera's node.
 */
namespace Game;

/// <summary>Draws a line around everything on the layer "Player", also where something stands before it.</summary>
public class PlayerOutLine : Behaviour, ICameraEffect
{
    private const string PlayerLayer = "Player";
    private const string DepthShader = "OutLine/Depth";
    private const string OcclusionShader = "OutLine/Occlusion";
    private const string StretchShader = "OutLine/Stretch";
    private const string MixShader = "OutLine/Mix";

    public Color OutLineColor = new(0, 1, 0);

    private Camera? _camera;
    private Material? _materialDepth;
    private Material? _materialOcclusion;
    private Material? _materialStretch;
    private Material? _materialMix;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        // If the camera or one of the materials is missing, the picture goes through without a
        // line.
        if (_camera is not { } camera || _materialDepth is null || _materialOcclusion is null || _materialStretch is not { } stretch || _materialMix is not { } mix)
        {
            ScreenQuad.Copy(source, destination);
            return;
        }
        var (width, height) = (source.Width, source.Height);
        // Needs a depth buffer of its own because the camera draws geometry into it; the other
        // three only receive full-screen draws.
        var depth = TemporaryTextures.Take(width, height, RenderTextureFormat.Distance, hasDepth: true);
        var (occlusion, across, all) = (TemporaryTextures.Take(width, height), TemporaryTextures.Take(width, height), TemporaryTextures.Take(width, height));
        (camera.FieldOfView, camera.TargetTexture) = (CamerasMgr.CameraMain.FieldOfView, depth);
        // The field of view was copied just before this, so the second drawing still covers the
        // first when the main camera zooms after Start.
        camera.Draw(_materialDepth);
        // Lets go of the texture, which is returned to the pool below and may be handed to someone
        // else.
        camera.TargetTexture = null;
        ScreenQuad.Draw(depth, occlusion, _materialOcclusion);
        // The size of one pixel as a share of the picture: a width of 1920 gives about 0.00052.
        stretch.SetVector(ShaderPIDManager._ScreenSize, new Vector4(1f / width, 1f / height, 0, 0));
        // Pass 0 writes to across and pass 1 goes on from there, so the final stretched shape is
        // in all.
        ScreenQuad.Draw(occlusion, across, stretch, 0);
        ScreenQuad.Draw(across, all, stretch, 1);
        mix.SetTexture(ShaderPIDManager._OcclusionTex, occlusion);
        mix.SetTexture(ShaderPIDManager._StretchTex, all);
        mix.SetColor(ShaderPIDManager._OutLineColor, OutLineColor);
        ScreenQuad.Draw(source, destination, mix);
        // Returned only after the mix, which still reads occlusion and all.
        foreach (var texture in (ReadOnlySpan<RenderTexture>)[depth, occlusion, across, all])
        {
            TemporaryTextures.Return(texture);
        }
    }

    protected override void Start()
    {
        ShaderEffectUtils.SafeCreateMaterial(ref _materialDepth, DepthShader);
        ShaderEffectUtils.SafeCreateMaterial(ref _materialOcclusion, OcclusionShader);
        ShaderEffectUtils.SafeCreateMaterial(ref _materialStretch, StretchShader);
        ShaderEffectUtils.SafeCreateMaterial(ref _materialMix, MixShader);
        _camera = MakeCamera(CamerasMgr.CameraMain);
    }

    protected override void OnDestroy()
    {
        if (_camera)
        {
            Destroy(_camera.SceneObject);
        }
    }

    /// <summary>It draws only when it is asked to.</summary>
    private static Camera MakeCamera(Camera main)
    {
        var node = new SceneObject("PlayerOutLine");
        // Keeps the node at the main camera's own place and rotation, so both see the scene from
        // the same point.
        node.Transform.SetParent(main.Transform, false);
        var camera = node.AddComponent<Camera>();
        camera.Enabled = false;
        (camera.NearClip, camera.FarClip, camera.FieldOfView) = (main.NearClip, main.FarClip, main.FieldOfView);
        (camera.ClearMode, camera.BackgroundColor) = (ClearMode.Color, Color.White);
        // Only this layer is drawn, so things standing before a player are absent from the
        // distance texture and cannot cover the shape.
        camera.CullingMask = LayerSystem.GetMask(PlayerLayer);
        return camera;
    }
}
