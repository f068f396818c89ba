/*
 * Carries boss traffic in several groups: world bosses with status, hurt ranks and buffs; wild
 * bosses with challenges, queues and drops; boss pages and labels with logs and tracing; and entry
 * to the CondMainCity maps. Requests pass small int keys such as bossId, labelId, pageId or idx,
 * and answers bring back shared contracts such as WorldBossStatus, BossLabelInfo and
 * RoleRankHurtInfo. The keys share one type, so the compiler does not catch a mix-up. The
 * WorldBossFs contracts have no message number, unlike the messages marked ForSend and ForRecv.
 */
namespace Package;

[ProtoContract, ForSend(844), ForRecv(844)]
public class WorldBossStatusNty : Record
{
    public const short OP = 844;

    [ProtoMember(1)] public List<WorldBossStatus> bossList { get; } = [];
}

/// <summary>
/// Travels inside WorldBossStatusNty and GetWorldBossHurtRankRes. It has an OP but no ForSend or
/// ForRecv to register it as a message of its own.
/// </summary>
[ProtoContract]
public class WorldBossStatus : Record
{
    public const short OP = 701;

    [ProtoMember(1)] public int bossId { get; set; }
    /// <summary>
    /// NotAppear (1) is not written and the reader keeps the initializer's value, while Appear (2)
    /// is written. Without the initializer a new instance would hold 0, which STATUS does not name.
    /// The initializer sets the backing field directly, so it bypasses Listed.
    /// </summary>
    [ProtoMember(2), DefaultValue(STATUS.NotAppear)] public STATUS Status { get; set => field = Listed(value); } = STATUS.NotAppear;
    [ProtoMember(3)] public Pos pos { get; set; }

    public enum STATUS
    {
        NotAppear = 1,
        Appear = 2,
        NotBeKill = 3,
        BeKill = 4,
    }
}

[ProtoContract, ForSend(267), ForRecv(267)]
public class WorldBossMoveNty : Record
{
    public const short OP = 267;

    [ProtoMember(1)] public int bossId { get; set; }
    [ProtoMember(2)] public Pos pos { get; set; }
}

[ProtoContract, ForSend(254), ForRecv(254)]
public class GetWorldBossHurtRankReq : Record
{
    public const short OP = 254;

    [ProtoMember(1)] public int bossId { get; set; }
}

[ProtoContract, ForSend(255), ForRecv(255)]
public class GetWorldBossHurtRankRes : Record
{
    public const short OP = 255;

    [ProtoMember(1)] public WorldBossStatus bossInfo { get; set; }
    [ProtoMember(2)] public List<RoleRankHurtInfo> rankList { get; } = [];
    /// <summary>
    /// A bossHp of 0 is not written and reads back as 0, so a boss with no health left looks the
    /// same as a member that was not filled.
    /// </summary>
    [ProtoMember(3)] public long bossHp { get; set; }
    [ProtoMember(4)] public long bossHpLmt { get; set; }
    /// <summary>
    /// Null writes nothing, whereas an instance holding just defaults is written as an empty
    /// submessage and comes back non-null. A reader can therefore tell "no entry" from "an entry
    /// with rank 0".
    /// </summary>
    [ProtoMember(5)] public RoleRankHurtInfo ownerRank { get; set; }
    /// <summary>
    /// A second list of the same element type, serialized in full. An entry present in both lists
    /// is sent twice and comes back as two separate objects.
    /// </summary>
    [ProtoMember(6)] public List<RoleRankHurtInfo> rankListByGameId { get; } = [];
}

[ProtoContract]
public class RoleRankHurtInfo : Record
{
    public const short OP = 689;

    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public long hurt { get; set; }
    [ProtoMember(3)] public int rank { get; set; }
    [ProtoMember(4)] public float percentage { get; set; }
    [ProtoMember(5)] public int game_id { get; set; }
}

[ProtoContract, ForSend(256), ForRecv(256)]
public class EnterWorldBossBattleReq : Record
{
    public const short OP = 256;

    [ProtoMember(1)] public int bossId { get; set; }
}

[ProtoContract, ForSend(258), ForRecv(258)]
public class EnterWorldBossBattleRes : Record
{
    public const short OP = 258;

    [ProtoMember(1)] public int bossId { get; set; }
    [ProtoMember(2)] public int buffCount { get; set; }
}

[ProtoContract, ForSend(1059), ForRecv(1059)]
public class WorldBossRoleMakeHurtNty : Record
{
    public const short OP = 1059;

    [ProtoMember(1)] public long roleMakeHurt { get; set; }
    [ProtoMember(2)] public int rank { get; set; }
}

[ProtoContract, ForSend(265), ForRecv(265)]
public class WorldBossOwnerHurtNty : Record
{
    public const short OP = 265;

    [ProtoMember(1)] public RoleRankHurtInfo ownerRank { get; set; }
}

[ProtoContract, ForSend(250), ForRecv(250)]
public class LeaveWorldBossBattleReq : Record
{
    public const short OP = 250;
}

[ProtoContract, ForSend(252), ForRecv(252)]
public class LeaveWorldBossBattleRes : Record
{
    public const short OP = 252;
}

[ProtoContract, ForSend(611), ForRecv(611)]
public class ResultWildBossNty : Record
{
    public const short OP = 611;

    /// <summary>
    /// Required, so a loss is stated on the wire as false and not merely implied by a missing
    /// member.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> item { get; } = [];
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
}

[ProtoContract, ForSend(615), ForRecv(615)]
public class ExitWildBossReq : Record
{
    public const short OP = 615;
}

/// <summary>
/// The reply number 612 is lower than its request's 615, and 611 next to it belongs to
/// ResultWildBossNty.
/// </summary>
[ProtoContract, ForSend(612), ForRecv(612)]
public class ExitWildBossRes : Record
{
    public const short OP = 612;
}

[ProtoContract, ForSend(620), ForRecv(620)]
public class PickUpWildBossItemReq : Record
{
    public const short OP = 620;
}

[ProtoContract, ForSend(629), ForRecv(629)]
public class PickUpWildBossItemRes : Record
{
    public const short OP = 629;

    /// <summary>
    /// The elements are DropItem, while the item list in ResultWildBossNty holds ItemBriefInfo.
    /// Despite the shared property name, one list cannot be passed for the other.
    /// </summary>
    [ProtoMember(1)] public List<DropItem> item { get; } = [];
}

[ProtoContract, ForSend(3904), ForRecv(3904)]
public class GetBossPageInfoReq : Record
{
    public const short OP = 3904;

    [ProtoMember(1, IsRequired = true)] public int pageId { get; set; }
}

[ProtoContract, ForSend(4202), ForRecv(4202)]
public class GetBossPageInfoRes : Record
{
    public const short OP = 4202;

    /// <summary>
    /// Repeats the key from the request, which lets a caller with several pages outstanding match
    /// the answer to its page.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int pageId { get; set; }
    [ProtoMember(2)] public List<BossLabelInfo> bossLabelInfo { get; } = [];
}

[ProtoContract, ForSend(3902), ForRecv(3902)]
public class GetBossLabelInfoReq : Record
{
    public const short OP = 3902;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
}

[ProtoContract, ForSend(3903), ForRecv(3903)]
public class GetBossLabelInfoRes : Record
{
    public const short OP = 3903;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
    /// <summary>
    /// Null if the sender has nothing for the label. When present it has a labelId of its own, and
    /// nothing here keeps that equal to the outer labelId, so the sender must set both.
    /// </summary>
    [ProtoMember(2)] public BossLabelInfo bossLabelInfo { get; set; }
}

[ProtoContract, ForSend(4496), ForRecv(4496)]
public class GetBossKilledLogReq : Record
{
    public const short OP = 4496;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
}

[ProtoContract, ForSend(4497), ForRecv(4497)]
public class GetBossKilledLogRes : Record
{
    public const short OP = 4497;

    [ProtoMember(1)] public List<BossKilledLog> bossKilledLog { get; } = [];
    /// <summary>
    /// Optional here although the request requires it; a labelId of 0 is dropped and reads back as
    /// 0.
    /// </summary>
    [ProtoMember(2)] public int labelId { get; set; }
}

[ProtoContract, ForSend(4493), ForRecv(4493)]
public class GetBossDropLogReq : Record
{
    public const short OP = 4493;

    [ProtoMember(1, IsRequired = true)] public int pageId { get; set; }
}

[ProtoContract, ForSend(4494), ForRecv(4494)]
public class GetBossDropLogRes : Record
{
    public const short OP = 4494;

    [ProtoMember(1)] public List<BossDropLog> bossDropLog { get; } = [];
    [ProtoMember(2)] public int pageId { get; set; }
}

[ProtoContract, ForSend(61), ForRecv(61)]
public class CondMainCityEnterReq : Record
{
    public const short OP = 61;

    [ProtoMember(1, IsRequired = true)] public int condCityType { get; set; }
    /// <summary>
    /// Optional, so a mapId of 0 is the same as naming no map, whereas condCityType is written even
    /// at 0.
    /// </summary>
    [ProtoMember(2)] public int mapId { get; set; }
}

/// <summary>
/// Entering pairs request 61 with reply 60, but leaving pairs request 62 with reply 63. The order
/// is reversed between the two, so check it when adding a neighbour.
/// </summary>
[ProtoContract, ForSend(60), ForRecv(60)]
public class CondMainCityEnterRes : Record
{
    public const short OP = 60;
}

[ProtoContract, ForSend(62), ForRecv(62)]
public class CondMainCityLeaveReq : Record
{
    public const short OP = 62;
}

[ProtoContract, ForSend(63), ForRecv(63)]
public class CondMainCityLeaveRes : Record
{
    public const short OP = 63;
}

[ProtoContract]
public class CondMainCityInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(2, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int condMainCityType { get; set; }
}

/// <summary>
/// The member numbers skip 3. Do not close the gap: moving pos from 4 to 3 would make a peer with
/// the present numbering lose it. The idx here is the same kind of key that WildBossUpdateNty,
/// WildBossMoveInfo and ChallengeWildBossReq carry.
/// </summary>
[ProtoContract]
public class WildBossInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int idx { get; set; }
    [ProtoMember(2, IsRequired = true)] public int bossCode { get; set; }
    [ProtoMember(4, IsRequired = true)] public Pos pos { get; set; }
    /// <summary>
    /// Held as an int and not as WildBossStatus.ENUM, so comparing it with that enum takes a cast
    /// and an unnamed number gets through.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public int status { get; set; }
    [ProtoMember(6, IsRequired = true)] public int bossLv { get; set; }
    [ProtoMember(7)] public bool isGroupBoss { get; set; }
    [ProtoMember(8)] public int bossCfgId { get; set; }
}

[ProtoContract, ForSend(606), ForRecv(606)]
public class WildBossInfoNty : Record
{
    public const short OP = 606;

    [ProtoMember(1)] public List<WildBossInfo> bossInfo { get; } = [];
    [ProtoMember(2)] public bool rewardLmt { get; set; }
}

/// <summary>
/// Changes one value of one entry instead of resending the list. How updateValue is read depends on
/// updateType: taken with WildBossUpdateType and WildBossStatus, idx 5, type 1, value 3 would mean
/// that entry 5 is now at Death. A new kind of update needs a new type number and a reader that
/// handles it.
/// </summary>
[ProtoContract, ForSend(608), ForRecv(608)]
public class WildBossUpdateNty : Record
{
    public const short OP = 608;

    [ProtoMember(1, IsRequired = true)] public int idx { get; set; }
    [ProtoMember(2, IsRequired = true)] public int updateType { get; set; }
    [ProtoMember(3, IsRequired = true)] public int updateValue { get; set; }
}

[ProtoContract, ForSend(664), ForRecv(664)]
public class WildBossMoveNty : Record
{
    public const short OP = 664;

    /// <summary>
    /// Holds a batch of moves, whereas WorldBossMoveNty carries a single boss.
    /// </summary>
    [ProtoMember(1)] public List<WildBossMoveInfo> moveInfo { get; } = [];

    [ProtoContract]
    public class WildBossMoveInfo : Record
    {
        [ProtoMember(1)] public int idx { get; set; }
        [ProtoMember(2)] public Pos pos { get; set; }
    }
}

[ProtoContract, ForSend(917), ForRecv(917)]
public class WildBossRewardInfoNty : Record
{
    public const short OP = 917;

    [ProtoMember(1, IsRequired = true)] public int singleRewardTms { get; set; }
    [ProtoMember(2, IsRequired = true)] public int teamRewardTms { get; set; }
}

[ProtoContract, ForSend(58), ForRecv(58)]
public class WildBossQueueUpNty : Record
{
    public const short OP = 58;

    /// <summary>
    /// The count and the negative codes share this member, so test for -1 and -2 before showing or
    /// adding the number. Being required, it is written at 0 as well.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int queueCount { get; set; } // -1: no longer waiting; -2: the team isn't ready
    [ProtoMember(2, IsRequired = true)] public int bossCode { get; set; }
    [ProtoMember(3)] public int bossLv { get; set; }
    [ProtoMember(4)] public bool teamBoss { get; set; }
    /// <summary>
    /// Null when no detail is attached. Check it before reading the boss's health or the role
    /// lists.
    /// </summary>
    [ProtoMember(5)] public QueueDetailInfo detail { get; set; }
    [ProtoMember(6)] public int idx { get; set; }

    [ProtoContract]
    public class QueueDetailInfo : Record
    {
        [ProtoMember(1)] public long bossHp { get; set; }
        [ProtoMember(2)] public long bossHpLmt { get; set; }
        /// <summary>
        /// Both lists use WildBossRoleShowInfo, which has no flag for fighting or waiting, so the
        /// list a role is in is what says which it is.
        /// </summary>
        [ProtoMember(3)] public List<WildBossRoleShowInfo> challengingRoles { get; } = [];
        [ProtoMember(4)] public List<WildBossRoleShowInfo> queueRoles { get; } = [];
    }
}

[ProtoContract]
public class WildBossRoleShowInfo : Record
{
    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public long hp { get; set; }
    [ProtoMember(4)] public long hpLmt { get; set; }
    /// <summary>
    /// An int, while fighting in BountyRankListInfo is a long. Copying from there needs a narrowing
    /// cast, which cannot hold values above 2,147,483,647.
    /// </summary>
    [ProtoMember(5)] public int fighting { get; set; }
    [ProtoMember(6)] public int career { get; set; }
}

[ProtoContract, ForSend(155), ForRecv(155)]
public class WildBossQueueUpDetailReq : Record
{
    public const short OP = 155;
}

/// <summary>
/// Has no members. The queue's details are in QueueDetailInfo, which is a member of
/// WildBossQueueUpNty, so that is where to look for the data.
/// </summary>
[ProtoContract, ForSend(156), ForRecv(156)]
public class WildBossQueueUpDetailRes : Record
{
    public const short OP = 156;
}

[ProtoContract, ForSend(59), ForRecv(59)]
public class WildBossCancelQueueUpReq : Record
{
    public const short OP = 59;
}

[ProtoContract, ForSend(1015), ForRecv(1015)]
public class WildBossCancelQueueUpRes : Record
{
    public const short OP = 1015;

    [ProtoMember(1)] public bool teamBoss { get; set; }
}

[ProtoContract, ForSend(617), ForRecv(617)]
public class WildBossCityDropNty : Record
{
    public const short OP = 617;

    [ProtoMember(1, IsRequired = true)] public int dropCount { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public int bossCode { get; set; }
}

[ProtoContract, ForSend(226), ForRecv(226)]
public class WildBossPreSettleNty : Record
{
    public const short OP = 226;

    [ProtoMember(1)] public int pickTime { get; set; }
    [ProtoMember(2)] public int countdown { get; set; }
}

[ProtoContract, ForSend(264), ForRecv(264)]
public class WorldBossCloseNty : Record
{
    public const short OP = 264;

    /// <summary>
    /// False is not written, so a closing where the boss survived reads the same as one where the
    /// sender forgot to set this.
    /// </summary>
    [ProtoMember(1)] public bool bossBeKill { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> awards { get; } = [];
    [ProtoMember(3)] public List<RoleRankHurtInfo> rankList { get; } = [];
}

[ProtoContract, ForSend(902), ForRecv(902)]
public class WorldBossHurtRankNty : Record
{
    public const short OP = 902;

    [ProtoMember(1)] public List<RankHurtInfo> rankHurtList { get; } = []; // the best first
    [ProtoMember(2)] public List<RankHurtInfo> rankListByGameId { get; } = []; // the best first

    /// <summary>
    /// Has no rank member, unlike RoleRankHurtInfo, so the place comes from the position in the
    /// list: index 0 is first, index 1 second. Sort before adding, because nothing here orders the
    /// entries.
    /// </summary>
    [ProtoContract]
    public class RankHurtInfo : Record
    {
        [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
        [ProtoMember(2)] public long hurt { get; set; }
        [ProtoMember(3)] public int game_id { get; set; }
    }
}

/// <summary>
/// Has neither OP nor ForSend or ForRecv, so whatever carries it must identify the type by other
/// means than those numbers.
/// </summary>
[ProtoContract]
public class WorldBossFsAddDungeonNty : Record
{
    [ProtoMember(1)] public int bossId { get; set; }
    [ProtoMember(2)] public long bossHp { get; set; }
    [ProtoMember(3), DefaultValue("")] public string fieldId { get; set; } = "";
}

/// <summary>
/// Serializes to zero bytes, so the type itself is the signal and the bytes alone cannot identify
/// it.
/// </summary>
[ProtoContract]
public class WorldBossFsDestroyNty : Record;

[ProtoContract]
public class WorldBossFsStatisticReq : Record
{
    [ProtoMember(1)] public int bossId { get; set; }
}

[ProtoContract]
public class WorldBossFsStatisticRes : Record
{
    [ProtoMember(1)] public int bossId { get; set; }
    /// <summary>
    /// Set separately and not summed from hurtInfo, so the sender has to keep the total and the
    /// per-role entries in step.
    /// </summary>
    [ProtoMember(2)] public long bossHurt { get; set; }
    [ProtoMember(3)] public List<WorldBossHurtInfo> hurtInfo { get; } = [];
    [ProtoMember(4)] public int fightSession { get; set; }

    [ProtoContract]
    public class WorldBossHurtInfo : Record
    {
        [ProtoMember(1)] public long roleId { get; set; }
        [ProtoMember(2)] public long hurt { get; set; }
    }
}

/// <summary>
/// Has the same members and numbers as WorldBossFsSyncBossHpNty. The bytes of one would also parse
/// as the other, so the reader must know which type it received.
/// </summary>
[ProtoContract]
public class WorldBossFsSyncBossHpLimitNty : Record
{
    [ProtoMember(1)] public int bossId { get; set; }
    [ProtoMember(2)] public long bossHp { get; set; }
}

[ProtoContract]
public class WorldBossFsSyncBossHpNty : Record
{
    [ProtoMember(1)] public int bossId { get; set; }
    [ProtoMember(2)] public long bossHp { get; set; }
}

/// <summary>
/// Not interchangeable with WorldBossStatus.STATUS: 3 is Death here but NotBeKill there. The enum
/// has no 0, so an int status left unset matches none of its names.
/// </summary>
[ProtoContract]
public class WildBossStatus : Record
{
    public enum ENUM
    {
        Born = 1,
        Challenge = 2,
        Death = 3,
    }
}

[ProtoContract]
public class WildBossUpdateType : Record
{
    public enum ENUM
    {
        Status = 1,
    }
}

[ProtoContract, ForSend(4485), ForRecv(4485)]
public class TraceBossReq : Record
{
    public const short OP = 4485;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
    /// <summary>
    /// The usual bool case is reversed: true is the default and is left out, while false is
    /// written. If the initializer were dropped, an omitted true would read back as false.
    /// </summary>
    [ProtoMember(2), DefaultValue(true)] public bool opFlag { get; set; } = true;
}

[ProtoContract, ForSend(4486), ForRecv(4486)]
public class TraceBossRes : Record
{
    public const short OP = 4486;

    [ProtoMember(1, IsRequired = true)] public int labelId { get; set; }
}

[ProtoContract]
public class TraceBossInfo : Record
{
    [ProtoMember(1)] public int labelId { get; set; }
    /// <summary>
    /// -1 is the unset mark and is not written, whereas 0 differs from the default and is. Test for
    /// -1 before doing arithmetic with it.
    /// </summary>
    [ProtoMember(2), DefaultValue(-1)] public int nextTime { get; set; } = -1; // server's seconds
}

[ProtoContract, ForSend(2839), ForRecv(2839)]
public class TraceBossLabelInfoPush : Record
{
    public const short OP = 2839;

    [ProtoMember(1)] public List<TraceBossInfo> info { get; } = [];
    /// <summary>
    /// Bare label ids, held apart from the timed entries in info. Nothing here keeps the two lists
    /// aligned, so do not pair them by index.
    /// </summary>
    [ProtoMember(2)] public List<int> traceLabelId { get; } = [];
}

[ProtoContract]
public class BossLabelInfo : Record
{
    [ProtoMember(1)] public int survivalBossNum { get; set; }
    /// <summary>
    /// Despite the name it is a moment, not a span: a value of 1000 read at time 940 leaves 60
    /// seconds. The default of -1 means no time is given and must be ruled out before subtracting.
    /// </summary>
    [ProtoMember(2), DefaultValue(-1)] public int nextRemainTimeSec { get; set; } = -1; // when it comes back, seconds since 1970
    [ProtoMember(3)] public bool traceFlag { get; set; }
    [ProtoMember(4)] public int labelId { get; set; }
    [ProtoMember(5)] public List<Pos> pos { get; } = [];
}

/// <summary>
/// Sends label ids without their BossLabelInfo, so a reader that needs the details has to get them
/// elsewhere, for example with GetBossLabelInfoReq. The single isTraceFlag covers the whole list,
/// so labels with different flags need separate messages.
/// </summary>
[ProtoContract, ForSend(6689), ForRecv(6689)]
public class BossLabelInfoNty : Record
{
    public const short OP = 6689;

    [ProtoMember(1)] public List<int> labelId { get; } = [];
    [ProtoMember(2)] public bool isTraceFlag { get; set; }
}

[ProtoContract]
public class BossDropLog : Record
{
    /// <summary>
    /// A signed 32-bit count, so convert to long before multiplying into milliseconds or the result
    /// overflows.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int dateTimeSec { get; set; } // seconds since 1970
    /// <summary>
    /// Has no initializer, unlike the optional strings, so it is null until set.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(3)] public List<ItemBriefInfo> items { get; } = [];
    /// <summary>
    /// Drop logs are requested by page, so an entry names its own label. BossKilledLog needs no
    /// such member because GetBossKilledLogRes holds one labelId for its list.
    /// </summary>
    [ProtoMember(4)] public int labelId { get; set; }
}

[ProtoContract]
public class BossKilledLog : Record
{
    [ProtoMember(1, IsRequired = true)] public int dateTimeSec { get; set; } // seconds since 1970
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
}

[ProtoContract, ForSend(623), ForRecv(623)]
public class ChallengeWildBossReq : Record
{
    public const short OP = 623;

    /// <summary>
    /// Index 0 is not written, yet it arrives as 0, so the first entry can still be challenged. The
    /// cost is that a forgotten idx looks like entry 0.
    /// </summary>
    [ProtoMember(1)] public int idx { get; set; }
}

[ProtoContract, ForSend(625), ForRecv(625)]
public class ChallengeWildBossRes : Record
{
    public const short OP = 625;

    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(259), ForRecv(259)]
public class BuyWorldBossBuffReq : Record
{
    public const short OP = 259;
}

[ProtoContract, ForSend(260), ForRecv(260)]
public class BuyWorldBossBuffRes : Record
{
    public const short OP = 260;

    [ProtoMember(1)] public int buffCount { get; set; }
}
