using Package;

namespace Game;

/// <summary>The activities around recharging that the window of the operating activities shows beside its own.</summary>
public partial class RechargeManager
{
    private RechargeActivityManyDataRes? _RechargeActivityManyDataRes;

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

    public bool GetLianXuChongZhiRedPoint() => _RechargeActivityManyDataRes?.items.Exists(static day => day.receive == 0) == true;

    public bool GetMeiZhouChongZhiRedPoint() => RechargeActivityWeeklyDataRes?.items.Exists(static step => step.receive == 0) == true;

    /// <summary>A pack can be paid.</summary>
    public bool GetChaoZhiLiBaoRedPoint() => m_RechargeActivitySuperGiftbagDataRes?.tabs.Exists(static tab =>
        tab.isLock == 0 && tab.items.Exists(static pack => pack.isBuy == 0 && pack.price <= EntityWorld.Instance.EntSelf?.Diamond)) == true;

    private void AddActivityListeners()
    {
        Answer<RechargeActivityManyDataRes>(down => _RechargeActivityManyDataRes = down);
        Answer<RechargeActivityWeeklyDataRes>(down => RechargeActivityWeeklyDataRes = down);
        Answer<RechargeActivitySuperGiftbagDataRes>(down => m_RechargeActivitySuperGiftbagDataRes = down);
    }
}
