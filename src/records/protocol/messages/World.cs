/*
 * Declares the messages for moving between maps, cities and guild fields, for clock and position
 * sync, and for guides and role broadcasts, all serialized by protobuf-net. A travel request gives
 * its target by id or has no members, and its reply is either empty or confirms where the role
 * ended up. SwitchMapRes is the fullest one, holding the position and the objects needed to build
 * the new map. Members that aren't required are left out at their default, so a reader must take
 * absence as that default.
 */
namespace Package;

[ProtoContract, ForSend(85), ForRecv(85)]
public class FlyShoeInfoNty : Record
{
    public const short OP = 85;

    /// <summary>
    /// Required, so a count of 0 is written out and a reader gets it from the bytes.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int todayFreeUseTimes { get; set; }
}

[ProtoContract, ForSend(866), ForRecv(866)]
public class FlyShoeTransportReq : Record
{
    public const short OP = 866;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    /// <summary>
    /// Null until set, and a null is not written even though the member is required, so fill it
    /// before sending.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
}

[ProtoContract, ForSend(84), ForRecv(84)]
public class FlyShoeTransportRes : Record
{
    public const short OP = 84;
}

[ProtoContract, ForSend(50), ForRecv(50)]
public class LeaveGuildFieldReq : Record
{
    public const short OP = 50;
}

[ProtoContract, ForSend(52), ForRecv(52)]
public class LeaveGuildFieldRes : Record
{
    public const short OP = 52;
}

[ProtoContract, ForSend(3803), ForRecv(3803)]
public class MapTransportReq : Record
{
    public const short OP = 3803;

    [ProtoMember(1, IsRequired = true)] public int transportId { get; set; }
}

[ProtoContract, ForSend(3808), ForRecv(3808)]
public class MapTransportRes : Record
{
    public const short OP = 3808;
}

[ProtoContract, ForSend(3807), ForRecv(3807)]
public class NewMainCityNty : Record
{
    public const short OP = 3807;

    /// <summary>
    /// One id, where OpenMainCityNty has a list under the same number; a handler has to add this
    /// one and not replace its list with it.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
}

[ProtoContract, ForSend(3805), ForRecv(3805)]
public class OpenMainCityNty : Record
{
    public const short OP = 3805;

    [ProtoMember(1)] public List<int> ids { get; } = [];
}

[ProtoContract, ForSend(48), ForRecv(48)]
public class EnterGuildFieldReq : Record
{
    public const short OP = 48;
}

[ProtoContract, ForSend(49), ForRecv(49)]
public class EnterGuildFieldRes : Record
{
    public const short OP = 49;
}

[ProtoContract, ForSend(680), ForRecv(680)]
public class EnterMainCityReq : Record
{
    public const short OP = 680;

    [ProtoMember(1, IsRequired = true)] public int cityId { get; set; }
}

[ProtoContract, ForSend(3806), ForRecv(3806)]
public class EnterMainCityRes : Record
{
    public const short OP = 3806;

    [ProtoMember(1, IsRequired = true)] public int cityId { get; set; }
}

[ProtoContract]
public class FightRecord : Record
{
    /// <summary>
    /// Held as text, and the type fixes no format, so neither sorting nor subtracting it is
    /// possible without knowing how it was written.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public string time { get; set; }
    [ProtoMember(2, IsRequired = true)] public long fromId { get; set; }
    [ProtoMember(3, IsRequired = true)] public string fromName { get; set; }
    [ProtoMember(4, IsRequired = true)] public int fromWinCount { get; set; }
    [ProtoMember(5, IsRequired = true)] public long toId { get; set; }
    [ProtoMember(6, IsRequired = true)] public string toName { get; set; }
    [ProtoMember(7, IsRequired = true)] public int toWinCount { get; set; }
    /// <summary>
    /// Compare with fromId and toId to find the winning side; the names and win counts do not
    /// settle it.
    /// </summary>
    [ProtoMember(8, IsRequired = true)] public long winnerId { get; set; }
}

[ProtoContract]
public class GuildInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public string guildName { get; set; }
    [ProtoMember(2)] public List<int> titles { get; } = [];
}

[ProtoContract, ForSend(33), ForRecv(33)]
public class RoleInfoBroadcastNty : Record
{
    public const short OP = 33;

    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2, IsRequired = true)] public long roleId { get; set; }
    /// <summary>
    /// Both values travel as text whatever has changed, so a number must be formatted by the sender
    /// and parsed by the reader, with type telling which kind of value it is.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public string oldValue { get; set; }
    [ProtoMember(4, IsRequired = true)] public string newValue { get; set; }
    /// <summary>
    /// Null unless sent, so check it before reading guildName. The titles list inside is never
    /// null, only empty.
    /// </summary>
    [ProtoMember(5)] public GuildInfo guildInfo { get; set; }
}

[ProtoContract]
public class EffectTargetInfo : Record
{
    [ProtoMember(1)] public long targetId { get; set; }
    [ProtoMember(2)] public bool knocked { get; set; }
    [ProtoMember(3), DefaultValue("")] public string hitAction { get; set; } = "";
    /// <summary>
    /// Null means that no position was sent, which differs from a Pos whose coordinates are all 0:
    /// that one still arrives as an object.
    /// </summary>
    [ProtoMember(4)] public Pos toPos { get; set; }
    /// <summary>
    /// The one required member here, so a priority of 0 is written while the others disappear at
    /// their defaults.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public int curAniPri { get; set; }
    [ProtoMember(6)] public int oldManageState { get; set; }
    [ProtoMember(7)] public int mgrSn { get; set; }
    [ProtoMember(8)] public bool isParry { get; set; }
}

[ProtoContract]
public class GuideInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int guideGroupId { get; set; }
    [ProtoMember(2)] public int completeTimes { get; set; }
}

[ProtoContract, ForSend(604), ForRecv(604)]
public class GuideLoginPush : Record
{
    public const short OP = 604;

    [ProtoMember(1)] public List<GuideInfo> guideInfos { get; } = [];
    /// <summary>
    /// The same element type as guideInfos, told apart only by number 2. Nothing in the type keeps
    /// a guideGroupId from appearing in both lists, so don't join them without checking for
    /// duplicates.
    /// </summary>
    [ProtoMember(2)] public List<GuideInfo> notCompleteGuideGroupInfos { get; } = [];
}

[ProtoContract, ForSend(951), ForRecv(951)]
public class RoleLayerChangedReport : Record
{
    public const short OP = 951;

    [ProtoMember(1, IsRequired = true)] public int layer { get; set; }
}

[ProtoContract, ForSend(569), ForRecv(569)]
public class RoleRotateReq : Record
{
    public const short OP = 569;

    [ProtoMember(1, IsRequired = true)] public Vector2 vector { get; set; }
}

[ProtoContract, ForSend(515), ForRecv(515)]
public class SwitchMapReq : Record
{
    public const short OP = 515;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(517), ForRecv(517)]
public class SwitchMapRes : Record
{
    public const short OP = 517;

    /// <summary>
    /// The old and new map ids are both sent, so the receiver can tell which map to leave without
    /// relying on its own record.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int oldMapId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int newMapId { get; set; }
    [ProtoMember(3, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(4)] public int mapLayer { get; set; }
    [ProtoMember(5)] public Vector2 vector { get; set; }
    /// <summary>
    /// The role's own object comes apart from otherObjs, so a receiver must handle both to have the
    /// full scene. This one can be null, while otherObjs can only be empty.
    /// </summary>
    [ProtoMember(6)] public MapObjInfo selfObj { get; set; }
    [ProtoMember(7)] public List<MapObjInfo> otherObjs { get; } = [];
    [ProtoMember(8)] public int transformId { get; set; }
}

[ProtoContract, ForSend(493), ForRecv(493)]
public class TimeSyncNty : Record
{
    public const short OP = 493;

    [ProtoMember(1)] public int sequenceNo { get; set; }
    /// <summary>
    /// Starts at 1, and DefaultValue agrees, so a 1 is not sent and the reader's initializer
    /// supplies it, while a 0 is sent. Change the two together.
    /// </summary>
    [ProtoMember(2), DefaultValue(1L)] public long serverTime { get; set; } = 1;
}

[ProtoContract, ForSend(637), ForRecv(637)]
public class TimeSyncReport : Record
{
    public const short OP = 637;

    /// <summary>
    /// TimeSyncNty has a sequenceNo too, so a report can be matched to a notice by this number and
    /// not by order of arrival.
    /// </summary>
    [ProtoMember(1)] public int sequenceNo { get; set; }
    [ProtoMember(2), DefaultValue(1L)] public long clientTime { get; set; } = 1;
}

[ProtoContract, ForSend(3819), ForRecv(3819)]
public class SyncPosToPy : Record
{
    public const short OP = 3819;

    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos toPos { get; set; }
    /// <summary>
    /// Sent beside toPos because coordinates mean nothing without the map they belong to.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(3820), ForRecv(3820)]
public class SyncHttpInfoToPy : Record
{
    public const short OP = 3820;

    /// <summary>
    /// An int and not a bool, and required, so 0 is written as well and the reader sees the exact
    /// number the sender set.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int succ { get; set; }
    [ProtoMember(2, IsRequired = true)] public string detailInfo { get; set; }
    [ProtoMember(3, IsRequired = true)] public int sdkType { get; set; }
    [ProtoMember(4, IsRequired = true)] public string url { get; set; }
    /// <summary>
    /// Like the other strings here it is null until set, and a null is not sent despite being
    /// required; the reader then finds null as well.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public string postFields { get; set; }
    [ProtoMember(6, IsRequired = true)] public int requestType { get; set; }
    [ProtoMember(7, IsRequired = true)] public string postBack { get; set; }
}
