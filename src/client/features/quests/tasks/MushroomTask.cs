namespace Game;

/// <summary>For the event with the mushrooms, while it runs.</summary>
public class MushroomTask(Package.Task task) : LinkTask(task, 0, -1)
{
    private const int Event = 10003;
    private const int NotRunningText = 530523;

    protected override void StartExecute(bool isFastNav)
    {
        if (ActivityCenterManager.Instance.CheckActivityIsOpen(Event))
        {
            LinkNavigationManager.OpenMushroomHitUI();
        }
        else
        {
            Toast.Show(NotRunningText);
        }
    }
}
