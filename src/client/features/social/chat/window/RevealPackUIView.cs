namespace Game;

/// <summary>What the bag holds that a message can show. Ticked things go with the next one.</summary>
public class RevealPackUIView : UIBase<RevealPackUIView>
{
    protected override void DataBinding()
    {
        BindList("Items", nameof(Item2Check), RevealPackUIViewModel.Names.Attr_Item2Checks);
        BindVisible("Nothing", RevealPackUIViewModel.Names.Attr_IsEmpty);
    }
}
