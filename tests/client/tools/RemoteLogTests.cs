using System.Net;
using System.Net.Sockets;
using Play;

namespace Game.Tests;

public sealed class RemoteLogTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly RemoteLogSender sender = new SceneObject("Sender").AddComponent<RemoteLogSender>();

    public void Dispose()
    {
        Application.Platform = Platform.Desktop;
        SystemConfig.IsLogToFile = false;
        host.Dispose();
    }

    [Fact]
    public void APhoneSendsItsLogToTheConsole()
    {
        using var console = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        console.Client.ReceiveTimeout = 5000;
        sender.Port = ((IPEndPoint)console.Client.LocalEndPoint).Port;
        Application.Platform = Platform.Android;
        Log.Info("before");
        SystemConfig.IsLogToFile = true;
        Log.Error("出错");

        IPEndPoint from = null;
        var packet = LogPacket.FromByteArray(console.Receive(ref from));
        Assert.EndsWith("]出错", packet.logString);
        Assert.Equal(("", 0), (packet.stackTrace, packet.type));
        Assert.Equal(0, console.Available);
    }

    [Fact]
    public void WithoutASocketOneErrorSaysSo()
    {
        Application.Platform = Platform.Android;
        SystemConfig.IsLogToFile = true;
        sender.ReleaseUdp();
        Log.Info("line");
        Assert.Equal(["line", "udpClient is null."], sender.LogCacheUnits.Select(unit => unit.logString.Split(']')[1]));
    }

    [Fact]
    public void TheLastFiftyLinesAreKept()
    {
        for (var i = 0; i <= 50; i++)
        {
            Log.Info(i);
        }
        Assert.Equal(50, sender.LogCacheUnits.Count);
        Assert.EndsWith("]1", sender.LogCacheUnits.Peek().logString);
    }

    [Fact]
    public void DevelopersReadTheLogOverTheGame()
    {
        new SceneObject("EventSystem").AddComponent<EventSystem>();
        var player = new Person(host);
        Log.Warning("unimportant");
        OutLogManager.Instance.LogOpen = true;
        Log.Error("broken");
        Log.Warning("unimportant");
        player.Step(2);
        Assert.Equal("broken", player.WordsOf("Lines"));
        player.ClickText("log cls");
        Assert.Equal("", player.WordsOf("Lines"));
        for (var i = 0; i < 40; i++)
        {
            Log.Info($"{i},");
        }
        Assert.StartsWith("10,11,", OutLogManager.Instance.GetLogs());
        OutLogManager.Instance.LogOpen = false;
        player.Step();
        Assert.Null(player.Find("Lines"));
    }

    [Fact]
    public void ADamagedPacketHoldsWhatCouldBeRead()
    {
        var bytes = new LogPacket { logString = new string('x', 200), stackTrace = "here", type = 4 }.ToByteArray();
        Assert.Equal([0xC8, 0x01], bytes[..2]);
        var packet = LogPacket.FromByteArray(bytes[..^2]);
        Assert.Equal((200, "here", 0), (packet.logString.Length, packet.stackTrace, packet.type));
    }
}
