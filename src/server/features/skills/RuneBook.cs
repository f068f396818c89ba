namespace Practice;

/// <summary>The runes of a role, by the places of its skills, so that they outlast a change of career.</summary>
public sealed class RuneBook
{
    /// <summary>By <see cref="Key"/>; stones that were never raised are missing.</summary>
    public Dictionary<int, int> Levels { get; set; } = [];

    /// <summary>Which group a place has embedded.</summary>
    public Dictionary<int, int> Embedded { get; set; } = [];

    /// <summary>Those that the player has been told of.</summary>
    public HashSet<int> Known { get; set; } = [];

    public static int Key(int place, int group) => place * 10 + group;

    public int LevelOf(int key) => Levels.GetValueOrDefault(key, 1);
}
