/*
 * Translates between AttrType and the fields of the server's records. The Get overloads form a
 * chain: a record answers for its own kinds and passes the others to the record nested in it,
 * until one has the kind or null comes out. Set writes one kind into a public record or its
 * simpleInfo, and ToPublicBaseInfo fills a new record from a whole set of attributes. Nothing ties
 * these lists together, and their default arms keep the compiler silent, so a new kind of the
 * public record has to be added to Get, Set and ToPublicBaseInfo alike.
 */
using Package;

namespace Game;

/// <summary>Where the server's records have each kind. Null says that the record lacks the part: what is known stays.</summary>
internal static class AttrRecords
{
    /// <summary>
    /// The end of the chain. Null comes back for a missing record as well as for a kind that no
    /// record on the way has, such as RealHpLmt, which the entity works out itself. A stored 0 is
    /// an answer and must stay distinct from null, which is why the result is long? even for fields
    /// of 32 bits. ActSpeed is called AtkSpeed in the record.
    /// </summary>
    public static long? Get(SimpleBaseInfo? info, AttrType type) => info == null ? null : type switch
    {
        AttrType.MoveSpeed => info.MoveSpeed,
        AttrType.ActSpeed => info.AtkSpeed,
        AttrType.Lv => info.Lv,
        AttrType.Fighting => info.Fighting,
        AttrType.VipLv => info.VipLv,
        _ => null,
    };

    /// <summary>
    /// Kinds without an arm of their own go on to simpleInfo: Lv isn't found here, so the answer is
    /// simpleInfo.Lv. A missing simpleInfo does no harm, because the overload for it takes null and
    /// returns null. An arm left out here would therefore not fail, but look like a record that
    /// lacks the kind.
    /// </summary>
    public static long? Get(PublicBaseInfo? info, AttrType type) => info == null ? null : type switch
    {
        AttrType.Atk => info.Atk,
        AttrType.Defence => info.Defence,
        AttrType.HpLmt => info.HpLmt,
        AttrType.PveAtk => info.PveAtk,
        AttrType.PvpAtk => info.PvpAtk,
        AttrType.HitRatio => info.HitRatio,
        AttrType.DodgeRatio => info.DodgeRatio,
        AttrType.CritRatio => info.CritRatio,
        AttrType.DecritRatio => info.DecritRatio,
        AttrType.CritHurtAddRatio => info.CritHurtAddRatio,
        AttrType.ParryRatio => info.ParryRatio,
        AttrType.DeparryRatio => info.DeparryRatio,
        AttrType.ParryHurtDeRatio => info.ParryHurtDeRatio,
        AttrType.SuckBloodScale => info.SuckBloodScale,
        AttrType.HurtAddRatio => info.HurtAddRatio,
        AttrType.HurtDeRatio => info.HurtDeRatio,
        AttrType.PveHurtAddRatio => info.PveHurtAddRatio,
        AttrType.PveHurtDeRatio => info.PveHurtDeRatio,
        AttrType.PvpHurtAddRatio => info.PvpHurtAddRatio,
        AttrType.PvpHurtDeRatio => info.PvpHurtDeRatio,
        AttrType.AtkMulAmend => info.AtkMulAmend,
        AttrType.DefMulAmend => info.DefMulAmend,
        AttrType.HpLmtMulAmend => info.HpLmtMulAmend,
        AttrType.PveAtkMulAmend => info.PveAtkMulAmend,
        AttrType.PvpAtkMulAmend => info.PvpAtkMulAmend,
        AttrType.ActPointRecoverSpeedAmend => info.ActPointRecoverSpeedAmend,
        AttrType.VpLmt => info.VpLmt,
        AttrType.VpLmtMulAmend => info.VpLmtMulAmend,
        AttrType.VpAtk => info.VpAtk,
        AttrType.VpAtkMulAmend => info.VpAtkMulAmend,
        AttrType.VpResume => info.VpResume,
        AttrType.IdleVpResume => info.IdleVpResume,
        AttrType.WaterBuffAddProbAddAmend => info.WaterBuffAddProbAddAmend,
        AttrType.WaterBuffDurTimeAddAmend => info.WaterBuffDurTimeAddAmend,
        AttrType.ThunderBuffAddProbAddAmend => info.ThunderBuffAddProbAddAmend,
        AttrType.ThunderBuffDurTimeAddAmend => info.ThunderBuffDurTimeAddAmend,
        AttrType.HealIncreasePercent => info.HealIncreasePercent,
        AttrType.CritAddValue => info.CritAddValue,
        AttrType.HpRestore => info.HpRestore,
        _ => Get(info.simpleInfo, type),
    };

    /// <summary>
    /// Unlike the public and simple records, this one must not be null, as its fields are read
    /// without a check. Two kinds have other names in it: KuaFuCompetitiveCurrency is read from
    /// CrossCompetitiveCurrency, and FriendshipPoint from FriendshipValue. Kinds that aren't about
    /// the town are looked up in baseInfo.
    /// </summary>
    public static long? Get(CityBaseInfo info, AttrType type) => type switch
    {
        AttrType.Exp => info.Exp,
        AttrType.ExpLmt => info.ExpLmt,
        AttrType.Energy => info.Energy,
        AttrType.EnergyLmt => info.EnergyLmt,
        AttrType.Diamond => info.Diamond,
        AttrType.Gold => info.Gold,
        AttrType.RechargeDiamond => info.RechargeDiamond,
        AttrType.Honor => info.Honor,
        AttrType.CompetitiveCurrency => info.CompetitiveCurrency,
        AttrType.KuaFuCompetitiveCurrency => info.CrossCompetitiveCurrency,
        AttrType.FriendshipPoint => info.FriendshipValue,
        AttrType.SkillPoint => info.SkillPoint,
        AttrType.Reputation => info.Reputation,
        _ => Get(info.baseInfo, type),
    };

    /// <summary>
    /// The battle part is asked first. Its null, whether the part is missing or doesn't have the
    /// kind, makes ?? go on to publicBaseInfo: Atk has no arm in the battle part, so the public
    /// record gives it. A 0 is not null and ends the search, so an Hp of 0 is returned as 0 and not
    /// taken for unknown. The record itself must not be null.
    /// </summary>
    public static long? Get(BattleBaseInfo info, AttrType type) =>
        (info.battleBaseAttr is { } battle ? Get(battle, type) : null) ?? Get(info.publicBaseInfo, type);

    /// <summary>Whole numbers take the lower half of the value. Kinds that the record doesn't have change nothing.</summary>
    public static void Set(PublicBaseInfo info, AttrType type, long value)
    {
        // Cuts without an exception, even in a checked build: 4294967297 becomes 1, and 3000000000
        // becomes -1294967296. Fighting and HpLmt therefore take value itself below, as
        // AttrKinds.IsWide counts them among the kinds that need more than 32 bits.
        var number = unchecked((int)value);
        // The switch is there for its assignments, and only the arm that matches runs; the result
        // is thrown away. The default arm is needed, since a switch expression without a match
        // throws, and kinds such as Gold or Hp do arrive there without effect. MoveSpeed,
        // ActSpeed, Lv, VipLv and Fighting are written through info.simpleInfo, which must exist
        // by then; ToPublicBaseInfo creates it along with the record.
        _ = type switch
        {
            AttrType.MoveSpeed => info.simpleInfo.MoveSpeed = number,
            AttrType.ActSpeed => info.simpleInfo.AtkSpeed = number,
            AttrType.Lv => info.simpleInfo.Lv = number,
            AttrType.VipLv => info.simpleInfo.VipLv = number,
            AttrType.Fighting => info.simpleInfo.Fighting = value,
            AttrType.HpLmt => info.HpLmt = value,
            AttrType.AtkMulAmend => info.AtkMulAmend = number,
            AttrType.SuckBloodScale => info.SuckBloodScale = number,
            AttrType.Defence => info.Defence = number,
            AttrType.Atk => info.Atk = number,
            AttrType.PveAtk => info.PveAtk = number,
            AttrType.PvpAtk => info.PvpAtk = number,
            AttrType.HitRatio => info.HitRatio = number,
            AttrType.DodgeRatio => info.DodgeRatio = number,
            AttrType.CritRatio => info.CritRatio = number,
            AttrType.DecritRatio => info.DecritRatio = number,
            AttrType.CritHurtAddRatio => info.CritHurtAddRatio = number,
            AttrType.ParryRatio => info.ParryRatio = number,
            AttrType.DeparryRatio => info.DeparryRatio = number,
            AttrType.ParryHurtDeRatio => info.ParryHurtDeRatio = number,
            AttrType.HurtAddRatio => info.HurtAddRatio = number,
            AttrType.HurtDeRatio => info.HurtDeRatio = number,
            AttrType.PveHurtAddRatio => info.PveHurtAddRatio = number,
            AttrType.PveHurtDeRatio => info.PveHurtDeRatio = number,
            AttrType.PvpHurtAddRatio => info.PvpHurtAddRatio = number,
            AttrType.PvpHurtDeRatio => info.PvpHurtDeRatio = number,
            AttrType.DefMulAmend => info.DefMulAmend = number,
            AttrType.HpLmtMulAmend => info.HpLmtMulAmend = number,
            AttrType.PveAtkMulAmend => info.PveAtkMulAmend = number,
            AttrType.PvpAtkMulAmend => info.PvpAtkMulAmend = number,
            AttrType.ActPointRecoverSpeedAmend => info.ActPointRecoverSpeedAmend = number,
            AttrType.WaterBuffAddProbAddAmend => info.WaterBuffAddProbAddAmend = number,
            AttrType.WaterBuffDurTimeAddAmend => info.WaterBuffDurTimeAddAmend = number,
            AttrType.ThunderBuffAddProbAddAmend => info.ThunderBuffAddProbAddAmend = number,
            AttrType.ThunderBuffDurTimeAddAmend => info.ThunderBuffDurTimeAddAmend = number,
            AttrType.VpLmt => info.VpLmt = number,
            AttrType.VpLmtMulAmend => info.VpLmtMulAmend = number,
            AttrType.VpResume => info.VpResume = number,
            AttrType.VpAtk => info.VpAtk = number,
            AttrType.VpAtkMulAmend => info.VpAtkMulAmend = number,
            AttrType.IdleVpResume => info.IdleVpResume = number,
            AttrType.HealIncreasePercent => info.HealIncreasePercent = number,
            AttrType.CritAddValue => info.CritAddValue = number,
            AttrType.HpRestore => info.HpRestore = number,
            _ => 0,
        };
    }

    /// <summary>The record that the server would send of these.</summary>
    public static PublicBaseInfo ToPublicBaseInfo(DevelopBaseAttrs attrs) => new()
    {
        simpleInfo = new SimpleBaseInfo
        {
            MoveSpeed = attrs.MoveSpeed,
            AtkSpeed = attrs.ActSpeed,
            Lv = attrs.Lv,
            Fighting = attrs.Fighting,
            VipLv = attrs.VipLv,
        },
        Atk = attrs.Atk,
        Defence = attrs.Defence,
        HpLmt = attrs.HpLmt,
        PveAtk = attrs.PveAtk,
        PvpAtk = attrs.PvpAtk,
        HitRatio = attrs.HitRatio,
        DodgeRatio = attrs.DodgeRatio,
        CritRatio = attrs.CritRatio,
        DecritRatio = attrs.DecritRatio,
        CritHurtAddRatio = attrs.CritHurtAddRatio,
        ParryRatio = attrs.ParryRatio,
        DeparryRatio = attrs.DeparryRatio,
        ParryHurtDeRatio = attrs.ParryHurtDeRatio,
        SuckBloodScale = attrs.SuckBloodScale,
        HurtAddRatio = attrs.HurtAddRatio,
        HurtDeRatio = attrs.HurtDeRatio,
        PveHurtAddRatio = attrs.PveHurtAddRatio,
        PveHurtDeRatio = attrs.PveHurtDeRatio,
        PvpHurtAddRatio = attrs.PvpHurtAddRatio,
        PvpHurtDeRatio = attrs.PvpHurtDeRatio,
        AtkMulAmend = attrs.AtkMulAmend,
        DefMulAmend = attrs.DefMulAmend,
        HpLmtMulAmend = attrs.HpLmtMulAmend,
        PveAtkMulAmend = attrs.PveAtkMulAmend,
        PvpAtkMulAmend = attrs.PvpAtkMulAmend,
        ActPointRecoverSpeedAmend = attrs.ActPointRecoverSpeedAmend,
        VpLmt = attrs.VpLmt,
        VpLmtMulAmend = attrs.VpLmtMulAmend,
        VpAtk = attrs.VpAtk,
        VpAtkMulAmend = attrs.VpAtkMulAmend,
        VpResume = attrs.VpResume,
        IdleVpResume = attrs.IdleVpResume,
        WaterBuffAddProbAddAmend = attrs.WaterBuffAddProbAddAmend,
        WaterBuffDurTimeAddAmend = attrs.WaterBuffDurTimeAddAmend,
        ThunderBuffAddProbAddAmend = attrs.ThunderBuffAddProbAddAmend,
        ThunderBuffDurTimeAddAmend = attrs.ThunderBuffDurTimeAddAmend,
        HealIncreasePercent = attrs.HealIncreasePercent,
        CritAddValue = attrs.CritAddValue,
        HpRestore = attrs.HpRestore,
    };

    /// <summary>
    /// Reached only through the overload for BattleBaseInfo, which has already ruled out null. It
    /// knows the kinds of AttrKinds.Battle and AttrKinds.Current. The default must stay null: a 0
    /// there would stop the caller's ?? and hide every kind that only the public record has, so
    /// that Atk would read as 0.
    /// </summary>
    private static long? Get(BattleBaseAttr info, AttrType type) => type switch
    {
        AttrType.ActPointLmt => info.ActPointLmt,
        AttrType.BuffMoveSpeedMulPosAmend => info.BuffMoveSpeedMulPosAmend,
        AttrType.BuffActSpeedMulPosAmend => info.BuffActSpeedMulPosAmend,
        AttrType.SkillTreatScaleBOAtk => info.SkillTreatScaleBOAtk,
        AttrType.SkillTreatScaleBOHpLmt => info.SkillTreatScaleBOHpLmt,
        AttrType.SkillIgnoreDefenceHurt => info.SkillIgnoreDefenceHurt,
        AttrType.SkillNmlDmgScale => info.SkillNmlDmgScale,
        AttrType.SkillNmlDmgAddAmend => info.SkillNmlDmgAddAmend,
        AttrType.SkillHolyDmgScaleBOMaxHp => info.SkillHolyDmgScaleBOMaxHp,
        AttrType.SkillHolyDmgScaleBOCurHp => info.SkillHolyDmgScaleBOCurHp,
        AttrType.Affinity => info.Affinity,
        AttrType.OnlineTime => info.OnlineTime,
        AttrType.ActPoint => info.ActPoint,
        AttrType.Hp => info.Hp,
        AttrType.Vp => info.Vp,
        _ => null,
    };
}
