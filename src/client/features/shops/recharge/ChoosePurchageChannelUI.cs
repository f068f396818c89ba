namespace Game;

/// <summary>Asks who bills the purchase. Only scripts open it, and say what the first two ways do.</summary>
public class ChoosePurchageChannelUI : UIBase<ChoosePurchageChannelUI>
{
    private const int Outside = 2;
    private const int Prepaid = 3;

    public Action? GPAction { get; set; }

    public Action? ThirdAction { get; set; }

    protected override void InitUI()
    {
        base.InitUI();
        On("btnGooglePay", () => Choose(RechargeManager.StoreRoute, GPAction));
        On("btnThird", () => Choose(Outside, ThirdAction));
        On("btnPaypal", () => Choose(Outside, OpenRecharge));
        On("btnMOL", () => Choose(Prepaid, OpenRecharge));
    }

    private static void OpenRecharge() => LinkNavigationManager.OpenVIPUI2Recharge(true);

    private void Choose(int channel, Action? next)
    {
        Show(false);
        RechargeManager.Instance.m_RechargeChannel = channel;
        next?.Invoke();
    }
}
