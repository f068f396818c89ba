using Package;

namespace Game;

/// <summary>A part of the role in the list: what it wears, and below it what the chosen way has brought that piece.</summary>
public class EquipPosItem : BaseUIBehaviour
{
    private const int ForgedText = 510207;
    private const int CanForgeText = 510208;
    private const int TooLittleText = 510209;
    private const int PictureSize = 24;

    private EquipPartButton worn;
    private ListPool setIn;

    public bool Selected { set => ShowPart("EquipPosSelectBg", value); }

    public bool ShowTip { set => ShowPart("BadgeTipImg", value); }

    public void UpdateUIData(EquipLibType.ELT part, EquipDetailedUIState state)
    {
        worn.Show(part);
        var piece = EquipGlobal.GetWearingEquipSimpleInfoByPos(part);
        SetText("EquipPosTipText", piece is null ? "" : state switch
        {
            EquipDetailedUIState.EquipStrengthen or EquipDetailedUIState.EquipWash => GameDataUtils.GetItemName(piece.cfgId),
            EquipDetailedUIState.EquipSuitForge => ForgeState(piece),
            _ => "",
        });
        ShowSetIn(piece is null ? [] : state switch
        {
            EquipDetailedUIState.EquipGem => GemsOf(part),
            EquipDetailedUIState.EquipStarUp => piece.starToMaterial.ConvertAll(StarRow.SpriteOf),
            EquipDetailedUIState.EquipEnchantment => [.. piece.enchantAttrs.Where(attr => attr.attrId > 0).Select(attr => GameDataUtils.GetItemIcon(attr.attrId))],
            _ => [],
        });
    }

    protected override void InitUI()
    {
        worn = GetComponent<EquipPartButton>()!;
        setIn = FindComponent<ListPool>("SetIn");
    }

    private static List<SpriteRenderer?> GemsOf(EquipLibType.ELT part) =>
    [
        .. Enumerable.Range(1, GemManager.SLOT_COUNT)
            .Select(hole => GemGlobal.GetGemInfo(part, hole)?.typeId ?? 0)
            .Where(gem => gem > 0)
            .Select(GameDataUtils.GetItemIcon),
    ];

    private static string ForgeState(EquipSimpleInfo piece) =>
        piece.suitId > 0 ? TextColorMgr.GetTextWithColor(Words.Of(ForgedText), "33beff")
        : EquipGlobal.CheckForgeMaterialIsEnough(piece.equipId) ? Words.Of(CanForgeText)
        : TextColorMgr.GetTextWithColor(Words.Of(TooLittleText), "ff0000");

    /// <summary>Many lie over each other, so that all fit below the piece.</summary>
    private void ShowSetIn(List<SpriteRenderer?> pictures)
    {
        var width = ((RectTransform)setIn.Transform).Rect.Width;
        setIn.GetComponent<HorizontalLayoutGroup>()!.Spacing = Math.Min(0, (width - PictureSize * pictures.Count) / Math.Max(1, pictures.Count - 1));
        setIn.Create(pictures.Count, index => ResourceManager.SetSprite(setIn.Items[index]!.GetComponentInChildren<Image>(), pictures[index]));
    }
}
