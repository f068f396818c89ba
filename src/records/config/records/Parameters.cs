namespace GameData;

[ProtoContract]
public class GlobalParams : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class GlobalParams_ARRAY : Record { [ProtoMember(1)] public List<GlobalParams> items { get; } = []; }

[ProtoContract, CfgIndices("key")]
public class BattleConstParams : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int value { get; set; }
}
[ProtoContract] public class BattleConstParams_ARRAY : Record { [ProtoMember(1)] public List<BattleConstParams> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class SysConfig : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int android { get; set; }
    [ProtoMember(4)] public int iphone { get; set; }
    [ProtoMember(5)] public int editor { get; set; }
    [ProtoMember(6)] public int android_release { get; set; }
    [ProtoMember(7)] public int iphone_release { get; set; }
    [ProtoMember(8)] public int editor_release { get; set; }
}
[ProtoContract] public class SysConfig_ARRAY : Record { [ProtoMember(1)] public List<SysConfig> items { get; } = []; }

[ProtoContract]
public class AvatarModel : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int listlv { get; set; }
    [ProtoMember(4)] public int icon { get; set; }
    [ProtoMember(5)] public int pic { get; set; }
    [ProtoMember(6)] public int speed { get; set; }
    [ProtoMember(7)] public float RotateSpeed { get; set; }
    [ProtoMember(8)] public int rotateInterval { get; set; }
    [ProtoMember(9)] public int startAngle { get; set; }
    [ProtoMember(10)] public int finishAngle { get; set; }
    [ProtoMember(11)] public int lockDirection { get; set; }
    [ProtoMember(12)] public List<int> diefx { get; } = [];
    [ProtoMember(13)] public int flopRange { get; set; }
    [ProtoMember(14)] public int flopAngle { get; set; }
    [ProtoMember(15)] public float scale { get; set; }
    [ProtoMember(16)] public float fxScale { get; set; }
    [ProtoMember(17)] public float undAtkFxScale { get; set; }
    [ProtoMember(18)] public List<int> undAtkFxOffset { get; } = [];
    [ProtoMember(19), DefaultValue("")] public string path { get; set; } = "";
    [ProtoMember(20), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(21)] public int collideOff { get; set; }
    [ProtoMember(22)] public int alwaysVisible { get; set; }
    [ProtoMember(23)] public int fly { get; set; }
    [ProtoMember(24)] public int height_HP { get; set; }
    [ProtoMember(25)] public List<int> bloodBar { get; } = [];
    [ProtoMember(26)] public int height_Damage { get; set; }
    [ProtoMember(27)] public float modelRadius { get; set; }
    [ProtoMember(28)] public float modelHeight { get; set; }
    [ProtoMember(29)] public float defaultModelHeight { get; set; }
    [ProtoMember(30)] public float floatProba { get; set; }
    [ProtoMember(31)] public float hitMove { get; set; }
    [ProtoMember(32)] public int hitstraight { get; set; }
    [ProtoMember(33)] public List<float> camRevise { get; } = [];
    [ProtoMember(34)] public List<float> camProjRotRevise { get; } = [];
    [ProtoMember(35)] public float camProjPosRevise { get; set; }
    [ProtoMember(36)] public float modelProjRotateRevise { get; set; }
    [ProtoMember(37)] public float modelProjYRevise { get; set; }
    [ProtoMember(38)] public int curve { get; set; }
    [ProtoMember(39)] public float frameRatio { get; set; }
    [ProtoMember(40)] public int alertTime { get; set; }
    [ProtoMember(41)] public float projectorScaleX { get; set; }
    [ProtoMember(42)] public float projectorScaleZ { get; set; }
    [ProtoMember(43)] public int noTurn { get; set; }
    [ProtoMember(44)] public float CameraDistance { get; set; }
    [ProtoMember(45)] public float CameraHeight { get; set; }
    [ProtoMember(46)] public int mineCar { get; set; }
    [ProtoMember(47)] public int mountRuleZ { get; set; }
    [ProtoMember(48)] public int mountRuleC { get; set; }
    [ProtoMember(49)] public int mountRuleP { get; set; }
}
[ProtoContract] public class AvatarModel_ARRAY : Record { [ProtoMember(1)] public List<AvatarModel> items { get; } = []; }

[ProtoContract]
public class Monster : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int monstertype { get; set; }
    [ProtoMember(4)] public int flag { get; set; }
    [ProtoMember(5)] public int buffflag { get; set; }
    [ProtoMember(6)] public List<int> golds { get; } = [];
    [ProtoMember(7)] public int model { get; set; }
    [ProtoMember(8)] public int name { get; set; }
    [ProtoMember(9)] public int icon2 { get; set; }
    [ProtoMember(10)] public int mainId { get; set; }
    [ProtoMember(11)] public int partId { get; set; }
    [ProtoMember(12)] public int mass { get; set; }
    [ProtoMember(13)] public int actionPoint { get; set; }
    [ProtoMember(14)] public float pointRestore { get; set; }
    [ProtoMember(15)] public List<int> skill { get; } = [];
    [ProtoMember(16)] public List<string> aiId { get; } = [];
    [ProtoMember(17)] public int aiDelay { get; set; }
    [ProtoMember(18)] public float skillInterval { get; set; }
    [ProtoMember(19)] public List<int> interval { get; } = [];
    [ProtoMember(20)] public int aiStop { get; set; }
    [ProtoMember(21)] public int golem { get; set; }
    [ProtoMember(22)] public int disappear { get; set; }
    [ProtoMember(23)] public int noCollide { get; set; }
    [ProtoMember(24)] public int temp { get; set; }
    [ProtoMember(25)] public List<float> colour { get; } = [];
    [ProtoMember(26)] public int AttributeTemplateID { get; set; }
    [ProtoMember(27)] public int propId { get; set; }
    [ProtoMember(28)] public int hpAdd { get; set; }
    [ProtoMember(29)] public int attAdd { get; set; }
    [ProtoMember(30)] public int penetrationAdd { get; set; }
    [ProtoMember(31)] public int defAdd { get; set; }
    [ProtoMember(32)] public int vigourAdd { get; set; }
    [ProtoMember(33)] public int hitAdd { get; set; }
    [ProtoMember(34)] public int dexAdd { get; set; }
    [ProtoMember(35)] public int crtAdd { get; set; }
    [ProtoMember(36)] public int parryAdd { get; set; }
    [ProtoMember(37)] public int soulAdd { get; set; }
    [ProtoMember(38)] public int npcMark { get; set; }
    [ProtoMember(39)] public int hitTips { get; set; }
    [ProtoMember(40)] public int dieTips { get; set; }
    [ProtoMember(41)] public int shadow { get; set; }
    [ProtoMember(42)] public int flashWhite { get; set; }
    [ProtoMember(43)] public int floatBlood { get; set; }
    [ProtoMember(44)] public int BloodBar { get; set; }
    [ProtoMember(45)] public int talk { get; set; }
    [ProtoMember(46)] public int arrow { get; set; }
    [ProtoMember(47)] public int invisible { get; set; }
    [ProtoMember(48)] public int nomoreVisible { get; set; }
    [ProtoMember(49)] public int range { get; set; }
    [ProtoMember(50)] public int damageCollect { get; set; }
    [ProtoMember(51)] public int birthAction { get; set; }
    [ProtoMember(52)] public int cameraLock { get; set; }
    [ProtoMember(53), DefaultValue("")] public string namePic { get; set; } = "";
    [ProtoMember(54)] public int monsterBornDirection { get; set; }
    [ProtoMember(55)] public int scenePoint { get; set; }
    [ProtoMember(56)] public int exclusiveBGM { get; set; }
    [ProtoMember(57)] public int mode { get; set; }
    [ProtoMember(58)] public List<int> triggerCondition { get; } = [];
    [ProtoMember(59)] public List<int> triggerSkillId { get; } = [];
    [ProtoMember(60)] public int prompt { get; set; }
    [ProtoMember(61)] public int HpAmplificationRate { get; set; }
    [ProtoMember(62)] public int AttAmplificationRate { get; set; }
    [ProtoMember(63)] public int DefAmplificationRate { get; set; }
    [ProtoMember(64)] public int HitAmplificationRate { get; set; }
    [ProtoMember(65)] public int DexAmplificationRate { get; set; }
    [ProtoMember(66)] public int CrtAmplificationRate { get; set; }
    [ProtoMember(67)] public int PenAmplificationRate { get; set; }
    [ProtoMember(68)] public int CthAmplificationRate { get; set; }
    [ProtoMember(69)] public int ParAmplificationRate { get; set; }
    [ProtoMember(70)] public int VigAmplificationRate { get; set; }
    [ProtoMember(71)] public int PrhAmplificationRate { get; set; }
    [ProtoMember(72)] public int AtsAmplificationRate { get; set; }
    [ProtoMember(73)] public int VpAmplificationRate { get; set; }
    [ProtoMember(74)] public int IvAmplificationRate { get; set; }
    [ProtoMember(75)] public int VsAmplificationRate { get; set; }
    [ProtoMember(76)] public int actionPriority { get; set; }
}
[ProtoContract] public class Monster_ARRAY : Record { [ProtoMember(1)] public List<Monster> items { get; } = []; }

[ProtoContract]
public class MonsterAttr : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int id { get; set; }
    [ProtoMember(4)] public long hp { get; set; }
    [ProtoMember(5)] public int atk { get; set; }
    [ProtoMember(6)] public int defence { get; set; }
    [ProtoMember(7)] public int hit { get; set; }
    [ProtoMember(8)] public int dex { get; set; }
    [ProtoMember(9)] public int crt { get; set; }
    [ProtoMember(10)] public int penetration { get; set; }
    [ProtoMember(11)] public int critHurtAddRatio { get; set; }
    [ProtoMember(12)] public int parry { get; set; }
    [ProtoMember(13)] public int vigour { get; set; }
    [ProtoMember(14)] public int parryHurtDeRatio { get; set; }
    [ProtoMember(15)] public int attackSpeed { get; set; }
    [ProtoMember(16)] public int Vp { get; set; }
    [ProtoMember(17)] public int IdleVpResume { get; set; }
    [ProtoMember(18)] public int VpResume { get; set; }
}
[ProtoContract] public class MonsterAttr_ARRAY : Record { [ProtoMember(1)] public List<MonsterAttr> items { get; } = []; }

[ProtoContract]
public class Skill : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int icon { get; set; }
    [ProtoMember(4)] public int skilltype { get; set; }
    [ProtoMember(5)] public int type1 { get; set; }
    [ProtoMember(6)] public int type2 { get; set; }
    [ProtoMember(7)] public int type3 { get; set; }
    [ProtoMember(8)] public int name { get; set; }
    [ProtoMember(9)] public int describeId { get; set; }
    [ProtoMember(10)] public int conditionId { get; set; }
    [ProtoMember(11)] public int aiSkillMove { get; set; }
    [ProtoMember(12)] public List<int> dynamicWarningArea { get; } = [];
    [ProtoMember(13)] public List<int> dynamicWarningAreaOffset { get; } = [];
    [ProtoMember(14)] public int skillWarningTime { get; set; }
    [ProtoMember(15)] public int targetType { get; set; }
    [ProtoMember(16)] public int actionPoint { get; set; }
    [ProtoMember(17)] public int cd { get; set; }
    [ProtoMember(18)] public int combo { get; set; }
    [ProtoMember(19)] public List<int> effect { get; } = [];
    [ProtoMember(20)] public List<int> fx { get; } = [];
    [ProtoMember(21), DefaultValue("")] public string attAction { get; set; } = "";
    [ProtoMember(22)] public int actionPriority { get; set; }
    [ProtoMember(23)] public int antiaircraft { get; set; }
    [ProtoMember(24)] public int rush { get; set; }
    [ProtoMember(25), DefaultValue("")] public string eventTag { get; set; } = "";
    [ProtoMember(26)] public int autoAim { get; set; }
    [ProtoMember(27)] public float reachLimit { get; set; }
    [ProtoMember(28)] public List<int> reach { get; } = [];
    [ProtoMember(29)] public List<int> angle { get; } = [];
    [ProtoMember(30)] public List<float> cameraCorrection_x { get; } = [];
    [ProtoMember(31)] public int talk { get; set; }
    [ProtoMember(32)] public List<int> getTarget { get; } = [];
    [ProtoMember(33)] public int initCd { get; set; }
    [ProtoMember(34)] public List<GroupcdPair> groupCd { get; } = [];
    [ProtoMember(35)] public int group { get; set; }
    [ProtoMember(36)] public int equivalentLv { get; set; }
    [ProtoMember(37)] public int superArmor { get; set; }
    [ProtoMember(38)] public float changeSpeed { get; set; }

    [ProtoContract]
    public class GroupcdPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class Skill_ARRAY : Record { [ProtoMember(1)] public List<Skill> items { get; } = []; }

[ProtoContract]
public class Effect : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> damageType { get; } = [];
    [ProtoMember(4)] public int probability { get; set; }
    [ProtoMember(5)] public int element { get; set; }
    [ProtoMember(6)] public int targetType { get; set; }
    [ProtoMember(7)] public int antiaircraft { get; set; }
    [ProtoMember(8)] public int type1 { get; set; }
    [ProtoMember(9)] public int aiEffectMove { get; set; }
    [ProtoMember(10)] public int type2 { get; set; }
    [ProtoMember(11)] public int bullet { get; set; }
    [ProtoMember(12)] public int collisionTimes { get; set; }
    [ProtoMember(13)] public List<int> bulletOffset { get; } = [];
    [ProtoMember(14)] public int @base { get; set; }
    [ProtoMember(15)] public List<int> range { get; } = [];
    [ProtoMember(16)] public List<int> range2 { get; } = [];
    [ProtoMember(17)] public List<int> offset { get; } = [];
    [ProtoMember(18)] public List<int> offset2 { get; } = [];
    [ProtoMember(19)] public int tremble { get; set; }
    [ProtoMember(20)] public int forwardFixAngle { get; set; }
    [ProtoMember(21)] public List<int> coord { get; } = [];
    [ProtoMember(22)] public List<int> orientation { get; } = [];
    [ProtoMember(23)] public int quantity { get; set; }
    [ProtoMember(24)] public int summonId { get; set; }
    [ProtoMember(25)] public int blinkPoint { get; set; }
    [ProtoMember(26)] public int monsterId { get; set; }
    [ProtoMember(27)] public int audio { get; set; }
    [ProtoMember(28)] public int fx { get; set; }
    [ProtoMember(29)] public int fxRepeated { get; set; }
    [ProtoMember(30)] public int delay { get; set; }
    [ProtoMember(31)] public int interval { get; set; }
    [ProtoMember(32)] public int time { get; set; }
    [ProtoMember(33)] public int hitAudio { get; set; }
    [ProtoMember(34)] public int hitFx { get; set; }
    [ProtoMember(35), DefaultValue("")] public string hitAction { get; set; } = "";
    [ProtoMember(36)] public int hitActionPriority { get; set; }
    [ProtoMember(37)] public List<float> hitMove { get; } = [];
    [ProtoMember(38)] public int hitMoveEffect { get; set; }
    [ProtoMember(39)] public int hitstraight { get; set; }
    [ProtoMember(40)] public int hitBase { get; set; }
    [ProtoMember(41)] public float frameFroze { get; set; }
    [ProtoMember(42)] public int frameTime { get; set; }
    [ProtoMember(43)] public int frameInterval { get; set; }
    [ProtoMember(44)] public int casterPoint { get; set; }
    [ProtoMember(45)] public int targetPoint { get; set; }
    [ProtoMember(46)] public List<int> addLoopBuff { get; } = [];
    [ProtoMember(47)] public List<int> addBuff { get; } = [];
    [ProtoMember(48)] public List<int> removeBuff { get; } = [];
    [ProtoMember(49)] public int forcePickup { get; set; }
    [ProtoMember(50)] public List<int> cameraEffect { get; } = [];
    [ProtoMember(51)] public int cameraRelyPickup { get; set; }
    [ProtoMember(52)] public int teleport { get; set; }
    [ProtoMember(53)] public int propId { get; set; }
    [ProtoMember(54)] public List<RolepropidPair> rolePropId { get; } = [];
    [ProtoMember(55)] public int bulletRange { get; set; }
    [ProtoMember(56)] public int bulletCameraEffect { get; set; }
    [ProtoMember(57)] public int bulletFx { get; set; }
    [ProtoMember(58)] public int cycleHit { get; set; }
    [ProtoMember(59)] public List<GradeaddloopbuffidPair> gradeAddLoopBuffId { get; } = [];
    [ProtoMember(60)] public List<GradeaddbuffidPair> gradeAddBuffId { get; } = [];
    [ProtoMember(61)] public int allowHit { get; set; }

    [ProtoContract]
    public class RolepropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class GradeaddbuffidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class GradeaddloopbuffidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class Effect_ARRAY : Record { [ProtoMember(1)] public List<Effect> items { get; } = []; }
