namespace Game;

/// <summary>What the crash-report service is told at the start.</summary>
public sealed record CrashReportSettings(string AppId, string Channel, string Version, string User)
{
    /// <summary>The service writes a log of its own.</summary>
    public bool IsDebug { get; init; }

    /// <summary>The mildest kind of log line that is reported by itself.</summary>
    public LogKind Reports { get; init; } = LogKind.Error;

    public bool QuitsAfterException { get; init; }

    /// <summary>Seconds before the service starts.</summary>
    public int Delay { get; init; }
}

/// <summary>Sends crash reports from phones, whose builds bring the service's agent. Other builds have none.</summary>
public static class CrashReport
{
    public static Action<CrashReportSettings> StartAgent { get; set; }

    public static void Start() => StartAgent?.Invoke(new CrashReportSettings(
        Application.Platform == Platform.IPhone ? SystemConfig.CrashReport_IOS_AppId : SystemConfig.CrashReport_Android_AppId,
        SDKManager.Instance.GetSDKName() ?? "",
        GameManager.Instance.GetLocalVersionsString(),
        Device.Name)
    {
        IsDebug = SystemConfig.IsCrashReportSDKLogOn,
    });
}
