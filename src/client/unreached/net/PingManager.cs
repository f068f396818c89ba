using System.Net;
using System.Net.NetworkInformation;

namespace Game;

/// <summary>A latency probe beside the game's links: an ICMP echo every few seconds, on a thread of its own.</summary>
public sealed class PingManager
{
    /// <summary>Milliseconds, as the one below.</summary>
    private const int PingInterval = 4000;
    private const int timeout = 3500;

    private static readonly byte[] sendBuffer = "ping"u8.ToArray();
    private static readonly PingOptions options = new(64, dontFragment: true);

    private CancellationTokenSource? running;
    private IPAddress hostAddress;

    public static PingManager Instance { get; } = new();

    public bool EnablePing { get; set; } = true;

    /// <summary>Milliseconds of the last echo.</summary>
    public int PingValue { get; private set; }

    /// <summary>Starts the probe, once until it is cleared.</summary>
    public void InitData(IPEndPoint host)
    {
        if (running != null)
        {
            return;
        }
        hostAddress = host.Address;
        running = new CancellationTokenSource();
        var stop = running;
        new Thread(() => Run(stop)) { IsBackground = true, Name = "icmp ping" }.Start();
    }

    public void ClearData()
    {
        running?.Cancel();
        running = null;
    }

    private void Run(CancellationTokenSource stop)
    {
        using var ping = new Ping();
        while (EnablePing && !stop.IsCancellationRequested && SendPing(ping))
        {
            stop.Token.WaitHandle.WaitOne(PingInterval);
        }
        Interlocked.CompareExchange(ref running, null, stop);
    }

    /// <summary>False when this machine can't ask at all.</summary>
    private bool SendPing(Ping ping)
    {
        try
        {
            var reply = ping.Send(hostAddress, timeout, sendBuffer, options);
            if (reply.Status == IPStatus.Success)
            {
                PingValue = (int)reply.RoundtripTime;
                Log.Info($"pingValue: {PingValue}");
            }
            else
            {
                Log.Info("Ping 返回失败");
            }
            return true;
        }
        catch (PingException)
        {
            Log.Info("ping PingCompletedCallback error");
            return false;
        }
    }
}

/// <summary>The head of an ICMP echo.</summary>
public sealed class IcmpPacket
{
    public byte Type { get; set; }

    public byte SubCode { get; set; }

    public ushort CheckSum { get; set; }

    public ushort Identifier { get; set; }

    public ushort SequenceNumber { get; set; }

    public byte[] Data { get; set; }
}
