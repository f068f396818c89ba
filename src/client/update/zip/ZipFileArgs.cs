namespace Game;

/// <summary>One extraction.</summary>
public class ZipFileArgs
{
    public string zipFile;
    public string TarDir = "";
    /// <summary>Extraction replaces existing files whatever this says.</summary>
    public bool OverWrite;
    /// <summary>Runs on the main thread once everything is written.</summary>
    public Action unZipFinish;
    /// <summary>Runs on the main thread instead, when the archive cannot be read or written out whole.</summary>
    public Action<Exception> unZipFailed;
    /// <summary>Only entries under one of these are written, relative to it.</summary>
    public List<string> FilterDir;
}
