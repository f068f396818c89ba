using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>A flat band bent around the up axis. Its picture runs along it from left to right and across it from the inner rim to the outer.</summary>
internal static class Band
{
    private const float DegreesOfPiece = 8;

    /// <param name="rise">metres that the outer rim lies higher than the inner one</param>
    public static Mesh Make(string name, float radius, float width, float from, float to, float rise)
    {
        var pieces = Math.Max(2, (int)MathF.Ceiling(MathF.Abs(to - from) / DegreesOfPiece));
        var (positions, uvs) = (new Vector3[(pieces + 1) * 2], new Vector2[(pieces + 1) * 2]);
        for (var i = 0; i <= pieces; i++)
        {
            var share = (float)i / pieces;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, share)));
            positions[i * 2] = new Vector3(sin, 0, cos) * (radius - width);
            positions[i * 2 + 1] = new Vector3(sin, 0, cos) * radius + Vector3.UnitY * rise;
            (uvs[i * 2], uvs[i * 2 + 1]) = (new Vector2(share, 0), new Vector2(share, 1));
        }
        var normals = new Vector3[positions.Length];
        Array.Fill(normals, Vector3.UnitY);
        var indices = Enumerable.Range(0, pieces)
            .SelectMany(i => new[] { i * 2, i * 2 + 1, i * 2 + 3, i * 2, i * 2 + 3, i * 2 + 2 })
            .Select(i => (ushort)i);
        return new Mesh(positions, normals, uvs, [.. indices]) { Name = name };
    }
}
