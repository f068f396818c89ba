/*
 * A question box that comes up in front of its siblings.
 */
namespace Game;

public class DialogExitUIView : DialogView<DialogExitUIView>
{
    protected override void OnEnable()
    {
        base.OnEnable();
        // Follows the base call, which has just put the box first.
        SetAsLastSibling();
    }
}
