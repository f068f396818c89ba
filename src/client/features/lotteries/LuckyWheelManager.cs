using GameData;
using Package;

namespace Game;

/// <summary>The lucky wheel, which turns on some days. The server says where it stops.</summary>
public class LuckyWheelManager : BaseSubSystemManager
{
    private int mLastBoxId;

    public static LuckyWheelManager Instance { get; } = new();

    public LuckyRotaryTableNty? WheelInfo { get; private set; }

    /// <summary>The way to pay that was used last.</summary>
    public int LastType { get; private set; }

    /// <summary>The server draws.</summary>
    public static bool ClickLock => IsUnderWay<LuckyDrawRotaryTableReq>();

    public bool IsOpen => WheelInfo is { } wheel
        && wheel.startTime < TimeManager.Instance.PreciseServerSecond && TimeManager.Instance.PreciseServerSecond < wheel.endTime;

    /// <summary>The first turn is free.</summary>
    public bool IsShowPoint => WheelInfo is { firstPlay: false };

    public IEnumerable<ChouJiangDaoJu> Slots => DataReader<ChouJiangDaoJu>.DataList.Where(row => row.set == WheelInfo?.groupId);

    public IEnumerable<EWaiJiangLi> Boxes => DataReader<EWaiJiangLi>.DataList.Where(row => row.set == WheelInfo?.groupId);

    /// <param name="type">0 for the way that was used last</param>
    public void SendLuckyDrawRotaryTableReq(int type)
    {
        if (ClickLock)
        {
            return;
        }
        LastType = type < 1 ? LastType : type;
        VitalSend(new LuckyDrawRotaryTableReq { Type = LastType });
    }

    public void SendOpenRotaryTableRewardReq(int id)
    {
        mLastBoxId = id;
        VitalSend(new OpenRotaryTableRewardReq { idx = id });
    }

    public override void Release() => WheelInfo = null;

    protected override void AddListener()
    {
        Answer<LuckyRotaryTableNty>(down =>
        {
            WheelInfo = down;
            EventDispatcher.Broadcast(EventNames.LuckyWheelInfoNty);
        });
        NetworkManager.AddListenEvent<LuckyDrawRotaryTableRes>((state, down) =>
        {
            if (state != Status.SUCCESS)
            {
                StateManager.Instance.StateShow(state, 0);
            }
            else if (down != null)
            {
                EventDispatcher.Broadcast(EventNames.LuckyWheelRotaryRes, down.rewards);
            }
        }, ServerType.Data);
        Answer<OpenRotaryTableRewardRes>(_ => EventDispatcher.Broadcast(EventNames.LuckyWheelGetBoxRes, mLastBoxId));
    }
}
