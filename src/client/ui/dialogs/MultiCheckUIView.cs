/*
 * Binds the tick list: the common frame, a tip line and one "MultiCheckItem" row per entry of
 * Items.
 */
using Names = Game.MultiCheckUIViewModel.Names;

namespace Game;

public class MultiCheckUIView : DialogView<MultiCheckUIView>
{
    protected override void Preprocessing()
    {
        base.Preprocessing();
        hideMainCamera = true;
        alpha = 0.75f;
    }

    protected override void DataBinding()
    {
        // Calls BindFrame instead of the base method, which would also bind the "Content" text.
        BindFrame();
        BindText("ContentTipText", Names.Attr_ContentTipText);
        BindList("ItemList", "MultiCheckItem", Names.Attr_Items).ITEM_NAME = "_Item";
        BindClick("BtnClose", Names.Event_OnBtnCloseUp);
    }

    protected override void OnClickMaskAction()
    {
        // Same order as the base method, but without the closing sound.
        Show(false);
        MaskAction?.Invoke();
    }
}
