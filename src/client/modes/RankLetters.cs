namespace Game;

/// <summary>How players know the grades of a fight, of which 1 is the best.</summary>
public static class RankLetters
{
    private const string Letters = "SABCD";

    public static string Of(int rank) => (rank is >= 1 and <= 4 ? Letters[rank - 1] : Letters[^1]).ToString();

    /// <summary>The picture of its medal.</summary>
    public static string SpriteOf(int rank) => rank is >= 1 and <= 4 ? $"bvrt_quality_{6 - rank}" : "bvrt_quality_1";
}
