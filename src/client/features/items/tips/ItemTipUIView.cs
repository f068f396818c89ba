using Names = Game.ItemTipUIViewModel.Names;

namespace Game;

/// <summary>The small window about one item.</summary>
public class ItemTipUIView : UIBase<ItemTipUIView>
{
    private const int PreviewText = 502016;

    protected override void InitUI()
    {
        base.InitUI();
        SetUITextContentIfExist("PreviewText", PreviewText);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    protected override void DataBinding()
    {
        BindText("ItemName", Names.Attr_ItemName);
        BindText("ItemLv", Names.Attr_ItemLv);
        BindText("ItemNum", Names.Attr_ItemNum);
        BindText("ItemProfession", Names.Attr_ItemProfession);
        BindText("Desc", Names.Attr_Desc);
        BindText("AttrDesc", Names.Attr_AttrDesc);
        BindText("ItemStepText", Names.Attr_ItemStepText);
        BindSprite("ItemFrame", Names.Attr_ItemFrame);
        BindSprite("ItemIcon", Names.Attr_ItemIcon);
        BindList("Attrs", "Item2Text", Names.Attr_TextItems);
        BindVisible("Foot", Names.Attr_BtnPreviewVisibility);
        BindVisible("ItemStep", Names.Attr_ItemStepVisibility);
        BindVisible("ItemExcellentAttrIconList", Names.Attr_ExcellentAttrVisibility);
        BindVisible("Image1", Names.Attr_ExcellentImage1);
        BindVisible("Image2", Names.Attr_ExcellentImage2);
        BindVisible("Image3", Names.Attr_ExcellentImage3);
    }

    protected override void EventsBinding() => BindClick("PreviewBtn", Names.Event_OnBtnPreview);
}
