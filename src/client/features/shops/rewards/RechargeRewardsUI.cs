namespace Game;

/// <summary>A page of rewards for money: how long they can be had, a row for each, and the way to the recharge.</summary>
public abstract class RechargeRewardsUI<T> : UIBase<T> where T : RechargeRewardsUI<T>
{
    private const int LeftText = 360089;
    private const int Over = 1000007; // a colour

    /// <summary>Of the operating activity whose page it is.</summary>
    protected abstract int Type { get; }

    protected abstract string Time { get; }

    /// <summary>In the order of what they ask for.</summary>
    protected abstract IEnumerable<Stage> Rewards { get; }

    protected static string DescribeLeft(int seconds)
    {
        var time = TimeConverter.GetTime(Math.Max(0, seconds), TimeFormat.DHHMM_Chinese);
        return Words.Of(LeftText, seconds < 1 ? TextColorMgr.GetColorByID(time, Over) : time);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnRecharge", ConsumeRechargeManager.OpenVIPUIOfRecharge);
    }

    protected override void AddListeners() => Listen<int>(EventNames.OperateActivityTipsUpdate, type =>
    {
        if (type == Type)
        {
            UpdateDataUI();
        }
    });

    protected override void UpdateDataUI()
    {
        SetText("Time", Time);
        StageItem.ShowClaimableFirst(FindComponent<ListPool>("RewardList"), Rewards);
    }
}
