namespace GameData;

[ProtoContract]
public class zZhuangBeiPeiZhiBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int position { get; set; }
    [ProtoMember(6)] public int occupation { get; set; }
    [ProtoMember(7)] public int level { get; set; }
    [ProtoMember(8)] public int step { get; set; }
    [ProtoMember(9)] public int icon { get; set; }
    [ProtoMember(10)] public int model { get; set; }
    [ProtoMember(11)] public int attrBaseValue { get; set; }
    [ProtoMember(12)] public int attrGrowValue { get; set; }
    [ProtoMember(13)] public int firstGroupId { get; set; }
    [ProtoMember(14)] public int frontID { get; set; }
    [ProtoMember(15)] public int offerEvoExp { get; set; }
    [ProtoMember(16)] public int describe { get; set; }
    [ProtoMember(17)] public int attrNum { get; set; }
    [ProtoMember(18)] public int attrLibrary { get; set; }
    [ProtoMember(19), DefaultValue("")] public string materialIdAndNum { get; set; } = "";
    [ProtoMember(20)] public int enchantNum { get; set; }
    [ProtoMember(21)] public int starNum { get; set; }
    [ProtoMember(22)] public List<int> boostStarAttr { get; } = [];
    [ProtoMember(23)] public int resolveDrop { get; set; }
    [ProtoMember(24)] public List<SmeltdropPair> smeltDrop { get; } = [];
    [ProtoMember(25)] public int advancedStep { get; set; }
    [ProtoMember(26)] public List<int> donationAndExchange { get; } = [];
    [ProtoMember(27)] public int breakDownValue { get; set; }
    [ProtoMember(28)] public List<int> jobName { get; } = [];

    [ProtoContract]
    public class SmeltdropPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class zZhuangBeiPeiZhiBiao_ARRAY : Record { [ProtoMember(1)] public List<zZhuangBeiPeiZhiBiao> items { get; } = []; }

[ProtoContract]
public class EquipBody : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int putOnMethod { get; set; }
    [ProtoMember(4), DefaultValue("")] public string slot { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string templatePath { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string templatePath2 { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string mesh { get; set; } = "";
    [ProtoMember(8)] public int listlv { get; set; }
    [ProtoMember(9), DefaultValue("")] public string specialEfficiency { get; set; } = "";
    [ProtoMember(10), DefaultValue("")] public string specialEfficiency2 { get; set; } = "";
}
[ProtoContract] public class EquipBody_ARRAY : Record { [ProtoMember(1)] public List<EquipBody> items { get; } = []; }

[ProtoContract]
public class Attrs : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> attrs { get; } = [];
    [ProtoMember(4)] public List<int> values { get; } = [];
}
[ProtoContract] public class Attrs_ARRAY : Record { [ProtoMember(1)] public List<Attrs> items { get; } = []; }

[ProtoContract]
public class zBuWeiQiangHua : Record
{
    [ProtoMember(2, IsRequired = true)] public int partLv { get; set; }
    [ProtoMember(3)] public List<int> coinType { get; } = [];
    [ProtoMember(4)] public List<int> cost { get; } = [];
    [ProtoMember(5, IsRequired = true)] public int openStep { get; set; }
    [ProtoMember(6)] public int proficiency { get; set; }
    [ProtoMember(7)] public List<int> proficiencyInterval { get; } = [];
    [ProtoMember(8, IsRequired = true)] public int position { get; set; }
}
[ProtoContract] public class zBuWeiQiangHua_ARRAY : Record { [ProtoMember(1)] public List<zBuWeiQiangHua> items { get; } = []; }

[ProtoContract]
public class ShengXingJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public List<int> value { get; } = [];
}
[ProtoContract] public class ShengXingJiChuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ShengXingJiChuPeiZhi> items { get; } = []; }

[ProtoContract]
public class ShengXingCaiLiaoHeCheng : Record
{
    [ProtoMember(2, IsRequired = true)] public int starId { get; set; }
    [ProtoMember(3)] public int needId { get; set; }
    [ProtoMember(4)] public int composeAmount { get; set; }
    [ProtoMember(5)] public int afterId { get; set; }
}
[ProtoContract] public class ShengXingCaiLiaoHeCheng_ARRAY : Record { [ProtoMember(1)] public List<ShengXingCaiLiaoHeCheng> items { get; } = []; }

[ProtoContract]
public class ShengXingFanHaiPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int star { get; set; }
    [ProtoMember(3), DefaultValue("")] public string copper { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string silver { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string gold { get; set; } = "";
}
[ProtoContract] public class ShengXingFanHaiPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ShengXingFanHaiPeiZhi> items { get; } = []; }

[ProtoContract]
public class FuMoDaoJuShuXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public List<int> position { get; } = [];
    [ProtoMember(6)] public int runeType { get; set; }
    [ProtoMember(7)] public int Attrtype { get; set; }
    [ProtoMember(8)] public int runeAttr { get; set; }
    [ProtoMember(9)] public int valueType { get; set; }
    [ProtoMember(10)] public List<int> runeValue { get; } = [];
    [ProtoMember(11)] public List<int> runeValueWeight { get; } = [];
    [ProtoMember(12)] public int floatingValue { get; set; }
    [ProtoMember(13)] public int floatingStand { get; set; }
    [ProtoMember(14), DefaultValue("")] public string describe { get; set; } = "";
    [ProtoMember(15), DefaultValue("")] public string resolve { get; set; } = "";
}
[ProtoContract] public class FuMoDaoJuShuXing_ARRAY : Record { [ProtoMember(1)] public List<FuMoDaoJuShuXing> items { get; } = []; }

[ProtoContract]
public class FuMoDaoJuHeCheng : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int needId { get; set; }
    [ProtoMember(4)] public int composeAmount { get; set; }
    [ProtoMember(5)] public int afterId { get; set; }
}
[ProtoContract] public class FuMoDaoJuHeCheng_ARRAY : Record { [ProtoMember(1)] public List<FuMoDaoJuHeCheng> items { get; } = []; }

[ProtoContract]
public class XPinZhiXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(3)] public int attrNum { get; set; }
    [ProtoMember(4)] public List<int> numProbability { get; } = [];
    [ProtoMember(5)] public float qualityValue { get; set; }
}
[ProtoContract] public class XPinZhiXiShu_ARRAY : Record { [ProtoMember(1)] public List<XPinZhiXiShu> items { get; } = []; }

[ProtoContract]
public class XXiLianDengJiXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public int level { get; set; }
    [ProtoMember(3)] public float levelValue { get; set; }
}
[ProtoContract] public class XXiLianDengJiXiShu_ARRAY : Record { [ProtoMember(1)] public List<XXiLianDengJiXiShu> items { get; } = []; }

[ProtoContract]
public class XXiLianShuXingKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int attrId { get; set; }
    [ProtoMember(3)] public int maxValue { get; set; }
    [ProtoMember(4)] public List<float> specialRange { get; } = [];
    [ProtoMember(5)] public int special { get; set; }
    [ProtoMember(6)] public List<float> normalRange { get; } = [];
    [ProtoMember(7)] public int weight { get; set; }
}
[ProtoContract] public class XXiLianShuXingKu_ARRAY : Record { [ProtoMember(1)] public List<XXiLianShuXingKu> items { get; } = []; }

[ProtoContract]
public class XZhiYeXiShuYuShuXingDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int attrId { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public float kuangzhanshiJobValue { get; set; }
    [ProtoMember(5)] public float jixieshiJobValue { get; set; }
    [ProtoMember(6)] public float jianhaoJobValue { get; set; }
}
[ProtoContract] public class XZhiYeXiShuYuShuXingDengJi_ARRAY : Record { [ProtoMember(1)] public List<XZhiYeXiShuYuShuXingDengJi> items { get; } = []; }

[ProtoContract]
public class XBuWeiShuXingCanShu : Record
{
    [ProtoMember(3)] public int job { get; set; }
    [ProtoMember(4)] public int part { get; set; }
    [ProtoMember(5)] public List<int> attrid { get; } = [];
}
[ProtoContract] public class XBuWeiShuXingCanShu_ARRAY : Record { [ProtoMember(1)] public List<XBuWeiShuXingCanShu> items { get; } = []; }

[ProtoContract]
public class TaoZhuangDuanZhu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int suitId { get; set; }
    [ProtoMember(4)] public int suitStep { get; set; }
    [ProtoMember(5)] public int suitQuality { get; set; }
    [ProtoMember(6)] public List<int> suitmagaNum { get; } = [];
    [ProtoMember(7)] public int suitNeedNum { get; set; }
    [ProtoMember(8)] public List<SuitcostPair> suitcost { get; } = [];
    [ProtoMember(9)] public int effectType { get; set; }
    [ProtoMember(10)] public List<int> skillId { get; } = [];
    [ProtoMember(11)] public int suitattr { get; set; }
    [ProtoMember(12)] public int suitName { get; set; }
    [ProtoMember(13)] public int suitMark { get; set; }
    [ProtoMember(14), DefaultValue("")] public string frame { get; set; } = "";
    [ProtoMember(15)] public int fxId { get; set; }
    [ProtoMember(16)] public int skillDesc { get; set; }

    [ProtoContract]
    public class SuitcostPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class TaoZhuangDuanZhu_ARRAY : Record { [ProtoMember(1)] public List<TaoZhuangDuanZhu> items { get; } = []; }

[ProtoContract]
public class TaoZhuangXiangGuanXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int value { get; set; }
}
[ProtoContract] public class TaoZhuangXiangGuanXiShu_ARRAY : Record { [ProtoMember(1)] public List<TaoZhuangXiangGuanXiShu> items { get; } = []; }

[ProtoContract]
public class zTaoZhuangPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int groupIcon { get; set; }
    [ProtoMember(4)] public List<int> startCondition { get; } = [];
    [ProtoMember(5)] public List<int> effectType { get; } = [];
    [ProtoMember(6)] public List<int> effectId { get; } = [];
    [ProtoMember(7)] public List<int> effectValue { get; } = [];
    [ProtoMember(8)] public List<int> depict { get; } = [];
}
[ProtoContract] public class zTaoZhuangPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<zTaoZhuangPeiZhi> items { get; } = []; }

[ProtoContract]
public class ZhanDouLiBiaoZhun : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(5)] public int roleFightPower { get; set; }
    [ProtoMember(6)] public int petFightPower { get; set; }
    [ProtoMember(7)] public int equitFightPower { get; set; }
    [ProtoMember(8)] public float unit { get; set; }
    [ProtoMember(9)] public float unitFightPower { get; set; }
    [ProtoMember(10)] public float attrsAdjustment { get; set; }
}
[ProtoContract] public class ZhanDouLiBiaoZhun_ARRAY : Record { [ProtoMember(1)] public List<ZhanDouLiBiaoZhun> items { get; } = []; }

[ProtoContract]
public class zZhuangBeiSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class zZhuangBeiSheZhi_ARRAY : Record { [ProtoMember(1)] public List<zZhuangBeiSheZhi> items { get; } = []; }
