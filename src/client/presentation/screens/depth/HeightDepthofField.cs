/*
 * Blurs the camera's picture by depth and lets the blur fade away. Start hides the world's
 * effects, brings the lids, makes two materials and starts Fuzzy, which waits, lowers
 * foregroundBlurExtrude and at last disables the component; OnDisable then undoes all this.
 * RenderImage blurs what is far first and then what is near. The materials are shared by all
 * steps, so their textures and values must be set before the draw that reads them.
 */
using System.Collections;

namespace Game;

/// <summary>
/// Somebody opens his eyes: lids before the camera, and a world that becomes clear over some seconds. Effects of the world
/// aren't seen meanwhile. It removes itself.
/// </summary>
public class HeightDepthofField : Behaviour, ICameraEffect
{
    private const string Lids = "EyeAnimation";
    private const float OneOverBaseSize = 1 / 512f;

    // Passes of the two shaders.
    private const int ComposeFar = 0;
    private const int ShowFocus = 1;
    private const int ComposeNear = 4;
    private const int FindFar = 3;
    private const int FindNear = 5;
    private const int MakeSmall = 6;
    /// <summary>
    /// These three are passes of dofBlurMaterial, those above of dofMaterial, so equal numbers
    /// don't clash.
    /// </summary>
    private const int BlurFar = 0;
    private const int BlurNear = 1;
    private const int JoinBlurs = 2;

    public DofResolution resolution = DofResolution.High;
    public float maxBlurSpread = 3;

    /// <summary>How blurred everything still is; at 0 the eyes are open.</summary>
    public float foregroundBlurExtrude = 3;
    /// <summary>
    /// The shader gets 1 / smoothness, so this must not be 0.
    /// </summary>
    public float smoothness = 1;

    /// <summary>Shows how blurred each place is.</summary>
    public bool visualize;

    private Material? dofMaterial;
    private Material? dofBlurMaterial;
    private SceneObject? eye;
    private SceneObject? fx;

    private static Camera Main => CamerasMgr.CameraMain;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        // Before Start and after OnDisable there are no materials, and the picture goes through
        // unchanged.
        if (dofMaterial is not { } material || dofBlurMaterial is not { } blur)
        {
            ScreenQuad.Copy(source, destination);
            return;
        }
        SetView(material, source);
        // High gives 1, Medium 2 and Low 3: of a picture 1920 wide, medium and low are 1920, 960
        // or 640 wide, and quarter is half of that.
        var divider = (int)resolution - 1;
        var medium = TemporaryTextures.Take(source.Width / divider, source.Height / divider);
        var low = TemporaryTextures.Take(medium.Width, medium.Height);
        var quarter = TemporaryTextures.Take(medium.Width / 2, medium.Height / 2);
        var full = TemporaryTextures.Take(source.Width, source.Height);
        ScreenQuad.Draw(source, full, material, FindFar);
        BlurInto(full, low, medium, quarter, BlurFar, material, blur);
        material.SetTexture("_TapLowBackground", low);
        // Goes back into source, so that the near half below begins with a picture whose distance
        // is already blurred.
        ScreenQuad.Draw(full, source, material, visualize ? ShowFocus : ComposeFar);

        ScreenQuad.Draw(source, full, material, FindNear);
        BlurInto(full, low, medium, quarter, BlurNear, material, blur);
        material.SetTexture("_TapLowForeground", low);
        ScreenQuad.Draw(full, destination, material, visualize ? ShowFocus : ComposeNear);
        foreach (var texture in (ReadOnlySpan<RenderTexture>)[medium, low, quarter, full])
        {
            TemporaryTextures.Return(texture);
        }
    }

    protected override void Start()
    {
        fx = SceneObject.Find("FXSystem");
        fx?.SetActive(false);
        eye = InstantiateToolsOfPrefab.Get(Lids, Main.Transform);
        if (eye)
        {
            (eye.Transform.LocalPosition, eye.Transform.LocalScale) = (new Vector3(0, 0, 0.5f), new Vector3(10));
        }
        ShaderEffectUtils.SafeCreateMaterial(ref dofBlurMaterial, ShaderManager.BlurPassesForDOF);
        ShaderEffectUtils.SafeCreateMaterial(ref dofMaterial, ShaderManager.HeightDepthOfField);
        Main.HasDepthTexture = true;
        StartRoutine(Fuzzy());
    }

    /// <summary>However it ends, the world is as before.</summary>
    protected override void OnDisable()
    {
        ShaderEffectUtils.SafeDestroyMaterial(ref dofMaterial);
        ShaderEffectUtils.SafeDestroyMaterial(ref dofBlurMaterial);
        // At the end of a scene the camera or the effects may be gone before this.
        if (Main)
        {
            Main.HasDepthTexture = false;
        }
        if (fx)
        {
            fx.SetActive(true);
        }
        Destroy(eye);
        Destroy(this);
    }

    private IEnumerator Fuzzy()
    {
        // Two seconds fully blurred, then 3 falls by 0.5 a second, which takes six more: about
        // eight in all.
        yield return new WaitSeconds(2);
        while (foregroundBlurExtrude > 0)
        {
            foregroundBlurExtrude -= FrameClock.DeltaTime * 0.5f;
            yield return null;
        }
        Enabled = false;
    }

    private void SetView(Material material, RenderTexture source)
    {
        var (main, node) = (Main, Main.Transform);
        // The field of view is a whole angle in degrees; pi / 360 makes it half of one in radians.
        // With 60 degrees and a near plane at 0.3, up is about 0.173 long.
        var up = node.Up * main.NearClip * MathF.Tan(main.FieldOfView * MathF.PI / 360);
        var right = node.Right * up.Length() * main.Aspect;
        var ahead = node.Forward * main.NearClip;
        // Stretches the corners from the near plane to the far one: 0.3 and 300 give 1000.
        var scale = main.FarClip / main.NearClip;
        Vector4 Corner(float x, float y) => new((ahead + right * x + up * y) * scale, 0);
        var (a, b, c, d) = (Corner(-1, 1), Corner(1, 1), Corner(1, -1), Corner(-1, -1));
        // One corner a row, clockwise from the upper left; the shader depends on this order.
        material.SetMatrix(ShaderPIDManager._FrustumCornersWS, new Matrix4x4(
            a.X, a.Y, a.Z, 0, b.X, b.Y, b.Z, 0, c.X, c.Y, c.Z, 0, d.X, d.Y, d.Z, 0));
        material.SetVector(ShaderPIDManager._CameraWS, new Vector4(node.Position, 0));
        material.SetVector(ShaderPIDManager._ObjectFocusParameter, new Vector4(-node.Position.Y, 1 / smoothness, 1, 0.55f));
        material.SetFloat(ShaderPIDManager._ForegroundBlurExtrude, foregroundBlurExtrude);
        material.SetVector(ShaderPIDManager._InvRenderTargetSize, new Vector4(1f / source.Width, 1f / source.Height, 0, 0));
    }

    /// <summary>Leaves the blurred picture in the third texture.</summary>
    private void BlurInto(RenderTexture source, RenderTexture low, RenderTexture medium, RenderTexture quarter, int pass, Material material, Material blur)
    {
        // low holds the small picture first and the joined result at the end. medium gets the
        // lighter blur, and quarter is blurred further from medium, so the steps can't change
        // places.
        ScreenQuad.Draw(source, low, material, MakeSmall);
        Blur(low, medium, 1, pass, maxBlurSpread * 0.75f, blur);
        Blur(medium, quarter, 2, pass, maxBlurSpread, blur);
        blur.SetTexture("_TapLow", quarter);
        blur.SetTexture("_TapMedium", medium);
        // Needs no source, for the pass reads the two textures set just before; low is free to be
        // overwritten.
        ScreenQuad.Draw(null, low, blur, JoinBlurs);
        material.SetTexture("_TapMedium", medium);
    }

    /// <summary>Up and down, then across; a second round goes along both diagonals.</summary>
    private static void Blur(RenderTexture from, RenderTexture to, int iterations, int pass, float spread, Material blur)
    {
        var other = TemporaryTextures.Take(to.Width, to.Height);
        var up = spread * OneOverBaseSize;
        // Offsets are shares of the picture, so the one across is scaled to cover as many pixels
        // as the one up. At 1920 by 1080 a spread of 3 gives about 0.0059 up and 0.0033 across.
        var across = up * from.Height / from.Width;
        Draw(from, other, 0, up);
        // The two textures take turns, as none can be read while it is drawn into. Both branches
        // make an even number of draws and so end in the wanted texture.
        if (iterations > 1)
        {
            Draw(other, to, across, 0);
            Draw(to, other, across, up);
            Draw(other, to, across, -up);
        }
        else
        {
            Draw(other, to, across, 0);
        }
        TemporaryTextures.Return(other);

        void Draw(RenderTexture source, RenderTexture destination, float x, float y)
        {
            blur.SetVector(ShaderPIDManager.offsets, new Vector4(x, y, 0, 0));
            ScreenQuad.Draw(source, destination, blur, pass);
        }
    }
}
