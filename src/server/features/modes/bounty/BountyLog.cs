namespace Practice;

/// <summary>The posters that a role has, and what they have brought.</summary>
public sealed class BountyLog
{
    public int Task { get; set; }

    public int UrgentTask { get; set; }

    /// <summary>The second from which the day's poster can be exchanged for nothing.</summary>
    public int FreeAt { get; set; }

    /// <summary>Of the stars and what they have opened.</summary>
    public int Day { get; set; }

    public int Stars { get; set; }

    public int UrgentStars { get; set; }

    public bool HasGotBox { get; set; }

    public List<int> GotUrgentBoxes { get; set; } = [];

    public List<WonBox> Boxes { get; set; } = [];

    /// <summary>For who wins another one.</summary>
    public ulong NextBox { get; set; } = 1;
}

/// <param name="Kind">its row</param>
/// <param name="ReadyAt">the second</param>
public sealed record WonBox(ulong Id, int Kind, int ReadyAt);
