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
    /// <summary>For lines that no list fills.</summary>
    public void Show(string name, string now, string next)
    {
        SetText("Name", name);
        SetText("Attr01", now);
        SetText("Attr02", next);
        ShowPart("Arrow", now.Length > 0 && next.Length > 0);
    }

    protected override void DataBinding()
    {
        BindText("Name", OOPetBasicAttr.Names.Attr_Name);
        BindText("Attr01", OOPetBasicAttr.Names.Attr_Attr01);
        BindText("Attr02", OOPetBasicAttr.Names.Attr_Attr02);
    }
}
