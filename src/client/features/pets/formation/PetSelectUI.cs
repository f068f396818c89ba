using GameData;
using Package;

namespace Game;

/// <summary>Up to three pets, for a formation or for an errand. Their order is that of the presses.</summary>
public class PetSelectUI : UIBase<PetSelectUI>
{
    private const int LevelText = 510112;
    private const int FullText = 505132;
    private const int FullOfErrandText = 513702;
    private const int QuestionTitle = 510101;
    private const int FewText = 510095;

    private ListPool cells;
    private List<PetInfo> listPetsShow = [];
    private List<long> listPetsSelected = [];
    private Mode mMode;
    private int m_formationId;

    public enum Mode
    {
        Instance = 0,
        PetTask = 1,
    }

    private static PetManager Pets => PetManager.Instance;

    public void RefreshUIIsInstance(int formationId)
    {
        (mMode, m_formationId) = (Mode.Instance, formationId);
        Show(Pets.MaplistPet.Values, Pets.GetMembers(formationId));
    }

    /// <param name="listPets">kinds of those that are chosen already</param>
    public void RefreshUIIsPetTask(List<int> listPets)
    {
        mMode = Mode.PetTask;
        Show(Pets.MaplistPet.Values.Where(static pet => !PetTaskManager.Instance.IsInFormation(pet.petId)), listPets.ConvertAll(static pet => Pets.GetPetInfoById(pet)?.id ?? 0));
    }

    protected override void InitUI()
    {
        base.InitUI();
        cells = FindComponent<ListPool>("GridChoosePet");
        On("BtnConfirm", OnClickBtnConfirm);
    }

    /// <summary>The server has taken the new formation.</summary>
    protected override void AddListeners() => Listen(PetManager.MEventNames.PetFormationHaveChange, () =>
    {
        if (isVisible)
        {
            Close();
        }
    });

    /// <summary>It stands above the view that asks for pets.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private static bool IsLimited(int pet) => Pets.IsFormationFromInstance && DataReader<Pet>.Get(pet) is { } row && PetManagerBase.IsPetLimit(row);

    private bool IsRecommended(PetInfo pet) => mMode == Mode.PetTask && PetTaskFormationUIView.Instance?.IsRecommend(pet.petId) == true;

    /// <summary>Whom it suits first, then the stronger ones.</summary>
    private void Show(IEnumerable<PetInfo> pets, List<long> chosen)
    {
        listPetsShow = [.. pets.OrderByDescending(IsRecommended).ThenByDescending(static pet => pet.publicBaseInfo.simpleInfo.Fighting)];
        listPetsSelected = chosen.FindAll(id => listPetsShow.Exists(pet => pet.id == id));
        ShowPart("NoPets", listPetsShow.Count == 0);
        cells.Create(listPetsShow.Count, index =>
        {
            var (cell, pet) = (cells.GetItemComponent<PetID>(index), listPetsShow[index]);
            cell.SceneObject.Name = "Item_" + pet.petId;
            cell.petInfo = pet;
            cell.SetItem(DataReader<Pet>.Get(pet.petId), pet);
            cell.ShowLimit(IsLimited(pet.petId));
            cell.SetRecommend(IsRecommended(pet));
            cell.Selected = listPetsSelected.Contains(pet.id);
            cell.GetComponentInChildren<ButtonCustom>()!.onClickCustom = _ => OnClickPetChoose(cell);
        });
    }

    private void OnClickPetChoose(PetID cell)
    {
        var pet = cell.petInfo!;
        if (listPetsSelected.Remove(pet.id))
        {
            cell.Selected = false;
        }
        else if (DataReader<Pet>.Get(pet.petId) is { fightRoleLv: var level } && EntityWorld.Instance.EntSelf?.Lv < level)
        {
            Toast.Show(Words.Of(LevelText).Replace("{s1}", level.ToString()));
        }
        else if (listPetsSelected.Count >= PetManager.MAX_FORMATION_PET)
        {
            Toast.Show(mMode == Mode.Instance ? FullText : FullOfErrandText);
        }
        else if (mMode == Mode.Instance && IsLimited(pet.petId))
        {
            InstanceManagerUI.ShowLimitMessage();
        }
        else
        {
            listPetsSelected.Add(pet.id);
            cell.Selected = true;
        }
    }

    private void OnClickBtnConfirm()
    {
        if (mMode == Mode.PetTask)
        {
            Close();
            PetTaskFormationUIView.Instance?.SendPetFormation(listPetsSelected);
        }
        else if (listPetsSelected.Exists(static id => IsLimited(Pets.GetPetInfo(id)?.petId ?? 0)))
        {
            InstanceManagerUI.ShowLimitMessage();
        }
        else if (listPetsSelected.Count < PetManager.MAX_FORMATION_PET && listPetsShow.Count >= PetManager.MAX_FORMATION_PET)
        {
            Dialog.Ask(FewText, Send, title: QuestionTitle);
        }
        else
        {
            Send();
        }
    }

    private void Send() => Pets.SendMsgPetFormation(m_formationId, listPetsSelected);
}
