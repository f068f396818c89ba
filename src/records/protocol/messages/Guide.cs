/*
 * Defines the messages for guide progress, the stronger scores and tutorial text as protobuf-net
 * contracts without logic. Each class that has an OP constant is a whole message whose OP equals
 * its ForSend and ForRecv numbers; the others are parts or hold an enum.
 */
namespace Package;

[ProtoContract, ForSend(1800), ForRecv(1800)]
public class SaveGuideInfoReq : Record
{
    public const short OP = 1800;

    [ProtoMember(1, IsRequired = true)] public int guideGroupId { get; set; }
}

/// <summary>
/// The response number 663 is far from the request's 1800, while 1801 answers 783, so neighbouring
/// numbers do not mark a pair.
/// </summary>
[ProtoContract, ForSend(663), ForRecv(663)]
public class SaveGuideInfoRes : Record
{
    public const short OP = 663;
}

[ProtoContract, ForSend(783), ForRecv(783)]
public class SaveNotCompleteReq : Record
{
    public const short OP = 783;

    [ProtoMember(1, IsRequired = true)] public int guideGroupId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int guideStep { get; set; }
}

[ProtoContract, ForSend(1801), ForRecv(1801)]
public class SaveNotCompleteRes : Record
{
    public const short OP = 1801;
}

[ProtoContract]
public class StrongerInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2)] public int score { get; set; }
}

[ProtoContract, ForSend(679), ForRecv(679)]
public class StrongLoginPush : Record
{
    public const short OP = 679;

    [ProtoMember(1)] public List<StrongerInfo> strongerInfos { get; } = [];
}

[ProtoContract, ForSend(674), ForRecv(674)]
public class StrongerInfoReq : Record
{
    public const short OP = 674;
}

/// <summary>
/// StrongLoginPush, this class and StrongerInfoAnyTimeRes share one layout, so only the numbers
/// 679, 677 and 968 tell them apart.
/// </summary>
[ProtoContract, ForSend(677), ForRecv(677)]
public class StrongerInfoRes : Record
{
    public const short OP = 677;

    [ProtoMember(1)] public List<StrongerInfo> strongerInfos { get; } = [];
}

[ProtoContract, ForSend(967), ForRecv(967)]
public class StrongerInfoAnyTimeReq : Record
{
    public const short OP = 967;
}

[ProtoContract, ForSend(968), ForRecv(968)]
public class StrongerInfoAnyTimeRes : Record
{
    public const short OP = 968;

    [ProtoMember(1)] public List<StrongerInfo> strongerInfos { get; } = [];
}

[ProtoContract]
public class StrongerPowerType : Record
{
    /// <summary>
    /// Numbering starts at 1, so an unset PowerType is 0 and matches no name. StrongerInfo.type is
    /// a plain int and is not tied to this enum by the compiler.
    /// </summary>
    public enum PowerType
    {
        EQUIPQUALITY = 1,
        INTENSIFYLEVEL = 2,
        GEMLEVEL = 3,
        SKILLLEVEL = 4,
        PETLEVEL = 5,
        PETSTAR = 6,
        PETSKILL = 7,
    }
}

[ProtoContract, ForSend(168), ForRecv(168)]
public class TutorialMsg : Record
{
    public const short OP = 168;

    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Null when the sender omits it, so test it before reading the texts.
    /// </summary>
    [ProtoMember(2)] public Info info { get; set; }

    [ProtoContract]
    public class Info : Record
    {
        [ProtoMember(1, IsRequired = true)] public string brief_info { get; set; }
        [ProtoMember(2, IsRequired = true)] public string info { get; set; }
    }
}
