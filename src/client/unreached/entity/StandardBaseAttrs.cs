/*
 * Gathers the attribute groups into one set whose values live in the base, keyed by AttrType; the
 * properties are typed views of them. Construction hands the base its types and then resets them
 * to starting values. Copying builds a fresh set and assigns the other's values over it. Five
 * kinds of points are treated apart: assignment leaves them out, and a reset passes their present
 * values back in.
 */
using GameData;

namespace Game;

/// <summary>Everything that an entity can have a number of, in one set.</summary>
public sealed class StandardBaseAttrs : BattleBaseAttrExtend, IStandardBaseAttr
{
    /// <summary>
    /// Must stand before Assigned, which uses it: static fields are initialised in textual order,
    /// and Except would throw on a null list. A type added here must also be named in
    /// ResetAllAttrs, or a reset no longer hands its present value back.
    /// </summary>
    private static readonly AttrType[] Kept =
    [
        AttrType.CompetitiveCurrency, AttrType.KuaFuCompetitiveCurrency, AttrType.FriendshipPoint,
        AttrType.SkillPoint, AttrType.Reputation,
    ];

    /// <summary>
    /// The types that AssignAllAttrs copies, in this order, so the Current group is written last.
    /// AttrKinds.Real is not among the groups listed, although the constructor gives it to the
    /// base.
    /// </summary>
    private static readonly AttrType[] Assigned =
        [.. AttrKinds.Simple, .. AttrKinds.Developed, .. AttrKinds.Town.Except(Kept), .. AttrKinds.Battle, .. AttrKinds.Current];

    /// <summary>
    /// The base must know the types before the reset, which already reads the five kept points
    /// through their properties.
    /// </summary>
    public StandardBaseAttrs()
        : base([.. Assigned, .. Kept, .. AttrKinds.Real]) => ResetAllAttrs();

    /// <summary>
    /// Starts from the reset values and then takes over the assigned types. The kept points are not
    /// taken over: a source with 50 SkillPoint doesn't hand them to its copy.
    /// </summary>
    public StandardBaseAttrs(StandardBaseAttrs other)
        : this() => AssignAllAttrs(other);

    public long Exp { get => GetValue(AttrType.Exp); set => SetValue(AttrType.Exp, value); }
    public long ExpLmt { get => GetValue(AttrType.ExpLmt); set => SetValue(AttrType.ExpLmt, value); }
    public int Energy { get => GetInt(AttrType.Energy); set => SetValue(AttrType.Energy, value); }
    public int EnergyLmt { get => GetInt(AttrType.EnergyLmt); set => SetValue(AttrType.EnergyLmt, value); }
    public int Diamond { get => GetInt(AttrType.Diamond); set => SetValue(AttrType.Diamond, value); }
    public long Gold { get => GetValue(AttrType.Gold); set => SetValue(AttrType.Gold, value); }
    public int RechargeDiamond { get => GetInt(AttrType.RechargeDiamond); set => SetValue(AttrType.RechargeDiamond, value); }
    public int Honor { get => GetInt(AttrType.Honor); set => SetValue(AttrType.Honor, value); }
    public int CompetitiveCurrency { get => GetInt(AttrType.CompetitiveCurrency); set => SetValue(AttrType.CompetitiveCurrency, value); }
    public int KuaFuCompetitiveCurrency { get => GetInt(AttrType.KuaFuCompetitiveCurrency); set => SetValue(AttrType.KuaFuCompetitiveCurrency, value); }
    public int FriendshipPoint { get => GetInt(AttrType.FriendshipPoint); set => SetValue(AttrType.FriendshipPoint, value); }
    public long SkillPoint { get => GetValue(AttrType.SkillPoint); set => SetValue(AttrType.SkillPoint, value); }
    public long Reputation { get => GetValue(AttrType.Reputation); set => SetValue(AttrType.Reputation, value); }

    /// <summary>
    /// Null gives null; otherwise the result is a separate set, without the source's kept points.
    /// </summary>
    public static StandardBaseAttrs? CopyAllAttrs(StandardBaseAttrs? origin) => origin == null ? null : new StandardBaseAttrs(origin);

    /// <summary>The points that only some modes give stay as they are, here and in a reset.</summary>
    public void AssignAllAttrs(StandardBaseAttrs origin)
    {
        foreach (var type in Assigned)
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
        (AttrType.RealActionSpeed, 1000),
        (AttrType.CompetitiveCurrency, CompetitiveCurrency),
        (AttrType.KuaFuCompetitiveCurrency, KuaFuCompetitiveCurrency),
        (AttrType.FriendshipPoint, FriendshipPoint),
        (AttrType.SkillPoint, SkillPoint),
        (AttrType.Reputation, Reputation));
}
