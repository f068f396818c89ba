namespace Game;

/// <summary>Asks before diamonds are paid for.</summary>
public class DiamondBuyUI : UIBase<DiamondBuyUI>
{
    private const int BuyText = 508013;
    private const int PriceText = 508027;

    private Action? CallBack;

    public void SetShowItem(SpriteRenderer? icon, string what, string price, Action callback)
    {
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), icon);
        SetText("Info1", what);
        SetText("Info2_1", price);
        CallBack = callback;
    }

    protected override void InitUI()
    {
        base.InitUI();
        SetText("Info2_0", Words.Of(PriceText));
        SetText("BtnOKName", Words.Of(BuyText));
        ShowPart("NothingPaid", !SDKManager.Instance.HasSDK());
        On("BtnCancel", Close);
        On("BtnOK", () =>
        {
            Close();
            CallBack?.Invoke();
        });
    }
}
