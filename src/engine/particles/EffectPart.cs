namespace Engine;

/// <summary>A part of an effect. It begins whenever it is switched on, and is over by itself unless it loops.</summary>
public abstract class EffectPart : Renderer
{
    /// <summary>Seconds until it begins.</summary>
    public float Delay;

    /// <summary>Seconds that one round takes.</summary>
    public float Duration = 1;

    public bool Loops;

    public Color Color = Color.White;

    /// <summary>What the colour has become at the end.</summary>
    public Color EndColor = Color.White;

    /// <summary>Opacity and size by the share of life that is over, from 0 to 1.</summary>
    public KeyedCurve Fade = new((0, 1), (1, 0));
    public KeyedCurve Growth = new((0, 1));

    private float time;

    /// <summary>2 runs twice as fast.</summary>
    public float PlaybackSpeed { get; set; } = 1;

    /// <summary>There is something to see of it, or there will be.</summary>
    public abstract bool IsAlive { get; }

    /// <summary>Seconds since it began; below 0 it waits.</summary>
    protected float Age => time - Delay;

    protected override void OnEnable()
    {
        base.OnEnable();
        time = 0;
        Begin();
    }

    protected override void Update()
    {
        var step = FrameClock.DeltaTime * PlaybackSpeed;
        time += step;
        if (Age > 0 && IsAlive)
        {
            Step(MathF.Min(step, Age));
        }
    }

    protected virtual void Begin()
    {
    }

    /// <param name="seconds">of its own time</param>
    protected virtual void Step(float seconds)
    {
    }

    /// <param name="share">of life that is over</param>
    private protected Color ColorAt(float share)
    {
        var color = Color.Lerp(Color, EndColor, share);
        return color with { A = color.A * Fade.Evaluate(share) };
    }
}
