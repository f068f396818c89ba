namespace Game;

/// <summary>An entry of a pop-up menu, as a feature describes it.</summary>
public class ButtonInfoData
{
    public string buttonName;
    public Action onCall;

    /// <summary>The background's sprite.</summary>
    public string color = ButtonColorMgr.BTN.ORANGE;

    public bool isEnable = true;
    public bool isShowRedPoint;
}
