namespace EntitySubSystem;

/// <summary>Something has happened in a fight that entities may have waited for.</summary>
public class ConditionMessage
{
    public ConditionType type { get; init; }

    /// <summary>To whom it happened; null where it happened to nobody.</summary>
    public EntityParent? announcer { get; init; }

    public void Broadcast() => EventDispatcher.Broadcast(ConditionManagerEvent.CheckCondition, this);
}

public class AttrChangeConditionMessage : ConditionMessage
{
    public AttrType attrType { get; init; }

    /// <summary>Of its limit; 1 is full.</summary>
    public double oldPercentage { get; init; }

    public double curPercentage { get; init; }

    public long oldValue { get; init; }

    public long curValue { get; init; }
}

/// <summary>The tables use the same numbers.</summary>
public enum ConditionType
{
    UnderDamageEffect = 1,
    AttrChange = 2,
    BecameSkillTarget = 3,
    EnterBattleField = 4,
    ExitBattleField = 5,
    Alert = 6,
    AddBuff = 7,
    CGComplete = 8,
    RangeTrigger = 9,
    CauseDamageEffect = 10,
    SummonPet = 11,
    CauseCrit = 12,
    CauseMiss = 13,
    CauseParry = 14,
    UnderCrit = 15,
    UnderMiss = 16,
    UnderParry = 17,
    UseSkill = 100,
}

public static class ConditionManagerEvent
{
    public const string CheckCondition = "ConditionManagerEvent.CheckTriggerCondition";
}
