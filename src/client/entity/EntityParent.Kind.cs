namespace Game;

/// <summary>What targets are chosen by.</summary>
public abstract partial class EntityParent
{
    public enum MonsterRankType
    {
        Rookie = 1,
        Elite = 2,
        Boss = 3,
    }

    public MonsterRankType MonsterRank { get; set; } = MonsterRankType.Rookie;

    public bool IsLogicBoss => MonsterRank != MonsterRankType.Rookie;

    public bool IsDisplayBoss => MonsterRank == MonsterRankType.Boss;

    /// <summary>The player is told when a blow breaks one of its skills.</summary>
    public bool IsWorthBreaking => IsEntityPlayerType || (IsEntityMonsterType && IsLogicBoss);

    /// <summary>Carries buffs for those who strike it.</summary>
    public bool IsBuffEntity { get; set; }

    /// <summary>An ally whose blood is always shown.</summary>
    public bool IsNPC { get; set; }
}
