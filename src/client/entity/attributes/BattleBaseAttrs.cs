/*
 * Fills a fighter's numbers from a server record, from the player's town numbers, from another
 * fighter or from the backup. The first three walk Assigned, the backup its own shorter list. None
 * of these lists includes the real limits and speeds, so those have to be set separately.
 */
using Package;

namespace Game;

/// <summary>The numbers of everybody who can fight.</summary>
public sealed class BattleBaseAttrs : BattleBaseAttrExtend
{
    private static readonly AttrType[] Assigned =
        [.. AttrKinds.Simple, .. AttrKinds.Developed, .. AttrKinds.Battle, .. AttrKinds.Current];

    public BattleBaseAttrs()
        : base([.. Assigned, .. AttrKinds.Real])
    {
        // The reset puts HitRatio at 1, so the 1000 has to come after it.
        ResetAllAttrs();
        // Per mille; the server resets it to 1.
        HitRatio = 1000;
    }

    public static BattleBaseAttrs? CopyAllAttrs(BattleBaseAttrs? origin)
    {
        if (origin == null)
        {
            return null;
        }
        var copy = new BattleBaseAttrs();
        // The real limits and speeds aren't copied by this call; the copy has them from its
        // constructor.
        copy.AssignAllAttrs(origin);
        return copy;
    }

    public void AssignAllAttrs(BattleBaseInfo origin)
    {
        foreach (var type in Assigned)
        {
            Assign(type, AttrRecords.Get(origin, type));
        }
    }

    /// <summary>The player goes into battle unhurt and without what only lasts for a battle.</summary>
    public void AssignAllAttrs(CityBaseAttrs origin)
    {
        foreach (var type in Assigned)
        {
            SetValue(type, AtBattleStart(origin, type));
        }
    }

    public void AssignAllAttrs(BattleBaseAttrs origin)
    {
        foreach (var type in Assigned)
        {
            SetValue(type, origin.GetValue(type));
        }
    }

    /// <summary>Hit points, VP and action points stay as they are.</summary>
    public void AssignAllAttrs(BackUpBattleBaseAttrs origin)
    {
        foreach (var type in origin.Types)
        {
            SetValue(type, origin.GetValue(type));
        }
    }

    /// <summary>Tells nobody.</summary>
    public void ResetAllAttrs() => Reset(
        (AttrType.MoveSpeed, 1000),
        (AttrType.ActSpeed, 1000),
        (AttrType.Lv, 1),
        (AttrType.HitRatio, 1),
        (AttrType.ActPointRecoverSpeedAmend, 1),
        (AttrType.RealHpLmt, 1),
        (AttrType.RealMoveSpeed, 1000),
        (AttrType.RealActionSpeed, 1000));

    /// <summary>
    /// Hit points and VP start at the limit with its amend: HpLmt 2000 with HpLmtMulAmend 100 gives
    /// 1.1 * 2000 = 2200, and a fraction is cut off. Battle kinds and ActPoint become 0 without
    /// asking the town, whose lists don't include them and which reports kinds it lacks. The arms
    /// above the last one are exceptions to it, so they must stay before it.
    /// </summary>
    private static long AtBattleStart(CityBaseAttrs town, AttrType type) => type switch
    {
        AttrType.Hp => (long)((1 + town.HpLmtMulAmend * BaseAttrConst.Permillage) * town.HpLmt),
        AttrType.Vp => (int)((1 + town.VpLmtMulAmend * BaseAttrConst.Permillage) * town.VpLmt),
        AttrType.ActPointLmt => 10,
        AttrType.WaterBuffAddProbAddAmend or AttrType.WaterBuffDurTimeAddAmend => 0,
        AttrType.ThunderBuffAddProbAddAmend or AttrType.ThunderBuffDurTimeAddAmend => 0,
        _ => AttrKinds.Battle.Contains(type) || type == AttrType.ActPoint ? 0 : town.GetValue(type),
    };
}
