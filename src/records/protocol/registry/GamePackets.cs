using System.Reflection;

namespace Package;

/// <summary>Which message type stands behind which opcode, by direction as the client sees it.</summary>
public static class GamePackets
{
    public static readonly Dictionary<short, Type> SendPackets = [];
    public static readonly Dictionary<Type, short> SendPackets2 = [];
    public static readonly Dictionary<short, Type> RecvPackets = [];
    public static readonly Dictionary<Type, short> RecvPackets2 = [];

    /// <summary>Fills the maps from the marks of the message classes. Once per process: a second run fails.</summary>
    public static void Register()
    {
        foreach (var type in typeof(GamePackets).Assembly.GetTypes())
        {
            if (type.GetCustomAttribute<ForSendAttribute>(false) is { } send)
            {
                Add(SendPackets, SendPackets2, send.code, type);
            }
            if (type.GetCustomAttribute<ForRecvAttribute>(false) is { } recv)
            {
                Add(RecvPackets, RecvPackets2, recv.code, type);
            }
        }
    }

    /// <summary>
    /// Builds the codecs of what a login brings, mostly news that nobody has asked for. That takes half a second, so it is
    /// for a thread that nobody waits for, from the start on.
    /// </summary>
    public static void PrepareLogin()
    {
        foreach (var type in RecvPackets2.Keys)
        {
            if (type.Name.EndsWith("Push", StringComparison.Ordinal) || type.Name.EndsWith("Nty", StringComparison.Ordinal) || type.Name.Contains("Login", StringComparison.Ordinal))
            {
                RecordCodec.Prepare(type);
            }
        }
    }

    private static void Add(Dictionary<short, Type> types, Dictionary<Type, short> codes, short code, Type type)
    {
        if (!types.TryAdd(code, type))
        {
            throw new ArgumentException($"{type.Name} can't have opcode {code}, which belongs to {types[code].Name}");
        }
        codes.Add(type, code);
    }
}
