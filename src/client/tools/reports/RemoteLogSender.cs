using System.Net.Sockets;

namespace Game;

public readonly record struct LogUnit(string logString, string stackTrace, LogKind logType);

/// <summary>
/// Keeps the last lines of the log for the developers' views, and sends lines from a phone to a console in the local
/// network once that is switched on.
/// </summary>
public class RemoteLogSender : MainThreadLog
{
    private const int CacheLimit = 50;

    /// <summary>A line came that the log view doesn't show yet.</summary>
    public static bool IsLogCacheUnitsChanged;

    private UdpClient? udpClient;

    /// <summary>A failure to send is logged too; that line must not be sent again.</summary>
    private bool isSending;

    public static RemoteLogSender Instance { get; private set; }

    /// <summary>The console's address.</summary>
    public string IP { get; set; } = "127.0.0.1";

    public int Port { get; set; } = 8888;

    public LimitedQueue<LogUnit> LogCacheUnits { get; set; } = new(CacheLimit);

    private static string PlatformName => Application.Platform switch
    {
        Platform.Android => "android",
        Platform.IPhone => "ios",
        _ => OperatingSystem.IsMacOS() ? "osx" : "windows",
    };

    public void SendToRemote(string logString, string stackTrace, LogKind type)
    {
        Keep(logString, stackTrace, type);
        if (!SystemConfig.IsLogToFile || isSending)
        {
            return;
        }
        isSending = true;
        try
        {
            SendToConsole(logString, stackTrace, type);
        }
        catch (Exception e)
        {
            Keep(e.ToString(), stackTrace, type);
        }
        isSending = false;
    }

    /// <summary>Nobody answers, and what gets lost is lost.</summary>
    public void SendToConsole(string logString, string stackTrace, LogKind type)
    {
        if (Application.Platform == Platform.Desktop)
        {
            return;
        }
        if (udpClient == null)
        {
            Log.Error("udpClient is null.");
            return;
        }
        var packet = new LogPacket { logString = Stamp(logString), stackTrace = stackTrace, type = (int)type }.ToByteArray();
        udpClient.Send(packet, packet.Length, IP, Port);
    }

    /// <summary>Reports exceptions to the developers' server in place of a console; who wants that listens with it to the log.</summary>
    public void SendToServer(string logString, string stackTrace, LogKind type)
    {
        if (type == LogKind.Exception)
        {
            ChatManager.Instance.SendClientLog($"[{PlatformName}][{DateTime.Now}] {logString}\n{stackTrace}", (int)type);
        }
    }

    public void SendLogCachesToConsole()
    {
        foreach (var unit in LogCacheUnits.ToArray())
        {
            SendToConsole(unit.logString, unit.stackTrace, unit.logType);
        }
    }

    public void InitUdp() => udpClient = new UdpClient();

    public void ReleaseUdp()
    {
        udpClient?.Dispose();
        udpClient = null;
    }

    protected override void Awake()
    {
        base.Awake();
        Instance = this;
        SDKManager.Instance.RegisterCallback("log", static (_, message) => Log.Info(message));
        InitUdp();
    }

    protected override void OnApplicationPause(bool paused)
    {
        ReleaseUdp();
        if (!paused)
        {
            InitUdp();
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        ReleaseUdp();
    }

    protected override void OnLine(string logString, string stackTrace, LogKind type) => SendToRemote(logString, stackTrace, type);

    private static string Stamp(string text) => $"[{DateTime.Now}]{text}";

    private void Keep(string text, string stackTrace, LogKind type)
    {
        LogCacheUnits.Enqueue(new LogUnit(Stamp(text), stackTrace, type));
        IsLogCacheUnitsChanged = true;
    }
}
