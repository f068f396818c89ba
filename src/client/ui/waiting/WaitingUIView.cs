namespace Game;

/// <summary>Swallows all input until the awaited view has opened or the guide goes on.</summary>
public class WaitingUIView : UIBase<WaitingUIView>
{
    /// <summary>Milliseconds.</summary>
    private const uint CheckTime = 8000;

    private string m_uiNameOfWaiting = "";
    private bool IsLockOfWaitOpenUI;
    private bool IsLockOfWaitNextGuide;
    private Image maskImage;
    private uint maxtime_lock_timer_id;

    public void LockOnOfWaitOpenUI(string uiNameOfWaiting)
    {
        IsLockOfWaitOpenUI = true;
        m_uiNameOfWaiting = uiNameOfWaiting;
        ArmCheck();
    }

    public void LockOnOfWaitNextGuide()
    {
        IsLockOfWaitNextGuide = true;
        ArmCheck();
    }

    public void UIOpenOfSuccess(string uiName)
    {
        if (uiName == m_uiNameOfWaiting)
        {
            IsLockOfWaitOpenUI = false;
            LockOff();
        }
    }

    public void LockOffWaitNextGuide()
    {
        IsLockOfWaitNextGuide = false;
        LockOff();
    }

    public void LockOff()
    {
        if (!IsLockOfWaitOpenUI && !IsLockOfWaitNextGuide)
        {
            Show(false);
        }
    }

    public void SetAlpha(float alpha) => maskImage.Color = maskImage.Color with { A = alpha };

    protected override void Preprocessing()
    {
        base.Preprocessing();
        isInterruptStick = false;
        isEndNav = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        maskImage = FindComponent<Image>("Mask");
    }

    protected override void AddListeners()
    {
        Listen<string>(UIManagerControl.EventNames.UIOpenOfSuccess, UIOpenOfSuccess);
        Listen(UIManagerControl.EventNames.LockOffWaitNextGuide, LockOffWaitNextGuide);
    }

    protected override void OnDisable() => TimerHeap.DelTimer(maxtime_lock_timer_id);

    private void ArmCheck()
    {
        TimerHeap.DelTimer(maxtime_lock_timer_id);
        maxtime_lock_timer_id = TimerHeap.AddRealTimer(CheckTime, GiveUp);
    }

    /// <summary>What was awaited doesn't come any more.</summary>
    private void GiveUp()
    {
        IsLockOfWaitOpenUI = IsLockOfWaitNextGuide = false;
        LockOff();
    }
}
