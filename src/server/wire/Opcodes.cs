using System.Reflection;

namespace Practice;

/// <summary>
/// The opcodes as this end sees them. Read from the records themselves: the client fills its own
/// registry once per process, and in tests both live in the same one.
/// </summary>
public static class Opcodes
{
    private static readonly Dictionary<short, Type> FromClient = [];
    private static readonly Dictionary<Type, short> ToClient = [];

    static Opcodes()
    {
        foreach (var type in typeof(GamePackets).Assembly.GetTypes())
        {
            if (type.GetCustomAttribute<ForSendAttribute>(false) is { } sent)
            {
                FromClient.Add(sent.code, type);
            }

            if (type.GetCustomAttribute<ForRecvAttribute>(false) is { } received)
            {
                ToClient.Add(type, received.code);
            }
        }
    }

    public static Type? Request(short opCode) => FromClient.GetValueOrDefault(opCode);

    public static short Of(Type type) =>
        ToClient.TryGetValue(type, out var code)
            ? code
            : throw new ArgumentException($"no client receives {type.Name}");

    public static string Name(short opCode) =>
        FromClient.TryGetValue(opCode, out var type) ? type.Name : $"opcode {opCode}";
}
