using System.Collections.Concurrent;
using System.Net.Sockets;

namespace Game;

/// <summary>The console of the developers.</summary>
public sealed partial class ClientGMManager
{
    public static ClientGMManager Instance { get; } = new();

    /// <summary>Ids of skeletal effects that are not to be played, between commas.</summary>
    public string spineout_ids = "";

    /// <summary>No system waits for a level or a task.</summary>
    public bool IsAlwaysOpen { get; set; }

    /// <summary>Whether a few answers may be missing before the server counts as too slow for a fight.</summary>
    public bool BattleSwitch00 { get; set; } = true;

    /// <summary>Logs how far the server lags behind in a fight.</summary>
    public bool BattleLog { get; set; }

    /// <summary>A phone that comes back from the background sends no heartbeat at once.</summary>
    public bool netSwitch00 { get; set; }

    public void ShowDebugInfo(bool isShow) => SystemConfig.IsDebugInfoOn = isShow;

    /// <summary>Which instances asked to be settled, and when.</summary>
    public List<(int InstanceDataID, DateTime Time)> SendSettleReq { get; } = [];

    /// <summary>When the request to settle a dungeon went to the socket. The link's thread writes, the console reads.</summary>
    public ConcurrentQueue<DateTime> NetSendSettleReq { get; } = new();

    public ConcurrentQueue<(DateTime Time, SocketError Result)> NetSendSettleReqCode { get; } = new();
}
