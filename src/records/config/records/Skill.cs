namespace GameData;

[ProtoContract]
public class JiNengJieSuoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int typeId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int sortNum { get; set; }
    [ProtoMember(5)] public List<int> deblockingType { get; } = [];
    [ProtoMember(6)] public List<int> condition { get; } = [];
    [ProtoMember(7)] public int deblockingDesc { get; set; }
    [ProtoMember(8)] public int skillId { get; set; }
}
[ProtoContract] public class JiNengJieSuoBiao_ARRAY : Record { [ProtoMember(1)] public List<JiNengJieSuoBiao> items { get; } = []; }

[ProtoContract]
public class JiNengShengJiBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5)] public int lvLmt { get; set; }
    [ProtoMember(6)] public int equivalentLv { get; set; }
    [ProtoMember(7)] public int upgradeMode { get; set; }
    [ProtoMember(8)] public List<int> itemId { get; } = [];
    [ProtoMember(9)] public List<int> itemNum { get; } = [];
    [ProtoMember(10)] public int desc1 { get; set; }
    [ProtoMember(11)] public float skillDate1 { get; set; }
    [ProtoMember(12)] public int desc2 { get; set; }
    [ProtoMember(13)] public int skillDate2 { get; set; }
    [ProtoMember(14)] public int desc3 { get; set; }
    [ProtoMember(15)] public int skillDate3 { get; set; }
}
[ProtoContract] public class JiNengShengJiBiao_ARRAY : Record { [ProtoMember(1)] public List<JiNengShengJiBiao> items { get; } = []; }

[ProtoContract]
public class JiNengPeiZhiJieSuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int deblockingCostType { get; set; }
    [ProtoMember(4)] public int deblockingCost { get; set; }
}
[ProtoContract] public class JiNengPeiZhiJieSuo_ARRAY : Record { [ProtoMember(1)] public List<JiNengPeiZhiJieSuo> items { get; } = []; }

[ProtoContract]
public class skillExtend : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), DefaultValue("")] public string ruleDetail { get; set; } = "";
}
[ProtoContract] public class skillExtend_ARRAY : Record { [ProtoMember(1)] public List<skillExtend> items { get; } = []; }

[ProtoContract]
public class damageIncrease : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int targetSkill { get; set; }
    [ProtoMember(4)] public int attrType { get; set; }
    [ProtoMember(5)] public int Value1 { get; set; }
    [ProtoMember(6)] public int Value2 { get; set; }
}
[ProtoContract] public class damageIncrease_ARRAY : Record { [ProtoMember(1)] public List<damageIncrease> items { get; } = []; }

[ProtoContract]
public class Runes_basic : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int nextId { get; set; }
    [ProtoMember(4)] public int runesGroup { get; set; }
    [ProtoMember(5)] public int unlockLv { get; set; }
    [ProtoMember(6)] public List<ConditionPair> condition { get; } = [];
    [ProtoMember(7)] public int icon { get; set; }
    [ProtoMember(8)] public int name { get; set; }
    [ProtoMember(9)] public int skillId { get; set; }
    [ProtoMember(10)] public int artifactId { get; set; }

    [ProtoContract]
    public class ConditionPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class Runes_basic_ARRAY : Record { [ProtoMember(1)] public List<Runes_basic> items { get; } = []; }

[ProtoContract]
public class Runes : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public int nextLv { get; set; }
    [ProtoMember(5)] public List<int> templateId { get; } = [];
    [ProtoMember(6)] public List<int> materials { get; } = [];
    [ProtoMember(7)] public int successRate { get; set; }
    [ProtoMember(8)] public List<int> protect { get; } = [];
    [ProtoMember(9)] public int desc { get; set; }
}
[ProtoContract] public class Runes_ARRAY : Record { [ProtoMember(1)] public List<Runes> items { get; } = []; }

[ProtoContract]
public class Runes_template : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int skillExtendId { get; set; }
    [ProtoMember(4)] public List<int> damageIncreaseId { get; } = [];
}
[ProtoContract] public class Runes_template_ARRAY : Record { [ProtoMember(1)] public List<Runes_template> items { get; } = []; }

[ProtoContract]
public class Talent : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int job { get; set; }
    [ProtoMember(3)] public int minRoleLv { get; set; }
    [ProtoMember(4)] public int templateId { get; set; }
    [ProtoMember(5)] public List<ActivationPair> activation { get; } = [];
    [ProtoMember(6, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(7)] public int nextLv { get; set; }
    [ProtoMember(8)] public List<PretalentPair> preTalent { get; } = [];
    [ProtoMember(9)] public int name { get; set; }
    [ProtoMember(10)] public int desc { get; set; }
    [ProtoMember(11)] public int icon { get; set; }

    [ProtoContract]
    public class ActivationPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class PretalentPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class Talent_ARRAY : Record { [ProtoMember(1)] public List<Talent> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class talent_template : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string ruleDetail { get; set; } = "";
}
[ProtoContract] public class talent_template_ARRAY : Record { [ProtoMember(1)] public List<talent_template> items { get; } = []; }

[ProtoContract]
public class talentValueGain : Record
{
    [ProtoMember(1, IsRequired = true)] public int minLv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int step { get; set; }
    [ProtoMember(3, IsRequired = true)] public int talentValue { get; set; }
}
[ProtoContract] public class talentValueGain_ARRAY : Record { [ProtoMember(1)] public List<talentValueGain> items { get; } = []; }

[ProtoContract, CfgIndices("resetTimes")]
public class ResetConsume : Record
{
    [ProtoMember(1, IsRequired = true)] public int resetTimes { get; set; }
    [ProtoMember(2, IsRequired = true)] public int needDiamond { get; set; }
}
[ProtoContract] public class ResetConsume_ARRAY : Record { [ProtoMember(1)] public List<ResetConsume> items { get; } = []; }

[ProtoContract]
public class YuanSuShuXing : Record
{
    [ProtoMember(1, IsRequired = true)] public int element { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int subType { get; set; }
    [ProtoMember(5)] public List<int> target { get; } = [];
    [ProtoMember(6)] public int lv { get; set; }
    [ProtoMember(7)] public int lvLmt { get; set; }
    [ProtoMember(8)] public List<int> preElementLmt { get; } = [];
    [ProtoMember(9)] public List<int> itemId { get; } = [];
    [ProtoMember(10)] public List<int> itemNum { get; } = [];
    [ProtoMember(11)] public int desc { get; set; }
    [ProtoMember(12)] public int desc2 { get; set; }
    [ProtoMember(13)] public int desc3 { get; set; }
    [ProtoMember(14)] public int attributeTemplateID { get; set; }
    [ProtoMember(15)] public int peopleAbility { get; set; }
    [ProtoMember(16)] public int petAbility { get; set; }
}
[ProtoContract] public class YuanSuShuXing_ARRAY : Record { [ProtoMember(1)] public List<YuanSuShuXing> items { get; } = []; }

[ProtoContract, CfgIndices("profession")]
public class RoleCreate : Record
{
    [ProtoMember(2, IsRequired = true)] public int profession { get; set; }
    [ProtoMember(3)] public int modle { get; set; }
    [ProtoMember(4)] public List<string> point { get; } = [];
    [ProtoMember(5)] public List<NormalattackPair> normalAttack { get; } = [];
    [ProtoMember(6)] public List<Attack1Pair> attack1 { get; } = [];
    [ProtoMember(7)] public List<Attack2Pair> attack2 { get; } = [];
    [ProtoMember(8)] public List<Attack3Pair> attack3 { get; } = [];
    [ProtoMember(9)] public List<Attack4Pair> attack4 { get; } = [];
    [ProtoMember(10)] public List<Skill1Pair> skill1 { get; } = [];
    [ProtoMember(11)] public List<Skill2Pair> skill2 { get; } = [];
    [ProtoMember(12)] public List<Skill3Pair> skill3 { get; } = [];
    [ProtoMember(13)] public List<RestoreskillPair> restoreSkill { get; } = [];
    [ProtoMember(14)] public List<Skill4Pair> skill4 { get; } = [];
    [ProtoMember(15)] public List<ExchangePair> exchange { get; } = [];
    [ProtoMember(16)] public List<FusePair> fuse { get; } = [];
    [ProtoMember(17)] public List<RollPair> roll { get; } = [];
    [ProtoMember(18)] public List<Roll2Pair> roll2 { get; } = [];
    [ProtoMember(19)] public List<int> pet { get; } = [];
    [ProtoMember(20)] public List<int> item { get; } = [];
    [ProtoMember(21)] public List<int> num { get; } = [];
    [ProtoMember(22, IsRequired = true)] public int mission { get; set; }
    [ProtoMember(23)] public List<int> equipment { get; } = [];
    [ProtoMember(24)] public List<AidelayPair> aiDelay { get; } = [];
    [ProtoMember(25)] public int cameraLock { get; set; }
    [ProtoMember(26)] public int picId { get; set; }

    [ProtoContract]
    public class NormalattackPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack1Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack2Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack3Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Attack4Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill1Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill2Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill3Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class RestoreskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Skill4Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class ExchangePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class FusePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class RollPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class Roll2Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class AidelayPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class RoleCreate_ARRAY : Record { [ProtoMember(1)] public List<RoleCreate> items { get; } = []; }

[ProtoContract]
public class ZhuanZhiJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int job { get; set; }
    [ProtoMember(3)] public int roleCreate { get; set; }
    [ProtoMember(4)] public List<int> jobList { get; } = [];
    [ProtoMember(5)] public int maxLevel { get; set; }
    [ProtoMember(6)] public int vipLevel { get; set; }
    [ProtoMember(7)] public int price { get; set; }
    [ProtoMember(8)] public List<int> mission { get; } = [];
    [ProtoMember(9)] public int jobPic { get; set; }
    [ProtoMember(10)] public int jobPic1 { get; set; }
    [ProtoMember(11), DefaultValue("")] public string jobPic2 { get; set; } = "";
    [ProtoMember(12), DefaultValue("")] public string jobPic3 { get; set; } = "";
    [ProtoMember(13), DefaultValue("")] public string jobPic4 { get; set; } = "";
    [ProtoMember(14), DefaultValue("")] public string jobPic5 { get; set; } = "";
    [ProtoMember(15), DefaultValue("")] public string jobNameImage { get; set; } = "";
    [ProtoMember(16), DefaultValue("")] public string jobNameBg { get; set; } = "";
    [ProtoMember(17)] public int jobName { get; set; }
    [ProtoMember(18)] public int jobDescribe { get; set; }
    [ProtoMember(19)] public List<int> jobEvaluate { get; } = [];
    [ProtoMember(20)] public int jobBattle { get; set; }
}
[ProtoContract] public class ZhuanZhiJiChuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ZhuanZhiJiChuPeiZhi> items { get; } = []; }

[ProtoContract]
public class ZhuanZhiRenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int missionType { get; set; }
    [ProtoMember(4)] public List<int> missionData { get; } = [];
    [ProtoMember(5), DefaultValue("")] public string message { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string message1 { get; set; } = "";
    [ProtoMember(7)] public int uiJump { get; set; }
}
[ProtoContract] public class ZhuanZhiRenWu_ARRAY : Record { [ProtoMember(1)] public List<ZhuanZhiRenWu> items { get; } = []; }

[ProtoContract]
public class ZhuangBeiJiChengYingShe : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string equipTransFrom { get; set; } = "";
}
[ProtoContract] public class ZhuangBeiJiChengYingShe_ARRAY : Record { [ProtoMember(1)] public List<ZhuangBeiJiChengYingShe> items { get; } = []; }

[ProtoContract]
public class JobIndex : Record
{
    [ProtoMember(2, IsRequired = true)] public int jobId { get; set; }
    [ProtoMember(3)] public List<int> AdvancedJobId { get; } = [];
    [ProtoMember(4)] public List<int> level { get; } = [];
}
[ProtoContract] public class JobIndex_ARRAY : Record { [ProtoMember(1)] public List<JobIndex> items { get; } = []; }

[ProtoContract]
public class AdvancedJob : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int attrsDelta { get; set; }
    [ProtoMember(4)] public int passiveSkill { get; set; }
    [ProtoMember(5)] public int description { get; set; }
    [ProtoMember(6)] public int skillExtendId { get; set; }
    [ProtoMember(7)] public int advanced1Model { get; set; }
    [ProtoMember(8)] public List<int> stageId { get; } = [];
    [ProtoMember(9)] public int name { get; set; }
    [ProtoMember(10)] public int jobName { get; set; }
    [ProtoMember(11)] public int broadcastId { get; set; }
}
[ProtoContract] public class AdvancedJob_ARRAY : Record { [ProtoMember(1)] public List<AdvancedJob> items { get; } = []; }

[ProtoContract]
public class StageInfo : Record
{
    [ProtoMember(2, IsRequired = true)] public int stageId { get; set; }
    [ProtoMember(3)] public List<int> taskid { get; } = [];
    [ProtoMember(4)] public List<int> description { get; } = [];
    [ProtoMember(5)] public int title { get; set; }
    [ProtoMember(6)] public int researchTime { get; set; }
}
[ProtoContract] public class StageInfo_ARRAY : Record { [ProtoMember(1)] public List<StageInfo> items { get; } = []; }

[ProtoContract]
public class RenWuLianTiXiTong : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int minLv { get; set; }
    [ProtoMember(3), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(4, IsRequired = true)] public int experience { get; set; }
    [ProtoMember(5)] public List<KeyidPair> keyId { get; } = [];
    [ProtoMember(6, IsRequired = true)] public int expect { get; set; }
    [ProtoMember(7, IsRequired = true)] public int least { get; set; }
    [ProtoMember(8, IsRequired = true)] public int maximum { get; set; }
    [ProtoMember(9)] public int desc { get; set; }

    [ProtoContract]
    public class KeyidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class RenWuLianTiXiTong_ARRAY : Record { [ProtoMember(1)] public List<RenWuLianTiXiTong> items { get; } = []; }

[ProtoContract]
public class LianTiShuXing : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int career { get; set; }
    [ProtoMember(3, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(4, IsRequired = true)] public int points { get; set; }
    [ProtoMember(5)] public int notActivateIcons { get; set; }
    [ProtoMember(6)] public int activateIcons { get; set; }
    [ProtoMember(7)] public List<int> coordinate { get; } = [];
    [ProtoMember(8, IsRequired = true)] public int attributeTemplateID { get; set; }
    [ProtoMember(9)] public int peopleAbility { get; set; }
    [ProtoMember(10)] public int word { get; set; }
}
[ProtoContract] public class LianTiShuXing_ARRAY : Record { [ProtoMember(1)] public List<LianTiShuXing> items { get; } = []; }

[ProtoContract]
public class GuanJianZuHe : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> key { get; } = [];
}
[ProtoContract] public class GuanJianZuHe_ARRAY : Record { [ProtoMember(1)] public List<GuanJianZuHe> items { get; } = []; }

[ProtoContract]
public class XianLuShengCheng : Record
{
    [ProtoMember(1, IsRequired = true)] public int stage { get; set; }
    [ProtoMember(2)] public int career { get; set; }
    [ProtoMember(3, IsRequired = true)] public int begin { get; set; }
    [ProtoMember(4)] public List<int> end { get; } = [];
    [ProtoMember(5)] public List<int> line { get; } = [];
}
[ProtoContract] public class XianLuShengCheng_ARRAY : Record { [ProtoMember(1)] public List<XianLuShengCheng> items { get; } = []; }

[ProtoContract]
public class XianLuZuoBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int lineId { get; set; }
    [ProtoMember(2)] public List<int> line { get; } = [];
}
[ProtoContract] public class XianLuZuoBiao_ARRAY : Record { [ProtoMember(1)] public List<XianLuZuoBiao> items { get; } = []; }

[ProtoContract]
public class XianLuDian : Record
{
    [ProtoMember(1, IsRequired = true)] public int points { get; set; }
    [ProtoMember(2)] public List<int> coordinate { get; } = [];
}
[ProtoContract] public class XianLuDian_ARRAY : Record { [ProtoMember(1)] public List<XianLuDian> items { get; } = []; }
