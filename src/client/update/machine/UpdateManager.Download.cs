/*
 * Asks for leave to download, fetches the missing files, checks them and offers another try.
 * DoAskForDownload decides by network, DoDownload hands the work to the downloader, and
 * OnDownloadEnd either moves on or reports the failure. The check then hashes the files on a
 * worker and deletes the bad ones, which makes the next DoDownload pick up just those. The steps
 * share UpdateInfo, which holds the plan, and IsDownloading, which is true from the start of a
 * download to its end callback. A step is left by sending an UpdateEvent.
 */
using FSM;

namespace Game;

/// <summary>Fetches the planned files, checks them, and fetches again what is damaged.</summary>
public partial class UpdateManager
{
    /// <summary>Megabytes with two decimals.</summary>
    public static string GetSizeString(long downloadSize) => $"{(float)(downloadSize / BToMB):f2}";

    public static string GetUpdateSizeMsg(long downloadSize) =>
        Words.Of(530010, GetSizeString(downloadSize));

    public static string GetDownloadMessage(long current, long ammount)
    {
        // On any other kind of network the name is left empty and the size is still shown.
        var network = Device.Network switch
        {
            NetworkKind.LocalArea => Words.Of(513151),
            NetworkKind.Carrier => Words.Of(513152),
            _ => "",
        };
        return Words.Of(513150, GetSizeString(ammount), network);
    }

    public static string GetRemainMessage(long current, long ammount) => $"{GetSizeString(current)}MB/{GetSizeString(ammount)}MB";

    public long GetSizeAmmount() => UpdateInfo.DownloadAmmount;

    public long GetDownloadedSize() => UpdateInfo.GetCurrentFilesSize();

    /// <summary>A silent run just stops; otherwise the player is told and the button runs the action.</summary>
    public void ShowDownloadFailed(Action onclick)
    {
        if (IsDownloadBackground)
        {
            // The action is dropped in a silent run: neither a retry nor quitting the game is
            // wanted behind the player's back.
            Abort();
            return;
        }
        Log.Error("补丁下载失败");
        dialogs.DownloadFailed(onclick);
    }

    /// <summary>
    /// Units are decimal and the first matching arm wins: 999 gives 999B, 1500 gives 1.5KB and
    /// 2,500,000 gives 2.5MB. From 10^12 upwards the result is empty.
    /// </summary>
    public static string ConvertByteToFileSize(long Size) => Size switch
    {
        < 1000 => $"{Size}B",
        < 1_000_000 => $"{Size / 1e3:0.0}KB",
        < 1_000_000_000 => $"{Size / 1e6:0.0}MB",
        < 1_000_000_000_000 => $"{Size / 1e9:0.0}GB",
        _ => "",
    };

    private void OnDownloadPatchEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Debuger.Info("询问下载");
        DoAskForDownload();
    }

    private void DoAskForDownload()
    {
        // The network is looked at on every call. This method is also the retry action, so a
        // player who has switched to another network since gets the matching branch.
        switch (Device.Network)
        {
            case NetworkKind.LocalArea:
                DoDownload();
                break;
            case NetworkKind.Carrier:
                // Only what is still to come is announced: with 300 planned and 120 already
                // fetched, the player is asked about 180.
                var remaining = UpdateInfo.DownloadAmmount - UpdateInfo.GetCurrentFilesSize();
                dialogs.MobileData(GetUpdateSizeMsg(remaining), RefuseMobileData, DoDownload);
                break;
            default:
                dialogs.NoNetwork(DoAskForDownload);
                break;
        }
    }

    private void RefuseMobileData()
    {
        // In the background the game can go on without the update, so only the update ends;
        // otherwise refusing closes the client.
        if (IsDownloadBackground)
        {
            React(UpdateEvent.Abort);
        }
        else
        {
            ClientApp.QuitApp();
        }
    }

    private void DoDownload()
    {
        // Complete files are left out. The list is fixed once, so that the four lists made from it
        // below agree index by index.
        var missing = UpdateInfo.DownloadFiles.Values.Where(info => !info.IfFull()).ToList();
        PreloadingUIView.SetProgressName($"{Words.Of(530011)}...");
        PreloadingUIView.ResetProgress();
        // Set before the downloader starts: its end callback clears the flag, and setting it
        // afterwards could undo that.
        IsDownloading = true;
        CurrentDownloader.Download(
            missing.Select(info => info.Url).ToList(),
            missing.Select(info => info.LocalPath).ToList(),
            missing.Select(info => info.TargetBaseInfo.Md5).ToList(),
            missing.Select(info => (long)info.TargetBaseInfo.FileSize).ToList(),
            null, OnDownloadEnd);
    }

    private void OnDownloadPatchUpdate(FSMState currentState)
    {
        // While a question is still open nothing is being fetched, and the bar is left alone.
        if (IsDownloadBackground || !IsDownloading)
        {
            return;
        }

        var current = UpdateInfo.GetCurrentFilesSize();
        var ammount = UpdateInfo.DownloadAmmount;
        PreloadingUIView.SetProgressName($"{GetDownloadMessage(0, ammount)}\n{GetRemainMessage(current, ammount)}");
        // Without the cast this would be an integer division: 30 of 120 would give 0 instead of
        // 0.25.
        PreloadingUIView.SetProgressInSmooth((float)current / ammount);
    }

    private void OnDownloadEnd(bool isSuccessed)
    {
        IsDownloading = false;
        if (isSuccessed)
        {
            ReactSync(UpdateEvent.Next);
            return;
        }
        Log.Error("ShowDownloadFailed :OnDownloadEnd");
        ShowDownloadFailed(DoAskForDownload);
    }

    private void OnValidatePatchEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Debuger.Info("正在校验补丁");
        PreloadingUIView.SetProgressName(Words.Of(530012));
        // Copied before the worker starts, so that it does not walk a collection the main thread
        // may change.
        var files = UpdateInfo.DownloadFiles.Values.ToList();
        // A check that breaks off counts as failed, just like a damaged file.
        RunOnWorker(() => DeleteDamaged(files), OnValidateFinish, () => OnValidateFinish(false));
    }

    /// <summary>True when every file has its MD5. All are checked, so that one retry fetches whatever is damaged.</summary>
    private static bool DeleteDamaged(List<DownloadFileInfo> files)
    {
        var isAllValid = true;
        foreach (DownloadFileInfo info in files)
        {
            // A missing file fails too. The comparison is case-sensitive, so both hashes must use
            // the same letter case.
            if (File.Exists(info.LocalPath) && MD5Util.EncryptFile(info.LocalPath) == info.TargetBaseInfo.Md5)
            {
                continue;
            }

            isAllValid = false;
            File.Delete(info.LocalPath);
        }
        return isAllValid;
    }

    private void OnValidateFinish(bool isAllValid) => React(isAllValid ? UpdateEvent.True : UpdateEvent.False);

    /// <summary>
    /// True means here that the player wants another download; it says nothing about the files.
    /// </summary>
    private void OnAskForDownloadAgainEnter(int eventID, FSMState? preState, FSMState currentState) =>
        dialogs.DownloadAgain(ClientApp.QuitApp, () => React(UpdateEvent.True));
}
