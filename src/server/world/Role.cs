using System.Text.Json.Serialization;

namespace Practice;

/// <summary>A map, and one of the many that lie there at a time: fights and guilds have one each, 0 is everybody's.</summary>
public readonly record struct Place(int Map, long Field);

/// <summary>One character. Features keep what they add to it with `Own`.</summary>
public sealed class Role : Owner
{
    public const int EnergyLimit = 120;

    public long Id { get; set; }

    /// <summary>Empty for the practice people, whom nobody plays.</summary>
    public string Account { get; set; } = "";
    public string Name { get; set; } = "";
    public int Career { get; set; }
    public int Level { get; set; } = 1;
    public long Exp { get; set; }
    public int VipLevel { get; set; }
    public Dictionary<Currency, long> Purse { get; set; } = [];

    public int Map { get; set; }

    /// <summary>Ends with the server: the private places do too.</summary>
    [JsonIgnore]
    public long Field { get; set; }

    /// <summary>Where it was before the fight that it is in.</summary>
    [JsonIgnore]
    public long FieldBefore { get; set; }

    /// <summary>In a fight of its own, or on the way to one. Such fields are below 0.</summary>
    [JsonIgnore]
    public bool IsAway => Field < 0;

    /// <summary>Centimetres on the ground plane.</summary>
    public float X { get; set; }
    public float Y { get; set; }

    /// <summary>Times are seconds since 1970.</summary>
    public int Created { get; set; }
    public int Logins { get; set; }
    public int LastLogin { get; set; }
    public int LastLogout { get; set; }
    public int FrozenUntil { get; set; }

    /// <summary>The last day that this role has seen begin.</summary>
    public int Day { get; set; }

    [JsonIgnore]
    public Place Place => new(Map, Field);

    [JsonIgnore]
    public bool IsPlayed => Account != "";

    public long Has(Currency currency) => Purse.GetValueOrDefault(currency);

    public override string ToString() => Name;
}
