/*
 * Gives behaviour trees their leaves for walking, turning, standing still and changing the action.
 * Each node hands its values to one call on the IAIProc and returns its bool at once, so nothing
 * here waits for an arrival. What has to last over several thinks is kept by the owner, not by the
 * node.
 */
using AIRuntime;

namespace AIMind;

public sealed class MoveToTargetNode(int skill) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToTargetBySkillIndex(skill);
}

public sealed class MoveToSkillEdgeNode(int skill) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToSkillEdgeBySkillIndex(skill);
}

/// <summary>
/// Its mere presence in a mind matters: PlayerAIManager looks for this type, and refuses to press
/// buttons while a warning is pending and the mind contains it. When its turn comes, that manager
/// drops the next timed press and keeps thinkCount as the number of thinks to skip.
/// </summary>
public sealed class MoveToEffectOutsideNode(int thinkCount) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToEffectOutside(thinkCount);
}

public sealed class MoveToCurrentBatchPointNode : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToCurrentBatchPoint();
}

public sealed class MoveToNextPathPointNode : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToCurrentBatchPoint();
}

public sealed class MoveToCurrentBatchPointIgnoreCampNode : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToCurrentBatchPointIgnoreCamp();
}

public sealed class MoveAroundNode(int random, float time) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveAround(random, time);
}

public sealed class MoveBackNode(int random, float time) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveBack(random, time);
}

/// <summary>
/// The tree sets only the three distances; whom to follow is fixed as FollowTargetType.Self.
/// </summary>
public sealed class MoveToFollowTargetNode(float searchRange, float startDistance, float stopDistance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToFollowTarget(FollowTargetType.Self, searchRange, startDistance, stopDistance);
}

public sealed class MoveToPointNode(float x, float z, float range) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveToPoint(x, z, range);
}

public sealed class MoveByPointGroupNode(int pointID) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveByPointGroup(pointID);
}

public sealed class MoveByForward : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveByForward();
}

public sealed class MoveByForwardInThinkCountNode(int thinkCount) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.MoveByForwardInThinkCount(thinkCount);
}

public sealed class StareBlanklyInThinkCountNode(int thinkCount) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.StareBlanklyInThinkCount(thinkCount);
}

public sealed class TurnToRandomDirNode(float angle1, float angle2) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.TurnToRandomDir(angle1, angle2);
}

/// <summary>
/// Doesn't ask first whether the change is allowed; a CanchangeActNode before it in a Sequence
/// does.
/// </summary>
public sealed class ChangeActNode(string act) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.ChangeAction(act);
}
