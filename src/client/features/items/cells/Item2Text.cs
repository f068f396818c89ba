namespace Game;

/// <summary>A line of text in a list.</summary>
public partial class OOItem2Text : ObservableObject
{
    public string Content { get; set => Set(ref field, value); }
}

public class Item2Text : BaseUIBehaviour
{
    protected override void DataBinding() => BindText("Item2Text", OOItem2Text.Names.Attr_Content);
}
