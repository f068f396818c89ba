using Names = Game.OOButtonToggle2SubUI.Names;

namespace Game;

/// <summary>A tab that leads to a part of a view.</summary>
public partial class OOButtonToggle2SubUI : ObservableObject
{
    public int ToggleIndex;

    /// <summary>Told the index when the player chooses the tab.</summary>
    public Action<int> Action2CallBack;

    private bool isToggleOn;

    public string Name { get; set => Set(ref field, value); }

    /// <summary>The tab has a red dot.</summary>
    public bool IsTip { get; set => Set(ref field, value); }

    /// <summary>The player's choice. Code sets it with <see cref="SetIsToggleOn"/>.</summary>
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
}

public class ButtonToggle2SubUI : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindText("ButtonToggleText", Names.Attr_Name);
        BindText("ButtonToggleCmText", Names.Attr_Name);
        BindVisible("Tip", Names.Attr_IsTip);
        BindToggle(Name, Names.Attr_IsToggleOn).OffWhenDisable = false;
    }
}
