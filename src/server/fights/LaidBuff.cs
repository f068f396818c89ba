namespace Practice;

/// <summary>A buff on somebody.</summary>
internal sealed class LaidBuff(Buff row, Fighter caster, int skill)
{
    public Buff Row => row;

    /// <summary>Who has laid it on.</summary>
    public Fighter Caster => caster;

    /// <summary>By which it came.</summary>
    public int Skill => skill;

    /// <summary>Its skill is the carrier's as long as it lasts.</summary>
    public bool IsLending { get; set; }

    public DateTime Ends { get; set; }

    public DateTime StrikesAgain { get; set; }
}
