namespace Game;

/// <summary>Fetches the announcements of the player's distribution channel; the announcement view reads the file.</summary>
public sealed class DownloadAnnouncementFile
{
    private const string NoticeFileName = "notice.json";
    private const int WaitMilliseconds = 10000;

    private readonly Downloader downloader = new();
    private bool Downloading;

    public static DownloadAnnouncementFile Instance { get; } = new();

    /// <summary>The last fetch succeeded.</summary>
    public bool IsFinish { get; private set; }

    /// <summary>Starts a fetch unless one is running; its end is announced as an event.</summary>
    public void Down()
    {
        if (Downloading)
        {
            return;
        }

        var url = AppConst.GetRemoteFilePath(SDKManager.Instance.GetSDKName(), NoticeFileName);
        var localPath = PathUtil.Combine(GameManager.AssetBundleBuildRoot, NoticeFileName);
        IsFinish = false;
        Downloading = true;
        WaitUI.OpenUI(WaitMilliseconds);
        downloader.Download([url], [localPath], null, null, null, DownFinish);
    }

    public void DownFinish(bool isFinish)
    {
        WaitUI.CloseUI(0);
        Downloading = false;
        IsFinish = isFinish;
        EventDispatcher.Broadcast(EventNames.Download_AnnouncementFile_Finish, isFinish);
        Debuger.Info("DownAnnouncementFileFinish:" + IsFinish);
    }
}
