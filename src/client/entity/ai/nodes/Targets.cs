/*
 * Gives behaviour trees their leaves for choosing the owner's target or the type of enemy it looks
 * for. The choice stays with the owner, so in a Sequence they belong before the nodes that measure
 * or attack the target.
 */
using AIRuntime;

namespace AIMind;

public sealed class SetTargetByLockOnTargetNode(int skillIndex, bool isUseRushDistance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.SetTargetFromLockOnTargetBySkillIndex(skillIndex, TargetRangeType.SkillRange, isUseRushDistance);
}

public sealed class SetEnemyTargetTypeNode(int mode) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.SetEnemyTargetType(mode);
}

public sealed class ResetEnemyTargetTypeNode : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.ResetEnemyTargetType();
}

public sealed class FindValidTargetNode(int skill, bool useRang) : Command
{
    /// <summary>Half of the time the target stays the one before.</summary>
    internal const float ReuseRate = 50;

    public override bool Proc(IAIProc theOwner) =>
        theOwner.SetTargetBySkillIndex(skill, useRang ? TargetRangeType.SkillRange : TargetRangeType.World, false, ReuseRate);
}

public sealed class SearchAvailableTargetNode(int skillIndex, bool isUseSkillRange, bool isUseConfigRange) : Command
{
    /// <summary>
    /// Worked out once, as the flags can't change. isUseConfigRange wins: both flags true give
    /// Configure, only isUseSkillRange gives SkillRange, and none gives World.
    /// </summary>
    private readonly TargetRangeType range =
        isUseConfigRange ? TargetRangeType.Configure : isUseSkillRange ? TargetRangeType.SkillRange : TargetRangeType.World;

    public override bool Proc(IAIProc theOwner) => theOwner.SetTargetBySkillIndex(skillIndex, range, false, FindValidTargetNode.ReuseRate);
}
