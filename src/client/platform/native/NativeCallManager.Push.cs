using System.Globalization;

namespace Game;

/// <summary>Messages that reach the phone while the game is closed.</summary>
public static partial class NativeCallManager
{
    public const string PUSH_ID_NAME = "LOCAL_PUSH_ID";

    private static readonly List<string> gt_tags = [];

    /// <summary>What this run has planned; null before the first.</summary>
    private static List<int>? m_allIds;

    /// <summary>What the last run has planned is out of date.</summary>
    public static void Init()
    {
        m_allIds = null;
        LocalForAndroidManager.CleanNotification();
    }

    /// <summary>Messages to the phone go to this account from now on.</summary>
    public static void RegisterPush(string account)
    {
        PushNotificationManager.Instance.SendUpdateGTToken();
        NativeCallTools.Call("registerPush", account);
    }

    /// <summary>The system that the message is about with which the player started the game; 0 without one.</summary>
    public static int GetPushID() => NativeCallTools.Call<int>("getPushID");

    public static string GetGTToken() => NativeCallTools.Call<string>("getToken_GT") ?? "";

    /// <summary>The phone hears of it with <see cref="SetGTTags"/>.</summary>
    public static void SetPushTag(string tag)
    {
        if (!gt_tags.Contains(tag))
        {
            gt_tags.Add(tag);
        }
    }

    public static void DeletePushTag(string tag) => gt_tags.Remove(tag);

    public static void SetGTTags() => NativeCallTools.Call("setTag_GT", string.Join(';', gt_tags));

    public static void NotificationMessage(int push_id, string message, int hour, int minute, NotificationRepeatInterval repeatInterval)
    {
        SavePushIDs(push_id);
        LocalForAndroidManager.NotificationMessage(push_id, message, hour, minute, repeatInterval);
    }

    public static void NotificationMessage(int push_id, string message, DateTime date, NotificationRepeatInterval repeatInterval)
    {
        SavePushIDs(push_id);
        LocalForAndroidManager.NotificationMessage(push_id, message, date, repeatInterval);
    }

    public static void SavePushIDs(int push_id)
    {
        m_allIds ??= [];
        if (!m_allIds.Contains(push_id))
        {
            m_allIds.Add(push_id);
        }
    }

    /// <summary>For the next start.</summary>
    public static void SavePushIDs()
    {
        if (m_allIds != null)
        {
            LocalStorage.SetString(PUSH_ID_NAME, string.Join(';', m_allIds));
        }
    }

    public static List<int> GetPushIDs() =>
        [.. LocalStorage.GetString(PUSH_ID_NAME).Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static id => int.Parse(id, CultureInfo.InvariantCulture))];
}
