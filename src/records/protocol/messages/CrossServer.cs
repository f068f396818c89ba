/*
 * Defines the messages for login and for entering a cross-server service, alone or as a team. A
 * single player sends EnterCrossServiceReq with an id and token, and the reply names a host. For a
 * team, a start notice carries the dungeon, token and countdown, members send agree or refuse,
 * each answer is relayed with its roleId, and a confirm notice carries the joint result. The
 * message numbers don't follow that sequence: start is 19107, answer 19109, relay 19110 and
 * confirm 19108.
 */
namespace Package;

[ProtoContract, ForSend(19101), ForRecv(19101)]
public class CrossActiveCenterLoginPush : Record
{
    public const short OP = 19101;

    [ProtoMember(1)] public List<CrossActiveCenterInfo> activeInfos { get; } = [];
    [ProtoMember(2)] public long serverTime { get; set; }
    [ProtoMember(3)] public bool isOpen { get; set; }
}

[ProtoContract, ForSend(19102), ForRecv(19102)]
public class CrossActiveChangeNty : Record
{
    public const short OP = 19102;

    /// <summary>
    /// The same element type as in CrossActiveCenterLoginPush, so one routine can apply both.
    /// Unlike that message, this one has no isOpen, so a handler must not take its absence for
    /// "closed".
    /// </summary>
    [ProtoMember(1)] public List<CrossActiveCenterInfo> activeInfos { get; } = [];
    [ProtoMember(2)] public long serverTime { get; set; }
}

[ProtoContract]
public class CrossActiveCenterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; } // 1 guild war, 2 arena, 3 battlefield, 4 pyramid, 5 world boss
    /// <summary>
    /// ActiveStatus.AS starts at 1, so an entry read without this field holds 0, which matches none
    /// of the states.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public ActiveStatus.AS status { get; set => field = Listed(value); }
    [ProtoMember(3)] public int remainTimes { get; set; }
    /// <summary>
    /// For example "0,6" stands for Sunday and Saturday, the same numbering as .NET's DayOfWeek.
    /// The initializer keeps it non-null when the field is absent.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string openDays { get; set; } = ""; // weekdays split by ","; 0: Sunday
    [ProtoMember(5), DefaultValue("")] public string openTimes { get; set; } = "";

    [ProtoContract]
    public class ActiveStatus : Record
    {
        public enum AS
        {
            Wait = 1,
            Start = 2,
            Close = 3,
            NotOpen = 4,
            PrepareOpen = 5,
        }
    }
}

[ProtoContract, ForSend(19103), ForRecv(19103)]
public class EnterCrossServiceReq : Record
{
    public const short OP = 19103;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string token { get; set; } = "";
}

[ProtoContract, ForSend(19105), ForRecv(19105)]
public class EnterCrossServiceRes : Record
{
    public const short OP = 19105;

    [ProtoMember(1, IsRequired = true)] public string host { get; set; }
}

[ProtoContract, ForSend(19113), ForRecv(19113)]
public class LeaveOriginServiceReq : Record
{
    public const short OP = 19113;
}

[ProtoContract, ForSend(19104), ForRecv(19104)]
public class GetCrossServiceInfoReq : Record
{
    public const short OP = 19104;
}

[ProtoContract, ForSend(512), ForRecv(512)]
public class LoginAuthRes : Record
{
    public const short OP = 512;

    [ProtoMember(1, IsRequired = true)] public string account { get; set; }
    [ProtoMember(2)] public List<RoleBriefInfo> roles { get; } = [];
    [ProtoMember(3)] public int nowServerTime { get; set; }
    [ProtoMember(4), DefaultValue("")] public string sdkRes { get; set; } = "";
    [ProtoMember(5)] public int nowServerTime_diif { get; set; }
    /// <summary>
    /// false is omitted on the wire, so a missing field means false. LoginRes has a flag of the
    /// same name under number 4, not 6.
    /// </summary>
    [ProtoMember(6)] public bool isCross { get; set; }
}

[ProtoContract, ForSend(339), ForRecv(339)]
public class LoginReq : Record
{
    public const short OP = 339;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int sdkType { get; set; }
    [ProtoMember(3)] public int verifyNum { get; set; }
}

[ProtoContract, ForSend(341), ForRecv(341)]
public class LoginRes : Record
{
    public const short OP = 341;

    [ProtoMember(1, IsRequired = true)] public RoleInfo info { get; set; }
    [ProtoMember(2)] public ExtraInfo data { get; set; }
    [ProtoMember(3)] public int createTime { get; set; }
    [ProtoMember(4)] public bool isCross { get; set; }
    [ProtoMember(5), DefaultValue("")] public string geoIp { get; set; } = "";
}

[ProtoContract, ForSend(19107), ForRecv(19107)]
public class TeamStartEnterCrossServiceNty : Record
{
    public const short OP = 19107;

    /// <summary>
    /// DungeonType.ENUM has no member for 0, so an absent field shows as an unnamed value rather
    /// than as some real dungeon type.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The token has number 3 here, 4 in TeamConfirmEnterCrossServiceNty and 2 in
    /// TeamEnterCrossServiceNty, so the bytes of one can't be read as another.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string token { get; set; } = "";
    [ProtoMember(4)] public int cd { get; set; } // seconds
}

[ProtoContract, ForSend(19109), ForRecv(19109)]
public class TeamEnterCrossServiceAnswerReq : Record
{
    public const short OP = 19109;

    /// <summary>
    /// Required, so a refusal is written as an explicit false instead of an empty body.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool agree { get; set; }
}

[ProtoContract, ForSend(19110), ForRecv(19110)]
public class TeamEnterCrossServiceReply2AllNty : Record
{
    public const short OP = 19110;

    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public bool agree { get; set; }
}

[ProtoContract, ForSend(19108), ForRecv(19108)]
public class TeamConfirmEnterCrossServiceNty : Record
{
    public const short OP = 19108;

    [ProtoMember(1, IsRequired = true)] public DungeonType.ENUM dungeonType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Written even when false, which lets the receiver see a failed vote explicitly.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public bool allAgree { get; set; }
    [ProtoMember(4), DefaultValue("")] public string token { get; set; } = "";
}

[ProtoContract, ForSend(19106), ForRecv(19106)]
public class TeamEnterCrossServiceNty : Record
{
    public const short OP = 19106;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string token { get; set; } = "";
}
