using GameData;

namespace Game;

/// <summary>An effect as it strikes.</summary>
/// <param name="Caster">Null when it has gone meanwhile.</param>
/// <param name="IsAddEffect">It strikes for the first time.</param>
/// <param name="IsCommunicateMix">The server made the entities and hears of the outcome.</param>
public sealed record LocalBattleEffect(
    Effect Row, EntityParent? Caster, List<long> TargetIDs, XPoint? BasePoint, int SkillID, bool IsAddEffect, bool IsCommunicateMix)
{
    public EffectKind Kind => (EffectKind)Row.type1;
}
