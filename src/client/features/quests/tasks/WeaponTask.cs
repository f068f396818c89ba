namespace Game;

/// <summary>A weapon of the gods is to be won: the second of the targets.</summary>
public class WeaponTask(Package.Task task) : LinkTask(task, 0, -1)
{
    protected override void StartExecute(bool isFastNav)
    {
        if (Targets is [_, var weapon, ..])
        {
            LinkNavigationManager.OpenGodWeaponUI(weapon);
        }
        else
        {
            LogMistake("收集神器任务");
        }
    }
}
