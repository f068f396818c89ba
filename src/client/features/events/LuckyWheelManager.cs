using Package;

namespace Game;

/// <summary>A wheel that turns for some days.</summary>
public partial class LuckyWheelManager : BaseSubSystemManager
{
    public static LuckyWheelManager Instance { get; } = new();

    public LuckyRotaryTableNty? WheelInfo { get; private set; }

    public bool IsOpen => WheelInfo is { } wheel
        && wheel.startTime < TimeManager.Instance.PreciseServerSecond && TimeManager.Instance.PreciseServerSecond < wheel.endTime;

    /// <summary>The first turn of the day is free.</summary>
    public bool IsShowPoint => WheelInfo is { firstPlay: false };

    public override void Release() => WheelInfo = null;

    protected override void AddListener() => Answer<LuckyRotaryTableNty>(down =>
    {
        WheelInfo = down;
        EventDispatcher.Broadcast(EventNames.LuckyWheelInfoNty);
    });
}
