using GameData;
using Package;

namespace Game;

/// <summary>Which pet shall work in a mine: all that work in none yet, the strongest first.</summary>
public class ElementInstancePetChooseUI : UIBase<ElementInstancePetChooseUI>
{
    private ListPool GridChoosePet;
    private List<PetInfo> mPetInfos = [];
    private PetID? petSelected;
    private string currentBlockID = "";

    public static void Open(string blockID)
    {
        if (OpenView() is { } view)
        {
            view.currentBlockID = blockID;
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        GridChoosePet = FindComponent<ListPool>("GridChoosePet");
        OnSingle("BtnConfirm", OnClickBtnConfirm);
    }

    protected override void AddListeners() => Listen(EventNames.OnGetSelectPetToMiningRes, () =>
    {
        if (isVisible)
        {
            Close();
        }
    });

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        petSelected = null;
        var working = ElementInstanceManager.Instance.m_elementCopyLoginPush?.minePetInfos ?? [];
        mPetInfos = [.. PetManager.Instance.MaplistPet.Values
            .Where(pet => !working.Exists(mine => mine.petId == pet.id))
            .OrderByDescending(static pet => DataReader<Pet>.Get(pet.petId)?.summonEnergy)];
        ShowPart("NoPets", mPetInfos.Count == 0);
        GridChoosePet.Create(mPetInfos.Count, index => Fill(GridChoosePet.GetItemComponent<PetID>(index), mPetInfos[index]));
    }

    private void Fill(PetID item, PetInfo pet)
    {
        item.petInfo = pet;
        item.SetItem(DataReader<Pet>.Get(pet.petId), pet);
        item.Selected = false;
        item.GetComponentInChildren<ButtonCustom>()!.onClickCustom = _ => OnClickPetChoose(item);
    }

    /// <summary>A second press takes the choice back.</summary>
    private void OnClickPetChoose(PetID item)
    {
        petSelected?.Selected = false;
        petSelected = petSelected == item ? null : item;
        petSelected?.Selected = true;
    }

    private void OnClickBtnConfirm()
    {
        if (petSelected?.petInfo is { } pet)
        {
            ElementInstanceManager.Instance.SendSelectPetToMiningReq(currentBlockID, pet.id);
        }
        else
        {
            Close();
        }
    }
}
