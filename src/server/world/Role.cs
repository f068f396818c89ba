namespace Practice;

/// <summary>One character. Features keep what they add to it with `Own`.</summary>
public sealed class Role : Owner
{
    public const int EnergyLimit = 120;

    public long Id { get; set; }
    public string Account { get; set; } = "";
    public string Name { get; set; } = "";
    public int Career { get; set; }
    public int Level { get; set; } = 1;
    public long Exp { get; set; }
    public int VipLevel { get; set; }
    public Dictionary<Currency, long> Purse { get; set; } = [];

    public int Map { get; set; }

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

    public long Has(Currency currency) => Purse.GetValueOrDefault(currency);

    public override string ToString() => Name;
}
