namespace Game;

public class DialogBoxUIView : DialogView<DialogBoxUIView>
{
    protected override void DataBinding()
    {
        base.DataBinding();
        BindItem();
        BindText("FirstContent", nameof(DialogViewModel.FirstContent));
        BindDontShowAgain();
        BindVisible("Price", nameof(DialogViewModel.TextPriceVisibility));
        BindText("txPrice", nameof(DialogViewModel.TextPrice));
        BindCloseButton();
    }
}
