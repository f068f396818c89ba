using GameData;
using Package;

namespace Game;

/// <summary>A fund that pays back day by day.</summary>
public partial class InvestFundManager : BaseSubSystemManager
{
    /// <summary>The offer, since the login: once is enough.</summary>
    private bool hasSeen;

    public static InvestFundManager Instance { get; } = new();

    /// <summary>Of the role, from which it is sold.</summary>
    public static int OpenLevel => int.TryParse(GameTables.Instance.Row<XiTongCanShu>("openLv")?.value, out var level) ? level : int.MaxValue;

    public bool hasBuy { get; private set; }

    /// <summary>What one gets back at once is claimed.</summary>
    public bool hasGet { get; private set; }

    /// <summary>Day by day.</summary>
    public List<RewardInfo> itemList { get; private set; } = [];

    public bool IsShowTipsOfCanBuy { get; private set; }

    public bool IsShowTipsOfCanGet { get; private set; }

    public void SendGetFundRewardReq(int day) => VitalSend(new GetFundRewardReq { Id = day });

    public void SendGetFundDiamondReq() => VitalSend(new GetFundDiamondReq());

    /// <summary>The player has seen the page.</summary>
    public void SetTipOfCanBuy(bool value)
    {
        hasSeen |= !value;
        if (IsShowTipsOfCanBuy != value)
        {
            IsShowTipsOfCanBuy = value;
            EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange);
        }
    }

    /// <param name="isCast">Views hear of a change.</param>
    public void CheckCanBuyFlag(bool isCast)
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        var canBuy = !hasBuy && !hasSeen && self.Lv >= OpenLevel;
        if (isCast)
        {
            SetTipOfCanBuy(canBuy);
        }
        else
        {
            IsShowTipsOfCanBuy = canBuy;
        }
    }

    public override void Release()
    {
        hasBuy = hasGet = hasSeen = IsShowTipsOfCanBuy = IsShowTipsOfCanGet = false;
        itemList = [];
    }

    protected override void AddListener()
    {
        Answer<PushFundInfo>(OnPushFundInfo);
        Answer<GetFundRewardRes>(static _ => { });
        Answer<GetFundDiamondRes>(static _ => { });
    }

    private static bool IsDue(RewardInfo day) => day is { canGet: true, hadGet: false, overdue: false };

    private void OnPushFundInfo(PushFundInfo down)
    {
        (hasBuy, hasGet, itemList) = (down.hasBuy, down.hasGet, down.items);
        CheckCanBuyFlag(false);
        IsShowTipsOfCanGet = hasBuy && itemList.Exists(IsDue);
        EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange);
        EventDispatcher.Broadcast(EventNames.OnInvestPushInfo);
    }
}
