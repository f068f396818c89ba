namespace Game;

/// <summary>The bar of a view that waits for something. From 0 to 1 it only moves forward, until it is reset.</summary>
public class LoadingBar(Slider slider)
{
    private const float EasePerFrame = 0.1f;

    private bool isInSmooth;
    private float smoothPercent;

    public void Set(float percent)
    {
        isInSmooth = false;
        if (percent < slider.Value)
        {
            Log.Error("DoSetProgress, percent illegal");
            return;
        }
        slider.Value = percent;
    }

    /// <summary>The bar gets there little by little; to its end it jumps.</summary>
    public void SetInSmooth(float percent)
    {
        if (percent >= 1)
        {
            Set(percent);
            return;
        }
        isInSmooth = true;
        if (percent < smoothPercent)
        {
            Log.Error("DoSetProgressInSmooth, percent illegal");
            return;
        }
        smoothPercent = percent;
    }

    public void Reset()
    {
        smoothPercent = 0;
        slider.Value = 0;
    }

    /// <summary>Once a frame.</summary>
    public void Ease()
    {
        if (isInSmooth)
        {
            slider.Value += (smoothPercent - slider.Value) * EasePerFrame;
        }
    }
}
