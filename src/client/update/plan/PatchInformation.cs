namespace Game;

public class FileBaseInfo
{
    /// <summary>32 lower-case hexadecimal digits.</summary>
    public string Md5 { get; set; } = "";
    /// <summary>In bytes.</summary>
    public int FileSize { get; set; }
}

/// <summary>What the resource host offers for one resource version ("config/{version}.json").</summary>
public class ResPatchInfo
{
    /// <summary>Names of <see cref="PatchFileType"/>, separated by commas.</summary>
    public string InstallOrder { get; set; } = "";
    public string CoreVersion { get; set; } = "";
    public FileBaseInfo CoreFileInfo { get; set; }
    public string ExtendVersion { get; set; } = "";
    public FileBaseInfo ExtendFileInfo { get; set; }
    public Dictionary<string, FileBaseInfo> CorePatchMap { get; set; } = [];
    public Dictionary<string, FileBaseInfo> ExtendPatchMap { get; set; } = [];

    public FileBaseInfo? TryGetCorePatch(string version) => CorePatchMap?.GetValueOrDefault(version);

    public FileBaseInfo? TryGetExtendPatch(string version) => ExtendPatchMap?.GetValueOrDefault(version);
}

/// <summary>What the resource host offers for the application package ("patch_info.json").</summary>
public class ApkPatchInfo
{
    public FileBaseInfo ApkFileInfo { get; set; }
    /// <summary>By the MD5 of the installed package: the patch that turns it into the new one.</summary>
    public Dictionary<string, FileBaseInfo> PatchFileInfo { get; set; } = [];
}
