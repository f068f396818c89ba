namespace Practice;

/// <summary>The pet that walks behind a role.</summary>
public sealed class Companion
{
    public long Id { get; set; }

    /// <summary>A row of the pets; 0 for none.</summary>
    public int Pet { get; set; }
    public int Star { get; set; } = 1;

    /// <summary>Filled slots of its awakening.</summary>
    public int Holes { get; set; }

    public void Become(OwnedPet pet) => (Id, Pet, Star, Holes) = (pet.Id, pet.Pet, pet.Star, pet.Holes);
}

public sealed class Companions : IFeature
{
    public void Register(Answers on) => on.Looks += (role, look) =>
    {
        var pet = role.Own<Companion>();
        (look.petUUId, look.petId, look.petStar, look.holeNum) = (pet.Id, pet.Pet, pet.Star, pet.Holes);
    };
}
