namespace Game;

/// <summary>The formations of another player's pets.</summary>
public class RoleShowPetFormationUI : UIBase<RoleShowPetFormationUI>
{
    public void RefreshUI()
    {
        var opened = PetManagerBase.GetFormationLvs();
        for (var i = 0; FindIfExist("Formation" + (i + 1)) is { } card; i++)
        {
            var unit = card.GetComponent<PetFormationUnit>()!;
            unit.AwakeBase(BindingContext.BindingContextMode.None, false);
            unit.ShowOnly();
            var level = opened.ElementAtOrDefault(i);
            unit.ShowOpen(RoleShowUIViewModel.Instance?.level >= level, level);
            unit.SetPetItems(RoleShowUIViewModel.Instance?.GetPets(i) ?? []);
        }
    }
}
