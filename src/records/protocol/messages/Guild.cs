/*
 * Defines the guild messages as protobuf-net contracts, covering membership, applications, titles,
 * storage, shop, skills and the log. Requests, responses and notices are separate classes with
 * separate OP numbers, and nothing but their names links a request to its response. Parts such as
 * MemberInfo, ApplicantInfo and GuildLogTrace are nested in several messages, so changing one
 * alters the bytes of each message that holds it. Enum values reach Listed in two ways: single
 * ones through the property setter, and lists through a private RefuseUnlisted that protobuf-net
 * calls after reading.
 */
namespace Package;

/// <summary>
/// Without members the payload is empty, so the number 616 is the whole request.
/// </summary>
[ProtoContract, ForSend(616), ForRecv(616)]
public class GetGuildInfoReq : Record
{
    public const short OP = 616;
}

[ProtoContract, ForSend(618), ForRecv(618)]
public class GetGuildInfoRes : Record
{
    public const short OP = 618;

    /// <summary>
    /// Neither this nor setting has an initializer, so both are null when absent, while members is
    /// then an empty list. Readers need a null test for the first two only.
    /// </summary>
    [ProtoMember(1)] public GuildBaseInfo baseInfo { get; set; }
    [ProtoMember(2)] public List<MemberInfo> members { get; } = [];
    [ProtoMember(3)] public InviteSetting setting { get; set; }
}

[ProtoContract, ForSend(3669), ForRecv(3669)]
public class GuildInfoNty : Record
{
    public const short OP = 3669;

    /// <summary>
    /// IsRequired does not create an object: baseInfo and memberInfo stay null until they are
    /// assigned or read from the wire.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public GuildBaseInfo baseInfo { get; set; }
    [ProtoMember(2, IsRequired = true)] public MemberInfo memberInfo { get; set; }
    [ProtoMember(3)] public bool hidden { get; set; }
}

[ProtoContract]
public class GuildBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(5, IsRequired = true)] public int avatar { get; set; }
    [ProtoMember(6), DefaultValue("")] public string notice { get; set; } = "";
    [ProtoMember(7)] public int memberSize { get; set; }
    [ProtoMember(8, IsRequired = true)] public long chairmanId { get; set; }
    [ProtoMember(9, IsRequired = true)] public bool verify { get; set; }
    [ProtoMember(10, IsRequired = true)] public bool isMaxLv { get; set; }
    [ProtoMember(11, IsRequired = true)] public int guildFund { get; set; }
    [ProtoMember(12)] public int totalFighting { get; set; }
    [ProtoMember(13)] public int builtedCount { get; set; }
    [ProtoMember(14)] public long activity { get; set; }
    [ProtoMember(15)] public long equipEssence { get; set; }
    /// <summary>
    /// From member 16 on, the key takes two bytes, since 16 shifted left by three is 128 and a
    /// varint byte holds at most 127. Members 1 to 15 need only one.
    /// </summary>
    [ProtoMember(16)] public int taskedCount { get; set; }
    [ProtoMember(17)] public int lastWarRank { get; set; }
    [ProtoMember(18)] public int game_id { get; set; }
}

[ProtoContract]
public class MemberInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int modelId { get; set; }
    [ProtoMember(5, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(6)] public List<MemberTitleType.MTT> title { get; } = [];
    /// <summary>
    /// Required, so an offlineSec of 0 is written out. A lastOnlineDate of 0 is left out, and its
    /// reader cannot tell zero from not set.
    /// </summary>
    [ProtoMember(7, IsRequired = true)] public int offlineSec { get; set; }
    [ProtoMember(8)] public int lastOnlineDate { get; set; }
    [ProtoMember(9)] public int joinGuildUtc { get; set; }
    [ProtoMember(10)] public int appoint { get; set; }
    [ProtoMember(11)] public int contribution { get; set; }
    [ProtoMember(12)] public int career { get; set; }
    [ProtoMember(13)] public int vipLv { get; set; }
    [ProtoMember(14)] public int activity { get; set; }
    [ProtoMember(15)] public int fund { get; set; }

    /// <summary>
    /// Titles cannot be checked in a setter, because the reader adds them straight to the get-only
    /// list. protobuf-net calls this once the whole member has been read, and each title then goes
    /// through Listed. The result is dropped, so the check only has effect if Listed throws. Titles
    /// added by code before sending do not pass through here, and an empty list makes no calls.
    /// </summary>
    [ProtoAfterDeserialization]
    private void RefuseUnlisted() => title.ForEach(static value => Listed(value));
}

[ProtoContract]
public class MemberTitleType : Record
{
    /// <summary>
    /// These numbers go on the wire, so existing ones must keep their values. There is a gap from 5
    /// to 9, and 0 has no name, so an unset MTT matches no member.
    /// </summary>
    public enum MTT
    {
        Normal = 1,
        Chairman = 2,
        ViceChairman = 3,
        Manager = 4,
        ImageAmbassador = 10,
        StrongMan = 11,
        Warden = 12,
        RichMan = 13,
    }
}

[ProtoContract]
public class InviteSetting : Record
{
    [ProtoMember(1, IsRequired = true)] public int roleMinLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool available { get; set; }
    [ProtoMember(3, IsRequired = true)] public bool verify { get; set; }
}

[ProtoContract, ForSend(191), ForRecv(191)]
public class GuildAttrNty : Record
{
    public const short OP = 191;

    /// <summary>
    /// The setter runs the value through Listed for both local code and the deserializer. Until it
    /// is first assigned the property holds 0, which is not an AttrType, since the enum starts at
    /// 1.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public AttrType attrType { get; set => field = Listed(value); }
    /// <summary>
    /// One long serves each attribute kind, so the number means nothing without attrType. With
    /// attrType 5 it belongs to guildLv, with 4 to guildFund.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public long value { get; set; }

    public enum AttrType
    {
        contribute = 1,
        equipEssence = 2,
        activity = 3,
        guildFund = 4,
        guildLv = 5,
    }
}

[ProtoContract, ForSend(744), ForRecv(744)]
public class QueryGuildInfoReq : Record
{
    public const short OP = 744;

    [ProtoMember(1, IsRequired = true)] public int fromIndex { get; set; }
    [ProtoMember(2, IsRequired = true)] public int toIndex { get; set; }
    /// <summary>
    /// False is the default and is not sent, so leaving canJoin alone and setting it to false
    /// produce the same bytes.
    /// </summary>
    [ProtoMember(3)] public bool canJoin { get; set; }
}

[ProtoContract, ForSend(746), ForRecv(746)]
public class QueryGuildInfoRes : Record
{
    public const short OP = 746;

    [ProtoMember(1)] public List<GuildBriefInfo> guildInfos { get; } = [];
}

[ProtoContract]
public class GuildBriefInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// A whole MemberInfo is nested here, including its title list, so its RefuseUnlisted callback
    /// also runs when a brief is read.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public MemberInfo chairman { get; set; }
    [ProtoMember(5, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(6, IsRequired = true)] public int avatar { get; set; }
    /// <summary>
    /// Goes through Listed on assignment. An unset status is 0, which is below the lowest
    /// ApplyStatus, 1.
    /// </summary>
    [ProtoMember(7, IsRequired = true)] public ApplyStatus status { get; set => field = Listed(value); }
    [ProtoMember(8, IsRequired = true)] public int size { get; set; }
    /// <summary>
    /// The numbering goes from 8 to 10. Members are matched by number, so closing the gap would
    /// move rank and those after it and break the format for the other end.
    /// </summary>
    [ProtoMember(10, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(11, IsRequired = true)] public int roleMinLv { get; set; }
    [ProtoMember(12), DefaultValue("")] public string notice { get; set; } = "";
    [ProtoMember(13)] public int applicantCd { get; set; }
    [ProtoMember(14)] public int lastWarRank { get; set; }

    public enum ApplyStatus
    {
        Available = 1,
        Applying = 2,
        Unavailable = 3,
        Invited = 4,
    }
}

[ProtoContract, ForSend(1178), ForRecv(1178)]
public class MakeAnApplicationForAGuildReq : Record
{
    public const short OP = 1178;

    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
}

[ProtoContract, ForSend(1180), ForRecv(1180)]
public class MakeAnApplicationForAGuildRes : Record
{
    public const short OP = 1180;

    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    /// <summary>
    /// Not required, so 0 is left out and reads back as 0; no cooldown and no value sent look the
    /// same.
    /// </summary>
    [ProtoMember(2)] public int coolDown { get; set; } // seconds
}

[ProtoContract, ForSend(227), ForRecv(227)]
public class JoinGuildByRoleReq : Record
{
    public const short OP = 227;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(228), ForRecv(228)]
public class JoinGuildByRoleRes : Record
{
    public const short OP = 228;
}

[ProtoContract, ForSend(3680), ForRecv(3680)]
public class GuildJoinTipsNty : Record
{
    public const short OP = 3680;

    [ProtoMember(1, IsRequired = true)] public TipsType type { get; set => field = Listed(value); }
    [ProtoMember(2), DefaultValue("")] public string guildName { get; set; } = "";

    public enum TipsType
    {
        JoinIn = 1,
        Reject = 2,
    }
}

/// <summary>
/// Tells only which list changed and carries none of its contents. The applicants themselves travel
/// in QueryApplicantInfoRes.
/// </summary>
[ProtoContract, ForSend(3358), ForRecv(3358)]
public class GuildDataChangeNty : Record
{
    public const short OP = 3358;

    [ProtoMember(1, IsRequired = true)] public ChangeType changeType { get; set => field = Listed(value); }

    public enum ChangeType
    {
        InviteList = 1,
        ApplicantList = 2,
    }
}

[ProtoContract, ForSend(931), ForRecv(931)]
public class QueryApplicantInfoReq : Record
{
    public const short OP = 931;
}

[ProtoContract, ForSend(933), ForRecv(933)]
public class QueryApplicantInfoRes : Record
{
    public const short OP = 933;

    [ProtoMember(1)] public List<ApplicantInfo> applicants { get; } = [];
}

[ProtoContract, ForSend(976), ForRecv(976)]
public class AcceptGuildApplicantReq : Record
{
    public const short OP = 976;

    /// <summary>
    /// The list is sent in the order it was filled, and repeated ids are kept. An empty list gives
    /// an empty payload, which reads back as an empty list and not as null.
    /// </summary>
    [ProtoMember(1)] public List<long> roleId { get; } = [];
}

/// <summary>
/// Has the same layout as QueryApplicantInfoRes and RefuseGuildApplicantRes, a list of
/// ApplicantInfo under member 1. Only the numbers 978, 933 and 1004 distinguish the three payloads.
/// </summary>
[ProtoContract, ForSend(978), ForRecv(978)]
public class AcceptGuildApplicantRes : Record
{
    public const short OP = 978;

    [ProtoMember(1)] public List<ApplicantInfo> applicants { get; } = [];
}

[ProtoContract, ForSend(1002), ForRecv(1002)]
public class RefuseGuildApplicantReq : Record
{
    public const short OP = 1002;

    [ProtoMember(1)] public List<long> roleId { get; } = [];
}

[ProtoContract, ForSend(1004), ForRecv(1004)]
public class RefuseGuildApplicantRes : Record
{
    public const short OP = 1004;

    [ProtoMember(1)] public List<ApplicantInfo> applicants { get; } = [];
}

[ProtoContract, ForSend(1021), ForRecv(1021)]
public class RefuseGuildApplicantNty : Record
{
    public const short OP = 1021;

    [ProtoMember(1), DefaultValue("")] public string reason { get; set; } = "";
}

[ProtoContract, ForSend(724), ForRecv(724)]
public class InviteSettingReq : Record
{
    public const short OP = 724;

    [ProtoMember(1)] public int roleMinLv { get; set; }
    [ProtoMember(2)] public bool verify { get; set; }
    [ProtoMember(3), DefaultValue("")] public string notice { get; set; } = "";
}

[ProtoContract, ForSend(726), ForRecv(726)]
public class InviteSettingRes : Record
{
    public const short OP = 726;

    [ProtoMember(1)] public int roleMinLv { get; set; }
    /// <summary>
    /// The numbering differs from InviteSetting, where member 2 is available and member 3 is
    /// verify; here member 2 is verify and available is member 4. Copy between the two by name,
    /// since bytes of one read as the other would put available into verify.
    /// </summary>
    [ProtoMember(2)] public bool verify { get; set; }
    [ProtoMember(3), DefaultValue("")] public string notice { get; set; } = "";
    [ProtoMember(4)] public bool available { get; set; }
}

[ProtoContract, ForSend(852), ForRecv(852)]
public class KickOffGuildMemberReq : Record
{
    public const short OP = 852;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(854), ForRecv(854)]
public class KickOffGuildMemberRes : Record
{
    public const short OP = 854;

    /// <summary>
    /// Not required, unlike roleId in KickedOffGuildNty, so an id of 0 is omitted here and written
    /// there. Other values give the same bytes in both.
    /// </summary>
    [ProtoMember(1)] public long roleId { get; set; }
}

[ProtoContract, ForSend(3645), ForRecv(3645)]
public class KickedOffGuildNty : Record
{
    public const short OP = 3645;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(3670), ForRecv(3670)]
public class GuildExitReq : Record
{
    public const short OP = 3670;
}

[ProtoContract, ForSend(3671), ForRecv(3671)]
public class GuildExitRes : Record
{
    public const short OP = 3671;

    [ProtoMember(1)] public int contribution { get; set; }
}

[ProtoContract, ForSend(3643), ForRecv(3643)]
public class DissolveGuildReq : Record
{
    public const short OP = 3643;

    /// <summary>
    /// This is member 2 and there is no member 1, so its key byte is 16. Renumbering it to 1 would
    /// make the key 8, and a peer that expects 2 would no longer find the guildId.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public long guildId { get; set; }
}

[ProtoContract, ForSend(3664), ForRecv(3664)]
public class DissolveGuildRes : Record
{
    public const short OP = 3664;
}

[ProtoContract, ForSend(728), ForRecv(728)]
public class DissolveGuildNty : Record
{
    public const short OP = 728;

    [ProtoMember(1, IsRequired = true)] public int contribution { get; set; }
    /// <summary>
    /// The value goes through Listed when set. Without an assignment it is 0, and LGDR has no name
    /// for 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public LeaveGuildReason.LGDR reason { get; set => field = Listed(value); }
}

[ProtoContract]
public class LeaveGuildReason : Record
{
    public enum LGDR
    {
        Chairman = 1,
        System = 2,
        RoleExit = 3,
        KickOut = 4,
    }
}

[ProtoContract, ForSend(3678), ForRecv(3678)]
public class GuildTitleSetReq : Record
{
    public const short OP = 3678;

    [ProtoMember(1, IsRequired = true)] public bool hidden { get; set; }
}

[ProtoContract, ForSend(3679), ForRecv(3679)]
public class GuildTitleSetRes : Record
{
    public const short OP = 3679;

    [ProtoMember(1, IsRequired = true)] public bool hidden { get; set; }
}

[ProtoContract, ForSend(3349), ForRecv(3349)]
public class GetGuildLogReq : Record
{
    public const short OP = 3349;

    /// <summary>
    /// There is no default here, so an untouched nPage is 0 and is not sent. SearchGuildInfoReq
    /// differs, as its nPage starts at 1.
    /// </summary>
    [ProtoMember(1)] public int nPage { get; set; }
}

[ProtoContract, ForSend(3348), ForRecv(3348)]
public class GetGuildLogRes : Record
{
    public const short OP = 3348;

    [ProtoMember(1)] public List<GuildLogTrace> logTraces { get; } = [];
    [ProtoMember(2)] public int nPage { get; set; }
}

[ProtoContract]
public class GuildLogTrace : Record
{
    [ProtoMember(1, IsRequired = true)] public GuildLogType.GDLT logType { get; set => field = Listed(value); }
    [ProtoMember(2), DefaultValue("")] public string roleName { get; set; } = "";
    [ProtoMember(3, IsRequired = true)] public int logTimeUtc { get; set; } // server's seconds
    [ProtoMember(4)] public int value { get; set; }
    /// <summary>
    /// Uses the nested ItemInfo with just an id and a count. Both of those are required, so a count
    /// of 0 is still written for its item.
    /// </summary>
    [ProtoMember(5)] public List<ItemInfo> items { get; } = [];

    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int itemCount { get; set; }
    }
}

[ProtoContract]
public class GuildLogType : Record
{
    /// <summary>
    /// The setter of logType passes these values through Listed, and their numbers are the wire
    /// format. Add new kinds under new numbers, because reordering or renumbering would give
    /// received entries another meaning.
    /// </summary>
    public enum GDLT
    {
        GuildCreate = 1,
        GuildJoin = 2,
        GuildQuit = 3,
        GuildAppoint = 4,
        GuildShop = 5,
        GuildShoping = 6,
        GuildLevelUp = 7,
        GuildBuild = 8,
        GuildTrained = 9,
        GuildWar = 10,
        GuildEquipBuild = 11,
        GuildStorageEquipDonate = 12,
    }
}

[ProtoContract, ForSend(541), ForRecv(541)]
public class GuildBuildReq : Record
{
    public const short OP = 541;

    [ProtoMember(1, IsRequired = true)] public GuildBuildType.GBT buildType { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(3682), ForRecv(3682)]
public class GuildBuildRes : Record
{
    public const short OP = 3682;

    [ProtoMember(1, IsRequired = true)] public GuildBuildType.GBT buildType { get; set => field = Listed(value); }
    /// <summary>
    /// Only buildType is required. A contribution, fund or builtedCount of 0 is omitted, so a
    /// reader gets 0 for each one that is missing.
    /// </summary>
    [ProtoMember(2)] public int contribution { get; set; }
    [ProtoMember(3)] public int fund { get; set; }
    [ProtoMember(4)] public int builtedCount { get; set; }
}

[ProtoContract]
public class GuildBuildType : Record
{
    public enum GBT
    {
        GUILD_DONATE = 1,
        GUILD_TASK = 2,
    }
}

[ProtoContract, ForSend(1014), ForRecv(1014)]
public class GuildFieldOpenStatusNty : Record
{
    public const short OP = 1014;

    [ProtoMember(1, IsRequired = true)] public bool isOpen { get; set; }
}

[ProtoContract]
public class GuildMemberBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract]
public class GuildUpdateType : Record
{
    public enum GUT
    {
        AddMember = 1,
        RemMember = 2,
    }
}

[ProtoContract, ForSend(3676), ForRecv(3676)]
public class UpgradeGuildReq : Record
{
    public const short OP = 3676;
}

[ProtoContract, ForSend(3677), ForRecv(3677)]
public class UpgradeGuildRes : Record
{
    public const short OP = 3677;

    [ProtoMember(1)] public int guildLv { get; set; }
    [ProtoMember(2)] public int fund { get; set; }
}

[ProtoContract, ForSend(175), ForRecv(175)]
public class UpGuildSkillReq : Record
{
    public const short OP = 175;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract, ForSend(176), ForRecv(176)]
public class UpGuildSkillRes : Record
{
    public const short OP = 176;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2)] public int skillLv { get; set; }
}

[ProtoContract]
public class TotalGuildSkillInfo : Record
{
    [ProtoMember(1)] public int skillId { get; set; }
    [ProtoMember(2)] public long Value { get; set; }
}

[ProtoContract, ForSend(91), ForRecv(91)]
public class WeekVsInfosReq : Record
{
    public const short OP = 91;

    /// <summary>
    /// IsRequired matters here because 0 is a real choice: it is written as key 8 and value 0 and
    /// not left out.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int week { get; set; } // 0 this one, 1 the last
}

[ProtoContract, ForSend(92), ForRecv(92)]
public class WeekVsInfosRes : Record
{
    public const short OP = 92;

    [ProtoMember(1, IsRequired = true)] public int week { get; set; } // 0 this one, 1 the last
    /// <summary>
    /// The three lists share one element type, so only the member numbers 2, 3 and 4 say which list
    /// an entry belongs to. An absent list reads as empty.
    /// </summary>
    [ProtoMember(2)] public List<GuildVsInfo> first8Infos { get; } = [];
    [ProtoMember(3)] public List<GuildVsInfo> second4Infos { get; } = [];
    [ProtoMember(4)] public List<GuildVsInfo> third2Infos { get; } = [];
}

[ProtoContract]
public class ApplicantInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int modelId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5, IsRequired = true)] public int vipLv { get; set; }
    [ProtoMember(6, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(7)] public int date { get; set; }
    [ProtoMember(8)] public int career { get; set; }
}

[ProtoContract, ForSend(3661), ForRecv(3661)]
public class AppointMemberReq : Record
{
    public const short OP = 3661;

    /// <summary>
    /// A single title, so the setter can send it through Listed; the title lists in the two classes
    /// below need a callback for that.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public MemberTitleType.MTT title { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(3663), ForRecv(3663)]
public class AppointMemberRes : Record
{
    public const short OP = 3663;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public List<MemberTitleType.MTT> titles { get; } = [];
    [ProtoMember(3)] public List<MemberTitleType.MTT> myTitles { get; } = [];

    /// <summary>
    /// Covers both lists in one pass after reading. Concat makes a joined sequence and ToList
    /// copies it, since ForEach belongs to List, so titles and myTitles are not altered. With two
    /// titles and one of the role's own, Listed is called three times, titles first. Its result is
    /// dropped, so a bad value stops the read only if Listed throws.
    /// </summary>
    [ProtoAfterDeserialization]
    private void RefuseUnlisted() => titles.Concat(myTitles).ToList().ForEach(static value => Listed(value));
}

[ProtoContract, ForSend(3662), ForRecv(3662)]
public class AppointMemberNty : Record
{
    public const short OP = 3662;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(3)] public List<MemberTitleType.MTT> titles { get; } = [];

    /// <summary>
    /// Runs after the message is read, because the reader fills the get-only list without a setter
    /// that could call Listed.
    /// </summary>
    [ProtoAfterDeserialization]
    private void RefuseUnlisted() => titles.ForEach(static value => Listed(value));
}

[ProtoContract, ForSend(3861), ForRecv(3861)]
public class QueryGuildStorageInfoReq : Record
{
    public const short OP = 3861;
}

[ProtoContract, ForSend(3872), ForRecv(3872)]
public class QueryGuildStorageInfoRes : Record
{
    public const short OP = 3872;

    /// <summary>
    /// Both members are null when absent, so a reader must test each before going into baseInfo or
    /// the lists.
    /// </summary>
    [ProtoMember(1)] public GuildStorageInfo storageInfos { get; set; }
    [ProtoMember(2)] public PersonalInfo personalInfo { get; set; }
}

[ProtoContract]
public class GuildStorageInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public GuildStorageBaseInfo baseInfo { get; set; }
    /// <summary>
    /// These are the same entries as in GetGuildLogRes, so a change to GuildLogTrace affects the
    /// storage messages as well.
    /// </summary>
    [ProtoMember(2)] public List<GuildLogTrace> logTraces { get; } = [];
    [ProtoMember(3)] public List<EquipSimpleInfo> equipsInfo { get; } = [];
}

[ProtoContract]
public class GuildStorageBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int capacity { get; set; }
    [ProtoMember(3, IsRequired = true)] public int size { get; set; }
    [ProtoMember(4)] public List<ItemBriefInfo> items { get; } = [];
    [ProtoMember(5)] public int exchanges { get; set; }
}

[ProtoContract, ForSend(3871), ForRecv(3871)]
public class GuildStorageChangeNty : Record
{
    public const short OP = 3871;

    [ProtoMember(1)] public GuildStorageInfo storageInfos { get; set; }
}

[ProtoContract, ForSend(3863), ForRecv(3863)]
public class GuildStorageExchangeReq : Record
{
    public const short OP = 3863;

    /// <summary>
    /// Nothing in this class ties item and equip together: either, both or neither can be null. A
    /// handler has to test each one before using it.
    /// </summary>
    [ProtoMember(1)] public ItemBriefInfo item { get; set; }
    [ProtoMember(2)] public EquipBriefInfo equip { get; set; }
}

[ProtoContract, ForSend(3864), ForRecv(3864)]
public class GuildStorageExchangeRes : Record
{
    public const short OP = 3864;

    [ProtoMember(1)] public PersonalInfo personalInfo { get; set; }
}

[ProtoContract, ForSend(3867), ForRecv(3867)]
public class GuildStorageDonateEquipReq : Record
{
    public const short OP = 3867;

    [ProtoMember(1)] public List<EquipBriefInfo> equips { get; } = [];
}

[ProtoContract, ForSend(3868), ForRecv(3868)]
public class GuildStorageDonateEquipRes : Record
{
    public const short OP = 3868;

    /// <summary>
    /// Returns bare ids, while the request sends EquipBriefInfo pairs of position and id. A caller
    /// that needs the positions must match them by equipId.
    /// </summary>
    [ProtoMember(1)] public List<long> donateEquipIds { get; } = [];
    [ProtoMember(2)] public PersonalInfo personalInfo { get; set; }
}

/// <summary>
/// Has the same layout as GuildStorageDonateEquipReq, so the same bytes decode as either one, and
/// only the numbers 3867 and 3869 decide what is asked for.
/// </summary>
[ProtoContract, ForSend(3869), ForRecv(3869)]
public class GuildStorageDecomposeEquipReq : Record
{
    public const short OP = 3869;

    [ProtoMember(1)] public List<EquipBriefInfo> equips { get; } = [];
}

[ProtoContract, ForSend(3870), ForRecv(3870)]
public class GuildStorageDecomposeEquipRes : Record
{
    public const short OP = 3870;
}

[ProtoContract]
public class EquipBriefInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
}

[ProtoContract, ForSend(173), ForRecv(173)]
public class GetGuildSkillReq : Record
{
    public const short OP = 173;
}

[ProtoContract, ForSend(174), ForRecv(174)]
public class GetGuildSkillRes : Record
{
    public const short OP = 174;

    [ProtoMember(1)] public List<GuildSkillInfo> skillInfo { get; } = [];
}

[ProtoContract]
public class GuildSkillInfo : Record
{
    [ProtoMember(1)] public int skillId { get; set; }
    [ProtoMember(2)] public int skillLv { get; set; }
}

[ProtoContract, ForSend(3765), ForRecv(3765)]
public class GuildShopPush : Record
{
    public const short OP = 3765;

    [ProtoMember(1)] public GuildShopExtraData data { get; set; }
}

[ProtoContract]
public class GuildShopExtraData : Record
{
    /// <summary>
    /// The attribute is needed because of the initializer. True is left out and the reader starts
    /// at true; false differs from the default, so it is written and replaces it. Without the
    /// attribute, false would be omitted as the zero value and would read back as true.
    /// </summary>
    [ProtoMember(1), DefaultValue(true)] public bool refreshFlag { get; set; } = true;
    [ProtoMember(2)] public int refreshLimit { get; set; }
    [ProtoMember(3)] public int useRefreshTime { get; set; }
}

[ProtoContract, ForSend(3889), ForRecv(3889)]
public class QueryGuildShopInfoReq : Record
{
    public const short OP = 3889;
}

[ProtoContract, ForSend(3667), ForRecv(3667)]
public class QueryGuildShopInfoRes : Record
{
    public const short OP = 3667;

    [ProtoMember(1)] public List<CommodityInfo> info { get; } = [];
    [ProtoMember(2)] public int shopLv { get; set; }
    [ProtoMember(3)] public int remainingRefreshTime { get; set; }
    [ProtoMember(4)] public int useRefresh { get; set; }
    [ProtoMember(5)] public int refreshLimit { get; set; }
}

[ProtoContract, ForSend(4897), ForRecv(4897)]
public class CostRefreshGuildShopReq : Record
{
    public const short OP = 4897;
}

/// <summary>
/// Repeats the five members of QueryGuildShopInfoRes with the same numbers and types, but as a
/// separate class. A member added to one does not appear in the other, so change them together if
/// they are to stay alike.
/// </summary>
[ProtoContract, ForSend(4898), ForRecv(4898)]
public class CostRefreshGuildShopRes : Record
{
    public const short OP = 4898;

    [ProtoMember(1)] public List<CommodityInfo> info { get; } = [];
    [ProtoMember(2)] public int shopLv { get; set; }
    [ProtoMember(3)] public int remainingRefreshTime { get; set; }
    [ProtoMember(4)] public int useRefresh { get; set; }
    [ProtoMember(5)] public int refreshLimit { get; set; }
}

[ProtoContract, ForSend(749), ForRecv(749)]
public class SearchGuildInfoReq : Record
{
    public const short OP = 749;

    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
    /// <summary>
    /// Page 1 is omitted and restored by the initializer, and page 2 is written. The attribute and
    /// the initializer must stay equal, or an omitted page would read back as a different one.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int nPage { get; set; } = 1;
    [ProtoMember(3)] public bool canJoin { get; set; }
}

[ProtoContract, ForSend(751), ForRecv(751)]
public class SearchGuildInfoRes : Record
{
    public const short OP = 751;

    [ProtoMember(1)] public List<GuildBriefInfo> guildInfos { get; } = [];
    [ProtoMember(2), DefaultValue(1)] public int nPage { get; set; } = 1;
}

[ProtoContract, ForSend(547), ForRecv(547)]
public class SetUpGuildReq : Record
{
    public const short OP = 547;

    [ProtoMember(1, IsRequired = true)] public string name { get; set; }
    [ProtoMember(2)] public int roleMinLv { get; set; }
    /// <summary>
    /// True is the default and is not sent, so a founder who turns verify off causes a 0 to be
    /// written. InviteSettingReq.verify has no such default: there false is the omitted value, and
    /// an absent member means false.
    /// </summary>
    [ProtoMember(3), DefaultValue(true)] public bool verify { get; set; } = true;
    [ProtoMember(4), DefaultValue("")] public string notice { get; set; } = "";
}

[ProtoContract, ForSend(549), ForRecv(549)]
public class SetUpGuildRes : Record
{
    public const short OP = 549;

    /// <summary>
    /// Both members are optional, and zeros are left out. A reply with neither set is an empty
    /// payload that reads back as guildId 0 and coolDown 0.
    /// </summary>
    [ProtoMember(1)] public long guildId { get; set; }
    [ProtoMember(2)] public int coolDown { get; set; } // seconds
}

[ProtoContract, ForSend(1198), ForRecv(1198)]
public class CancelApplicationForAGuildReq : Record
{
    public const short OP = 1198;

    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
}

[ProtoContract, ForSend(1200), ForRecv(1200)]
public class CancelApplicationForAGuildRes : Record
{
    public const short OP = 1200;

    /// <summary>
    /// Required, so the id is written even when it is 0. For equal ids the payload matches that of
    /// the request, and only 1198 or 1200 tells them apart.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long guildId { get; set; }
}
