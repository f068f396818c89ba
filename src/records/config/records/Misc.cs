namespace GameData;

[ProtoContract]
public class AchieveTitle : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int titleId { get; set; }
    [ProtoMember(5)] public List<int> param1 { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string param2 { get; set; } = "";
}
[ProtoContract] public class AchieveTitle_ARRAY : Record { [ProtoMember(1)] public List<AchieveTitle> items { get; } = []; }

[ProtoContract]
public class arenaRobot : Record
{
    [ProtoMember(2, IsRequired = true)] public uint id { get; set; }
    [ProtoMember(3)] public List<EquipmentidPair> equipmentID { get; } = [];
    [ProtoMember(4)] public int equipLv { get; set; }
    [ProtoMember(5)] public int equipQuality { get; set; }
    [ProtoMember(6)] public int enhanceLV { get; set; }
    [ProtoMember(7)] public List<int> gemNum { get; } = [];
    [ProtoMember(8)] public int gemLV { get; set; }
    [ProtoMember(9)] public List<int> petID { get; } = [];
    [ProtoMember(10)] public int petStar { get; set; }
    [ProtoMember(11)] public int petLv { get; set; }
    [ProtoMember(12)] public int petSkillLv { get; set; }
    [ProtoMember(13)] public List<RoleskillPair> roleSkill { get; } = [];
    [ProtoMember(14)] public int roleSkillLv { get; set; }

    [ProtoContract]
    public class EquipmentidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class RoleskillPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class arenaRobot_ARRAY : Record { [ProtoMember(1)] public List<arenaRobot> items { get; } = []; }

[ProtoContract]
public class AYoke : Record
{
    [ProtoMember(2, IsRequired = true)] public int index { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public List<int> id { get; } = [];
    [ProtoMember(6)] public List<int> fristType { get; } = [];
    [ProtoMember(7)] public List<int> SecondType { get; } = [];
    [ProtoMember(8)] public List<int> value { get; } = [];
    [ProtoMember(9)] public List<int> attrType { get; } = [];
    [ProtoMember(10)] public List<int> attrValue { get; } = [];
}
[ProtoContract] public class AYoke_ARRAY : Record { [ProtoMember(1)] public List<AYoke> items { get; } = []; }

[ProtoContract]
public class ChangGuiShangCheng : Record
{
    [ProtoMember(1, IsRequired = true)] public int shopid { get; set; }
    [ProtoMember(2, OverwriteList = true)] public byte[] name { get; set; }
    [ProtoMember(3)] public int itemid { get; set; }
    [ProtoMember(4)] public int type1 { get; set; }
    [ProtoMember(5)] public int sort { get; set; }
    [ProtoMember(6)] public int sex { get; set; }
    [ProtoMember(7)] public int type { get; set; }
    [ProtoMember(8)] public int probability { get; set; }
    [ProtoMember(9)] public int status { get; set; }
    [ProtoMember(10)] public float Discount { get; set; }
    [ProtoMember(11)] public int grounding { get; set; }
    [ProtoMember(12, OverwriteList = true)] public byte[] online_time { get; set; }
    [ProtoMember(13, OverwriteList = true)] public byte[] offline_time { get; set; }
    [ProtoMember(14)] public int rmbprice { get; set; }
    [ProtoMember(15)] public int yxbprice { get; set; }
    [ProtoMember(16)] public int conditiontpye { get; set; }
    [ProtoMember(17)] public int condition { get; set; }
}
[ProtoContract] public class ChangGuiShangCheng_ARRAY : Record { [ProtoMember(1)] public List<ChangGuiShangCheng> items { get; } = []; }

[ProtoContract]
public class ChaoZhiLiBao : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(3, IsRequired = true)] public int name { get; set; }
    [ProtoMember(4), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(5, IsRequired = true)] public int id { get; set; }
    [ProtoMember(6, IsRequired = true)] public int openDay { get; set; }
    [ProtoMember(7, IsRequired = true)] public int value { get; set; }
    [ProtoMember(8)] public List<int> itemId { get; } = [];
    [ProtoMember(9)] public List<int> num { get; } = [];
    [ProtoMember(10)] public List<int> discount { get; } = [];
    [ProtoMember(11, IsRequired = true)] public int isopen { get; set; }
}
[ProtoContract] public class ChaoZhiLiBao_ARRAY : Record { [ProtoMember(1)] public List<ChaoZhiLiBao> items { get; } = []; }

[ProtoContract]
public class ChiPang : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int color { get; set; }
    [ProtoMember(4)] public List<int> type { get; } = [];
    [ProtoMember(5)] public List<int> addlevel { get; } = [];
    [ProtoMember(7)] public List<int> nun { get; } = [];
}
[ProtoContract] public class ChiPang_ARRAY : Record { [ProtoMember(1)] public List<ChiPang> items { get; } = []; }

[ProtoContract]
public class ChongWuJiaChengKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public int propertyId { get; set; }
    [ProtoMember(5)] public int addNum { get; set; }
    [ProtoMember(6)] public int probability { get; set; }
    [ProtoMember(7), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(8)] public int depictId { get; set; }
}
[ProtoContract] public class ChongWuJiaChengKu_ARRAY : Record { [ProtoMember(1)] public List<ChongWuJiaChengKu> items { get; } = []; }

[ProtoContract]
public class ChongWuPinZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int color { get; set; }
    [ProtoMember(5)] public int rune1 { get; set; }
    [ProtoMember(6)] public int rune2 { get; set; }
    [ProtoMember(7)] public int rune3 { get; set; }
    [ProtoMember(8)] public int rune4 { get; set; }
    [ProtoMember(9)] public int rune5 { get; set; }
    [ProtoMember(10)] public int rune6 { get; set; }
    [ProtoMember(11)] public int attributeTemplateID { get; set; }
    [ProtoMember(12)] public int petAbility { get; set; }
}
[ProtoContract] public class ChongWuPinZhi_ARRAY : Record { [ProtoMember(1)] public List<ChongWuPinZhi> items { get; } = []; }

[ProtoContract]
public class ChongWuShengJi : Record
{
    [ProtoMember(1, IsRequired = true)] public int PetLv { get; set; }
    [ProtoMember(2)] public int Experience { get; set; }
}
[ProtoContract] public class ChongWuShengJi_ARRAY : Record { [ProtoMember(1)] public List<ChongWuShengJi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Chongzhi : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int name { get; set; }
    [ProtoMember(3)] public int chance { get; set; }
    [ProtoMember(4)] public int rule { get; set; }
    [ProtoMember(5)] public int give { get; set; }
}
[ProtoContract] public class Chongzhi_ARRAY : Record { [ProtoMember(1)] public List<Chongzhi> items { get; } = []; }

[ProtoContract]
public class ChongZhiFangShi : Record
{
    [ProtoMember(2, IsRequired = true)] public int indexes { get; set; }
    [ProtoMember(3, IsRequired = true)] public int open { get; set; }
    [ProtoMember(4, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(5, IsRequired = true)] public int result { get; set; }
    [ProtoMember(6, IsRequired = true)] public int order { get; set; }
    [ProtoMember(7, IsRequired = true)] public int channel { get; set; }
    [ProtoMember(8, IsRequired = true)] public float rmb { get; set; }
    [ProtoMember(9)] public List<DropidPair> dropID { get; } = [];
    [ProtoMember(10, IsRequired = true)] public int diamonds { get; set; }
    [ProtoMember(11)] public int vip { get; set; }
    [ProtoMember(12)] public int activity { get; set; }
    [ProtoMember(13)] public int addDiamonds { get; set; }
    [ProtoMember(14)] public int firstDiamonds { get; set; }
    [ProtoMember(15)] public int diamondsIcon { get; set; }

    [ProtoContract]
    public class DropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class ChongZhiFangShi_ARRAY : Record { [ProtoMember(1)] public List<ChongZhiFangShi> items { get; } = []; }

[ProtoContract]
public class ChongZhiTiChu : Record
{
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
}
[ProtoContract] public class ChongZhiTiChu_ARRAY : Record { [ProtoMember(1)] public List<ChongZhiTiChu> items { get; } = []; }

[ProtoContract]
public class ChouJiangKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int articleId { get; set; }
    [ProtoMember(3)] public int amountA { get; set; }
    [ProtoMember(4)] public int attributeId { get; set; }
    [ProtoMember(5)] public int amountB { get; set; }
    [ProtoMember(6)] public int chance { get; set; }
}
[ProtoContract] public class ChouJiangKu_ARRAY : Record { [ProtoMember(1)] public List<ChouJiangKu> items { get; } = []; }

[ProtoContract]
public class CiRiJiangPin : Record
{
    [ProtoMember(2, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(3)] public int num { get; set; }
}
[ProtoContract] public class CiRiJiangPin_ARRAY : Record { [ProtoMember(1)] public List<CiRiJiangPin> items { get; } = []; }

[ProtoContract]
public class CiShuGouMai : Record
{
    [ProtoMember(1, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(2)] public int needDiamond { get; set; }
}
[ProtoContract] public class CiShuGouMai_ARRAY : Record { [ProtoMember(1)] public List<CiShuGouMai> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class dailyTask : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string system1 { get; set; } = "";
    [ProtoMember(3), DefaultValue("")] public string system2 { get; set; } = "";
    [ProtoMember(4)] public int completeTime { get; set; }
    [ProtoMember(5)] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public List<int> refreshTime { get; } = [];
    [ProtoMember(8)] public int duration { get; set; }
    [ProtoMember(9)] public int rewardIntroduction { get; set; }
    [ProtoMember(11)] public int reward { get; set; }
    [ProtoMember(12)] public int introduction1 { get; set; }
    [ProtoMember(14)] public int introduction2 { get; set; }
}
[ProtoContract] public class dailyTask_ARRAY : Record { [ProtoMember(1)] public List<dailyTask> items { get; } = []; }

[ProtoContract]
public class DaLuanDouCanShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(6)] public List<int> scene { get; } = [];
}
[ProtoContract] public class DaLuanDouCanShu_ARRAY : Record { [ProtoMember(1)] public List<DaLuanDouCanShu> items { get; } = []; }

[ProtoContract]
public class Cfg1 : Record
{
    [ProtoMember(3)] public int val1 { get; set; }
    [ProtoMember(4, IsRequired = true)] public long val2 { get; set; }
    [ProtoMember(5, IsRequired = true)] public int indexedVal { get; set; }
    [ProtoMember(6), DefaultValue(true)] public bool boolVal { get; set; } = true;
    [ProtoMember(7)] public float floatVal { get; set; }
    [ProtoMember(9)] public List<string> text { get; } = [];
    [ProtoMember(10)] public List<ThedictPair> theDict { get; } = [];

    [ProtoContract]
    public class ThedictPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class Cfg1_ARRAY : Record { [ProtoMember(1)] public List<Cfg1> items { get; } = []; }

[ProtoContract]
public class Cfg2 : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
}
[ProtoContract] public class Cfg2_ARRAY : Record { [ProtoMember(1)] public List<Cfg2> items { get; } = []; }

[ProtoContract]
public class DianFengZhanChangPaiMingJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public List<int> rewards { get; } = [];
}
[ProtoContract] public class DianFengZhanChangPaiMingJiangLi_ARRAY : Record { [ProtoMember(1)] public List<DianFengZhanChangPaiMingJiangLi> items { get; } = []; }

[ProtoContract]
public class DianFengZhanChangPaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public List<int> rewards { get; } = [];
}
[ProtoContract] public class DianFengZhanChangPaiMingJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<DianFengZhanChangPaiMingJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class DianFengZhanChangPaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rank { get; set; }
    [ProtoMember(3)] public List<int> rewards { get; } = [];
}
[ProtoContract] public class DianFengZhanChangPaiMingJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<DianFengZhanChangPaiMingJiangLi_Local> items { get; } = []; }

[ProtoContract]
public class DuoRenDuiZhanPiPeiGuiZe : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int mateLvRange { get; set; }
    [ProtoMember(4)] public List<int> matchPriority { get; } = [];
    [ProtoMember(5)] public int powerRange { get; set; }
    [ProtoMember(6)] public int lvRange { get; set; }
    [ProtoMember(7)] public int randomMatching { get; set; }
    [ProtoMember(8)] public int botLvRange { get; set; }
    [ProtoMember(9)] public List<int> botLv { get; } = [];
    [ProtoMember(10)] public int botId { get; set; }
}
[ProtoContract] public class DuoRenDuiZhanPiPeiGuiZe_ARRAY : Record { [ProtoMember(1)] public List<DuoRenDuiZhanPiPeiGuiZe> items { get; } = []; }

[ProtoContract]
public class DaZhuanPan : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4)] public int reward { get; set; }
    [ProtoMember(5)] public int num { get; set; }
    [ProtoMember(6), DefaultValue("")] public string starttime { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string endtime { get; set; } = "";
}
[ProtoContract] public class DaZhuanPan_ARRAY : Record { [ProtoMember(1)] public List<DaZhuanPan> items { get; } = []; }

[ProtoContract]
public class DaZhuanPanXiaoHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rewardnum { get; set; }
    [ProtoMember(4, IsRequired = true)] public int costitemid { get; set; }
    [ProtoMember(5)] public int costitemnum { get; set; }
    [ProtoMember(6)] public float rewardtype1pro { get; set; }
    [ProtoMember(7)] public float rewardtype2pro { get; set; }
    [ProtoMember(8)] public float rewardtype3pro { get; set; }
}
[ProtoContract] public class DaZhuanPanXiaoHao_ARRAY : Record { [ProtoMember(1)] public List<DaZhuanPanXiaoHao> items { get; } = []; }

[ProtoContract]
public class GongHuiDaTi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class GongHuiDaTi_ARRAY : Record { [ProtoMember(1)] public List<GongHuiDaTi> items { get; } = []; }

[ProtoContract]
public class GongHuiTiKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string question { get; set; } = "";
    [ProtoMember(4)] public List<string> answer { get; } = [];
}
[ProtoContract] public class GongHuiTiKu_ARRAY : Record { [ProtoMember(1)] public List<GongHuiTiKu> items { get; } = []; }

[ProtoContract]
public class GongHuiShangPinBiao : Record
{
    [ProtoMember(1)] public int commodityId { get; set; }
    [ProtoMember(2)] public int resId { get; set; }
    [ProtoMember(3)] public int resNum { get; set; }
    [ProtoMember(4)] public int unitPrice { get; set; }
    [ProtoMember(5)] public int moneyType { get; set; }
}
[ProtoContract] public class GongHuiShangPinBiao_ARRAY : Record { [ProtoMember(1)] public List<GongHuiShangPinBiao> items { get; } = []; }

[ProtoContract]
public class GongHuiShangPinKu : Record
{
    [ProtoMember(1)] public int commodityPool { get; set; }
    [ProtoMember(2)] public int commodityId { get; set; }
    [ProtoMember(3)] public int weight { get; set; }
    [ProtoMember(4)] public int startLv { get; set; }
    [ProtoMember(5)] public int endLv { get; set; }
    [ProtoMember(6)] public int job { get; set; }
}
[ProtoContract] public class GongHuiShangPinKu_ARRAY : Record { [ProtoMember(1)] public List<GongHuiShangPinKu> items { get; } = []; }

[ProtoContract]
public class GongHuiZhan : Record
{
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class GongHuiZhan_ARRAY : Record { [ProtoMember(1)] public List<GongHuiZhan> items { get; } = []; }

[ProtoContract]
public class GouMaiJiaGe : Record
{
    [ProtoMember(2, IsRequired = true)] public int times { get; set; }
    [ProtoMember(3)] public int price { get; set; }
    [ProtoMember(4)] public int coin { get; set; }
}
[ProtoContract] public class GouMaiJiaGe_ARRAY : Record { [ProtoMember(1)] public List<GouMaiJiaGe> items { get; } = []; }

[ProtoContract]
public class GuanLianXiTongRenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int linkSystem { get; set; }
    [ProtoMember(4)] public int completeTime { get; set; }
}
[ProtoContract] public class GuanLianXiTongRenWu_ARRAY : Record { [ProtoMember(1)] public List<GuanLianXiTongRenWu> items { get; } = []; }

[ProtoContract]
public class GuanLiGongNeng : Record
{
    [ProtoMember(2)] public int function { get; set; }
    [ProtoMember(3)] public int chinese { get; set; }
}
[ProtoContract] public class GuanLiGongNeng_ARRAY : Record { [ProtoMember(1)] public List<GuanLiGongNeng> items { get; } = []; }

[ProtoContract]
public class HuoDongQuanJuCanShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class HuoDongQuanJuCanShu_ARRAY : Record { [ProtoMember(1)] public List<HuoDongQuanJuCanShu> items { get; } = []; }

[ProtoContract]
public class JiChuPeiZhi : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int refreshTime { get; set; }
    [ProtoMember(4)] public int description { get; set; }
    [ProtoMember(5)] public int description2 { get; set; }
    [ProtoMember(6)] public int description3 { get; set; }
    [ProtoMember(7)] public int description4 { get; set; }
}
[ProtoContract] public class JiChuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<JiChuPeiZhi> items { get; } = []; }

[ProtoContract]
public class DaoJiShiXinXi : Record
{
    [ProtoMember(1)] public int messageId { get; set; }
    [ProtoMember(2), DefaultValue("")] public string info { get; set; } = "";
}
[ProtoContract] public class DaoJiShiXinXi_ARRAY : Record { [ProtoMember(1)] public List<DaoJiShiXinXi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Equip : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int peopleAbility { get; set; }
    [ProtoMember(5)] public int position { get; set; }
    [ProtoMember(6)] public int occupation { get; set; }
    [ProtoMember(7)] public int model { get; set; }
    [ProtoMember(8)] public int attributeTemplateID { get; set; }
    [ProtoMember(9)] public List<int> syntheticMaterialID { get; } = [];
    [ProtoMember(10)] public List<int> syntheticMaterialValue { get; } = [];
    [ProtoMember(11)] public int cost { get; set; }
    [ProtoMember(12)] public List<int> coordinate { get; } = [];
    [ProtoMember(13)] public int frontID { get; set; }
}
[ProtoContract] public class Equip_ARRAY : Record { [ProtoMember(1)] public List<Equip> items { get; } = []; }

[ProtoContract]
public class Font : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int font { get; set; }
    [ProtoMember(5)] public int size { get; set; }
    [ProtoMember(6)] public int thickness { get; set; }
    [ProtoMember(7)] public List<int> stroke { get; } = [];
    [ProtoMember(8)] public int italic { get; set; }
    [ProtoMember(9)] public List<int> color { get; } = [];
}
[ProtoContract] public class Font_ARRAY : Record { [ProtoMember(1)] public List<Font> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class HSV : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public List<float> colour { get; } = [];
}
[ProtoContract] public class HSV_ARRAY : Record { [ProtoMember(1)] public List<HSV> items { get; } = []; }

[ProtoContract]
public class FenBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
}
[ProtoContract] public class FenBiao_ARRAY : Record { [ProtoMember(1)] public List<FenBiao> items { get; } = []; }

[ProtoContract]
public class JiChuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class JiChuSheZhi_ARRAY : Record { [ProtoMember(1)] public List<JiChuSheZhi> items { get; } = []; }

[ProtoContract]
public class JieMianTeXiao : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public int mountType { get; set; }
    [ProtoMember(6)] public int loop { get; set; }
    [ProtoMember(7)] public int framePerSceond { get; set; }
    [ProtoMember(8)] public float scale { get; set; }
    [ProtoMember(9)] public float offset_x { get; set; }
    [ProtoMember(10)] public float offset_y { get; set; }
    [ProtoMember(11)] public float rotate_z { get; set; }
    [ProtoMember(12)] public int autoRotate { get; set; }
    [ProtoMember(13)] public float angleRotate { get; set; }
    [ProtoMember(14)] public int audioId { get; set; }
    [ProtoMember(15)] public int audioLoop { get; set; }
    [ProtoMember(16)] public int blendWay { get; set; }
    [ProtoMember(17)] public float BrightnessRatio { get; set; }
    [ProtoMember(18)] public List<float> BrightnessRange { get; } = [];
    [ProtoMember(19)] public List<float> colour { get; } = [];
}
[ProtoContract] public class JieMianTeXiao_ARRAY : Record { [ProtoMember(1)] public List<JieMianTeXiao> items { get; } = []; }

[ProtoContract]
public class JinBiGouMai : Record
{
    [ProtoMember(2, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(3)] public int needDiamond { get; set; }
    [ProtoMember(4)] public int gainGold { get; set; }
}
[ProtoContract] public class JinBiGouMai_ARRAY : Record { [ProtoMember(1)] public List<JinBiGouMai> items { get; } = []; }

[ProtoContract]
public class JiSaiJieSuanJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class JiSaiJieSuanJiangLi_ARRAY : Record { [ProtoMember(1)] public List<JiSaiJieSuanJiangLi> items { get; } = []; }

[ProtoContract]
public class JiSaiJieSuanJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class JiSaiJieSuanJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<JiSaiJieSuanJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class JiSaiJieSuanJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class JiSaiJieSuanJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<JiSaiJieSuanJiangLi_Local> items { get; } = []; }

[ProtoContract]
public class JiSuanJiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3)] public List<int> parameter { get; } = [];
    [ProtoMember(4)] public List<int> value { get; } = [];
}
[ProtoContract] public class JiSuanJiZhi_ARRAY : Record { [ProtoMember(1)] public List<JiSuanJiZhi> items { get; } = []; }

[ProtoContract]
public class JunTuanRiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string log { get; set; } = "";
}
[ProtoContract] public class JunTuanRiZhi_ARRAY : Record { [ProtoMember(1)] public List<JunTuanRiZhi> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanBao : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public List<int> Parameter { get; } = [];
    [ProtoMember(4)] public int Chinese { get; set; }
    [ProtoMember(5)] public int Time { get; set; }
}
[ProtoContract] public class JunTuanZhanBao_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanBao> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanLianShengJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int WinTime { get; set; }
    [ProtoMember(4)] public int Ranking { get; set; }
    [ProtoMember(5)] public int RankingLv { get; set; }
    [ProtoMember(6)] public List<EndrewardPair> EndReward { get; } = [];
    [ProtoMember(7)] public List<StraightrewardPair> StraightReward { get; } = [];

    [ProtoContract]
    public class EndrewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StraightrewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JunTuanZhanLianShengJiangLi_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanLianShengJiangLi> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanZiYuanJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string Resource { get; set; } = "";
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JunTuanZhanZiYuanJiangLi_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanZiYuanJiangLi> items { get; } = []; }

[ProtoContract]
public class KaiFuJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(3)] public int Type { get; set; }
    [ProtoMember(4)] public int objective { get; set; }
    [ProtoMember(5)] public int ranking1 { get; set; }
    [ProtoMember(6)] public int ranking2 { get; set; }
    [ProtoMember(7)] public int parameter { get; set; }
    [ProtoMember(8), DefaultValue("")] public string rewardItem { get; set; } = "";
    [ProtoMember(9)] public int chinese { get; set; }
    [ProtoMember(10)] public List<int> role { get; } = [];
}
[ProtoContract] public class KaiFuJiangLi_ARRAY : Record { [ProtoMember(1)] public List<KaiFuJiangLi> items { get; } = []; }

[ProtoContract]
public class KaiFuKuangHuan : Record
{
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(3)] public int taskSubType { get; set; }
    [ProtoMember(4)] public int taskType { get; set; }
    [ProtoMember(5)] public int finishPar1 { get; set; }
    [ProtoMember(6)] public int finishPar2 { get; set; }
    [ProtoMember(7)] public int openDay { get; set; }
    [ProtoMember(8)] public List<int> rewardItemId { get; } = [];
    [ProtoMember(9)] public List<int> role { get; } = [];
    [ProtoMember(10)] public List<long> itemNum { get; } = [];
    [ProtoMember(11)] public int goButton { get; set; }
    [ProtoMember(12)] public int described { get; set; }
}
[ProtoContract] public class KaiFuKuangHuan_ARRAY : Record { [ProtoMember(1)] public List<KaiFuKuangHuan> items { get; } = []; }

[ProtoContract, CfgIndices("keeptime")]
public class KeepSign : Record
{
    [ProtoMember(2, IsRequired = true)] public int keeptime { get; set; }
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
[ProtoContract] public class KeepSign_ARRAY : Record { [ProtoMember(1)] public List<KeepSign> items { get; } = []; }

[ProtoContract]
public class KillingTowerOpenLv : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int floor { get; set; }
}
[ProtoContract] public class KillingTowerOpenLv_ARRAY : Record { [ProtoMember(1)] public List<KillingTowerOpenLv> items { get; } = []; }

[ProtoContract]
public class KillingTowerPredictDoor : Record
{
    [ProtoMember(2, IsRequired = true)] public int doorId { get; set; }
    [ProtoMember(3)] public int floor { get; set; }
    [ProtoMember(4)] public List<int> doorNum { get; } = [];
    [ProtoMember(5)] public int openNum { get; set; }
    [ProtoMember(6)] public long itemId { get; set; }
    [ProtoMember(7)] public int itemNum { get; set; }
    [ProtoMember(8)] public int doorType { get; set; }
    [ProtoMember(9)] public int dungeonId { get; set; }
    [ProtoMember(10)] public List<int> param { get; } = [];
    [ProtoMember(11)] public int dungeonparam { get; set; }
    [ProtoMember(12)] public long rewardId { get; set; }
    [ProtoMember(13)] public List<int> resetRandom { get; } = [];
    [ProtoMember(14)] public List<int> addRandomHp { get; } = [];
}
[ProtoContract] public class KillingTowerPredictDoor_ARRAY : Record { [ProtoMember(1)] public List<KillingTowerPredictDoor> items { get; } = []; }

[ProtoContract]
public class KillingTowerResourceReward : Record
{
    [ProtoMember(2, IsRequired = true)] public int floor { get; set; }
    [ProtoMember(3)] public int quality { get; set; }
    [ProtoMember(4)] public List<long> itemId { get; } = [];
    [ProtoMember(5)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class KillingTowerResourceReward_ARRAY : Record { [ProtoMember(1)] public List<KillingTowerResourceReward> items { get; } = []; }

[ProtoContract]
public class KillTowerDefendDungeon : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int refreshTimes { get; set; }
    [ProtoMember(4)] public int killTowerMonsterId { get; set; }
    [ProtoMember(5)] public List<KilltowerspecialmonsterPair> killTowerSpecialMonster { get; } = [];

    [ProtoContract]
    public class KilltowerspecialmonsterPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class KillTowerDefendDungeon_ARRAY : Record { [ProtoMember(1)] public List<KillTowerDefendDungeon> items { get; } = []; }

[ProtoContract]
public class KillTowerDefendSpecialMonster : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int monsterId { get; set; }
    [ProtoMember(4)] public int delayTime { get; set; }
    [ProtoMember(5)] public List<int> intervalTime { get; } = [];
    [ProtoMember(6)] public List<int> bornPoint { get; } = [];
}
[ProtoContract] public class KillTowerDefendSpecialMonster_ARRAY : Record { [ProtoMember(1)] public List<KillTowerDefendSpecialMonster> items { get; } = []; }

[ProtoContract]
public class KuangJingKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string holdName { get; set; } = "";
    [ProtoMember(3)] public int Model { get; set; }
    [ProtoMember(4)] public List<int> item { get; } = [];
    [ProtoMember(5)] public List<int> itemAddTime { get; } = [];
    [ProtoMember(6)] public int chapterId { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8)] public List<int> petStar { get; } = [];
    [ProtoMember(9)] public int depictId { get; set; }
}
[ProtoContract] public class KuangJingKu_ARRAY : Record { [ProtoMember(1)] public List<KuangJingKu> items { get; } = []; }

[ProtoContract]
public class LianShengJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int ranking { get; set; }
    [ProtoMember(3)] public List<int> itemId { get; } = [];
    [ProtoMember(4)] public List<int> itemNum { get; } = [];
    [ProtoMember(5)] public List<int> breakItemId { get; } = [];
    [ProtoMember(6)] public List<int> breakItemNum { get; } = [];
}
[ProtoContract] public class LianShengJiangLi_ARRAY : Record { [ProtoMember(1)] public List<LianShengJiangLi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class LibraryLv : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int libraryID { get; set; }
    [ProtoMember(3, IsRequired = true)] public int libraryLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int count { get; set; }
    [ProtoMember(5)] public List<SlotopenPair> slotOpen { get; } = [];
    [ProtoMember(6)] public int nextSlot { get; set; }
    [ProtoMember(7)] public int chineseData { get; set; }
    [ProtoMember(8)] public int icon { get; set; }
    [ProtoMember(9)] public int effect { get; set; }
    [ProtoMember(10)] public int attributeTemplateID { get; set; }
    [ProtoMember(11)] public int peopleAbility { get; set; }

    [ProtoContract]
    public class SlotopenPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class LibraryLv_ARRAY : Record { [ProtoMember(1)] public List<LibraryLv> items { get; } = []; }

[ProtoContract]
public class LiXianHuoDe : Record
{
    [ProtoMember(2, IsRequired = true)] public int level { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
    [ProtoMember(4)] public List<int> reward { get; } = [];
}
[ProtoContract] public class LiXianHuoDe_ARRAY : Record { [ProtoMember(1)] public List<LiXianHuoDe> items { get; } = []; }

[ProtoContract]
public class LiXianQiangDuo : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class LiXianQiangDuo_ARRAY : Record { [ProtoMember(1)] public List<LiXianQiangDuo> items { get; } = []; }

[ProtoContract]
public class LoginTipsMainLabel : Record
{
    [ProtoMember(2)] public int mainLabel { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public List<int> subLabel { get; } = [];
    [ProtoMember(5)] public int isOpen { get; set; }
}
[ProtoContract] public class LoginTipsMainLabel_ARRAY : Record { [ProtoMember(1)] public List<LoginTipsMainLabel> items { get; } = []; }

[ProtoContract]
public class LoginTipsSubLabel : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string desc { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string starttime { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string endtime { get; set; } = "";
    [ProtoMember(8)] public int link { get; set; }
    [ProtoMember(9), DefaultValue("")] public string webLink { get; set; } = "";
    [ProtoMember(10)] public int isOpen { get; set; }
}
[ProtoContract] public class LoginTipsSubLabel_ARRAY : Record { [ProtoMember(1)] public List<LoginTipsSubLabel> items { get; } = []; }

[ProtoContract]
public class Buff : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> compound { get; } = [];
    [ProtoMember(4)] public int text { get; set; }
    [ProtoMember(5)] public int type { get; set; }
    [ProtoMember(6)] public List<int> damageType { get; } = [];
    [ProtoMember(7)] public int time { get; set; }
    [ProtoMember(8)] public int interval { get; set; }
    [ProtoMember(9), DefaultValue("")] public string action { get; set; } = "";
    [ProtoMember(10)] public List<int> fx { get; } = [];
    [ProtoMember(11)] public int tempSkill { get; set; }
    [ProtoMember(12)] public int effect { get; set; }
    [ProtoMember(13)] public List<int> resistId { get; } = [];
    [ProtoMember(14)] public List<int> coverId { get; } = [];
    [ProtoMember(15)] public int immediateEffect { get; set; }
    [ProtoMember(16)] public int overlayModeId { get; set; }
    [ProtoMember(17)] public List<int> resist { get; } = [];
    [ProtoMember(18)] public List<int> cover { get; } = [];
    [ProtoMember(19)] public List<int> delete { get; } = [];
    [ProtoMember(20)] public int shader { get; set; }
    [ProtoMember(21)] public int buffProp { get; set; }
    [ProtoMember(22)] public int forceHandle { get; set; }
    [ProtoMember(23)] public int globalTarget { get; set; }
    [ProtoMember(24)] public int propId { get; set; }
    [ProtoMember(25)] public int targetPropId { get; set; }
    [ProtoMember(26)] public List<RolepropidPair> rolePropId { get; } = [];
    [ProtoMember(27)] public List<RoletargetpropidPair> roleTargetPropId { get; } = [];

    [ProtoContract]
    public class RolepropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class RoletargetpropidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class Buff_ARRAY : Record { [ProtoMember(1)] public List<Buff> items { get; } = []; }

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
[ProtoContract] public class Target_ARRAY : Record { [ProtoMember(1)] public List<Target> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Task : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int name { get; set; }
    [ProtoMember(3)] public int target { get; set; }
    [ProtoMember(4)] public int introduction { get; set; }
    [ProtoMember(5)] public int linkInstance { get; set; }
    [ProtoMember(6)] public int linkSystemTask { get; set; }
    [ProtoMember(7)] public int linkNPC { get; set; }
    [ProtoMember(8)] public List<int> dialogue { get; } = [];
    [ProtoMember(9)] public int frontTask { get; set; }
    [ProtoMember(10)] public int nextTask { get; set; }
    [ProtoMember(11)] public int reward { get; set; }
    [ProtoMember(12)] public int beginFMV { get; set; }
    [ProtoMember(13)] public int endFMV { get; set; }
}
[ProtoContract] public class Task_ARRAY : Record { [ProtoMember(1)] public List<Task> items { get; } = []; }

[ProtoContract]
public class TeShuFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public List<int> ruleIdForWin { get; } = [];
    [ProtoMember(5)] public List<int> ruleIdForLose { get; } = [];
    [ProtoMember(6)] public int ruleId { get; set; }
    [ProtoMember(7)] public int picture { get; set; }
    [ProtoMember(8)] public List<int> ItemIds { get; } = [];
    [ProtoMember(9)] public List<int> ItemNum { get; } = [];
    [ProtoMember(10)] public int descId { get; set; }
}
[ProtoContract] public class TeShuFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<TeShuFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class TiaoZhanFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3, IsRequired = true)] public int value { get; set; }
}
[ProtoContract] public class TiaoZhanFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<TiaoZhanFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class TiaoZhanGuanQia : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int stage { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int difficulty { get; set; }
    [ProtoMember(6)] public int noJump { get; set; }
    [ProtoMember(7)] public int rewardId { get; set; }
    [ProtoMember(8)] public List<int> currencyType { get; } = [];
    [ProtoMember(9)] public List<int> currencyNum { get; } = [];
}
[ProtoContract] public class TiaoZhanGuanQia_ARRAY : Record { [ProtoMember(1)] public List<TiaoZhanGuanQia> items { get; } = []; }

[ProtoContract]
public class XuanShangFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int missionType { get; set; }
    [ProtoMember(4)] public int fubenID { get; set; }
    [ProtoMember(5)] public int probability { get; set; }
    [ProtoMember(6)] public int lessLv { get; set; }
    [ProtoMember(7)] public int drop { get; set; }
}
[ProtoContract] public class XuanShangFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<XuanShangFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class XuanShangRenWuXuLie : Record
{
    [ProtoMember(2, IsRequired = true)] public int winNum { get; set; }
    [ProtoMember(3)] public int missionID { get; set; }
}
[ProtoContract] public class XuanShangRenWuXuLie_ARRAY : Record { [ProtoMember(1)] public List<XuanShangRenWuXuLie> items { get; } = []; }

[ProtoContract]
public class YuanSuFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int ruleId { get; set; }
}
[ProtoContract] public class YuanSuFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<YuanSuFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class YuanSuJiNeng : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public int type { get; set; }
    [ProtoMember(5)] public int level { get; set; }
    [ProtoMember(6)] public int grade { get; set; }
    [ProtoMember(7)] public int fragmentID { get; set; }
    [ProtoMember(8)] public int num { get; set; }
    [ProtoMember(9)] public List<int> effect { get; } = [];
    [ProtoMember(10)] public List<int> item { get; } = [];
}
[ProtoContract] public class YuanSuJiNeng_ARRAY : Record { [ProtoMember(1)] public List<YuanSuJiNeng> items { get; } = []; }

[ProtoContract]
public class ZhuJiaoJiNengZhanLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3)] public int skillId { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int FightPower { get; set; }
}
[ProtoContract] public class ZhuJiaoJiNengZhanLi_ARRAY : Record { [ProtoMember(1)] public List<ZhuJiaoJiNengZhanLi> items { get; } = []; }

[ProtoContract]
public class ZhuJiaoTianFuZhanLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(5)] public int talentUnitFightPower { get; set; }
}
[ProtoContract] public class ZhuJiaoTianFuZhanLi_ARRAY : Record { [ProtoMember(1)] public List<ZhuJiaoTianFuZhanLi> items { get; } = []; }

[ProtoContract]
public class WanFaSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public int num { get; set; }
}
[ProtoContract] public class WanFaSheZhi_ARRAY : Record { [ProtoMember(1)] public List<WanFaSheZhi> items { get; } = []; }

[ProtoContract]
public class Vitality : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int limitScore { get; set; }
    [ProtoMember(4)] public int maxNum { get; set; }
    [ProtoMember(5)] public int exchangeRatio { get; set; }
}
[ProtoContract] public class Vitality_ARRAY : Record { [ProtoMember(1)] public List<Vitality> items { get; } = []; }

[ProtoContract]
public class VitalityInfo : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class VitalityInfo_ARRAY : Record { [ProtoMember(1)] public List<VitalityInfo> items { get; } = []; }

[ProtoContract]
public class VitalityReward : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int rank { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
}
[ProtoContract] public class VitalityReward_ARRAY : Record { [ProtoMember(1)] public List<VitalityReward> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class wing : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3, IsRequired = true)] public int model { get; set; }
    [ProtoMember(4)] public List<ActivationPair> activation { get; } = [];
    [ProtoMember(5, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(6, IsRequired = true)] public string name { get; set; }

    [ProtoContract]
    public class ActivationPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class wing_ARRAY : Record { [ProtoMember(1)] public List<wing> items { get; } = []; }

[ProtoContract]
public class wingshapes : Record
{
    [ProtoMember(1, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
}
[ProtoContract] public class wingshapes_ARRAY : Record { [ProtoMember(1)] public List<wingshapes> items { get; } = []; }

[ProtoContract]
public class WingWash : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> attrType { get; } = [];
    [ProtoMember(4)] public List<int> attrMaxLimit { get; } = [];
    [ProtoMember(5), DefaultValue("")] public string WashRange { get; set; } = "";
    [ProtoMember(6)] public List<int> Cost { get; } = [];
    [ProtoMember(7)] public List<int> Num { get; } = [];
    [ProtoMember(8)] public List<int> colorRange { get; } = [];
    [ProtoMember(9)] public List<string> color { get; } = [];
}
[ProtoContract] public class WingWash_ARRAY : Record { [ProtoMember(1)] public List<WingWash> items { get; } = []; }

[ProtoContract]
public class XiLianJiChuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(3)] public int attrNum { get; set; }
}
[ProtoContract] public class XiLianJiChuSheZhi_ARRAY : Record { [ProtoMember(1)] public List<XiLianJiChuSheZhi> items { get; } = []; }

[ProtoContract]
public class ZhuoYueShuXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int libraryId { get; set; }
    [ProtoMember(4)] public int attrId { get; set; }
    [ProtoMember(5)] public float num { get; set; }
    [ProtoMember(6)] public int value { get; set; }
    [ProtoMember(7), DefaultValue("")] public string maxAndLessValue { get; set; } = "";
    [ProtoMember(8)] public int floatingValue { get; set; }
    [ProtoMember(9)] public float floatingStand { get; set; }
    [ProtoMember(10)] public int color { get; set; }
}
[ProtoContract] public class ZhuoYueShuXing_ARRAY : Record { [ProtoMember(1)] public List<ZhuoYueShuXing> items { get; } = []; }

[ProtoContract]
public class ZhuoYueShuXingKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int libraryId { get; set; }
    [ProtoMember(2)] public List<int> level { get; } = [];
}
[ProtoContract] public class ZhuoYueShuXingKu_ARRAY : Record { [ProtoMember(1)] public List<ZhuoYueShuXingKu> items { get; } = []; }

[ProtoContract]
public class zJinJiePeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int targetId { get; set; }
    [ProtoMember(4)] public int evoEXP { get; set; }
    [ProtoMember(5)] public int evoLevel { get; set; }
}
[ProtoContract] public class zJinJiePeiZhi_ARRAY : Record { [ProtoMember(1)] public List<zJinJiePeiZhi> items { get; } = []; }

[ProtoContract]
public class zZhuangBeiQiangHua : Record
{
    [ProtoMember(2, IsRequired = true)] public int partLv { get; set; }
    [ProtoMember(3)] public List<int> coinType { get; } = [];
    [ProtoMember(4)] public List<int> cost { get; } = [];
    [ProtoMember(5)] public int proficiency { get; set; }
    [ProtoMember(6)] public List<int> proficiencyInterval { get; } = [];
    [ProtoMember(7, IsRequired = true)] public int openLv { get; set; }
}
[ProtoContract] public class zZhuangBeiQiangHua_ARRAY : Record { [ProtoMember(1)] public List<zZhuangBeiQiangHua> items { get; } = []; }

[ProtoContract]
public class TaoZhuangGaoDiJiGuanXi : Record
{
    [ProtoMember(2)] public List<int> id { get; } = [];
}
[ProtoContract] public class TaoZhuangGaoDiJiGuanXi_ARRAY : Record { [ProtoMember(1)] public List<TaoZhuangGaoDiJiGuanXi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class UISwitchAnim : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int ShowAnim { get; set; }
    [ProtoMember(5)] public int HideAnim { get; set; }
}
[ProtoContract] public class UISwitchAnim_ARRAY : Record { [ProtoMember(1)] public List<UISwitchAnim> items { get; } = []; }

[ProtoContract]
public class YRiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string eventType { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string eventId { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string depict { get; set; } = "";
    [ProtoMember(6)] public List<int> dataType { get; } = [];
}
[ProtoContract] public class YRiZhi_ARRAY : Record { [ProtoMember(1)] public List<YRiZhi> items { get; } = []; }

[ProtoContract]
public class ZhongWenSheet : Record
{
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
}
[ProtoContract] public class ZhongWenSheet_ARRAY : Record { [ProtoMember(1)] public List<ZhongWenSheet> items { get; } = []; }

[ProtoContract]
public class ZuoBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public List<int> coordinate { get; } = [];
}
[ProtoContract] public class ZuoBiao_ARRAY : Record { [ProtoMember(1)] public List<ZuoBiao> items { get; } = []; }
