using Package;

namespace Game;

/// <summary>The player's pets, and what the server says of them.</summary>
public partial class PetManager : BaseSubSystemManager
{
    public const int PET_INIT_LEVEL = 1;
    public const int PET_INIT_STAR = 1;
    public const int PET_MAX_STAR = 9;
    public const int MAX_FORMATION_PET = 3;

    private PetExtraInfos? m_ExtraInfos;

    public static PetManager Instance { get; } = new();

    /// <summary>Ids of the player's pets in the order of their list.</summary>
    public static List<long> PetActiveIds { get; } = [];

    /// <summary>The pets that the player has, by their ids.</summary>
    public Dictionary<long, PetInfo> MaplistPet { get; } = [];

    /// <summary>The groups in which they go into fights.</summary>
    public List<PetFormation> Formation { get; } = [];

    /// <summary>The group for the next one.</summary>
    public int CurrentFormationID { get; private set; } = 1;

    /// <summary>What awakening stones can be exchanged for.</summary>
    public List<PetAwakanFragmentExchangeInfo> FragmentExchangeList { get; } = [];

    /// <summary>The window, while it is open.</summary>
    private static PetBasicUIViewModel? Window => PetBasicUIViewModel.Instance is { IsActiveAndEnabled: true } window ? window : null;

    /// <summary>Also the one that is only tried.</summary>
    public PetInfo? GetPetInfo(long uid) => MaplistPet.GetValueOrDefault(uid) ?? m_experiencePets?.Find(pet => pet.id == uid);

    /// <param name="petId">its kind, of which a player has one at most</param>
    public PetInfo? GetPetInfoById(int petId) => GetOwnPet(petId) ?? m_experiencePets?.Find(pet => pet.petId == petId);

    /// <summary>The player's own one of this kind.</summary>
    public PetInfo? GetOwnPet(int petId) => MaplistPet.Values.FirstOrDefault(pet => pet.petId == petId);

    public bool IsFollow(long uuid) => m_ExtraInfos?.petUUId == uuid;

    /// <summary>The one before or behind this one in the list, which begins anew at its ends. 0 for a pet that isn't in it.</summary>
    public long GetLinkPet(long currentUId, bool next) => PetActiveIds.IndexOf(currentUId) is >= 0 and var index
        ? PetActiveIds[(index + (next ? 1 : PetActiveIds.Count - 1)) % PetActiveIds.Count]
        : 0;

    public bool IsLinkPetMoreOne() => PetActiveIds.Count > 1;

    public override void Release()
    {
        MaplistPet.Clear();
        Formation.Clear();
        PetActiveIds.Clear();
        m_PetWakenInfoDic.Clear();
        ObtainPetNtys.Clear();
        (m_ExtraInfos, TempOldPetInfo, CurrentFormationID) = (null, null, 1);
        mPetObtainUIFinishedCallback = null;
    }

    protected override void AddListener()
    {
        Answer<PetExtraInfos>(down =>
        {
            m_ExtraInfos = down;
            SetSkillPoint(down.skillPoint, down.residueRecoverTime);
        });
        Answer<SkillPointChangedNty>(down => SetSkillPoint(down.petSkillPoint, down.residueRecoverTime));
        NetworkManager.AddListenEvent<RoleAttrChangedNty>(UpdateAttr, ServerType.Data);
        Answer<PetInfos>(down =>
        {
            Store([.. down.info]);
            Window?.ShowSelectedPetInfo();
        });
        Answer<PetFormationPush>(OnPetFormationPush);
        Answer<SetFormationRes>(OnSetFormationRes, static _ => PetFormationUI.Instance?.RefreshUI());
        Answer<SetCurFormationIdRes>(OnSetCurFormationIdRes);
        Answer<ComposePetRes>(OnComposePetRes);
        Answer<ObtainPetNty>(OnObtainPetNty);
        Answer<PetUpStarRes>(OnPetUpStarRes);
        Answer<PresPetUpStarRes>(static down => Window?.SetUpgradePetUpFighting(down.fighting, down.afterFighting));
        Answer<PetLevelUpRes>(OnPetLevelUpRes, static _ => OOPetEXPUnit.IsCancelDown = true);
        Answer<PresResetPetLvRes>(AskReset);
        Answer<ResetPetLvRes>(OnResetPetLvRes);
        Answer<PetTalentTrainRes>(OnPetTalentTrainRes);
        Answer<PurchaseSkillPointRes>(down => SetSkillPoint(down.skillPoint));
        Answer<ChangeMainCityFollowPetRes>(down =>
        {
            m_ExtraInfos?.petUUId = down.petUUId;
            Window?.SetFollow(PetBasicUIViewModel.PetUID);
        });
        AddAwakening();
        TimerHeap.AddTimer(FirstLook, NextLook, () => CheckBadge());
    }

    private void Store(params List<PetInfo> pets)
    {
        pets.ForEach(pet => MaplistPet[pet.id] = pet);
        RefreshTalents();
        EventDispatcher.Broadcast(MEventNames.RefreshPets);
    }

    public static class MEventNames
    {
        public const string RefreshPets = "PetManager.RefreshPets";
        public const string PetFormationHaveChange = "PetManager.PetFormationHaveChange";

        /// <summary>An awakened pet looks different; takes its id and the model.</summary>
        public const string RefreshPetModel = "PetManager.RefreshPetModel";
    }
}
