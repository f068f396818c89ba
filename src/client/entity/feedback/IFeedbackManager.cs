namespace EntitySubSystem;

/// <summary>What another player's role that the client drives is up to.</summary>
public interface IFeedbackManager
{
    StrategyType CurStrategyType { get; set; }

    int AllStrategyTypeCount { get; }

    void Active();

    void Deactive();
}

public enum StrategyType
{
    None = 0,
    Wander = 1,
    AttackBoss = 2,
    AttackAvatar = 3,
    Escape = 4,
}
