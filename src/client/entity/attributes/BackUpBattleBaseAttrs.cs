/*
 * Holds a second set of a fighter's numbers, filled from a server record and read back by
 * BattleBaseAttrs.AssignAllAttrs. They lie in an AttrValues without a change handler, so writing
 * them tells nobody, and the named properties are just ways to reach them by kind. ResetAllAttrs
 * gives the starting numbers, also for a new object.
 */
using Package;

namespace Game;

/// <summary>What the server last said of somebody whose fights the client runs. Who is revived starts from it again.</summary>
public sealed class BackUpBattleBaseAttrs : DevelopBaseAttrs
{
    /// <summary>
    /// The current and real kinds are left out, so hit points, VP and action points can't be
    /// brought back from here.
    /// </summary>
    private readonly AttrValues values = new([.. AttrKinds.Simple, .. AttrKinds.Developed, .. AttrKinds.Battle]);

    public BackUpBattleBaseAttrs() => ResetAllAttrs();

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

    /// <summary>
    /// BattleBaseAttrs walks this list when it copies, so a kind added to values is copied too.
    /// </summary>
    internal IEnumerable<AttrType> Types => values.Types;

    public override long GetValue(AttrType type) => values.Get(type);

    public override void SetValue(AttrType type, long value) => values.Set(type, value);

    public void AssignAllAttrs(BattleBaseInfo origin)
    {
        foreach (var type in values.Types)
        {
            // Each number is looked up in the record by its kind, so there is no list of fields to
            // keep in step here.
            Assign(type, AttrRecords.Get(origin, type));
        }
    }

    /// <summary>
    /// Kinds that aren't named become 0. The list differs from the one in BattleBaseAttrs, which
    /// leaves the five attack, defence and hit point limit amends at 0.
    /// </summary>
    public void ResetAllAttrs() => values.Reset(
        (AttrType.MoveSpeed, 1000),
        (AttrType.ActSpeed, 1000),
        (AttrType.Lv, 1),
        (AttrType.HitRatio, 1),
        (AttrType.AtkMulAmend, 1),
        (AttrType.DefMulAmend, 1),
        (AttrType.HpLmtMulAmend, 1),
        (AttrType.PveAtkMulAmend, 1),
        (AttrType.PvpAtkMulAmend, 1),
        (AttrType.ActPointRecoverSpeedAmend, 1));
}
