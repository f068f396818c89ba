using System.Globalization;
using Package;

namespace Game;

/// <summary>
/// The client's copy of the server's clock, once along real time and once along game time. It is set right by the server
/// every 30 seconds. Seconds count from 1970 UTC; dates and times are those of the server's calendar, whatever their kind says.
/// </summary>
public class TimeManager : BaseSubSystemManager
{
    /// <summary>The server's word that an hour has come may reach the client before this clock shows that hour.</summary>
    public static readonly TimeSpan Lag = TimeSpan.FromSeconds(5);

    private static readonly DateTime ConstTimeOffset = DateTime.UnixEpoch;

    private readonly float syncTimeInterval = 30;
    private float lastSendSyncServerTime;

    /// <summary>The program's start, reckoned back from now. A sleep moves it, for the device's stopwatch stands still meanwhile.</summary>
    private DateTime start;

    private TimeManager()
    {
    }

    public static TimeManager Instance { get; } = new();

    public bool HasInit { get; set; }

    /// <summary>From UTC to the server's calendar.</summary>
    public int ServerSecondOffset { get; set; }

    public int UnscaleServerSecond { get; set; }

    public DateTime UnscaleServerTime { get; set; } = DateTime.Now;

    public int ScaleServerSecond { get; set; }

    public DateTime ScaleServerTime { get; set; } = DateTime.Now;

    public int LastSyncServerSecond { get; set; }

    /// <summary>The minimum until the first synchronisation.</summary>
    public DateTime LastSyncServerTime { get; set; } = DateTime.MinValue;

    public int PreciseServerSecond => UnscaleServerSecond;

    public DateTime PreciseServerTime => UnscaleServerTime;

    /// <summary>Writes what the synchronisation does to the log.</summary>
    public bool IsOpenDebug { get; set; }

    public override void Init()
    {
        if (HasInit)
        {
            return;
        }
        HasInit = true;
        SendSyncServerTimeReq();
        base.Init();
    }

    /// <summary>Ends the requests; the seconds go on counting.</summary>
    public override void Release() => HasInit = false;

    /// <param name="timeSinceStartup">Real seconds since the program's start.</param>
    public void TimeUpdate(float timeSinceStartup)
    {
        if (!HasInit)
        {
            return;
        }
        var before = start;
        start = DateTime.UtcNow.AddSeconds(-timeSinceStartup);
        if (before != default && start - before > Lag)
        {
            SendSyncServerTimeReq(); // at once, for a countdown that begins under the old time loses the whole sleep
        }
        TrySendSyncServerTime(timeSinceStartup, false);
    }

    public void TrySendSyncServerTime(float timeSinceStartup, bool isInBattle)
    {
        if (timeSinceStartup - lastSendSyncServerTime < syncTimeInterval)
        {
            return;
        }
        lastSendSyncServerTime = timeSinceStartup;
        SendSyncServerTimeReq();
    }

    public void ForceSendSyncServerTime() => SendSyncServerTimeReq();

    public void SendSyncServerTimeReq()
    {
        if (IsOpenDebug)
        {
            var seconds = (long)(ScaleServerTime - ConstTimeOffset.ToLocalTime()).TotalSeconds;
            Log.Info($"SendSyncServerTimeReq: {DateTime.Now} {seconds} {ScaleServerTime}");
        }
        NetworkManager.Send(new ClientCheckTimeReq { clientTime = ScaleServerSecond, str = DateTime.Now.ToString() }, ServerType.Data);
    }

    public void SetServerSecondOffset(int secondOffset) => ServerSecondOffset = secondOffset;

    /// <summary>Sets both clocks, so that the one that follows game time catches up.</summary>
    public void ForceSyncTime(int second) => ServerSyncTime(second);

    public void ServerSyncTime(int second)
    {
        var missed = second - UnscaleServerSecond;
        UnscaleServerSecond = ScaleServerSecond = second;
        UnscaleServerTime = ScaleServerTime = CalculateLocalServerTimeBySecond(second);
        if (IsOpenDebug)
        {
            Log.Info($"Sync ServerTime Before: {LastSyncServerTime} After:{UnscaleServerTime}");
        }
        // Noted first: who fails over a new day must not make it begin again.
        var last = LastSyncServerTime;
        LastSyncServerSecond = second;
        LastSyncServerTime = UnscaleServerTime;
        var wasWrong = last != DateTime.MinValue && TimeSpan.FromSeconds(Math.Abs((double)missed)) > Lag;
        if (wasWrong)
        {
            EventDispatcher.Broadcast(TimeManagerEvent.SecondsMissed, missed);
        }
        if (last != DateTime.MinValue && last.Date != UnscaleServerTime.Date)
        {
            EventDispatcher.Broadcast(TimeManagerEvent.ZeroPointTrigger);
        }
        if (wasWrong)
        {
            EventDispatcher.Broadcast(TimeManagerEvent.ClockCorrected);
        }
    }

    public DateTime CalculateLocalServerTimeBySecond(int second) => ConstTimeOffset.AddSeconds((double)second + ServerSecondOffset);

    /// <summary>In UTC.</summary>
    public DateTime CalculateServerTimeBySecond(int second) => ConstTimeOffset.AddSeconds(second);

    /// <summary>Second 0 on the server's calendar.</summary>
    public DateTime GetServerTimeBegin() => CalculateLocalServerTimeBySecond(0);

    /// <summary>By the device's clock, not by the synchronised one.</summary>
    public DateTime GetServerTimeNow() => DateTime.UtcNow.AddSeconds(ServerSecondOffset);

    /// <summary>Milliseconds, rounded up.</summary>
    public int GetTimeDiff(DateTime lastTime, DateTime preTime) => (int)Milliseconds(lastTime - preTime);

    /// <summary>Whole seconds from now to a time, 0 when it is past.</summary>
    public int GetRemainSecond(DateTime endTime) => (int)Math.Clamp(Milliseconds(endTime - UnscaleServerTime) / 1000, 0, int.MaxValue);

    public int GetRemainSecond(int endTime) => GetRemainSecond(CalculateLocalServerTimeBySecond(endTime));

    protected override void AddListener()
    {
        NetworkManager.AddListenEvent<ClientCheckTimeRes>(OnSyncServerTimeRes, ServerType.Data);
        NetworkManager.AddListenEvent<KorrinTimeRes>(OnServerClock, ServerType.Data);
        Listen(TimeManagerProtectedEvent.UnscaleSecondUpdate, CalculateUnscaleServerTime);
        Listen(TimeManagerProtectedEvent.ScaleSecondUpdate, CalculateScaleServerTime);
    }

    private void OnSyncServerTimeRes(short state, ClientCheckTimeRes down)
    {
        if (state == 0 && down is not null)
        {
            ServerSyncTime(down.serverTime);
        }
    }

    /// <summary>
    /// Summer time may have begun or ended since the login: the server then sends its wall clock right behind its seconds.
    /// At other times the seconds may be old, and say nothing about the offset.
    /// </summary>
    private void OnServerClock(short state, KorrinTimeRes down)
    {
        const int Quarter = 900; // offsets are whole quarters of an hour; the rest is the message's way
        if (state == 0 && UnscaleServerSecond - LastSyncServerSecond <= 1 && DateTime.TryParse(down?.str_time, CultureInfo.InvariantCulture, out var clock))
        {
            SetServerSecondOffset((int)Math.Round((clock - CalculateServerTimeBySecond(UnscaleServerSecond)).TotalSeconds / Quarter) * Quarter);
            ServerSyncTime(UnscaleServerSecond);
        }
    }

    private static long Milliseconds(TimeSpan span) => (long)Math.Ceiling(span.TotalMilliseconds);

    private void CalculateUnscaleServerTime()
    {
        UnscaleServerSecond++;
        UnscaleServerTime = UnscaleServerTime.AddSeconds(1);
        EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
    }

    private void CalculateScaleServerTime()
    {
        ScaleServerSecond++;
        ScaleServerTime = ScaleServerTime.AddSeconds(1);
        EventDispatcher.Broadcast(TimeManagerEvent.ScaleSecondPast);
    }
}
