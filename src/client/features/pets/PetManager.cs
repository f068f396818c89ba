using Package;

namespace Game;

/// <summary>The player's pets.</summary>
public partial class PetManager : BaseSubSystemManager
{
    private const int ObtainText = 727001;

    public static PetManager Instance { get; } = new();

    /// <summary>The pets that the player has, by their ids.</summary>
    public Dictionary<long, PetInfo> MaplistPet { get; } = [];

    /// <summary>The groups in which they go into fights.</summary>
    public List<PetFormation> Formation { get; } = [];

    /// <summary>The group for the next one.</summary>
    public int CurrentFormationID { get; private set; } = 1;

    /// <summary>Also the one that is only tried.</summary>
    public PetInfo? GetPetInfo(long uid) => MaplistPet.GetValueOrDefault(uid) ?? m_experiencePets?.Find(pet => pet.id == uid);

    /// <param name="petId">its kind, of which a player has one at most</param>
    public PetInfo? GetPetInfoById(int petId) => MaplistPet.Values.Concat(m_experiencePets ?? []).FirstOrDefault(pet => pet.petId == petId);

    /// <summary>The ids of those in the group for the next fight, in their order.</summary>
    public List<long> GetCurrentPetFormation() =>
        Formation.Find(formation => formation.formationId == CurrentFormationID)?.petFormationArr?.Int64Array.ConvertAll(static place => place.value) ?? [];

    public override void Release()
    {
        MaplistPet.Clear();
        Formation.Clear();
    }

    protected override void AddListener()
    {
        Answer<PetInfos>(down =>
        {
            down.info.ForEach(pet => MaplistPet[pet.id] = pet);
            RefreshTalents();
        });
        Answer<ObtainPetNty>(OnObtainPetNty);
        NetworkManager.AddListenEvent<RoleAttrChangedNty>(UpdateAttr, ServerType.Data);
        Answer<PetFormationPush>(OnPetFormationPush);
        Answer<SetFormationRes>(OnSetFormationRes);
        Answer<SetCurFormationIdRes>(OnSetCurFormationIdRes);
    }

    private void OnObtainPetNty(ObtainPetNty down)
    {
        MaplistPet[down.petInfo.id] = down.petInfo;
        RefreshTalents();
        UIManagerControl.Instance.ShowToastText(string.Format(GameDataUtils.GetChineseContent(ObtainText), down.petInfo.name));
    }

    private void OnPetFormationPush(PetFormationPush down)
    {
        CurrentFormationID = down.formationId;
        Formation.Clear();
        Formation.AddRange(down.formations);
    }

    private void OnSetFormationRes(SetFormationRes down)
    {
        var index = Formation.FindIndex(formation => formation.formationId == down.formation.formationId);
        if (index >= 0)
        {
            Formation[index] = down.formation;
        }
        else
        {
            Formation.Add(down.formation);
        }
    }
}
