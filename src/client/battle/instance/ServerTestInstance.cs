namespace Game;

/// <summary>Fights for tests that the server runs.</summary>
public sealed class ServerTestInstance : BattleInstanceParent<object>
{
    private ServerTestInstance() => Type = InstanceType.ServerTest;

    public static ServerTestInstance Instance { get; } = new();
}
