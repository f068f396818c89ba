using Package;

namespace Practice;

/// <summary>The crown, the magic treasure and the halo of a role.</summary>
public sealed class WornOrnaments
{
    public const int Kinds = 3;

    /// <summary>A row for each kind; 0 for none.</summary>
    public List<int> Ids { get; } = [];

    /// <summary>They grow as one.</summary>
    public int Level { get; set; } = 1;

    internal IEnumerable<magicInformation> Records => Ids
        .Select((id, kind) => new magicInformation { magicId = id, magicType = kind + 1, magicLv = Level, magicActivation = id != 0 })
        .Where(record => record.magicActivation);
}

public sealed class Ornaments : IFeature
{
    /// <summary>The level follows the id.</summary>
    private const int LevelsOfId = 10000;

    /// <summary>They stand behind the equipment.</summary>
    public void Register(Answers on) => on.Looks += (role, look) =>
    {
        var worn = role.Own<WornOrnaments>();
        look.equipIds.AddRange(worn.Ids.Select(id => id == 0 ? 0 : id * LevelsOfId + worn.Level));
    };
}
