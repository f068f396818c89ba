using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>What can be done for the pets now: for the red dots, for the advice on power, and for the ways that lead there.</summary>
public partial class PetManager
{
    // Milliseconds.
    private const int FirstLook = 15000;
    private const int NextLook = 10000;

    /// <summary>Fewer pieces of food than this are no reason to go there.</summary>
    private const int FoodWorthAVisit = 20;

    /// <summary>Pieces of food that the pets take.</summary>
    public List<int> ExpItemIds => field ??=
        [.. (GameTables.Instance.Row<CChongWuSheZhi>("upgradeCost")?.time ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static id => int.Parse(id, CultureInfo.InvariantCulture))];

    /// <summary>A way has led into the window: its way back leads out again at once.</summary>
    public bool IsFromLink { get; set; }

    /// <summary>The pets are being chosen for a fight, which may bar some.</summary>
    public bool IsFormationFromInstance { get; set; }

    /// <summary>Also tells the advisor which ways are open.</summary>
    public bool CheckBadge()
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: false })
        {
            return false;
        }
        var (canUpgrade, canJoin) = (CheckAllCanUpgrade(), CheckAllCanFormation());
        Advise(PromoteWayType.PetUpgrade, canUpgrade);
        Advise(PromoteWayType.PetLevelUp, CheckFormationCanLevelUp());
        Advise(PromoteWayType.PetFormation, canJoin);
        return canUpgrade || canJoin || CheckAllCanActivate() || MaplistPet.Values.Any(CheckPetBadge);

        static void Advise(PromoteWayType way, bool isOpen) => StrongerManager.Instance.UpdatePromoteWayDic((int)way, isOpen);
    }

    public bool CheckPetBadge(PetInfo petInfo) => CheckCanUpgrade(petInfo) || CheckCanLevelUp(petInfo) || CheckCanWaken(petInfo) || CheckCanSkillUp(petInfo.petId);

    public bool CheckAllCanUpgrade()
    {
        var pet = MaplistPet.Values.FirstOrDefault(CheckCanUpgrade);
        if (pet != null)
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.PetUpStarOn, pet.petId);
        }
        return pet != null;
    }

    /// <summary>There are fragments for its next star.</summary>
    public bool CheckCanUpgrade(PetInfo? petInfo) => SystemOpenManager.IsSystemOn(SystemID.PetUpgrade) && RowOf(petInfo) is { } row && HasFragmentsFor(row, petInfo!.star + 1);

    public bool CheckCanLevelUp(PetInfo? petInfo) => petInfo != null && petInfo.lv < EntityWorld.Instance.EntSelf?.Lv && !IsPetMaxLevel(petInfo.lv) && IsExpItemReachTip();

    public bool CheckFormationCanLevelUp() => GetCurrentPetFormation().Exists(pet => CheckCanLevelUp(GetPetInfo(pet)));

    public bool IsExpItemReachTip() => ExpItemIds.Sum(static food => BackpackManager.Instance.OnGetGoodCount(food)) > FoodWorthAVisit;

    public bool CheckCanSkillUp(int petId) => PetEvoGlobal.IsSkillsCanLvUp(petId);

    /// <summary>There are stones for its next slot.</summary>
    public bool CheckCanWaken(PetInfo? petInfo) => petInfo is { star: >= PetGrowth.AwakeningStar }
        && PetGrowth.SlotOf(GameTables.Instance, petInfo.petId, petInfo.holeNum + 1) is { } slot
        && BackpackManager.Instance.OnGetGoodCount(slot.itemId) >= slot.itemNum;

    public bool CheckCanWaken(int petId) => CheckCanWaken(GetPetInfoById(petId));

    /// <summary>A pet that the player lacks can be called from its fragments.</summary>
    public bool CheckAllCanActivate()
    {
        var row = GetLevelPassPets().Find(CheckCanActivate);
        if (row != null)
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.PetActivateOn, (int)row.id);
        }
        return row != null;
    }

    public bool CheckCanActivate(Pet row) => GetOwnPet((int)row.id) == null && !PetGrowth.ComesByItself(row) && HasFragmentsFor(row, Math.Max(PET_INIT_STAR, row.initStar));

    /// <summary>There is room in the next fight for a pet that stays at home.</summary>
    public bool CheckAllCanFormation() => GetCurrentPetFormation().Count is < MAX_FORMATION_PET and var going && going < CountUsablePets();

    public void Jump2Formation(bool fromInstance)
    {
        IsFormationFromInstance = fromInstance;
        Jump(static window => window.SubPanelFormation = true);
    }

    public void Jump2PetLevelUI() => JumpToPet(GetDefaultPetId(), static window => window.FnBtnLevel = true);

    public void Jump2PetUpgradeUI() => JumpToPet(GetUpgradeDefaultPetID(), static window => window.FnBtnUpgrade = true);

    public void Jump2PetSkillUI() => JumpToPet(GetDefaultPetId(), static window => window.FnBtnSkillEvo = true);

    /// <summary>The first one of the player's.</summary>
    public int GetDefaultPetId() => (int)(GetLevelPassPets() is var shown && shown.Find(row => GetPetInfoById((int)row.id) != null) is { } own ? own.id : shown.FirstOrDefault()?.id ?? 0);

    /// <summary>One for which there are fragments.</summary>
    public int GetUpgradeDefaultPetID() =>
        MaplistPet.Values.FirstOrDefault(CheckCanUpgrade)?.petId ?? (int)(GetLevelPassPets().Find(CheckCanActivate)?.id ?? (uint)GetDefaultPetId());

    private static bool HasFragmentsFor(Pet row, int star) =>
        PetGrowth.FragmentsFor(row, star) is { Item: > 0 } price && BackpackManager.Instance.OnGetGoodCount(price.Item) >= price.Count;

    private void JumpToPet(int petId, Action<PetBasicUIViewModel> open) => Jump(window =>
    {
        window.ShowSelectedPetInfo(GetPetInfoById(petId)?.id ?? 0, petId);
        window.SubPanelPetInfo = true;
        open(window);
    });

    private void Jump(Action<PetBasicUIViewModel> open) => LinkNavigationManager.OpenPetUI(() =>
    {
        IsFromLink = true;
        if (PetBasicUIViewModel.Instance is { } window)
        {
            open(window);
        }
    });
}
