/*
 * Holds the state behind the VIP window and turns manager data into bound properties. SwitchMode
 * picks the visible region, resets the chosen level and card, and calls Refresh, which redraws the
 * player's own level and then the content of the current mode. Server news calls Refresh alone, so
 * the choices survive it. The experience bar runs on a timer and the card's remaining time on a
 * countdown; both are restarted by a refresh and stopped in OnDisable.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The VIP window: the own level on top, and below it cards, what each level grants, or what can be bought.</summary>
public partial class PrivilegeUIViewModel : ViewModelBase
{
    private const int HighestText = 530572;
    private const int HowToEarnText = 530837;
    private const int CardLeftText = 530568;
    private const int StepsOfBar = 15;
    /// <summary>
    /// With 15 steps a run of the bar takes about 450 ms, however many levels it passes.
    /// </summary>
    private const int TimeOfStep = 30; // ms
    private const int ChannelOfStore = 802;
    /// <summary>
    /// Goods with a higher ID stay off the counter when the SDK type is ChannelOfStore; elsewhere
    /// the ID plays no part.
    /// </summary>
    private const int LastOfStore = 802199;

    private Mode m_Mode = Mode.Limit;
    /// <summary>
    /// Counted from 1, while pages count from 0.
    /// </summary>
    private int shownLevel = 1;

    /// <summary>The player's own when he last saw it.</summary>
    private int lastVipLevel;

    private TimeCountDown? countDown;

    /// <summary>What the bar shows, with a whole one for each level; nothing before the window has opened.</summary>
    private float? shownProgress;

    private uint barTimer;

    public enum Mode
    {
        /// <summary>The levels in pictures.</summary>
        Privilege = 0,

        PrivilegeDetail = 1,
        Recharge = 2,
        Limit = 3,

        /// <summary>Pages of their own.</summary>
        Invest = 4,
    }

    public static PrivilegeUIViewModel? Instance { get; private set; }

    /// <summary>The phone's store hasn't told its prices yet.</summary>
    public static bool IsFirstTimeOpenPrivilegeView { get; set; } = true;

    public ObservableCollection<OORechargeUnit> RechargeUnitItems { get; } = [];

    public Vector3 RechargeShiftType { get; set => Set(ref field, value); }

    public bool RechargeVisibility { get; set => Set(ref field, value); }

    public bool PrivilegeVisibility { get; set => Set(ref field, value); }

    public bool PrivilegeDetailVisibility { get; set => Set(ref field, value); }

    public bool LimitVisibility { get; set => Set(ref field, value); }

    public float VIPFillAmount { get; set => Set(ref field, value); }

    public string VIPProgress { get; set => Set(ref field, value); } = "";

    public string VIPLVNow { get; set => Set(ref field, value); } = "";

    public string VIPExpInfo { get; set => Set(ref field, value); } = "";

    /// <summary>How long the card still runs.</summary>
    public string VIPNextNum { get; set => Set(ref field, value); } = "";

    private static VIPManager Manager => VIPManager.Instance;

    /// <summary>
    /// 0 while the player's own entity doesn't exist.
    /// </summary>
    private static int Level => EntityWorld.Instance.EntSelf?.VipLv ?? 0;

    public void OnBtnVipLimit() => SwitchMode(Mode.Limit);

    public void OnBtnVipLv() => SwitchMode(Mode.PrivilegeDetail);

    public void OnBtnRechargeUp() => SwitchMode(Mode.Recharge);

    /// <param name="level">of the page to begin with; 0 for the player's own</param>
    public void SwitchMode(Mode mode, int level = 0)
    {
        m_Mode = mode;
        (LimitVisibility, PrivilegeVisibility, PrivilegeDetailVisibility, RechargeVisibility) =
            (mode == Mode.Limit, mode == Mode.Privilege, mode == Mode.PrivilegeDetail, mode == Mode.Recharge);
        if (mode == Mode.Recharge)
        {
            RechargeManager.Instance.SetTipOfBox(false);
            RechargeShiftType = ListShifts.GetShift(ListShifts.Move2First, 0, true);
        }
        // A player at level 0 has no page, so he begins at 1. MaxVipLevel must be at least 1, for
        // Math.Clamp throws when its bounds cross.
        shownLevel = Math.Clamp(level > 0 ? level : Level, 1, Manager.MaxVipLevel);
        // The list is shown in reverse, so the first row of the table is the last card in it. An
        // empty table gives 0.
        limitCardType = DataReader<VipXianShiQia>.DataList is [var first, ..] ? first.ID : 0;
        Refresh();
    }

    /// <summary>The page that is shown, with what has changed.</summary>
    public void Refresh()
    {
        if (!IsActiveAndEnabled)
        {
            return;
        }
        // Done before the switch because it holds for all modes; Invest has no case there and gets
        // nothing else.
        ShowOwnLevel();
        switch (m_Mode)
        {
            case Mode.Limit:
                RefreshLimitPages(limitCardType);
                break;
            case Mode.Recharge:
                RechargeUnitItems.Clear();
                // Month cards come before the goods, and only those the manager has information
                // on.
                RechargeUnitItems.Add(DataReader<YueQia>.DataList.Where(static row => RechargeManager.Instance.GetMonthCardInfo(row.ID) != null).Select(OORechargeUnit.OfMonthCard));
                RechargeUnitItems.Add((RechargeManager.Instance.listRechargeGoodsInfo ?? []).Where(IsOnCounter)
                    .Select(static goods => goods.dropID.Count > 0 ? OORechargeUnit.OfBox(goods) : OORechargeUnit.OfDiamonds(goods)));
                break;
            case Mode.Privilege or Mode.PrivilegeDetail:
                RefreshLevels();
                break;
        }
    }

    /// <summary>On a level that was reached since the window was opened.</summary>
    public void Congratulate()
    {
        // The old level is passed on before it is overwritten. If the view doesn't open,
        // lastVipLevel stays, and the next call tries again.
        if (lastVipLevel < Level && UIManagerControl.Instance.OpenUI("VIPLevelUPUI", UINodesManager.T2RootOfSpecial) is VIPLevelUpUI view)
        {
            view.SetVIPlv(lastVipLevel);
            lastVipLevel = Level;
        }
    }

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // The mark against which Congratulate measures a rise.
        lastVipLevel = Level;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Left alone, countdown and timer would go on calling into a closed window. Clearing
        // shownProgress makes the bar of the next opening stand at its value at once instead of
        // running there.
        countDown?.Dispose();
        countDown = null;
        TimerHeap.DelTimer(barTimer);
        shownProgress = null;
        RechargeManager.Instance.m_RechargeChannel = RechargeManager.StoreRoute;
    }

    /// <summary>Cards and funds have pages of their own, and one store sells only what it knows by its own numbers.</summary>
    private static bool IsOnCounter(RechargeGoodsInfo goods) =>
        goods.order > 0 && (goods.ID <= LastOfStore || SDKManager.Instance.GetSDKType() != ChannelOfStore);

    private void ShowOwnLevel()
    {
        var isHighest = Level >= Manager.MaxVipLevel;
        // At the highest level this is not used: the text and the full bar below replace it.
        var need = Manager.GetNeedExpToVIP(Level + 1);
        VIPLVNow = $"VIP {Level}";
        VIPProgress = isHighest ? Words.Of(HighestText) : $"{Manager.vipExp}/{need}";
        RunBar(Level, isHighest ? 1 : Math.Clamp(Manager.vipExp / need, 0, 1));
        // The row must hold exactly two parts split by a semicolon; with another number of parts,
        // or no row, the text is empty.
        VIPExpInfo = GameTables.Instance.Row<Vip>("rechargeExp")?.value.Split(';') is [var money, var experience] ? Words.Of(HowToEarnText, money, experience) : "";
        countDown?.Dispose();
        // Times is a moment in server seconds, and one that has passed counts as 0. The field must
        // be set before ShowCardTime runs, since that reads it.
        countDown = new TimeCountDown(Math.Max(0, Manager.LimitCardData.Times - TimeManager.Instance.PreciseServerSecond), TimeFormat.SECOND, ShowCardTime, ShowCardTime, true);
        ShowCardTime();
    }

    /// <summary>Through every level that was reached. It doesn't run back.</summary>
    private void RunBar(int level, float part)
    {
        // A run under way is cut off, and the new one starts from where the bar had got to.
        TimerHeap.DelTimer(barTimer);
        // From level 2 at 0.9 to level 4 at 0.3 the way is 2.9 to 4.3, so each step is about 0.093
        // and the bar fills up twice, at 3 and at 4.
        var target = level + part;
        var step = (target - shownProgress) / StepsOfBar;
        // Catches three cases: no earlier value, which makes step null, no change, and a fall. In
        // each the bar is set without a run.
        if (step is not > 0)
        {
            (shownProgress, VIPFillAmount) = (target, part);
            return;
        }
        barTimer = TimerHeap.AddTimer(0, TimeOfStep, () =>
        {
            var before = shownProgress!.Value;
            shownProgress = Math.Min(before + step.Value, target);
            if (shownProgress >= target)
            {
                TimerHeap.DelTimer(barTimer);
            }
            // The end takes part itself, since the remainder would be wrong for a full bar: level
            // 10 with part 1 has the target 11, and 11 % 1 is 0.
            VIPFillAmount = shownProgress >= target ? part : shownProgress.Value % 1;
            // A step from 2.98 to 3.07 passes a whole number, so a level was filled.
            if ((int)before < (int)shownProgress)
            {
                PrivilegeUIView.Instance?.CelebrateFullBar();
            }
        });
    }

    private void ShowCardTime() => VIPNextNum = Manager.IsVIPPrivilegeOn() ? Words.Of(CardLeftText, TimeConverter.GetLeft(countDown?.Seconds ?? 0)) : "";
}
