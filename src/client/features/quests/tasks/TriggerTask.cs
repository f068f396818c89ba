namespace Game;

/// <summary>A task that leads the role to somebody, into a fight or to something.</summary>
public abstract class TriggerTask(Package.Task task) : BaseTask(task)
{
    /// <summary>Whom the work is done with; 0 for nobody.</summary>
    public int TargetNpc { get; protected set; }

    /// <summary>The task itself has sent the role on its way, and acts on arrival.</summary>
    protected bool IsAutoNav { get; set; }

    /// <summary>The work has begun and waits for somebody, or for the end of a fight.</summary>
    protected bool IsTrigger { get; set; }

    protected override void OnStopExecuteTask()
    {
        base.OnStopExecuteTask();
        if (IsActive)
        {
            IsAutoNav = false;
        }
    }
}
