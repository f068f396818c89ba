using Package;

namespace Game;

/// <summary>Red packets that others have left for the role.</summary>
public partial class RedBagManager : BaseSubSystemManager
{
    public static RedBagManager Instance { get; } = new();

    /// <summary>Null before the first.</summary>
    public OwnerRedPacketsNty? InfoData { get; private set; }

    public bool CheckRedBagActive() => GetRedBagNum() > 0;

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
            var packet = InfoData.redPackets.LastOrDefault(packet => packet.times == InfoData.redPackets.Min(other => other.times));
            NetworkManager.Send(new GetRedPacketReq { id = packet?.id ?? 0 }, ServerType.Depend);
        }
    }

    public override void Release() => InfoData = null;

    protected override void AddListener()
    {
        Answer<OwnerRedPacketsNty>(down =>
        {
            InfoData = down;
            EventDispatcher.Broadcast(EventNames.RedBagFresh);
        });
        Answer<RedPacketNty>(down =>
        {
            (InfoData ??= new()).redPackets.Add(down.redPackets);
            EventDispatcher.Broadcast(EventNames.RedBagFresh);
        });
        Answer<GetRedPacketRes>(_ => { });
    }
}
