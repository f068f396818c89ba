using Package;

namespace Game;

/// <summary>A fund for those who have changed their career.</summary>
public partial class InvestFundManager2 : BaseSubSystemManager
{
    private const int ToBeTaken = 1;

    /// <summary>The offer, since the login: once is enough.</summary>
    private bool hasSeen;

    public static InvestFundManager2 Instance { get; } = new();

    public bool hasBuy { get; private set; }

    public List<ChangeCareerFundListRes.ItemInfo> itemList { get; private set; } = [];

    public bool IsShowTipsOfCanBuy { get; private set; }

    public bool IsShowTipsOfCanGet { get; private set; }

    public void SendGetFundRewardReq(int step) => VitalSend(new GetChangeCareerFundRewardReq { typeId = step });

    /// <summary>The player has seen the page.</summary>
    public void SetTipOfCanBuy(bool value)
    {
        hasSeen |= !value;
        if (IsShowTipsOfCanBuy != value)
        {
            IsShowTipsOfCanBuy = value;
            EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange2);
        }
    }

    /// <param name="isCast">Views hear of a change.</param>
    public void CheckCanBuyFlag(bool isCast)
    {
        if (EntityWorld.Instance.EntSelf == null)
        {
            return;
        }
        if (isCast)
        {
            SetTipOfCanBuy(!hasBuy && !hasSeen);
        }
        else
        {
            IsShowTipsOfCanBuy = !hasBuy && !hasSeen;
        }
    }

    public override void Release() => (hasBuy, hasSeen, IsShowTipsOfCanBuy, IsShowTipsOfCanGet, itemList) = (false, false, false, false, []);

    protected override void AddListener()
    {
        Answer<ChangeCareerFundListRes>(down =>
        {
            (hasBuy, itemList) = (down.isBuy, down.items);
            CheckCanBuyFlag(false);
            IsShowTipsOfCanGet = hasBuy && down.items.Exists(item => item.flag == ToBeTaken);
            EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange2);
            EventDispatcher.Broadcast(EventNames.OnInvestPushInfo2);
        });
        Answer<GetChangeCareerFundRewardRes>(static _ => { }); // the list has told
    }
}
