namespace GameData;

[ProtoContract]
public class Items : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int name { get; set; }
    [ProtoMember(4)] public int firstType { get; set; }
    [ProtoMember(5)] public int secondType { get; set; }
    [ProtoMember(6)] public int level { get; set; }
    [ProtoMember(7)] public int career { get; set; }
    [ProtoMember(8)] public int minLv { get; set; }
    [ProtoMember(9)] public int color { get; set; }
    [ProtoMember(10)] public int icon { get; set; }
    [ProtoMember(11)] public int littleIcon { get; set; }
    [ProtoMember(12)] public int overlay { get; set; }
    [ProtoMember(13)] public int describeId1 { get; set; }
    [ProtoMember(14)] public int describeId2 { get; set; }
    [ProtoMember(15)] public int function { get; set; }
    [ProtoMember(16)] public int effectId { get; set; }
    [ProtoMember(17)] public int tab { get; set; }
    [ProtoMember(18)] public int order { get; set; }
    [ProtoMember(19)] public List<int> getType { get; } = [];
    [ProtoMember(20)] public int position { get; set; }
    [ProtoMember(21)] public int model { get; set; }
    [ProtoMember(22)] public int modelId { get; set; }
    [ProtoMember(23)] public int atti { get; set; }
    [ProtoMember(24)] public int point { get; set; }
    [ProtoMember(25)] public int show { get; set; }
    [ProtoMember(26)] public List<int> getWay { get; } = [];
    [ProtoMember(27)] public int fragment { get; set; }
    [ProtoMember(28)] public int promptWay { get; set; }
    [ProtoMember(29)] public int promptId { get; set; }
    [ProtoMember(30)] public int step { get; set; }
    [ProtoMember(31)] public List<SellpricePair> sellPrice { get; } = [];
    [ProtoMember(32)] public List<OriginalpricePair> originalPrice { get; } = [];
    [ProtoMember(33)] public List<DiscountedpricePair> discountedPrice { get; } = [];
    [ProtoMember(34)] public float time { get; set; }
    [ProtoMember(35), DefaultValue("")] public string fashionId { get; set; } = "";
    [ProtoMember(36)] public int fashionBuff { get; set; }
    [ProtoMember(37)] public int gogok { get; set; }
    [ProtoMember(38)] public int effectRank { get; set; }
    [ProtoMember(39)] public int deathDrop { get; set; }
    [ProtoMember(40)] public int useTips { get; set; }
    [ProtoMember(41)] public int lvIpData { get; set; }
    [ProtoMember(42)] public int CheckType { get; set; }
    [ProtoMember(43)] public int ModelId { get; set; }

    [ProtoContract]
    public class SellpricePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class OriginalpricePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }

    [ProtoContract]
    public class DiscountedpricePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class Items_ARRAY : Record { [ProtoMember(1)] public List<Items> items { get; } = []; }

[ProtoContract]
public class Icon : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string icon { get; set; } = "";
}
[ProtoContract] public class Icon_ARRAY : Record { [ProtoMember(1)] public List<Icon> items { get; } = []; }

[ProtoContract]
public class HuoBi : Record
{
    [ProtoMember(2, IsRequired = true)] public int money { get; set; }
    [ProtoMember(3)] public int items { get; set; }
}
[ProtoContract] public class HuoBi_ARRAY : Record { [ProtoMember(1)] public List<HuoBi> items { get; } = []; }

[ProtoContract]
public class Compose : Record
{
    [ProtoMember(2, IsRequired = true)] public int IndexesId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public int extendValueDst { get; set; }
    [ProtoMember(5)] public int firstType { get; set; }
    [ProtoMember(6)] public int firstTypeNameId { get; set; }
    [ProtoMember(7)] public int secondType { get; set; }
    [ProtoMember(8)] public int secondTypeNameId { get; set; }
    [ProtoMember(9)] public List<int> itemId { get; } = [];
    [ProtoMember(10)] public List<int> itemNum { get; } = [];
    [ProtoMember(11)] public List<int> extendType { get; } = [];
    [ProtoMember(12)] public List<int> extendValue { get; } = [];
}
[ProtoContract] public class Compose_ARRAY : Record { [ProtoMember(1)] public List<Compose> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Sort : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<string> order { get; } = [];
    [ProtoMember(4)] public List<int> type { get; } = [];
}
[ProtoContract] public class Sort_ARRAY : Record { [ProtoMember(1)] public List<Sort> items { get; } = []; }

[ProtoContract]
public class Energy : Record
{
    [ProtoMember(1, IsRequired = true)] public uint initEnergy { get; set; }
    [ProtoMember(2, IsRequired = true)] public string energyLmts { get; set; }
    [ProtoMember(3, IsRequired = true)] public uint recoverSpeed { get; set; }
    [ProtoMember(4)] public List<uint> fixedRecoverTime { get; } = [];
    [ProtoMember(5, IsRequired = true)] public uint fixedRecoverEnergy { get; set; }
    [ProtoMember(6, IsRequired = true)] public uint buyEnergyVal { get; set; }
}
[ProtoContract] public class Energy_ARRAY : Record { [ProtoMember(1)] public List<Energy> items { get; } = []; }

[ProtoContract]
public class TiLiGouMai : Record
{
    [ProtoMember(1, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(2)] public int needDiamond { get; set; }
}
[ProtoContract] public class TiLiGouMai_ARRAY : Record { [ProtoMember(1)] public List<TiLiGouMai> items { get; } = []; }

[ProtoContract]
public class DLuJingShuXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string desc { get; set; } = "";
    [ProtoMember(6), DefaultValue("")] public string icon { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string invokeParam { get; set; } = "";
    [ProtoMember(8)] public int systemOpenID { get; set; }
}
[ProtoContract] public class DLuJingShuXing_ARRAY : Record { [ProtoMember(1)] public List<DLuJingShuXing> items { get; } = []; }

[ProtoContract]
public class JiChuDiaoLuoPeiZhi : Record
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
[ProtoContract] public class JiChuDiaoLuoPeiZhi_ARRAY : Record { [ProtoMember(1)] public List<JiChuDiaoLuoPeiZhi> items { get; } = []; }
