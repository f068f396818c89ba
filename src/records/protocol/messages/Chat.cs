/*
 * Defines the protobuf-net messages for chat, GM commands, client logs, videos, guild questions,
 * broadcasts and red packets. Classes tagged ForSend and ForRecv are whole messages whose OP
 * constant repeats the number in both attributes; the others are nested bodies or hold an enum.
 * Chat text goes out in TalkReq, with its audiences, and comes in ChatNotify as TalkMsg items that
 * describe sender and receiver with DetailInfo. A field is known on the wire by its ProtoMember
 * number alone, so renaming a property is harmless there, while changing a number or type breaks
 * peers.
 */
namespace Package;

[ProtoContract, ForSend(437), ForRecv(437)]
public class ChatNotify : Record
{
    public const short OP = 437;

    /// <summary>
    /// The list has no setter: senders add to it, and protobuf-net appends to this instance when
    /// reading. An empty list writes nothing, so a reader can't tell "empty" from "absent".
    /// </summary>
    [ProtoMember(1)] public List<TalkMsg> msgs { get; } = [];
}

[ProtoContract, ForSend(1331), ForRecv(1331)]
public class GMCommandReq : Record
{
    public const short OP = 1331;

    /// <summary>
    /// IsRequired makes protobuf-net write the number even when it is 0. GMCommandRes carries the
    /// same field, which lets a reply be matched to its command.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int sequent { get; set; }
    [ProtoMember(2, IsRequired = true)] public string content { get; set; }
    /// <summary>
    /// Optional, so 0 is left off the wire and a missing field reads as 0; the two cases look the
    /// same to the receiver.
    /// </summary>
    [ProtoMember(3)] public long roleId { get; set; }
}

[ProtoContract, ForSend(461), ForRecv(461)]
public class GMCommandRes : Record
{
    public const short OP = 461;

    [ProtoMember(1, IsRequired = true)] public int sequent { get; set; }
    [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
}

[ProtoContract]
public class GMCommandType : Record
{
    public enum GCT
    {
        Mail = 1,
        Shutup = 2,
        Kickout = 3,
    }
}

[ProtoContract, ForSend(1333), ForRecv(1333)]
public class ClientLogReq : Record
{
    public const short OP = 1333;

    [ProtoMember(1, IsRequired = true)] public string content { get; set; }
    [ProtoMember(2)] public int level { get; set; }
}

[ProtoContract, ForSend(1335), ForRecv(1335)]
public class ClientLogRes : Record
{
    public const short OP = 1335;
}

[ProtoContract, ForSend(1332), ForRecv(1332)]
public class GetVideoReq : Record
{
    public const short OP = 1332;

    [ProtoMember(1, IsRequired = true)] public long videoUId { get; set; }
}

[ProtoContract, ForSend(455), ForRecv(455)]
public class GetVideoRes : Record
{
    public const short OP = 455;

    [ProtoMember(1, IsRequired = true)] public long videoUId { get; set; }
    /// <summary>
    /// OverwriteList makes a read replace the array; without it protobuf-net would append the
    /// incoming bytes to those already held.
    /// </summary>
    [ProtoMember(2, OverwriteList = true)] public byte[] videoData { get; set; }
}

[ProtoContract, ForSend(158), ForRecv(158)]
public class GetVideoFromScene : Record
{
    public const short OP = 158;

    [ProtoMember(1)] public List<SaveVideoToScene> videos { get; } = [];
}

[ProtoContract, ForSend(914), ForRecv(914)]
public class GuildQuestionOpenNty : Record
{
    public const short OP = 914;

    /// <summary>
    /// Required so that false is really written; an optional bool is dropped from the wire when
    /// false.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isOpen { get; set; }
}

[ProtoContract, ForSend(1007), ForRecv(1007)]
public class GuildQuestionRewardNty : Record
{
    public const short OP = 1007;

    [ProtoMember(1)] public List<ItemBriefInfo> item { get; } = [];
}

[ProtoContract, ForSend(839), ForRecv(839)]
public class NewBroadCastInfoPush : Record
{
    public const short OP = 839;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool isAllScene { get; set; }
    [ProtoMember(3)] public List<DetailInfo> paramters { get; } = [];
}

[ProtoContract]
public class DetailInfo : Record
{
    /// <summary>
    /// The setter stores the result of Listed, not the raw value, both for code and for values read
    /// from the wire. If the field is absent the setter doesn't run and the type stays 0, which is
    /// Equipment.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DetailType.DT type { get; set => field = Listed(value); }
    /// <summary>
    /// protobuf-net doesn't enforce IsRequired when reading, so a message without this field leaves
    /// the label null; readers must allow for that.
    /// </summary>
    [ProtoMember(2, IsRequired = true), MayBeMissing] public string label { get; set; }
    [ProtoMember(3)] public int placeholder { get; set; }
    [ProtoMember(4, OverwriteList = true)] public byte[] audio { get; set; }
    [ProtoMember(5)] public long id { get; set; }
    [ProtoMember(6)] public int cfgId { get; set; }
    [ProtoMember(7)] public int icon { get; set; }
    [ProtoMember(8)] public long num { get; set; }
    /// <summary>
    /// The number jumps from 8 to 10. Closing the gap would make peers that still use 10 skip the
    /// value as an unknown field.
    /// </summary>
    [ProtoMember(10)] public long mailId { get; set; }
}

[ProtoContract]
public class DetailType : Record
{
    /// <summary>
    /// These values travel as numbers, so reordering the names is harmless but renumbering is not.
    /// Default is 255, not the value an unset property has: that is 0, Equipment.
    /// </summary>
    public enum DT
    {
        Equipment = 0,
        Pet = 1,
        Fashion = 2,
        Audio = 3,
        Face = 4,
        Role = 5,
        UI = 6,
        Guild = 7,
        System = 8,
        Interface = 9,
        GuildQuestionNotice = 701,
        GuildQuestion = 702,
        GuildRightAnswer = 703,
        Default = 255,
    }
}

[ProtoContract, ForSend(794), ForRecv(794)]
public class OwnerRedPacketsNty : Record
{
    public const short OP = 794;

    [ProtoMember(1)] public List<RedPacketInfos> redPackets { get; } = [];
}

[ProtoContract, ForSend(183), ForRecv(183)]
public class RedPacketNty : Record
{
    public const short OP = 183;

    /// <summary>
    /// A single body here, despite the plural name; OwnerRedPacketsNty sends the same type as a
    /// list. It is null until set or read.
    /// </summary>
    [ProtoMember(1)] public RedPacketInfos redPackets { get; set; }
}

[ProtoContract]
public class RedPacketInfos : Record
{
    public const short OP = 583;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int times { get; set; }
}

[ProtoContract, ForSend(179), ForRecv(179)]
public class GetRedPacketReq : Record
{
    public const short OP = 179;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(180), ForRecv(180)]
public class GetRedPacketRes : Record
{
    public const short OP = 180;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int taskId { get; set; }
    [ProtoMember(3)] public bool Status { get; set; }
    /// <summary>
    /// DefaultValue and the initializer must stay equal. Recharges (1) is omitted when written, and
    /// the reader gets it back only from the initializer, which fills the backing field without
    /// passing through Listed.
    /// </summary>
    [ProtoMember(4), DefaultValue(RedPacketType.Recharges)] public RedPacketType Type { get; set => field = Listed(value); } = RedPacketType.Recharges;
    [ProtoMember(5)] public List<ItemBriefInfo> rewards { get; } = [];
    [ProtoMember(6)] public List<string> parameter { get; } = [];

    /// <summary>
    /// 7 is unassigned and 0 has no name, so code must not assume that the values run without gaps.
    /// </summary>
    public enum RedPacketType
    {
        Recharges = 1,
        KillBoss = 2,
        VipLv = 3,
        TotalVipLv = 4,
        TotalRechargeTimes = 5,
        TotalTwistedEggTimes = 6,
        SVipLv = 8,
    }
}

[ProtoContract, ForSend(289), ForRecv(289)]
public class TalkReq : Record
{
    public const short OP = 289;

    [ProtoMember(1)] public List<Audience> audiences { get; } = [];
    [ProtoMember(2, IsRequired = true)] public ArticleContent content { get; set; }
}

[ProtoContract, ForSend(291), ForRecv(291)]
public class TalkRes : Record
{
    public const short OP = 291;

    [ProtoMember(1)] public int end_time { get; set; }
}

[ProtoContract]
public class TalkMsg : Record
{
    [ProtoMember(1, IsRequired = true)] public ChannelType.CT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true), MayBeMissing] public DetailInfo sender { get; set; }
    [ProtoMember(3, IsRequired = true)] public ArticleContent content { get; set; }
    /// <summary>
    /// Optional: it stays null when the message names no receiver, so check it before use.
    /// </summary>
    [ProtoMember(4)] public DetailInfo receiver { get; set; }
    [ProtoMember(5)] public int time { get; set; } // server's seconds
}

[ProtoContract, ForSend(869), ForRecv(869)]
public class OnLoginChatServerNty : Record
{
    public const short OP = 869;

    [ProtoMember(1)] public long roleId { get; set; }
}

[ProtoContract]
public class BroadcastType : Record
{
    public const short OP = 576;

    public enum Type
    {
        Title = 1,
        Guild = 2,
    }
}

[ProtoContract]
public class ChannelType : Record
{
    /// <summary>
    /// Faction is 0, so a type that was never set looks like a Faction message. 2 is unassigned.
    /// </summary>
    public enum CT
    {
        Faction = 0,
        Private = 1,
        SingleWorld = 3,
        World = 4,
        Team = 5,
        System = 6,
        TeamOrg = 7,
    }
}
