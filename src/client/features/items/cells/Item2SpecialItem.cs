namespace Game;

/// <summary>A small icon with a number or a sentence behind it.</summary>
public partial class OOItem2SpecialItem : ObservableObject
{
    public string Content { get; set => Set(ref field, value); }

    public SpriteRenderer? Icon { get; set => Set(ref field, value); }
}

public class Item2SpecialItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindText("Num", OOItem2SpecialItem.Names.Attr_Content);
        BindSprite("Icon", OOItem2SpecialItem.Names.Attr_Icon);
    }
}
