namespace Game;

/// <summary>Shows an item of the model in its <see cref="ItemCell"/>, by the item's number.</summary>
public class ItemCellBinder : BindingBase
{
    public BindingInfo ItemBinding = new();

    public override void InitBinding()
    {
        var cell = GetComponent<ItemCell>()!;
        ItemBinding.Action = value => cell.Show((int)value!);
    }
}
