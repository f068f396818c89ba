namespace Game;

/// <summary>A light that wanders over the chart from left to right, and rests before it comes again.</summary>
public class RiseBgAnimation : Behaviour
{
    private const float Beginning = -800;
    private const float End = 600;

    /// <summary>Units a second.</summary>
    private const float Speed = 60;

    /// <summary>Seconds.</summary>
    private const float Rest = 1;

    private float x = Beginning;

    protected override void Update()
    {
        x = x < End ? x + (Speed * FrameClock.DeltaTime) : Beginning - (Speed * Rest);
        Transform.LocalPosition = new Vector3(x, 0, 0);
    }
}
