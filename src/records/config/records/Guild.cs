namespace GameData;

[ProtoContract]
public class GongHuiXinXi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class GongHuiXinXi_ARRAY : Record { [ProtoMember(1)] public List<GongHuiXinXi> items { get; } = []; }

[ProtoContract]
public class GongHuiDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int gold { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public List<int> function { get; } = [];
    [ProtoMember(6)] public int chairman { get; set; }
    [ProtoMember(7)] public int vicechairman { get; set; }
    [ProtoMember(8)] public int director { get; set; }
    [ProtoMember(9)] public int member { get; set; }
    [ProtoMember(10)] public int icon { get; set; }
    [ProtoMember(11)] public int picture { get; set; }
}
[ProtoContract] public class GongHuiDengJi_ARRAY : Record { [ProtoMember(1)] public List<GongHuiDengJi> items { get; } = []; }

[ProtoContract]
public class GongHuiRiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string log { get; set; } = "";
}
[ProtoContract] public class GongHuiRiZhi_ARRAY : Record { [ProtoMember(1)] public List<GongHuiRiZhi> items { get; } = []; }

[ProtoContract]
public class GongHuiShangDian : Record
{
    [ProtoMember(2)] public int lv { get; set; }
    [ProtoMember(3)] public int title { get; set; }
    [ProtoMember(4)] public int heading { get; set; }
    [ProtoMember(5)] public int moneyType { get; set; }
    [ProtoMember(6)] public List<string> RefreshTime { get; } = [];
    [ProtoMember(7)] public int initiativeRefresh { get; set; }
    [ProtoMember(8)] public List<int> commodityPool { get; } = [];
    [ProtoMember(9)] public List<int> commodityQuantity { get; } = [];
    [ProtoMember(10)] public int refreshCostType { get; set; }
    [ProtoMember(11)] public int refreshTime { get; set; }
    [ProtoMember(12)] public int openLevel { get; set; }
    [ProtoMember(13), DefaultValue("")] public string RefreshPrice { get; set; } = "";
}
[ProtoContract] public class GongHuiShangDian_ARRAY : Record { [ProtoMember(1)] public List<GongHuiShangDian> items { get; } = []; }

[ProtoContract]
public class GongHuiShangDianShuaXin : Record
{
    [ProtoMember(1, IsRequired = true)] public int refreshPriceId { get; set; }
    [ProtoMember(2)] public int refreshTime { get; set; }
    [ProtoMember(3)] public int num { get; set; }
}
[ProtoContract] public class GongHuiShangDianShuaXin_ARRAY : Record { [ProtoMember(1)] public List<GongHuiShangDianShuaXin> items { get; } = []; }

[ProtoContract]
public class LegionSkill : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4)] public int attrs { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int cost { get; set; }
    [ProtoMember(7)] public int icon { get; set; }
    [ProtoMember(8)] public int percentage { get; set; }
}
[ProtoContract] public class LegionSkill_ARRAY : Record { [ProtoMember(1)] public List<LegionSkill> items { get; } = []; }

[ProtoContract, CfgIndices("part")]
public class EquipPartPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int part { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string nameImage { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string partIcon1 { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string partIcon2 { get; set; } = "";
}
[ProtoContract] public class EquipPartPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<EquipPartPeiZhi> items { get; } = []; }

[ProtoContract]
public class equipSmith : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLevel { get; set; }
    [ProtoMember(4)] public int maxLevel { get; set; }
    [ProtoMember(5)] public int maxEquipStep { get; set; }
}
[ProtoContract] public class equipSmith_ARRAY : Record { [ProtoMember(1)] public List<equipSmith> items { get; } = []; }

[ProtoContract]
public class equipSmithDrop : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int equipStep { get; set; }
    [ProtoMember(4)] public int position { get; set; }
    [ProtoMember(5)] public int dropId { get; set; }
}
[ProtoContract] public class equipSmithDrop_ARRAY : Record { [ProtoMember(1)] public List<equipSmithDrop> items { get; } = []; }

[ProtoContract]
public class JunTuanBOSSMoXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int bossId { get; set; }
    [ProtoMember(3)] public int bossLv { get; set; }
    [ProtoMember(4)] public List<float> modelOffset { get; } = [];
    [ProtoMember(5)] public float modelAngle { get; set; }
    [ProtoMember(6)] public float modelZoom { get; set; }
    [ProtoMember(7)] public int fuFen { get; set; }
    [ProtoMember(8)] public int rank { get; set; }
    [ProtoMember(9), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(10)] public int HurtReward { get; set; }
    [ProtoMember(11)] public int KillReward { get; set; }
    [ProtoMember(12), DefaultValue("")] public string OneReward { get; set; } = "";
    [ProtoMember(13), DefaultValue("")] public string TwoReward { get; set; } = "";
    [ProtoMember(14), DefaultValue("")] public string ThreeReward { get; set; } = "";
    [ProtoMember(15), DefaultValue("")] public string LastReward { get; set; } = "";
    [ProtoMember(16), DefaultValue("")] public string placingReward { get; set; } = "";
    [ProtoMember(17)] public int CorpsReward { get; set; }
    [ProtoMember(18)] public int rewardShow { get; set; }
    [ProtoMember(19)] public List<int> reward { get; } = [];
}
[ProtoContract] public class JunTuanBOSSMoXing_ARRAY : Record { [ProtoMember(1)] public List<JunTuanBOSSMoXing> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanXinXi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class JunTuanZhanXinXi_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanXinXi> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanShiJian : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string OpenTime { get; set; } = "";
}
[ProtoContract] public class JunTuanZhanShiJian_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanShiJian> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanShiJian_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string OpenTime { get; set; } = "";
}
[ProtoContract] public class JunTuanZhanShiJian_Cross_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanShiJian_Cross> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanShiJian_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string OpenTime { get; set; } = "";
}
[ProtoContract] public class JunTuanZhanShiJian_Local_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanShiJian_Local> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanCaiJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int CollectionId { get; set; }
    [ProtoMember(3)] public int ModelId { get; set; }
    [ProtoMember(4)] public List<int> CoordinatePoint { get; } = [];
    [ProtoMember(5)] public List<int> TouchRange { get; } = [];
    [ProtoMember(6)] public List<int> CollectionRange { get; } = [];
    [ProtoMember(7)] public int Name { get; set; }
}
[ProtoContract] public class JunTuanZhanCaiJi_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanCaiJi> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanDou : Record
{
    [ProtoMember(2, IsRequired = true)] public int CollectionId { get; set; }
    [ProtoMember(3)] public int Occupy { get; set; }
    [ProtoMember(4)] public int AddOccupy { get; set; }
    [ProtoMember(6)] public int Multiple { get; set; }
    [ProtoMember(7)] public int CoordinateTime { get; set; }
    [ProtoMember(8)] public int Resource { get; set; }
    [ProtoMember(9)] public int AddResource { get; set; }
    [ProtoMember(10)] public int KillResource { get; set; }
    [ProtoMember(11)] public int People { get; set; }
    [ProtoMember(12)] public int Id { get; set; }
}
[ProtoContract] public class JunTuanZhanDou_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanDou> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Ranking { get; set; }
    [ProtoMember(3)] public int PartakeReward { get; set; }
    [ProtoMember(4), DefaultValue("")] public string Clothes { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string wing { get; set; } = "";
    [ProtoMember(6)] public int Title { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string week { get; set; } = "";

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JunTuanZhanJiangLi_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanJiangLi> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int Ranking { get; set; }
    [ProtoMember(3)] public int PartakeReward { get; set; }
    [ProtoMember(4), DefaultValue("")] public string Clothes { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string wing { get; set; } = "";
    [ProtoMember(6)] public int Title { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string week { get; set; } = "";

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JunTuanZhanJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class JunTuanZhanJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int Ranking { get; set; }
    [ProtoMember(3)] public int PartakeReward { get; set; }
    [ProtoMember(4), DefaultValue("")] public string Clothes { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string wing { get; set; } = "";
    [ProtoMember(6)] public int Title { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string week { get; set; } = "";

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class JunTuanZhanJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<JunTuanZhanJiangLi_Local> items { get; } = []; }
