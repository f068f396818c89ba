using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>What covers a solid.</summary>
/// <param name="Paint">The colour at a point.</param>
public sealed record Coat(Func<Vector3, Color> Paint)
{
    /// <summary>The colour of the points that the solid counts to its trim.</summary>
    public Color Trim { get; init; }

    /// <summary>The bones at a point; none for things that don't bend.</summary>
    public Func<Vector3, BoneWeight>? Bind { get; init; }

    /// <summary>Where a picture lies: by the number of a point, and the normal there.</summary>
    public Func<int, Vector3, Vector2>? Map { get; init; }

    /// <summary>What has the same surface becomes one part of the mesh, with a material of its own.</summary>
    public string Surface { get; init; } = "";
}

/// <summary>Joins coloured solids into one mesh, bound to bones where there are any.</summary>
public sealed class MeshMaker
{
    private readonly SortedDictionary<string, Layer> layers = new(StringComparer.Ordinal);

    public bool IsEmpty => layers.Count == 0;

    public int VertexCount => layers.Values.Sum(l => l.Positions.Count);

    /// <summary>The surfaces of the mesh's parts, in their order.</summary>
    public IReadOnlyCollection<string> Surfaces => layers.Keys;

    /// <summary>What the parts are made of. Each keeps its vertices together, for a device may look at all between the first and the last.</summary>
    private sealed class Layer
    {
        public List<Vector3> Positions { get; } = [];

        public List<Vector3> Normals { get; } = [];

        public List<Vector2> Uvs { get; } = [];

        public List<uint> Colours { get; } = [];

        public List<BoneWeight> Weights { get; } = [];

        public List<int> Indices { get; } = [];
    }

    /// <param name="solid">In its place.</param>
    /// <param name="coat">What covers it.</param>
    public void Add(Solid solid, Coat coat)
    {
        solid.FaceOutwards();
        AddSurface(solid, coat);
    }

    /// <summary>Adds an open surface as its triangles face.</summary>
    public void AddSurface(Solid solid, Coat coat)
    {
        var layer = FindLayer(coat.Surface);
        var round = solid.IsFacetted ? null : RoundNormals(solid);
        var known = new Dictionary<(int Corner, Vector3 Normal), int>();
        foreach (var (a, b, c) in solid.Triangles)
        {
            var face = Vector3.Cross(solid.Points[b] - solid.Points[a], solid.Points[c] - solid.Points[a]);
            if (face.LengthSquared() < 1e-14f)
            {
                continue;
            }
            face = Snap(Vector3.Normalize(face));
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
            {
                var key = (corner, round?[corner] ?? face);
                if (!known.TryGetValue(key, out var vertex))
                {
                    known[key] = vertex = AddVertex(layer, solid, corner, key.Item2, coat);
                }
                layer.Indices.Add(vertex);
            }
        }
    }

    /// <param name="path">Its asset's.</param>
    /// <param name="far">The same with fewer triangles.</param>
    public Mesh ToMesh(string path, Mesh? far = null)
    {
        T[] Join<T>(Func<Layer, List<T>> part) => [.. layers.Values.SelectMany(part)];
        var indices = new List<ushort>();
        var parts = new List<SubMesh>();
        var first = 0;
        foreach (var layer in layers.Values)
        {
            parts.Add(new SubMesh(indices.Count, layer.Indices.Count));
            indices.AddRange(layer.Indices.Select(i => (ushort)(first + i)));
            first += layer.Positions.Count;
        }
        return new Mesh(Join(l => l.Positions), Join(l => l.Normals), Join(l => l.Uvs), [.. indices])
        {
            Name = path,
            Colors = Join(l => l.Colours),
            Weights = Join(l => l.Weights),
            SubMeshes = [.. parts],
            Far = far,
        };
    }

    private Layer FindLayer(string surface)
    {
        if (!layers.TryGetValue(surface, out var layer))
        {
            layers[surface] = layer = new Layer();
        }
        return layer;
    }

    private static int AddVertex(Layer layer, Solid solid, int corner, Vector3 normal, Coat coat)
    {
        var point = solid.Points[corner];
        layer.Positions.Add(point);
        layer.Normals.Add(normal);
        layer.Uvs.Add(coat.Map?.Invoke(corner, normal) ?? Vector2.Zero);
        layer.Colours.Add((solid.Trim.Contains(corner) ? coat.Trim : coat.Paint(point)).ToRgba32());
        if (coat.Bind is not null)
        {
            layer.Weights.Add(coat.Bind(point));
        }
        return layer.Positions.Count - 1;
    }

    /// <summary>The triangles of one face agree on where it faces, so that they can share their corners.</summary>
    private static Vector3 Snap(Vector3 normal) =>
        new(MathF.Round(normal.X, 3), MathF.Round(normal.Y, 3), MathF.Round(normal.Z, 3));

    /// <summary>The mean of the faces around a point; points in one place, as at a ball's pole, share it unless they belong to different sides.</summary>
    private static Vector3[] RoundNormals(Solid solid)
    {
        var sums = new Dictionary<(int, int, int, int), Vector3>();
        (int, int, int, int) Key(int point)
        {
            var p = solid.Points[point] * 10_000;
            return ((int)MathF.Round(p.X), (int)MathF.Round(p.Y), (int)MathF.Round(p.Z), solid.Sides.Count == 0 ? 0 : solid.Sides[point]);
        }
        foreach (var (a, b, c) in solid.Triangles)
        {
            var face = Vector3.Cross(solid.Points[b] - solid.Points[a], solid.Points[c] - solid.Points[a]);
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
            {
                sums[Key(corner)] = sums.GetValueOrDefault(Key(corner)) + face;
            }
        }
        return [.. Enumerable.Range(0, solid.Points.Count).Select(i =>
        {
            var sum = sums.GetValueOrDefault(Key(i));
            return sum.LengthSquared() < 1e-16f ? Vector3.UnitY : Vector3.Normalize(sum);
        })];
    }
}
