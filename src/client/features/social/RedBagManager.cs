/*
 * Keeps the red packets that wait for the role and the answer for the one opened last. The server
 * sends the full list or a single new packet, and both raise RedBagFresh. SendGetRedPacketReq asks
 * to open one; a good answer is stored and opens RedBagUI, which calls ShowGift as it closes.
 */
using Package;

namespace Game;

/// <summary>Red packets that the role can open: great deeds bring them.</summary>
public sealed class RedBagManager : BaseSubSystemManager
{
    /// <summary>
    /// Shown when the server answers a request to open with a false Status; the packet opened
    /// before then stays in PanelData.
    /// </summary>
    private const int TooLate = 513247;

    private RedBagManager()
    {
    }

    public static RedBagManager Instance { get; } = new();

    /// <summary>Null before the first.</summary>
    public OwnerRedPacketsNty? InfoData { get; private set; }

    private GetRedPacketRes? PanelData { get; set; }

    /// <summary>The packet that was opened last.</summary>
    public GetRedPacketRes? GetPanelData() => PanelData;

    public bool CheckRedBagActive() => GetRedBagNum() > 0;

    /// <summary>
    /// Counts 0 until the first message has come, which also makes CheckRedBagActive false.
    /// </summary>
    public int GetRedBagNum() => InfoData?.redPackets.Count ?? 0;

    /// <summary>Seconds until the first of them is lost.</summary>
    public int GetRedBagLeftTime() => InfoData is { redPackets.Count: > 0 } info
        ? Math.Max(0, info.redPackets.Min(packet => packet.times) - TimeManager.Instance.PreciseServerSecond)
        : 0;

    /// <summary>Opens the one that would be lost first.</summary>
    public void SendGetRedPacketReq()
    {
        if (InfoData != null)
        {
            // The smallest times runs out first, and among equals the last in the list wins: with
            // 50, 30, 30 the third is taken. Min is never reached on an empty list, because the
            // predicate isn't called.
            var packet = InfoData.redPackets.LastOrDefault(packet => packet.times == InfoData.redPackets.Min(other => other.times));
            VitalSend(new GetRedPacketReq { id = packet?.id ?? 0 });
        }
    }

    /// <summary>What was in it.</summary>
    public void ShowGift()
    {
        if (PanelData is { rewards.Count: > 0 })
        {
            RewardUI.OpenRewardUI(PanelData.rewards, UINodesManager.TopUIRoot);
        }
    }

    public override void Release() => (InfoData, PanelData) = (null, null);

    protected override void AddListener()
    {
        Answer<OwnerRedPacketsNty>(down =>
        {
            InfoData = down;
            EventDispatcher.Broadcast(EventNames.RedBagFresh);
        });
        // A single packet may arrive before any full list, so the holder is created when needed.
        Answer<RedPacketNty>(down =>
        {
            (InfoData ??= new()).redPackets.Add(down.redPackets);
            EventDispatcher.Broadcast(EventNames.RedBagFresh);
        });
        Answer<GetRedPacketRes>(OnGetRedPacketRes);
    }

    private void OnGetRedPacketRes(GetRedPacketRes down)
    {
        if (!down.Status)
        {
            Toast.Show(TooLate);
            return;
        }
        // Must be stored before the window opens, since RedBagUI reads it through GetPanelData.
        PanelData = down;
        RedBagUI.OpenView();
    }
}
