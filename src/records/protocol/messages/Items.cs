/*
 * Defines the payloads for items: bag contents and changes, using and composing items, drop
 * notices and energy purchases. A full listing nests as Bags, Bag, ItemInfos, ItemInfo, with
 * ItemBaseInfo innermost, while later changes come as ItemUpdates, whose entries hold their
 * ItemInfo list directly. Several integers use ZigZag, which changes the bytes sent, so the format
 * of a member must match at both ends just as its number must. Members of type BagType.BT pass
 * through Listed when set, but some messages carry the bag as a plain int.
 */
namespace Package;

[ProtoContract, ForSend(18195), ForRecv(18195)]
public class GetComposeInfoReq : Record
{
    public const short OP = 18195;
}

[ProtoContract, ForSend(18196), ForRecv(18196)]
public class GetComposeInfoRes : Record
{
    public const short OP = 18196;

    [ProtoMember(1)] public List<ComposeTypeNum> composeTypeNum { get; } = [];
    [ProtoMember(2)] public List<ComposeInfo> composeInfoList { get; } = [];
}

/// <summary>
/// All ints here use ZigZag, while id is a plain varint. ZigZag maps 5 to 10 and -1 to 1, which
/// keeps small negatives short; a peer that read itemId without it would see 10 instead of 5.
/// </summary>
[ProtoContract]
public class ItemBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int itemId { get; set; }
    [ProtoMember(3, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int quality { get; set; }
    [ProtoMember(4, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int index { get; set; }
    [ProtoMember(5, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int count { get; set; }
    [ProtoMember(6, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int bagType { get; set; }
}

[ProtoContract]
public class ItemExtendInfo : Record
{
    [ProtoMember(1, DataFormat = DataFormat.ZigZag)] public int advancedExp { get; set; }
    [ProtoMember(2, DataFormat = DataFormat.ZigZag)] public int currentExp { get; set; }
}

[ProtoContract]
public class ItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public ItemBaseInfo baseInfo { get; set; }
    /// <summary>
    /// Optional, so it is null for an item sent without extended data; check it before reading the
    /// experience values.
    /// </summary>
    [ProtoMember(2)] public ItemExtendInfo exInfo { get; set; }
    [ProtoMember(3)] public int fuckVal { get; set; }
}

[ProtoContract]
public class ItemInfos : Record
{
    [ProtoMember(1)] public List<ItemInfo> items { get; } = [];
}

[ProtoContract]
public class ItemUpdate : Record
{
    [ProtoMember(1, IsRequired = true)] public ItemOperation.IO type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<ItemInfo> items { get; } = [];
    /// <summary>
    /// An enum goes out as a plain varint, while ItemBaseInfo.bagType is an int with ZigZag:
    /// Role_bag is sent as 1 here and as 2 there. Bag is 0 and is left out, so a missing field
    /// reads as Bag.
    /// </summary>
    [ProtoMember(3)] public BagType.BT bagType { get; set => field = Listed(value); }
    /// <summary>
    /// Optional, as is size, so 0 and "not sent" look the same to the reader. In Bag both are
    /// required and always written.
    /// </summary>
    [ProtoMember(4, DataFormat = DataFormat.ZigZag)] public int capacity { get; set; }
    [ProtoMember(5, DataFormat = DataFormat.ZigZag)] public int size { get; set; }
}

[ProtoContract, ForSend(486), ForRecv(486)]
public class ItemUpdates : Record
{
    public const short OP = 486;

    [ProtoMember(1)] public List<ItemUpdate> updates { get; } = [];
}

[ProtoContract]
public class PetAwakanFragmentExchangeInfo : Record
{
    [ProtoMember(1)] public int FragmentId { get; set; }
    [ProtoMember(2)] public int exchangeItemId { get; set; }
    [ProtoMember(3)] public int exchangeItemNum { get; set; }
}

[ProtoContract, ForSend(401), ForRecv(401)]
public class CleanUpReq : Record
{
    public const short OP = 401;

    /// <summary>
    /// A plain int, so no Listed call runs on it; callers cast from BagType.BT.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int bagType { get; set; }
}

[ProtoContract, ForSend(403), ForRecv(403)]
public class CleanUpRes : Record
{
    public const short OP = 403;
}

[ProtoContract]
public class ComposeInfo : Record
{
    [ProtoMember(1)] public int firstType { get; set; }
    [ProtoMember(2)] public int firstTypeNameId { get; set; }
    [ProtoMember(3)] public int secondType { get; set; }
    [ProtoMember(4)] public int secondTypeNameId { get; set; }
    [ProtoMember(5)] public int composeItemId { get; set; }
    [ProtoMember(6)] public List<ComposeItemInfo> itemInfo { get; } = [];
    /// <summary>
    /// Sent ready-made. Nothing here derives it from itemInfo, so whoever fills the message must
    /// keep the two in step.
    /// </summary>
    [ProtoMember(7)] public int curCanComposeTimes { get; set; }
}

[ProtoContract]
public class ComposeItemInfo : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemNum { get; set; }
}

[ProtoContract, ForSend(18197), ForRecv(18197)]
public class ComposeItemReq : Record
{
    public const short OP = 18197;

    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
    [ProtoMember(3)] public int composeParam { get; set; }
}

[ProtoContract, ForSend(18198), ForRecv(18198)]
public class ComposeItemRes : Record
{
    public const short OP = 18198;

    /// <summary>
    /// Numbers 1 and 2 hold the same lists as GetComposeInfoRes, so a reader can refresh its
    /// compose data from either reply. The members below describe this one compose request.
    /// </summary>
    [ProtoMember(1)] public List<ComposeTypeNum> composeTypeNum { get; } = [];
    [ProtoMember(2)] public List<ComposeInfo> composeInfoList { get; } = [];
    [ProtoMember(3)] public int notEnoughItemId { get; set; }
    [ProtoMember(4)] public int composeItemId { get; set; }
    [ProtoMember(5)] public int composeItemNum { get; set; }
    [ProtoMember(6)] public int composeParam { get; set; }
}

[ProtoContract]
public class ComposeTypeNum : Record
{
    [ProtoMember(1)] public int typeId { get; set; }
    [ProtoMember(2)] public int composeNum { get; set; }
    [ProtoMember(3)] public int gogokNum { get; set; }
}

[ProtoContract]
public class DecomposeItem : Record
{
    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
}

[ProtoContract, ForSend(659), ForRecv(659)]
public class DropItemsNotice : Record
{
    public const short OP = 659;

    [ProtoMember(1, IsRequired = true)] public DropType.DT type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<ItemBriefInfo> items { get; } = [];
}

/// <summary>
/// Shared by EnergyChangedNty and EnergyLoginPush, whose bodies are identical, so only the opcode
/// tells them apart. Both counts are sent even when 0.
/// </summary>
[ProtoContract]
public class EnergyBuyInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(2, IsRequired = true)] public int maxBuyTimes { get; set; }
}

[ProtoContract, ForSend(30004), ForRecv(30004)]
public class EnergyChangedNty : Record
{
    public const short OP = 30004;

    [ProtoMember(1, IsRequired = true)] public EnergyBuyInfo buyInfo { get; set; }
}

[ProtoContract, ForSend(30003), ForRecv(30003)]
public class EnergyLoginPush : Record
{
    public const short OP = 30003;

    [ProtoMember(1, IsRequired = true)] public EnergyBuyInfo buyInfo { get; set; }
}

[ProtoContract, ForSend(150), ForRecv(150)]
public class Bags : Record
{
    public const short OP = 150;

    [ProtoMember(1)] public List<Bag> bags { get; } = [];
}

[ProtoContract]
public class Bag : Record
{
    [ProtoMember(1, IsRequired = true)] public BagType.BT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int capacity { get; set; }
    [ProtoMember(3, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int size { get; set; }
    /// <summary>
    /// A wrapper message, not a list, so entries are reached through items.items, and the outer one
    /// is null when the bag was sent without it.
    /// </summary>
    [ProtoMember(4)] public ItemInfos items { get; set; }
}

[ProtoContract, ForSend(19112), ForRecv(19112)]
public class BackToOriginServiceReq : Record
{
    public const short OP = 19112;
}

[ProtoContract]
public class BagType : Record
{
    /// <summary>
    /// These numbers travel in Bag and ItemUpdate, so existing ones must keep their values. Max is
    /// one past the last bag, so a new bag takes 3 and moves Max to 4.
    /// </summary>
    public enum BT
    {
        Bag = 0,
        Role_bag = 1,
        Fashion_bag = 2,
        Max = 3,
    }
}

[ProtoContract]
public class ColorType : Record
{
    /// <summary>
    /// Starts at 1, so a variable left at its default of 0 matches no named colour.
    /// </summary>
    public enum CT
    {
        WHITE = 1,
        GREEN = 2,
        BLUE = 3,
        PURPLE = 4,
        ORANGE = 5,
    }
}

[ProtoContract, ForSend(421), ForRecv(421)]
public class UseItemReq : Record
{
    public const short OP = 421;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    /// <summary>
    /// A count of 1 is left off the wire and restored by the initialiser. A 0 differs from the
    /// default and is written, so it arrives as 0, not as 1.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int count { get; set; } = 1;
}

[ProtoContract, ForSend(423), ForRecv(423)]
public class UseItemRes : Record
{
    public const short OP = 423;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    /// <summary>
    /// Uses ZigZag, unlike the request's count: 3 is sent as 6 here but as 3 there.
    /// </summary>
    [ProtoMember(2, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int count { get; set; }
    [ProtoMember(3, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int itemId { get; set; }
}

[ProtoContract, ForSend(30005), ForRecv(30005)]
public class BuyEnergyReq : Record
{
    public const short OP = 30005;
}

/// <summary>
/// Carries no counts; the purchase totals travel in EnergyChangedNty and EnergyLoginPush.
/// </summary>
[ProtoContract, ForSend(30006), ForRecv(30006)]
public class BuyEnergyRes : Record
{
    public const short OP = 30006;
}
