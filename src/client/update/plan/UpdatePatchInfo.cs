namespace Game;

/// <summary>The plan of one run: what is out of date, and which files bring it up to date.</summary>
public class UpdatePatchInfo
{
    public bool IsCoreUpdate;
    public bool IsExtendUpdate;
    public bool IsDownloadExtend;
    public bool IsDownloadCore;
    public ApkPatchInfo CurrentApkInfo;
    public ResPatchInfo CurrentResInfo;
    /// <summary>In the order of their types.</summary>
    public readonly SortedDictionary<PatchFileType, DownloadFileInfo> DownloadFiles = [];
    /// <summary>In bytes.</summary>
    public long DownloadAmmount;

    public bool IsResUpdate() => IsCoreUpdate || IsExtendUpdate || IsDownloadExtend || IsDownloadCore;

    /// <summary>Whether the store or the resource host has a newer application package.</summary>
    public bool IsAppUpdate() => Application.Platform switch
    {
        Platform.Android => NativeCallManager.GetVersionCode() < GameManager.Instance.ServerVersionCode,
        Platform.IPhone => Utils.SwitchVersion(AppConst.ClientVersion) < GameManager.Instance.ServerVersionCode,
        _ => false,
    };

    public void AddDownloadFile(DownloadFileInfo info)
    {
        if (info.TargetBaseInfo == null)
        {
            throw new InvalidDataException($"the patch information gives no size and MD5 for {info.Url}");
        }

        DownloadAmmount += info.TargetBaseInfo.FileSize;
        if (info.CurrentSize > info.TargetBaseInfo.FileSize)
        {
            info.TargetFileInfo.Delete();
        }

        Debuger.Info("添加更新文件:{0}", info.Url);
        DownloadFiles.Add(info.FileType, info);
    }

    public DownloadFileInfo? GetDownloadInfo(PatchFileType type) => DownloadFiles.GetValueOrDefault(type);

    public long GetCurrentFilesSize()
    {
        long size = 0;
        foreach (DownloadFileInfo info in DownloadFiles.Values)
        {
            size += info.CurrentSize;
        }

        return size;
    }

    /// <summary>A run that comes back to planning starts over, or it would count the same files twice.</summary>
    public void ClearDownloadFiles()
    {
        DownloadFiles.Clear();
        DownloadAmmount = 0;
    }
}
