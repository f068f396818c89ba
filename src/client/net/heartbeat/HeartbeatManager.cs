using GameData;

namespace Game;

public static class HeartbeatManagerEvent
{
    /// <summary>A heartbeat goes out now, and the pace follows the place where the player is.</summary>
    public const string ForceSendHeartbeat = "HeartbeatManagerEvent.ForceSendHeartbeat";
}

/// <summary>Tells the servers at a steady pace that a quiet player is still there: often in battle, seldom elsewhere.</summary>
public class HeartbeatManager : BaseSubSystemManager
{
    private const uint NoTimer = uint.MaxValue;

    private bool hasInit;
    private uint heartbeatTimer = NoTimer;

    // Milliseconds.
    private uint heartbeatCityInterval = 30000;
    private uint heartbeatBattleInterval = 3000;

    public static HeartbeatManager Instance { get; } = new();

    /// <summary>When the data link has connected.</summary>
    public override void Init()
    {
        if (hasInit)
        {
            return;
        }
        hasInit = true;
        heartbeatCityInterval = ReadInterval("HeartbeatCity", heartbeatCityInterval);
        heartbeatBattleInterval = ReadInterval("HeartbeatBattle", heartbeatBattleInterval);
        ForceSendHeartbeat();
        base.Init();
    }

    public override void Release()
    {
        hasInit = false;
        TimerHeap.DelTimer(heartbeatTimer);
        heartbeatTimer = NoTimer;
    }

    public void ForceSendHeartbeat()
    {
        NetworkManager.Instance.SendHeartbeat(ServerType.Data);
        if (NetworkManager.Instance.IsKuaFuServerConnected)
        {
            NetworkManager.Instance.SendHeartbeat(ServerType.KuaFu);
        }
        RestartPace();
    }

    protected override void AddListener() => Listen(HeartbeatManagerEvent.ForceSendHeartbeat, OnForceSendHeartbeat);

    /// <summary>Game modes change their reconnect handler also while nobody is logged in.</summary>
    private void OnForceSendHeartbeat()
    {
        if (hasInit)
        {
            ForceSendHeartbeat();
        }
    }

    private void RestartPace()
    {
        TimerHeap.DelTimer(heartbeatTimer);
        var interval = EntityWorld.Instance.IsEntitySelfInBattle ? heartbeatBattleInterval : heartbeatCityInterval;
        heartbeatTimer = TimerHeap.AddRealTimer(interval, ForceSendHeartbeat);
    }

    private static uint ReadInterval(string key, uint otherwise) =>
        GameTables.Instance.Row<WangLuoLianJie>(key) is { } row ? (uint)row.num * 1000 : otherwise;
}
