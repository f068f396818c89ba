/*
 * Defines the protobuf-net messages for item records, push switches, purchase identifiers, push
 * tokens and clock checks, with the enums that number item types. The records hold data and call
 * nothing: the serializer goes by the ProtoMember numbers, and the number in ForSend and ForRecv,
 * repeated in OP, tells one message from another. Types without those two attributes, such as Item
 * and ItemSetting, travel inside other messages. A number or bool marked IsRequired is written
 * even at zero or false, while an optional one is left out at its default and read back as that
 * default.
 */
namespace Package;

[ProtoContract]
public class Item : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    [ProtoMember(2)] public int count { get; set; }
}

/// <summary>
/// Has no fields to serialize: the class is a scope for its enum, as are ItemOperation and
/// ItemSecondType.
/// </summary>
[ProtoContract]
public class ItemFirstType : Record
{
    /// <summary>
    /// Numbering starts at 1 and jumps from 6 to 11, so 0, the value of an unset enum, has no name
    /// here. A cast from int accepts unlisted numbers such as 7 without an error.
    /// </summary>
    public enum IFT
    {
        Equipment = 1,
        Fragment = 2,
        Consume = 3,
        Money = 4,
        Gem = 5,
        Pet = 6,
        Mount = 11,
        Magic = 12,
        MagicStone = 13,
    }
}

[ProtoContract]
public class ItemOperation : Record
{
    public enum IO
    {
        Add = 1,
        Modify = 2,
        Del = 3,
    }
}

[ProtoContract]
public class ItemSecondType : Record
{
    /// <summary>
    /// The values don't follow the order of declaration: CostBox is 44 but stands after
    /// FriendshipValue, 205. Search the whole list before adding a number, because C# accepts two
    /// names for one value.
    /// </summary>
    public enum IST
    {
        Role_equipment = 1,
        Pet_equipment = 2,
        Wing = 3,
        Fashion = 4,
        Pet_fragment = 5,
        Wing_fragment = 6,
        Fashion_fragment = 7,
        Gold = 8,
        Energy = 9,
        Gift = 10,
        Key = 11,
        Element = 12,
        Material = 13,
        MF = 14,
        GoldValue = 15,
        Exp = 16,
        DiamondValue = 17,
        EnergyValue = 18,
        CompetitiveCurrency = 19,
        ObtainPet = 40,
        ObtainMount = 46,
        Talent = 201,
        Honor = 202,
        SkillPoint = 203,
        CrossCompetitiveCurrency = 204,
        FriendshipValue = 205,
        CostBox = 44,
        Reputation = 61,
        LvUpCard = 65,
        MountSkill = 76,
        TreasureMap = 77,
        ImperialCrown = 78,
        MagicKey = 79,
        Halo = 80,
        WashingWater = 81,
        MagicStone_1 = 82,
        MagicStone_2 = 83,
        MagicStone_3 = 84,
        MagicStone_4 = 85,
    }
}

[ProtoContract]
public class ItemSetting : Record
{
    [ProtoMember(1, IsRequired = true)] public int sType { get; set; }
    /// <summary>
    /// Required, so a switch that is off goes out as an explicit false instead of being left out.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public bool bOpen { get; set; }
}

[ProtoContract, ForSend(997), ForRecv(997)]
public class MessagePushSettingPush : Record
{
    public const short OP = 997;

    /// <summary>
    /// There is no setter: callers add to this list, and the deserializer fills the same instance.
    /// An empty list writes nothing, so a reader can't tell empty from absent.
    /// </summary>
    [ProtoMember(1)] public List<ItemSetting> setting { get; } = [];
}

[ProtoContract, ForSend(19003), ForRecv(19003)]
public class PaySamsungReq : Record
{
    public const short OP = 19003;

    [ProtoMember(1, IsRequired = true)] public string PurchaseID { get; set; }
}

/// <summary>
/// The body has the same layout as the request's, so the message number, 19004 against 19003, is
/// what tells them apart.
/// </summary>
[ProtoContract, ForSend(19004), ForRecv(19004)]
public class PaySamsungRes : Record
{
    public const short OP = 19004;

    [ProtoMember(1, IsRequired = true)] public string PurchaseID { get; set; }
}

[ProtoContract, ForSend(3130), ForRecv(3130)]
public class RechargeSuccessNty : Record
{
    public const short OP = 3130;

    [ProtoMember(1)] public int id { get; set; }
    [ProtoMember(2)] public List<Item> item { get; } = [];
    [ProtoMember(3), DefaultValue("")] public string info { get; set; } = "";
}

[ProtoContract, ForSend(18036), ForRecv(18036)]
public class PushDownLoadReward : Record
{
    public const short OP = 18036;

    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2)] public List<DownLoadItemInfo> ItemInfo { get; } = [];
}

/// <summary>
/// Holds an id and a number like Item, but both are required: a 0 is written here and left out
/// there.
/// </summary>
[ProtoContract]
public class DownLoadItemInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int itemID { get; set; }
    [ProtoMember(2, IsRequired = true)] public int itemNum { get; set; }
}

[ProtoContract, ForSend(100), ForRecv(100)]
public class ClientCheckTimeReq : Record
{
    public const short OP = 100;

    [ProtoMember(1)] public int clientTime { get; set; } // what the client takes for the server's seconds
    [ProtoMember(2), DefaultValue("")] public string str { get; set; } = "";
}

[ProtoContract, ForSend(101), ForRecv(101)]
public class ClientCheckTimeRes : Record
{
    public const short OP = 101;

    [ProtoMember(1)] public int serverTime { get; set; }
}

[ProtoContract, ForSend(485), ForRecv(485)]
public class UpdateToken : Record
{
    public const short OP = 485;

    [ProtoMember(1, IsRequired = true)] public string token { get; set; }
    [ProtoMember(2, IsRequired = true)] public int seq { get; set; }
}

/// <summary>
/// Repeats token and seq under the field numbers of UpdateToken, so an ack can be matched to its
/// update from its own content.
/// </summary>
[ProtoContract, ForSend(584), ForRecv(584)]
public class UpdateTokenAck : Record
{
    public const short OP = 584;

    [ProtoMember(1, IsRequired = true)] public string token { get; set; }
    [ProtoMember(2, IsRequired = true)] public int seq { get; set; }
}

[ProtoContract, ForSend(6566), ForRecv(6566)]
public class UpdateGTTokenReq : Record
{
    public const short OP = 6566;

    [ProtoMember(1, IsRequired = true)] public string gtToken { get; set; }
}

/// <summary>
/// The reply's number can't be worked out from the request's: 6566 is paired with 658 here, while
/// the next pair is 660 and 662.
/// </summary>
[ProtoContract, ForSend(658), ForRecv(658)]
public class UpdateGTTokenRes : Record
{
    public const short OP = 658;
}

[ProtoContract, ForSend(660), ForRecv(660)]
public class UpdateXGTokenReq : Record
{
    public const short OP = 660;

    [ProtoMember(1, IsRequired = true)] public string xgToken { get; set; }
}

[ProtoContract, ForSend(662), ForRecv(662)]
public class UpdateXGTokenRes : Record
{
    public const short OP = 662;
}

[ProtoContract, ForSend(56), ForRecv(56)]
public class SetMessagePushReq : Record
{
    public const short OP = 56;

    [ProtoMember(1)] public List<ItemSetting> setting { get; } = [];
}

/// <summary>
/// Doesn't repeat the settings, so a sender that needs them after the reply has to keep its own
/// copy.
/// </summary>
[ProtoContract, ForSend(57), ForRecv(57)]
public class SetMessagePushRes : Record
{
    public const short OP = 57;
}

[ProtoContract, ForSend(18085), ForRecv(18085)]
public class SetPhoneNumReq : Record
{
    public const short OP = 18085;

    [ProtoMember(1, IsRequired = true)] public string phoneNum { get; set; }
}

[ProtoContract, ForSend(18086), ForRecv(18086)]
public class SetPhoneNumRes : Record
{
    public const short OP = 18086;
}
