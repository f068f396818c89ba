using GameData;
using Package;

namespace Game;

// Its blocks of lines: what the piece gives by itself, what was rolled for it, what its stars and its enchantments give.
public partial class EquipItemTipUI
{
    private const string SuitColor = "FF1919";

    /// <summary>Head and buttons must stay on the screen: of a well-developed piece the rest scrolls.</summary>
    private const float MostHeightOfBlocks = 380;

    private int equipFxID;

    private ItemCell Cell => field ??= GetComponentInChildren<ItemCell>(true)!;

    protected override void OnDisable() => StopGlow();

    /// <summary>A piece forged for a suit is called after it and looks like it; great ones glow.</summary>
    private void ShowPiece(EquipSimpleInfo piece)
    {
        ShowPart("ImageBinding", piece.binding);
        if (piece.suitId > 0 && Rules.SuitRules.SuitOf(GameTables.Instance, piece) is { } suit)
        {
            StopGlow();
            ResourceManager.SetIconSprite(Cell.frame, suit.frame);
            var name = EquipGlobal.GetEquipSuitMarkName(piece.suitId) + GameDataUtils.GetItemName(piece.cfgId, false);
            SetText("ItemName", TextColorMgr.GetTextWithColor(name, SuitColor));
            equipFxID = FXSpineManager.Instance.PlaySpine(suit.fxId, Cell.icon.Transform, nameof(EquipItemTipUI), DepthValue);
            return;
        }
        SetText("ItemName", GameDataUtils.GetItemName(piece.cfgId));
        SetEquipIconFX(piece.cfgId, Rules.SuitRules.CountBest(piece));
    }

    private void SetEquipIconFX(int cfgId, int gogokNum)
    {
        StopGlow();
        equipFxID = EquipGlobal.GetEquipIconFX(cfgId, gogokNum, Cell.icon.Transform, nameof(EquipItemTipUI), DepthValue);
    }

    private void StopGlow()
    {
        FXSpineManager.Instance.DeleteSpine(equipFxID, true);
        equipFxID = 0;
    }

    private void ShowBaseAttrs(zZhuangBeiPeiZhiBiao row)
    {
        var plain = Row<Attrs>(row.attrBaseValue);
        ShowBlock("BaseAttr", plain?.attrs.Zip(plain.values, (type, value) => Line(type, value)) ?? []);
    }

    /// <summary>With what could have been rolled, and a mark where nothing better could.</summary>
    private void SetExcellentAttrsData(int cfgId, List<ExcellentAttr> attrs)
    {
        var rolled = attrs.FindAll(attr => attr.attrId > 0);
        Cell.ShowMarks(rolled.Count(attr => attr.color >= 1));
        ShowBlock("ExcellentAttr", rolled.Select(attr =>
        {
            var color = EquipGlobal.GetExcellentTypeColor(attr.color);
            return AttrUtility.GetStandardAddDesc(attr.attrId, attr.value, color, color);
        }));
        for (var i = 0; i < rolled.Count && LineOf("ExcellentAttr", i) is { } line; i++)
        {
            WriteRange(line, EquipGlobal.GetExcellentRangeText(cfgId, rolled[i].attrId));
            line.Find("ItemImg")!.SceneObject.SetActive(rolled[i].color >= 1);
        }
    }

    private void SetStarAttrData(List<ExcellentAttr> attrs) => ShowBlock("StarUpAttr", attrs.Take(1).Select(attr => Line(attr.attrId, attr.value)));

    private void SetEnchantmentData(List<ExcellentAttr> attrs) =>
        ShowBlock("EnchantmentAttr", attrs.Select(Enchantment).Where(line => line.Length > 0));

    /// <summary>A block with nothing to tell isn't there; nor is an empty line.</summary>
    private void ShowBlock(string name, IEnumerable<string> texts)
    {
        var lines = texts.ToList();
        ShowPart(name, lines.Count > 0);
        for (var i = 0; LineOf(name, i) is { } line; i++)
        {
            line.SceneObject.SetActive(i < lines.Count);
            line.Find("Item2Text")!.GetComponent<Text>()!.Content = lines.ElementAtOrDefault(i) ?? "";
            WriteRange(line, "");
            line.Find("ItemImg")!.SceneObject.SetActive(false);
        }
    }

    /// <summary>As high as there is something to tell, from its first line.</summary>
    private void FitBlocks()
    {
        var blocks = (RectTransform)FindTransform("Autoarrange");
        if (FindTransform("attrScrollRect").GetComponent<LayoutElement>() is { } scroll) // the backpack's panel has a height of its own
        {
            scroll.PreferredHeight = MathF.Min(Layout.GetPreferredSize(blocks, 1), MostHeightOfBlocks);
        }
        blocks.AnchoredPosition = Vector2.Zero;
    }

    private Transform? LineOf(string block, int index) => FindTransform(block).Find("EquipItem2Text" + index);

    private static void WriteRange(Transform line, string text) => line.Find("Item2TextRange")!.GetComponent<Text>()!.Content = text;

    private static T? Row<T>(int key) where T : class => GameTables.Instance.Row<T>(key);

    /// <summary>Empty where nothing lies.</summary>
    private static string Enchantment(ExcellentAttr attr) =>
        Row<Items>(attr.attrId) is { } item && EquipGlobal.GetEnchantmentDesc(attr) is { Length: > 0 } words
            ? $"{Words.Of(item.name)}： {TextColorMgr.GetTextWithColor(words, TextColorMgr.RGB.COC_Orange)}"
            : "";

    private static string Line(int type, long value) => AttrUtility.GetStandardAddDesc(type, value, TextColorMgr.RGB.COC_Orange);
}
