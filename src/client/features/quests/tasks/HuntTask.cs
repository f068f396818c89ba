namespace Game;

/// <summary>Monsters are to be hunted on the grounds that the second of the targets names.</summary>
public class HuntTask(Package.Task task) : LinkTask(task, 0, -1)
{
    protected override void StartExecute(bool isFastNav)
    {
        if (Targets is [_, var ground, ..])
        {
            LinkNavigationManager.OpenHuntUI(ground);
        }
        else
        {
            LogMistake("挂机任务");
        }
    }
}
