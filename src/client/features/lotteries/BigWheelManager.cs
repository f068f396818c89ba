using Package;

namespace Game;

/// <summary>The big wheel: seven prizes and one that the player chooses. Each is won once.</summary>
public class BigWheelManager : BaseSubSystemManager
{
    /// <summary>What a turn takes.</summary>
    public const int Cost = 1501001;

    private const int TOP_SEVEN = 7;

    public static BigWheelManager Instance { get; } = new();

    public BigWheelInfoRes? BigWheelInfo { get; private set; }

    /// <summary>The server draws.</summary>
    public static bool ClickLock => IsUnderWay<BigWheelLuckDrawReq>();

    /// <summary>The prizes around the wheel; the last one is the chosen one.</summary>
    public List<BigWheelInfoRes.ItemInfo> Around =>
        BigWheelInfo is { } wheel ? [.. wheel.items.Take(TOP_SEVEN), .. wheel.items.Skip(TOP_SEVEN).Where(prize => prize.id == wheel.super_reward_id).Take(1)] : [];

    public void SendBigWheelTableReq() => Ask(new BigWheelInfoReq());

    public void SendBigWheelLotteryTableReq() => VitalSend(new BigWheelLuckDrawReq());

    public void SendBigWheelChangeTableReq(int itemId) => VitalSend(new BigWheelChangeSuperRewardReq { id = itemId });

    /// <summary>What could take the chosen one's place, until that is won.</summary>
    public List<BigWheelInfoRes.ItemInfo> GetChangeItems() => BigWheelInfo is { } wheel && !wheel.items.Skip(TOP_SEVEN).Any(static prize => prize.hasGet)
        ? [.. wheel.items.Skip(TOP_SEVEN).Where(prize => prize.id != wheel.super_reward_id)]
        : [];

    public bool IsAllGetReward() => BigWheelInfo is { } wheel && wheel.items.Take(TOP_SEVEN).All(static prize => prize.hasGet) && wheel.items.Skip(TOP_SEVEN).Any(static prize => prize.hasGet);

    public override void Release() => BigWheelInfo = null;

    protected override void AddListener()
    {
        Answer<BigWheelInfoRes>(down =>
        {
            BigWheelInfo = down;
            EventDispatcher.Broadcast(EventNames.BigWheelInfoNty);
        });
        NetworkManager.AddListenEvent<BigWheelLuckDrawRes>((state, down) =>
        {
            if (state != Status.SUCCESS)
            {
                StateManager.Instance.StateShow(state, 0);
            }
            else if (down != null)
            {
                EventDispatcher.Broadcast(EventNames.BigWheelTableRes, Around.FindIndex(prize => prize.id == down.id));
            }
        }, ServerType.Data);
        Answer<BigWheelChangeSuperRewardRes>(down =>
        {
            BigWheelInfo?.super_reward_id = down.id;
            EventDispatcher.Broadcast(EventNames.BigWheelInfoNty);
        });
    }
}
