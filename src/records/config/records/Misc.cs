/*
 * Small configuration tables without a common subject, such as settings, runes and diary lines,
 * stored with protobuf-net. The rows hold data and no logic, and the tables don't refer to each
 * other. What a column reads as when the data lacks it is settled here: the initializer where
 * there is one, otherwise 0 for numbers and null for texts. A DefaultValue and its initializer
 * therefore have to stay equal.
 */
namespace GameData;

/// <summary>A row with every kind of column.</summary>
[ProtoContract]
public class Cfg1 : Record
{
    /// <summary>
    /// Tags begin at 3 and skip 8. They may have gaps, but a number in use must stay with its
    /// column.
    /// </summary>
    [ProtoMember(3)] public int val1 { get; set; }
    [ProtoMember(4, IsRequired = true)] public long val2 { get; set; }
    [ProtoMember(5, IsRequired = true)] public int indexedVal { get; set; }
    /// <summary>
    /// DefaultValue(true) makes protobuf-net leave out true, and the initializer puts it back: a
    /// row with true stores nothing and reads as true, a row with false stores false. Without the
    /// initializer the first would read as false.
    /// </summary>
    [ProtoMember(6), DefaultValue(true)] public bool boolVal { get; set; } = true;
    [ProtoMember(7)] public float floatVal { get; set; }
    [ProtoMember(9)] public List<string> text { get; } = [];
    [ProtoMember(10)] public List<ThedictPair> theDict { get; } = [];

    [ProtoContract]
    public class ThedictPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>A row with nothing but its key.</summary>
[ProtoContract]
public class Cfg2 : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
}

/// <summary>Settings with their texts.</summary>
[ProtoContract]
public class JiChuPeiZhi : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int refreshTime { get; set; }
    [ProtoMember(4)] public int description { get; set; }
    [ProtoMember(5)] public int description2 { get; set; }
    [ProtoMember(6)] public int description3 { get; set; }
    [ProtoMember(7)] public int description4 { get; set; }
}

/// <summary>A list of keys.</summary>
[ProtoContract]
public class FenBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
}

/// <summary>Settings, by name.</summary>
[ProtoContract]
public class JiChuSheZhi : Record
{
    /// <summary>
    /// Has no initializer, unlike value, so it is null until the data sets it.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Parameters of calculations.</summary>
[ProtoContract]
public class JiSuanJiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3)] public List<int> parameter { get; } = [];
    [ProtoMember(4)] public List<int> value { get; } = [];
}

/// <summary>Runes by position.</summary>
[ProtoContract, CfgIndices("id")]
public class Sheet1 : Record
{
    /// <summary>
    /// CfgIndices names this column by a string, so a rename has to be made there too.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public List<int> position { get; } = [];
    [ProtoMember(4)] public int runeType { get; set; }
    [ProtoMember(5)] public int runeAttr { get; set; }
    [ProtoMember(6)] public List<int> runeValue { get; } = [];
    [ProtoMember(7)] public List<int> runeValueWeight { get; } = [];
    [ProtoMember(8)] public float floatingValue { get; set; }
    [ProtoMember(9)] public float floatingStand { get; set; }
}

/// <summary>What further places cost.</summary>
[ProtoContract, CfgIndices("id")]
public class Sheet3 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int deblockingCostType { get; set; }
    [ProtoMember(3)] public int deblockingCost { get; set; }
}

/// <summary>Lines of the diary.</summary>
[ProtoContract]
public class RiZhi : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventType { get; set; } = "";
    /// <summary>
    /// Text, so a numeric id has to be parsed before it is compared with an int.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string eventId { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string depict { get; set; } = "";
}

/// <summary>A list of texts.</summary>
[ProtoContract]
public class ZhongWenSheet : Record
{
    /// <summary>
    /// The one column of the row is a number, at tag 3 and not at 2 as in Cfg2.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
}
