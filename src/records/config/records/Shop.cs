namespace GameData;

[ProtoContract]
public class ShangChengBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3)] public int system { get; set; }
    [ProtoMember(4)] public int title { get; set; }
    [ProtoMember(5)] public int heading { get; set; }
    [ProtoMember(6)] public int moneyType { get; set; }
    [ProtoMember(7)] public List<string> RefreshTime { get; } = [];
    [ProtoMember(8)] public int initiativeRefresh { get; set; }
    [ProtoMember(9)] public List<int> commodityPool { get; } = [];
    [ProtoMember(10)] public List<int> commodityQuantity { get; } = [];
    [ProtoMember(11)] public int refreshCostType { get; set; }
    [ProtoMember(12)] public int refreshPrice { get; set; }
    [ProtoMember(13)] public int openLevel { get; set; }
    [ProtoMember(14)] public List<int> activeRefreshTime { get; } = [];
}
[ProtoContract] public class ShangChengBiao_ARRAY : Record { [ProtoMember(1)] public List<ShangChengBiao> items { get; } = []; }

[ProtoContract]
public class ShangPinBiao : Record
{
    [ProtoMember(2)] public int commodityId { get; set; }
    [ProtoMember(3)] public int resId { get; set; }
    [ProtoMember(4)] public int resNum { get; set; }
    [ProtoMember(5)] public int unitPrice { get; set; }
    [ProtoMember(6)] public int moneyType { get; set; }
    [ProtoMember(7)] public int job { get; set; }
    [ProtoMember(8)] public int pvpLevel { get; set; }
}
[ProtoContract] public class ShangPinBiao_ARRAY : Record { [ProtoMember(1)] public List<ShangPinBiao> items { get; } = []; }

[ProtoContract]
public class ShangPinKu : Record
{
    [ProtoMember(2)] public int commodityPool { get; set; }
    [ProtoMember(3)] public int commodityId { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    [ProtoMember(5)] public int specialDisplay { get; set; }
    [ProtoMember(6)] public int vipLvLimit { get; set; }
    [ProtoMember(7)] public List<int> startTime { get; } = [];
    [ProtoMember(8)] public List<int> endTime { get; } = [];
    [ProtoMember(9)] public int startLv { get; set; }
    [ProtoMember(10)] public int endLv { get; set; }
    [ProtoMember(11)] public int job { get; set; }
    [ProtoMember(12)] public int startPvpLevel { get; set; }
    [ProtoMember(13)] public int closePvpLevel { get; set; }
}
[ProtoContract] public class ShangPinKu_ARRAY : Record { [ProtoMember(1)] public List<ShangPinKu> items { get; } = []; }

[ProtoContract]
public class ShouDongShuaXinFeiYong : Record
{
    [ProtoMember(2, IsRequired = true)] public int refreshPriceId { get; set; }
    [ProtoMember(3)] public int refreshTime { get; set; }
    [ProtoMember(4)] public int num { get; set; }
}
[ProtoContract] public class ShouDongShuaXinFeiYong_ARRAY : Record { [ProtoMember(1)] public List<ShouDongShuaXinFeiYong> items { get; } = []; }

[ProtoContract]
public class NPCShangChengBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), DefaultValue("")] public string startTime { get; set; } = "";
    [ProtoMember(5)] public int RefreshTime { get; set; }
    [ProtoMember(6)] public List<int> itemLibrary { get; } = [];
    [ProtoMember(7)] public int itemlimit { get; set; }
    [ProtoMember(8)] public List<int> shopNPC { get; } = [];
    [ProtoMember(9)] public int shopBewrite { get; set; }
    [ProtoMember(10)] public int deviation { get; set; }
}
[ProtoContract] public class NPCShangChengBiao_ARRAY : Record { [ProtoMember(1)] public List<NPCShangChengBiao> items { get; } = []; }

[ProtoContract]
public class SShangChengLeiXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3)] public int title { get; set; }
    [ProtoMember(4)] public int goodsPool { get; set; }
    [ProtoMember(5)] public int stock { get; set; }
    [ProtoMember(6)] public List<int> stockRefreshDate { get; } = [];
    [ProtoMember(7), DefaultValue("")] public string stockRefreshTime { get; set; } = "";
    [ProtoMember(8)] public int limit { get; set; }
    [ProtoMember(9)] public List<string> limitRefreshTime { get; } = [];
}
[ProtoContract] public class SShangChengLeiXing_ARRAY : Record { [ProtoMember(1)] public List<SShangChengLeiXing> items { get; } = []; }

[ProtoContract]
public class SShangPinKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int goodsPool { get; set; }
    [ProtoMember(5)] public int itemId { get; set; }
    [ProtoMember(6)] public int Price { get; set; }
    [ProtoMember(7)] public int vipLv { get; set; }
    [ProtoMember(8)] public int stock { get; set; }
    [ProtoMember(9)] public List<int> discount { get; } = [];
}
[ProtoContract] public class SShangPinKu_ARRAY : Record { [ProtoMember(1)] public List<SShangPinKu> items { get; } = []; }

[ProtoContract]
public class SZheKouPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public float discount { get; set; }
    [ProtoMember(4)] public int icon { get; set; }
}
[ProtoContract] public class SZheKouPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<SZheKouPeiZhi> items { get; } = []; }

[ProtoContract, CfgIndices("Lv")]
public class Golds : Record
{
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public int gainGold { get; set; }
}
[ProtoContract] public class Golds_ARRAY : Record { [ProtoMember(1)] public List<Golds> items { get; } = []; }

[ProtoContract]
public class GouMaiCiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(3)] public int moneyType { get; set; }
    [ProtoMember(4)] public int cost { get; set; }
    [ProtoMember(5)] public List<int> burstProbability { get; } = [];
    [ProtoMember(6)] public List<int> burstMultiple { get; } = [];
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8)] public int multiple2 { get; set; }
    [ProtoMember(9)] public int multiple3 { get; set; }
    [ProtoMember(10)] public int multiple4 { get; set; }
    [ProtoMember(11)] public int multiple5 { get; set; }
    [ProtoMember(12)] public int multiple6 { get; set; }
    [ProtoMember(13)] public int multiple7 { get; set; }
    [ProtoMember(14)] public int multiple8 { get; set; }
    [ProtoMember(15)] public int multiple9 { get; set; }
    [ProtoMember(16)] public int multiple10 { get; set; }
}
[ProtoContract] public class GouMaiCiShu_ARRAY : Record { [ProtoMember(1)] public List<GouMaiCiShu> items { get; } = []; }

[ProtoContract, CfgIndices("key")]
public class Vip : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class Vip_ARRAY : Record { [ProtoMember(1)] public List<Vip> items { get; } = []; }

[ProtoContract]
public class VipDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int level { get; set; }
    [ProtoMember(3)] public int icon { get; set; }
    [ProtoMember(4)] public int icon2 { get; set; }
    [ProtoMember(5, IsRequired = true)] public int diamonds { get; set; }
    [ProtoMember(6, IsRequired = true)] public int vipExp { get; set; }
    [ProtoMember(7)] public List<int> effect { get; } = [];
    [ProtoMember(8)] public int titleId { get; set; }
}
[ProtoContract] public class VipDengJi_ARRAY : Record { [ProtoMember(1)] public List<VipDengJi> items { get; } = []; }

[ProtoContract]
public class VipXiaoGuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int effect { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4)] public int picture { get; set; }
    [ProtoMember(5)] public int picText { get; set; }
    [ProtoMember(6)] public int position { get; set; }
    [ProtoMember(7)] public int value1 { get; set; }
    [ProtoMember(8)] public int value2 { get; set; }
    [ProtoMember(9)] public int value3 { get; set; }
    [ProtoMember(10)] public int name { get; set; }
}
[ProtoContract] public class VipXiaoGuo_ARRAY : Record { [ProtoMember(1)] public List<VipXiaoGuo> items { get; } = []; }

[ProtoContract]
public class vipTiYanQia : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int icon { get; set; }
    [ProtoMember(4)] public List<int> effect { get; } = [];
}
[ProtoContract] public class vipTiYanQia_ARRAY : Record { [ProtoMember(1)] public List<vipTiYanQia> items { get; } = []; }

[ProtoContract]
public class VipXianShiQia : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(4, IsRequired = true)] public int name { get; set; }
    [ProtoMember(5, IsRequired = true)] public int Diamond { get; set; }
    [ProtoMember(6)] public int dayAmount { get; set; }
    [ProtoMember(7)] public int mailId { get; set; }
    [ProtoMember(8)] public List<int> timeLimit { get; } = [];
    [ProtoMember(9)] public int buyingTime { get; set; }
    [ProtoMember(10)] public int addExp { get; set; }
    [ProtoMember(11, IsRequired = true)] public int buyConsult { get; set; }
    [ProtoMember(12, IsRequired = true)] public int titleConsult { get; set; }
    [ProtoMember(13, IsRequired = true)] public int titleId { get; set; }
    [ProtoMember(14)] public int addDiamonds { get; set; }
    [ProtoMember(15)] public int artifactId { get; set; }
}
[ProtoContract] public class VipXianShiQia_ARRAY : Record { [ProtoMember(1)] public List<VipXianShiQia> items { get; } = []; }

[ProtoContract]
public class YueQia : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3, IsRequired = true)] public int name { get; set; }
    [ProtoMember(4, IsRequired = true)] public int rmb { get; set; }
    [ProtoMember(5, IsRequired = true)] public int diamonds { get; set; }
    [ProtoMember(6)] public int desc { get; set; }
    [ProtoMember(7)] public int everydayDiamonds { get; set; }
    [ProtoMember(8)] public int dayAmount { get; set; }
    [ProtoMember(9)] public int mailId { get; set; }
    [ProtoMember(10)] public int activeTime { get; set; }
}
[ProtoContract] public class YueQia_ARRAY : Record { [ProtoMember(1)] public List<YueQia> items { get; } = []; }

[ProtoContract]
public class ShangPinJiaoHuanKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int libraryId { get; set; }
    [ProtoMember(4)] public int type { get; set; }
    [ProtoMember(5)] public List<ItemidPair> itemId { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string equipData { get; set; } = "";
    [ProtoMember(7)] public int weight { get; set; }

    [ProtoContract]
    public class ItemidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class ShangPinJiaoHuanKu_ARRAY : Record { [ProtoMember(1)] public List<ShangPinJiaoHuanKu> items { get; } = []; }
