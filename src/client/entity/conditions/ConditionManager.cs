using GameData;

namespace EntitySubSystem;

/// <summary>What an entity waits for in a fight: everybody hears of everything, and acts on what fits.</summary>
public class ConditionManager : SubSystem, IConditionManager
{
    private readonly Dictionary<ConditionType, List<ConditionItem>> conditionTable = [];

    /// <summary>Of those who act a little later.</summary>
    private readonly HashSet<uint> conditionTimer = [];

    public override void OnDestroy()
    {
        base.OnDestroy();
        foreach (var timer in conditionTimer)
        {
            TimerHeap.DelTimer(timer);
        }
    }

    public void RegistThinkCondition(List<int> conditionIDs)
    {
        foreach (var conditionID in conditionIDs)
        {
            Add(conditionID, condition => new ThinkConditionItem(condition));
        }
    }

    public void RegistCounterSkillCondition(List<int> skillIDs)
    {
        foreach (var skillID in skillIDs)
        {
            if (skillID != 0 && DataReader<Skill>.Get(skillID) is { type3: ConditionCheck.CounterSkill } skill)
            {
                Add(skill.conditionId, condition => new SkillConditionItem(condition, skillID));
            }
        }
    }

    public void RegistTriggerSkillCondition(List<int> conditionIDs, List<int> skillIDs)
    {
        foreach (var (conditionID, skillID) in conditionIDs.Zip(skillIDs))
        {
            Add(conditionID, condition => new SkillConditionItem(condition, skillID));
        }
    }

    public void UnregistCondition() => conditionTable.Clear();

    protected override void AddListeners() => Listen<ConditionMessage>(ConditionManagerEvent.CheckCondition, CheckCondition);

    /// <summary>Skills and minds come here again whenever they change.</summary>
    private void Add(int conditionID, Func<Condition, ConditionItem> create)
    {
        if (conditionID == 0 || DataReader<Condition>.Get(conditionID) is not { occasion: not 0 } condition)
        {
            return;
        }
        var type = (ConditionType)condition.occasion;
        if (!conditionTable.TryGetValue(type, out var items))
        {
            conditionTable.Add(type, items = []);
        }
        var item = create(condition);
        if (!items.Exists(item.IsSame))
        {
            items.Add(item);
        }
    }

    private void CheckCondition(ConditionMessage message)
    {
        if (!conditionTable.TryGetValue(message.type, out var items))
        {
            return;
        }
        // What it does now can give it more to wait for.
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            if (ConditionCheck.Holds(GameTables.Instance, item.conditionData, message, owner) && item.TryUse())
            {
                Trigger(item);
            }
        }
    }

    private void Trigger(ConditionItem item)
    {
        if (item.conditionData.delay < 1)
        {
            item.Trigger(owner);
            return;
        }
        uint timer = 0;
        timer = TimerHeap.AddTimer((uint)item.conditionData.delay, 0, () =>
        {
            conditionTimer.Remove(timer);
            item.Trigger(owner);
        });
        conditionTimer.Add(timer);
    }
}
