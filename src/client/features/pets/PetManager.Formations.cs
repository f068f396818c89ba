using GameData;
using Package;

namespace Game;

/// <summary>Choosing who goes along.</summary>
public partial class PetManager
{
    public PetFormation? GetFormationData(int formationID) => Formation.Find(formation => formation.formationId == formationID);

    /// <summary>The ids of those in the group for the next fight, in their order.</summary>
    public List<long> GetCurrentPetFormation() => GetMembers(CurrentFormationID);

    /// <summary>Ids, in their order.</summary>
    public List<long> GetMembers(int formationID) => GetFormationData(formationID)?.petFormationArr?.Int64Array.ConvertAll(static place => place.value) ?? [];

    public bool IsInFormation(long perUID) => Formation.Exists(formation => GetMembers(formation.formationId).Contains(perUID));

    public void SendMsgPetFormation(int formationId, List<long> listPets)
    {
        var places = new Int64ArrayMsg { Int64Array = { listPets.Select(static (pet, index) => new Int64IndexValue { index = index, value = pet }) } };
        VitalSend(new SetFormationReq { formation = new PetFormation { formationId = formationId, petFormationArr = places } });
    }

    public void SendSetCurFormationIdReq(int formationId) => VitalSend(new SetCurFormationIdReq { formationId = formationId });

    public bool HasPetIn(int formationId) => GetMembers(formationId).Count > 0;

    /// <summary>Some ask for a higher level of the role.</summary>
    public int CountUsablePets() => MaplistPet.Values.Count(static pet => DataReader<Pet>.Get(pet.petId)?.fightRoleLv <= EntityWorld.Instance.EntSelf?.Lv);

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
        EventDispatcher.Broadcast(MEventNames.PetFormationHaveChange);
        Window?.SubFormationBadge = CheckAllCanFormation();
    }

    private void OnSetCurFormationIdRes(SetCurFormationIdRes down)
    {
        CurrentFormationID = down.formationId;
        EventDispatcher.Broadcast(EventNames.OnGetSetCurFormationIdRes);
        Window?.SubFormationBadge = CheckAllCanFormation();
    }
}
