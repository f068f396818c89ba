namespace Game;

/// <summary>Blurs the picture more and more, for the change to another scene.</summary>
public class MobileBlurBlurryFade : MobileBlurBlurry
{
    private const float Least = 0.3f;
    private const float Most = 3.5f;

    /// <summary>How much of the way it goes in a second.</summary>
    private const float Rate = 1.2f;

    private float total_time;

    public override void Initialization()
    {
        base.Initialization();
        total_time = 0;
    }

    protected override void Update()
    {
        total_time += FrameClock.DeltaTime;
        Amount = float.Lerp(Least, Most, Math.Clamp(total_time * Rate, 0, 1));
    }
}
