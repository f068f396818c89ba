/*
 * Defines the payloads for a guild war: the phase of the event, entering guilds, waiting room and
 * battle entry, live resource and health updates, and match results. Requests are mostly empty
 * because the opcode alone states what is wanted, and the Res types carry the answers, while Nty
 * and Push types have no request paired with them. Shared pieces such as GuildParticipantInfo,
 * GuildId2Name and MemberInGuildScene travel only inside other messages and so need no ForSend or
 * ForRecv. Member numbers, not names, fix the wire format.
 */
namespace Package;

[ProtoContract, ForSend(128), ForRecv(128)]
public class GuildWarLoginPush : Record
{
    public const short OP = 128;

    /// <summary>
    /// The -1 stands in two places that must agree. DefaultValue makes protobuf-net leave out a -1,
    /// and the initialiser puts it back on the reading side. An hp of 0 differs from the default
    /// and is written, so 0 and "not given" stay distinct; with only one of the two in place they
    /// could be confused.
    /// </summary>
    [ProtoMember(1), DefaultValue(-1L)] public long hp { get; set; } = -1;
    [ProtoMember(2), DefaultValue(-1)] public int reliveCD { get; set; } = -1;
    [ProtoMember(3), DefaultValue(-1)] public int bornPointId { get; set; } = -1;
    [ProtoMember(4)] public List<GuildId2Name> guildId2Name { get; } = [];
}

[ProtoContract, ForSend(125), ForRecv(125)]
public class GuildWarStepNty : Record
{
    public const short OP = 125;

    /// <summary>
    /// The setter stores what Listed returns, not the raw value, and this also applies when
    /// protobuf-net fills the property on receipt. NORMAL is 0, so without IsRequired that step
    /// would be left off the wire.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public GuildWarTimeStep.GWTS step { get; set => field = Listed(value); }
}

[ProtoContract]
public class GuildWarTimeStep : Record
{
    /// <summary>
    /// The enclosing message has no members and only gives the enum its scope. From 2 on, each
    /// match takes three values in the order BEF, BEG, END, so (step - 2) / 3 gives the match and
    /// (step - 2) % 3 the stage: FINAL_MATCH_BEG is 9, giving match 2 and stage 1, counted from 0.
    /// Inserting a value would break that pattern and change numbers that peers already exchange.
    /// </summary>
    public enum GWTS
    {
        NORMAL = 0,
        ELIGIBILITY = 1,
        HALF_MATCH1_BEF = 2,
        HALF_MATCH1_BEG = 3,
        HALF_MATCH1_END = 4,
        HALF_MATCH2_BEF = 5,
        HALF_MATCH2_BEG = 6,
        HALF_MATCH2_END = 7,
        FINAL_MATCH_BEF = 8,
        FINAL_MATCH_BEG = 9,
        FINAL_MATCH_END = 10,
    }
}

[ProtoContract, ForSend(143), ForRecv(143)]
public class GuildWarMatchEndNty : Record
{
    public const short OP = 143;

    [ProtoMember(1, IsRequired = true)] public int endUtc { get; set; } // server's seconds
}

[ProtoContract, ForSend(129), ForRecv(129)]
public class GuildWarMisNty : Record
{
    public const short OP = 129;

    [ProtoMember(1)] public bool championDailyPrize { get; set; }
}

[ProtoContract, ForSend(90), ForRecv(90)]
public class EligibilityGuildInfoReq : Record
{
    public const short OP = 90;
}

[ProtoContract, ForSend(95), ForRecv(95)]
public class EligibilityGuildInfoRes : Record
{
    public const short OP = 95;

    [ProtoMember(1)] public List<GuildParticipantInfo> guildInfo { get; } = [];
    /// <summary>
    /// Serialised as a separate copy even if the same object is also in guildInfo, so the reader
    /// gets two instances and must match them by guildId. It is null when not sent.
    /// </summary>
    [ProtoMember(2)] public GuildParticipantInfo ownerGuildInfo { get; set; }
}

[ProtoContract]
public class GuildParticipantInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int activity { get; set; }
    [ProtoMember(6, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(7)] public int game_id { get; set; }
}

[ProtoContract]
public class GuildVsInfo : Record
{
    [ProtoMember(1)] public List<GuildParticipantInfo> guildsInfo { get; } = [];
    [ProtoMember(2, IsRequired = true)] public long winnerId { get; set; }
}

[ProtoContract, ForSend(2185), ForRecv(2185)]
public class GetCrossGuildWarInfoReq : Record
{
    public const short OP = 2185;
}

[ProtoContract, ForSend(2182), ForRecv(2182)]
public class GetGuildWarChampionReq : Record
{
    public const short OP = 2182;
}

[ProtoContract, ForSend(2183), ForRecv(2183)]
public class GetGuildWarChampionRes : Record
{
    public const short OP = 2183;

    /// <summary>
    /// The initialiser keeps the name from being null when the field is absent, so a reader can use
    /// it without a null check. GuildId2Name.guildName has no such initialiser and starts as null.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string guildName { get; set; } = "";
    [ProtoMember(2)] public int winnerTimes { get; set; }
    [ProtoMember(3), DefaultValue("")] public string captainName { get; set; } = "";
    [ProtoMember(4)] public int career { get; set; }
    [ProtoMember(5), DefaultValue("")] public string titleName { get; set; } = "";
    [ProtoMember(6)] public int titleCD { get; set; }
}

[ProtoContract, ForSend(2180), ForRecv(2180)]
public class GetGuildWarChampionDailyPrizeReq : Record
{
    public const short OP = 2180;
}

[ProtoContract, ForSend(2181), ForRecv(2181)]
public class GetGuildWarChampionDailyPrizeRes : Record
{
    public const short OP = 2181;

    [ProtoMember(1)] public List<ItemBriefInfo> itemInfo { get; } = [];
}

[ProtoContract, ForSend(841), ForRecv(841)]
public class EnterWaitingRoomReq : Record
{
    public const short OP = 841;
}

[ProtoContract, ForSend(843), ForRecv(843)]
public class EnterWaitingRoomRes : Record
{
    public const short OP = 843;

    /// <summary>
    /// Carries the same two items as the end of GuildWarLoginPush, but under numbers 1 and 2
    /// instead of 3 and 4, so the two bodies can't be parsed as one another.
    /// </summary>
    [ProtoMember(1), DefaultValue(-1)] public int bornPointId { get; set; } = -1;
    [ProtoMember(2)] public List<GuildId2Name> guildId2Name { get; } = [];
}

[ProtoContract, ForSend(824), ForRecv(824)]
public class LeaveWaitingRoomReq : Record
{
    public const short OP = 824;
}

[ProtoContract, ForSend(826), ForRecv(826)]
public class LeaveWaitingRoomRes : Record
{
    public const short OP = 826;

    [ProtoMember(1), DefaultValue(-1L)] public long hp { get; set; } = -1;
}

[ProtoContract]
public class GuildId2Name : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string guildName { get; set; }
}

[ProtoContract, ForSend(127), ForRecv(127)]
public class GuildWarSceneRoleInfoNty : Record
{
    public const short OP = 127;

    /// <summary>
    /// Numbers 1 and 2 match hp and reliveCD in GuildWarLoginPush, with the same -1 defaults.
    /// Readers should treat -1 as no value, not as health or a countdown.
    /// </summary>
    [ProtoMember(1), DefaultValue(-1L)] public long hp { get; set; } = -1;
    [ProtoMember(2), DefaultValue(-1)] public int reliveCD { get; set; } = -1;
}

[ProtoContract, ForSend(97), ForRecv(97)]
public class ReliveInGuildWarReq : Record
{
    public const short OP = 97;
}

/// <summary>
/// An empty reply: its arrival is the whole answer. Health and reliveCD travel in
/// GuildWarSceneRoleInfoNty, so a client can't take its new state from here.
/// </summary>
[ProtoContract, ForSend(98), ForRecv(98)]
public class ReliveInGuildWarRes : Record
{
    public const short OP = 98;
}

[ProtoContract, ForSend(126), ForRecv(126)]
public class GuildWarResBriefNty : Record
{
    public const short OP = 126;

    [ProtoMember(1)] public List<GuildWarResBrief> guildWarResBrief { get; } = [];

    [ProtoContract]
    public class GuildWarResBrief : Record
    {
        [ProtoMember(1, IsRequired = true)] public int resourceId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int myMemberCount { get; set; }
        [ProtoMember(3, IsRequired = true)] public int faceMemberCount { get; set; }
        /// <summary>
        /// The one optional member of this type. A 0 is not written, so the reader can't tell an
        /// owner id of 0 from one that was never set; the three members above are sent even when 0.
        /// </summary>
        [ProtoMember(4)] public long ownerGuildId { get; set; }
    }
}

[ProtoContract, ForSend(122), ForRecv(122)]
public class GuildWarResourceInfoNty : Record
{
    public const short OP = 122;

    [ProtoMember(1)] public List<GuildResourceInfo> guildResourceInfo { get; } = [];

    [ProtoContract]
    public class GuildResourceInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int resource { get; set; }
    }
}

[ProtoContract, ForSend(1024), ForRecv(1024)]
public class GuildWarRoleResourceNty : Record
{
    public const short OP = 1024;

    [ProtoMember(1, IsRequired = true)] public int totalResource { get; set; }
    [ProtoMember(2, IsRequired = true)] public int fieldResource { get; set; }
    /// <summary>
    /// Number 3 is skipped in this type, so this stays 4. Moving it to 3 would make peers that
    /// expect 4 read 0 kills.
    /// </summary>
    [ProtoMember(4)] public int killCount { get; set; }
}

[ProtoContract, ForSend(88), ForRecv(88)]
public class GetMemberInGuildWarReq : Record
{
    public const short OP = 88;

    /// <summary>
    /// Required, so 0 is sent as a real id and stays distinct from -1. As a plain varint, without
    /// ZigZag, -1 takes ten bytes.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int resourceId { get; set; } // -1: one's own guild, wherever they are
}

[ProtoContract, ForSend(89), ForRecv(89)]
public class GetMemberInGuildWarRes : Record
{
    public const short OP = 89;

    /// <summary>
    /// Unlike the request's resourceId, a -1 here is left off the wire and restored by the
    /// initialiser, so a missing field has the same meaning as -1. A 0 is written.
    /// </summary>
    [ProtoMember(1), DefaultValue(-1)] public int inResourceId { get; set; } = -1; // -1: one's own guild, wherever they are
    [ProtoMember(2)] public List<MemberInGuildScene> myMembersInfo { get; } = [];
    [ProtoMember(3)] public List<MemberInGuildScene> faceMembersInfo { get; } = [];
}

[ProtoContract]
public class MemberInGuildScene : Record
{
    public const short OP = 736;

    /// <summary>
    /// A nested message, null until it is set or read from the wire, so check it before using its
    /// members. The two numbers below fall back to 0 when absent.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public MemberInfo memberInfo { get; set; }
    [ProtoMember(2)] public int resValue { get; set; }
    [ProtoMember(3)] public int status { get; set; }
}

[ProtoContract, ForSend(93), ForRecv(93)]
public class EnterGuildBattleReq : Record
{
    public const short OP = 93;

    [ProtoMember(1, IsRequired = true)] public int battleNo { get; set; }
}

[ProtoContract, ForSend(96), ForRecv(96)]
public class EnterGuildBattleRes : Record
{
    public const short OP = 96;

    [ProtoMember(1, IsRequired = true)] public int battleNo { get; set; }
}

[ProtoContract, ForSend(117), ForRecv(117)]
public class LeaveGuildBattleReq : Record
{
    public const short OP = 117;
}

[ProtoContract, ForSend(120), ForRecv(120)]
public class LeaveGuildBattleRes : Record
{
    public const short OP = 120;
}

[ProtoContract, ForSend(230), ForRecv(230)]
public class GuildWarEnterDungeonNty : Record
{
    public const short OP = 230;

    [ProtoMember(1, IsRequired = true)] public int buffId { get; set; }
}

[ProtoContract, ForSend(225), ForRecv(225)]
public class GuildWarGrabProcessNty : Record
{
    public const short OP = 225;

    /// <summary>
    /// Both members are sent even when 0, so a process of 0 reaches the reader explicitly, unlike
    /// in OccupyPointNty, where zeros are left out.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long grabGuildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int grabProcess { get; set; }
}

[ProtoContract, ForSend(229), ForRecv(229)]
public class GuildWarMultiRewardCountdownNty : Record
{
    public const short OP = 229;

    [ProtoMember(1, IsRequired = true)] public int countdownSec { get; set; } // seconds
}

[ProtoContract, ForSend(135), ForRecv(135)]
public class GuildBattleWarResultNty : Record
{
    public const short OP = 135;

    [ProtoMember(1), DefaultValue(-1L)] public long hp { get; set; } = -1;
    [ProtoMember(2)] public bool battleEnd { get; set; }
    [ProtoMember(3), DefaultValue("")] public string killerName { get; set; } = "";
}

[ProtoContract, ForSend(1515), ForRecv(1515)]
public class GuildMatchResultNty : Record
{
    public const short OP = 1515;

    [ProtoMember(1)] public List<GuildInfo> guildInfos { get; } = [];
    [ProtoMember(2, IsRequired = true)] public long winnerId { get; set; }

    /// <summary>
    /// Nested, so code elsewhere must write GuildMatchResultNty.GuildInfo. Its totalResource is a
    /// long, while the running figure in GuildWarResourceInfoNty is an int, so copying from here to
    /// there needs a narrowing cast.
    /// </summary>
    [ProtoContract]
    public class GuildInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
        [ProtoMember(2), DefaultValue("")] public string guildName { get; set; } = "";
        [ProtoMember(3)] public int teamNum { get; set; }
        [ProtoMember(4)] public long totalFighting { get; set; }
        [ProtoMember(5)] public long totalResource { get; set; }
    }
}

[ProtoContract, ForSend(224), ForRecv(224)]
public class GuildWarLogNty : Record
{
    public const short OP = 224;

    [ProtoMember(1)] public int ChinesexId { get; set; }
    /// <summary>
    /// Order survives the wire and is the only thing that identifies an entry, so sender and reader
    /// must agree on positions. A null element makes protobuf-net throw while serialising.
    /// </summary>
    [ProtoMember(2)] public List<string> Parameters { get; } = [];
}

[ProtoContract, ForSend(220), ForRecv(220)]
public class MemberHaveNotReadyNty : Record
{
    public const short OP = 220;

    [ProtoMember(1)] public List<long> roleIds { get; } = [];
}

[ProtoContract, ForSend(232), ForRecv(232)]
public class OccupyPointNty : Record
{
    public const short OP = 232;

    /// <summary>
    /// A guildId or pointId of 0 is not written, so the reader sees the same 0 whether it was set
    /// or left out.
    /// </summary>
    [ProtoMember(1)] public long guildId { get; set; }
    [ProtoMember(2)] public int pointId { get; set; }
}
