/*
 * Pins the battle formulas to exact numbers. Strike wraps two sets of attributes as fighters, with
 * the caster always a player, and passes the dice on to BattleFormulas. The dice keep their state
 * between throws, so a blow's result depends on the seed and on how many throws were made before
 * it.
 */
using GameData;
using Rules;
using static GameData.AttrType;

namespace Records.Tests;

public class BattleFormulasTests
{
    /// <summary>
    /// Amendments count in thousandths: AtkMulAmend 100 means × 1.1. The Pve and Pvp values differ,
    /// so that taking the wrong kind changes the result.
    /// </summary>
    private static readonly Numbers Role = new()
    {
        [Lv] = 5,
        [Atk] = 180,
        [AtkMulAmend] = 100,
        [PveAtk] = 20,
        [PveAtkMulAmend] = 500,
        [PvpAtk] = 40,
        [HitRatio] = 1000,
        [CritRatio] = 400,
        [CritHurtAddRatio] = 250,
        [CritAddValue] = 7,
        [SuckBloodScale] = 100,
        [PveHurtAddRatio] = 130,
        [PvpHurtAddRatio] = 77,
        [HurtAddRatio] = 55,
    };

    private static readonly Numbers Enemy = new()
    {
        [Lv] = 3,
        [Defence] = 36,
        [DefMulAmend] = 100,
        [Hp] = 300,
        [RealHpLmt] = 432,
        [ParryRatio] = 400,
        [ParryHurtDeRatio] = 100,
        [PveHurtDeRatio] = 40,
        [PvpHurtDeRatio] = 90,
        [HurtDeRatio] = 33,
    };

    private static readonly SkillPower Plain = new() { Scale = 1000 };
    private static readonly SkillPower Mixed = new() { Scale = 2500, Added = 30, IgnoringDefence = 100, HolyOfCurrentHp = 50, HolyOfHpLimit = 20 };

    /// <summary>
    /// The seeds are picked so that the rows cover neither parry nor critical hit, each alone, and
    /// both. Lifesteal is a tenth of the damage, from SuckBloodScale 100, rounded down: 196 gives
    /// 19.
    /// </summary>
    public static TheoryData<ulong, bool, SkillPower, (bool, bool, long, long)> Blows => new()
    {
        { 21340002, false, Plain, (false, false, 196, 19) },
        { 1, true, Mixed, (true, false, 250, 25) },
        { 1560, true, Mixed, (false, true, 963, 96) },
        { 2, true, Mixed, (true, true, 416, 41) },
    };

    [Theory]
    [MemberData(nameof(Blows))]
    public void ABlowComesToWhatTheServerReckons(ulong seed, bool isTargetPlayer, SkillPower power, (bool IsParry, bool IsCrit, long Damage, long Lifesteal) expected)
    {
        var result = Strike(Role, Enemy, power, new BattleCalculatorRandom(seed), isTargetPlayer: isTargetPlayer);
        Assert.Equal(expected, (result.IsParry, result.IsCrit, result.Damage, result.Lifesteal));
    }

    [Fact]
    public void HalfOfTheBlowsHitWhateverTheDodge()
    {
        var dice = new BattleCalculatorRandom(7);
        var nimble = new Numbers { [DodgeRatio] = 5000 };

        // The dodge of 5000 far exceeds the hit ratio of 1000, yet a roll of 499 still hits; 500
        // is the first that misses.
        Assert.True(Strike(Role, nimble, Plain, dice, hitRoll: 500).IsMiss);
        Assert.False(Strike(Role, nimble, Plain, dice, hitRoll: 499).IsMiss);

        // The miss has thrown no dice.
        var first = new BattleCalculatorRandom(7);
        // These three throws match those of the one blow that hit. Had the miss thrown too, the
        // fourth throw here would no longer equal the next one of the used dice.
        first.Next(0, 1000);
        first.Next(0, 1000);
        first.Next(0, 1000);
        Assert.Equal(first.Next(0, 1000), dice.Next(0, 1000));
    }

    /// <summary>
    /// The target's reduction of 9000 thousandths outweighs the caster's additions, so only the
    /// lower limit leaves any damage.
    /// </summary>
    [Fact]
    public void AHitTakesAtLeastOne() =>
        Assert.Equal(1, Strike(Role, new Numbers { [HurtDeRatio] = 9000 }, Plain, new BattleCalculatorRandom(3)).Damage);

    [Fact]
    public void TheDiceStartAgainAfterTheirLastThrow()
    {
        // The second argument is the number of throws before the sequence repeats: with 3, the
        // fourth throw is 332 again, like the first.
        var dice = new BattleCalculatorRandom(20240101, 3);
        Assert.Equal([332, 431, 512, 332], Enumerable.Range(0, 4).Select(_ => dice.Next(0, 1000)));

        dice.ResetSeed(unchecked((ulong)-5));
        Assert.Equal([10146, 9516, 10335], Enumerable.Range(0, 3).Select(_ => dice.Next(9500, 10500)));
    }

    [Fact]
    public void HealingComesFromTheHealersAttackAndTheTargetsLimit()
    {
        // The target isn't a player, so PveAtk counts and PvpAtk doesn't. The sum below is 125.4 +
        // 220 = 345.4, and the fraction is dropped.
        var wounded = new Numbers { [RealHpLmt] = 2000, [HealIncreasePercent] = 100 };
        // (180 × 1.1 + 20 × 1.5) × 0.5 × 1.1 + 2000 × 0.1 × 1.1
        Assert.Equal(345, BattleFormulas.Heal(new Fighter(Role, true), new Fighter(wounded, false), 500, 100));
    }

    /// <summary>
    /// A buff takes when the roll is below chance plus amendment: 900 - 100 = 800 lets 799 through
    /// but not 800. A sum of 0 refuses even a roll of 0, and 1200 lets 999 through.
    /// </summary>
    [Theory]
    [InlineData(-100, 900, 799, true)]
    [InlineData(-100, 900, 800, false)]
    [InlineData(300, 900, 999, true)]
    [InlineData(-100, 100, 0, false)]
    public void ABuffTakesByItsChance(int amend, double chance, int roll, bool takes) =>
        Assert.Equal(takes, BattleFormulas.DoesBuffTake(new BuffCtrlAttrs(1) { AddProbAddAmend = amend }, chance, roll));

    /// <summary>
    /// The default roll of 0 lets a blow hit, so only tests about missing need to give one.
    /// </summary>
    private static DamageResult Strike(
        Numbers caster, Numbers target, SkillPower power, BattleCalculatorRandom dice, int hitRoll = 0, bool isTargetPlayer = false) =>
        BattleFormulas.Strike(new Fighter(caster, true), new Fighter(target, isTargetPlayer), power, new BattleConstants(1500, 500), hitRoll, dice);

    private sealed class Numbers : Dictionary<AttrType, long>, IAttrValues
    {
        /// <summary>
        /// An attribute that a test doesn't set counts as 0 instead of throwing.
        /// </summary>
        public long GetValue(AttrType type) => this.GetValueOrDefault(type);
    }
}
