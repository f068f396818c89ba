/*
 * Names the numbers shared by CityBaseAttrs and BackUpBattleBaseAttrs without storing any. Each
 * property passes its AttrType to GetInt or GetValue and to SetValue, and the deriving class
 * decides where the number lies and whether a change is told: the town reports it, the backup
 * stays silent. Server records are assigned by kind, so a property has to keep to the kind that it
 * is named after.
 */
using GameData;

namespace Game;

/// <summary>The numbers that a role has in town and takes into battle, by name.</summary>
public abstract class DevelopBaseAttrs : SimpleBaseAttrExtend, IDevelopBaseAttr
{
    /// <summary>
    /// A reset puts this at 1 in town but at 1000 in battle and in the backup. In town
    /// RealMoveSpeed reads it too.
    /// </summary>
    public int MoveSpeed { get => GetInt(AttrType.MoveSpeed); set => SetValue(AttrType.MoveSpeed, value); }
    /// <summary>
    /// Reset like MoveSpeed, to 1 in town and 1000 elsewhere; in town RealActionSpeed reads it.
    /// </summary>
    public int ActSpeed { get => GetInt(AttrType.ActSpeed); set => SetValue(AttrType.ActSpeed, value); }
    public int Lv { get => GetInt(AttrType.Lv); set => SetValue(AttrType.Lv, value); }
    /// <summary>
    /// Long like HpLmt, so both use GetValue. AttrUtility shortens this one: 2,500 reads "2.5 K".
    /// </summary>
    public long Fighting { get => GetValue(AttrType.Fighting); set => SetValue(AttrType.Fighting, value); }
    public int VipLv { get => GetInt(AttrType.VipLv); set => SetValue(AttrType.VipLv, value); }
    public int Atk { get => GetInt(AttrType.Atk); set => SetValue(AttrType.Atk, value); }
    public int Defence { get => GetInt(AttrType.Defence); set => SetValue(AttrType.Defence, value); }
    /// <summary>
    /// The limit before its amend. A battle entered from town starts with this, raised by
    /// HpLmtMulAmend, as hit points.
    /// </summary>
    public long HpLmt { get => GetValue(AttrType.HpLmt); set => SetValue(AttrType.HpLmt, value); }
    public int PveAtk { get => GetInt(AttrType.PveAtk); set => SetValue(AttrType.PveAtk, value); }
    public int PvpAtk { get => GetInt(AttrType.PvpAtk); set => SetValue(AttrType.PvpAtk, value); }
    /// <summary>
    /// AttrUtility treats the AttrType range from HitRatio to PvpHurtDeRatio as per mille and shows
    /// percent, so 125 reads "12.5%".
    /// </summary>
    public int HitRatio { get => GetInt(AttrType.HitRatio); set => SetValue(AttrType.HitRatio, value); }
    public int DodgeRatio { get => GetInt(AttrType.DodgeRatio); set => SetValue(AttrType.DodgeRatio, value); }
    public int CritRatio { get => GetInt(AttrType.CritRatio); set => SetValue(AttrType.CritRatio, value); }
    public int DecritRatio { get => GetInt(AttrType.DecritRatio); set => SetValue(AttrType.DecritRatio, value); }
    public int CritHurtAddRatio { get => GetInt(AttrType.CritHurtAddRatio); set => SetValue(AttrType.CritHurtAddRatio, value); }
    public int ParryRatio { get => GetInt(AttrType.ParryRatio); set => SetValue(AttrType.ParryRatio, value); }
    public int DeparryRatio { get => GetInt(AttrType.DeparryRatio); set => SetValue(AttrType.DeparryRatio, value); }
    public int ParryHurtDeRatio { get => GetInt(AttrType.ParryHurtDeRatio); set => SetValue(AttrType.ParryHurtDeRatio, value); }
    public int SuckBloodScale { get => GetInt(AttrType.SuckBloodScale); set => SetValue(AttrType.SuckBloodScale, value); }
    public int HurtAddRatio { get => GetInt(AttrType.HurtAddRatio); set => SetValue(AttrType.HurtAddRatio, value); }
    public int HurtDeRatio { get => GetInt(AttrType.HurtDeRatio); set => SetValue(AttrType.HurtDeRatio, value); }
    public int PveHurtAddRatio { get => GetInt(AttrType.PveHurtAddRatio); set => SetValue(AttrType.PveHurtAddRatio, value); }
    public int PveHurtDeRatio { get => GetInt(AttrType.PveHurtDeRatio); set => SetValue(AttrType.PveHurtDeRatio, value); }
    public int PvpHurtAddRatio { get => GetInt(AttrType.PvpHurtAddRatio); set => SetValue(AttrType.PvpHurtAddRatio, value); }
    public int PvpHurtDeRatio { get => GetInt(AttrType.PvpHurtDeRatio); set => SetValue(AttrType.PvpHurtDeRatio, value); }
    public int AtkMulAmend { get => GetInt(AttrType.AtkMulAmend); set => SetValue(AttrType.AtkMulAmend, value); }
    public int DefMulAmend { get => GetInt(AttrType.DefMulAmend); set => SetValue(AttrType.DefMulAmend, value); }
    /// <summary>
    /// A per mille share on top, not a factor: at the start of a battle 100 turns an HpLmt of 2000
    /// into 2200 hit points, and 0 leaves 2000.
    /// </summary>
    public int HpLmtMulAmend { get => GetInt(AttrType.HpLmtMulAmend); set => SetValue(AttrType.HpLmtMulAmend, value); }
    public int PveAtkMulAmend { get => GetInt(AttrType.PveAtkMulAmend); set => SetValue(AttrType.PveAtkMulAmend, value); }
    public int PvpAtkMulAmend { get => GetInt(AttrType.PvpAtkMulAmend); set => SetValue(AttrType.PvpAtkMulAmend, value); }
    /// <summary>
    /// A reset leaves 1 in town, battle and backup alike, which AttrUtility shows as "0.1%".
    /// </summary>
    public int ActPointRecoverSpeedAmend { get => GetInt(AttrType.ActPointRecoverSpeedAmend); set => SetValue(AttrType.ActPointRecoverSpeedAmend, value); }
    public int VpLmt { get => GetInt(AttrType.VpLmt); set => SetValue(AttrType.VpLmt, value); }
    /// <summary>
    /// Raises VpLmt as HpLmtMulAmend raises HpLmt, but the result is cut to an int.
    /// </summary>
    public int VpLmtMulAmend { get => GetInt(AttrType.VpLmtMulAmend); set => SetValue(AttrType.VpLmtMulAmend, value); }
    public int VpAtk { get => GetInt(AttrType.VpAtk); set => SetValue(AttrType.VpAtk, value); }
    /// <summary>
    /// Only the town's reset gives this a 1; battle and backup leave it at 0, as they do
    /// VpLmtMulAmend.
    /// </summary>
    public int VpAtkMulAmend { get => GetInt(AttrType.VpAtkMulAmend); set => SetValue(AttrType.VpAtkMulAmend, value); }
    public int VpResume { get => GetInt(AttrType.VpResume); set => SetValue(AttrType.VpResume, value); }
    public int IdleVpResume { get => GetInt(AttrType.IdleVpResume); set => SetValue(AttrType.IdleVpResume, value); }
    /// <summary>
    /// The water pair answers to element 1 in the buff methods of BattleBaseAttrExtend. A battle
    /// entered from town starts with both at 0, whatever they are here.
    /// </summary>
    public int WaterBuffAddProbAddAmend { get => GetInt(AttrType.WaterBuffAddProbAddAmend); set => SetValue(AttrType.WaterBuffAddProbAddAmend, value); }
    public int WaterBuffDurTimeAddAmend { get => GetInt(AttrType.WaterBuffDurTimeAddAmend); set => SetValue(AttrType.WaterBuffDurTimeAddAmend, value); }
    /// <summary>
    /// The thunder pair is element 2 and also starts such a battle at 0.
    /// </summary>
    public int ThunderBuffAddProbAddAmend { get => GetInt(AttrType.ThunderBuffAddProbAddAmend); set => SetValue(AttrType.ThunderBuffAddProbAddAmend, value); }
    public int ThunderBuffDurTimeAddAmend { get => GetInt(AttrType.ThunderBuffDurTimeAddAmend); set => SetValue(AttrType.ThunderBuffDurTimeAddAmend, value); }
    /// <summary>
    /// Handled as per mille in spite of its name: AttrUtility turns 50 into "5%".
    /// </summary>
    public int HealIncreasePercent { get => GetInt(AttrType.HealIncreasePercent); set => SetValue(AttrType.HealIncreasePercent, value); }
    public int CritAddValue { get => GetInt(AttrType.CritAddValue); set => SetValue(AttrType.CritAddValue, value); }
    public int HpRestore { get => GetInt(AttrType.HpRestore); set => SetValue(AttrType.HpRestore, value); }
}
