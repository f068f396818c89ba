namespace EntitySubSystem;

/// <summary>What an entity waits for before it strikes back, thinks again or casts by itself.</summary>
public interface IConditionManager
{
    void RegistCounterSkillCondition(List<int> skillIDs);

    void RegistThinkCondition(List<int> conditionIDs);

    void RegistTriggerSkillCondition(List<int> conditionIDs, List<int> skillIDs);

    void UnregistCondition();
}
