/*
 * Writes one piece of equipment into the named nodes of the panel. SetEquipItem finds the piece
 * and its table row, then fills head, stars and four blocks of attribute lines. ShowBlock fills
 * the lines of a block and switches off their range and mark, which ShowExcellentAttrs then
 * switches on for its own block, so it has to come second. The glow on the icon is the one thing
 * kept between calls: it is stopped before another starts and when the panel is disabled. InitUI
 * must have found the cell before a piece is shown.
 */
using GameData;
using Package;

namespace Game;

/// <summary>All about one piece of the player's equipment: what it gives, its stars, what was rolled for it and laid on it.</summary>
public class EquipDetailPanel : BaseUIBehaviour
{
    private const int Thousandths = 0; // value type of an enchantment
    private const int IconDepth = 2000;
    private const string SuitColor = "FF1919";

    private ItemCell cell;
    /// <summary>
    /// Id of the glow that ShowHead started last, 0 once StopGlow has run.
    /// </summary>
    private int equipIconFxID;

    /// <summary>Nothing changes for a piece that the player doesn't own.</summary>
    public void SetEquipItem(long EquipID)
    {
        // Both lookups come before the first write, so a failure leaves the former piece whole and
        // not half replaced.
        if (EquipGlobal.GetEquipSimpleInfoByEquipID(EquipID) is not { } piece || Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row)
        {
            return;
        }
        ShowHead(piece);
        Write("ItemLv", row.level.ToString());
        Write("ItemCareerLimit", EquipGlobal.GetEquipOccupationName(row.id));
        Write("ItemFighting", EquipmentManager.Instance.GetEquipFightingByEquipID(EquipID).ToString());
        ShowStars(piece, row.starNum);
        ShowBlock("BaseAttr", BaseLines(row));
        ShowExcellentAttrs(piece);
        // Only the first star attribute is shown, however many the piece carries.
        ShowBlock("StarUpAttr", piece.starAttrs.Take(1).Select(attr => Line(attr.attrId, attr.value)));
        ShowBlock("EnchantmentAttr", piece.enchantAttrs.Select(Enchantment));
    }

    protected override void InitUI()
    {
        cell = FindComponent<ItemCell>("EquipCell");
    }

    /// <summary>
    /// Enabling the panel again doesn't bring the glow back; that takes another SetEquipItem.
    /// </summary>
    protected override void OnDisable() => StopGlow();

    private void ShowHead(EquipSimpleInfo piece)
    {
        var excellent = EquipGlobal.GetExcellentAttrsCountByColor(piece.equipId, 1);
        cell.Show(piece.cfgId);
        cell.ShowMarks(excellent);
        FindTransform("ImageBinding").SceneObject.SetActive(piece.binding);
        // Has to run before either branch stores a new id, or the old one would be lost and its
        // glow could no longer be deleted.
        StopGlow();
        // A suit piece without forge data falls through and is shown like a plain one, with the
        // glow chosen by its count of excellent attributes.
        if (piece.suitId > 0 && EquipGlobal.GetEquipForgeCfgData(piece.equipId) is { } suit)
        {
            ResourceManager.SetIconSprite(cell.frame, suit.frame);
            var name = EquipGlobal.GetEquipSuitMarkName(piece.suitId) + GameDataUtils.GetItemName(piece.cfgId, false);
            Write("EquipItemName", TextColorMgr.GetTextWithColor(name, SuitColor));
            equipIconFxID = FXSpineManager.Instance.PlaySpine(suit.fxId, cell.icon.Transform, "BackpackUI", IconDepth);
            return;
        }
        Write("EquipItemName", GameDataUtils.GetItemName(piece.cfgId));
        equipIconFxID = EquipGlobal.GetEquipIconFX(piece.cfgId, excellent, cell.icon.Transform, "BackpackUI", IconDepth);
    }

    private void StopGlow()
    {
        FXSpineManager.Instance.DeleteSpine(equipIconFxID, true);
        equipIconFxID = 0;
    }

    private void ShowStars(EquipSimpleInfo piece, int places)
    {
        var stars = FindTransform("starList");
        // Goes over the nodes that exist: with 4 places and 2 stars, nodes 0 to 3 are shown, 0 and
        // 1 are lit and later nodes are hidden.
        for (var i = 0; i < stars.ChildCount; i++)
        {
            var star = stars.GetChild(i);
            star.SceneObject.SetActive(i < places);
            var lit = star.Find("OpenStar")!;
            lit.SceneObject.SetActive(i < piece.star);
            // The materials may be fewer than the stars; a lit star without one keeps the sprite
            // it has.
            if (i < piece.star && i < piece.starToMaterial.Count)
            {
                ResourceManager.SetIconSprite(lit.GetComponent<Image>()!, GetStarLevelSpriteName(piece.starToMaterial[i]));
            }
        }
    }

    /// <summary>Stars look like what they were made of.</summary>
    private static string GetStarLevelSpriteName(int material) => material switch
    {
        8 => "pinji_tongxing1",
        9 => "pinji_yinxing1",
        10 => "pinji_jinxing1",
        _ => "",
    };

    /// <summary>
    /// Types and values are paired by position, ending with the shorter list. Without a row there
    /// are no lines, and ShowBlock hides the block.
    /// </summary>
    private static IEnumerable<string> BaseLines(zZhuangBeiPeiZhiBiao row) =>
        Row<Attrs>(row.attrBaseValue) is { } attrs ? attrs.attrs.Zip(attrs.values, (type, value) => Line(type, value)) : [];

    /// <summary>With what could have been rolled, and a mark where nothing better could.</summary>
    private void ShowExcellentAttrs(EquipSimpleInfo piece)
    {
        var attrs = piece.excellentAttrs;
        // A negative id gives an empty text instead of being left out, so that line i still
        // belongs to attrs[i] in the loop below.
        ShowBlock("ExcellentAttr", attrs.Select(attr => attr.attrId < 0 ? "" : ExcellentLine(attr)));
        // Ends at whichever runs out first, attributes or line nodes. On an empty text the range
        // is switched on too, but its line is hidden and so it isn't seen.
        for (var i = 0; i < attrs.Count && LineOf("ExcellentAttr", i) is { } line; i++)
        {
            var range = line.Find("Item2TextRange")!;
            range.SceneObject.SetActive(true);
            range.GetComponent<Text>()!.Content = EquipGlobal.GetExcellentRangeText(piece.cfgId, attrs[i].attrId);
            line.Find("ItemImg")!.SceneObject.SetActive(attrs[i].color >= 1);
        }
    }

    private static string ExcellentLine(ExcellentAttr attr)
    {
        var color = EquipGlobal.GetExcellentTypeColor(attr.color);
        return AttrUtility.GetStandardAddDesc(attr.attrId, attr.value, color, color);
    }

    /// <summary>Empty where nothing lies.</summary>
    private static string Enchantment(ExcellentAttr attr)
    {
        // Here attrId is the id of an item and the key to both tables. The empty text keeps the
        // later enchantments on their own lines.
        if (attr.attrId < 1 || Row<Items>(attr.attrId) is not { } item || Row<FuMoDaoJuShuXing>(attr.attrId) is not { } row)
        {
            return "";
        }
        // Thousandths become a percentage: 125 gives 12.5% and 120 gives 12%. Dividing by a
        // decimal keeps the fraction that whole numbers would drop. Other types show the plain
        // value.
        var value = row.valueType == Thousandths ? $"{attr.value / 10m:0.##}%" : attr.value.ToString();
        var text = TextColorMgr.GetTextWithColor($"{AttrUtility.GetAttrName(row.runeAttr)} +{value}", TextColorMgr.RGB.COC_Orange);
        return $"{GameDataUtils.GetChineseContent(item.name)}： {text}";
    }

    private static string Line(int type, long value) => AttrUtility.GetStandardAddDesc(type, value, TextColorMgr.RGB.COC_Orange);

    /// <summary>A block with nothing to tell isn't there; nor is an empty line.</summary>
    private void ShowBlock(string name, IEnumerable<string> texts)
    {
        // The texts come as lazy queries; the list keeps them from being worked out again at each
        // read below.
        var lines = texts.ToList();
        FindTransform(name).SceneObject.SetActive(lines.Exists(line => line.Length > 0));
        // Runs over the nodes and not the texts, so lines left from a former piece are emptied:
        // with 2 texts and 5 nodes, nodes 2 to 4 are hidden. Texts beyond the last node are
        // dropped.
        for (var i = 0; LineOf(name, i) is { } line; i++)
        {
            var text = lines.ElementAtOrDefault(i) ?? "";
            line.SceneObject.SetActive(text.Length > 0);
            line.Find("Item2Text")!.GetComponent<Text>()!.Content = text;
            line.Find("Item2TextRange")!.SceneObject.SetActive(false);
            line.Find("ItemImg")!.SceneObject.SetActive(false);
        }
    }

    /// <summary>
    /// The nodes must be numbered from 0 without a gap, as the loops stop at the first null.
    /// </summary>
    private Transform? LineOf(string block, int index) => FindTransform(block).Find("EquipItem2Text" + index);

    private void Write(string name, string text) => SetUITextContentIfExist(FindComponent<Text>(name), text);

    private static T? Row<T>(int key) where T : class => GameTables.Instance.Row<T>(key);
}
