namespace AIMind;

/// <summary>
/// What a mind can ask and do; its behaviour tree decides when. Everything answers whether it held or was done.
/// Skills are named by their id, by the slot that they stand in, or by a type of which one is drawn.
/// "Random" is a chance in percent, "Pack" does all that belongs to a deed, from the choice of the target on.
/// </summary>
public interface IAIProc
{
    /// <summary>Whether it is free to decide anything.</summary>
    bool CheckSelf();
    bool CheckCondition(int conditionID);
    bool CheckRandom(int random);
    bool CheckOwnerContainBuffID(int buffID);
    bool CheckTargetContainBuffID(int buffID);

    /// <summary>True while the skill may not be used.</summary>
    bool CheckSkillInCDByIndex(int skillIndex);
    bool CheckTargetDistanceBySkillIndex(int skillIndex);
    bool CheckTargetDistance(DistanceRule rule);
    bool CheckDistanceBetweenOwnerAndTarget(float distance);
    bool CheckPointDistance(int pointID, DistanceRule rule);
    bool CheckCanChangeActionTo(string newAct);
    bool CheckExitWeak();
    bool CheckIsInStrategy(int strategyID, bool isTrue);

    bool SetEnemyTargetType(int mode);
    bool ResetEnemyTargetType();

    /// <param name="reuseRate">the chance that the target stays the one before</param>
    bool SetTargetBySkillID(int skillID, TargetRangeType rangeType, bool isUseRushDistance, float reuseRate);
    bool SetTargetBySkillIndex(int skillIndex, TargetRangeType rangeType, bool isUseRushDistance, float reuseRate);
    bool SetTargetBySkillType(int skillType, TargetRangeType rangeType, bool isUseRushDistance, float reuseRate);
    bool SetTargetFromLockOnTargetBySkillID(int skillID, TargetRangeType rangeType, bool isUseRushDistance);
    bool SetTargetFromLockOnTargetBySkillIndex(int skillIndex, TargetRangeType rangeType, bool isUseRushDistance);
    bool SetTargetFromLockOnTargetBySkillType(int skillType, TargetRangeType rangeType, bool isUseRushDistance);

    bool MoveToTargetBySkillID(int skillID);
    bool MoveToTargetBySkillIndex(int skillIndex);
    bool MoveToTargetBySkillType(int skillType);
    bool MoveToSkillEdgeBySkillID(int skillID);
    bool MoveToSkillEdgeBySkillIndex(int skillIndex);
    bool MoveToSkillEdgeBySkillType(int skillType);

    /// <summary>Out of what is about to be struck.</summary>
    bool MoveToEffectOutside(int thinkCount);
    bool MoveToCurrentBatchPoint();
    bool MoveToCurrentBatchPointIgnoreCamp();

    /// <param name="time">seconds</param>
    bool MoveAround(int random, float time);
    bool MoveBack(int random, float time);
    bool MoveToFollowTarget(FollowTargetType followTargetType, float searchRange, float startDistance, float stopDistance);
    bool MoveToPoint(float x, float z, float range);
    bool MoveByPointGroup(int pointID);
    bool MoveByForward();
    bool MoveByForwardInThinkCount(int thinkCount);
    bool StareBlanklyInThinkCount(int thinkCount);
    bool TurnToRandomDir(float angle1, float angle2);
    bool ChangeAction(string newAct);

    bool CastSkillBySkillID(int skillID);
    bool CastSkillBySkillIndex(int skillIndex);
    bool CastSkillBySkillType(int skillType);

    /// <summary>As a player presses a button, so many times with milliseconds between.</summary>
    bool PressIcon(int icon, int count, int interval);

    bool PackTryToCastSkillBySkillID(int skillID, int random, DistanceRule rule);
    bool PackTryToCastSkillBySkillIndex(int skillIndex, int random, DistanceRule rule);
    bool PackTryToCastSkillBySkillType(int skillType, int random, DistanceRule rule);
    bool PackTryToPressIcon(int skillIndex, int count, int interval, int random, DistanceRule rule, TargetRangeType rangeType);
    bool PackTryToMoveToTargetBySkillID(int skillID, int random, TargetRangeType rangeType);
    bool PackTryToMoveToTargetBySkillIndex(int skillIndex, int random, TargetRangeType rangeType);
    bool PackTryToMoveToTargetBySkillType(int skillType, int random, TargetRangeType rangeType);

    /// <summary>The same at the target that the player has locked.</summary>
    bool PackTryToCastSkillBySkillIDAndLockOnTarget(int skillID, int random, DistanceRule rule);
    bool PackTryToCastSkillBySkillIndexAndLockOnTarget(int skillIndex, int random, DistanceRule rule);
    bool PackTryToCastSkillBySkillTypeAndLockOnTarget(int skillType, int random, DistanceRule rule);
    bool PackTryToPressIconByLockOnTarget(int skillIndex, int count, int interval, int random, DistanceRule rule, TargetRangeType rangeType);
    bool PackTryToMoveToTargetBySkillIDAndLockOnTarget(int skillID, int random, TargetRangeType rangeType);
    bool PackTryToMoveToTargetBySkillIndexAndLockOnTarget(int skillIndex, int random, TargetRangeType rangeType);
    bool PackTryToMoveToTargetBySkillTypeAndLockOnTarget(int skillType, int random, TargetRangeType rangeType);
}

public enum FollowTargetType
{
    /// <summary>The player's role.</summary>
    Self = 0,
    OtherPlayer = 1,
    Boss = 2,
}
