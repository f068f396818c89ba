using Package;

namespace Game;

/// <summary>The activities around recharging that the window of the operating activities shows beside its own.</summary>
public partial class RechargeManager
{
    private const string _chaozhilibao = "chaozhilibao";
    private const int ToBeClaimed = 0;
    private const int Claimed = 1;
    private const int ClaimedText = 530224;

    private RechargeActivityManyDataRes? _RechargeActivityManyDataRes;
    private int _dt_RechargeActivityManyDataRes;
    private int m_ActivityWeeklyDataResTime;

    /// <summary>Each is marked as new once: the continuous recharge, the weekly one, the packs.</summary>
    public bool[] bNewActFirstOpen { get; } = [true, true, true];

    public RechargeActivityWeeklyDataRes? RechargeActivityWeeklyDataRes { get; private set; }

    public RechargeActivitySuperGiftbagDataRes? m_RechargeActivitySuperGiftbagDataRes { get; private set; }

    /// <summary>Those that run, with their places among the marks.</summary>
    public List<(int Type, int Mark)> ActivityTabs =>
    [
        .. _RechargeActivityManyDataRes == null ? [] : ((int, int)[])[(OperateActivityTypeID.LianXuChongZhiUI, 0)],
        .. RechargeActivityWeeklyDataRes == null ? [] : ((int, int)[])[(OperateActivityTypeID.MeiZhouChongZhiUI, 1)],
        .. m_RechargeActivitySuperGiftbagDataRes == null ? [] : ((int, int)[])[(OperateActivityTypeID.ChaoZhiLiBaoUI, 2)],
    ];

    public RechargeActivityManyDataRes? GetRechargeActivityManyDataRes() => _RechargeActivityManyDataRes;

    public RechargeActivityManyConfigInfo? GetRechargeActInfoByDay(int day) => _RechargeActivityManyDataRes?.items.Find(info => info.day == day);

    public bool GetLianXuChongZhiRedPoint() => _RechargeActivityManyDataRes?.items.Exists(static day => day.receive == 0) == true;

    public bool GetMeiZhouChongZhiRedPoint() => RechargeActivityWeeklyDataRes?.items.Exists(static step => step.receive == 0) == true;

    /// <summary>A pack can be paid.</summary>
    public bool GetChaoZhiLiBaoRedPoint() => m_RechargeActivitySuperGiftbagDataRes?.tabs.Exists(static tab =>
        tab.isLock == 0 && tab.items.Exists(static pack => pack.isBuy == 0 && pack.price <= EntityWorld.Instance.EntSelf?.Diamond)) == true;

    /// <summary>Seconds.</summary>
    public int GetRemainTime_RechargeActivityManyData() => Left(_RechargeActivityManyDataRes?.nextStageFlushTime, _dt_RechargeActivityManyDataRes);

    public int GetRechargeActivityWeeklyData_RemainTime() => Left(RechargeActivityWeeklyDataRes?.nextStageFlushTime, m_ActivityWeeklyDataResTime);

    public void RechargeActivityManyRewardReq(int day) => VitalSend(new RechargeActivityManyRewardReq { dayNum = day });

    public void RechargeActivityWeeklyRewardReq(int diamondNum) =>
        VitalSend(new RechargeActivityWeeklyRewardReq { diamondNum = diamondNum });

    public void RechargeActivitySuperGiftbagBuyReq(int giftID) => VitalSend(new RechargeActivitySuperGiftbagBuyReq { id = giftID });

    /// <summary>A shelf has packs that the player hasn't looked at, also before the last start.</summary>
    public bool HasNewPacks(int tab) => XUtility.CheckFileExsist(_chaozhilibao + (tab + 1));

    public void ForgetNewPacks(int tab)
    {
        XUtility.DelFileByFileName(_chaozhilibao + (tab + 1));
        m_RechargeActivitySuperGiftbagDataRes?.tabs[tab].isNewState = 0; // or a change of another shelf marks it again
    }

    /// <summary>These messages number the states in a way of their own.</summary>
    public static StageState ReadState(int receive) => receive switch
    {
        ToBeClaimed => StageState.ToBeClaimed,
        Claimed => StageState.Claimed,
        _ => StageState.Ahead,
    };

    /// <param name="since">in the server's seconds: the player's own clock may be any</param>
    private static int Left(int? seconds, int since) => seconds is { } left ? left + since - TimeManager.Instance.PreciseServerSecond : 0;

    private void ForgetActivities() => (_RechargeActivityManyDataRes, RechargeActivityWeeklyDataRes, m_RechargeActivitySuperGiftbagDataRes) = (null, null, null);

    private static void UpdateTips(int type) => OperateActivityManager.Instance.UpdateActivityRedTips(type);

    private static void TellClaimed(int type)
    {
        Toast.Show(ClaimedText);
        UpdateTips(type);
    }

    private void AddActivityListeners()
    {
        Answer<RechargeActivityManyDataRes>(down =>
        {
            (_RechargeActivityManyDataRes, _dt_RechargeActivityManyDataRes) = (down, TimeManager.Instance.PreciseServerSecond);
            UpdateTips(OperateActivityTypeID.LianXuChongZhiUI);
        });
        Answer<RechargeActivityManyRewardRes>(down =>
        {
            SetDay(down.dayNum, Claimed);
            TellClaimed(OperateActivityTypeID.LianXuChongZhiUI);
        });
        Answer<RechargeActivityManyRewardNty>(down =>
        {
            SetDay(down.dayNum, ToBeClaimed);
            UpdateTips(OperateActivityTypeID.LianXuChongZhiUI);
        });
        Answer<RechargeActivityWeeklyDataRes>(down =>
        {
            (RechargeActivityWeeklyDataRes, m_ActivityWeeklyDataResTime) = (down, TimeManager.Instance.PreciseServerSecond);
            UpdateTips(OperateActivityTypeID.MeiZhouChongZhiUI);
        });
        Answer<RechargeActivityWeeklyRewardRes>(down =>
        {
            if (FindStep(down.diamondNum) is { } step)
            {
                step.receive = Claimed;
                step.receiveCount--;
            }
            TellClaimed(OperateActivityTypeID.MeiZhouChongZhiUI);
        });
        Answer<RechargeActivityWeeklyRewardNty>(down =>
        {
            FindStep(down.diamondNum)?.receive = ToBeClaimed;
            UpdateTips(OperateActivityTypeID.MeiZhouChongZhiUI);
        });
        Answer<RechargeActivitySuperGiftbagDataRes>(TakePacks);
        Answer<RechargeActivitySuperGiftbagBuyRes>(down =>
        {
            m_RechargeActivitySuperGiftbagDataRes?.tabs.SelectMany(static tab => tab.items).FirstOrDefault(pack => pack.id == down.id)?.isBuy = Claimed;
            TellClaimed(OperateActivityTypeID.ChaoZhiLiBaoUI);
        });
    }

    private void SetDay(int number, int state) => GetRechargeActInfoByDay(number)?.receive = state;

    private RechargeActivityWeeklyConfigInfo? FindStep(int diamonds) => RechargeActivityWeeklyDataRes?.items.Find(step => step.diamondNum == diamonds);

    /// <summary>All shelves, or one that has changed.</summary>
    private void TakePacks(RechargeActivitySuperGiftbagDataRes down)
    {
        if (down.tabs is not [var shelf])
        {
            m_RechargeActivitySuperGiftbagDataRes = down;
        }
        else if (m_RechargeActivitySuperGiftbagDataRes?.tabs is { } known && known.FindIndex(other => other.type == shelf.type) is >= 0 and var place)
        {
            known[place] = shelf;
        }
        MarkNewPacks(m_RechargeActivitySuperGiftbagDataRes?.tabs ?? []);
        UpdateTips(OperateActivityTypeID.ChaoZhiLiBaoUI);
    }

    private static void MarkNewPacks(List<RechargeActivitySuperGiftbagTabInfo> shelves)
    {
        for (var i = 0; i < shelves.Count; i++)
        {
            if (shelves[i] is { isNewState: 1, isLock: 0 })
            {
                XUtility.WriteFileByLine(_chaozhilibao + (i + 1), "");
            }
        }
    }
}
