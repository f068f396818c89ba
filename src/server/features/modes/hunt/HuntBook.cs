namespace Practice;

/// <summary>What hunting has given a role that it hasn't used up yet.</summary>
public sealed class HuntBook
{
    /// <summary>Seconds that it may still hunt.</summary>
    public int Left { get; set; }

    /// <summary>Seconds that were bought. They are used up last, and another day doesn't take them.</summary>
    public int Bought { get; set; }

    /// <summary>By item, from the hunt that runs. It is handed over at its end, or at the next login.</summary>
    public Dictionary<int, long> Bag { get; set; } = [];

    public void Buy(int seconds)
    {
        Bought = Math.Min(Left, Bought) + seconds;
        Left += seconds;
    }

    /// <summary>In older worlds bought time isn't told apart; there it is what a day doesn't give.</summary>
    public void BeginDay(int seconds)
    {
        Bought = Math.Max(Math.Min(Left, Bought), Left - seconds);
        Left = seconds + Bought;
    }
}
