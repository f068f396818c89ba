/*
 * Asks the player to confirm an energy purchase, sends the request and runs the caller's callback
 * when the answer arrives. Both counters come from the server's pushes, so the question shows what
 * was last pushed.
 */
using GameData;
using Package;

namespace Game;

/// <summary>Energy for dungeons, which can be bought some times a day.</summary>
public sealed class EnergyManager : BaseSubSystemManager
{
    private int maxBuyTimes;
    private int currentBuyTimes;
    private Action? m_buySuccessCallback;

    private EnergyManager()
    {
    }

    public static EnergyManager Instance { get; } = new();

    public override void Release()
    {
    }

    /// <summary>Asks first. Whether there is another one to buy is for the server to say.</summary>
    public void BuyEnergy(Action? buySuccessCallback)
    {
        m_buySuccessCallback = buySuccessCallback;
        // With 2 of 5 bought this gives 3, with 5 of 5 it stays 5, and before the first push it is
        // 0, which the search below raises to 1. When no row has that number, the last row's price
        // is shown.
        var times = Math.Min(currentBuyTimes + 1, maxBuyTimes);
        var prices = DataReader<TiLiGouMai>.DataList;
        var price = prices.Find(row => row.buyTimes == Math.Max(times, 1)) ?? prices[^1];
        var question = Words.Of(500028)
            .Replace("x{0}", price.needDiamond.ToString())
            .Replace("x{1}", DataReader<Energy>.DataList[0].buyEnergyVal.ToString())
            .Replace("x{2}", Math.Max(0, maxBuyTimes - currentBuyTimes).ToString())
            .Replace("x{3}", maxBuyTimes.ToString());
        Dialog.Ask(question, SendBuyEnergyReq, yesButton: 505114, noButton: 505113, title: 500027);
    }

    public void SendBuyEnergyReq() => VitalSend(new BuyEnergyReq());

    protected override void AddListener()
    {
        Answer<EnergyLoginPush>(down => SetTimes(down.buyInfo));
        Answer<EnergyChangedNty>(down => SetTimes(down.buyInfo));
        Answer<BuyEnergyRes>(_ =>
        {
            // Cleared before it runs, so that a callback which starts another purchase keeps the
            // one it registers, and a later answer doesn't run this one again.
            var callback = m_buySuccessCallback;
            m_buySuccessCallback = null;
            callback?.Invoke();
        });
    }

    private void SetTimes(EnergyBuyInfo info) => (maxBuyTimes, currentBuyTimes) = (info.maxBuyTimes, info.buyTimes);
}
