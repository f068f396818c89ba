/*
 * Holds the settings of gems, magic stones, ornaments, god weapons and god soldiers as plain
 * protobuf rows with no logic of their own. The ProtoMember numbers, not the property names, tie a
 * property to stored data, so changing or reusing a number makes existing data read wrongly. Rows
 * do not hold one another: they carry ids, and RefersTo names the table an id belongs to,
 * sometimes depending on another property of the row. Several lists are matched with a
 * neighbouring list by index, and nothing here checks that their lengths agree.
 */
namespace GameData;

/// <summary>Holes for gems. The part repeats, so rows are looked for by part and hole.</summary>
[ProtoContract, RepeatedKey]
public class BaoShiKongPeiZhi : Record
{
    /// <summary>
    /// A part with three holes has three rows with the same position, so a search by this number
    /// alone does not settle on one row.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int position { get; set; }
    [ProtoMember(3)] public int slotOpen { get; set; }
    [ProtoMember(4)] public int openingCondition { get; set; }
    /// <summary>
    /// The list has no setter: the serializer adds to the instance made here. It is therefore
    /// empty, not null, when the stored row has no entries.
    /// </summary>
    [ProtoMember(5)] public List<int> gemType { get; } = []; // kinds that fit
}

/// <summary>Gems by level.</summary>
[ProtoContract]
public class BaoShiShengJi : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int id { get; set; }
    [ProtoMember(4, IsRequired = true)] public int type { get; set; }
    [ProtoMember(5, IsRequired = true)] public string color { get; set; }
    /// <summary>
    /// Links the gems into a chain together with needId. In a chain 10, 11, 12 the row of 11 has
    /// needId 10 and afterId 12, and the row of 12 has afterId 0, which is where a walk upwards
    /// must stop.
    /// </summary>
    [ProtoMember(6), RefersTo<Items>] public int afterId { get; set; } // 0: the highest
    [ProtoMember(7, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(8), RefersTo<Items>] public int needId { get; set; } // made of this
    [ProtoMember(9)] public int composeAmount { get; set; }
    [ProtoMember(10, IsRequired = true)] public int value { get; set; }
    [ProtoMember(11)] public int propertyType { get; set; }
}

/// <summary>Magic stones by level.</summary>
[ProtoContract]
public class MagicStone : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), RefersTo<Items>] public int composeId { get; set; } // what it becomes; 0: nothing
    [ProtoMember(5)] public int composeCostNum { get; set; }
    [ProtoMember(6)] public List<int> attrType { get; } = [];
    [ProtoMember(7)] public List<int> attrValue { get; } = [];
}

/// <summary>Ornaments.</summary>
[ProtoContract]
public class Magic : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    /// <summary>
    /// Read side by side with model, as upper bounds that include the level itself. With colorLv 3,
    /// 6 and model 101, 102, level 3 still has model 101 and level 4 has 102. Adding a bound needs
    /// a model at the same index.
    /// </summary>
    [ProtoMember(4)] public List<int> colorLv { get; } = []; // up to this level it has the model at the same place
    [ProtoMember(5), RefersTo<AvatarModel>] public List<int> model { get; } = [];
    /// <summary>
    /// The number at the end of the name is the career. Height is kept three times for careers 4, 7
    /// and 8: plain, ride_ and roleshow_. Another career would need a property, with a new field
    /// number, in each of the three sets.
    /// </summary>
    [ProtoMember(6)] public float high4 { get; set; } // how high it hangs on career 4
    [ProtoMember(7)] public float high7 { get; set; }
    [ProtoMember(8)] public float high8 { get; set; }
    [ProtoMember(9)] public float ride_high4 { get; set; }
    [ProtoMember(10)] public float ride_high7 { get; set; }
    [ProtoMember(11)] public float ride_high8 { get; set; }
    [ProtoMember(12)] public float roleshow_high4 { get; set; }
    [ProtoMember(13)] public float roleshow_high7 { get; set; }
    [ProtoMember(14)] public float roleshow_high8 { get; set; }
    [ProtoMember(15)] public List<float> roleshow_camerapos { get; } = [];
    [ProtoMember(16)] public List<float> roleshow_camerarotate { get; } = [];
    [ProtoMember(17)] public List<float> showNewItemUI_Pos { get; } = [];
    [ProtoMember(18), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(19), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(20), RefersTo<Items>] public List<int> itemId { get; } = []; // what a second one becomes
    [ProtoMember(21)] public List<int> num { get; } = [];
}

/// <summary>Levels of ornaments. The id repeats, so rows are looked for by both.</summary>
[ProtoContract, RepeatedKey]
public class MagicInfo : Record
{
    /// <summary>
    /// One ornament has a row for each of its levels, so only id and lv together pick a row.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4), RefersTo<Items>] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> itemNum { get; } = [];
    [ProtoMember(6)] public List<int> attrType { get; } = [];
    [ProtoMember(7)] public List<int> attrValue { get; } = [];
}

/// <summary>God weapons.</summary>
[ProtoContract]
public class Artifact : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(5)] public int priority { get; set; }
    [ProtoMember(6)] public int frontArtifact { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int explain { get; set; }
    [ProtoMember(8), RefersTo<Icon>] public int model { get; set; }
    [ProtoMember(9)] public int activation { get; set; } // by 1 a task, 2 what the text says, 4 another one that reaches lv
    /// <summary>
    /// The meaning follows activation, and so does the table it points to. With activation 1, the
    /// value 3 is task 3; with activation 4 it is Artifact 3, which must reach the level in lv.
    /// With 2 no table is named, so the value must not be looked up as a row.
    /// </summary>
    [ProtoMember(10), RefersTo<RenWuPeiZhi>(If = nameof(activation), Is = 1), RefersTo<Artifact>(If = nameof(activation), Is = 4)] public int activationParameter { get; set; }
    [ProtoMember(11)] public int acquisitionMode { get; set; } // 1: the dungeon battle gives it
    [ProtoMember(12)] public int battle { get; set; }
    [ProtoMember(13)] public int system { get; set; } // brings 1 a skill, 2 a rune, 3 a feature, 4 a passive skill, 5 attributes
    /// <summary>
    /// Holds one pair for each career served, so the same weapon can bring different things to
    /// different careers.
    /// </summary>
    [ProtoMember(14)] public List<SystemparameterPair> systemParameter { get; } = []; // which one, by career
    [ProtoMember(15), RefersTo<ChineseData>] public int skillName { get; set; }
    [ProtoMember(16), RefersTo<ChineseData>] public int skillExplain { get; set; }
    [ProtoMember(17), RefersTo<ChineseData>] public int access { get; set; }
    [ProtoMember(18), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(19)] public int areaIndex { get; set; }
    [ProtoMember(20)] public int widgetId { get; set; }
    [ProtoMember(21)] public int lv { get; set; }

    [ProtoContract]
    public class SystemparameterPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// The conditions name system, which belongs to the enclosing Artifact and not to the pair.
        /// A pair therefore cannot be understood without its weapon: value 7 is Skill 7 when system
        /// is 1, but Attrs row 7 when system is 5. A new kind of system needs its own RefersTo
        /// here.
        /// </summary>
        [ProtoMember(2), RefersTo<Skill>(If = nameof(system), Is = 1), RefersTo<Runes>(If = nameof(system), Is = 2), RefersTo<SystemOpen>(If = nameof(system), Is = 3), RefersTo<ArtifactSkill>(If = nameof(system), Is = 4), RefersTo<Attrs>(If = nameof(system), Is = 5)] public int value { get; set; }
    }
}

/// <summary>Passive skills of god weapons.</summary>
[ProtoContract]
public class ArtifactSkill : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int job { get; set; } // 0: all
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int skillType { get; set; } // 2: effect are skillExtend rows
    /// <summary>
    /// Has no RefersTo because the numbers change meaning with skillType; look at that first.
    /// </summary>
    [ProtoMember(6)] public List<int> effect { get; } = [];
    [ProtoMember(7), RefersTo<Artifact>] public int activation { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(9), RefersTo<ChineseData>] public int desc { get; set; }
    [ProtoMember(10), RefersTo<Icon>] public int icon { get; set; }
}

/// <summary>Equipment for the challenge of a god weapon, by career.</summary>
[ProtoContract]
public class TuiJianZhuangBei : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Artifact>] public int id { get; set; }
    /// <summary>
    /// The ids are stored as floats and must be turned into integers before they serve as keys. A
    /// float holds whole numbers exactly up to 16,777,216.
    /// </summary>
    [ProtoMember(3), RefersTo<zZhuangBeiPeiZhiBiao>] public List<float> recommended4 { get; } = [];
    [ProtoMember(4), RefersTo<zZhuangBeiPeiZhiBiao>] public List<float> recommended7 { get; } = [];
    [ProtoMember(5), RefersTo<zZhuangBeiPeiZhiBiao>] public List<float> recommended8 { get; } = [];
    [ProtoMember(6)] public int recommendedPower { get; set; }
}

/// <summary>The way to the next god weapon.</summary>
[ProtoContract]
public class XiTongKaiQiYuGao : Record
{
    [ProtoMember(2, IsRequired = true)] public int priority { get; set; }
    [ProtoMember(3), RefersTo<Artifact>] public int artifactId { get; set; }
    [ProtoMember(4)] public int openType { get; set; } // 1 main tasks from start to ending, 2 with an animation
    [ProtoMember(5)] public int startLevel { get; set; }
    /// <summary>
    /// Start and ending are task ids only while openType is 1. For openType 2 no table is named, so
    /// they must not be looked up as tasks.
    /// </summary>
    [ProtoMember(6), RefersTo<RenWuPeiZhi>(If = nameof(openType), Is = 1)] public int start { get; set; }
    [ProtoMember(7), RefersTo<RenWuPeiZhi>(If = nameof(openType), Is = 1)] public int ending { get; set; }
    [ProtoMember(8)] public int icon { get; set; }
}

/// <summary>God soldiers.</summary>
[ProtoContract]
public class SShenBingPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4), RefersTo<Items>] public List<int> material { get; } = [];
}

/// <summary>Levels of god soldiers. The id repeats, so rows are looked for by both.</summary>
[ProtoContract]
public class SShenBingDengJi : Record
{
    [ProtoMember(2), RefersTo<SShenBingPeiZhi>] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public int EXP { get; set; }
    [ProtoMember(5), RefersTo<Attrs>] public int attrID { get; set; } // Attrs row
    [ProtoMember(6)] public int advancedStep { get; set; }
}

/// <summary>Stones in ornaments.</summary>
[ProtoContract]
public class MagicInlayStone : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int slotNum { get; set; }
    [ProtoMember(4)] public List<int> openCondition { get; } = [];
    [ProtoMember(5)] public List<int> openConditionValue { get; } = [];
}

/// <summary>Washing of ornaments.</summary>
[ProtoContract]
public class MagicWash : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> attrType { get; } = [];
    [ProtoMember(4)] public List<int> attrMaxLimit { get; } = [];
    /// <summary>
    /// The initializer keeps the string from being null when the field is absent, and DefaultValue
    /// states the same default to the serializer. The two must be changed together.
    /// </summary>
    [ProtoMember(5), DefaultValue("")] public string commonWashRange { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string seniorWashRange { get; set; } = "";
    /// <summary>
    /// Washing has two separate sets of settings, common and senior, each with its own range, cost
    /// and number.
    /// </summary>
    [ProtoMember(7)] public List<int> commonCost { get; } = [];
    [ProtoMember(8)] public List<int> commonNum { get; } = [];
    [ProtoMember(9)] public List<int> seniorCost { get; } = [];
    [ProtoMember(10)] public List<int> seniroNum { get; } = [];
}
