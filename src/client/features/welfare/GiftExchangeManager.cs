using Package;

namespace Game;

/// <summary>Gift codes: words that were handed out outside the game.</summary>
public sealed class GiftExchangeManager : BaseSubSystemManager
{
    private const int Accepted = 100;

    /// <summary>What the player hears of each refusal. Others say nothing.</summary>
    private static readonly Dictionary<int, int> Refusals = new() { [104] = 530055, [105] = 530056, [106] = 530057, [107] = 530058 };

    private GiftExchangeManager()
    {
    }

    public static GiftExchangeManager Instance { get; } = new();

    public void SendBuyPlanReq(string info) =>
        VitalSend(new GetGiftReq { key = info, channel = SDKManager.Instance.GetSDKType() });

    public override void Release()
    {
    }

    protected override void AddListener() => Answer<GetGiftResultNty>(static down =>
    {
        if (down.code is <= 0 or Accepted)
        {
            RewardUI.OpenRewardUI(down.items, UINodesManager.TopUIRoot);
        }
        else if (Refusals.TryGetValue(down.code, out var words))
        {
            Toast.Show(words);
        }
    });
}
