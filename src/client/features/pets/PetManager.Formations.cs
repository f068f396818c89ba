using GameData;
using Package;

namespace Game;

/// <summary>Choosing who goes along.</summary>
public partial class PetManager
{
    public void SendSetCurFormationIdReq(int formationId) => NetworkManager.Send(new SetCurFormationIdReq { formationId = formationId }, ServerType.Depend);

    public bool HasPetIn(int formationId) => Formation.Exists(formation => formation.formationId == formationId && formation.petFormationArr?.Int64Array is { Count: > 0 });

    /// <summary>Some ask for a higher level of the role.</summary>
    public int CountUsablePets() => MaplistPet.Values.Count(static pet => DataReader<Pet>.Get(pet.petId)?.fightRoleLv <= EntityWorld.Instance.EntSelf?.Lv);

    private void OnSetCurFormationIdRes(SetCurFormationIdRes down)
    {
        CurrentFormationID = down.formationId;
        EventDispatcher.Broadcast(EventNames.OnGetSetCurFormationIdRes);
    }
}
