using Package;

namespace Game;

/// <summary>One buff on one entity. Times are in milliseconds.</summary>
internal sealed class BuffState
{
    public required long CasterID { get; init; }

    /// <summary>It was there from the start of the fight and stays to its end.</summary>
    public bool IsGlobalBuff { get; init; }

    /// <summary>The server hears of what it does.</summary>
    public required bool IsCommunicateMix { get; init; }

    /// <summary>The skill that laid it on, as the caster had it then; 0 for none.</summary>
    public int FromSkillID { get; init; }

    public int FromSkillLevel { get; init; }

    public XDict<AttrType, BattleSkillAttrAdd>? FromSkillAttrChange { get; init; }

    /// <summary>The caster still has what the buff gives it.</summary>
    public bool IsCasterChanged { get; set; } = true;

    public int IntervalLeftTime { get; set; }

    public double RemoveLeftTime { get; set; }
}
