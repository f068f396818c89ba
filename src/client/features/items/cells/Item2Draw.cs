namespace Game;

/// <summary>An item with its name; a tap tells more of it.</summary>
public partial class OOItem2Draw : ObservableObject
{
    public int ID;

    public SpriteRenderer? FrameIcon { get; set => Set(ref field, value); }

    public SpriteRenderer? ItemIcon { get; set => Set(ref field, value); }

    public string ItemName { get; set => Set(ref field, value); }

    public bool BgShow { get; set => Set(ref field, value); }

    public void OnClick() => ItemTipUIViewModel.ShowItem(ID);
}

public class Item2Draw : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("Frame", OOItem2Draw.Names.Attr_FrameIcon);
        BindSprite("Icon", OOItem2Draw.Names.Attr_ItemIcon);
        BindText("Name", OOItem2Draw.Names.Attr_ItemName);
        BindVisible("Bg", OOItem2Draw.Names.Attr_BgShow);
    }

    protected override void EventsBinding() => BindClick(".", OOItem2Draw.Names.Event_OnClick);
}
