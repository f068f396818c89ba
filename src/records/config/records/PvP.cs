namespace GameData;

/// <summary>Tiers of the arena, the lowest first.</summary>
[ProtoContract]
public class JingJiChangFenDuan : Record
{
    /// <summary>
    /// The member number is what identifies a column in stored data. The property can be renamed
    /// without touching that data, but giving it another number makes existing rows lose the value
    /// on reading.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Required, so a tier that starts at 0 still has its bound written out. min and max have the
    /// same wire type, so exchanging their numbers would raise no error and would just swap the two
    /// values.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int min { get; set; }
    [ProtoMember(4, IsRequired = true)] public int max { get; set; }
    /// <summary>
    /// A key into ChineseData, not the text itself; showing the tier's name takes a second lookup
    /// in that table.
    /// </summary>
    [ProtoMember(5, IsRequired = true), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// Each = 2 fits the pairs in the string: in "101:5;102:3" the numbers at positions 0 and 2,
    /// 101 and 102, are the items, and 5 and 3 are how many. The string has no initial value, so it
    /// is null on a row that was built by hand and not yet filled.
    /// </summary>
    [ProtoMember(6, IsRequired = true), RefersTo<Items>(Each = 2)] public string stageReward { get; set; } // "item:count;item:count"
    [ProtoMember(7, IsRequired = true)] public int stage { get; set; }
}

/// <summary>As JingJiChangFenDuan, across servers.</summary>
[ProtoContract]
public class JingJiChangFenDuan_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int min { get; set; }
    [ProtoMember(4, IsRequired = true)] public int max { get; set; }
    [ProtoMember(5, IsRequired = true), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// The same pair format as in JingJiChangFenDuan. The string is kept unparsed, so a malformed
    /// one is noticed only by the code that splits it, not when the row is read.
    /// </summary>
    [ProtoMember(6, IsRequired = true), RefersTo<Items>(Each = 2)] public string stageReward { get; set; }
    [ProtoMember(7, IsRequired = true)] public int stage { get; set; }
}

/// <summary>As JingJiChangFenDuan, at home while such an event runs.</summary>
[ProtoContract]
public class JingJiChangFenDuan_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int min { get; set; }
    [ProtoMember(4, IsRequired = true)] public int max { get; set; }
    [ProtoMember(5, IsRequired = true), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6, IsRequired = true), RefersTo<Items>(Each = 2)] public string stageReward { get; set; }
    [ProtoMember(7, IsRequired = true)] public int stage { get; set; }
}

/// <summary>Settings of the arena, by name.</summary>
[ProtoContract]
public class JingJiChangXiShu : Record
{
    /// <summary>
    /// The row is found by this string, which C# compares with regard to case. It has no initial
    /// value and stays null until set.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    /// <summary>
    /// Not required, so a setting of 0 and a setting that was never given look the same after
    /// reading. As a float it holds whole numbers exactly only up to 16,777,216.
    /// </summary>
    [ProtoMember(3)] public float num { get; set; }
    /// <summary>
    /// DefaultValue and the initialiser must agree: an empty string is left out when writing, and
    /// the initialiser is what puts it back on reading. Without the initialiser such a row would
    /// come back with null.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    /// <summary>
    /// There is no setter, so the serializer adds to the list made here. A row without scenes
    /// therefore has an empty list and not null. Merging stored data into a row that is already
    /// filled appends: [1, 2] read twice gives [1, 2, 1, 2], while scalars are overwritten.
    /// </summary>
    [ProtoMember(5)] public List<int> scene { get; } = [];
}

/// <summary>As JingJiChangXiShu, across servers.</summary>
[ProtoContract]
public class JingJiChangXiShu_Cross : Record
{
    /// <summary>
    /// A plain JingJiChangXiShu cannot be passed where this type is expected, although the members
    /// match; code that serves both has to branch on the type or copy the values.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(5)] public List<int> scene { get; } = [];
}

/// <summary>As JingJiChangXiShu, at home while such an event runs.</summary>
[ProtoContract]
public class JingJiChangXiShu_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(5)] public List<int> scene { get; } = [];
}

/// <summary>Settings of the peak battlefield, by name.</summary>
[ProtoContract]
public class DianFengZhanChangPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Even a setting with one number is a list, so the reader takes index 0 and has to allow for
    /// an empty list, since an empty one and a missing one are stored alike.
    /// </summary>
    [ProtoMember(3)] public List<int> value { get; } = [];
}

/// <summary>As DianFengZhanChangPeiZhi, across servers.</summary>
[ProtoContract]
public class DianFengZhanChangPeiZhi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// As a list of int it takes no fractions or text, unlike the arena settings, which have num
    /// and value for those.
    /// </summary>
    [ProtoMember(3)] public List<int> value { get; } = [];
}

/// <summary>As DianFengZhanChangPeiZhi, at home while such an event runs.</summary>
[ProtoContract]
public class DianFengZhanChangPeiZhi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
}

/// <summary>Daily rewards of battles between players.</summary>
[ProtoContract]
public class PVPMeiRiJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Zero when absent from the data, so a reader cannot tell a type of 0 from a row that gives
    /// none.
    /// </summary>
    [ProtoMember(3)] public int type { get; set; }
    /// <summary>
    /// The count sits at index 1: a list of [7, 3] asks for 3. A row with fewer than two numbers is
    /// accepted on reading, and the index access then throws, so check Count first.
    /// </summary>
    [ProtoMember(4)] public List<int> completeTarget { get; } = []; // the second number is how many
    /// <summary>
    /// Carries no RefersTo, unlike rewardPreview below, so the declaration does not say which table
    /// these numbers belong to. Do not assume that the two lists match entry by entry.
    /// </summary>
    [ProtoMember(5)] public List<int> reward { get; } = [];
    [ProtoMember(6), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int icon { get; set; }
    /// <summary>
    /// Despite its name this is a key into ChineseData, so it selects a text and is not a progress
    /// flag. A player's progress has no place in this row.
    /// </summary>
    [ProtoMember(8), RefersTo<ChineseData>] public int state { get; set; }
    [ProtoMember(9), RefersTo<DiaoLuo>] public List<int> rewardPreview { get; } = [];
}

/// <summary>As PVPMeiRiJiangLi, across servers.</summary>
[ProtoContract]
public class PVPMeiRiJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    /// <summary>
    /// Same layout as in PVPMeiRiJiangLi, with the count at index 1.
    /// </summary>
    [ProtoMember(4)] public List<int> completeTarget { get; } = [];
    [ProtoMember(5)] public List<int> reward { get; } = [];
    [ProtoMember(6), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int state { get; set; }
    [ProtoMember(9), RefersTo<DiaoLuo>] public List<int> rewardPreview { get; } = [];
}

/// <summary>As PVPMeiRiJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class PVPMeiRiJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public List<int> completeTarget { get; } = [];
    [ProtoMember(5)] public List<int> reward { get; } = [];
    [ProtoMember(6), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int state { get; set; }
    /// <summary>
    /// Each entry is a key into DiaoLuo, so [12, 15] previews two drop rows and not item 12 fifteen
    /// times.
    /// </summary>
    [ProtoMember(9), RefersTo<DiaoLuo>] public List<int> rewardPreview { get; } = [];
}

/// <summary>Stages of the melee.</summary>
[ProtoContract]
public class LuanDouZhanChangPeiZhi : Record
{
    /// <summary>
    /// Required, so a stage numbered 0 is still written out and stays distinct from a row without a
    /// number.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(3)] public int stageTime { get; set; } // seconds
    [ProtoMember(4)] public int waitTime { get; set; } // seconds until the next one
    /// <summary>
    /// One pair flattened into a list: in [2, 50] the kind is 2 and the number is 50. It is empty
    /// when the stage has no condition, so test Count before indexing.
    /// </summary>
    [ProtoMember(5)] public List<int> condition { get; } = []; // kind and number
    [ProtoMember(6)] public int copyid { get; set; }
    /// <summary>
    /// score and scoreNum are separate lists whose lengths are not tied together here. If they are
    /// read by position, an entry inserted into one needs its partner at the same index in the
    /// other.
    /// </summary>
    [ProtoMember(7)] public List<int> score { get; } = [];
    [ProtoMember(8)] public List<int> scoreNum { get; } = [];
    [ProtoMember(9)] public int refreshId { get; set; }
    /// <summary>
    /// monsterId, point, bornDelay and interval are filled independently of each other. Three
    /// monsters with no bornDelay in the data give Counts of 3 and 0, and bornDelay[0] then throws
    /// instead of yielding 0.
    /// </summary>
    [ProtoMember(10)] public List<int> monsterId { get; } = [];
    [ProtoMember(11)] public List<int> point { get; } = [];
    [ProtoMember(12)] public List<int> bornDelay { get; } = [];
    [ProtoMember(13)] public List<int> interval { get; } = [];
    [ProtoMember(14)] public List<int> dropsPoint { get; } = [];
    [ProtoMember(15)] public List<int> bossdropId { get; } = [];
    /// <summary>
    /// A list without RefersTo, whereas the dropId of LuanDouPaiMingJiangLi is a single key into
    /// DiaoLuo. The shared name does not make the two interchangeable.
    /// </summary>
    [ProtoMember(16)] public List<int> dropId { get; } = [];
}

/// <summary>As LuanDouZhanChangPeiZhi, across servers.</summary>
[ProtoContract]
public class LuanDouZhanChangPeiZhi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int stage { get; set; }
    /// <summary>
    /// In seconds, like waitTime, as in the plain table. Code that works in milliseconds must
    /// multiply first: 90 here is 90,000.
    /// </summary>
    [ProtoMember(3)] public int stageTime { get; set; }
    [ProtoMember(4)] public int waitTime { get; set; }
    [ProtoMember(5)] public List<int> condition { get; } = [];
    [ProtoMember(6)] public int copyid { get; set; }
    [ProtoMember(7)] public List<int> score { get; } = [];
    [ProtoMember(8)] public List<int> scoreNum { get; } = [];
    [ProtoMember(9)] public int refreshId { get; set; }
    [ProtoMember(10)] public List<int> monsterId { get; } = [];
    [ProtoMember(11)] public List<int> point { get; } = [];
    [ProtoMember(12)] public List<int> bornDelay { get; } = [];
    [ProtoMember(13)] public List<int> interval { get; } = [];
    [ProtoMember(14)] public List<int> dropsPoint { get; } = [];
    [ProtoMember(15)] public List<int> bossdropId { get; } = [];
    [ProtoMember(16)] public List<int> dropId { get; } = [];
}

/// <summary>As LuanDouZhanChangPeiZhi, at home while such an event runs.</summary>
[ProtoContract]
public class LuanDouZhanChangPeiZhi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(3)] public int stageTime { get; set; }
    [ProtoMember(4)] public int waitTime { get; set; }
    [ProtoMember(5)] public List<int> condition { get; } = [];
    [ProtoMember(6)] public int copyid { get; set; }
    [ProtoMember(7)] public List<int> score { get; } = [];
    [ProtoMember(8)] public List<int> scoreNum { get; } = [];
    [ProtoMember(9)] public int refreshId { get; set; }
    [ProtoMember(10)] public List<int> monsterId { get; } = [];
    [ProtoMember(11)] public List<int> point { get; } = [];
    [ProtoMember(12)] public List<int> bornDelay { get; } = [];
    [ProtoMember(13)] public List<int> interval { get; } = [];
    [ProtoMember(14)] public List<int> dropsPoint { get; } = [];
    [ProtoMember(15)] public List<int> bossdropId { get; } = [];
    [ProtoMember(16)] public List<int> dropId { get; } = [];
}

/// <summary>Experience from the melee, by level.</summary>
[ProtoContract]
public class LuanDouDengJiJingYan : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// A long, since experience may pass the int limit of 2,147,483,647. Totals built from it
    /// should stay long, or they overflow when narrowed.
    /// </summary>
    [ProtoMember(3)] public long exp { get; set; }
}

/// <summary>As LuanDouDengJiJingYan, across servers.</summary>
[ProtoContract]
public class LuanDouDengJiJingYan_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}

/// <summary>As LuanDouDengJiJingYan, at home while such an event runs.</summary>
[ProtoContract]
public class LuanDouDengJiJingYan_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}

/// <summary>Rewards of the melee, by rank.</summary>
[ProtoContract]
public class LuanDouPaiMingJiangLi : Record
{
    /// <summary>
    /// A row covers a span of ranks, so a reward is found by comparing with both ends and not by an
    /// equal key. The class does not check which end is the larger number or whether the spans of
    /// two rows overlap.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    /// <summary>
    /// One key into DiaoLuo for the whole span; what is actually given is defined by that row.
    /// Required, so a 0 is written out too.
    /// </summary>
    [ProtoMember(4, IsRequired = true), RefersTo<DiaoLuo>] public int dropId { get; set; }
    /// <summary>
    /// Optional, and 0 when absent, so a reader should test for 0 before it looks up the text; the
    /// same goes for icon.
    /// </summary>
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6), RefersTo<Icon>] public int icon { get; set; }
}

/// <summary>As LuanDouPaiMingJiangLi, across servers.</summary>
[ProtoContract]
public class LuanDouPaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true), RefersTo<DiaoLuo>] public int dropId { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6), RefersTo<Icon>] public int icon { get; set; }
}

/// <summary>As LuanDouPaiMingJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class LuanDouPaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true), RefersTo<DiaoLuo>] public int dropId { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6), RefersTo<Icon>] public int icon { get; set; }
}

/// <summary>Opponents that stand in for players in the arena.</summary>
[ProtoContract]
public class arenaRobot : Record
{
    /// <summary>
    /// Unsigned, unlike most ids here, so comparing it with an int variable widens both to long,
    /// and storing it in an int needs a cast.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    /// <summary>
    /// A list of pairs and not a dictionary: order and repeated keys are kept, and finding a key
    /// means searching the list.
    /// </summary>
    [ProtoMember(3)] public List<EquipmentidPair> equipmentID { get; } = [];
    /// <summary>
    /// One value for the whole opponent, not one per entry of equipmentID; equipQuality and
    /// enhanceLV have the same shape.
    /// </summary>
    [ProtoMember(4)] public int equipLv { get; set; }
    [ProtoMember(5)] public int equipQuality { get; set; }
    [ProtoMember(6)] public int enhanceLV { get; set; }
    [ProtoMember(7)] public List<int> gemNum { get; } = [];
    [ProtoMember(8)] public int gemLV { get; set; }
    [ProtoMember(9)] public List<int> petID { get; } = [];
    /// <summary>
    /// A single number beside the list petID, as are petLv and petSkillLv, so pets of one opponent
    /// cannot differ in these within a row.
    /// </summary>
    [ProtoMember(10)] public int petStar { get; set; }
    [ProtoMember(11)] public int petLv { get; set; }
    [ProtoMember(12)] public int petSkillLv { get; set; }
    [ProtoMember(13)] public List<RoleskillPair> roleSkill { get; } = [];
    [ProtoMember(14)] public int roleSkillLv { get; set; }

    /// <summary>
    /// Nested in arenaRobot and thus a different type from the pair of the same name in matchRobot;
    /// entries must be copied member by member to move between them. Its numbers start at 1 and are
    /// independent of those of the outer row.
    /// </summary>
    [ProtoContract]
    public class EquipmentidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class RoleskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Text, so a number held here has to be parsed. When absent it reads as "", which
        /// int.Parse rejects with an exception.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Settings of the melee.</summary>
[ProtoContract]
public class DaLuanDouCanShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    /// <summary>
    /// Number 6 and not 5 as in JingJiChangXiShu; 5 is not used in this class. Aligning the two
    /// would make stored scenes unreadable here.
    /// </summary>
    [ProtoMember(6)] public List<int> scene { get; } = [];
}

/// <summary>Rewards of the peak battlefield, by rank.</summary>
[ProtoContract]
public class DianFengZhanChangPaiMingJiangLi : Record
{
    /// <summary>
    /// A single rank and not a span, so a row is matched by equality here, unlike the tables with
    /// rankingMax and rankingMin.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public List<int> rewards { get; } = [];
}

/// <summary>As DianFengZhanChangPaiMingJiangLi, across servers.</summary>
[ProtoContract]
public class DianFengZhanChangPaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public List<int> rewards { get; } = [];
}

/// <summary>As DianFengZhanChangPaiMingJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class DianFengZhanChangPaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public List<int> rewards { get; } = [];
}

/// <summary>Who meets whom in battles of many.</summary>
[ProtoContract]
public class DuoRenDuiZhanPiPeiGuiZe : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// This and the members that follow are optional. A limit that is missing reads as 0, so the
    /// row itself cannot tell "no limit" from "a range of 0".
    /// </summary>
    [ProtoMember(3)] public int mateLvRange { get; set; }
    [ProtoMember(4)] public List<int> matchPriority { get; } = [];
    [ProtoMember(5)] public int powerRange { get; set; }
    [ProtoMember(6)] public int lvRange { get; set; }
    [ProtoMember(7)] public int randomMatching { get; set; }
    [ProtoMember(8)] public int botLvRange { get; set; }
    /// <summary>
    /// A list, while botLvRange above is a single number; it is empty and not null when the rule
    /// gives no levels.
    /// </summary>
    [ProtoMember(9)] public List<int> botLv { get; } = [];
    [ProtoMember(10)] public int botId { get; set; }
}

/// <summary>Rewards of a season.</summary>
[ProtoContract]
public class JiSaiJieSuanJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    /// <summary>
    /// A plain int beside the item lists, with no RefersTo to say which table, if any, it points
    /// to. Required, so it is written even for a row that rewards items alone.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    /// <summary>
    /// Items and counts are kept in two lists, and equal lengths are not enforced here. Read by
    /// position, [101, 102] with [5, 3] means 5 of 101 and 3 of 102, so edit both lists together.
    /// </summary>
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}

/// <summary>As JiSaiJieSuanJiangLi, across servers.</summary>
[ProtoContract]
public class JiSaiJieSuanJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}

/// <summary>As JiSaiJieSuanJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class JiSaiJieSuanJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}

/// <summary>Rewards for winning guild wars in a row.</summary>
[ProtoContract]
public class JunTuanZhanLianShengJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// Required, in contrast to Ranking and RankingLv, which read as 0 when the row leaves them
    /// out.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int WinTime { get; set; }
    [ProtoMember(4)] public int Ranking { get; set; }
    [ProtoMember(5)] public int RankingLv { get; set; }
    /// <summary>
    /// EndReward and StraightReward use two separate pair types with the same members, so one list
    /// cannot be assigned to the other or handled by one method without a conversion.
    /// </summary>
    [ProtoMember(6)] public List<EndrewardPair> EndReward { get; } = [];
    [ProtoMember(7)] public List<StraightrewardPair> StraightReward { get; } = [];

    [ProtoContract]
    public class EndrewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Optional while key is required: a pair of 5 and 0 is stored with its key alone and still
        /// comes back as 5 and 0.
        /// </summary>
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StraightrewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Rewards for winning in a row.</summary>
[ProtoContract]
public class LianShengJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int ranking { get; set; }
    [ProtoMember(3)] public List<int> itemId { get; } = [];
    [ProtoMember(4)] public List<int> itemNum { get; } = [];
    /// <summary>
    /// A second set of two lists, apart from itemId and itemNum; its length need not equal theirs,
    /// so loop over it by its own Count.
    /// </summary>
    [ProtoMember(5)] public List<int> breakItemId { get; } = [];
    [ProtoMember(6)] public List<int> breakItemNum { get; } = [];
}

/// <summary>Drops of the melee.</summary>
[ProtoContract]
public class LuanDouGuaiWuDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// One id can lead to several drops, and the list may also be empty. The numbers carry no
    /// RefersTo.
    /// </summary>
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}

/// <summary>As LuanDouGuaiWuDiaoLuo, across servers.</summary>
[ProtoContract]
public class LuanDouGuaiWuDiaoLuo_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}

/// <summary>As LuanDouGuaiWuDiaoLuo, at home while such an event runs.</summary>
[ProtoContract]
public class LuanDouGuaiWuDiaoLuo_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}

/// <summary>Monsters that break in.</summary>
[ProtoContract]
public class LuanRuGuaiWuKu : Record
{
    /// <summary>
    /// Numbered from 1 and without any required member, so a row of zeros takes no bytes of its own
    /// yet reads back the same.
    /// </summary>
    [ProtoMember(1)] public int monsterLibrary { get; set; }
    [ProtoMember(2)] public int monster { get; set; }
    [ProtoMember(3)] public int probability { get; set; }
    [ProtoMember(4)] public int ruleId { get; set; }
}

/// <summary>When monsters break in.</summary>
[ProtoContract]
public class LuanRuKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The four columns shared with LuanRuKu's sibling LuanRuGuaiWuKu are numbered two higher here,
    /// 3 to 6 instead of 1 to 4, because id takes 2. Data written for one class therefore cannot be
    /// read as the other.
    /// </summary>
    [ProtoMember(3)] public int monsterLibrary { get; set; }
    [ProtoMember(4)] public int monster { get; set; }
    /// <summary>
    /// A whole number, so it cannot be a fraction between 0 and 1; the scale has to be known before
    /// it is compared with a random roll.
    /// </summary>
    [ProtoMember(5)] public int probability { get; set; }
    [ProtoMember(6)] public int ruleId { get; set; }
}

/// <summary>Opponents that stand in for players.</summary>
[ProtoContract, CfgIndices("id")]
public class matchRobot : Record
{
    /// <summary>
    /// Number 1 here, 2 in arenaRobot and 3 in robot, so the rows of these three classes are not
    /// interchangeable. CfgIndices above names this property in a string that the compiler does not
    /// check, so a rename must change both.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(2)] public List<EquipmentidPair> equipmentID { get; } = [];
    [ProtoMember(3)] public int enhanceLV { get; set; }
    /// <summary>
    /// The row gives pet and skill levels but no list of pets or skills, unlike arenaRobot; which
    /// ones they apply to has to come from elsewhere.
    /// </summary>
    [ProtoMember(4)] public int petStar { get; set; }
    [ProtoMember(5)] public int petLv { get; set; }
    [ProtoMember(6)] public int petSkillLv { get; set; }
    [ProtoMember(7)] public int gemLV { get; set; }
    [ProtoMember(8)] public int roleSkillLv { get; set; }

    [ProtoContract]
    public class EquipmentidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Opponents that stand in for players.</summary>
[ProtoContract]
public class robot : Record
{
    /// <summary>
    /// Shares type and wire format with id below, so mixing up the two numbers would swap the
    /// values without an error.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public uint modelId { get; set; }
    [ProtoMember(3, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(4)] public int equipmentStep { get; set; }
    [ProtoMember(5)] public int equipQuality { get; set; }
    [ProtoMember(6)] public List<int> petID { get; } = [];
    [ProtoMember(7)] public int petQuality { get; set; }
    [ProtoMember(8)] public int petLv { get; set; }
    [ProtoMember(9)] public List<RoleskillPair> roleSkill { get; } = [];
    [ProtoMember(10)] public int roleSkillLv { get; set; }
    /// <summary>
    /// A long while the other combat numbers are int, so arithmetic that mixes them gives a long,
    /// and putting the result in an int needs a cast.
    /// </summary>
    [ProtoMember(11)] public long hp { get; set; }
    [ProtoMember(12)] public int atk { get; set; }
    [ProtoMember(13)] public int defence { get; set; }
    [ProtoMember(14)] public int hit { get; set; }
    [ProtoMember(15)] public int dex { get; set; }
    [ProtoMember(16)] public int crt { get; set; }
    [ProtoMember(17)] public int critHurtAddRatio { get; set; }
    [ProtoMember(18)] public int parry { get; set; }
    [ProtoMember(19)] public int vigour { get; set; }
    [ProtoMember(20)] public int parryHurtDeRatio { get; set; }
    /// <summary>
    /// Stored and not computed from the numbers above: changing atk or hp leaves it as it was, so
    /// it must be updated along with them.
    /// </summary>
    [ProtoMember(21)] public int fighting { get; set; }

    [ProtoContract]
    public class RoleskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Rewards by rank.</summary>
[ProtoContract]
public class PaiMingJiangLi : Record
{
    /// <summary>
    /// Same members and numbers as JiSaiJieSuanJiangLi, so the stored bytes look alike and loading
    /// one table as the other raises no error; the caller has to pick the right type.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}

/// <summary>As PaiMingJiangLi, across servers.</summary>
[ProtoContract]
public class PaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}

/// <summary>As PaiMingJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class PaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    /// <summary>
    /// Matched with itemNum by position, as in the season rewards; either list may be empty, so
    /// compare the Counts before pairing them.
    /// </summary>
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
