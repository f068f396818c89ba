/*
 * Declares the messages for sign-in rewards, recharge and funds, gift packs and timed activities,
 * serialized by protobuf-net. State goes out as lists or single entries, requests name an entry by
 * id, type or day where they need one, and replies bring items, repeat the request's key or have
 * no members at all. Where a member starts at something other than zero, its initializer and
 * DefaultValue give the same value, because a member equal to DefaultValue is not sent and the
 * reader gets it back from the initializer. Setters of enum members pass the value through Listed
 * before storing it.
 */
namespace Package;

[ProtoContract, ForSend(2298), ForRecv(2298)]
public class FirstRechargePush : Record
{
    public const short OP = 2298;

    [ProtoMember(1)] public int flag { get; set; }
}

[ProtoContract, ForSend(3345), ForRecv(3345)]
public class GetFirstPrizeReq : Record
{
    public const short OP = 3345;

    /// <summary>
    /// Not required, so a request for id 0 has no bytes for it and the reader still sees 0.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract, ForSend(3444), ForRecv(3444)]
public class GetFirstPrizeRes : Record
{
    public const short OP = 3444;

    /// <summary>
    /// An empty list writes nothing, so a reply without items can't be told from one whose list was
    /// left out. The list itself is never null: test Count.
    /// </summary>
    [ProtoMember(1)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(2483), ForRecv(2483)]
public class AccumulateRechargeNty : Record
{
    public const short OP = 2483;

    [ProtoMember(1)] public List<AccumulateRechargeInfo> info { get; } = [];
}

[ProtoContract]
public class AccumulateRechargeInfo : Record
{
    /// <summary>
    /// Both members are required, so an entry is complete even with zeros: id 1 with status 0 takes
    /// four bytes, 08 01 10 00, a key and a value for each member.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int status { get; set; }
}

[ProtoContract, ForSend(2569), ForRecv(2569)]
public class RechargeNumNty : Record
{
    public const short OP = 2569;

    [ProtoMember(1)] public int rechargeDiamond { get; set; }
}

/// <summary>
/// SignLoginPush and SignChangedNty both carry this object. A member missing from the bytes means
/// zero, false or an empty list, not "unchanged", so a receiver should replace its old copy and not
/// merge the non-zero members into it.
/// </summary>
[ProtoContract]
public class MonthSignInfo : Record
{
    [ProtoMember(1)] public bool isSign { get; set; }
    [ProtoMember(2)] public int signDays { get; set; }
    [ProtoMember(3)] public int repairNum { get; set; }
    [ProtoMember(4)] public int repairUsedNum { get; set; }
    [ProtoMember(5)] public List<int> serialDays { get; } = [];
    [ProtoMember(6)] public int year { get; set; }
    [ProtoMember(7)] public int month { get; set; }
}

/// <summary>
/// Shared by SignLoginPush and MonthTotalChangeNty, so a changed number or type here alters both
/// messages.
/// </summary>
[ProtoContract]
public class MonthTotalInfo : Record
{
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public int flag { get; set; }
}

[ProtoContract, ForSend(3929), ForRecv(3929)]
public class MonthTotalChangeNty : Record
{
    public const short OP = 3929;

    [ProtoMember(1)] public List<MonthTotalInfo> monthTotalInfo { get; } = [];
}

[ProtoContract, ForSend(7721), ForRecv(7721)]
public class AcceptMonthTotalReq : Record
{
    public const short OP = 7721;

    [ProtoMember(1)] public int id { get; set; }
}

[ProtoContract, ForSend(2780), ForRecv(2780)]
public class AcceptMonthTotalRes : Record
{
    public const short OP = 2780;

    /// <summary>
    /// The id comes back beside the items, so the reply can be matched to its MonthTotalInfo entry
    /// without remembering the request.
    /// </summary>
    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(799), ForRecv(799)]
public class AcceptOpenAwardsReq : Record
{
    public const short OP = 799;

    [ProtoMember(1, IsRequired = true)] public int daySerial { get; set; }
}

[ProtoContract, ForSend(801), ForRecv(801)]
public class AcceptOpenAwardsRes : Record
{
    public const short OP = 801;
}

[ProtoContract, ForSend(8834), ForRecv(8834)]
public class LoginWelfarePush : Record
{
    public const short OP = 8834;

    [ProtoMember(1)] public List<EveryDayInfo> everyDayInfo { get; } = [];
}

[ProtoContract, ForSend(9932), ForRecv(9932)]
public class LoginWelfareNty : Record
{
    public const short OP = 9932;

    /// <summary>
    /// A single day here, where LoginWelfarePush has a list under the same name and number. One
    /// object and a list of one look alike in the bytes, so it is the OP that tells a reader which
    /// to expect. It stays null if no day was sent.
    /// </summary>
    [ProtoMember(1)] public EveryDayInfo everyDayInfo { get; set; }
}

[ProtoContract, ForSend(2328), ForRecv(2328)]
public class LoginWelfareCloseNty : Record
{
    public const short OP = 2328;
}

[ProtoContract]
public class EveryDayInfo : Record
{
    public const short OP = 512;

    [ProtoMember(1)] public int loginDays { get; set; }
    /// <summary>
    /// Null when the bytes hold no number 2, so check before reading count. An ItemInfo1 with both
    /// members at 0 is still sent, as an empty object, and does not arrive as null.
    /// </summary>
    [ProtoMember(2)] public ItemInfo1 rewardItem { get; set; }
    [ProtoMember(3)] public int status { get; set; }
    [ProtoMember(4)] public int iconId { get; set; }
    [ProtoMember(5)] public int chineseId { get; set; }
    [ProtoMember(6)] public int betterExcellent { get; set; }
}

[ProtoContract, ForSend(4431), ForRecv(4431)]
public class GetLoginWelfareReq : Record
{
    public const short OP = 4431;

    [ProtoMember(1, IsRequired = true)] public int days { get; set; }
}

[ProtoContract, ForSend(4432), ForRecv(4432)]
public class GetLoginWelfareRes : Record
{
    public const short OP = 4432;

    [ProtoMember(1)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(241), ForRecv(241)]
public class LevelGiftBagInfoNty : Record
{
    public const short OP = 241;

    [ProtoMember(1)] public List<LevelGiftInfo> bags { get; } = [];
}

[ProtoContract]
public class LevelGiftInfo : Record
{
    [ProtoMember(1)] public int bagId { get; set; }
    /// <summary>
    /// ENUM has no member for 0, so the property starts at canNotGet. DefaultValue keeps that value
    /// off the wire and the initializer restores it at the reader: canNotGet sends nothing, canGet
    /// sends 2. Change the two together, or sender and reader will disagree. The initializer fills
    /// the backing field directly; later assignments, decoding included, store what Listed returns.
    /// </summary>
    [ProtoMember(2), DefaultValue(ENUM.canNotGet)] public ENUM Status { get; set => field = Listed(value); } = ENUM.canNotGet;

    /// <summary>
    /// The numbers are what is sent, so a name may change freely, but 1, 2 and 3 must keep their
    /// meaning for peers already using them.
    /// </summary>
    public enum ENUM
    {
        canNotGet = 1,
        canGet = 2,
        hasGet = 3,
    }
}

[ProtoContract, ForSend(243), ForRecv(243)]
public class OpenLevelGiftBagReq : Record
{
    public const short OP = 243;

    [ProtoMember(1)] public int bagId { get; set; }
}

[ProtoContract, ForSend(245), ForRecv(245)]
public class OpenLevelGiftBagRes : Record
{
    public const short OP = 245;

    [ProtoMember(1)] public int bagId { get; set; }
}

[ProtoContract, ForSend(715), ForRecv(715)]
public class RoleSignCountNty : Record
{
    public const short OP = 715;

    [ProtoMember(1)] public int signCount { get; set; }
}

[ProtoContract, ForSend(79), ForRecv(79)]
public class MinorLoginNty : Record
{
    public const short OP = 79;

    [ProtoMember(1)] public int minorLogin { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(3123), ForRecv(3123)]
public class GetGiftReq : Record
{
    public const short OP = 3123;

    /// <summary>
    /// Required does not mean present: the string is null until set, and protobuf-net writes
    /// nothing for a null.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public string key { get; set; }
    [ProtoMember(2)] public int channel { get; set; }
}

/// <summary>
/// This reply has no members. The key, the items and the code come in GetGiftResultNty under 3124,
/// so a handler has no result to show from this one.
/// </summary>
[ProtoContract, ForSend(3121), ForRecv(3121)]
public class GetGiftRes : Record
{
    public const short OP = 3121;
}

[ProtoContract, ForSend(3124), ForRecv(3124)]
public class GetGiftResultNty : Record
{
    public const short OP = 3124;

    [ProtoMember(1, IsRequired = true)] public string key { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> items { get; } = [];
    /// <summary>
    /// Left out when 0, so a reader can't tell a missing code from code 0.
    /// </summary>
    [ProtoMember(3)] public int code { get; set; }

    /// <summary>
    /// Being nested keeps this apart from ChangeCareerFundListRes.ItemInfo, where number 2 is an
    /// int flag and not a long count; the two can't stand in for each other.
    /// </summary>
    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
        [ProtoMember(2, IsRequired = true)] public long itemCount { get; set; }
    }
}

[ProtoContract, ForSend(18012), ForRecv(18012)]
public class EvaluationRewardReq : Record
{
    public const short OP = 18012;
}

[ProtoContract, ForSend(1018), ForRecv(1018)]
public class GetActivityItemPrizeReq : Record
{
    public const short OP = 1018;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int activityItemId { get; set; }
}

/// <summary>
/// Repeats the two members of the request and carries no items, so the reader learns which entry
/// was answered but not what it contained.
/// </summary>
[ProtoContract, ForSend(1020), ForRecv(1020)]
public class GetActivityItemPrizeRes : Record
{
    public const short OP = 1020;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int activityItemId { get; set; }
}

[ProtoContract]
public class RawInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int acId { get; set; }
    /// <summary>
    /// Decoding assigns through the property, so values read from bytes go through Listed as well.
    /// Neither enum member has an initializer: until assigned, both hold 0 and Listed has not run.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public Tab.TAB tab { get; set => field = Listed(value); }
    [ProtoMember(3, IsRequired = true)] public SubTab.ST subTab { get; set => field = Listed(value); }
    [ProtoMember(4)] public long servletId { get; set; }
    [ProtoMember(5)] public long chineseId { get; set; }
    [ProtoMember(6)] public List<int> needParams { get; } = [];
    [ProtoMember(7)] public ItemInfo1 rewardItem { get; set; }
    /// <summary>
    /// The numbers go from 7 to 9. Keep the 9: a peer finds the member by it, and closing the gap
    /// would make startDay unreadable there.
    /// </summary>
    [ProtoMember(9)] public int startDay { get; set; }
}

[ProtoContract, ForSend(7109), ForRecv(7109)]
public class OpenServerBoxPush : Record
{
    public const short OP = 7109;

    [ProtoMember(1)] public List<ItemInfo1> infos { get; } = [];
    /// <summary>
    /// Here 0 is a real value, distinct from the starting -1. As DefaultValue names -1, a 0 is sent
    /// and a -1 is not. Without the attribute, 0 would be dropped as the plain int default and the
    /// reader's initializer would turn it into -1.
    /// </summary>
    [ProtoMember(2), DefaultValue(-1)] public int boxFlag { get; set; } = -1;
}

[ProtoContract, ForSend(7023), ForRecv(7023)]
public class GetOpenServerBoxReq : Record
{
    public const short OP = 7023;
}

[ProtoContract, ForSend(7024), ForRecv(7024)]
public class GetOpenServerBoxRes : Record
{
    public const short OP = 7024;

    /// <summary>
    /// Starts at -1 like OpenServerBoxPush.boxFlag, so the two can be compared directly; change the
    /// start in both classes or in neither.
    /// </summary>
    [ProtoMember(1), DefaultValue(-1)] public int boxFlag { get; set; } = -1;
}

[ProtoContract]
public class ItemInfo1 : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    /// <summary>
    /// A long, unlike the int itemNum members elsewhere, so a count above 2,147,483,647 does not
    /// survive a cast to int.
    /// </summary>
    [ProtoMember(2)] public long count { get; set; }
}

[ProtoContract, ForSend(1713), ForRecv(1713)]
public class GrowthPlanListPush : Record
{
    public const short OP = 1713;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public bool hasBuy { get; set; }
    [ProtoMember(3)] public int price { get; set; }
    [ProtoMember(4)] public List<Items> item { get; } = [];
    [ProtoMember(5, IsRequired = true)] public int vipLv { get; set; }

    /// <summary>
    /// Numbers 2 to 5 match FundListPush.Items, but number 1 is roleLv here and days there. Bytes
    /// of one would decode as the other without an error and with the wrong meaning.
    /// </summary>
    [ProtoContract]
    public class Items : Record
    {
        [ProtoMember(1)] public int roleLv { get; set; }
        [ProtoMember(2)] public int itemId { get; set; }
        [ProtoMember(3)] public int itemNum { get; set; }
        [ProtoMember(4)] public bool canGetFlag { get; set; }
        [ProtoMember(5)] public bool hasGetPrize { get; set; }
    }
}

[ProtoContract, ForSend(237), ForRecv(237)]
public class OnRoleLevelUpNty : Record
{
    public const short OP = 237;

    [ProtoMember(1)] public int lv { get; set; }
}

[ProtoContract, ForSend(115), ForRecv(115)]
public class PushFundInfo : Record
{
    public const short OP = 115;

    [ProtoMember(1)] public List<RewardInfo> items { get; } = [];
    [ProtoMember(2)] public bool hasBuy { get; set; }
    [ProtoMember(3)] public bool hasGet { get; set; }
}

[ProtoContract]
public class RewardInfo : Record
{
    [ProtoMember(1)] public int Id { get; set; }
    /// <summary>
    /// Three separate flags allow eight combinations and the type rules none of them out, so a
    /// reader needs a fixed order in which to test them.
    /// </summary>
    [ProtoMember(2)] public bool canGet { get; set; }
    [ProtoMember(3)] public bool hadGet { get; set; }
    [ProtoMember(4)] public bool overdue { get; set; }
}

[ProtoContract, ForSend(114), ForRecv(114)]
public class GetFundRewardReq : Record
{
    public const short OP = 114;

    /// <summary>
    /// Required, so an Id of 0 is written out, while RewardInfo leaves its 0 out; both read back as
    /// 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int Id { get; set; }
}

[ProtoContract, ForSend(116), ForRecv(116)]
public class GetFundRewardRes : Record
{
    public const short OP = 116;
}

[ProtoContract, ForSend(131), ForRecv(131)]
public class GetFundDiamondReq : Record
{
    public const short OP = 131;
}

/// <summary>
/// The number is one below the request's 131, while GetFundRewardRes is two above its request's
/// 114. Register each by its own OP.
/// </summary>
[ProtoContract, ForSend(130), ForRecv(130)]
public class GetFundDiamondRes : Record
{
    public const short OP = 130;
}

[ProtoContract, ForSend(1712), ForRecv(1712)]
public class FundListPush : Record
{
    public const short OP = 1712;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public bool hasBuy { get; set; }
    [ProtoMember(3)] public int price { get; set; }
    [ProtoMember(4)] public List<Items> item { get; } = [];
    /// <summary>
    /// The periods form a list of their own, with no key in common with item, so the data does not
    /// say which row belongs to which period.
    /// </summary>
    [ProtoMember(5)] public List<Times> Time { get; } = [];

    [ProtoContract]
    public class Items : Record
    {
        [ProtoMember(1)] public int days { get; set; }
        [ProtoMember(2)] public int itemId { get; set; }
        [ProtoMember(3)] public int itemNum { get; set; }
        [ProtoMember(4)] public bool canGetFlag { get; set; }
        [ProtoMember(5)] public bool hasGetPrize { get; set; }
    }

    [ProtoContract]
    public class Times : Record
    {
        [ProtoMember(1)] public int beginTime { get; set; }
        [ProtoMember(2)] public int endTime { get; set; }
    }
}

/// <summary>
/// Marked with ForSend alone, and its reply with ForRecv alone, so each goes one way; BuyFundReq
/// and BuyFundRes carry both marks.
/// </summary>
[ProtoContract, ForSend(20114)]
public class GetChangeCareerFundRewardReq : Record
{
    public const short OP = 20114;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

[ProtoContract, ForRecv(20115)]
public class GetChangeCareerFundRewardRes : Record
{
    public const short OP = 20115;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

[ProtoContract, ForSend(7641), ForRecv(7641)]
public class OperateAcPushClient : Record
{
    public const short OP = 7641;

    [ProtoMember(1)] public List<Ac> ac { get; } = [];
}

[ProtoContract]
public class Ac : Record
{
    /// <summary>
    /// Starts at 0, which AcType.Type does not name, so assign it before sending; being required,
    /// it is written whatever it holds.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public AcType.Type typeId { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<AcItemInfo> acItemInfo { get; } = [];
    [ProtoMember(3)] public int beginTime { get; set; }
    [ProtoMember(4)] public int endTime { get; set; }
    [ProtoMember(5)] public int curData { get; set; }

    [ProtoContract]
    public class AcType : Record
    {
        /// <summary>
        /// The values are sent as they stand, gap included. GetAcPrizeReq and GetAcPrizeRes hold
        /// typeId as a plain int, so Cost has to be cast there and becomes 6, and that assignment
        /// does not go through Listed.
        /// </summary>
        public enum Type
        {
            Recharge = 1,
            Cost = 6,
        }
    }
}

[ProtoContract]
public class AcItemInfo : Record
{
    [ProtoMember(1)] public int targetVal { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public List<awardItem> items { get; } = [];

    [ProtoContract]
    public class awardItem : Record
    {
        [ProtoMember(1, IsRequired = true)] public int itemCfgId { get; set; }
        [ProtoMember(2, IsRequired = true)] public int itemNum { get; set; }
    }
}

[ProtoContract, ForSend(7624), ForRecv(7624)]
public class GetAcPrizeReq : Record
{
    public const short OP = 7624;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int targetId { get; set; }
}

[ProtoContract, ForSend(7823), ForRecv(7823)]
public class GetAcPrizeRes : Record
{
    public const short OP = 7823;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(2)] public int targetId { get; set; }
}

/// <summary>
/// Has the numbers of AcItemInfo, but its items are ItemBriefInfo and not awardItem, so copying
/// between the two means converting each item.
/// </summary>
[ProtoContract]
public class DbAcItem : Record
{
    [ProtoMember(1)] public int targetVal { get; set; }
    [ProtoMember(2)] public int status { get; set; }
    [ProtoMember(3)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(656), ForRecv(656)]
public class NovicePacksPush : Record
{
    public const short OP = 656;

    [ProtoMember(1, IsRequired = true)] public NovicePacksInfo pack { get; set; }
    [ProtoMember(2)] public int time { get; set; }
}

/// <summary>
/// Used in two ways: as the pack inside NovicePacksPush and as a message of its own under 636. A
/// change to its members reaches both. OP is a constant without a ProtoMember number, so it is not
/// among the serialized members in either case.
/// </summary>
[ProtoContract, ForSend(636), ForRecv(636)]
public class NovicePacksInfo : Record
{
    public const short OP = 636;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<DropItem> items { get; } = [];
    [ProtoMember(3, IsRequired = true)] public int price { get; set; }
}

[ProtoContract, ForSend(2223), ForRecv(2223)]
public class ExpireNty : Record
{
    public const short OP = 2223;
}

[ProtoContract, ForSend(242), ForRecv(242)]
public class GetLevelGiftBagNty : Record
{
    public const short OP = 242;

    /// <summary>
    /// One bag, where LevelGiftBagInfoNty has a list; bagId tells which entry of that list it
    /// belongs to.
    /// </summary>
    [ProtoMember(1)] public LevelGiftInfo bag { get; set; }
}

/// <summary>
/// Brings both halves of the sign-in state together. SignChangedNty carries only the first and
/// MonthTotalChangeNty only the second, so a handler of either must leave the other half as it was.
/// </summary>
[ProtoContract, ForSend(570), ForRecv(570)]
public class SignLoginPush : Record
{
    public const short OP = 570;

    [ProtoMember(1)] public MonthSignInfo monthSignInfo { get; set; }
    [ProtoMember(2)] public List<MonthTotalInfo> monthTotalInfo { get; } = [];
}

[ProtoContract, ForSend(587), ForRecv(587)]
public class SignChangedNty : Record
{
    public const short OP = 587;

    [ProtoMember(1)] public MonthSignInfo monthSignInfo { get; set; }
}

[ProtoContract, ForSend(294), ForRecv(294)]
public class SignReq : Record
{
    public const short OP = 294;

    /// <summary>
    /// Required, so the 0 for today is written out and not merely implied by absence.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int signFlag { get; set; } // 0 today, 1 a missed day
}

[ProtoContract, ForSend(296), ForRecv(296)]
public class SignRes : Record
{
    public const short OP = 296;

    [ProtoMember(1)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract]
public class ServerMonthSignInfo : Record
{
    [ProtoMember(1)] public int signMonth { get; set; }
    [ProtoMember(2)] public float lastSignTime { get; set; }
    [ProtoMember(3)] public int totalSignNum { get; set; }
}

/// <summary>
/// Has no members, so it can't say which gift is meant, whereas BuyPacksReq has to give an id.
/// </summary>
[ProtoContract, ForSend(6637), ForRecv(6637)]
public class BuyGiftReq : Record
{
    public const short OP = 6637;
}

[ProtoContract, ForSend(6674), ForRecv(6674)]
public class BuyGiftRes : Record
{
    public const short OP = 6674;

    [ProtoMember(1)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(464), ForRecv(464)]
public class BuyPacksReq : Record
{
    public const short OP = 464;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(2222), ForRecv(2222)]
public class BuyPacksRes : Record
{
    public const short OP = 2222;

    /// <summary>
    /// Called itemsInfo where BuyGiftRes has items; only C# callers notice, as both are number 1 in
    /// the bytes.
    /// </summary>
    [ProtoMember(1)] public List<ItemBriefInfo> itemsInfo { get; } = [];
}

[ProtoContract, ForSend(1711), ForRecv(1711)]
public class BuyGrowthPlanReq : Record
{
    public const short OP = 1711;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

[ProtoContract, ForSend(1783), ForRecv(1783)]
public class BuyGrowthPlanRes : Record
{
    public const short OP = 1783;
}

[ProtoContract, ForSend(422), ForRecv(422)]
public class BuyFundReq : Record
{
    public const short OP = 422;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
}

[ProtoContract, ForSend(424), ForRecv(424)]
public class BuyFundRes : Record
{
    public const short OP = 424;
}

[ProtoContract, ForRecv(20111)]
public class ChangeCareerFundListRes : Record
{
    public const short OP = 20111;

    /// <summary>
    /// Required, so false is stated in the bytes and not left to be inferred from a missing member.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isBuy { get; set; }
    [ProtoMember(2)] public List<ItemInfo> items { get; } = [];

    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1)] public int itemId { get; set; }
        [ProtoMember(2)] public int flag { get; set; }
    }
}
