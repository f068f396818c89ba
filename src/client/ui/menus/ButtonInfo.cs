namespace Game;

/// <summary>A button whose look and action are set by calls, without a model.</summary>
public class ButtonInfo : BaseUIBehaviour
{
    public Action CallBack;

    private Text m_lblText;
    private Image m_spBg;
    private ButtonCustom m_ButtonCustom;

    public void SetButtonText(string text) => m_lblText.Content = text;

    /// <param name="color">a kind of <see cref="ButtonColorMgr"/></param>
    public void SetButtonBg(int color = ButtonColorMgr.Blue) => ResourceManager.SetSprite(m_spBg, ButtonColorMgr.GetButton(color));

    public void SetButtonCallback(Action callback) => CallBack = callback;

    public void SetButtonEnable(bool bEnable) => ButtonColorMgr.SetButtonEnable(bEnable, m_ButtonCustom, m_spBg, null);

    protected override void InitUI()
    {
        base.InitUI();
        m_lblText = FindComponent<Text>("Text");
        m_spBg = FindComponent<Image>("Bg");
        m_ButtonCustom = GetComponent<ButtonCustom>()!;
        m_ButtonCustom.onClickCustom = _ => CallBack?.Invoke();
    }
}
