/*
 * Joins typed records to the links and to their handlers. BeginSend finds the link, writes the
 * record into a frame, wraps it when it has to be confirmed, numbers it and hands it over.
 * Incoming records pass through HandlePacketData, which picks one handler table, and failed sends
 * through HandleSendFailedPacketData; both end in Dispatch. The tables are static, so
 * registrations outlast any one NetworkService and have to be removed by whoever added them.
 */
namespace XNetwork;

/// <summary>From record to frame, and from frame to handler.</summary>
public sealed partial class NetworkService
{
    /// <summary>
    /// Shared by the links other than the cross-server one, so a handler added for chat also hears
    /// the same opcode from the data link.
    /// </summary>
    private static readonly NetHandlerTable receivePacketHandler = new();

    /// <summary>Comes first for the frames of the cross-server link.</summary>
    private static readonly NetHandlerTable receivePacketHandler_kuafu = new();

    private static readonly NetHandlerTable sendFailedacketHandler = new();

    /// <summary>Kept for the script runtime, which asks for its own records; no frame is brought here.</summary>
    private static readonly Dictionary<short, List<MsgLuaHandler>> receivePacketLuaHandler = [];

    /// <param name="data">None sends the header alone.</param>
    /// <param name="isVitalData">The server has to confirm the record; on the links that can't, it goes as any other.</param>
    /// <returns>the number by which the server confirms it, 0 where it doesn't; null for what won't leave at all</returns>
    public int? BeginSend(Type dataType, object? data, ServerType serverType, PacketType packetType, bool isVitalData)
    {
        if (NetworkUtility.GetSendPacketsType(dataType) == 0)
        {
            Log.Error("发送类型对应OpCode不存在");
            return null;
        }
        var connection = GetConnection(Resolve(serverType));
        if (connection == null)
        {
            Log.Info("连接还没准备好");
            return null;
        }
        // Null for other kinds of link, whose frames get neither envelope, packet type nor number.
        var link = connection as DataNetworkConnection;
        var buffer = link != null && isVitalData ? WriteEnvelope(dataType, data) : Write(dataType, data);
        if (buffer == null)
        {
            return null;
        }
        var number = 0;
        if (link != null)
        {
            // Only Verify and Entry keep their type; whatever else the caller passes goes out as
            // Data.
            buffer.PacketType = packetType is PacketType.Verify or PacketType.Entry ? packetType : PacketType.Data;
            // The link numbers what really travels, so a wrapped record is looked up by the
            // envelope's type and not by its own.
            number = link.TryGetAckNumber(isVitalData ? NetworkUtility.WrapType : dataType);
            buffer.WriteAckNumber(number);
        }
        // The condition covers both tests: only an Entry that the link turns down gives null. A
        // Data frame numbered 7 gives 7 even when SendPacket returns false.
        return connection.SendPacket(buffer) || packetType != PacketType.Entry ? number : null;
    }

    /// <summary>Has the link send again what it kept while it was down.</summary>
    /// <param name="ackData">A record to go before it, or none.</param>
    public void SendCacheData(ServerType serverType, object? ackData)
    {
        if (GetConnection(serverType) is DataNetworkConnection link)
        {
            link.SendCacheData(ackData == null ? null : Write(ackData.GetType(), ackData));
        }
    }

    public void AddListenEvent<T>(NetCallBackMethod<T> callBack, ServerType serverType) =>
        HandlersOf(serverType).Add(NetworkUtility.GetRecvPacketsType(typeof(T)), new NetHandler<T>(callBack));

    /// <summary>
    /// The new NetHandler equals the registered one because both hold the same method and object. A
    /// lambda written out again at the call wouldn't match.
    /// </summary>
    public void RemoveListenEvent<T>(NetCallBackMethod<T> callBack, ServerType serverType) =>
        HandlersOf(serverType).Remove(NetworkUtility.GetRecvPacketsType(typeof(T)), new NetHandler<T>(callBack));

    public void AddSendFailedListenEvent<T>(NetCallBackMethod<T> callBack) =>
        sendFailedacketHandler.Add(NetworkUtility.GetRecvPacketsType(typeof(T)), new NetHandler<T>(callBack));

    public void RemoveSendFailedListenEvent<T>(NetCallBackMethod<T> callBack) =>
        sendFailedacketHandler.Remove(NetworkUtility.GetRecvPacketsType(typeof(T)), new NetHandler<T>(callBack));

    public void AddScriptListenEvent(short code, object luatable, string strfunname, bool bBreakModel)
    {
        if (!receivePacketLuaHandler.TryGetValue(code, out var handlers))
        {
            receivePacketLuaHandler.Add(code, handlers = []);
        }
        handlers.Add(new MsgLuaHandler(luatable, strfunname, bBreakModel));
    }

    /// <summary>
    /// Matches the table by reference and the function by name, and removes only the first match.
    /// </summary>
    public void RemoveScriptListenEvent(short code, object luatable, string luaFunc)
    {
        if (receivePacketLuaHandler.TryGetValue(code, out var handlers)
            && handlers.Find(h => h.luaTable == luatable && h.luaFunc == luaFunc) is { } handler)
        {
            handlers.Remove(handler);
        }
    }

    public void HandlePacketData(short opCode, (short State, object Record)? parameters, ServerType serverType)
    {
        // Done before the lookup, so the request is ended even when nobody listens or no record
        // came.
        UnderWay.End(opCode);
        // One table is asked, never both. A cross-server frame goes to the common table only if
        // its opcode was never registered for that link.
        var isKuaFu = serverType == ServerType.KuaFu && receivePacketHandler_kuafu.Contains(opCode);
        Dispatch(isKuaFu ? receivePacketHandler_kuafu : receivePacketHandler, opCode, parameters, "对应的Handler(s)", "所有Handler都被删除", Log.Warning);
    }

    public void HandleSendFailedPacketData(short opCode, (short State, object Record)? parameters) =>
        Dispatch(sendFailedacketHandler, opCode, parameters, "对应的SendFailedHandler(s)", "该OpCode所有Handler都被删除", Log.Info);

    /// <summary>
    /// Contains is checked before Count, which throws for an unknown opcode. The two messages tell
    /// an opcode that never had a handler from one whose handlers have all gone.
    /// </summary>
    private static void Dispatch(NetHandlerTable table, short opCode, (short State, object Record)? parameters, string kind, string removed, Action<string> tell)
    {
        if (!table.Contains(opCode))
        {
            tell($"未找到opCode: {opCode} ({NetworkUtility.GetRecvType(opCode)?.Name ?? "null"}) {kind}");
            return;
        }
        if (table.Count(opCode) == 0)
        {
            tell($"未找到opCode: {opCode} ({NetworkUtility.GetRecvType(opCode)?.Name ?? "null"}) {kind}, {removed}");
            return;
        }
        // Without a record no handler is called, but a missing handler has been reported by now.
        if (parameters is not { } received)
        {
            return;
        }
        try
        {
            table.Call(opCode, received.State, received.Record);
        }
        catch (Exception e)
        {
            // By now the other handlers have had their turn; the first failure is logged and
            // passed on to the caller.
            Debuger.Error(e.Message);
            throw;
        }
    }

    /// <summary>
    /// Depend counts as common here, which works for both links, as cross-server frames fall back
    /// to that table.
    /// </summary>
    private static NetHandlerTable HandlersOf(ServerType serverType) =>
        serverType == ServerType.KuaFu ? receivePacketHandler_kuafu : receivePacketHandler;

    private static NetBuffer? WriteEnvelope(Type dataType, object? data)
    {
        var inner = Write(dataType, data);
        if (inner == null)
        {
            return null;
        }
        var envelope = NetworkUtility.GetNewWrapData();
        // The whole inner frame, header included, becomes the envelope's content. Only the first
        // MemorySize bytes belong to it, and ToArray copies them, so the buffer can be released
        // before the envelope is written.
        envelope.argBuf = inner.Buffer.AsSpan(0, inner.MemorySize).ToArray();
        inner.Release();
        // The envelope can itself turn out too large, and then this gives null as well.
        return Write(NetworkUtility.WrapType, envelope);
    }

    /// <summary>The record's frame, unnumbered; none when it is too large to send.</summary>
    private static NetBuffer? Write(Type dataType, object? data)
    {
        // The caller owns the buffer that is returned; on an exception or an empty result it is
        // released here, so nothing is left to clean up.
        var buffer = NetBuffer.Create();
        try
        {
            buffer.WriteDataPacket(dataType, data, 0);
        }
        catch
        {
            buffer.Release();
            throw;
        }
        // A size of 0 means that WriteDataPacket left no frame in the buffer.
        if (buffer.MemorySize > 0)
        {
            return buffer;
        }
        buffer.Release();
        return null;
    }
}
