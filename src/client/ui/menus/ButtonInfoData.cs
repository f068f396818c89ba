namespace Game;

/// <summary>A button of a menu, as a feature describes it.</summary>
public class ButtonInfoData
{
    public string buttonName;

    /// <summary>Runs after the menu has closed.</summary>
    public Action onCall;

    /// <summary>The sprite behind the name.</summary>
    public string color = ButtonColorMgr.BTN.ORANGE;

    public bool isEnable = true;
    public bool isShowRedPoint;
}
