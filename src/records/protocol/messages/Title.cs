/*
 * Defines the protobuf-net messages that carry titles and their progress. A message with an opcode
 * repeats the same number in ForSend, ForRecv and OP, so the three change together. TitleInfo and
 * TitleProgress have no opcode and travel as list elements inside those messages. Data is matched
 * by field number, so renaming a property leaves the wire format alone while renumbering one
 * breaks it.
 */
namespace Package;

[ProtoContract]
public class TitleInfo : Record
{
    /// <summary>
    /// IsRequired writes the id even when it is 0, a value protobuf-net would otherwise leave out.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int titleId { get; set; }
    [ProtoMember(2)] public int remainTime { get; set; } // seconds
    [ProtoMember(3)] public bool lookFlag { get; set; }
}

[ProtoContract]
public class TitleId : Record
{
    [ProtoMember(1)] public int titleId { get; set; }
}

[ProtoContract, ForSend(6521), ForRecv(6521)]
public class TitleInfoLoginPush : Record
{
    public const short OP = 6521;

    [ProtoMember(1)] public List<TitleInfo> infos { get; } = [];
    [ProtoMember(2)] public int currId { get; set; } // 0: none
    [ProtoMember(3)] public int svrTime { get; set; }
}

[ProtoContract, ForSend(6668), ForRecv(6668)]
public class TitleChangeNty : Record
{
    public const short OP = 6668;

    [ProtoMember(1)] public List<TitleInfo> infos { get; } = [];
    [ProtoMember(2)] public int currId { get; set; } // 0: none
    [ProtoMember(3)] public int svrTime { get; set; }
}

[ProtoContract, ForSend(8839), ForRecv(8839)]
public class SvrRemoveNty : Record
{
    public const short OP = 8839;

    [ProtoMember(1, IsRequired = true)] public int titleId { get; set; }
    [ProtoMember(2)] public int currId { get; set; } // 0: none
}

[ProtoContract]
public class TitleProgress : Record
{
    [ProtoMember(1, IsRequired = true)] public int titleId { get; set; }
    /// <summary>
    /// The initial value and the declared default must both stay -1: that value is left off the
    /// wire and an absent field reads back as -1, while a real progress of 0 is sent.
    /// </summary>
    [ProtoMember(2), DefaultValue(-1)] public int curProgress { get; set; } = -1;
}

[ProtoContract, ForSend(5162), ForRecv(5162)]
public class TitleProgressLoginPush : Record
{
    public const short OP = 5162;

    [ProtoMember(1)] public List<TitleProgress> progress { get; } = [];
}

[ProtoContract, ForSend(7621), ForRecv(7621)]
public class TitleProgressNty : Record
{
    public const short OP = 7621;

    [ProtoMember(1)] public List<TitleProgress> progress { get; } = [];
}

[ProtoContract]
public class TitleDurationType : Record
{
    /// <summary>
    /// Numbering starts at 1, so default(ENUM), which is 0, matches no named value.
    /// </summary>
    public enum ENUM
    {
        TimeLimit = 1,
        Temporary = 2,
        Forever = 3,
    }
}
