/*
 * Binds the question box of fights: the DialogView basics plus item, toggle and close button,
 * without a price.
 */
namespace Game;

public class GlobalBattleDialogUIView : DialogView<GlobalBattleDialogUIView>
{
    protected override void DataBinding()
    {
        base.DataBinding();
        BindItem();
        BindDontShowAgain();
        BindCloseButton();
    }
}
