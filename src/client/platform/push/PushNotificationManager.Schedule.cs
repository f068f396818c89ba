using System.Globalization;
using GameData;

namespace Game;

/// <summary>What the phone is to say after the player has left: planned at the end of each run, and taken back at the next start.</summary>
public sealed partial class PushNotificationManager
{
    private const int Daily = 0;
    private const int DaysOfWeek = 7;

    /// <summary>The title of every message.</summary>
    public const string PUSH_TITLE = LaunchOptions.Title;

    public void DoOnApplicationQuit()
    {
        RefreshTagsToSDK();
        NotificationOffline(OffHookManager.Instance.GetOffHookHasTime());
        NotificationOfflineCall();
        NotificationActivity(PushID.HIT_MOUSE);
        NotificationActivity(PushID.GUMU);
        NotificationActivity(PushID.MEM_COLLAB);
        NotificationGuild(PushID.GUILD_BOSS);
        NotificationGuild(PushID.GUILD_QUESTION);
        NativeCallManager.SavePushIDs();
    }

    /// <summary>The next time that a clock shows it.</summary>
    /// <param name="dayOfWeek">1 for Monday to 7; 0 for any day</param>
    /// <param name="time">hour:minute</param>
    public static DateTime GetDateTime(int dayOfWeek, string time, DateTime now)
    {
        var parts = time.Split(':');
        var next = now.Date.AddHours(Number(parts, 0)).AddMinutes(Number(parts, 1));
        if (dayOfWeek != Daily)
        {
            next = next.AddDays((dayOfWeek - (int)next.DayOfWeek + DaysOfWeek) % DaysOfWeek);
        }
        return next > now ? next : next.AddDays(dayOfWeek == Daily ? 1 : DaysOfWeek);

        static int Number(string[] parts, int index) =>
            index < parts.Length && int.TryParse(parts[index], CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    private static DateTime GetDateTime(int dayOfWeek, string time) => GetDateTime(dayOfWeek, time, DateTime.Now);

    private bool IsWanted(int pushId) => IsLocalPushOn(pushId) && IsSystemOn(pushId, 1) && GetItemSetting(pushId);

    private static void Plan(int id, TuiSongTongZhi row, DateTime date, NotificationRepeatInterval repeat) =>
        NativeCallManager.NotificationMessage(id, Words.Of(row.detail), date, repeat);

    /// <summary>The hours in which the role learns by itself are over.</summary>
    private void NotificationOffline(int seconds)
    {
        if (seconds > 0 && IsWanted(PushID.OFFLINE_HOOK))
        {
            Debuger.Info("[离线挂机], seconds = " + seconds);
            Plan(PushID.OFFLINE_HOOK, Row(PushID.OFFLINE_HOOK)!, DateTime.Now.AddSeconds(seconds), NotificationRepeatInterval.None);
        }
    }

    /// <summary>Calls somebody back who is about to be able to have such hours.</summary>
    private void NotificationOfflineCall()
    {
        if (IsLocalPushOn(PushID.OFFLINE_CALL) && !IsSystemOn(PushID.OFFLINE_CALL, 1) && Row(PushID.OFFLINE_CALL) is { } row
            && GameTables.Instance.Row<SystemOpen>(SystemID.OffHook) is { } system)
        {
            var text = Words.Of(row.detail, system.level);
            NativeCallManager.NotificationMessage(row.id, text, DateTime.Now.AddMinutes(row.early), NotificationRepeatInterval.None);
        }
    }

    private void NotificationActivity(int pushId)
    {
        if (!IsWanted(pushId) || Row(pushId) is not { activityid: > 0 } row || ActivityCenterManager.GetActivityCfgData(row.activityid) is not { } activity)
        {
            return;
        }
        var isDaily = activity.date.Count == DaysOfWeek;
        var id = row.id * 100;
        foreach (var day in isDaily ? [Daily] : activity.date)
        {
            foreach (var time in activity.starttime)
            {
                Plan(id++, row, GetDateTime(day, time), isDaily ? NotificationRepeatInterval.Day : NotificationRepeatInterval.Week);
            }
        }
    }

    /// <summary>Both begin when the field of the guilds opens.</summary>
    private void NotificationGuild(int pushId)
    {
        if (GuildManager.Instance.IsJoinInGuild() && IsWanted(pushId) && GameTables.Instance.Row<GongHuiXinXi>("QuestionTime") is { value.Length: > 0 } hours)
        {
            Plan(pushId, Row(pushId)!, GetDateTime(Daily, hours.value.Split(',')[0]), NotificationRepeatInterval.Day);
        }
    }
}
