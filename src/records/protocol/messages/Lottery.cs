/*
 * Defines the protobuf packets for chance-based rewards and shop offers: a rotary table, timed
 * draws, a draw machine, discounted items with a coin flip, and a big wheel. A client usually gets
 * state from a Nty, Push or info reply, sends a Req, and reads the outcome from the Res. The
 * BigWheel requests are marked for sending only and their replies for receiving only, while the
 * other packets carry both marks. Reply numbers cannot be worked out from request numbers, as 4325
 * and 293 show.
 */
namespace Package;

[ProtoContract, ForSend(234), ForRecv(234)]
public class LuckyRotaryTableNty : Record
{
    public const short OP = 234;

    [ProtoMember(1)] public int groupId { get; set; }
    [ProtoMember(2)] public int luckyCount { get; set; }
    [ProtoMember(3)] public List<ExtraItem> extraInfo { get; } = [];
    [ProtoMember(4)] public int startTime { get; set; }
    [ProtoMember(5)] public int endTime { get; set; }
    [ProtoMember(6)] public bool firstPlay { get; set; }
    [ProtoMember(7)] public int playCount { get; set; }
    [ProtoMember(8)] public int maxLotteryCount { get; set; }
}

[ProtoContract, ForSend(1011), ForRecv(1011)]
public class LuckyDrawRotaryTableReq : Record
{
    public const short OP = 1011;

    [ProtoMember(1)] public int Type { get; set; }
}

[ProtoContract, ForSend(235), ForRecv(235)]
public class LuckyDrawRotaryTableRes : Record
{
    public const short OP = 235;

    /// <summary>
    /// Holds plain ints, while OpenRotaryTableRewardRes returns full ItemBriefInfo records, so the
    /// two reward lists need different handling.
    /// </summary>
    [ProtoMember(1)] public List<int> rewards { get; } = [];
}

[ProtoContract, ForSend(1049), ForRecv(1049)]
public class OpenRotaryTableRewardReq : Record
{
    public const short OP = 1049;

    [ProtoMember(1)] public int idx { get; set; }
}

[ProtoContract, ForSend(1051), ForRecv(1051)]
public class OpenRotaryTableRewardRes : Record
{
    public const short OP = 1051;

    [ProtoMember(1)] public List<ItemBriefInfo> rewards { get; } = [];
}

/// <summary>
/// Nested in LuckyRotaryTableNty.extraInfo. It has an OP but no ForSend or ForRecv.
/// </summary>
[ProtoContract]
public class ExtraItem : Record
{
    public const short OP = 394;

    [ProtoMember(1)] public int idx { get; set; }
    /// <summary>
    /// The initializer sets the backing field directly, while later assignments, including those
    /// made in deserializing, store what Listed returns. The enum has no member for 0, so the
    /// initializer is needed to start on a named value. It must equal the DefaultValue, because
    /// canNotGet is omitted from the wire and restored from here.
    /// </summary>
    [ProtoMember(2), DefaultValue(ENUM.canNotGet)] public ENUM Status { get; set => field = Listed(value); } = ENUM.canNotGet;

    public enum ENUM
    {
        canNotGet = 1,
        canGet = 2,
        hasGet = 3,
    }
}

[ProtoContract, ForSend(735), ForRecv(735)]
public class LuckDrawLoginPush : Record
{
    public const short OP = 735;

    [ProtoMember(1)] public List<LuckDrawInfo> luckDrawInfos { get; } = [];
}

/// <summary>
/// Carries the same payload as LuckDrawLoginPush under another number, so a change to LuckDrawInfo
/// affects both.
/// </summary>
[ProtoContract, ForSend(4329), ForRecv(4329)]
public class DrawChangeNty : Record
{
    public const short OP = 4329;

    [ProtoMember(1)] public List<LuckDrawInfo> luckDrawInfos { get; } = [];
}

[ProtoContract, ForSend(4325), ForRecv(4325)]
public class DrawReq : Record
{
    public const short OP = 4325;

    /// <summary>
    /// Written even when 0, so a draw with id 0 can be requested explicitly.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int drawId { get; set; }
}

[ProtoContract, ForSend(293), ForRecv(293)]
public class DrawRes : Record
{
    public const short OP = 293;

    [ProtoMember(1)] public List<AwardInfo> awardInfos { get; } = [];
    [ProtoMember(2)] public int resId { get; set; }
}

[ProtoContract]
public class LuckDrawInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int drawId { get; set; }
    [ProtoMember(2)] public bool open { get; set; }
    [ProtoMember(3)] public int drawedTimes { get; set; }
    [ProtoMember(4)] public List<DrawResultInfo> resultInfos { get; } = [];
    /// <summary>
    /// The default is -1, not 0. A missing field therefore reads as -1, and a 0 is really written.
    /// Dropping either the attribute or the initializer would mix up the two values.
    /// </summary>
    [ProtoMember(5), DefaultValue(-1)] public int refreshTime { get; set; } = -1;
    [ProtoMember(6)] public int hadTimes { get; set; }
    [ProtoMember(7)] public int diamondTimes { get; set; }
}

[ProtoContract]
public class DrawResultInfo : Record
{
    [ProtoMember(1)] public int drawTime { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    /// <summary>
    /// A count of 1 is omitted and restored by the initializer, while 0 is written. A result with
    /// only itemId 5 on the wire reads as one of item 5.
    /// </summary>
    [ProtoMember(3), DefaultValue(1)] public int itemCount { get; set; } = 1;
}

/// <summary>
/// Has no serialized members and serves as a scope for the enum.
/// </summary>
[ProtoContract]
public class LuckDrawFormationType : Record
{
    /// <summary>
    /// Starts at 1, so default(FORMATION_TYPE) is 0 and matches no named value. A switch needs a
    /// branch for it.
    /// </summary>
    public enum FORMATION_TYPE
    {
        Coupon = 1,
        Diamond = 2,
        Diamonds = 3,
    }
}

[ProtoContract, ForSend(7732), ForRecv(7732)]
public class DrawMachineAcNty : Record
{
    public const short OP = 7732;

    [ProtoMember(1)] public bool openFlag { get; set; }
    [ProtoMember(2)] public int startTime { get; set; }
    [ProtoMember(3)] public int endTime { get; set; }
    /// <summary>
    /// The same long also comes in DrawMachineRes and DrawMachineCfgInfo, so a client that keeps
    /// the count should update it from all three.
    /// </summary>
    [ProtoMember(4)] public long remainCount { get; set; }
}

[ProtoContract, ForSend(2093), ForRecv(2093)]
public class OpenDrawMachineReq : Record
{
    public const short OP = 2093;
}

[ProtoContract, ForSend(2891), ForRecv(2891)]
public class OpenDrawMachineRes : Record
{
    public const short OP = 2891;

    /// <summary>
    /// Null when absent. Check it before reading the reward and consume lists.
    /// </summary>
    [ProtoMember(1)] public DrawMachineCfgInfo cfgInfo { get; set; }
}

[ProtoContract, ForSend(7736), ForRecv(7736)]
public class DrawMachineReq : Record
{
    public const short OP = 7736;
}

[ProtoContract, ForSend(4361), ForRecv(4361)]
public class DrawMachineRes : Record
{
    public const short OP = 4361;

    [ProtoMember(1)] public long remainCount { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> itemInfo { get; } = [];
}

[ProtoContract]
public class DrawMachineCfgInfo : Record
{
    [ProtoMember(1)] public List<ItemBriefInfo> rewardItem { get; } = [];
    [ProtoMember(2)] public List<ItemBriefInfo> consumeItem { get; } = [];
    [ProtoMember(3)] public long remainCount { get; set; }
}

/// <summary>
/// Holds one reward and one cost as single references that may be null, whereas DrawMachineCfgInfo
/// holds lists that start empty.
/// </summary>
[ProtoContract]
public class DrawMachineInfo : Record
{
    [ProtoMember(1)] public ItemInfo1 rewardItem { get; set; }
    [ProtoMember(2)] public ItemInfo1 consumeItem { get; set; }
}

[ProtoContract, ForSend(6807), ForRecv(6807)]
public class DiscountItemsLoginPush : Record
{
    public const short OP = 6807;

    [ProtoMember(1, IsRequired = true)] public int coupons { get; set; }
    [ProtoMember(2)] public List<DiscountItemsInfo> itemsInfo { get; } = [];
    /// <summary>
    /// Tag 3 is skipped. Moving this member to 3 would break peers that expect the countdown on tag
    /// 4.
    /// </summary>
    [ProtoMember(4)] public float countdown { get; set; }
}

[ProtoContract]
public class DiscountItemsInfo : Record
{
    public const short OP = 763;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public float discount { get; set; }
    [ProtoMember(4)] public bool isOpt { get; set; }
}

[ProtoContract, ForSend(450), ForRecv(450)]
public class FlipCoinReq : Record
{
    public const short OP = 450;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// False is not written, so a chosen false and an unset side look the same to the receiver.
    /// </summary>
    [ProtoMember(2)] public bool side { get; set; }
}

[ProtoContract, ForSend(452), ForRecv(452)]
public class FlipCoinRes : Record
{
    public const short OP = 452;

    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public bool result { get; set; }
    /// <summary>
    /// An int here but a float in DiscountItemsInfo. The two are encoded differently on the wire,
    /// so neither type can be changed on one end alone.
    /// </summary>
    [ProtoMember(3)] public int discount { get; set; }
    [ProtoMember(4)] public float countdown { get; set; }
}

[ProtoContract, ForSend(6812), ForRecv(6812)]
public class ReplaceItemReq : Record
{
    public const short OP = 6812;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(6813), ForRecv(6813)]
public class ReplaceItemRes : Record
{
    public const short OP = 6813;
}

[ProtoContract, ForSend(20126)]
public class BigWheelInfoReq : Record
{
    public const short OP = 20126;
}

[ProtoContract, ForRecv(20121)]
public class BigWheelInfoRes : Record
{
    public const short OP = 20121;

    [ProtoMember(1)] public int super_reward_id { get; set; }
    [ProtoMember(2)] public int costitemid { get; set; }
    [ProtoMember(3)] public int costitemnum { get; set; }
    /// <summary>
    /// Position carries meaning, so do not sort or filter the list before using it. Protobuf keeps
    /// the order in which entries were added.
    /// </summary>
    [ProtoMember(4)] public List<ItemInfo> items { get; } = []; // seven in the order of the wheel, then those to choose the big prize from
    [ProtoMember(5)] public bool isOpen { get; set; }
    /// <summary>
    /// Unsigned, unlike the int startTime of the other packets. Comparing it with an int promotes
    /// both to long, but subtracting a larger uint from a smaller one wraps: 0 - 1 gives 4294967295
    /// in unchecked code.
    /// </summary>
    [ProtoMember(6)] public uint starttime { get; set; } // seconds since 1970
    [ProtoMember(7)] public uint endtime { get; set; } // seconds since 1970

    /// <summary>
    /// Inside this class the name ItemInfo means this nested type. Code elsewhere has to write
    /// BigWheelInfoRes.ItemInfo.
    /// </summary>
    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1)] public int id { get; set; }
        [ProtoMember(2)] public int type { get; set; }
        [ProtoMember(3)] public int reward { get; set; }
        [ProtoMember(4)] public int num { get; set; }
        [ProtoMember(5)] public bool hasGet { get; set; }
    }
}

[ProtoContract, ForSend(20124)]
public class BigWheelLuckDrawReq : Record
{
    public const short OP = 20124;
}

/// <summary>
/// Returns just an id, with no item or amount, so the client has to look the prize up in the
/// BigWheelInfoRes it received earlier.
/// </summary>
[ProtoContract, ForRecv(20125)]
public class BigWheelLuckDrawRes : Record
{
    public const short OP = 20125;

    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract, ForSend(20122)]
public class BigWheelChangeSuperRewardReq : Record
{
    public const short OP = 20122;

    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract, ForRecv(20123)]
public class BigWheelChangeSuperRewardRes : Record
{
    public const short OP = 20123;

    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract, ForSend(6810), ForRecv(6810)]
public class BuyDiscountItemReq : Record
{
    public const short OP = 6810;

    /// <summary>
    /// Written even when 0, while the id in the reply is omitted at 0. Both read back as 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(6811), ForRecv(6811)]
public class BuyDiscountItemRes : Record
{
    public const short OP = 6811;

    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int nums { get; set; }
}
