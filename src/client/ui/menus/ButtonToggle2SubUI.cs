namespace Game;

/// <summary>A tab of a row of tabs, as its view model holds it.</summary>
public class OOButtonToggle2SubUI : ObservableObject
{
    public int ToggleIndex;

    /// <summary>Told the index when the player chooses the tab, not when code does.</summary>
    public Action<int> Action2CallBack;

    private bool isToggleOn;

    public string Name { get; set => Set(ref field, value); }

    public bool IsTip { get; set => Set(ref field, value); }

    /// <summary>Set by the toggle.</summary>
    public bool IsToggleOn
    {
        get => isToggleOn;
        set
        {
            SetIsToggleOn(value);
            if (value)
            {
                Action2CallBack?.Invoke(ToggleIndex);
            }
        }
    }

    public void SetIsToggleOn(bool isOn) => Set(ref isToggleOn, isOn, nameof(IsToggleOn));

    public static class Names
    {
        public const string Attr_Name = nameof(Name);
        public const string Attr_IsTip = nameof(IsTip);
        public const string Attr_IsToggleOn = nameof(IsToggleOn);
    }
}

/// <summary>Shows an <see cref="OOButtonToggle2SubUI"/>.</summary>
public class ButtonToggle2SubUI : BaseUIBehaviour
{
    protected override void Awake() => AwakeBase(BindingContext.BindingContextMode.MockBinding, false);

    protected override void DataBinding()
    {
        BindText("ButtonToggleText", OOButtonToggle2SubUI.Names.Attr_Name);
        BindText("ButtonToggleCmText", OOButtonToggle2SubUI.Names.Attr_Name);
        BindVisible("Tip", OOButtonToggle2SubUI.Names.Attr_IsTip);
        BindToggle(".", OOButtonToggle2SubUI.Names.Attr_IsToggleOn);
    }
}
