namespace XNetwork;

public enum ServerType
{
    Data = 1,
    Chat = 2,
    LoginInner = 3,
    LoginOuter = 4,

    /// <summary>The cross-server link.</summary>
    KuaFu = 5,

    /// <summary>The cross-server link while it is connected, else the data link. Never a link of its own.</summary>
    Depend = 6,
}
