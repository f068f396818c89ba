/*
 * Redirects the window's drawing into a multisampled framebuffer between Begin and End, then
 * resolves the result into framebuffer 0. The buffers are kept from frame to frame and rebuilt
 * only when the graphics session, screen size or sample setting changes. Gpu.WindowFrame links the
 * two calls: nonzero means such a picture is open, so End does nothing when Begin declined or the
 * framebuffer could not be made.
 */
using Raylib_cs;

namespace Engine;

/// <summary>Takes the scene's picture with several samples a pixel and copies it into the window when it is whole.</summary>
internal static unsafe class SmoothFrame
{
    private const uint Renderbuffer = 0x8D41;
    private const uint ColorAttachment = 0x8CE0;
    private const uint DepthAttachment = 0x8D00;
    private const uint Rgba8 = 0x8058;
    private const uint Depth24 = 0x81A6;
    private const uint MostSamples = 0x8D57;

    private static readonly uint[] Buffers = new uint[2];

    private static uint frame;
    /// <summary>
    /// Holds the wanted sample count, not the one the driver allowed; otherwise a clamped count
    /// would differ from the setting and force a rebuild every frame.
    /// </summary>
    private static (int Session, int Width, int Height, int Samples) made;

    /// <summary>From here on the window's picture is drawn with the wanted samples.</summary>
    public static void Begin()
    {
        if (RenderQuality.AntiAliasing < 2)
        {
            return;
        }
        var wanted = (Gpu.Session, Screen.Width, Screen.Height, RenderQuality.AntiAliasing);
        if (made != wanted)
        {
            // Must come before made is overwritten, as Release checks the old session in it;
            // Create in turn reads the new size and samples from it.
            Release();
            made = wanted;
            Create();
        }
        Gpu.WindowFrame = frame;
    }

    /// <summary>What is drawn after this goes straight to the window.</summary>
    public static void End()
    {
        if (Gpu.WindowFrame == 0)
        {
            return;
        }
        Gpu.WindowFrame = 0;
        // A scissor rectangle left over from drawing would clip the copy.
        Rlgl.DisableScissorTest();
        Gl.BindFramebuffer(Gl.ReadFrame, frame);
        Gl.BindFramebuffer(Gl.DrawFrame, 0);
        Gl.CopyFramebuffer(0, 0, made.Width, made.Height, 0, 0, made.Width, made.Height, Gl.ColorBuffer, Gl.Nearest);
        Gl.BindFramebuffer(Gl.ReadFrame, 0);
    }

    private static void Create()
    {
        int most;
        Gl.GetInteger(MostSamples, &most);
        var samples = Math.Min(made.Samples, most);
        frame = Rlgl.LoadFramebuffer();
        fixed (uint* buffers = Buffers)
        {
            Gl.CreateRenderbuffers(2, buffers);
        }
        Rlgl.EnableFramebuffer(frame);
        Attach(Buffers[0], ColorAttachment, Rgba8, samples);
        Attach(Buffers[1], DepthAttachment, Depth24, samples);
        if (!Rlgl.FramebufferComplete(frame))
        {
            // Release sets frame to 0, so drawing goes straight to the window. Since made stays
            // set, creation is not tried again until one of its values changes.
            Log.Warning($"edges can't be smoothed here");
            Release();
        }
    }

    private static void Attach(uint buffer, uint place, uint format, int samples)
    {
        Gl.BindRenderbuffer(Renderbuffer, buffer);
        Gl.RenderbufferSamples(Renderbuffer, samples, format, made.Width, made.Height);
        Gl.AttachRenderbuffer(Gl.DrawFrame, place, Renderbuffer, buffer);
    }

    private static void Release()
    {
        // Names from an earlier session are only forgotten: in the present one they could belong
        // to other objects.
        if (frame != 0 && made.Session == Gpu.Session)
        {
            fixed (uint* buffers = Buffers)
            {
                Gl.DeleteRenderbuffers(2, buffers);
            }
            Rlgl.UnloadFramebuffer(frame);
        }
        frame = 0;
    }
}
