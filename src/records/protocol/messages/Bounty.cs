/*
 * Carries bounty task traffic: the state pushed at login, refreshing and accepting a task, its
 * result, opening boxes, star boxes and the rank list. Normal and urgent tasks share these
 * contracts and are told apart by BountyTaskType.ENUM or by paired members such as taskId and
 * urgentTaskId. Tasks are addressed by an int taskId and boxes by a ulong uId, and opened boxes
 * answer with lists of DropItemInfo. These types fix the layout and not the order of messages, so
 * any sequence has to be kept by the code that sends and handles them.
 */
namespace Package;

/// <summary>
/// Scopes the enum that BountyTaskNty and the star box pair use. It starts at 1, so a taskType left
/// unset holds 0, which is neither Normal nor Urgent.
/// </summary>
[ProtoContract]
public class BountyTaskType : Record
{
    public enum ENUM
    {
        Normal = 1,
        Urgent = 2,
    }
}

[ProtoContract, ForSend(780), ForRecv(780)]
public class BountyLoginPush : Record
{
    public const short OP = 780;

    [ProtoMember(1)] public List<ProductionInfo> productions { get; } = [];
    [ProtoMember(2)] public int taskId { get; set; }
    /// <summary>
    /// A span, whereas value in BountyTaskNty is a moment. With 300 here the free refresh comes 300
    /// seconds after the message was made; there, the current time must be subtracted first.
    /// </summary>
    [ProtoMember(3)] public int freeCountDown { get; set; } // seconds
    [ProtoMember(4)] public int score { get; set; }
    [ProtoMember(5)] public int hasStar { get; set; }
    [ProtoMember(6)] public int urgentTaskId { get; set; }
    [ProtoMember(7)] public int hasStarUrgent { get; set; }
    [ProtoMember(8)] public int urgentTaskOpenTime { get; set; }
}

[ProtoContract, ForSend(782), ForRecv(782)]
public class BountyTaskNty : Record
{
    public const short OP = 782;

    [ProtoMember(1, IsRequired = true)] public BountyTaskType.ENUM taskType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(3)] public bool bOpen { get; set; }
    [ProtoMember(4)] public int value { get; set; } // next free refresh, seconds since 1970
}

[ProtoContract, ForSend(899), ForRecv(899)]
public class BountyTaskRefreshReq : Record
{
    public const short OP = 899;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
}

[ProtoContract, ForSend(901), ForRecv(901)]
public class BountyTaskRefreshRes : Record
{
    public const short OP = 901;

    [ProtoMember(1)] public int taskId { get; set; }
    [ProtoMember(2)] public int freeCountDown { get; set; } // seconds
}

[ProtoContract, ForSend(6841), ForRecv(6841)]
public class BountyAcceptTaskReq : Record
{
    public const short OP = 6841;

    [ProtoMember(1, IsRequired = true)] public int taskId { get; set; }
}

/// <summary>
/// Does not repeat the taskId, so the caller has to remember which task it asked for.
/// </summary>
[ProtoContract, ForSend(833), ForRecv(833)]
public class BountyAcceptTaskRes : Record
{
    public const short OP = 833;
}

[ProtoContract, ForSend(6829), ForRecv(6829)]
public class BountyMatchStatusNty : Record
{
    public const short OP = 6829;

    [ProtoMember(1)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(741), ForRecv(741)]
public class BountyRoleDeadNty : Record
{
    public const short OP = 741;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
}

[ProtoContract, ForSend(6831), ForRecv(6831)]
public class BountyTaskResultNty : Record
{
    public const short OP = 6831;

    /// <summary>
    /// Required because a draw is 0, which would otherwise be left off the wire. Test the sign or
    /// the exact value; treating nonzero as a win would count -1 as one.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int win { get; set; } // 1 won, 0 drawn, -1 lost
    [ProtoMember(2)] public List<ProductionInfo> productions { get; } = [];
    /// <summary>
    /// Zero is not written, so 0 cannot be told from no new production.
    /// </summary>
    [ProtoMember(3)] public ulong newProductionUId { get; set; }
    [ProtoMember(4)] public int gotStar { get; set; }
    [ProtoMember(5)] public int totalStar { get; set; }
    [ProtoMember(6)] public int gotScore { get; set; }
    [ProtoMember(7)] public int totalScore { get; set; }
    /// <summary>
    /// Both boss hurt totals are ints, while hurt in the world boss messages is a long. Larger
    /// totals must be limited before they are stored here.
    /// </summary>
    [ProtoMember(8)] public int ownerToBossHurt { get; set; }
    [ProtoMember(9)] public int oppositeToBossHurt { get; set; }
    /// <summary>
    /// One flag per condition, identified by position. False entries are written too, so true,
    /// false, true arrives with three elements and the indexes still line up.
    /// </summary>
    [ProtoMember(10)] public List<bool> gotStarCondition { get; } = [];
    [ProtoMember(11)] public int btlCostSec { get; set; }
    [ProtoMember(12)] public List<DropItemInfo> items { get; } = [];

    /// <summary>
    /// BountyTaskOpenBoxRes, BountyAccelerateBoxOpenRes and BountyGetStarBoxRes each nest a type
    /// with this name and these members. They are four unrelated types to the compiler, so code for
    /// one does not accept another, and a new member has to be added in four places.
    /// </summary>
    [ProtoContract]
    public class DropItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    }
}

[ProtoContract, ForSend(6832), ForRecv(6832)]
public class BountyTaskExitBtlReq : Record
{
    public const short OP = 6832;
}

[ProtoContract, ForSend(6833), ForRecv(6833)]
public class BountyTaskExitBtlRes : Record
{
    public const short OP = 6833;

    [ProtoMember(1)] public int totalScore { get; set; }
}

[ProtoContract, ForSend(884), ForRecv(884)]
public class BountyTaskOpenBoxReq : Record
{
    public const short OP = 884;

    [ProtoMember(1, IsRequired = true)] public ulong uId { get; set; }
}

[ProtoContract, ForSend(719), ForRecv(719)]
public class BountyTaskOpenBoxRes : Record
{
    public const short OP = 719;

    /// <summary>
    /// The answer does not name the box, unlike BountyAccelerateBoxOpenRes, which returns the uId.
    /// The caller must keep the uId it sent.
    /// </summary>
    [ProtoMember(1)] public List<DropItemInfo> items { get; } = [];

    [ProtoContract]
    public class DropItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    }
}

[ProtoContract, ForSend(1128), ForRecv(1128)]
public class BountyAccelerateBoxOpenReq : Record
{
    public const short OP = 1128;

    [ProtoMember(1, IsRequired = true)] public ulong uId { get; set; }
}

[ProtoContract, ForSend(1130), ForRecv(1130)]
public class BountyAccelerateBoxOpenRes : Record
{
    public const short OP = 1130;

    [ProtoMember(1)] public ulong uId { get; set; }
    [ProtoMember(2)] public List<DropItemInfo> items { get; } = [];

    [ProtoContract]
    public class DropItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    }
}

[ProtoContract, ForSend(739), ForRecv(739)]
public class BountyStarBoxNty : Record
{
    public const short OP = 739;

    [ProtoMember(1, IsRequired = true)] public int typeIdDaily { get; set; }
    [ProtoMember(2, IsRequired = true)] public int hasStarDaily { get; set; }
    [ProtoMember(3)] public bool hasGotDaily { get; set; }
    /// <summary>
    /// Holds ids already claimed, so an empty list means none, and a box is open to claim only if
    /// its id is absent here.
    /// </summary>
    [ProtoMember(4)] public List<int> hasGotBoxCfgIds { get; } = [];
    [ProtoMember(5, IsRequired = true)] public int hasStar { get; set; }
    /// <summary>
    /// Unsigned, while other times such as value in BountyTaskNty are ints. Widen both to long
    /// before subtracting, since a uint difference below zero can wrap to a huge number.
    /// </summary>
    [ProtoMember(6)] public uint nextOpenUtc { get; set; } // seconds since 1970
}

[ProtoContract, ForSend(836), ForRecv(836)]
public class BountyGetStarBoxReq : Record
{
    public const short OP = 836;

    [ProtoMember(1, IsRequired = true)] public BountyTaskType.ENUM taskType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int boxTypeId { get; set; }
}

[ProtoContract, ForSend(838), ForRecv(838)]
public class BountyGetStarBoxRes : Record
{
    public const short OP = 838;

    [ProtoMember(1)] public List<DropItemInfo> items { get; } = [];
    /// <summary>
    /// Returns the kind from the request, so the reader knows whether normal or urgent stars were
    /// spent on the items.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public BountyTaskType.ENUM taskType { get; set => field = Listed(value); }

    [ProtoContract]
    public class DropItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int count { get; set; }
    }
}

[ProtoContract, ForSend(1311), ForRecv(1311)]
public class BountyRankListReq : Record
{
    public const short OP = 1311;

    [ProtoMember(1)] public int nPage { get; set; }
}

[ProtoContract, ForSend(1312), ForRecv(1312)]
public class BountyRankListRes : Record
{
    public const short OP = 1312;

    /// <summary>
    /// Null when the sender leaves it out. A caller who is unranked can also be sent as an entry
    /// with rank 0, so handle both.
    /// </summary>
    [ProtoMember(1)] public BountyRankListInfo myRankListInfo { get; set; }
    [ProtoMember(2)] public List<BountyRankListInfo> rankListInfo { get; } = [];
    /// <summary>
    /// Page 0 is not written and reads back as 0, in the request as well, so an unset page and page
    /// 0 are the same.
    /// </summary>
    [ProtoMember(3)] public int nPage { get; set; }
}

[ProtoContract]
public class BountyRankListInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// Starts as null because there is no initializer; set it before sending.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(3, IsRequired = true)] public int career { get; set; }
    [ProtoMember(4, IsRequired = true)] public int rank { get; set; } // 0: none
    [ProtoMember(5, IsRequired = true)] public int score { get; set; }
    [ProtoMember(6)] public int roleLv { get; set; }
    [ProtoMember(7)] public int vipLv { get; set; }
    [ProtoMember(8)] public long fighting { get; set; }
}
