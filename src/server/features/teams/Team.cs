namespace Practice;

/// <summary>Up to three roles who fight together. It ends with its last player.</summary>
public sealed class Team(int id, Role leader)
{
    public const int Full = 3;

    private readonly HashSet<Role> openers = [];

    public int Id => id;

    public string Name { get; set; } = leader.Name;

    public Role Leader { get; set; } = leader;

    /// <summary>The leader too.</summary>
    public List<Role> Members { get; } = [leader];

    public int MinLevel { get; set; } = 1;

    public int MaxLevel { get; set; } = 100;

    /// <summary>Who asks to join does so at once, while somebody leads who wants it so.</summary>
    public bool IsOpen
    {
        get => openers.Contains(Leader);
        set
        {
            openers.Remove(Leader);
            if (value)
            {
                openers.Add(Leader);
            }
        }
    }

    public TeamDungeonInfo Target { get; set; } = new();

    /// <summary>Who has asked, and waits for the leader.</summary>
    public HashSet<long> Asking { get; } = [];

    public HashSet<long> Invited { get; } = [];

    public bool IsFull => Members.Count >= Full;

    /// <summary>For a client that hears of the team for the first time: it is told only what the leader wants.</summary>
    internal void ForgetWish(Role role)
    {
        if (role != Leader)
        {
            openers.Remove(role);
        }
    }

    public bool Fits(Role role) => role.Level >= MinLevel && role.Level <= MaxLevel;
}
