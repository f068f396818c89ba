/*
 * Binds widgets to view model attributes by name, in three layers: the window holds a list of
 * rows, a row holds a list of units, and a unit shows one pet. Nothing is computed here; the
 * values come from PetChooseUIViewModel and the objects it makes. UpdateDataUI has that view model
 * build the rows anew, and a press on a unit goes to its OnBtnChoosed.
 */
using Names = Game.PetChooseUIViewModel.Names;

namespace Game;

public class PetChooseUIView : UIBase<PetChooseUIView>
{
    private const float NormalSpacing = 184;

    protected override void DataBinding()
    {
        var list = Bind<ListViewBinder>("ListScroll");
        list.PrefabName = WidgetName.PetChooseUnits;
        list.m_spacing = NormalSpacing;
        list.SourceBinding.MemberName = Names.Attr_PetChooseLines;
    }

    protected override void UpdateDataUI() => GetComponent<PetChooseUIViewModel>()!.RefreshPets();
}

/// <summary>A row of the list.</summary>
public class PetChooseItems : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindList("List", WidgetName.PetChooseUnit, OOPetChooseItems.Names.Attr_Items);
        BindVisible("LineRegion", OOPetChooseItems.Names.Attr_LineRegion);
    }
}

public class PetChooseUnit : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("PetIcon", OOPetChooseUnit.Names.Attr_PetIcon).HSVBinding.MemberName = OOPetChooseUnit.Names.Attr_PetIconHSV;
        // Shares the icon's HSV attribute, so that picture and background lose their colour
        // together for a pet that the player lacks.
        BindSprite("PetIconBg", OOPetChooseUnit.Names.Attr_PetIconBg).HSVBinding.MemberName = OOPetChooseUnit.Names.Attr_PetIconHSV;
        BindSprite("PetStar", OOPetChooseUnit.Names.Attr_PetStar);
        BindText("PetName", OOPetChooseUnit.Names.Attr_PetName);
        BindText("Level", OOPetChooseUnit.Names.Attr_Level);
        BindText("ChipMatNum", OOPetChooseUnit.Names.Attr_MatNum);
        BindText("GetTip", OOPetChooseUnit.Names.Attr_GetTip);
        BindVisible("ChipIcon", OOPetChooseUnit.Names.Attr_MatVisibility);
        BindVisible("BadgeTip", OOPetChooseUnit.Names.Attr_BadgeTip);
        BindVisible("InFormation", OOPetChooseUnit.Names.Attr_InFormation);
        // Gives the object a name made of the prefix and the pet's id, so that a unit can be told
        // by its pet and not by its place.
        var name = Bind<RenameBinder>(".");
        name.prefix = "Item_";
        name.RenameBinding.MemberName = OOPetChooseUnit.Names.Attr_PetId;
    }

    protected override void EventsBinding() => BindClick(".", OOPetChooseUnit.Names.Event_OnBtnChoosed);
}
