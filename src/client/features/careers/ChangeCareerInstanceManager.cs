namespace Game;

/// <summary>The trial of a new career.</summary>
public partial class ChangeCareerInstanceManager
{
    public static ChangeCareerInstanceManager Instance { get; } = new();

    /// <summary>The career being tried.</summary>
    public int dst_profession { get; set; }

    /// <summary>The player has won and wants the career at once.</summary>
    public bool IsWinWithChange { get; set; }
}
