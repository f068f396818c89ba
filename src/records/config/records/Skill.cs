/*
 * Holds the rows behind a role's growth: skills, runes, talents, elements, changes of career, body
 * refining and the library. The classes have no logic; protobuf-net fills them by member number,
 * and ids lead from one table to the next. A level of a rune stone, for instance, leads to
 * templates, and these to the skillExtend and damageIncrease rows that alter a skill, while a
 * career leads to higher ranks, their stages and the tasks of these. Several tables need two
 * values to find a row, such as an id and a level. The small key and value classes nested in some
 * rows are the entries of their lists.
 */
namespace GameData;

/// <summary>How the skills of a career unlock.</summary>
[ProtoContract]
public class JiNengJieSuoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int sortNum { get; set; }
    /// <summary>
    /// The entry at one place gives the kind of demand, and condition at that place what it asks.
    /// For deblockingType [1, 2] and condition [30, 7], the first demand is of kind 1 with 30 and
    /// the second of kind 2 with 7. Adding to one list means adding to the other at the same place,
    /// or the later demands shift.
    /// </summary>
    [ProtoMember(5)] public List<int> deblockingType { get; } = []; // with condition at the same place; 2: comes with the artifact
    [ProtoMember(6)] public List<int> condition { get; } = [];
    [ProtoMember(7), RefersTo<ChineseData>] public int deblockingDesc { get; set; }
    [ProtoMember(8), RefersTo<Skill>] public int skillId { get; set; }
}

/// <summary>Levels of skills.</summary>
[ProtoContract]
public class JiNengShengJiBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    /// <summary>
    /// A skill has several rows, one for a level, so skillId needs lv beside it to find the right
    /// one.
    /// </summary>
    [ProtoMember(3, IsRequired = true), RefersTo<Skill>] public int skillId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5)] public int lvLmt { get; set; }
    [ProtoMember(6)] public int equivalentLv { get; set; }
    [ProtoMember(7)] public int upgradeMode { get; set; }
    /// <summary>
    /// Items and amounts are in two lists here, while the materials of Runes alternate item and
    /// count in one, so the same reading code does not fit both.
    /// </summary>
    [ProtoMember(8), RefersTo<Items>] public List<int> itemId { get; } = [];
    [ProtoMember(9)] public List<int> itemNum { get; } = []; // skill points
    [ProtoMember(10), RefersTo<ChineseData>] public int desc1 { get; set; }
    /// <summary>
    /// A fraction, so multiply by 100 before showing it as a percentage. It is a float, while
    /// skillDate2 and skillDate3 are ints; the two are encoded differently, so its type can't be
    /// changed without converting the data.
    /// </summary>
    [ProtoMember(11)] public float skillDate1 { get; set; } // share of the damage: 0.5 is 50 %
    [ProtoMember(12), RefersTo<ChineseData>] public int desc2 { get; set; }
    [ProtoMember(13)] public int skillDate2 { get; set; }
    [ProtoMember(14), RefersTo<ChineseData>] public int desc3 { get; set; }
    [ProtoMember(15)] public int skillDate3 { get; set; }
}

/// <summary>What further skill sets cost.</summary>
[ProtoContract]
public class JiNengPeiZhiJieSuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Has to be read along with deblockingCost, which is a bare amount.
    /// </summary>
    [ProtoMember(3)] public int deblockingCostType { get; set; }
    [ProtoMember(4)] public int deblockingCost { get; set; }
}

/// <summary>Changes to skills. Numbers in ruleDetail carry their sign, parts are split by ",".</summary>
[ProtoContract]
public class skillExtend : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    /// <summary>
    /// Split at the commas first, then parse each part with its sign: "+10,-5" gives 10 and -5.
    /// Parsing must accept a leading plus, and the minus must not be taken for a separator.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string ruleDetail { get; set; } = "";
}

/// <summary>Changes to the attributes of a skill.</summary>
[ProtoContract]
public class damageIncrease : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Several rows can aim at the same skill, since a rune template lists any number of them, so a
    /// reader has to gather them and not stop at the first.
    /// </summary>
    [ProtoMember(3), RefersTo<Skill>] public int targetSkill { get; set; }
    [ProtoMember(4)] public int attrType { get; set; }
    /// <summary>
    /// A factor grows with the attribute it is applied to, while the addition in Value2 stays the
    /// same, so the two can't be swapped or summed up.
    /// </summary>
    [ProtoMember(5)] public int Value1 { get; set; } // multiplies
    [ProtoMember(6)] public int Value2 { get; set; } // adds
}

/// <summary>Rune stones of skills.</summary>
[ProtoContract]
public class Runes_basic : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int nextId { get; set; }
    [ProtoMember(4)] public int runesGroup { get; set; }
    [ProtoMember(5)] public int unlockLv { get; set; }
    /// <summary>
    /// The key is the other stone and the value its level, so (12, 3) asks for stone 12 at level 3.
    /// An empty list asks for no other stone.
    /// </summary>
    [ProtoMember(6)] public List<ConditionPair> condition { get; } = []; // other stones and their levels
    [ProtoMember(7), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(9), RefersTo<Skill>] public int skillId { get; set; }
    [ProtoMember(10), RefersTo<Artifact>] public int artifactId { get; set; }

    /// <summary>
    /// Has the layout of a protobuf map entry, but is kept in a list, so two pairs with the same
    /// key are both kept where a dictionary would hold one.
    /// </summary>
    [ProtoContract]
    public class ConditionPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Levels of rune stones. The id repeats, so rows are looked for by both.</summary>
[ProtoContract, RepeatedKey]
public class Runes : Record
{
    /// <summary>
    /// Stands for a stone and not for a row: id 8 with lv 1, 2 and 3 makes three rows. A search by
    /// id alone would end at one of these levels, whichever comes up, so lv has to be compared as
    /// well.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    /// <summary>
    /// The row that follows has the same id and this number as its lv, so the levels of a stone
    /// form a chain.
    /// </summary>
    [ProtoMember(4)] public int nextLv { get; set; }
    /// <summary>
    /// What the level does is not held here but in the templates, and one level can combine several
    /// of them.
    /// </summary>
    [ProtoMember(5), RefersTo<Runes_template>] public List<int> templateId { get; } = [];
    /// <summary>
    /// Each = 2 marks every second number as an item: in [501, 10, 502, 4] the items are 501 and
    /// 502, and their counts 10 and 4. Walk the list in steps of two; an odd length would leave an
    /// item without a count. The materials pay for the step up from this level, so read them from
    /// the current row and not from the one aimed at.
    /// </summary>
    [ProtoMember(6), RefersTo<Items>(Each = 2)] public List<int> materials { get; } = []; // item and count for the next level
    [ProtoMember(7)] public int successRate { get; set; } // percent
    /// <summary>
    /// Laid out like materials, but the second number is a percentage and not a count. With
    /// successRate 60 and protect [510, 15], using item 510 makes 75. Nothing here keeps the sum
    /// within 100.
    /// </summary>
    [ProtoMember(8), RefersTo<Items>(Each = 2)] public List<int> protect { get; } = []; // item and percent that it adds
    [ProtoMember(9), RefersTo<ChineseData>] public int desc { get; set; }
}

/// <summary>What a level of a rune stone brings.</summary>
[ProtoContract]
public class Runes_template : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// A template has room for one skillExtend row but for a list of damageIncrease rows. A level
    /// that needs two such extensions therefore takes two templates, which the list in Runes
    /// allows.
    /// </summary>
    [ProtoMember(3), RefersTo<skillExtend>] public int skillExtendId { get; set; }
    [ProtoMember(4), RefersTo<damageIncrease>] public List<int> damageIncreaseId { get; } = [];
}

/// <summary>Levels of talents. The id repeats, so rows are looked for by both.</summary>
[ProtoContract, RepeatedKey]
public class Talent : Record
{
    /// <summary>
    /// Repeats for the levels of a talent, and so do the name, the icon and the other fields, which
    /// stand in each row. A new name therefore has to be entered for every level, or it changes
    /// back as the talent rises.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int job { get; set; }
    [ProtoMember(3)] public int minRoleLv { get; set; }
    /// <summary>
    /// A level of a talent has one template, unlike a level of a rune stone, which lists several.
    /// </summary>
    [ProtoMember(4), RefersTo<talent_template>] public int templateId { get; set; }
    /// <summary>
    /// The key says what is asked for and the value how many: (1014, 3) asks for three talent
    /// points. Other keys stand for other things, so check the key before adding values up.
    /// </summary>
    [ProtoMember(5)] public List<ActivationPair> activation { get; } = []; // 1014 are talent points
    [ProtoMember(6, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// Both signs of the end must be tested. With rows (lv 1, next 2), (lv 2, next 3) and (lv 3,
    /// next 3), the talent ends at level 3, and a loop that waits for 0 alone would look up level 3
    /// without end.
    /// </summary>
    [ProtoMember(7)] public int nextLv { get; set; } // 0 or the same: the highest
    [ProtoMember(8)] public List<PretalentPair> preTalent { get; } = [];
    [ProtoMember(9), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int desc { get; set; }
    [ProtoMember(11), RefersTo<Icon>] public int icon { get; set; }

    [ProtoContract]
    public class ActivationPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    /// <summary>
    /// Has the same shape as ActivationPair but is a type of its own, so a list of demands can't be
    /// passed where a list of earlier talents is wanted.
    /// </summary>
    [ProtoContract]
    public class PretalentPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>What talents do, as in skillExtend.</summary>
[ProtoContract, CfgIndices("id")]
public class talent_template : Record
{
    /// <summary>
    /// Numbers of this table and of skillExtend are separate, although both hold a type and a
    /// ruleDetail of the same form. Looking up a talent's templateId in skillExtend would find a
    /// row that has nothing to do with it.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string ruleDetail { get; set; } = "";
}

/// <summary>Talent points by level.</summary>
[ProtoContract]
public class talentValueGain : Record
{
    /// <summary>
    /// The three members are all marked required, so a 0 in one of them is written too and a stored
    /// row is complete.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int minLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int step { get; set; }
    [ProtoMember(3, IsRequired = true)] public int talentValue { get; set; }
}

/// <summary>What resetting talents costs in diamonds.</summary>
[ProtoContract, CfgIndices("resetTimes")]
public class ResetConsume : Record
{
    /// <summary>
    /// A count without a row has no price, so a search by the number of resets has to provide for
    /// finding nothing. CfgIndices repeats the property's name as a string, and the two must match.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int resetTimes { get; set; }
    [ProtoMember(2, IsRequired = true)] public int needDiamond { get; set; }
}

/// <summary>Levels of the elements.</summary>
[ProtoContract]
public class YuanSuShuXing : Record
{
    [ProtoMember(1, IsRequired = true)] public int element { get; set; }
    /// <summary>
    /// Number 2 is not used in this class. Closing the gap would shift the numbers after it, and
    /// stored values would then land in other properties or fail to load.
    /// </summary>
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int subType { get; set; }
    [ProtoMember(5)] public List<int> target { get; } = [];
    [ProtoMember(6)] public int lv { get; set; }
    [ProtoMember(7)] public int lvLmt { get; set; }
    /// <summary>
    /// Points back into this same table. The chain must not close: if row 5 asked for row 6 and row
    /// 6 for row 5, neither could be reached. A row with an empty list has nothing before it and
    /// can be a starting point.
    /// </summary>
    [ProtoMember(8), RefersTo<YuanSuShuXing>] public List<int> preElementLmt { get; } = []; // rows to reach first
    [ProtoMember(9), RefersTo<Items>] public List<int> itemId { get; } = [];
    [ProtoMember(10)] public List<int> itemNum { get; } = [];
    [ProtoMember(11), RefersTo<ChineseData>] public int desc { get; set; }
    [ProtoMember(12), RefersTo<ChineseData>] public int desc2 { get; set; }
    [ProtoMember(13), RefersTo<ChineseData>] public int desc3 { get; set; }
    /// <summary>
    /// Holds an id and not the attributes themselves, so levels that refer to the same Attrs row
    /// change together.
    /// </summary>
    [ProtoMember(14), RefersTo<Attrs>] public int attributeTemplateID { get; set; }
    [ProtoMember(15)] public int peopleAbility { get; set; }
    [ProtoMember(16)] public int petAbility { get; set; }
}

/// <summary>The careers as they begin. The first pair of a skill counts: its slot and its id.</summary>
[ProtoContract, CfgIndices("profession")]
public class RoleCreate : Record
{
    /// <summary>
    /// Rows of this table are also what roleCreate in ZhuanZhiJiChuPeiZhi refers to, so a change
    /// here also shows when a career is reached from there.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int profession { get; set; }
    [ProtoMember(3), RefersTo<AvatarModel>] public int modle { get; set; } // AvatarModel row
    [ProtoMember(4)] public List<string> point { get; } = [];
    /// <summary>
    /// For [(1, 101), (1, 102)], slot 1 gets skill 101 and the second pair is passed over. The
    /// order is thus part of the data: don't sort such a list, and check that it isn't empty before
    /// taking its first pair. The same goes for the other skill lists down to roll2.
    /// </summary>
    [ProtoMember(5)] public List<NormalattackPair> normalAttack { get; } = [];
    [ProtoMember(6)] public List<Attack1Pair> attack1 { get; } = [];
    [ProtoMember(7)] public List<Attack2Pair> attack2 { get; } = [];
    [ProtoMember(8)] public List<Attack3Pair> attack3 { get; } = [];
    [ProtoMember(9)] public List<Attack4Pair> attack4 { get; } = [];
    [ProtoMember(10)] public List<Skill1Pair> skill1 { get; } = [];
    [ProtoMember(11)] public List<Skill2Pair> skill2 { get; } = [];
    [ProtoMember(12)] public List<Skill3Pair> skill3 { get; } = [];
    [ProtoMember(13)] public List<RestoreskillPair> restoreSkill { get; } = [];
    [ProtoMember(14)] public List<Skill4Pair> skill4 { get; } = [];
    [ProtoMember(15)] public List<ExchangePair> exchange { get; } = [];
    [ProtoMember(16)] public List<FusePair> fuse { get; } = [];
    [ProtoMember(17)] public List<RollPair> roll { get; } = [];
    [ProtoMember(18)] public List<Roll2Pair> roll2 { get; } = [];
    [ProtoMember(19), RefersTo<Pet>] public List<int> pet { get; } = [];
    [ProtoMember(20), RefersTo<Items>] public List<int> item { get; } = [];
    [ProtoMember(21)] public List<int> num { get; } = [];
    [ProtoMember(22, IsRequired = true)] public int mission { get; set; }
    [ProtoMember(23), RefersTo<Items>] public List<int> equipment { get; } = [];
    [ProtoMember(24)] public List<AidelayPair> aiDelay { get; } = [];
    [ProtoMember(25)] public int cameraLock { get; set; }
    [ProtoMember(26), RefersTo<Icon>] public int picId { get; set; }

    /// <summary>
    /// The pair classes from here to Roll2Pair are alike in members, numbers and marks: the key is
    /// a slot and the value a Skill id. They are separate types without a common pair type, so a
    /// change to this layout has to be repeated in each, and a method written for one does not take
    /// another.
    /// </summary>
    [ProtoContract]
    public class NormalattackPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack1Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack2Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack3Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack4Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill1Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill2Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill3Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class RestoreskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill4Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class ExchangePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class FusePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class RollPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class Roll2Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    /// <summary>
    /// Looks like the pairs above, but the value is a bare number without a reference to Skill, so
    /// code that resolves pairs to skills must leave this one out.
    /// </summary>
    [ProtoContract]
    public class AidelayPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Careers, and the change to them.</summary>
[ProtoContract]
public class ZhuanZhiJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int job { get; set; }
    /// <summary>
    /// Leads to the row with the career's first skills, pets and equipment, which are therefore not
    /// repeated here.
    /// </summary>
    [ProtoMember(3), RefersTo<RoleCreate>] public int roleCreate { get; set; }
    /// <summary>
    /// These are careers and not RoleCreate rows; the start data of a chosen one is reached through
    /// the row of that career. An empty list offers no choice.
    /// </summary>
    [ProtoMember(4)] public List<int> jobList { get; } = []; // careers to choose from
    [ProtoMember(5)] public int maxLevel { get; set; }
    [ProtoMember(6)] public int vipLevel { get; set; }
    [ProtoMember(7)] public int price { get; set; } // diamonds
    [ProtoMember(8)] public List<int> mission { get; } = [];
    [ProtoMember(9), RefersTo<Icon>] public int jobPic { get; set; }
    [ProtoMember(10), RefersTo<Icon>] public int jobPic1 { get; set; }
    /// <summary>
    /// From here to jobNameBg the pictures are strings marked as assets, while jobPic and jobPic1
    /// are ids of Icon rows. The two kinds are resolved in different ways and can't stand in for
    /// each other.
    /// </summary>
    [ProtoMember(11), DefaultValue(""), Asset] public string jobPic2 { get; set; } = "";
    [ProtoMember(12), DefaultValue(""), Asset] public string jobPic3 { get; set; } = "";
    [ProtoMember(13), DefaultValue(""), Asset] public string jobPic4 { get; set; } = "";
    [ProtoMember(14), DefaultValue(""), Asset] public string jobPic5 { get; set; } = "";
    [ProtoMember(15), DefaultValue(""), Asset] public string jobNameImage { get; set; } = "";
    [ProtoMember(16), DefaultValue(""), Asset] public string jobNameBg { get; set; } = "";
    [ProtoMember(17), RefersTo<ChineseData>] public int jobName { get; set; }
    [ProtoMember(18), RefersTo<ChineseData>] public int jobDescribe { get; set; }
    [ProtoMember(19)] public List<int> jobEvaluate { get; } = [];
    [ProtoMember(20)] public int jobBattle { get; set; }
}

/// <summary>What a change of career asks for.</summary>
[ProtoContract]
public class ZhuanZhiRenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// Decides what the first number of missionData is, so check it before looking that number up:
    /// the same 2001 would be a dungeon for type 1 and a gem for type 3.
    /// </summary>
    [ProtoMember(3)] public int missionType { get; set; } // 1 a dungeon, 3 a gem, others as the message says
    /// <summary>
    /// With [2001, 5], 2001 is the thing asked for and 5 the count. The first goes into message,
    /// and the second into message1 beside the number done, as in 3 of 5. Reading both takes at
    /// least two entries, so check the length first.
    /// </summary>
    [ProtoMember(4)] public List<int> missionData { get; } = []; // what, and how many
    [ProtoMember(5), DefaultValue("")] public string message { get; set; } = ""; // with a place for what
    [ProtoMember(6), DefaultValue("")] public string message1 { get; set; } = ""; // with places for how many are done and asked for
    [ProtoMember(7), RefersTo<DLuJingShuXing>] public int uiJump { get; set; }
}

/// <summary>The same equipment for each career.</summary>
[ProtoContract]
public class ZhuangBeiJiChengYingShe : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Split at the semicolons and then each part at its colon: "1:3001;2:3002" gives item 3001 to
    /// career 1 and item 3002 to career 2. To carry equipment over to another career, find the row
    /// that has the old item and take the part of the new career. A career that isn't in the text
    /// has no counterpart in that row.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string equipTransFrom { get; set; } = ""; // "career:item;career:item"
}

/// <summary>The ranks above a career, with their levels.</summary>
[ProtoContract]
public class JobIndex : Record
{
    [ProtoMember(2, IsRequired = true)] public int jobId { get; set; }
    /// <summary>
    /// Ranks and levels at the same place belong together: with [11, 12] here and level [60, 80],
    /// rank 11 goes with 60 and rank 12 with 80. Insert into both lists at the same place, or the
    /// ranks after it get the wrong level.
    /// </summary>
    [ProtoMember(3), RefersTo<AdvancedJob>] public List<int> AdvancedJobId { get; } = [];
    [ProtoMember(4)] public List<int> level { get; } = [];
}

/// <summary>Higher ranks of careers.</summary>
[ProtoContract]
public class AdvancedJob : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Attrs>] public int attrsDelta { get; set; }
    [ProtoMember(4), RefersTo<Skill>] public int passiveSkill { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int description { get; set; }
    /// <summary>
    /// Refers to the same table as the rune templates, so editing a skillExtend row can change
    /// ranks and runes alike.
    /// </summary>
    [ProtoMember(6), RefersTo<skillExtend>] public int skillExtendId { get; set; }
    [ProtoMember(7), RefersTo<AvatarModel>] public int advanced1Model { get; set; }
    /// <summary>
    /// Protobuf keeps the order of a list, so the stages arrive in the order in which they were
    /// entered.
    /// </summary>
    [ProtoMember(8), RefersTo<StageInfo>] public List<int> stageId { get; } = [];
    [ProtoMember(9), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(10), RefersTo<ChineseData>] public int jobName { get; set; }
    [ProtoMember(11)] public int broadcastId { get; set; }
}

/// <summary>Stages on the way to a higher rank.</summary>
[ProtoContract]
public class StageInfo : Record
{
    [ProtoMember(2, IsRequired = true)] public int stageId { get; set; }
    /// <summary>
    /// The tasks are held by id, so a rank reaches them in two steps: from its stageId to this row,
    /// and from here to RenWuPeiZhi.
    /// </summary>
    [ProtoMember(3), RefersTo<RenWuPeiZhi>] public List<int> taskid { get; } = [];
    [ProtoMember(4), RefersTo<ChineseData>] public List<int> description { get; } = [];
    [ProtoMember(5), RefersTo<ChineseData>] public int title { get; set; }
    /// <summary>
    /// 90 is an hour and a half; multiply by 60 before comparing it with a time in seconds.
    /// </summary>
    [ProtoMember(6)] public int researchTime { get; set; } // minutes
}

/// <summary>Stages of body refining.</summary>
[ProtoContract]
public class RenWuLianTiXiTong : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int minLv { get; set; }
    [ProtoMember(3), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(4, IsRequired = true)] public int experience { get; set; }
    [ProtoMember(5)] public List<KeyidPair> keyId { get; } = [];
    [ProtoMember(6, IsRequired = true)] public int expect { get; set; }
    [ProtoMember(7, IsRequired = true)] public int least { get; set; }
    [ProtoMember(8, IsRequired = true)] public int maximum { get; set; }
    [ProtoMember(9), RefersTo<ChineseData>] public int desc { get; set; }

    /// <summary>
    /// The value is text, unlike in the pairs of skills and talents, so a number in it has to be
    /// parsed and the parsing can fail.
    /// </summary>
    [ProtoContract]
    public class KeyidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Points of body refining.</summary>
[ProtoContract]
public class LianTiShuXing : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int career { get; set; }
    /// <summary>
    /// Stage and career occur in XianLuShengCheng too, so the points of a chart and the lines
    /// between them can be matched by these two.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(4, IsRequired = true)] public int points { get; set; }
    [ProtoMember(5)] public int notActivateIcons { get; set; }
    [ProtoMember(6), RefersTo<Icon>] public int activateIcons { get; set; }
    /// <summary>
    /// Moving a point here doesn't move the lines that meet it, as they are drawn through points
    /// with coordinates of their own in XianLuDian.
    /// </summary>
    [ProtoMember(7)] public List<int> coordinate { get; } = []; // on the chart
    [ProtoMember(8, IsRequired = true), RefersTo<Attrs>] public int attributeTemplateID { get; set; }
    [ProtoMember(9)] public int peopleAbility { get; set; }
    [ProtoMember(10)] public int word { get; set; }
}

/// <summary>Ways through the points of a stage.</summary>
[ProtoContract]
public class GuanJianZuHe : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// One row is one way, so two ways that share some of their points are still two rows with full
    /// lists.
    /// </summary>
    [ProtoMember(2)] public List<int> key { get; } = [];
}

/// <summary>The lines of a stage's chart.</summary>
[ProtoContract, RepeatedKey]
public class XianLuShengCheng : Record
{
    /// <summary>
    /// Repeats, as a stage has a row for each point from which lines start. Gather the rows of the
    /// stage to draw its chart; the first match alone would give a part of it.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(2)] public int career { get; set; }
    [ProtoMember(3, IsRequired = true)] public int begin { get; set; }
    /// <summary>
    /// Lines can fan out from one point: begin 1 with end [2, 3] joins 1 to 2 and 1 to 3.
    /// </summary>
    [ProtoMember(4)] public List<int> end { get; } = [];
    [ProtoMember(5)] public List<int> line { get; } = [];
}

/// <summary>Lines of the chart, by the points they pass.</summary>
[ProtoContract]
public class XianLuZuoBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int lineId { get; set; }
    /// <summary>
    /// Lists points, not lines. To draw a line with [10, 11, 12], look these three up in XianLuDian
    /// and join their coordinates in this order; another order would give another shape.
    /// </summary>
    [ProtoMember(2)] public List<int> line { get; } = [];
}

/// <summary>Points of these lines.</summary>
[ProtoContract]
public class XianLuDian : Record
{
    /// <summary>
    /// The number of a single point, by which the lists in XianLuZuoBiao find it. Removing a row
    /// means taking its number out of those lists as well, or a line refers to a point without a
    /// place.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int points { get; set; }
    [ProtoMember(2)] public List<int> coordinate { get; } = [];
}

/// <summary>Levels of the library.</summary>
[ProtoContract, CfgIndices("id")]
public class LibraryLv : Record
{
    /// <summary>
    /// Tells rows apart, while libraryID and libraryLv say which library and which level they are
    /// for. To find the next level, search by these two and don't add 1 to the id, since nothing
    /// here ties ids to levels.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int libraryID { get; set; }
    [ProtoMember(3, IsRequired = true)] public int libraryLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int count { get; set; }
    [ProtoMember(5)] public List<SlotopenPair> slotOpen { get; } = [];
    [ProtoMember(6)] public int nextSlot { get; set; }
    [ProtoMember(7)] public int chineseData { get; set; }
    [ProtoMember(8)] public int icon { get; set; }
    [ProtoMember(9)] public int effect { get; set; }
    [ProtoMember(10)] public int attributeTemplateID { get; set; }
    [ProtoMember(11)] public int peopleAbility { get; set; }

    /// <summary>
    /// Keeps its value as text, as KeyidPair does, so LibraryLv's code has to parse it before any
    /// arithmetic.
    /// </summary>
    [ProtoContract]
    public class SlotopenPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Attributes of roles.</summary>
[ProtoContract]
public class RoleAttr : Record
{
    /// <summary>
    /// A row number of its own, so finding the attributes for a level takes lv and typeId, not
    /// this.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(5)] public int atk { get; set; }
    [ProtoMember(6)] public int defence { get; set; }
    [ProtoMember(7)] public int hp { get; set; }
    [ProtoMember(8)] public int hit { get; set; }
    [ProtoMember(9)] public int dex { get; set; }
    [ProtoMember(10)] public int crt { get; set; }
    [ProtoMember(11)] public int penetration { get; set; }
    [ProtoMember(12)] public int parry { get; set; }
    [ProtoMember(13)] public int vigour { get; set; }
    [ProtoMember(14)] public int attackSpeed { get; set; }
    [ProtoMember(15)] public List<int> ruleId { get; } = [];
    [ProtoMember(16)] public int PvpHurtDeRatio { get; set; }
}

/// <summary>Skills of the elements.</summary>
[ProtoContract]
public class YuanSuJiNeng : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Follows number 1 directly, as 2 is not used here; new members should take a number above 10.
    /// </summary>
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public int type { get; set; }
    [ProtoMember(5)] public int level { get; set; }
    [ProtoMember(6)] public int grade { get; set; }
    [ProtoMember(7)] public int fragmentID { get; set; }
    [ProtoMember(8)] public int num { get; set; }
    [ProtoMember(9)] public List<int> effect { get; } = [];
    [ProtoMember(10)] public List<int> item { get; } = [];
}

/// <summary>Fighting power of skills.</summary>
[ProtoContract]
public class ZhuJiaoJiNengZhanLi : Record
{
    /// <summary>
    /// This, skillId and lv also identify a row in JiNengShengJiBiao, so the power of a skill is
    /// found with the values of its level row. A level added there needs a row here too, or its
    /// power can't be looked up.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int skillId { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int FightPower { get; set; }
}

/// <summary>Fighting power of talents.</summary>
[ProtoContract]
public class ZhuJiaoTianFuZhanLi : Record
{
    /// <summary>
    /// Goes together with lv, as in Talent, so a talent's power has to be looked up again whenever
    /// its level changes.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    /// <summary>
    /// Carries number 5 straight after 3; 4 is free in this class, and this member has to keep its
    /// number for stored rows to load.
    /// </summary>
    [ProtoMember(5)] public int talentUnitFightPower { get; set; }
}
