using Package;

namespace Game;

/// <summary>A small reward for the day's login.</summary>
public sealed class DayGiftManager : BaseSubSystemManager
{
    private const int CanBeClaimed = 1;
    private const int Finished = 2;

    private DayGiftManager()
    {
    }

    public static DayGiftManager Instance { get; } = new();

    /// <summary>0: not yet, 1: can be claimed, 2: finished.</summary>
    public int State { get; private set; } = Finished;

    /// <summary>Null before the server has told.</summary>
    public MinorLoginNty? DataInfo { get; private set; }

    public bool CheckIsCanGetDayGift() => State == CanBeClaimed;

    public bool CheckDayGiftOn() => State != Finished;

    public override void Release()
    {
    }

    protected override void AddListener() => Answer<MinorLoginNty>(down =>
    {
        (State, DataInfo) = (down.minorLogin, down);
        EventDispatcher.Broadcast(EventNames.DayGiftBadge, CheckIsCanGetDayGift());
        TownUI.Instance?.ControlSystemOpens(false, SystemID.DayGift);
    });
}
