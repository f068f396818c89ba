namespace Practice;

public sealed class OwnedFashion
{
    /// <summary>A row of the fashions.</summary>
    public string Id { get; set; } = "";

    /// <summary>Its end, in seconds since 1970; 0 for good.</summary>
    public int Until { get; set; }

    /// <summary>It stays with its owner, who can have it again.</summary>
    public bool IsOver { get; set; }

    /// <summary>Its end took it off.</summary>
    public bool WasWorn { get; set; }
}

public sealed class OwnedFashions
{
    public List<OwnedFashion> All { get; set; } = [];

    /// <summary>By their kinds.</summary>
    public SortedDictionary<int, string> Worn { get; set; } = [];

    public OwnedFashion? Find(string id) => All.Find(fashion => fashion.Id == id);
}
