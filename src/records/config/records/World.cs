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
