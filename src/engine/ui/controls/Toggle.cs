namespace Engine;

/// <summary>A switch. In a group, at most one is on.</summary>
public class Toggle : Selectable, IPointerClick
{
    private const float FadeSeconds = 0.1f;

    [Saved] private bool isOn;
    [Saved] private Graphic? graphic;
    [Saved] private ToggleGroup? group;

    public Action<bool>? ValueChanged { get; set; }

    public bool IsOn
    {
        get => isOn;
        set => Switch(value, true);
    }

    /// <summary>Shows only while the toggle is on.</summary>
    public Graphic? Graphic
    {
        get => graphic == null ? null : graphic;
        set
        {
            graphic = value;
            ShowState(true);
        }
    }

    public ToggleGroup? Group
    {
        get => group == null ? null : group;
        set
        {
            Group?.Remove(this);
            group = value;
            if (IsActiveAndEnabled)
            {
                Group?.Add(this);
            }
        }
    }

    /// <summary>Switches without telling <see cref="ValueChanged"/>.</summary>
    public void SetIsOnQuietly(bool value) => Switch(value, false);

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsActiveAndEnabled && IsInteractable)
        {
            IsOn = !isOn;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Group?.Add(this);
        ShowState(true);
    }

    protected override void OnDisable()
    {
        Group?.Remove(this);
        base.OnDisable();
    }

    private void Switch(bool value, bool tell)
    {
        if (isOn == value || (!value && IsActiveAndEnabled && Group is { } own && !own.MaySwitchOff(this)))
        {
            return;
        }
        isOn = value;
        ShowState(false);
        if (value && IsActiveAndEnabled)
        {
            Group?.SwitchOthersOff(this, tell);
        }
        if (tell)
        {
            ValueChanged?.Invoke(isOn);
        }
    }

    private void ShowState(bool instant) => Graphic?.FadeTint(Color.White with { A = isOn ? 1 : 0 }, instant ? 0 : FadeSeconds);
}
