using GameData;

namespace Game;

/// <summary>Who meets whom: the wounds that both bring, their victories so far, and their pets.</summary>
public class GangFightMatchingFinishUI : UIBase<GangFightMatchingFinishUI>
{
    private const int WinsText = 510108;
    private const int PetPlaces = 3;

    public void RefreshUI()
    {
        if (GangFightManager.Instance.gangFightMatchRoleSummary is not { } match || EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        Show("Left", self.FixModelID, self.Name, self.Fighting, self.Lv, GangFightManager.Instance.combatWin, match.selfCurrHp, match.selfMaxHp);
        Show("Right", match.modelId, match.name, match.fighting, match.lv, match.combatWin, match.currHp, match.maxHp);
        FindComponent<DressedModel>("ImageLeftActor").Show(self.ExteriorUnit);
        FindComponent<DressedModel>("ImageRightActor").Show(ExteriorArithmeticUnit.Guess(match.modelId, match.lv));
        ShowPets("MyPet", FindOwnPets());
        ShowPets("OpponentPet", match.petInfo.Select(static (pet, place) => (place, pet.petId)));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private void Show(string side, int model, string name, long fighting, int level, int wins, int hp, int maxHp)
    {
        if (GameTables.Instance.Row<AvatarModel>(model) is { } row)
        {
            ResourceManager.SetSprite(FindComponent<Image>("SelfHead" + side), GameDataUtils.GetIcon(row.icon));
        }
        SetText("TextName" + side, name);
        SetText("TextFight" + side, $"{fighting}");
        SetText("TextWinsNum" + side, wins + Words.Of(WinsText));
        SetText("SelfLv" + side, $"{level}");
        SetText("TextHPActor" + side, $"{hp}/{maxHp}");
        FindComponent<Image>("ImageBloodActor" + side).FillAmount = hp / (float)Math.Max(1, maxHp);
    }

    /// <param name="pets">their places from 0, and their kinds</param>
    private void ShowPets(string slots, IEnumerable<(int Place, int Kind)> pets)
    {
        for (var place = 0; place < PetPlaces; place++)
        {
            ShowPart(slots + place, false);
        }
        foreach (var (place, kind) in pets)
        {
            if (place < PetPlaces && GameTables.Instance.Row<Pet>(kind) is { } row)
            {
                var slot = FindTransform(slots + place);
                ResourceManager.SetSprite(slot.Find("Icon")!.GetComponent<Image>()!, PetManagerBase.GetSelfPetIcon(row));
                ResourceManager.SetIconSprite(slot.Find("Type")!.GetComponent<Image>()!, "fight_pet_biaoshi" + row.function);
                slot.SceneObject.SetActive(true);
            }
        }
    }

    private static IEnumerable<(int Place, int Kind)> FindOwnPets()
    {
        var pets = PetManager.Instance;
        return pets.GetFormationData(pets.CurrentFormationID)?.petFormationArr?.Int64Array.Select(place => (place.index, pets.GetPetInfo(place.value)?.petId ?? 0)) ?? [];
    }
}
