using System.Globalization;

namespace Game;

/// <summary>The file that a report on memory goes to; the log has it too.</summary>
public sealed class ResourcesMemoryInfoFile
{
    public static ResourcesMemoryInfoFile Instance { get; } = new();

    public LogFileWriter? LogFile { get; private set; }

    public void Begin()
    {
        LogFile = new LogFileWriter();
        LogFile.Init(AppConst.GetPath(Path.Combine("MemoryInfo", DateTime.Now.ToString("yyyyMMdd_HHmmss", CultureInfo.InvariantCulture) + ".txt")));
    }

    public void WriteLine(string msg)
    {
        Log.Info(msg);
        LogFile?.WriteLog(msg);
    }

    public void End()
    {
        LogFile?.Release();
        LogFile = null;
    }
}
