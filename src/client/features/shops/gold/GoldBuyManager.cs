using Package;

namespace Game;

/// <summary>Gold for diamonds, some of it free.</summary>
public partial class GoldBuyManager : BaseSubSystemManager
{
    public static GoldBuyManager Instance { get; } = new();

    /// <summary>Today.</summary>
    public int remainingFreeTimes { get; private set; }

    public int remainingBuyTimes { get; private set; }

    /// <summary>By how much the last purse was fuller than usual.</summary>
    public int extPrize { get; private set; } = 1;

    public void SendBuyGoldReq() => VitalSend(new BuyGoldReq());

    public override void Release() => remainingFreeTimes = remainingBuyTimes = 0;

    protected override void AddListener()
    {
        Answer<GoldBuyLoginPush>(down => (remainingBuyTimes, remainingFreeTimes) = (down.remainingBuyTimes, down.remainingFreeTimes));
        Answer<GoldBuyChangedNty>(down =>
        {
            (remainingBuyTimes, remainingFreeTimes) = (down.remainingBuyTimes, down.remainingFreeTimes);
            EventDispatcher.Broadcast(EventNames.GoldBuyChangedNty);
        });
        Answer<BuyGoldRes>(
            down =>
            {
                extPrize = down.extPrize;
                EventDispatcher.Broadcast(EventNames.OnGetBuyGoldRes);
            },
            static _ => EventDispatcher.Broadcast(EventNames.GoldBuyFail));
    }
}
