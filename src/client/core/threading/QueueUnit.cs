namespace Game;

/// <summary>A view action that waits for its occasion.</summary>
public class QueueUnit
{
    public Action action;
    public uint queueId;

    /// <summary>The higher runs first.</summary>
    public uint priority;

    public PopCondition condition;

    public void JustCall() => action?.Invoke();
}

public enum PopCondition
{
    None = 0,
    BackToCity = 1,
    BattlePassUI_EndAnim = 2,
    NoGuide = 3,
}
