using Package;

namespace XNetwork;

/// <summary>Opcodes of the record types, and the fixed times of the network in one place.</summary>
public static class NetworkUtility
{
    /// <summary>Milliseconds until a connect attempt is given up.</summary>
    public const int NetworkTimeoutTime = 3000;
    public const int MaxPacketsOnce = int.MaxValue;
    /// <summary>Seconds the server has to confirm an envelope.</summary>
    public const float InstantlyAckWaitTime = 5;
    /// <summary>Milliseconds, like the two below.</summary>
    public const int PingWaitInterval = 7500;
    public const int ConnectRetryInterval = 15000;
    public const int ConnectVerifyTimeOut = 15000;

    public static Dictionary<short, Type> RecvCode { get; private set; } = [];

    public static Dictionary<Type, short> SendPackets { get; private set; } = [];

    public static Dictionary<Type, short> RecvPackets { get; private set; } = [];

    /// <summary>Records that the server has to confirm by number.</summary>
    public static readonly Dictionary<Type, short> NeedConfirmAckNumber = [];

    public static Type WrapType => typeof(InstantlyAckReq);

    public static short InstantlyAckReqOpCode => InstantlyAckReq.OP;

    public static short AckNtyOpCode => AckNty.OP;

    public static short PingReqOpCode => PingReq.OP;

    public static short PingResOpCode => PingRes.OP;

    /// <summary>Takes the registry's four maps; the first call wins.</summary>
    public static void Init(Dictionary<short, Type> unCoder, Dictionary<short, Type> enCoder, Dictionary<Type, short> send, Dictionary<Type, short> recv)
    {
        if (RecvCode.Count > 0)
        {
            return;
        }
        RecvCode = enCoder;
        SendPackets = send;
        RecvPackets = recv;
        NeedConfirmAckNumber.Add(typeof(InstantlyAckReq), InstantlyAckReq.OP);
        NeedConfirmAckNumber.Add(typeof(ClientDrvBattleEffectDmgReportReq), ClientDrvBattleEffectDmgReportReq.OP);
        NeedConfirmAckNumber.Add(typeof(ClientDrvBattleBuffDmgReportReq), ClientDrvBattleBuffDmgReportReq.OP);
    }

    public static Type? GetRecvType(short opCode) => RecvCode.GetValueOrDefault(opCode);

    public static short GetSendPacketsType(Type type) => SendPackets.GetValueOrDefault(type);

    public static short GetRecvPacketsType(Type type) => RecvPackets.GetValueOrDefault(type);

    public static InstantlyAckReq GetNewWrapData() => new();
}
