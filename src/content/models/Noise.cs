using System.Numerics;

namespace ContentBuilder;

/// <summary>Soft chance that is the same in every build.</summary>
public static class Noise
{
    /// <summary>From -1 to 1; it changes over distances of 1.</summary>
    public static float At(Vector2 p)
    {
        var (x, y) = (MathF.Floor(p.X), MathF.Floor(p.Y));
        var (u, v) = (Soft(p.X - x), Soft(p.Y - y));
        return float.Lerp(float.Lerp(Grain(x, y), Grain(x + 1, y), u), float.Lerp(Grain(x, y + 1), Grain(x + 1, y + 1), u), v);
    }

    /// <summary>Moves a point by up to so many metres, its neighbours nearly as much: rocks and old walls.</summary>
    public static Vector3 Push(Vector3 p, float metres)
    {
        var scale = 0.4f / metres;
        return metres * new Vector3(
            At(new Vector2(p.X + p.Y, p.Z) * scale), At(new Vector2(p.X - 7, p.Z + p.Y) * scale), At(new Vector2(p.Y, p.X + p.Z + 31) * scale));
    }

    /// <summary>From 0 to 1 without a corner at either end.</summary>
    public static float Soft(float t) => t * t * (3 - 2 * t);

    private static float Grain(float x, float y)
    {
        var hash = (uint)((int)x * 374761393 + (int)y * 668265263);
        hash = (hash ^ hash >> 13) * 1274126177;
        return (hash >> 8 & 0xffff) / 32767.5f - 1;
    }
}
