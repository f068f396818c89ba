/*
 * Sends the player's requests to compose, raise, feed and reset pets, and takes the server's
 * answers. Star and level requests go through Remember, which copies the pet into TempOldPetInfo
 * before sending, so that the answer can show old against new. An answer that carries a pet is put
 * into MaplistPet by Store before the window is told to redraw. A reset takes two rounds:
 * SendPresResetPetLv fetches the price, AskReset shows it, and a yes there sends SendResetPetLv.
 */
using Package;
using Records;

namespace Game;

/// <summary>Pets from fragments, their levels and their stars.</summary>
public partial class PetManager
{
    private const int Busy = 530598;
    private const int ResetQuestion = 530114;
    private const int ResetTitle = 530115;
    private const int ResetDoneTitle = 530116;
    private const int ResetDone = 530117;
    private const int WaitsForOwnerText = 727119;

    /// <summary>As it was when its level or star was asked for.</summary>
    private PetInfo? TempOldPetInfo;

    /// <summary>A level or star is on its way; nothing more is asked until then.</summary>
    public static bool IsGrowing => IsUnderWay<PetUpStarReq>() || IsUnderWay<PetLevelUpReq>();

    public void SendComposePet(int _petId) => VitalSend(new ComposePetReq { toPetId = _petId });

    public void SendPetUpStar(long petUid)
    {
        // Both kinds of request share TempOldPetInfo, so a second one sent early would overwrite
        // the copy that the first answer needs.
        if (IsGrowing)
        {
            Toast.Show(Busy);
        }
        else if (Remember(petUid))
        {
            VitalSend(new PetUpStarReq { petUUId = petUid });
        }
    }

    /// <summary>How strong it would be.</summary>
    public void SendPresPetUpStar(long petUid) => Ask(new PresPetUpStarReq { petUUId = petUid });

    /// <summary>Feeds the pet of the window, or says where there is food.</summary>
    /// <param name="level">how many pieces</param>
    public void LevelUp(int itemId, int level)
    {
        if (BackpackManager.Instance.OnGetGoodCount(itemId) < 1)
        {
            LinkNavigationManager.ItemNotEnoughToLink(itemId, true, null, true);
            return;
        }
        // The role's level goes into the check too. A pet that isn't in MaplistPet skips it, and
        // Remember then stops the request.
        if (MaplistPet.GetValueOrDefault(PetBasicUIViewModel.PetUID) is { } pet && PetGrowth.IsFull(GameTables.Instance, pet.lv, pet.exp, EntityWorld.Instance.EntSelf!.Lv))
        {
            OOPetEXPUnit.IsCancelDown = true;
            Toast.Show(WaitsForOwnerText);
            return;
        }
        SendUpgradeLevel(PetBasicUIViewModel.PetUID, itemId, level);
    }

    public void SendUpgradeLevel(long petUid, int itemId, int level)
    {
        // Unlike a star request, this one is dropped without a message while another waits;
        // IsGrowing comes first so that Remember doesn't touch the waiting copy.
        if (!IsGrowing && Remember(petUid))
        {
            VitalSend(new PetLevelUpReq { petUUId = petUid, itemId = itemId, levelTimes = level });
        }
    }

    /// <summary>Asks what it would cost to begin anew; the player is asked then.</summary>
    public void SendPresResetPetLv(long petUid) => VitalSend(new PresResetPetLvReq { petUUId = petUid });

    public void SendResetPetLv(long petUid) => VitalSend(new ResetPetLvReq { petUUId = petUid });

    public void SendChangeMainCityFollowPet(long id) => VitalSend(new ChangeMainCityFollowPetReq { petUUId = id });

    private static string GetItemString(List<ItemBriefInfo> items) =>
        string.Join(", ", items.Select(static item => $"{GameDataUtils.GetItemName(item.cfgId)}x{item.count}"));

    private bool Remember(long petUid)
    {
        // An unknown id, or a pet that is only tried, clears the copy and gives false, so the
        // callers send nothing.
        TempOldPetInfo = MaplistPet.GetValueOrDefault(petUid) is { } pet ? RecordCodec.Clone(pet) : null;
        return TempOldPetInfo != null;
    }

    private void OnComposePetRes(ComposePetRes down)
    {
        if (down.petInfo is not { } pet)
        {
            return;
        }
        Store(pet);
        // GetLinkPet walks this list by position, so an id must stand in it once.
        if (!PetActiveIds.Contains(pet.id))
        {
            PetActiveIds.Add(pet.id);
        }
        JustObtainPetNty(new ObtainPet(pet.petId, pet.star), null);
        Window?.ShowSelectedPetInfo(pet.id, pet.petId);
    }

    private void OnPetUpStarRes(PetUpStarRes down)
    {
        if (down.petInfo is { } pet)
        {
            Store(pet);
            SuccessPanelOfPetStarUp(TempOldPetInfo, pet);
            Window?.ShowSelectedPetInfo();
        }
    }

    private void OnPetLevelUpRes(PetLevelUpRes down)
    {
        if (down.petInfo is { } pet)
        {
            Store(pet);
            // Without a copy the new pet is compared with itself.
            Window?.ShowGrown(TempOldPetInfo ?? pet, pet);
        }
    }

    /// <summary>
    /// Takes the id from the quote, as the window may show another pet by the time the player says
    /// yes.
    /// </summary>
    private void AskReset(PresResetPetLvRes quote) => Dialog.Ask(
        Words.Of(ResetQuestion, quote.needDiamond, GetItemString(quote.items)),
        () => SendResetPetLv(quote.petUUId),
        title: ResetTitle);

    private void OnResetPetLvRes(ResetPetLvRes down)
    {
        if (down.petInfo is { } pet)
        {
            Store(pet);
            Window?.ShowSelectedPetInfo();
        }
        Dialog.Tell(Words.Of(ResetDone, GetItemString(down.items)), title: ResetDoneTitle);
    }
}
