/*
 * Holds protobuf-net contracts that share no single feature: gifts, mail, team invitations, pets
 * and runes, PVE chapters, and DB-prefixed records for rankings, draws and skills. Types marked
 * ForSend and ForRecv are messages in their own right and repeat their opcode in OP. The others
 * are payload nested in another contract, standalone records, or empty classes that give an enum
 * its scope. Nesting runs from container to element, as when PveRoleResumeListRes holds
 * PveRoleResume and PveChapterInfo holds PveSectionInfo. The types carry data without logic, apart
 * from enum setters that pass the value through Listed before storing it.
 */
namespace Package;

[ProtoContract, ForSend(242), ForRecv(242)]
public class GetLevelGiftBagNty : Record
{
    public const short OP = 242;

    /// <summary>
    /// Null until assigned or decoded, so a reader has to allow for a message without a bag.
    /// </summary>
    [ProtoMember(1)] public LevelGiftInfo bag { get; set; }
}

[ProtoContract]
public class GlobalMail : Record
{
    /// <summary>
    /// Assigned values go through Listed first. IsRequired also writes the value when it is 0, so
    /// the type is explicit in the encoded mail.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public MailSendType.MST type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<long> roleIds { get; } = [];
    /// <summary>
    /// IsRequired does not create the object: mail is null until the caller assigns it, and must be
    /// set before the message is serialized.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public MailPreset mail { get; set; }
    /// <summary>
    /// Optional, so null here means no condition object was supplied; check before using it.
    /// </summary>
    [ProtoMember(4)] public MailRecvCond recvCond { get; set; }
}

[ProtoContract]
public class HitEventType : Record
{
    /// <summary>
    /// Common is 0 and is therefore what an unset value of this enum means.
    /// </summary>
    public enum HET
    {
        Common = 0,
        Player = 1,
        Item = 2,
        InterFace = 3,
        JumpLink = 4,
    }
}

[ProtoContract, ForSend(1146), ForRecv(1146)]
public class InitiativeQuitChallengeReq : Record
{
    public const short OP = 1146;
}

/// <summary>
/// The response opcode is 1148, two above the request's 1146, whereas PetUpgradeReq and
/// PetUpgradeRes are 3704 and 3705. One opcode can't be computed from the other; take it from OP.
/// </summary>
[ProtoContract, ForSend(1148), ForRecv(1148)]
public class InitiativeQuitChallengeRes : Record
{
    public const short OP = 1148;
}

[ProtoContract, ForSend(885), ForRecv(885)]
public class InvitedRoleAnswerReq : Record
{
    public const short OP = 885;

    [ProtoMember(1, IsRequired = true)] public long inviteRoleId { get; set; }
    /// <summary>
    /// Required, so a refusal is written as an explicit false, unlike answerFlag in
    /// FriendProtectAnswerReq, which drops it.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
    /// <summary>
    /// Unsigned, while the role id beside it is signed. Casting a team id above long.MaxValue to
    /// long would turn it negative.
    /// </summary>
    [ProtoMember(3)] public ulong teamId { get; set; }
}

[ProtoContract, ForSend(887), ForRecv(887)]
public class InvitedRoleAnswerRes : Record
{
    public const short OP = 887;

    [ProtoMember(1)] public ulong teamId { get; set; }
}

[ProtoContract]
public class MapReward : Record
{
    [ProtoMember(1)] public int mapId { get; set; }
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
}

[ProtoContract]
public class MirrorEquip : Record
{
    /// <summary>
    /// All three members are required, so zeros are written too and each encoded entry is complete.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2, IsRequired = true)] public int equipId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
}

[ProtoContract]
public class MirrorGem : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2)] public List<KeyAndValue> keyAndValues { get; } = [];
}

[ProtoContract]
public class MonsterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeid { get; set; }
    [ProtoMember(2, IsRequired = true)] public long id { get; set; }
    /// <summary>
    /// Required but without an initializer, so it starts as null; names declared with
    /// DefaultValue("") start as an empty string instead.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public string name { get; set; }
    [ProtoMember(4)] public List<int> skillIds { get; } = [];
}

[ProtoContract]
public class ObjectType : Record
{
    /// <summary>
    /// PLAYER is 0 here while EntityType.ET starts at 1, so a number from one enum must not be cast
    /// to the other: PET (1) would become Role.
    /// </summary>
    public enum ObjectKind
    {
        PLAYER = 0,
        PET = 1,
    }
}

[ProtoContract, ForSend(232), ForRecv(232)]
public class OccupyPointNty : Record
{
    public const short OP = 232;

    [ProtoMember(1)] public long guildId { get; set; }
    [ProtoMember(2)] public int pointId { get; set; }
}

[ProtoContract, ForSend(869), ForRecv(869)]
public class OnLoginChatServerNty : Record
{
    public const short OP = 869;

    [ProtoMember(1)] public long roleId { get; set; }
}

[ProtoContract, ForSend(236), ForRecv(236)]
public class OnNameChangeNty : Record
{
    public const short OP = 236;

    [ProtoMember(1), DefaultValue("")] public string newName { get; set; } = "";
    [ProtoMember(2)] public long roleId { get; set; }
}

[ProtoContract, ForSend(670), ForRecv(670)]
public class OneMoveTimePVPReq : Record
{
    public const short OP = 670;
}

/// <summary>
/// Wraps the list in a contract of its own, so a whole set of formations can be serialized or
/// nested as one value.
/// </summary>
[ProtoContract]
public class PetFormations : Record
{
    [ProtoMember(1)] public List<PetFormation> petFormations { get; } = [];
}

[ProtoContract, ForSend(3704), ForRecv(3704)]
public class PetUpgradeReq : Record
{
    public const short OP = 3704;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(3705), ForRecv(3705)]
public class PetUpgradeRes : Record
{
    public const short OP = 3705;

    /// <summary>
    /// The response returns a PetInfo object and not just the id from the request; it stays null if
    /// the field is absent.
    /// </summary>
    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

[ProtoContract]
public class PureMsg : Record
{
    [ProtoMember(1, IsRequired = true)] public string msg { get; set; }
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

    [ProtoMember(1)] public List<TeamDetailReason> reasons { get; } = [];
}

[ProtoContract]
public class PveChapterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int chapterId { get; set; }
    [ProtoMember(2)] public List<PveSectionInfo> sections { get; } = [];
    /// <summary>
    /// Stored separately and not summed from sections. Adding sections with 3 and 2 stars leaves
    /// this at 0 until the caller sets it to 5.
    /// </summary>
    [ProtoMember(3)] public int totalStar { get; set; }
}

[ProtoContract, ForSend(961), ForRecv(961)]
public class PveDungeonDataErrorNty : Record
{
    public const short OP = 961;
}

[ProtoContract]
public class PveRoleResume : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    /// <summary>
    /// A long, whereas TramcarRoomInfo.fighting is an int, so copying a value above 2147483647
    /// across would overflow.
    /// </summary>
    [ProtoMember(4)] public long fighting { get; set; }
    /// <summary>
    /// Required and passed through Listed on assignment. A new object holds 0 before any
    /// assignment, and that initial value has not been through Listed.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public CareerType.CT career { get; set => field = Listed(value); }
    [ProtoMember(6)] public int vipLv { get; set; }
}

[ProtoContract, ForSend(879), ForRecv(879)]
public class PveRoleResumeListReq : Record
{
    public const short OP = 879;
}

[ProtoContract, ForSend(881), ForRecv(881)]
public class PveRoleResumeListRes : Record
{
    public const short OP = 881;

    /// <summary>
    /// Numbering starts at 2 in this message. Moving the lists to 1 and 2 would make an existing
    /// reader take the guild entries for buddies.
    /// </summary>
    [ProtoMember(2)] public List<PveRoleResume> buddyRoleList { get; } = [];
    [ProtoMember(3)] public List<PveRoleResume> guildRoleList { get; } = [];
}

[ProtoContract]
public class PveSectionInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int sectionId { get; set; }
    [ProtoMember(2)] public bool isPassed { get; set; }
    [ProtoMember(3)] public int todayRemainWinTimes { get; set; }
    [ProtoMember(4)] public int star { get; set; }
}

[ProtoContract]
public class RandomIncidentType : Record
{
    /// <summary>
    /// The empty case is 6, not 0: an unset value means TOOL, so EMPTY has to be assigned
    /// explicitly.
    /// </summary>
    public enum IncidentType
    {
        TOOL = 0,
        MONSTER = 1,
        MINE = 2,
        ROADBLOCK = 3,
        PETPROPERTY = 4,
        PLAYERPROPERTY = 5,
        EMPTY = 6,
        RECOVRYENERGY = 7,
    }
}

[ProtoContract, ForSend(6391), ForRecv(6391)]
public class RemoveAcPush : Record
{
    public const short OP = 6391;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

/// <summary>
/// The opcode must fit a short, whose maximum is 32767; 27271 does. The message has no members, so
/// the opcode is its whole content.
/// </summary>
[ProtoContract, ForSend(27271), ForRecv(27271)]
public class ReqOpenRefineBody : Record
{
    public const short OP = 27271;
}

[ProtoContract, ForSend(3706), ForRecv(3706)]
public class RuneCompositeReq : Record
{
    public const short OP = 3706;

    [ProtoMember(1, IsRequired = true)] public int toItemId { get; set; }
}

/// <summary>
/// Returns no data, in contrast to RuneEmbedRes, which hands back the pet.
/// </summary>
[ProtoContract, ForSend(3708), ForRecv(3708)]
public class RuneCompositeRes : Record
{
    public const short OP = 3708;
}

[ProtoContract, ForSend(3709), ForRecv(3709)]
public class RuneEmbedReq : Record
{
    public const short OP = 3709;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
    /// <summary>
    /// Required so that position 0 is written explicitly and not dropped as a default.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int runePos { get; set; }
}

[ProtoContract, ForSend(3710), ForRecv(3710)]
public class RuneEmbedRes : Record
{
    public const short OP = 3710;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

[ProtoContract]
public class RuneInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int runeId { get; set; }
}

[ProtoContract]
public class ColorType : Record
{
    /// <summary>
    /// Starts at 1, so an unset value matches no colour. CareerType also nests an enum called CT,
    /// so qualify the name with its outer class.
    /// </summary>
    public enum CT
    {
        WHITE = 1,
        GREEN = 2,
        BLUE = 3,
        PURPLE = 4,
        ORANGE = 5,
    }
}

[ProtoContract]
public class DBAchievementItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int linkSystem { get; set; }
    /// <summary>
    /// A required nested object still starts as null; it has to be assigned along with linkSystem
    /// before writing.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public AchievementItemInfo info { get; set; }
}

[ProtoContract]
public class DBActiveCenterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int remainTimes { get; set; }
    [ProtoMember(3)] public bool runFlag { get; set; }
    [ProtoMember(4)] public int runStatus { get; set; }
}

[ProtoContract]
public class DBActivityItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int activityId { get; set; }
    [ProtoMember(3)] public List<int> roleIds { get; } = [];
}

[ProtoContract]
public class DBAssistInfoList : Record
{
    [ProtoMember(1)] public List<AssistInfo> records { get; } = [];
}

[ProtoContract]
public class DBChapterAwardInfo : Record
{
    [ProtoMember(1)] public int chapterAwardId { get; set; }
    /// <summary>
    /// canReceive and isReceived are stored separately, and setting one does not update the other,
    /// so callers must keep the pair consistent.
    /// </summary>
    [ProtoMember(2)] public bool canReceive { get; set; }
    [ProtoMember(3)] public bool isReceived { get; set; }
}

[ProtoContract]
public class DBDefendFightModeInfo : Record
{
    /// <summary>
    /// IsRequired keeps a mode of 0 on the wire, and assignments store the result of Listed, not
    /// the raw argument.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DefendFightMode.DFMD mode { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<int> dungeonIds { get; } = [];
    /// <summary>
    /// Plain stored counts: nothing in this type zeroes them when a day passes, so code that resets
    /// them must also maintain lastResetTime.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int todayChallengeTimes { get; set; }
    [ProtoMember(4, IsRequired = true)] public int todayBuyTimes { get; set; }
    [ProtoMember(5)] public int lastResetTime { get; set; }
}

[ProtoContract]
public class DBElementInfo : Record
{
    [ProtoMember(1)] public int elemId { get; set; }
    [ProtoMember(2)] public int elemLv { get; set; }
}

[ProtoContract]
public class DBHitMouseRankInfo : Record
{
    /// <summary>
    /// Has an OP constant but neither ForSend nor ForRecv, so a lookup based on those attributes
    /// will not find this type.
    /// </summary>
    public const short OP = 708;

    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int gotTime { get; set; }
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int rank { get; set; }
}

[ProtoContract]
public class DBLuckDrawInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int drawId { get; set; }
    [ProtoMember(2)] public bool open { get; set; }
    [ProtoMember(3)] public int drawedTimes { get; set; }
    [ProtoMember(4)] public List<DrawResultInfo> resultInfos { get; } = [];
    /// <summary>
    /// -1 is the value before any assignment and is omitted when writing. A time of 0 is written,
    /// so it stays distinct from -1 after a round trip.
    /// </summary>
    [ProtoMember(5), DefaultValue(-1)] public int lastRefreshTime { get; set; } = -1;
    [ProtoMember(6)] public int hadTimes { get; set; }
    [ProtoMember(7)] public int diamondTimes { get; set; }
}

[ProtoContract]
public class DBPersonalRankingInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public long exp { get; set; }
    [ProtoMember(6, IsRequired = true)] public int career { get; set; }
    [ProtoMember(7)] public List<long> petId { get; } = [];
    /// <summary>
    /// From here on the members are optional: zeros are omitted, unlike the required numeric fields
    /// 1 to 6, which are written whatever their value.
    /// </summary>
    [ProtoMember(8)] public int uLv { get; set; }
    [ProtoMember(9)] public long uFighting { get; set; }
    /// <summary>
    /// An int although exp is a long, so moving a value from exp to here needs a narrowing cast and
    /// a range check.
    /// </summary>
    [ProtoMember(10)] public int uExp { get; set; }
}

[ProtoContract]
public class DBPetRankingInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public long petId { get; set; }
    /// <summary>
    /// A separate identifier from petId, and narrower: petId is a long, this is an int.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int petCfgId { get; set; }
    [ProtoMember(5, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(6, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(7, IsRequired = true)] public int star { get; set; }
    [ProtoMember(8)] public int rank { get; set; }
    [ProtoMember(9)] public long uFighting { get; set; }
    [ProtoMember(10)] public int uQuality { get; set; }
    [ProtoMember(11)] public int uStar { get; set; }
}

[ProtoContract]
public class DBScDungeonInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int difficulty { get; set; }
    [ProtoMember(2, IsRequired = true)] public int dungeonId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int sceneId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int bossId { get; set; }
    /// <summary>
    /// May be empty, in which case nothing is written, while the four required ids above are
    /// written even at 0.
    /// </summary>
    [ProtoMember(5)] public List<int> monsterIds { get; } = [];
}

[ProtoContract]
public class DBSkillNotchInfo : Record
{
    public const short OP = 630;

    [ProtoMember(1, IsRequired = true)] public int notchId { get; set; }
    [ProtoMember(2)] public int skillNumber { get; set; }
}

[ProtoContract]
public class DBSkillTrainInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int number { get; set; }
    [ProtoMember(2)] public int skillLv { get; set; }
    /// <summary>
    /// Three independent flags, so a skill can be marked in several at once; with all three false,
    /// none of them takes up space in the encoding.
    /// </summary>
    [ProtoMember(3)] public bool isEquip1 { get; set; }
    [ProtoMember(4)] public bool isEquip2 { get; set; }
    [ProtoMember(5)] public bool isEquip3 { get; set; }
}

[ProtoContract]
public class DayInfo : Record
{
    public const short OP = 279;

    [ProtoMember(1, IsRequired = true)] public int startDay { get; set; }
    [ProtoMember(2)] public List<RawInfo> rawInfo { get; } = [];
}

[ProtoContract]
public class DbAc : Record
{
    /// <summary>
    /// Not required: a typeId of 0 is omitted and can't be told from one that was never set.
    /// </summary>
    [ProtoMember(1)] public int typeId { get; set; }
    [ProtoMember(2)] public List<DbAcItem> acItemInfo { get; } = [];
    [ProtoMember(3)] public int curData { get; set; }
}

[ProtoContract]
public class Direction : Record
{
    /// <summary>
    /// Runs counter-clockwise from EAST in eighths of a turn, so value * 45 gives the angle in
    /// degrees: NORTH is 2 * 45 = 90. The opposite is (value + 4) % 8, as with EAST_SOUTH: 7 + 4 =
    /// 11, and 11 % 8 = 3, WEST_NORTH. Reordering the entries would break such arithmetic.
    /// </summary>
    public enum ENUM
    {
        EAST = 0,
        EAST_NORTH = 1,
        NORTH = 2,
        WEST_NORTH = 3,
        WEST = 4,
        WEST_SOUTH = 5,
        SOUTH = 6,
        EAST_SOUTH = 7,
    }
}

[ProtoContract]
public class EntityType : Record
{
    /// <summary>
    /// Starts at 1, which leaves 0 as an unnamed value that an unset variable will hold.
    /// </summary>
    public enum ET
    {
        Role = 1,
        Pet = 2,
    }
}
