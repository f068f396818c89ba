namespace GameData;

/// <summary>All items. 1 experience, 2 gold, 3 diamonds, 5 honour and 13 the guild's fund are counts of the role or the guild and lie in no bag.</summary>
[ProtoContract]
public class Items : Record, ICheckedRow
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4)] public int firstType { get; set; } // 1 equipment, 2 fragment, 3 to use up, 4 money, 5 gem, 6 pet, 11 mount, 12 ornament, 13 magic stone
    [ProtoMember(5)] public int secondType { get; set; } // 6 pet fragment, 15 gold, 16 experience, 40 gives a pet, 44 paid chest, 65 levels one up
    [ProtoMember(6)] public int level { get; set; } // pets: the stars
    [ProtoMember(7)] public int career { get; set; } // 0 and 999: all
    [ProtoMember(8)] public int minLv { get; set; } // to use it
    [ProtoMember(9)] public int color { get; set; } // quality, 1 to 6
    [ProtoMember(10), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(11), RefersTo<Icon>] public int littleIcon { get; set; } // beside prices
    [ProtoMember(12)] public int overlay { get; set; } // how many lie in one place
    [ProtoMember(13), RefersTo<ChineseData>] public int describeId1 { get; set; }
    [ProtoMember(14), RefersTo<ChineseData>] public int describeId2 { get; set; } // about its attributes
    [ProtoMember(15)] public int function { get; set; } // 0: can't be used; 2 hook plan, 3 renames the role
    [ProtoMember(16)] public int effectId { get; set; } // what using it does; of a pet item the pet, of a chest the drop
    [ProtoMember(17)] public int tab { get; set; } // 1 props, 2 equipment, 3 gems, 4 fragments, 5 enchantments, 6 mount skills, 7 treasure maps
    [ProtoMember(18)] public int order { get; set; }
    [ProtoMember(19), RefersTo<FuBenJiChuPeiZhi>] public List<int> getType { get; } = []; // dungeons that drop it
    [ProtoMember(20)] public int position { get; set; }
    [ProtoMember(21)] public int model { get; set; }
    [ProtoMember(22)] public int modelId { get; set; } // on the ground
    [ProtoMember(23), RefersTo<Attrs>] public int atti { get; set; } // Attrs row
    [ProtoMember(24)] public int point { get; set; } // worth in body refining
    [ProtoMember(25)] public int show { get; set; }
    [ProtoMember(26), RefersTo<DLuJingShuXing>] public List<int> getWay { get; } = []; // DLuJingShuXing rows
    [ProtoMember(27)] public int fragment { get; set; }
    [ProtoMember(28)] public int promptWay { get; set; } // 2: shows promptId after use
    [ProtoMember(29), RefersTo<ChineseData>] public int promptId { get; set; }
    [ProtoMember(30)] public int step { get; set; }
    [ProtoMember(31)] public List<SellpricePair> sellPrice { get; } = []; // none: can't be sold
    [ProtoMember(32)] public List<OriginalpricePair> originalPrice { get; } = [];
    [ProtoMember(33)] public List<DiscountedpricePair> discountedPrice { get; } = [];
    [ProtoMember(34)] public float time { get; set; }
    [ProtoMember(35), DefaultValue("")] public string fashionId { get; set; } = "";
    [ProtoMember(36)] public int fashionBuff { get; set; }
    [ProtoMember(37)] public int gogok { get; set; } // excellent attributes, 0 to 3
    [ProtoMember(38)] public int effectRank { get; set; }
    [ProtoMember(39)] public int deathDrop { get; set; }
    [ProtoMember(40)] public int useTips { get; set; } // above 0: the game proposes to use it
    [ProtoMember(41)] public int lvIpData { get; set; }
    [ProtoMember(42)] public int CheckType { get; set; } // shown in the tip: 1 pet, 2 mount, 3 crown, 4 trump, 5 aureole, 6 wing, 7 fashion, 8 weapon
    [ProtoMember(43)] public int ModelId { get; set; } // in the tip

    public string FindMistake() =>
        function > 0 && sellPrice.Count > 0 ? "an item with a function and a sellPrice can only be sold"
        : promptWay == 2 && promptId == 0 ? "with the promptWay 2 an item needs a promptId, which it shows after use"
        : null;

    [ProtoContract]
    public class SellpricePair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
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

/// <summary>Pictures by number.</summary>
[ProtoContract]
public class Icon : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue(""), Asset] public string icon { get; set; } = "";
}

/// <summary>The item that stands for a currency.</summary>
[ProtoContract]
public class HuoBi : Record
{
    [ProtoMember(2, IsRequired = true)] public int money { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int items { get; set; }
}

/// <summary>What can be made of what.</summary>
[ProtoContract]
public class Compose : Record
{
    [ProtoMember(2, IsRequired = true)] public int IndexesId { get; set; }
    [ProtoMember(3, IsRequired = true), RefersTo<Items>] public int id { get; set; }
    [ProtoMember(4)] public int extendValueDst { get; set; } // excellent attributes of what is made
    [ProtoMember(5)] public int firstType { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int firstTypeNameId { get; set; }
    [ProtoMember(7)] public int secondType { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int secondTypeNameId { get; set; }
    [ProtoMember(9), RefersTo<Items>] public List<int> itemId { get; } = []; // materials, with itemNum at the same place
    [ProtoMember(10)] public List<int> itemNum { get; } = [];
    [ProtoMember(11)] public List<int> extendType { get; } = [];
    [ProtoMember(12)] public List<int> extendValue { get; } = []; // excellent attributes that each material needs
}

/// <summary>How a tab of the backpack is sorted.</summary>
[ProtoContract, CfgIndices("id")]
public class Sort : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; } // Items.tab
    [ProtoMember(3)] public List<string> order { get; } = []; // columns of Items, the first one first
    [ProtoMember(4)] public List<int> type { get; } = []; // the order of second types
}

/// <summary>Rules of energy. There is one row.</summary>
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

/// <summary>What energy costs in diamonds, by purchase of the day.</summary>
[ProtoContract]
public class TiLiGouMai : Record
{
    [ProtoMember(1, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(2)] public int needDiamond { get; set; }
}

/// <summary>Where an item comes from, and the way there.</summary>
[ProtoContract]
public class DLuJingShuXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int type { get; set; } // where to: 0 the dungeon invokeParam, 36 the system, else a feature
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string desc { get; set; } = "";
    [ProtoMember(6), DefaultValue(""), Asset] public string icon { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string invokeParam { get; set; } = "";
    [ProtoMember(8), RefersTo<SystemOpen>] public int systemOpenID { get; set; }
}

/// <summary>Drops of each level.</summary>
[ProtoContract]
public class JiChuDiaoLuoPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int LV { get; set; }
    [ProtoMember(3)] public List<DropPair> drop { get; } = [];

    [ProtoContract]
    public class DropPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<DiaoLuo>] public int value { get; set; }
    }
}

/// <summary>What things are made of.</summary>
[ProtoContract, CfgIndices("id")]
public class Material : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> syntheticMaterialID { get; } = [];
}

/// <summary>Experience that materials give.</summary>
[ProtoContract]
public class SCaiLiaoTiGongJingYanZhi : Record
{
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int EXP { get; set; }
}
