namespace Game;

/// <summary>A thing that the next message in the chat shows. A tap takes it out again.</summary>
public partial class OOItem2Show : ObservableObject
{
    public int id;

    public SpriteRenderer? Frame { get; set => Set(ref field, value); }

    public SpriteRenderer? Icon { get; set => Set(ref field, value); }

    public void OnBtnUp() => ChatUIViewModel.Instance?.Remove4ItemShows(id);
}

public class Item2Show : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("Frame", OOItem2Show.Names.Attr_Frame);
        BindSprite("Icon", OOItem2Show.Names.Attr_Icon);
    }

    protected override void EventsBinding() => BindClick(".", OOItem2Show.Names.Event_OnBtnUp);
}
