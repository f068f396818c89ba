namespace GameData;

[ProtoContract]
public class ZuoQiDengJie : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int qualityid { get; set; }
    [ProtoMember(6)] public int growid { get; set; }
    [ProtoMember(7)] public int model { get; set; }
    [ProtoMember(8)] public int num { get; set; }
    [ProtoMember(9)] public List<int> limits { get; } = [];
    [ProtoMember(10)] public int name { get; set; }
    [ProtoMember(11)] public int iconWord { get; set; }
    [ProtoMember(12)] public int advancedStep { get; set; }
    [ProtoMember(13)] public int wordway { get; set; }
}
[ProtoContract] public class ZuoQiDengJie_ARRAY : Record { [ProtoMember(1)] public List<ZuoQiDengJie> items { get; } = []; }

[ProtoContract]
public class ZuoQiDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int exp { get; set; }
}
[ProtoContract] public class ZuoQiDengJi_ARRAY : Record { [ProtoMember(1)] public List<ZuoQiDengJi> items { get; } = []; }

[ProtoContract]
public class ZuoQiJiNeng : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> skill { get; } = [];
    [ProtoMember(4)] public int effect { get; set; }
    [ProtoMember(5)] public List<int> qualitylv { get; } = [];
    [ProtoMember(6)] public int style { get; set; }
}
[ProtoContract] public class ZuoQiJiNeng_ARRAY : Record { [ProtoMember(1)] public List<ZuoQiJiNeng> items { get; } = []; }

[ProtoContract]
public class JiNengPinZhiHeDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int qualitylv { get; set; }
    [ProtoMember(3)] public int up { get; set; }
    [ProtoMember(4)] public int down { get; set; }
    [ProtoMember(5)] public int quality { get; set; }
    [ProtoMember(6)] public int lv { get; set; }
}
[ProtoContract] public class JiNengPinZhiHeDengJi_ARRAY : Record { [ProtoMember(1)] public List<JiNengPinZhiHeDengJi> items { get; } = []; }

[ProtoContract]
public class TouXiangKuangYanSe : Record
{
    [ProtoMember(2, IsRequired = true)] public int iconWord { get; set; }
    [ProtoMember(3)] public int framecolor { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public List<int> drop { get; } = [];
    [ProtoMember(6)] public List<int> anotherdrop { get; } = [];
}
[ProtoContract] public class TouXiangKuangYanSe_ARRAY : Record { [ProtoMember(1)] public List<TouXiangKuangYanSe> items { get; } = []; }

[ProtoContract]
public class ZuoQiJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public List<string> value { get; } = [];
}
[ProtoContract] public class ZuoQiJiChuPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<ZuoQiJiChuPeiZhi> items { get; } = []; }

[ProtoContract]
public class MountSoulItemInfo : Record
{
    [ProtoMember(2, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(3)] public int experience { get; set; }
}
[ProtoContract] public class MountSoulItemInfo_ARRAY : Record { [ProtoMember(1)] public List<MountSoulItemInfo> items { get; } = []; }

[ProtoContract]
public class MountSoulLv : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public int experience { get; set; }
    [ProtoMember(4)] public List<int> attrType { get; } = [];
    [ProtoMember(5)] public List<int> attrValue { get; } = [];
}
[ProtoContract] public class MountSoulLv_ARRAY : Record { [ProtoMember(1)] public List<MountSoulLv> items { get; } = []; }

[ProtoContract]
public class MountSoulAdvanced : Record
{
    [ProtoMember(2, IsRequired = true)] public int advanced { get; set; }
    [ProtoMember(3)] public int needLv { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public List<int> attrType { get; } = [];
    [ProtoMember(7)] public List<int> attrValue { get; } = [];
    [ProtoMember(8)] public int slot { get; set; }
    [ProtoMember(9)] public int addition { get; set; }
}
[ProtoContract] public class MountSoulAdvanced_ARRAY : Record { [ProtoMember(1)] public List<MountSoulAdvanced> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class wings : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4, IsRequired = true)] public int model { get; set; }
    [ProtoMember(5)] public List<ActivationPair> activation { get; } = [];
    [ProtoMember(6, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(7, IsRequired = true)] public string name { get; set; }
    [ProtoMember(8)] public int color { get; set; }
    [ProtoMember(9)] public int time { get; set; }

    [ProtoContract]
    public class ActivationPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class wings_ARRAY : Record { [ProtoMember(1)] public List<wings> items { get; } = []; }

[ProtoContract]
public class wingLv : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int JobLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(5)] public int nextLv { get; set; }
    [ProtoMember(6)] public List<UpdatePair> update { get; } = [];
    [ProtoMember(7)] public int templateId { get; set; }
    [ProtoMember(8, IsRequired = true)] public int model { get; set; }
    [ProtoMember(9, IsRequired = true)] public int icon { get; set; }
    [ProtoMember(10, IsRequired = true)] public string name { get; set; }
    [ProtoMember(11)] public int color { get; set; }

    [ProtoContract]
    public class UpdatePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class wingLv_ARRAY : Record { [ProtoMember(1)] public List<wingLv> items { get; } = []; }

[ProtoContract]
public class ShiZhuangXiTong : Record
{
    [ProtoMember(2, IsRequired = true)] public string ID { get; set; }
    [ProtoMember(3)] public int career { get; set; }
    [ProtoMember(4)] public int itemsID { get; set; }
    [ProtoMember(5)] public int kind { get; set; }
    [ProtoMember(6)] public int quality { get; set; }
    [ProtoMember(7)] public int title { get; set; }
    [ProtoMember(8)] public int gainProperty { get; set; }
    [ProtoMember(9)] public int mallID { get; set; }
    [ProtoMember(10)] public int model { get; set; }
    [ProtoMember(11)] public int IsModelChange { get; set; }
}
[ProtoContract] public class ShiZhuangXiTong_ARRAY : Record { [ProtoMember(1)] public List<ShiZhuangXiTong> items { get; } = []; }

[ProtoContract]
public class ChengHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int belong { get; set; }
    [ProtoMember(4)] public int quality { get; set; }
    [ProtoMember(5)] public int displayWay { get; set; }
    [ProtoMember(6)] public int icon { get; set; }
    [ProtoMember(7)] public int condition { get; set; }
    [ProtoMember(8)] public int size { get; set; }
    [ProtoMember(9)] public int schedule { get; set; }
    [ProtoMember(10)] public int introduction { get; set; }
    [ProtoMember(11)] public int duration { get; set; }
    [ProtoMember(12)] public int gainProperty { get; set; }
    [ProtoMember(13)] public int gainIntroduction { get; set; }
    [ProtoMember(14, IsRequired = true)] public int sort { get; set; }
    [ProtoMember(15)] public int nameId { get; set; }
    [ProtoMember(16)] public int type { get; set; }
    [ProtoMember(17)] public int replaceable { get; set; }
    [ProtoMember(18)] public int superposition { get; set; }
}
[ProtoContract] public class ChengHao_ARRAY : Record { [ProtoMember(1)] public List<ChengHao> items { get; } = []; }

[ProtoContract]
public class ChengHaoXianShi : Record
{
    [ProtoMember(1, IsRequired = true)] public string area { get; set; }
    [ProtoMember(2, IsRequired = true)] public string myName { get; set; }
    [ProtoMember(3, IsRequired = true)] public string otherName { get; set; }
}
[ProtoContract] public class ChengHaoXianShi_ARRAY : Record { [ProtoMember(1)] public List<ChengHaoXianShi> items { get; } = []; }

[ProtoContract]
public class SShiZhuang : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int itemId { get; set; }
    [ProtoMember(4)] public int career { get; set; }
    [ProtoMember(5)] public int Price2 { get; set; }
    [ProtoMember(6)] public int Price3 { get; set; }
}
[ProtoContract] public class SShiZhuang_ARRAY : Record { [ProtoMember(1)] public List<SShiZhuang> items { get; } = []; }
