/*
 * Defines protobuf-net messages about a player's fashion items. SendFashionInfo carries a list of
 * FashionInfo entries plus the worn ids, while the other numbered messages pass a single
 * fashionId. FashionInfo has no op number, so it travels inside another message. The number in
 * ForSend and ForRecv is repeated in OP, and the copies must change together.
 */
namespace Package;

[ProtoContract]
public class FashionInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public string fashionId { get; set; }
    [ProtoMember(2)] public bool isWear { get; set; }
    [ProtoMember(3)] public int times { get; set; }
    [ProtoMember(4)] public bool have { get; set; }
    [ProtoMember(5)] public bool overFlag { get; set; }
    [ProtoMember(6)] public int effectType { get; set; }
    [ProtoMember(7)] public bool hasEffect { get; set; }
    [ProtoMember(8)] public bool hasNotice { get; set; }
}

[ProtoContract, ForSend(632), ForRecv(632)]
public class SendFashionInfo : Record
{
    public const short OP = 632;

    [ProtoMember(1)] public List<FashionInfo> Info { get; } = [];
    /// <summary>
    /// Position matters, so sorting the list or dropping an entry moves the later ids to other
    /// places.
    /// </summary>
    [ProtoMember(2)] public List<string> wearFashion { get; } = []; // in the order of the places
}

[ProtoContract, ForSend(147), ForRecv(147)]
public class SendGivingFashion : Record
{
    public const short OP = 147;

    [ProtoMember(1), DefaultValue("")] public string fashionId { get; set; } = "";
}

[ProtoContract, ForSend(141), ForRecv(141)]
public class SendFashionOverdue : Record
{
    public const short OP = 141;

    [ProtoMember(1), DefaultValue("")] public string fashionId { get; set; } = "";
}

[ProtoContract, ForSend(6501), ForRecv(6501)]
public class UpFashionReq : Record
{
    public const short OP = 6501;

    [ProtoMember(1, IsRequired = true)] public string fashionId { get; set; }
}

[ProtoContract, ForSend(6500), ForRecv(6500)]
public class UpFashionRes : Record
{
    public const short OP = 6500;

    /// <summary>
    /// The initializer matches DefaultValue, so a value skipped on writing reads back unchanged.
    /// </summary>
    [ProtoMember(1), DefaultValue("")] public string fashionId { get; set; } = "";
}
