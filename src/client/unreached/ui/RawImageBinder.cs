/*
 * Passes bound values on to the RawImage beside it: InitBinding finds the target and hooks both
 * update methods to their bindings.
 */
namespace Foundation.Core.Databinding;

/// <summary>Shows a texture.</summary>
public class RawImageBinder : BindingBase
{
    [NotSaved] public RawImage Target;
    public BindingInfo SpriteBinding = new();

    /// <summary>A <see cref="Color"/>.</summary>
    public BindingInfo ColorBinding = new();

    public override void InitBinding()
    {
        Target = GetComponent<RawImage>()!;
        SpriteBinding.Action = UpdateLabel;
        ColorBinding.Action = UpdateColor;
    }

    public void UpdateLabel(object? value)
    {
        // Null keeps the texture last shown; a value of another type makes the cast throw.
        if (Target != null && value != null)
        {
            Target.Texture = (Texture)value;
        }
    }

    public void UpdateColor(object? value)
    {
        if (Target != null && value != null)
        {
            Target.Color = (Color)value;
        }
    }
}
