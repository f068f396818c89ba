namespace GameData;

[ProtoContract]
public class FShouHuShuiJingFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class FShouHuShuiJingFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<FShouHuShuiJingFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class FHuSongKuangCheFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class FHuSongKuangCheFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<FHuSongKuangCheFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class FXueCaiDianFengFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class FXueCaiDianFengFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<FXueCaiDianFengFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class FJingYanFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}
[ProtoContract] public class FJingYanFuBenPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<FJingYanFuBenPeiZhi> items { get; } = []; }

[ProtoContract]
public class FShouHuShuiJingFuBenBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int refreshId { get; set; }
    [ProtoMember(4)] public int level { get; set; }
    [ProtoMember(5)] public int rewardId { get; set; }
}
[ProtoContract] public class FShouHuShuiJingFuBenBoCi_ARRAY : Record { [ProtoMember(1)] public List<FShouHuShuiJingFuBenBoCi> items { get; } = []; }

[ProtoContract]
public class FHuSongKuangCheJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int rewardId { get; set; }
}
[ProtoContract] public class FHuSongKuangCheJiangLi_ARRAY : Record { [ProtoMember(1)] public List<FHuSongKuangCheJiangLi> items { get; } = []; }

[ProtoContract]
public class FXueCaiDianFengFuBenBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int enemyNum { get; set; }
    [ProtoMember(4)] public List<int> level { get; } = [];
    [ProtoMember(5)] public int rewardId { get; set; }
}
[ProtoContract] public class FXueCaiDianFengFuBenBoCi_ARRAY : Record { [ProtoMember(1)] public List<FXueCaiDianFengFuBenBoCi> items { get; } = []; }

[ProtoContract]
public class FJingYanFuBenBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int refreshId { get; set; }
    [ProtoMember(4)] public int level { get; set; }
    [ProtoMember(5)] public int rewardId { get; set; }
}
[ProtoContract] public class FJingYanFuBenBoCi_ARRAY : Record { [ProtoMember(1)] public List<FJingYanFuBenBoCi> items { get; } = []; }

[ProtoContract]
public class FZengYibuffPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int icon { get; set; }
    [ProtoMember(4)] public int templateId { get; set; }
    [ProtoMember(5)] public int price { get; set; }
    [ProtoMember(6)] public int coinType { get; set; }
    [ProtoMember(7)] public int descId { get; set; }
    [ProtoMember(8)] public int buffName { get; set; }
}
[ProtoContract] public class FZengYibuffPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<FZengYibuffPeiZhi> items { get; } = []; }

[ProtoContract]
public class GuaJiDiTuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public int maxLv { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public List<int> area { get; } = [];
    [ProtoMember(7)] public List<int> drop { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string miniMap { get; set; } = "";
    [ProtoMember(9)] public int title { get; set; }
}
[ProtoContract] public class GuaJiDiTuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<GuaJiDiTuPeiZhi> items { get; } = []; }

[ProtoContract]
public class GuaJiQuYuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int areaType { get; set; }
    [ProtoMember(4)] public int setMap { get; set; }
    [ProtoMember(5)] public List<int> coordinates { get; } = [];
    [ProtoMember(6)] public int rooms { get; set; }
    [ProtoMember(7)] public int condition { get; set; }
    [ProtoMember(8)] public int copyId { get; set; }
    [ProtoMember(9)] public long exp { get; set; }
    [ProtoMember(10)] public int expScale { get; set; }
    [ProtoMember(11)] public int refreshId { get; set; }
    [ProtoMember(12)] public int monsterLv { get; set; }
    [ProtoMember(13)] public int refreshBossId { get; set; }
    [ProtoMember(14)] public int probability { get; set; }
    [ProtoMember(15)] public int battleMode { get; set; }
    [ProtoMember(16)] public int @switch { get; set; }
    [ProtoMember(17)] public int pk { get; set; }
    [ProtoMember(18)] public int revenge { get; set; }
    [ProtoMember(19)] public List<int> dropId { get; } = [];
    [ProtoMember(20)] public List<int> dropBossId { get; } = [];
    [ProtoMember(21)] public List<int> killdrop { get; } = [];
}
[ProtoContract] public class GuaJiQuYuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<GuaJiQuYuPeiZhi> items { get; } = []; }

[ProtoContract]
public class GuaJiJiChuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class GuaJiJiChuSheZhi_ARRAY : Record { [ProtoMember(1)] public List<GuaJiJiChuSheZhi> items { get; } = []; }

[ProtoContract]
public class GuaJiDengJiJingYan : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}
[ProtoContract] public class GuaJiDengJiJingYan_ARRAY : Record { [ProtoMember(1)] public List<GuaJiDengJiJingYan> items { get; } = []; }

[ProtoContract]
public class LiXianJieMianPeiZhi : Record
{
    [ProtoMember(2)] public int panel { get; set; }
    [ProtoMember(3)] public int panelname { get; set; }
    [ProtoMember(4)] public int describeId { get; set; }
    [ProtoMember(5)] public int describeId2 { get; set; }
    [ProtoMember(6)] public int describeId3 { get; set; }
    [ProtoMember(7)] public int describeId4 { get; set; }
    [ProtoMember(8)] public int describeId5 { get; set; }
    [ProtoMember(9)] public int describeId6 { get; set; }
    [ProtoMember(10)] public int timeLimit { get; set; }
    [ProtoMember(11)] public int addLimit { get; set; }
}
[ProtoContract] public class LiXianJieMianPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<LiXianJieMianPeiZhi> items { get; } = []; }

[ProtoContract]
public class HuSongKuangCheXinXi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<string> value { get; } = [];
}
[ProtoContract] public class HuSongKuangCheXinXi_ARRAY : Record { [ProtoMember(1)] public List<HuSongKuangCheXinXi> items { get; } = []; }

[ProtoContract]
public class KuangCheDiTuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public int maxLv { get; set; }
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int area { get; set; }
    [ProtoMember(7), DefaultValue("")] public string miniMap { get; set; } = "";
    [ProtoMember(8)] public int title { get; set; }
    [ProtoMember(9)] public List<int> defenddropID { get; } = [];
    [ProtoMember(10)] public List<int> frienddropID { get; } = [];
    [ProtoMember(11)] public List<int> faightdropID { get; } = [];
}
[ProtoContract] public class KuangCheDiTuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<KuangCheDiTuPeiZhi> items { get; } = []; }

[ProtoContract]
public class KuangChePinZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(3)] public int weight { get; set; }
    [ProtoMember(4)] public int id { get; set; }
    [ProtoMember(5)] public int parament { get; set; }
    [ProtoMember(6)] public int name { get; set; }
}
[ProtoContract] public class KuangChePinZhi_ARRAY : Record { [ProtoMember(1)] public List<KuangChePinZhi> items { get; } = []; }

[ProtoContract]
public class KillingTowerBuff : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int floor { get; set; }
    [ProtoMember(4)] public int operateType { get; set; }
    [ProtoMember(5)] public int resourceCondition { get; set; }
    [ProtoMember(6)] public List<int> resourceValue { get; } = [];
    [ProtoMember(7)] public List<int> buffId { get; } = [];
    [ProtoMember(8)] public List<int> buffEffect { get; } = [];
    [ProtoMember(9)] public List<int> resourceList { get; } = [];
    [ProtoMember(10, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(11, IsRequired = true)] public int desc { get; set; }
}
[ProtoContract] public class KillingTowerBuff_ARRAY : Record { [ProtoMember(1)] public List<KillingTowerBuff> items { get; } = []; }

[ProtoContract]
public class KillingTower : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class KillingTower_ARRAY : Record { [ProtoMember(1)] public List<KillingTower> items { get; } = []; }
