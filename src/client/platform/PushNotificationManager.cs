namespace Game;

/// <summary>Messages that the phone shows while the game is closed.</summary>
public partial class PushNotificationManager
{
    public static PushNotificationManager Instance { get; } = new();

    private bool IsHasOpenPushSystem { get; set; }

    /// <summary>Leads once to what the message was about that the player pressed; true when there was one.</summary>
    public bool OpenPushSystem()
    {
        if (IsHasOpenPushSystem)
        {
            return false;
        }
        IsHasOpenPushSystem = true;
        var system = NativeCallManager.GetPushID();
        if (system <= 0)
        {
            return false;
        }
        GuideManager.Instance.out_system_lock = true;
        LinkNavigationManager.SystemLink(system, false, () => GuideManager.Instance.out_system_lock = false);
        return true;
    }
}
