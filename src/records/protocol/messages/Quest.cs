/*
 * Defines the messages for quests, daily tasks, achievements, extra rewards and leaving a mirror.
 * State arrives in login pushes and later notices, which share element records such as Task,
 * DailyTask and AchievementItemInfo; actions go as a Req with a matching Res. The records hold
 * data and are tied together by their field types alone, and the order of messages is not enforced
 * here. The number in ForSend and ForRecv is repeated in OP, so all three have to change together.
 * OP isn't a ProtoMember and so is no part of the serialized body.
 */
namespace Package;

[ProtoContract, ForSend(7891), ForRecv(7891)]
public class LoginPushTaskInfo : Record
{
    public const short OP = 7891;

    /// <summary>
    /// Task means this namespace's record, not System.Threading.Tasks.Task: a type of the enclosing
    /// namespace wins over an imported one.
    /// </summary>
    [ProtoMember(1)] public List<Task> taskInfo { get; } = [];
    [ProtoMember(2)] public List<LastTaskId> lastTaskId { get; } = [];
    [ProtoMember(3)] public bool guildTaskFlag { get; set; }
}

/// <summary>
/// One pair of task type and id. The pairs travel as a list, so nothing in the format prevents two
/// entries with the same taskType. The type is a plain int here, whereas Task.taskType is an enum
/// whose setter passes the value through Listed.
/// </summary>
[ProtoContract]
public class LastTaskId : Record
{
    [ProtoMember(1)] public int taskType { get; set; }
    [ProtoMember(2)] public int taskId { get; set; }
}

[ProtoContract, ForSend(7821), ForRecv(7821)]
public class AcceptTaskReq : Record
{
    public const short OP = 7821;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(2)] public int taskNumber { get; set; }
}

/// <summary>
/// Has no fields, so the reply doesn't say which task was accepted; the requester has to remember
/// the taskId it sent.
/// </summary>
[ProtoContract, ForSend(7822), ForRecv(7822)]
public class AcceptTaskRes : Record
{
    public const short OP = 7822;
}

[ProtoContract, ForSend(564), ForRecv(564)]
public class CommitTaskReq : Record
{
    public const short OP = 564;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    /// <summary>
    /// This flag and the three below are optional: false is left out, and a reader sees the same
    /// false whether the sender cleared the flag or never touched it.
    /// </summary>
    [ProtoMember(2)] public bool endDialogue { get; set; }
    [ProtoMember(3)] public bool playedPreviewMov { get; set; }
    [ProtoMember(4)] public bool playedReviewMov { get; set; }
    [ProtoMember(5)] public bool useDiamond { get; set; }
    [ProtoMember(6)] public int taskNumber { get; set; }
}

[ProtoContract, ForSend(566), ForRecv(566)]
public class CommitTaskRes : Record
{
    public const short OP = 566;
}

[ProtoContract, ForSend(2283), ForRecv(2283)]
public class PushOtherData : Record
{
    public const short OP = 2283;

    [ProtoMember(1)] public List<OtherData> otherData { get; } = [];
}

[ProtoContract]
public class OtherData : Record
{
    [ProtoMember(1)] public int taskType { get; set; }
    [ProtoMember(2)] public int taskTimes { get; set; }
    [ProtoMember(3)] public long lastUpdate { get; set; }
    [ProtoMember(4)] public int lastVipAddTimes { get; set; }
    [ProtoMember(5)] public int freeRefreshTimes { get; set; }
    /// <summary>
    /// The attribute and the initializer must agree. At -1 the field is left out and the reader's
    /// initializer puts -1 back; a 0 differs from the default and is written. If just one of them
    /// changed, an omitted field would be read as a value the sender didn't have.
    /// </summary>
    [ProtoMember(6), DefaultValue(-1)] public int nextFreshTime { get; set; } = -1; // -1: never
    /// <summary>
    /// Follows the same scheme, so a time of 0 stays distinct from one that was never set.
    /// </summary>
    [ProtoMember(7), DefaultValue(-1)] public int lastRecordTime { get; set; } = -1;
}

[ProtoContract, ForSend(2783), ForRecv(2783)]
public class ExtraRewardPush : Record
{
    public const short OP = 2783;

    [ProtoMember(1)] public List<ExtraRewardInfo> record { get; } = [];
}

[ProtoContract]
public class ExtraRewardInfo : Record
{
    [ProtoMember(1)] public int taskType { get; set; }
    [ProtoMember(2)] public int commitTimes { get; set; }
    [ProtoMember(3)] public List<int> gotTimesPoint { get; } = [];
}

[ProtoContract, ForSend(5731), ForRecv(5731)]
public class GetExtraRewardReq : Record
{
    public const short OP = 5731;

    [ProtoMember(1, IsRequired = true)] public int taskType { get; set; }
    [ProtoMember(2)] public int timePoint { get; set; }
    [ProtoMember(3)] public bool useDiamond { get; set; }
}

/// <summary>
/// Paired by name with request 5731, yet numbered 3720; 5732 is already ZeroCityRefreshReq. Look
/// replies up by type rather than by adding to the request's number.
/// </summary>
[ProtoContract, ForSend(3720), ForRecv(3720)]
public class GetExtraRewardRes : Record
{
    public const short OP = 3720;

    [ProtoMember(1)] public int taskType { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> item { get; } = [];
}

[ProtoContract, ForSend(3281), ForRecv(3281)]
public class GetZeroCityPrizeReq : Record
{
    public const short OP = 3281;

    [ProtoMember(1)] public int num { get; set; }
}

[ProtoContract, ForSend(3368), ForRecv(3368)]
public class GetZeroCityPrizeRes : Record
{
    public const short OP = 3368;
}

[ProtoContract, ForSend(5732), ForRecv(5732)]
public class ZeroCityRefreshReq : Record
{
    public const short OP = 5732;

    /// <summary>
    /// The default is true, so it is false that has to travel. Without DefaultValue(true) the
    /// serializer would drop false as the usual bool default, and the reader's initializer would
    /// turn it back into true.
    /// </summary>
    [ProtoMember(1), DefaultValue(true)] public bool free { get; set; } = true;
}

[ProtoContract, ForSend(5733), ForRecv(5733)]
public class ZeroCityRefreshRes : Record
{
    public const short OP = 5733;
}

[ProtoContract, ForSend(5734), ForRecv(5734)]
public class AbandonTaskReq : Record
{
    public const short OP = 5734;

    [ProtoMember(1)] public int number { get; set; }
}

/// <summary>
/// Carries no task number, so the reply alone doesn't tell which AbandonTaskReq it answers.
/// </summary>
[ProtoContract, ForSend(4147), ForRecv(4147)]
public class AbandonTaskRes : Record
{
    public const short OP = 4147;
}

[ProtoContract, ForSend(585), ForRecv(585)]
public class ResultMirrorNty : Record
{
    public const short OP = 585;

    /// <summary>
    /// Required, so a loss is sent as an explicit false and not as an empty body.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isWin { get; set; }
}

[ProtoContract, ForSend(582), ForRecv(582)]
public class ExitMirrorReq : Record
{
    public const short OP = 582;

    /// <summary>
    /// Null when not set, and then left out. That differs from the origin, because Pos requires
    /// both coordinates and writes them even at 0. Units are centimetres: through Pos.FromScenePos
    /// a scene point with x 1.5 and z -2 becomes (150, -200), and the height is dropped.
    /// </summary>
    [ProtoMember(1)] public Pos pos { get; set; }
}

[ProtoContract, ForSend(586), ForRecv(586)]
public class ExitMirrorRes : Record
{
    public const short OP = 586;
}

[ProtoContract, ForSend(18011), ForRecv(18011)]
public class PushEvaluationInfo : Record
{
    public const short OP = 18011;

    [ProtoMember(1, IsRequired = true)] public int diamondNum { get; set; }
}

[ProtoContract, ForSend(18087), ForRecv(18087)]
public class LoginPushRewardFlag : Record
{
    public const short OP = 18087;

    [ProtoMember(1, IsRequired = true)] public bool flag { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(1080), ForRecv(1080)]
public class AchievementLoginPush : Record
{
    public const short OP = 1080;

    [ProtoMember(1)] public List<AchievementItemInfo> achievementItemInfos { get; } = [];
}

/// <summary>
/// Has the same body layout as AchievementLoginPush, so the bytes would decode as either; the
/// number, 1081 against 1080, decides which handling applies.
/// </summary>
[ProtoContract, ForSend(1081), ForRecv(1081)]
public class AchievementItemChangedNty : Record
{
    public const short OP = 1081;

    [ProtoMember(1)] public List<AchievementItemInfo> achievementItemInfos { get; } = [];
}

[ProtoContract]
public class AchievementItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int achievementId { get; set; }
    /// <summary>
    /// An int despite its name, so the format doesn't confine it to 0 and 1. Being required, 0 is
    /// written too.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int isAccept { get; set; }
    [ProtoMember(3)] public List<int> completeProgress { get; } = [];
}

[ProtoContract, ForSend(1084), ForRecv(1084)]
public class acceptAchievementAwardReq : Record
{
    public const short OP = 1084;

    [ProtoMember(1, IsRequired = true)] public int achievementId { get; set; }
}

[ProtoContract, ForSend(1086), ForRecv(1086)]
public class acceptAchievementAwardRes : Record
{
    public const short OP = 1086;

    [ProtoMember(1, IsRequired = true)] public int achievementId { get; set; }
    /// <summary>
    /// Null when the sender leaves it out, so test it before use. The achievementId above sits
    /// outside it and stays readable either way.
    /// </summary>
    [ProtoMember(2)] public AchievementItemInfo achievementItemInfo { get; set; }
}

[ProtoContract, ForSend(642), ForRecv(642)]
public class DailyTaskNotice : Record
{
    public const short OP = 642;

    [ProtoMember(1)] public List<DailyTask> dailyTasks { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int totalActivity { get; set; }
    [ProtoMember(3)] public List<int> activityIds { get; } = [];
}

/// <summary>
/// Carries a single task together with the total, where DailyTaskNotice carries a list. The task is
/// a nested record and null if absent, while totalActivity is written even at 0.
/// </summary>
[ProtoContract, ForSend(4672), ForRecv(4672)]
public class DailyTaskNty : Record
{
    public const short OP = 4672;

    [ProtoMember(1)] public DailyTask dailyTask { get; set; }
    [ProtoMember(2, IsRequired = true)] public int totalActivity { get; set; }
}

/// <summary>
/// Serves both as a message numbered 381 and as an element of DailyTaskNotice, DailyTaskNty and
/// DailyTaskInfo. A change to its field numbers therefore alters the bytes of those messages as
/// well.
/// </summary>
[ProtoContract, ForSend(381), ForRecv(381)]
public class DailyTask : Record
{
    public const short OP = 381;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    [ProtoMember(3)] public bool getPrize { get; set; }
    [ProtoMember(4)] public long date { get; set; }
    [ProtoMember(5)] public bool hasPrize { get; set; }
    [ProtoMember(6)] public int canFindTimes { get; set; }
    [ProtoMember(7)] public List<long> dropList { get; } = [];
}

[ProtoContract]
public class DailyTaskInfo : Record
{
    [ProtoMember(1)] public List<DailyTask> dailyTasks { get; } = [];
    [ProtoMember(2)] public List<int> activityIds { get; } = [];
}

/// <summary>
/// totalActivity and activityIds are fields 1 and 2 here but 2 and 3 in DailyTaskNotice, so the two
/// bodies can't be decoded as each other.
/// </summary>
[ProtoContract, ForSend(4328), ForRecv(4328)]
public class DailyTaskActivityNty : Record
{
    public const short OP = 4328;

    [ProtoMember(1, IsRequired = true)] public int totalActivity { get; set; }
    [ProtoMember(2)] public List<int> activityIds { get; } = [];
}

/// <summary>
/// The arrival is the whole message: there is no body to say what was reset.
/// </summary>
[ProtoContract, ForSend(6731), ForRecv(6731)]
public class DailyTaskResetNty : Record
{
    public const short OP = 6731;
}

[ProtoContract, ForSend(930), ForRecv(930)]
public class ClaimActivityPrizeReq : Record
{
    public const short OP = 930;

    [ProtoMember(1, IsRequired = true)] public int activity { get; set; }
}

[ProtoContract, ForSend(932), ForRecv(932)]
public class ClaimActivityPrizeRes : Record
{
    public const short OP = 932;
}

[ProtoContract, ForSend(853), ForRecv(853)]
public class GetDailyTaskPrizeReq : Record
{
    public const short OP = 853;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(2)] public int opType { get; set; }
    /// <summary>
    /// Starts at 1, and 1 is what gets left out. A request built without touching it asks for 1,
    /// while an explicit 0 differs from the default and arrives as 0.
    /// </summary>
    [ProtoMember(3), DefaultValue(1)] public int findTimes { get; set; } = 1;
}

[ProtoContract, ForSend(855), ForRecv(855)]
public class GetDailyTaskPrizeRes : Record
{
    public const short OP = 855;

    [ProtoMember(1)] public List<ItemInfo1> itemList { get; } = [];
}

[ProtoContract, ForSend(6838), ForRecv(6838)]
public class ProductionInfoNty : Record
{
    public const short OP = 6838;

    [ProtoMember(1)] public List<ProductionInfo> productions { get; } = [];
}

[ProtoContract]
public class ProductionInfo : Record
{
    /// <summary>
    /// Unsigned 64-bit: a cast to int, or to long for values above long.MaxValue, would change the
    /// id.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public ulong uId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(3)] public int countDown { get; set; }
}

[ProtoContract, ForSend(18022), ForRecv(18022)]
public class AbroadKorrinTimeReq : Record
{
    public const short OP = 18022;
}

[ProtoContract, ForSend(18023), ForRecv(18023)]
public class KorrinTimeRes : Record
{
    public const short OP = 18023;

    /// <summary>
    /// Time as text, with no format fixed by the record. It has no initializer, so it is null until
    /// set; IsRequired doesn't supply a value.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public string str_time { get; set; }
}

/// <summary>
/// The quest record, sent under its own number and also nested in LoginPushTaskInfo and TaskInfo.
/// Its enums are nested too, so inside this class TaskStatus means the one below and not the one in
/// System.Threading.Tasks.
/// </summary>
[ProtoContract, ForSend(172), ForRecv(172)]
public class Task : Record
{
    public const short OP = 172;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    /// <summary>
    /// Each assignment, the deserializer's included, goes through Listed, and its result is what
    /// gets stored. The initializer writes the backing field directly and skips that call. An
    /// explicit default is needed because the enum starts at 1: a plain unset enum would be 0,
    /// which names no status.
    /// </summary>
    [ProtoMember(3), DefaultValue(TaskStatus.TaskNotOpen)] public TaskStatus status { get; set => field = Listed(value); } = TaskStatus.TaskNotOpen;
    [ProtoMember(4)] public bool playedPreviewMov { get; set; }
    [ProtoMember(5)] public bool playedReviewMov { get; set; }
    [ProtoMember(6)] public bool endDialogue { get; set; }
    /// <summary>
    /// Works like status: MainTask, 1, is left out when sent and restored by the reader's
    /// initializer.
    /// </summary>
    [ProtoMember(7), DefaultValue(TaskType.MainTask)] public TaskType taskType { get; set => field = Listed(value); } = TaskType.MainTask;
    [ProtoMember(8)] public int ratio { get; set; }
    [ProtoMember(9)] public List<DropItem> dropItem { get; } = [];
    [ProtoMember(10)] public List<int> extParams { get; } = [];
    [ProtoMember(11)] public List<DropItem> groupDropItem { get; } = [];

    /// <summary>
    /// These numbers go on the wire, so renaming a member is harmless to the format while
    /// renumbering one changes what the other side reads.
    /// </summary>
    public enum TaskStatus
    {
        TaskNotOpen = 1,
        TaskCanAccept = 2,
        TaskReceived = 3,
        WaitingToClaimPrize = 4,
        TaskFinished = 5,
    }

    public enum TaskType
    {
        MainTask = 1,
        BranchTask = 2,
        RingTask = 3,
        GuildTask = 4,
        RingTask2 = 5,
        ChangeCareer = 6,
        GodWeaponTask = 7,
        ZeroCity = 8,
        AdvancedTask = 9,
        TreasureTask = 10,
    }

    public enum TaskNumber
    {
        One = 1,
        Two = 2,
        Three = 3,
        Four = 4,
    }
}

[ProtoContract, ForSend(8212), ForRecv(8212)]
public class TaskDataNty : Record
{
    public const short OP = 8212;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(2)] public int extraData { get; set; }
}

[ProtoContract, ForSend(5711), ForRecv(5711)]
public class TaskGroupAcceptReq : Record
{
    public const short OP = 5711;

    [ProtoMember(1)] public int num { get; set; }
}

[ProtoContract, ForSend(3781), ForRecv(3781)]
public class TaskGroupAcceptRes : Record
{
    public const short OP = 3781;

    [ProtoMember(1)] public int num { get; set; }
}

/// <summary>
/// Has no message number, so it can travel as a part of another record. The list is empty when
/// unset, but dailyTaskInfo is null.
/// </summary>
[ProtoContract]
public class TaskInfo : Record
{
    [ProtoMember(1)] public List<Task> task { get; } = [];
    [ProtoMember(2)] public DailyTaskInfo dailyTaskInfo { get; set; }
}
