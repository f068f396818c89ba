namespace Game;

/// <summary>The special fights: guarding, escorting, attacking.</summary>
public partial class DefendFightManager
{
    public static DefendFightManager Instance { get; } = new();

    public bool IsShowTip => SystemOpenManager.Instance.IsSystemOn(SystemID.SpecialInstance);
}
