using static GameData.AttrType;

namespace Game;

/// <summary>The kinds by what has them. Whole records are taken over in this order.</summary>
internal static class AttrKinds
{
    public static readonly AttrType[] Simple = [MoveSpeed, ActSpeed, Lv, Fighting, VipLv];

    public static readonly AttrType[] Developed =
    [
        Atk, Defence, HpLmt, PveAtk, PvpAtk, HitRatio, DodgeRatio, CritRatio, DecritRatio, CritHurtAddRatio,
        ParryRatio, DeparryRatio, ParryHurtDeRatio, SuckBloodScale, HurtAddRatio, HurtDeRatio, PveHurtAddRatio,
        PveHurtDeRatio, PvpHurtAddRatio, PvpHurtDeRatio, AtkMulAmend, DefMulAmend, HpLmtMulAmend, PveAtkMulAmend,
        PvpAtkMulAmend, ActPointRecoverSpeedAmend, VpLmt, VpLmtMulAmend, VpAtk, VpAtkMulAmend, VpResume, IdleVpResume,
        WaterBuffAddProbAddAmend, WaterBuffDurTimeAddAmend, ThunderBuffAddProbAddAmend, ThunderBuffDurTimeAddAmend,
        HealIncreasePercent, CritAddValue, HpRestore,
    ];

    public static readonly AttrType[] Town =
    [
        Exp, ExpLmt, Energy, EnergyLmt, Diamond, Gold, RechargeDiamond, Honor, CompetitiveCurrency,
        KuaFuCompetitiveCurrency, FriendshipPoint, SkillPoint, Reputation,
    ];

    public static readonly AttrType[] Battle =
    [
        ActPointLmt, BuffMoveSpeedMulPosAmend, BuffActSpeedMulPosAmend, SkillTreatScaleBOAtk, SkillTreatScaleBOHpLmt,
        SkillIgnoreDefenceHurt, SkillNmlDmgScale, SkillNmlDmgAddAmend, SkillHolyDmgScaleBOMaxHp,
        SkillHolyDmgScaleBOCurHp, Affinity, OnlineTime,
    ];

    /// <summary>What a battle uses up. They follow their limits, which hold them down.</summary>
    public static readonly AttrType[] Current = [ActPoint, Hp, Vp];

    /// <summary>Worked out by the entity from the others.</summary>
    public static readonly AttrType[] Real = [RealHpLmt, RealVpLmt, RealMoveSpeed, RealActionSpeed];

    /// <summary>The others have 32 bits.</summary>
    public static bool IsWide(AttrType type) =>
        type is Fighting or HpLmt or Hp or RealHpLmt or Exp or ExpLmt or Gold or SkillPoint or Reputation;

    /// <summary>10 % and 10 % are 21 % here; the others add up.</summary>
    public static bool IsMultiplied(AttrType type) =>
        type is AtkMulAmend or DefMulAmend or HpLmtMulAmend or PveAtkMulAmend or PvpAtkMulAmend
            or VpLmtMulAmend or VpAtkMulAmend or HealIncreasePercent;

    public static void ReportMissing(AttrType type) => Log.Error("未找到属性值:" + type);
}
