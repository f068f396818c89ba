using GameData;
using Package;

namespace Game;

/// <summary>A fund that pays back day by day.</summary>
public partial class InvestFundManager : BaseSubSystemManager
{
    private bool hasBuy;
    private List<RewardInfo> itemList = [];

    public static InvestFundManager Instance { get; } = new();

    public bool IsShowTipsOfCanBuy { get; private set; }

    public bool IsShowTipsOfCanGet { get; private set; }

    /// <param name="isCast">Views hear of a change.</param>
    public void CheckCanBuyFlag(bool isCast)
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        var canBuy = !hasBuy && self.Lv >= OpenLevel;
        var isChanged = canBuy != IsShowTipsOfCanBuy;
        IsShowTipsOfCanBuy = canBuy;
        if (isCast && isChanged)
        {
            EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange);
        }
    }

    public override void Release()
    {
        hasBuy = IsShowTipsOfCanBuy = IsShowTipsOfCanGet = false;
        itemList = [];
    }

    protected override void AddListener() => Answer<PushFundInfo>(OnPushFundInfo);

    private static int OpenLevel => int.TryParse(GameTables.Instance.Row<XiTongCanShu>("openLv")?.value, out var level) ? level : int.MaxValue;

    private static bool IsDue(RewardInfo day) => day is { canGet: true, hadGet: false, overdue: false };

    private void OnPushFundInfo(PushFundInfo down)
    {
        (hasBuy, itemList) = (down.hasBuy, down.items);
        CheckCanBuyFlag(false);
        IsShowTipsOfCanGet = hasBuy && itemList.Exists(IsDue);
        EventDispatcher.Broadcast(RechargeManager.EventNames.OnPayTipChange);
        EventDispatcher.Broadcast(EventNames.OnInvestPushInfo);
    }
}
