using GameData;
using Package;

namespace Game;

/// <summary>A place in a formation: a pet, or room for one.</summary>
public class ChangePetChooseUnit : BaseUIBehaviour
{
    /// <param name="isTip">the player has a pet that could go there</param>
    public void Show(PetInfo? pet, bool isTip)
    {
        var row = pet == null ? null : DataReader<Pet>.Get(pet.petId);
        ShowPart("HavePet", row != null);
        ShowPart("ImageTip", row == null && isTip);
        ShowPart("ImageLimit", row != null && PetManagerBase.IsPetLimit(row));
        if (row != null)
        {
            SetItem(row, pet!);
        }
    }

    private void SetItem(Pet dataPet, PetInfo petinfo)
    {
        ResourceManager.SetSprite(FindComponent<Image>("ImageFrame"), PetManager.GetPetFrame01(petinfo.star));
        ResourceManager.SetSprite(FindComponent<Image>("ImageFramePet"), PetManager.GetPetFrame02(petinfo.star));
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), PetManagerBase.GetSelfPetIcon2(dataPet));
    }
}
