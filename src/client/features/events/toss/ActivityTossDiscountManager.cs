using Package;

namespace Game;

/// <summary>
/// A shop with a coin: who calls the right side pays less for the thing that he has chosen. The choice lasts for a while;
/// another thing begins at its full price again.
/// </summary>
public sealed class ActivityTossDiscountManager : BaseSubSystemManager
{
    public const int gameNeedItemId = 71033;

    private const int BoughtText = 513183;
    private const int None = -1;

    private int until; // server's seconds

    private ActivityTossDiscountManager()
    {
    }

    public static ActivityTossDiscountManager Instance { get; } = new();

    /// <summary>The newest first, what is sold out last.</summary>
    public List<DiscountItemsInfo> Goods { get; private set; } = [];

    /// <summary>What the coin is tossed for; -1 for nothing.</summary>
    public int CurrentShangPinId { get; private set; } = None;

    /// <summary>The side that was called.</summary>
    public bool IsSelectHead { get; private set; }

    public bool HasChosen => CurrentShangPinId != None;

    /// <summary>Until the choice is over.</summary>
    public int SecondsLeft => Math.Max(0, until - TimeManager.Instance.PreciseServerSecond);

    public DiscountItemsInfo? getDiscountInfoById(int id) => Goods.Find(goods => goods.id == id);

    public void SendFlipCoinReq(bool isHead)
    {
        IsSelectHead = isHead;
        VitalSend(new FlipCoinReq { id = CurrentShangPinId, side = isHead });
    }

    public void SendSelectItemReq(int id) => VitalSend(new SelectItemReq { id = id });

    /// <summary>Gives the choice up, and what was won for it.</summary>
    public void SendReplaceItemReq() => VitalSend(new ReplaceItemReq { id = CurrentShangPinId });

    public void sendBuyDiscountItemReq(int id) => VitalSend(new BuyDiscountItemReq { id = id });

    public override void Release() => (Goods, CurrentShangPinId, until) = ([], None, 0);

    protected override void AddListener()
    {
        Answer<DiscountItemsLoginPush>(down =>
        {
            var before = CurrentShangPinId;
            Goods = [.. down.itemsInfo.OrderBy(static goods => goods.num == 0).ThenByDescending(static goods => goods.id)];
            CurrentShangPinId = Goods.Find(static goods => goods.isOpt)?.id ?? None;
            CountFrom(down.countdown);
            if (ActivityTossDiscountUI.Shown is { } view)
            {
                if (CurrentShangPinId != before && view.AskedToBuy == before)
                {
                    UIManagerControl.Instance.HideUI("BuyUI"); // the price in its question was that of the choice
                }
                view.Refresh();
            }
        });
        Answer<FlipCoinRes>(down =>
        {
            CountFrom(down.countdown);
            if (getDiscountInfoById(down.id) is { } goods)
            {
                goods.discount = down.discount;
            }
            ActivityTossDiscountUI.Shown?.ShowToss(down.result);
        }, static _ => ActivityTossDiscountUI.Shown?.Refresh());
        Answer<SelectItemRes>(static _ => { });
        Answer<ReplaceItemRes>(static _ => { });
        Answer<BuyDiscountItemRes>(static _ => Toast.Show(BoughtText));
    }

    private void CountFrom(float milliseconds) => until = TimeManager.Instance.PreciseServerSecond + (int)(milliseconds / 1000);
}
