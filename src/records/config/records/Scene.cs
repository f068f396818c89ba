/*
 * Holds the configuration rows for scenes and what fills them: cameras and paths, places of NPCs,
 * shop stock, monster libraries, boss experience, robots and role attributes. The classes are
 * plain protobuf data. Each table has a row class and a companion with the suffix _ARRAY, whose
 * items list is the form in which many rows travel as one message. Rows are tied to each other by
 * bare numbers, since no member here declares a reference.
 */
namespace GameData;

/// <summary>
/// Gathers what a scene needs to be set up and shown: camera values, asset paths, sound and map.
/// NPC.scene refers to this table, so a change of id reaches the people placed in it.
/// </summary>
[ProtoContract]
public class Scene : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int sceneType { get; set; }
    /// <summary>
    /// Required but without an initializer, so it is null until read, while the optional texts
    /// below start out empty.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public string LockLookPoint { get; set; }
    [ProtoMember(5)] public int CameraWideAngle { get; set; }
    [ProtoMember(6)] public float CameraDistance { get; set; }
    [ProtoMember(7)] public int cameraDefaultAngle { get; set; }
    [ProtoMember(8)] public float cameraAngle { get; set; }
    [ProtoMember(9)] public float CameraHeight { get; set; }
    /// <summary>
    /// An empty list is what a scene without presets has; test the count before taking an entry by
    /// index.
    /// </summary>
    [ProtoMember(10)] public List<float> CameraPreset { get; } = [];
    [ProtoMember(11), DefaultValue("")] public string clip { get; set; } = "";
    [ProtoMember(12)] public int visualField { get; set; }
    [ProtoMember(13), DefaultValue("")] public string path { get; set; } = "";
    [ProtoMember(14), DefaultValue("")] public string navPath { get; set; } = "";
    [ProtoMember(15), DefaultValue("")] public string CameraTrack { get; set; } = "";
    [ProtoMember(16), DefaultValue("")] public string lightmap { get; set; } = "";
    [ProtoMember(17)] public int sceneFX { get; set; }
    [ProtoMember(18)] public int music { get; set; }
    [ProtoMember(19)] public int pointId { get; set; }
    [ProtoMember(20)] public List<float> bloomParams { get; } = [];
    [ProtoMember(21)] public int listlv { get; set; }
    /// <summary>
    /// A number, so the name has to be looked up before it can be shown; path and miniMap by
    /// contrast are texts.
    /// </summary>
    [ProtoMember(22)] public int name { get; set; }
    [ProtoMember(23), DefaultValue("")] public string miniMap { get; set; } = "";
    [ProtoMember(24)] public List<float> anchorPoint { get; } = [];
    [ProtoMember(25)] public int title { get; set; }
    /// <summary>
    /// The @ lets a C# keyword serve as a name. The member is called interface, and that is what
    /// reflection and nameof give.
    /// </summary>
    [ProtoMember(26)] public int @interface { get; set; }
}
/// <summary>
/// A protobuf message can't be a bare list, so the rows are wrapped in a message whose field 1
/// repeats. The order of rows is kept, and an empty table gives an empty list, not null.
/// </summary>
[ProtoContract] public class Scene_ARRAY : Record { [ProtoMember(1)] public List<Scene> items { get; } = []; }

/// <summary>
/// Here the key is text, unlike the int keys around it, so lookups are case sensitive unless a
/// comparer says otherwise.
/// </summary>
[ProtoContract, CfgIndices("id")]
public class SceneNav : Record
{
    [ProtoMember(2, IsRequired = true)] public string id { get; set; }
    /// <summary>
    /// Texts like id itself, and empty when a row has no parts.
    /// </summary>
    [ProtoMember(3)] public List<string> subId { get; } = [];
}
[ProtoContract] public class SceneNav_ARRAY : Record { [ProtoMember(1)] public List<SceneNav> items { get; } = []; }

/// <summary>
/// The attribute names subId in a plain string; renaming the property alone would leave the two
/// apart.
/// </summary>
[ProtoContract, CfgIndices("subId")]
public class SubStage : Record
{
    [ProtoMember(2, IsRequired = true)] public int subId { get; set; }
    /// <summary>
    /// Three separate lists instead of a list of lists, which protobuf doesn't offer directly. A
    /// fourth group would need a new member with a new tag.
    /// </summary>
    [ProtoMember(3)] public List<int> taskid1 { get; } = [];
    [ProtoMember(4)] public List<int> taskid2 { get; } = [];
    [ProtoMember(5)] public List<int> taskid3 { get; } = [];
}
[ProtoContract] public class SubStage_ARRAY : Record { [ProtoMember(1)] public List<SubStage> items { get; } = []; }

/// <summary>
/// Spreads up to eight points over eight members, each a list of ints. An unused point is an empty
/// list, so a walk along the points has to test the count of each one.
/// </summary>
[ProtoContract]
public class LuJingJieDian : Record
{
    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
    [ProtoMember(2)] public List<int> point1 { get; } = [];
    [ProtoMember(3)] public List<int> point2 { get; } = [];
    [ProtoMember(4)] public List<int> point3 { get; } = [];
    [ProtoMember(5)] public List<int> point4 { get; } = [];
    [ProtoMember(6)] public List<int> point5 { get; } = [];
    [ProtoMember(7)] public List<int> point6 { get; } = [];
    [ProtoMember(8)] public List<int> point7 { get; } = [];
    [ProtoMember(9)] public List<int> point8 { get; } = [];
}
[ProtoContract] public class LuJingJieDian_ARRAY : Record { [ProtoMember(1)] public List<LuJingJieDian> items { get; } = []; }

/// <summary>
/// Keeps a position apart from the NPC table, which has model, scene and position members of its
/// own; changing one table doesn't change the other.
/// </summary>
[ProtoContract]
public class NPCZuoBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> coordinate { get; } = [];
    [ProtoMember(3)] public int model { get; set; }
    [ProtoMember(4)] public int scene { get; set; }
}
[ProtoContract] public class NPCZuoBiao_ARRAY : Record { [ProtoMember(1)] public List<NPCZuoBiao> items { get; } = []; }

[ProtoContract]
public class NPCShangPinKu : Record
{
    /// <summary>
    /// Spelled Id here, while the other tables have id or ID; C# tells these apart.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// Not the key: several rows may carry the same number, and together they form one library.
    /// </summary>
    [ProtoMember(3)] public int libraryId { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public List<int> materialLibraryID { get; } = [];
    [ProtoMember(6)] public int itemType { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int stock { get; set; }
    [ProtoMember(9)] public int reputation { get; set; }
    [ProtoMember(10)] public int weight { get; set; }
}
[ProtoContract] public class NPCShangPinKu_ARRAY : Record { [ProtoMember(1)] public List<NPCShangPinKu> items { get; } = []; }

/// <summary>
/// The attribute and the property share the spelling scenceId. Correcting only one of them would
/// break the tie between the two.
/// </summary>
[ProtoContract, CfgIndices("scenceId")]
public class Server : Record
{
    [ProtoMember(2, IsRequired = true)] public int scenceId { get; set; }
    [ProtoMember(3)] public int serverNameId { get; set; }
    [ProtoMember(4)] public int picName { get; set; }
}
[ProtoContract] public class Server_ARRAY : Record { [ProtoMember(1)] public List<Server> items { get; } = []; }

/// <summary>
/// The same two columns appear again in the _Cross and _Local types below. They are three separate
/// tables, so a value changed in one doesn't reach the others.
/// </summary>
[ProtoContract]
public class LuanDouGuaiWuDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Several drops may hang on one row; an empty list means none.
    /// </summary>
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouGuaiWuDiaoLuo_ARRAY : Record { [ProtoMember(1)] public List<LuanDouGuaiWuDiaoLuo> items { get; } = []; }

/// <summary>
/// Equal in layout to LuanDouGuaiWuDiaoLuo but not related by type, so code for one needs an
/// overload or a generic to take the other.
/// </summary>
[ProtoContract]
public class LuanDouGuaiWuDiaoLuo_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouGuaiWuDiaoLuo_Cross_ARRAY : Record { [ProtoMember(1)] public List<LuanDouGuaiWuDiaoLuo_Cross> items { get; } = []; }

[ProtoContract]
public class LuanDouGuaiWuDiaoLuo_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouGuaiWuDiaoLuo_Local_ARRAY : Record { [ProtoMember(1)] public List<LuanDouGuaiWuDiaoLuo_Local> items { get; } = []; }

/// <summary>
/// Has no id and no required member, so rows are told apart only by their contents.
/// </summary>
[ProtoContract]
public class LuanRuGuaiWuKu : Record
{
    [ProtoMember(1)] public int monsterLibrary { get; set; }
    [ProtoMember(2)] public int monster { get; set; }
    [ProtoMember(3)] public int probability { get; set; }
    [ProtoMember(4)] public int ruleId { get; set; }
}
[ProtoContract] public class LuanRuGuaiWuKu_ARRAY : Record { [ProtoMember(1)] public List<LuanRuGuaiWuKu> items { get; } = []; }

/// <summary>
/// Has the four columns of LuanRuGuaiWuKu plus an id, and the tags are shifted: monsterLibrary is 3
/// here and 1 there. The bytes of one table can't be read as the other.
/// </summary>
[ProtoContract]
public class LuanRuKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int monsterLibrary { get; set; }
    [ProtoMember(4)] public int monster { get; set; }
    [ProtoMember(5)] public int probability { get; set; }
    [ProtoMember(6)] public int ruleId { get; set; }
}
[ProtoContract] public class LuanRuKu_ARRAY : Record { [ProtoMember(1)] public List<LuanRuKu> items { get; } = []; }

/// <summary>
/// One row is one monster of a library, so a library is the set of rows with the same librariesId.
/// </summary>
[ProtoContract]
public class SuiJiGuaiWuKu : Record
{
    [ProtoMember(2)] public int librariesId { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int probability { get; set; }
}
[ProtoContract] public class SuiJiGuaiWuKu_ARRAY : Record { [ProtoMember(1)] public List<SuiJiGuaiWuKu> items { get; } = []; }

/// <summary>
/// Keyed by copyId, with the drops as a list, so one row can serve several of them.
/// </summary>
[ProtoContract]
public class PuTongFuBenDiaoLuoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int copyId { get; set; }
    [ProtoMember(3)] public List<int> normalDrop { get; } = [];
}
[ProtoContract] public class PuTongFuBenDiaoLuoPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<PuTongFuBenDiaoLuoPeiZhi> items { get; } = []; }

[ProtoContract]
public class ShiJieBOSSJingYan : Record
{
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    /// <summary>
    /// A long, as experience may pass the 2,147,483,647 an int can hold; sums over levels have to
    /// be long too.
    /// </summary>
    [ProtoMember(3)] public long Exp { get; set; }
}
[ProtoContract] public class ShiJieBOSSJingYan_ARRAY : Record { [ProtoMember(1)] public List<ShiJieBOSSJingYan> items { get; } = []; }

/// <summary>
/// Repeats the level and experience columns for a table of its own, as does the _Local type after
/// it. A new column for all three has to be added three times.
/// </summary>
[ProtoContract]
public class ShiJieBOSSJingYan_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public long Exp { get; set; }
}
[ProtoContract] public class ShiJieBOSSJingYan_Cross_ARRAY : Record { [ProtoMember(1)] public List<ShiJieBOSSJingYan_Cross> items { get; } = []; }

[ProtoContract]
public class ShiJieBOSSJingYan_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public long Exp { get; set; }
}
[ProtoContract] public class ShiJieBOSSJingYan_Local_ARRAY : Record { [ProtoMember(1)] public List<ShiJieBOSSJingYan_Local> items { get; } = []; }

[ProtoContract]
public class NanDuDiaoZheng : Record
{
    /// <summary>
    /// Both bounds and the adjustment are required, so a range that starts at 0 or an adjustment of
    /// 0 is written out and not taken for a missing value.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int min { get; set; }
    [ProtoMember(3, IsRequired = true)] public int max { get; set; }
    [ProtoMember(4, IsRequired = true)] public int adjustment { get; set; }
}
[ProtoContract] public class NanDuDiaoZheng_ARRAY : Record { [ProtoMember(1)] public List<NanDuDiaoZheng> items { get; } = []; }

/// <summary>
/// The members start at tag 1 and are all required, so a row is complete only with its three
/// numbers.
/// </summary>
[ProtoContract]
public class MFKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int mf { get; set; }
    [ProtoMember(3, IsRequired = true)] public int ruleId { get; set; }
}
[ProtoContract] public class MFKu_ARRAY : Record { [ProtoMember(1)] public List<MFKu> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class matchRobot : Record
{
    /// <summary>
    /// Unsigned, unlike most ids here: comparing it with an int makes C# widen both to long, and
    /// assigning one to the other needs a cast.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public uint id { get; set; }
    /// <summary>
    /// Pairs in a list, so a key may occur twice and the order is kept; building a dictionary from
    /// it has to allow for that.
    /// </summary>
    [ProtoMember(2)] public List<EquipmentidPair> equipmentID { get; } = [];
    [ProtoMember(3)] public int enhanceLV { get; set; }
    [ProtoMember(4)] public int petStar { get; set; }
    [ProtoMember(5)] public int petLv { get; set; }
    [ProtoMember(6)] public int petSkillLv { get; set; }
    [ProtoMember(7)] public int gemLV { get; set; }
    [ProtoMember(8)] public int roleSkillLv { get; set; }

    [ProtoContract]
    public class EquipmentidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// The value is text, so it needs parsing, and it is empty when unset.
        /// </summary>
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class matchRobot_ARRAY : Record { [ProtoMember(1)] public List<matchRobot> items { get; } = []; }

[ProtoContract]
public class robot : Record
{
    /// <summary>
    /// The model comes first with tag 2 and id follows with 3, the reverse of what the neighbouring
    /// tables lead one to expect. Swapping the numbers would swap the two values without an error,
    /// as both are uint.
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
    /// A long, whereas RoleAttr.hp is an int. Going from this value to that one needs a cast that
    /// can overflow.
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
    [ProtoMember(21)] public int fighting { get; set; }

    /// <summary>
    /// Like EquipmentidPair in shape but a type of its own, so the two lists can't be exchanged.
    /// </summary>
    [ProtoContract]
    public class RoleskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class robot_ARRAY : Record { [ProtoMember(1)] public List<robot> items { get; } = []; }

/// <summary>
/// Gives the attributes for a combination of typeId and lv, with id as a number of its own. The
/// three are required, so they are present even when 0.
/// </summary>
[ProtoContract]
public class RoleAttr : Record
{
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
    /// <summary>
    /// The one list among single numbers; it may be empty, while the attributes around it fall back
    /// to 0.
    /// </summary>
    [ProtoMember(15)] public List<int> ruleId { get; } = [];
    [ProtoMember(16)] public int PvpHurtDeRatio { get; set; }
}
[ProtoContract] public class RoleAttr_ARRAY : Record { [ProtoMember(1)] public List<RoleAttr> items { get; } = []; }
