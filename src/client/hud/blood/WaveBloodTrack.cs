namespace Game;

/// <summary>A way that numbers take: units of the interface, opacity and size over seconds.</summary>
public class WaveBloodTrack : Behaviour
{
    public KeyedCurve offsetX = new();
    public KeyedCurve offsetY = new();
    public KeyedCurve alpha = new();
    public KeyedCurve scale = new();

    public float Duration => MathF.Max(MathF.Max(offsetX.Duration, offsetY.Duration), MathF.Max(alpha.Duration, scale.Duration));
}
