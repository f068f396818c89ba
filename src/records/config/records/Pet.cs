/*
 * Holds the rows of the pet tables as plain data that protobuf-net fills; there are no methods, so
 * whoever reads the rows has to keep the rules between fields. Pet is the centre: its talents lead
 * to ChongWuTianFu, whose lvRuleId leads on to TianFuDengJiGuiZe, while PetAwaken and ChongWuJiBan
 * point back at the pet. Attributes often stand apart, as ids of Attrs rows. The ProtoMember
 * numbers, not the names or the order of properties, tie a property to the stored data, so
 * changing a number in use would misread existing tables.
 */
namespace GameData;

/// <summary>Pets. Lists by star begin with the first star, those of looks with a pet that one lacks.</summary>
[ProtoContract]
public class Pet : Record
{
    /// <summary>
    /// IsRequired has the key written even when it is 0, while other numbers that are 0 are left
    /// out and come back as 0. The type is uint here and in PetAwaken, but int in
    /// ChongWuJiBan.linkedPetId, so a lookup keyed by one type needs a cast from the other.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3), RefersTo<ZhanDouXinXi>] public int hitTips { get; set; }
    [ProtoMember(4), RefersTo<ZhanDouXinXi>] public int dieTips { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// A list of looks: place 0 is the pet that one lacks and the first star is at place 1, one
    /// further than in lists by star such as keepTime. Without a setter it is filled in place, and
    /// it is empty, not null, when the row has no entries.
    /// </summary>
    [ProtoMember(6), RefersTo<AvatarModel>] public List<int> model { get; } = [];
    [ProtoMember(7), RefersTo<PinZhiYanSe>] public int petColour { get; set; } // PinZhiYanSe row
    [ProtoMember(8)] public int function { get; set; }
    [ProtoMember(9), RefersTo<Icon>] public List<int> pic { get; } = [];
    [ProtoMember(10), RefersTo<Icon>] public List<int> icon { get; } = [];
    [ProtoMember(11), RefersTo<Icon>] public List<int> icon2 { get; } = [];
    /// <summary>
    /// Place 0 is hue, 1 saturation and 2 value. The list is empty when the row gives no shift, so
    /// its count has to be checked before indexing.
    /// </summary>
    [ProtoMember(12)] public List<float> colour { get; } = []; // shift of hue, saturation and value
    [ProtoMember(13), RefersTo<Skill>] public int summonSkill { get; set; }
    [ProtoMember(14)] public List<int> summonOffset { get; } = []; // centimetres
    [ProtoMember(15)] public float summonEnergy { get; set; }
    [ProtoMember(16)] public int only { get; set; } // not 0: comes alone
    [ProtoMember(17)] public int fuseAP { get; set; } // action points
    [ProtoMember(18), RefersTo<Skill>] public int fuseNeedSkill { get; set; }
    [ProtoMember(19), RefersTo<Skill>] public int manualSkill { get; set; }
    [ProtoMember(20)] public int manualSkillAP { get; set; } // action points
    /// <summary>
    /// Looked up by key, not by place: a pair with key 4 and value 1200 gives career 4 the skill
    /// 1200, wherever it stands in the list. Nothing here keeps a career from being absent or
    /// listed twice.
    /// </summary>
    [ProtoMember(21)] public List<SupportskillPair> supportSkill { get; } = []; // by career
    [ProtoMember(22), RefersTo<Skill>] public int bornSkill { get; set; }
    [ProtoMember(23)] public List<SkillPair> skill { get; } = [];
    [ProtoMember(24)] public int adSupportSkill { get; set; }
    [ProtoMember(25)] public int actionPoint { get; set; }
    [ProtoMember(26), RefersTo<AvatarModel>] public int fuseModle { get; set; }
    [ProtoMember(27), RefersTo<Skill>] public int fuseNormalSkill { get; set; }
    [ProtoMember(28)] public List<FuseskillPair> fuseSkill { get; } = []; // by career
    [ProtoMember(29)] public List<int> conditonAI { get; } = [];
    /// <summary>
    /// A single tree, where Monster.aiId is a list to draw from. DefaultValue and the initialiser
    /// belong together: text equal to the default isn't written, and the initialiser puts it back
    /// on reading. Change one without the other and rows come back with different text.
    /// </summary>
    [ProtoMember(30), DefaultValue(""), Asset(Before = "BT/BT")] public string aiId { get; set; } = "";
    [ProtoMember(31)] public float skillInterval { get; set; }
    [ProtoMember(32)] public int interval { get; set; }
    [ProtoMember(33)] public List<float> camRevise { get; } = [];
    [ProtoMember(34)] public List<float> camReviseFreedom { get; } = [];
    [ProtoMember(35)] public List<float> camManualSkill { get; } = [];
    [ProtoMember(36)] public int element { get; set; }
    [ProtoMember(37)] public int readNeedRoleLv { get; set; } // to see it
    [ProtoMember(38)] public int fightRoleLv { get; set; } // to take it into battle
    [ProtoMember(39), RefersTo<Items>] public int fragmentId { get; set; }
    /// <summary>
    /// Lists by star begin with the first star whatever this is, so a pet that starts with 3 stars
    /// first uses place 2 of them.
    /// </summary>
    [ProtoMember(40)] public int initStar { get; set; }
    [ProtoMember(41)] public int maxStar { get; set; }
    [ProtoMember(42)] public List<int> returnFragment { get; } = [];
    /// <summary>
    /// The place is the star less one: 3 stars read place 2. A star of 0 would give -1, and one
    /// above the count has no entry.
    /// </summary>
    [ProtoMember(43)] public List<int> keepTime { get; } = []; // how long it stays, by star
    [ProtoMember(44)] public List<int> needFragment { get; } = []; // by star
    [ProtoMember(45)] public List<int> upstarNeedGold { get; } = [];
    [ProtoMember(46), RefersTo<Attrs>] public List<int> attributeTemplateID { get; } = [];
    [ProtoMember(47), RefersTo<Attrs>] public List<int> attributeTemplateGrowID { get; } = [];
    /// <summary>
    /// Holds fractional numbers, not Attrs ids as in attributeTemplateID, so its entries can't be
    /// looked up as rows.
    /// </summary>
    [ProtoMember(48)] public List<float> attributeTemplateFightID { get; } = [];
    [ProtoMember(49)] public List<float> attributeTemplateFightGrowID { get; } = [];
    /// <summary>
    /// Each entry is the id of an Attrs row, not an amount, and its attributes go to the owner
    /// instead of the pet.
    /// </summary>
    [ProtoMember(50), RefersTo<Attrs>] public List<int> attributeAddToPlayerID { get; } = []; // for its owner, by star
    [ProtoMember(51), RefersTo<Attrs>] public List<int> attributeAddToPlayerGrowID { get; } = [];
    [ProtoMember(52), RefersTo<ChongWuTianFu>] public List<int> talent { get; } = [];
    /// <summary>
    /// Runs beside talent: if place 1 holds 3, the talent at place 1 opens at 3 stars. Inserting a
    /// talent in one list alone shifts the conditions of those behind it.
    /// </summary>
    [ProtoMember(53)] public List<int> talentStart { get; } = []; // stars that unlock each talent
    [ProtoMember(54)] public List<int> talentStartLv { get; } = [];
    /// <summary>
    /// An entry of 3.5 means 3.5 of 5, a share of 0.7.
    /// </summary>
    [ProtoMember(55)] public List<float> petEvaluate { get; } = []; // fifths
    [ProtoMember(56)] public int petType { get; set; }
    [ProtoMember(57), RefersTo<ChineseData>] public List<int> word { get; } = []; // said now and then
    [ProtoMember(58)] public float wordProbability { get; set; }
    [ProtoMember(59)] public int duration { get; set; }
    [ProtoMember(60)] public int interval2 { get; set; } // seconds
    [ProtoMember(61)] public List<float> zoom { get; } = [];
    [ProtoMember(62), RefersTo<AvatarModel>] public List<int> modelPreview { get; } = [];
    [ProtoMember(63), RefersTo<ChineseData>] public int getTip { get; set; }
    [ProtoMember(64), RefersTo<Items>] public int seniorFragmentId { get; set; }
    /// <summary>
    /// Counts on from the end of needFragment: if that has 5 entries, the sixth star is at place 0
    /// here. Adding an entry to needFragment therefore shifts the star that each entry here belongs
    /// to.
    /// </summary>
    [ProtoMember(65)] public List<int> needSeniorFragment { get; } = []; // by star, after those of needFragment
    [ProtoMember(66), RefersTo<AvatarModel>] public List<int> awakenModel { get; } = [];

    /// <summary>
    /// Key as number 1 and value as number 2 is also how protobuf stores an entry of a map, so the
    /// list of pairs has the same stored form as a map.
    /// </summary>
    [ProtoContract]
    public class SupportskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }

    [ProtoContract]
    public class SkillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Text, unlike the int values of the other two pair types, so it has to be parsed before
        /// it can serve as a Skill id. It is empty when the pair has no value.
        /// </summary>
        [ProtoMember(2), DefaultValue(""), RefersTo<Skill>] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class FuseskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Skill>] public int value { get; set; }
    }
}

/// <summary>Settings of pets, by name.</summary>
[ProtoContract]
public class CChongWuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    /// <summary>
    /// A setting without a number reads as 0 and can't be told from one set to 0.
    /// </summary>
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string time { get; set; } = "";
}

/// <summary>Bonds between pets.</summary>
[ProtoContract]
public class ChongWuJiBan : Record
{
    [ProtoMember(2, IsRequired = true)] public int linkedId { get; set; }
    [ProtoMember(3), RefersTo<Pet>] public List<int> linkedPetId { get; } = [];
    /// <summary>
    /// One row for the whole bond, however many pets linkedPetId lists.
    /// </summary>
    [ProtoMember(4), RefersTo<Attrs>] public int linkedAttrId { get; set; } // Attrs row
    [ProtoMember(5), RefersTo<ChineseData>] public int desc { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int name { get; set; }
}

/// <summary>Settings of pet tasks, by name.</summary>
[ProtoContract]
public class ChongWuRenWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// A list of text even for a single setting, so readers take place 0 and convert it themselves;
    /// a key without values gives an empty list.
    /// </summary>
    [ProtoMember(3)] public List<string> value { get; } = [];
}

/// <summary>Pet tasks.</summary>
[ProtoContract]
public class ChongWuRenWuPinZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<DiaoLuo>] public List<int> drop { get; } = [];
    [ProtoMember(4), RefersTo<DiaoLuo>] public List<int> maindrop { get; } = [];
    /// <summary>
    /// To be compared with a star count, not with an id of ChongWuPinZhi, in spite of the name.
    /// </summary>
    [ProtoMember(5)] public int petquality { get; set; } // stars that it suits
    [ProtoMember(6), DefaultValue(""), Asset] public string art { get; set; } = "";
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int lv { get; set; }
    [ProtoMember(9)] public List<int> name { get; } = [];
    [ProtoMember(10)] public int weight { get; set; }
}

/// <summary>Talents of pets.</summary>
[ProtoContract]
public class ChongWuTianFu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The numbers go from 2 to 4 here. Closing such a gap by renumbering would break the reading
    /// of stored rows.
    /// </summary>
    [ProtoMember(4), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// Only the first half of the key there: rule 12 at level 3 is the row "12_3". Talents with the
    /// same rule share its level rows.
    /// </summary>
    [ProtoMember(5)] public int lvRuleId { get; set; } // of TianFuDengJiGuiZe
    [ProtoMember(6), DefaultValue(""), Asset] public string picture { get; set; } = "";
    [ProtoMember(7)] public int precondition1 { get; set; }
    [ProtoMember(8)] public int type { get; set; }
    [ProtoMember(9)] public int effect { get; set; } // 10 skills, 11 a manual skill, 12 to 14 attributes, 15, 21 better skills for those of another talent
    [ProtoMember(10)] public List<int> parameter { get; } = [];
    [ProtoMember(11)] public List<int> parameter2 { get; } = [];
    [ProtoMember(12), RefersTo<ChineseData>] public int describe { get; set; }
    [ProtoMember(13)] public float peopleAbility { get; set; }
    [ProtoMember(14)] public float petAbility { get; set; }
    [ProtoMember(15)] public float allPetAbility { get; set; }
}

/// <summary>Levels of pet talents.</summary>
[ProtoContract]
public class TianFuDengJiGuiZe : Record
{
    /// <summary>
    /// As text, "12_10" sorts before "12_2", so the next level is found by building its key, not by
    /// stepping to the next row.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string lvRule { get; set; } // "rule_level"
    [ProtoMember(4)] public int minLv { get; set; }
    [ProtoMember(5), RefersTo<Items>] public List<int> item { get; } = [];
    [ProtoMember(6)] public List<int> num { get; } = [];
    [ProtoMember(7), RefersTo<ChineseData>] public int describe { get; set; }
    [ProtoMember(8)] public List<float> describeValue { get; } = [];
}

/// <summary>Attributes of pet talents.</summary>
[ProtoContract]
public class TianFuShuXing : Record
{
    /// <summary>
    /// Built like lvRule, but from an attribute: "7_2" here has nothing to do with "7_2" in
    /// TianFuDengJiGuiZe.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string id { get; set; } // "attribute_level"
    [ProtoMember(3), RefersTo<Attrs>] public int attributeTemplateID { get; set; }
}

/// <summary>Awakening of pets. The id repeats, so rows are looked for by pet and hole.</summary>
[ProtoContract, RepeatedKey]
public class PetAwaken : Record
{
    /// <summary>
    /// A pet with three holes has three rows with the same id, so a lookup by id alone can't tell
    /// which hole it found.
    /// </summary>
    [ProtoMember(2, IsRequired = true), RefersTo<Pet>] public uint id { get; set; }
    [ProtoMember(3)] public int holeNum { get; set; }
    [ProtoMember(4), RefersTo<Items>] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public List<int> attrType { get; } = [];
    [ProtoMember(7)] public List<int> attrValue { get; } = [];
}

/// <summary>Grades of pets.</summary>
[ProtoContract]
public class PetConversion : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int nameQY { get; set; }
    [ProtoMember(4)] public int frameQY { get; set; }
    [ProtoMember(5), DefaultValue("")] public string nameSuffix { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string tianfuSuffix { get; set; } = "";
    [ProtoMember(7), RefersTo<Icon>] public int frameID { get; set; }
    [ProtoMember(8)] public int stepLimit { get; set; }
}

/// <summary>Frames of qualities.</summary>
[ProtoContract]
public class PinZhiYanSe : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The name of an asset, not text to show; Pet.petColour leads to this row.
    /// </summary>
    [ProtoMember(3), DefaultValue(""), Asset] public string name { get; set; } = "";
}

/// <summary>Runes of pets.</summary>
[ProtoContract]
public class FuWen : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(6)] public int attributeTemplateID { get; set; }
    [ProtoMember(7), RefersTo<Items>] public List<int> syntheticMaterialID { get; } = [];
    [ProtoMember(8)] public List<int> syntheticMaterialValue { get; } = [];
    [ProtoMember(9)] public int cost { get; set; }
    [ProtoMember(10)] public int petAbility { get; set; }
}

/// <summary>What using an item does.</summary>
[ProtoContract]
public class ConsumeEffect : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    /// <summary>
    /// The number alone doesn't tell a drop from a pet, so it has to be read together with type.
    /// </summary>
    [ProtoMember(4)] public int value { get; set; } // a drop, or a pet
}

/// <summary>Experience by level.</summary>
[ProtoContract]
public class GenericAttribute : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// A long, unlike petExp, so it can pass 2,147,483,647; storing it in an int would cut it off.
    /// </summary>
    [ProtoMember(3)] public long personExp { get; set; } // of the battle pass
    [ProtoMember(4)] public int defFactor { get; set; }
    [ProtoMember(5)] public int effectFactor { get; set; }
    [ProtoMember(6)] public int peopleAbility { get; set; }
    [ProtoMember(7)] public int petAbility { get; set; }
    [ProtoMember(8)] public int petExp { get; set; }
    [ProtoMember(9)] public int fightStandard { get; set; }
}

/// <summary>Fighting power of pet talents.</summary>
[ProtoContract]
public class ChongWuTianFuZhanLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int petUnitFightPower { get; set; }
}

/// <summary>Attributes of pets by level.</summary>
[ProtoContract, CfgIndices("lv")]
public class PetAttr : Record
{
    /// <summary>
    /// CfgIndices names this property as a string, so renaming it means changing that string too.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public uint lv { get; set; }
    /// <summary>
    /// Unsigned, like the other attributes here: in unchecked uint arithmetic, subtracting more
    /// than there is wraps to a huge number instead of going below 0.
    /// </summary>
    [ProtoMember(2)] public uint hp { get; set; }
    [ProtoMember(3)] public uint att { get; set; }
    [ProtoMember(4)] public uint defense { get; set; }
    [ProtoMember(5)] public uint crt { get; set; }
    [ProtoMember(6)] public uint res { get; set; }
    [ProtoMember(7)] public uint hit { get; set; }
    [ProtoMember(8)] public uint dex { get; set; }
    [ProtoMember(9)] public uint spirit { get; set; }
    [ProtoMember(10)] public uint relative { get; set; }
}

/// <summary>What pets are exchanged for.</summary>
[ProtoContract]
public class PetExchange : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public uint exchangeItemId { get; set; }
    [ProtoMember(4)] public int itemNum { get; set; }
}

/// <summary>Bonds, a row for each of their levels.</summary>
[ProtoContract, RepeatedKey]
public class AYoke : Record
{
    /// <summary>
    /// Repeats for each level: a bond with levels 1 and 2 has two rows with one index, so a row is
    /// found by index and lv together.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int index { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    /// <summary>
    /// The four lists are read by place: with fristType 2, SecondType 4 and value 3 at place 0, the
    /// pet at place 0 of id must have 3 stars. They need the same length and order.
    /// </summary>
    [ProtoMember(5), RefersTo<Items>] public List<int> id { get; } = []; // its members, and in the next lists what each has to be
    [ProtoMember(6)] public List<int> fristType { get; } = []; // 2 pets
    [ProtoMember(7)] public List<int> SecondType { get; } = []; // 1 had at all, 2 level, 3 quality, 4 stars
    [ProtoMember(8)] public List<int> value { get; } = [];
    [ProtoMember(9)] public List<int> attrType { get; } = [];
    [ProtoMember(10)] public List<int> attrValue { get; } = [];
}

/// <summary>Bonuses of pets.</summary>
[ProtoContract]
public class ChongWuJiaChengKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public int propertyId { get; set; }
    [ProtoMember(5)] public int addNum { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(8)] public int depictId { get; set; }
}

/// <summary>Qualities of pets.</summary>
[ProtoContract]
public class ChongWuPinZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int color { get; set; }
    /// <summary>
    /// The runes are separate properties, not a list, so one that the row leaves out reads as 0 and
    /// a loop over them has to name each.
    /// </summary>
    [ProtoMember(5)] public int rune1 { get; set; }
    [ProtoMember(6)] public int rune2 { get; set; }
    [ProtoMember(7)] public int rune3 { get; set; }
    [ProtoMember(8)] public int rune4 { get; set; }
    [ProtoMember(9)] public int rune5 { get; set; }
    [ProtoMember(10)] public int rune6 { get; set; }
    [ProtoMember(11)] public int attributeTemplateID { get; set; }
    [ProtoMember(12)] public int petAbility { get; set; }
}

/// <summary>Levels of pets.</summary>
[ProtoContract]
public class ChongWuShengJi : Record
{
    [ProtoMember(1, IsRequired = true)] public int PetLv { get; set; }
    [ProtoMember(2)] public int Experience { get; set; }
}
