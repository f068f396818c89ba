/*
 * Defines the protobuf packets for getting into the game: the server list, authentication, the
 * login queue, role creation, and the address and login of the chat server. Request and reply
 * numbers follow no fixed step, for example 703 and 705 or 177 and 574, so look a reply up by type
 * and do not compute it. Types without ForSend and ForRecv are records meant to sit inside other
 * messages. Members marked IsRequired are written even at zero, while other scalars are left out
 * at their default value.
 */
namespace Package;

[ProtoContract, ForSend(703), ForRecv(703)]
public class GetServerListReq : Record
{
    public const short OP = 703;

    [ProtoMember(1), DefaultValue("")] public string localtime { get; set; } = "";
}

[ProtoContract, ForSend(705), ForRecv(705)]
public class GetServerListRes : Record
{
    public const short OP = 705;

    [ProtoMember(1)] public List<SceneServerInfo> servers { get; } = [];
    [ProtoMember(2), DefaultValue("")] public string localtime { get; set; } = "";
}

[ProtoContract, ForSend(510), ForRecv(510)]
public class LoginAuthReq : Record
{
    public const short OP = 510;

    /// <summary>
    /// Null until assigned, because unlike the param strings it has no initializer. Set it before
    /// sending.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public string account { get; set; }
    [ProtoMember(2)] public int sdk_type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string param1 { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string param2 { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string param3 { get; set; } = "";
}

/// <summary>
/// All eight strings are optional, so any still at its default takes no space. CreateRoleReq
/// repeats deviceId, imei, idfa and idfv under other tags: tag 6 is idfa here but imei there.
/// </summary>
[ProtoContract, ForSend(7672), ForRecv(7672)]
public class LoginExtraData : Record
{
    public const short OP = 7672;

    [ProtoMember(1), DefaultValue("")] public string deviceModel { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string deviceSys { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string deviceId { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string imei { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string packetName { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string idfa { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string idfv { get; set; } = "";
    [ProtoMember(8), DefaultValue("")] public string appVersion { get; set; } = "";
}

[ProtoContract, ForSend(171), ForRecv(171)]
public class QueueLoginNty : Record
{
    public const short OP = 171;

    [ProtoMember(1, IsRequired = true)] public int sequent { get; set; }
    /// <summary>
    /// Sent even when 0. A wait estimate such as sequent / enterPerMinute, where 120 / 40 gives 3
    /// minutes, has to test for 0 first because integer division by zero throws.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int enterPerMinute { get; set; }
}

[ProtoContract]
public class RoleBriefInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public long exp { get; set; }
    [ProtoMember(5, IsRequired = true)] public long expLmt { get; set; }
    [ProtoMember(6, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(7, IsRequired = true)] public int modelId { get; set; }
    /// <summary>
    /// The tags jump from 7 to 9. They are the identity of the fields on the wire, so closing the
    /// gap by renumbering would make a peer with the old layout misread this and the later members.
    /// </summary>
    [ProtoMember(9)] public List<WearEquipInfo> equipInfos { get; } = [];
    [ProtoMember(10)] public List<string> fashionList { get; } = [];
    /// <summary>
    /// Null when absent, unlike the lists around it, which start empty and can be looped over
    /// without a check.
    /// </summary>
    [ProtoMember(11)] public WearWingInfo wearWing { get; set; }
    [ProtoMember(12, IsRequired = true)] public int vipLv { get; set; }
    [ProtoMember(13)] public int game_id { get; set; }
    [ProtoMember(14)] public List<magicInformation> magicList { get; } = [];
}

/// <summary>
/// Has key and token members like those of ChatServerInfo, but on tags 2 and 3 instead of 1 and 2,
/// since roleId takes tag 1. Copy them by member, not as raw bytes.
/// </summary>
[ProtoContract, ForSend(1337), ForRecv(1337)]
public class ChatLoginReq : Record
{
    public const short OP = 1337;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string key { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string token { get; set; } = "";
}

[ProtoContract, ForSend(1338), ForRecv(1338)]
public class ChatLoginRes : Record
{
    public const short OP = 1338;
}

[ProtoContract, ForSend(600), ForRecv(600)]
public class ChatServerInfo : Record
{
    public const short OP = 600;

    [ProtoMember(1), DefaultValue("")] public string key { get; set; } = "";
    [ProtoMember(2), DefaultValue("")] public string token { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string ip { get; set; } = "";
    /// <summary>
    /// The packet has two address members, ip and ip2, but just this one port.
    /// </summary>
    [ProtoMember(4)] public int port { get; set; }
    [ProtoMember(5), DefaultValue("")] public string ip2 { get; set; } = "";
}

[ProtoContract]
public class ClickRoleTime : Record
{
    [ProtoMember(1)] public int career { get; set; }
    [ProtoMember(2)] public int times { get; set; }
}

[ProtoContract, ForSend(542), ForRecv(542)]
public class CreateRoleReq : Record
{
    public const short OP = 542;

    [ProtoMember(1, IsRequired = true)] public string roleName { get; set; }
    [ProtoMember(2, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(3)] public int sdkType { get; set; }
    /// <summary>
    /// Each entry pairs a career with a count. Nothing here stops the same career from appearing
    /// twice, so a reader that builds a dictionary must allow for duplicates.
    /// </summary>
    [ProtoMember(4)] public List<ClickRoleTime> clickTimes { get; } = [];
    [ProtoMember(5), DefaultValue("")] public string deviceId { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string imei { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string idfa { get; set; } = "";
    [ProtoMember(8), DefaultValue("")] public string idfv { get; set; } = "";
}

[ProtoContract, ForSend(544), ForRecv(544)]
public class CreateRoleRes : Record
{
    public const short OP = 544;

    /// <summary>
    /// Required on the wire yet null in a new object. The sender must build the RoleBriefInfo,
    /// including its own required strings.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public RoleBriefInfo info { get; set; }
}

[ProtoContract]
public class ExtraData : Record
{
    public const short OP = 373;

    [ProtoMember(1)] public int typeId { get; set; }
    [ProtoMember(2)] public int lastOpenTime { get; set; }
    [ProtoMember(3)] public int lastCloseTime { get; set; }
}

[ProtoContract]
public class ExtraInfo : Record
{
    [ProtoMember(1)] public int endTime { get; set; }
    [ProtoMember(2)] public int transformId { get; set; }
}

/// <summary>
/// Nested in RoleBriefInfo.magicList, so it adds to the size of each role record sent. The current
/// and next attributes are separate lists, and nothing here keeps them the same length, so match
/// entries by attrType and not by position.
/// </summary>
[ProtoContract]
public class magicInformation : Record
{
    [ProtoMember(1)] public int magicId { get; set; }
    [ProtoMember(2)] public bool isHave { get; set; }
    [ProtoMember(3)] public int magicType { get; set; }
    [ProtoMember(4)] public int magicLv { get; set; }
    [ProtoMember(5)] public bool magicActivation { get; set; }
    [ProtoMember(6)] public List<MagicAttr> curAllAttr { get; } = [];
    [ProtoMember(7)] public List<MagicAttr> nextAllAttr { get; } = [];
    [ProtoMember(8)] public List<MagicUpLvItem> itemInfo { get; } = [];
}

[ProtoContract]
public class MagicAttr : Record
{
    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
}

[ProtoContract]
public class MagicUpLvItem : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemNum { get; set; }
}

/// <summary>
/// Has no members, so it names no account or role. The receiver has to know from the connection
/// whose login to cancel.
/// </summary>
[ProtoContract, ForSend(177), ForRecv(177)]
public class CancelLoginReq : Record
{
    public const short OP = 177;
}

[ProtoContract, ForSend(574), ForRecv(574)]
public class CancelLoginRes : Record
{
    public const short OP = 574;
}
