/*
 * Carries the protobuf-net messages for opening and refreshing a tramcar panel, inviting a friend
 * to protect, fighting, and grabbing. Each Req is paired by name with a Res under an unrelated
 * opcode, while the Nty and Push types stand alone. Types without an opcode, such as
 * ProtectFightInfo and TramcarRoomInfo, are payload nested in those messages or plain data. Where
 * a type has an opcode, its attributes and its OP constant hold the same number and have to be
 * edited together.
 */
namespace Package;

[ProtoContract, ForSend(3741), ForRecv(3741)]
public class ProtectFightPush : Record
{
    public const short OP = 3741;

    /// <summary>
    /// Null until assigned, and still null after reading a message that lacks field 1, so readers
    /// need a null check.
    /// </summary>
    [ProtoMember(1)] public ProtectFightInfo info { get; set; }
}

[ProtoContract, ForSend(7632), ForRecv(7632)]
public class OpenTramcarPanelReq : Record
{
    public const short OP = 7632;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(3286), ForRecv(3286)]
public class OpenTramcarPanelRes : Record
{
    public const short OP = 3286;

    [ProtoMember(1)] public int mapId { get; set; }
    /// <summary>
    /// protobuf-net adds decoded items to this existing instance, which is why no setter is needed.
    /// An empty list writes nothing and reads back as empty, not null.
    /// </summary>
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
    [ProtoMember(3)] public int curQuality { get; set; }
}

[ProtoContract, ForSend(2982), ForRecv(2982)]
public class RefreshTramcarReq : Record
{
    public const short OP = 2982;

    [ProtoMember(1)] public int targetQuality { get; set; }
    [ProtoMember(2)] public bool useDiamond { get; set; }
}

[ProtoContract, ForSend(5730), ForRecv(5730)]
public class RefreshTramcarRes : Record
{
    public const short OP = 5730;

    [ProtoMember(1)] public int curQuality { get; set; }
}

/// <summary>
/// With no members the body encodes to zero bytes, so the opcode alone conveys the request.
/// </summary>
[ProtoContract, ForSend(2921), ForRecv(2921)]
public class GetFriendProtectListReq : Record
{
    public const short OP = 2921;
}

[ProtoContract, ForSend(2932), ForRecv(2932)]
public class GetFriendProtectListRes : Record
{
    public const short OP = 2932;

    [ProtoMember(1)] public List<FriendProtectFightInfo> infoList { get; } = [];
}

[ProtoContract, ForSend(4458), ForRecv(4458)]
public class InviteFriendReq : Record
{
    public const short OP = 4458;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// Unlike roleId this is not required: a mapId of 0 is omitted and the receiver sees 0 from the
    /// property's own default.
    /// </summary>
    [ProtoMember(2)] public int mapId { get; set; }
}

[ProtoContract, ForSend(2729), ForRecv(2729)]
public class InviteFriendRes : Record
{
    public const short OP = 2729;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public int cdTime { get; set; }
    [ProtoMember(3)] public int mapId { get; set; }
}

/// <summary>
/// Marked with ForRecv alone, unlike the two-way messages around it, so it has no opcode declared
/// for sending.
/// </summary>
[ProtoContract, ForRecv(2382)]
public class InviteProtectNty : Record
{
    public const short OP = 2382;

    /// <summary>
    /// Initializer and declared default agree on the empty string, so an omitted name reads back as
    /// "" and not null.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleName { get; set; } = "";
    [ProtoMember(2)] public long roleId { get; set; }
    [ProtoMember(3)] public int quality { get; set; }
}

[ProtoContract, ForSend(6329), ForRecv(6329)]
public class FriendProtectAnswerReq : Record
{
    public const short OP = 6329;

    [ProtoMember(1, IsRequired = true)] public long inviteRoleId { get; set; }
    /// <summary>
    /// A false answer is the default and is left off the wire, so the receiver cannot tell it from
    /// a field that was never set.
    /// </summary>
    [ProtoMember(2)] public bool answerFlag { get; set; }
}

[ProtoContract, ForSend(4629), ForRecv(4629)]
public class FriendProtectAnswerRes : Record
{
    public const short OP = 4629;

    [ProtoMember(1)] public long inviteRoleId { get; set; }
}

[ProtoContract, ForSend(3732), ForRecv(3732)]
public class DelFriendHelpReq : Record
{
    public const short OP = 3732;
}

/// <summary>
/// Has no result code or data; its arrival is all it tells the receiver.
/// </summary>
[ProtoContract, ForSend(2213), ForRecv(2213)]
public class DelFriendHelpRes : Record
{
    public const short OP = 2213;
}

[ProtoContract, ForSend(8821), ForRecv(8821)]
public class ProtectFightReq : Record
{
    public const short OP = 8821;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(5381), ForRecv(5381)]
public class ProtectFightRes : Record
{
    public const short OP = 5381;
}

[ProtoContract, ForSend(8273), ForRecv(8273)]
public class ResultProtectFightNty : Record
{
    public const short OP = 8273;

    /// <summary>
    /// IsRequired makes a loss explicit: false is encoded as bytes 08 00 and true as 08 01, where
    /// an optional bool would drop the false.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
    [ProtoMember(3)] public int identityFlag { get; set; }
}

[ProtoContract, ForSend(6563), ForRecv(6563)]
public class ExitProtectFightReq : Record
{
    public const short OP = 6563;
}

[ProtoContract, ForSend(3721), ForRecv(3721)]
public class ExitProtectFightRes : Record
{
    public const short OP = 3721;
}

[ProtoContract, ForSend(5273), ForRecv(5273)]
public class OpenGrabPanelReq : Record
{
    public const short OP = 5273;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(2753), ForRecv(2753)]
public class OpenGrabPanelRes : Record
{
    public const short OP = 2753;

    [ProtoMember(1)] public List<TramcarRoomInfo> infoList { get; } = [];
    /// <summary>
    /// Field number 4 directly follows 1, with 2 and 3 not used in this type. Closing the gap would
    /// change the tag byte from 0x20 (4 * 8) to 0x10, and existing peers would no longer recognise
    /// the field.
    /// </summary>
    [ProtoMember(4)] public int lastGrabTime { get; set; }
}

[ProtoContract, ForSend(3918), ForRecv(3918)]
public class EnterGrabReq : Record
{
    public const short OP = 3918;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(6732), ForRecv(6732)]
public class EnterGrabRes : Record
{
    public const short OP = 6732;
}

[ProtoContract, ForSend(8791), ForRecv(8791)]
public class DungeonPanelInfoPush : Record
{
    public const short OP = 8791;

    [ProtoMember(1)] public int beGrabTimes { get; set; }
}

/// <summary>
/// With each member at 0 this encodes to no bytes, yet ProtectFightPush still writes it as a
/// zero-length field, so the receiver gets an object full of zeros and not null.
/// </summary>
[ProtoContract]
public class ProtectFightInfo : Record
{
    [ProtoMember(1)] public int todayProtectTimes { get; set; }
    [ProtoMember(2)] public int todayGrabTimes { get; set; }
    [ProtoMember(3)] public int todayHelpProtectTimes { get; set; }
    [ProtoMember(4)] public int lastGrabTime { get; set; }
    [ProtoMember(5)] public long helpRoleId { get; set; }
    [ProtoMember(6)] public int curQuality { get; set; }
}

[ProtoContract]
public class FriendProtectFightInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public int todayHelpProtectTimes { get; set; }
}

[ProtoContract, ForSend(219), ForRecv(219)]
public class FriendTacitNty : Record
{
    public const short OP = 219;

    [ProtoMember(1, IsRequired = true)] public int level { get; set; }
}

[ProtoContract]
public class Friend : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// The setter stores whatever Listed returns. A new object starts at Buddy (0) without the
    /// setter running, and since 0 is omitted when writing, an absent relation also reads as Buddy.
    /// </summary>
    [ProtoMember(2)] public FriendRelation.FR relation { get; set => field = Listed(value); }
    [ProtoMember(3)] public int online { get; set; }
}

[ProtoContract]
public class FriendRelation : Record
{
    public enum FR
    {
        Buddy = 0,
        Black = 1,
    }
}

[ProtoContract]
public class FriendUpdateType : Record
{
    /// <summary>
    /// Add is 0, so an unset value of this type means Add; there is no separate "none" entry.
    /// </summary>
    public enum FUT
    {
        Add = 0,
        Del = 1,
        Update = 2,
    }
}

[ProtoContract]
public class TramcarRoomInfo : Record
{
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public int quality { get; set; }
    [ProtoMember(3)] public int deadlineTime { get; set; }
    [ProtoMember(4)] public long roleId { get; set; }
    [ProtoMember(5)] public int roleLv { get; set; }
    /// <summary>
    /// isFriend, isEnemy and isGrab are independent flags; nothing here stops several from being
    /// true together.
    /// </summary>
    [ProtoMember(6)] public bool isFriend { get; set; }
    [ProtoMember(7)] public bool isEnemy { get; set; }
    [ProtoMember(8)] public bool isGrab { get; set; }
    [ProtoMember(9)] public int career { get; set; }
    [ProtoMember(10)] public int fighting { get; set; }
    [ProtoMember(11)] public int createTime { get; set; } // server's seconds
}

/// <summary>
/// Pairs a quality with its items as OpenTramcarPanelRes does, but without a map id or opcode, and
/// under different field numbers, so the two encodings are not interchangeable.
/// </summary>
[ProtoContract]
public class TramcarInfo : Record
{
    [ProtoMember(1)] public int quality { get; set; }
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
}
