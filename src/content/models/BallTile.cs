using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>A block of the ball as a pillow of enamel with round edges, which leaves a gap to its neighbours.</summary>
public static class BallTile
{
    /// <summary>Pieces of each side, so that it follows the ball.</summary>
    private const int Pieces = 3;

    /// <summary>From the edge to the middle: how much of the block's width is left, and how high it lies on a ball of radius 1.</summary>
    private static readonly (float Width, float Height)[] Rings =
        [(0.95f, 0.965f), (0.94f, 1), (0.91f, 1.014f), (0.86f, 1.02f), (0.5f, 1.024f), (0, 1.026f)];

    /// <summary>How much darker the sides are than the face.</summary>
    private static readonly Color Side = new(0.55f, 0.55f, 0.6f);

    public static Mesh Make(BallBlock block, string path)
    {
        var solid = new Solid();
        var back = Quaternion.Conjugate(block.Turn);
        foreach (var (width, height) in Rings)
        {
            for (var i = 0; i < block.Corners.Length * Pieces; i++)
            {
                var (from, to) = (block.Corners[i / Pieces], block.Corners[(i / Pieces + 1) % block.Corners.Length]);
                var edge = Vector3.Lerp(from, to, i % Pieces / (float)Pieces);
                var point = Vector3.Normalize(Vector3.Lerp(block.Middle, edge, width)) * height;
                solid.Points.Add(Vector3.Transform(point - block.Middle, back));
            }
        }
        var around = block.Corners.Length * Pieces;
        for (var ring = 0; ring < Rings.Length - 1; ring++)
        {
            for (var i = 0; i < around; i++)
            {
                var (a, b) = (ring * around + i, ring * around + (i + 1) % around);
                solid.Triangles.Add((a, b, b + around));
                solid.Triangles.Add((a, b + around, a + around));
            }
        }
        var reach = solid.Points.Max(static point => new Vector2(point.X, point.Y).Length()) * 2;
        var mesh = new MeshMaker();
        mesh.AddSurface(solid, new Coat(point => point.Z > 0 ? Color.White : Side)
        {
            Map = (corner, _) => new Vector2(0.5f + solid.Points[corner].X / reach, 0.5f + solid.Points[corner].Y / reach),
        });
        return mesh.ToMesh(path);
    }
}
