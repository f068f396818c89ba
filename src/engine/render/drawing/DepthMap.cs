using Raylib_cs;

namespace Engine;

/// <summary>Distances to what stands first. Reading it tells which part of a point's light gets through; outside all does.</summary>
internal sealed unsafe class DepthMap(int size) : Texture(size, size)
{
    private const uint Texture2D = 0x0DE1;
    private const uint SmallerFilter = 0x2801;
    private const uint LargerFilter = 0x2800;
    private const uint WrapAcross = 0x2802;
    private const uint WrapUp = 0x2803;
    private const uint BorderColor = 0x1004;
    private const uint CompareMode = 0x884C;
    private const int Linear = 0x2601;
    private const int ClampToBorder = 0x812D;
    private const int CompareToPoint = 0x884E;

    private uint depth;
    private uint frame;
    private int session;

    public uint Frame
    {
        get
        {
            Create();
            return frame;
        }
    }

    internal override uint Handle
    {
        get
        {
            Create();
            return depth;
        }
    }

    private void Create()
    {
        if (frame != 0 && session == Gpu.Session)
        {
            return;
        }
        session = Gpu.Session;
        depth = Rlgl.LoadTextureDepth(Width, Height, false);
        SetSampling();
        frame = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(frame, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    private void SetSampling()
    {
        Gl.BindTexture(Texture2D, depth);
        Gl.TextureParameter(Texture2D, CompareMode, CompareToPoint);
        Gl.TextureParameter(Texture2D, SmallerFilter, Linear);
        Gl.TextureParameter(Texture2D, LargerFilter, Linear);
        Gl.TextureParameter(Texture2D, WrapAcross, ClampToBorder);
        Gl.TextureParameter(Texture2D, WrapUp, ClampToBorder);
        var farthest = Vector4.One;
        Gl.TextureParameters(Texture2D, BorderColor, (float*)&farthest);
        Gl.BindTexture(Texture2D, 0);
    }
}
