using GameData;
using Package;

namespace Game;

/// <summary>A formation on its card.</summary>
public class PetFormationUnit : BaseUIBehaviour
{
    private const int LevelText = 510092;

    private PetDragDropBar bar;

    /// <summary>As the player has put them.</summary>
    public IEnumerable<long> Order => Places.Select(static place => place.Pet).Where(static pet => pet > 0);

    private IEnumerable<PetFormationPet> Places => bar.Items.Select(static item => item.GetComponent<PetFormationPet>()!);

    /// <param name="members">its pets in their places</param>
    /// <param name="isLimited">whether one may not come along</param>
    public void SetPetItems(IReadOnlyList<PetInfo> members, Func<Pet, bool>? isLimited = null)
    {
        foreach (var (index, place) in Places.Index())
        {
            var pet = members.ElementAtOrDefault(index);
            var row = pet == null ? null : DataReader<Pet>.Get(pet.petId);
            place.SetItem(pet, row, row != null && isLimited?.Invoke(row) == true);
        }
    }

    /// <param name="level">the role's, with which it opens</param>
    public void ShowOpen(bool isOpen, int level)
    {
        ShowPart("Open", isOpen);
        ShowPart("NotOpen", !isOpen);
        SetText("TextNotOpen", Words.Of(LevelText).Replace("{s1}", level.ToString()));
    }

    public void ShowCurrentFormationFlag(bool isShow)
    {
        ShowPart("TextCurFormation", isShow);
        ShowPart("BtnSelectFormation", !isShow);
    }

    /// <summary>Somebody else's: there is nothing to choose.</summary>
    public void ShowOnly()
    {
        bar.IsFixed = true;
        ShowPart("TextCurFormation", false);
        ShowPart("BtnSelectFormation", false);
        foreach (var place in Places)
        {
            place.ShowOnly();
        }
    }

    /// <param name="formation">makes it the one for the next fight</param>
    /// <param name="change">chooses its pets</param>
    public void SetAction(Action formation, Action change)
    {
        On("BtnSelectFormation", formation);
        On("Card", change);
        for (var place = 1; place <= PetManager.MAX_FORMATION_PET; place++)
        {
            On("PetSelect" + place, () =>
            {
                if (!bar.IsDragging)
                {
                    change();
                }
            });
        }
    }

    protected override void InitUI()
    {
        bar = FindComponent<PetDragDropBar>("Places");
        for (var place = 1; place <= PetManager.MAX_FORMATION_PET; place++)
        {
            bar.AddPetItem(FindTransform("PetSelect" + place).SceneObject);
        }
    }
}
