namespace Engine;

public enum BlendMode
{
    /// <summary>Covers what is behind.</summary>
    Opaque,

    /// <summary>By alpha, for colours already multiplied by it; alpha 0 with colour adds light.</summary>
    Alpha,
    Additive,
    Multiply,
}

public enum CullMode
{
    Back,
    Front,
    None,
}

/// <summary>One drawing of a mesh: two programs and how their result meets the picture.</summary>
public sealed record ShaderPass(string Vertex, string Fragment)
{
    public BlendMode Blend { get; init; }

    public CullMode Cull { get; init; }

    public bool TestsDepth { get; init; } = true;

    public bool WritesDepth { get; init; } = true;

    /// <summary>Metres from the camera from which on this pass is left out.</summary>
    public float FarthestDistance { get; init; } = float.MaxValue;

    /// <summary>The shader level from which on this pass is drawn.</summary>
    public int LeastDetail { get; init; }

    /// <summary>For one of two passes that take turns: the one that <see cref="SeeThrough"/> opens, and the one that is faster.</summary>
    internal bool? WhileOpen { get; init; }

    internal bool IsDrawn(float distance) => distance < FarthestDistance && LeastDetail <= RenderQuality.MaximumShaderLevel
        && (WhileOpen is not { } open || open == SeeThrough.OpensWalls);
}

/// <summary>
/// How surfaces are drawn. Programs are GLSL without a version line; the engine puts its own declarations before
/// them, see <see cref="ShaderProgram"/>. Uniforms are the material's properties of the same names.
/// </summary>
public sealed class Shader : EngineObject
{
    /// <summary>Queues below draw front to back before the sky, those from here on back to front after it.</summary>
    public const int TransparentQueue = 3000;

    public const int OpaqueQueue = 2000;

    private const uint Kind = 0x31444853; // SHD1

    private static readonly Dictionary<string, int> Ids = [];
    private static readonly List<string> IdNames = [];

    private ShaderProgram?[]? programs;
    private int session;

    public Shader(string name, params ShaderPass[] passes)
    {
        Name = name;
        Passes = passes;
    }

    public ShaderPass[] Passes { get; }

    public int Queue { get; init; } = OpaqueQueue;

    /// <summary>Values of properties that a material doesn't set; others are 0, or a white texture.</summary>
    public Dictionary<string, Vector4> Defaults { get; init; } = [];

    /// <summary>False once the device has refused a program.</summary>
    public bool IsSupported { get; private set; } = true;

    /// <summary>The number that stands for a property's name, the same for the whole run.</summary>
    public static int PropertyToId(string name)
    {
        lock (Ids)
        {
            if (!Ids.TryGetValue(name, out var id))
            {
                id = Ids.Count;
                Ids[name] = id;
                IdNames.Add(name);
            }
            return id;
        }
    }

    /// <summary>The property that shifts a texture on its surface: x and y, 1 is its whole width or height.</summary>
    public static int OffsetToId(string texture) => PropertyToId(texture + "_Offset");

    internal static string GetPropertyName(int id)
    {
        lock (Ids)
        {
            return IdNames[id];
        }
    }

    /// <summary>One of the engine's own shaders: "Lit", "Toon" (lit, with an outline), "Unlit", "Transparent", "Additive".</summary>
    public static Shader? FindBuiltIn(string name) => BuiltInShaders.Find(name);

    public static Shader Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 2);
        var name = reader.ReadString();
        var queue = reader.ReadInt32();
        var passes = new ShaderPass[reader.ReadCount(14)];
        for (var i = 0; i < passes.Length; i++)
        {
            passes[i] = new ShaderPass(reader.ReadString(), reader.ReadString())
            {
                Blend = reader.ReadEnum<BlendMode>(),
                Cull = reader.ReadEnum<CullMode>(),
                TestsDepth = reader.ReadBoolean(),
                WritesDepth = reader.ReadBoolean(),
                FarthestDistance = reader.ReadSingle(),
                LeastDetail = reader.ReadInt32(),
            };
        }
        var defaults = new Dictionary<string, Vector4>();
        for (var left = reader.ReadCount(17); left > 0; left--)
        {
            defaults[reader.ReadString()] = reader.ReadValue<Vector4>();
        }
        AssetData.Require(passes.Length > 0, $"the shader '{name}' draws nothing");
        return new Shader(name, passes) { Queue = queue, Defaults = defaults };
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 2);
        writer.Write(Name);
        writer.Write(Queue);
        writer.Write(Passes.Length);
        foreach (var pass in Passes)
        {
            writer.Write(pass.Vertex);
            writer.Write(pass.Fragment);
            writer.Write((byte)pass.Blend);
            writer.Write((byte)pass.Cull);
            writer.Write(pass.TestsDepth);
            writer.Write(pass.WritesDepth);
            writer.Write(pass.FarthestDistance);
            writer.Write(pass.LeastDetail);
        }
        writer.Write(Defaults.Count);
        foreach (var (property, value) in Defaults)
        {
            writer.Write(property);
            writer.WriteValue(value);
        }
    }

    /// <summary>Compiles it now, where there is a device, so that its first drawing doesn't wait.</summary>
    public void Prepare()
    {
        for (var pass = 0; pass < Passes.Length && EngineHost.HasWindow; pass++)
        {
            GetProgram(pass, false);
        }
    }

    internal Vector4 GetDefault(int id) => Defaults.GetValueOrDefault(GetPropertyName(id));

    /// <summary>None when the device refuses the program; that is logged once.</summary>
    internal ShaderProgram? GetProgram(int pass, bool isSkinned)
    {
        if (programs is null || session != Gpu.Session)
        {
            programs = new ShaderProgram?[Passes.Length * 2 * RenderQuality.Details.Length];
            session = Gpu.Session;
            IsSupported = true;
        }
        ref var program = ref programs[(RenderQuality.Detail * Passes.Length + pass) * 2 + (isSkinned ? 1 : 0)];
        if (program is null && IsSupported)
        {
            program = ShaderProgram.Compile(this, Passes[pass], isSkinned);
            IsSupported = program is not null;
        }
        return program;
    }
}
