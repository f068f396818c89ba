namespace Practice;

/// <summary>What a fight does to a score: the stronger the other was, the more.</summary>
public static class ArenaScore
{
    /// <summary>Points that are at stake.</summary>
    private const double Stake = 50;

    /// <summary>A difference that makes the better one win ten times of eleven.</summary>
    private const double FarAbove = 400;

    private const int SmallestWin = 5;

    /// <summary>Who loses pays less than the winner gets, so that playing on pays off.</summary>
    private const double Mercy = 0.8;

    private const int PointsOfStreak = 2;
    private const int LongestStreak = 5;

    /// <param name="outcome">1 for a win, 0 for a defeat, 0.5 for neither</param>
    /// <param name="streak">wins before this fight</param>
    /// <returns>below 0 for a loss; nobody falls below 0</returns>
    public static int Gain(long own, long other, double outcome, int streak)
    {
        double expected = 1 / (1 + Math.Pow(10, (other - own) / FarAbove));
        double gain = Stake * (outcome - expected);
        return outcome == 1
            ? Math.Max(SmallestWin, (int)Math.Round(gain)) + (Math.Min(streak, LongestStreak) * PointsOfStreak)
            : (int)Math.Max(-own, Math.Round(gain < 0 ? gain * Mercy : gain));
    }
}
