namespace Practice;

public sealed class OwnedWing
{
    /// <summary>A row of the wings.</summary>
    public int Id { get; set; }
    public int Level { get; set; } = 1;

    /// <summary>Its end, in seconds since 1970; 0 for good.</summary>
    public int Until { get; set; }
}

public sealed class OwnedWings
{
    /// <summary>The wing that grows.</summary>
    public const int Grown = 1;

    public List<OwnedWing> All { get; set; } = [];

    /// <summary>The player knows what the wing that grows will look like.</summary>
    public bool HasSeenLooks { get; set; }

    /// <summary>What washing has brought, by attribute.</summary>
    public Dictionary<int, int> Washed { get; set; } = [];

    public OwnedWing? Find(int id) => All.Find(wing => wing.Id == id);
}

public sealed class WornWing
{
    /// <summary>A row of the wings; 0 for none.</summary>
    public int Wing { get; set; }

    /// <summary>Of the wing that grows, with practice people; players have it with the wing.</summary>
    public int Level { get; set; } = 1;
    public bool IsHidden { get; set; }
}
