using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The indices that one material draws.</summary>
public record struct SubMesh(int FirstIndex, int IndexCount);

/// <summary>Up to four bones that move a vertex; weights count in 255ths, the greatest first.</summary>
[StructLayout(LayoutKind.Sequential)]
public record struct BoneWeight(byte Bone0, byte Bone1, byte Bone2, byte Bone3, byte Weight0, byte Weight1, byte Weight2, byte Weight3)
{
    public static BoneWeight To(int bone) => new((byte)bone, 0, 0, 0, 255, 0, 0, 0);
}

/// <summary>Triangles, three indices each, clockwise seen from the front.</summary>
public sealed class Mesh : EngineObject
{
    private const uint Kind = 0x3148534D; // MSH1

    private MeshBuffers? buffers;

    public Mesh(Vector3[] positions, Vector3[] normals, Vector2[] uvs, ushort[] indices)
    {
        if (normals.Length != positions.Length || uvs.Length != positions.Length || positions.Length > ushort.MaxValue)
        {
            throw new ArgumentException($"{positions.Length} positions, {normals.Length} normals and {uvs.Length} texture points make no mesh");
        }
        (Positions, Normals, Uvs, Indices) = (positions, normals, uvs, indices);
        SubMeshes = [new SubMesh(0, indices.Length)];
        Bounds = Bounds.Around(positions);
    }

    public Vector3[] Positions { get; }

    public Vector3[] Normals { get; }

    public Vector2[] Uvs { get; }

    public ushort[] Indices { get; }

    /// <summary>One colour a vertex as <see cref="Color.ToRgba32"/>, or none: white.</summary>
    public uint[] Colors { get; init; } = [];

    /// <summary>One a vertex for skinned meshes, else none.</summary>
    public BoneWeight[] Weights { get; init; } = [];

    public SubMesh[] SubMeshes { get; init; }

    /// <summary>The same with fewer triangles, for those who see it from afar; it has the same parts.</summary>
    public Mesh? Far { get; init; }

    public Bounds Bounds { get; }

    /// <summary>Squares of four vertices each, clockwise seen from the front.</summary>
    internal static Mesh OfQuads(string name, Vector3[] positions, Vector3[] normals, Vector2[] uvs, uint[] colors)
    {
        var indices = new ushort[positions.Length / 4 * 6];
        for (var (i, vertex) = (0, 0); i < indices.Length; vertex += 4)
        {
            foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3])
            {
                indices[i++] = (ushort)(vertex + corner);
            }
        }
        return new Mesh(positions, normals, uvs, indices) { Name = name, Colors = colors };
    }

    /// <summary>A copy whose vertices can move without moving those of others.</summary>
    public Mesh Clone() => new([.. Positions], [.. Normals], Uvs, Indices)
    {
        Name = Name,
        Colors = Colors,
        Weights = Weights,
        SubMeshes = SubMeshes,
    };

    /// <summary>Shows positions and normals that have changed.</summary>
    public void Refresh() => buffers?.Refresh();

    /// <summary>Each vertex faces as the triangles around it do.</summary>
    public void RecalculateNormals()
    {
        Array.Clear(Normals);
        for (var i = 0; i < Indices.Length; i += 3)
        {
            var (a, b, c) = (Indices[i], Indices[i + 1], Indices[i + 2]);
            var face = Vector3.Cross(Positions[b] - Positions[a], Positions[c] - Positions[a]);
            Normals[a] += face;
            Normals[b] += face;
            Normals[c] += face;
        }
        for (var i = 0; i < Normals.Length; i++)
        {
            Normals[i] = Normals[i] == Vector3.Zero ? Vector3.UnitY : Vector3.Normalize(Normals[i]);
        }
    }

    internal MeshBuffers Buffers => buffers ??= new MeshBuffers(this);

    public static Mesh Read(BinaryReader reader)
    {
        reader.ReadHeader(Kind, 3);
        var name = reader.ReadString();
        var positions = reader.ReadPoints();
        var normals = reader.ReadDirections();
        var uvs = Array.ConvertAll(reader.ReadPoints(), static p => new Vector2(p.X, p.Y));
        var indices = reader.ReadIndices();
        AssetData.Require(normals.Length == positions.Length && uvs.Length == positions.Length && positions.Length <= ushort.MaxValue,
            $"the mesh '{name}' has uneven vertices");
        var mesh = new Mesh(positions, normals, uvs, indices)
        {
            Name = name,
            Colors = reader.ReadArray<uint>(),
            Weights = reader.ReadArray<BoneWeight>(),
            SubMeshes = reader.ReadArray<SubMesh>(),
            Far = reader.ReadBoolean() ? Read(reader) : null,
        };
        mesh.Check();
        return mesh;
    }

    public void Write(BinaryWriter writer)
    {
        writer.WriteHeader(Kind, 3);
        writer.Write(Name);
        writer.WritePoints(Positions);
        writer.WriteDirections(Normals);
        writer.WritePoints(Array.ConvertAll(Uvs, static uv => new Vector3(uv, 0)));
        writer.WriteIndices(Indices);
        writer.WriteArray<uint>(Colors);
        writer.WriteArray<BoneWeight>(Weights);
        writer.WriteArray<SubMesh>(SubMeshes);
        writer.Write(Far is not null);
        Far?.Write(writer);
    }

    private protected override void Dispose()
    {
        base.Dispose();
        Far?.Dispose();
        buffers?.Free();
        buffers = null;
    }

    private void Check()
    {
        var count = Positions.Length;
        AssetData.Require(Colors.Length == 0 || Colors.Length == count, $"the mesh '{Name}' has {Colors.Length} colours for {count} vertices");
        AssetData.Require(Weights.Length == 0 || Weights.Length == count, $"the mesh '{Name}' has {Weights.Length} weights for {count} vertices");
        var highest = -1;
        foreach (var index in Indices)
        {
            highest = Math.Max(highest, index);
        }
        AssetData.Require(highest < count, $"the mesh '{Name}' uses vertex {highest} of {count}");
        AssetData.Require(Far is null || Far.SubMeshes.Length == SubMeshes.Length, $"the mesh '{Name}' has other parts from afar");
        foreach (var part in SubMeshes)
        {
            AssetData.Require(part.FirstIndex >= 0 && part.IndexCount >= 0 && part.FirstIndex <= Indices.Length - part.IndexCount,
                $"a part of the mesh '{Name}' lies beyond its indices");
        }
    }
}
