using GameData;
using Package;

namespace Game;

/// <summary>A piece of equipment and how it compares with what is worn. Views have one or two of these panels.</summary>
public partial class EquipItemTipUI : BaseUIBehaviour
{
    private const int UsualDepth = 3000;
    private const int StrengthenedText = 530268;
    private const int UnknownRangeText = 530269;
    private const int LevelTooLowText = 510113;
    private const string Unknown = "？？？？？？";

    /// <summary>The row of the piece.</summary>
    public int ItemID { get; private set; }

    /// <summary>0 for a piece that the player doesn't own.</summary>
    public long EquipID { get; private set; }

    public bool IsWearing { get; private set; }

    public bool BtnReplaceVisibility { get => IsShown("BtnReplace"); set => ShowButton("BtnReplace", value); }

    public bool BtnStrengthVisibility { get => IsShown("BtnStrength"); set => ShowButton("BtnStrength", value); }

    public bool CurrentEquipIconVisibility { get => IsShown("CurrentEquipTip"); set => ShowPart("CurrentEquipTip", value); }

    public bool HaveEquipObjVisibility { get => IsShown("HaveEquip"); set => ShowPart("HaveEquip", value); }

    public bool NoEquipObjVisibility { get => IsShown("NoEquipTip"); set => ShowPart("NoEquipTip", value); }

    /// <summary>The effects of the icon lie at this depth.</summary>
    public int DepthValue { get; set => field = value > 0 ? value : UsualDepth; }

    private zZhuangBeiPeiZhiBiao? Piece => Row<zZhuangBeiPeiZhiBiao>(ItemID);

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

    /// <summary>A piece of the player's, to be worn or to be developed.</summary>
    /// <param name="noEquip">there is none</param>
    public void RefreshUI(long equipId, bool isWearing, bool noEquip, bool isShowStrengthen, int depthValue)
    {
        RefreshUIByEquipID(noEquip ? 0 : equipId, depthValue);
        BtnReplaceVisibility = HaveEquipObjVisibility && !isWearing;
        BtnStrengthVisibility = HaveEquipObjVisibility && isShowStrengthen && SystemOpenManager.IsSystemOn(SystemID.Equip);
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
        Show(piece, EquipmentManager.Instance.equipmentData!.equipLibs.Exists(part => part.wearingId == equipId), depthValue);
    }

    /// <summary>A piece that isn't the player's.</summary>
    public void RefreshUIByPiece(EquipSimpleInfo piece, int depthValue)
    {
        EquipID = 0;
        Show(piece, false, depthValue);
    }

    /// <summary>One that nobody has yet: nobody knows what will be rolled for it.</summary>
    public void RefreshUIByItemID(int cfgId, int depthValue)
    {
        EquipID = 0;
        Begin(cfgId, depthValue, isWearing: false);
        SetFightingData(EquipmentManager.Instance.GetEquipFightingByItemID(cfgId));
        SetExcellentAttrsUnKnow();
        FitBlocks();
    }

    /// <summary>What somebody else wears.</summary>
    public void RefreshUIByWearingInfo(WearEquipInfo worn, int depthValue)
    {
        EquipID = 0;
        Begin(worn.id, depthValue, isWearing: false);
        SetFightingData(EquipmentManager.Instance.GetEquipFightingByExcellentAttrs(worn.id, worn.excellentAttrs));
        SetExcellentAttrsData(ItemID, worn.excellentAttrs);
        SetEquipIconFX(ItemID, worn.excellentAttrs.Count(attr => attr.color >= 1));
        FitBlocks();
    }

    public void OnClickReplace(SceneObject go)
    {
        if (Piece is not { } row || EquipID == 0)
        {
            return;
        }
        if (EntityWorld.Instance.EntSelf?.Lv < row.level)
        {
            Toast.Show(Words.Of(LevelTooLowText).Replace("{s1}", row.level.ToString()));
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
        FindComponent<ButtonCustom>("BtnReplace").onClickCustom = OnClickReplace;
        FindComponent<ButtonCustom>("BtnStrength").onClickCustom = OnClickLinkToStrength;
    }

    private void Show(EquipSimpleInfo piece, bool isWearing, int depthValue)
    {
        Begin(piece.cfgId, depthValue, isWearing);
        SetFightingData(EquipmentManager.Instance.GetEquipFightingByExcellentAttrs(piece.cfgId, piece.excellentAttrs));
        ShowPiece(piece);
        FindComponent<StarRow>("starList").Show(Piece?.starNum ?? 0, piece.starToMaterial);
        SetExcellentAttrsData(ItemID, piece.excellentAttrs);
        SetStarAttrData(piece.starAttrs);
        SetEnchantmentData(piece.enchantAttrs);
        FitBlocks();
    }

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
        Cell.Show(cfgId);
        ShowPart("ImageBinding", false);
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
        SetText("ItemName", GameDataUtils.GetItemName(row.id));
        SetText("ItemNum", IsWearing && level > 0 ? "+" + level : "");
        SetText("ItemLv", row.level.ToString());
        SetText("ItemCareerLimit", EquipGlobal.GetEquipOccupationName(row.id));
        FindComponent<StarRow>("starList").Show(row.starNum, []);
        ShowBaseAttrs(row);
        CompareBaseAttrs(row, level);
    }

    /// <summary>Beside each attribute what the level of the part adds, and whether the role would gain or lose.</summary>
    private void CompareBaseAttrs(zZhuangBeiPeiZhiBiao row, int level)
    {
        var plain = Row<Attrs>(row.attrBaseValue);
        var whole = EquipGlobal.GetEquipmentProperties(row.id, level);
        var worn = IsWearing ? null : EquipGlobal.GetEquipCfgDataByPos((EquipLibType.ELT)row.position);
        for (var i = 0; i < whole.Count && LineOf("BaseAttr", i) is { } line; i++)
        {
            var type = plain!.attrs[i];
            var bonus = whole[i] - plain.values[i];
            WriteRange(line, bonus > 0 ? Words.Of(StrengthenedText, AttrUtility.GetAttrValueDisplay(type, bonus)) : "");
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

    private void SetFightingData(long power) => SetText("ItemFightingScore", power.ToString());

    private void SetExcellentAttrsUnKnow()
    {
        var number = Row<XPinZhiXiShu>(Piece?.quality ?? 0)?.attrNum ?? 0;
        ShowBlock("ExcellentAttr", Enumerable.Repeat(Unknown, number));
        for (var i = 0; i < number && LineOf("ExcellentAttr", i) is { } line; i++)
        {
            WriteRange(line, Words.Of(UnknownRangeText));
        }
    }

    /// <summary>Without buttons there is no room for them.</summary>
    private void ShowButton(string name, bool isShown)
    {
        ShowPart(name, isShown);
        ShowPart("Foot", BtnReplaceVisibility || BtnStrengthVisibility);
    }

    private bool IsShown(string name) => FindTransform(name).SceneObject.ActiveSelf;
}
