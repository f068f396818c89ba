using GameData;

namespace Game;

/// <summary>A pet has come to the player. Several are shown one after another.</summary>
public class PetObtainUIView : PetShowUI<PetObtainUIView>
{
    private const int ObtainEffect = 919;
    private const uint Light = 950;
    private const int TipText = 500116; // the next one when it takes the place of the old one

    public void SetPetInfo(PetManager.ObtainPet pet)
    {
        var row = DataReader<Pet>.Get(pet.petId)!;
        SetText("PetName", PetManager.GetPetName(row, pet.obtain_star));
        ResourceManager.SetSprite(FindComponent<Image>("PetStar"), PetManager.GetPetQualityIcon(pet.obtain_star));
        SetText("TipName", pet.exist ? Words.Of(pet.replace ? TipText + 1 : TipText, pet.petName, PetManager.GetReturnFragment(row, pet.decompose_star)) : "");
        Enter(row, PetManagerBase.GetPlayerPetModel(row, pet.obtain_star, 0), ObtainEffect, Light);
    }

    protected override void OnConfirm()
    {
        if (Pets.CheckObtainPetNty(false))
        {
            return;
        }
        base.OnConfirm();
        Pets.mPetObtainUIFinishedCallback?.Invoke();
        EventDispatcher.Broadcast(EventNames.OnClosePetObtainUI);
    }
}
