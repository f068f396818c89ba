using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>The book of the bosses in the fields: how each is, which of them the player follows, and when those come.</summary>
public partial class BossBookManager : BaseSubSystemManager
{
    /// <summary>Seconds before it that a boss is due.</summary>
    private const int Notice = 300;

    private int comeOutTipCDRemainTime;
    private bool isFirstLogin = true;
    private TimeCountDown? bossBookCD;

    private BossBookManager()
    {
    }

    public static BossBookManager Instance { get; } = new();

    /// <summary>By their labels, which are rows of the book.</summary>
    public Dictionary<int, BossItemInfo> BossDictionary { get; } = [];

    /// <summary>Labels by page.</summary>
    public Dictionary<int, List<int>> PageDictionary { get; } = [];

    /// <summary>When those come that the player follows, in the server's seconds.</summary>
    public Dictionary<int, int> TrackBossComeOutUtcDic { get; } = [];

    public bool IsShowBossComeOutTip { get; private set; }

    /// <summary>Where the book was closed, from 0.</summary>
    public int CurrentUITabIndex { get; set; }

    /// <summary>What the last wish was: to follow, or to stop it.</summary>
    public bool IsTrack { get; private set; }

    /// <summary>In the server's seconds.</summary>
    /// <param name="dateTime">by the clock where the server stands</param>
    public static int ToTimeStamp(DateTime dateTime) => (int)(dateTime - TimeManager.Instance.GetServerTimeBegin()).TotalSeconds;

    /// <summary>By the clock where the server stands.</summary>
    public static DateTime StampToDateTime(string timeStamp) =>
        TimeManager.Instance.GetServerTimeBegin().AddSeconds(long.Parse(timeStamp, CultureInfo.InvariantCulture));

    public BossItemInfo? GetBossItemInfo(int bossId) => BossDictionary.GetValueOrDefault(bossId);

    public List<int>? GetPageDictionary(int page) => PageDictionary.GetValueOrDefault(page);

    public void SendGetBossLabelInfoReq(int bossId) => Ask(new GetBossLabelInfoReq { labelId = bossId });

    public void SendGetBossPageInfoReq(int page) => Ask(new GetBossPageInfoReq { pageId = page });

    public void SendGetBossKilledLogReq(int bossId) => Ask(new GetBossKilledLogReq { labelId = bossId });

    public void SendGetBossDropLogReq(int page) => Ask(new GetBossDropLogReq { pageId = page });

    public void SendTraceBossReq(int bossId, bool isTrack)
    {
        IsTrack = isTrack;
        VitalSend(new TraceBossReq { labelId = bossId, opFlag = isTrack });
    }

    /// <summary>One is about to come. Otherwise the time until then begins to run.</summary>
    public bool CheckBossBookComeOutTip()
    {
        RemoveBossBookCountDown();
        if (!IsShowBossComeOutTip)
        {
            IsShowBossComeOutTip = TrackBossComeOutUtcDic.Values.Any(IsDue);
            WaitForNext();
        }
        return IsShowBossComeOutTip;
    }

    /// <summary>The player has looked: those that are due are forgotten.</summary>
    public void HideBossBookComeOutTip()
    {
        RemoveBossBookCountDown();
        IsShowBossComeOutTip = false;
        foreach (var (boss, _) in TrackBossComeOutUtcDic.Where(static boss => IsDue(boss.Value)).ToList())
        {
            TrackBossComeOutUtcDic.Remove(boss);
        }
        WaitForNext();
    }

    /// <param name="remianTime">seconds</param>
    public void AddBossBookCountDown(int remianTime)
    {
        RemoveBossBookCountDown();
        if (!IsShowBossComeOutTip)
        {
            bossBookCD = new TimeCountDown(remianTime, TimeFormat.SECOND, null!, ShowTip, true);
        }

        void ShowTip()
        {
            RemoveBossBookCountDown();
            IsShowBossComeOutTip = true;
            EventDispatcher.Broadcast(EventNames.BossBookComeOutTipUpdate);
        }
    }

    public void RemoveBossBookCountDown()
    {
        bossBookCD?.Dispose();
        bossBookCD = null;
    }

    public override void Init()
    {
        base.Init();
        BossDictionary.Clear();
        PageDictionary.Clear();
        foreach (var page in DataReader<BossBiaoQian>.DataList.GroupBy(static row => row.page, static row => row.key))
        {
            PageDictionary[page.Key] = [.. page.Order()];
            foreach (var boss in page)
            {
                BossDictionary[boss] = new BossItemInfo(boss);
            }
        }
    }

    public override void Release()
    {
        foreach (var boss in BossDictionary.Values)
        {
            boss.ClearInfo();
        }
        BossDictionary.Clear();
        PageDictionary.Clear();
        TrackBossComeOutUtcDic.Clear();
        RemoveBossBookCountDown();
        (isFirstLogin, IsShowBossComeOutTip) = (true, false);
        (AfterTeleportNavToBossId, CurrentUITabIndex) = (0, 0);
    }

    protected override void AddListener()
    {
        Answer<GetBossLabelInfoRes>(down =>
        {
            if (down.bossLabelInfo != null)
            {
                GetBossItemInfo(down.labelId)?.UpdateInfo(down.bossLabelInfo);
            }
            EventDispatcher.Broadcast(EventNames.BossBookItemUpdate, down.labelId);
        });
        Answer<GetBossPageInfoRes>(down =>
        {
            var known = down.bossLabelInfo.FindAll(info => BossDictionary.ContainsKey(info.labelId));
            known.ForEach(info => BossDictionary[info.labelId].UpdateInfo(info));
            EventDispatcher.Broadcast(EventNames.BossBookPageUpdate, known.ConvertAll(static info => info.labelId));
        });
        Answer<GetBossKilledLogRes>(static down => EventDispatcher.Broadcast(EventNames.BossSlayLogUpdate, down.bossKilledLog));
        Answer<GetBossDropLogRes>(static down => EventDispatcher.Broadcast(EventNames.BossDropLogUpdate, down.bossDropLog));
        Answer<BossLabelInfoNty>(static down => EventDispatcher.Broadcast(EventNames.BossBookBossDataUpdate, down.labelId));
        Answer<TraceBossRes>(down =>
        {
            if (!IsTrack)
            {
                TrackBossComeOutUtcDic.Remove(down.labelId);
            }
        });
        Answer<CondMainCityEnterRes>(static _ => { });
        Answer<CondMainCityLeaveRes>(static _ => { });
        Answer<TraceBossLabelInfoPush>(OnTraceBossLabelInfoPush);
    }

    private static bool IsDue(int time) => time - TimeManager.Instance.PreciseServerSecond <= Notice;

    private void WaitForNext()
    {
        var now = TimeManager.Instance.PreciseServerSecond;
        comeOutTipCDRemainTime = TrackBossComeOutUtcDic.Values.Where(static time => !IsDue(time)).Select(time => time - now).DefaultIfEmpty().Min();
        if (comeOutTipCDRemainTime > 0)
        {
            AddBossBookCountDown(comeOutTipCDRemainTime);
        }
    }

    /// <summary>The first one after the login tells all there is; later ones know nothing of a boss that has no time.</summary>
    private void OnTraceBossLabelInfoPush(TraceBossLabelInfoPush down)
    {
        foreach (var boss in down.info.Where(boss => boss.nextTime > 0 || isFirstLogin))
        {
            TrackBossComeOutUtcDic[boss.labelId] = boss.nextTime;
        }
        if (isFirstLogin)
        {
            InitBossPushSetting(down.traceLabelId);
        }
        isFirstLogin = false;
        EventDispatcher.Broadcast(EventNames.BossBookComeOutTipUpdate);
    }
}
