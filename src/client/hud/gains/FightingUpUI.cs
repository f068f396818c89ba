namespace Game;

/// <summary>Tells by how much the role's fighting power has grown, and goes by itself.</summary>
public class FightingUpUI : UIBase<FightingUpUI>
{
    private const int BGOpen = 1502;
    private const int BGClose = 1504;
    private const int NumOpen = 1501;
    private const int NumClose = 1503;
    private const int BGDepth = 14999;
    private const int NumDepth = 15001;

    /// <summary>Milliseconds after the step before.</summary>
    private const uint NumDelay = 100;
    private const uint StayTime = 1200;
    private const uint CloseDelay = 100;
    private const uint CloseTime = 400;

    private const int Opening = 1;
    private const int Closing = 2;

    private Transform slot;
    private DigitRow digits;
    private int bgFxUID;
    private int numFxUID;
    private uint timer;
    private Action? endCallBackAction;

    /// <summary>A gain is being shown.</summary>
    public bool IsAnimationEnd { get; private set; }

    public static void Open(long oldValue, long newValue) => UIQueueManager.Instance.WhenFree(() =>
    {
        if (oldValue < newValue && OpenView() is { } view)
        {
            view.SetPowerUp(newValue - oldValue, null);
        }
    });

    /// <param name="endCallBack">runs at the end, in place of closing the view</param>
    public void SetPowerUp(long changeValue, Action? endCallBack)
    {
        if (changeValue <= 0)
        {
            return;
        }
        ResetAllState();
        (IsAnimationEnd, endCallBackAction) = (true, endCallBack);
        bgFxUID = Play(BGOpen, BGDepth);
        After(NumDelay, () => ShowNum(changeValue));
    }

    protected override void Preprocessing() => isInterruptStick = false;

    protected override void InitUI()
    {
        base.InitUI();
        slot = FindTransform("FightingUpUISlot");
        digits = FindComponent<DigitRow>("FightingUpUINumGO");
    }

    /// <summary>It makes room for a congratulation or a chapter's card.</summary>
    protected override void Update()
    {
        if (UIQueueManager.Instance.Islocked)
        {
            Show(false);
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ResetAllState();
    }

    private void ResetAllState()
    {
        Delete(ref bgFxUID);
        Delete(ref numFxUID);
        TimerHeap.DelTimer(timer);
        IsAnimationEnd = false;
        digits.SceneObject.SetActive(false);
    }

    private void ShowNum(long value)
    {
        digits.SceneObject.SetActive(true);
        digits.Show("+" + value, "font_zhanliup_");
        PanelSwitcher.DoAnim(digits.Transform, Opening, static () => { });
        numFxUID = Play(NumOpen, NumDepth);
        After(StayTime, CloseNum);
    }

    private void CloseNum()
    {
        Delete(ref numFxUID);
        numFxUID = Play(NumClose, NumDepth);
        After(CloseDelay, CloseBG);
    }

    private void CloseBG()
    {
        PanelSwitcher.DoAnim(digits.Transform, Closing, static () => { });
        Delete(ref bgFxUID);
        bgFxUID = Play(BGClose, BGDepth);
        After(CloseTime, End);
    }

    private void End()
    {
        if (endCallBackAction is { } end)
        {
            end();
        }
        else
        {
            Show(false);
        }
    }

    private int Play(int effect, int depth) => FXSpineManager.Instance.PlaySpine(effect, slot, "FightingUpUI", depth);

    private static void Delete(ref int effect)
    {
        FXSpineManager.Instance.DeleteSpine(effect, false);
        effect = 0;
    }

    private void After(uint milliseconds, Action step) => timer = TimerHeap.AddTimer(milliseconds, 0, step);
}
