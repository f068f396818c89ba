namespace GameData;

[ProtoContract]
public class Pet : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int hitTips { get; set; }
    [ProtoMember(4)] public int dieTips { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public List<int> model { get; } = [];
    [ProtoMember(7)] public int petColour { get; set; }
    [ProtoMember(8)] public int function { get; set; }
    [ProtoMember(9)] public List<int> pic { get; } = [];
    [ProtoMember(10)] public List<int> icon { get; } = [];
    [ProtoMember(11)] public List<int> icon2 { get; } = [];
    [ProtoMember(12)] public List<float> colour { get; } = [];
    [ProtoMember(13)] public int summonSkill { get; set; }
    [ProtoMember(14)] public List<int> summonOffset { get; } = [];
    [ProtoMember(15)] public float summonEnergy { get; set; }
    [ProtoMember(16)] public int only { get; set; }
    [ProtoMember(17)] public int fuseAP { get; set; }
    [ProtoMember(18)] public int fuseNeedSkill { get; set; }
    [ProtoMember(19)] public int manualSkill { get; set; }
    [ProtoMember(20)] public int manualSkillAP { get; set; }
    [ProtoMember(21)] public List<SupportskillPair> supportSkill { get; } = [];
    [ProtoMember(22)] public int bornSkill { get; set; }
    [ProtoMember(23)] public List<SkillPair> skill { get; } = [];
    [ProtoMember(24)] public int adSupportSkill { get; set; }
    [ProtoMember(25)] public int actionPoint { get; set; }
    [ProtoMember(26)] public int fuseModle { get; set; }
    [ProtoMember(27)] public int fuseNormalSkill { get; set; }
    [ProtoMember(28)] public List<FuseskillPair> fuseSkill { get; } = [];
    [ProtoMember(29)] public List<int> conditonAI { get; } = [];
    [ProtoMember(30), DefaultValue("")] public string aiId { get; set; } = "";
    [ProtoMember(31)] public float skillInterval { get; set; }
    [ProtoMember(32)] public int interval { get; set; }
    [ProtoMember(33)] public List<float> camRevise { get; } = [];
    [ProtoMember(34)] public List<float> camReviseFreedom { get; } = [];
    [ProtoMember(35)] public List<float> camManualSkill { get; } = [];
    [ProtoMember(36)] public int element { get; set; }
    [ProtoMember(37)] public int readNeedRoleLv { get; set; }
    [ProtoMember(38)] public int fightRoleLv { get; set; }
    [ProtoMember(39)] public int fragmentId { get; set; }
    [ProtoMember(40)] public int initStar { get; set; }
    [ProtoMember(41)] public int maxStar { get; set; }
    [ProtoMember(42)] public List<int> returnFragment { get; } = [];
    [ProtoMember(43)] public List<int> keepTime { get; } = [];
    [ProtoMember(44)] public List<int> needFragment { get; } = [];
    [ProtoMember(45)] public List<int> upstarNeedGold { get; } = [];
    [ProtoMember(46)] public List<int> attributeTemplateID { get; } = [];
    [ProtoMember(47)] public List<int> attributeTemplateGrowID { get; } = [];
    [ProtoMember(48)] public List<float> attributeTemplateFightID { get; } = [];
    [ProtoMember(49)] public List<float> attributeTemplateFightGrowID { get; } = [];
    [ProtoMember(50)] public List<int> attributeAddToPlayerID { get; } = [];
    [ProtoMember(51)] public List<int> attributeAddToPlayerGrowID { get; } = [];
    [ProtoMember(52)] public List<int> talent { get; } = [];
    [ProtoMember(53)] public List<int> talentStart { get; } = [];
    [ProtoMember(54)] public List<int> talentStartLv { get; } = [];
    [ProtoMember(55)] public List<float> petEvaluate { get; } = [];
    [ProtoMember(56)] public int petType { get; set; }
    [ProtoMember(57)] public List<int> word { get; } = [];
    [ProtoMember(58)] public float wordProbability { get; set; }
    [ProtoMember(59)] public int duration { get; set; }
    [ProtoMember(60)] public int interval2 { get; set; }
    [ProtoMember(61)] public List<float> zoom { get; } = [];
    [ProtoMember(62)] public List<int> modelPreview { get; } = [];
    [ProtoMember(63)] public int getTip { get; set; }
    [ProtoMember(64)] public int seniorFragmentId { get; set; }
    [ProtoMember(65)] public List<int> needSeniorFragment { get; } = [];
    [ProtoMember(66)] public List<int> awakenModel { get; } = [];

    [ProtoContract]
    public class SupportskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class SkillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class FuseskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class Pet_ARRAY : Record { [ProtoMember(1)] public List<Pet> items { get; } = []; }

[ProtoContract]
public class CChongWuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string time { get; set; } = "";
}
[ProtoContract] public class CChongWuSheZhi_ARRAY : Record { [ProtoMember(1)] public List<CChongWuSheZhi> items { get; } = []; }

[ProtoContract]
public class ChongWuJiBan : Record
{
    [ProtoMember(2, IsRequired = true)] public int linkedId { get; set; }
    [ProtoMember(3)] public List<int> linkedPetId { get; } = [];
    [ProtoMember(4)] public int linkedAttrId { get; set; }
    [ProtoMember(5)] public int desc { get; set; }
    [ProtoMember(6)] public int name { get; set; }
}
[ProtoContract] public class ChongWuJiBan_ARRAY : Record { [ProtoMember(1)] public List<ChongWuJiBan> items { get; } = []; }

[ProtoContract]
public class ChongWuRenWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<string> value { get; } = [];
}
[ProtoContract] public class ChongWuRenWuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ChongWuRenWuPeiZhi> items { get; } = []; }

[ProtoContract]
public class ChongWuRenWuPinZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> drop { get; } = [];
    [ProtoMember(4)] public List<int> maindrop { get; } = [];
    [ProtoMember(5)] public int petquality { get; set; }
    [ProtoMember(6), DefaultValue("")] public string art { get; set; } = "";
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int lv { get; set; }
    [ProtoMember(9)] public List<int> name { get; } = [];
    [ProtoMember(10)] public int weight { get; set; }
}
[ProtoContract] public class ChongWuRenWuPinZhi_ARRAY : Record { [ProtoMember(1)] public List<ChongWuRenWuPinZhi> items { get; } = []; }

[ProtoContract]
public class ChongWuTianFu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int name { get; set; }
    [ProtoMember(5)] public int lvRuleId { get; set; }
    [ProtoMember(6), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(7)] public int precondition1 { get; set; }
    [ProtoMember(8)] public int type { get; set; }
    [ProtoMember(9)] public int effect { get; set; }
    [ProtoMember(10)] public List<int> parameter { get; } = [];
    [ProtoMember(11)] public List<int> parameter2 { get; } = [];
    [ProtoMember(12)] public int describe { get; set; }
    [ProtoMember(13)] public float peopleAbility { get; set; }
    [ProtoMember(14)] public float petAbility { get; set; }
    [ProtoMember(15)] public float allPetAbility { get; set; }
}
[ProtoContract] public class ChongWuTianFu_ARRAY : Record { [ProtoMember(1)] public List<ChongWuTianFu> items { get; } = []; }

[ProtoContract]
public class TianFuDengJiGuiZe : Record
{
    [ProtoMember(2, IsRequired = true)] public string lvRule { get; set; }
    [ProtoMember(4)] public int minLv { get; set; }
    [ProtoMember(5)] public List<int> item { get; } = [];
    [ProtoMember(6)] public List<int> num { get; } = [];
    [ProtoMember(7)] public int describe { get; set; }
    [ProtoMember(8)] public List<float> describeValue { get; } = [];
}
[ProtoContract] public class TianFuDengJiGuiZe_ARRAY : Record { [ProtoMember(1)] public List<TianFuDengJiGuiZe> items { get; } = []; }

[ProtoContract]
public class TianFuShuXing : Record
{
    [ProtoMember(2, IsRequired = true)] public string id { get; set; }
    [ProtoMember(3)] public int attributeTemplateID { get; set; }
}
[ProtoContract] public class TianFuShuXing_ARRAY : Record { [ProtoMember(1)] public List<TianFuShuXing> items { get; } = []; }

[ProtoContract]
public class PetAwaken : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public int holeNum { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public List<int> attrType { get; } = [];
    [ProtoMember(7)] public List<int> attrValue { get; } = [];
}
[ProtoContract] public class PetAwaken_ARRAY : Record { [ProtoMember(1)] public List<PetAwaken> items { get; } = []; }

[ProtoContract]
public class PetConversion : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int nameQY { get; set; }
    [ProtoMember(4)] public int frameQY { get; set; }
    [ProtoMember(5), DefaultValue("")] public string nameSuffix { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string tianfuSuffix { get; set; } = "";
    [ProtoMember(7)] public int frameID { get; set; }
    [ProtoMember(8)] public int stepLimit { get; set; }
}
[ProtoContract] public class PetConversion_ARRAY : Record { [ProtoMember(1)] public List<PetConversion> items { get; } = []; }

[ProtoContract]
public class PinZhiYanSe : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
}
[ProtoContract] public class PinZhiYanSe_ARRAY : Record { [ProtoMember(1)] public List<PinZhiYanSe> items { get; } = []; }

[ProtoContract]
public class FuWen : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(6)] public int attributeTemplateID { get; set; }
    [ProtoMember(7)] public List<int> syntheticMaterialID { get; } = [];
    [ProtoMember(8)] public List<int> syntheticMaterialValue { get; } = [];
    [ProtoMember(9)] public int cost { get; set; }
    [ProtoMember(10)] public int petAbility { get; set; }
}
[ProtoContract] public class FuWen_ARRAY : Record { [ProtoMember(1)] public List<FuWen> items { get; } = []; }

[ProtoContract]
public class ConsumeEffect : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int value { get; set; }
}
[ProtoContract] public class ConsumeEffect_ARRAY : Record { [ProtoMember(1)] public List<ConsumeEffect> items { get; } = []; }

[ProtoContract]
public class GenericAttribute : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long personExp { get; set; }
    [ProtoMember(4)] public int defFactor { get; set; }
    [ProtoMember(5)] public int effectFactor { get; set; }
    [ProtoMember(6)] public int peopleAbility { get; set; }
    [ProtoMember(7)] public int petAbility { get; set; }
    [ProtoMember(8)] public int petExp { get; set; }
    [ProtoMember(9)] public int fightStandard { get; set; }
}
[ProtoContract] public class GenericAttribute_ARRAY : Record { [ProtoMember(1)] public List<GenericAttribute> items { get; } = []; }

[ProtoContract]
public class ChongWuTianFuZhanLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int petUnitFightPower { get; set; }
}
[ProtoContract] public class ChongWuTianFuZhanLi_ARRAY : Record { [ProtoMember(1)] public List<ChongWuTianFuZhanLi> items { get; } = []; }

[ProtoContract, CfgIndices("lv")]
public class PetAttr : Record
{
    [ProtoMember(1, IsRequired = true)] public uint lv { get; set; }
    [ProtoMember(2)] public uint hp { get; set; }
    [ProtoMember(3)] public uint att { get; set; }
    [ProtoMember(4)] public uint defense { get; set; }
    [ProtoMember(5)] public uint crt { get; set; }
    [ProtoMember(6)] public uint res { get; set; }
    [ProtoMember(7)] public uint hit { get; set; }
    [ProtoMember(8)] public uint dex { get; set; }
    [ProtoMember(9)] public uint spirit { get; set; }
    [ProtoMember(10)] public uint relative { get; set; }
}
[ProtoContract] public class PetAttr_ARRAY : Record { [ProtoMember(1)] public List<PetAttr> items { get; } = []; }

[ProtoContract]
public class PetExchange : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public uint exchangeItemId { get; set; }
    [ProtoMember(4)] public int itemNum { get; set; }
}
[ProtoContract] public class PetExchange_ARRAY : Record { [ProtoMember(1)] public List<PetExchange> items { get; } = []; }
