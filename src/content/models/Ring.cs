using System.Numerics;

namespace ContentBuilder;

/// <summary>A level cut through an egg-shaped body: how far it reaches to both sides, to the front and to the back.</summary>
public readonly record struct Ring(float Height, float Across, float Front, float Back)
{
    /// <param name="turn">0 is the front, a quarter turn the right.</param>
    /// <param name="scale">Widens it.</param>
    /// <param name="inwards">Metres below its surface.</param>
    public Vector3 At(float turn, float scale = 1, float inwards = 0)
    {
        var (sin, cos) = MathF.SinCos(turn);
        var deep = cos > 0 ? Front : Back;
        return new Vector3(sin * MathF.Max(Across * scale - inwards, 0), Height, cos * MathF.Max(deep * scale - inwards, 0));
    }

    public static Ring Between(Ring a, Ring b, float part) => new(
        float.Lerp(a.Height, b.Height, part), float.Lerp(a.Across, b.Across, part), float.Lerp(a.Front, b.Front, part), float.Lerp(a.Back, b.Back, part));
}
