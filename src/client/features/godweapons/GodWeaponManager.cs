namespace Game;

/// <summary>The god weapons of the role.</summary>
public partial class GodWeaponManager
{
    public static GodWeaponManager Instance { get; } = new();

    /// <summary>The town presents a weapon: tasks and talks wait.</summary>
    public bool WeaponLock { get; set; }
}
