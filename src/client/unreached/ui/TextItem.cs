namespace Game;

/// <summary>A row of a list that is only text.</summary>
public class TextObservableItem : ObservableObject
{
    public string Content { get; set; }
}

public class TextItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        base.DataBinding();
        BindText(Name, nameof(TextObservableItem.Content));
    }
}
