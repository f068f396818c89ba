namespace Game;

/// <summary>The tasks of the day.</summary>
public partial class DailyTaskManager
{
    public static DailyTaskManager Instance { get; } = new();

    /// <summary>Something runs that ends soon.</summary>
    public bool HasLimitTaskOpen => ActivityCenterManager.Instance.CheckHasActivityOpen();
}
