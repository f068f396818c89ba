/*
 * Configuration tables of mounts, their souls, wings, fashion and titles, as rows that
 * protobuf-net reads and writes by tag number. The rows have no methods; numbers tie them
 * together, and RefersTo names the table that a number points into, such as Attrs for attributes,
 * Items for materials and WingBody for wing models. In wingLv the id repeats, so the id alone
 * doesn't settle on a row there. An optional number that is 0 is left out and reads as 0 again, so
 * where 0 has a meaning, an absent column has it too.
 */
namespace GameData;

/// <summary>Mounts. Rows of one type are the grades of one mount.</summary>
[ProtoContract]
public class ZuoQiDengJie : Record
{
    /// <summary>
    /// Key of the grade, not of the mount: three grades of one mount are three ids with the same
    /// type.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; } // the mount
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5), RefersTo<Attrs>] public int qualityid { get; set; } // Attrs row
    [ProtoMember(6), RefersTo<Attrs>] public int growid { get; set; } // Attrs row, for each level
    [ProtoMember(7), RefersTo<AvatarModel>] public int model { get; set; }
    /// <summary>
    /// Left out of the data it reads as 0, which marks the last grade.
    /// </summary>
    [ProtoMember(8)] public int num { get; set; } // what the next grade takes; 0: there is none
    [ProtoMember(9)] public List<int> limits { get; } = []; // attack and health at most
    [ProtoMember(10), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(11), RefersTo<Icon>] public int iconWord { get; set; }
    [ProtoMember(12)] public int advancedStep { get; set; }
    [ProtoMember(13), RefersTo<ChineseData>] public int wordway { get; set; }
}

/// <summary>Levels of mounts.</summary>
[ProtoContract]
public class ZuoQiDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int exp { get; set; }
}

/// <summary>Skills of mounts, by book.</summary>
[ProtoContract]
public class ZuoQiJiNeng : Record
{
    /// <summary>
    /// The key is the item number of the book, so a book leads to its row without a column in
    /// between.
    /// </summary>
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int id { get; set; }
    [ProtoMember(3)] public List<int> skill { get; } = [];
    [ProtoMember(4)] public int effect { get; set; }
    [ProtoMember(5)] public List<int> qualitylv { get; } = [];
    [ProtoMember(6)] public int style { get; set; }
}

/// <summary>What a mount's skill takes to rise, by quality and level.</summary>
[ProtoContract]
public class JiNengPinZhiHeDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int qualitylv { get; set; }
    [ProtoMember(3)] public int up { get; set; }
    [ProtoMember(4)] public int down { get; set; }
    [ProtoMember(5)] public int quality { get; set; }
    [ProtoMember(6)] public int lv { get; set; }
}

/// <summary>Frames of mounts, and what is left of them.</summary>
[ProtoContract]
public class TouXiangKuangYanSe : Record
{
    [ProtoMember(2, IsRequired = true)] public int iconWord { get; set; }
    [ProtoMember(3)] public int framecolor { get; set; }
    [ProtoMember(4)] public int num { get; set; } // places for skills
    /// <summary>
    /// Numbers of DiaoLuo rows, not of items, so what is gained has to be looked up there.
    /// </summary>
    [ProtoMember(5), RefersTo<DiaoLuo>] public List<int> drop { get; } = []; // when broken up
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> anotherdrop { get; } = [];
}

/// <summary>Settings of mounts, by name.</summary>
[ProtoContract]
public class ZuoQiJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Text whatever the setting is, so a reader has to parse numbers, and a single value is a list
    /// of one.
    /// </summary>
    [ProtoMember(3)] public List<string> value { get; } = [];
}

/// <summary>What souls of mounts eat.</summary>
[ProtoContract]
public class MountSoulItemInfo : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int itemId { get; set; }
    [ProtoMember(3)] public int experience { get; set; }
}

/// <summary>Levels of the souls.</summary>
[ProtoContract]
public class MountSoulLv : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int experience { get; set; }
    [ProtoMember(4)] public List<int> attrType { get; } = [];
    /// <summary>
    /// Protobuf keeps the order of a list, and an entry has no key of its own, so its place is all
    /// that can tie it to an entry of attrType. Insert or remove in both lists together.
    /// </summary>
    [ProtoMember(5)] public List<int> attrValue { get; } = [];
}

/// <summary>Stages of the souls.</summary>
[ProtoContract]
public class MountSoulAdvanced : Record
{
    [ProtoMember(2, IsRequired = true)] public int advanced { get; set; }
    [ProtoMember(3)] public int needLv { get; set; }
    [ProtoMember(4), RefersTo<Items>] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public List<int> attrType { get; } = [];
    [ProtoMember(7)] public List<int> attrValue { get; } = [];
    [ProtoMember(8)] public int slot { get; set; }
    [ProtoMember(9)] public int addition { get; set; }
}

/// <summary>Wings.</summary>
[ProtoContract, CfgIndices("id")]
public class wings : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4, IsRequired = true), RefersTo<WingBody>] public int model { get; set; }
    [ProtoMember(5)] public List<ActivationPair> activation { get; } = [];
    [ProtoMember(6, IsRequired = true), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(7, IsRequired = true)] public string name { get; set; }
    [ProtoMember(8)] public int color { get; set; }
    [ProtoMember(9)] public int time { get; set; } // above 0: for a while

    /// <summary>
    /// One item and its number. The pairs are a list and not a dictionary, so they keep their
    /// order, may repeat an item, and have to be scanned to find one.
    /// </summary>
    [ProtoContract]
    public class ActivationPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Levels of wings. The id repeats, so rows are looked for by both.</summary>
[ProtoContract, RepeatedKey]
public class wingLv : Record
{
    /// <summary>
    /// Id 7 with lv 1 and id 7 with lv 2 are two rows; a dictionary by id alone couldn't hold both.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int JobLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// Follow it together with the same id. A row with lv 10 and nextLv 10 ends the chain, so a
    /// loop has to stop when the two are equal, or it would stay on that row for ever.
    /// </summary>
    [ProtoMember(5)] public int nextLv { get; set; } // the same: the highest
    [ProtoMember(6)] public List<UpdatePair> update { get; } = [];
    [ProtoMember(7), RefersTo<Attrs>] public int templateId { get; set; } // Attrs row
    [ProtoMember(8, IsRequired = true), RefersTo<WingBody>] public int model { get; set; }
    [ProtoMember(9, IsRequired = true), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(10, IsRequired = true)] public string name { get; set; }
    [ProtoMember(11)] public int color { get; set; }

    [ProtoContract]
    public class UpdatePair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Fashion.</summary>
[ProtoContract]
public class ShiZhuangXiTong : Record
{
    /// <summary>
    /// Text, as Items.fashionId is, so 01 and 1 would be two different keys.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string ID { get; set; }
    [ProtoMember(3)] public int career { get; set; }
    [ProtoMember(4), RefersTo<Items>] public int itemsID { get; set; }
    [ProtoMember(5)] public int kind { get; set; } // 1, 2 clothes, 3 an effect
    [ProtoMember(6)] public int quality { get; set; } // 1: for a while
    [ProtoMember(7), RefersTo<ChineseData>] public int title { get; set; }
    [ProtoMember(8), RefersTo<Attrs>] public int gainProperty { get; set; } // Attrs row
    [ProtoMember(9)] public int mallID { get; set; } // the commodity that brings it
    [ProtoMember(10)] public int model { get; set; }
    /// <summary>
    /// Any number but 0 counts as yes, so test it against 0 and not against 1.
    /// </summary>
    [ProtoMember(11)] public int IsModelChange { get; set; } // not 0: replaces the whole model
}

/// <summary>Titles.</summary>
[ProtoContract]
public class ChengHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// All careers are 3 here but 0 and 999 in Items.career, so the two columns can't be compared
    /// directly. Being required, a 0 is written too.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int belong { get; set; } // career; 3: all
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int displayWay { get; set; } // 1 a text, 2 a picture
    /// <summary>
    /// The table depends on displayWay: 120 is row 120 of ChineseData with a displayWay of 1, and
    /// row 120 of Icon with 2. With another value neither reference applies. Because of nameof,
    /// renaming displayWay without changing these conditions fails to compile.
    /// </summary>
    [ProtoMember(6), RefersTo<ChineseData>(If = nameof(displayWay), Is = 1), RefersTo<Icon>(If = nameof(displayWay), Is = 2)] public int icon { get; set; }
    [ProtoMember(7)] public int condition { get; set; } // 2 an arena tier, 10 a dungeon, else a number
    [ProtoMember(8)] public int size { get; set; }
    /// <summary>
    /// Hiding takes an explicit -1, as an absent column reads as 0.
    /// </summary>
    [ProtoMember(9)] public int schedule { get; set; } // -1: not shown
    [ProtoMember(10), RefersTo<ChineseData>] public int introduction { get; set; }
    [ProtoMember(11)] public int duration { get; set; } // seconds; 0: for good
    [ProtoMember(12), RefersTo<Attrs>] public int gainProperty { get; set; } // Attrs row
    [ProtoMember(13), RefersTo<ChineseData>] public int gainIntroduction { get; set; }
    [ProtoMember(14, IsRequired = true)] public int sort { get; set; }
    [ProtoMember(15), RefersTo<ChineseData>] public int nameId { get; set; }
    /// <summary>
    /// Of two titles with type 4 one takes the place of the other; two with type 0 leave each other
    /// alone.
    /// </summary>
    [ProtoMember(16)] public int type { get; set; } // those of one type replace each other; 0: none
    [ProtoMember(17)] public int replaceable { get; set; }
    [ProtoMember(18)] public int superposition { get; set; }
}

/// <summary>Where titles show.</summary>
[ProtoContract]
public class ChengHaoXianShi : Record
{
    [ProtoMember(1, IsRequired = true)] public string area { get; set; }
    [ProtoMember(2, IsRequired = true)] public string myName { get; set; }
    [ProtoMember(3, IsRequired = true)] public string otherName { get; set; }
}

/// <summary>Fashion.</summary>
[ProtoContract]
public class SShiZhuang : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int itemId { get; set; }
    [ProtoMember(4)] public int career { get; set; }
    [ProtoMember(5)] public int Price2 { get; set; }
    [ProtoMember(6)] public int Price3 { get; set; }
}

/// <summary>Titles for achievements.</summary>
[ProtoContract]
public class AchieveTitle : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int titleId { get; set; }
    [ProtoMember(5)] public List<int> param1 { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string param2 { get; set; } = "";
}

/// <summary>Wings.</summary>
[ProtoContract]
public class ChiPang : Record
{
    /// <summary>
    /// Tags 2 and 6 have no property here. Before giving one to a new column, make sure that no
    /// stored data still uses it.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int color { get; set; }
    [ProtoMember(4)] public List<int> type { get; } = [];
    [ProtoMember(5)] public List<int> addlevel { get; } = [];
    [ProtoMember(7)] public List<int> nun { get; } = [];
}

/// <summary>Wings.</summary>
[ProtoContract, CfgIndices("id")]
public class wing : Record
{
    /// <summary>
    /// The columns up to name match those of wings, but each tag is one lower: type is 2 here and 3
    /// there, activation 4 here and 5 there. Data written for one table therefore can't be read as
    /// the other.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3, IsRequired = true)] public int model { get; set; }
    [ProtoMember(4)] public List<ActivationPair> activation { get; } = [];
    [ProtoMember(5, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(6, IsRequired = true)] public string name { get; set; }

    [ProtoContract]
    public class ActivationPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Looks of wings.</summary>
[ProtoContract]
public class wingshapes : Record
{
    /// <summary>
    /// Tag 1 is the level and tag 2 the id. Both are ints, so swapping the tags would raise no
    /// error but exchange the values.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
}

/// <summary>Washing of wings.</summary>
[ProtoContract]
public class WingWash : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> attrType { get; } = [];
    [ProtoMember(4)] public List<int> attrMaxLimit { get; } = [];
    /// <summary>
    /// Text, unlike the limits above, so the range has to be parsed; an absent one reads as empty
    /// text, which the parser must expect.
    /// </summary>
    [ProtoMember(5), DefaultValue("")] public string WashRange { get; set; } = "";
    [ProtoMember(6)] public List<int> Cost { get; } = [];
    [ProtoMember(7)] public List<int> Num { get; } = [];
    [ProtoMember(8)] public List<int> colorRange { get; } = [];
    [ProtoMember(9)] public List<string> color { get; } = [];
}
