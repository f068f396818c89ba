namespace Game;

/// <summary>Something that takes its time, like picking up what lies on the ground. Who hides it breaks it off.</summary>
public class BattleProgressBarUI : UIBase<BattleProgressBarUI>
{
    private Text BattleProgressBarUITitle;
    private Slider BattleProgressBarUISlider;
    private bool isCountingdown;
    private Action? callback;

    // Seconds.
    private float defaultTime;
    private float curTime;

    /// <param name="theDefaultTime">seconds from beginning to end</param>
    /// <param name="theCurTime">what is left of them</param>
    public void SetData(string text, float theDefaultTime, float theCurTime, Action? theCallback)
    {
        BattleProgressBarUITitle.Content = text;
        (isCountingdown, defaultTime, curTime, callback) = (true, theDefaultTime, theCurTime, theCallback);
        ShowProgress();
    }

    protected override void Preprocessing()
    {
        isInterruptStick = false;
        isIgnoreToSpine = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        BattleProgressBarUITitle = FindComponent<Text>("BattleProgressBarUITitle");
        BattleProgressBarUISlider = FindComponent<Slider>("BattleProgressBarUISlider");
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        isCountingdown = false;
        callback = null;
    }

    protected override void Update()
    {
        if (!isCountingdown)
        {
            return;
        }
        curTime -= FrameClock.DeltaTime;
        if (curTime > 0)
        {
            ShowProgress();
            return;
        }
        isCountingdown = false;
        BattleProgressBarUISlider.Value = 1;
        callback?.Invoke();
    }

    private void ShowProgress() => BattleProgressBarUISlider.Value = defaultTime == 0 ? 0 : (defaultTime - curTime) / defaultTime;
}
