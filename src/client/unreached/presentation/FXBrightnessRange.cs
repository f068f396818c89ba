/*
 * Swings a material's brightness back and forth between two bounds. SetRange starts from the value
 * that the material has now and derives the speed, then Update moves on by the frame's time and
 * turns round at the bounds, writing through SetBrightness.
 */
namespace Game;

/// <summary>Lets the light of a material rise and fall.</summary>
public class FXBrightnessRange : Behaviour
{
    public const float BrightnessRangeMin = 0;
    public const float BrightnessRangeMax = 4;
    public const string NAME = "_BrightnessRatio";

    public float minBrightness;
    public float maxBrightness;

    /// <summary>A second.</summary>
    public float deltaBrightness;
    public Material? targetMaterial;

    private bool isAdd = true;

    public float currentBrightness { get; private set; }

    /// <param name="duration">seconds from one end to the other</param>
    public void SetRange(Material material, float min, float max, float duration)
    {
        (targetMaterial, currentBrightness) = (material, material.GetFloat(NAME));
        (minBrightness, maxBrightness) = (MathF.Max(min, BrightnessRangeMin), MathF.Min(max, BrightnessRangeMax));
        // From 1 to 3 in 2 seconds gives 1 a second.
        deltaBrightness = (max - min) / duration;
    }

    /// <param name="range">the same three numbers; fewer change nothing</param>
    public void SetRange(Material material, List<float> range)
    {
        if (range is [var min, var max, var duration, ..])
        {
            SetRange(material, min, max, duration);
        }
    }

    public void SetBrightness(float value)
    {
        // Kept even without a material; with one, the next Update clamps it into the range.
        currentBrightness = value;
        targetMaterial?.SetFloat(NAME, value);
    }

    protected override void Update()
    {
        if (targetMaterial == null)
        {
            return;
        }
        // Math.Clamp throws if the minimum exceeds the maximum. Rising from 2.95 by 0.1 with a
        // maximum of 3 gives exactly 3, which turns the direction for the next frame.
        var next = Math.Clamp(currentBrightness + (isAdd ? 1 : -1) * FrameClock.DeltaTime * deltaBrightness, minBrightness, maxBrightness);
        isAdd = isAdd ? next < maxBrightness : next <= minBrightness;
        SetBrightness(next);
    }
}
