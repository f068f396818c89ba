using GameData;
using Package;

namespace Game;

/// <summary>
/// The player's VIP state. The level itself belongs to the role; it grants something only while the card that comes with it
/// runs, or a trial of one.
/// </summary>
public sealed class VIPManager : BaseSubSystemManager
{
    private const int BoxTitle = 530030;

    private bool isPushVipReq;
    private bool isCardMissed;

    private VIPManager()
    {
    }

    public static VIPManager Instance { get; } = new();

    /// <summary>Nothing is left to say about a card that has run out.</summary>
    public bool IsShowLimtCardTimeArrive { get; set; } = true;

    public int MaxVipLevel { get; private set; }

    /// <summary>One for each level and effect.</summary>
    public List<VipEffectInfo> VipEffectInfos { get; } = [];

    /// <summary>What lies in all the boxes, a row for each item.</summary>
    public List<VipBoxItemInfo> VIPBoxs { get; } = [];

    public MonthCardInfoPush LimitCardData { get; private set; } = new();

    public float vipExp { get; private set; }

    /// <summary>In all, as last reported.</summary>
    public int TotalRechargeNum { get; private set; }

    public override void Init()
    {
        base.Init();
        MaxVipLevel = GetMaxVIP();
    }

    public override void Release()
    {
        VipEffectInfos.Clear();
        VIPBoxs.Clear();
        isCardMissed = false;
    }

    /// <summary>The card runs. At the second of its end it doesn't.</summary>
    public bool IsVIPPrivilegeOn() => TimeManager.Instance.PreciseServerSecond < LimitCardData.Times;

    /// <summary>Their kinds.</summary>
    public IEnumerable<int> RunningCards => DataReader<VipXianShiQia>.DataList.Select(static card => card.ID).Where(kind => GetCardSecondsLeft(kind) > 0);

    public int GetCardSecondsLeft(int kind) => kind switch
    {
        1 => LimitCardData.silver,
        2 => LimitCardData.gold,
        3 => LimitCardData.diamond,
        _ => LimitCardData.forever,
    }
    - TimeManager.Instance.PreciseServerSecond;

    /// <summary>A trial runs.</summary>
    public bool IsVIPCardOn() => TimeManager.Instance.PreciseServerSecond < VipTasteCardManager.Instance.CardTime;

    public VipEffectInfo? GetVipEffectInfo(int vipLv, int effectId) => VipEffectInfos.Find(effect => effect.vipLv == vipLv && effect.effectId == effectId);

    public List<VipBoxItemInfo> GetVIPBox(int effectId) => VIPBoxs.FindAll(item => item.effectId == effectId);

    public int GetMaxVIP() => DataReader<VipDengJi>.DataList.Select(row => row.level).DefaultIfEmpty().Max();

    public int GetVIPNextLevel() => (EntityWorld.Instance.EntSelf?.VipLv ?? 0) + 1;

    public int GetVIPLevelDiamonds(int level) => GameTables.Instance.Row<VipDengJi>(level)?.diamonds ?? 0;

    public int GetNeedDiamondsToVIP(int level) => Math.Max(0, GetVIPLevelDiamonds(level) - RechargeDiamond);

    /// <summary>Of the whole level, not what is missing.</summary>
    public int GetNeedExpToVIP(int level) => GameTables.Instance.Row<VipDengJi>(level)?.vipExp ?? 0;

    /// <summary>The level after so many more diamonds.</summary>
    public int ReachVIPLevel(int addDiamonds) => DiamondToVIPLevel(addDiamonds + RechargeDiamond);

    public int DiamondToVIPLevel(int diamonds) =>
        DataReader<VipDengJi>.DataList.TakeWhile(row => diamonds >= row.diamonds).LastOrDefault()?.level ?? 0;

    /// <summary>A box of the levels reached waits to be opened.</summary>
    public bool GetCanShowTips() => Enumerable.Range(1, EntityWorld.Instance.EntSelf?.VipLv ?? 0).Any(HasBoxToOpen);

    public bool HasBoxToOpen(int level) => VIPPrivilegeManager.Instance.VIP2FirstObtainTreasure(level) is { } box
        && GetVipEffectInfo(level, box.effect) is { opened: true, boxOpened: false };

    /// <summary>Once a run of the client; afterwards the server tells of changes.</summary>
    public void SendPushVip()
    {
        if (!isPushVipReq)
        {
            isPushVipReq = true;
            VitalSend(new PushVipReq());
        }
    }

    public void SendOpenVipBox(int effectId) => VitalSend(new OpenVipBoxReq { effectId = effectId });

    public void SendLimitCardTimeReq() => Ask(new MonthCardTimeReq());

    public void SendGetSumRechargeReq() => Ask(new GetSumRechargeReq());

    protected override void AddListener()
    {
        Answer<VipLoginPush>(down => SetEffects(down.effects, down.boxItems));
        Answer<PushVipRes>(down => SetEffects(down.effects, down.boxItems));
        Answer<VipChangedNty>(down =>
        {
            down.effects.ForEach(UpdateVipEffectInfo);
            EventDispatcher.Broadcast(EventNames.VipTimeLimitNty);
        });
        Answer<OpenVipBoxRes>(down => ShowBox(down.effectId));
        Answer<MonthCardInfoPush>(OnMonthCardInfoPush);
        Answer<VipExpChangedNty>(down =>
        {
            vipExp = down.vipExp;
            PrivilegeUIViewModel.Instance?.Refresh();
        });
        Answer<GetSumRechargeRes>(down =>
        {
            TotalRechargeNum = down.rechargeNum;
            EventDispatcher.Broadcast(EventNames.OnGetSumRechargeRes);
        });
    }

    private static int RechargeDiamond => (int)(EntityWorld.Instance.EntSelf?.RechargeDiamond ?? 0);

    private void SetEffects(List<VipEffectInfo> effects, List<VipBoxItemInfo> boxItems)
    {
        VipEffectInfos.Clear();
        VIPBoxs.Clear();
        VipEffectInfos.AddRange(effects);
        VIPBoxs.AddRange(boxItems);
        EventDispatcher.Broadcast(EventNames.VipTimeLimitNty);
    }

    /// <summary>One that isn't known yet is not added.</summary>
    private void UpdateVipEffectInfo(VipEffectInfo changed)
    {
        for (var i = 0; i < VipEffectInfos.Count; i++)
        {
            if (VipEffectInfos[i].vipLv == changed.vipLv && VipEffectInfos[i].effectId == changed.effectId)
            {
                VipEffectInfos[i] = changed;
            }
        }
    }

    /// <summary>The player hears once a login that no card runs, however often the server says so.</summary>
    private void OnMonthCardInfoPush(MonthCardInfoPush down)
    {
        LimitCardData = down;
        if (IsVIPPrivilegeOn())
        {
            (IsShowLimtCardTimeArrive, isCardMissed) = (true, false);
        }
        else if (down.Times == 0 && !isCardMissed)
        {
            (IsShowLimtCardTimeArrive, isCardMissed) = (false, true);
        }
        EventDispatcher.Broadcast(EventNames.VipTimeLimitNty);
    }

    private void ShowBox(int effectId)
    {
        var items = GetVIPBox(effectId);
        if (VipEffectInfos.Exists(effect => effect.effectId == effectId) && LinkNavigationManager.OpenRewardUI(UINodesManager.TopUIRoot) is RewardUI view)
        {
            view.SetRewardItem(
                Words.Of(BoxTitle), [.. items.Select(item => (item.itemId, (long)item.itemCount))], true, false, null);
        }
    }
}
