namespace Practice;

public sealed class OwnedTitle
{
    /// <summary>A row of the titles.</summary>
    public int Id { get; set; }

    /// <summary>Its end, in seconds since 1970; 0 for good.</summary>
    public int Until { get; set; }

    /// <summary>The player has seen it in the list.</summary>
    public bool IsSeen { get; set; }
}

public sealed class OwnedTitles
{
    /// <summary>0 for none.</summary>
    public int Worn { get; set; }
    public List<OwnedTitle> All { get; set; } = [];

    /// <summary>What the role has done so far, by the kind of condition.</summary>
    public Dictionary<int, long> Done { get; set; } = [];

    public OwnedTitle? Find(int id) => All.Find(title => title.Id == id);
}
