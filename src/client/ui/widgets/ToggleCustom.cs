namespace Game;

/// <summary>The game's toggle: it asks the input lock and clicks audibly.</summary>
public class ToggleCustom : Toggle
{
    public override void OnPointerClick(PointerEvent e)
    {
        if (UIStateSystem.IsEventSystemLock(false))
        {
            return;
        }
        base.OnPointerClick(e);
        SoundManager.PlayUI(SceneObject);
        UIStateSystem.LockOfClickInterval(0);
    }
}
