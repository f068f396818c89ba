using GameData;
using Package;

namespace Game;

/// <summary>What blows and cures do to hit points, whether the effect of a skill brings them or a buff.</summary>
internal static class LocalBattleBlowHandler
{
    /// <summary>Tells the server of a blow, with the buffs that caster and target carried.</summary>
    public delegate void Report(List<ClientDrvBuffInfo> casterBuffs, List<ClientDrvBuffInfo> targetBuffs, BattleReckoning reckoning);

    /// <summary>
    /// Whoever waits for a crit, a miss or a parry may strike back at once. Therefore the blow itself is told before:
    /// the server throws the same dice in the same order, and the later blow finds the hit points that this one left.
    /// </summary>
    /// <param name="skillID">that the blow belongs to</param>
    /// <param name="react">what is seen of a blow that the target has survived</param>
    public static void Strike(
        EntityParent caster,
        EntityParent target,
        int skillID,
        XDict<AttrType, long> casterTempAttrs,
        bool isCommunicateMix,
        Report report,
        Action<DamageResult>? react = null)
    {
        var isCasterPlayer = caster.IsEntityPlayerType || caster.IsEntityPetType;
        var result = BattleCalculator.CalculateDamage(
            caster.BattleBaseAttrs!, target.BattleBaseAttrs!, isCasterPlayer, target.IsEntityPlayerType, casterTempAttrs);
        var stolen = LocalAgent.GetEntityIsCurable(caster, isCommunicateMix) ? result.Lifesteal : 0;
        if (isCommunicateMix && !result.IsMiss)
        {
            Tell(caster, target, casterTempAttrs, result, stolen, report);
        }
        if (stolen > 0)
        {
            Heal(caster, caster, skillID, BattleAction_Treat.TreatSrcType.SuckBlood, stolen, isCommunicateMix);
        }
        LocalBattleCalculatorCollector.CollectCalculator(caster, target, skillID, result.Damage, BattleDmgTreatRcd.ENUM.Dmg);
        var hp = LocalAgent.GetSpiritCurHp(target, isCommunicateMix) - result.Damage;
        var isDead = hp < 1 && !result.IsMiss;
        if (isDead)
        {
            hp = 0;
            LocalBattleHitHandler.AppDead(target.ID);
            GlobalBattleNetwork.Instance.SendClientDrvBattleDeathNty(target.ID);
        }
        LocalAgent.SetSpiritCurHp(target, hp, isCommunicateMix);
        LocalBattleProtocolSimulator.SendBleed(target, caster, result, hp);
        if (isDead)
        {
            return;
        }
        Announce(caster, target, result);
        if (!result.IsMiss)
        {
            react?.Invoke(result);
            LocalBattleHitHandler.AppWeakCalculate(caster, target, casterTempAttrs);
        }
    }

    public static void Heal(
        EntityParent target, EntityParent source, int skillID, BattleAction_Treat.TreatSrcType kind, long benefit, bool isCommunicateMix)
    {
        LocalBattleCalculatorCollector.CollectCalculator(source, target, skillID, benefit, BattleDmgTreatRcd.ENUM.Treat);
        var hp = GetHealedHp(target, benefit, isCommunicateMix);
        LocalAgent.SetSpiritCurHp(target, hp, isCommunicateMix);
        LocalBattleProtocolSimulator.SendTreat(target, source, kind, benefit, hp);
    }

    /// <summary>The hit points of somebody who is healed by so much.</summary>
    public static long GetHealedHp(EntityParent target, long benefit, bool isCommunicateMix) =>
        Math.Min(LocalAgent.GetSpiritCurHp(target, isCommunicateMix) + benefit, target.RealHpLmt);

    /// <summary>A row of attributes for the moment of a blow. What the skill adds changes only what the row has.</summary>
    public static XDict<AttrType, long> GetTempAttrs(int templateID, XDict<AttrType, BattleSkillAttrAdd>? changes)
    {
        var result = new XDict<AttrType, long>();
        var row = templateID > 0 ? DataReader<Attrs>.Get(templateID) : null;
        foreach (var (type, value) in SkillGrowth.Of(row, type => changes?.TryGetValue(type, out var change) == true ? change : null))
        {
            result.Add(type, value);
        }
        return result;
    }

    private static void Tell(
        EntityParent caster, EntityParent target, XDict<AttrType, long> casterTempAttrs, in DamageResult result, long stolen, Report report) =>
        report(LocalAgent.MakeClientDrvBuffInfo(caster.ID), LocalAgent.MakeClientDrvBuffInfo(target.ID), new BattleReckoning
        {
            Throws = [result.Throws.Parry, result.Throws.Crit, result.Throws.Damage],
            CasterHp = GetHealedHp(caster, stolen, true),
            TargetHp = Math.Max(0, target.Hp - result.Damage),
            HpChange = result.Damage,
            Trace =
            [
                caster.TryAddValue(AttrType.SkillNmlDmgScale, casterTempAttrs),
                caster.TryAddValue(AttrType.SkillNmlDmgAddAmend, casterTempAttrs),
                target.DefMulAmend,
                caster.TryAddValue(AttrType.SkillIgnoreDefenceHurt, casterTempAttrs),
                caster.Hp,
                result.Lifesteal,
            ],
        });

    private static void Announce(EntityParent caster, EntityParent target, DamageResult result)
    {
        if (result.IsMiss)
        {
            CauseMissAnnouncer.Announce(caster, target);
            UnderMissAnnouncer.Announce(target, caster);
        }
        if (result.IsCrit)
        {
            CauseCritAnnouncer.Announce(caster, target);
            UnderCritAnnouncer.Announce(target, caster);
        }
        if (result.IsParry)
        {
            CauseParryAnnouncer.Announce(caster, target);
            UnderParryAnnouncer.Announce(target, caster);
        }
    }
}
