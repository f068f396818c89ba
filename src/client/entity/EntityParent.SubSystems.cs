namespace Game;

/// <summary>One object for each concern: thinking, fighting, skills and so on. Which there are depends on the kind.</summary>
public abstract partial class EntityParent
{
    /// <summary>In the order in which they are created and destroyed.</summary>
    private ISubSystem[] subSystems = [];

    public IAIManager? GetAIManager() => FindSubSystem<IAIManager>();

    public ISkillManager? GetSkillManager() => FindSubSystem<ISkillManager>();

    public IBuffManager? GetBuffManager() => FindSubSystem<IBuffManager>();

    public IConditionManager? GetConditionManager() => FindSubSystem<IConditionManager>();

    public IWarningManager? GetWarningManager() => FindSubSystem<IWarningManager>();

    public IFeedbackManager? GetFeedbackManager() => FindSubSystem<IFeedbackManager>();

    protected virtual ISubSystem[] CreateSubSystems() => [];

    private void InitManager()
    {
        subSystems = CreateSubSystems();
        foreach (var subSystem in subSystems)
        {
            subSystem.OnCreate(this);
        }
    }

    private void DestroyManager()
    {
        foreach (var subSystem in subSystems)
        {
            subSystem.OnDestroy();
        }
        subSystems = [];
    }

    private T? FindSubSystem<T>() where T : class
    {
        foreach (var subSystem in subSystems)
        {
            if (subSystem is T found)
            {
                return found;
            }
        }
        return null;
    }
}
