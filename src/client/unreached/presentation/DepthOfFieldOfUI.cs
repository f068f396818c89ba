/*
 * Blurs the picture of the camera it sits on according to depth, driving a multi-pass shader
 * through pass numbers. RenderImage first puts the shader's parameters on the material, then has
 * WriteCoc store the blur amount in the alpha of the source, and only then blurs and combines,
 * either at full size or through two half-size textures. OnEnable supplies the material, the depth
 * texture and the focus node which that path needs, and OnDisable takes them back. The _Offsets
 * vector on the material is shared by several steps, so a step that depends on it sets it right
 * before drawing.
 */
namespace Game;

/// <summary>What is nearer or farther than a point before the interface's camera is blurred.</summary>
public class DepthOfFieldOfUI : Behaviour, ICameraEffect
{
    /// <summary>
    /// Pass numbers of the depth of field shader. They must match the order of its passes, as must
    /// the bare 11, 12, 17 and 18 in RenderImage.
    /// </summary>
    private const int FindBlur = 0;
    private const int SpreadNear = 2;
    private const int FindNear = 4;
    private const int MakeSmall = 6;
    private const int AddNear = 13;
    private const int ShowFocus = 16;

    /// <summary>Metres to what is sharp, where no point says it.</summary>
    public float focalLength = 10;

    /// <summary>How deep the sharp room is, from 0 to 2.</summary>
    public float focalSize = 0.44f;
    public float aperture = 15.86f;

    /// <summary>Pixels.</summary>
    public float maxBlurSize = 3.5f;
    public bool highResolution;
    public BlurSampleCount blurSampleCount = BlurSampleCount.High;

    /// <summary>What is near spreads over what is sharp behind it.</summary>
    public bool nearBlur;
    public float foregroundOverlap = 1;
    public bool visualizeFocus;

    /// <summary>
    /// Owned by this component: OnEnable makes it and OnDisable destroys it. While it exists it
    /// decides the focus, and focalLength is only the fallback.
    /// </summary>
    private Transform? focalTransform;
    private Material? dofHdrMaterial;
    private Camera camera = null!;

    public enum BlurSampleCount
    {
        Low = 0,
        Medium = 1,
        High = 2,
    }

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        if (dofHdrMaterial is not { } material)
        {
            // Without a material the picture is passed on unchanged, so that the destination still
            // gets its content.
            ScreenQuad.Copy(source, destination);
            return;
        }
        // The limits are written back into the public fields, so a focalSize of 3 reads as 2 after
        // the next picture, and a maxBlurSize of 0 becomes 0.1.
        aperture = MathF.Max(aperture, 0);
        maxBlurSize = MathF.Max(maxBlurSize, 0.1f);
        focalSize = Math.Clamp(focalSize, 0, 2);
        // With the default aperture of 15.86 the third number is 1.586. The fourth is the focus as
        // a share of the far clip: without a focus node, a focalLength of 10 and a far clip of 100
        // give 0.1. It has to be set before WriteCoc draws with this material.
        material.SetVector(ShaderPIDManager._CurveParams, new Vector4(1, focalSize, aperture / 10, FocalDistance01()));
        // Changes source itself, so the draws below read a picture whose alpha already holds the
        // blur amount.
        WriteCoc(source, material);
        if (visualizeFocus)
        {
            ScreenQuad.Draw(source, destination, material, ShowFocus);
            return;
        }
        // Medium shares 17 with High here, and differs from it only in the last pass of the
        // half-size path, where it takes 12 as Low does.
        var blur = blurSampleCount == BlurSampleCount.Low ? 11 : 17;
        if (highResolution)
        {
            // Twice the radius, 7 for the default 3.5, where the half-size path below passes
            // maxBlurSize as it is.
            var width = maxBlurSize * 2;
            material.SetVector(ShaderPIDManager._Offsets, new Vector4(0, width, 0.025f, width));
            ScreenQuad.Draw(source, destination, material, blur);
            return;
        }
        var (small, blurred) = (TakeHalf(source), TakeHalf(source));
        material.SetVector(ShaderPIDManager._Offsets, new Vector4(0, maxBlurSize, 0.1f, maxBlurSize));
        ScreenQuad.Draw(source, small, material, MakeSmall);
        ScreenQuad.Draw(small, blurred, material, blur);
        // The last draw reads the sharp source and this blurred half together, so both small
        // textures are returned only after it.
        material.SetTexture(ShaderPIDManager._LowRez, blurred);
        ScreenQuad.Draw(source, destination, material, blurSampleCount == BlurSampleCount.High ? 18 : 12);
        TemporaryTextures.Return(small);
        TemporaryTextures.Return(blurred);
    }

    protected override void OnEnable()
    {
        camera = GetComponent<Camera>()!;
        camera.HasDepthTexture = true;
        ShaderEffectUtils.SafeCreateMaterial(ref dofHdrMaterial, ShaderManager.DepthOfFieldHdr);
        if (!focalTransform)
        {
            focalTransform = new SceneObject("FocusTransform").Transform;
            // Hung below the interface's camera, so the focus point keeps its place in front of
            // that camera when it moves.
            focalTransform.SetParent(CamerasMgr.CameraUI.Transform, false);
            focalTransform.LocalPosition = new Vector3(0.46f, 0.11f, 1.35f);
        }
    }

    protected override void OnDisable()
    {
        camera.HasDepthTexture = false;
        ShaderEffectUtils.SafeDestroyMaterial(ref dofHdrMaterial);
        if (focalTransform)
        {
            Destroy(focalTransform.SceneObject);
            focalTransform = null;
        }
    }

    /// <summary>As a share of how far the camera sees.</summary>
    private float FocalDistance01() =>
        (focalTransform ? camera.WorldToViewportPoint(focalTransform.Position).Z : focalLength) / camera.FarClip;

    /// <summary>How blurred each place is goes into the opacity of the picture.</summary>
    private void WriteCoc(RenderTexture picture, Material material)
    {
        // Without near blur a single pass over the picture is enough, and no half-size textures
        // are taken.
        if (!nearBlur)
        {
            Replace(picture, material, FindBlur);
            return;
        }
        var (near, other) = (TakeHalf(picture), TakeHalf(picture));
        // The reach of the near blur: 3.5 times an overlap of 1 stays 3.5, and an overlap of 2
        // gives 7.
        var width = maxBlurSize * foregroundOverlap;
        ScreenQuad.Draw(picture, near, material, FindNear);
        // Spreads in two draws, first along the second component and then along the first. They go
        // from near to other and back, so the result ends in near, which is the one bound as
        // _FgOverlap.
        material.SetVector(ShaderPIDManager._Offsets, new Vector4(0, width, 0, width));
        ScreenQuad.Draw(near, other, material, SpreadNear);
        material.SetVector(ShaderPIDManager._Offsets, new Vector4(width, 0, 0, width));
        ScreenQuad.Draw(other, near, material, SpreadNear);
        material.SetTexture(ShaderPIDManager._FgOverlap, near);
        Replace(picture, material, AddNear);
        TemporaryTextures.Return(near);
        TemporaryTextures.Return(other);
    }

    /// <summary>
    /// Runs a pass over a picture and leaves the result in that same picture. A draw should not
    /// read the texture it writes, so the pass reads from a temporary copy.
    /// </summary>
    private static void Replace(RenderTexture picture, Material material, int pass)
    {
        var before = TemporaryTextures.Take(picture.Width, picture.Height);
        ScreenQuad.Copy(picture, before);
        ScreenQuad.Draw(before, picture, material, pass);
        TemporaryTextures.Return(before);
    }

    private static RenderTexture TakeHalf(RenderTexture picture) => TemporaryTextures.Take(picture.Width / 2, picture.Height / 2);
}
