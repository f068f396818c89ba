namespace Game;

/// <summary>The god weapons of the role.</summary>
public partial class GodWeaponManager
{
    public static GodWeaponManager Instance { get; } = new();

    /// <summary>The town presents a weapon: tasks and talks wait.</summary>
    public bool WeaponLock { get; set; }

    /// <summary>Weapons that are still to be presented.</summary>
    public Queue<int> TownPlayQueue { get; } = new();

    /// <summary>The task that brought one: the tutorial hears of it after the presentation. 0 for none.</summary>
    public int HasWeaponTaskFinish { get; set; }
}
