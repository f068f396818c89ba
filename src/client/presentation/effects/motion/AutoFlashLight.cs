namespace Game;

/// <summary>Lets a light run over an image, once or again and again, from the first wish on.</summary>
public class AutoFlashLight : Behaviour
{
    public bool Inited;
    public bool Loop;

    /// <summary>Seconds that one takes, and from one to the next.</summary>
    public float TimeOnce = 0.4f;
    public float Interval = 5;

    private uint timerId;

    public void ShowEffect(bool isShow)
    {
        Inited = isShow;
        if (!isShow)
        {
            SwitchNormal();
        }
        else if (IsActiveAndEnabled)
        {
            OnEnable();
        }
    }

    public void SetFlashLight(bool flash)
    {
        if (MovingMaterials.FindGraphic(this) is { } graphic)
        {
            graphic.Material = flash ? ShaderEffectUtils.CreateAutoFlashLightMat(TimeOnce, Interval) : null;
        }
    }

    protected override void OnEnable()
    {
        if (!Inited)
        {
            return;
        }
        TimerHeap.DelTimer(timerId);
        SetFlashLight(true);
        if (!Loop)
        {
            timerId = TimerHeap.AddTimer((uint)(Interval * 1000), 0, () => SetFlashLight(false));
        }
    }

    protected override void OnDestroy() => TimerHeap.DelTimer(timerId);

    private void SwitchNormal()
    {
        TimerHeap.DelTimer(timerId);
        SetFlashLight(false);
    }
}
