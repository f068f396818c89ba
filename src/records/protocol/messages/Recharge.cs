/*
 * Defines the messages for buying goods, month cards, recharge activities and VIP boxes. Totals
 * and card states come in login pushes and change notices that share element records; purchases
 * and claims go as a Req and are answered by a Res. The messages numbered from 20001 to 20022 are
 * marked for one direction each, requests ForSend and the rest ForRecv, while the others carry
 * both attributes. The records hold data and check nothing, so ranges, matching list lengths and
 * the order of messages are left to the code that uses them.
 */
namespace Package;

[ProtoContract, ForSend(145), ForRecv(145)]
public class RechargeGoodsReq : Record
{
    public const short OP = 145;
}

[ProtoContract, ForSend(146), ForRecv(146)]
public class RechargeGoodsRes : Record
{
    public const short OP = 146;

    [ProtoMember(1)] public List<RechargeGoodsInfo> Info { get; } = [];
}

/// <summary>
/// Brings a flag and no goods; the list itself travels in RechargeGoodsRes. With update false the
/// body is empty, because the field is optional.
/// </summary>
[ProtoContract, ForSend(144), ForRecv(144)]
public class RechargeGoodsNty : Record
{
    public const short OP = 144;

    [ProtoMember(1)] public bool update { get; set; }
}

/// <summary>
/// Mixes required and optional fields: ID, order and channel are written even at 0, while amounts
/// such as diamonds or addDiamonds are left out at 0 and read back as 0.
/// </summary>
[ProtoContract]
public class RechargeGoodsInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int indexes { get; set; }
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int result { get; set; }
    [ProtoMember(4, IsRequired = true)] public int order { get; set; }
    [ProtoMember(5, IsRequired = true)] public int channel { get; set; }
    /// <summary>
    /// A float holds 6 exactly but 0.99 only approximately, so comparing prices with == against a
    /// decimal or double value can fail.
    /// </summary>
    [ProtoMember(6)] public float rmb { get; set; }
    /// <summary>
    /// A list of pairs and not a map: the order is kept, and nothing prevents two entries with the
    /// same key.
    /// </summary>
    [ProtoMember(7)] public List<Dict> dropID { get; } = [];
    [ProtoMember(8)] public int diamonds { get; set; }
    [ProtoMember(9)] public int vip { get; set; }
    [ProtoMember(10)] public int activity { get; set; }
    [ProtoMember(11)] public int addDiamonds { get; set; }
    [ProtoMember(12)] public int firstDiamonds { get; set; }
    [ProtoMember(13)] public int diamondsIcon { get; set; }
}

/// <summary>
/// One key and its text. Both are required, so key 0 is written, but value is null until someone
/// sets it.
/// </summary>
[ProtoContract]
public class Dict : Record
{
    [ProtoMember(1, IsRequired = true)] public int key { get; set; }
    [ProtoMember(2, IsRequired = true)] public string value { get; set; }
}

[ProtoContract, ForSend(4312), ForRecv(4312)]
public class RechargeDiamondReq : Record
{
    public const short OP = 4312;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

/// <summary>
/// Has the same fields under the same numbers as RechargeSuccessNty, so the bytes fit both and the
/// message number separates them: 1129 here, 3130 there.
/// </summary>
[ProtoContract, ForSend(1129), ForRecv(1129)]
public class RechargeDiamondRes : Record
{
    public const short OP = 1129;

    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<Item> item { get; } = [];
    [ProtoMember(3), DefaultValue("")] public string info { get; set; } = "";
}

[ProtoContract, ForSend(19001), ForRecv(19001)]
public class GenSignReq : Record
{
    public const short OP = 19001;

    [ProtoMember(1, IsRequired = true)] public int sdk_type { get; set; }
    [ProtoMember(2, IsRequired = true)] public string param { get; set; }
}

/// <summary>
/// param is field 2 in both request and reply, but field 1 changes type: the int sdk_type goes out
/// and the string sign comes back. The two bodies are not interchangeable.
/// </summary>
[ProtoContract, ForSend(19002), ForRecv(19002)]
public class GenSignRes : Record
{
    public const short OP = 19002;

    [ProtoMember(1, IsRequired = true)] public string sign { get; set; }
    [ProtoMember(2), DefaultValue("")] public string param { get; set; } = "";
}

[ProtoContract, ForSend(2319), ForRecv(2319)]
public class RechargeInfosLoginPush : Record
{
    public const short OP = 2319;

    [ProtoMember(1)] public List<RechargeInfo> rechargeInfos { get; } = [];
    [ProtoMember(2)] public int rechargeDiamond { get; set; }
    [ProtoMember(3)] public List<AccumulateRechargeInfo> info { get; } = [];
    /// <summary>
    /// Field 4 here, but field 1 in RechargeRmbNty, so the two messages need separate decoding
    /// although the member has the same name.
    /// </summary>
    [ProtoMember(4)] public float rechargeRmb { get; set; }
}

[ProtoContract, ForSend(2321), ForRecv(2321)]
public class RechargeInfoChangeNty : Record
{
    public const short OP = 2321;

    [ProtoMember(1)] public List<RechargeInfo> rechargeInfos { get; } = [];
}

/// <summary>
/// Shared by the login push and the change notice. With num and dayNum both 0 just the id is
/// written, and the reader gets the zeros back as defaults.
/// </summary>
[ProtoContract]
public class RechargeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(3)] public int dayNum { get; set; }
}

[ProtoContract, ForSend(1891), ForRecv(1891)]
public class RechargeRmbNty : Record
{
    public const short OP = 1891;

    [ProtoMember(1)] public float rechargeRmb { get; set; }
}

[ProtoContract, ForSend(18021), ForRecv(18021)]
public class PushRechargeInfo : Record
{
    public const short OP = 18021;

    [ProtoMember(1)] public List<AbroadRechargeInfo> info { get; } = [];
}

/// <summary>
/// All three numbers are required, so an entry with zero purchases still states that 0 and its
/// limit explicitly.
/// </summary>
[ProtoContract]
public class AbroadRechargeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int rechargeNum { get; set; }
    [ProtoMember(2, IsRequired = true)] public int rechargeTimes { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rechargeLimitTimes { get; set; }
}

[ProtoContract, ForSend(5671), ForRecv(5671)]
public class MonthCardInfoLoginPush : Record
{
    public const short OP = 5671;

    [ProtoMember(1)] public List<MonthCardInfo> monthCardInfos { get; } = [];
}

/// <summary>
/// The layout equals MonthCardInfoLoginPush. Nothing in the body says whether the list is complete
/// or partial, so a handler has to go by the message number.
/// </summary>
[ProtoContract, ForSend(7831), ForRecv(7831)]
public class MonthCardChangeNty : Record
{
    public const short OP = 7831;

    [ProtoMember(1)] public List<MonthCardInfo> monthCardInfos { get; } = [];
}

[ProtoContract]
public class MonthCardInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public bool hadBuyFlag { get; set; }
    /// <summary>
    /// Left out at 0, so a card with nothing remaining looks the same as one whose count was never
    /// set.
    /// </summary>
    [ProtoMember(3)] public int remainGetTimes { get; set; }
}

/// <summary>
/// Marked ForRecv alone, as are the other activity replies and notices, while the activity requests
/// are marked ForSend alone.
/// </summary>
[ProtoContract, ForRecv(20001)]
public class RechargeActivityManyDataRes : Record
{
    public const short OP = 20001;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<RechargeActivityManyConfigInfo> items { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int rechargeManyDayNum { get; set; }
    [ProtoMember(4, IsRequired = true)] public int nextStageFlushTime { get; set; }
    [ProtoMember(5, IsRequired = true)] public int isNewState { get; set; }
}

/// <summary>
/// itemIds and nums are separate lists, and the record doesn't hold them to one length. Code that
/// pairs them by index has to compare the counts first.
/// </summary>
[ProtoContract]
public class RechargeActivityManyConfigInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int day { get; set; }
    [ProtoMember(2)] public List<int> itemIds { get; } = [];
    [ProtoMember(3)] public List<int> nums { get; } = [];
    [ProtoMember(4, IsRequired = true)] public int receive { get; set; }
}

/// <summary>
/// For dayNum 3 the body is the two bytes 08 03: field 1 as a varint, then the value. Being
/// required, day 0 is still sent, as 08 00.
/// </summary>
[ProtoContract, ForSend(20002)]
public class RechargeActivityManyRewardReq : Record
{
    public const short OP = 20002;

    [ProtoMember(1, IsRequired = true)] public int dayNum { get; set; }
}

/// <summary>
/// Returns dayNum, so a handler can tell which day was claimed without having stored the request.
/// </summary>
[ProtoContract, ForRecv(20003)]
public class RechargeActivityManyRewardRes : Record
{
    public const short OP = 20003;

    [ProtoMember(1, IsRequired = true)] public int dayNum { get; set; }
}

/// <summary>
/// Its body is identical to that of the reply above; 20004 instead of 20003 marks it as a notice.
/// </summary>
[ProtoContract, ForRecv(20004)]
public class RechargeActivityManyRewardNty : Record
{
    public const short OP = 20004;

    [ProtoMember(1, IsRequired = true)] public int dayNum { get; set; }
}

/// <summary>
/// nextStageFlushTime and isNewState are fields 2 and 3 here but 4 and 5 in
/// RechargeActivityManyDataRes, so code that reads raw fields can't be shared between them.
/// </summary>
[ProtoContract, ForRecv(20010)]
public class RechargeActivityWeeklyDataRes : Record
{
    public const short OP = 20010;

    [ProtoMember(1)] public List<RechargeActivityWeeklyConfigInfo> items { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int nextStageFlushTime { get; set; }
    [ProtoMember(3, IsRequired = true)] public int isNewState { get; set; }
}

/// <summary>
/// Resembles RechargeActivityManyConfigInfo, with other field numbers: itemIds is 1 here and 2
/// there. Its two lists likewise travel without any tie between their lengths.
/// </summary>
[ProtoContract]
public class RechargeActivityWeeklyConfigInfo : Record
{
    [ProtoMember(1)] public List<int> itemIds { get; } = [];
    [ProtoMember(2)] public List<int> nums { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int receive { get; set; }
    [ProtoMember(4, IsRequired = true)] public int diamondNum { get; set; }
    [ProtoMember(5, IsRequired = true)] public int totalReceiveCount { get; set; }
    [ProtoMember(6, IsRequired = true)] public int receiveCount { get; set; }
}

/// <summary>
/// Names the reward by diamondNum, a value the config entries also carry, and not by a position in
/// the items list.
/// </summary>
[ProtoContract, ForSend(20011)]
public class RechargeActivityWeeklyRewardReq : Record
{
    public const short OP = 20011;

    [ProtoMember(1, IsRequired = true)] public int diamondNum { get; set; }
}

[ProtoContract, ForRecv(20012)]
public class RechargeActivityWeeklyRewardRes : Record
{
    public const short OP = 20012;

    [ProtoMember(1, IsRequired = true)] public int diamondNum { get; set; }
}

[ProtoContract, ForRecv(20013)]
public class RechargeActivityWeeklyRewardNty : Record
{
    public const short OP = 20013;

    [ProtoMember(1, IsRequired = true)] public int diamondNum { get; set; }
}

/// <summary>
/// The data is nested three deep: this message holds tabs, each tab holds items, and each item
/// holds its lists of ids and counts.
/// </summary>
[ProtoContract, ForRecv(20020)]
public class RechargeActivitySuperGiftbagDataRes : Record
{
    public const short OP = 20020;

    [ProtoMember(1)] public List<RechargeActivitySuperGiftbagTabInfo> tabs { get; } = [];
}

[ProtoContract]
public class RechargeActivitySuperGiftbagTabInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    /// <summary>
    /// An int in spite of the name, so it can't be shown as text directly.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int name { get; set; }
    [ProtoMember(3, IsRequired = true)] public int isLock { get; set; }
    [ProtoMember(4)] public List<RechargeActivitySuperGiftbagItemInfo> items { get; } = [];
    [ProtoMember(5, IsRequired = true)] public string picture { get; set; }
    [ProtoMember(6, IsRequired = true)] public int isNewState { get; set; }
}

[ProtoContract]
public class RechargeActivitySuperGiftbagItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int price { get; set; }
    [ProtoMember(2)] public List<int> itemIds { get; } = [];
    [ProtoMember(3)] public List<int> nums { get; } = [];
    [ProtoMember(4, IsRequired = true)] public int isBuy { get; set; }
    [ProtoMember(5, IsRequired = true)] public int id { get; set; }
}

/// <summary>
/// Sends the item's id without the tab's type, so the id alone has to single out the item among all
/// tabs.
/// </summary>
[ProtoContract, ForSend(20021)]
public class RechargeActivitySuperGiftbagBuyReq : Record
{
    public const short OP = 20021;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForRecv(20022)]
public class RechargeActivitySuperGiftbagBuyRes : Record
{
    public const short OP = 20022;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(5612), ForRecv(5612)]
public class PushVipReq : Record
{
    public const short OP = 5612;
}

[ProtoContract, ForSend(5613), ForRecv(5613)]
public class PushVipRes : Record
{
    public const short OP = 5613;

    [ProtoMember(1)] public List<VipEffectInfo> effects { get; } = [];
    [ProtoMember(2)] public List<VipBoxItemInfo> boxItems { get; } = [];
}

[ProtoContract, ForSend(551), ForRecv(551)]
public class OpenVipBoxReq : Record
{
    public const short OP = 551;

    [ProtoMember(1, IsRequired = true)] public int effectId { get; set; }
}

/// <summary>
/// effectId is required in the request but optional here, so an id of 0 is written there and left
/// out in this reply; both read as 0.
/// </summary>
[ProtoContract, ForSend(553), ForRecv(553)]
public class OpenVipBoxRes : Record
{
    public const short OP = 553;

    [ProtoMember(1)] public int effectId { get; set; }
}

[ProtoContract, ForSend(140), ForRecv(140)]
public class MonthCardTimeReq : Record
{
    public const short OP = 140;
}

/// <summary>
/// Has no fields, so despite the name no time arrives with it.
/// </summary>
[ProtoContract, ForSend(142), ForRecv(142)]
public class MonthCardTimeRes : Record
{
    public const short OP = 142;
}

/// <summary>
/// Times is written even at 0, whereas the four ints below are left out at 0. forever is an int, so
/// other values than 0 and 1 can arrive.
/// </summary>
[ProtoContract, ForSend(725), ForRecv(725)]
public class MonthCardInfoPush : Record
{
    public const short OP = 725;

    [ProtoMember(1, IsRequired = true)] public int Times { get; set; }
    [ProtoMember(2)] public int silver { get; set; }
    [ProtoMember(3)] public int gold { get; set; }
    [ProtoMember(4)] public int diamond { get; set; }
    [ProtoMember(5)] public int forever { get; set; }
}

[ProtoContract, ForSend(154), ForRecv(154)]
public class GetSumRechargeReq : Record
{
    public const short OP = 154;
}

/// <summary>
/// The reply's number, 153, is one below the request's, 154, so don't assume that a reply has the
/// higher number.
/// </summary>
[ProtoContract, ForSend(153), ForRecv(153)]
public class GetSumRechargeRes : Record
{
    public const short OP = 153;

    [ProtoMember(1, IsRequired = true)] public int rechargeNum { get; set; }
}

/// <summary>
/// With times at 0 the body is empty, and the reader still gets 0.
/// </summary>
[ProtoContract, ForSend(132), ForRecv(132)]
public class FreeCardNty : Record
{
    public const short OP = 132;

    [ProtoMember(1)] public int times { get; set; }
}

[ProtoContract, ForSend(18031), ForRecv(18031)]
public class PushVipCustomerState : Record
{
    public const short OP = 18031;

    [ProtoMember(1)] public int state { get; set; }
}

/// <summary>
/// Needs no body; the message number is the entire signal.
/// </summary>
[ProtoContract, ForSend(18032), ForRecv(18032)]
public class OpenVipCustomer : Record
{
    public const short OP = 18032;
}

[ProtoContract, ForSend(2762), ForRecv(2762)]
public class BuyMonthCardReq : Record
{
    public const short OP = 2762;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

/// <summary>
/// Doesn't repeat the card's id, so the buyer's side must keep the one it sent in BuyMonthCardReq.
/// </summary>
[ProtoContract, ForSend(4932), ForRecv(4932)]
public class BuyMonthCardRes : Record
{
    public const short OP = 4932;
}
