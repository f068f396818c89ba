/*
 * Declares the messages for owning, composing, levelling, wearing, hiding and washing wings,
 * serialized by protobuf-net. WingInfo is the shared piece: WingInfoPush sends a list of them, and
 * the change notice and the compose and level-up replies each carry one, so a receiver can update
 * its entry by cfgId. Requests name a wing by wingCfgId, except those for hiding and washing.
 */
namespace Package;

[ProtoContract]
public class WingInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// -1 is a marker and not a time, so test for it before subtracting a clock value. It is sent
    /// as such, while 0 is left out.
    /// </summary>
    [ProtoMember(3)] public int overdueUtc { get; set; } // server's seconds; -1: over
}

[ProtoContract, ForSend(7712), ForRecv(7712)]
public class WingInfoPush : Record
{
    public const short OP = 7712;

    [ProtoMember(1)] public List<WingInfo> wingInfos { get; } = [];
    [ProtoMember(2)] public int wearWingId { get; set; }
    [ProtoMember(3)] public bool hidden { get; set; }
    /// <summary>
    /// Starts true, so DefaultValue must say true as well. Without it a false would be dropped as
    /// the plain bool default and come back as true.
    /// </summary>
    [ProtoMember(4), DefaultValue(true)] public bool firstGetWingDetail { get; set; } = true;
}

[ProtoContract, ForSend(7713), ForRecv(7713)]
public class WingInfoChangeNty : Record
{
    public const short OP = 7713;

    [ProtoMember(1, IsRequired = true)] public WingInfo wingInfo { get; set; }
}

[ProtoContract, ForSend(7760), ForRecv(7760)]
public class WingComposeReq : Record
{
    public const short OP = 7760;

    [ProtoMember(1, IsRequired = true)] public int wingCfgId { get; set; }
}

[ProtoContract, ForSend(7763), ForRecv(7763)]
public class WingComposeRes : Record
{
    public const short OP = 7763;

    /// <summary>
    /// Not required, so it stays null when the reply brings no wing; check before reading cfgId.
    /// </summary>
    [ProtoMember(1)] public WingInfo wingInfo { get; set; }
}

[ProtoContract, ForSend(463), ForRecv(463)]
public class WingUpLvReq : Record
{
    public const short OP = 463;

    [ProtoMember(1, IsRequired = true)] public int wingCfgId { get; set; }
}

[ProtoContract, ForSend(465), ForRecv(465)]
public class WingUpLvRes : Record
{
    public const short OP = 465;

    [ProtoMember(1)] public WingInfo wingInfo { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
}

[ProtoContract, ForSend(466), ForRecv(466)]
public class WingWearReq : Record
{
    public const short OP = 466;

    /// <summary>
    /// Being required, the 0 is really sent, so taking a wing off is an explicit order.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int wingCfgId { get; set; } // 0: takes it off
}

[ProtoContract, ForSend(468), ForRecv(468)]
public class WingWearRes : Record
{
    public const short OP = 468;

    [ProtoMember(1, IsRequired = true)] public int wingCfgId { get; set; }
}

[ProtoContract, ForSend(537), ForRecv(537)]
public class WingHiddenReq : Record
{
    public const short OP = 537;

    [ProtoMember(1, IsRequired = true)] public bool hidden { get; set; }
}

[ProtoContract, ForSend(7764), ForRecv(7764)]
public class WingHiddenRes : Record
{
    public const short OP = 7764;

    [ProtoMember(1, IsRequired = true)] public bool hidden { get; set; }
}

[ProtoContract]
public class WingWashAttr : Record
{
    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
    [ProtoMember(3)] public int attrMaxValue { get; set; }
}

[ProtoContract]
public class WingWashItem : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemNum { get; set; }
}

[ProtoContract]
public class WingWashColor : Record
{
    /// <summary>
    /// For example, attrValue 45 with attrMaxValue 60 is 75 percent, which a range of 80 covers and
    /// one of 50 does not. Both values are left out when 0, so check attrMaxValue before dividing.
    /// </summary>
    [ProtoMember(1)] public int range { get; set; } // up to this percentage of the most
    [ProtoMember(2), DefaultValue("")] public string color { get; set; } = "";
}

[ProtoContract, ForSend(18182), ForRecv(18182)]
public class WingWashReq : Record
{
    public const short OP = 18182;

    [ProtoMember(1, IsRequired = true)] public int attrType { get; set; }
    /// <summary>
    /// The setter accepts any int, so whoever fills the request must keep to the two values.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int washNum { get; set; } // 1 or 10
}

[ProtoContract, ForSend(18183), ForRecv(18183)]
public class WingWashRes : Record
{
    public const short OP = 18183;

    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
    [ProtoMember(3)] public int notEnoughItemId { get; set; }
}

[ProtoContract]
public class WingInfos : Record
{
    /// <summary>
    /// WS has no member for 0, yet the property starts there; assign it before sending, which also
    /// takes it through Listed.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public WingSeries.WS wingSeries { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<WingInfo> wingInfos { get; } = [];
}

[ProtoContract]
public class WingSeries : Record
{
    public enum WS
    {
        MACHINE = 1,
        GHOST = 2,
        BIOLOGY = 3,
    }
}

[ProtoContract]
public class WearWingInfo : Record
{
    /// <summary>
    /// Left out of the bytes when 0, so a missing wingId already means no wing.
    /// </summary>
    [ProtoMember(1)] public int wingId { get; set; } // 0: none
    [ProtoMember(2)] public int lv { get; set; }
    [ProtoMember(3)] public bool wingHidden { get; set; }
}
