namespace Practice;

/// <summary>What a role has won in the gang fights. Rows of victories and wounds last until the end of the day.</summary>
public sealed class GangBook
{
    public int Day { get; set; }

    /// <summary>Victories one after another, until now.</summary>
    public int Streak { get; set; }

    public int BestToday { get; set; }

    public int BestEver { get; set; }

    public int Wins { get; set; }

    /// <summary>The share of its hit points that the role has kept through the row.</summary>
    public double Health { get; set; } = 1;

    public void Begin(int day)
    {
        if (Day != day)
        {
            (Day, Streak, BestToday, Health) = (day, 0, 0, 1);
        }
    }

    public void Win(double health)
    {
        (Streak, Wins, Health) = (Streak + 1, Wins + 1, health);
        BestToday = Math.Max(BestToday, Streak);
        BestEver = Math.Max(BestEver, Streak);
    }

    public void Lose() => (Streak, Health) = (0, 1);
}
