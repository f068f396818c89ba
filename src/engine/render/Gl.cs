using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The few calls of the graphics library that the drawing library doesn't pass on.</summary>
internal static unsafe class Gl
{
    public const uint DepthBuffer = 0x100;
    public const uint StencilBuffer = 0x400;
    public const uint ColorBuffer = 0x4000;
    public const uint LessOrEqual = 0x203;
    public const uint Less = 0x201;
    public const uint ActiveUniforms = 0x8B86;
    public const int VertexShader = 0x8B31;
    public const int FragmentShader = 0x8B30;
    public const int SignedByte = 0x1400;
    public const uint Int = 0x1404;
    public const uint Float = 0x1406;
    public const uint FloatVector2 = 0x8B50;
    public const uint FloatVector3 = 0x8B51;
    public const uint FloatVector4 = 0x8B52;
    public const uint Matrix4 = 0x8B5C;
    public const uint Sampler2D = 0x8B5E;
    public const uint Sampler2DShadow = 0x8B62;
    public const uint Triangles = 4;
    public const uint UnsignedShort = 0x1403;
    public const uint UnsignedInt = 0x1405;
    public const uint ArrayBuffer = 0x8892;
    public const uint ElementBuffer = 0x8893;
    public const uint StreamDraw = 0x88E0;

    public static delegate* unmanaged<uint, void> Clear;
    public static delegate* unmanaged<uint, void> DepthFunc;
    public static delegate* unmanaged<uint, uint, int*, void> GetProgram;
    public static delegate* unmanaged<uint, uint, int, int*, int*, uint*, byte*, void> GetActiveUniform;
    public static delegate* unmanaged<int, int, float*, void> Uniform4;
    public static delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4;
    public static delegate* unmanaged<int, int, void> Uniform1Int;
    public static delegate* unmanaged<int, float, void> Uniform1;
    public static delegate* unmanaged<int, int, float*, void> Uniform2;
    public static delegate* unmanaged<int, int, float*, void> Uniform3;
    public static delegate* unmanaged<uint, int, uint, nint, void> DrawElements;
    public static delegate* unmanaged<uint, uint, void> BindBuffer;
    public static delegate* unmanaged<uint, nint, void*, uint, void> BufferData;

    private const uint Texture2D = 0xDE1;

    private static delegate* unmanaged<uint, uint, void> bindTexture;
    private static delegate* unmanaged<uint, uint, int, void> setTextureParameter;
    private static delegate* unmanaged<uint, uint, float*, void> setTextureColor;

    /// <summary>Has a depth texture answer with the part of its points that lie behind the asked distance.</summary>
    public static void CompareDepths(uint texture)
    {
        const uint CompareMode = 0x884C;
        const int CompareToPoint = 0x884E;
        const int Linear = 0x2601;
        const int ClampToBorder = 0x812D;
        bindTexture(Texture2D, texture);
        setTextureParameter(Texture2D, CompareMode, CompareToPoint);
        foreach (var filter in (ReadOnlySpan<uint>)[0x2800, 0x2801])
        {
            setTextureParameter(Texture2D, filter, Linear);
        }
        foreach (var side in (ReadOnlySpan<uint>)[0x2802, 0x2803])
        {
            setTextureParameter(Texture2D, side, ClampToBorder);
        }
        var farthest = Vector4.One;
        setTextureColor(Texture2D, 0x1004, (float*)&farthest);
        bindTexture(Texture2D, 0);
    }

    /// <summary>To be called once the window is open.</summary>
    public static void Load()
    {
        var library = NativeLibrary.Load("raylib", typeof(Raylib_cs.Raylib).Assembly, null);
        nint Find(string name) => *(nint*)NativeLibrary.GetExport(library, "glad_gl" + name);

        bindTexture = (delegate* unmanaged<uint, uint, void>)Find("BindTexture");
        setTextureParameter = (delegate* unmanaged<uint, uint, int, void>)Find("TexParameteri");
        setTextureColor = (delegate* unmanaged<uint, uint, float*, void>)Find("TexParameterfv");
        Clear = (delegate* unmanaged<uint, void>)Find("Clear");
        DepthFunc = (delegate* unmanaged<uint, void>)Find("DepthFunc");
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
    }
}
