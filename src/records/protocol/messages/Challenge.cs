/*
 * Defines the wire messages for the challenge modes: multiplayer dungeons, the mouse-hitting and
 * memory-card games, zerocity defence, secret areas and survival challenges. Most modes follow one
 * pattern, in which a Req class is answered by a Res class and Nty classes carry state or results
 * without a matching request. Row and info classes without ForSend and ForRecv are nested in those
 * packets or, for the DB classes, stand as separate records. Protobuf-net identifies fields by
 * member number and packets are told apart by opcode, so those numbers are the contract between
 * peers, while class and property names are not sent.
 */
namespace Package;

[ProtoContract, ForSend(192), ForRecv(192)]
public class MultiPveInfoNty : Record
{
    public const short OP = 192;

    [ProtoMember(1)] public int todayPlayerTimes { get; set; }
}

/// <summary>
/// The record type is nested because it is used only by this list. Each entry pairs a dungeon with
/// one pass time, and no entry means nothing was sent for that dungeon.
/// </summary>
[ProtoContract, ForSend(195), ForRecv(195)]
public class MultiPveBestRecordInfoNty : Record
{
    public const short OP = 195;

    [ProtoMember(1)] public List<BestRecordInfo> records { get; } = [];

    [ProtoContract]
    public class BestRecordInfo : Record
    {
        [ProtoMember(1)] public int dungeonId { get; set; }
        [ProtoMember(2)] public int passTime { get; set; }
    }
}

/// <summary>
/// The reply is 193, one below this request, and elsewhere the gap differs, for example 1119 and
/// 1121. Look opcodes up by type and do not calculate them.
/// </summary>
[ProtoContract, ForSend(194), ForRecv(194)]
public class EnterMultiPveReq : Record
{
    public const short OP = 194;

    [ProtoMember(1)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(193), ForRecv(193)]
public class EnterMultiPveRes : Record
{
    public const short OP = 193;
}

/// <summary>
/// Member numbers start at 2, the same as in DefendZerocitySettleNty. Keep them as they are, since
/// a reader matches on the number.
/// </summary>
[ProtoContract, ForSend(187), ForRecv(187)]
public class MultiPveSettleNty : Record
{
    public const short OP = 187;

    /// <summary>
    /// Required, so a loss is written as an explicit false and not left out.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(3)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(645), ForRecv(645)]
public class LeaveMultiPveReq : Record
{
    public const short OP = 645;
}

[ProtoContract, ForSend(186), ForRecv(186)]
public class LeaveMultiPveRes : Record
{
    public const short OP = 186;
}

[ProtoContract, ForSend(5631), ForRecv(5631)]
public class GetHitMouseInfoReq : Record
{
    public const short OP = 5631;
}

[ProtoContract, ForSend(5832), ForRecv(5832)]
public class GetHitMouseInfoRes : Record
{
    public const short OP = 5832;

    /// <summary>
    /// Also returned as hadTimes by HitMouseSettleRes, so a receiver can refresh the count after a
    /// round without asking again.
    /// </summary>
    [ProtoMember(1)] public int hadTimes { get; set; }
}

[ProtoContract, ForSend(5117), ForRecv(5117)]
public class GetHitMouseRankReq : Record
{
    public const short OP = 5117;
}

[ProtoContract, ForSend(5118), ForRecv(5118)]
public class GetHitMouseRankRes : Record
{
    public const short OP = 5118;

    [ProtoMember(1)] public List<HitMouseRankInfo> infos { get; } = [];
}

/// <summary>
/// Travels only as an element of GetHitMouseRankRes.infos. It has an OP constant but neither
/// ForSend nor ForRecv, unlike the packet classes around it.
/// </summary>
[ProtoContract]
public class HitMouseRankInfo : Record
{
    public const short OP = 682;

    /// <summary>
    /// The initializer keeps the name non-null. An empty name equals the DefaultValue and is
    /// skipped, and the reader's own initializer gives back an empty string.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(2)] public int score { get; set; }
    [ProtoMember(3)] public int rank { get; set; }
}

[ProtoContract, ForSend(6583), ForRecv(6583)]
public class HitMouseStartReq : Record
{
    public const short OP = 6583;
}

[ProtoContract, ForSend(4382), ForRecv(4382)]
public class HitMouseStartRes : Record
{
    public const short OP = 4382;
}

/// <summary>
/// The sender reports the score and the seconds used together. A score of 0 is omitted and reads as
/// 0, while useSec is written even when it is 0.
/// </summary>
[ProtoContract, ForSend(6219), ForRecv(6219)]
public class HitMouseSettleReq : Record
{
    public const short OP = 6219;

    [ProtoMember(1)] public int score { get; set; }
    [ProtoMember(2, IsRequired = true)] public int useSec { get; set; }
}

[ProtoContract, ForSend(4319), ForRecv(4319)]
public class HitMouseSettleRes : Record
{
    public const short OP = 4319;

    [ProtoMember(1)] public int hadTimes { get; set; }
    /// <summary>
    /// Drops arrive in the same reply that confirms the round; an empty list leaves no bytes.
    /// </summary>
    [ProtoMember(2)] public List<ItemBriefInfo> dropItem { get; } = [];
}

[ProtoContract, ForSend(1119), ForRecv(1119)]
public class PurchaseSecretAreaTimesReq : Record
{
    public const short OP = 1119;
}

[ProtoContract, ForSend(1121), ForRecv(1121)]
public class PurchaseSecretAreaTimesRes : Record
{
    public const short OP = 1121;
}

/// <summary>
/// Marks the end of a monster batch and says only whether it was a boss batch. The stage and batch
/// numbers are in ChallengeBatchInfoNty.
/// </summary>
[ProtoContract, ForSend(875), ForRecv(875)]
public class ClearMonsterBatchNty : Record
{
    public const short OP = 875;

    [ProtoMember(1, IsRequired = true)] public bool isBossBatch { get; set; }
}

[ProtoContract, ForSend(1278), ForRecv(1278)]
public class ContinueSecretAreaChallengeReq : Record
{
    public const short OP = 1278;

    /// <summary>
    /// One request covers both answers: true continues and false declines. It is required, so
    /// declining is visible in the bytes.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isContinue { get; set; }
}

[ProtoContract, ForSend(1280), ForRecv(1280)]
public class ContinueSecretAreaChallengeRes : Record
{
    public const short OP = 1280;
}

[ProtoContract, ForSend(1087), ForRecv(1087)]
public class ExitSecretAreaChallengeReq : Record
{
    public const short OP = 1087;
}

[ProtoContract, ForSend(925), ForRecv(925)]
public class ExitSecretAreaChallengeRes : Record
{
    public const short OP = 925;
}

[ProtoContract, ForSend(2004), ForRecv(2004)]
public class MemoryFlopInfoNty : Record
{
    public const short OP = 2004;

    /// <summary>
    /// Required, so having no tries left is sent as an explicit 0. The extend count below is
    /// omitted at 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int todayRestTimes { get; set; }
    [ProtoMember(2)] public int todayExtendTimes { get; set; }
}

[ProtoContract, ForSend(47), ForRecv(47)]
public class MemoryFlopOpenUIReq : Record
{
    public const short OP = 47;
}

[ProtoContract, ForSend(46), ForRecv(46)]
public class MemoryFlopOpenUIRes : Record
{
    public const short OP = 46;

    [ProtoMember(1)] public List<MemoryFlopRankInfo> rankInfo { get; } = [];
}

/// <summary>
/// Member numbers go 1, 3, 4, 5. Number 2 is not used here, so do not close the gap by renumbering:
/// name would then be read from a different field.
/// </summary>
[ProtoContract]
public class MemoryFlopRankInfo : Record
{
    [ProtoMember(1)] public long id { get; set; }
    [ProtoMember(3, IsRequired = true)] public string name { get; set; }
    [ProtoMember(4, IsRequired = true)] public int passTime { get; set; }
    [ProtoMember(5)] public int challengeTime { get; set; }
}

[ProtoContract, ForSend(2002), ForRecv(2002)]
public class EndMemoryFlopReq : Record
{
    public const short OP = 2002;

    /// <summary>
    /// List order survives serialization, so the arrangement arrives in the order the sender added
    /// the cards.
    /// </summary>
    [ProtoMember(1)] public List<int> cardArrange { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int flopTimes { get; set; }
}

[ProtoContract, ForSend(2003), ForRecv(2003)]
public class EndMemoryFlopRes : Record
{
    public const short OP = 2003;

    [ProtoMember(1, IsRequired = true)] public int passTime { get; set; }
    /// <summary>
    /// Two separate reward lists share one element type and are told apart only by member numbers 2
    /// and 3. Add an item to the right list, because nothing in the item says which it belongs to.
    /// </summary>
    [ProtoMember(2)] public List<ItemBriefInfo> rewards { get; } = [];
    [ProtoMember(3)] public List<ItemBriefInfo> scoreRewards { get; } = [];
}

[ProtoContract, ForSend(2005), ForRecv(2005)]
public class ExtendMemoryFlopTimesReq : Record
{
    public const short OP = 2005;
}

[ProtoContract, ForSend(2006), ForRecv(2006)]
public class ExtendMemoryFlopTimesRes : Record
{
    public const short OP = 2006;
}

[ProtoContract, ForSend(7005), ForRecv(7005)]
public class DefendZerocityInfoNty : Record
{
    public const short OP = 7005;

    [ProtoMember(1)] public int todayPlayerTimes { get; set; }
}

[ProtoContract, ForSend(7000), ForRecv(7000)]
public class EnterZerocityReq : Record
{
    public const short OP = 7000;

    [ProtoMember(1)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(7001), ForRecv(7001)]
public class EnterZerocityRes : Record
{
    public const short OP = 7001;

    /// <summary>
    /// Starts as an empty string and is omitted while empty, so a receiver gets an empty string and
    /// not null when no name was sent.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string roleName { get; set; } = "";
}

[ProtoContract, ForSend(7006), ForRecv(7006)]
public class DefendZerocityUseSkillReq : Record
{
    public const short OP = 7006;

    [ProtoMember(1)] public int skillCfgId { get; set; }
}

[ProtoContract, ForSend(7007), ForRecv(7007)]
public class DefendZerocityUseSkillRes : Record
{
    public const short OP = 7007;
}

/// <summary>
/// Pairs a skill with its next use time, so cooldowns arrive one skill per message. The reply to a
/// skill use declares no fields and cannot carry this.
/// </summary>
[ProtoContract, ForSend(7008), ForRecv(7008)]
public class DefendZerocityUseSkillCdNty : Record
{
    public const short OP = 7008;

    [ProtoMember(1)] public int skillCfgId { get; set; }
    [ProtoMember(2)] public int nextUseCD { get; set; }
}

[ProtoContract, ForSend(7004), ForRecv(7004)]
public class DefendZerocitySettleNty : Record
{
    public const short OP = 7004;

    [ProtoMember(2, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(3)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(7002), ForRecv(7002)]
public class LeaveZerocityReq : Record
{
    public const short OP = 7002;
}

[ProtoContract, ForSend(7003), ForRecv(7003)]
public class LeaveZerocityRes : Record
{
    public const short OP = 7003;
}

[ProtoContract, ForSend(911), ForRecv(911)]
public class SecretAreaLoginPush : Record
{
    public const short OP = 911;

    [ProtoMember(1, IsRequired = true)] public int challengeTime { get; set; }
    [ProtoMember(2, IsRequired = true)] public int challengeTimeBuyNum { get; set; }
    [ProtoMember(3, IsRequired = true)] public int currClearBatch { get; set; }
    /// <summary>
    /// Separate from currClearBatch, so a new run can restart the current value without losing the
    /// best one. Both are required and sent even at 0.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int historyMaxClearBatch { get; set; }
}

/// <summary>
/// Start and end are given as stage and batch pairs, so the receiver can show how far the run went.
/// A run from stage 1 batch 2 to stage 3 batch 1 sends 1, 2, 3, 1 in members 1 to 4.
/// </summary>
[ProtoContract, ForSend(1217), ForRecv(1217)]
public class SecretAreaChallengeResultNty : Record
{
    public const short OP = 1217;

    [ProtoMember(1, IsRequired = true)] public int startStage { get; set; }
    [ProtoMember(2, IsRequired = true)] public int startBatch { get; set; }
    [ProtoMember(3, IsRequired = true)] public int endStage { get; set; }
    [ProtoMember(4, IsRequired = true)] public int endBatch { get; set; }
    [ProtoMember(5)] public List<ItemBriefInfo> copyRewards { get; } = [];
}

[ProtoContract, ForSend(882), ForRecv(882)]
public class SecretAreaRankListReq : Record
{
    public const short OP = 882;

    /// <summary>
    /// Pages count from 1. Page 1 equals the default and is not written, while page 2 is. The
    /// attribute and the initializer must agree, or an omitted page would be read as a different
    /// one.
    /// </summary>
    [ProtoMember(1), DefaultValue(1)] public int page { get; set; } = 1;
}

[ProtoContract, ForSend(883), ForRecv(883)]
public class SecretAreaRankListRes : Record
{
    public const short OP = 883;

    [ProtoMember(1)] public List<SecretAreaRankInfo> rankInfos { get; } = [];
}

[ProtoContract]
public class SecretAreaRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int maxClearBatch { get; set; }
    [ProtoMember(6, IsRequired = true)] public int clearCostTime { get; set; } // seconds
    [ProtoMember(7, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(8, IsRequired = true)] public int modelId { get; set; }
    /// <summary>
    /// The only optional member of the row; 0 is omitted and reads back as 0.
    /// </summary>
    [ProtoMember(9)] public int freeze { get; set; }
}

/// <summary>
/// The survival counterpart of SecretAreaRankInfo. Members 1 to 4, 7 and 8 line up, but 5 and 6
/// hold difficulty and btlCostTime here, so the two rows are not interchangeable.
/// </summary>
[ProtoContract]
public class SCPersonalRankingInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int difficulty { get; set; }
    [ProtoMember(6, IsRequired = true)] public int btlCostTime { get; set; }
    [ProtoMember(7, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(8, IsRequired = true)] public int modelId { get; set; }
}

/// <summary>
/// Three required numbers describing one dungeon. DBScDungeonInfo has sceneId as member 3 and moves
/// bossId to 4, so convert field by field and do not reuse the bytes.
/// </summary>
[ProtoContract]
public class ScDungeonInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int difficulty { get; set; }
    [ProtoMember(2, IsRequired = true)] public int dungeonId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int bossId { get; set; }
}

[ProtoContract, ForSend(1111), ForRecv(1111)]
public class SurvivalChallengeExitBTReq : Record
{
    public const short OP = 1111;

    [ProtoMember(1, IsRequired = true)] public bool again { get; set; }
}

[ProtoContract, ForSend(1113), ForRecv(1113)]
public class SurvivalChallengeExitBTRes : Record
{
    public const short OP = 1113;

    /// <summary>
    /// Repeats the choice from the request. It is optional here, but a false still reads as false
    /// because that is the bool default.
    /// </summary>
    [ProtoMember(1)] public bool again { get; set; }
}

[ProtoContract, ForSend(2090), ForRecv(2090)]
public class SurvivalChallengeGetBaseInfoReq : Record
{
    public const short OP = 2090;
}

[ProtoContract, ForSend(1321), ForRecv(1321)]
public class SurvivalChallengeGetBaseInfoRes : Record
{
    public const short OP = 1321;

    /// <summary>
    /// Wraps the Nty class instead of repeating its fields, so the reply and the notice have one
    /// shared definition.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public SurvivalChallengeGetBaseInfoNty info { get; set; }
}

/// <summary>
/// Used in three places: as a packet under 203, inside SurvivalChallengeGetBaseInfoRes and inside
/// SurvivalChallengeResultNty. A change to a member reaches all of them.
/// </summary>
[ProtoContract, ForSend(203), ForRecv(203)]
public class SurvivalChallengeGetBaseInfoNty : Record
{
    public const short OP = 203;

    [ProtoMember(1)] public int challengedTimes { get; set; }
    [ProtoMember(2)] public int challengeCostTime { get; set; }
    [ProtoMember(3)] public List<ScDungeonInfo> dungeonInfos { get; } = [];
    [ProtoMember(4)] public int maxCanChallengeDifficulty { get; set; }
}

[ProtoContract, ForSend(1334), ForRecv(1334)]
public class SurvivalChallengeStartFightReq : Record
{
    public const short OP = 1334;

    [ProtoMember(1, IsRequired = true)] public int difficulty { get; set; }
}

[ProtoContract, ForSend(1336), ForRecv(1336)]
public class SurvivalChallengeStartFightRes : Record
{
    public const short OP = 1336;
}

/// <summary>
/// Only win is certain to be set. The info and result objects are left out when null, so check both
/// before use.
/// </summary>
[ProtoContract, ForSend(201), ForRecv(201)]
public class SurvivalChallengeResultNty : Record
{
    public const short OP = 201;

    [ProtoMember(1, IsRequired = true)] public bool win { get; set; }
    /// <summary>
    /// Lets a result carry refreshed challenge counts and dungeons, sparing the receiver a second
    /// request.
    /// </summary>
    [ProtoMember(2)] public SurvivalChallengeGetBaseInfoNty info { get; set; }
    [ProtoMember(3)] public ChallengeResult result { get; set; }
}

[ProtoContract, ForSend(1413), ForRecv(1413)]
public class SurvivalChallengeBtlProgressNty : Record
{
    public const short OP = 1413;

    /// <summary>
    /// A float takes four fixed bytes. Being required, a rate of 0 is still sent, so the start of
    /// progress is explicit.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public float rate { get; set; }
    [ProtoMember(2)] public int remainCount { get; set; }
}

[ProtoContract, ForSend(1578), ForRecv(1578)]
public class SurvivalChallengeKillMonsterTimeNty : Record
{
    public const short OP = 1578;

    [ProtoMember(1, IsRequired = true)] public int sec { get; set; }
    [ProtoMember(2)] public int utcSec { get; set; }
}

[ProtoContract, ForSend(1377), ForRecv(1377)]
public class SurvivalChallengeRankingListReq : Record
{
    public const short OP = 1377;

    /// <summary>
    /// Works like the page of SecretAreaRankListReq: 1 is the default and is omitted, other pages
    /// are written.
    /// </summary>
    [ProtoMember(1), DefaultValue(1)] public int page { get; set; } = 1;
}

[ProtoContract, ForSend(1379), ForRecv(1379)]
public class SurvivalChallengeRankingListRes : Record
{
    public const short OP = 1379;

    [ProtoMember(1)] public List<SCPersonalRankingInfo> items { get; } = [];
}

/// <summary>
/// Holds the same ranking idea as HitMouseRankInfo plus roleId and gotTime, with other member
/// numbers: name is 2 here and 1 there. Copy values across by property.
/// </summary>
[ProtoContract]
public class DBHitMouseRankInfo : Record
{
    public const short OP = 708;

    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public int gotTime { get; set; }
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int rank { get; set; }
}

/// <summary>
/// Shares members 1 to 4 with SCPersonalRankingInfo, but from 5 on the meanings differ: 5 is a long
/// exp here and an int difficulty there.
/// </summary>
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
    [ProtoMember(8)] public int uLv { get; set; }
    [ProtoMember(9)] public long uFighting { get; set; }
    [ProtoMember(10)] public int uExp { get; set; }
}

[ProtoContract]
public class DBScDungeonInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int difficulty { get; set; }
    [ProtoMember(2, IsRequired = true)] public int dungeonId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int sceneId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int bossId { get; set; }
    /// <summary>
    /// A repeated field, so a dungeon without listed monsters writes nothing for it and reads back
    /// as an empty list.
    /// </summary>
    [ProtoMember(5)] public List<int> monsterIds { get; } = [];
}

[ProtoContract, ForSend(2000), ForRecv(2000)]
public class BeginMemoryFlopReq : Record
{
    public const short OP = 2000;
}

[ProtoContract, ForSend(2001), ForRecv(2001)]
public class BeginMemoryFlopRes : Record
{
    public const short OP = 2001;

    /// <summary>
    /// Order is preserved, so a position in this list means the same to sender and receiver.
    /// </summary>
    [ProtoMember(1)] public List<int> cardIndex { get; } = [];
}

[ProtoContract, ForSend(912), ForRecv(912)]
public class ChallengeSecretAreaReq : Record
{
    public const short OP = 912;
}

[ProtoContract, ForSend(910), ForRecv(910)]
public class ChallengeSecretAreaRes : Record
{
    public const short OP = 910;

    /// <summary>
    /// An optional int, so a missing copyId and a copyId of 0 look the same to the receiver.
    /// </summary>
    [ProtoMember(1)] public int copyId { get; set; }
}

[ProtoContract, ForSend(873), ForRecv(873)]
public class ChallengeBatchInfoNty : Record
{
    public const short OP = 873;

    [ProtoMember(1, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(2, IsRequired = true)] public int batch { get; set; }
    /// <summary>
    /// Stage and batch are required but this is not, so a remaining time of 0 is omitted and shows
    /// up as 0.
    /// </summary>
    [ProtoMember(3)] public int residueTime { get; set; }
}
