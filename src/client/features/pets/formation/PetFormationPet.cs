using GameData;
using Package;

namespace Game;

/// <summary>A place of a formation with the pet that stands there.</summary>
public class PetFormationPet : BaseUIBehaviour
{
    /// <summary>Who stands there; 0 for nobody.</summary>
    public long Pet { get; private set; }

    /// <summary>Nobody can be put there.</summary>
    public void ShowOnly() => ShowPart("Plus", false);

    /// <param name="petInfo">null leaves the place empty</param>
    /// <param name="islimit">it may not come along</param>
    public void SetItem(PetInfo? petInfo, Pet? dataPet, bool islimit)
    {
        AwakeBase(Foundation.Core.Databinding.BindingContext.BindingContextMode.None, false);
        var isHave = petInfo != null && dataPet != null;
        Pet = isHave ? petInfo!.id : 0;
        ShowPart("HavePet", isHave);
        ShowPart("NoPet", !isHave);
        ShowPart("ImageLimit", isHave && islimit);
        if (isHave)
        {
            ResourceManager.SetSprite(FindComponent<Image>("ImageFrame"), PetManager.GetPetFrame01(petInfo!.star));
            ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), PetManagerBase.GetSelfPetIcon2(dataPet!));
            ResourceManager.SetSprite(FindComponent<Image>("ImageQuality"), PetManager.GetPetQualityIcon(petInfo.star));
            SetText("TextName", Words.Of(dataPet!.name));
            SetText("TextLV", "Lv" + petInfo.lv);
            SetText("TextPower", petInfo.publicBaseInfo.simpleInfo.Fighting.ToString());
        }
    }
}
