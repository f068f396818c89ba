/*
 * Defines the messages for dungeons: chapter data, mop-ups, chapter awards, elite copies,
 * matching, battle entry and exit, and settlement. Nothing is computed here; the classes only fix
 * what is sent and which defaults a reader sees for missing fields. SettleDungeonReq reports how a
 * fight went and SettleDungeonRes returns a ChallengeResult, the body that also serves the mop-up,
 * Pve and elite results. ChapterResume, ChapterInfo, DungeonInfo and DungeonType are shared
 * bodies, so a change to one reaches several messages.
 */
namespace Package;

[ProtoContract, ForSend(644), ForRecv(644)]
public class DungeonDataPush : Record
{
    public const short OP = 644;

    /// <summary>
    /// 0 is omitted when written and read back as 0. DungeonMiscChangedNty sends this same counter
    /// under number 1.
    /// </summary>
    [ProtoMember(1)] public int usedFreeMopUpTimes { get; set; }
    /// <summary>
    /// Holds only type and chapter id per entry; the dungeons and stars of a chapter come in
    /// GetDungeonDataRes, which is asked for with one such ChapterResume.
    /// </summary>
    [ProtoMember(2)] public List<ChapterResume> chapterInfos { get; } = [];
}

[ProtoContract, ForSend(699), ForRecv(699)]
public class GetDungeonDataReq : Record
{
    public const short OP = 699;

    /// <summary>
    /// The spelling matters only to C# callers; the wire carries number 1, so a rename needs no
    /// change at the peer.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public ChapterResume chaterInfo { get; set; }
}

[ProtoContract, ForSend(701), ForRecv(701)]
public class GetDungeonDataRes : Record
{
    public const short OP = 701;

    /// <summary>
    /// The answer is a TypeInfo, one dungeon type with a list of chapters, though the request named
    /// a single ChapterResume. Look the chapter up by id rather than taking the first.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public TypeInfo chapterInfo { get; set; }
}

[ProtoContract, ForSend(729), ForRecv(729)]
public class DungeonChangedNty : Record
{
    public const short OP = 729;

    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int chapterId { get; set; }
    /// <summary>
    /// Optional, so a total of 0 isn't written; treat a missing value as 0 and not as "unchanged".
    /// </summary>
    [ProtoMember(3)] public int chapterTotalStar { get; set; }
    /// <summary>
    /// Carries the full state of one dungeon, so a handler can replace its entry with the same
    /// dungeonId instead of merging fields.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public DungeonInfo dungeon { get; set; }
}

[ProtoContract, ForSend(894), ForRecv(894)]
public class DungeonMiscChangedNty : Record
{
    public const short OP = 894;

    /// <summary>
    /// A counter going back to 0 arrives as an empty body. The handler must still store the 0, or
    /// the old count would remain.
    /// </summary>
    [ProtoMember(1)] public int usedFreeMopUpTimes { get; set; }
}

[ProtoContract, ForSend(648), ForRecv(648)]
public class MopUpDungeonReq : Record
{
    public const short OP = 648;

    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
    /// <summary>
    /// A count of 1 is omitted and comes back through the initializer, while 0 differs from the
    /// declared default and is written. Change both places together: with only the initializer at
    /// 2, an unset request would send 2, but an explicit 1 would be read as 2.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int times { get; set; } = 1;
}

[ProtoContract, ForSend(650), ForRecv(650)]
public class MopUpDungeonRes : Record
{
    public const short OP = 650;

    /// <summary>
    /// One ChallengeResult per list element, the same body that a fought battle returns in
    /// SettleDungeonRes.
    /// </summary>
    [ProtoMember(1)] public List<ChallengeResult> results { get; } = [];
}

[ProtoContract, ForSend(946), ForRecv(946)]
public class ResetChallengeTimesReq : Record
{
    public const short OP = 946;

    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(948), ForRecv(948)]
public class ResetChallengeTimesRes : Record
{
    public const short OP = 948;

    [ProtoMember(1)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(3100), ForRecv(3100)]
public class ReChallengeReq : Record
{
    public const short OP = 3100;
}

[ProtoContract, ForSend(3101), ForRecv(3101)]
public class ReChallengeRes : Record
{
    public const short OP = 3101;
}

[ProtoContract, ForSend(676), ForRecv(676)]
public class ExitChallengeReq : Record
{
    public const short OP = 676;

    /// <summary>
    /// Optional and null unless a position is set, so the receiver must handle a request without
    /// one.
    /// </summary>
    [ProtoMember(1)] public Pos pos { get; set; }
}

[ProtoContract, ForSend(678), ForRecv(678)]
public class ExitChallengeRes : Record
{
    public const short OP = 678;
}

[ProtoContract, ForSend(1290), ForRecv(1290)]
public class RequestClientExitChallengeNty : Record
{
    public const short OP = 1290;
}

[ProtoContract]
public class ChapterResume : Record
{
    /// <summary>
    /// Together with chapterId this identifies a chapter. An absent field leaves 0, which the enum
    /// doesn't define.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int chapterId { get; set; }
}

[ProtoContract]
public class ChapterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int chapterId { get; set; }
    /// <summary>
    /// An empty list is not written, so a chapter without dungeons arrives with an empty list, not
    /// null.
    /// </summary>
    [ProtoMember(2)] public List<DungeonInfo> dungeons { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int totalStar { get; set; }
}

[ProtoContract]
public class DungeonInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
    [ProtoMember(2)] public bool clearance { get; set; }
    /// <summary>
    /// Signed here but uint in ChallengeResult, so copying a result's stars into this field needs
    /// an explicit cast.
    /// </summary>
    [ProtoMember(3)] public int star { get; set; }
    [ProtoMember(4)] public int remainingChallengeTimes { get; set; }
    /// <summary>
    /// Don't confuse this with remainingChallengeTimes, which is field 4: both are plain ints, so
    /// swapping them compiles and reads without an error.
    /// </summary>
    [ProtoMember(5)] public int resetChallengeTimes { get; set; }
}

/// <summary>
/// Only wraps the enum, so that other messages refer to it as DungeonType.ENUM; it isn't sent as a
/// message itself.
/// </summary>
[ProtoContract]
public class DungeonType : Record
{
    /// <summary>
    /// The order isn't numeric (Society 112 precedes Arena 104) and there are gaps, so compare
    /// against names and never by range or position. No member is 0, so an unset value is
    /// recognisable.
    /// </summary>
    public enum ENUM
    {
        Other = 100,
        Normal = 101,
        Elite = 102,
        Team = 103,
        Society = 112,
        Arena = 104,
        Survival = 106,
        Element = 107,
        Defence = 108,
        WildBoss = 116,
        MultiPvp = 121,
        MultiPve = 122,
        MultiWildBoss = 118,
        DefendZerocity = 125,
        KillTowerBigBoss = 126,
        CS_MultiPvp = 150,
    }
}

[ProtoContract, ForSend(908), ForRecv(908)]
public class ChapterAwardLoginPush : Record
{
    public const short OP = 908;

    [ProtoMember(1)] public List<ChapterAwardInfo> chapterAwards { get; } = [];
}

[ProtoContract, ForSend(2341), ForRecv(2341)]
public class GetChapterAwardDataReq : Record
{
    public const short OP = 2341;

    [ProtoMember(1, IsRequired = true)] public int canReadChapterAwardId { get; set; }
}

[ProtoContract, ForSend(2342), ForRecv(2342)]
public class GetChapterAwardDataRes : Record
{
    public const short OP = 2342;

    /// <summary>
    /// The request's id comes back in the reply, so the awards can be tied to the request even if
    /// the list is empty.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int canReadChapterAwardId { get; set; }
    [ProtoMember(2)] public List<ChapterAwardInfo> chapterAwards { get; } = [];
}

[ProtoContract, ForSend(1236), ForRecv(1236)]
public class ReceiveAwardReq : Record
{
    public const short OP = 1236;

    /// <summary>
    /// Optional, unlike most ids in requests: 0 is not written, and the receiver can't distinguish
    /// it from a missing id.
    /// </summary>
    [ProtoMember(1)] public int chapterAwardId { get; set; }
}

[ProtoContract, ForSend(630), ForRecv(630)]
public class ReceiveAwardRes : Record
{
    public const short OP = 630;
}

[ProtoContract]
public class ChapterAwardInfo : Record
{
    [ProtoMember(1)] public int chapterAwardId { get; set; }
    [ProtoMember(2)] public bool canReceive { get; set; }
    /// <summary>
    /// Two independent flags describe an award, and false is omitted for both. With neither set, an
    /// entry can shrink to its id alone.
    /// </summary>
    [ProtoMember(3)] public bool isReceived { get; set; }
}

[ProtoContract, ForSend(2278), ForRecv(2278)]
public class EliteCopyPush : Record
{
    public const short OP = 2278;

    /// <summary>
    /// Gives each map only an id and an open flag; the copies in a map are requested by mapId
    /// through GetEliteCopyInfoReq.
    /// </summary>
    [ProtoMember(1)] public List<MapInfo> info { get; } = [];
    [ProtoMember(2)] public bool firstChallenge { get; set; }
}

[ProtoContract, ForSend(2719), ForRecv(2719)]
public class MapChangeNty : Record
{
    public const short OP = 2719;

    [ProtoMember(1)] public MapInfo info { get; set; }
}

[ProtoContract, ForSend(2232), ForRecv(2232)]
public class GetEliteCopyInfoReq : Record
{
    public const short OP = 2232;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(2763), ForRecv(2763)]
public class GetEliteCopyInfoRes : Record
{
    public const short OP = 2763;

    /// <summary>
    /// Each entry repeats its mapId, so the list can be stored without remembering which request it
    /// answers.
    /// </summary>
    [ProtoMember(1)] public List<EliteCopyInfo> info { get; } = [];
}

[ProtoContract, ForSend(2271), ForRecv(2271)]
public class EliteChangeNty : Record
{
    public const short OP = 2271;

    [ProtoMember(1)] public EliteCopyInfo info { get; set; }
}

[ProtoContract, ForSend(110), ForRecv(110)]
public class EliteCanGetPrizeTimesNty : Record
{
    public const short OP = 110;

    /// <summary>
    /// Required, so running out is written as an explicit 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int remainTimes { get; set; }
}

[ProtoContract, ForSend(2279), ForRecv(2279)]
public class EliteChallengeReq : Record
{
    public const short OP = 2279;

    [ProtoMember(1, IsRequired = true)] public int copyId { get; set; }
}

[ProtoContract, ForSend(3389), ForRecv(3389)]
public class EliteChallengeRes : Record
{
    public const short OP = 3389;

    /// <summary>
    /// A list of reasons rather than a flag. An empty list arrives the same as one that was never
    /// filled.
    /// </summary>
    [ProtoMember(1)] public List<TeamDetailReason> reasons { get; } = [];
}

[ProtoContract, ForSend(111), ForRecv(111)]
public class EliteBattleResultNty : Record
{
    public const short OP = 111;

    [ProtoMember(1)] public ChallengeResult result { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> normalPrize { get; } = [];
    /// <summary>
    /// Number 3 is a count here but a list of items in PveBattleResultNty, so the two messages must
    /// not share a decoder even though fields 1 and 2 agree.
    /// </summary>
    [ProtoMember(3)] public int remainTimes { get; set; }
}

[ProtoContract, ForSend(5412), ForRecv(5412)]
public class EliteExitReq : Record
{
    public const short OP = 5412;
}

[ProtoContract, ForSend(5511), ForRecv(5511)]
public class EliteExitRes : Record
{
    public const short OP = 5511;
}

[ProtoContract, ForSend(99), ForRecv(99)]
public class EliteAutoMatchReq : Record
{
    public const short OP = 99;

    [ProtoMember(1, IsRequired = true)] public int copyId { get; set; }
}

[ProtoContract, ForSend(103), ForRecv(103)]
public class EliteAutoMatchRes : Record
{
    public const short OP = 103;

    /// <summary>
    /// Optional in the reply but required in the request, so a reply without it reads as copy 0.
    /// </summary>
    [ProtoMember(1)] public int copyId { get; set; }
}

[ProtoContract, ForSend(109), ForRecv(109)]
public class EliteCancelMatchReq : Record
{
    public const short OP = 109;
}

[ProtoContract, ForSend(105), ForRecv(105)]
public class EliteCancelMatchRes : Record
{
    public const short OP = 105;
}

[ProtoContract, ForSend(106), ForRecv(106)]
public class EliteQuickEnterReq : Record
{
    public const short OP = 106;

    [ProtoMember(1, IsRequired = true)] public int copyId { get; set; }
}

[ProtoContract, ForSend(108), ForRecv(108)]
public class EliteQuickEnterRes : Record
{
    public const short OP = 108;

    [ProtoMember(1)] public int copyId { get; set; }
}

[ProtoContract, ForSend(181), ForRecv(181)]
public class EliteChallengeFirstReq : Record
{
    public const short OP = 181;
}

[ProtoContract, ForSend(182), ForRecv(182)]
public class EliteChallengeFirstRes : Record
{
    public const short OP = 182;

    /// <summary>
    /// false is omitted, so a reply with an empty body means firstChallenge is false.
    /// </summary>
    [ProtoMember(1)] public bool firstChallenge { get; set; }
}

[ProtoContract, ForSend(8739), ForRecv(8739)]
public class EliteCopyMiscChangedNty : Record
{
    public const short OP = 8739;

    [ProtoMember(1)] public EliteCopyMisc misc { get; set; }
}

[ProtoContract]
public class MapInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2)] public bool openFlag { get; set; }
}

[ProtoContract]
public class EliteCopyInfo : Record
{
    /// <summary>
    /// mapId and copyId are both required, so each entry names its map and copy even when one of
    /// them is 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int copyId { get; set; }
    [ProtoMember(3)] public bool clearance { get; set; }
}

[ProtoContract]
public class EliteCopyMisc : Record
{
    [ProtoMember(1)] public int usedChallengeTimes { get; set; }
    /// <summary>
    /// Both counters are of used times, not remaining ones. After a reset both are 0 and the body
    /// is empty, which a reader must take as zeros.
    /// </summary>
    [ProtoMember(2)] public int usedResetChallengeTimes { get; set; }
}

[ProtoContract, ForSend(1097), ForRecv(1097)]
public class PveTodayChallengeCountNty : Record
{
    public const short OP = 1097;

    [ProtoMember(1, IsRequired = true)] public int count { get; set; }
}

[ProtoContract, ForSend(2104), ForRecv(2104)]
public class DarkTrainAutoMatchReq : Record
{
    public const short OP = 2104;
}

[ProtoContract, ForSend(2105), ForRecv(2105)]
public class DarkTrainAutoMatchRes : Record
{
    public const short OP = 2105;

    /// <summary>
    /// The same reasons list, under the same number, as in DarkTrainChallengeRes and
    /// EliteChallengeRes, so one display routine can serve all three.
    /// </summary>
    [ProtoMember(1)] public List<TeamDetailReason> reasons { get; } = [];
}

[ProtoContract, ForSend(2102), ForRecv(2102)]
public class DarkTrainQuickEnterReq : Record
{
    public const short OP = 2102;
}

[ProtoContract, ForSend(2103), ForRecv(2103)]
public class DarkTrainQuickEnterRes : Record
{
    public const short OP = 2103;
}

[ProtoContract, ForSend(2107), ForRecv(2107)]
public class DarkTrainCancelMatchReq : Record
{
    public const short OP = 2107;
}

[ProtoContract, ForSend(2106), ForRecv(2106)]
public class DarkTrainCancelMatchRes : Record
{
    public const short OP = 2106;
}

[ProtoContract, ForSend(2100), ForRecv(2100)]
public class DarkTrainChallengeReq : Record
{
    public const short OP = 2100;
}

[ProtoContract, ForSend(2101), ForRecv(2101)]
public class DarkTrainChallengeRes : Record
{
    public const short OP = 2101;

    [ProtoMember(1)] public List<TeamDetailReason> reasons { get; } = [];
}

[ProtoContract, ForSend(745), ForRecv(745)]
public class PveEnterBattleNty : Record
{
    public const short OP = 745;

    [ProtoMember(1)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(649), ForRecv(649)]
public class PveReadyTimeNty : Record
{
    public const short OP = 649;

    [ProtoMember(1, IsRequired = true)] public int time { get; set; }
}

[ProtoContract, ForSend(721), ForRecv(721)]
public class PvePlayerExitNty : Record
{
    public const short OP = 721;

    /// <summary>
    /// RoleInfo here is the nested class below, which hides the RoleInfo used by LoginRes. From
    /// outside, write PvePlayerExitNty.RoleInfo.
    /// </summary>
    [ProtoMember(1)] public List<RoleInfo> roles { get; } = [];

    [ProtoContract]
    public class RoleInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
        /// <summary>
        /// The initializer keeps the name non-null for a role whose name wasn't sent.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string roleName { get; set; } = "";
    }
}

[ProtoContract, ForSend(815), ForRecv(815)]
public class PveBattleResultNty : Record
{
    public const short OP = 815;

    [ProtoMember(1)] public ChallengeResult result { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> normalPrize { get; } = [];
    /// <summary>
    /// Uses the nested ItemInfo, not ItemBriefInfo as normalPrize does, so the two prize lists
    /// can't be joined without converting the elements.
    /// </summary>
    [ProtoMember(3)] public List<ItemInfo> tacitPrize { get; } = [];

    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
        /// <summary>
        /// A long, so keep it in 64 bits; a cast to int would corrupt counts above 2147483647.
        /// </summary>
        [ProtoMember(2, IsRequired = true)] public long itemCount { get; set; }
    }
}

[ProtoContract, ForSend(223), ForRecv(223)]
public class PveExitBattleReq : Record
{
    public const short OP = 223;
}

[ProtoContract, ForSend(687), ForRecv(687)]
public class PveExitBattleRes : Record
{
    public const short OP = 687;

    /// <summary>
    /// false is omitted, so only a forced exit puts this field on the wire.
    /// </summary>
    [ProtoMember(1)] public bool forceExit { get; set; }
}

[ProtoContract, ForSend(558), ForRecv(558)]
public class ExitBattleReq : Record
{
    public const short OP = 558;

    [ProtoMember(1, IsRequired = true)] public long realRoleId { get; set; }
}

[ProtoContract, ForSend(560), ForRecv(560)]
public class ExitBattleRes : Record
{
    public const short OP = 560;
}

[ProtoContract, ForSend(119), ForRecv(119)]
public class FirstBattleEndReq : Record
{
    public const short OP = 119;
}

[ProtoContract, ForSend(118), ForRecv(118)]
public class FirstBattleEndRes : Record
{
    public const short OP = 118;
}

/// <summary>
/// The common outcome body of battles and mop-ups: winner, stars, passed conditions, items and one
/// settle entry per soldier. It has no number of its own and always travels inside another message.
/// </summary>
[ProtoContract]
public class ChallengeResult : Record
{
    [ProtoMember(1, IsRequired = true)] public long winnerId { get; set; }
    [ProtoMember(2)] public uint star { get; set; }
    [ProtoMember(3)] public List<SoldierSettleInfo> settleInfos { get; } = [];
    [ProtoMember(4)] public List<uint> condIdsPassed { get; } = [];
    /// <summary>
    /// An unset time reads as 1000000, which keeps "no kill time" apart from a real 0. A kill at 0
    /// seconds is written, since only 1000000 is omitted.
    /// </summary>
    [ProtoMember(5), DefaultValue(1000000)] public int killTargetUsedTime { get; set; } = 1000000; // seconds
    [ProtoMember(6)] public int treat { get; set; }
    [ProtoMember(7)] public List<ItemBriefInfo> items { get; } = [];

    [ProtoContract]
    public class SoldierSettleInfo : Record
    {
        /// <summary>
        /// Left off the wire when it is OtherType, then restored by the initializer, so the
        /// attribute and the initializer must name the same member.
        /// </summary>
        [ProtoMember(1), DefaultValue(MapObjectType.ENUM.OtherType)] public MapObjectType.ENUM wrapType { get; set => field = Listed(value); } = MapObjectType.ENUM.OtherType;
        [ProtoMember(2)] public bool isBoss { get; set; }
        /// <summary>
        /// No default is declared, so an omitted camp reads as the enum's 0 value.
        /// </summary>
        [ProtoMember(3)] public CampType.ENUM camp { get; set => field = Listed(value); }
        [ProtoMember(4)] public long soldierId { get; set; }
        [ProtoMember(5)] public long ownerId { get; set; }
        [ProtoMember(6)] public int soldierTypeId { get; set; }
        [ProtoMember(7), DefaultValue("")] public string soldierName { get; set; } = "";
        /// <summary>
        /// The numbers jump from 7 to 20, 21, 22, 23 and 30. Numbers above 15 cost two bytes for
        /// the field key instead of one, and renumbering to save that would break peers.
        /// </summary>
        [ProtoMember(20)] public int totalDamage { get; set; }
        /// <summary>
        /// Splits damage by fitPetId, while totalDamage above is a separate field. Nothing here
        /// keeps the two in step, so whoever fills the entry must.
        /// </summary>
        [ProtoMember(21)] public List<SoldierFitDamage> fitTotalDamages { get; } = [];
        [ProtoMember(22)] public int totalBleedHp { get; set; }
        [ProtoMember(23)] public List<SoldierFitBleedHp> fitTotalBleedHps { get; } = [];
        /// <summary>
        /// Null when no records were sent, so check it before reading.
        /// </summary>
        [ProtoMember(30)] public BattleDmgTreatRcds dmgTreatRcds { get; set; }
    }
}

[ProtoContract]
public class SoldierFitDamage : Record
{
    /// <summary>
    /// Optional, so an entry without a pet id reads as pet 0.
    /// </summary>
    [ProtoMember(1)] public long fitPetId { get; set; }
    [ProtoMember(2)] public int totalDamage { get; set; }
}

[ProtoContract]
public class SoldierFitBleedHp : Record
{
    [ProtoMember(1)] public long fitPetId { get; set; }
    [ProtoMember(2)] public int totalBleedHp { get; set; }
}

[ProtoContract, ForSend(809), ForRecv(809)]
public class ChallengeDungeonReq : Record
{
    public const short OP = 809;

    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(811), ForRecv(811)]
public class ChallengeDungeonRes : Record
{
    public const short OP = 811;

    [ProtoMember(1)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(692), ForRecv(692)]
public class BuyMopUpTimesReq : Record
{
    public const short OP = 692;

    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
    /// <summary>
    /// The same default rule as in MopUpDungeonReq: 1 is implied by a missing field, and any other
    /// count is written.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int times { get; set; } = 1;
}

[ProtoContract, ForSend(3214), ForRecv(3214)]
public class BuyMopUpTimesRes : Record
{
    /// <summary>
    /// The reply is 3214 although the request is 692, so find it through the constant and not by
    /// adding an offset.
    /// </summary>
    public const short OP = 3214;
}

[ProtoContract, ForSend(1239), ForRecv(1239)]
public class ChapterAwardChangeNty : Record
{
    public const short OP = 1239;

    /// <summary>
    /// Lists the same bodies as ChapterAwardLoginPush. Match entries by chapterAwardId when
    /// applying them, since list positions carry no identity.
    /// </summary>
    [ProtoMember(1)] public List<ChapterAwardInfo> chapterAwards { get; } = [];
}

[ProtoContract, ForSend(580), ForRecv(580)]
public class ChallengeMirrorReq : Record
{
    public const short OP = 580;

    [ProtoMember(1)] public int taskId { get; set; }
}

[ProtoContract, ForSend(581), ForRecv(581)]
public class ChallengeMirrorRes : Record
{
    public const short OP = 581;
}

[ProtoContract, ForSend(707), ForRecv(707)]
public class CancelUseSkillReq : Record
{
    public const short OP = 707;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract, ForSend(709), ForRecv(709)]
public class CancelUseSkillRes : Record
{
    public const short OP = 709;

    /// <summary>
    /// Echoes the skill, so a client with several cancels under way can tell which one was
    /// answered.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract]
public class BuffTypeInfo : Record
{
    [ProtoMember(1)] public int buffType { get; set; }
    [ProtoMember(2)] public int num { get; set; }
}

[ProtoContract, ForSend(1146), ForRecv(1146)]
public class InitiativeQuitChallengeReq : Record
{
    public const short OP = 1146;
}

[ProtoContract, ForSend(1148), ForRecv(1148)]
public class InitiativeQuitChallengeRes : Record
{
    public const short OP = 1148;
}

[ProtoContract]
public class MapReward : Record
{
    [ProtoMember(1)] public int mapId { get; set; }
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
}

/// <summary>
/// Has the same numbers and types as ChapterInfo, but totalStar is optional here and the sections
/// differ from DungeonInfo in their field order.
/// </summary>
[ProtoContract]
public class PveChapterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int chapterId { get; set; }
    [ProtoMember(2)] public List<PveSectionInfo> sections { get; } = [];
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
    [ProtoMember(4)] public long fighting { get; set; }
    /// <summary>
    /// Passes through Listed when assigned or read; a missing field leaves 0 without that step.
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
    /// Numbering starts at 2. Keep it: a peer that expects the buddy list under 2 would not find it
    /// under 1.
    /// </summary>
    [ProtoMember(2)] public List<PveRoleResume> buddyRoleList { get; } = [];
    [ProtoMember(3)] public List<PveRoleResume> guildRoleList { get; } = [];
}

[ProtoContract]
public class PveSectionInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int sectionId { get; set; }
    [ProtoMember(2)] public bool isPassed { get; set; }
    /// <summary>
    /// Numbers 3 and 4 are swapped compared with DungeonInfo, where 3 is the stars and 4 the
    /// remaining times. Reading one class's bytes as the other would turn 2 stars with 5 tries left
    /// into 5 stars with 2 tries.
    /// </summary>
    [ProtoMember(3)] public int todayRemainWinTimes { get; set; }
    [ProtoMember(4)] public int star { get; set; }
}

/// <summary>
/// Has the same numbers and types as ChapterAwardInfo, so the bytes are interchangeable now. They
/// stay so only if a change is made to both classes.
/// </summary>
[ProtoContract]
public class DBChapterAwardInfo : Record
{
    [ProtoMember(1)] public int chapterAwardId { get; set; }
    [ProtoMember(2)] public bool canReceive { get; set; }
    [ProtoMember(3)] public bool isReceived { get; set; }
}

/// <summary>
/// Reports a finished fight. The starting values describe the worst case: self, friend and npc
/// dead, target alive, fight not won. A sender must therefore set each good outcome itself, because
/// a forgotten field counts against the player instead of for him.
/// </summary>
[ProtoContract, ForSend(712), ForRecv(712)]
public class SettleDungeonReq : Record
{
    public const short OP = 712;

    /// <summary>
    /// true is the declared default and is omitted; false is written. This is the reverse of
    /// targetDead, where true is what gets written.
    /// </summary>
    [ProtoMember(1), DefaultValue(true)] public bool selfDead { get; set; } = true;
    [ProtoMember(2), DefaultValue(true)] public bool friendDead { get; set; } = true;
    [ProtoMember(3)] public bool targetDead { get; set; }
    [ProtoMember(4), DefaultValue(true)] public bool npcDead { get; set; } = true;
    [ProtoMember(5)] public bool npcArrivedDst { get; set; }
    /// <summary>
    /// Worded in the negative and starting at false, so a missing field says that not all pets
    /// survived.
    /// </summary>
    [ProtoMember(6)] public bool allPetNotDead { get; set; }
    /// <summary>
    /// 0 is omitted, so a missing value and a real 0 percent look the same to the receiver.
    /// </summary>
    [ProtoMember(7)] public int minimumHpPcnt { get; set; } // percent
    [ProtoMember(8)] public int minimumHpPcntPet { get; set; } // percent
    [ProtoMember(9)] public int remainingHpPcnt { get; set; } // percent
    /// <summary>
    /// With no kill it stays 1000000, so a check for "killed within 60" fails as it should. The
    /// same default appears in ChallengeResult, so keep the two equal.
    /// </summary>
    [ProtoMember(10), DefaultValue(1000000)] public int killTargetUsedTime { get; set; } = 1000000; // seconds from the boss's appearance
    [ProtoMember(11)] public List<int> summonedPetTypeIds { get; } = [];
    /// <summary>
    /// Separate from summonedPetTypeIds: a pet that was both summoned and fitted has to be added to
    /// both lists. The ids are of types, so duplicates can occur.
    /// </summary>
    [ProtoMember(12)] public List<int> fittedPetTypeIds { get; } = [];
    [ProtoMember(13)] public int treat { get; set; }
    [ProtoMember(14)] public bool isWin { get; set; }
    [ProtoMember(15)] public int elapseSec { get; set; } // of the instance's clock, which stands still in pauses
    /// <summary>
    /// Starts at false while npcDead starts at true, so the two are independent inputs; set both
    /// instead of deriving one from the other.
    /// </summary>
    [ProtoMember(16)] public bool anyNpcDead { get; set; }
    [ProtoMember(20)] public List<DeadMonster> deadMonster { get; } = [];
    [ProtoMember(21)] public int tick { get; set; } // server's seconds

    [ProtoContract]
    public class DeadMonster : Record
    {
        [ProtoMember(1, IsRequired = true)] public int monsterId { get; set; }
        /// <summary>
        /// Counts are grouped by monster: three kills of one id can be a single entry with a count
        /// of 3. Nothing here prevents the same id from appearing twice, so a reader should add up
        /// the entries.
        /// </summary>
        [ProtoMember(2, IsRequired = true)] public int monsterCount { get; set; }
    }
}

[ProtoContract, ForSend(714), ForRecv(714)]
public class SettleDungeonRes : Record
{
    public const short OP = 714;

    /// <summary>
    /// Null if the reply carries no result, so test it before reading stars or items.
    /// </summary>
    [ProtoMember(1)] public ChallengeResult result { get; set; }
}

[ProtoContract, ForSend(272), ForRecv(272)]
public class SettlementAwardsNty : Record
{
    public const short OP = 272;

    [ProtoMember(1)] public bool isClose { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> awards { get; } = [];
}

[ProtoContract, ForSend(1795), ForRecv(1795)]
public class StartToFightReq : Record
{
    public const short OP = 1795;

    /// <summary>
    /// A string in the request, whereas the reply answers with an int copyId, so the two can't be
    /// compared directly.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public string blockId { get; set; }
}

[ProtoContract, ForSend(1797), ForRecv(1797)]
public class StartToFightRes : Record
{
    public const short OP = 1797;

    [ProtoMember(1)] public int copyId { get; set; }
}

[ProtoContract]
public class StarAndScoreSeg : Record
{
    [ProtoMember(1, IsRequired = true)] public int starSeg { get; set; }
    [ProtoMember(2, IsRequired = true)] public int scoreSeg { get; set; }
}

[ProtoContract]
public class TypeInfo : Record
{
    /// <summary>
    /// Applies to every chapter in the list, since ChapterInfo doesn't carry a type itself.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<ChapterInfo> chapters { get; } = [];
}

/// <summary>
/// Has no fields: its arrival is the whole signal. It names no dungeon and gives no new counts, so
/// a handler can't take them from the message.
/// </summary>
[ProtoContract, ForSend(1386), ForRecv(1386)]
public class AllDungeonChallengeTimesResetNty : Record
{
    public const short OP = 1386;
}
