namespace Game;

/// <summary>Sells more time to hunt.</summary>
public class HuntBuyTimeUI : UIBase<HuntBuyTimeUI>
{
    private const int OfferText = 511624;
    private const int LeftText = 511625;

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnConfirm", () =>
        {
            HuntManager.Instance.SendBuyHookTimeReq();
            Close();
        });
    }

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        var manager = HuntManager.Instance;
        SetText("txDesc", Words.Of(OfferText, TimeConverter.GetTime(manager.BuyMinTime, TimeFormat.DHHMM_Chinese)));
        SetText("txTimes", Words.Of(LeftText, manager.LeftBuyTimes));
        SetText("txPrice", "x" + manager.BuyTimePrice);
    }
}
