namespace Practice;

/// <summary>The pets of a role, and its groups of them by their numbers.</summary>
public sealed class OwnedPets
{
    public List<OwnedPet> All { get; set; } = [];
    public Dictionary<int, List<long>> Groups { get; set; } = [];

    /// <summary>The one for the next fight.</summary>
    public int Group { get; set; } = 1;

    /// <summary>For their talents; they come back with time.</summary>
    public int SkillPoints { get; set; }

    /// <summary>When the next point began to come, in seconds since 1970; 0 before the first look.</summary>
    public int PointsSince { get; set; }

    public List<long> Members(int group) => Groups.TryGetValue(group, out var members) ? members : Groups[group] = [];

    public OwnedPet? Of(int kind) => All.Find(pet => pet.Pet == kind);
}

public sealed class OwnedPet
{
    public long Id { get; set; }

    /// <summary>A row of the pets.</summary>
    public int Pet { get; set; }
    public int Star { get; set; }

    /// <summary>0 in files from the time when pets were as far as their roles.</summary>
    public int Level { get; set; }

    /// <summary>Since the level began.</summary>
    public long Exp { get; set; }

    /// <summary>Filled slots of its awakening.</summary>
    public int Holes { get; set; }

    /// <summary>Levels of its talents above the first.</summary>
    public Dictionary<int, int> Talents { get; set; } = [];

    public int TalentLevel(int talent) => Talents.GetValueOrDefault(talent, 1);
}
