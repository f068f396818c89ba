using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Joins coloured solids into one mesh, bound to bones where there are any.</summary>
public sealed class MeshMaker
{
    private readonly List<Vector3> positions = [];
    private readonly List<Vector3> normals = [];
    private readonly List<uint> colours = [];
    private readonly List<BoneWeight> weights = [];
    private readonly List<ushort> indices = [];

    public bool IsEmpty => positions.Count == 0;

    public int VertexCount => positions.Count;

    /// <param name="solid">In its place.</param>
    /// <param name="paint">The colour at a point.</param>
    /// <param name="bind">The bones at a point; none for things that don't bend.</param>
    public void Add(Solid solid, Func<Vector3, Color> paint, Func<Vector3, BoneWeight>? bind)
    {
        solid.FaceOutwards();
        AddSurface(solid, paint, bind);
    }

    /// <summary>Adds an open surface as its triangles face.</summary>
    public void AddSurface(Solid solid, Func<Vector3, Color> paint, Func<Vector3, BoneWeight>? bind = null)
    {
        var round = solid.IsFacetted ? null : RoundNormals(solid);
        var known = new Dictionary<int, int>();
        foreach (var (a, b, c) in solid.Triangles)
        {
            var face = Vector3.Cross(solid.Points[b] - solid.Points[a], solid.Points[c] - solid.Points[a]);
            if (face.LengthSquared() < 1e-14f)
            {
                continue;
            }
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
            {
                if (round is null || !known.TryGetValue(corner, out var vertex))
                {
                    vertex = AddVertex(solid.Points[corner], round?[corner] ?? Vector3.Normalize(face), paint, bind);
                    known[corner] = vertex;
                }
                indices.Add((ushort)vertex);
            }
        }
    }

    public Mesh ToMesh(string path) => new([.. positions], [.. normals], new Vector2[positions.Count], [.. indices])
    {
        Name = path,
        Colors = [.. colours],
        Weights = [.. weights],
    };

    private int AddVertex(Vector3 point, Vector3 normal, Func<Vector3, Color> paint, Func<Vector3, BoneWeight>? bind)
    {
        positions.Add(point);
        normals.Add(normal);
        colours.Add(paint(point).ToRgba32());
        if (bind is not null)
        {
            weights.Add(bind(point));
        }
        return positions.Count - 1;
    }

    /// <summary>The mean of the faces around a point; points in one place, as at a ball's pole, share it.</summary>
    private static Vector3[] RoundNormals(Solid solid)
    {
        var sums = new Dictionary<(int, int, int), Vector3>();
        (int, int, int) Key(int point)
        {
            var p = solid.Points[point] * 10_000;
            return ((int)MathF.Round(p.X), (int)MathF.Round(p.Y), (int)MathF.Round(p.Z));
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
