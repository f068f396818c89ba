/*
 * Groups triangles by the square their first corner lies in and yields a smaller mesh for each
 * group, with vertices renumbered from 0. A triangle is never split, so it may reach beyond its
 * square.
 */
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>Cuts a large mesh into squares, so that what is out of sight costs nothing. Their seams don't show.</summary>
public static class MeshCutter
{
    public static IEnumerable<Mesh> Cut(Mesh mesh, float squareSize)
    {
        var triangles = Enumerable.Range(0, mesh.Indices.Length / 3).Select(i => mesh.Indices.AsSpan(i * 3, 3).ToArray());
        // Sorted by square, so the meshes come in the same order whatever the order of the
        // triangles.
        foreach (var square in triangles.GroupBy(corners => SquareOf(mesh.Positions[corners[0]], squareSize)).OrderBy(s => s.Key))
        {
            var places = new Dictionary<ushort, ushort>();
            // ToArray must run before Take, because it fills places.
            var indices = square.SelectMany(corners => corners).Select(corner =>
            {
                if (!places.TryGetValue(corner, out var place))
                {
                    places[corner] = place = (ushort)places.Count;
                }
                return place;
            }).ToArray();
            // The keys come in the order they were added, as none is removed, so vertex n lands at
            // index n.
            T[] Take<T>(T[] all) => [.. places.Keys.Select(corner => all[corner])];
            yield return new Mesh(Take(mesh.Positions), Take(mesh.Normals), Take(mesh.Uvs), indices)
            {
                Name = $"{mesh.Name}_{square.Key.X}_{square.Key.Z}",
                Colors = Take(mesh.Colors),
            };
        }
    }

    /// <summary>
    /// Floor, not a plain cast, which would merge the squares on both sides of zero: -0.5 belongs
    /// to square -1.
    /// </summary>
    private static (int X, int Z) SquareOf(Vector3 place, float size) => ((int)MathF.Floor(place.X / size), (int)MathF.Floor(place.Z / size));
}
