namespace Practice;

/// <summary>The talents of a role, by their numbers within a career, so that they outlast a change of it.</summary>
public sealed class TalentBook
{
    public Dictionary<int, int> Levels { get; set; } = [];

    public int Resets { get; set; }
}
