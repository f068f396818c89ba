/*
 * Presents an entity's numbers as plain properties and forwards each to an attribute set that the
 * kind of entity supplies. SimpleAttrs falls back to DevelopAttrs, and that to BattleBaseAttrs, so
 * a kind with only a battle set, such as EntityMonster, has all three groups served by it. A kind
 * with a smaller set overrides the matching link, as EntityCityPlayer does. The city numbers stand
 * outside this chain. Access by AttrType, at the end, goes to the battle set alone.
 */
using GameData;

namespace Game;

/// <summary>
/// Its numbers, by name and by kind. They lie in attribute sets; what none of its sets has reads as 0, or 1 where 0 would
/// make no sense, and takes no value.
/// </summary>
public abstract partial class EntityParent : IBattleBaseAttrExtend, IStandardBaseAttr
{
    /// <summary>Of other players in town.</summary>
    public virtual SimpleBaseAttrs? SimpleBaseAttrs => null;

    /// <summary>Of the player's own role: what it has outside of battles.</summary>
    public virtual CityBaseAttrs? CityBaseAttrs => null;

    /// <summary>
    /// The end of the fallback chain. Overriding it alone also supplies the simple and develop
    /// numbers and the real speeds.
    /// </summary>
    public virtual BattleBaseAttrs? BattleBaseAttrs => null;

    /// <summary>What the server last said of somebody whose fights the client runs.</summary>
    public virtual BackUpBattleBaseAttrs? BackUpBattleBaseAttrs => null;

    /// <summary>
    /// Writing goes through the set; where that reports to OnAttrChanged, RealMoveSpeed is up to
    /// date before the assignment returns. Without a set the assignment is skipped, so nothing is
    /// stored or reported.
    /// </summary>
    public int MoveSpeed { get => SimpleAttrs?.MoveSpeed ?? 1; set => SimpleAttrs?.MoveSpeed = value; }
    /// <summary>
    /// Feeds two speeds of the actor: the default action speed as it is, and the run action speed
    /// after the buff amendment.
    /// </summary>
    public int ActSpeed { get => SimpleAttrs?.ActSpeed ?? 1; set => SimpleAttrs?.ActSpeed = value; }
    /// <summary>
    /// A change calls UpdatePlateName, through OnChangeLv.
    /// </summary>
    public int Lv { get => SimpleAttrs?.Lv ?? 1; set => SimpleAttrs?.Lv = value; }
    public long Fighting { get => SimpleAttrs?.Fighting ?? 0; set => SimpleAttrs?.Fighting = value; }
    public int VipLv { get => SimpleAttrs?.VipLv ?? 0; set => SimpleAttrs?.VipLv = value; }

    /// <summary>
    /// From here to HpRestore the numbers come from DevelopAttrs. EntityCityPlayer supplies none,
    /// so for other players in town they read 0 and writes are dropped.
    /// </summary>
    public int Atk { get => DevelopAttrs?.Atk ?? 0; set => DevelopAttrs?.Atk = value; }
    public int Defence { get => DevelopAttrs?.Defence ?? 0; set => DevelopAttrs?.Defence = value; }
    /// <summary>
    /// The limit before amendment. Hp is held to RealHpLmt, not to this, so code that compares or
    /// fills Hp needs the other one.
    /// </summary>
    public long HpLmt { get => DevelopAttrs?.HpLmt ?? 0; set => DevelopAttrs?.HpLmt = value; }
    public int PveAtk { get => DevelopAttrs?.PveAtk ?? 0; set => DevelopAttrs?.PveAtk = value; }
    public int PvpAtk { get => DevelopAttrs?.PvpAtk ?? 0; set => DevelopAttrs?.PvpAtk = value; }
    public int HitRatio { get => DevelopAttrs?.HitRatio ?? 0; set => DevelopAttrs?.HitRatio = value; }
    public int DodgeRatio { get => DevelopAttrs?.DodgeRatio ?? 0; set => DevelopAttrs?.DodgeRatio = value; }
    public int CritRatio { get => DevelopAttrs?.CritRatio ?? 0; set => DevelopAttrs?.CritRatio = value; }
    public int DecritRatio { get => DevelopAttrs?.DecritRatio ?? 0; set => DevelopAttrs?.DecritRatio = value; }
    public int CritHurtAddRatio { get => DevelopAttrs?.CritHurtAddRatio ?? 0; set => DevelopAttrs?.CritHurtAddRatio = value; }
    public int ParryRatio { get => DevelopAttrs?.ParryRatio ?? 0; set => DevelopAttrs?.ParryRatio = value; }
    public int DeparryRatio { get => DevelopAttrs?.DeparryRatio ?? 0; set => DevelopAttrs?.DeparryRatio = value; }
    public int ParryHurtDeRatio { get => DevelopAttrs?.ParryHurtDeRatio ?? 0; set => DevelopAttrs?.ParryHurtDeRatio = value; }
    public int SuckBloodScale { get => DevelopAttrs?.SuckBloodScale ?? 0; set => DevelopAttrs?.SuckBloodScale = value; }
    public int HurtAddRatio { get => DevelopAttrs?.HurtAddRatio ?? 0; set => DevelopAttrs?.HurtAddRatio = value; }
    public int HurtDeRatio { get => DevelopAttrs?.HurtDeRatio ?? 0; set => DevelopAttrs?.HurtDeRatio = value; }
    public int PveHurtAddRatio { get => DevelopAttrs?.PveHurtAddRatio ?? 0; set => DevelopAttrs?.PveHurtAddRatio = value; }
    public int PveHurtDeRatio { get => DevelopAttrs?.PveHurtDeRatio ?? 0; set => DevelopAttrs?.PveHurtDeRatio = value; }
    public int PvpHurtAddRatio { get => DevelopAttrs?.PvpHurtAddRatio ?? 0; set => DevelopAttrs?.PvpHurtAddRatio = value; }
    public int PvpHurtDeRatio { get => DevelopAttrs?.PvpHurtDeRatio ?? 0; set => DevelopAttrs?.PvpHurtDeRatio = value; }
    /// <summary>
    /// The base OnAttrChanged has no case for this, so unlike HpLmtMulAmend it leads to no
    /// recomputed value there.
    /// </summary>
    public int AtkMulAmend { get => DevelopAttrs?.AtkMulAmend ?? 0; set => DevelopAttrs?.AtkMulAmend = value; }
    public int DefMulAmend { get => DevelopAttrs?.DefMulAmend ?? 0; set => DevelopAttrs?.DefMulAmend = value; }
    /// <summary>
    /// Counts per mille on top of HpLmt: with HpLmt at 2000, writing 500 here makes RealHpLmt 3000.
    /// Lowering it again does not by itself cut an Hp that is then above the limit.
    /// </summary>
    public int HpLmtMulAmend { get => DevelopAttrs?.HpLmtMulAmend ?? 0; set => DevelopAttrs?.HpLmtMulAmend = value; }
    public int PveAtkMulAmend { get => DevelopAttrs?.PveAtkMulAmend ?? 0; set => DevelopAttrs?.PveAtkMulAmend = value; }
    public int PvpAtkMulAmend { get => DevelopAttrs?.PvpAtkMulAmend ?? 0; set => DevelopAttrs?.PvpAtkMulAmend = value; }
    public int ActPointRecoverSpeedAmend { get => DevelopAttrs?.ActPointRecoverSpeedAmend ?? 0; set => DevelopAttrs?.ActPointRecoverSpeedAmend = value; }
    /// <summary>
    /// As with HpLmt, this is only the base; RealVpLmt is the limit that announcements of Vp are
    /// measured against.
    /// </summary>
    public int VpLmt { get => DevelopAttrs?.VpLmt ?? 0; set => DevelopAttrs?.VpLmt = value; }
    public int VpLmtMulAmend { get => DevelopAttrs?.VpLmtMulAmend ?? 0; set => DevelopAttrs?.VpLmtMulAmend = value; }
    public int VpAtk { get => DevelopAttrs?.VpAtk ?? 0; set => DevelopAttrs?.VpAtk = value; }
    public int VpAtkMulAmend { get => DevelopAttrs?.VpAtkMulAmend ?? 0; set => DevelopAttrs?.VpAtkMulAmend = value; }
    public int VpResume { get => DevelopAttrs?.VpResume ?? 0; set => DevelopAttrs?.VpResume = value; }
    public int IdleVpResume { get => DevelopAttrs?.IdleVpResume ?? 0; set => DevelopAttrs?.IdleVpResume = value; }
    public int ThunderBuffAddProbAddAmend { get => DevelopAttrs?.ThunderBuffAddProbAddAmend ?? 0; set => DevelopAttrs?.ThunderBuffAddProbAddAmend = value; }
    public int ThunderBuffDurTimeAddAmend { get => DevelopAttrs?.ThunderBuffDurTimeAddAmend ?? 0; set => DevelopAttrs?.ThunderBuffDurTimeAddAmend = value; }
    public int WaterBuffAddProbAddAmend { get => DevelopAttrs?.WaterBuffAddProbAddAmend ?? 0; set => DevelopAttrs?.WaterBuffAddProbAddAmend = value; }
    public int WaterBuffDurTimeAddAmend { get => DevelopAttrs?.WaterBuffDurTimeAddAmend ?? 0; set => DevelopAttrs?.WaterBuffDurTimeAddAmend = value; }
    public int HealIncreasePercent { get => DevelopAttrs?.HealIncreasePercent ?? 0; set => DevelopAttrs?.HealIncreasePercent = value; }
    public int CritAddValue { get => DevelopAttrs?.CritAddValue ?? 0; set => DevelopAttrs?.CritAddValue = value; }
    public int HpRestore { get => DevelopAttrs?.HpRestore ?? 0; set => DevelopAttrs?.HpRestore = value; }

    /// <summary>
    /// From here to Reputation only CityBaseAttrs counts, with no fallback. A monster has a battle
    /// set but no city set, so these read 0 for it and writes are dropped.
    /// </summary>
    public long Exp { get => CityBaseAttrs?.Exp ?? 0; set => CityBaseAttrs?.Exp = value; }
    public long ExpLmt { get => CityBaseAttrs?.ExpLmt ?? 0; set => CityBaseAttrs?.ExpLmt = value; }
    public int Energy { get => CityBaseAttrs?.Energy ?? 0; set => CityBaseAttrs?.Energy = value; }
    public int EnergyLmt { get => CityBaseAttrs?.EnergyLmt ?? 0; set => CityBaseAttrs?.EnergyLmt = value; }
    public int Diamond { get => CityBaseAttrs?.Diamond ?? 0; set => CityBaseAttrs?.Diamond = value; }
    public long Gold { get => CityBaseAttrs?.Gold ?? 0; set => CityBaseAttrs?.Gold = value; }
    public int RechargeDiamond { get => CityBaseAttrs?.RechargeDiamond ?? 0; set => CityBaseAttrs?.RechargeDiamond = value; }
    public int Honor { get => CityBaseAttrs?.Honor ?? 0; set => CityBaseAttrs?.Honor = value; }
    public int CompetitiveCurrency { get => CityBaseAttrs?.CompetitiveCurrency ?? 0; set => CityBaseAttrs?.CompetitiveCurrency = value; }
    public int KuaFuCompetitiveCurrency { get => CityBaseAttrs?.KuaFuCompetitiveCurrency ?? 0; set => CityBaseAttrs?.KuaFuCompetitiveCurrency = value; }
    public int FriendshipPoint { get => CityBaseAttrs?.FriendshipPoint ?? 0; set => CityBaseAttrs?.FriendshipPoint = value; }
    public long SkillPoint { get => CityBaseAttrs?.SkillPoint ?? 0; set => CityBaseAttrs?.SkillPoint = value; }
    public long Reputation { get => CityBaseAttrs?.Reputation ?? 0; set => CityBaseAttrs?.Reputation = value; }

    /// <summary>
    /// The upper bound that OnChangeActPoint holds ActPoint to. Write it before ActPoint, since a
    /// limit of 0 forces the points to 0.
    /// </summary>
    public int ActPointLmt { get => BattleBaseAttrs?.ActPointLmt ?? 0; set => BattleBaseAttrs?.ActPointLmt = value; }
    /// <summary>
    /// Reads 0 for a kind without a battle set. In EntityCityPlayer, RealMoveSpeed therefore comes
    /// out equal to MoveSpeed: a speed of 400 with no amendment stays 400.
    /// </summary>
    public int BuffMoveSpeedMulPosAmend { get => BattleBaseAttrs?.BuffMoveSpeedMulPosAmend ?? 0; set => BattleBaseAttrs?.BuffMoveSpeedMulPosAmend = value; }
    /// <summary>
    /// Changes RealActionSpeed only; the default action speed stays at ActSpeed.
    /// </summary>
    public int BuffActSpeedMulPosAmend { get => BattleBaseAttrs?.BuffActSpeedMulPosAmend ?? 0; set => BattleBaseAttrs?.BuffActSpeedMulPosAmend = value; }
    public int SkillTreatScaleBOAtk { get => BattleBaseAttrs?.SkillTreatScaleBOAtk ?? 0; set => BattleBaseAttrs?.SkillTreatScaleBOAtk = value; }
    public int SkillTreatScaleBOHpLmt { get => BattleBaseAttrs?.SkillTreatScaleBOHpLmt ?? 0; set => BattleBaseAttrs?.SkillTreatScaleBOHpLmt = value; }
    public int SkillIgnoreDefenceHurt { get => BattleBaseAttrs?.SkillIgnoreDefenceHurt ?? 0; set => BattleBaseAttrs?.SkillIgnoreDefenceHurt = value; }
    public int SkillNmlDmgScale { get => BattleBaseAttrs?.SkillNmlDmgScale ?? 0; set => BattleBaseAttrs?.SkillNmlDmgScale = value; }
    public int SkillNmlDmgAddAmend { get => BattleBaseAttrs?.SkillNmlDmgAddAmend ?? 0; set => BattleBaseAttrs?.SkillNmlDmgAddAmend = value; }
    public int SkillHolyDmgScaleBOMaxHp { get => BattleBaseAttrs?.SkillHolyDmgScaleBOMaxHp ?? 0; set => BattleBaseAttrs?.SkillHolyDmgScaleBOMaxHp = value; }
    public int SkillHolyDmgScaleBOCurHp { get => BattleBaseAttrs?.SkillHolyDmgScaleBOCurHp ?? 0; set => BattleBaseAttrs?.SkillHolyDmgScaleBOCurHp = value; }
    public int Affinity { get => BattleBaseAttrs?.Affinity ?? 0; set => BattleBaseAttrs?.Affinity = value; }
    public int OnlineTime { get => BattleBaseAttrs?.OnlineTime ?? 0; set => BattleBaseAttrs?.OnlineTime = value; }
    /// <summary>
    /// May not hold what was just written: with a limit of 100, writing 130 leaves 100 and writing
    /// -5 leaves 0.
    /// </summary>
    public int ActPoint { get => BattleBaseAttrs?.ActPoint ?? 0; set => BattleBaseAttrs?.ActPoint = value; }
    /// <summary>
    /// Clamped between 0 and RealHpLmt as part of the write, which also brings IsDead and the blood
    /// bar up to date. Read it back after writing instead of relying on the value passed in. A
    /// reading of 0 may also mean that there is no battle set.
    /// </summary>
    public long Hp { get => BattleBaseAttrs?.Hp ?? 0; set => BattleBaseAttrs?.Hp = value; }
    public int Vp { get => BattleBaseAttrs?.Vp ?? 0; set => BattleBaseAttrs?.Vp = value; }

    /// <summary>
    /// Derived from HpLmt and HpLmtMulAmend, so a value written here directly lasts only until one
    /// of those changes. The 1 stands in only for a missing set; an existing one can still hold 0,
    /// which is why UpdateBlood tests before it divides.
    /// </summary>
    public long RealHpLmt { get => BattleBaseAttrs?.RealHpLmt ?? 1; set => BattleBaseAttrs?.RealHpLmt = value; }
    public int RealVpLmt { get => BattleBaseAttrs?.RealVpLmt ?? 0; set => BattleBaseAttrs?.RealVpLmt = value; }
    /// <summary>
    /// Recomputed by OnAttrChanged from MoveSpeed and its buff amendment, and sent on to the actor
    /// when it changes. PushSpeeds reads it again for a new actor.
    /// </summary>
    public int RealMoveSpeed { get => RealSpeeds?.RealMoveSpeed ?? 1; set => RealSpeeds?.RealMoveSpeed = value; }
    public int RealActionSpeed { get => RealSpeeds?.RealActionSpeed ?? 1; set => RealSpeeds?.RealActionSpeed = value; }

    /// <summary>
    /// The set behind MoveSpeed, ActSpeed, Lv, Fighting and VipLv. It is separate so that a kind
    /// can offer just these few, as EntityCityPlayer does, without having the develop numbers.
    /// </summary>
    protected virtual ISimpleBaseAttr? SimpleAttrs => DevelopAttrs;

    /// <summary>
    /// Overriding this moves the simple numbers too, as SimpleAttrs falls back to it, but not the
    /// real speeds, which look straight to BattleBaseAttrs.
    /// </summary>
    protected virtual IDevelopBaseAttr? DevelopAttrs => BattleBaseAttrs;

    /// <summary>
    /// A kind without a battle set has to override this along with SimpleAttrs. Otherwise the
    /// speeds that OnAttrChanged works out have nowhere to go, and both real speeds stay at 1.
    /// </summary>
    protected virtual IClientBaseAttr? RealSpeeds => BattleBaseAttrs;

    /// <summary>
    /// Reaches only the battle set, even for kinds that another set also holds. On an
    /// EntityCityPlayer the property MoveSpeed can be written, while SetValue with
    /// AttrType.MoveSpeed does nothing. UpdateAttr writes through here.
    /// </summary>
    public void SetValue(AttrType type, long value) => BattleBaseAttrs?.SetValue(type, value);

    /// <summary>
    /// The fallback is 0 for every kind, also where the property of the same name gives 1, such as
    /// RealHpLmt.
    /// </summary>
    public long GetValue(AttrType type) => BattleBaseAttrs?.GetValue(type) ?? 0;

    public void AddValue(AttrType type, long value) => BattleBaseAttrs?.AddValue(type, value);

    public void RemoveValue(AttrType type, long value) => BattleBaseAttrs?.RemoveValue(type, value);

    public void SwapValue(AttrType type, long oldValue, long newValue) => BattleBaseAttrs?.SwapValue(type, oldValue, newValue);

    /// <summary>
    /// A result of 0 may also mean that there is no battle set to ask; the same holds for the
    /// overload below.
    /// </summary>
    public long TryAddValue(AttrType type, long tryAddValue) => BattleBaseAttrs?.TryAddValue(type, tryAddValue) ?? 0;

    public long TryAddValue(AttrType type, XDict<AttrType, long>? tryAddValues) => BattleBaseAttrs?.TryAddValue(type, tryAddValues) ?? 0;

    public void AddValuesByTemplateID(int templateID) => BattleBaseAttrs?.AddValuesByTemplateID(templateID);

    public void RemoveValuesByTemplateID(int templateID) => BattleBaseAttrs?.RemoveValuesByTemplateID(templateID);

    /// <summary>
    /// Callers must expect null, which is the answer whenever there is no battle set.
    /// </summary>
    public BuffCtrlAttrs? GetBuffCtrlAttrs(int elementType) => BattleBaseAttrs?.GetBuffCtrlAttrs(elementType);

    public void SetBuffCtrlAttrs(BuffCtrlAttrs attrs) => BattleBaseAttrs?.SetBuffCtrlAttrs(attrs);
}
