/*
 * Gives behaviour trees their questions about the owner, its target and its skills. Each node
 * passes its values to one call on the IAIProc and returns the answer, which two of them turn
 * round. In a Sequence such a node guards those after it, since the first false ends the walk.
 */
using AIRuntime;

namespace AIMind;

public sealed class CanchangeActNode(string act) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckCanChangeActionTo(act);
}

public sealed class CheckDistanceNode(DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckTargetDistance(distance);
}

public sealed class CheckExitWeakNode : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckExitWeak();
}

/// <summary>
/// isTrue is handed on, not compared here, so the owner's answer has to take it into account
/// already.
/// </summary>
public sealed class CheckIsInStrategyNode(int strategyID, bool isTrue) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckIsInStrategy(strategyID, isTrue);
}

public sealed class CheckPointDistanceNode(int pointID, DistanceRule distance) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckPointDistance(pointID, distance);
}

/// <summary>
/// Not a mere question for a SelfAIManager: while the server isn't enabled it also stops the
/// owner's walk and answers false, which holds back the rest of a Sequence.
/// </summary>
public sealed class CheckSelfNode : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckSelf();
}

public sealed class CheckSelfContainBuffNode(int buffID) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckOwnerContainBuffID(buffID);
}

public sealed class CheckSelfNotContainBuffNode(int buffID) : Command
{
    public override bool Proc(IAIProc theOwner) => !theOwner.CheckOwnerContainBuffID(buffID);
}

public sealed class CheckTargetContainBuffNode(int buffID) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckTargetContainBuffID(buffID);
}

public sealed class DistanceNode(float dis) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckDistanceBetweenOwnerAndTarget(dis);
}

public sealed class RandomNode(int random) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckRandom(random);
}

/// <summary>The skill may be used.</summary>
public sealed class SkillIsCDNode(int skill) : Command
{
    /// <summary>
    /// Turned round, against the node's name: a skill that is cooling down gives false, one that
    /// isn't gives true.
    /// </summary>
    public override bool Proc(IAIProc theOwner) => !theOwner.CheckSkillInCDByIndex(skill);
}

public sealed class TargetInSkillDisNode(int skill) : Command
{
    public override bool Proc(IAIProc theOwner) => theOwner.CheckTargetDistanceBySkillIndex(skill);
}

/// <summary>Something has happened that the owner waits for, and wakes it.</summary>
public sealed class CheckConditionNode(int conditionID) : Command
{
    /// <summary>
    /// Can be read from outside, so that whoever walks a tree through Children learns which
    /// condition the node asks for.
    /// </summary>
    public int ConditionID => conditionID;

    public override bool Proc(IAIProc theOwner) => theOwner.CheckCondition(conditionID);
}
