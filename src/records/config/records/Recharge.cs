/*
 * Holds the configuration rows for recharging: the amounts, the ways to pay, the names left out of
 * the count and the weekly offers. The classes are plain protobuf data without logic, and none of
 * them declares a reference to another table.
 */
namespace GameData;

/// <summary>Amounts to recharge.</summary>
[ProtoContract, CfgIndices("id")]
public class Chongzhi : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int name { get; set; }
    [ProtoMember(3)] public int chance { get; set; }
    [ProtoMember(4)] public int rule { get; set; }
    [ProtoMember(5)] public int give { get; set; }
}

/// <summary>Ways to recharge.</summary>
[ProtoContract]
public class ChongZhiFangShi : Record
{
    /// <summary>
    /// Three numbers could pass for a key here: indexes, ID and order are separate members, so a
    /// lookup has to name the one it means.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int indexes { get; set; }
    [ProtoMember(3, IsRequired = true)] public int open { get; set; }
    [ProtoMember(4, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(5, IsRequired = true)] public int result { get; set; }
    [ProtoMember(6, IsRequired = true)] public int order { get; set; }
    [ProtoMember(7, IsRequired = true)] public int channel { get; set; }
    /// <summary>
    /// A binary float: a price such as 0.1 is held only nearly, so compare with a margin.
    /// </summary>
    [ProtoMember(8, IsRequired = true)] public float rmb { get; set; }
    [ProtoMember(9)] public List<DropidPair> dropID { get; } = [];
    [ProtoMember(10, IsRequired = true)] public int diamonds { get; set; }
    [ProtoMember(11)] public int vip { get; set; }
    [ProtoMember(12)] public int activity { get; set; }
    [ProtoMember(13)] public int addDiamonds { get; set; }
    [ProtoMember(14)] public int firstDiamonds { get; set; }
    [ProtoMember(15)] public int diamondsIcon { get; set; }

    [ProtoContract]
    public class DropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Text and not a number, empty when unset.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>What doesn't count as a recharge.</summary>
[ProtoContract]
public class ChongZhiTiChu : Record
{
    /// <summary>
    /// Null until read, as it has no initializer.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
}

/// <summary>Weekly recharges.</summary>
[ProtoContract]
public class MeiZhouChongZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    /// <summary>
    /// The lists are independent members, and nothing in the type keeps their lengths equal.
    /// </summary>
    [ProtoMember(3)] public List<int> value { get; } = [];
    [ProtoMember(4)] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
    [ProtoMember(6, IsRequired = true)] public int isopen { get; set; }
    [ProtoMember(7)] public List<int> limittime { get; } = [];
}
