namespace Game;

/// <summary>The main tasks of the role.</summary>
public partial class MainTaskManager
{
    public static readonly MainTaskManager Instance = new();

    public void StopToNPC(bool isStopAuto) => EventDispatcher.Broadcast(GuideManager.EventNames.OnEndNav);

    /// <summary>The task that the task view shows.</summary>
    public int CurTaskId { get; set; }

    public int RingTaskId { get; set; }

    /// <summary>False when there is no such task to do.</summary>
    public bool ExecuteTask(int taskId, bool isFast) => false;

    public bool IsFinishedTask(int taskId) => false;

    /// <summary>The task under way leads into this instance.</summary>
    public bool IsGoingTask(int instanceID) => false;

    public static class EventNames
    {
        /// <summary>The role has come to town for the first time since its login.</summary>
        public const string ReTriggerTaskOfLogin = "ReTriggerTaskOfLogin";
    }
}
