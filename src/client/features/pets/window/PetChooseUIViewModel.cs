/*
 * Builds the rows of the pet list from the player's pets and the table rows of those still to be
 * had. RefreshPets makes one OOPetChooseUnit for each pet, sorts them, and cuts them into
 * OOPetChooseItems of up to three. The units are snapshots without setters, so a change to a pet
 * shows after the next RefreshPets. A press on a unit hands its pet to PetBasicUIViewModel, which
 * must exist by then.
 */
using GameData;

namespace Game;

/// <summary>The list of pets: the player's own, and below them those that he could have.</summary>
public partial class PetChooseUIViewModel : ViewModelBase
{
    private const int InLine = 3;

    /// <summary>The rows of three that the list shows.</summary>
    public ObservableCollection<OOPetChooseItems> PetChooseLines { get; } = [];

    private static PetManager Pets => PetManager.Instance;

    /// <summary>Sorts them anew. Who browses goes by the same order.</summary>
    public void RefreshPets()
    {
        // Union drops the ids that both sources have, and OfType drops ids without a table row.
        // PetId comes last in the order so that equal pets don't change places between refreshes.
        // ToLookup runs the query once and keeps the order within both groups; a group without
        // pets reads as empty, not as an error.
        var pets = Pets.MaplistPet.Values.Select(static pet => pet.petId).Union(Pets.GetLevelPassPets().Select(static row => (int)row.id))
            .Select(static id => GameTables.Instance.Row<Pet>(id)).OfType<Pet>()
            .Select(static row => new OOPetChooseUnit(row))
            .OrderByDescending(static pet => pet.IsActivation)
            .ThenByDescending(static pet => pet.PetUpgradeLevel)
            .ThenByDescending(static pet => pet.BattleFighting)
            .ThenBy(static pet => pet.PetId)
            .ToLookup(static pet => pet.IsActivation);
        PetManager.PetActiveIds.Clear();
        // Holds the owned pets' unique ids, not their table ids, in the order of the list.
        PetManager.PetActiveIds.AddRange(pets[true].Select(static pet => pet.PetUID));
        PetChooseLines.Clear();
        AddLines(pets[true]);
        if (pets[false].Any())
        {
            // The dividing line is a row of its own without units. With 7 owned pets and 2 others
            // the rows hold 3, 3 and 1, then the line, then 2.
            PetChooseLines.Add(new OOPetChooseItems { LineRegion = true });
            AddLines(pets[false]);
        }
        PetBasicUIViewModel.Instance?.SubFormationBadge = Pets.CheckAllCanFormation();
    }

    protected override void AddListeners() => Listen(PetManager.MEventNames.RefreshPets, () =>
    {
        // A hidden window skips the work; the view's UpdateDataUI calls RefreshPets as well.
        if (IsActiveAndEnabled)
        {
            RefreshPets();
        }
    });

    private void AddLines(IEnumerable<OOPetChooseUnit> pets) => PetChooseLines.Add(pets.Chunk(InLine).Select(static line => new OOPetChooseItems { Items = new(line) }));
}

/// <summary>A row of three, or the line above those that the player lacks.</summary>
public partial class OOPetChooseItems : ObservableObject
{
    public ObservableCollection<OOPetChooseUnit> Items { get; init; } = [];

    public bool LineRegion { get; init; }
}

/// <summary>A pet of the list.</summary>
public partial class OOPetChooseUnit : ObservableObject
{
    /// <summary>
    /// Takes what the player's pet says if he has it, else the table row. PetUID has to be set
    /// before InFormation and PetIconHSV, which read it, the latter through IsActivation.
    /// </summary>
    public OOPetChooseUnit(Pet row)
    {
        var pets = PetManager.Instance;
        var pet = pets.GetOwnPet((int)row.id);
        var star = pet?.star ?? Math.Max(1, row.initStar);
        // A lacked pet asks for the fragments of its first star level, an owned one for those of
        // the next: initStar 0 asks for 1, an owned pet with 3 stars asks for 4.
        var (fragment, count) = Rules.PetGrowth.FragmentsFor(row, pet == null ? star : star + 1);
        (PetId, PetUID, PetUpgradeLevel) = ((int)row.id, pet?.id ?? 0, star);
        BattleFighting = pet?.publicBaseInfo.simpleInfo.Fighting ?? 0;
        BadgeTip = pet == null ? pets.CheckCanActivate(row) : pets.CheckPetBadge(pet);
        InFormation = pets.IsInFormation(PetUID);
        Level = pet == null ? "" : "Lv" + pet.lv;
        PetName = PetManager.GetPetName(row, star);
        MatNum = fragment > 0 && (pet != null || count > 0) ? $"{BackpackManager.Instance.OnGetGoodCount(fragment)}/{count}" : "";
        GetTip = pet == null && row.getTip > 0 ? Words.Of(row.getTip) : "";
        PetIcon = PetManagerBase.GetSelfPic(row);
        PetIconHSV = IsActivation ? ImageColorMgr.HSVId.Normal : ImageColorMgr.HSVId.WhiteBlack;
        PetIconBg = PetManager.GetPetFrame01(star);
        PetStar = PetManager.GetPetQualityIcon(star);
    }

    /// <summary>0 for one that the player lacks.</summary>
    public long PetUID { get; }

    public int PetId { get; }

    public int PetUpgradeLevel { get; }

    public long BattleFighting { get; }

    public bool IsActivation => PetUID > 0;

    public SpriteRenderer? PetIcon { get; }

    public int PetIconHSV { get; }

    public SpriteRenderer? PetIconBg { get; }

    public SpriteRenderer? PetStar { get; }

    public string PetName { get; }

    public string Level { get; }

    /// <summary>Fragments for the next star.</summary>
    public string MatNum { get; }

    /// <summary>There is a next star that takes some.</summary>
    public bool MatVisibility => MatNum.Length > 0;

    /// <summary>How one gets it.</summary>
    public string GetTip { get; }

    public bool BadgeTip { get; }

    public bool InFormation { get; }

    /// <summary>
    /// For a lacked pet PetUID is 0, so PetId is what tells which one was pressed.
    /// </summary>
    public void OnBtnChoosed()
    {
        PetBasicUIViewModel.Instance!.ShowSelectedPetInfo(PetUID, PetId);
        PetBasicUIViewModel.Instance.SubPanelPetInfo = true;
        if (!IsActivation)
        {
            PetBasicUIViewModel.Instance.FnBtnUpgrade = true;
        }
    }
}
