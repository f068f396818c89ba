using Raylib_cs;

namespace Engine;

public enum RenderTextureFormat
{
    /// <summary>Eight bits each for red, green, blue and opacity.</summary>
    Color,

    /// <summary>Half the memory, without opacity; see <see cref="RenderTexture.IsSupported"/>.</summary>
    SmallColor,

    /// <summary>One exact number a pixel, in red.</summary>
    Distance,
}

/// <summary>A picture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    private static (int Session, bool Is) smallColorWorks;

    private uint frame;
    private uint color;
    private uint depth;
    private int device;

    /// <param name="hasDepth">False saves memory where nothing but whole pictures is drawn.</param>
    public RenderTexture(int width, int height, RenderTextureFormat format = RenderTextureFormat.Color, bool hasDepth = true)
        : base(width, height)
    {
        (Format, HasDepth) = (format, hasDepth);
    }

    public RenderTextureFormat Format { get; }

    public bool HasDepth { get; }

    /// <summary>True while it holds memory of the graphics device.</summary>
    public bool IsCreated => frame != 0 && device == Gpu.Session;

    private protected override bool IsOnDevice => IsCreated;

    internal override uint Handle
    {
        get
        {
            Create();
            return color;
        }
    }

    internal uint Frame
    {
        get
        {
            Create();
            return frame;
        }
    }

    /// <summary>Whether the device can draw into textures of this format.</summary>
    public static bool IsSupported(RenderTextureFormat format)
    {
        if (format != RenderTextureFormat.SmallColor || !EngineHost.HasWindow)
        {
            return EngineHost.HasWindow;
        }
        if (smallColorWorks.Session != Gpu.Session)
        {
            var trial = new RenderTexture(4, 4, format, false);
            smallColorWorks = (Gpu.Session, trial.TryCreate());
            DestroyNow(trial);
        }
        return smallColorWorks.Is;
    }

    /// <summary>Takes device memory now instead of at the first use; does nothing without a window.</summary>
    public void Create()
    {
        if (IsCreated || !EngineHost.HasWindow)
        {
            return;
        }
        if (!TryCreate())
        {
            Log.Error($"the render texture '{Name}' of {Width} × {Height} can't be made");
        }
        Gpu.ClearTarget(this);
    }

    /// <summary>Gives the device memory back; the next drawing takes it again.</summary>
    public void FreeMemory() => Release();

    private protected override void Release()
    {
        if (IsCreated)
        {
            Rlgl.UnloadFramebuffer(frame);
            Rlgl.UnloadTexture(color);
        }
        (frame, color, depth) = (0, 0, 0);
    }

    private unsafe bool TryCreate()
    {
        device = Gpu.Session;
        color = Rlgl.LoadTexture(null, Width, Height, PixelsOf(Format), 1);
        ApplySampling(color);
        frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (HasDepth)
        {
            depth = Rlgl.LoadTextureDepth(Width, Height, true);
            Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        }
        return Rlgl.FramebufferComplete(frame);
    }

    private static PixelFormat PixelsOf(RenderTextureFormat format) => format switch
    {
        RenderTextureFormat.SmallColor => PixelFormat.UncompressedR5G6B5,
        RenderTextureFormat.Distance => PixelFormat.UncompressedR32,
        _ => PixelFormat.UncompressedR8G8B8A8,
    };
}
