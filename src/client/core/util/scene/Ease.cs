namespace Game;

/// <summary>From the elapsed fraction of an animation, 0 to 1, to the eased one.</summary>
public delegate float Easer(float t);

public enum EaseType
{
    Linear = 0,
    QuadIn = 1,
    QuadOut = 2,
    QuadInOut = 3,
    CubeIn = 4,
    CubeOut = 5,
    CubeInOut = 6,
    BackIn = 7,
    BackOut = 8,
    BackInOut = 9,
    ExpoIn = 10,
    ExpoOut = 11,
    ExpoInOut = 12,
    SineIn = 13,
    SineOut = 14,
    SineInOut = 15,
    ElasticIn = 16,
    ElasticOut = 17,
    ElasticInOut = 18,
}

public static class Ease
{
    public static readonly Easer Linear = t => t;
    public static readonly Easer QuadIn = t => t * t;
    public static readonly Easer QuadOut = Mirror(QuadIn);
    public static readonly Easer QuadInOut = Join(QuadIn, QuadOut);
    public static readonly Easer CubeIn = t => t * t * t;
    public static readonly Easer CubeOut = Mirror(CubeIn);
    public static readonly Easer CubeInOut = Join(CubeIn, CubeOut);
    public static readonly Easer BackIn = t => t * t * (2.70158f * t - 1.70158f);
    public static readonly Easer BackOut = Mirror(BackIn);
    public static readonly Easer BackInOut = Join(BackIn, BackOut);
    public static readonly Easer ExpoIn = t => MathF.Pow(2, 10 * (t - 1));
    public static readonly Easer ExpoOut = Mirror(ExpoIn);
    public static readonly Easer ExpoInOut = t => t < 0.5f ? ExpoIn(t * 2) / 2 : ExpoOut(t * 2 - 1) / 2 + 0.5f;
    public static readonly Easer SineIn = t => 1 - MathF.Cos(t * MathF.PI / 2);
    public static readonly Easer SineOut = t => MathF.Sin(t * MathF.PI / 2);
    public static readonly Easer SineInOut = t => 0.5f - MathF.Cos(t * MathF.PI) / 2;
    public static readonly Easer ElasticOut = t => MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * (2 * MathF.PI) / 0.3f) + 1;
    public static readonly Easer ElasticIn = Mirror(ElasticOut);
    public static readonly Easer ElasticInOut = Join(ElasticIn, ElasticOut);

    private static readonly Easer[] ByType =
    [
        Linear, QuadIn, QuadOut, QuadInOut, CubeIn, CubeOut, CubeInOut, BackIn, BackOut, BackInOut,
        ExpoIn, ExpoOut, ExpoInOut, SineIn, SineOut, SineInOut, ElasticIn, ElasticOut, ElasticInOut,
    ];

    /// <summary>An unknown type is linear.</summary>
    public static Easer FromType(EaseType type) => (uint)type < (uint)ByType.Length ? ByType[(int)type] : Linear;

    private static Easer Mirror(Easer ease) => t => 1 - ease(1 - t);

    private static Easer Join(Easer first, Easer second) => t => t <= 0.5f ? first(t * 2) / 2 : second(t * 2 - 1) / 2 + 0.5f;
}
