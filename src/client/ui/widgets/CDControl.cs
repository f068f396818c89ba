namespace Game;

/// <summary>Shades a button while it cools down.</summary>
public class CDControl : Behaviour
{
    private Image cdImage;
    private bool isCDing;
    private float cdTotalTime;
    private float cdLeftTime;
    private Action? cdEndAction;

    public bool IsCDing => isCDing;

    private Image Shade => cdImage != null ? cdImage : cdImage = GetComponent<Image>()!;

    /// <summary>False when a longer cooldown is still running, which goes on.</summary>
    /// <param name="time">the whole cooldown in seconds</param>
    /// <param name="percentage">how much of it is left, 0 to 1</param>
    public bool SetCD(float time, float percentage, Action? endAct)
    {
        var left = time * percentage;
        if (left == 0 || (isCDing && cdLeftTime > left))
        {
            return false;
        }
        isCDing = true;
        cdTotalTime = time;
        cdLeftTime = left;
        cdEndAction = endAct;
        Shade.FillAmount = percentage;
        Utils.SetTransformZOn(Transform, true);
        return true;
    }

    public void ResetCD()
    {
        isCDing = false;
        cdTotalTime = cdLeftTime = 0;
        cdEndAction = null;
        Shade.FillAmount = 1;
        Utils.SetTransformZOn(Transform, false);
    }

    protected override void Update()
    {
        if (!isCDing)
        {
            return;
        }
        cdLeftTime -= FrameClock.DeltaTime;
        if (cdLeftTime > 0)
        {
            Shade.FillAmount = cdLeftTime / cdTotalTime;
            return;
        }
        var ended = cdEndAction;
        ResetCD();
        ended?.Invoke();
    }
}
