namespace Game;

public enum NotificationRepeatInterval
{
    None = 0,
    Day = 1,
    Week = 2,
    ForTest = 3,
    ForTest2 = 4,
}

public enum NotificationExecuteMode
{
    Inexact = 0,
    Exact = 1,
    ExactAndAllowWhileIdle = 2,
}

/// <summary>Hands messages to the phone's own clock, which shows them while the game is closed.</summary>
public static class LocalForAndroidManager
{
    /// <summary>What a press on a message opens.</summary>
    private const string MainActivityClassName = "org.game.player.MainActivity";

    private const string LargeIcon = "app_icon";
    private const string SmallIcon = "notify_icon_small";
    private const int Red = 255 * 65536 + 68 * 256 + 68;

    /// <summary>Today at this time.</summary>
    public static void NotificationMessage(int push_id, string message, int hour, int minute, NotificationRepeatInterval repeatInterval) =>
        NotificationMessage(push_id, message, DateTime.Today.AddHours(hour).AddMinutes(minute), repeatInterval);

    public static void NotificationMessage(int push_id, string message, DateTime dst_date, NotificationRepeatInterval repeatInterval)
    {
        var delay = Math.Max(0, (long)(dst_date - DateTime.Now).TotalSeconds) * 1000;
        if (repeatInterval != NotificationRepeatInterval.None)
        {
            NativeCallTools.Notifications?.CallStatic(
                "SetRepeatingNotification", push_id, delay, PushNotificationManager.PUSH_TITLE, message, message, SecondsOf(repeatInterval) * 1000,
                true, true, true, LargeIcon, SmallIcon, Red, MainActivityClassName);
        }
        else if (dst_date > DateTime.Now)
        {
            NativeCallTools.Notifications?.CallStatic(
                "SetNotification", push_id, delay, PushNotificationManager.PUSH_TITLE, message, message,
                true, true, true, LargeIcon, SmallIcon, Red, (int)NotificationExecuteMode.Inexact, MainActivityClassName);
        }
    }

    public static void CancelNotification(int id) => NativeCallTools.Notifications?.CallStatic("CancelNotification", id);

    /// <summary>All that the last run has planned.</summary>
    public static void CleanNotification()
    {
        NativeCallManager.GetPushIDs().ForEach(CancelNotification);
        NativeCallTools.Notifications?.CallStatic("CancelAll");
    }

    private static long SecondsOf(NotificationRepeatInterval interval) => interval switch
    {
        NotificationRepeatInterval.Day => 86400,
        NotificationRepeatInterval.Week => 604800,
        NotificationRepeatInterval.ForTest => 5,
        _ => 60,
    };
}
