/*
 * Commands about the installed app and what surrounds it: package and signature, version files,
 * updates, the publisher's SDK, notifications and voice. Those that report do so through Tell, or
 * through Show where the native log is to have the words too. Several others only set static
 * switches that are read elsewhere later; UpdatePatch sets its switches and then starts the client
 * over.
 */
using GameData;

namespace Game;

/// <summary>The phone and its publisher, updates and servers.</summary>
internal static class GMPlatformCommands
{
    /// <summary>
    /// The row of TuiSongTongZhi whose text the trial notifications carry.
    /// </summary>
    private const int CallBack = 8;

    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["apkmd5"] = static _ =>
        {
            Tell("apkmd5");
            // On other platforms the command writes only its own name, as there is no package to
            // hash.
            if (Application.Platform == Platform.Android)
            {
                Show("apk md5: " + MD5Util.EncryptFile(Application.DataPath));
                // Without signatures an empty array is hashed, so a line is written in that case
                // too.
                Show("signatures md5: " + Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(NativeCallManager.GetAndroidSignatures() ?? [])));
            }
        },
        ["pkgname"] = static _ => Tell("apk package name: " + NativeCallManager.GetAndroidPackageName()),
        ["versioncode"] = static _ => Tell("versionCode :" + NativeCallManager.GetVersionCode()),
        ["preloadend"] = static _ => Tell(LoginLoadingRes.Instance is { } loading
            ? $"preloadend: {loading.LoadEndFlag}    allEndFlag: {loading.AllEndFlag}"
            : "LoginLoadingRes.Instance == null"),
        ["uselan"] = static _ =>
        {
            Tell("uselan");
            // Only makes sure that the file exists: what is already in it is kept, and the handle
            // is closed at once.
            File.OpenHandle(AppConst.UseLanFilePath, FileMode.OpenOrCreate).Dispose();
        },
        ["updatepatch"] = UpdatePatch,
        ["updatestate"] = static _ => Tell("state :" + (UpdateState?)GameManager.Instance.CurrentUpdateManager?.CurrentState?.StateID),
        ["clearversion"] = static _ =>
        {
            Tell("clearversion");
            // A file that is already gone is no error for File.Delete, so the command can be
            // repeated.
            File.Delete(AppConst.GetPath("CoreVersion"));
            File.Delete(AppConst.GetPath("ExtendVersion"));
        },
        ["iseetestserver"] = static _ => UpdateManager.bShowTestServer = true,
        ["uselocalserver"] = static line => AppConst.UseLocalServer = line.Number(0) == 1,
        ["sdk"] = static line =>
        {
            // TryParse leaves zero when it fails. "sdk 5" allows the change, sets type 5 and
            // fetches the server list again; "sdk" alone forbids it, sets type 0 and fetches
            // nothing.
            SDKManager.IsCanChangeSDKType = int.TryParse(line.Rest, out var channel);
            SDKManager.TestSDKType = channel;
            if (SDKManager.IsCanChangeSDKType)
            {
                LoginManager.Instance.GetServerListFile(LoginManager.AddressType.DOMAIN);
            }
        },
        ["openkf"] = static _ => SDKManager.Instance.OpenKF(),
        ["closekf"] = static _ => SDKManager.Instance.CloseKF(),
        ["pushadd1"] = static _ => PushNotificationManager.Instance.SetPushTag(PushNotificationManager.PushTag.USER_L_GUILD_BATTLE),
        ["pushdel1"] = static _ => PushNotificationManager.Instance.DeletePushTag(PushNotificationManager.PushTag.USER_L_GUILD_BATTLE),
        ["pushl"] = static _ =>
        {
            // The ids 100 to 400 are the ones "cleanlocal2" cancels, so the two lists must change
            // together. The notes are due after 10, 20, 30 and 40 seconds; the last two then
            // repeat by day and by week.
            PushNotification(100, 10, NotificationRepeatInterval.None);
            PushNotification(200, 20, NotificationRepeatInterval.None);
            PushNotification(300, 30, NotificationRepeatInterval.Day);
            PushNotification(400, 40, NotificationRepeatInterval.Week);
        },
        ["cleanlocal1"] = static _ => LocalForAndroidManager.CleanNotification(),
        ["cleanlocal2"] = static _ => Array.ForEach([100, 200, 300, 400], LocalForAndroidManager.CancelNotification),
        ["voiceplay"] = static line => VoiceSDKManager.Instance.SpeechPlay(line.Words[0]),
    };

    private static void Tell(string words) => Log.Info(words);

    /// <summary>
    /// For words that should reach the phone's native log as well as the game's own.
    /// </summary>
    private static void Show(string words)
    {
        Tell(words);
        NativeCallManager.ShowNativeLog(words);
    }

    /// <summary>Starts over with another version, and perhaps from another place.</summary>
    private static void UpdatePatch(GMLine line)
    {
        // The words are version, local flag and channel, in this order; without a version nothing
        // happens.
        if (line.Words is not [var version, .. var rest])
        {
            return;
        }
        UpdateManager.GMResVersion = version;
        // A flag or channel that is left out keeps the value it had from an earlier command.
        if (rest is [var isLocal, ..])
        {
            UpdateManager.bUseLocalNetURL = isLocal == "1";
        }
        // The channel is the second of the remaining words, so it can be given only together with
        // the local flag.
        if (rest is [_, var channel, ..])
        {
            (UpdateManager.bUseGMSdkName, UpdateManager.GMSdkName) = (true, channel);
        }
        // Comes after all the settings, so that the new start finds them in place.
        ClientApp.Instance.ReInit();
        SDKManager.Instance.Logout();
    }

    private static void PushNotification(int id, int seconds, NotificationRepeatInterval repeat)
    {
        // The text comes from the table; without the row no notification is set.
        if (GameTables.Instance.Row<TuiSongTongZhi>(CallBack) is { } row)
        {
            Log.Info("[离线召回] time = " + seconds);
            // The delay is counted from the device's own clock at the moment of the command.
            NativeCallManager.NotificationMessage(id, Words.Of(row.detail), DateTime.Now.AddSeconds(seconds), repeat);
        }
    }
}
