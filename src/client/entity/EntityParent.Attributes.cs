namespace Game;

/// <summary>What it is reckoned with.</summary>
public abstract partial class EntityParent
{
    public int MoveSpeed { get; set; } = 1;
    public int ActSpeed { get; set; } = 1;
    public int Lv { get; set; } = 1;
    public long Fighting { get; set; }
    public int VipLv { get; set; }
    public int RealMoveSpeed { get; set; } = 500;
    public int RealActionSpeed { get; set; } = 1000;
    public int Atk { get; set; }
    public int Defence { get; set; }
    public long HpLmt { get; set; }
    public int PveAtk { get; set; }
    public int PvpAtk { get; set; }
    public int HitRatio { get; set; }
    public int DodgeRatio { get; set; }
    public int CritRatio { get; set; }
    public int DecritRatio { get; set; }
    public int CritHurtAddRatio { get; set; }
    public int ParryRatio { get; set; }
    public int DeparryRatio { get; set; }
    public int ParryHurtDeRatio { get; set; }
    public int SuckBloodScale { get; set; }
    public int HurtAddRatio { get; set; }
    public int HurtDeRatio { get; set; }
    public int PveHurtAddRatio { get; set; }
    public int PveHurtDeRatio { get; set; }
    public int PvpHurtAddRatio { get; set; }
    public int PvpHurtDeRatio { get; set; }
    public int AtkMulAmend { get; set; }
    public int DefMulAmend { get; set; }
    public int HpLmtMulAmend { get; set; }
    public int PveAtkMulAmend { get; set; }
    public int PvpAtkMulAmend { get; set; }
    public int ActPointRecoverSpeedAmend { get; set; }
    public int VpLmt { get; set; }
    public int VpLmtMulAmend { get; set; }
    public int VpAtk { get; set; }
    public int VpAtkMulAmend { get; set; }
    public int VpResume { get; set; }
    public int IdleVpResume { get; set; }
    public int ThunderBuffAddProbAddAmend { get; set; }
    public int ThunderBuffDurTimeAddAmend { get; set; }
    public int WaterBuffAddProbAddAmend { get; set; }
    public int WaterBuffDurTimeAddAmend { get; set; }
    public int HealIncreasePercent { get; set; }
    public int CritAddValue { get; set; }
    public int HpRestore { get; set; }
    public long Exp { get; set; }
    public long ExpLmt { get; set; }
    public int Energy { get; set; }
    public int EnergyLmt { get; set; }
    public int Diamond { get; set; }
    public long Gold { get; set; }
    public int RechargeDiamond { get; set; }
    public int Honor { get; set; }
    public int CompetitiveCurrency { get; set; }
    public int KuaFuCompetitiveCurrency { get; set; }
    public int FriendshipPoint { get; set; }
    public long SkillPoint { get; set; }
    public long Reputation { get; set; }
    public int ActPointLmt { get; set; }
    public int BuffMoveSpeedMulPosAmend { get; set; }
    public int BuffActSpeedMulPosAmend { get; set; }
    public int SkillTreatScaleBOAtk { get; set; }
    public int SkillTreatScaleBOHpLmt { get; set; }
    public int SkillIgnoreDefenceHurt { get; set; }
    public int SkillNmlDmgScale { get; set; }
    public int SkillNmlDmgAddAmend { get; set; }
    public int SkillHolyDmgScaleBOMaxHp { get; set; }
    public int SkillHolyDmgScaleBOCurHp { get; set; }
    public int Affinity { get; set; }
    public int OnlineTime { get; set; }
    public int ActPoint { get; set; }
    public long Hp { get; set; }
    public int Vp { get; set; }
    public long RealHpLmt { get; set; }
    public int RealVpLmt { get; set; }
}
