namespace Engine;

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed class ToggleGroup : Behaviour
{
    private readonly List<Toggle> toggles = [];

    /// <summary>True lets the user switch the last one off.</summary>
    [field: Saved] public bool AllowSwitchOff { get; set; }

    public Toggle? ActiveToggle => toggles.Find(static t => t.IsOn);

    public bool AnyOn => ActiveToggle is not null;

    internal void Add(Toggle toggle)
    {
        if (toggles.Contains(toggle))
        {
            return;
        }
        toggles.Add(toggle);
        if (toggle.IsOn)
        {
            SwitchOthersOff(toggle, true);
        }
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal bool MaySwitchOff(Toggle toggle) => AllowSwitchOff || !IsActiveAndEnabled || toggles.Exists(t => t != toggle && t.IsOn);

    internal void SwitchOthersOff(Toggle toggle, bool tell)
    {
        for (var i = toggles.Count - 1; i >= 0 && i < toggles.Count; i--)
        {
            var other = toggles[i];
            if (other == toggle || !other.IsOn)
            {
                continue;
            }
            if (tell)
            {
                other.IsOn = false;
            }
            else
            {
                other.SetIsOnQuietly(false);
            }
        }
    }
}
