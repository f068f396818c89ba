namespace Engine;

/// <summary>A shader with the values of its properties.</summary>
public sealed class Material : EngineObject
{
    private const uint Kind = 0x3154414D; // MAT1

    private static readonly int ColorId = Shader.PropertyToId("_Color");
    private static readonly int MainTextureId = Shader.PropertyToId("_MainTex");

    private int? queue;

    public Material(Shader? shader)
    {
        Shader = shader;
        Name = shader?.Name ?? "";
    }

    /// <summary>A copy with values of its own.</summary>
    public Material(Material original)
    {
        (Shader, Name, queue) = (original.Shader, original.Name, original.queue);
        Properties.CopyFrom(original.Properties);
    }

    public Shader? Shader { get; set; }

    public Color Color
    {
        get => GetColor(ColorId);
        set => SetColor(ColorId, value);
    }

    public Texture? MainTexture
    {
        get => GetTexture(MainTextureId);
        set => SetTexture(MainTextureId, value);
    }

    /// <summary>When it is drawn; the shader's queue unless set.</summary>
    public int Queue
    {
        get => queue ?? Shader?.Queue ?? Shader.OpaqueQueue;
        set => queue = value;
    }

    internal PropertySet Properties { get; } = new();

    public bool HasProperty(int id) => Properties.Contains(id) || HasDefault(id);

    public bool HasProperty(string name) => HasProperty(Shader.PropertyToId(name));

    public void SetColor(int id, Color value) => Properties.Set(id, new Vector4(value.R, value.G, value.B, value.A));

    public void SetColor(string name, Color value) => SetColor(Shader.PropertyToId(name), value);

    public void SetFloat(int id, float value) => Properties.Set(id, new Vector4(value, 0, 0, 0));

    public void SetFloat(string name, float value) => SetFloat(Shader.PropertyToId(name), value);

    public void SetVector(int id, Vector4 value) => Properties.Set(id, value);

    public void SetVector(string name, Vector4 value) => SetVector(Shader.PropertyToId(name), value);

    public void SetMatrix(int id, Matrix4x4 value) => Properties.Set(id, value);

    public void SetMatrix(string name, Matrix4x4 value) => SetMatrix(Shader.PropertyToId(name), value);

    public void SetTexture(int id, Texture? value) => Properties.Set(id, value);

    public void SetTexture(string name, Texture? value) => SetTexture(Shader.PropertyToId(name), value);

    public Color GetColor(int id)
    {
        var v = GetVector(id);
        return new Color(v.X, v.Y, v.Z, v.W);
    }

    public Color GetColor(string name) => GetColor(Shader.PropertyToId(name));

    public float GetFloat(int id) => GetVector(id).X;

    public float GetFloat(string name) => GetFloat(Shader.PropertyToId(name));

    public Vector4 GetVector(int id) => Properties.TryGet(id, out Vector4 value) ? value : Shader?.GetDefault(id) ?? default;

    public Vector4 GetVector(string name) => GetVector(Shader.PropertyToId(name));

    public Texture? GetTexture(int id) => Properties.GetTexture(id);

    public Texture? GetTexture(string name) => GetTexture(Shader.PropertyToId(name));

    public void CopyPropertiesFrom(Material other) => Properties.CopyFrom(other.Properties);

    /// <summary>Reads a material whose shader and textures are named by their paths.</summary>
    public static Material Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 1);
        var name = reader.ReadString();
        var shaderName = reader.ReadString();
        var shader = Shader.FindBuiltIn(shaderName) ?? AssetBundle.Find<Shader>(shaderName);
        if (shader is null)
        {
            Log.Error($"the material '{name}' misses its shader '{shaderName}'");
            shader = Shader.FindBuiltIn("Lit");
        }
        var material = new Material(shader) { Name = name };
        var queue = reader.ReadInt32();
        material.queue = queue < 0 ? null : queue;
        for (var left = reader.ReadCount(17); left > 0; left--)
        {
            material.SetVector(reader.ReadString(), reader.ReadValue<Vector4>());
        }
        for (var left = reader.ReadCount(2); left > 0; left--)
        {
            var property = reader.ReadString();
            var textureName = reader.ReadString();
            var texture = AssetBundle.Find<Texture>(textureName);
            if (texture is null)
            {
                Log.Error($"the material '{name}' misses its texture '{textureName}'");
            }
            material.SetTexture(property, texture);
        }
        return material;
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 1);
        writer.Write(Name);
        writer.Write(Shader?.Name ?? "");
        writer.Write(queue ?? -1);
        writer.Write(Properties.Vectors.Count);
        foreach (var (id, value) in Properties.Vectors)
        {
            writer.Write(Shader.GetPropertyName(id));
            writer.WriteValue(value);
        }
        var textures = Properties.Textures.Where(t => t.Value is not null).ToArray();
        writer.Write(textures.Length);
        foreach (var (id, texture) in textures)
        {
            writer.Write(Shader.GetPropertyName(id));
            writer.Write(texture!.Name);
        }
    }

    private bool HasDefault(int id) => Shader?.Defaults.ContainsKey(Shader.GetPropertyName(id)) ?? false;
}
