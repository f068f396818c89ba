namespace Engine;

/// <summary>
/// Meshes in files take a third of the room: an axis has 65,536 steps, a direction a byte for each. What was packed once
/// stays exactly the same when it is packed again.
/// </summary>
internal static class MeshPacking
{
    public static void WritePoints(this BinaryWriter writer, Vector3[] points)
    {
        writer.Write(points.Length);
        for (var axis = 0; axis < 3; axis++)
        {
            WriteAxis(writer, Array.ConvertAll(points, point => point[axis]));
        }
    }

    public static Vector3[] ReadPoints(this BinaryReader reader)
    {
        var points = new Vector3[reader.ReadCount(3 * sizeof(ushort))];
        for (var axis = 0; axis < 3; axis++)
        {
            var values = ReadAxis(reader, points.Length);
            for (var i = 0; i < points.Length; i++)
            {
                points[i][axis] = values[i];
            }
        }
        return points;
    }

    public static void WriteDirections(this BinaryWriter writer, Vector3[] directions)
    {
        writer.Write(directions.Length);
        for (var axis = 0; axis < 3; axis++)
        {
            foreach (var direction in directions)
            {
                writer.Write((sbyte)MathF.Round(Math.Clamp(direction[axis], -1, 1) * sbyte.MaxValue));
            }
        }
    }

    public static Vector3[] ReadDirections(this BinaryReader reader)
    {
        var directions = new Vector3[reader.ReadCount(3)];
        for (var axis = 0; axis < 3; axis++)
        {
            for (var i = 0; i < directions.Length; i++)
            {
                directions[i][axis] = reader.ReadSByte() / (float)sbyte.MaxValue;
            }
        }
        return directions;
    }

    public static void WriteIndices(this BinaryWriter writer, ushort[] indices)
    {
        writer.Write(indices.Length);
        WriteWays(writer, indices);
    }

    public static ushort[] ReadIndices(this BinaryReader reader) => ReadWays(reader, reader.ReadCount(sizeof(ushort)));

    /// <summary>A step is a power of two and the least value a multiple of it, so that no reading adds an error.</summary>
    private static void WriteAxis(BinaryWriter writer, float[] values)
    {
        var (least, most) = values.Length == 0 ? (0, 0) : (values.Min(), values.Max());
        var step = MathF.Pow(2, MathF.Ceiling(MathF.Log2(MathF.Max((most - least) / (ushort.MaxValue - 1), 1e-6f))));
        var first = MathF.Floor(least / step);
        writer.Write(step);
        writer.Write(first);
        WriteWays(writer, Array.ConvertAll(values, value => (ushort)Math.Clamp(MathF.Round(value / step) - first, 0, ushort.MaxValue)));
    }

    private static float[] ReadAxis(BinaryReader reader, int count)
    {
        var (step, first) = (reader.ReadSingle(), reader.ReadSingle());
        AssetData.Require(float.IsFinite(step) && float.IsFinite(first), "the points of a mesh lie nowhere");
        return Array.ConvertAll(ReadWays(reader, count), place => (first + place) * step);
    }

    /// <summary>The way from each number to the next, all high bytes first: most of those are alike.</summary>
    private static void WriteWays(BinaryWriter writer, ushort[] numbers)
    {
        var ways = new ushort[numbers.Length];
        for (var i = 0; i < numbers.Length; i++)
        {
            ways[i] = (ushort)(numbers[i] - (i == 0 ? 0 : numbers[i - 1]));
        }
        writer.Write(Array.ConvertAll(ways, way => (byte)(way >> 8)));
        writer.Write(Array.ConvertAll(ways, way => (byte)way));
    }

    private static ushort[] ReadWays(BinaryReader reader, int count)
    {
        var (high, low) = (reader.ReadBytes(count), reader.ReadBytes(count));
        AssetData.Require(low.Length == count, "a mesh ends early");
        var numbers = new ushort[count];
        ushort last = 0;
        for (var i = 0; i < count; i++)
        {
            numbers[i] = last += (ushort)(high[i] << 8 | low[i]);
        }
        return numbers;
    }
}
