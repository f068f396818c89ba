/*
 * Blends the image's colour between two ends as the bound number changes; null leaves it alone.
 */
namespace Foundation.Core.Databinding;

/// <summary>Colours an image by a value from 0 to 1.</summary>
public class TweenColorBinder : BindingBase
{
    public BindingInfo ValueBinding = new();
    public Color MinColor = Color.Red;
    public Color MaxColor = Color.Green;
    [NotSaved] public Image image;

    public override void InitBinding()
    {
        image = GetComponent<Image>()!;
        ValueBinding.Action = UpdateColor;
    }

    public void UpdateColor(object? value)
    {
        if (image != null && value != null)
        {
            // Values beyond the range take the nearer end; 0.25 lies a quarter of the way from
            // MinColor.
            image.Color = Color.Lerp(MinColor, MaxColor, Math.Clamp((float)value, 0, 1));
        }
    }
}
