namespace Game;

/// <summary>Covers the screen, lets the caller change what lies beneath, and clears it again.</summary>
public class FadeUI : UIBase
{
    private Image cover;
    private Action fadeOutCallback;
    private Action fadeInCallback;
    private float time;
    private float passed;
    private bool IsInit;

    /// <summary>The screen is still getting darker.</summary>
    private bool IsIncrement = true;

    /// <param name="fadeOut">runs while the screen is covered</param>
    /// <param name="fadeIn">runs at the end</param>
    /// <param name="time">of both halves together, in seconds</param>
    public void Init(Action fadeOut, Action fadeIn, float time)
    {
        fadeOutCallback = fadeOut;
        fadeInCallback = fadeIn;
        this.time = time;
        passed = 0;
        SetAlpha(0);
        IsInit = true;
    }

    protected override void Awake()
    {
        base.Awake();
        cover = GetComponentInChildren<Image>(true)!;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        IsInit = false;
        IsIncrement = true;
    }

    protected override void Update()
    {
        if (!IsInit)
        {
            return;
        }
        passed += FrameClock.DeltaTime;
        var half = time / 2;
        SetAlpha(passed < half ? passed / half : 1 - (passed - half) / half);
        if (IsIncrement && passed >= half)
        {
            IsIncrement = false;
            SetAlpha(1);
            fadeOutCallback?.Invoke();
        }
        else if (passed >= time)
        {
            IsInit = false;
            Show(false);
            fadeInCallback?.Invoke();
        }
    }

    private void SetAlpha(float value) => cover.Color = cover.Color with { A = Math.Clamp(value, 0, 1) };
}
