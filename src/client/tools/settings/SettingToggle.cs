namespace Game;

/// <summary>A kind of message that the phone shows or doesn't.</summary>
public class SettingToggle : BaseUIBehaviour
{
    public int m_pushId { get; private set; }

    public bool IsOn => GetComponent<Toggle>() is { IsOn: true };

    public void SetSettingType(int pushId) => m_pushId = pushId;

    public void SetName(string name) => SetText("SettingToggleText", name);

    public void SetToggle(bool isOn) => GetComponent<Toggle>()?.IsOn = isOn;
}
