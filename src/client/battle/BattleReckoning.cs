namespace Game;

/// <summary>How the client has come to a blow or a cure that it reports.</summary>
public readonly ref struct BattleReckoning
{
    /// <summary>The places of its throws in the sequence of the dice: parry, crit and damage.</summary>
    public ReadOnlySpan<long> Throws { get; init; }

    /// <summary>What both have when it is done.</summary>
    public long CasterHp { get; init; }

    public long TargetHp { get; init; }

    /// <summary>The damage, or the healing.</summary>
    public long HpChange { get; init; }

    /// <summary>The numbers behind it, which only people read.</summary>
    public ReadOnlySpan<long> Trace { get; init; }
}
