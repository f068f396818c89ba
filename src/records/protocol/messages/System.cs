/*
 * Defines protobuf-net contracts for text tips, a recovery request and reply, and a set of test
 * messages. Messages with an op number repeat it in ForSend, ForRecv and OP, while PureMsg,
 * TestType and ItemInfo have none. TestNty and TestReq share the TestType.TT operation codes but
 * lay out their parameters differently.
 */
namespace Package;

[ProtoContract]
public class PureMsg : Record
{
    [ProtoMember(1, IsRequired = true)] public string msg { get; set; }
}

[ProtoContract, ForSend(554), ForRecv(554)]
public class StringTipNty : Record
{
    public const short OP = 554;

    /// <summary>
    /// Element order survives the trip, but nothing here ties the length of types to that of
    /// strings, so check both before pairing them by index.
    /// </summary>
    [ProtoMember(1)] public List<int> types { get; } = [];
    [ProtoMember(2)] public List<string> strings { get; } = [];
}

[ProtoContract, ForSend(5763), ForRecv(5763)]
public class SystemRecoveryReq : Record
{
    public const short OP = 5763;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    /// <summary>
    /// A count of 1 is left out and restored by the initializer, while an explicit 0 is sent.
    /// Change the attribute and the initializer together.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int count { get; set; } = 1;
}

[ProtoContract, ForSend(5782), ForRecv(5782)]
public class SystemRecoveryRes : Record
{
    public const short OP = 5782;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> itemInfo { get; } = [];
}

[ProtoContract]
public class TestType : Record
{
    /// <summary>
    /// Starts at 1, so an opType that was never assigned holds 0 and matches no operation.
    /// </summary>
    public enum TT
    {
        SET_ROLE_LV = 1,
        SET_PET_LV = 2,
        ADD_EXP = 3,
        USE_ITEM = 4,
        ENTER_COPY = 5,
        ClI_DRV_COPY_ST = 6,
    }
}

[ProtoContract, ForSend(328), ForRecv(328)]
public class TestNty : Record
{
    public const short OP = 328;

    [ProtoMember(1, IsRequired = true)] public TestType.TT opType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int intParam { get; set; }
    [ProtoMember(3), DefaultValue("")] public string strParam { get; set; } = "";
}

[ProtoContract, ForSend(309), ForRecv(309)]
public class TestReq : Record
{
    public const short OP = 309;

    [ProtoMember(1, IsRequired = true)] public TestType.TT opType { get; set => field = Listed(value); }
    [ProtoMember(2)] public int intParam { get; set; }
    [ProtoMember(3)] public int i3 { get; set; }
    [ProtoMember(4)] public int i4 { get; set; }
    [ProtoMember(5)] public int i5 { get; set; }
    [ProtoMember(6)] public int i6 { get; set; }
    [ProtoMember(7)] public int i7 { get; set; }
    [ProtoMember(8)] public int i8 { get; set; }
    [ProtoMember(9)] public int i9 { get; set; }
    [ProtoMember(10)] public int i10 { get; set; }
    /// <summary>
    /// Tags jump from 10 to 13, and strParam is at tag 3 in TestNty, where this message has i3. The
    /// two bodies are not interchangeable.
    /// </summary>
    [ProtoMember(13), DefaultValue("")] public string strParam { get; set; } = "";
    [ProtoMember(14), DefaultValue("")] public string s2 { get; set; } = "";
}

[ProtoContract, ForSend(311), ForRecv(311)]
public class TestRes : Record
{
    public const short OP = 311;
}

[ProtoContract, ForSend(1162), ForRecv(1162)]
public class TestClientReq : Record
{
    public const short OP = 1162;
}

[ProtoContract, ForSend(1153), ForRecv(1153)]
public class TestClientRes : Record
{
    public const short OP = 1153;

    [ProtoMember(1)] public List<ItemInfo> items { get; } = [];

    /// <summary>
    /// Nested, so it is TestClientRes.ItemInfo to other code. Its desc has no initializer and is
    /// null until assigned.
    /// </summary>
    [ProtoContract]
    public class ItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public int id { get; set; }
        [ProtoMember(2, IsRequired = true)] public int count { get; set; }
        [ProtoMember(3, IsRequired = true)] public string desc { get; set; }
    }
}
