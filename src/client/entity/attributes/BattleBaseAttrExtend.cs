/*
 * Gives names to the numbers used in fights, on top of what StandardBaseAttrExtend does for the
 * kinds passed to it. The properties read and write by AttrType through GetInt or GetValue and
 * SetValue, so they have no fields of their own. The buff methods do the same for a pair of kinds
 * chosen by element, and the real limits are raised to at least 1 on writing.
 */
using GameData;

namespace Game;

/// <summary>The numbers that fights are reckoned with, by name.</summary>
public abstract class BattleBaseAttrExtend(IEnumerable<AttrType> types) : StandardBaseAttrExtend(types), IBattleBaseAttrExtend, IBattleBaseAttr
{
    /// <summary>
    /// BackUpBattleBaseAttrs names the same twelve, from here to OnlineTime. What follows them is
    /// the fighter's present state, which it doesn't keep.
    /// </summary>
    public int ActPointLmt { get => GetInt(AttrType.ActPointLmt); set => SetValue(AttrType.ActPointLmt, value); }
    public int BuffMoveSpeedMulPosAmend { get => GetInt(AttrType.BuffMoveSpeedMulPosAmend); set => SetValue(AttrType.BuffMoveSpeedMulPosAmend, value); }
    public int BuffActSpeedMulPosAmend { get => GetInt(AttrType.BuffActSpeedMulPosAmend); set => SetValue(AttrType.BuffActSpeedMulPosAmend, value); }
    public int SkillTreatScaleBOAtk { get => GetInt(AttrType.SkillTreatScaleBOAtk); set => SetValue(AttrType.SkillTreatScaleBOAtk, value); }
    public int SkillTreatScaleBOHpLmt { get => GetInt(AttrType.SkillTreatScaleBOHpLmt); set => SetValue(AttrType.SkillTreatScaleBOHpLmt, value); }
    public int SkillIgnoreDefenceHurt { get => GetInt(AttrType.SkillIgnoreDefenceHurt); set => SetValue(AttrType.SkillIgnoreDefenceHurt, value); }
    public int SkillNmlDmgScale { get => GetInt(AttrType.SkillNmlDmgScale); set => SetValue(AttrType.SkillNmlDmgScale, value); }
    public int SkillNmlDmgAddAmend { get => GetInt(AttrType.SkillNmlDmgAddAmend); set => SetValue(AttrType.SkillNmlDmgAddAmend, value); }
    public int SkillHolyDmgScaleBOMaxHp { get => GetInt(AttrType.SkillHolyDmgScaleBOMaxHp); set => SetValue(AttrType.SkillHolyDmgScaleBOMaxHp, value); }
    public int SkillHolyDmgScaleBOCurHp { get => GetInt(AttrType.SkillHolyDmgScaleBOCurHp); set => SetValue(AttrType.SkillHolyDmgScaleBOCurHp, value); }
    public int Affinity { get => GetInt(AttrType.Affinity); set => SetValue(AttrType.Affinity, value); }
    public int OnlineTime { get => GetInt(AttrType.OnlineTime); set => SetValue(AttrType.OnlineTime, value); }

    public int ActPoint { get => GetInt(AttrType.ActPoint); set => SetValue(AttrType.ActPoint, value); }
    /// <summary>
    /// Hit points are long, so they are read with GetValue and not with GetInt.
    /// </summary>
    public long Hp { get => GetValue(AttrType.Hp); set => SetValue(AttrType.Hp, value); }
    public int Vp { get => GetInt(AttrType.Vp); set => SetValue(AttrType.Vp, value); }

    /// <summary>Nobody's limit is below 1.</summary>
    public long RealHpLmt { get => GetValue(AttrType.RealHpLmt); set => SetValue(AttrType.RealHpLmt, Math.Max(value, 1)); }
    /// <summary>
    /// Writing 0 or -5 stores 1. The floor belongs to this property, so a SetValue with the kind
    /// doesn't pass through it.
    /// </summary>
    public int RealVpLmt { get => GetInt(AttrType.RealVpLmt); set => SetValue(AttrType.RealVpLmt, Math.Max(value, 1)); }
    public int RealMoveSpeed { get => GetInt(AttrType.RealMoveSpeed); set => SetValue(AttrType.RealMoveSpeed, value); }
    public int RealActionSpeed { get => GetInt(AttrType.RealActionSpeed); set => SetValue(AttrType.RealActionSpeed, value); }

    /// <summary>
    /// A null pair fails the pattern, so an element without kinds of its own gets a BuffCtrlAttrs
    /// with nothing but its element set.
    /// </summary>
    public BuffCtrlAttrs GetBuffCtrlAttrs(int elementType) => BuffKinds(elementType) is var (chance, time)
        ? new BuffCtrlAttrs(elementType) { AddProbAddAmend = GetInt(chance), DurTimeAddAmend = GetInt(time) }
        : new BuffCtrlAttrs(elementType);

    public void SetBuffCtrlAttrs(BuffCtrlAttrs attrs)
    {
        // Elements other than 1 and 2 are passed over silently.
        if (BuffKinds(attrs.ElemType) is var (chance, time))
        {
            SetValue(chance, attrs.AddProbAddAmend);
            SetValue(time, attrs.DurTimeAddAmend);
        }
    }

    /// <summary>
    /// Both buff methods choose through this, so a new element needs just one more arm here.
    /// Element 1 gives the water pair, 2 the thunder pair.
    /// </summary>
    private static (AttrType Chance, AttrType Time)? BuffKinds(int elementType) => elementType switch
    {
        1 => (AttrType.WaterBuffAddProbAddAmend, AttrType.WaterBuffDurTimeAddAmend),
        2 => (AttrType.ThunderBuffAddProbAddAmend, AttrType.ThunderBuffDurTimeAddAmend),
        _ => null,
    };
}
