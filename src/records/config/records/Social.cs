/*
 * Holds rows of game data for the social side: team targets, broadcasts and their links, chat
 * faces, red packets, friend proposals, letters and names. The classes have no methods; a protobuf
 * serializer fills them, matching each stored value to a property by its ProtoMember number. Rows
 * point to one another by number rather than by object, and RefersTo names the record type that is
 * meant. A broadcast, for instance, takes its text from ChineseData and its links from
 * GuangBoLianJie.
 */
namespace GameData;

/// <summary>What a team can set out for.</summary>
[ProtoContract]
public class DuiWuMuBiao : Record
{
    /// <summary>
    /// The number 2 identifies this field in stored data, so changing it would cut the property off
    /// from rows already written. IsRequired has the value written even when it is 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int Type { get; set; }
    [ProtoMember(4)] public int Group { get; set; }
    [ProtoMember(5)] public int label { get; set; } // 1: at the top of the menu
    /// <summary>
    /// Without a setter, the serializer adds to the list made here, so a row with no entries gives
    /// an empty list, not null.
    /// </summary>
    [ProtoMember(6)] public List<int> FuBen { get; } = [];
    [ProtoMember(7), RefersTo<ChineseData>] public int Word { get; set; }
    [ProtoMember(8)] public int Button { get; set; } // 1: the leader can go there at once
    [ProtoMember(9)] public int Set { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int goal { get; set; }
    [ProtoMember(11), RefersTo<SystemOpen>] public int SystemId { get; set; }
    [ProtoMember(12)] public int Lv { get; set; }
}

/// <summary>Settings of teams, by name.</summary>
[ProtoContract]
public class team : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Attribute and initializer must name the same default: a value equal to the attribute's is
    /// left out when written, and the reader then keeps what the initializer set.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Broadcasts.</summary>
[ProtoContract]
public class GuangBoNeiRong : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int type { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int desc { get; set; } // text with a place for each link
    [ProtoMember(6)] public List<int> scene { get; } = [];
    [ProtoMember(7)] public int times { get; set; }
    [ProtoMember(8)] public int interval { get; set; }
    /// <summary>
    /// Supplies the links for the places in desc, so a text with two places needs two entries here.
    /// </summary>
    [ProtoMember(9), RefersTo<GuangBoLianJie>] public List<int> hitEventId { get; } = []; // GuangBoLianJie rows
    /// <summary>
    /// A row that leaves this out reads as 0 and so is shown in both.
    /// </summary>
    [ProtoMember(10)] public int show { get; set; } // 0 both, 1 across the screen, 2 in the chat
}

/// <summary>Links within broadcasts.</summary>
[ProtoContract]
public class GuangBoLianJie : Record
{
    [ProtoMember(2, IsRequired = true)] public int hitEventId { get; set; }
    [ProtoMember(3)] public int type { get; set; } // 0, 1 what the server says, 2 an item, 3, 4 the name
    [ProtoMember(4), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(5)] public int link { get; set; }
    [ProtoMember(6)] public int @interface { get; set; } // 2: an invitation
    /// <summary>
    /// Reads as 0 when left out, so a row must set another value for its link to be more than plain
    /// text.
    /// </summary>
    [ProtoMember(7)] public int click { get; set; } // 0: plain text
}

/// <summary>Faces of the chat.</summary>
[ProtoContract, CfgIndices("id")]
public class Face : Record
{
    /// <summary>
    /// CfgIndices names this property by a string, which the compiler does not check; rename both
    /// together.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int num { get; set; } // the set
    [ProtoMember(4), RefersTo<Icon>] public int icon { get; set; }
}

/// <summary>Words that nobody may say.</summary>
[ProtoContract]
public class MinGanCiKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string content { get; set; } = "";
}

/// <summary>What red packets are given for.</summary>
[ProtoContract]
public class HongBaoShiJie : Record
{
    [ProtoMember(2, IsRequired = true)] public int Task { get; set; }
    [ProtoMember(3)] public int Type { get; set; }
    [ProtoMember(4)] public List<int> priority { get; } = [];
    [ProtoMember(5)] public int Number { get; set; }
    [ProtoMember(6)] public int Probability { get; set; }
    [ProtoMember(7)] public List<int> Reward { get; } = [];
    [ProtoMember(8)] public int Time { get; set; }
    [ProtoMember(9), RefersTo<ChineseData>] public int Chinese { get; set; }
}

/// <summary>How many friends are proposed. There is one row.</summary>
[ProtoContract]
public class TuiJianHaoYou : Record
{
    [ProtoMember(2)] public List<int> recommendLv { get; } = [];
    [ProtoMember(3)] public int recommendNumber { get; set; }
    [ProtoMember(4)] public int displayNumber { get; set; }
}

/// <summary>Letters.</summary>
[ProtoContract]
public class Mail : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), DefaultValue("")] public string src { get; set; } = "";
    [ProtoMember(5)] public int to { get; set; }
    /// <summary>
    /// Title and text hold the words themselves, where a broadcast holds the number of a
    /// ChineseData row.
    /// </summary>
    [ProtoMember(6), DefaultValue("")] public string title { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string text { get; set; } = "";
    [ProtoMember(8)] public List<int> itemId { get; } = [];
    /// <summary>
    /// Nothing here keeps this list as long as itemId; code that pairs the two by position relies
    /// on the data for that.
    /// </summary>
    [ProtoMember(9)] public List<int> itemNum { get; } = [];
    [ProtoMember(10), DefaultValue("")] public string startTime { get; set; } = "";
    [ProtoMember(11), DefaultValue("")] public string endTime { get; set; } = "";
    [ProtoMember(12)] public int deleteTime { get; set; }
}

/// <summary>Names.</summary>
[ProtoContract]
public class MingZiKu : Record
{
    [ProtoMember(1)] public int familyName { get; set; }
    /// <summary>
    /// Field numbers 2 and 4 are not declared in this class, and the serializer skips them if the
    /// data has them.
    /// </summary>
    [ProtoMember(3)] public int boyName { get; set; }
    [ProtoMember(5)] public int girlName { get; set; }
}
