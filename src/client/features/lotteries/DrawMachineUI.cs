namespace Game;

/// <summary>Three wheels with digits. They stop one after another, the last one first, at how much one gets.</summary>
public class DrawMachineUI : UIBase<DrawMachineUI>
{
    private const int Wheels = 3;
    private const int Highest = 999;
    private const uint RollingTime = 2000;
    private const uint LongestWait = 5000;
    private const int StopFX = 4512;
    private const uint StopTime = 500;
    private const uint DigitTime = 60;
    private const int Depth = 3000;
    private const int EmptyText = 530231;
    private const int DateText = 530093;

    private readonly bool[] isRolling = new bool[Wheels + 1];
    private ListPool rewards = null!;
    private uint rolling;
    private uint timer;
    private int digit;

    private static DrawMachineManager Manager => DrawMachineManager.Instance;

    /// <summary>A draw is under way.</summary>
    public bool IsShake { get; private set; }

    protected override void InitUI()
    {
        base.InitUI();
        rewards = FindComponent<ListPool>("RewardsListPool");
        On("LuckyButton", OnClickGetDrawBtn);
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OpenDrawMachineRes, ResetOrClose);
        Listen<long, long>(EventNames.OnGetDrawMachineReward, OnGetDrawMachineReward);
        Listen(EventNames.OnUpdateGoods, ShowCosts);
    }

    protected override void UpdateDataUI()
    {
        Reset();
        Manager.SendOpenDrawMachineReq();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(rolling);
        TimerHeap.DelTimer(timer);
        Manager.ShowRewardText(); // who leaves has it, too
    }

    private void OnGetDrawMachineReward(long left, long got)
    {
        if (isVisible)
        {
            Wait(RollingTime, () => Stop(Wheels, (int)Math.Min(Highest, got)));
        }
        else
        {
            Manager.ShowRewardText();
        }
    }

    private void Wait(uint time, Action then)
    {
        TimerHeap.DelTimer(timer);
        timer = TimerHeap.AddTimer(time, 0, then);
    }

    /// <summary>When its days are over it goes.</summary>
    private void ResetOrClose()
    {
        if (isVisible && !Manager.ActIsOpen)
        {
            CloseAsOver();
            return;
        }
        Reset();
    }

    private void Reset()
    {
        if (!isVisible)
        {
            return;
        }
        TimerHeap.DelTimer(rolling);
        TimerHeap.DelTimer(timer);
        IsShake = false;
        Array.Clear(isRolling);
        for (var wheel = 1; wheel <= Wheels; wheel++)
        {
            SetNumImg(0, wheel);
        }
        SetText("ActivityTimeText", $"{DateOf(Manager.ActOpenDateTime)} - {DateOf(Manager.ActCloseDateTime)}");
        var items = Manager.ActivityCfgInfo?.rewardItem ?? [];
        rewards.Create(items.Count, place => rewards.GetItemComponent<RewardItem>(place).SetRewardItem(items[place].cfgId, ItemShow.NoCount));
        ShowCosts();
    }

    private static string DateOf(DateTime time) => Words.Of(DateText, time.Month, time.Day, time.ToString("HH:mm"));

    private void ShowCosts()
    {
        SetText("RemainRewardText", Manager.RemainRewardCount.ToString());
        Enable("LuckyButton", !IsShake);
        if (Manager.ActivityCfgInfo is { consumeItem: [var cost, ..] })
        {
            CostItemShow.SetItem(FindTransform("Cost").SceneObject, cost.cfgId, cost.count);
        }
    }

    private void OnClickGetDrawBtn()
    {
        if (Manager.RemainRewardCount < 1)
        {
            Toast.Show(EmptyText);
        }
        else if (!IsShake && Manager.ActivityCfgInfo is { consumeItem.Count: > 0 } machine && ItemCost.CanPay(machine.consumeItem.Select(static cost => (cost.cfgId, cost.count))))
        {
            IsShake = true;
            Enable("LuckyButton", false);
            Array.Fill(isRolling, true);
            rolling = TimerHeap.AddTimer(0, (int)DigitTime, Roll);
            Manager.SendDrawMachineReq();
            Wait(LongestWait, UpdateDataUI); // the answer is lost
        }
    }

    private void Roll()
    {
        digit = (digit + 1) % 10;
        for (var wheel = 1; wheel <= Wheels; wheel++)
        {
            if (isRolling[wheel])
            {
                ShowDigit(wheel, (digit + (3 * wheel)) % 10);
            }
        }
    }

    private void Stop(int wheel, int number)
    {
        if (wheel < 1)
        {
            Manager.ShowRewardText();
            Reset(number);
            return;
        }
        isRolling[wheel] = false;
        SetNumImg(number, wheel);
        PlayThen(StopFX, FindTransform("Num" + wheel), Depth, StopTime, () => Stop(wheel - 1, number));
    }

    /// <summary>The number stays until the next draw.</summary>
    private void Reset(int number)
    {
        Reset();
        for (var wheel = 1; wheel <= Wheels; wheel++)
        {
            SetNumImg(number, wheel);
        }
    }

    private void SetNumImg(int number, int wheel) => ShowDigit(wheel, wheel switch
    {
        1 => number / 100,
        2 => number / 10 % 10,
        _ => number % 10,
    });

    private void ShowDigit(int wheel, int shown) => ResourceManager.SetSprite(FindComponent<Image>("Num" + wheel), ResourceManager.GetIconSprite("yj_" + shown));
}
