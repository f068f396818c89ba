namespace XNetwork;

/// <summary>What a buffer is to us; never on the wire.</summary>
public enum PacketType
{
    Data = 0,

    /// <summary>Data that a lost link takes with it.</summary>
    Entry = 1,
    Disconnect = 2,
    Ping = 3,
    Verify = 5,
    Heartbeat = 6,
    Test = 100,
}
