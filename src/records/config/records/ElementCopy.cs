/*
 * Holds the tables for exploring a ball made of blocks, and for what can be found on it, as
 * protobuf-net contracts without methods. YBanKuaiSuoYin describes the ball as a graph, each block
 * naming its neighbours. YGuaiWuKu, YKuangJingKu, YDaoJuKu, YChongWuJiaChengKu, YJiaoSeJiaChengKu
 * and YNengLiangHuiFu hold the possible contents by kind, and share members for probability,
 * description, level bounds and a condition with its values. The same member often has another
 * ProtoMember number in another class, so stored rows can't be moved between classes and numbers
 * must not be copied across.
 */
namespace GameData;

/// <summary>Blocks of the ball on which one explores.</summary>
[ProtoContract]
public class YBanKuaiSuoYin : Record
{
    /// <summary>
    /// A text and not a number, matched exactly against the entries of around. It is null until
    /// set, having no initializer.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string ballId { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    /// <summary>
    /// Holds the ballId of each neighbour, which makes the blocks a graph. Being beside is mutual,
    /// but each block stores its own side of it, so a change to one list needs the same change in
    /// the neighbour's.
    /// </summary>
    [ProtoMember(5)] public List<string> around { get; } = []; // the blocks beside it
    [ProtoMember(6)] public int mine { get; set; }
    /// <summary>
    /// The @ is there because event is a C# keyword; the member's name is "event" to reflection.
    /// </summary>
    [ProtoMember(7)] public List<int> @event { get; } = [];
    [ProtoMember(8)] public List<int> probability { get; } = [];
    [ProtoMember(9)] public int mineProbability { get; set; }
    [ProtoMember(10)] public int pentagon { get; set; } // 1: has five sides
}

/// <summary>Blocks with monsters.</summary>
[ProtoContract]
public class YGuaiWuKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string Name { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int chapterId { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7)] public int depictId { get; set; }
    /// <summary>
    /// Stands apart from lessLevel and maxLevel: this is one level, the other two are the ends of a
    /// range.
    /// </summary>
    [ProtoMember(8)] public int monsterLevel { get; set; }
    [ProtoMember(9)] public int lessLevel { get; set; }
    [ProtoMember(10)] public int maxLevel { get; set; }
    [ProtoMember(11)] public int condition { get; set; }
    /// <summary>
    /// The numbers can only be read in the light of condition, so change the two together. The same
    /// holds for this pair of members in the other kinds of block.
    /// </summary>
    [ProtoMember(12)] public List<int> conditionValue { get; } = [];
}

/// <summary>Blocks with mines.</summary>
[ProtoContract]
public class YKuangJingKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5), RefersTo<Items>] public List<int> item { get; } = [];
    /// <summary>
    /// Place 0 is the yield without a fitting pet, and the stars begin at place 1. With [10, 12,
    /// 15] the mine yields 10 alone and 12 or 15 with a pet, by its stars. Taking place 0 for the
    /// first star level would be off by one.
    /// </summary>
    [ProtoMember(6)] public List<int> itemAddTime { get; } = []; // what it yields: alone, then by stars of a pet that fits
    [ProtoMember(7)] public int chapterId { get; set; }
    [ProtoMember(8)] public int probability { get; set; }
    [ProtoMember(9)] public List<int> petStar { get; } = [];
    [ProtoMember(10)] public int depictId { get; set; }
    [ProtoMember(11), RefersTo<Icon>] public int icon { get; set; }
    /// <summary>
    /// A pet of another element doesn't fit, which leaves the mine at the first entry of
    /// itemAddTime.
    /// </summary>
    [ProtoMember(12)] public int petType { get; set; } // element of the pet that fits
    [ProtoMember(13)] public int monsterLevel { get; set; }
    [ProtoMember(14)] public int lessLevel { get; set; }
    [ProtoMember(15)] public int maxLevel { get; set; }
    [ProtoMember(16)] public int condition { get; set; }
    [ProtoMember(17)] public List<int> conditionValue { get; } = [];
}

/// <summary>Blocks with items.</summary>
[ProtoContract]
public class YDaoJuKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    /// <summary>
    /// Names a drop rule and not an item, so what the block gives is known only through the DiaoLuo
    /// row.
    /// </summary>
    [ProtoMember(5), RefersTo<DiaoLuo>] public int dropId { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7)] public int depictId { get; set; }
    [ProtoMember(8)] public int eventType { get; set; }
    [ProtoMember(9)] public int lessLevel { get; set; }
    [ProtoMember(10)] public int maxLevel { get; set; }
    [ProtoMember(11)] public int condition { get; set; }
    [ProtoMember(12)] public List<int> conditionValue { get; } = [];
}

/// <summary>Blocks that make pets stronger.</summary>
[ProtoContract]
public class YChongWuJiaChengKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int propertyId { get; set; }
    [ProtoMember(6)] public int addNum { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    /// <summary>
    /// For "Attack +{s1}" and an addNum of 5 the text shown is "Attack +5". The mark has to be
    /// replaced as text: string.Format throws on "{s1}", since it expects a number between the
    /// braces.
    /// </summary>
    [ProtoMember(8), DefaultValue("")] public string depict { get; set; } = ""; // with "{s1}" for addNum
    [ProtoMember(9)] public int depictId { get; set; }
    [ProtoMember(10)] public List<int> buffId { get; } = [];
    /// <summary>
    /// Takes the sum where depict takes a single bonus. Two blocks of 5 and 8 read 5 and 8 in their
    /// own texts and 13 in this one.
    /// </summary>
    [ProtoMember(11), DefaultValue("")] public string depictCount { get; set; } = ""; // with "{s1}" for the sum
    [ProtoMember(12)] public int lessLevel { get; set; }
    [ProtoMember(13)] public int maxLevel { get; set; }
    [ProtoMember(14)] public int condition { get; set; }
    [ProtoMember(15)] public List<int> conditionValue { get; } = [];
    [ProtoMember(16)] public int buffType { get; set; }
}

/// <summary>Blocks that make the role stronger.</summary>
[ProtoContract]
public class YJiaoSeJiaChengKu : Record
{
    /// <summary>
    /// Members, types and numbers are the same as in YChongWuJiaChengKu, so rows of one table read
    /// as the other without an error, and only the caller's choice of type keeps pets and role
    /// apart. A member added to one should not take a number used differently in the other.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(5)] public int propertyId { get; set; }
    [ProtoMember(6)] public int addNum { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8), DefaultValue("")] public string depict { get; set; } = ""; // with "{s1}" for addNum
    [ProtoMember(9)] public int depictId { get; set; }
    [ProtoMember(10)] public List<int> buffId { get; } = [];
    [ProtoMember(11), DefaultValue("")] public string depictCount { get; set; } = ""; // with "{s1}" for the sum
    [ProtoMember(12)] public int lessLevel { get; set; }
    [ProtoMember(13)] public int maxLevel { get; set; }
    [ProtoMember(14)] public int condition { get; set; }
    [ProtoMember(15)] public List<int> conditionValue { get; } = [];
    [ProtoMember(16)] public int buffType { get; set; }
}

/// <summary>Blocks that give energy back.</summary>
[ProtoContract]
public class YNengLiangHuiFu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventName { get; set; } = "";
    /// <summary>
    /// Here the name itself carries the mark, so it must be filled in before it is shown: "Energy
    /// +{s1}" with a powerPoint of 20 gives "Energy +20".
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string powerName { get; set; } = ""; // with "{s1}" for powerPoint
    [ProtoMember(5), DefaultValue("")] public string Model { get; set; } = "";
    [ProtoMember(6)] public int powerPoint { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8)] public int depictId { get; set; }
    [ProtoMember(9)] public int lessLevel { get; set; }
    [ProtoMember(10)] public int maxLevel { get; set; }
    [ProtoMember(11)] public int condition { get; set; }
    [ProtoMember(12)] public List<int> conditionValue { get; } = [];
}

/// <summary>Settings of exploring, by name.</summary>
[ProtoContract]
public class YWanFaSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    /// <summary>
    /// Numeric settings can be read from here without parsing value. A row that has only text gives
    /// 0.
    /// </summary>
    [ProtoMember(4)] public int num { get; set; }
}

/// <summary>Items to find.</summary>
[ProtoContract]
public class DaoJuKu : Record
{
    /// <summary>
    /// The numbers run one lower than for the same members of YDaoJuKu, where id is 2, and Model is
    /// an int here but a text there. Data written for one can't be read as the other.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public int dropId { get; set; }
    [ProtoMember(5)] public int probability { get; set; }
    [ProtoMember(6)] public int depictId { get; set; }
}

/// <summary>Monsters to find.</summary>
[ProtoContract]
public class GuaiWuKu : Record
{
    /// <summary>
    /// No member of this class is required, so a row of zeros is written as an empty message and
    /// reads back as zeros.
    /// </summary>
    [ProtoMember(2)] public int monsterLibrary { get; set; }
    [ProtoMember(3)] public int monsterType { get; set; }
    [ProtoMember(4)] public int monster { get; set; }
}

/// <summary>Bonuses to find.</summary>
[ProtoContract]
public class JiaoSeJiaChengKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventName { get; set; } = "";
    /// <summary>
    /// A number, whereas YJiaoSeJiaChengKu has a text in the member of the same name.
    /// </summary>
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public int propertyId { get; set; }
    [ProtoMember(5)] public int addNum { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(8)] public int depictId { get; set; }
}

/// <summary>Points to light, by stage.</summary>
[ProtoContract]
public class DianLiangBuShu : Record
{
    [ProtoMember(1, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(2, IsRequired = true)] public int stepNum { get; set; }
    /// <summary>
    /// Filled by adding to this instance, so a stage without entries gives an empty list and not
    /// null.
    /// </summary>
    [ProtoMember(3)] public List<int> library { get; } = [];
}

/// <summary>The order of lighting them.</summary>
[ProtoContract]
public class DianLiangShunXu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The order of the entries is the data itself. Protobuf keeps it, so code that sorts the list
    /// or drops repeats in place would change the order of lighting.
    /// </summary>
    [ProtoMember(2)] public List<int> sequence { get; } = [];
}

/// <summary>Mines to find.</summary>
[ProtoContract]
public class KuangJingKu : Record
{
    /// <summary>
    /// Shares its member names with the first part of YKuangJingKu, but each number is one lower
    /// and Model is an int, so the two tables need their own types.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public List<int> item { get; } = [];
    [ProtoMember(5)] public List<int> itemAddTime { get; } = [];
    [ProtoMember(6)] public int chapterId { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8)] public List<int> petStar { get; } = [];
    [ProtoMember(9)] public int depictId { get; set; }
}

/// <summary>Monsters to choose from.</summary>
[ProtoContract]
public class SuiJiGuaiWuKu : Record
{
    /// <summary>
    /// Neither this nor monsterId is required, so a 0 in either is left out and can't be told from
    /// a missing value.
    /// </summary>
    [ProtoMember(2)] public int librariesId { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int probability { get; set; }
}

/// <summary>Sets to choose from.</summary>
[ProtoContract]
public class MFKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int mf { get; set; }
    /// <summary>
    /// Required like the other two members, so a 0 is stored outright.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int ruleId { get; set; }
}

/// <summary>Instances of the elements.</summary>
[ProtoContract]
public class YuanSuFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int ruleId { get; set; }
}

/// <summary>Settings, by name.</summary>
[ProtoContract]
public class WanFaSheZhi : Record
{
    /// <summary>
    /// Has the same members and numbers as YWanFaSheZhi, so reading one table as the other raises
    /// no error; the wrong choice would show only as keys that aren't found. It is null until set.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public int num { get; set; }
}

/// <summary>Lines of the explorer's diary.</summary>
[ProtoContract]
public class YRiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventType { get; set; } = "";
    /// <summary>
    /// Held as text although the ids of the block tables are ints, so one side has to be converted
    /// before they are compared.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string eventId { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(6)] public List<int> dataType { get; } = [];
}
