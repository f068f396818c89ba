using Package;

namespace Game;

/// <summary>A fund for those who have changed their career.</summary>
public partial class InvestFundManager2 : BaseSubSystemManager
{
    private const int ToBeTaken = 1;

    private bool hasBuy;

    public static InvestFundManager2 Instance { get; } = new();

    public bool IsShowTipsOfCanBuy { get; private set; }

    public bool IsShowTipsOfCanGet { get; private set; }

    /// <param name="isCast">Views hear of a change.</param>
    public void CheckCanBuyFlag(bool isCast)
    {
        if (EntityWorld.Instance.EntSelf == null)
        {
            return;
        }
        var isChanged = IsShowTipsOfCanBuy == hasBuy;
        IsShowTipsOfCanBuy = !hasBuy;
        if (isCast && isChanged)
        {
            EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange2);
        }
    }

    public override void Release() => hasBuy = IsShowTipsOfCanBuy = IsShowTipsOfCanGet = false;

    protected override void AddListener() => Answer<ChangeCareerFundListRes>(down =>
    {
        hasBuy = down.isBuy;
        CheckCanBuyFlag(false);
        IsShowTipsOfCanGet = hasBuy && down.items.Exists(item => item.flag == ToBeTaken);
        EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange2);
        EventDispatcher.Broadcast(EventNames.OnInvestPushInfo2);
    });
}
