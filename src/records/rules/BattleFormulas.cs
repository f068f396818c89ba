using GameData;

namespace Rules;

/// <summary>
/// What blows, cures and buffs come to. Ratios and amends are per mille. Client and server check each other's results,
/// so the order of the steps and their rounding count.
/// </summary>
public static class BattleFormulas
{
    /// <summary>The factor as it has always been reckoned with: four digits in single precision.</summary>
    private const double TenThousandth = 0.0001f;

    /// <summary>Throws three times when the blow hits, and not at all when it misses.</summary>
    /// <param name="hitRoll">0 to 999, from dice of one's own</param>
    public static DamageResult Strike(in Fighter caster, in Fighter target, in SkillPower skill, in BattleConstants constants, int hitRoll, BattleCalculatorRandom dice)
    {
        if (hitRoll >= Math.Clamp(caster[AttrType.HitRatio] - target[AttrType.DodgeRatio], 500, 1000))
        {
            return new DamageResult { HitRoll = hitRoll, IsMiss = true };
        }
        var parryThrow = dice.Index;
        var parryRoll = dice.Next(0, 1000);
        var isParry = parryRoll < Math.Clamp(target[AttrType.ParryRatio] - caster[AttrType.DeparryRatio], 0, 400);
        var critThrow = dice.Index;
        var critRoll = dice.Next(0, 1000);
        var isCrit = critRoll < Math.Clamp(caster[AttrType.CritRatio] - target[AttrType.DecritRatio], 0, 400);

        var attack = Attack(caster, target.IsPlayer);
        var plain = PlainDamage(attack, target.Amended(AttrType.Defence, AttrType.DefMulAmend), caster[AttrType.Lv] - target[AttrType.Lv]);
        var holy = skill.HolyOfCurrentHp * 0.001 * target[AttrType.Hp] + skill.HolyOfHpLimit * 0.001 * target[AttrType.RealHpLmt];
        var multiplied = (plain * skill.Scale * 0.001 + skill.Added) * Product(
            isCrit ? (constants.CritDamage + caster[AttrType.CritHurtAddRatio]) * 0.001 : 1,
            isParry ? Math.Max(200, 1000 - constants.ParryReduction - target[AttrType.ParryHurtDeRatio]) * 0.001 : 1,
            KindFactor(caster, target),
            Math.Max(0, (caster[AttrType.HurtAddRatio] - target[AttrType.HurtDeRatio] + 1000) * 0.001));
        var sum = attack * skill.IgnoringDefence * 0.001 + (holy + multiplied) + (isCrit ? caster[AttrType.CritAddValue] : 0);
        var damageThrow = dice.Index;
        var damage = Math.Max(1, sum * dice.Next(9500, 10500) * TenThousandth);
        return new DamageResult
        {
            HitRoll = hitRoll,
            ParryRoll = parryRoll,
            CritRoll = critRoll,
            Throws = (parryThrow, critThrow, damageThrow),
            IsParry = isParry,
            IsCrit = isCrit,
            PlainDamage = plain,
            HolyDamage = holy,
            ExactDamage = damage,
            ExactLifesteal = caster[AttrType.SuckBloodScale] * 0.001 * (long)damage,
        };
    }

    /// <param name="ofAttack">per mille of the healer's attack</param>
    /// <param name="ofHpLimit">per mille of the target's limit</param>
    public static long Heal(in Fighter caster, in Fighter target, long ofAttack, long ofHpLimit)
    {
        var increase = 1 + target[AttrType.HealIncreasePercent] * 0.001;
        return (long)(Attack(caster, target.IsPlayer) * ofAttack * 0.001 * increase + target[AttrType.RealHpLmt] * ofHpLimit * 0.001 * increase);
    }

    /// <summary>What it takes from the target's VP.</summary>
    public static int Weaken(in Fighter caster, long vpAtk) => (int)(vpAtk * (1 + caster[AttrType.VpAtkMulAmend] * 0.001));

    /// <summary>The action points that an effect brings its caster.</summary>
    public static int GainActPoint(in Fighter caster, double actPoint) => (int)((1 + caster[AttrType.ActPointRecoverSpeedAmend] * 0.001) * actPoint);

    /// <param name="roll">0 to 999</param>
    public static bool DoesBuffTake(BuffCtrlAttrs caster, double baseChance, int roll) =>
        Math.Clamp(caster.AddProbAddAmend + baseChance, 0, 1000) > roll;

    /// <summary>Milliseconds.</summary>
    public static double BuffTime(BuffCtrlAttrs caster, BuffCtrlAttrs target, double baseTime) =>
        Math.Max(0, caster.DurTimeAddAmend + baseTime + target.DurTimeAddAmend);

    private static double Attack(in Fighter caster, bool againstPlayer) =>
        caster.Amended(AttrType.Atk, AttrType.AtkMulAmend)
        + (againstPlayer ? caster.Amended(AttrType.PvpAtk, AttrType.PvpAtkMulAmend) : caster.Amended(AttrType.PveAtk, AttrType.PveAtkMulAmend));

    /// <summary>A fifth of the attack always gets through, and the more of the rest the closer the levels are.</summary>
    private static double PlainDamage(double attack, double defence, long levelsAbove)
    {
        var softened = 0.8 * attack + Math.Max(0, 0.2 * attack - defence) / Math.Max(1, levelsAbove);
        return Math.Max(0.2 * attack, Math.Min(attack - defence, softened));
    }

    private static double KindFactor(in Fighter caster, in Fighter target)
    {
        var difference = caster.IsPlayer && target.IsPlayer
            ? caster[AttrType.PvpHurtAddRatio] - target[AttrType.PvpHurtDeRatio]
            : caster[AttrType.PveHurtAddRatio] - target[AttrType.PveHurtDeRatio];
        return Math.Max(0, (difference + 1000) * 0.001);
    }

    /// <summary>Cut to five decimals after every step.</summary>
    private static double Product(double product, params ReadOnlySpan<double> factors)
    {
        foreach (var factor in factors)
        {
            product = Math.Floor(product * factor * 100000) * 0.00001;
        }
        return product;
    }
}

/// <summary>Whose numbers count, and whether a player is behind them.</summary>
public readonly record struct Fighter(IAttrValues Attrs, bool IsPlayer)
{
    public long this[AttrType type] => Attrs.GetValue(type);

    internal double Amended(AttrType type, AttrType amend) => this[type] * (1 + this[amend] * 0.001);
}

/// <summary>What a skill does with its caster's attack; all but <see cref="Added"/> is per mille.</summary>
public readonly record struct SkillPower
{
    public long Scale { get; init; }

    public long Added { get; init; }

    public long IgnoringDefence { get; init; }

    public long HolyOfCurrentHp { get; init; }

    public long HolyOfHpLimit { get; init; }
}

/// <summary>Per mille: what a critical hit does, and what a parry takes off.</summary>
public readonly record struct BattleConstants(long CritDamage, long ParryReduction)
{
    /// <summary>The names of the rows of <see cref="BattleConstParams"/>.</summary>
    public const string CritDamageKey = "base_crt_dmg_addi";
    public const string ParryReductionKey = "base_parry_sub_dmg";
}

/// <summary>What a blow did, and how it came to that.</summary>
public readonly record struct DamageResult
{
    public bool IsMiss { get; init; }

    public bool IsParry { get; init; }

    public bool IsCrit { get; init; }

    public int HitRoll { get; init; }

    public int ParryRoll { get; init; }

    public int CritRoll { get; init; }

    /// <summary>Their places in the sequence of the dice.</summary>
    public (int Parry, int Crit, int Damage) Throws { get; init; }

    public double PlainDamage { get; init; }

    public double HolyDamage { get; init; }

    public double ExactDamage { get; init; }

    public double ExactLifesteal { get; init; }

    public long Damage => (long)ExactDamage;

    public long Lifesteal => (long)ExactLifesteal;
}
