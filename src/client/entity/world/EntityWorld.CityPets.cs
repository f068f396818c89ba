namespace Game;

/// <summary>The pets that follow people through the town. They are no entities: nobody targets them.</summary>
public partial class EntityWorld
{
    public Dictionary<long, EntityCityPet> AllCityPets { get; } = [];

    public void CreateEntityCityPet(long id, int typeID, int modelID, EntityParent owner)
    {
        var pet = new EntityCityPet(id, typeID, modelID, owner);
        pet.OnEnterField();
        pet.CreateActor();
    }

    public void RemoveEntityCityPet(long id) => AllCityPets.GetValueOrDefault(id)?.OnLeaveField();

    /// <summary>One that was there under the same id goes.</summary>
    internal void AddCityPet(EntityCityPet pet)
    {
        RemoveEntityCityPet(pet.ID);
        AllCityPets[pet.ID] = pet;
    }

    internal void RemoveCityPet(EntityCityPet pet)
    {
        if (AllCityPets.GetValueOrDefault(pet.ID) == pet)
        {
            AllCityPets.Remove(pet.ID);
        }
    }
}
