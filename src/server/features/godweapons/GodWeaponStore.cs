namespace Practice;

/// <summary>The god weapons of a role.</summary>
public sealed class GodWeaponStore
{
    /// <summary>How near each is, as its client knows it.</summary>
    public Dictionary<int, GodWeaponState> States { get; set; } = [];

    public bool Has(int weapon) => States.GetValueOrDefault(weapon) == GodWeaponState.Got;
}

public enum GodWeaponState
{
    NotOpen = 0,
    Waiting = 1,
    Got = 2,

    /// <summary>To be had by its fight.</summary>
    Ready = 3,
}
