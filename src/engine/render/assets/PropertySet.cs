/*
 * Keeps vectors, textures and matrices in three dictionaries that share one range of property ids.
 * Set and CopyFrom raise Version as they write, so a reader that remembers the last number it saw
 * can tell that the contents have changed since.
 */
namespace Engine;

/// <summary>Values by property id. The version changes with every new value.</summary>
internal sealed class PropertySet
{
    private readonly Dictionary<int, Vector4> vectors = [];
    private readonly Dictionary<int, Texture?> textures = [];
    private readonly Dictionary<int, Matrix4x4> matrices = [];

    public int Version { get; private set; } = 1;

    public IReadOnlyDictionary<int, Vector4> Vectors => vectors;

    public IReadOnlyDictionary<int, Texture?> Textures => textures;

    public void Set(int id, Vector4 value)
    {
        if (!vectors.TryGetValue(id, out var old) || old != value)
        {
            vectors[id] = value;
            Version++;
        }
    }

    public void Set(int id, Texture? value)
    {
        // Null is stored like a texture, so afterwards Contains is true for the id while
        // GetTexture gives null.
        if (!textures.TryGetValue(id, out var old) || !ReferenceEquals(old, value))
        {
            textures[id] = value;
            Version++;
        }
    }

    public void Set(int id, in Matrix4x4 value)
    {
        // Matrices aren't compared with the old value: setting an equal one raises the version as
        // well.
        matrices[id] = value;
        Version++;
    }

    public bool TryGet(int id, out Vector4 value) => vectors.TryGetValue(id, out value);

    public bool TryGet(int id, out Matrix4x4 value) => matrices.TryGetValue(id, out value);

    public Texture? GetTexture(int id) => textures.GetValueOrDefault(id);

    public bool Contains(int id) => vectors.ContainsKey(id) || textures.ContainsKey(id) || matrices.ContainsKey(id);

    public void CopyFrom(PropertySet other)
    {
        vectors.Clear();
        textures.Clear();
        matrices.Clear();
        foreach (var (id, value) in other.vectors)
        {
            vectors[id] = value;
        }
        foreach (var (id, value) in other.textures)
        {
            textures[id] = value;
        }
        foreach (var (id, value) in other.matrices)
        {
            matrices[id] = value;
        }
        // Counts on from its own number instead of taking the other's, so a reader never meets a
        // number it has already seen.
        Version++;
    }
}
