using System.Numerics;

namespace ContentBuilder;

/// <summary>A roof of polygons one above another, whose corners swing up the more the further out they lie.</summary>
public static class Eaves
{
    /// <param name="rows">Height and half the width and depth of each polygon, from below.</param>
    /// <param name="sides">Of the polygons; four make a hipped roof along the axes.</param>
    /// <param name="swing">Metres by which the outermost corners rise.</param>
    public static Solid Build(IReadOnlyList<Vector3> rows, int sides, float swing)
    {
        var solid = new Solid();
        var widest = rows.Max(r => r.Y);
        var steps = sides > 4 ? 4 : 8;
        for (var side = 0; side < sides; side++)
        {
            var first = solid.Points.Count;
            foreach (var row in rows)
            {
                for (var step = 0; step <= steps; step++)
                {
                    var along = step * 2f / steps - 1;
                    var point = PointOf(row, side, sides, along);
                    point.Y += swing * MathF.Pow(MathF.Abs(along), 3) * MathF.Pow(row.Y / widest, 3);
                    solid.Points.Add(point);
                    solid.Sides.Add(side);
                }
            }
            Join(solid, first, rows.Count, steps);
        }
        Cap(solid, sides, rows.Count, steps);
        return solid;
    }

    /// <summary>The first side is the front; along runs from one corner (-1) to the next (1).</summary>
    private static Vector3 PointOf(Vector3 row, int side, int sides, float along)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * side / sides);
        var across = along * MathF.Tan(MathF.PI / sides);
        return new Vector3((sin + cos * across) * row.Y, row.X, (cos - sin * across) * row.Z);
    }

    private static void Join(Solid solid, int first, int rows, int steps)
    {
        var width = steps + 1;
        for (var row = 0; row < rows - 1; row++)
        {
            for (var step = 0; step < steps; step++)
            {
                var a = first + row * width + step;
                solid.Triangles.AddRange([(a, a + 1, a + width + 1), (a, a + width + 1, a + width)]);
            }
        }
    }

    /// <summary>Closes the lowest and the highest polygon.</summary>
    private static void Cap(Solid solid, int sides, int rows, int steps)
    {
        var width = steps + 1;
        var (below, above) = (solid.Points.Count, solid.Points.Count + 1);
        solid.Points.AddRange([new Vector3(0, solid.Points[steps / 2].Y, 0), new Vector3(0, solid.Points[(rows - 1) * width + steps / 2].Y, 0)]);
        solid.Sides.AddRange([sides, sides]);
        for (var side = 0; side < sides; side++)
        {
            for (var step = 0; step < steps; step++)
            {
                var low = side * rows * width + step;
                var high = low + (rows - 1) * width;
                solid.Triangles.AddRange([(below, low + 1, low), (above, high, high + 1)]); // the middle comes first: it says whose side it is
            }
        }
    }
}
