/*
 * Defines the messages that keep a connection alive, resume it or end it: heartbeats, pings,
 * acknowledgements, reconnects, kicks and disconnect notices. Many have no fields of their own, so
 * the message number alone carries the meaning. Request and reply numbers follow no arithmetic, as
 * with HeartBeatReq 483 and HeartBeatRes 102, or RoleReconnectReq 698 and RoleReconnectRes 35, so
 * look them up through OP.
 */
namespace Package;

[ProtoContract, ForSend(893), ForRecv(893)]
public class AbnormalDisconnectAck : Record
{
    public const short OP = 893;
}

[ProtoContract, ForSend(937), ForRecv(937)]
public class AbnormalDisconnectNty : Record
{
    public const short OP = 937;

    /// <summary>
    /// The enum starts at 621151, so if the field is absent this stays 0, a value without a name. A
    /// switch over it needs a default branch.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public AbnormalType abnormalType { get; set => field = Listed(value); }
    [ProtoMember(5), DefaultValue("")] public string msg { get; set; } = "";
    [ProtoMember(6)] public int countDownTime { get; set; }

    /// <summary>
    /// The values are nearly consecutive but 621155 is missing, so don't compute one from another
    /// or use them as table offsets.
    /// </summary>
    public enum AbnormalType
    {
        Unknown = 621151,
        AnotherDeviceLogin = 621152,
        ServerLogicError = 621153,
        ServerStop = 621154,
        ClientSendPacketTooQuick = 621156,
        ServerNotRecPacketTooLong = 621157,
        ServerCachePacketTooMuch = 621158,
        SecureError = 621159,
        ClientTimeCheckFailure = 621160,
        BackendMaintain = 621161,
    }
}

[ProtoContract, ForSend(1298), ForRecv(1298)]
public class AckNty : Record
{
    public const short OP = 1298;
}

[ProtoContract, ForSend(483), ForRecv(483)]
public class HeartBeatReq : Record
{
    public const short OP = 483;
}

[ProtoContract, ForSend(102), ForRecv(102)]
public class HeartBeatRes : Record
{
    public const short OP = 102;
}

[ProtoContract, ForSend(1295), ForRecv(1295)]
public class InstantlyAckReq : Record
{
    public const short OP = 1295;

    /// <summary>
    /// A read replaces these bytes instead of appending to them, because of OverwriteList. The
    /// array is null until set.
    /// </summary>
    [ProtoMember(1, IsRequired = true, OverwriteList = true)] public byte[] argBuf { get; set; }
}

[ProtoContract, ForSend(530), ForRecv(530)]
public class KickMemberReq : Record
{
    public const short OP = 530;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(532), ForRecv(532)]
public class KickMemberRes : Record
{
    public const short OP = 532;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(206), ForRecv(206)]
public class KickMsgNty : Record
{
    public const short OP = 206;

    [ProtoMember(1)] public int sectionId { get; set; }
    [ProtoMember(2)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(4519), ForRecv(4519)]
public class KickNty : Record
{
    public const short OP = 4519;

    [ProtoMember(1)] public int typeId { get; set; }
}

[ProtoContract, ForSend(295), ForRecv(295)]
public class PingReq : Record
{
    public const short OP = 295;
}

[ProtoContract, ForSend(297), ForRecv(297)]
public class PingRes : Record
{
    public const short OP = 297;
}

[ProtoContract, ForSend(698), ForRecv(698)]
public class RoleReconnectReq : Record
{
    public const short OP = 698;

    /// <summary>
    /// Sent even when 0; together with the token it makes up the whole request, and the reply has
    /// no fields.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string token { get; set; }
}

[ProtoContract, ForSend(35), ForRecv(35)]
public class RoleReconnectRes : Record
{
    public const short OP = 35;
}
