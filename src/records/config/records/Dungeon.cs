namespace GameData;

[ProtoContract]
public class FuBenJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int serverBorn { get; set; }
    [ProtoMember(5)] public int defaultAiState { get; set; }
    [ProtoMember(6)] public int startProcessAi { get; set; }
    [ProtoMember(7)] public int sceneType { get; set; }
    [ProtoMember(8)] public int scene { get; set; }
    [ProtoMember(9)] public int autoFight { get; set; }
    [ProtoMember(10)] public int petType { get; set; }
    [ProtoMember(11)] public int time { get; set; }
    [ProtoMember(12)] public int timingMode { get; set; }
    [ProtoMember(13)] public int limit { get; set; }
    [ProtoMember(14)] public int completeTarget { get; set; }
    [ProtoMember(15)] public List<int> targetValue { get; } = [];
    [ProtoMember(16)] public int failJudge { get; set; }
    [ProtoMember(17)] public int uiDelay { get; set; }
    [ProtoMember(18)] public int waitTime { get; set; }
    [ProtoMember(19)] public int countdown { get; set; }
    [ProtoMember(20)] public int endTime { get; set; }
    [ProtoMember(21)] public int startMessage { get; set; }
    [ProtoMember(22)] public int completeMessege { get; set; }
    [ProtoMember(23)] public int extraBoss { get; set; }
    [ProtoMember(24)] public int timeLine { get; set; }
    [ProtoMember(25)] public int actionPoint { get; set; }
    [ProtoMember(26)] public int pointId { get; set; }
    [ProtoMember(27)] public int monsterBornDirection { get; set; }
    [ProtoMember(28)] public int completeDelayTime { get; set; }
    [ProtoMember(29)] public List<int> refreshId { get; } = [];
    [ProtoMember(30)] public int switch1 { get; set; }
    [ProtoMember(31)] public int switch2 { get; set; }
    [ProtoMember(32)] public int waveShow { get; set; }
    [ProtoMember(33)] public int countdownInfo { get; set; }
    [ProtoMember(34)] public int revive { get; set; }
    [ProtoMember(35)] public List<int> revivePoint { get; } = [];
    [ProtoMember(36)] public int reviveTime { get; set; }
    [ProtoMember(37)] public List<int> reviveExpend { get; } = [];
    [ProtoMember(38)] public List<int> beginSkill { get; } = [];
    [ProtoMember(39)] public List<int> ghostMonsterTypeId { get; } = [];
    [ProtoMember(40)] public List<int> ghostMonsterLevel { get; } = [];
    [ProtoMember(41)] public List<int> ghostMonsterSpawnPoint { get; } = [];
    [ProtoMember(42)] public List<AiPair> ai { get; } = [];
    [ProtoMember(43)] public int airate { get; set; }
    [ProtoMember(44)] public int assist { get; set; }

    [ProtoContract]
    public class AiPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class FuBenJiChuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<FuBenJiChuPeiZhi> items { get; } = []; }

[ProtoContract]
public class ZhuXianPeiZhi : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int chapterId { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int icon { get; set; }
    [ProtoMember(7)] public int backgroundPic { get; set; }
    [ProtoMember(8)] public int bossInstanceBoss { get; set; }
    [ProtoMember(9)] public int num { get; set; }
    [ProtoMember(10)] public int minLv { get; set; }
    [ProtoMember(11)] public int expendVit { get; set; }
    [ProtoMember(12)] public int suitCapabilitie { get; set; }
    [ProtoMember(13)] public List<int> frontInstance { get; } = [];
    [ProtoMember(14)] public List<int> nextInstance { get; } = [];
    [ProtoMember(15)] public int linkTask { get; set; }
    [ProtoMember(16)] public int ruleId { get; set; }
    [ProtoMember(17)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(18)] public List<int> star { get; } = [];
    [ProtoMember(19)] public int instance { get; set; }
    [ProtoMember(20)] public List<int> endTrigger { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class ZhuXianPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ZhuXianPeiZhi> items { get; } = []; }

[ProtoContract]
public class ZhuXianZhangJiePeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int chapterType { get; set; }
    [ProtoMember(4)] public int chapterOrder { get; set; }
    [ProtoMember(5)] public int chapterName { get; set; }
    [ProtoMember(6)] public int chapterLv { get; set; }
    [ProtoMember(7)] public List<int> arrowPosition { get; } = [];
    [ProtoMember(8)] public int mainSenceIcon { get; set; }
    [ProtoMember(9)] public List<int> mainSenceIconPoint { get; } = [];
    [ProtoMember(10)] public List<int> needStar { get; } = [];
    [ProtoMember(11)] public List<int> ruleId { get; } = [];
    [ProtoMember(12)] public List<RewarditemPair> rewardItem { get; } = [];
    [ProtoMember(13)] public List<RewardnumPair> rewardNum { get; } = [];

    [ProtoContract]
    public class RewarditemPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class RewardnumPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class ZhuXianZhangJiePeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ZhuXianZhangJiePeiZhi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class DungeonStarLv : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int complete { get; set; }
    [ProtoMember(3)] public int suvival { get; set; }
    [ProtoMember(4)] public int hp1 { get; set; }
    [ProtoMember(5)] public int hp2 { get; set; }
    [ProtoMember(6)] public int time { get; set; }
    [ProtoMember(7)] public int num1 { get; set; }
    [ProtoMember(8)] public int num2 { get; set; }
    [ProtoMember(9)] public int element { get; set; }
    [ProtoMember(10)] public int time2 { get; set; }
    [ProtoMember(11)] public int sameElementPetNum2 { get; set; }
    [ProtoMember(12)] public int sameElementPetNum3 { get; set; }
    [ProtoMember(13)] public int introduction { get; set; }
}
[ProtoContract] public class DungeonStarLv_ARRAY : Record { [ProtoMember(1)] public List<DungeonStarLv> items { get; } = []; }

[ProtoContract]
public class JingYingFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public int map { get; set; }
    [ProtoMember(5)] public int bossName { get; set; }
    [ProtoMember(6)] public int bossintroduce { get; set; }
    [ProtoMember(7)] public int bossPic { get; set; }
    [ProtoMember(8)] public int rank { get; set; }
    [ProtoMember(9)] public int step { get; set; }
    [ProtoMember(10)] public int copyId { get; set; }
    [ProtoMember(11)] public int power { get; set; }
    [ProtoMember(12)] public List<int> normalDrop { get; } = [];
    [ProtoMember(13)] public List<NormalshowPair> normalShow { get; } = [];
    [ProtoMember(14)] public int mission { get; set; }
    [ProtoMember(15)] public List<int> rankDrop { get; } = [];
    [ProtoMember(16)] public List<int> starLevel { get; } = [];
    [ProtoMember(17)] public int firstBloodDrop { get; set; }
    [ProtoMember(18)] public List<FirstbloodshowPair> firstBloodShow { get; } = [];
    [ProtoMember(19)] public int fightTimes { get; set; }
    [ProtoMember(20)] public int retryCost { get; set; }
    [ProtoMember(21)] public int mapname { get; set; }

    [ProtoContract]
    public class NormalshowPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class FirstbloodshowPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JingYingFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<JingYingFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class JJingYingFuBenQuYu : Record
{
    [ProtoMember(2, IsRequired = true)] public int map { get; set; }
    [ProtoMember(3)] public int mapname { get; set; }
    [ProtoMember(4)] public int openOrNot { get; set; }
    [ProtoMember(5)] public int mission { get; set; }
    [ProtoMember(6)] public int level { get; set; }
}
[ProtoContract] public class JJingYingFuBenQuYu_ARRAY : Record { [ProtoMember(1)] public List<JJingYingFuBenQuYu> items { get; } = []; }

[ProtoContract]
public class JJingYingFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class JJingYingFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<JJingYingFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class JTongGuanPingJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public float ratio { get; set; }
}
[ProtoContract] public class JTongGuanPingJi_ARRAY : Record { [ProtoMember(1)] public List<JTongGuanPingJi> items { get; } = []; }

[ProtoContract]
public class LeiXingXiaoHaoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int resetTime { get; set; }
    [ProtoMember(4, IsRequired = true)] public int needGoodtype { get; set; }
    [ProtoMember(5, IsRequired = true)] public int needGoodNum { get; set; }
}
[ProtoContract] public class LeiXingXiaoHaoBiao_ARRAY : Record { [ProtoMember(1)] public List<LeiXingXiaoHaoBiao> items { get; } = []; }

[ProtoContract, CfgIndices("key")]
public class MultiCopy : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class MultiCopy_ARRAY : Record { [ProtoMember(1)] public List<MultiCopy> items { get; } = []; }

[ProtoContract]
public class TongGuanDiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> lv { get; } = [];
    [ProtoMember(4)] public int ruleId { get; set; }
    [ProtoMember(5)] public List<int> ItemIds { get; } = [];
}
[ProtoContract] public class TongGuanDiaoLuo_ARRAY : Record { [ProtoMember(1)] public List<TongGuanDiaoLuo> items { get; } = []; }

[ProtoContract]
public class ZhuChengPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int scene { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public int mapType { get; set; }
    [ProtoMember(5)] public int openTaskId { get; set; }
    [ProtoMember(6)] public List<int> mainSenceBornPoint { get; } = [];
    [ProtoMember(7)] public int mainSceneBornArea { get; set; }
    [ProtoMember(8)] public int visualField { get; set; }
    [ProtoMember(9)] public List<int> transferPoint { get; } = [];
    [ProtoMember(10)] public List<int> transferBornPoint { get; } = [];
    [ProtoMember(11)] public int mainSenceIcon { get; set; }
    [ProtoMember(12)] public List<int> mainSenceIconPoint { get; } = [];
    [ProtoMember(13), DefaultValue("")] public string miniMap { get; set; } = "";
    [ProtoMember(14)] public List<float> anchorPoint { get; } = [];
    [ProtoMember(15)] public int title { get; set; }
    [ProtoMember(16)] public int listDisplay { get; set; }
    [ProtoMember(17)] public int teleport { get; set; }
    [ProtoMember(18)] public int @interface { get; set; }
    [ProtoMember(19)] public int sort { get; set; }
}
[ProtoContract] public class ZhuChengPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ZhuChengPeiZhi> items { get; } = []; }

[ProtoContract]
public class GuoChangJuQing : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int linkInstance { get; set; }
    [ProtoMember(3)] public int position { get; set; }
    [ProtoMember(4)] public List<int> dialogue { get; } = [];
}
[ProtoContract] public class GuoChangJuQing_ARRAY : Record { [ProtoMember(1)] public List<GuoChangJuQing> items { get; } = []; }

[ProtoContract]
public class HanHuaBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int dialogueId { get; set; }
    [ProtoMember(3)] public List<int> dialogueMoment { get; } = [];
    [ProtoMember(4)] public List<int> refreshBatch { get; } = [];
    [ProtoMember(5)] public List<DialoguenpcPair> dialogueNpc { get; } = [];
    [ProtoMember(6)] public List<DialoguelasttimePair> dialogueLastTime { get; } = [];
    [ProtoMember(7)] public int dialogueMonster { get; set; }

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
[ProtoContract] public class HanHuaBiao_ARRAY : Record { [ProtoMember(1)] public List<HanHuaBiao> items { get; } = []; }
