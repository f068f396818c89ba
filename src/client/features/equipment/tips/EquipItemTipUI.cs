using GameData;
using Package;

namespace Game;

/// <summary>
/// All about one piece of equipment: what it gives, its stars, what was rolled for it and laid on it, and how that
/// compares with what is worn. Views have one or two of these panels.
/// </summary>
public class EquipItemTipUI : BaseUIBehaviour
{
    private const int LeastDepth = 3000;
    private const int StrengthenedText = 530268;
    private const int UnknownRangeText = 530269;
    private const int LevelTooLowText = 510113;
    private const int Thousandths = 0; // value type of an enchantment
    private const string Unknown = "？？？？？？";
    private const string SuitColor = "FF1919";

    private ItemCell cell;
    private int equipFxID;
    private int depth;

    /// <summary>The row of the piece.</summary>
    public int ItemID { get; private set; }

    /// <summary>0 for a piece that the player doesn't own.</summary>
    public long EquipID { get; private set; }

    public bool IsWearing { get; private set; }

    public bool BtnReplaceVisibility { get => IsShown("BtnReplace"); set => ShowButton("BtnReplace", value); }

    public bool BtnStrengthVisibility { get => IsShown("BtnStrength"); set => ShowButton("BtnStrength", value); }

    public bool CurrentEquipIconVisibility { get => IsShown("CurrentEquipTip"); set => Show("CurrentEquipTip", value); }

    public bool HaveEquipObjVisibility { get => IsShown("HaveEquip"); set => Show("HaveEquip", value); }

    public bool NoEquipObjVisibility { get => IsShown("NoEquipTip"); set => Show("NoEquipTip", value); }

    /// <summary>The effects of the icon lie at this depth.</summary>
    public int DepthValue { get => depth; set => depth = Math.Max(value, LeastDepth); }

    /// <summary>The panel of an element of a view, made when it is first needed.</summary>
    public static EquipItemTipUI In(Transform place)
    {
        if (place.GetComponentInChildren<EquipItemTipUI>(true) is { } panel)
        {
            return panel;
        }
        var made = ResourceManager.GetInstantiate2Prefab(nameof(EquipItemTipUI))!;
        ViewTools.SetParent(place, made, true);
        return made.GetComponent<EquipItemTipUI>()!;
    }

    private zZhuangBeiPeiZhiBiao? Piece => Row<zZhuangBeiPeiZhiBiao>(ItemID);

    /// <summary>A piece of the player's, to be worn or to be developed.</summary>
    /// <param name="noEquip">there is none</param>
    public void RefreshUI(long equipId, bool isWearing, bool noEquip, bool isShowStrengthen, int depthValue)
    {
        RefreshUIByEquipID(noEquip ? 0 : equipId, depthValue);
        BtnReplaceVisibility = HaveEquipObjVisibility && !isWearing;
        BtnStrengthVisibility = HaveEquipObjVisibility && isShowStrengthen && SystemOpenManager.Instance.IsSystemOn(SystemID.Equip);
    }

    /// <summary>A piece of the player's, to look at.</summary>
    public void RefreshUIByEquipID(long equipId, int depthValue)
    {
        if (EquipGlobal.GetEquipSimpleInfoByEquipID(equipId) is not { } piece)
        {
            ShowNothing();
            return;
        }
        EquipID = equipId;
        Begin(piece.cfgId, depthValue, isWearing: EquipmentManager.Instance.equipmentData!.equipLibs.Exists(part => part.wearingId == equipId));
        SetFightingData(EquipmentManager.Instance.GetEquipFightingByEquipID(equipId));
        SetExcellentAttrsData(piece.excellentAttrs);
        SetStarMaterialData(piece.starToMaterial);
        SetStarAttrData(piece.starAttrs);
        SetEnchantmentData(piece.enchantAttrs);
        SetEquipSimpleInfoData(piece);
    }

    /// <summary>One that nobody has yet: nobody knows what will be rolled for it.</summary>
    public void RefreshUIByItemID(int cfgId, int depthValue)
    {
        EquipID = 0;
        Begin(cfgId, depthValue, isWearing: false);
        SetFightingData(EquipmentManager.Instance.GetEquipFightingByItemID(cfgId));
        SetExcellentAttrsUnKnow();
    }

    /// <summary>What somebody else wears.</summary>
    public void RefreshUIByWearingInfo(WearEquipInfo worn, int depthValue)
    {
        EquipID = 0;
        Begin(worn.id, depthValue, isWearing: false);
        SetFightingData(EquipmentManager.Instance.GetEquipFightingByExcellentAttrs(worn.id, worn.excellentAttrs));
        SetExcellentAttrsData(worn.excellentAttrs);
        SetEquipIconFX(worn.excellentAttrs.Count(attr => attr.color >= 1));
    }

    public void OnClickReplace(SceneObject go)
    {
        if (Piece is not { } row || EquipID == 0)
        {
            return;
        }
        if (EntityWorld.Instance.EntSelf?.Lv < row.level)
        {
            UIManagerControl.Instance.ShowToastText(GameDataUtils.GetChineseContent(LevelTooLowText).Replace("{s1}", row.level.ToString()));
            return;
        }
        EquipmentManager.Instance.SendPutOnEquipmentReq(row.position, EquipID, row.id);
    }

    public void OnClickLinkToStrength(SceneObject go)
    {
        if (Piece is { } row)
        {
            UIManagerControl.Instance.HideUI("EquipDetailedPopUI");
            LinkNavigationManager.OpenEquipStrengthenUI((EquipLibType.ELT)row.position, null);
        }
    }

    protected override void InitUI()
    {
        cell = GetComponentInChildren<ItemCell>(true)!;
        FindComponent<ButtonCustom>("BtnReplace").onClickCustom = OnClickReplace;
        FindComponent<ButtonCustom>("BtnStrength").onClickCustom = OnClickLinkToStrength;
    }

    protected override void OnDisable() => StopGlow();

    private void ShowNothing()
    {
        EquipID = 0;
        StopGlow();
        (HaveEquipObjVisibility, NoEquipObjVisibility) = (false, true);
        CurrentEquipIconVisibility = BtnReplaceVisibility = BtnStrengthVisibility = false;
    }

    /// <summary>What the tables say of it. The rest is empty.</summary>
    private void Begin(int cfgId, int depthValue, bool isWearing)
    {
        (ItemID, DepthValue, IsWearing) = (cfgId, depthValue, isWearing);
        (HaveEquipObjVisibility, NoEquipObjVisibility) = (true, false);
        CurrentEquipIconVisibility = isWearing;
        BtnReplaceVisibility = BtnStrengthVisibility = false;
        StopGlow();
        cell.Show(cfgId);
        Show("ImageBinding", false);
        foreach (var block in new[] { "ExcellentAttr", "StarUpAttr", "EnchantmentAttr" })
        {
            ShowBlock(block, []);
        }
        if (Piece is { } row)
        {
            SetEquipItemData(row);
        }
    }

    private void SetEquipItemData(zZhuangBeiPeiZhiBiao row)
    {
        var level = EquipmentManager.Instance.GetLib((EquipLibType.ELT)row.position)?.lv ?? 0;
        Write("ItemName", GameDataUtils.GetItemName(row.id));
        Write("ItemNum", IsWearing && level > 0 ? "+" + level : "");
        Write("ItemLv", row.level.ToString());
        Write("ItemCareerLimit", EquipGlobal.GetEquipOccupationName(row.id));
        var stars = FindTransform("starList");
        stars.SceneObject.SetActive(row.starNum > 0);
        for (var i = 0; i < stars.ChildCount; i++)
        {
            stars.GetChild(i).SceneObject.SetActive(i < row.starNum);
            stars.GetChild(i).Find("OpenStar")!.SceneObject.SetActive(false);
        }
        SetBaseAttrs(row, level);
    }

    /// <summary>Beside each attribute what the level of the part adds, and whether the role would gain or lose.</summary>
    private void SetBaseAttrs(zZhuangBeiPeiZhiBiao row, int level)
    {
        var plain = Row<Attrs>(row.attrBaseValue);
        ShowBlock("BaseAttr", plain?.attrs.Zip(plain.values, (type, value) => Line(type, value)) ?? []);
        var whole = EquipGlobal.GetEquipmentProperties(row.id, level);
        var worn = IsWearing ? null : EquipGlobal.GetEquipCfgDataByPos((EquipLibType.ELT)row.position);
        for (var i = 0; i < whole.Count && LineOf("BaseAttr", i) is { } line; i++)
        {
            var type = plain!.attrs[i];
            var bonus = whole[i] - plain.values[i];
            Write(line, "Item2TextRange", bonus > 0 ? Text(StrengthenedText, AttrUtility.GetAttrValueDisplay(type, bonus)) : "");
            var difference = worn is null ? 0 : whole[i] - OfWorn(worn, type, level);
            line.Find("Attrup")!.SceneObject.SetActive(difference > 0);
            line.Find("Attrdown")!.SceneObject.SetActive(difference < 0);
        }
    }

    private static int OfWorn(zZhuangBeiPeiZhiBiao worn, int type, int level)
    {
        var index = Row<Attrs>(worn.attrBaseValue)?.attrs.IndexOf(type) ?? -1;
        return index < 0 ? 0 : EquipGlobal.GetEquipmentProperties(worn.id, level).ElementAtOrDefault(index);
    }

    private void SetFightingData(long power) => Write("ItemFightingScore", power.ToString());

    /// <summary>With what could have been rolled, and a mark where nothing better could.</summary>
    private void SetExcellentAttrsData(List<ExcellentAttr> attrs)
    {
        var rolled = attrs.FindAll(attr => attr.attrId > 0);
        cell.ShowMarks(rolled.Count(attr => attr.color >= 1));
        ShowBlock("ExcellentAttr", rolled.Select(attr =>
        {
            var color = EquipGlobal.GetExcellentTypeColor(attr.color);
            return AttrUtility.GetStandardAddDesc(attr.attrId, attr.value, color, color);
        }));
        for (var i = 0; i < rolled.Count && LineOf("ExcellentAttr", i) is { } line; i++)
        {
            Write(line, "Item2TextRange", EquipGlobal.GetExcellentRangeText(ItemID, rolled[i].attrId));
            line.Find("ItemImg")!.SceneObject.SetActive(rolled[i].color >= 1);
        }
    }

    private void SetExcellentAttrsUnKnow()
    {
        var number = Row<XPinZhiXiShu>(Piece?.quality ?? 0)?.attrNum ?? 0;
        ShowBlock("ExcellentAttr", Enumerable.Repeat(Unknown, number));
        for (var i = 0; i < number && LineOf("ExcellentAttr", i) is { } line; i++)
        {
            Write(line, "Item2TextRange", GameDataUtils.GetChineseContent(UnknownRangeText));
        }
    }

    /// <summary>Stars look like what they were made of.</summary>
    private void SetStarMaterialData(List<int> materials)
    {
        var stars = FindTransform("starList");
        for (var i = 0; i < Math.Min(materials.Count, stars.ChildCount); i++)
        {
            var lit = stars.GetChild(i).Find("OpenStar")!;
            lit.SceneObject.SetActive(true);
            ResourceManager.SetIconSprite(lit.GetComponent<Image>()!, GetStarLevelSpriteName(materials[i]));
        }
    }

    private static string GetStarLevelSpriteName(int material) => material switch
    {
        8 => "pinji_tongxing1",
        9 => "pinji_yinxing1",
        10 => "pinji_jinxing1",
        _ => "",
    };

    private void SetStarAttrData(List<ExcellentAttr> attrs) => ShowBlock("StarUpAttr", attrs.Take(1).Select(attr => Line(attr.attrId, attr.value)));

    private void SetEnchantmentData(List<ExcellentAttr> attrs) => ShowBlock("EnchantmentAttr", attrs.Select(Enchantment).Where(line => line.Length > 0));

    /// <summary>Empty where nothing lies.</summary>
    private static string Enchantment(ExcellentAttr attr)
    {
        if (Row<Items>(attr.attrId) is not { } item || Row<FuMoDaoJuShuXing>(attr.attrId) is not { } row)
        {
            return "";
        }
        var value = row.valueType == Thousandths ? $"{attr.value / 10m:0.##}%" : attr.value.ToString();
        var text = TextColorMgr.GetTextWithColor($"{AttrUtility.GetAttrName(row.runeAttr)} +{value}", TextColorMgr.RGB.COC_Orange);
        return $"{GameDataUtils.GetChineseContent(item.name)}： {text}";
    }

    /// <summary>A piece forged for a suit is called after it, and looks like it.</summary>
    private void SetEquipSimpleInfoData(EquipSimpleInfo piece)
    {
        Show("ImageBinding", piece.binding);
        if (piece.suitId > 0 && EquipGlobal.GetEquipForgeCfgData(piece.equipId) is { } suit)
        {
            ResourceManager.SetIconSprite(cell.frame, suit.frame);
            var name = EquipGlobal.GetEquipSuitMarkName(piece.suitId) + GameDataUtils.GetItemName(piece.cfgId, false);
            Write("ItemName", TextColorMgr.GetTextWithColor(name, SuitColor));
            equipFxID = FXSpineManager.Instance.PlaySpine(suit.fxId, cell.icon.Transform, nameof(EquipItemTipUI), DepthValue);
        }
        else
        {
            SetEquipIconFX(EquipGlobal.GetExcellentAttrsCountByColor(piece.equipId, 1));
        }
    }

    private void SetEquipIconFX(int gogokNum) =>
        equipFxID = EquipGlobal.GetEquipIconFX(ItemID, gogokNum, cell.icon.Transform, nameof(EquipItemTipUI), DepthValue);

    private void StopGlow()
    {
        FXSpineManager.Instance.DeleteSpine(equipFxID, true);
        equipFxID = 0;
    }

    /// <summary>A block with nothing to tell isn't there; nor is an empty line.</summary>
    private void ShowBlock(string name, IEnumerable<string> texts)
    {
        var lines = texts.ToList();
        Show(name, lines.Count > 0);
        for (var i = 0; LineOf(name, i) is { } line; i++)
        {
            line.SceneObject.SetActive(i < lines.Count);
            Write(line, "Item2Text", lines.ElementAtOrDefault(i) ?? "");
            Write(line, "Item2TextRange", "");
            line.Find("ItemImg")!.SceneObject.SetActive(false);
        }
    }

    private Transform? LineOf(string block, int index) => FindTransform(block).Find("EquipItem2Text" + index);

    private static string Line(int type, long value) => AttrUtility.GetStandardAddDesc(type, value, TextColorMgr.RGB.COC_Orange);

    private static string Text(int id, string value) => string.Format(GameDataUtils.GetChineseContent(id), value);

    private static void Write(Transform line, string name, string text) => line.Find(name)!.GetComponent<Text>()!.Content = text;

    private void Write(string name, string text) => FindComponent<Text>(name).Content = text;

    private void Show(string name, bool isShown) => FindTransform(name).SceneObject.SetActive(isShown);

    /// <summary>Without buttons there is no room for them.</summary>
    private void ShowButton(string name, bool isShown)
    {
        Show(name, isShown);
        Show("Foot", BtnReplaceVisibility || BtnStrengthVisibility);
    }

    private bool IsShown(string name) => FindTransform(name).SceneObject.ActiveSelf;

    private static T? Row<T>(int key) where T : class => GameTables.Instance.Row<T>(key);
}
