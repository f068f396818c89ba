using Package;

namespace Game;

/// <summary>The player's pets.</summary>
public partial class PetManager
{
    /// <summary>The full-screen effects that pets have started in the running battle.</summary>
    private readonly List<int> battleUIds = [];

    public static PetManager Instance { get; } = new();

    /// <summary>The pets that the player has, by their ids.</summary>
    public Dictionary<long, PetInfo> MaplistPet { get; } = [];

    /// <summary>Ends them and forgets them.</summary>
    public void DeleteScreenFXOfBattles() => battleUIds.Clear();
}
