/*
 * Lists the privileges of one VIP level and shows its chest with the items inside. The constructor
 * gathers everything from the tables and VIPManager, so a page shows the state at the time it was
 * built; later only its visibility changes. Opening the chest goes through TreasureUIViewModel,
 * and going back switches PrivilegeUIViewModel to the picture page of the same level.
 */
using GameData;
using Names = Game.OOPrivilegePageDetail.Names;

namespace Game;

/// <summary>All that a VIP level grants, and the chest that comes with it.</summary>
public partial class OOPrivilegePageDetail : ObservableObject
{
    private const int NameText = 508039;
    private const int TitleText = 731811;
    private const int NotYetText = 787600;

    private readonly int level;
    private readonly VipXiaoGuo? chest;

    public OOPrivilegePageDetail(VipDengJi row)
    {
        level = row.level;
        chest = VIPPrivilegeManager.Instance.VIP2FirstObtainTreasure(level);
        VIPName = Words.Of(NameText, level);
        CanNotGetText = Words.Of(NotYetText, level);
        ObatinDiamondItems.Add(Describe(row.titleId, row.effect));
        // Without a chest, or before its state is known, the page keeps only its name and
        // privilege lines: the three flags stay false, so button, note and taken mark are hidden.
        if (chest == null || VIPManager.Instance.GetVipEffectInfo(level, chest.effect) is not { } state)
        {
            return;
        }
        GWIcon = GameDataUtils.GetIcon(row.icon2 > 0 ? row.icon2 : chest.picture); // a weapon is worth more than its chest
        (ShowBtnOpen, ShowCanNotGetTxt, IsObtained) = (state is { opened: true, boxOpened: false }, !state.opened, state.boxOpened);
        ObatinItems.Add(VIPManager.Instance.GetVIPBox(chest.effect).Select(static item => new OOItem2Draw
        {
            ID = item.itemId,
            FrameIcon = GameDataUtils.GetItemFrame(item.itemId),
            ItemIcon = GameDataUtils.GetItemIcon(item.itemId),
            ItemName = Utils.GetItemNum(item.itemId, item.itemCount),
        }));
    }

    public string VIPName { get; }

    public ObservableCollection<OOItem2SpecialItem> ObatinDiamondItems { get; } = [];

    public SpriteRenderer? GWIcon { get; }

    /// <summary>What lies in the chest.</summary>
    public ObservableCollection<OOItem2Draw> ObatinItems { get; } = [];

    public bool ShowBtnOpen { get; }

    public bool ShowCanNotGetTxt { get; }

    public string CanNotGetText { get; }

    public bool IsObtained { get; }

    /// <summary>Only the page that is looked at and its neighbours are drawn.</summary>
    public bool Node2HideVisibility { get; set => Set(ref field, value); }

    /// <summary>
    /// One line for each effect with a name, after a line for the title if there is one. Title 0
    /// with three effects, one of them nameless, gives two lines.
    /// </summary>
    public static IEnumerable<OOItem2SpecialItem> Describe(int title, List<int> effects) => effects
        .Select(static id => GameTables.Instance.Row<VipXiaoGuo>(id)?.name ?? 0)
        .Where(static name => name > 0)
        .Select(static name => Words.Of(name))
        .Prepend(title > 0 ? Words.Of(TitleText, TitleSign.GetName(title)) : "")
        .Where(static words => words != "")
        .Select(static words => new OOItem2SpecialItem { Content = words, Icon = ResourceManager.GetIconSprite("j_diamond001") });

    public void OnBtnOpenClick()
    {
        // The chest may be missing, as the constructor allows.
        if (chest != null)
        {
            TreasureUIViewModel.OpenTreasure(level, chest);
        }
    }

    public void OnBtnBackClick() => PrivilegeUIViewModel.Instance?.SwitchMode(PrivilegeUIViewModel.Mode.Privilege, level);
}

public class PrivilegePageDetail : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindVisible("Node2Hide", Names.Attr_Node2HideVisibility);
        BindText("VIPName", Names.Attr_VIPName);
        BindList("DiamondList", "PrivilegeLine", Names.Attr_ObatinDiamondItems);
        BindSprite("GWIcon", Names.Attr_GWIcon);
        BindList("ItemList", nameof(Item2Draw), Names.Attr_ObatinItems);
        BindVisible("BtnOpen", Names.Attr_ShowBtnOpen);
        // The same control takes its visibility from the flag and its words from the text below.
        BindVisible("notCanGetText", Names.Attr_ShowCanNotGetTxt);
        BindText("notCanGetText", Names.Attr_CanNotGetText);
        BindVisible("Taken", Names.Attr_IsObtained);
    }

    protected override void EventsBinding()
    {
        BindClick("BtnOpen", Names.Event_OnBtnOpenClick);
        BindClick("BtnBack", Names.Event_OnBtnBackClick);
    }
}
