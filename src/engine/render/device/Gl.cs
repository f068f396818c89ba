/*
 * Reaches OpenGL functions through the pointers that raylib's native library keeps for itself, so
 * that both work on the same context. Load reads each pointer once into a static field, and the
 * rendering code then calls the fields directly, without marshalling. Before Load the fields are
 * null and calling one crashes the process, which is why Gpu.Open runs it before anything else.
 * The calls belong on the thread that holds the graphics context. The constants are the values
 * OpenGL defines for the arguments.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The few calls of the graphics library that the drawing library doesn't pass on.</summary>
internal static unsafe class Gl
{
    /// <summary>
    /// The three buffer values are bits and may be joined for Clear: all of them give 0x4500. The
    /// constants after them are plain codes and can't be combined.
    /// </summary>
    public const uint DepthBuffer = 0x100;
    public const uint StencilBuffer = 0x400;
    public const uint ColorBuffer = 0x4000;
    public const uint ActiveUniforms = 0x8B86;
    public const int VertexShader = 0x8B31;
    public const int FragmentShader = 0x8B30;
    public const int SignedByte = 0x1400;
    public const uint Int = 0x1404;
    public const uint Float = 0x1406;
    /// <summary>
    /// GetActiveUniform reports a uniform's type as one of these codes, which decides the Uniform
    /// call that fits it.
    /// </summary>
    public const uint FloatVector2 = 0x8B50;
    public const uint FloatVector3 = 0x8B51;
    public const uint FloatVector4 = 0x8B52;
    public const uint Matrix4 = 0x8B5C;
    public const uint Sampler2D = 0x8B5E;
    public const uint Sampler2DShadow = 0x8B62;
    public const uint RendererName = 0x1F01;
    public const uint Triangles = 4;
    /// <summary>
    /// The index type of MeshBuffers: two bytes each, so an index reaches vertex 65535 at most.
    /// </summary>
    public const uint UnsignedShort = 0x1403;
    public const uint UnsignedInt = 0x1405;
    public const uint ArrayBuffer = 0x8892;
    public const uint ElementBuffer = 0x8893;
    public const uint StreamDraw = 0x88E0;
    /// <summary>
    /// Reading and drawing have separate framebuffer bindings, so a copy can take from one and
    /// write to another.
    /// </summary>
    public const uint ReadFrame = 0x8CA8;
    public const uint DrawFrame = 0x8CA9;
    public const uint Nearest = 0x2600;

    public static delegate* unmanaged<uint, void> Clear;
    public static delegate* unmanaged<uint, uint, int*, void> GetProgram;
    /// <summary>
    /// Takes program, uniform index and the size of the name buffer, then writes the name's length,
    /// the array size, the type and the zero-terminated name. The length doesn't count the zero.
    /// </summary>
    public static delegate* unmanaged<uint, uint, int, int*, int*, uint*, byte*, void> GetActiveUniform;
    /// <summary>
    /// The second argument counts vectors, not floats: 3 reads twelve floats.
    /// </summary>
    public static delegate* unmanaged<int, int, float*, void> Uniform4;
    /// <summary>
    /// The byte is OpenGL's one-byte boolean for transposing; 0 takes the floats in column order.
    /// </summary>
    public static delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4;
    public static delegate* unmanaged<int, int, void> Uniform1Int;
    public static delegate* unmanaged<int, float, void> Uniform1;
    public static delegate* unmanaged<int, int, float*, void> Uniform2;
    public static delegate* unmanaged<int, int, float*, void> Uniform3;
    /// <summary>
    /// With an element buffer bound, the last argument is an offset in bytes, not an index number.
    /// </summary>
    public static delegate* unmanaged<uint, int, uint, nint, void> DrawElements;
    public static delegate* unmanaged<uint, uint, void> BindBuffer;
    public static delegate* unmanaged<uint, nint, void*, uint, void> BufferData;

    /// <summary>
    /// The text belongs to the driver: copy it and don't free it.
    /// </summary>
    public static delegate* unmanaged<uint, byte*> GetString;
    public static delegate* unmanaged<uint, int*, void> GetInteger;
    public static delegate* unmanaged<uint, uint, void> BindTexture;
    public static delegate* unmanaged<uint, uint, int, void> TextureParameter;
    public static delegate* unmanaged<uint, uint, float*, void> TextureParameters;
    /// <summary>
    /// Only reserves names; a renderbuffer has to be bound before RenderbufferSamples can give it
    /// storage.
    /// </summary>
    public static delegate* unmanaged<int, uint*, void> CreateRenderbuffers;
    public static delegate* unmanaged<int, uint*, void> DeleteRenderbuffers;
    public static delegate* unmanaged<uint, uint, void> BindRenderbuffer;
    public static delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferSamples;
    public static delegate* unmanaged<uint, uint, uint, uint, void> AttachRenderbuffer;
    public static delegate* unmanaged<uint, uint, void> BindFramebuffer;
    /// <summary>
    /// Takes both rectangles as corner coordinates, not as widths and heights, source first. When
    /// the source has several samples per pixel, both must be of equal size.
    /// </summary>
    public static delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> CopyFramebuffer;

    /// <summary>To be called once the window is open.</summary>
    public static void Load()
    {
        // Resolving the name on behalf of the binding's assembly finds the library that the
        // binding itself uses, whose pointers were filled when the window opened. Another copy
        // would hold empty ones. The handle isn't released, so the addresses stay valid.
        var library = NativeLibrary.Load("raylib", typeof(Raylib_cs.Raylib).Assembly, null);
        // The export is a variable that holds the function's address, hence the dereference:
        // "Clear" reads glad_glClear. A missing export throws, while a function that the driver
        // lacks comes back as null.
        nint Find(string name) => *(nint*)NativeLibrary.GetExport(library, "glad_gl" + name);

        // The compiler checks each cast against its field only, not against the native function,
        // so a wrong signature shows up no sooner than at the call.
        Clear = (delegate* unmanaged<uint, void>)Find("Clear");
        GetProgram = (delegate* unmanaged<uint, uint, int*, void>)Find("GetProgramiv");
        GetActiveUniform = (delegate* unmanaged<uint, uint, int, int*, int*, uint*, byte*, void>)Find("GetActiveUniform");
        Uniform4 = (delegate* unmanaged<int, int, float*, void>)Find("Uniform4fv");
        UniformMatrix4 = (delegate* unmanaged<int, int, byte, float*, void>)Find("UniformMatrix4fv");
        Uniform1Int = (delegate* unmanaged<int, int, void>)Find("Uniform1i");
        Uniform1 = (delegate* unmanaged<int, float, void>)Find("Uniform1f");
        Uniform2 = (delegate* unmanaged<int, int, float*, void>)Find("Uniform2fv");
        Uniform3 = (delegate* unmanaged<int, int, float*, void>)Find("Uniform3fv");
        DrawElements = (delegate* unmanaged<uint, int, uint, nint, void>)Find("DrawElements");
        BindBuffer = (delegate* unmanaged<uint, uint, void>)Find("BindBuffer");
        BufferData = (delegate* unmanaged<uint, nint, void*, uint, void>)Find("BufferData");
        GetString = (delegate* unmanaged<uint, byte*>)Find("GetString");
        GetInteger = (delegate* unmanaged<uint, int*, void>)Find("GetIntegerv");
        BindTexture = (delegate* unmanaged<uint, uint, void>)Find("BindTexture");
        TextureParameter = (delegate* unmanaged<uint, uint, int, void>)Find("TexParameteri");
        TextureParameters = (delegate* unmanaged<uint, uint, float*, void>)Find("TexParameterfv");
        CreateRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("GenRenderbuffers");
        DeleteRenderbuffers = (delegate* unmanaged<int, uint*, void>)Find("DeleteRenderbuffers");
        BindRenderbuffer = (delegate* unmanaged<uint, uint, void>)Find("BindRenderbuffer");
        RenderbufferSamples = (delegate* unmanaged<uint, int, uint, int, int, void>)Find("RenderbufferStorageMultisample");
        AttachRenderbuffer = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("FramebufferRenderbuffer");
        BindFramebuffer = (delegate* unmanaged<uint, uint, void>)Find("BindFramebuffer");
        CopyFramebuffer = (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("BlitFramebuffer");
    }
}
