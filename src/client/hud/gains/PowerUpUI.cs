namespace Game;

/// <summary>Counts the role's fighting power from its old value to the new one, slower towards the end, and goes by itself.</summary>
public class PowerUpUI : UIBase<PowerUpUI>
{
    private const int UpFX = 1501;
    private const int DownFX = 1503;
    private const int FXDepth = 15001;
    private const int slowDownTimes = 17;
    private const int finishTimes = 23;

    /// <summary>Milliseconds.</summary>
    private const uint interval = 40;
    private const uint slowDownInterval = 100;
    private const uint beginInterval = 300;
    private const uint finishInterval = 1000;

    private const int Opening = 1;
    private const int Closing = 2;

    private SceneObject thing;
    private DigitRow digits;
    private int fx;
    private uint numTimer;

    public bool IsRollingNumber { get; private set; }

    public static void Open(int oldValue, int newValue)
    {
        if (oldValue != newValue && OpenView() is { } view)
        {
            view.SetPowerUp(oldValue, newValue);
        }
    }

    public void SetPowerUp(int oldValue, int newValue)
    {
        Stop();
        if (oldValue == newValue)
        {
            Show(false);
            return;
        }
        var isDown = newValue < oldValue;
        thing.SetActive(true);
        PanelSwitcher.DoAnim(thing.Transform, Opening, static () => { });
        ResourceManager.SetIconSprite(FindComponent<Image>("PowerUpUIBG"), isDown ? "zhandouli_down" : "zhandouli_up");
        fx = FXSpineManager.Instance.PlaySpine(isDown ? DownFX : UpFX, FindTransform("PowerUpUIEffect"), "PowerUpUI", FXDepth);
        IsRollingNumber = true;
        ShowPowerChange(oldValue, newValue, isDown ? "font_zhanlidown_" : "font_zhanliup_", 0);
    }

    protected override void Preprocessing() => isInterruptStick = false;

    protected override void InitUI()
    {
        base.InitUI();
        thing = FindTransform("PowerUpUIThing").SceneObject;
        digits = FindComponent<DigitRow>("PowerUpUINum");
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop();
    }

    private void ShowPowerChange(int oldValue, int newValue, string prefix, int times)
    {
        if (times > finishTimes)
        {
            IsRollingNumber = false;
            After(finishInterval, () => PanelSwitcher.DoAnim(thing.Transform, Closing, () => Show(false)));
            return;
        }
        digits.Show(((int)(oldValue + (long)times * (newValue - oldValue) / finishTimes)).ToString(), prefix);
        var wait = times == 0 ? beginInterval + interval : times > slowDownTimes ? slowDownInterval : interval;
        After(wait, () => ShowPowerChange(oldValue, newValue, prefix, times + 1));
    }

    private void Stop()
    {
        TimerHeap.DelTimer(numTimer);
        FXSpineManager.Instance.DeleteSpine(fx, false);
        fx = 0;
        IsRollingNumber = false;
        thing.SetActive(false);
    }

    private void After(uint milliseconds, Action step) => numTimer = TimerHeap.AddTimer(milliseconds, 0, step);
}
