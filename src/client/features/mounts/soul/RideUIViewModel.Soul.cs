namespace Game;

/// <summary>The soul of the mounts: how far it is, and the ball that fills with it.</summary>
public partial class RideUIViewModel
{
    private const int Tick = 40; // milliseconds
    private const float RatioDelta = 0.1f;
    private const int SwallowText = 100000027;
    private const int AdvanceText = 100000029;
    private const int BestText = 505031;
    private const int SoulHelpTitle = 291200101;
    private const int SoulHelpText = 291200201;

    private readonly Queue<FillData> m_FillDataQueue = new();
    private uint ProgressTimerID;
    private int m_lastMaxExp;

    /// <summary>A step of the ball.</summary>
    /// <param name="IsBrim">it runs over, and begins anew: a level was gained</param>
    private readonly record struct FillData(int Cur, int Max, bool IsBrim);

    /// <summary>Its page is open. It opens only when the role has come so far.</summary>
    public bool BtnSoul
    {
        get;
        set
        {
            if (value && !SystemOpenManager.IsSystemClickOpen(SystemID.RideSoul, 0, true))
            {
                return;
            }
            Set(ref field, value);
            if (value)
            {
                RefreshSoulUI();
                RefreshSoulBallUI(RideSoulManager.Instance.CurExp, RideSoulManager.Instance.MaxExp, false);
            }
        }
    }

    public bool BtnSoulBadge { get; set => Set(ref field, value); }

    public bool BtnSwaBadge { get; set => Set(ref field, value); }

    /// <summary>The ball is full, and waits for what breaks through.</summary>
    public bool AmountAdv { get; set => Set(ref field, value); }

    public bool AdvanceStuffShow { get; set => Set(ref field, value); }

    public bool SwallowShow { get; set => Set(ref field, value); }

    public string CurLvNum { get; set => Set(ref field, value); } = "";

    public string NextLvNum { get; set => Set(ref field, value); } = "";

    public string SoulExpNum { get; set => Set(ref field, value); } = "";

    public string BtnSwallowName { get; set => Set(ref field, value); } = "";

    public bool BtnSwallowOn { get; set => Set(ref field, value); }

    /// <summary>How full the ball is, from 0 to 1.</summary>
    private float SoulExpAmount
    {
        get;
        set
        {
            field = value;
            RideUIView.Instance?.SetSlider(value);
        }
    }

    public void OnBtnSwallow()
    {
        if (AmountAdv)
        {
            RideSoulManager.Instance.SendSoulAdvance();
        }
        else
        {
            RideSoulManager.Instance.SendSoulSwallow(ItemCost.IsEnough(RideUIView.Instance!.Stuff, 1) ? RideUIView.Instance!.Stuff : RideSoulManager.AutoGetStuff());
        }
    }

    public void OnBtnHelper() => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, SoulHelpTitle, SoulHelpText);

    /// <param name="isLvUp">it runs over first</param>
    public void RefreshSoulBallUI(int curExp, int maxExp, bool isLvUp)
    {
        if (!BtnSoul)
        {
            return;
        }
        if (isLvUp)
        {
            m_FillDataQueue.Enqueue(new FillData(m_lastMaxExp, m_lastMaxExp, true));
        }
        m_FillDataQueue.Enqueue(new FillData(curExp, maxExp, false));
        m_lastMaxExp = maxExp;
        if (ProgressTimerID == 0)
        {
            ProgressTimerID = TimerHeap.AddTimer(0, Tick, Fill);
        }
    }

    private void RefreshSoulUI()
    {
        var soul = RideSoulManager.Instance;
        BtnSoulBadge = soul.CheckSoulBadge();
        if (!BtnSoul)
        {
            return;
        }
        var isMax = soul.IsMaxState();
        AmountAdv = soul.CurLv >= soul.NextLv;
        AdvanceStuffShow = AmountAdv && !isMax;
        SwallowShow = !AmountAdv;
        BtnSwallowOn = !isMax;
        BtnSwaBadge = soul.CheckSwaBtnBadge();
        (CurLvNum, NextLvNum) = (soul.CurLv.ToString(), soul.NextLv.ToString());
        BtnSwallowName = Words.Of(isMax ? BestText : AmountAdv ? AdvanceText : SwallowText);
        var view = RideUIView.Instance!;
        view.ShowStuff(ItemCost.IsEnough(view.Stuff, 1) ? view.Stuff : RideSoulManager.AutoGetStuff());
        view.ShowAdvanceStuff(soul.NextStage);
        view.ShowSoulSlots(soul.Slots, soul.MountsAddProper, soul.CheckSlotGroupBadges());
    }

    private void Fill()
    {
        var (cur, max, isBrim) = m_FillDataQueue.Peek();
        var target = max > 0 ? (float)cur / max : 0;
        SoulExpAmount = Math.Min(target, SoulExpAmount + RatioDelta);
        var isThere = SoulExpAmount >= target;
        SoulExpNum = $"{(isThere ? cur : (int)(SoulExpAmount * max))}/{max}";
        if (!isThere)
        {
            return;
        }
        m_FillDataQueue.Dequeue();
        if (isBrim)
        {
            SoulExpAmount = 0;
            RideUIView.Instance?.PlaySoulAnim(true);
        }
        if (m_FillDataQueue.Count == 0)
        {
            TimerHeap.DelTimer(ProgressTimerID);
            ProgressTimerID = 0;
        }
    }
}
