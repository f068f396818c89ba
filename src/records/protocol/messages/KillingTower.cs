/*
 * Defines the protobuf packets for a tower game mode, covering floor state, doors, buffs, boss
 * fights, resource capture, ranking and sweeping. Packets give their number to ForSend and ForRecv
 * and repeat it in OP, so the three have to change together. Where a Req has a matching Res, the
 * reply number is the request number plus one, as with 18120 and 18121. Types without those
 * attributes travel nested inside the packets. The classes hold data and no logic. On the wire a
 * value is known by its ProtoMember tag, not its C# name, so a tag must keep its meaning on both
 * ends.
 */
namespace Package;

/// <summary>
/// Tags 1 to 3 match KillingTowerFloorInfoRes, but tag 4 is a number here and a nested message
/// there. The packet number therefore has to select the type before the body is parsed.
/// </summary>
[ProtoContract, ForSend(18134), ForRecv(18134)]
public class KillingTowerInfoPush : Record
{
    public const short OP = 18134;

    [ProtoMember(1)] public int totalfloor { get; set; }
    [ProtoMember(2)] public int curFloor { get; set; }
    [ProtoMember(3)] public int leavTimes { get; set; }
    /// <summary>
    /// Held as long because an int stops at 2,147,483,647. A value of 0 is left off the wire and
    /// the reader sees 0 for the missing field, so a real zero and an unset member look the same.
    /// </summary>
    [ProtoMember(4)] public long curHp { get; set; }
    [ProtoMember(5)] public long maxHp { get; set; }
    [ProtoMember(6)] public int sweepNum { get; set; }
}

[ProtoContract, ForSend(18120), ForRecv(18120)]
public class KillingTowerFloorInfoReq : Record
{
    public const short OP = 18120;

    [ProtoMember(1)] public int floor { get; set; }
}

[ProtoContract, ForSend(18121), ForRecv(18121)]
public class KillingTowerFloorInfoRes : Record
{
    public const short OP = 18121;

    [ProtoMember(1)] public int totalfloor { get; set; }
    [ProtoMember(2)] public int curFloor { get; set; }
    [ProtoMember(3)] public int leavTimes { get; set; }
    /// <summary>
    /// Stays null when the sender leaves it out, so test it before reaching for the door and buff
    /// lists inside.
    /// </summary>
    [ProtoMember(4)] public KillingTowerFloorInfo floorInfo { get; set; }
    [ProtoMember(5)] public int resourceFloor { get; set; }
    [ProtoMember(6)] public bool curFloorIsPass { get; set; }
}

[ProtoContract, ForSend(18122), ForRecv(18122)]
public class KillingTowerOpenDoorReq : Record
{
    public const short OP = 18122;

    [ProtoMember(1)] public int index { get; set; }
}

[ProtoContract, ForSend(18123), ForRecv(18123)]
public class KillingTowerOpenDoorRes : Record
{
    public const short OP = 18123;

    [ProtoMember(1)] public int leaveOpenTimes { get; set; }
    /// <summary>
    /// A single door in the same type as the entries of KillingTowerFloorInfo.doorInfo. It carries
    /// its own index, so a receiver can match it to one list entry instead of requesting the floor
    /// again. Null if the field is absent.
    /// </summary>
    [ProtoMember(2)] public PredictDoorInfo doorInfo { get; set; }
}

[ProtoContract, ForSend(18132), ForRecv(18132)]
public class KillingTowerBuyOpenDoorNumReq : Record
{
    public const short OP = 18132;

    /// <summary>
    /// IsRequired writes the field even at 0. Without it protobuf-net drops a zero, and the
    /// receiver could not tell a sent 0 from a missing number.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int num { get; set; }
}

[ProtoContract, ForSend(18133), ForRecv(18133)]
public class KillingTowerBuyOpenDoorNumRes : Record
{
    public const short OP = 18133;

    [ProtoMember(1)] public int totalNum { get; set; }
}

[ProtoContract, ForSend(18124), ForRecv(18124)]
public class KillingTowerOperateBuffReq : Record
{
    public const short OP = 18124;

    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public int operateType { get; set; }
}

[ProtoContract, ForSend(18125), ForRecv(18125)]
public class KillingTowerOperateBuffRes : Record
{
    public const short OP = 18125;

    /// <summary>
    /// Returns a whole buff record rather than a status code. KillingTowerFloorInfo uses the same
    /// type in its two buff lists, so a member added to that type shows up in both packets.
    /// </summary>
    [ProtoMember(1)] public KillingTowerBuffInfo buffInfo { get; set; }
}

[ProtoContract, ForSend(18126), ForRecv(18126)]
public class KillingTowerChallengeDoorReq : Record
{
    public const short OP = 18126;

    [ProtoMember(1)] public int index { get; set; }
}

/// <summary>
/// Carries an index but no outcome, so a handler cannot read a win, a loss or rewards from this
/// reply.
/// </summary>
[ProtoContract, ForSend(18127), ForRecv(18127)]
public class KillingTowerChallengeDoorRes : Record
{
    public const short OP = 18127;

    [ProtoMember(1)] public int index { get; set; }
}

/// <summary>
/// Has no members, so its body serializes to zero bytes. The packet number is all that separates it
/// from the other empty packets here, such as 18138 and 18141.
/// </summary>
[ProtoContract, ForSend(18135), ForRecv(18135)]
public class KillingTowerKillBossLeaveReq : Record
{
    public const short OP = 18135;
}

[ProtoContract, ForSend(18136), ForRecv(18136)]
public class KillingTowerKillBossLeaveRes : Record
{
    public const short OP = 18136;
}

[ProtoContract, ForSend(18137), ForRecv(18137)]
public class KillingTowerKillBossOverPush : Record
{
    public const short OP = 18137;

    /// <summary>
    /// The list has no setter, so a sender fills it with Add or AddRange, and the deserializer
    /// appends to this same instance. An empty list writes nothing and reads back as an empty list,
    /// not null.
    /// </summary>
    [ProtoMember(1)] public List<ItemBriefInfo> copyRewards { get; } = [];
}

[ProtoContract, ForSend(18138), ForRecv(18138)]
public class KillingTowerDefendLeaveReq : Record
{
    public const short OP = 18138;
}

[ProtoContract, ForSend(18139), ForRecv(18139)]
public class KillingTowerDefendLeaveRes : Record
{
    public const short OP = 18139;
}

/// <summary>
/// Has the same layout as KillingTowerKillBossOverPush, one reward list on tag 1, so the bytes of
/// either would parse as the other. Neither has a win flag, unlike KillingTowerPushCarOverPush.
/// </summary>
[ProtoContract, ForSend(18140), ForRecv(18140)]
public class KillingTowerDefendOverPush : Record
{
    public const short OP = 18140;

    [ProtoMember(1)] public List<ItemBriefInfo> copyRewards { get; } = [];
}

[ProtoContract, ForSend(18141), ForRecv(18141)]
public class KillingTowerPushCarLeaveReq : Record
{
    public const short OP = 18141;
}

[ProtoContract, ForSend(18142), ForRecv(18142)]
public class KillingTowerPushCarLeaveRes : Record
{
    public const short OP = 18142;
}

[ProtoContract, ForSend(18143), ForRecv(18143)]
public class KillingTowerPushCarOverPush : Record
{
    public const short OP = 18143;

    /// <summary>
    /// A loss is false, which is the bool default that protobuf-net would normally omit. IsRequired
    /// puts it on the wire, so a loss arrives as an explicit value.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isWin { get; set; }
    /// <summary>
    /// Entries are DropItem, not the ItemBriefInfo used by the KillBoss and Defend results, so code
    /// that takes those reward lists cannot take this one directly.
    /// </summary>
    [ProtoMember(2)] public List<DropItem> item { get; } = [];
}

[ProtoContract, ForSend(18147), ForRecv(18147)]
public class KillTowerOrganizeTeamReq : Record
{
    public const short OP = 18147;

    [ProtoMember(1)] public int systemId { get; set; }
    /// <summary>
    /// Null unless assigned, and a null message is not written. With systemId also at 0 the whole
    /// body is empty.
    /// </summary>
    [ProtoMember(2)] public TeamDungeonInfo dungeonInfo { get; set; }
}

[ProtoContract, ForSend(18149), ForRecv(18149)]
public class KillBigBossDissolveTeam : Record
{
    public const short OP = 18149;
}

[ProtoContract, ForSend(18144), ForRecv(18144)]
public class KillBigBossLeaveReq : Record
{
    public const short OP = 18144;
}

[ProtoContract, ForSend(18145), ForRecv(18145)]
public class KillBigBossLeaveRes : Record
{
    public const short OP = 18145;
}

[ProtoContract, ForSend(18146), ForRecv(18146)]
public class KillBigBossOverPush : Record
{
    public const short OP = 18146;

    /// <summary>
    /// A 0 is not written, and a packet without the field also reads as 0, so 0 does not prove that
    /// the sender set a winner.
    /// </summary>
    [ProtoMember(1)] public long winnerId { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> normalPrize { get; } = [];
}

[ProtoContract, ForSend(18150), ForRecv(18150)]
public class KillingTowerStoneReq : Record
{
    public const short OP = 18150;

    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public int info { get; set; }
}

/// <summary>
/// The request holds one info value, while the reply holds info1, info2 and a separate result. Tag
/// 1 is index in both, which lets a caller pair a reply with its request.
/// </summary>
[ProtoContract, ForSend(18151), ForRecv(18151)]
public class KillingTowerStoneRes : Record
{
    public const short OP = 18151;

    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public int info1 { get; set; }
    [ProtoMember(3)] public int info2 { get; set; }
    [ProtoMember(4)] public int result { get; set; }
    [ProtoMember(5)] public List<ItemBriefInfo> prize { get; } = [];
}

[ProtoContract, ForSend(18152), ForRecv(18152)]
public class KillingTowerPickBoxReq : Record
{
    public const short OP = 18152;

    [ProtoMember(1)] public int index { get; set; }
}

[ProtoContract, ForSend(18153), ForRecv(18153)]
public class KillingTowerPickBoxRes : Record
{
    public const short OP = 18153;

    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> prize { get; } = [];
}

[ProtoContract, ForSend(18154), ForRecv(18154)]
public class KillingTowerPassRewardEx : Record
{
    public const short OP = 18154;

    /// <summary>
    /// These ids are long, whereas itemId in KillTowerItemInfo is int. Compare them by widening the
    /// int, since casting the long down can lose its high bits.
    /// </summary>
    [ProtoMember(1)] public List<long> resetResourceitemId { get; } = [];
    [ProtoMember(2)] public long addHp { get; set; }
}

[ProtoContract, ForSend(18128), ForRecv(18128)]
public class KillingTowerRankInfoReq : Record
{
    public const short OP = 18128;
}

[ProtoContract, ForSend(18129), ForRecv(18129)]
public class KillingTowerRankInfoRes : Record
{
    public const short OP = 18129;

    [ProtoMember(1)] public List<KillingTowerRankInfo> rankInfo { get; } = [];
}

[ProtoContract, ForSend(18130), ForRecv(18130)]
public class KillingTowerResetReq : Record
{
    public const short OP = 18130;
}

/// <summary>
/// An empty acknowledgement. It brings no new floor or count, so state held by the receiver has to
/// be refreshed from another packet, such as KillingTowerFloorInfoRes.
/// </summary>
[ProtoContract, ForSend(18131), ForRecv(18131)]
public class KillingTowerResetRes : Record
{
    public const short OP = 18131;
}

[ProtoContract, ForSend(18160), ForRecv(18160)]
public class KillingTowerSeeResourceInfoReq : Record
{
    public const short OP = 18160;
}

/// <summary>
/// Tags 1 to 5 have the same names and types as those of KillTowerResourceInfo, which adds petList
/// on tag 6. A change to one layout usually needs the same change in the other.
/// </summary>
[ProtoContract, ForSend(18161), ForRecv(18161)]
public class KillingTowerSeeResourceInfoRes : Record
{
    public const short OP = 18161;

    [ProtoMember(1)] public int quality { get; set; }
    /// <summary>
    /// The attribute only tells protobuf-net which value to omit, and the initializer supplies that
    /// value when the field is missing. The two must stay equal, or an omitted string would read
    /// back as something else.
    /// </summary>
    [ProtoMember(2), DefaultValue("")] public string captureName { get; set; } = "";
    [ProtoMember(3)] public int captureTime { get; set; }
    [ProtoMember(4)] public List<KillTowerItemInfo> unitItemInfo { get; } = [];
    [ProtoMember(5)] public List<KillTowerItemInfo> curItemInfo { get; } = [];
}

/// <summary>
/// Floor and index together name the target, as in the Peep, ClickCaptureButton and CaptureResource
/// requests. None of the four replies repeats them, so the caller must remember which floor and
/// index it asked about.
/// </summary>
[ProtoContract, ForSend(18162), ForRecv(18162)]
public class KillingTowerSeeResourceDoorInfoReq : Record
{
    public const short OP = 18162;

    [ProtoMember(1)] public int floor { get; set; }
    [ProtoMember(2)] public int index { get; set; }
}

[ProtoContract, ForSend(18163), ForRecv(18163)]
public class KillingTowerSeeResourceDoorInfoRes : Record
{
    public const short OP = 18163;

    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int peepProbability { get; set; }
    [ProtoMember(3)] public int peepItemId { get; set; }
    [ProtoMember(4)] public int peepItemNum { get; set; }
    /// <summary>
    /// Null when the sender omits it, even though type and the peep values may be filled. Check it
    /// before showing capture details.
    /// </summary>
    [ProtoMember(5)] public KillTowerResourceInfo resourceInfo { get; set; }
}

[ProtoContract, ForSend(18164), ForRecv(18164)]
public class KillingTowerPeepResourceReq : Record
{
    public const short OP = 18164;

    [ProtoMember(1)] public int floor { get; set; }
    [ProtoMember(2)] public int index { get; set; }
}

[ProtoContract, ForSend(18165), ForRecv(18165)]
public class KillingTowerPeepResourceRes : Record
{
    public const short OP = 18165;

    [ProtoMember(1)] public bool isSuccess { get; set; }
    /// <summary>
    /// The same name and tag as in KillingTowerSeeResourceDoorInfoRes, so a receiver that keeps
    /// this value has two packets that can update it.
    /// </summary>
    [ProtoMember(2)] public int peepProbability { get; set; }
    [ProtoMember(3)] public KillTowerResourceInfo resourceInfo { get; set; }
}

[ProtoContract, ForSend(18166), ForRecv(18166)]
public class KillingTowerClickCaptureButtonReq : Record
{
    public const short OP = 18166;

    [ProtoMember(1)] public int floor { get; set; }
    [ProtoMember(2)] public int index { get; set; }
}

/// <summary>
/// Repeats quality, captureName, captureTime and unitItemInfo from KillTowerResourceInfo, but two
/// tags higher because status and captureCoolTime come first: quality is 3 here and 1 there. There
/// is no curItemInfo, so copy member by member instead of reusing the bytes.
/// </summary>
[ProtoContract, ForSend(18167), ForRecv(18167)]
public class KillingTowerClickCaptureButtonRes : Record
{
    public const short OP = 18167;

    [ProtoMember(1)] public int status { get; set; }
    [ProtoMember(2)] public int captureCoolTime { get; set; }
    [ProtoMember(3)] public int quality { get; set; }
    [ProtoMember(4), DefaultValue("")] public string captureName { get; set; } = "";
    [ProtoMember(5)] public int captureTime { get; set; }
    [ProtoMember(6)] public List<KillTowerItemInfo> unitItemInfo { get; } = [];
}

[ProtoContract, ForSend(18168), ForRecv(18168)]
public class KillingTowerCaptureResourceReq : Record
{
    public const short OP = 18168;

    [ProtoMember(1)] public int floor { get; set; }
    [ProtoMember(2)] public int index { get; set; }
}

[ProtoContract, ForSend(18169), ForRecv(18169)]
public class KillingTowerCaptureResourceRes : Record
{
    public const short OP = 18169;

    [ProtoMember(1)] public bool isChallenge { get; set; }
}

[ProtoContract, ForSend(18170), ForRecv(18170)]
public class KillingTowerPeepDungeonLeaveReq : Record
{
    public const short OP = 18170;
}

[ProtoContract, ForSend(18171), ForRecv(18171)]
public class KillingTowerPeepDungeonLeaveRes : Record
{
    public const short OP = 18171;
}

[ProtoContract, ForSend(18172), ForRecv(18172)]
public class KillingTowerPeepDungeonOverPush : Record
{
    public const short OP = 18172;

    /// <summary>
    /// Written even when false, so a defeat is explicit on the wire. The rewards beside it are
    /// ItemBriefInfo, not the DropItem of KillingTowerPushCarOverPush.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isWin { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> rewardList { get; } = [];
}

[ProtoContract, ForSend(18173), ForRecv(18173)]
public class KillingTowerPeepDungeonDestoryReq : Record
{
    public const short OP = 18173;
}

/// <summary>
/// Sends no floor and no count, so the receiver must work out the extent of the sweep from its own
/// state.
/// </summary>
[ProtoContract, ForSend(18174), ForRecv(18174)]
public class KillingTowerSweepReq : Record
{
    public const short OP = 18174;
}

[ProtoContract, ForSend(18175), ForRecv(18175)]
public class KillingTowerSweepRes : Record
{
    public const short OP = 18175;

    /// <summary>
    /// Protobuf cannot express a list of lists, so each inner list is wrapped in a
    /// KillingTowerSweepReward. Two groups of 3 and 1 items arrive as two entries, not four, and
    /// their order is kept.
    /// </summary>
    [ProtoMember(1)] public List<KillingTowerSweepReward> rewardList { get; } = [];
}

[ProtoContract]
public class KillingTowerFloorInfo : Record
{
    [ProtoMember(1)] public int floor { get; set; }
    /// <summary>
    /// This and fastPass are null when absent, so check each on its own before reading a role from
    /// it.
    /// </summary>
    [ProtoMember(2)] public FirstPassInfo firstPass { get; set; }
    [ProtoMember(3)] public FastPassInfo fastPass { get; set; }
    [ProtoMember(4)] public int passReward { get; set; }
    [ProtoMember(5)] public int openDoorTimes { get; set; }
    [ProtoMember(6)] public List<PredictDoorInfo> doorInfo { get; } = [];
    /// <summary>
    /// This list and reduceBuffInfo share one entry type and differ only by tag, 7 against 8. An
    /// entry sent alone in KillingTowerOperateBuffRes does not show by its type which list it
    /// belongs to.
    /// </summary>
    [ProtoMember(7)] public List<KillingTowerBuffInfo> addBuffInfo { get; } = [];
    [ProtoMember(8)] public List<KillingTowerBuffInfo> reduceBuffInfo { get; } = [];
    [ProtoMember(9)] public int costItemId { get; set; }
    [ProtoMember(10)] public int costItemNum { get; set; }
}

[ProtoContract]
public class PredictDoorInfo : Record
{
    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int doorId { get; set; }
    [ProtoMember(5)] public int doorType { get; set; }
    [ProtoMember(6)] public int dungeonId { get; set; }
    [ProtoMember(7)] public int bossId { get; set; }
    /// <summary>
    /// The @ lets a C# keyword serve as a name and is not part of it, so reflection sees params.
    /// The wire uses tag 8 and is not affected.
    /// </summary>
    [ProtoMember(8)] public int @params { get; set; }
    /// <summary>
    /// Null when no role is attached. The role record has an index of its own, separate from the
    /// index of this door.
    /// </summary>
    [ProtoMember(9)] public KillingTowerGrabRoleInfo grabRoleInfo { get; set; }
}

[ProtoContract]
public class KillingTowerGrabRoleInfo : Record
{
    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public long roleId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string roleName { get; set; } = "";
    [ProtoMember(4)] public long roleMaxHp { get; set; }
    [ProtoMember(5)] public long roleCurHp { get; set; }
    [ProtoMember(6)] public int roleLv { get; set; }
    /// <summary>
    /// An int, while fighting in KillingTowerRankInfo is long. Copying from there to here narrows
    /// the value, and anything above 2,147,483,647 does not fit.
    /// </summary>
    [ProtoMember(7)] public int roleFight { get; set; }
    [ProtoMember(8)] public int roleType { get; set; }
}

[ProtoContract]
public class KillingTowerBuffInfo : Record
{
    /// <summary>
    /// Separate from buffIndex on tag 2. KillingTowerOperateBuffReq has a member named index and
    /// none named buffIndex, so take care not to swap them.
    /// </summary>
    [ProtoMember(1)] public int index { get; set; }
    [ProtoMember(2)] public int buffIndex { get; set; }
    [ProtoMember(3)] public int buffType { get; set; }
    [ProtoMember(4)] public int resCondition { get; set; }
    [ProtoMember(5)] public int resMaxValue { get; set; }
    [ProtoMember(6)] public int resId { get; set; }
    [ProtoMember(7)] public bool isAdd { get; set; }
    [ProtoMember(8)] public int resValue { get; set; }
    [ProtoMember(9)] public int buffEffect { get; set; }
}

[ProtoContract]
public class FirstPassInfo : Record
{
    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string roleName { get; set; } = "";
}

/// <summary>
/// Tags 1 and 2 match FirstPassInfo and tag 3 adds the time, yet the two are unrelated C# types and
/// need separate handling.
/// </summary>
[ProtoContract]
public class FastPassInfo : Record
{
    [ProtoMember(1)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string roleName { get; set; } = "";
    [ProtoMember(3)] public int passTime { get; set; }
}

/// <summary>
/// All members are required, so a row is written in full even where a number is 0.
/// </summary>
[ProtoContract]
public class KillingTowerRankInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// Has no initializer, so it is null until assigned. Protobuf has no form for a null string, so
    /// set it before sending.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(5, IsRequired = true)] public int maxClearBatch { get; set; }
    [ProtoMember(6, IsRequired = true)] public int clearCostTime { get; set; }
    [ProtoMember(7, IsRequired = true)] public int rank { get; set; }
}

/// <summary>
/// Nested in the replies that describe a door and a peep. The three lists are never null, but an
/// empty one does not show whether the sender had nothing or left it out.
/// </summary>
[ProtoContract]
public class KillTowerResourceInfo : Record
{
    [ProtoMember(1)] public int quality { get; set; }
    [ProtoMember(2), DefaultValue("")] public string captureName { get; set; } = "";
    [ProtoMember(3)] public int captureTime { get; set; }
    [ProtoMember(4)] public List<KillTowerItemInfo> unitItemInfo { get; } = [];
    [ProtoMember(5)] public List<KillTowerItemInfo> curItemInfo { get; } = [];
    [ProtoMember(6)] public List<KillTowerPetInfo> petList { get; } = [];
}

[ProtoContract]
public class KillTowerItemInfo : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemNum { get; set; }
}

[ProtoContract]
public class KillTowerPetInfo : Record
{
    [ProtoMember(1)] public int petId { get; set; }
    [ProtoMember(2)] public int petStar { get; set; }
}

[ProtoContract]
public class KillingTowerSweepReward : Record
{
    public const short OP = 1035;

    [ProtoMember(1)] public List<ItemBriefInfo> rewardList { get; } = [];
}
