namespace Practice;

public sealed class OwnedOrnament
{
    /// <summary>A row of the ornaments.</summary>
    public int Id { get; set; }

    public int Level { get; set; } = 1;

    /// <summary>What washing has brought, by attribute.</summary>
    public Dictionary<int, int> Washed { get; set; } = [];

    /// <summary>What the last ordinary wash would make of it.</summary>
    public Dictionary<int, int> Waiting { get; set; } = [];

    /// <summary>Items in its slots; 0 for none.</summary>
    public int[] Stones { get; set; } = new int[4];
}

public sealed class OwnedOrnaments
{
    public List<OwnedOrnament> All { get; set; } = [];

    public OwnedOrnament? Find(int id) => All.Find(magic => magic.Id == id);
}

/// <summary>The crown, the magic treasure and the halo that a role wears.</summary>
public sealed class WornOrnaments
{
    public const int Kinds = 3;

    /// <summary>A row for each kind; 0 for none.</summary>
    public List<int> Ids { get; } = [];

    /// <summary>Of all that practice people wear; players have it with each.</summary>
    public int Level { get; set; } = 1;

    internal int LevelOf(Role role, int id) => role.Own<OwnedOrnaments>().Find(id)?.Level ?? Level;

    internal IEnumerable<magicInformation> RecordsOf(Role role) => Ids
        .Select((id, kind) => new magicInformation { magicId = id, magicType = kind + 1, magicLv = LevelOf(role, id), magicActivation = id != 0 })
        .Where(record => record.magicActivation);
}
