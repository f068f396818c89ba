/*
 * Binds the common question box: title, buttons and text come from DialogView, then item, first
 * line, toggle, price and close button are added.
 */
using Names = Game.DialogViewModel.Names;

namespace Game;

public class DialogBoxUIView : DialogView<DialogBoxUIView>
{
    protected override void DataBinding()
    {
        base.DataBinding();
        BindItem();
        BindText("FirstContent", Names.Attr_FirstContent);
        BindDontShowAgain();
        BindVisible("Price", Names.Attr_TextPriceVisibility);
        BindText("txPrice", Names.Attr_TextPrice);
        BindCloseButton();
    }
}
