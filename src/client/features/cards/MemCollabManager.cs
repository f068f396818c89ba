using GameData;
using Package;

namespace Game;

/// <summary>Cards lie face down in pairs: the sooner all are found, the better the reward.</summary>
public class MemCollabManager : BaseSubSystemManager
{
    public const int MAX_SECOND = 300;

    private const int WaitText = 530098;
    private const int NoneLeftText = 500119;
    private const int NoneToBuyText = 513528;
    private const int PriceTitle = 530100;
    private const int PriceText = 530099;
    private const int VipText = 505105;

    private const string UnpairedText = "卡牌数据异常: 卡牌数据没有成对";

    private int begunAt;

    public static MemCollabManager Instance { get; } = new();

    public bool IsMemCollabGoing { get; private set; }

    /// <summary>The card at each place of the board.</summary>
    public List<int> CardIndexs { get; private set; } = [];

    /// <summary>The places of the pairs that were found, in their order.</summary>
    public List<int> SuccessIndexs { get; } = [];

    public int FlopTimes { get; set; }

    public int TodayRestTimes { get; private set; }

    public int TodayExtendTimes { get; private set; }

    /// <summary>Today's fastest.</summary>
    public List<MemoryFlopRankInfo> RankInfo { get; private set; } = [];

    public int SecondsPassed => Math.Clamp(TimeManager.Instance.PreciseServerSecond - begunAt, 0, MAX_SECOND);

    public int MaxVipTimes => VIPPrivilegeManager.Instance.GetMaxVipTimesByType(VIPPrivilegeType.MemCollabExtendTime);

    private static int MaxExtendTimes => VIPPrivilegeManager.Instance.GetVipTimesByType(VIPPrivilegeType.MemCollabExtendTime);

    /// <summary>By how many seconds it took.</summary>
    public static FanPaiPingFenSheZhi? GradeOf(int second) =>
        DataReader<FanPaiPingFenSheZhi>.DataList.OrderBy(static row => row.value).FirstOrDefault(row => second <= row.time)
        ?? DataReader<FanPaiPingFenSheZhi>.DataList.MaxBy(static row => row.value);

    public bool IsSame(int index01, int index02) =>
        CardIndexs.ElementAtOrDefault(index01) is var card and > 0 && card == CardIndexs.ElementAtOrDefault(index02);

    public void SendMemoryFlopOpenUI() => Ask(new MemoryFlopOpenUIReq());

    public void BeginMemoryFlop()
    {
        if (IsUnderWay<EndMemoryFlopReq>())
        {
            Toast.Show(WaitText);
        }
        else if (TodayRestTimes > 0)
        {
            VitalSend(new BeginMemoryFlopReq());
        }
        else if (TodayExtendTimes < MaxExtendTimes)
        {
            BuyExtentTimes();
        }
        else
        {
            Toast.Show(NoneLeftText);
        }
    }

    public void SendEndMemoryFlop()
    {
        VitalSend(new EndMemoryFlopReq { flopTimes = FlopTimes, cardArrange = { SuccessIndexs } });
    }

    /// <summary>Asks whether the player wants one more today.</summary>
    public void BuyExtentTimes()
    {
        if (TodayRestTimes > 0)
        {
            return;
        }
        if (TodayExtendTimes >= MaxVipTimes)
        {
            Toast.Show(NoneToBuyText);
        }
        else if (TodayExtendTimes >= MaxExtendTimes)
        {
            Dialog.Ask(VipText, LinkNavigationManager.OpenVIPUI2Privilege);
        }
        else if (GameTables.Instance.Row<FanPaiSheZhi>("price")?.date is { Count: > 0 } prices)
        {
            Dialog.Ask(
                Words.Of(PriceText, prices[Math.Min(TodayExtendTimes, prices.Count - 1)]),
                static () => VitalSend(new ExtendMemoryFlopTimesReq()),
                title: PriceTitle);
        }
    }

    public override void Release()
    {
        IsMemCollabGoing = false;
        CardIndexs = [];
        SuccessIndexs.Clear();
        RankInfo = [];
    }

    protected override void AddListener()
    {
        Answer<MemoryFlopInfoNty>(down =>
        {
            (TodayRestTimes, TodayExtendTimes) = (down.todayRestTimes, down.todayExtendTimes);
            EventDispatcher.Broadcast(EventNames.Changed);
        });
        Answer<MemoryFlopOpenUIRes>(down =>
        {
            RankInfo = down.rankInfo;
            EventDispatcher.Broadcast(EventNames.Changed);
        });
        Answer<BeginMemoryFlopRes>(Begin);
        Answer<EndMemoryFlopRes>(End);
        Answer<ExtendMemoryFlopTimesRes>(static _ => EventDispatcher.Broadcast(Game.EventNames.DailyTaskNty));
        Listen<int>(TimeManagerEvent.SecondsMissed, missed => begunAt += missed); // nobody plays while the device sleeps
    }

    private void Begin(BeginMemoryFlopRes down)
    {
        SuccessIndexs.Clear();
        FlopTimes = 0;
        begunAt = TimeManager.Instance.PreciseServerSecond;
        (IsMemCollabGoing, CardIndexs) = (true, down.cardIndex);
        CheckCardIsValid();
        EventDispatcher.Broadcast(EventNames.Begun);
    }

    private void CheckCardIsValid()
    {
        if (CardIndexs.CountBy(static card => card).Any(static kind => kind.Value % 2 != 0))
        {
            Log.Error($"{UnpairedText}: {string.Join(",", CardIndexs)}");
            Toast.Show(UnpairedText);
        }
    }

    private void End(EndMemoryFlopRes down)
    {
        IsMemCollabGoing = false;
        SendMemoryFlopOpenUI();
        EventDispatcher.Broadcast(EventNames.Begun);
        UIManagerControl.Instance.OpenUI("MemCollabRewardUI", UINodesManager.MiddleUIRoot);
        MemCollabRewardUIView.Instance!.Show(down.passTime, down.scoreRewards);
    }

    public static class EventNames
    {
        /// <summary>The day's tries, or the ranking.</summary>
        public const string Changed = "MemCollabManager.Changed";

        /// <summary>There are other cards on the board, or none any more.</summary>
        public const string Begun = "MemCollabManager.Begun";
    }
}
