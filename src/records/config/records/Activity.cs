namespace GameData;

[ProtoContract]
public class HuoDongMuLu : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3)] public int nameId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int priority { get; set; }
    [ProtoMember(5)] public int icon { get; set; }
    [ProtoMember(6)] public int openLv { get; set; }
    [ProtoMember(7)] public int descId { get; set; }
}
[ProtoContract] public class HuoDongMuLu_ARRAY : Record { [ProtoMember(1)] public List<HuoDongMuLu> items { get; } = []; }

[ProtoContract]
public class HuoDongZhongXin : Record
{
    [ProtoMember(2, IsRequired = true)] public int activityid { get; set; }
    [ProtoMember(3), DefaultValue("")] public string activities { get; set; } = "";
    [ProtoMember(4)] public int team { get; set; }
    [ProtoMember(5)] public int people { get; set; }
    [ProtoMember(6)] public int minLv { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int preparetime { get; set; }
    [ProtoMember(9)] public List<string> starttime { get; } = [];
    [ProtoMember(10)] public List<string> endtime { get; } = [];
    [ProtoMember(11)] public List<int> date { get; } = [];
    [ProtoMember(12)] public List<int> award { get; } = [];
    [ProtoMember(13), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(14)] public List<int> stroke { get; } = [];
    [ProtoMember(15)] public int delaytime { get; set; }
    [ProtoMember(16)] public int Icon { get; set; }
    [ProtoMember(17)] public int show { get; set; }
}
[ProtoContract] public class HuoDongZhongXin_ARRAY : Record { [ProtoMember(1)] public List<HuoDongZhongXin> items { get; } = []; }

[ProtoContract]
public class HuoDongZhongXin_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int activityid { get; set; }
    [ProtoMember(3), DefaultValue("")] public string activities { get; set; } = "";
    [ProtoMember(4)] public int team { get; set; }
    [ProtoMember(5)] public int people { get; set; }
    [ProtoMember(6)] public int minLv { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int preparetime { get; set; }
    [ProtoMember(9)] public List<string> starttime { get; } = [];
    [ProtoMember(10)] public List<string> endtime { get; } = [];
    [ProtoMember(11)] public List<int> date { get; } = [];
    [ProtoMember(12)] public List<int> award { get; } = [];
    [ProtoMember(13), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(14)] public List<int> stroke { get; } = [];
    [ProtoMember(15)] public int delaytime { get; set; }
    [ProtoMember(16)] public int Icon { get; set; }
    [ProtoMember(17)] public int show { get; set; }
}
[ProtoContract] public class HuoDongZhongXin_Cross_ARRAY : Record { [ProtoMember(1)] public List<HuoDongZhongXin_Cross> items { get; } = []; }

[ProtoContract]
public class HuoDongZhongXin_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int activityid { get; set; }
    [ProtoMember(3), DefaultValue("")] public string activities { get; set; } = "";
    [ProtoMember(4)] public int team { get; set; }
    [ProtoMember(5)] public int people { get; set; }
    [ProtoMember(6)] public int minLv { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int preparetime { get; set; }
    [ProtoMember(9)] public List<string> starttime { get; } = [];
    [ProtoMember(10)] public List<string> endtime { get; } = [];
    [ProtoMember(11)] public List<int> date { get; } = [];
    [ProtoMember(12)] public List<int> award { get; } = [];
    [ProtoMember(13), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(14)] public List<int> stroke { get; } = [];
    [ProtoMember(15)] public int delaytime { get; set; }
    [ProtoMember(16)] public int Icon { get; set; }
    [ProtoMember(17)] public int show { get; set; }
}
[ProtoContract] public class HuoDongZhongXin_Local_ARRAY : Record { [ProtoMember(1)] public List<HuoDongZhongXin_Local> items { get; } = []; }

[ProtoContract]
public class KaiFuHuoDong : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(3)] public List<int> openDay { get; } = [];
    [ProtoMember(4)] public List<int> taskList { get; } = [];
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int chinese { get; set; }
    [ProtoMember(7)] public List<int> link { get; } = [];
    [ProtoMember(8)] public int picture { get; set; }
}
[ProtoContract] public class KaiFuHuoDong_ARRAY : Record { [ProtoMember(1)] public List<KaiFuHuoDong> items { get; } = []; }

[ProtoContract]
public class KaiFuPaiMing : Record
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
    [ProtoMember(11)] public int labelItem { get; set; }
    [ProtoMember(12)] public int label { get; set; }
}
[ProtoContract] public class KaiFuPaiMing_ARRAY : Record { [ProtoMember(1)] public List<KaiFuPaiMing> items { get; } = []; }

[ProtoContract]
public class GengXinYouLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int OpenLevel { get; set; }
    [ProtoMember(4)] public int HintLevel { get; set; }
    [ProtoMember(5)] public int FinishPar { get; set; }
    [ProtoMember(6)] public int DropId { get; set; }
    [ProtoMember(7)] public List<int> ItemId { get; } = [];
    [ProtoMember(8)] public List<int> ItemNum { get; } = [];
}
[ProtoContract] public class GengXinYouLi_ARRAY : Record { [ProtoMember(1)] public List<GengXinYouLi> items { get; } = []; }

[ProtoContract]
public class CangBaoTu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int items { get; set; }
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int time { get; set; }
    [ProtoMember(6)] public List<int> reward { get; } = [];
    [ProtoMember(7)] public List<int> type { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string map { get; set; } = "";
}
[ProtoContract] public class CangBaoTu_ARRAY : Record { [ProtoMember(1)] public List<CangBaoTu> items { get; } = []; }

[ProtoContract]
public class CangBaoTuZuoBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public List<float> point { get; } = [];
}
[ProtoContract] public class CangBaoTuZuoBiao_ARRAY : Record { [ProtoMember(1)] public List<CangBaoTuZuoBiao> items { get; } = []; }

[ProtoContract]
public class ChouJiangDaoJu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int set { get; set; }
    [ProtoMember(4)] public int seat { get; set; }
    [ProtoMember(5)] public int items { get; set; }
    [ProtoMember(6)] public int num { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
}
[ProtoContract] public class ChouJiangDaoJu_ARRAY : Record { [ProtoMember(1)] public List<ChouJiangDaoJu> items { get; } = []; }

[ProtoContract]
public class EWaiJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int set { get; set; }
    [ProtoMember(4)] public int seat { get; set; }
    [ProtoMember(5)] public int numericalValue { get; set; }
    [ProtoMember(6)] public List<int> reward { get; } = [];
}
[ProtoContract] public class EWaiJiangLi_ARRAY : Record { [ProtoMember(1)] public List<EWaiJiangLi> items { get; } = []; }

[ProtoContract]
public class GouMaiDaoJu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Button { get; set; }
    [ProtoMember(3)] public int items { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public int pay { get; set; }
    [ProtoMember(6)] public int gift { get; set; }
    [ProtoMember(7)] public int diamond { get; set; }
    [ProtoMember(8)] public int luckyNum { get; set; }
    [ProtoMember(9)] public int over { get; set; }
}
[ProtoContract] public class GouMaiDaoJu_ARRAY : Record { [ProtoMember(1)] public List<GouMaiDaoJu> items { get; } = []; }

[ProtoContract]
public class ChouJiangXiaoHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int openLv { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public int amount { get; set; }
    [ProtoMember(6)] public int lotteryId { get; set; }
    [ProtoMember(7)] public int lotteryAmount { get; set; }
    [ProtoMember(8, IsRequired = true)] public int times { get; set; }
    [ProtoMember(9)] public int group { get; set; }
    [ProtoMember(10)] public List<int> firstDropId { get; } = [];
    [ProtoMember(11)] public List<int> dropId { get; } = [];
    [ProtoMember(12)] public int freetime { get; set; }
    [ProtoMember(13)] public int music { get; set; }
    [ProtoMember(14)] public int pictureId { get; set; }
    [ProtoMember(15)] public int titleId { get; set; }
}
[ProtoContract] public class ChouJiangXiaoHao_ARRAY : Record { [ProtoMember(1)] public List<ChouJiangXiaoHao> items { get; } = []; }

[ProtoContract]
public class ChouJiangZhanShi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int modelId { get; set; }
    [ProtoMember(4)] public int explain { get; set; }
}
[ProtoContract] public class ChouJiangZhanShi_ARRAY : Record { [ProtoMember(1)] public List<ChouJiangZhanShi> items { get; } = []; }

[ProtoContract]
public class TeShuChongWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int petId { get; set; }
    [ProtoMember(3)] public int effectId { get; set; }
}
[ProtoContract] public class TeShuChongWu_ARRAY : Record { [ProtoMember(1)] public List<TeShuChongWu> items { get; } = []; }

[ProtoContract]
public class TeShuWuPin : Record
{
    [ProtoMember(2, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(3)] public int effectId { get; set; }
}
[ProtoContract] public class TeShuWuPin_ARRAY : Record { [ProtoMember(1)] public List<TeShuWuPin> items { get; } = []; }

[ProtoContract]
public class ShangPin : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int goodsPool { get; set; }
    [ProtoMember(5)] public int career { get; set; }
    [ProtoMember(6)] public int diamond { get; set; }
    [ProtoMember(7)] public int rmb { get; set; }
    [ProtoMember(8)] public int num { get; set; }
    [ProtoMember(9)] public List<int> discount { get; } = [];
}
[ProtoContract] public class ShangPin_ARRAY : Record { [ProtoMember(1)] public List<ShangPin> items { get; } = []; }

[ProtoContract]
public class WuYiDaFangSong : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}
[ProtoContract] public class WuYiDaFangSong_ARRAY : Record { [ProtoMember(1)] public List<WuYiDaFangSong> items { get; } = []; }

[ProtoContract]
public class WuYiDaLiBao : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
}
[ProtoContract] public class WuYiDaLiBao_ARRAY : Record { [ProtoMember(1)] public List<WuYiDaLiBao> items { get; } = []; }

[ProtoContract]
public class WuYiHeiFanTian : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int value { get; set; }
    [ProtoMember(4)] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
}
[ProtoContract] public class WuYiHeiFanTian_ARRAY : Record { [ProtoMember(1)] public List<WuYiHeiFanTian> items { get; } = []; }

[ProtoContract]
public class WuYiPaiHangBang : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public List<int> itemId { get; } = [];
    [ProtoMember(4)] public List<int> num { get; } = [];
}
[ProtoContract] public class WuYiPaiHangBang_ARRAY : Record { [ProtoMember(1)] public List<WuYiPaiHangBang> items { get; } = []; }
