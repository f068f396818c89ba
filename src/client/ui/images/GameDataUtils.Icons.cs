/*
 * Turns icon ids, items, qualities and numbers into sprites, and qualities into text colours. Item
 * methods taking an id fetch the row with ItemOf and pass it to the overload for Items, where a
 * null row gives the null sprite. Icon ids go through GetTexture to a sprite name, with a default
 * picture when that name comes out empty. Digits are drawn one at a time: the caller asks for the
 * hundreds, tens and ones separately, and GetNumIconName joins the style's prefix to the digit.
 */
using GameData;

namespace Game;

/// <summary>The looks of digits in pictures.</summary>
public enum NumType
{
    Yellow_light = 0,
    /// <summary>
    /// Has no case of its own in GetNumIconName, so it gets the default prefix "font_vip_".
    /// </summary>
    Yellow = 1,
    Yellow_big = 2,
    jn = 3,
    EquipStarUp = 4,
    Fight_time = 5,
    DrawMachineNum = 6,
}

public static partial class GameDataUtils
{
    public static readonly Color textColor1 = Color.FromBytes(40, 200, 0);
    public static readonly Color textColor2 = Color.FromBytes(90, 185, 255);
    public static readonly Color textColor3 = Color.FromBytes(255, 115, 255);
    public static readonly Color textColor4 = Color.FromBytes(255, 125, 75);
    public static readonly Color textColor5 = Color.FromBytes(255, 235, 75);
    public static readonly Color textOutlineColor1 = Color.FromBytes(75, 25, 0);
    /// <summary>
    /// Static fields are set in the order they are written, so textOutlineColor1 has to stay above
    /// the four that copy it.
    /// </summary>
    public static readonly Color textOutlineColor2 = textOutlineColor1;
    public static readonly Color textOutlineColor3 = textOutlineColor1;
    public static readonly Color textOutlineColor4 = textOutlineColor1;
    public static readonly Color textOutlineColor5 = textOutlineColor1;

    /// <summary>
    /// A sprite name, not an id in the Icon table, so it can be used when the table has no row.
    /// </summary>
    private const string LastResortIcon = "99999";

    public static SpriteRenderer? GetIcon(int _id) => ResourceManager.GetIconSprite(SplitString4Dot0(GetTexture(_id)) is { Length: > 0 } name ? name : LastResortIcon);

    /// <summary>
    /// Returns the table's text as it stands, whereas GetIcon passes it through SplitString4Dot0
    /// first. An unknown id gives the default name, and only a positive one is logged, so 0 or less
    /// can stand for no icon without filling the log.
    /// </summary>
    public static string GetIconName(int _id)
    {
        if (GameTables.Instance.Row<Icon>(_id) is { } row)
        {
            return row.icon;
        }
        if (_id > 0)
        {
            Log.Error("============>GameData.Icon no key = " + _id);
        }
        return LastResortIcon;
    }

    /// <summary>
    /// Empty for an unknown id, with no log entry; GetIcon relies on this to choose its default.
    /// </summary>
    public static string GetTexture(int _id) => GameTables.Instance.Row<Icon>(_id)?.icon ?? "";

    /// <summary>Every code is taken for an icon; what has none shows the default one.</summary>
    public static bool IsCodeIconExist(string name) => true;

    public static SpriteRenderer? GetNumIcon(int num, NumType type) => ResourceManager.GetIconSprite(GetNumIconName(num, type));

    /// <summary>
    /// Takes num / 100, so 345 gives 3. Up to 99 it shows the picture of 0, unlike GetNumIcon10,
    /// which by default shows nothing when its place is unused.
    /// </summary>
    public static SpriteRenderer? GetNumIcon100(int num, NumType type) => GetNumIcon(num <= 99 ? 0 : num / 100, type);

    /// <param name="showZero">Below ten: a zero in place of nothing.</param>
    public static SpriteRenderer? GetNumIcon10(int level, NumType type, bool showZero = false) =>
        level < 10 && !showZero ? ResourceManagerBase.GetNullSprite() : GetNumIcon(level < 10 ? 0 : level % 100 / 10, type);

    /// <summary>
    /// The remainder drops the higher places: 345 gives 5 here, and GetNumIcon10 gives 345 % 100 /
    /// 10 = 4.
    /// </summary>
    public static SpriteRenderer? GetNumIcon1(int level, NumType type) => GetNumIcon(level % 10, type);

    public static void SetItem(int cfgId, Image itemFrame, Image itemIcon, Text? itemName = null, bool showNameColor = true) =>
        SetItem(ItemOf(cfgId), itemFrame, itemIcon, itemName, showNameColor);

    /// <summary>
    /// A null item still writes to both images and gives them the null sprite, so a reused slot
    /// doesn't keep its previous item's looks.
    /// </summary>
    public static void SetItem(Items? dataItem, Image itemFrame, Image itemIcon, Text? itemName = null, bool showNameColor = true)
    {
        ResourceManager.SetSprite(itemFrame, GetItemFrame(dataItem));
        ResourceManager.SetSprite(itemIcon, GetItemIcon(dataItem));
        if (itemName != null)
        {
            itemName.Content = GetItemName(dataItem, showNameColor);
        }
    }

    public static SpriteRenderer? GetItemFrame(int cfgId) => GetItemFrame(ItemOf(cfgId));

    public static SpriteRenderer? GetItemFrame(Items? dataItem) => dataItem is null ? ResourceManagerBase.GetNullSprite() : GetItemFrameByColor(dataItem.color);

    public static SpriteRenderer? GetItemFrameByColor(int color) => ResourceManager.GetIconSprite(GetItemFrameName(color));

    /// <summary>
    /// Qualities outside 2 to 6, 1 among them, get the white frame.
    /// </summary>
    public static string GetItemFrameName(int quality) => quality switch
    {
        2 => "frame_icon_green",
        3 => "frame_icon_blue",
        4 => "frame_icon_purple",
        5 => "frame_icon_orange",
        6 => "frame_icon_yellow",
        _ => "frame_icon_white",
    };

    /// <summary>
    /// Clamped to the range 1 to 6: 0 uses fragment_1 and 9 uses fragment_6, whereas
    /// GetItemFrameName turns 9 into white.
    /// </summary>
    public static SpriteRenderer? GetFrameOfFragment(int quality) => ResourceManager.GetIconSprite("fragment_" + Math.Clamp(quality, 1, 6));

    public static SpriteRenderer? GetItemIcon(int cfgId) => GetItemIcon(ItemOf(cfgId));

    public static SpriteRenderer? GetItemIcon(Items? dataItem) => dataItem is null ? ResourceManagerBase.GetNullSprite() : GetIcon(dataItem.icon);

    public static SpriteRenderer? GetItemLitterIcon(int cfgId) => GetItemLitterIcon(ItemOf(cfgId));

    public static SpriteRenderer? GetItemLitterIcon(Items? dataItem) => dataItem is null ? ResourceManagerBase.GetNullSprite() : GetIcon(dataItem.littleIcon);

    /// <summary>"TextColor" and "TextOutlineColor" of the quality.</summary>
    public static Dictionary<string, Color> GetTextColorByQuality(int quality)
    {
        // Only 2 to 5 have cases, so 1 and 6 both get textColor5.
        var (text, outline) = quality switch
        {
            2 => (textColor1, textOutlineColor1),
            3 => (textColor2, textOutlineColor2),
            4 => (textColor3, textOutlineColor3),
            5 => (textColor4, textOutlineColor4),
            _ => (textColor5, textOutlineColor5),
        };
        // A new dictionary for each call, so a caller may change its copy without affecting
        // others.
        return new() { ["TextColor"] = text, ["TextOutlineColor"] = outline };
    }

    /// <summary>
    /// The number follows the prefix directly: 7 gives "jn_7" for jn, but "sx7" for EquipStarUp,
    /// whose prefix has no underscore. A new NumType without a case here silently uses "font_vip_".
    /// </summary>
    private static string GetNumIconName(int num, NumType type) => type switch
    {
        NumType.Yellow_light => "new_z_vip_",
        NumType.Yellow_big => "ts_",
        NumType.jn => "jn_",
        NumType.EquipStarUp => "sx",
        NumType.Fight_time => "fight_time_",
        NumType.DrawMachineNum => "yj_",
        _ => "font_vip_",
    } + num;
}
