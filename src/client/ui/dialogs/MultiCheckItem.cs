/*
 * One option of the tick list and the row that shows it; MultiCheckUIViewModel creates the options
 * and reads IsOn back by id.
 */
namespace Game;

/// <summary>An option that can be ticked.</summary>
public partial class OOMultiCheckItem : ObservableObject
{
    /// <summary>
    /// Not bound to a control, so a change notifies nobody.
    /// </summary>
    public int id;

    public string Name { get; set => Set(ref field, value); }

    public bool IsOn { get; set => Set(ref field, value); }
}

public class MultiCheckItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindText("ItemName", OOMultiCheckItem.Names.Attr_Name);
        BindToggle("Item", OOMultiCheckItem.Names.Attr_IsOn).OffWhenDisable = false;
    }
}
