namespace GameData;

/// <summary>Equipment, by item.</summary>
[ProtoContract]
public class zZhuangBeiPeiZhiBiao : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4), RefersTo<XPinZhiXiShu>] public int quality { get; set; } // XPinZhiXiShu row
    [ProtoMember(5)] public int position { get; set; }
    [ProtoMember(6)] public int occupation { get; set; } // the career that wears it
    [ProtoMember(7)] public int level { get; set; }
    [ProtoMember(8)] public int step { get; set; }
    [ProtoMember(9), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(10), RefersTo<EquipBody>] public int model { get; set; } // EquipBody row; 0: none
    [ProtoMember(11), RefersTo<Attrs>] public int attrBaseValue { get; set; } // Attrs row
    [ProtoMember(12), RefersTo<Attrs>] public int attrGrowValue { get; set; } // Attrs row, for each level of the part
    [ProtoMember(13), RefersTo<zTaoZhuangPeiZhi>] public int firstGroupId { get; set; } // zTaoZhuangPeiZhi row
    [ProtoMember(14)] public int frontID { get; set; }
    [ProtoMember(15)] public int offerEvoExp { get; set; }
    [ProtoMember(16), RefersTo<ChineseData>] public int describe { get; set; }
    [ProtoMember(17)] public int attrNum { get; set; }
    [ProtoMember(18)] public int attrLibrary { get; set; }
    [ProtoMember(19), DefaultValue(""), RefersTo<Items>(Each = 2)] public string materialIdAndNum { get; set; } = ""; // "item:count;item:count", for washing
    [ProtoMember(20)] public int enchantNum { get; set; } // 0: can't be enchanted
    [ProtoMember(21)] public int starNum { get; set; } // 0: gets no stars
    [ProtoMember(22), RefersTo<Attrs>] public List<int> boostStarAttr { get; } = []; // Attrs rows of copper, silver and gold
    [ProtoMember(23), RefersTo<DiaoLuo>] public int resolveDrop { get; set; }
    [ProtoMember(24)] public List<SmeltdropPair> smeltDrop { get; } = [];
    [ProtoMember(25)] public int advancedStep { get; set; } // rank of the career that it takes
    [ProtoMember(26)] public List<int> donationAndExchange { get; } = []; // the guild's points for giving and taking it
    [ProtoMember(27)] public int breakDownValue { get; set; } // the guild's fund for breaking it up
    [ProtoMember(28), RefersTo<ChineseData>] public List<int> jobName { get; } = [];

    [ProtoContract]
    public class SmeltdropPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Models of equipment.</summary>
[ProtoContract]
public class EquipBody : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int putOnMethod { get; set; } // 1 a weapon, hung on the slot; 2 clothes, in place of the slot's mesh
    [ProtoMember(4), DefaultValue("")] public string slot { get; set; } = "";
    [ProtoMember(5), DefaultValue(""), Asset] public string templatePath { get; set; } = "";
    [ProtoMember(6), DefaultValue(""), Asset] public string templatePath2 { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string mesh { get; set; } = "";
    [ProtoMember(8)] public int listlv { get; set; }
    [ProtoMember(9), DefaultValue(""), RefersTo<Fx>(Each = 2, Place = 1)] public string specialEfficiency { get; set; } = ""; // glow by colour: "colour,effect;colour,effect"
    [ProtoMember(10), DefaultValue(""), RefersTo<Fx>(Each = 2, Place = 1)] public string specialEfficiency2 { get; set; } = ""; // the same, of the second piece
}

/// <summary>Sets of attributes: kinds and their amounts at the same place.</summary>
[ProtoContract]
public class Attrs : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> attrs { get; } = [];
    [ProtoMember(4)] public List<int> values { get; } = [];
}

/// <summary>Levels of the parts of the body.</summary>
[ProtoContract]
public class zBuWeiQiangHua : Record
{
    [ProtoMember(2, IsRequired = true)] public int partLv { get; set; }
    [ProtoMember(3), RefersTo<Items>] public List<int> coinType { get; } = [];
    [ProtoMember(4)] public List<int> cost { get; } = []; // of coinType at the same place
    [ProtoMember(5, IsRequired = true)] public int openStep { get; set; } // of what is worn there
    [ProtoMember(6)] public int proficiency { get; set; } // blessing with which it is certain
    [ProtoMember(7)] public List<int> proficiencyInterval { get; } = [];
    [ProtoMember(8, IsRequired = true)] public int position { get; set; }
}

/// <summary>Settings of stars on equipment, by name.</summary>
[ProtoContract]
public class ShengXingJiChuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int num { get; set; }
    [ProtoMember(4)] public List<int> value { get; } = [];
}

/// <summary>What star materials become, and what they are made of.</summary>
[ProtoContract]
public class ShengXingCaiLiaoHeCheng : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int starId { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int needId { get; set; } // made of this
    [ProtoMember(4)] public int composeAmount { get; set; }
    [ProtoMember(5), RefersTo<Items>] public int afterId { get; set; } // 0: the highest
}

/// <summary>What resetting stars gives back.</summary>
[ProtoContract]
public class ShengXingFanHaiPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int star { get; set; }
    [ProtoMember(3), DefaultValue("")] public string copper { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string silver { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string gold { get; set; } = "";
}

/// <summary>Enchantments. An id of more hundreds is a better one.</summary>
[ProtoContract]
public class FuMoDaoJuShuXing : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int id { get; set; }
    [ProtoMember(4), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(5)] public List<int> position { get; } = []; // parts; 0: all
    [ProtoMember(6)] public int runeType { get; set; }
    [ProtoMember(7)] public int Attrtype { get; set; }
    [ProtoMember(8)] public int runeAttr { get; set; }
    [ProtoMember(9)] public int valueType { get; set; } // 1 an amount, 0 per mille of what the equipment has
    [ProtoMember(10)] public List<int> runeValue { get; } = []; // from and to
    [ProtoMember(11)] public List<int> runeValueWeight { get; } = [];
    [ProtoMember(12)] public int floatingValue { get; set; }
    [ProtoMember(13)] public int floatingStand { get; set; }
    [ProtoMember(14), DefaultValue("")] public string describe { get; set; } = ""; // "from;to"
    [ProtoMember(15), DefaultValue("")] public string resolve { get; set; } = "";
}

/// <summary>What enchantments become, and what they are made of.</summary>
[ProtoContract]
public class FuMoDaoJuHeCheng : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Items>] public int Id { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int needId { get; set; } // made of this
    [ProtoMember(4)] public int composeAmount { get; set; }
    [ProtoMember(5), RefersTo<Items>] public int afterId { get; set; } // 0: the highest
}

/// <summary>Excellent attributes by quality.</summary>
[ProtoContract]
public class XPinZhiXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(3)] public int attrNum { get; set; } // how many
    [ProtoMember(4)] public List<int> numProbability { get; } = [];
    [ProtoMember(5)] public float qualityValue { get; set; }
}

/// <summary>Factor of excellent attributes by step.</summary>
[ProtoContract]
public class XXiLianDengJiXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public int level { get; set; }
    [ProtoMember(3)] public float levelValue { get; set; }
}

/// <summary>Excellent attributes.</summary>
[ProtoContract]
public class XXiLianShuXingKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int attrId { get; set; }
    [ProtoMember(3)] public int maxValue { get; set; }
    [ProtoMember(4)] public List<float> specialRange { get; } = [];
    [ProtoMember(5)] public int special { get; set; }
    [ProtoMember(6)] public List<float> normalRange { get; } = []; // shares of maxValue, from and to
    [ProtoMember(7)] public int weight { get; set; } // 0: never
}

/// <summary>Factors of excellent attributes by career.</summary>
[ProtoContract]
public class XZhiYeXiShuYuShuXingDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int attrId { get; set; }
    [ProtoMember(3)] public int level { get; set; } // the step it appears from
    [ProtoMember(4)] public float kuangzhanshiJobValue { get; set; }
    [ProtoMember(5)] public float jixieshiJobValue { get; set; }
    [ProtoMember(6)] public float jianhaoJobValue { get; set; }
}

/// <summary>Excellent attributes of each part and career. The career repeats, so rows are looked for by both.</summary>
[ProtoContract]
public class XBuWeiShuXingCanShu : Record
{
    [ProtoMember(3)] public int job { get; set; }
    [ProtoMember(4)] public int part { get; set; }
    [ProtoMember(5)] public List<int> attrid { get; } = [];
}

/// <summary>Suits to forge: what so many pieces of a suit give.</summary>
[ProtoContract]
public class TaoZhuangDuanZhu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int suitId { get; set; }
    [ProtoMember(4)] public int suitStep { get; set; }
    [ProtoMember(5)] public int suitQuality { get; set; }
    [ProtoMember(6)] public List<int> suitmagaNum { get; } = []; // excellent attributes that the piece may have
    [ProtoMember(7)] public int suitNeedNum { get; set; }
    [ProtoMember(8)] public List<SuitcostPair> suitcost { get; } = [];
    [ProtoMember(9)] public int effectType { get; set; } // 2 gives skills, else attributes
    [ProtoMember(10), RefersTo<skillExtend>] public List<int> skillId { get; } = [];
    [ProtoMember(11), RefersTo<Attrs>] public int suitattr { get; set; } // Attrs row
    [ProtoMember(12), RefersTo<ChineseData>] public int suitName { get; set; }
    [ProtoMember(13), RefersTo<ChineseData>] public int suitMark { get; set; }
    [ProtoMember(14), DefaultValue(""), Asset] public string frame { get; set; } = "";
    [ProtoMember(15), RefersTo<FXSpine>] public int fxId { get; set; }
    [ProtoMember(16), RefersTo<ChineseData>] public int skillDesc { get; set; }

    [ProtoContract]
    public class SuitcostPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>What a piece needs to be forged, by name.</summary>
[ProtoContract]
public class TaoZhuangXiangGuanXiShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3)] public int value { get; set; }
}

/// <summary>Sets of equipment.</summary>
[ProtoContract]
public class zTaoZhuangPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int groupIcon { get; set; }
    [ProtoMember(4)] public List<int> startCondition { get; } = []; // pieces for each tier
    [ProtoMember(5)] public List<int> effectType { get; } = [];
    [ProtoMember(6)] public List<int> effectId { get; } = []; // attributes, with effectValue at the same place
    [ProtoMember(7)] public List<int> effectValue { get; } = [];
    [ProtoMember(8), RefersTo<ChineseData>] public List<int> depict { get; } = [];
}

/// <summary>What each attribute counts in fighting power.</summary>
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

/// <summary>Settings of equipment, by name.</summary>
[ProtoContract]
public class zZhuangBeiSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Equipment.</summary>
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

/// <summary>Settings of washing, by quality.</summary>
[ProtoContract]
public class XiLianJiChuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(3)] public int attrNum { get; set; }
}

/// <summary>Excellent attributes.</summary>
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

/// <summary>Excellent attributes to choose from.</summary>
[ProtoContract]
public class ZhuoYueShuXingKu : Record
{
    [ProtoMember(1, IsRequired = true)] public int libraryId { get; set; }
    [ProtoMember(2)] public List<int> level { get; } = [];
}

/// <summary>Steps of equipment.</summary>
[ProtoContract]
public class zJinJiePeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int targetId { get; set; }
    [ProtoMember(4)] public int evoEXP { get; set; }
    [ProtoMember(5)] public int evoLevel { get; set; }
}

/// <summary>Levels of equipment.</summary>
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

/// <summary>Which suits are above which.</summary>
[ProtoContract]
public class TaoZhuangGaoDiJiGuanXi : Record
{
    [ProtoMember(2)] public List<int> id { get; } = [];
}
