using GameData;

namespace Game;

/// <summary>A pet has awakened to a new look.</summary>
public class PetWakenUI : PetShowUI<PetWakenUI>
{
    private const int AwakeningEffect = 918;
    private const uint Light = 1500;
    private const int TipText = 296610109;
    private const int Awakened = 100;

    public static void OpenPetWakenUI(int petId, int star) =>
        OpenView()?.RefreshUI(petId, star);

    public void RefreshUI(int petId, int star)
    {
        var row = DataReader<Pet>.Get(petId)!;
        var model = PetManagerBase.GetSelfPetModel(row);
        SetText("PetTip", Words.Of(TipText, star));
        SetText("PetName", Pets.GetPetName(row, true));
        PanelWakenUI.SetStars(FindTransform("StarsGroup"), star);
        ShowTalent(PetManager.GetActiveNatural(row, star + Awakened));
        PetBasicUIViewModel.Instance?.ShowPetModel();
        EventDispatcher.Broadcast(PetManager.MEventNames.RefreshPetModel, PetBasicUIViewModel.PetUID, model);
        Enter(row, model, AwakeningEffect, Light);
    }
}
