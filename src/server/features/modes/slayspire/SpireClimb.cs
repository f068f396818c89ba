using System.Text.Json.Serialization;

namespace Practice;

/// <summary>How far a role has come in the tower, and with what.</summary>
public sealed class SpireClimb
{
    /// <summary>What lies behind the doors of this climb.</summary>
    public int Seed { get; set; }

    /// <summary>The floor that comes next.</summary>
    public int Floor { get; set; } = 1;

    /// <summary>The last floor is passed, too.</summary>
    public bool IsDone { get; set; }

    /// <summary>The highest floor ever passed.</summary>
    public int Best { get; set; }

    /// <summary>What is left of the role's health, of 1. Wounds stay until the next climb.</summary>
    public double Health { get; set; } = 1;

    /// <summary>The limit that the player's client shows.</summary>
    [JsonIgnore]
    public long ShownHealth { get; set; }

    /// <summary>That its fights have taken.</summary>
    public int Seconds { get; set; }

    // Of the floor that comes next, by the places of doors and slots.

    public HashSet<int> Seen { get; set; } = [];
    public HashSet<int> Slots { get; set; } = [];

    /// <summary>Looks behind doors that were paid for.</summary>
    public int FurtherLooks { get; set; }

    /// <summary>Things that have helped already in this climb.</summary>
    public HashSet<int> UsedUp { get; set; } = [];

    /// <summary>What the last floor has given back and the player hasn't seen yet: a share of the health, and things.</summary>
    public double Healed { get; set; }
    public List<int> Refreshed { get; set; } = [];

    public void Ascend(int floor)
    {
        Floor = floor;
        FurtherLooks = 0;
        Seen = [];
        Slots = [];
    }

    public void BeginAnew(int seed)
    {
        (Seed, Health, Seconds, IsDone, Healed) = (seed, 1, 0, false, 0);
        UsedUp = [];
        Refreshed = [];
        Ascend(1);
    }
}

/// <summary>Who has passed the floors of the bosses first and fastest, in the whole world.</summary>
public sealed class SpireRecords
{
    public Dictionary<int, long> First { get; set; } = [];
    public Dictionary<int, SpireRecord> Fastest { get; set; } = [];
}

public readonly record struct SpireRecord(long Role, int Seconds);
