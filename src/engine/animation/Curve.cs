namespace Engine;

public enum Interpolation : byte
{
    /// <summary>Eases through the keys.</summary>
    Smooth,
    Linear,

    /// <summary>Holds each key until the next.</summary>
    Step,
}

/// <summary>Values over time. Numbers, vectors, colours and quaternions all use as much of a vector as they need.</summary>
public sealed class Curve
{
    private readonly bool isRotation;

    /// <param name="times">Seconds, rising.</param>
    /// <param name="values">One a time.</param>
    /// <param name="isRotation">The values are quaternions.</param>
    public Curve(float[] times, Vector4[] values, Interpolation interpolation = Interpolation.Smooth, bool isRotation = false)
    {
        AssetData.Require(times.Length > 0 && times.Length == values.Length, $"{values.Length} values for {times.Length} times make no curve");
        for (var i = 1; i < times.Length; i++)
        {
            AssetData.Require(times[i] > times[i - 1], "the times of a curve don't rise");
        }
        (Times, Values, Interpolation, this.isRotation) = (times, values, interpolation, isRotation);
    }

    public float[] Times { get; }

    public Vector4[] Values { get; }

    public Interpolation Interpolation { get; }

    /// <summary>The value at a time. The hint speeds up the next call and starts at 0.</summary>
    public Vector4 Evaluate(float time, ref int hint)
    {
        var last = Times.Length - 1;
        if (time <= Times[0])
        {
            return Values[0];
        }
        if (time >= Times[last])
        {
            return Values[last];
        }
        if (hint >= last || Times[hint] > time)
        {
            hint = 0;
        }
        while (Times[hint + 1] <= time)
        {
            hint++;
        }
        if (Interpolation == Interpolation.Step)
        {
            return Values[hint];
        }
        var t = (time - Times[hint]) / (Times[hint + 1] - Times[hint]);
        var value = Interpolation == Interpolation.Linear
            ? Vector4.Lerp(Values[hint], Near(hint + 1, Values[hint]), t)
            : Ease(hint, t);
        return isRotation ? Vector4.Normalize(value) : value;
    }

    /// <param name="width">How many components of the values count.</param>
    internal void Write(BinaryWriter writer, int width)
    {
        writer.Write((byte)Interpolation);
        writer.WriteArray<float>(Times);
        foreach (var value in Values)
        {
            for (var i = 0; i < width; i++)
            {
                writer.Write(value[i]);
            }
        }
    }

    internal static Curve Read(BinaryReader reader, int width, bool isRotation = false)
    {
        var interpolation = reader.ReadEnum<Interpolation>();
        var times = reader.ReadArray<float>();
        var values = new Vector4[times.Length];
        foreach (ref var value in values.AsSpan())
        {
            for (var i = 0; i < width; i++)
            {
                value[i] = reader.ReadSingle();
            }
        }
        return new Curve(times, values, interpolation, isRotation);
    }

    /// <summary>A cubic through the neighbouring keys, flat where the curve begins and ends.</summary>
    private Vector4 Ease(int key, float t)
    {
        var from = Values[key];
        var to = Near(key + 1, from);
        var span = Times[key + 1] - Times[key];
        var leave = key == 0 ? default : (to - Near(key - 1, from)) * (span / (Times[key + 1] - Times[key - 1]));
        var arrive = key + 2 == Times.Length ? default : (Near(key + 2, to) - from) * (span / (Times[key + 2] - Times[key]));
        var (t2, t3) = (t * t, t * t * t);
        return from * (2 * t3 - 3 * t2 + 1) + leave * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) + arrive * (t3 - t2);
    }

    /// <summary>Of the two quaternions of a rotation the one nearer to another.</summary>
    private Vector4 Near(int key, Vector4 other) => isRotation && Vector4.Dot(Values[key], other) < 0 ? -Values[key] : Values[key];
}
