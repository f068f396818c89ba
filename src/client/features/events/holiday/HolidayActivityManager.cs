/*
 * Holds what the server has told of the feast and sends the player's requests. The login push
 * replaces nearly everything at once; later answers change single parts, and each handler stores
 * its data before it broadcasts, because HolidayUI and HolidayItem read the values back from here
 * when the event arrives. The end time comes first from the game's table and is overruled by the
 * push if that carries a readable one.
 */
using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The feast of the season: a gift for recharging, a box to buy, rewards for being active, and a ranking.</summary>
public class HolidayActivityManager : BaseSubSystemManager
{
    /// <summary>
    /// These are values of status in AllCrazyInfo. HolidayItem has the same two numbers and must
    /// change with them.
    /// </summary>
    private const int ToBeTaken = 1;
    private const int Taken = 2;
    private const int SecondDress = 2;
    private const int RewardTitle = 513164;
    private const int BoughtText = 513180;
    private const string EndSetting = "endTime";
    private const string TimeForm = "yyyy-MM-dd HH:mm:ss";

    /// <summary>Of the server's clock.</summary>
    private DateTime closeTime;

    public static HolidayActivityManager Instance { get; } = new();

    /// <summary>
    /// Set by the login push and counted down here after each purchase, without asking the server
    /// again.
    /// </summary>
    public int RemainBuyBoxTimes { get; private set; }

    public int VitalityValue { get; private set; }

    /// <summary>Who has recharged less isn't in the ranking.</summary>
    public int LowLimit { get; private set; }

    public bool IsOpenActivity { get; private set; }

    /// <summary>2 has a dress of its own.</summary>
    public int ActivityType { get; private set; }

    public int MyRechargeNum { get; private set; }

    public int MyRechargeRank { get; private set; }

    /// <summary>
    /// Looked up by cfgId. Later news replaces the entry with the same id, so an id isn't added
    /// twice by it.
    /// </summary>
    public List<AllCrazyInfo> CrazyInfoList { get; } = [];

    public List<GetConsumeRankRes.RankInfo> RechargeRankInfoList { get; private set; } = [];

    public List<MayInfoLoginPush.WuYiDaFangSong> WuYiDaFangSong { get; private set; } = [];

    public List<MayInfoLoginPush.WuYiDaLiBao> WuYiDaLiBao { get; private set; } = [];

    public List<MayInfoLoginPush.WuYiHeiFanTian> WuYiHeiFanTian { get; private set; } = [];

    public List<MayInfoLoginPush.WuYiPaiHangBang> WuYiPaiHangBang { get; private set; } = [];

    public override void Init()
    {
        base.Init();
        // Gives closeTime a value before the login push has come. A missing row yields null, which
        // SetEnd ignores.
        SetEnd(GameTables.Instance.Row<WuYiDaFangSong>(EndSetting)?.value);
    }

    public override void Release()
    {
        RemainBuyBoxTimes = VitalityValue = 0;
        CrazyInfoList.Clear();
        RechargeRankInfoList = [];
    }

    public void SendBuyGiftReq() => VitalSend(new BuyGiftReq());

    public void SendGetCrazyAwardReq(int cfgID) => VitalSend(new GetCrazyAwardReq { cfgId = cfgID });

    public void SendGetConsumeRankReq() => Ask(new GetConsumeRankReq());

    public void SendGetPersonalInfoReq() => Ask(new GetPersonalInfoReq());

    /// <summary>What recharging brings, as far as the game knows it.</summary>
    public List<int> GetRechargeGiftRewards() =>
    [
        .. (WuYiDaFangSong.Find(static setting => setting.key == "displayId")?.value ?? "")
            .Split(';', StringSplitOptions.RemoveEmptyEntries)
            .Select(static item => (int)double.Parse(item, CultureInfo.InvariantCulture))
            .Where(static item => GameTables.Instance.Row<Items>(item) != null),
    ];

    /// <summary>
    /// The last setting with the key wins. Without one the list is empty, so callers need no null
    /// test but must not count on a first element.
    /// </summary>
    public List<int> GetBoxGiftCfgDataValue(string key) => WuYiDaLiBao.FindLast(setting => setting.key == key)?.value ?? [];

    /// <summary>Seconds.</summary>
    public int GetRemainActivityTimeCountDown() => (int)Math.Max(0, (closeTime - TimeManager.Instance.PreciseServerTime).TotalSeconds);

    /// <summary>The names of the pages, as texts.</summary>
    public List<int> GetHolidayTabList() => [530081, 530082, 530083, ActivityType == SecondDress ? 530090 : 530084];

    /// <summary>
    /// Searches by the rank in the entry, not by the position in the list; null means that nobody
    /// is known to hold the place.
    /// </summary>
    public GetConsumeRankRes.RankInfo? GetConsumeRankInfoByRankIndex(int rankIndex) => RechargeRankInfoList.Find(entry => entry.rank == rankIndex);

    public AllCrazyInfo? GetCrazyInfoByCfgID(int cfgID) => CrazyInfoList.Find(info => info.cfgId == cfgID);

    /// <summary>
    /// One reward waiting to be taken is enough, but after the end of the feast none counts.
    /// </summary>
    public bool CheckCanShowRedPoint() => IsOpenActivity && CrazyInfoList.Exists(static reward => reward.status == ToBeTaken);

    protected override void AddListener()
    {
        Answer<MayInfoLoginPush>(OnMayInfoLoginPush);
        Answer<MayCrazyInfoNty>(down =>
        {
            // The news may name just some of the rewards. Known ones are replaced in place, which
            // keeps their order, new ones go to the end, and those not named stay as they were.
            foreach (var news in down.info)
            {
                var place = CrazyInfoList.FindIndex(known => known.cfgId == news.cfgId);
                if (place < 0)
                {
                    CrazyInfoList.Add(news);
                }
                else
                {
                    CrazyInfoList[place] = news;
                }
            }
            VitalityValue = down.vitalityValue;
            EventDispatcher.Broadcast(EventNames.OnMayCrazyInfoNty);
        });
        Answer<BuyGiftRes>(OnBuyGiftRes);
        Answer<GetCrazyAwardRes>(OnGetCrazyAwardRes);
        Answer<GetConsumeRankRes>(down =>
        {
            RechargeRankInfoList = down.rankInfo;
            EventDispatcher.Broadcast(EventNames.OnGetConsumeRankRes);
        });
        Answer<GetPersonalInfoRes>(down =>
        {
            (MyRechargeNum, MyRechargeRank) = (down.diamonds, down.rank);
            EventDispatcher.Broadcast(EventNames.OnGetPersonalInfoRes);
        });
    }

    private void OnMayInfoLoginPush(MayInfoLoginPush down)
    {
        (IsOpenActivity, ActivityType) = (down.runFlag, down.activityType);
        (RemainBuyBoxTimes, VitalityValue) = (down.remainGiftCount, down.vitalityValue);
        // The limit comes as text and may have a fraction, which is cut off: "100.5" gives 100.
        // Unreadable text leaves the former limit.
        if (double.TryParse(down.lowlimit, CultureInfo.InvariantCulture, out var least))
        {
            LowLimit = (int)least;
        }
        // The list has no setter, so its content is exchanged and the list itself stays the same.
        CrazyInfoList.Clear();
        CrazyInfoList.AddRange(down.infos);
        (WuYiDaFangSong, WuYiDaLiBao) = (down.wuYiDaFangSongItems, down.wuYiDaLiBaoItems);
        (WuYiHeiFanTian, WuYiPaiHangBang) = (down.wuYiHeiFanTianItems, down.wuYiPaiHangBangItems);
        // Has to follow the assignment of WuYiDaFangSong above, as the end is one of its settings.
        SetEnd(WuYiDaFangSong.FindLast(static setting => setting.key == EndSetting)?.value);
        EventDispatcher.Broadcast(EventNames.HolidayActivityOpenOrClose);
        // The push can also end the feast while its view is open. The view is closed after the
        // broadcast, when the new state is already stored.
        if (!IsOpenActivity && HolidayUI.Instance is { isVisible: true } view)
        {
            view.CloseAsOver();
        }
    }

    private void SetEnd(string? value)
    {
        // Null or text in another form fails here and leaves closeTime alone, so a push without an
        // end keeps the one from the table.
        if (DateTime.TryParseExact(value, TimeForm, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time))
        {
            closeTime = time;
        }
    }

    private void OnBuyGiftRes(BuyGiftRes down)
    {
        // An answer without items counts as no purchase: no toast, no change of the remaining
        // number and no event.
        if (down.items.Count == 0)
        {
            return;
        }
        down.items.ForEach(static item => Toast.Show(BoughtText, GameDataUtils.GetItemName(item.cfgId), item.count));
        // Before the broadcast, since the box page reads this number when it refreshes.
        RemainBuyBoxTimes--;
        EventDispatcher.Broadcast(EventNames.OnBuyGiftRes);
    }

    private void OnGetCrazyAwardRes(GetCrazyAwardRes down)
    {
        // The window opens only if there is something to show; the reward is marked as taken below
        // in either case.
        if (down.items.Count > 0 && LinkNavigationManager.OpenRewardUI(UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetRewardItem(Words.Of(RewardTitle), [.. down.items.Select(static item => (item.cfgId, item.count))], true, true, null);
        }
        // Changes the entry in CrazyInfoList itself, so the red point and the row's button follow
        // without further news. An unknown id is skipped.
        GetCrazyInfoByCfgID(down.cfgId)?.status = Taken;
        EventDispatcher.Broadcast(EventNames.OnGetCrazyAwardRes, down.cfgId);
    }
}
