namespace XNetwork;

/// <summary>Takes one kind of record: the state of the frame's header, 0 for success, and the record.</summary>
public delegate void NetCallBackMethod<in T>(short state, T down);

public delegate void OnDisconnect(ServerType serverType, string message);

/// <summary>A registered handler. Two are equal when function and object are.</summary>
public abstract class NetHandler(Delegate callBack)
{
    private readonly Delegate callBack = callBack;

    public System.Reflection.MethodInfo Method => callBack.Method;

    public object? Target => callBack.Target;

    public abstract void Call(short state, object? record);

    public override bool Equals(object? other) => other is NetHandler handler && callBack.Equals(handler.callBack);

    public override int GetHashCode() => callBack.GetHashCode();
}

internal sealed class NetHandler<T>(NetCallBackMethod<T> callBack) : NetHandler(callBack)
{
    public override void Call(short state, object? record) => callBack(state, (T)record!);
}

/// <summary>A handler of the script runtime.</summary>
public sealed record MsgLuaHandler(object luaTable, string luaFunc, bool bBreakModel);
