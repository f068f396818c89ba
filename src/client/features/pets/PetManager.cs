using Package;

namespace Game;

/// <summary>The player's pets.</summary>
public partial class PetManager : BaseSubSystemManager
{
    public static PetManager Instance { get; } = new();

    /// <summary>The pets that the player has, by their ids.</summary>
    public Dictionary<long, PetInfo> MaplistPet { get; } = [];

    /// <summary>The groups in which they go into fights.</summary>
    public List<PetFormation> Formation { get; } = [];

    /// <summary>The group for the next one.</summary>
    public int CurrentFormationID { get; private set; } = 1;

    public override void Release()
    {
        MaplistPet.Clear();
        Formation.Clear();
    }

    protected override void AddListener()
    {
        Answer<PetInfos>(down => down.info.ForEach(pet => MaplistPet[pet.id] = pet));
        Answer<PetFormationPush>(OnPetFormationPush);
        Answer<SetFormationRes>(OnSetFormationRes);
        Answer<SetCurFormationIdRes>(OnSetCurFormationIdRes);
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
