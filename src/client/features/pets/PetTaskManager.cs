/*
 * Holds the latest state of each pet task: both server messages go through Update, and
 * CheckIsExistAchieve searches the list.
 */
using Package;

namespace Game;

/// <summary>Tasks that pets do by themselves.</summary>
public partial class PetTaskManager : BaseSubSystemManager
{
    private readonly List<PetTaskInfo> tasks = [];

    public static PetTaskManager Instance { get; } = new();

    /// <summary>One that is done and waits for its reward.</summary>
    public PetTaskInfo? CheckIsExistAchieve() => tasks.Find(static task => task.Status == PetTaskInfo.PetTaskStatus.achieve);

    public override void Release() => tasks.Clear();

    protected override void AddListener()
    {
        Answer<PetTaskInfoNty>(down => down.tasks.ForEach(Update));
        Answer<AchievePetTaskNty>(down => Update(down.task));
    }

    private void Update(PetTaskInfo task)
    {
        // Drops the older entry of the same idx first, so each idx stands once; tasks that a
        // message leaves out stay.
        tasks.RemoveAll(known => known.idx == task.idx);
        tasks.Add(task);
    }
}
