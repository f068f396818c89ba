using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The graphics device: where drawing goes, the current material, what all programs share.
/// All drawing passes through here, so that it knows the device's state.
/// </summary>
internal static class Gpu
{
    public static readonly int MainTextureId = Shader.PropertyToId("_MainTex");

    private static readonly int ViewProjectionId = Shader.PropertyToId("viewProjection");
    private static readonly int CameraPositionId = Shader.PropertyToId("cameraPosition");
    private static readonly int TimeId = Shader.PropertyToId("_Time");

    private static ShaderProgram? program;
    private static ShaderPass? pass;

    /// <summary>Another number for every window: what was made for an earlier one is gone.</summary>
    public static int Session { get; private set; }

    public static PropertySet Globals { get; } = new();

    /// <summary>Where drawing for the window goes; 0 is the window itself.</summary>
    public static uint WindowFrame { get; set; }

    /// <summary>How programs call themselves that draw in place of a card.</summary>
    private static readonly string[] SoftwareNames = ["llvmpipe", "softpipe", "SwiftShader", "GDI Generic", "Basic Render", "Software"];

    /// <summary>To be called once the window is open.</summary>
    public static unsafe void Open()
    {
        Gl.Load();
        var name = Marshal.PtrToStringUTF8((nint)Gl.GetString(Gl.RendererName)) ?? "";
        Device.HasGraphicsCard = !Array.Exists(SoftwareNames, software => name.Contains(software, StringComparison.OrdinalIgnoreCase));
        Session++;
        Forget();
    }

    /// <summary>To be called after the drawing library was used directly.</summary>
    public static void Forget()
    {
        (program, pass) = (null, null);
        Rlgl.SetCullFace(CullFaceFront);
    }

    /// <summary>Directs the drawing to a part (in pixels) of a texture or, without one, of the window.</summary>
    public static void SetTarget(RenderTexture? target, Rect area) => SetTarget(target?.Frame ?? WindowFrame, area);

    public static void SetTarget(uint frame, Rect area)
    {
        Rlgl.EnableFramebuffer(frame);
        Rlgl.Viewport((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
        SetScissor(area);
    }

    /// <summary>Keeps the drawing inside a rectangle of the target's pixels.</summary>
    public static void SetScissor(Rect area)
    {
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)area.X, (int)area.Y, (int)area.Width, (int)area.Height);
    }

    public static unsafe void Clear(Color? color, bool depth = true)
    {
        if (color is { } c)
        {
            var bytes = new Color(c.R * c.A, c.G * c.A, c.B * c.A, c.A).ToRgba32();
            Rlgl.ClearColor((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), (byte)(bytes >> 24));
        }
        if (depth)
        {
            Rlgl.EnableDepthMask();
            pass = null;
        }
        Gl.Clear((color is null ? 0 : Gl.ColorBuffer) | (depth ? Gl.DepthBuffer | Gl.StencilBuffer : 0));
    }

    /// <summary>What a camera has drawn, with its samples brought together.</summary>
    public static unsafe void CopyPicture(Camera camera, RenderTexture into)
    {
        var area = camera.PixelRect;
        var (x, y) = ((int)area.X, (int)area.Y);
        Rlgl.DisableScissorTest();
        Gl.BindFramebuffer(Gl.DrawFrame, into.Frame);
        Gl.BindFramebuffer(Gl.ReadFrame, camera.TargetTexture ? camera.TargetTexture.Frame : WindowFrame);
        Gl.CopyFramebuffer(x, y, x + into.Width, y + into.Height, 0, 0, into.Width, into.Height, Gl.ColorBuffer, Gl.Nearest);
        Gl.BindFramebuffer(Gl.ReadFrame, 0);
    }

    public static void ClearTarget(RenderTexture target)
    {
        SetTarget(target, new Rect(0, 0, target.Width, target.Height));
        Clear(Color.Clear);
        Rlgl.DisableFramebuffer();
    }

    public static void SetView(in Matrix4x4 viewProjection, Vector3 eye)
    {
        Globals.Set(ViewProjectionId, viewProjection);
        Globals.Set(CameraPositionId, new Vector4(eye, 1));
        var time = FrameClock.Time;
        Globals.Set(TimeId, new Vector4(time / 20, time, time * 2, time * 3));
    }

    /// <summary>Makes a pass of a material current; false when it can't be drawn.</summary>
    public static bool Use(Material material, int passIndex = 0, Texture? main = null, bool isSkinned = false)
    {
        if (material.Shader is not { } shader || shader.GetProgram(passIndex, isSkinned) is not { } next)
        {
            return false;
        }
        Use(shader.Passes[passIndex]);
        next.Use(material, main, ReferenceEquals(program, next));
        program = next;
        return true;
    }

    /// <summary>The place of what is drawn next.</summary>
    public static void SetObject(in Matrix4x4 toWorld) => program!.SetObject(toWorld);

    /// <summary>The bones of what is drawn next: three columns each, into the world.</summary>
    public static void SetBones(ReadOnlySpan<Vector4> columns) => program!.SetBones(columns);

    private const int CullFaceFront = 0;
    private const int CullFaceBack = 1;

    private static void Use(ShaderPass next)
    {
        if (ReferenceEquals(pass, next))
        {
            return;
        }
        pass = next;
        UseBlend(next.Blend);
        program = null; // a change of blending makes the drawing library let go of it
        if (next.Cull == CullMode.None)
        {
            Rlgl.DisableBackfaceCulling();
        }
        else
        {
            // Our triangles run clockwise, the device counts the others as front faces.
            Rlgl.EnableBackfaceCulling();
            Rlgl.SetCullFace(next.Cull == CullMode.Back ? CullFaceFront : CullFaceBack);
        }
        if (next.TestsDepth)
        {
            Rlgl.EnableDepthTest();
        }
        else
        {
            Rlgl.DisableDepthTest();
        }
        if (next.WritesDepth)
        {
            Rlgl.EnableDepthMask();
        }
        else
        {
            Rlgl.DisableDepthMask();
        }
    }

    private static void UseBlend(BlendMode mode)
    {
        if (mode == BlendMode.Opaque)
        {
            Rlgl.DisableColorBlend();
            return;
        }
        Rlgl.EnableColorBlend();
        var (source, target) = mode switch
        {
            BlendMode.Alpha => (Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA),
            BlendMode.Additive => (Rlgl.ONE, Rlgl.ONE),
            _ => (Rlgl.DST_COLOR, Rlgl.ONE_MINUS_SRC_ALPHA),
        };
        Rlgl.SetBlendFactors(source, target, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(Raylib_cs.BlendMode.Custom);
        program = null; // the library lets go of it when the mode changes
    }
}
