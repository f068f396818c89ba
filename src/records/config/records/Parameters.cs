namespace GameData;

/// <summary>Values by name, as text: single numbers, perhaps with ".0" behind them, or lists split by ";".</summary>
[ProtoContract]
public class GlobalParams : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Constants of the damage calculation, by name.</summary>
[ProtoContract, CfgIndices("key")]
public class BattleConstParams : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int value { get; set; }
}

/// <summary>Switches of the client, by platform. The release columns count.</summary>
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

/// <summary>What is seen of a role, pet, mount, monster or NPC. Heights and distances are in centimetres.</summary>
[ProtoContract]
public class AvatarModel : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int listlv { get; set; }
    [ProtoMember(4), RefersTo<Icon>] public int icon { get; set; } // the head alone
    [ProtoMember(5), RefersTo<Icon>] public int pic { get; set; }
    [ProtoMember(6)] public int speed { get; set; }
    [ProtoMember(7)] public float RotateSpeed { get; set; }
    [ProtoMember(8)] public int rotateInterval { get; set; }
    [ProtoMember(9)] public int startAngle { get; set; }
    [ProtoMember(10)] public int finishAngle { get; set; }
    [ProtoMember(11)] public int lockDirection { get; set; } // 1: never turns
    [ProtoMember(12), RefersTo<Fx>] public List<int> diefx { get; } = []; // effects of its death
    [ProtoMember(13)] public int flopRange { get; set; } // how far its drops fly
    [ProtoMember(14)] public int flopAngle { get; set; } // degrees from drop to drop; 0: nothing drops
    [ProtoMember(15)] public float scale { get; set; }
    [ProtoMember(16)] public float fxScale { get; set; }
    [ProtoMember(17)] public float undAtkFxScale { get; set; }
    [ProtoMember(18)] public List<int> undAtkFxOffset { get; } = [];
    [ProtoMember(19), DefaultValue(""), Asset] public string path { get; set; } = ""; // asset name
    // animation controller; in town the one with "_city" behind it, where there is one
    [ProtoMember(20), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(21)] public int collideOff { get; set; } // above 0: others walk through it
    [ProtoMember(22)] public int alwaysVisible { get; set; } // above 0: moves on outside the picture
    [ProtoMember(23)] public int fly { get; set; }
    [ProtoMember(24)] public int height_HP { get; set; } // of the name plate
    [ProtoMember(25)] public List<int> bloodBar { get; } = []; // size of the health bar
    [ProtoMember(26)] public int height_Damage { get; set; } // where damage numbers start
    [ProtoMember(27)] public float modelRadius { get; set; }
    [ProtoMember(28)] public float modelHeight { get; set; }
    [ProtoMember(29)] public float defaultModelHeight { get; set; }
    [ProtoMember(30)] public float floatProba { get; set; }
    [ProtoMember(31)] public float hitMove { get; set; } // times the push of a hit; 0: stands firm
    [ProtoMember(32)] public int hitstraight { get; set; }
    [ProtoMember(33)] public List<float> camRevise { get; } = [];
    [ProtoMember(34)] public List<float> camProjRotRevise { get; } = []; // for its picture in views
    [ProtoMember(35)] public float camProjPosRevise { get; set; }
    [ProtoMember(36)] public float modelProjRotateRevise { get; set; }
    [ProtoMember(37)] public float modelProjYRevise { get; set; }
    [ProtoMember(38)] public int curve { get; set; } // 1: drawn through the distortion effect
    [ProtoMember(39)] public float frameRatio { get; set; }
    [ProtoMember(40)] public int alertTime { get; set; }
    [ProtoMember(41)] public float projectorScaleX { get; set; }
    [ProtoMember(42)] public float projectorScaleZ { get; set; }
    [ProtoMember(43)] public int noTurn { get; set; } // not 0: keeps its direction when it dies
    [ProtoMember(44)] public float CameraDistance { get; set; }
    [ProtoMember(45)] public float CameraHeight { get; set; }
    [ProtoMember(46)] public int mineCar { get; set; } // 1: idles as if it ran
    [ProtoMember(47)] public int mountRuleZ { get; set; } // ZuoQiDongZuo row of riders of careers 1, 4 and 5
    [ProtoMember(48)] public int mountRuleC { get; set; } // of careers 3, 8 and 9
    [ProtoMember(49)] public int mountRuleP { get; set; } // of careers 2, 6 and 7
}

/// <summary>Kinds of monsters. Attributes come from MonsterAttr and the template propId; the amplification rates are per mille on top.</summary>
[ProtoContract]
public class Monster : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int monstertype { get; set; } // 1 common, 2 elite, 3 boss
    [ProtoMember(4)] public int flag { get; set; } // 1: drops what the instance drops
    [ProtoMember(5)] public int buffflag { get; set; } // 1: no monster to fight, but a buff to take
    [ProtoMember(6), RefersTo<JinBiDiaoLuoBiao>] public List<int> golds { get; } = []; // JinBiDiaoLuoBiao rows, one of which is drawn
    [ProtoMember(7), RefersTo<AvatarModel>] public int model { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(9), RefersTo<Icon>] public int icon2 { get; set; }
    [ProtoMember(10), RefersTo<MainMonster>] public int mainId { get; set; }
    [ProtoMember(11), RefersTo<PartMonster>] public int partId { get; set; }
    [ProtoMember(12)] public int mass { get; set; } // counts against the limit of the instance
    [ProtoMember(13)] public int actionPoint { get; set; }
    [ProtoMember(14)] public float pointRestore { get; set; }
    [ProtoMember(15), RefersTo<Skill>] public List<int> skill { get; } = [];
    [ProtoMember(16), Asset(Before = "BT/BT")] public List<string> aiId { get; } = []; // behaviour trees, one of which is drawn
    [ProtoMember(17)] public int aiDelay { get; set; } // milliseconds before the first thought
    [ProtoMember(18)] public float skillInterval { get; set; }
    [ProtoMember(19)] public List<int> interval { get; } = []; // milliseconds between thoughts, for each of aiId
    [ProtoMember(20)] public int aiStop { get; set; } // not 0: all others stand still while it is born
    [ProtoMember(21)] public int golem { get; set; } // above 0: takes over this actor of the scene
    [ProtoMember(22)] public int disappear { get; set; } // golems: above 0: fades after its death
    [ProtoMember(23)] public int noCollide { get; set; } // golems: above 0: others walk through it
    [ProtoMember(24)] public int temp { get; set; }
    [ProtoMember(25)] public List<float> colour { get; } = []; // shift of hue, saturation and value
    [ProtoMember(26)] public int AttributeTemplateID { get; set; } // id in MonsterAttr
    [ProtoMember(27), RefersTo<Attrs>] public int propId { get; set; } // Attrs row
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
    [ProtoMember(38)] public int npcMark { get; set; } // above 0: a friend
    [ProtoMember(39), RefersTo<ZhanDouXinXi>] public int hitTips { get; set; } // text shown when it is hit
    [ProtoMember(40), RefersTo<ZhanDouXinXi>] public int dieTips { get; set; } // text shown when it dies
    [ProtoMember(41)] public int shadow { get; set; }
    [ProtoMember(42)] public int flashWhite { get; set; }
    [ProtoMember(43)] public int floatBlood { get; set; }
    [ProtoMember(44)] public int BloodBar { get; set; }
    [ProtoMember(45)] public int talk { get; set; }
    [ProtoMember(46)] public int arrow { get; set; }
    [ProtoMember(47)] public int invisible { get; set; } // above 0: unseen at first
    [ProtoMember(48)] public int nomoreVisible { get; set; } // above 0: once unseen, unseen for good
    [ProtoMember(49)] public int range { get; set; }
    [ProtoMember(50)] public int damageCollect { get; set; } // 1: counts in the damage statistics
    [ProtoMember(51)] public int birthAction { get; set; }
    [ProtoMember(52)] public int cameraLock { get; set; }
    [ProtoMember(53), DefaultValue("")] public string namePic { get; set; } = "";
    [ProtoMember(54)] public int monsterBornDirection { get; set; } // faces 1 the player, 2 the instance's point, 3 anywhere, 4 scenePoint, 5 its owner
    [ProtoMember(55)] public int scenePoint { get; set; }
    [ProtoMember(56), RefersTo<Audio>] public int exclusiveBGM { get; set; } // music while it is there
    [ProtoMember(57)] public int mode { get; set; } // 1: acts only on triggerCondition
    [ProtoMember(58), RefersTo<Condition>] public List<int> triggerCondition { get; } = []; // Condition rows, each with the skill at its place in triggerSkillId
    [ProtoMember(59), RefersTo<Skill>] public List<int> triggerSkillId { get; } = [];
    [ProtoMember(60)] public int prompt { get; set; } // 1: its death ends the instance in slow motion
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

/// <summary>Attributes of a template (id) at a level. The level repeats, so rows are looked for by both.</summary>
[ProtoContract, RepeatedKey]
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

/// <summary>Skills of roles, pets and monsters. Times are in milliseconds.</summary>
[ProtoContract]
public class Skill : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(4)] public int skilltype { get; set; }
    [ProtoMember(5)] public int type1 { get; set; }
    [ProtoMember(6)] public int type2 { get; set; } // 1: shows its cooldown on the first skill button
    [ProtoMember(7)] public int type3 { get; set; } // 1 active, 2 answers to conditionId
    [ProtoMember(8), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(9), RefersTo<ChineseData>] public int describeId { get; set; }
    [ProtoMember(10), RefersTo<Condition>] public int conditionId { get; set; }
    [ProtoMember(11)] public int aiSkillMove { get; set; } // 1: an AI moves to its target meanwhile
    [ProtoMember(12)] public List<int> dynamicWarningArea { get; } = []; // centre (1 caster, 2 target), then an area as in Effect.range
    [ProtoMember(13)] public List<int> dynamicWarningAreaOffset { get; } = []; // as Effect.offset
    [ProtoMember(14)] public int skillWarningTime { get; set; } // how long the area is shown
    // 1 enemies, 2 allies, 3 oneself, 4 allies and oneself, 5 the owner, 6 all, 7 own pets, 8 who hurt one, 9 the player, 10 higher
    // monsters, 11 buffs to take
    [ProtoMember(15)] public int targetType { get; set; }
    [ProtoMember(16)] public int actionPoint { get; set; } // what it costs
    [ProtoMember(17)] public int cd { get; set; }
    [ProtoMember(18), RefersTo<Skill>] public int combo { get; set; } // the skill that follows
    [ProtoMember(19), RefersTo<Effect>] public List<int> effect { get; } = [];
    [ProtoMember(20), RefersTo<Fx>] public List<int> fx { get; } = [];
    [ProtoMember(21), DefaultValue("")] public string attAction { get; set; } = ""; // animation
    [ProtoMember(22)] public int actionPriority { get; set; }
    [ProtoMember(23)] public int antiaircraft { get; set; } // how high it reaches
    [ProtoMember(24)] public int rush { get; set; } // how far the caster rushes at the target
    [ProtoMember(25), DefaultValue("")] public string eventTag { get; set; } = "";
    [ProtoMember(26)] public int autoAim { get; set; } // 1: turns to the target
    [ProtoMember(27)] public float reachLimit { get; set; } // inner distance
    [ProtoMember(28)] public List<int> reach { get; } = []; // centimetres, angle in degrees (none: all around), turn of that angle
    [ProtoMember(29)] public List<int> angle { get; } = []; // further angles to search in turn
    [ProtoMember(30)] public List<float> cameraCorrection_x { get; } = [];
    [ProtoMember(31)] public int talk { get; set; } // 1: a boss speaks
    [ProtoMember(32)] public List<int> getTarget { get; } = []; // how one of several targets is chosen
    [ProtoMember(33)] public int initCd { get; set; } // from the first appearance on
    [ProtoMember(34)] public List<GroupcdPair> groupCd { get; } = [];
    [ProtoMember(35)] public int group { get; set; }
    [ProtoMember(36)] public int equivalentLv { get; set; }
    [ProtoMember(37)] public int superArmor { get; set; } // 1: hits don't interrupt it
    [ProtoMember(38)] public float changeSpeed { get; set; }

    /// <summary>The cooldown that the skill starts for a whole group.</summary>
    [ProtoContract]
    public class GroupcdPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; } // milliseconds
    }
}

/// <summary>What skills do. Lengths are in centimetres, times in milliseconds.</summary>
[ProtoContract]
public class Effect : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> damageType { get; } = [];
    [ProtoMember(4)] public int probability { get; set; }
    [ProtoMember(5)] public int element { get; set; } // 1 water, 2 thunder
    // 1 enemies, 2 allies, 3 oneself, 4 allies and oneself, 5 the owner, 6 all, 7 own pets, 8 who hurt one, 9 the player, 10 bosses, 11
    // buffs to take
    [ProtoMember(6)] public int targetType { get; set; }
    [ProtoMember(7)] public int antiaircraft { get; set; } // how high it reaches
    // 1 damage, 2 healing, 3 summons monsters, 4 revives, 5 drains, 6 changes the pet, 7 fuses, 8 summons the pet, 9 pet's skill, 10
    // blinks, 11 hits
    [ProtoMember(8)] public int type1 { get; set; }
    [ProtoMember(9)] public int aiEffectMove { get; set; } // 1: an AI moves into the area
    [ProtoMember(10)] public int type2 { get; set; } // area or point fixed when cast (1, 2) or when it strikes (3, 4)
    [ProtoMember(11), RefersTo<Fx>] public int bullet { get; set; } // Fx row
    [ProtoMember(12)] public int collisionTimes { get; set; } // how many hits the bullet lasts
    [ProtoMember(13)] public List<int> bulletOffset { get; } = [];
    [ProtoMember(14)] public int @base { get; set; } // from 1 oneself, 2 the target, 3 the spawn point summonId, 5 coord
    [ProtoMember(15)] public List<int> range { get; } = []; // 1, radius, angle: a sector; 2, length, width: a rectangle
    [ProtoMember(16)] public List<int> range2 { get; } = []; // a second area; with a negative shape cut out of the first
    [ProtoMember(17)] public List<int> offset { get; } = []; // to the left, forward
    [ProtoMember(18)] public List<int> offset2 { get; } = []; // the same again
    [ProtoMember(19)] public int tremble { get; set; } // greatest random shift
    [ProtoMember(20)] public int forwardFixAngle { get; set; } // degrees
    [ProtoMember(21)] public List<int> coord { get; } = [];
    [ProtoMember(22)] public List<int> orientation { get; } = []; // the point to face, for bases 3 and 5
    [ProtoMember(23)] public int quantity { get; set; }
    [ProtoMember(24)] public int summonId { get; set; }
    [ProtoMember(25)] public int blinkPoint { get; set; }
    [ProtoMember(26), RefersTo<Monster>] public int monsterId { get; set; }
    [ProtoMember(27), RefersTo<Audio>] public int audio { get; set; }
    [ProtoMember(28), RefersTo<Fx>] public int fx { get; set; }
    [ProtoMember(29)] public int fxRepeated { get; set; }
    [ProtoMember(30)] public int delay { get; set; }
    [ProtoMember(31)] public int interval { get; set; }
    [ProtoMember(32)] public int time { get; set; } // how often it strikes
    [ProtoMember(33), RefersTo<Audio>] public int hitAudio { get; set; }
    [ProtoMember(34), RefersTo<Fx>] public int hitFx { get; set; }
    [ProtoMember(35), DefaultValue("")] public string hitAction { get; set; } = "";
    [ProtoMember(36)] public int hitActionPriority { get; set; }
    [ProtoMember(37)] public List<float> hitMove { get; } = []; // distance and time of the push
    [ProtoMember(38)] public int hitMoveEffect { get; set; }
    [ProtoMember(39)] public int hitstraight { get; set; }
    [ProtoMember(40)] public int hitBase { get; set; } // 1: hits come from the effect's point, not from the caster
    [ProtoMember(41)] public float frameFroze { get; set; }
    [ProtoMember(42)] public int frameTime { get; set; }
    [ProtoMember(43)] public int frameInterval { get; set; }
    [ProtoMember(44)] public int casterPoint { get; set; } // action points the caster gains with the first hit
    [ProtoMember(45)] public int targetPoint { get; set; } // action points each target gains
    [ProtoMember(46), RefersTo<Buff>] public List<int> addLoopBuff { get; } = []; // with every strike
    [ProtoMember(47), RefersTo<Buff>] public List<int> addBuff { get; } = []; // with the first strike
    [ProtoMember(48), RefersTo<Buff>] public List<int> removeBuff { get; } = [];
    [ProtoMember(49)] public int forcePickup { get; set; } // not 0: finds hidden targets too
    [ProtoMember(50), RefersTo<CameraAnimation>] public List<int> cameraEffect { get; } = [];
    [ProtoMember(51)] public int cameraRelyPickup { get; set; } // 1: the camera shakes only when something is hit
    [ProtoMember(52)] public int teleport { get; set; }
    [ProtoMember(53), RefersTo<Attrs>] public int propId { get; set; } // Attrs row, for monsters
    [ProtoMember(54)] public List<RolepropidPair> rolePropId { get; } = []; // Attrs rows by skill level, for roles and pets
    [ProtoMember(55)] public int bulletRange { get; set; }
    [ProtoMember(56), RefersTo<CameraAnimation>] public int bulletCameraEffect { get; set; }
    [ProtoMember(57), RefersTo<Fx>] public int bulletFx { get; set; }
    [ProtoMember(58)] public int cycleHit { get; set; } // not 0: later strikes hit the same targets again
    [ProtoMember(59)] public List<GradeaddloopbuffidPair> gradeAddLoopBuffId { get; } = []; // buffs by skill level, with every strike
    [ProtoMember(60)] public List<GradeaddbuffidPair> gradeAddBuffId { get; } = []; // buffs by skill level, with the first strike
    [ProtoMember(61)] public int allowHit { get; set; }

    [ProtoContract]
    public class RolepropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Attrs>] public int value { get; set; }
    }

    [ProtoContract]
    public class GradeaddbuffidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Buff>] public int value { get; set; }
    }

    [ProtoContract]
    public class GradeaddloopbuffidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Buff>] public int value { get; set; }
    }
}
