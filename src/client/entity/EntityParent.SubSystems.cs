namespace Game;

/// <summary>One object for each concern: thinking, fighting, skills and so on. Which there are depends on the kind.</summary>
public abstract partial class EntityParent
{
    /// <summary>In the order in which they are created and destroyed.</summary>
    protected readonly XDict<string, ISubSystem> m_subSystems = new();

    public IAIManager? GetAIManager() => FindSubSystem<IAIManager>();

    public IBattleManager? GetBattleManager() => FindSubSystem<IBattleManager>();

    public ISkillManager? GetSkillManager() => FindSubSystem<ISkillManager>();

    public IBuffManager? GetBuffManager() => FindSubSystem<IBuffManager>();

    public IConditionManager? GetConditionManager() => FindSubSystem<IConditionManager>();

    public IWarningManager? GetWarningManager() => FindSubSystem<IWarningManager>();

    public IFeedbackManager? GetFeedbackManager() => FindSubSystem<IFeedbackManager>();

    /// <summary>The kinds add theirs first.</summary>
    protected virtual void InitManager()
    {
        foreach (var subSystem in m_subSystems.Values)
        {
            subSystem.OnCreate(this);
        }
    }

    private void DestroyManager()
    {
        foreach (var subSystem in m_subSystems.Values)
        {
            subSystem.OnDestroy();
        }
        m_subSystems.Clear();
    }

    private T? FindSubSystem<T>() where T : class
    {
        foreach (var subSystem in m_subSystems.Values)
        {
            if (subSystem is T found)
            {
                return found;
            }
        }
        return null;
    }
}
