namespace Game;

/// <summary>The pet that walks behind a role outside of fights.</summary>
public abstract partial class EntityRole
{
    /// <summary>0 without one.</summary>
    private long followPet;

    /// <summary>Brings the pet in line with what the role has with it. It needs somebody to follow.</summary>
    protected void UpdateFollowPet()
    {
        var isWanted = Actor != null && !IsInBattle && decorations is { petUUId: not 0, petId: not 0 };
        var wanted = isWanted ? decorations.petUUId : 0;
        var model = isWanted ? PetManagerBase.GetPlayerPetModel(decorations.petId, decorations.petStar, decorations.holeNum / 10) : 0;
        if (wanted == followPet && (wanted == 0 || EntityWorld.Instance.AllCityPets.GetValueOrDefault(wanted)?.ModelID == model))
        {
            return;
        }
        EntityWorld.Instance.RemoveEntityCityPet(followPet);
        followPet = wanted;
        if (wanted != 0)
        {
            EntityWorld.Instance.CreateEntityCityPet(wanted, decorations.petId, model, this);
        }
    }

    private void RemoveFollowPet()
    {
        EntityWorld.Instance.RemoveEntityCityPet(followPet);
        followPet = 0;
    }
}
