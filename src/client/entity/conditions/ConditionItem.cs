using GameData;

namespace EntitySubSystem;

/// <summary>Something that an entity waits for, and what it does then.</summary>
public abstract class ConditionItem(Condition conditionData)
{
    public Condition conditionData { get; } = conditionData;

    /// <summary>Whether another does the same for the same reason.</summary>
    public virtual bool IsSame(ConditionItem other) => other.GetType() == GetType() && other.conditionData == conditionData;

    /// <summary>Happens once more. False when it has happened as often as it may.</summary>
    public virtual bool TryUse() => true;

    public abstract void Trigger(EntityParent owner);
}

/// <summary>Lets it think at once, and remember why.</summary>
public sealed class ThinkConditionItem(Condition conditionData) : ConditionItem(conditionData)
{
    private int leftTimes = conditionData.count == 0 ? int.MaxValue : conditionData.count;

    public override bool TryUse() => leftTimes-- > 0;

    public override void Trigger(EntityParent owner)
    {
        owner.LastTriggerConditionID = conditionData.conditionId;
        owner.GetAIManager()?.TryThink();
    }
}

/// <summary>Lets it use a skill, where the client decides that.</summary>
public sealed class SkillConditionItem(Condition conditionData, int skillID) : ConditionItem(conditionData)
{
    private readonly int skillID = skillID;

    public override bool IsSame(ConditionItem other) => base.IsSame(other) && ((SkillConditionItem)other).skillID == skillID;

    public override void Trigger(EntityParent owner)
    {
        if (InstanceManager.IsLocalBattle)
        {
            owner.GetSkillManager()?.ClientCastSkillByID(skillID);
        }
    }
}
