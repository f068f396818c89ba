using GameData;

namespace Game;

/// <summary>An effect as it strikes.</summary>
/// <param name="Caster">Null when it has gone meanwhile.</param>
/// <param name="IsAddEffect">It strikes for the first time.</param>
/// <param name="IsCommunicateMix">The server made the entities and hears of the outcome.</param>
public sealed record LocalBattleEffect(
    Effect Row, EntityParent? Caster, List<long> TargetIDs, XPoint? BasePoint, int SkillID, bool IsAddEffect, bool IsCommunicateMix)
{
    public LocalBattleEffectKind Kind => (LocalBattleEffectKind)Row.type1;
}

/// <summary>As the rows number them. What isn't here brings action points and buffs only.</summary>
public enum LocalBattleEffectKind
{
    None = 0,
    Damage = 1,
    Treat = 2,
    SummonMonster = 3,
    Relive = 4,
    Fuse = 7,
    SummonPet = 8,
    Blink = 10,
    Hit = 11,
}
