using Foundation.Core;

namespace Game;

/// <summary>An attribute with what it is now and what it will be. Any of them can have colours.</summary>
public partial class OOPetBasicAttr : ObservableObject
{
    public string Name { get; set => Set(ref field, value); }

    public string Attr01 { get; set => Set(ref field, value); }

    public string Attr02 { get; set => Set(ref field, value); }
}

public class PetBasicAttr : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindText("Name", OOPetBasicAttr.Names.Attr_Name);
        BindText("Attr01", OOPetBasicAttr.Names.Attr_Attr01);
        BindText("Attr02", OOPetBasicAttr.Names.Attr_Attr02);
    }
}
