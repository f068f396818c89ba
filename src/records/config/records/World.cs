namespace GameData;

[ProtoContract]
public class CaiJiPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int name { get; set; }
    [ProtoMember(5)] public int model { get; set; }
    [ProtoMember(6)] public int scene { get; set; }
    [ProtoMember(7)] public List<int> position { get; } = [];
    [ProtoMember(8)] public List<int> face { get; } = [];
    [ProtoMember(9)] public List<int> frontMainTask { get; } = [];
    [ProtoMember(10)] public List<int> behindMainTask { get; } = [];
    [ProtoMember(11)] public List<int> flyPosition { get; } = [];
    [ProtoMember(12)] public List<int> touchRange { get; } = [];
    [ProtoMember(13)] public List<int> triggeredRange { get; } = [];
    [ProtoMember(14)] public int tips { get; set; }
    [ProtoMember(15), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(16)] public int time { get; set; }
    [ProtoMember(17), DefaultValue("")] public string action2 { get; set; } = "";
    [ProtoMember(18), DefaultValue("")] public string specialEffects { get; set; } = "";
    [ProtoMember(19)] public List<int> position2 { get; } = [];
    [ProtoMember(20)] public List<string> LockLookPoint { get; } = [];
    [ProtoMember(21)] public int probability { get; set; }
}
[ProtoContract] public class CaiJiPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<CaiJiPeiZhi> items { get; } = []; }

[ProtoContract]
public class ChuanSongMenNPC : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int model { get; set; }
    [ProtoMember(4)] public int scene { get; set; }
    [ProtoMember(5)] public List<int> position { get; } = [];
    [ProtoMember(6)] public List<int> face { get; } = [];
    [ProtoMember(7)] public List<int> triggeredRange { get; } = [];
    [ProtoMember(8)] public int targetScene { get; set; }
    [ProtoMember(9)] public List<int> transferBornPoint { get; } = [];
    [ProtoMember(10)] public int mainSceneBornArea { get; set; }
    [ProtoMember(11)] public int frontMainTask { get; set; }
}
[ProtoContract] public class ChuanSongMenNPC_ARRAY : Record { [ProtoMember(1)] public List<ChuanSongMenNPC> items { get; } = []; }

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
[ProtoContract] public class JiGuanShiJianBiao_ARRAY : Record { [ProtoMember(1)] public List<JiGuanShiJianBiao> items { get; } = []; }

[ProtoContract]
public class BoCiBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int refreshId { get; set; }
    [ProtoMember(3)] public int minMass { get; set; }
    [ProtoMember(4)] public int cameraType { get; set; }
    [ProtoMember(5)] public int pathPoint { get; set; }
    [ProtoMember(6)] public int pointArea { get; set; }
    [ProtoMember(7)] public List<int> batchTrigger { get; } = [];
    [ProtoMember(8)] public List<int> monsterRefreshId { get; } = [];
    [ProtoMember(9)] public int monsterFloor { get; set; }
    [ProtoMember(10)] public List<float> pointB { get; } = [];
}
[ProtoContract] public class BoCiBiao_ARRAY : Record { [ProtoMember(1)] public List<BoCiBiao> items { get; } = []; }

[ProtoContract]
public class MonsterRefresh : Record
{
    [ProtoMember(2, IsRequired = true)] public int monsterRefreshId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int batch { get; set; }
    [ProtoMember(5)] public int refreshType { get; set; }
    [ProtoMember(6)] public int monster { get; set; }
    [ProtoMember(7)] public int refreshLv { get; set; }
    [ProtoMember(8)] public int monsterLv { get; set; }
    [ProtoMember(9)] public int minMass { get; set; }
    [ProtoMember(10)] public int alwaysExist { get; set; }
    [ProtoMember(11)] public int dieBatch { get; set; }
    [ProtoMember(12)] public int selfType { get; set; }
    [ProtoMember(13)] public int protectNpc { get; set; }
    [ProtoMember(14)] public int bornDelay { get; set; }
    [ProtoMember(15)] public int bornPoint { get; set; }
    [ProtoMember(16)] public int time { get; set; }
    [ProtoMember(17)] public int num { get; set; }
    [ProtoMember(18)] public int target { get; set; }
    [ProtoMember(19)] public int cameraType { get; set; }
    [ProtoMember(20)] public int way { get; set; }
    [ProtoMember(21)] public int triggerArea { get; set; }
    [ProtoMember(22), DefaultValue("")] public string aiId { get; set; } = "";
    [ProtoMember(23)] public List<int> eventOne { get; } = [];
    [ProtoMember(24)] public List<int> eventTwo { get; } = [];
    [ProtoMember(25), DefaultValue("")] public string @event { get; set; } = "";
    [ProtoMember(26), DefaultValue("")] public string camera { get; set; } = "";
    [ProtoMember(27)] public List<int> dialogue { get; } = [];
    [ProtoMember(28)] public List<int> dialogueTime { get; } = [];
    [ProtoMember(29)] public int dialogueMonster { get; set; }
    [ProtoMember(30)] public int npcBorn { get; set; }
    [ProtoMember(31)] public List<int> dialogueMoment { get; } = [];
    [ProtoMember(32)] public List<int> refreshBatch { get; } = [];
    [ProtoMember(33)] public List<DialoguenpcPair> dialogueNpc { get; } = [];
    [ProtoMember(34)] public List<DialoguelasttimePair> dialogueLastTime { get; } = [];
    [ProtoMember(35)] public int dialogueId { get; set; }

    [ProtoContract]
    public class DialoguenpcPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class DialoguelasttimePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class MonsterRefresh_ARRAY : Record { [ProtoMember(1)] public List<MonsterRefresh> items { get; } = []; }

[ProtoContract]
public class YeWaiGuaiWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int sceneId { get; set; }
    [ProtoMember(4)] public int monsterRefreshId { get; set; }
}
[ProtoContract] public class YeWaiGuaiWu_ARRAY : Record { [ProtoMember(1)] public List<YeWaiGuaiWu> items { get; } = []; }

[ProtoContract]
public class ShiTiPengZhuangBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int layer { get; set; }
}
[ProtoContract] public class ShiTiPengZhuangBiao_ARRAY : Record { [ProtoMember(1)] public List<ShiTiPengZhuangBiao> items { get; } = []; }

[ProtoContract]
public class ZhenYingZu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int Group { get; set; }
}
[ProtoContract] public class ZhenYingZu_ARRAY : Record { [ProtoMember(1)] public List<ZhenYingZu> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Audio : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int listlv { get; set; }
    [ProtoMember(5), DefaultValue("")] public string path { get; set; } = "";
    [ProtoMember(6)] public int mode { get; set; }
    [ProtoMember(7)] public float volumeSize { get; set; }
}
[ProtoContract] public class Audio_ARRAY : Record { [ProtoMember(1)] public List<Audio> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Audio2UI : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int widgetId { get; set; }
    [ProtoMember(4)] public int audioId { get; set; }
}
[ProtoContract] public class Audio2UI_ARRAY : Record { [ProtoMember(1)] public List<Audio2UI> items { get; } = []; }

[ProtoContract]
public class Fx : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type1 { get; set; }
    [ProtoMember(4)] public int isScaleHit { get; set; }
    [ProtoMember(5)] public int type2 { get; set; }
    [ProtoMember(6), DefaultValue("")] public string hook { get; set; } = "";
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8), DefaultValue("")] public string path { get; set; } = "";
    [ProtoMember(9)] public int audio { get; set; }
    [ProtoMember(10)] public int listlv { get; set; }
}
[ProtoContract] public class Fx_ARRAY : Record { [ProtoMember(1)] public List<Fx> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class FXNodeTable : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int uiId { get; set; }
    [ProtoMember(5), DefaultValue("")] public string nodeName { get; set; } = "";
}
[ProtoContract] public class FXNodeTable_ARRAY : Record { [ProtoMember(1)] public List<FXNodeTable> items { get; } = []; }

[ProtoContract]
public class FXSpine : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string anim { get; set; } = "";
    [ProtoMember(5)] public int audioId { get; set; }
    [ProtoMember(6)] public int audioLoop { get; set; }
    [ProtoMember(7)] public int blendWay { get; set; }
    [ProtoMember(8)] public float BrightnessRatio { get; set; }
    [ProtoMember(9)] public int rgbEffect { get; set; }
    [ProtoMember(10)] public int stayLastFrame { get; set; }
    [ProtoMember(11)] public int listlv { get; set; }
}
[ProtoContract] public class FXSpine_ARRAY : Record { [ProtoMember(1)] public List<FXSpine> items { get; } = []; }

[ProtoContract, CfgIndices("type")]
public class camera : Record
{
    [ProtoMember(2, IsRequired = true)] public string type { get; set; }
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
    [ProtoMember(22)] public float pointApointBDistance { get; set; }
    [ProtoMember(23)] public float pointBPosY { get; set; }
    [ProtoMember(24)] public int canDrag { get; set; }
    [ProtoMember(25)] public float dragSpeed { get; set; }
}
[ProtoContract] public class camera_ARRAY : Record { [ProtoMember(1)] public List<camera> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class CameraAnimation : Record
{
    [ProtoMember(3, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(4)] public int time { get; set; }
    [ProtoMember(5)] public int aniType { get; set; }
    [ProtoMember(6)] public int type { get; set; }
    [ProtoMember(7)] public int swing { get; set; }
    [ProtoMember(8)] public float decay { get; set; }
    [ProtoMember(9)] public float revolution { get; set; }
    [ProtoMember(10)] public float rate { get; set; }
    [ProtoMember(11)] public float ratio { get; set; }
    [ProtoMember(12)] public List<int> shader { get; } = [];
}
[ProtoContract] public class CameraAnimation_ARRAY : Record { [ProtoMember(1)] public List<CameraAnimation> items { get; } = []; }

[ProtoContract]
public class JuQingShiJian : Record
{
    [ProtoMember(1, IsRequired = true)] public int parameterId { get; set; }
    [ProtoMember(2)] public int eventType { get; set; }
    [ProtoMember(3)] public int nameId { get; set; }
    [ProtoMember(4)] public int modelId { get; set; }
    [ProtoMember(5)] public List<float> position { get; } = [];
    [ProtoMember(6)] public List<float> positionTo { get; } = [];
    [ProtoMember(7)] public float moveTime { get; set; }
    [ProtoMember(8)] public int towardAngle { get; set; }
    [ProtoMember(9)] public List<string> action { get; } = [];
    [ProtoMember(10)] public List<int> diolague { get; } = [];
    [ProtoMember(11)] public List<int> word { get; } = [];
    [ProtoMember(12)] public int anime { get; set; }
    [ProtoMember(13)] public int fx { get; set; }
    [ProtoMember(14)] public int voice { get; set; }
    [ProtoMember(15)] public int function { get; set; }
}
[ProtoContract] public class JuQingShiJian_ARRAY : Record { [ProtoMember(1)] public List<JuQingShiJian> items { get; } = []; }

[ProtoContract]
public class ChangJingSuiJiKu : Record
{
    [ProtoMember(2)] public int sceneLibrary { get; set; }
    [ProtoMember(3)] public int scene { get; set; }
}
[ProtoContract] public class ChangJingSuiJiKu_ARRAY : Record { [ProtoMember(1)] public List<ChangJingSuiJiKu> items { get; } = []; }

[ProtoContract]
public class ChuShiXiangJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int instanceId { get; set; }
    [ProtoMember(3)] public List<float> posA { get; } = [];
    [ProtoMember(4)] public List<float> cameraA { get; } = [];
}
[ProtoContract] public class ChuShiXiangJi_ARRAY : Record { [ProtoMember(1)] public List<ChuShiXiangJi> items { get; } = []; }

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
[ProtoContract] public class BanKuaiSuoYin_ARRAY : Record { [ProtoMember(1)] public List<BanKuaiSuoYin> items { get; } = []; }

[ProtoContract]
public class Scene : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int sceneType { get; set; }
    [ProtoMember(4, IsRequired = true)] public string LockLookPoint { get; set; }
    [ProtoMember(5)] public int CameraWideAngle { get; set; }
    [ProtoMember(6)] public float CameraDistance { get; set; }
    [ProtoMember(7)] public int cameraDefaultAngle { get; set; }
    [ProtoMember(8)] public float cameraAngle { get; set; }
    [ProtoMember(9)] public float CameraHeight { get; set; }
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
    [ProtoMember(22)] public int name { get; set; }
    [ProtoMember(23), DefaultValue("")] public string miniMap { get; set; } = "";
    [ProtoMember(24)] public List<float> anchorPoint { get; } = [];
    [ProtoMember(25)] public int title { get; set; }
    [ProtoMember(26)] public int @interface { get; set; }
}
[ProtoContract] public class Scene_ARRAY : Record { [ProtoMember(1)] public List<Scene> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class SceneNav : Record
{
    [ProtoMember(2, IsRequired = true)] public string id { get; set; }
    [ProtoMember(3)] public List<string> subId { get; } = [];
}
[ProtoContract] public class SceneNav_ARRAY : Record { [ProtoMember(1)] public List<SceneNav> items { get; } = []; }

[ProtoContract, CfgIndices("subId")]
public class SubStage : Record
{
    [ProtoMember(2, IsRequired = true)] public int subId { get; set; }
    [ProtoMember(3)] public List<int> taskid1 { get; } = [];
    [ProtoMember(4)] public List<int> taskid2 { get; } = [];
    [ProtoMember(5)] public List<int> taskid3 { get; } = [];
}
[ProtoContract] public class SubStage_ARRAY : Record { [ProtoMember(1)] public List<SubStage> items { get; } = []; }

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
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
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

[ProtoContract, CfgIndices("scenceId")]
public class Server : Record
{
    [ProtoMember(2, IsRequired = true)] public int scenceId { get; set; }
    [ProtoMember(3)] public int serverNameId { get; set; }
    [ProtoMember(4)] public int picName { get; set; }
}
[ProtoContract] public class Server_ARRAY : Record { [ProtoMember(1)] public List<Server> items { get; } = []; }

[ProtoContract]
public class LuanDouGuaiWuDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> dropId { get; } = [];
}
[ProtoContract] public class LuanDouGuaiWuDiaoLuo_ARRAY : Record { [ProtoMember(1)] public List<LuanDouGuaiWuDiaoLuo> items { get; } = []; }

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

[ProtoContract]
public class LuanRuGuaiWuKu : Record
{
    [ProtoMember(1)] public int monsterLibrary { get; set; }
    [ProtoMember(2)] public int monster { get; set; }
    [ProtoMember(3)] public int probability { get; set; }
    [ProtoMember(4)] public int ruleId { get; set; }
}
[ProtoContract] public class LuanRuGuaiWuKu_ARRAY : Record { [ProtoMember(1)] public List<LuanRuGuaiWuKu> items { get; } = []; }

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

[ProtoContract]
public class SuiJiGuaiWuKu : Record
{
    [ProtoMember(2)] public int librariesId { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int probability { get; set; }
}
[ProtoContract] public class SuiJiGuaiWuKu_ARRAY : Record { [ProtoMember(1)] public List<SuiJiGuaiWuKu> items { get; } = []; }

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
    [ProtoMember(3)] public long Exp { get; set; }
}
[ProtoContract] public class ShiJieBOSSJingYan_ARRAY : Record { [ProtoMember(1)] public List<ShiJieBOSSJingYan> items { get; } = []; }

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
    [ProtoMember(2, IsRequired = true)] public int min { get; set; }
    [ProtoMember(3, IsRequired = true)] public int max { get; set; }
    [ProtoMember(4, IsRequired = true)] public int adjustment { get; set; }
}
[ProtoContract] public class NanDuDiaoZheng_ARRAY : Record { [ProtoMember(1)] public List<NanDuDiaoZheng> items { get; } = []; }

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
    [ProtoMember(1, IsRequired = true)] public uint id { get; set; }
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
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class matchRobot_ARRAY : Record { [ProtoMember(1)] public List<matchRobot> items { get; } = []; }

[ProtoContract]
public class robot : Record
{
    [ProtoMember(2, IsRequired = true)] public uint modelId { get; set; }
    [ProtoMember(3, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(4)] public int equipmentStep { get; set; }
    [ProtoMember(5)] public int equipQuality { get; set; }
    [ProtoMember(6)] public List<int> petID { get; } = [];
    [ProtoMember(7)] public int petQuality { get; set; }
    [ProtoMember(8)] public int petLv { get; set; }
    [ProtoMember(9)] public List<RoleskillPair> roleSkill { get; } = [];
    [ProtoMember(10)] public int roleSkillLv { get; set; }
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

    [ProtoContract]
    public class RoleskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class robot_ARRAY : Record { [ProtoMember(1)] public List<robot> items { get; } = []; }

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
    [ProtoMember(15)] public List<int> ruleId { get; } = [];
    [ProtoMember(16)] public int PvpHurtDeRatio { get; set; }
}
[ProtoContract] public class RoleAttr_ARRAY : Record { [ProtoMember(1)] public List<RoleAttr> items { get; } = []; }
