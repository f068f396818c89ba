using System.Diagnostics;

namespace Game;

/// <summary>A named stopwatch that writes its begin, samples and end to the log and to a file of its own. Disposing it ends it.</summary>
public class StopwatchLog : IDisposable
{
    private static LogFileWriter? p_logFile;

    private readonly Stopwatch Timer = new();
    private string Name = "";
    private bool IsLogBegin = true;
    private bool IsBegin;
    private int LogCount;

    public static LogFileWriter LogFile
    {
        get
        {
            if (p_logFile is null)
            {
                p_logFile = new LogFileWriter();
                p_logFile.Init(Application.PersistentDataPath + "/StopwatchLog.log");
            }
            return p_logFile;
        }
    }

    public static StopwatchLog Begin(string name, bool logBegin = true)
    {
        var stopwatch = new StopwatchLog();
        stopwatch.DoBegin(name, logBegin);
        return stopwatch;
    }

    /// <summary>Closes the file; the next line begins a new one.</summary>
    public static void Release()
    {
        p_logFile?.Release();
        p_logFile = null;
    }

    /// <summary>Writes the time since the last sample under the flag, or under the sample's number.</summary>
    public void Sample(string? flag = null)
    {
        var elapsed = Timer.Elapsed;
        LogCount++;
        Log("{0} {1}: ----------log({2}) elapse :{3}", DateTime.Now, Name, string.IsNullOrEmpty(flag) ? LogCount : flag, elapsed);
        Timer.Restart();
    }

    /// <summary>Writes and returns the time since the last sample.</summary>
    public TimeSpan DoEnd()
    {
        if (!IsBegin)
        {
            Engine.Log.Error("重复End的Stopwatch!");
        }
        IsBegin = false;
        var elapsed = Timer.Elapsed;
        Log(IsLogBegin ? "{0} {1}: ----------end elapse :{2}----------" : "{0} {1}: ----------elapse :{2}----------", DateTime.Now, Name, elapsed);
        return elapsed;
    }

    public void Dispose() => DoEnd();

    internal void DoBegin(string name, bool logBegin)
    {
        if (IsBegin)
        {
            Engine.Log.Error("重复Begin的Stopwatch!");
            return;
        }
        Name = name;
        IsBegin = true;
        IsLogBegin = logBegin;
        LogCount = 0;
        if (logBegin)
        {
            Log("{0} {1}: ----------begin----------", DateTime.Now, Name);
        }
        Timer.Restart();
    }

    private static void Log(string format, params object[] args)
    {
        var line = string.Format(format, args);
        Engine.Log.Info(line);
        LogFile.WriteLog(line);
    }
}
