using GameData;
using Package;

namespace Game;

/// <summary>
/// Which operating activities the server runs, and where something can be claimed. What they give belongs to the managers of
/// the activities themselves.
/// </summary>
public partial class OperateActivityManager : BaseSubSystemManager
{
    private const int NothingRuns = 513102;
    private const int Claimed = 513103;

    private OperateActivityManager()
    {
    }

    public static OperateActivityManager Instance { get; } = new();

    /// <summary>One for each kind, in the order of their tabs. Those that end while the player is there stay until the next login.</summary>
    public List<ActivityInfo> AllActivityInfoList { get; } = [];

    /// <summary>Whose page the window shows, or is to show; -1 for none.</summary>
    public int CurrentOpenTypeId { get; set; } = -1;

    /// <summary>Null also for the gifts of the first seven days, which have a window of their own.</summary>
    public ActivityInfo? GetActivityInfo(int id) => AllActivityInfoList.Find(activity => activity.typeId == id && id != OperateActivityTypeID.OpenServer);

    /// <summary>The gifts of the first seven days still run.</summary>
    public bool isSevenDayOn() => AllActivityInfoList.Exists(static activity => activity is { typeId: OperateActivityTypeID.OpenServer, overdueFlag: false });

    public void CloseSevenDay() => AllActivityInfoList.Find(static activity => activity.typeId == OperateActivityTypeID.OpenServer)?.overdueFlag = true;

    /// <summary>Those with a tab.</summary>
    public List<ActivityInfo> GetOpenActivitys() => AllActivityInfoList.FindAll(
        static activity => activity is { overdueFlag: false, typeId: not (OperateActivityTypeID.OpenServer or OperateActivityTypeID.UpdateGift) });

    public bool HasActivity() => GetOpenActivitys().Count > 0 || RechargeManager.Instance.ActivityTabs.Count > 0;

    /// <summary>-1 when none runs.</summary>
    public int GetDefaultOpenTypeID() =>
        GetActivityInfo(CurrentOpenTypeId) is { overdueFlag: false } ? CurrentOpenTypeId
        : AllActivityInfoList.Find(static activity => activity is { overdueFlag: false, typeId: not OperateActivityTypeID.OpenServer })?.typeId ?? -1;

    /// <summary>Something can be claimed there.</summary>
    public bool GetActivityRedTips(int ActivityTypeId) => ActivityTypeId switch
    {
        OperateActivityTypeID.RechargeGift => ConsumeRechargeManager.Instance.GetRechargeGiftPoint(),
        OperateActivityTypeID.Activity7Day => Activity7DayManager.Instance.GetRedPoint(),
        OperateActivityTypeID.OpenServer => SignInManager.Instance.CheckSeverSignBadage(),
        OperateActivityTypeID.ConsumeGift => ConsumeRechargeManager.Instance.GetConsumeGiftPoint(),
        OperateActivityTypeID.GrowUpPlan => GrowUpPlanManager.Instance.CheckGrwoUpPlanReward(),
        OperateActivityTypeID.ChaoZhiLiBaoUI => RechargeManager.Instance.GetChaoZhiLiBaoRedPoint(),
        OperateActivityTypeID.LianXuChongZhiUI => RechargeManager.Instance.GetLianXuChongZhiRedPoint(),
        OperateActivityTypeID.MeiZhouChongZhiUI => RechargeManager.Instance.GetMeiZhouChongZhiRedPoint(),
        _ => GetActivityInfo(ActivityTypeId) is { canGetFlag: true },
    };

    public void UpdateActivityRedTips(int ActivityTypeId) => EventDispatcher.Broadcast(EventNames.OperateActivityTipsUpdate, ActivityTypeId);

    public void OnUpdateActivity7DayReward() => UpdateClaimFlag(OperateActivityTypeID.Activity7Day);

    public void OnGetSignChangedNty() => UpdateClaimFlag(OperateActivityTypeID.OpenServer);

    public void OnUpdateOperateAcPush()
    {
        UpdateClaimFlag(OperateActivityTypeID.RechargeGift);
        UpdateClaimFlag(OperateActivityTypeID.ConsumeGift);
    }

    /// <summary>Puts them in the order of their table, and drops those that it doesn't know.</summary>
    public void SortedInfoList(bool filterOverdue)
    {
        var sorted = new SortedDictionary<int, ActivityInfo>();
        foreach (var activity in AllActivityInfoList)
        {
            if (GameTables.Instance.Row<HuoDongMuLu>(activity.typeId) is { } row && !(filterOverdue && activity.overdueFlag))
            {
                sorted[row.priority] = activity;
            }
        }
        AllActivityInfoList.Clear();
        AllActivityInfoList.AddRange(sorted.Values);
    }

    public void SendFirstOpenReq(int typeId) => VitalSend(new FirstOpenReq { typeId = typeId });

    public override void Release() => AllActivityInfoList.Clear();

    protected override void AddListener()
    {
        AddUpdateGiftListeners();
        Answer<ActivityLoginPush>(OnActivityLoginPush);
        Answer<ActivityChangeNty>(down =>
        {
            Update(down.activitiesInfo, false);
            if (GetActivityInfo(OperateActivityTypeID.LimitTimeShopping) is { overdueFlag: true })
            {
                LimitTimeMarketManager.Instance.IsPush = false; // the next sale has other goods
            }
        });
        Answer<ReceivePrizeRes>(static _ => UIManagerControl.Instance.ShowToastText(Words.Of(Claimed), 1, 2));
        Answer<FirstOpenRes>(static _ => { });
        Listen<int>(EventNames.OpenActivityUI, OnOpenActivityUI);
        Listen<int>(EventNames.UpdateGrowUpPlanReward, _ => UpdateClaimFlag(OperateActivityTypeID.GrowUpPlan));
        Listen(EventNames.OnGetSignChangedNty, OnGetSignChangedNty);
        Listen(EventNames.OnGetMonthTotalChangeNty, OnGetSignChangedNty);
    }

    private void OnActivityLoginPush(ActivityLoginPush down)
    {
        Activity7DayManager.Instance.Begin(down.startDay, down.endTimeouts);
        Update(down.activitiesInfo, true);
    }

    private void Update(List<ActivityInfo> news, bool filterOverdue)
    {
        foreach (var activity in news)
        {
            var known = AllActivityInfoList.FindIndex(other => other.typeId == activity.typeId);
            if (known < 0)
            {
                AllActivityInfoList.Add(activity);
            }
            else
            {
                AllActivityInfoList[known] = activity;
            }
        }
        SortedInfoList(filterOverdue);
        BroadcastRefreshEvent();
    }

    private void BroadcastRefreshEvent()
    {
        if (AllActivityInfoList.Exists(static activity => !activity.overdueFlag))
        {
            EventDispatcher.Broadcast(EventNames.RefreshActivityInfo);
        }
        var canClaim = AllActivityInfoList.Exists(static activity => activity is { canGetFlag: true, typeId: not OperateActivityTypeID.OpenServer });
        TownUI.IsFirstChargeOnSelf = GetActivityInfo(OperateActivityTypeID.RechargeGift) is { overdueFlag: false };
        EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TipsEvents.ButtonTownUiFirstPayGift, TownUI.IsFirstChargeOnSelf);
        EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TipsEvents.ButtonTipsTownUiFirstPayGift, canClaim);
    }

    private void UpdateClaimFlag(int type)
    {
        GetActivityInfo(type)?.canGetFlag = GetActivityRedTips(type);
        UpdateActivityRedTips(type);
    }

    private void OnOpenActivityUI(int id)
    {
        CurrentOpenTypeId = id;
        if (UIManagerControl.Instance.IsOpen("OperateActivityUI"))
        {
            OperateActivityUI.Instance!.OpenActivityUI();
        }
        else if (HasActivity())
        {
            OperateActivityUI.OpenView();
        }
        else
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(NothingRuns), 1, 2);
        }
    }
}
