namespace GameData;

/// <summary>Things in a scene to gather or tame. A range is a shape and its numbers in centimetres: 1, centre, size (a box) or 2, centre, radius (a sphere).</summary>
[ProtoContract]
public class CaiJiPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; } // 1: stands there for a stretch of the main tasks
    [ProtoMember(4), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(5), RefersTo<AvatarModel>] public int model { get; set; }
    [ProtoMember(6), RefersTo<Scene>] public int scene { get; set; }
    [ProtoMember(7)] public List<int> position { get; } = [];
    [ProtoMember(8)] public List<int> face { get; } = []; // hundredths of a degree
    [ProtoMember(9)] public List<int> frontMainTask { get; } = []; // 1 accepted or 2 finished, and the first task
    [ProtoMember(10)] public List<int> behindMainTask { get; } = []; // the second number is the last task
    [ProtoMember(11)] public List<int> flyPosition { get; } = []; // where fast travel lands
    [ProtoMember(12)] public List<int> touchRange { get; } = [];
    [ProtoMember(13)] public List<int> triggeredRange { get; } = [];
    [ProtoMember(14), RefersTo<ChineseData>] public int tips { get; set; } // text of the countdown
    [ProtoMember(15), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(16)] public int time { get; set; } // milliseconds
    [ProtoMember(17), DefaultValue("")] public string action2 { get; set; } = ""; // of the thing, once gathered
    [ProtoMember(18), DefaultValue("")] public string specialEffects { get; set; } = ""; // "effect;milliseconds until it goes"
    [ProtoMember(19)] public List<int> position2 { get; } = [];
    [ProtoMember(20)] public List<string> LockLookPoint { get; } = [];
    [ProtoMember(21)] public int probability { get; set; } // percent: taming succeeds at once
}

/// <summary>Portals. Ranges are those of CaiJiPeiZhi.</summary>
[ProtoContract]
public class ChuanSongMenNPC : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<AvatarModel>] public int model { get; set; }
    [ProtoMember(4), RefersTo<Scene>] public int scene { get; set; }
    [ProtoMember(5)] public List<int> position { get; } = [];
    [ProtoMember(6)] public List<int> face { get; } = []; // hundredths of a degree
    [ProtoMember(7)] public List<int> triggeredRange { get; } = [];
    [ProtoMember(8), RefersTo<Scene>] public int targetScene { get; set; }
    [ProtoMember(9)] public List<int> transferBornPoint { get; } = [];
    [ProtoMember(10)] public int mainSceneBornArea { get; set; }
    [ProtoMember(11), RefersTo<RenWuPeiZhi>] public int frontMainTask { get; set; } // there once this one is done
}

/// <summary>What happens to the mechanisms of a scene: each with the milliseconds until then.</summary>
[ProtoContract]
public class JiGuanShiJianBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(2)] public List<ActivePair> active { get; } = [];
    [ProtoMember(3)] public List<DeactivePair> deactive { get; } = [];
    [ProtoMember(4)] public List<StateupPair> stateUp { get; } = [];
    [ProtoMember(5)] public List<StatedownPair> stateDown { get; } = [];

    [ProtoContract]
    public class ActivePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class DeactivePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StateupPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StatedownPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>The waves of an instance.</summary>
[ProtoContract]
public class BoCiBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int refreshId { get; set; }
    [ProtoMember(3)] public int minMass { get; set; }
    [ProtoMember(4)] public int cameraType { get; set; } // 1: the camera may turn to the boss
    [ProtoMember(5)] public int pathPoint { get; set; }
    [ProtoMember(6)] public int pointArea { get; set; }
    [ProtoMember(7)] public List<int> batchTrigger { get; } = [];
    [ProtoMember(8), RefersTo<MonsterRefresh>] public List<int> monsterRefreshId { get; } = [];
    [ProtoMember(9)] public int monsterFloor { get; set; }
    [ProtoMember(10)] public List<float> pointB { get; } = []; // where the camera looks
}

/// <summary>Where and when monsters appear. Times are in milliseconds.</summary>
[ProtoContract]
public class MonsterRefresh : Record
{
    [ProtoMember(2, IsRequired = true)] public int monsterRefreshId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int batch { get; set; }
    [ProtoMember(5)] public int refreshType { get; set; } // 1 the monster, 2 a MonsterRandom row, 3 the player's own image, as tough as the monster
    [ProtoMember(6), RefersTo<Monster>(If = nameof(refreshType), Is = 1), RefersTo<MonsterRandom>(If = nameof(refreshType), Is = 2), RefersTo<Monster>(If = nameof(refreshType), Is = 3)] public int monster { get; set; }
    [ProtoMember(7)] public int refreshLv { get; set; } // 1 the player's, 2 the instance's, else monsterLv
    [ProtoMember(8)] public int monsterLv { get; set; }
    [ProtoMember(9)] public int minMass { get; set; } // the next wave may come once the monsters weigh no more than this
    [ProtoMember(10)] public int alwaysExist { get; set; } // 1: the wave doesn't wait for them
    [ProtoMember(11)] public int dieBatch { get; set; } // gone with this wave
    [ProtoMember(12)] public int selfType { get; set; } // 1: friends
    [ProtoMember(13)] public int protectNpc { get; set; }
    [ProtoMember(14)] public int bornDelay { get; set; }
    [ProtoMember(15)] public int bornPoint { get; set; }
    [ProtoMember(16)] public int time { get; set; } // all appear within this
    [ProtoMember(17)] public int num { get; set; }
    [ProtoMember(18)] public int target { get; set; } // 2: bosses
    [ProtoMember(19)] public int cameraType { get; set; }
    [ProtoMember(20)] public int way { get; set; } // 2: when the player comes near
    [ProtoMember(21)] public int triggerArea { get; set; } // centimetres
    [ProtoMember(22), DefaultValue(""), Asset(Before = "BT/BT")] public string aiId { get; set; } = "";
    [ProtoMember(23)] public List<int> eventOne { get; } = []; // JiGuanShiJianBiao rows, when the player comes near
    [ProtoMember(24)] public List<int> eventTwo { get; } = []; // JiGuanShiJianBiao rows, when the wave begins
    [ProtoMember(25), DefaultValue("")] public string @event { get; set; } = "";
    [ProtoMember(26), DefaultValue("")] public string camera { get; set; } = "";
    [ProtoMember(27), RefersTo<ChineseData>] public List<int> dialogue { get; } = [];
    [ProtoMember(28)] public List<int> dialogueTime { get; } = [];
    [ProtoMember(29)] public int dialogueMonster { get; set; } // how many may speak at once
    [ProtoMember(30)] public int npcBorn { get; set; } // 1: speaks when it appears
    [ProtoMember(31)] public List<int> dialogueMoment { get; } = [];
    [ProtoMember(32)] public List<int> refreshBatch { get; } = []; // speaks when these waves begin
    [ProtoMember(33)] public List<DialoguenpcPair> dialogueNpc { get; } = []; // texts by occasion: 1 born, 3 ready, 4 uses a skill, 20 + wave
    [ProtoMember(34)] public List<DialoguelasttimePair> dialogueLastTime { get; } = []; // their times
    [ProtoMember(35)] public int dialogueId { get; set; }

    [ProtoContract]
    public class DialoguenpcPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue(""), RefersTo<ChineseData>] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class DialoguelasttimePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}

/// <summary>Monsters in the open.</summary>
[ProtoContract]
public class YeWaiGuaiWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Scene>] public int sceneId { get; set; }
    [ProtoMember(4), RefersTo<MonsterRefresh>] public int monsterRefreshId { get; set; }
}

/// <summary>Who bumps into whom.</summary>
[ProtoContract]
public class ShiTiPengZhuangBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; } // group of the camp × 100 + kind × 10 + state
    [ProtoMember(3)] public int layer { get; set; } // 1 to 9
}

/// <summary>The group of each camp.</summary>
[ProtoContract]
public class ZhenYingZu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int Group { get; set; }
}

/// <summary>Sounds and music.</summary>
[ProtoContract, CfgIndices("id")]
public class Audio : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int listlv { get; set; }
    [ProtoMember(5), DefaultValue(""), Asset] public string path { get; set; } = ""; // asset name
    [ProtoMember(6)] public int mode { get; set; } // 1: plays beside others
    [ProtoMember(7)] public float volumeSize { get; set; }
}

/// <summary>The sounds of buttons.</summary>
[ProtoContract, CfgIndices("id")]
public class Audio2UI : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int widgetId { get; set; }
    [ProtoMember(4)] public int audioId { get; set; }
}

/// <summary>Visual effects.</summary>
[ProtoContract]
public class Fx : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type1 { get; set; } // 0 stays in the world, 1 goes with the actor, 3 begins at the hook and stays
    [ProtoMember(4)] public int isScaleHit { get; set; } // 0: keeps its size on small and big targets
    [ProtoMember(5)] public int type2 { get; set; }
    [ProtoMember(6), DefaultValue("")] public string hook { get; set; } = ""; // node that carries it; in town the one with "_city" behind it
    [ProtoMember(7)] public int time { get; set; } // milliseconds, unless the player of the effect says otherwise
    [ProtoMember(8), DefaultValue("")] public string path { get; set; } = ""; // asset name
    [ProtoMember(9)] public int audio { get; set; }
    [ProtoMember(10)] public int listlv { get; set; }
}

/// <summary>Nodes of views that carry effects.</summary>
[ProtoContract, CfgIndices("id")]
public class FXNodeTable : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int uiId { get; set; }
    [ProtoMember(5), DefaultValue("")] public string nodeName { get; set; } = "";
}

/// <summary>Skeletal effects of the interface.</summary>
[ProtoContract]
public class FXSpine : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue(""), Asset(Behind = ".sp")] public string name { get; set; } = ""; // asset name
    [ProtoMember(4), DefaultValue("")] public string anim { get; set; } = "";
    [ProtoMember(5), RefersTo<Audio>] public int audioId { get; set; }
    [ProtoMember(6)] public int audioLoop { get; set; } // 1: goes on
    [ProtoMember(7)] public int blendWay { get; set; }
    [ProtoMember(8)] public float BrightnessRatio { get; set; }
    [ProtoMember(9)] public int rgbEffect { get; set; }
    [ProtoMember(10)] public int stayLastFrame { get; set; } // not 0: stays when it is over
    [ProtoMember(11)] public int listlv { get; set; }
}

/// <summary>How the camera follows. Beyond each angle it follows at that angle's speed.</summary>
[ProtoContract, CfgIndices("type")]
public class camera : Record
{
    [ProtoMember(2, IsRequired = true)] public string type { get; set; } // "1_0" the role, "2_…" a boss, "3_0" the map, "4_0" an area
    [ProtoMember(3)] public float moveSmallCorrection { get; set; }
    [ProtoMember(4)] public float rotateSmallCorrection { get; set; }
    [ProtoMember(5)] public float moveMediumCorrection { get; set; }
    [ProtoMember(6)] public float moveLargeCorrection { get; set; }
    [ProtoMember(7)] public float moveSmallAngle { get; set; }
    [ProtoMember(8)] public float moveMediumAngle { get; set; }
    [ProtoMember(9)] public float moveLargeAngle { get; set; }
    [ProtoMember(10)] public float rotateMediumCorrection { get; set; }
    [ProtoMember(11)] public float rotateLargeCorrection { get; set; }
    [ProtoMember(12)] public float rotateSmallAngle { get; set; }
    [ProtoMember(13)] public float rotateMediumAngle { get; set; }
    [ProtoMember(14)] public float rotateLargeAngle { get; set; }
    [ProtoMember(15)] public float cameraPosYMax { get; set; }
    [ProtoMember(16)] public float cameraPosYMin { get; set; }
    [ProtoMember(17)] public float cameraPosYCorrection { get; set; }
    [ProtoMember(18)] public float cameraPosZPointAPointC { get; set; }
    [ProtoMember(19)] public float cameraPosZCoefficient { get; set; }
    [ProtoMember(20)] public float cameraAngleMax { get; set; }
    [ProtoMember(21)] public float cameraAngleMin { get; set; }
    [ProtoMember(22)] public float pointApointBDistance { get; set; } // how far before the role it looks
    [ProtoMember(23)] public float pointBPosY { get; set; }
    [ProtoMember(24)] public int canDrag { get; set; }
    [ProtoMember(25)] public float dragSpeed { get; set; }
}

/// <summary>Shakes and flashes of the picture.</summary>
[ProtoContract, CfgIndices("id")]
public class CameraAnimation : Record
{
    [ProtoMember(3, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(4)] public int time { get; set; } // milliseconds
    [ProtoMember(5)] public int aniType { get; set; } // 1 shakes, 3 shaders
    [ProtoMember(6)] public int type { get; set; }
    [ProtoMember(7)] public int swing { get; set; } // centimetres
    [ProtoMember(8)] public float decay { get; set; }
    [ProtoMember(9)] public float revolution { get; set; } // quarter turns
    [ProtoMember(10)] public float rate { get; set; }
    [ProtoMember(11)] public float ratio { get; set; }
    [ProtoMember(12)] public List<int> shader { get; } = [];
}

/// <summary>What happens in a cut-scene.</summary>
[ProtoContract]
public class JuQingShiJian : Record
{
    [ProtoMember(1, IsRequired = true)] public int parameterId { get; set; }
    [ProtoMember(2)] public int eventType { get; set; } // 2 an NPC, 3 a dialogue, 4 a subtitle, 5 an animation, 6 a sound, 7 an effect, 8 the NPC leaves
    [ProtoMember(3)] public int nameId { get; set; }
    [ProtoMember(4), RefersTo<AvatarModel>] public int modelId { get; set; }
    [ProtoMember(5)] public List<float> position { get; } = [];
    [ProtoMember(6)] public List<float> positionTo { get; } = [];
    [ProtoMember(7)] public float moveTime { get; set; }
    [ProtoMember(8)] public int towardAngle { get; set; }
    [ProtoMember(9)] public List<string> action { get; } = [];
    [ProtoMember(10)] public List<int> diolague { get; } = [];
    [ProtoMember(11), RefersTo<ChineseData>] public List<int> word { get; } = [];
    [ProtoMember(12)] public int anime { get; set; } // -1: eyes open
    [ProtoMember(13), RefersTo<Fx>] public int fx { get; set; }
    [ProtoMember(14), RefersTo<Audio>] public int voice { get; set; }
    [ProtoMember(15)] public int function { get; set; }
}

/// <summary>Scenes to choose from.</summary>
[ProtoContract]
public class ChangJingSuiJiKu : Record
{
    [ProtoMember(2)] public int sceneLibrary { get; set; }
    [ProtoMember(3)] public int scene { get; set; }
}

/// <summary>Where the camera begins.</summary>
[ProtoContract]
public class ChuShiXiangJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int instanceId { get; set; }
    [ProtoMember(3)] public List<float> posA { get; } = [];
    [ProtoMember(4)] public List<float> cameraA { get; } = [];
}

/// <summary>Blocks of the element map.</summary>
[ProtoContract]
public class BanKuaiSuoYin : Record
{
    [ProtoMember(1), DefaultValue("")] public string ballId { get; set; } = "";
    [ProtoMember(2)] public int num { get; set; }
    [ProtoMember(4)] public List<string> around { get; } = [];
    [ProtoMember(5)] public int mine { get; set; }
    [ProtoMember(6)] public List<int> @event { get; } = [];
    [ProtoMember(7)] public List<int> probability { get; } = [];
    [ProtoMember(8)] public int mineProbability { get; set; }
}

/// <summary>Scenes.</summary>
[ProtoContract]
public class Scene : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int sceneType { get; set; } // 2: a town or field
    [ProtoMember(4, IsRequired = true)] public string LockLookPoint { get; set; } // "x;y;z" that the camera faces
    [ProtoMember(5)] public int CameraWideAngle { get; set; } // degrees
    [ProtoMember(6)] public float CameraDistance { get; set; }
    [ProtoMember(7)] public int cameraDefaultAngle { get; set; }
    [ProtoMember(8)] public float cameraAngle { get; set; }
    [ProtoMember(9)] public float CameraHeight { get; set; }
    [ProtoMember(10)] public List<float> CameraPreset { get; } = []; // four numbers
    [ProtoMember(11), DefaultValue("")] public string clip { get; set; } = ""; // "near;far"
    [ProtoMember(12)] public int visualField { get; set; } // how far one sees
    [ProtoMember(13), DefaultValue(""), Asset] public string path { get; set; } = ""; // asset name
    [ProtoMember(14), DefaultValue("")] public string navPath { get; set; } = ""; // the part that changes between scenes of one path
    [ProtoMember(15), DefaultValue("")] public string CameraTrack { get; set; } = "";
    [ProtoMember(16), DefaultValue("")] public string lightmap { get; set; } = "";
    [ProtoMember(17)] public int sceneFX { get; set; }
    [ProtoMember(18), RefersTo<Audio>] public int music { get; set; }
    [ProtoMember(19)] public int pointId { get; set; } // where the role begins
    [ProtoMember(20)] public List<float> bloomParams { get; } = [];
    [ProtoMember(21)] public int listlv { get; set; }
    [ProtoMember(22), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(23), DefaultValue(""), Asset] public string miniMap { get; set; } = "";
    [ProtoMember(24)] public List<float> anchorPoint { get; } = [];
    [ProtoMember(25), RefersTo<Icon>] public int title { get; set; }
    [ProtoMember(26)] public int @interface { get; set; }
}

/// <summary>Ways between scenes.</summary>
[ProtoContract, CfgIndices("id")]
public class SceneNav : Record
{
    [ProtoMember(2, IsRequired = true)] public string id { get; set; }
    [ProtoMember(3)] public List<string> subId { get; } = [];
}

/// <summary>Parts of stages.</summary>
[ProtoContract, CfgIndices("subId")]
public class SubStage : Record
{
    [ProtoMember(2, IsRequired = true)] public int subId { get; set; }
    [ProtoMember(3)] public List<int> taskid1 { get; } = [];
    [ProtoMember(4)] public List<int> taskid2 { get; } = [];
    [ProtoMember(5)] public List<int> taskid3 { get; } = [];
}

/// <summary>Ways through maps.</summary>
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

/// <summary>Places of NPCs.</summary>
[ProtoContract]
public class NPCZuoBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> coordinate { get; } = [];
    [ProtoMember(3)] public int model { get; set; }
    [ProtoMember(4)] public int scene { get; set; }
}

/// <summary>What a trader asks for besides his price.</summary>
[ProtoContract]
public class NPCShangPinKu : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<ShangPinJiaoHuanKu>] public int Id { get; set; }
    [ProtoMember(3)] public int libraryId { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public List<int> materialLibraryID { get; } = [];
    [ProtoMember(6)] public int itemType { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int stock { get; set; }
    [ProtoMember(9)] public int reputation { get; set; }
    [ProtoMember(10)] public int weight { get; set; }
}

/// <summary>Scenes of the server.</summary>
[ProtoContract, CfgIndices("scenceId")]
public class Server : Record
{
    [ProtoMember(2, IsRequired = true)] public int scenceId { get; set; }
    [ProtoMember(3)] public int serverNameId { get; set; }
    [ProtoMember(4)] public int picName { get; set; }
}

/// <summary>Places.</summary>
[ProtoContract]
public class ZuoBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> coordinate { get; } = [];
}
