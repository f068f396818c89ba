using GameData;
using Package;
using Records;

namespace Game;

/// <summary>What happens in fights that the client runs. Skills bring attributes of their own for the moment of a blow.</summary>
public static class BattleCalculator
{
    /// <summary>Without this row a critical hit is a common one, and a parry takes off what the target's attributes say.</summary>
    private const int NoCritDamage = 1000;

    private static readonly BattleCalculatorRandom serverRandom = new((ulong)DateTime.Now.Ticks);
    private static readonly Dictionary<string, List<Record>> packets = [];

    /// <summary>The reports of this fight by what their blows have thrown: 3_4_5.</summary>
    public static IReadOnlyDictionary<string, List<Record>> Packets => packets;

    /// <summary>From here on client and server throw the same numbers.</summary>
    public static void SetData(long randomNum, int count)
    {
        serverRandom.ResetSeed((ulong)randomNum, count);
        packets.Clear();
    }

    /// <summary>Keeps it for developers, while the fight log is on: a long fight has too many to keep them always.</summary>
    public static void RecordPacket(Record report, BattleVertifyInfo info)
    {
        if (!ClientApp.isShowFightLog || info.randIndex.Count <= 2)
        {
            return;
        }
        var key = string.Join('_', info.randIndex);
        if (!packets.TryGetValue(key, out var reports))
        {
            packets.Add(key, reports = []);
        }
        reports.Add(report);
    }

    public static DamageResult CalculateDamage(
        BattleBaseAttrs caster, BattleBaseAttrs target, bool isCasterPlayer, bool isTargetPlayer, XDict<AttrType, long>? casterTempAttrs)
    {
        var power = new SkillPower
        {
            Scale = caster.TryAddValue(AttrType.SkillNmlDmgScale, casterTempAttrs),
            Added = caster.TryAddValue(AttrType.SkillNmlDmgAddAmend, casterTempAttrs),
            IgnoringDefence = caster.TryAddValue(AttrType.SkillIgnoreDefenceHurt, casterTempAttrs),
            HolyOfCurrentHp = caster.TryAddValue(AttrType.SkillHolyDmgScaleBOCurHp, casterTempAttrs),
            HolyOfHpLimit = caster.TryAddValue(AttrType.SkillHolyDmgScaleBOMaxHp, casterTempAttrs),
        };
        var constants = new BattleConstants(
            GetConstant(BattleConstants.CritDamageKey, NoCritDamage), GetConstant(BattleConstants.ParryReductionKey, 0));
        var result = BattleFormulas.Strike(
            new Fighter(caster, isCasterPlayer), new Fighter(target, isTargetPlayer), power, constants, Roll(), serverRandom);
        if (ClientApp.isShowFightLog)
        {
            FightLog.Write(caster, target, power, result);
        }
        return result;
    }

    public static long CalculateTreatment(BattleBaseAttrs caster, BattleBaseAttrs target, bool isTargetPlayer, XDict<AttrType, long>? casterTempAttrs) =>
        BattleFormulas.Heal(
            new Fighter(caster, false),
            new Fighter(target, isTargetPlayer),
            caster.TryAddValue(AttrType.SkillTreatScaleBOAtk, casterTempAttrs),
            caster.TryAddValue(AttrType.SkillTreatScaleBOHpLmt, casterTempAttrs));

    /// <summary>What the target restores by itself.</summary>
    public static long CalculateTreat2ment(BattleBaseAttrs target, XDict<AttrType, long>? targetTempAttrs) =>
        target.TryAddValue(AttrType.HpRestore, targetTempAttrs);

    /// <summary>What it takes from the target's VP.</summary>
    public static int CalculateWeak(BattleBaseAttrs caster, XDict<AttrType, long>? casterTempAttrs) =>
        BattleFormulas.Weaken(new Fighter(caster, false), caster.TryAddValue(AttrType.VpAtk, casterTempAttrs));

    public static int CalculateEffectCasterActPoint(BattleBaseAttrs caster, double effectCasterActPoint) =>
        BattleFormulas.GainActPoint(new Fighter(caster, false), effectCasterActPoint);

    /// <summary>Whether a buff takes hold.</summary>
    /// <param name="baseAddProb">per mille</param>
    public static bool CalculateAddBuff(BattleBaseAttrs caster, double baseAddProb, int elementType) =>
        BattleFormulas.DoesBuffTake(caster.GetBuffCtrlAttrs(elementType), baseAddProb, Roll());

    /// <summary>Milliseconds.</summary>
    public static double CalculateBuffTime(BuffCtrlAttrs casterAttrs, BuffCtrlAttrs targetAttrs, double baseTimeProb) =>
        BattleFormulas.BuffTime(casterAttrs, targetAttrs, baseTimeProb);

    private static int Roll() => Random.Shared.Next(1000);

    private static int GetConstant(string key, int neutral)
    {
        if (GameTables.Instance.Row<BattleConstParams>(key) is { } row)
        {
            return row.value;
        }
        Log.Error("BattleConstParams has no " + key);
        return neutral;
    }
}
