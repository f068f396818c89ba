/*
 * Runs the window of the bag: sets up the tab buttons, ties widgets to members of
 * BackpackViewModel by name and shows the buttons that suit the chosen thing. InitUI has to come
 * first, since it finds the detail panel and the button grid that ShowPiece and ShowButtons use.
 * UpdateDataUI then shows the currencies, refreshes the red points and opens the first tab, from
 * where the view model supplies the content.
 */
using Names = Game.BackpackViewModel.Names;

namespace Game;

/// <summary>Everything the player carries, tab by tab.</summary>
public class BackpackUI : UIBase<BackpackUI>
{
    private const int Title = 110004;
    private const int FirstTabName = 530163;
    private const int GlowDepth = ConstOfDepth.ROOT_ORDER_NORMAL + 1; // below what is asked over the bag

    private EquipItemTipUI equipDetailPanel;
    private GridLayoutGroup mGridLayoutGroup;

    public List<BackpackTab> mBackpackTabs { get; private set; } = [];

    /// <summary>What can be done with the chosen thing. A batch goes only with its single action.</summary>
    public void ShowButtons(
        bool isShowUse = false,
        bool isShowUseBatch = false,
        bool isShowSell = false,
        bool isShowSellBatch = false,
        bool isShowCompose = false,
        bool isShowDecompose = false,
        bool isShowLevelUp = false)
    {
        ShowPart("BtnUse", isShowUse);
        ShowPart("BtnUseBatch", isShowUse && isShowUseBatch);
        ShowPart("BtnSell", isShowSell);
        ShowPart("BtnSellBatch", isShowSell && isShowSellBatch);
        // One flag governs both compose buttons, and another both decompose buttons, so neither
        // pair can be split here.
        ShowPart("BtnComposeOne", isShowCompose);
        ShowPart("BtnComposeAll", isShowCompose);
        ShowPart("DetailBtnDecomposeAll", isShowDecompose);
        ShowPart("DetailBtnDecomposeOne", isShowDecompose);
        ShowPart("DetailBtnLevel", isShowLevelUp);
        // Comes last because it counts the buttons that are active by now.
        SpreadButtons();
    }

    public void ShowPiece(long equipId) => equipDetailPanel.RefreshUIByEquipID(equipId, GlowDepth);

    public void UpdateBackpackTabRedPoint()
    {
        foreach (var tab in mBackpackTabs)
        {
            // Each tab keeps the last answer, so a change in the bag shows only when this method
            // is called again.
            tab.ShowRedPoint = BackpackManager.Instance.CheckTabCanShowRedPoint(tab.mGoodsTab);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        equipDetailPanel = FindComponent<EquipItemTipUI>("EquipDetailPanel");
        mGridLayoutGroup = FindComponent<GridLayoutGroup>("DetailButtons");
        // The manager decides which tabs are set up and in what order. For each number the window
        // must hold a part named "Tab" plus that number.
        foreach (var tab in BackpackManager.Instance.GetBackpackTabIndexs())
        {
            var button = FindComponent<BackpackTab>("Tab" + tab);
            button.mGoodsTab = tab;
            // The names are consecutive texts that begin with the Prop tab: tab 1 takes 530163,
            // tab 4 takes 530166. A new tab therefore needs its text at the matching place.
            button.SetName(Words.Of(FirstTabName + tab - GoodsTab.Prop));
            button.SetHighLight(false);
            mBackpackTabs.Add(button);
        }
    }

    protected override void DataBinding()
    {
        BindList("Contair", "BackpackItem", Names.Attr_BackpackItems);
        BindList("attrs", "Item2Text", Names.Attr_TextItems);
        BindList("suitAttrs", "Item2Text", Names.Attr_SuitTextItems);
        BindVisible("DetailTips", Names.Attr_TipsVisibility);
        BindVisible("DetailPanel", Names.Attr_DetailVisibility);
        BindVisible("EquipDetailPanel", Names.Attr_EquipDetailVisibility);
        BindVisible("attrs", Names.Attr_AttrVisibility);
        // The suit's name and its attributes follow the same member, so they appear and vanish
        // together.
        BindVisible("suitName", Names.Attr_SuitVisibility);
        BindVisible("suitAttrs", Names.Attr_SuitVisibility);
        BindVisible("BtnUseRedPoint", Names.Attr_BtnUseRedPointVisibility);
        Bind<ItemCellBinder>("Cell").ItemBinding.MemberName = Names.Attr_Item;
        BindText("ItemName", Names.Attr_ItemName);
        BindText("Tips", Names.Attr_TipsName);
        BindText("Count", Names.Attr_Count);
        BindText("ItemProfession", Names.Attr_ItemProfession);
        BindText("DecsText1", Names.Attr_Decs);
        BindText("DecsText2", Names.Attr_Decs2);
        BindText("ComposeGemTip", Names.Attr_ComposeGemTip);
        BindText("BtnSellName", Names.Attr_BtnSellName);
        BindText("BtnSellBatchName", Names.Attr_BtnSellBatchName);
    }

    protected override void EventsBinding()
    {
        BindClick("BtnUse", Names.Event_OnUse);
        BindClick("BtnUseBatch", Names.Event_OnUseBatch);
        BindClick("BtnSell", Names.Event_OnBtnSell);
        BindClick("BtnSellBatch", Names.Event_OnBtnSellBatch);
        // Both compose buttons take their enabled state from one member of the view model. Whether
        // they are visible is a separate matter, settled by ShowButtons.
        BindClick("BtnComposeOne", Names.Event_OnBtnComposeOne).EnabledBinding.MemberName = Names.Attr_IsBtnComposeOn;
        BindClick("BtnComposeAll", Names.Event_OnBtnComposeAll).EnabledBinding.MemberName = Names.Attr_IsBtnComposeOn;
        BindClick("DecomposeBtn", Names.Event_OnDecomposeEquipment);
        BindClick("AutoDecomposeBtn", Names.Event_OnAutoDecomposeEquipment);
        BindClick("DetailBtnDecomposeOne", Names.Event_OnDetailBtnDecomposeOne);
        BindClick("DetailBtnDecomposeAll", Names.Event_OnDetailBtnDecomposeAll);
        BindClick("DetailBtnLevel", Names.Event_OnDetailBtnLevel);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        UpdateBackpackTabRedPoint();
        // Each run returns the bag to the Prop tab, whichever was open before. The view model must
        // exist by then.
        BackpackViewModel.Instance!.OpenBackackData(GoodsTab.Prop);
    }

    /// <summary>Three stand closer together than two.</summary>
    private void SpreadButtons()
    {
        var buttons = mGridLayoutGroup.Transform;
        // Counts the direct children of the grid, so a button placed elsewhere in the window
        // doesn't affect the widths.
        var shown = Enumerable.Range(0, buttons.ChildCount).Count(i => buttons.GetChild(i).SceneObject.ActiveSelf);
        // Side by side, two buttons take 2 * 170 + 30 = 370 and three take 3 * 140 + 2 * 10 = 440.
        // More than three keep the narrow size.
        var (width, gap) = shown < 3 ? (170, 30) : (140, 10);
        // The height is carried over from the present cell size; only the width depends on the
        // count.
        mGridLayoutGroup.CellSize = new Vector2(width, mGridLayoutGroup.CellSize.Y);
        mGridLayoutGroup.Spacing = new Vector2(gap, 0);
    }
}
