namespace GameData;

[ProtoContract]
public class CeLveZu : Record
{
    [ProtoMember(2, IsRequired = true)] public string StrategyId { get; set; }
    [ProtoMember(10)] public List<int> StrategyPercentage { get; } = [];
}
[ProtoContract] public class CeLveZu_ARRAY : Record { [ProtoMember(1)] public List<CeLveZu> items { get; } = []; }

[ProtoContract]
public class HuanJingPanDuanBaiFenBi : Record
{
    [ProtoMember(1, IsRequired = true)] public int conditionId { get; set; }
    [ProtoMember(2)] public int Type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string percentage { get; set; } = "";
    [ProtoMember(4)] public int value { get; set; }
}
[ProtoContract] public class HuanJingPanDuanBaiFenBi_ARRAY : Record { [ProtoMember(1)] public List<HuanJingPanDuanBaiFenBi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class RoleAi : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int profession { get; set; }
    [ProtoMember(4)] public int fusePet { get; set; }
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
[ProtoContract] public class RoleAi_ARRAY : Record { [ProtoMember(1)] public List<RoleAi> items { get; } = []; }

[ProtoContract]
public class Condition : Record
{
    [ProtoMember(2, IsRequired = true)] public int conditionId { get; set; }
    [ProtoMember(3)] public int target { get; set; }
    [ProtoMember(4)] public int occasion { get; set; }
    [ProtoMember(5)] public int dataId { get; set; }
    [ProtoMember(6)] public List<int> buffId { get; } = [];
    [ProtoMember(7)] public List<int> buffType { get; } = [];
    [ProtoMember(8)] public int cgId { get; set; }
    [ProtoMember(9)] public List<int> rangeId { get; } = [];
    [ProtoMember(10)] public int delay { get; set; }
    [ProtoMember(11)] public List<int> damageType { get; } = [];
    [ProtoMember(12)] public int attr { get; set; }
    [ProtoMember(13), DefaultValue("")] public string percentage { get; set; } = "";
    [ProtoMember(14), DefaultValue("")] public string @base { get; set; } = "";
    [ProtoMember(15)] public int count { get; set; }
    [ProtoMember(16)] public List<int> extraInspection { get; } = [];
    [ProtoMember(17)] public List<int> petType { get; } = [];
    [ProtoMember(18)] public List<int> effectIdList { get; } = [];
}
[ProtoContract] public class Condition_ARRAY : Record { [ProtoMember(1)] public List<Condition> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class ExtraInspection : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int checkType { get; set; }
    [ProtoMember(5)] public List<int> buffList { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string percentage { get; set; } = "";
    [ProtoMember(7)] public List<string> actionList { get; } = [];
}
[ProtoContract] public class ExtraInspection_ARRAY : Record { [ProtoMember(1)] public List<ExtraInspection> items { get; } = []; }

[ProtoContract]
public class JuQingZhiYinBuZou : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int off { get; set; }
    [ProtoMember(4)] public int priority { get; set; }
    [ProtoMember(5)] public int triggerType { get; set; }
    [ProtoMember(6)] public List<int> counterpart { get; } = [];
    [ProtoMember(7)] public List<string> args { get; } = [];
    [ProtoMember(8)] public int type { get; set; }
    [ProtoMember(9)] public List<int> typeArgs { get; } = [];
    [ProtoMember(10)] public int time { get; set; }
    [ProtoMember(11)] public int probability { get; set; }
    [ProtoMember(12)] public int amount { get; set; }
    [ProtoMember(13)] public int delayTime { get; set; }
}
[ProtoContract] public class JuQingZhiYinBuZou_ARRAY : Record { [ProtoMember(1)] public List<JuQingZhiYinBuZou> items { get; } = []; }

[ProtoContract]
public class KaiShiXinXi : Record
{
    [ProtoMember(2)] public int messageId { get; set; }
    [ProtoMember(3), DefaultValue("")] public string info { get; set; } = "";
}
[ProtoContract] public class KaiShiXinXi_ARRAY : Record { [ProtoMember(1)] public List<KaiShiXinXi> items { get; } = []; }

[ProtoContract]
public class MonsterRandom : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> librariesId { get; } = [];
    [ProtoMember(4)] public List<int> randomTypeNum { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
    [ProtoMember(6)] public int serialNum { get; set; }
    [ProtoMember(7)] public int inteval { get; set; }
    [ProtoMember(8)] public List<int> bornPoint { get; } = [];
    [ProtoMember(9)] public int appointedId { get; set; }
    [ProtoMember(10)] public int appointedNum { get; set; }
    [ProtoMember(11)] public int appointedDelay { get; set; }
    [ProtoMember(12)] public List<int> appointedNumRange { get; } = [];
    [ProtoMember(13)] public int appointedInterval { get; set; }
    [ProtoMember(14)] public int bornTips { get; set; }
}
[ProtoContract] public class MonsterRandom_ARRAY : Record { [ProtoMember(1)] public List<MonsterRandom> items { get; } = []; }

[ProtoContract]
public class DiaoLuoMoXingBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string path { get; set; } = "";
    [ProtoMember(4)] public int listlv { get; set; }
    [ProtoMember(5)] public int height_HP { get; set; }
}
[ProtoContract] public class DiaoLuoMoXingBiao_ARRAY : Record { [ProtoMember(1)] public List<DiaoLuoMoXingBiao> items { get; } = []; }

[ProtoContract]
public class JinBiDiaoLuoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int flopId { get; set; }
    [ProtoMember(3)] public int modelId1 { get; set; }
    [ProtoMember(4)] public List<int> num1 { get; } = [];
    [ProtoMember(5)] public int modelId2 { get; set; }
    [ProtoMember(6)] public List<int> num2 { get; } = [];
}
[ProtoContract] public class JinBiDiaoLuoBiao_ARRAY : Record { [ProtoMember(1)] public List<JinBiDiaoLuoBiao> items { get; } = []; }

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
[ProtoContract] public class DiaoLuoGuiZe_ARRAY : Record { [ProtoMember(1)] public List<DiaoLuoGuiZe> items { get; } = []; }

[ProtoContract]
public class DiaoLuoZu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int itemId { get; set; }
    [ProtoMember(4)] public int minNum { get; set; }
    [ProtoMember(5)] public int maxNum { get; set; }
    [ProtoMember(6, IsRequired = true)] public int weigh { get; set; }
    [ProtoMember(7)] public int minLv { get; set; }
    [ProtoMember(8)] public int maxLv { get; set; }
    [ProtoMember(9)] public int profession { get; set; }
}
[ProtoContract] public class DiaoLuoZu_ARRAY : Record { [ProtoMember(1)] public List<DiaoLuoZu> items { get; } = []; }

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
[ProtoContract] public class BattleFieldType_ARRAY : Record { [ProtoMember(1)] public List<BattleFieldType> items { get; } = []; }

[ProtoContract, CfgIndices("AIid")]
public class AI : Record
{
    [ProtoMember(2, IsRequired = true)] public int AIid { get; set; }
    [ProtoMember(3)] public int percentage { get; set; }
    [ProtoMember(4)] public int conditonID { get; set; }
    [ProtoMember(5)] public int behaviorID { get; set; }
}
[ProtoContract] public class AI_ARRAY : Record { [ProtoMember(1)] public List<AI> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class AdvancedCondition : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> level { get; } = [];
}
[ProtoContract] public class AdvancedCondition_ARRAY : Record { [ProtoMember(1)] public List<AdvancedCondition> items { get; } = []; }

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
[ProtoContract] public class Behavior_ARRAY : Record { [ProtoMember(1)] public List<Behavior> items { get; } = []; }

[ProtoContract]
public class BUFFKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int buffId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int weight { get; set; }
    [ProtoMember(4, IsRequired = true)] public string pic { get; set; }
    [ProtoMember(5, IsRequired = true)] public int buffExplain { get; set; }
}
[ProtoContract] public class BUFFKu_ARRAY : Record { [ProtoMember(1)] public List<BUFFKu> items { get; } = []; }

[ProtoContract]
public class BUFFXiaoHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int dailyNum { get; set; }
    [ProtoMember(3, IsRequired = true)] public int currencyType { get; set; }
    [ProtoMember(4, IsRequired = true)] public int currencyNum { get; set; }
}
[ProtoContract] public class BUFFXiaoHao_ARRAY : Record { [ProtoMember(1)] public List<BUFFXiaoHao> items { get; } = []; }

[ProtoContract]
public class BOSSDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<string> value { get; } = [];
}
[ProtoContract] public class BOSSDiaoLuo_ARRAY : Record { [ProtoMember(1)] public List<BOSSDiaoLuo> items { get; } = []; }

[ProtoContract]
public class BiaoZhunFenZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public int point { get; set; }
}
[ProtoContract] public class BiaoZhunFenZhi_ARRAY : Record { [ProtoMember(1)] public List<BiaoZhunFenZhi> items { get; } = []; }
