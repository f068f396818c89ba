/*
 * Measures the link's delay and notices a dead link by pinging from a background thread. SendPing
 * queues a ping and waits on pingAutoEvent; OnPingRes, called on the receive side, computes the
 * delay and sets that event. ClearPing cancels the loop without waiting for it to end.
 */
namespace XNetwork;

public partial class NetworkConnection
{
    private readonly ManualResetEventSlim pingAutoEvent = new();
    private CancellationTokenSource? pingThread;
    private int pingThreadCount;
    private long pingBeginTime;
    private volatile int pingValue;

    /// <summary>Half the time from the last ping to its answer, in milliseconds.</summary>
    public int PingValue => pingValue;

    /// <summary>Milliseconds; tests can't wait so long.</summary>
    internal int PingAnswerTime { get; set; } = NetworkUtility.ConnectRetryInterval;

    internal int PingPause { get; set; } = NetworkUtility.PingWaitInterval;

    public void InitPing()
    {
        // Cancels an earlier loop, so repeated calls don't pile up ping threads.
        ClearPing();
        pingThread = new CancellationTokenSource();
        var stop = pingThread.Token;
        new Thread(() => SendPing(stop)) { IsBackground = true, Name = $"{serverType} ping {++pingThreadCount}" }.Start();
    }

    public void ClearPing()
    {
        pingThread?.Cancel();
        pingThread = null;
    }

    private void SendPing(CancellationToken stop)
    {
        while (!stop.IsCancellationRequested)
        {
            // Must come before the send, or a quick answer could be wiped and count as a timeout.
            pingAutoEvent.Reset();
            Volatile.Write(ref pingBeginTime, Environment.TickCount64);
            var ping = NetBuffer.Create();
            ping.PacketType = PacketType.Ping;
            ping.WritePingPacket(NetworkUtility.PingReqOpCode);
            if (SendPacket(ping) && !IsAnswered(stop))
            {
                Log.Error($"{serverType}Ping Time out: {DateTime.Now}");
                TryStateDisconnect("");
                continue;
            }
            stop.WaitHandle.WaitOne(PingPause);
        }
    }

    private bool IsAnswered(CancellationToken stop)
    {
        WaitHandle.WaitAny([pingAutoEvent.WaitHandle, stop.WaitHandle], PingAnswerTime);
        // A stop counts as answered, so cancelling during the wait doesn't mark the link lost.
        return pingAutoEvent.IsSet || stop.IsCancellationRequested;
    }

    private void OnPingRes()
    {
        // Sent at 1000 and answered at 1080 gives 40; time spent in the send queue counts too.
        pingValue = (int)((Environment.TickCount64 - Volatile.Read(ref pingBeginTime)) / 2);
        pingAutoEvent.Set();
    }
}
