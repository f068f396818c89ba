using Raylib_cs;

namespace Engine;

/// <summary>A picture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    private uint frame;
    private uint color;
    private uint depth;
    private int device;

    public RenderTexture(int width, int height)
        : base(width, height)
    {
    }

    /// <summary>True while it holds memory of the graphics device.</summary>
    public bool IsCreated => frame != 0 && device == Gpu.Session;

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

    /// <summary>Takes device memory now instead of at the first use; does nothing without a window.</summary>
    public unsafe void Create()
    {
        if (IsCreated || !EngineHost.HasWindow)
        {
            return;
        }
        device = Gpu.Session;
        color = Rlgl.LoadTexture(null, Width, Height, PixelFormat.UncompressedR8G8B8A8, 1);
        ApplySampling(color);
        depth = Rlgl.LoadTextureDepth(Width, Height, true);
        frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, color, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        if (!Rlgl.FramebufferComplete(frame))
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
}
