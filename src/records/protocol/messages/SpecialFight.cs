/*
 * Defines the protobuf-net contracts for the defend fight, experience copy, hook room and offline
 * messages, with no logic beyond property setters. A type with an OP constant is a message of its
 * own; one without is a plain payload or only holds an enum. ForSend, ForRecv and OP carry the
 * same number within a message, so the three have to change together. ProtoMember tags, not
 * property names, identify values on the wire, so renumbering a tag breaks peers that use the
 * present layout. Enum properties pass each assigned value through Listed and store what it
 * returns.
 */
namespace Package;

[ProtoContract, ForSend(757), ForRecv(757)]
public class DefendFightInitNty : Record
{
    /// <summary>
    /// A const is copied into the assemblies that use it at compile time, so they need a rebuild
    /// when the number changes.
    /// </summary>
    public const short OP = 757;

    /// <summary>
    /// protobuf-net fills a get-only list by adding to the instance made here, so the initializer
    /// is needed. An empty list writes nothing and reads back as empty, not null.
    /// </summary>
    [ProtoMember(1)] public List<DefendFightModeInfo> modeInfo { get; } = [];
    /// <summary>
    /// Not marked required, so protobuf-net leaves out a 0 and the reader's property stays at 0.
    /// Absent and zero can't be told apart.
    /// </summary>
    [ProtoMember(2)] public int bossRandomRate { get; set; }
    [ProtoMember(3)] public int usePropsTimes { get; set; }
}

[ProtoContract, ForSend(907), ForRecv(907)]
public class DefendFightModeInfoNty : Record
{
    public const short OP = 907;

    /// <summary>
    /// Carries a single mode where DefendFightInitNty carries a list. There is no initializer, so
    /// it is null until it is assigned.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DefendFightModeInfo modeInfo { get; set; }
}

[ProtoContract, ForSend(1070), ForRecv(1070)]
public class DefendFightBuyChallengeReq : Record
{
    public const short OP = 1070;

    /// <summary>
    /// IsRequired makes protobuf-net write the value even when it is the type's default. Listed
    /// runs only on assignment: before that the backing field is 0, which has no name in DFMD
    /// because that enum starts at 1.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DefendFightMode.DFMD mode { get; set => field = Listed(value); }
}

/// <summary>
/// Declares no fields, so the op number is all it adds. That number is 1072 for request 1070, which
/// shows that a reply's number can't be found by adding one to the request's.
/// </summary>
[ProtoContract, ForSend(1072), ForRecv(1072)]
public class DefendFightBuyChallengeRes : Record
{
    public const short OP = 1072;
}

[ProtoContract, ForSend(3210), ForRecv(3210)]
public class DefendFightReq : Record
{
    public const short OP = 3210;

    [ProtoMember(1, IsRequired = true)] public int dungeonId { get; set; }
}

[ProtoContract, ForSend(3211), ForRecv(3211)]
public class DefendFightRes : Record
{
    public const short OP = 3211;
}

[ProtoContract, ForSend(3829), ForRecv(3829)]
public class DefendFightMatchStatusNty : Record
{
    public const short OP = 3829;
}

[ProtoContract, ForSend(765), ForRecv(765)]
public class DefendFightStepNty : Record
{
    public const short OP = 765;

    [ProtoMember(1, IsRequired = true)] public DefendFightStep.DFS step { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(1105), ForRecv(1105)]
public class DefendFightMonsterTipsNty : Record
{
    public const short OP = 1105;

    [ProtoMember(1, IsRequired = true)] public int wave { get; set; }
}

/// <summary>
/// Has the same single field as DefendFightMonsterTipsNty, so the body can't identify the message;
/// only the numbers 1068 and 1105 tell them apart.
/// </summary>
[ProtoContract, ForSend(1068), ForRecv(1068)]
public class DefendFightCarReachTipsNty : Record
{
    public const short OP = 1068;

    [ProtoMember(1, IsRequired = true)] public int wave { get; set; }
}

[ProtoContract, ForSend(992), ForRecv(992)]
public class DefendFightBtlResultNty : Record
{
    public const short OP = 992;

    [ProtoMember(1)] public ChallengeResult result { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> normalDropItems { get; } = [];
    [ProtoMember(3)] public List<ItemBriefInfo> extendDropItems { get; } = [];
    /// <summary>
    /// Covers wins as well as losses. Win is 0, so a result whose reason was never set reads as
    /// Win, and IsRequired sends that 0 instead of dropping it.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public Reason.RS loseReason { get; set => field = Listed(value); }
    [ProtoMember(5)] public int bossRandomRate { get; set; }
    [ProtoMember(6)] public int maxWave { get; set; }

    [ProtoContract]
    public class Reason : Record
    {
        /// <summary>
        /// The numbers are what travels, so a name may change but a value may not. They run from 0
        /// to 5 and then jump to 100, and they are separate from SettleHookNty.Reason.RS, where
        /// Logout is 6 and not 5.
        /// </summary>
        public enum RS
        {
            Win = 0,
            AllRoleDead = 1,
            ProtectedNpcDead = 2,
            BattleTimeout = 3,
            NotReachArea = 4,
            Logout = 5,
            UnKnown = 100,
        }
    }
}

[ProtoContract, ForSend(862), ForRecv(862)]
public class DefendFightExitBtlReq : Record
{
    public const short OP = 862;

    /// <summary>
    /// Required, so false is sent as an explicit value, unlike an optional bool, whose false is
    /// left out.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool again { get; set; }
}

[ProtoContract, ForSend(864), ForRecv(864)]
public class DefendFightExitBtlRes : Record
{
    public const short OP = 864;
}

[ProtoContract, ForSend(846), ForRecv(846)]
public class DefendFightUpdateNty : Record
{
    public const short OP = 846;

    [ProtoMember(1, IsRequired = true)] public bool open { get; set; }
    /// <summary>
    /// Required whatever open holds, so a notice with open set to false must still name the mode it
    /// is about.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public DefendFightMode.DFMD mode { get; set => field = Listed(value); }
    [ProtoMember(3)] public List<int> dungeonIds { get; } = [];
    [ProtoMember(4)] public int countDown { get; set; }
}

/// <summary>
/// Tags 3 and 4 are required, so counts of 0 are sent for a day without challenges or purchases.
/// Tags 5 and 6 are optional, so a 0 there is left out and still reads as 0.
/// </summary>
[ProtoContract]
public class DefendFightModeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public DefendFightMode.DFMD mode { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<int> dungeonIds { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int todayChallengeTimes { get; set; }
    [ProtoMember(4, IsRequired = true)] public int todayBuyTimes { get; set; }
    [ProtoMember(5)] public int todayCanChallengeTimes { get; set; }
    [ProtoMember(6)] public int todayCanBuyTimes { get; set; }
}

[ProtoContract]
public class DefendFightDropItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long count { get; set; }
}

/// <summary>
/// A shell with no serialized members; it gives DFMD a scope, and the messages refer to the enum
/// rather than to this class.
/// </summary>
[ProtoContract]
public class DefendFightMode : Record
{
    public enum DFMD
    {
        Hold = 1,
        Protect = 2,
        Save = 3,
    }
}

[ProtoContract]
public class DefendFightStep : Record
{
    /// <summary>
    /// Starts at 1, so a new DefendFightStepNty holds 0, which is no named step, until step is
    /// assigned.
    /// </summary>
    public enum DFS
    {
        AllRoleLoaded = 1,
        BossRandomEnter = 2,
    }
}

[ProtoContract, ForSend(45), ForRecv(45)]
public class ExperienceCopyInfoNty : Record
{
    public const short OP = 45;

    /// <summary>
    /// Tags start at 2 here. Protobuf allows such gaps, and moving this field to tag 1 would make a
    /// peer on the present layout miss it.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int restChallengeTimes { get; set; }
    [ProtoMember(3, IsRequired = true)] public int extendTimes { get; set; }
}

[ProtoContract, ForSend(43), ForRecv(43)]
public class ExtendExperienceCopyTimeReq : Record
{
    public const short OP = 43;
}

[ProtoContract, ForSend(44), ForRecv(44)]
public class ExtendExperienceCopyTimeRes : Record
{
    public const short OP = 44;
}

[ProtoContract, ForSend(40), ForRecv(40)]
public class ResultExperienceCopyNty : Record
{
    public const short OP = 40;

    [ProtoMember(1, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
    [ProtoMember(3)] public int rewardBatch { get; set; }
}

/// <summary>
/// The request number 149 is one above its reply's 148, the reverse of ExitExperienceCopyReq and
/// ExitExperienceCopyRes at 38 and 39. Pair them by type, not by arithmetic.
/// </summary>
[ProtoContract, ForSend(149), ForRecv(149)]
public class GetExperienceCopyRewardReq : Record
{
    public const short OP = 149;

    [ProtoMember(1)] public bool doubleReward { get; set; }
}

[ProtoContract, ForSend(148), ForRecv(148)]
public class GetExperienceCopyRewardRes : Record
{
    public const short OP = 148;
}

[ProtoContract, ForSend(38), ForRecv(38)]
public class ExitExperienceCopyReq : Record
{
    public const short OP = 38;

    /// <summary>
    /// The same flag and tag as in GetExperienceCopyRewardReq, so an exit can ask for the double
    /// reward too. An absent flag reads as false.
    /// </summary>
    [ProtoMember(1)] public bool doubleReward { get; set; }
}

[ProtoContract, ForSend(39), ForRecv(39)]
public class ExitExperienceCopyRes : Record
{
    public const short OP = 39;
}

[ProtoContract, ForSend(1857), ForRecv(1857)]
public class HookMiscPush : Record
{
    public const short OP = 1857;

    [ProtoMember(1)] public int remainTimeSec { get; set; }
    [ProtoMember(2)] public int dayBuyTimes { get; set; }
}

[ProtoContract, ForSend(1928), ForRecv(1928)]
public class GetMapUiInfoReq : Record
{
    public const short OP = 1928;
}

[ProtoContract, ForSend(1927), ForRecv(1927)]
public class GetMapUiInfoRes : Record
{
    public const short OP = 1927;
}

[ProtoContract, ForSend(2882), ForRecv(2882)]
public class EnterMapUiReq : Record
{
    public const short OP = 2882;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int areaId { get; set; }
}

[ProtoContract, ForSend(2884), ForRecv(2884)]
public class EnterMapUiRes : Record
{
    public const short OP = 2884;

    [ProtoMember(1)] public List<RoomUiInfo> roomUiInfo { get; } = [];
}

/// <summary>
/// Names a room by map, area and room id, each required, so an id of 0 is sent as 0. EnterRoomReq
/// sends no map id and makes its room id optional.
/// </summary>
[ProtoContract, ForSend(2771), ForRecv(2771)]
public class OpenRoomReq : Record
{
    public const short OP = 2771;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int areaId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int roomId { get; set; }
}

[ProtoContract, ForSend(2772), ForRecv(2772)]
public class OpenRoomRes : Record
{
    public const short OP = 2772;

    /// <summary>
    /// Left out when null and then null again for the reader, who has to test it before using the
    /// room.
    /// </summary>
    [ProtoMember(1)] public RoomInfo roomInfo { get; set; }
}

[ProtoContract, ForSend(526), ForRecv(526)]
public class EnterRoomReq : Record
{
    public const short OP = 526;

    [ProtoMember(1, IsRequired = true)] public int area { get; set; }
    /// <summary>
    /// Optional, so the receiver can't tell a request without a room from one for room 0.
    /// </summary>
    [ProtoMember(2)] public int roomId { get; set; }
}

[ProtoContract, ForSend(2764), ForRecv(2764)]
public class EnterRoomRes : Record
{
    public const short OP = 2764;

    /// <summary>
    /// DefaultValue only tells protobuf-net which value to leave out; the initializer is what sets
    /// the property. Both must stay -1: an unset deadline is not sent and reads back as -1, while a
    /// 0 differs from -1 and is written.
    /// </summary>
    [ProtoMember(1), DefaultValue(-1)] public int deadlineTime { get; set; } = -1;
}

[ProtoContract, ForSend(3409), ForRecv(3409)]
public class ExitRoomReq : Record
{
    public const short OP = 3409;
}

[ProtoContract, ForSend(3410), ForRecv(3410)]
public class ExitRoomRes : Record
{
    public const short OP = 3410;
}

[ProtoContract, ForSend(137), ForRecv(137)]
public class HookRoleBatchInfoNty : Record
{
    public const short OP = 137;

    /// <summary>
    /// With batch 1 and bossRefreshRate 2 neither field is written, and the reader's initializers
    /// restore both. If the initializer of batch alone became 3, a sent 1 would be dropped and read
    /// back as 3.
    /// </summary>
    [ProtoMember(1), DefaultValue(1)] public int batch { get; set; } = 1;
    [ProtoMember(2), DefaultValue(2)] public int bossRefreshRate { get; set; } = 2;
}

[ProtoContract]
public class RoomUiInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int roomId { get; set; }
    [ProtoMember(2)] public int playerNums { get; set; }
    [ProtoMember(3)] public int teamFlag { get; set; }
    [ProtoMember(4)] public bool revenge { get; set; }
    [ProtoMember(5)] public int revengeTimeSec { get; set; }
}

[ProtoContract]
public class RoomInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int roomId { get; set; }
    [ProtoMember(2)] public List<PlayerInfo> playerInfo { get; } = [];
    [ProtoMember(3)] public int areaId { get; set; }
}

[ProtoContract]
public class PlayerInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int career { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3, IsRequired = true)] public string name { get; set; }
}

[ProtoContract]
public class HookDropItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long count { get; set; }
}

[ProtoContract, ForSend(681), ForRecv(681)]
public class OffLineLoginPush : Record
{
    public const short OP = 681;

    [ProtoMember(1)] public int offTime { get; set; }
    [ProtoMember(2)] public int hasTime { get; set; }
    [ProtoMember(3)] public long addExp { get; set; }
    [ProtoMember(4)] public int roleLv { get; set; }
    [ProtoMember(5)] public bool daily { get; set; }
}

[ProtoContract, ForSend(519), ForRecv(519)]
public class OffLineMsgReq : Record
{
    public const short OP = 519;
}

/// <summary>
/// Has hasTime at tag 1, as OffLineRes does, but OffLineLoginPush has it at tag 2 and offTime at
/// tag 1, so their bodies must not be read as one another.
/// </summary>
[ProtoContract, ForSend(521), ForRecv(521)]
public class OffLineMsgRes : Record
{
    public const short OP = 521;

    [ProtoMember(1)] public int hasTime { get; set; }
    [ProtoMember(2)] public long needExp { get; set; }
    [ProtoMember(3)] public long hourExp { get; set; }
}

[ProtoContract, ForSend(396), ForRecv(396)]
public class OffLineReq : Record
{
    public const short OP = 396;

    [ProtoMember(1)] public int itemId { get; set; }
}

[ProtoContract, ForSend(682), ForRecv(682)]
public class OffLineRes : Record
{
    public const short OP = 682;

    [ProtoMember(1)] public int hasTime { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public int GetTime { get; set; }
}

/// <summary>
/// Matches DefendFightModeInfo in tags 1 to 4 but not in tag 5, which is lastResetTime here and
/// todayCanChallengeTimes there. Both are ints, so bytes read as the wrong type would load without
/// an error and turn a reset time into a challenge count. Copy field by field between the two.
/// </summary>
[ProtoContract]
public class DBDefendFightModeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public DefendFightMode.DFMD mode { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<int> dungeonIds { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int todayChallengeTimes { get; set; }
    [ProtoMember(4, IsRequired = true)] public int todayBuyTimes { get; set; }
    [ProtoMember(5)] public int lastResetTime { get; set; }
}

[ProtoContract, ForSend(3411), ForRecv(3411)]
public class SettleHookNty : Record
{
    public const short OP = 3411;

    [ProtoMember(1, IsRequired = true)] public Reason.RS settleReason { get; set => field = Listed(value); }
    [ProtoMember(2)] public bool revengeFlag { get; set; }

    [ProtoContract]
    public class Reason : Record
    {
        /// <summary>
        /// Has no name for 0, so an unassigned settleReason stays distinct from the listed reasons,
        /// unlike the fight result, where 0 means Win.
        /// </summary>
        public enum RS
        {
            ActiveExit = 1,
            SelfDead = 2,
            TimeOut = 3,
            Close = 4,
            Revenge = 5,
            Logout = 6,
            UnKnow = 100,
        }
    }
}

[ProtoContract, ForSend(36), ForRecv(36)]
public class ChallengeExperienceCopyReq : Record
{
    public const short OP = 36;
}

[ProtoContract, ForSend(37), ForRecv(37)]
public class ChallengeExperienceCopyRes : Record
{
    public const short OP = 37;
}

[ProtoContract, ForSend(41), ForRecv(41)]
public class BuyExperienceCopyBuffReq : Record
{
    public const short OP = 41;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(42), ForRecv(42)]
public class BuyExperienceCopyBuffRes : Record
{
    public const short OP = 42;
}

[ProtoContract, ForSend(3418), ForRecv(3418)]
public class BuyHookTimeReq : Record
{
    public const short OP = 3418;
}

[ProtoContract, ForSend(3412), ForRecv(3412)]
public class BuyHookTimeRes : Record
{
    public const short OP = 3412;
}

[ProtoContract, ForSend(3455), ForRecv(3455)]
public class ChangeModeReq : Record
{
    public const short OP = 3455;

    /// <summary>
    /// An absent value reads as false, so a request without this field asks for isPk to be off.
    /// </summary>
    [ProtoMember(1)] public bool isPk { get; set; }
}

/// <summary>
/// Doesn't echo the mode, so a caller that needs it has to keep the isPk value it sent.
/// </summary>
[ProtoContract, ForSend(3456), ForRecv(3456)]
public class ChangeModeRes : Record
{
    public const short OP = 3456;
}
