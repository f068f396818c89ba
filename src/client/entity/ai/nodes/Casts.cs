/*
 * Gives behaviour trees their leaves for casting skills, pressing buttons and walking to a skill's
 * target. Each node passes its constructor values to one call on the IAIProc that Proc receives,
 * and returns that call's bool unchanged. A Selector goes on to its next child on false, a
 * Sequence stops there. None of the nodes has room for children, so AddChild ends in the error log
 * of Command.
 */
using AIRuntime;

namespace AIMind;

/// <summary>
/// Under a Selector the order of such nodes is their priority: the next skill gets its turn only
/// when this cast answers false.
/// </summary>
public sealed class UseSkillNode(int skill) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CastSkillBySkillIndex(skill);
}

/// <summary>
/// With a PlayerAIManager true doesn't mean that the series is over: the first press is handled at
/// once, and each later one is set on a timer by the press before it. Count 3 gives one now and two
/// after further intervals, while a Sequence already goes on. Counts of 1 or less press once.
/// </summary>
public sealed class PressIconNode(int icon, int count, int interval) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PressIcon(icon, count, interval);
}

/// <summary>
/// Neither random nor distance is looked at here. The parent gets a single bool and can't tell
/// which of them, or the cast itself, stood in the way.
/// </summary>
public sealed class PackTryToCastSkillNode(int skillIndex, int random, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PackTryToCastSkillBySkillIndex(skillIndex, random, distance);
}

public sealed class PackTryToCastSkillBySkillIDNode(int skillID, int random, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PackTryToCastSkillBySkillID(skillID, random, distance);
}

public sealed class PackTryToCastSkillByTypeNode(int skillType, int random, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PackTryToCastSkillBySkillType(skillType, random, distance);
}

public sealed class PackTryToCastSkillBySkillIDAndLockOnTargetNode(int skillID, int random, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PackTryToCastSkillBySkillIDAndLockOnTarget(skillID, random, distance);
}

public sealed class PackTryToCastSkillBySkillIndexAndLockOnTargetNode(int skillIndex, int random, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PackTryToCastSkillBySkillIndexAndLockOnTarget(skillIndex, random, distance);
}

public sealed class PackTryToCastSkillBySkillTypeAndLockOnTargetNode(int skillType, int random, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.PackTryToCastSkillBySkillTypeAndLockOnTarget(skillType, random, distance);
}

/// <summary>
/// The flag only picks how far to look: true becomes SkillRange, false World.
/// </summary>
public sealed class PackTryToMoveToSkillTargetNode(int skillIndex, int random, bool isUseRange) : Command
{
    public override bool Proc(IAIProc theOwner) =>
        theOwner.PackTryToMoveToTargetBySkillIndex(skillIndex, random, isUseRange ? TargetRangeType.SkillRange : TargetRangeType.World);
}

public sealed class PackTryToMoveToTargetBySkillIDNode(int skillID, int random, bool isUseRange) : Command
{
    public override bool Proc(IAIProc theOwner) =>
        theOwner.PackTryToMoveToTargetBySkillID(skillID, random, isUseRange ? TargetRangeType.SkillRange : TargetRangeType.World);
}

public sealed class PackTryToMoveToTargetBySkillIDAndLockOnTargetNode(int skillID, int random, bool isUseRange) : Command
{
    public override bool Proc(IAIProc theOwner) =>
        theOwner.PackTryToMoveToTargetBySkillIDAndLockOnTarget(skillID, random, isUseRange ? TargetRangeType.SkillRange : TargetRangeType.World);
}

public sealed class PackTryToMoveToTargetBySkillIndexAndLockOnTargetNode(int skillIndex, int random, bool isUseRange) : Command
{
    public override bool Proc(IAIProc theOwner) =>
        theOwner.PackTryToMoveToTargetBySkillIndexAndLockOnTarget(skillIndex, random, isUseRange ? TargetRangeType.SkillRange : TargetRangeType.World);
}

/// <summary>
/// Distance and range are separate: the rule goes to the owner untouched, while isUseRange chooses
/// between SkillRange and World.
/// </summary>
public sealed class PackTryToPressIconNode(int icon, int count, int interval, int random, DistanceRule distance, bool isUseRange) : Command
{
    public override bool Proc(IAIProc theOwner) =>
        theOwner.PackTryToPressIcon(icon, count, interval, random, distance, isUseRange ? TargetRangeType.SkillRange : TargetRangeType.World);
}

public sealed class PackTryToPressIconByLockOnTargetNode(int icon, int count, int interval, int random, DistanceRule distance, bool isUseRange) : Command
{
    public override bool Proc(IAIProc theOwner) =>
        theOwner.PackTryToPressIconByLockOnTarget(icon, count, interval, random, distance, isUseRange ? TargetRangeType.SkillRange : TargetRangeType.World);
}
