namespace Game;

/// <summary>The qualities of equipment that have a name.</summary>
public static class EqiupQualityLevelEnum
{
    public const int Green = 2;
    public const int Blue = 3;
    public const int Purple = 4;
    public const int Orange = 5;
    public const int Yellow = 6;

    private const int GreenText = 530251;

    /// <summary>In its colour; empty for others.</summary>
    public static string GetName(int quality) => quality is >= Green and <= Yellow
        ? TextColorMgr.GetColorByQuality(Words.Of(GreenText + quality - Green), quality)
        : "";
}
