using Names = Game.OOStoveBuildEquipPartCheck.Names;

namespace Game;

/// <summary>A part of the equipment that the guild's stove can make.</summary>
public partial class OOStoveBuildEquipPartCheck : ObservableObject
{
    public int id;

    /// <summary>The part's name, written as a picture.</summary>
    public SpriteRenderer? Name { get; set => Set(ref field, value); }

    public SpriteRenderer? ItemIcon { get; set => Set(ref field, value); }

    /// <summary>The same while it is chosen.</summary>
    public SpriteRenderer? ItemIconCm { get; set => Set(ref field, value); }

    public bool IsOn { get; set => Set(ref field, value); }
}

public class StoveBuildEquipPartCheck : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("Name", Names.Attr_Name);
        BindSprite("ItemIcon", Names.Attr_ItemIcon).SetNativeSize = true;
        BindSprite("ItemIconCm", Names.Attr_ItemIconCm).SetNativeSize = true;
    }

    protected override void EventsBinding() => BindToggle(".", Names.Attr_IsOn).OffWhenDisable = false;
}
