/*
 * Checks whether a core version was ever recorded and, if not, looks for the expansion file,
 * downloads it and unzips it. The last three steps share one pattern: Enter resets fields and
 * prepares or makes the native call, a callback stores what is reported, and Update reads the
 * fields, draws progress and sends the event that leaves the step. The fields thus carry the
 * native reports over to the state machine. The end of the unzipping writes the core version,
 * which lets the first check pass next time.
 */
using System.Text.Json;
using FSM;

namespace Game;

/// <summary>
/// Some Android builds get part of their content as an expansion file from the store. The native layer fetches and
/// unzips it; these steps start that, wait for what it reports and show it.
/// </summary>
public partial class UpdateManager
{
    private const string OBB_CheckOBB = "Checking OBB file...";
    private const string OBB_Downloading = "Downloading OBB file...";
    private const string OBB_DownloadFinish = "Finish Downloading";
    private const string OBB_DownloadError = "Download Failed ";
    private const string OBB_UnzipingOBB = "Unzipping OBB file...";
    private const string OBB_CheckingOBBFailed = "Checking OBB Failed";

    private bool isSDCardAvailble;
    private bool isOBBFileAvailble;
    /// <summary>
    /// The last code reported for the download. It starts with a value for which
    /// OnDownloadOBBUpdate has no branch, so that the step waits for a first report.
    /// </summary>
    private SDKStatusCode DLProgressCode = SDKStatusCode.UC_ACCOUNT;
    /// <summary>Percent.</summary>
    private float DownloadPro;
    private string DProgressName = OBB_Downloading;
    private string FailedDownloadText = "";
    private string downloadState = "";
    private bool isDownloadFinished;
    /// <summary>Percent.</summary>
    private float UnzipPro;
    private string UProgressName = "";

    private void OnCheckKeyCoreVerionEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        LogStep("开始校验KeyCoreVersion");
        // DateTime.MinValue stands for a core version never recorded. All three conditions must
        // hold, so a client that is not on a phone passes without its version being read.
        var isMissing = IsResourcesUpdateEnable() && IsPhone && GetKeyCoreVersion() == DateTime.MinValue;
        LogStep(isMissing ? "未被写入过*开始校验OBB" : "checkVersion");
        // False is no failure here; it leads to the look for the expansion file.
        React(isMissing ? UpdateEvent.False : UpdateEvent.True);
    }

    private void OnCheckOBBEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        LogStep("开始申请用户授权");
        ShowStep(OBB_CheckOBB);
        // After a download the answers of the first look are out of date.
        isSDCardAvailble = false;
        // Registered before the request, so that even an immediate answer finds its callback.
        SDKManager.Instance.RegisterCallback("obbAccessPermissionSDCard", OnAccessSDCardPermission);
        NativeCallManager.AccessToExternalStoragePermission();
    }

    private void OnAccessSDCardPermission(SDKStatusCode code, string? data)
    {
        if (code != SDKStatusCode.SUCCESS)
        {
            return;
        }

        // Stored before the flag below is set: OnCheckOBBUpdate reads this value as soon as it
        // sees the flag.
        isOBBFileAvailble = NativeCallManager.getIsOBBFileAvailble();
        isSDCardAvailble = true;
    }

    private void OnCheckOBBUpdate(FSMState currentState)
    {
        if (!isSDCardAvailble)
        {
            return;
        }

        if (isOBBFileAvailble)
        {
            LogStep("校验OBB成功");
            React(UpdateEvent.True);
            return;
        }
        // A missing file is an expected case: the player gets a short notice and False leads on to
        // the download.
        dialogs.Toast(OBB_CheckingOBBFailed);
        LogStep("DownloadOBB");
        React(UpdateEvent.False);
    }

    private void OnDownloadOBBEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        LogStep("开始下载OBB");
        PreloadingUIView.SetProgressName(OBB_Downloading);
        // Both marks of the last try must go. A FAIL left over from it would make the first Update
        // leave the step before the new download has begun.
        isDownloadFinished = false;
        DLProgressCode = SDKStatusCode.UC_ACCOUNT;
        if (GameManager.IsWifiEnviron())
        {
            DownloadOBB();
        }
        else
        {
            // Until the player answers no report arrives, so OnDownloadOBBUpdate finds nothing to
            // do and the step simply waits.
            dialogs.ExpansionFileOnMobileData(ClientApp.QuitApp, DownloadOBB);
        }
    }

    private void DownloadOBB()
    {
        // Both callbacks stand before the native download starts, or its first reports could be
        // lost.
        SDKManager.Instance.RegisterCallback("obbDownloadProgress", OnDownloadProgress);
        SDKManager.Instance.RegisterCallback("obbDownloadStateChanged", OnDownloadStateChanged);
        NativeCallManager.DownloadOBB();
        LogStep("显示下载进度条界面");
        ShowStep(OBB_Downloading);
    }

    private void OnDownloadProgress(SDKStatusCode code, string? data)
    {
        // Kept for every code, because OnDownloadOBBUpdate tells failure and progress apart by it.
        DLProgressCode = code;
        switch (code)
        {
            case SDKStatusCode.FAIL:
                FailedDownloadText = data ?? "";
                break;
            case SDKStatusCode.SUCCESS:
                isDownloadFinished = true;
                break;
            // Every other code is read as progress. An unreadable report gives zeros, shown as
            // (0.00MB/0.00MB).
            default:
                var progress = ExpansionFileProgress.Read(data);
                DownloadPro = progress.DownloadPercent;
                // For example, 52,428,800 of 104,857,600 bytes reads (52.43MB/104.86MB).
                DProgressName = $"{OBB_Downloading}({ConverByteToMB(progress.OverallProgress)}/{ConverByteToMB(progress.OverallTotal)})";
                break;
        }
    }

    private void OnDownloadStateChanged(SDKStatusCode code, string? data) => downloadState = "下载状态：" + data;

    private void OnDownloadOBBUpdate(FSMState currentState)
    {
        // The end is tested first and has a flag of its own, so a progress report that arrives
        // after SUCCESS and overwrites the code cannot hide it.
        if (isDownloadFinished)
        {
            PreloadingUIView.SetProgress(1f);
            LogStep("下载OBB完毕");
            PreloadingUIView.SetProgressName(OBB_DownloadFinish);
            React(UpdateEvent.True);
        }
        else if (DLProgressCode == SDKStatusCode.FAIL)
        {
            LogStep("下载OBB发生错误");
            PreloadingUIView.SetProgressName(OBB_DownloadError);
            dialogs.Toast(FailedDownloadText);
            React(UpdateEvent.False);
        }
        else if (DLProgressCode == SDKStatusCode.ON_PROGRESS)
        {
            // Reports are in percent while the bar runs from 0 to 1: 45 becomes 0.45.
            PreloadingUIView.SetProgress(DownloadPro / 100);
            PreloadingUIView.SetProgressName(DProgressName);
        }
    }

    private void OnUnzipOBBEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        LogStep("开始解压OBB");
        // A 100 left over from an earlier unzip would end this step on its first Update.
        UnzipPro = 0;
        UProgressName = OBB_UnzipingOBB;
        SDKManager.Instance.RegisterCallback("obbUnzipProgress", OnUnzipProgress);
        NativeCallManager.UnzipOBB();
        LogStep("显示下载进度条界面");
        ShowStep(OBB_UnzipingOBB);
    }

    private void OnUnzipProgress(SDKStatusCode code, string? data)
    {
        // The cast cuts off decimals, so 99.9 counts as 99 and the step is not left before a full
        // 100. An unreadable report counts as 0.
        var percent = (int)ExpansionFileProgress.Read(data).DownloadPercent;
        UProgressName = $"{OBB_UnzipingOBB}({percent}%)";
        UnzipPro = percent;
    }

    private void OnUnzipOBBUpdate(FSMState currentState)
    {
        PreloadingUIView.SetProgress(UnzipPro / 100);
        PreloadingUIView.SetProgressName(UProgressName);
        if (UnzipPro < 100)
        {
            return;
        }

        LogStep("解压结束");
        var version = GameManager.Instance.GetClientVersionString();
        // Written only once everything is unzipped. If the client stops earlier there is no
        // record, and the next start looks for the expansion file again.
        SetVersionFileText(KeyCoreVersion, version);
        LogStep("写KeyCoreVersion：" + version);
        React(UpdateEvent.Next);
    }

    /// <summary>Decimal megabytes, as the store counts them.</summary>
    private static string ConverByteToMB(long Size) => $"{Size / 1e6:F2}MB";

    private static void ShowStep(string caption)
    {
        // The view may be closed when a step begins, and it has to be open before its bar and
        // caption are set.
        if (!PreloadingUIView.IsShowing)
        {
            GameManager.Instance.OpenPreloadingUI();
        }

        PreloadingUIView.ResetProgress();
        PreloadingUIView.PlayProgressFX();
        PreloadingUIView.SetProgressName(caption);
    }

    /// <summary>
    /// Goes to the game's log and to the native one, so that these steps can be followed beside the
    /// native layer's own messages.
    /// </summary>
    private static void LogStep(string message)
    {
        Debuger.Info(message);
        NativeCallManager.ShowNativeLog(message);
    }

    /// <summary>
    /// The property names are the JSON keys. System.Text.Json matches them case-sensitively by
    /// default, so renaming one would silently leave its value at 0.
    /// </summary>
    private record struct ExpansionFileProgress(long OverallProgress, long OverallTotal, float DownloadPercent)
    {
        /// <summary>A report that cannot be read counts as none.</summary>
        public static ExpansionFileProgress Read(string? json)
        {
            try
            {
                // Null becomes empty text, which is not valid JSON; it therefore takes the same
                // way as a broken report and ends in zeros.
                return JsonSerializer.Deserialize<ExpansionFileProgress>(json ?? "");
            }
            catch (JsonException)
            {
                return default;
            }
        }
    }
}
