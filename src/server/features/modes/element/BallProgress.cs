using IncidentType = Package.RandomIncidentType.IncidentType;

namespace Practice;

/// <summary>How far a role has explored its ball.</summary>
public sealed class BallProgress
{
    /// <summary>The block on which it stands; "" before the first look.</summary>
    public string At { get; set; } = "";

    public int Energy { get; set; }

    /// <summary>When the next point of energy began to come back, in seconds since 1970.</summary>
    public int RestsSince { get; set; }

    /// <summary>Those that were seen.</summary>
    public Dictionary<string, BallBlock> Blocks { get; set; } = [];

    /// <summary>In per cent, by attribute.</summary>
    public Dictionary<int, int> RoleBonuses { get; set; } = [];

    public Dictionary<int, int> PetBonuses { get; set; } = [];

    public List<BallLine> Log { get; set; } = [];
}

public sealed class BallBlock
{
    public IncidentType Kind { get; set; }

    /// <summary>Of the table of its kind.</summary>
    public int Row { get; set; }

    /// <summary>The role has been there.</summary>
    public bool IsDone { get; set; }

    /// <summary>Who works in the mine; 0 for nobody.</summary>
    public long Pet { get; set; }

    public int WorksSince { get; set; }
}

/// <summary>Something that has happened on the way.</summary>
public sealed class BallLine
{
    public string Block { get; set; } = "";

    public IncidentType Kind { get; set; }
}
