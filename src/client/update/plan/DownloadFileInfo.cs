namespace Game;

/// <summary>The kinds of file a run can fetch; a plan holds at most one of each.</summary>
public enum PatchFileType
{
    None = 0,
    Extend = 1,
    ExtendPatch = 2,
    CorePatch = 3,
    ApkPatch = 4,
    Apk = 5,
    Core = 6,
    Max = 7,
}

/// <summary>The names are folder names, on the resource host and on disk.</summary>
public enum ResPathDir
{
    corePatch = 0,
    extendPatch = 1,
    extend = 2,
    config = 3,
    core = 4,
}

public class DownloadFileInfo
{
    public PatchFileType FileType;
    public string Url = "";
    /// <summary>The size and MD5 that the file must have.</summary>
    public FileBaseInfo TargetBaseInfo;

    private string localPath = "";

    public string LocalPath
    {
        get => localPath;
        set
        {
            localPath = value;
            TargetFileInfo = new FileInfo(value);
        }
    }

    public FileInfo TargetFileInfo { get; private set; }

    public long CurrentSize
    {
        get
        {
            TargetFileInfo.Refresh();
            return TargetFileInfo.Exists ? TargetFileInfo.Length : 0;
        }
    }

    public bool IfFull() => CurrentSize == TargetBaseInfo.FileSize && TargetFileInfo.Exists;
}
