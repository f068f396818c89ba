/*
 * Defines the protobuf-net contracts for building, finding, joining and configuring teams, for
 * matching and fight confirmation, and for ranking lists. Messages repeat their op number in
 * ForSend, ForRecv and OP; types without one are payloads nested in messages, lists kept as data
 * or holders of an enum. MemberResume, TeamBaseInfo, TeamDungeonInfo and TeamDetailReason are the
 * shared payloads, so a change to one reaches each message that carries it. Two sets of team
 * messages sit side by side, one with an int teamId and one with a ulong, and they should not be
 * mixed without a checked conversion.
 */
namespace Package;

[ProtoContract, ForSend(4051), ForRecv(4051)]
public class OrganizeTeamReq : Record
{
    public const short OP = 4051;

    [ProtoMember(1)] public int systemId { get; set; }
    /// <summary>
    /// Null unless assigned, and a null is left out of the message, so the receiver has to allow
    /// for a team without dungeon details.
    /// </summary>
    [ProtoMember(2)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(4052), ForRecv(4052)]
public class OrganizeTeamRes : Record
{
    public const short OP = 4052;

    [ProtoMember(1)] public int minLv { get; set; }
    [ProtoMember(2)] public int maxLv { get; set; }
    /// <summary>
    /// The attribute and the initializer have to agree: protobuf-net drops a value equal to the
    /// attribute's, and the reader then keeps what the initializer gave it.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
    [ProtoMember(4)] public int teamId { get; set; }
    [ProtoMember(5)] public TeamDungeonInfo dungeonInfo { get; set; }
    [ProtoMember(6)] public bool autoAgreed { get; set; }
}

/// <summary>
/// Has the same tags and types as OrganizeTeamRes and differs only in its op number, 18148 against
/// 4052. A field added to one is not added to the other.
/// </summary>
[ProtoContract, ForSend(18148), ForRecv(18148)]
public class KillTowerOrganizeTeamRes : Record
{
    /// <summary>
    /// OP is a short, so a number can't exceed 32767. 18148 fits, as does the highest one here,
    /// 21002.
    /// </summary>
    public const short OP = 18148;

    [ProtoMember(1)] public int minLv { get; set; }
    [ProtoMember(2)] public int maxLv { get; set; }
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
    [ProtoMember(4)] public int teamId { get; set; }
    [ProtoMember(5)] public TeamDungeonInfo dungeonInfo { get; set; }
    [ProtoMember(6)] public bool autoAgreed { get; set; }
}

/// <summary>
/// Combines the team and its dungeon details as two fields, because TeamBaseInfo has no dungeon
/// member. teamInfo is marked required and dungeonInfo may be null.
/// </summary>
[ProtoContract, ForSend(4082), ForRecv(4082)]
public class JoinTeamNty : Record
{
    public const short OP = 4082;

    [ProtoMember(1, IsRequired = true)] public TeamBaseInfo teamInfo { get; set; }
    [ProtoMember(2)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(4066), ForRecv(4066)]
public class FindTeamInfoReq : Record
{
    public const short OP = 4066;

    /// <summary>
    /// Pages count from 1 by default: page 1 is left out of the request and restored by the
    /// initializer, while page 0 would be sent.
    /// </summary>
    [ProtoMember(1), DefaultValue(1)] public int nPage { get; set; } = 1;
    [ProtoMember(2)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(4067), ForRecv(4067)]
public class FindTeamInfoRes : Record
{
    public const short OP = 4067;

    /// <summary>
    /// Has no default of 1, unlike the request's nPage. Page 1 is therefore written here, and a
    /// reply without the field reads as page 0.
    /// </summary>
    [ProtoMember(1)] public int nPage { get; set; }
    [ProtoMember(2)] public List<TeamBaseInfo> teamInfo { get; } = [];
    [ProtoMember(3)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(2313), ForRecv(2313)]
public class QuickEnterTeamReq : Record
{
    public const short OP = 2313;

    [ProtoMember(1)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(7217), ForRecv(7217)]
public class QuickEnterTeamRes : Record
{
    public const short OP = 7217;

    [ProtoMember(1)] public TeamDungeonInfo dungeonInfo { get; set; }
    /// <summary>
    /// Holds one cooldown for each entry's teamId, so look a team up by id and not by position. An
    /// empty list reads back as empty.
    /// </summary>
    [ProtoMember(2)] public List<TeamJoinCD> teamJoinCd { get; } = [];
}

[ProtoContract, ForSend(4058), ForRecv(4058)]
public class GetRoleResumeListReq : Record
{
    public const short OP = 4058;

    /// <summary>
    /// An int and not a bool, so it needs a comparison in C#. Its 0 is left out, and the reply has
    /// its own isOffline at tag 3.
    /// </summary>
    [ProtoMember(1)] public int isOffline { get; set; }
}

[ProtoContract, ForSend(4059), ForRecv(4059)]
public class GetRoleResumeListRes : Record
{
    public const short OP = 4059;

    /// <summary>
    /// Buddies and guild members travel in separate lists, so a role that is in both can appear
    /// twice. Compare roleId before merging them.
    /// </summary>
    [ProtoMember(1)] public List<MemberResume> buddyRoleList { get; } = [];
    [ProtoMember(2)] public List<MemberResume> guildRoleList { get; } = [];
    [ProtoMember(3)] public int isOffline { get; set; }
}

/// <summary>
/// The role summary shared by invitations, team lists and refresh notices. Only roleId, name and
/// career are required; the other numbers and flags drop their 0 or false, so a reader can't tell
/// an unset level or hp from a real 0.
/// </summary>
[ProtoContract]
public class MemberResume : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public long fighting { get; set; }
    /// <summary>
    /// Typed as an enum and passed through Listed, while the ranking rows keep career as a plain
    /// int. Copying from a row to this property needs a cast and then goes through Listed.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public CareerType.CT career { get; set => field = Listed(value); }
    [ProtoMember(6)] public int vipLv { get; set; }
    [ProtoMember(7)] public bool inFighting { get; set; }
    [ProtoMember(8)] public long hp { get; set; }
    [ProtoMember(9)] public int friendshipValue { get; set; }
    [ProtoMember(10)] public int assistableCount { get; set; }
    [ProtoMember(11)] public int isOffline { get; set; }
}

[ProtoContract, ForSend(4060), ForRecv(4060)]
public class InvitePartnerReq : Record
{
    public const short OP = 4060;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(4061), ForRecv(4061)]
public class InvitePartnerRes : Record
{
    public const short OP = 4061;

    /// <summary>
    /// Echoes the requested roleId, so a caller with several invitations open can match each reply
    /// and its cdTime to the right role.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public int cdTime { get; set; }
}

/// <summary>
/// Uses snake_case names, which have no effect on the wire because protobuf-net goes by tag.
/// Renaming role_id changes the C# callers but not the binary format.
/// </summary>
[ProtoContract, ForSend(21001), ForRecv(21001)]
public class InvitingAssistReq : Record
{
    public const short OP = 21001;

    [ProtoMember(1, IsRequired = true)] public long role_id { get; set; }
    [ProtoMember(2)] public int game_id { get; set; }
}

[ProtoContract, ForSend(21002), ForRecv(21002)]
public class InvitingAssistRes : Record
{
    public const short OP = 21002;

    [ProtoMember(1, IsRequired = true)] public long role_id { get; set; }
    [ProtoMember(2)] public int game_id { get; set; }
    [ProtoMember(3)] public int cd_time { get; set; }
}

/// <summary>
/// Carries the inviter's full summary, so the invited client needs no further request to show who
/// is asking. The answer goes back in PartnerAnswerReq, which has room for the inviter's role id
/// and the team id.
/// </summary>
[ProtoContract, ForSend(4062), ForRecv(4062)]
public class PartnerBeInviteRoleNty : Record
{
    public const short OP = 4062;

    [ProtoMember(1, IsRequired = true)] public MemberResume inviteResume { get; set; }
    [ProtoMember(2)] public int teamId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
}

[ProtoContract, ForSend(4063), ForRecv(4063)]
public class PartnerAnswerReq : Record
{
    public const short OP = 4063;

    [ProtoMember(1, IsRequired = true)] public long inviteRoleId { get; set; }
    /// <summary>
    /// Required, so a refusal is sent as an explicit false and not as a missing field.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
    [ProtoMember(3)] public int teamId { get; set; }
}

[ProtoContract, ForSend(4064), ForRecv(4064)]
public class PartnerAnswerRes : Record
{
    public const short OP = 4064;

    [ProtoMember(1)] public int teamId { get; set; }
}

[ProtoContract, ForSend(4901), ForRecv(4901)]
public class PartnerRejectNty : Record
{
    public const short OP = 4901;

    [ProtoMember(1, IsRequired = true)] public string roleName { get; set; }
}

[ProtoContract, ForSend(4080), ForRecv(4080)]
public class LeaderProcessAppointReq : Record
{
    public const short OP = 4080;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
}

/// <summary>
/// Repeats both the role and the decision, so the leader's client can apply the result without
/// remembering which request it sent.
/// </summary>
[ProtoContract, ForSend(4081), ForRecv(4081)]
public class LeaderProcessAppointRes : Record
{
    public const short OP = 4081;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
}

[ProtoContract, ForSend(4050), ForRecv(4050)]
public class KickoffMemberReq : Record
{
    public const short OP = 4050;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(4074), ForRecv(4074)]
public class KickoffMemberRes : Record
{
    public const short OP = 4074;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(4075), ForRecv(4075)]
public class KickoffNty : Record
{
    public const short OP = 4075;

    [ProtoMember(1)] public int teamId { get; set; }
    /// <summary>
    /// A nested message with no initializer: a removal without details leaves it null, so test it
    /// before reading reasonType.
    /// </summary>
    [ProtoMember(2)] public TeamDetailReason reason { get; set; }
}

[ProtoContract, ForSend(4070), ForRecv(4070)]
public class PartnerLeaveTeamReq : Record
{
    public const short OP = 4070;
}

[ProtoContract, ForSend(4071), ForRecv(4071)]
public class PartnerLeaveTeamRes : Record
{
    public const short OP = 4071;

    [ProtoMember(1)] public int teamId { get; set; }
}

[ProtoContract, ForSend(207), ForRecv(207)]
public class InviteRoleReq : Record
{
    public const short OP = 207;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// A ulong here, while InvitePartnerReq carries no team id and PartnerAnswerReq uses an int.
    /// Narrowing this to int loses ids above 2147483647.
    /// </summary>
    [ProtoMember(2)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(571), ForRecv(571)]
public class InviteRoleRes : Record
{
    public const short OP = 571;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2)] public int cdTime { get; set; }
}

[ProtoContract, ForSend(711), ForRecv(711)]
public class InviteRoleMsgNty : Record
{
    public const short OP = 711;

    [ProtoMember(1, IsRequired = true)] public MemberResume inviteResume { get; set; }
    /// <summary>
    /// Required, but 0 until assigned, and TeamType.ENUM starts at 1, so the sender must choose
    /// TEAM or DEFEND.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public TeamType.ENUM teamType { get; set => field = Listed(value); }
    [ProtoMember(3)] public int sectionId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string sectionName { get; set; } = "";
    [ProtoMember(5)] public ulong teamId { get; set; }
}

/// <summary>
/// Selects a ranking by number. Of the list replies only CommonRankInfoRes returns rankingType; the
/// level, fighting and pet replies are told apart by their op numbers alone.
/// </summary>
[ProtoContract, ForSend(5152), ForRecv(5152)]
public class RankInfoReq : Record
{
    public const short OP = 5152;

    [ProtoMember(1, IsRequired = true)] public int rankingType { get; set; }
}

[ProtoContract, ForSend(4223), ForRecv(4223)]
public class LvRankInfoRes : Record
{
    public const short OP = 4223;

    [ProtoMember(1)] public List<LvRankInfo> items { get; } = [];
    [ProtoMember(2)] public int remainTime { get; set; }
}

/// <summary>
/// Each row carries its own rank, so a reader doesn't have to trust the list position. IsRequired
/// keeps a rank of 0 on the wire.
/// </summary>
[ProtoContract]
public class LvRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int career { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rank { get; set; }
}

[ProtoContract, ForSend(4279), ForRecv(4279)]
public class FightingRankInfoRes : Record
{
    public const short OP = 4279;

    [ProtoMember(1)] public List<FightingRankInfo> items { get; } = [];
    [ProtoMember(2)] public int remainTime { get; set; }
}

[ProtoContract]
public class FightingRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int career { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rank { get; set; }
}

[ProtoContract, ForSend(4149), ForRecv(4149)]
public class PetFRankInfoRes : Record
{
    public const short OP = 4149;

    [ProtoMember(1)] public List<PetFRankInfo> items { get; } = [];
    [ProtoMember(2)] public int remainTime { get; set; }
}

/// <summary>
/// Differs from the other ranking rows from tag 3 on: it has petCfgId where they have career, and
/// rank moves to tag 7. A generic row reader can't treat them alike.
/// </summary>
[ProtoContract]
public class PetFRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public long petCfgId { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(6, IsRequired = true)] public int star { get; set; }
    [ProtoMember(7, IsRequired = true)] public int rank { get; set; }
}

/// <summary>
/// Serves several rankings with one row type, so rankingType is required to say what value measures
/// in this reply.
/// </summary>
[ProtoContract, ForSend(4150), ForRecv(4150)]
public class CommonRankInfoRes : Record
{
    public const short OP = 4150;

    [ProtoMember(1, IsRequired = true)] public int rankingType { get; set; }
    [ProtoMember(2)] public List<CommonRankInfo> items { get; } = [];
    [ProtoMember(3)] public int remainTime { get; set; }
    /// <summary>
    /// Separate from items, so the asking role's own place can be sent even when it has no row in
    /// the list. An absent rank reads as 0.
    /// </summary>
    [ProtoMember(4)] public int selfRank { get; set; }
    [ProtoMember(5)] public int selfValue { get; set; }
}

[ProtoContract]
public class CommonRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int career { get; set; }
    [ProtoMember(4, IsRequired = true)] public long value { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rank { get; set; }
}

[ProtoContract, ForSend(3862), ForRecv(3862)]
public class GetRankInfoReq : Record
{
    public const short OP = 3862;
}

/// <summary>
/// Gathers three rankings in one reply. The rows hold no role id or name, so they give only what
/// was reached at a rank, not who holds it.
/// </summary>
[ProtoContract, ForSend(5812), ForRecv(5812)]
public class GetRanInfoRes : Record
{
    public const short OP = 5812;

    [ProtoMember(1)] public List<OneLvRankInfo> lvInfo { get; } = [];
    [ProtoMember(2)] public List<OneFightingRankInfo> fightingInfo { get; } = [];
    [ProtoMember(3)] public List<OnePetFRankInfo> petFInfo { get; } = [];
}

[ProtoContract]
public class OneLvRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
}

[ProtoContract]
public class OneFightingRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
}

[ProtoContract]
public class OnePetFRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int petF { get; set; }
    [ProtoMember(2, IsRequired = true)] public long petCfgId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(4, IsRequired = true)] public int star { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rank { get; set; }
}

/// <summary>
/// Its tags differ from TeamSettingNty after tag 3: tag 4 is the member list here and teamId there.
/// Convert between them by property.
/// </summary>
[ProtoContract]
public class TeamBaseInfo : Record
{
    [ProtoMember(1)] public int minLv { get; set; }
    [ProtoMember(2)] public int maxLv { get; set; }
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
    [ProtoMember(4)] public List<MemberResume> memberResume { get; } = [];
    /// <summary>
    /// Unsigned, while MemberResume.roleId is a long. C# rejects a direct comparison of the two
    /// types, so finding the leader among the members needs a cast.
    /// </summary>
    [ProtoMember(5)] public ulong leaderId { get; set; }
    [ProtoMember(6)] public int teamId { get; set; }
    [ProtoMember(7)] public bool autoAgreed { get; set; }
}

[ProtoContract]
public class TeamDungeonInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    /// <summary>
    /// A list of plain ints whose meaning isn't fixed here, so code that reads it should look at
    /// dungeonType first and check the count before indexing.
    /// </summary>
    [ProtoMember(2)] public List<int> dungeonParams { get; } = [];
}

[ProtoContract]
public class TeamJoinCD : Record
{
    [ProtoMember(1)] public int teamId { get; set; }
    /// <summary>
    /// The 0 is left out on the wire, so an entry without cd falls under the same rule as one that
    /// sets it to 0.
    /// </summary>
    [ProtoMember(2)] public int cd { get; set; } // seconds; 0: as the settings of teams say
}

[ProtoContract]
public class TeamDetailReason : Record
{
    /// <summary>
    /// RSType has no name for 0, so a reason object must be given a reasonType; otherwise the
    /// required field sends 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public RSType reasonType { get; set => field = Listed(value); }
    [ProtoMember(2)] public long roleId { get; set; }
    [ProtoMember(3, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(4)] public int dungeonId { get; set; }

    /// <summary>
    /// The values leave gaps, from 5 to 11 and from 14 to 10000, so use a switch or a dictionary
    /// and not an array index. Peers compare the numbers, which must stay as they are.
    /// </summary>
    public enum RSType
    {
        LvLimit = 1,
        TimesLimit = 2,
        BagFull = 3,
        NotFound = 4,
        InFighting = 5,
        NotAgree = 11,
        NotAnswer = 12,
        DungeonLimit = 13,
        TaskNotFinish = 14,
        Others = 10000,
    }
}

[ProtoContract]
public class TeamType : Record
{
    public enum ENUM
    {
        TEAM = 1,
        DEFEND = 2,
    }
}

[ProtoContract]
public class TeamRefreshType : Record
{
    /// <summary>
    /// Says how to apply the member sent with it: add on 1, remove on 2, replace on 3. There is no
    /// name for 0.
    /// </summary>
    public enum ENUM
    {
        Enter = 1,
        Leave = 2,
        Update = 3,
    }
}

[ProtoContract]
public class TeamMatchStatus : Record
{
    public enum ENUM
    {
        AutoMatch = 1,
        QuickEnter = 2,
        LeaderInvite = 3,
    }
}

[ProtoContract, ForSend(4053), ForRecv(4053)]
public class TeamSettingReq : Record
{
    public const short OP = 4053;

    [ProtoMember(1)] public int minLv { get; set; }
    [ProtoMember(2)] public int maxLv { get; set; }
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
    [ProtoMember(4)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(4054), ForRecv(4054)]
public class TeamSettingRes : Record
{
    public const short OP = 4054;
}

/// <summary>
/// Puts teamId at tag 4, leaderId at 5 and dungeonInfo at 6, while TeamSettingReq has dungeonInfo
/// at tag 4. A request body can't be passed on as this notice.
/// </summary>
[ProtoContract, ForSend(4055), ForRecv(4055)]
public class TeamSettingNty : Record
{
    public const short OP = 4055;

    [ProtoMember(1)] public int minLv { get; set; }
    [ProtoMember(2)] public int maxLv { get; set; }
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
    [ProtoMember(4)] public int teamId { get; set; }
    [ProtoMember(5)] public long leaderId { get; set; }
    [ProtoMember(6)] public TeamDungeonInfo dungeonInfo { get; set; }
    /// <summary>
    /// TeamSettingReq has no such field; the flag is changed through AutoAgreedSettingReq and only
    /// reported here.
    /// </summary>
    [ProtoMember(7)] public bool autoAgreed { get; set; }
}

[ProtoContract, ForSend(4056), ForRecv(4056)]
public class TeamChangeLeaderReq : Record
{
    public const short OP = 4056;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(4057), ForRecv(4057)]
public class TeamChangeLeaderRes : Record
{
    public const short OP = 4057;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(4072), ForRecv(4072)]
public class TeamChangeLeaderNty : Record
{
    public const short OP = 4072;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// An int, as in the other settings messages. ChangeTeamLeaderNty reports a leader with the
    /// same two tags but a ulong team id.
    /// </summary>
    [ProtoMember(2)] public int teamId { get; set; }
}

[ProtoContract, ForSend(4065), ForRecv(4065)]
public class TeamPartnerRefreshNty : Record
{
    public const short OP = 4065;

    [ProtoMember(1, IsRequired = true)] public TeamRefreshType.ENUM refreshType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public MemberResume memberResume { get; set; }
}

/// <summary>
/// Has the same two fields as TeamPartnerRefreshNty at 4065. Only the op number separates them, so
/// a handler for one doesn't receive the other.
/// </summary>
[ProtoContract, ForSend(221), ForRecv(221)]
public class TeamRefreshNty : Record
{
    public const short OP = 221;

    [ProtoMember(1, IsRequired = true)] public TeamRefreshType.ENUM refreshType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public MemberResume memberResume { get; set; }
}

[ProtoContract, ForSend(205), ForRecv(205)]
public class TeamInfoNty : Record
{
    public const short OP = 205;

    [ProtoMember(1, IsRequired = true)] public int sectionId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string sectionName { get; set; }
    [ProtoMember(3, IsRequired = true)] public long leaderId { get; set; }
    /// <summary>
    /// The full member list, in contrast to the refresh notices, which carry one member each.
    /// protobuf-net adds to an existing list, so merging into a used object would double the
    /// members.
    /// </summary>
    [ProtoMember(4)] public List<MemberResume> members { get; } = [];
    [ProtoMember(5)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(748), ForRecv(748)]
public class TeamInviteRoleNty : Record
{
    public const short OP = 748;

    [ProtoMember(1, IsRequired = true)] public MemberResume inviteResume { get; set; }
    [ProtoMember(2)] public ulong teamId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string teamName { get; set; } = "";
}

[ProtoContract, ForSend(216), ForRecv(216)]
public class TeamMatchStatusNty : Record
{
    public const short OP = 216;

    [ProtoMember(1, IsRequired = true)] public TeamMatchStatus.ENUM matchStatus { get; set => field = Listed(value); }
    [ProtoMember(2)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(4031), ForRecv(4031)]
public class TeamAutoMatchFailedNty : Record
{
    public const short OP = 4031;

    /// <summary>
    /// Names only the dungeon type and gives no reason, so a client can report that matching failed
    /// but not why.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
}

/// <summary>
/// Opens the confirmation step before a fight. Members answer with TeamStartFightAnswerReq, which
/// carries only agree and no dungeon, so it doesn't say which fight it belongs to.
/// </summary>
[ProtoContract, ForSend(4076), ForRecv(4076)]
public class TeamStartFightAnswerNty : Record
{
    public const short OP = 4076;

    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int dungeonId { get; set; }
    [ProtoMember(3)] public int cd { get; set; } // seconds
}

[ProtoContract, ForSend(4042), ForRecv(4042)]
public class TeamStartFightAnswerReq : Record
{
    public const short OP = 4042;

    [ProtoMember(1, IsRequired = true)] public bool agree { get; set; }
}

[ProtoContract, ForSend(4041), ForRecv(4041)]
public class TeamStartFightAnswerRes : Record
{
    public const short OP = 4041;
}

/// <summary>
/// Reports one member's answer by role id, while TeamMemFightReqConfirmNty gives the combined
/// outcome in allAgree.
/// </summary>
[ProtoContract, ForSend(4077), ForRecv(4077)]
public class TeamStartFightReply2AllNty : Record
{
    public const short OP = 4077;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
}

[ProtoContract, ForSend(1060), ForRecv(1060)]
public class TeamMemFightReqConfirmNty : Record
{
    public const short OP = 1060;

    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public bool allAgree { get; set; }
}

[ProtoContract, ForSend(885), ForRecv(885)]
public class InvitedRoleAnswerReq : Record
{
    public const short OP = 885;

    [ProtoMember(1, IsRequired = true)] public long inviteRoleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
    [ProtoMember(3)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(887), ForRecv(887)]
public class InvitedRoleAnswerRes : Record
{
    public const short OP = 887;

    [ProtoMember(1)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(432), ForRecv(432)]
public class PveBuildTeamReq : Record
{
    public const short OP = 432;
}

[ProtoContract, ForSend(436), ForRecv(436)]
public class PveBuildTeamRes : Record
{
    public const short OP = 436;

    /// <summary>
    /// A list, because several members can each fail for a different cause, with roleId naming the
    /// member. It is empty when there is nothing to report.
    /// </summary>
    [ProtoMember(1)] public List<TeamDetailReason> reasons { get; } = [];
}

/// <summary>
/// Wraps the list because a protobuf document needs a message at its root. It has no op number, so
/// it isn't a message of its own.
/// </summary>
[ProtoContract]
public class DBAssistInfoList : Record
{
    [ProtoMember(1)] public List<AssistInfo> records { get; } = [];
}

[ProtoContract, ForSend(215), ForRecv(215)]
public class StartFightReq : Record
{
    public const short OP = 215;
}

[ProtoContract, ForSend(218), ForRecv(218)]
public class StartFightRes : Record
{
    public const short OP = 218;
}

[ProtoContract, ForSend(4068), ForRecv(4068)]
public class AppointJoinTeamInfoReq : Record
{
    public const short OP = 4068;

    [ProtoMember(1, IsRequired = true)] public int teamId { get; set; }
}

[ProtoContract, ForSend(4069), ForRecv(4069)]
public class AppointJoinTeamInfoRes : Record
{
    public const short OP = 4069;

    [ProtoMember(1, IsRequired = true)] public int teamId { get; set; }
    /// <summary>
    /// Paired with the echoed teamId, so the wait belongs to that one team and not to applications
    /// as a whole.
    /// </summary>
    [ProtoMember(2)] public int cdTime { get; set; } // seconds; 0: as the settings of teams say
}

[ProtoContract, ForSend(4083), ForRecv(4083)]
public class AppointJoinTeamInfoNty : Record
{
    public const short OP = 4083;

    [ProtoMember(1, IsRequired = true)] public MemberResume resume { get; set; }
}

[ProtoContract, ForSend(5121), ForRecv(5121)]
public class AutoAgreedSettingReq : Record
{
    public const short OP = 5121;

    [ProtoMember(1)] public bool autoAgreed { get; set; }
}

[ProtoContract, ForSend(6372), ForRecv(6372)]
public class AutoAgreedSettingRes : Record
{
    public const short OP = 6372;

    /// <summary>
    /// Returns the flag, so the client can show the value in the reply instead of assuming its
    /// request was applied. A false is left out and reads as false.
    /// </summary>
    [ProtoMember(1)] public bool autoAgreed { get; set; }
}

[ProtoContract, ForSend(505), ForRecv(505)]
public class AutoMatchReq : Record
{
    public const short OP = 505;

    [ProtoMember(1, IsRequired = true)] public AutoMatchType.ENUM matchType { get; set => field = Listed(value); }
}

[ProtoContract]
public class AutoMatchType : Record
{
    /// <summary>
    /// Jumps from 1 to 10, so Rule2 must be sent by name or as 10, not as 2.
    /// </summary>
    public enum ENUM
    {
        Rule1 = 1,
        Rule2 = 10,
    }
}

[ProtoContract, ForSend(208), ForRecv(208)]
public class AutoMatchRes : Record
{
    public const short OP = 208;
}

[ProtoContract, ForSend(209), ForRecv(209)]
public class AutoMatchNty : Record
{
    public const short OP = 209;

    /// <summary>
    /// A 0 is left out, so a notice without the field and one with code 0 read the same.
    /// </summary>
    [ProtoMember(1)] public int retCode { get; set; }
}

[ProtoContract, ForSend(602), ForRecv(602)]
public class AnswerMatchReq : Record
{
    public const short OP = 602;

    /// <summary>
    /// Required and worded as a stop: true ends the matching and false keeps it going, so don't
    /// pass an agree flag straight in.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool stopMatching { get; set; }
}

[ProtoContract, ForSend(456), ForRecv(456)]
public class AnswerMatchRes : Record
{
    public const short OP = 456;
}

[ProtoContract]
public class AssistInfo : Record
{
    /// <summary>
    /// The only required field; way, copy_type, timestamp and game_id read as 0 when a stored entry
    /// lacks them.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long role_id { get; set; }
    [ProtoMember(2)] public int way { get; set; }
    [ProtoMember(3)] public int copy_type { get; set; }
    [ProtoMember(4)] public int timestamp { get; set; }
    [ProtoMember(5)] public int game_id { get; set; }
}

[ProtoContract, ForSend(210), ForRecv(210)]
public class CancelAutoMatchReq : Record
{
    public const short OP = 210;
}

[ProtoContract, ForSend(214), ForRecv(214)]
public class CancelAutoMatchRes : Record
{
    public const short OP = 214;
}

[ProtoContract, ForSend(4011), ForRecv(4011)]
public class BuildTeamReq : Record
{
    public const short OP = 4011;

    [ProtoMember(1, IsRequired = true)] public TeamType.ENUM teamType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int dungeonId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string dungeonName { get; set; } = "";
}

/// <summary>
/// Inserts teamId at tag 2, which moves dungeonId to 3 and dungeonName to 4 compared with
/// BuildTeamReq. Copy the echoed values by property, since the tags don't line up.
/// </summary>
[ProtoContract, ForSend(4012), ForRecv(4012)]
public class BuildTeamRes : Record
{
    public const short OP = 4012;

    [ProtoMember(1, IsRequired = true)] public TeamType.ENUM teamType { get; set => field = Listed(value); }
    [ProtoMember(2)] public ulong teamId { get; set; }
    [ProtoMember(3)] public int dungeonId { get; set; }
    [ProtoMember(4), DefaultValue("")] public string dungeonName { get; set; } = "";
}

[ProtoContract, ForSend(776), ForRecv(776)]
public class ChangeTeamLeaderNty : Record
{
    public const short OP = 776;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// Same ulong type as in TeamInfoNty and BuildTeamRes, so ids from those messages compare
    /// directly.
    /// </summary>
    [ProtoMember(2)] public ulong teamId { get; set; }
}
