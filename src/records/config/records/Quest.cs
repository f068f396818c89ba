namespace GameData;

[ProtoContract]
public class RenWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int taskType { get; set; }
    [ProtoMember(4)] public int frontTask { get; set; }
    [ProtoMember(5)] public int nextTask { get; set; }
    [ProtoMember(6)] public int lv { get; set; }
    [ProtoMember(7)] public int maxLv { get; set; }
    [ProtoMember(8)] public int dramaIntroduce { get; set; }
    [ProtoMember(9)] public int targetContent { get; set; }
    [ProtoMember(10)] public int introduction { get; set; }
    [ProtoMember(11)] public List<int> dialogue1 { get; } = [];
    [ProtoMember(12)] public List<int> dialogue2 { get; } = [];
    [ProtoMember(13)] public int linkNpc1 { get; set; }
    [ProtoMember(14)] public int linkNpc2 { get; set; }
    [ProtoMember(15)] public int instanceNpc { get; set; }
    [ProtoMember(16)] public int type { get; set; }
    [ProtoMember(17)] public List<int> target { get; } = [];
    [ProtoMember(18)] public List<int> rewardId { get; } = [];
    [ProtoMember(19)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(20)] public int doubleReward { get; set; }
    [ProtoMember(21)] public List<int> lens { get; } = [];
    [ProtoMember(22)] public List<int> pathfinding { get; } = [];
    [ProtoMember(23)] public List<int> transferPoint { get; } = [];
    [ProtoMember(24)] public int quickReceive { get; set; }
    [ProtoMember(25)] public int quickComplete { get; set; }
    [ProtoMember(26)] public int quickAchieve { get; set; }
    [ProtoMember(27)] public int taskBranch { get; set; }
    [ProtoMember(28)] public int expediteForward { get; set; }
    [ProtoMember(29)] public int stickie { get; set; }
    [ProtoMember(30)] public int finishEffect { get; set; }

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public long value { get; set; }
    }
}
[ProtoContract] public class RenWuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<RenWuPeiZhi> items { get; } = []; }

[ProtoContract]
public class NPC : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public int model { get; set; }
    [ProtoMember(5)] public int pic { get; set; }
    [ProtoMember(6)] public int scene { get; set; }
    [ProtoMember(7)] public List<int> position { get; } = [];
    [ProtoMember(8)] public List<int> face { get; } = [];
    [ProtoMember(9)] public List<int> word { get; } = [];
    [ProtoMember(10)] public List<int> sound { get; } = [];
    [ProtoMember(11)] public List<int> frontMainTask { get; } = [];
    [ProtoMember(12)] public List<int> behindMainTask { get; } = [];
    [ProtoMember(13)] public int sameNpc { get; set; }
    [ProtoMember(14)] public int relevancyNpc { get; set; }
    [ProtoMember(15)] public List<int> touchRange { get; } = [];
    [ProtoMember(16)] public List<int> triggeredRange { get; } = [];
    [ProtoMember(17)] public List<int> clickRange { get; } = [];
    [ProtoMember(18)] public int turn { get; set; }
    [ProtoMember(19)] public List<int> function { get; } = [];
    [ProtoMember(20)] public int mapPic { get; set; }
    [ProtoMember(21), DefaultValue("")] public string action { get; set; } = "";
}
[ProtoContract] public class NPC_ARRAY : Record { [ProtoMember(1)] public List<NPC> items { get; } = []; }

[ProtoContract]
public class DuiHuaPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int body { get; set; }
    [ProtoMember(4)] public int picSide { get; set; }
    [ProtoMember(5)] public int word { get; set; }
}
[ProtoContract] public class DuiHuaPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<DuiHuaPeiZhi> items { get; } = []; }

[ProtoContract]
public class DuiHua : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int body { get; set; }
    [ProtoMember(4)] public int word { get; set; }
}
[ProtoContract] public class DuiHua_ARRAY : Record { [ProtoMember(1)] public List<DuiHua> items { get; } = []; }

[ProtoContract]
public class RenWuYinDaoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int taskId { get; set; }
    [ProtoMember(4)] public int taskEffects { get; set; }
    [ProtoMember(5)] public int guide { get; set; }
    [ProtoMember(6)] public int explain { get; set; }
}
[ProtoContract] public class RenWuYinDaoPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<RenWuYinDaoPeiZhi> items { get; } = []; }

[ProtoContract]
public class ZhangJiePeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> displayCondition { get; } = [];
    [ProtoMember(4)] public int chapterTitle { get; set; }
    [ProtoMember(5)] public int pic { get; set; }
    [ProtoMember(6)] public int chapterDetails { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public long value { get; set; }
    }
}
[ProtoContract] public class ZhangJiePeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ZhangJiePeiZhi> items { get; } = []; }

[ProtoContract]
public class DiaoLuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int ruleId { get; set; }
    [ProtoMember(4)] public int ruleType { get; set; }
    [ProtoMember(5)] public int dropType { get; set; }
    [ProtoMember(6)] public int goodsId { get; set; }
    [ProtoMember(7)] public long minNum { get; set; }
    [ProtoMember(8)] public long maxNum { get; set; }
    [ProtoMember(9, IsRequired = true)] public int weigh { get; set; }
    [ProtoMember(10)] public int circle { get; set; }
    [ProtoMember(11)] public int minLv { get; set; }
    [ProtoMember(12)] public int maxLv { get; set; }
    [ProtoMember(13)] public int first { get; set; }
    [ProtoMember(14), DefaultValue("")] public string beginTime { get; set; } = "";
    [ProtoMember(15), DefaultValue("")] public string endTime { get; set; } = "";
    [ProtoMember(16)] public int itemType { get; set; }
    [ProtoMember(17)] public int excellentNum { get; set; }
    [ProtoMember(18)] public int maxGlobalCount { get; set; }
    [ProtoMember(19)] public int GlobleTimePeriod { get; set; }
    [ProtoMember(20)] public int maxPersonalCount { get; set; }
    [ProtoMember(21)] public int PersonalTimePeriod { get; set; }
}
[ProtoContract] public class DiaoLuo_ARRAY : Record { [ProtoMember(1)] public List<DiaoLuo> items { get; } = []; }

[ProtoContract]
public class PaoHuanRenWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3, IsRequired = true)] public string value { get; set; }
}
[ProtoContract] public class PaoHuanRenWuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<PaoHuanRenWuPeiZhi> items { get; } = []; }

[ProtoContract]
public class EWaiRenWuJiangLi : Record
{
    [ProtoMember(2)] public int taskType { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public List<int> rewardId { get; } = [];
    [ProtoMember(5)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public long value { get; set; }
    }
}
[ProtoContract] public class EWaiRenWuJiangLi_ARRAY : Record { [ProtoMember(1)] public List<EWaiRenWuJiangLi> items { get; } = []; }

[ProtoContract]
public class LingChengRenWuKuPeiZhi : Record
{
    [ProtoMember(2)] public int taskBranch { get; set; }
    [ProtoMember(3)] public List<TasknumPair> taskNum { get; } = [];
    [ProtoMember(4)] public int taskPic { get; set; }

    [ProtoContract]
    public class TasknumPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class LingChengRenWuKuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<LingChengRenWuKuPeiZhi> items { get; } = []; }

[ProtoContract]
public class LingChengRenWuZuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int color { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    [ProtoMember(5)] public List<int> taskLibrary { get; } = [];
    [ProtoMember(6)] public List<int> rewardId { get; } = [];
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class LingChengRenWuZuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<LingChengRenWuZuPeiZhi> items { get; } = []; }

[ProtoContract]
public class MeiRiMuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int system { get; set; }
    [ProtoMember(4)] public int completeTime { get; set; }
    [ProtoMember(5)] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public int openLv { get; set; }
    [ProtoMember(8)] public int sysId { get; set; }
    [ProtoMember(9), DefaultValue("")] public string refreshTime { get; set; } = "";
    [ProtoMember(10)] public List<int> rewardIntroductionIcon { get; } = [];
    [ProtoMember(11)] public int priority { get; set; }
    [ProtoMember(12)] public int introduction1 { get; set; }
    [ProtoMember(13)] public int introduction2 { get; set; }
    [ProtoMember(14)] public int introduction3 { get; set; }
    [ProtoMember(15)] public int introduction4 { get; set; }
    [ProtoMember(16)] public int Retrieve { get; set; }
    [ProtoMember(17)] public int buyTime { get; set; }
    [ProtoMember(18)] public int activity { get; set; }
    [ProtoMember(19)] public int activityId { get; set; }
}
[ProtoContract] public class MeiRiMuBiao_ARRAY : Record { [ProtoMember(1)] public List<MeiRiMuBiao> items { get; } = []; }

[ProtoContract]
public class MZhaoHui : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int findTime { get; set; }
    [ProtoMember(4)] public int diamondUnivalent { get; set; }
    [ProtoMember(5)] public List<int> diamondReward { get; } = [];
    [ProtoMember(6)] public int goldUnivalent { get; set; }
    [ProtoMember(7)] public List<int> goldReward { get; } = [];
}
[ProtoContract] public class MZhaoHui_ARRAY : Record { [ProtoMember(1)] public List<MZhaoHui> items { get; } = []; }

[ProtoContract]
public class HuoYueDuJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int numericalValue { get; set; }
    [ProtoMember(4)] public List<int> reward { get; } = [];
}
[ProtoContract] public class HuoYueDuJiangLi_ARRAY : Record { [ProtoMember(1)] public List<HuoYueDuJiangLi> items { get; } = []; }

[ProtoContract]
public class HuoYueDu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int numericalValue { get; set; }
    [ProtoMember(4)] public int reward { get; set; }
}
[ProtoContract] public class HuoYueDu_ARRAY : Record { [ProtoMember(1)] public List<HuoYueDu> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Achievement : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int nextId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int isFrist { get; set; }
    [ProtoMember(5, IsRequired = true)] public int priority { get; set; }
    [ProtoMember(6, IsRequired = true)] public int sort { get; set; }
    [ProtoMember(7)] public int linkSystem { get; set; }
    [ProtoMember(8)] public List<int> size { get; } = [];
    [ProtoMember(9)] public int dropId { get; set; }
    [ProtoMember(10)] public int name { get; set; }
    [ProtoMember(11)] public int introduction { get; set; }
    [ProtoMember(12)] public int icon { get; set; }
    [ProtoMember(13)] public int schedule { get; set; }
    [ProtoMember(14)] public int go { get; set; }
}
[ProtoContract] public class Achievement_ARRAY : Record { [ProtoMember(1)] public List<Achievement> items { get; } = []; }

[ProtoContract]
public class XuanShangRenWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int missionType { get; set; }
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int Picture { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7)] public int lessPoint { get; set; }
    [ProtoMember(8)] public int maxPoint { get; set; }
    [ProtoMember(9)] public int lessLv { get; set; }
    [ProtoMember(10), DefaultValue("")] public string describe { get; set; } = "";
    [ProtoMember(11)] public float dropRatio { get; set; }
    [ProtoMember(12)] public int upgradeCost { get; set; }
}
[ProtoContract] public class XuanShangRenWuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<XuanShangRenWuPeiZhi> items { get; } = []; }

[ProtoContract]
public class XuanShangJiFenDuan : Record
{
    [ProtoMember(2, IsRequired = true)] public string dropNum { get; set; }
    [ProtoMember(3)] public int low { get; set; }
    [ProtoMember(4)] public int high { get; set; }
}
[ProtoContract] public class XuanShangJiFenDuan_ARRAY : Record { [ProtoMember(1)] public List<XuanShangJiFenDuan> items { get; } = []; }

[ProtoContract]
public class XuanShangSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class XuanShangSheZhi_ARRAY : Record { [ProtoMember(1)] public List<XuanShangSheZhi> items { get; } = []; }

[ProtoContract]
public class ShengLiBaoXiang : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int star { get; set; }
    [ProtoMember(4)] public int dropId1 { get; set; }
    [ProtoMember(5)] public List<int> item1 { get; } = [];
    [ProtoMember(6)] public List<long> num1 { get; } = [];
    [ProtoMember(7)] public int dropId2 { get; set; }
    [ProtoMember(8)] public List<int> item2 { get; } = [];
    [ProtoMember(9)] public List<long> num2 { get; } = [];
    [ProtoMember(10)] public int dropId3 { get; set; }
    [ProtoMember(11)] public List<int> item3 { get; } = [];
    [ProtoMember(12)] public List<long> num3 { get; } = [];
    [ProtoMember(13)] public int dropId4 { get; set; }
    [ProtoMember(14)] public List<int> item4 { get; } = [];
    [ProtoMember(15)] public List<long> num4 { get; } = [];
    [ProtoMember(16)] public int word { get; set; }
}
[ProtoContract] public class ShengLiBaoXiang_ARRAY : Record { [ProtoMember(1)] public List<ShengLiBaoXiang> items { get; } = []; }

[ProtoContract]
public class JinJiShengLiBaoXiang : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int star { get; set; }
    [ProtoMember(4)] public int dropId1 { get; set; }
    [ProtoMember(5)] public List<int> item1 { get; } = [];
    [ProtoMember(6)] public List<long> num1 { get; } = [];
    [ProtoMember(7)] public int dropId2 { get; set; }
    [ProtoMember(8)] public List<int> item2 { get; } = [];
    [ProtoMember(9)] public List<long> num2 { get; } = [];
    [ProtoMember(10)] public int dropId3 { get; set; }
    [ProtoMember(11)] public List<int> item3 { get; } = [];
    [ProtoMember(12)] public List<long> num3 { get; } = [];
    [ProtoMember(13)] public int dropId4 { get; set; }
    [ProtoMember(14)] public List<int> item4 { get; } = [];
    [ProtoMember(15)] public List<long> num4 { get; } = [];
    [ProtoMember(16)] public int word { get; set; }
}
[ProtoContract] public class JinJiShengLiBaoXiang_ARRAY : Record { [ProtoMember(1)] public List<JinJiShengLiBaoXiang> items { get; } = []; }

[ProtoContract]
public class JinJiKaiFangShiJian : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string openTime { get; set; } = "";
    [ProtoMember(4)] public int time { get; set; }
}
[ProtoContract] public class JinJiKaiFangShiJian_ARRAY : Record { [ProtoMember(1)] public List<JinJiKaiFangShiJian> items { get; } = []; }

[ProtoContract]
public class JinJiDiaoLuoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int LV { get; set; }
    [ProtoMember(3)] public List<DropPair> drop { get; } = [];

    [ProtoContract]
    public class DropPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JinJiDiaoLuoPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<JinJiDiaoLuoPeiZhi> items { get; } = []; }

[ProtoContract]
public class ShengChanJiDi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string baseName { get; set; } = "";
    [ProtoMember(4)] public int baseicon { get; set; }
    [ProtoMember(5)] public int baseType { get; set; }
    [ProtoMember(6)] public int baseQuality { get; set; }
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int dropId { get; set; }
    [ProtoMember(9)] public int probability { get; set; }
}
[ProtoContract] public class ShengChanJiDi_ARRAY : Record { [ProtoMember(1)] public List<ShengChanJiDi> items { get; } = []; }

[ProtoContract]
public class JiDiChanChuPaiXu : Record
{
    [ProtoMember(2, IsRequired = true)] public int winNum { get; set; }
    [ProtoMember(3)] public int baseType { get; set; }
}
[ProtoContract] public class JiDiChanChuPaiXu_ARRAY : Record { [ProtoMember(1)] public List<JiDiChanChuPaiXu> items { get; } = []; }

[ProtoContract]
public class RenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int chapter { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int target { get; set; }
    [ProtoMember(7)] public int introduction { get; set; }
    [ProtoMember(8)] public int linkInstance { get; set; }
    [ProtoMember(9)] public int linkSystemTask { get; set; }
    [ProtoMember(10)] public int linkNPC { get; set; }
    [ProtoMember(11)] public int completeTime { get; set; }
    [ProtoMember(12)] public List<int> dialogue { get; } = [];
    [ProtoMember(13)] public int dramaIntroduce { get; set; }
    [ProtoMember(15)] public int frontTask { get; set; }
    [ProtoMember(16)] public int nextTask { get; set; }
    [ProtoMember(17)] public int reward { get; set; }
    [ProtoMember(18)] public List<int> rewardItem { get; } = [];
    [ProtoMember(19)] public List<int> rewardNum { get; } = [];
    [ProtoMember(20)] public List<int> beginAnime { get; } = [];
    [ProtoMember(21)] public List<int> endAnime { get; } = [];
    [ProtoMember(22)] public int dailyTask { get; set; }
    [ProtoMember(23)] public int npcDialogue { get; set; }
    [ProtoMember(24)] public int sprogId { get; set; }
}
[ProtoContract] public class RenWu_ARRAY : Record { [ProtoMember(1)] public List<RenWu> items { get; } = []; }

[ProtoContract]
public class RenWuMuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> prizeIcon { get; } = [];
}
[ProtoContract] public class RenWuMuBiao_ARRAY : Record { [ProtoMember(1)] public List<RenWuMuBiao> items { get; } = []; }

[ProtoContract]
public class RenWuQiangHuaShuXing : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> type { get; } = [];
    [ProtoMember(4)] public List<int> nun { get; } = [];
    [ProtoMember(5)] public int minLv { get; set; }
    [ProtoMember(6)] public int precondition { get; set; }
    [ProtoMember(7)] public List<int> way { get; } = [];
    [ProtoMember(8)] public List<int> consume { get; } = [];
    [ProtoMember(9)] public int word { get; set; }
    [ProtoMember(11)] public int happen { get; set; }
    [ProtoMember(12)] public int basevalue { get; set; }
    [ProtoMember(13)] public int highvalue { get; set; }
}
[ProtoContract] public class RenWuQiangHuaShuXing_ARRAY : Record { [ProtoMember(1)] public List<RenWuQiangHuaShuXing> items { get; } = []; }

[ProtoContract]
public class RiChangRenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int system { get; set; }
    [ProtoMember(4)] public int completeTime { get; set; }
    [ProtoMember(5)] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public int openLv { get; set; }
    [ProtoMember(8)] public int sysId { get; set; }
    [ProtoMember(9), DefaultValue("")] public string refreshTime { get; set; } = "";
    [ProtoMember(10)] public List<int> rewardIntroductionIcon { get; } = [];
    [ProtoMember(11)] public int priority { get; set; }
    [ProtoMember(12)] public int introduction1 { get; set; }
    [ProtoMember(14)] public int introduction2 { get; set; }
    [ProtoMember(16)] public int Retrieve { get; set; }
}
[ProtoContract] public class RiChangRenWu_ARRAY : Record { [ProtoMember(1)] public List<RiChangRenWu> items { get; } = []; }

[ProtoContract]
public class RiChangJiangLiMiaoShu : Record
{
    [ProtoMember(1)] public int rewardId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int minLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int maxLv { get; set; }
    [ProtoMember(5)] public int rewardChinese { get; set; }
    [ProtoMember(6)] public int reward { get; set; }
    [ProtoMember(7)] public List<int> rewardShow { get; } = [];
    [ProtoMember(8)] public List<int> rewardNum { get; } = [];
}
[ProtoContract] public class RiChangJiangLiMiaoShu_ARRAY : Record { [ProtoMember(1)] public List<RiChangJiangLiMiaoShu> items { get; } = []; }

[ProtoContract]
public class PaoHuanRenWuJiangLi : Record
{
    [ProtoMember(2)] public int taskType { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class PaoHuanRenWuJiangLi_ARRAY : Record { [ProtoMember(1)] public List<PaoHuanRenWuJiangLi> items { get; } = []; }

[ProtoContract]
public class PaoHuanRenWuXiangGuan : Record
{
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    [ProtoMember(5)] public int lvModulus { get; set; }
}
[ProtoContract] public class PaoHuanRenWuXiangGuan_ARRAY : Record { [ProtoMember(1)] public List<PaoHuanRenWuXiangGuan> items { get; } = []; }

[ProtoContract]
public class ShiJianBiao : Record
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
[ProtoContract] public class ShiJianBiao_ARRAY : Record { [ProtoMember(1)] public List<ShiJianBiao> items { get; } = []; }

[ProtoContract]
public class PaiMingJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class PaiMingJiangLi_ARRAY : Record { [ProtoMember(1)] public List<PaiMingJiangLi> items { get; } = []; }

[ProtoContract]
public class PaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class PaiMingJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<PaiMingJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class PaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class PaiMingJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<PaiMingJiangLi_Local> items { get; } = []; }

[ProtoContract, CfgIndices("logintime")]
public class Longin : Record
{
    [ProtoMember(2, IsRequired = true)] public int logintime { get; set; }
    [ProtoMember(3)] public int rewardId_v0 { get; set; }
    [ProtoMember(4)] public int rewardId_v1 { get; set; }
    [ProtoMember(5)] public int rewardId_v2 { get; set; }
    [ProtoMember(6)] public int rewardId_v3 { get; set; }
    [ProtoMember(7)] public int rewardId_v4 { get; set; }
    [ProtoMember(8)] public int rewardId_v5 { get; set; }
    [ProtoMember(9)] public int rewardId_v6 { get; set; }
    [ProtoMember(10)] public int rewardId_v7 { get; set; }
    [ProtoMember(11)] public int rewardId_v8 { get; set; }
    [ProtoMember(12)] public int rewardId_v9 { get; set; }
    [ProtoMember(13)] public int rewardId_v10 { get; set; }
    [ProtoMember(14)] public int rewardId_v11 { get; set; }
    [ProtoMember(15)] public int rewardId_v12 { get; set; }
    [ProtoMember(16)] public int rewardId_v13 { get; set; }
    [ProtoMember(17)] public int rewardId_v14 { get; set; }
    [ProtoMember(18)] public int rewardId_v15 { get; set; }
}
[ProtoContract] public class Longin_ARRAY : Record { [ProtoMember(1)] public List<Longin> items { get; } = []; }

[ProtoContract]
public class MeiZhouChongZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
    [ProtoMember(4)] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
    [ProtoMember(6, IsRequired = true)] public int isopen { get; set; }
    [ProtoMember(7)] public List<int> limittime { get; } = [];
}
[ProtoContract] public class MeiZhouChongZhi_ARRAY : Record { [ProtoMember(1)] public List<MeiZhouChongZhi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Material : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> syntheticMaterialID { get; } = [];
}
[ProtoContract] public class Material_ARRAY : Record { [ProtoMember(1)] public List<Material> items { get; } = []; }

[ProtoContract]
public class SCaiLiaoTiGongJingYanZhi : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int EXP { get; set; }
}
[ProtoContract] public class SCaiLiaoTiGongJingYanZhi_ARRAY : Record { [ProtoMember(1)] public List<SCaiLiaoTiGongJingYanZhi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Sheet1 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public List<int> position { get; } = [];
    [ProtoMember(4)] public int runeType { get; set; }
    [ProtoMember(5)] public int runeAttr { get; set; }
    [ProtoMember(6)] public List<int> runeValue { get; } = [];
    [ProtoMember(7)] public List<int> runeValueWeight { get; } = [];
    [ProtoMember(8)] public float floatingValue { get; set; }
    [ProtoMember(9)] public float floatingStand { get; set; }
}
[ProtoContract] public class Sheet1_ARRAY : Record { [ProtoMember(1)] public List<Sheet1> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Sheet3 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int deblockingCostType { get; set; }
    [ProtoMember(3)] public int deblockingCost { get; set; }
}
[ProtoContract] public class Sheet3_ARRAY : Record { [ProtoMember(1)] public List<Sheet3> items { get; } = []; }

[ProtoContract]
public class RiZhi : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventType { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string eventId { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string depict { get; set; } = "";
}
[ProtoContract] public class RiZhi_ARRAY : Record { [ProtoMember(1)] public List<RiZhi> items { get; } = []; }

[ProtoContract, CfgIndices("menuId")]
public class Menu : Record
{
    [ProtoMember(2, IsRequired = true)] public int menuId { get; set; }
    [ProtoMember(3)] public int opportunity { get; set; }
    [ProtoMember(4)] public int num { get; set; }
}
[ProtoContract] public class Menu_ARRAY : Record { [ProtoMember(1)] public List<Menu> items { get; } = []; }

[ProtoContract]
public class QuanZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int lucky { get; set; }
    [ProtoMember(3)] public int probability { get; set; }
    [ProtoMember(4)] public int maxLotteryNum { get; set; }
}
[ProtoContract] public class QuanZhi_ARRAY : Record { [ProtoMember(1)] public List<QuanZhi> items { get; } = []; }
