namespace GameData;

/// <summary>Strategies of the AI by what it finds: a digit for each kind of HuanJingPanDuanBaiFenBi, "a" for any digit. The row most like the finding counts.</summary>
[ProtoContract]
public class CeLveZu : Record
{
    [ProtoMember(2, IsRequired = true)] public string StrategyId { get; set; }
    [ProtoMember(10)] public List<int> StrategyPercentage { get; } = []; // weights of the strategies 1, 2, …
}

/// <summary>What the AI finds: the first row of a type whose comparison holds gives the digit.</summary>
[ProtoContract]
public class HuanJingPanDuanBaiFenBi : Record
{
    [ProtoMember(1, IsRequired = true)] public int conditionId { get; set; }
    [ProtoMember(2)] public int Type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string percentage { get; set; } = ""; // like "<50", also two joined by "and"
    [ProtoMember(4)] public int value { get; set; }
}

/// <summary>The AI of a career. The first pair of a list counts: behaviour tree and milliseconds between thoughts.</summary>
[ProtoContract, CfgIndices("id")]
public class RoleAi : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int profession { get; set; }
    [ProtoMember(4)] public int fusePet { get; set; } // the pet it is fused with; 0: none
    [ProtoMember(5)] public List<AiPair> ai { get; } = [];
    [ProtoMember(6)] public List<OtherplayeraiPair> otherPlayerAi { get; } = [];
    [ProtoMember(7)] public int hitTips { get; set; }
    [ProtoMember(8)] public int dieTips { get; set; }

    [ProtoContract]
    public class AiPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public string key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class OtherplayeraiPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public string key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>What sets off thoughts and skills. Comparisons read like ">=50"; empty lists let all pass.</summary>
[ProtoContract]
public class Condition : Record
{
    [ProtoMember(2, IsRequired = true)] public int conditionId { get; set; }
    // of 1 the other camp, 2 own camp, 3 oneself, 4 own camp and oneself, 8 who hurt one, 9 the player, 10 a boss, 11 a buff to take,
    // else anyone
    [ProtoMember(3)] public int target { get; set; }
    [ProtoMember(4)] public int occasion { get; set; } // the kind of event; 0: never
    [ProtoMember(5)] public int dataId { get; set; }
    [ProtoMember(6), RefersTo<Buff>] public List<int> buffId { get; } = [];
    [ProtoMember(7)] public List<int> buffType { get; } = [];
    [ProtoMember(8)] public int cgId { get; set; }
    [ProtoMember(9)] public List<int> rangeId { get; } = [];
    [ProtoMember(10)] public int delay { get; set; } // milliseconds
    [ProtoMember(11)] public List<int> damageType { get; } = []; // kinds of skills
    [ProtoMember(12)] public int attr { get; set; } // 1 health, 2 action points, 3 vigour
    [ProtoMember(13), DefaultValue("")] public string percentage { get; set; } = ""; // of the attribute's limit
    [ProtoMember(14), DefaultValue("")] public string @base { get; set; } = ""; // of its value
    [ProtoMember(15)] public int count { get; set; } // how often; 0: always
    [ProtoMember(16), RefersTo<ExtraInspection>] public List<int> extraInspection { get; } = [];
    [ProtoMember(17)] public List<int> petType { get; } = [];
    [ProtoMember(18)] public List<int> effectIdList { get; } = [];
}

/// <summary>Further checks of a Condition.</summary>
[ProtoContract, CfgIndices("id")]
public class ExtraInspection : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; } // 1 a buff of buffList, 2 the health in percent, 3 an action of actionList
    [ProtoMember(4)] public int checkType { get; set; } // 1 oneself, 2 the attacker, 3 the one attacked
    [ProtoMember(5)] public List<int> buffList { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string percentage { get; set; } = "";
    [ProtoMember(7)] public List<string> actionList { get; } = [];
}

/// <summary>What is said in a battle, and when.</summary>
[ProtoContract]
public class JuQingZhiYinBuZou : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int off { get; set; } // 0: left out
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int triggerType { get; set; }
    [ProtoMember(6)] public List<int> counterpart { get; } = []; // instances; 0: all
    [ProtoMember(7)] public List<string> args { get; } = [];
    [ProtoMember(8)] public int type { get; set; } // 1 over the head, 2 a bubble over a monster, 3 a tip
    [ProtoMember(9)] public List<int> typeArgs { get; } = []; // bubble: monster and text; tip: text
    [ProtoMember(10)] public int time { get; set; }
    [ProtoMember(11)] public int probability { get; set; } // of 10000
    [ProtoMember(12)] public int amount { get; set; } // how often at most
    [ProtoMember(13)] public int delayTime { get; set; } // milliseconds
}

/// <summary>What an instance says when it begins.</summary>
[ProtoContract]
public class KaiShiXinXi : Record
{
    [ProtoMember(2)] public int messageId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string info { get; set; } = "";
}

/// <summary>Waves drawn from monster libraries. Times are in milliseconds.</summary>
[ProtoContract]
public class MonsterRandom : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<MonsterLibrary>] public List<int> librariesId { get; } = [];
    [ProtoMember(4)] public List<int> randomTypeNum { get; } = []; // how many kinds, for each library
    [ProtoMember(5)] public List<int> num { get; } = []; // how many of each kind drawn
    [ProtoMember(6)] public int serialNum { get; set; } // how many of the commonest kind may come in a row
    [ProtoMember(7)] public int inteval { get; set; } // from monster to monster
    [ProtoMember(8)] public List<int> bornPoint { get; } = [];
    [ProtoMember(9), RefersTo<Monster>] public int appointedId { get; set; } // a monster that comes in any case
    [ProtoMember(10)] public int appointedNum { get; set; }
    [ProtoMember(11)] public int appointedDelay { get; set; }
    [ProtoMember(12)] public List<int> appointedNumRange { get; } = []; // how many at once: one number, or from and below
    [ProtoMember(13)] public int appointedInterval { get; set; }
    [ProtoMember(14)] public int bornTips { get; set; }
}

/// <summary>Models of what lies on the ground.</summary>
[ProtoContract]
public class DiaoLuoMoXingBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue(""), Asset] public string path { get; set; } = "";
    [ProtoMember(4)] public int listlv { get; set; }
    [ProtoMember(5)] public int height_HP { get; set; }
}

/// <summary>Coins that a monster drops, of two looks.</summary>
[ProtoContract]
public class JinBiDiaoLuoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int flopId { get; set; }
    [ProtoMember(3), RefersTo<DiaoLuoMoXingBiao>] public int modelId1 { get; set; }
    [ProtoMember(4)] public List<int> num1 { get; } = []; // one number, or from and to
    [ProtoMember(5), RefersTo<DiaoLuoMoXingBiao>] public int modelId2 { get; set; }
    [ProtoMember(6)] public List<int> num2 { get; } = []; // one number, or from and to
}

/// <summary>The groups of a drop rule.</summary>
[ProtoContract]
public class DiaoLuoGuiZe : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int ruleId { get; set; }
    [ProtoMember(3)] public int ruletype { get; set; }
    [ProtoMember(6, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(7)] public int first { get; set; }
    [ProtoMember(8), DefaultValue("")] public string beginTime { get; set; } = "";
    [ProtoMember(9), DefaultValue("")] public string endTime { get; set; } = "";
}

/// <summary>The items of a drop group.</summary>
[ProtoContract]
public class DiaoLuoZu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int itemId { get; set; }
    [ProtoMember(4)] public int minNum { get; set; }
    [ProtoMember(5)] public int maxNum { get; set; }
    [ProtoMember(6, IsRequired = true)] public int weigh { get; set; }
    [ProtoMember(7)] public int minLv { get; set; }
    [ProtoMember(8)] public int maxLv { get; set; }
    [ProtoMember(9)] public int profession { get; set; }
}

/// <summary>Kinds of battle fields.</summary>
[ProtoContract, CfgIndices("type")]
public class BattleFieldType : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3)] public int petNumber { get; set; }
    [ProtoMember(4)] public int actionPoint { get; set; }
    [ProtoMember(5)] public int pointId { get; set; }
    [ProtoMember(6)] public int monsterBornDirection { get; set; }
    [ProtoMember(7)] public int countDown { get; set; }
}

/// <summary>Behaviours of monsters.</summary>
[ProtoContract, CfgIndices("AIid")]
public class AI : Record
{
    [ProtoMember(2, IsRequired = true)] public int AIid { get; set; }
    [ProtoMember(3)] public int percentage { get; set; }
    [ProtoMember(4)] public int conditonID { get; set; }
    [ProtoMember(5)] public int behaviorID { get; set; }
}

/// <summary>Conditions of the server's AI.</summary>
[ProtoContract, CfgIndices("id")]
public class AdvancedCondition : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> level { get; } = [];
}

/// <summary>Steps of the server's AI.</summary>
[ProtoContract, CfgIndices("behaviorId")]
public class Behavior : Record
{
    [ProtoMember(2, IsRequired = true)] public int behaviorId { get; set; }
    [ProtoMember(3)] public int target { get; set; }
    [ProtoMember(4)] public int summon { get; set; }
    [ProtoMember(5)] public int fuse { get; set; }
    [ProtoMember(6)] public int useskill { get; set; }
    [ProtoMember(7)] public List<int> talk { get; } = [];
    [ProtoMember(8)] public int addAI { get; set; }
    [ProtoMember(9)] public int deleteAI { get; set; }
}

/// <summary>Buffs to choose from.</summary>
[ProtoContract]
public class BUFFKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int buffId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int weight { get; set; }
    [ProtoMember(4, IsRequired = true)] public string pic { get; set; }
    [ProtoMember(5, IsRequired = true)] public int buffExplain { get; set; }
}

/// <summary>What buffs cost.</summary>
[ProtoContract]
public class BUFFXiaoHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int dailyNum { get; set; }
    [ProtoMember(3, IsRequired = true)] public int currencyType { get; set; }
    [ProtoMember(4, IsRequired = true)] public int currencyNum { get; set; }
}

/// <summary>Drops of bosses.</summary>
[ProtoContract]
public class BOSSDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<string> value { get; } = [];
}

/// <summary>Standard scores.</summary>
[ProtoContract]
public class BiaoZhunFenZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public int point { get; set; }
}

/// <summary>What lies on an entity for a while. Times are in milliseconds.</summary>
[ProtoContract]
public class Buff : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> compound { get; } = [];
    [ProtoMember(4), RefersTo<ChineseData>] public int text { get; set; }
    [ProtoMember(5)] public int type { get; set; } // BuffType
    [ProtoMember(6)] public List<int> damageType { get; } = [];
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int interval { get; set; }
    [ProtoMember(9), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(10), RefersTo<Fx>] public List<int> fx { get; } = [];
    [ProtoMember(11), RefersTo<Skill>] public int tempSkill { get; set; }
    [ProtoMember(12), RefersTo<Effect>] public int effect { get; set; }
    [ProtoMember(13), RefersTo<Buff>] public List<int> resistId { get; } = []; // buffs that it keeps away
    [ProtoMember(14), RefersTo<Buff>] public List<int> coverId { get; } = []; // buffs that end it
    [ProtoMember(15)] public int immediateEffect { get; set; } // 1: works at once too
    [ProtoMember(16)] public int overlayModeId { get; set; } // once more: 1 longer, 2 from the start, else anew
    [ProtoMember(17)] public List<int> resist { get; } = []; // kinds that it keeps away
    [ProtoMember(18)] public List<int> cover { get; } = []; // kinds that end it
    [ProtoMember(19)] public List<int> delete { get; } = []; // kinds that it ends
    [ProtoMember(20)] public int shader { get; set; }
    [ProtoMember(21)] public int buffProp { get; set; } // chance in 1000
    [ProtoMember(22)] public int forceHandle { get; set; } // not 0: the hidden can be hit
    [ProtoMember(23)] public int globalTarget { get; set; }
    [ProtoMember(24), RefersTo<Attrs>] public int propId { get; set; } // Attrs row for the caster
    [ProtoMember(25), RefersTo<Attrs>] public int targetPropId { get; set; } // Attrs row for who has it
    [ProtoMember(26)] public List<RolepropidPair> rolePropId { get; } = []; // instead, for players and pets, by the skill's level
    [ProtoMember(27)] public List<RoletargetpropidPair> roleTargetPropId { get; } = []; // instead, for players and pets, by the skill's level

    [ProtoContract]
    public class RolepropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Attrs>] public int value { get; set; }
    }

    [ProtoContract]
    public class RoletargetpropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Attrs>] public int value { get; set; }
    }
}

/// <summary>Targets of the server's AI.</summary>
[ProtoContract, CfgIndices("targetId")]
public class Target : Record
{
    [ProtoMember(2, IsRequired = true)] public int targetId { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int rank { get; set; }
    [ProtoMember(5)] public int profession { get; set; }
    [ProtoMember(6)] public int function { get; set; }
    [ProtoMember(7)] public int element { get; set; }
    [ProtoMember(8), DefaultValue("")] public string HPpercentage { get; set; } = "";
}
