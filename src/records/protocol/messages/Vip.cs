/*
 * Declares the VIP and SVIP messages that protobuf-net turns into bytes and back; the classes hold
 * data and no logic. Those marked ForSend and ForRecv are whole messages whose OP repeats the
 * number in both attributes, so the three must change together, while the unmarked ones travel
 * inside the messages' lists. On the wire a member is known by its ProtoMember number and not by
 * its name, so renaming one is harmless to a peer but renumbering is not. Lists are created with
 * their owner and have no setter, so they are filled with Add.
 */
namespace Package;

[ProtoContract]
public class VipEffectInfo : Record
{
    /// <summary>
    /// Required members are written even at 0, whereas the two flags below are left out when false
    /// and read back as false.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int vipLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(3)] public bool opened { get; set; }
    [ProtoMember(4)] public bool boxOpened { get; set; }
}

[ProtoContract]
public class VipBoxItemInfo : Record
{
    /// <summary>
    /// Box items arrive as one flat list in VipLoginPush, so effectId is what ties an item to its
    /// effect; several entries may share one.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(3)] public int itemCount { get; set; }
}

[ProtoContract, ForSend(531), ForRecv(531)]
public class VipLoginPush : Record
{
    public const short OP = 531;

    [ProtoMember(1)] public List<VipEffectInfo> effects { get; } = [];
    [ProtoMember(2)] public List<VipBoxItemInfo> boxItems { get; } = [];
}

[ProtoContract, ForSend(548), ForRecv(548)]
public class VipChangedNty : Record
{
    public const short OP = 548;

    /// <summary>
    /// There is no boxItems list here as in VipLoginPush, so a handler has no fresh box items to
    /// take from this message.
    /// </summary>
    [ProtoMember(1)] public List<VipEffectInfo> effects { get; } = [];
}

[ProtoContract, ForSend(5614), ForRecv(5614)]
public class VipExpChangedNty : Record
{
    public const short OP = 5614;

    /// <summary>
    /// A float holds whole numbers exactly only up to 16,777,216; 16,777,217 would arrive as
    /// 16,777,216.
    /// </summary>
    [ProtoMember(1)] public float vipExp { get; set; }
}

[ProtoContract]
public class VipShopGoodsInfo : Record
{
    /// <summary>
    /// VipShopBuyReq sends this back to name the goods. Index 0 is left out here and still reads as
    /// 0, while the buy request writes it out because the member is required there.
    /// </summary>
    [ProtoMember(1)] public int indexId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int vipLv { get; set; }
    [ProtoMember(3)] public int roleLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public int priceType { get; set; }
    [ProtoMember(7)] public int price { get; set; }
    [ProtoMember(8)] public int isBuy { get; set; }
}

[ProtoContract, ForSend(18001), ForRecv(18001)]
public class VipShopInfoReq : Record
{
    public const short OP = 18001;

    [ProtoMember(1)] public int vipLv { get; set; }
}

[ProtoContract, ForSend(18002), ForRecv(18002)]
public class VipShopInfoRes : Record
{
    public const short OP = 18002;

    [ProtoMember(1)] public int refreshNum { get; set; }
    [ProtoMember(2)] public int totalRefreshNum { get; set; }
    [ProtoMember(3)] public int refreshDiamond { get; set; }
    [ProtoMember(4)] public List<VipShopGoodsInfo> vipGoodsInfos { get; } = [];
}

[ProtoContract, ForSend(18003), ForRecv(18003)]
public class VipShopRefreshReq : Record
{
    public const short OP = 18003;

    [ProtoMember(1)] public int vipLv { get; set; }
}

[ProtoContract, ForSend(18004), ForRecv(18004)]
public class VipShopBuyReq : Record
{
    public const short OP = 18004;

    [ProtoMember(1, IsRequired = true)] public int indexId { get; set; }
}

[ProtoContract, ForSend(18005), ForRecv(18005)]
public class VipShopBuyRes : Record
{
    public const short OP = 18005;

    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int itemNum { get; set; }
    [ProtoMember(3, IsRequired = true)] public int indexId { get; set; }
}

[ProtoContract, ForSend(136), ForRecv(136)]
public class UseFreeCardReq : Record
{
    public const short OP = 136;

    [ProtoMember(1)] public int itemId { get; set; }
}

/// <summary>
/// It has no members of its own, so the arrival of the OP is the whole answer. 133 is below the
/// request's 136: look a reply's number up, don't compute it.
/// </summary>
[ProtoContract, ForSend(133), ForRecv(133)]
public class UseFreeCardRes : Record
{
    public const short OP = 133;
}

[ProtoContract, ForSend(22001), ForRecv(22001)]
public class SVipLoginPush : Record
{
    public const short OP = 22001;

    [ProtoMember(1)] public List<SVipRewardInfo> rewards { get; } = [];
}

[ProtoContract, ForSend(22002), ForRecv(22002)]
public class SVipLvAndExpPush : Record
{
    public const short OP = 22002;

    [ProtoMember(1, IsRequired = true)] public int svipLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int svipExp { get; set; }
}

[ProtoContract]
public class SVipRewardInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int vipLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int vipExp { get; set; }
    /// <summary>
    /// Only the numbers 3 and 5 tell the two SVipReward lists apart. Swapping them would still
    /// decode, with daily and upgrade rewards exchanged.
    /// </summary>
    [ProtoMember(3)] public List<SVipReward> daily_rewards { get; } = [];
    [ProtoMember(4, IsRequired = true)] public int title_id { get; set; }
    [ProtoMember(5)] public List<SVipReward> upgrade_rewards { get; } = [];
    [ProtoMember(6)] public List<int> effects { get; } = [];
    [ProtoMember(7, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(8, IsRequired = true)] public int model_type { get; set; }
    [ProtoMember(9, IsRequired = true)] public int model_id { get; set; }
}

[ProtoContract]
public class SVipReward : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
}
