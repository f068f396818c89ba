/*
 * Sums up one VIP level as a large picture and a few small tiles. The constructor reads the
 * level's effects once: the first becomes the large picture, the next ones tiles, and a last tile
 * leads to the detail page. A click on the picture opens the chest if it waits, and otherwise goes
 * to the details like the tiles. The two view classes only bind these objects to controls.
 */
using GameData;
using Names = Game.OOPrivilegePage.Names;

namespace Game;

/// <summary>A VIP level in pictures: its chest, what is best of the rest, and the way to all of it.</summary>
public partial class OOPrivilegePage : ObservableObject
{
    private const int NameText = 508039;
    private const int MostSmall = 3;
    private const int WithNumber = 2; // the effect's place
    private const int MoreText = 530989;

    private readonly int level;
    private readonly VipXiaoGuo? first;

    public OOPrivilegePage(VipDengJi row)
    {
        level = row.level;
        VIPName = Words.Of(NameText, level);
        // Ids without a row are dropped here, so the first effect is the first one that has a row.
        var effects = row.effect.Select(static id => GameTables.Instance.Row<VipXiaoGuo>(id)).OfType<VipXiaoGuo>().ToList();
        first = effects.FirstOrDefault();
        PrivilegeItemBg = GameDataUtils.GetIcon(first?.picture ?? 0);
        // The first effect is skipped because it is the large picture. Of five effects, the second
        // to fourth become tiles and the fifth appears only in the details.
        SmallItems.Add(effects.Skip(1).Take(MostSmall).Select(effect => new OOPrivilegeSmallItem(GameDataUtils.GetIcon(effect.picture), Words.Of(effect.name), OpenDetail)
        {
            TimesNum = effect.position == WithNumber ? $"{effect.value1}" : "",
        }));
        // Added even when the level has no other effects, so the details can be reached from a
        // tile.
        SmallItems.Add(new OOPrivilegeSmallItem(ResourceManager.GetIconSprite(VIPPrivilegeManager.SP_VIPDESC_BG), Words.Of(MoreText), OpenDetail));
    }

    public string VIPName { get; }

    public SpriteRenderer? PrivilegeItemBg { get; }

    public ObservableCollection<OOPrivilegeSmallItem> SmallItems { get; } = [];

    /// <summary>Only the page that is looked at and its neighbours are drawn.</summary>
    public bool Node2HideVisibility
    {
        get;
        set
        {
            Set(ref field, value);
            // The shine is worked out only here. When the state of the chest changes, this
            // property must be set again, even to the same value, for the shine to follow.
            RefreshFXOfBox = value && CanOpen;
        }
    }

    /// <summary>The chest shines while it waits to be opened.</summary>
    public bool RefreshFXOfBox { get; private set => Set(ref field, value); }

    /// <summary>
    /// The chest counts only as the level's first effect, and only when the server has reported its
    /// state.
    /// </summary>
    private bool CanOpen => first != null && VIPPrivilegeManager.Instance.Effect2TreasureID(first.effect) > 0
        && VIPManager.Instance.GetVipEffectInfo(level, first.effect) is { opened: true, boxOpened: false };

    public void OnPrivilegeItemClick()
    {
        if (CanOpen)
        {
            // CanOpen has already ruled out a missing first effect.
            TreasureUIViewModel.OpenTreasure(level, first!);
        }
        else
        {
            OpenDetail();
        }
    }

    private void OpenDetail() => PrivilegeUIViewModel.Instance?.SwitchMode(PrivilegeUIViewModel.Mode.PrivilegeDetail, level);
}

/// <summary>One of its other privileges; a press tells of all.</summary>
public partial class OOPrivilegeSmallItem(SpriteRenderer? background, string words, Action press) : ObservableObject
{
    public SpriteRenderer? Background { get; } = background;

    /// <summary>
    /// Raises no change of its own; TimesNum can be set only while the object is built.
    /// </summary>
    public bool TimesTipOn => TimesNum != "";

    public string TimesNum { get; init; } = "";

    public string TimesTipWord { get; } = words;

    public void OnButtonClick() => press();
}

public class PrivilegePage : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindVisible("Node2Hide", Names.Attr_Node2HideVisibility);
        BindText("VIPName", Names.Attr_VIPName);
        BindSprite("PrivilegeItemBg", Names.Attr_PrivilegeItemBg);
        BindVisible("ChestFX", Names.Attr_RefreshFXOfBox);
        BindList("SmallList", nameof(PrivilegeSmallItem), Names.Attr_SmallItems);
    }

    protected override void EventsBinding() => BindClick("PrivilegeItem", Names.Event_OnPrivilegeItemClick);
}

public class PrivilegeSmallItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("Background", OOPrivilegeSmallItem.Names.Attr_Background);
        BindVisible("TimesTip", OOPrivilegeSmallItem.Names.Attr_TimesTipOn);
        BindText("TimesNum", OOPrivilegeSmallItem.Names.Attr_TimesNum);
        BindText("TimesTipWord", OOPrivilegeSmallItem.Names.Attr_TimesTipWord);
    }

    protected override void EventsBinding() => BindClick(".", OOPrivilegeSmallItem.Names.Event_OnButtonClick);
}
