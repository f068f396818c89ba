/*
 * Keeps the tick of one thing in step with the list held by the chat's view model. A click reaches
 * OnCheckUp through the binding in Item2Check, and the setter of CheckVisibility passes the change
 * on.
 */
namespace Game;

/// <summary>A thing that can be ticked to be shown in the chat.</summary>
public partial class OOItem2Check : ObservableObject
{
    private const int FullText = 502062;

    public int id;

    public SpriteRenderer? Frame { get; set => Set(ref field, value); }

    public SpriteRenderer? Icon { get; set => Set(ref field, value); }

    public bool CheckVisibility
    {
        get;
        set
        {
            // The chat is told on each assignment, even of the same value, and the limit isn't
            // tested here.
            Set(ref field, value);
            if (value)
            {
                ChatUIViewModel.Instance?.Add2ItemShows(id);
            }
            else
            {
                ChatUIViewModel.Instance?.Remove4ItemShows(id);
            }
        }
    }

    public void OnCheckUp()
    {
        // The limit only stops ticking; a ticked thing can be unticked while the list is full.
        if (!CheckVisibility && ChatUIViewModel.Instance is { IsItemShowsFull: true })
        {
            FloatTextAddManager.Instance.AddFloatText(Words.Of(FullText), Color.Green);
            return;
        }
        CheckVisibility = !CheckVisibility;
    }
}

public class Item2Check : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("Frame", OOItem2Check.Names.Attr_Frame);
        BindSprite("Icon", OOItem2Check.Names.Attr_Icon);
        BindVisible("Checked", OOItem2Check.Names.Attr_CheckVisibility);
    }

    protected override void EventsBinding() => BindClick(".", OOItem2Check.Names.Event_OnCheckUp);
}
