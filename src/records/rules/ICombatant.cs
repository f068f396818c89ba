#nullable enable

namespace Rules;

/// <summary>Somebody in a fight, as the rules see him.</summary>
public interface ICombatant
{
    long ID { get; }

    /// <summary>Of a pet or of what was summoned.</summary>
    long OwnerID { get; }

    /// <summary>The row of its kind.</summary>
    int TypeID { get; }

    int Camp { get; }

    long Hp { get; }

    long RealHpLmt { get; }

    /// <summary>Who hurt it last.</summary>
    long DamageSourceID { get; }

    bool IsEntityPetType { get; }

    /// <summary>A player's own role.</summary>
    bool IsEntitySelfType { get; }

    /// <summary>An elite or a boss.</summary>
    bool IsLogicBoss { get; }

    /// <summary>Carries buffs for those who strike it.</summary>
    bool IsBuffEntity { get; }

    /// <summary>What it does now; null where nobody knows.</summary>
    string? CurActionStatus { get; }

    bool HasBuff(int id);
}

public static class Combatants
{
    /// <summary>How somebody stands to it, wherever they are.</summary>
    /// <param name="targetType">as rows name it</param>
    public static bool IsTargetType(this ICombatant one, ICombatant other, int targetType) => (SkillTargetType)targetType switch
    {
        SkillTargetType.Enemy => Camps.AreFoes(one.Camp, other.Camp),
        SkillTargetType.Ally => other.Camp == one.Camp && other != one,
        SkillTargetType.Itself => other == one,
        SkillTargetType.AllyOrItself => other.Camp == one.Camp,
        SkillTargetType.Owner => other.ID == one.OwnerID,
        SkillTargetType.Anyone => true,
        SkillTargetType.OwnPet => other.IsEntityPetType && other.OwnerID == one.ID,
        SkillTargetType.DamageSource => other.ID == one.DamageSourceID,
        SkillTargetType.Self => other.IsEntitySelfType,
        SkillTargetType.StrongMonster => other.IsLogicBoss,
        SkillTargetType.BuffCarrier => other.IsBuffEntity,
        _ => false,
    };
}
