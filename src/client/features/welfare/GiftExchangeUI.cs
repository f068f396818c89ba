namespace Game;

/// <summary>Takes a gift code.</summary>
public class GiftExchangeUI : UIBase<GiftExchangeUI>
{
    private const int NothingTyped = 530261;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnConfirm", OnClickOk);
    }

    private void OnClickOk()
    {
        var input = FindComponent<InputField>("Input");
        var code = input.Text;
        if (string.IsNullOrWhiteSpace(code))
        {
            Toast.Show(NothingTyped);
            input.Focus();
            return;
        }
        GiftExchangeManager.Instance.SendBuyPlanReq(code);
        Close();
    }
}
