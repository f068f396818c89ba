/*
 * Puts the model's sprite, colour and grey state on an image. InitBinding finds the image and
 * registers one update method for each binding. UpdateSprite also adjusts the size and the layout
 * element, and uses hasShown to tell a picture that hasn't come yet from one that was taken away.
 */
namespace Foundation.Core.Databinding;

/// <summary>Shows a sprite, as <see cref="ResourceManager"/> gives it.</summary>
public class ImageBinder : BindingBase
{
    public bool SetNativeSize;

    /// <summary>The placeholder takes no room among its neighbours.</summary>
    public bool SetLayoutIgnoreWhenEmpty;

    public bool RefreshLayout;
    [NotSaved] public Image Target;
    public BindingInfo SpriteBinding = new();

    /// <summary>A <see cref="Color"/>.</summary>
    public BindingInfo ColorBinding = new();

    /// <summary>One of <see cref="ImageColorMgr.HSVId"/>.</summary>
    public BindingInfo HSVBinding = new();

    private bool hasShown;

    public override void InitBinding()
    {
        Target = GetComponent<Image>()!;
        SpriteBinding.Action = UpdateSprite;
        ColorBinding.Action = UpdateColor;
        HSVBinding.Action = UpdateHSV;
    }

    public void UpdateSprite(object? value)
    {
        if (Target == null)
        {
            return;
        }
        // Until the model has a picture the template's own stays; a row that is used again must not keep the last one's.
        if (value == null && hasShown)
        {
            // The placeholder runs through the same steps as a real sprite, so that PlaceInLayout
            // can recognise it.
            value = ResourceManagerBase.GetNullSprite();
        }
        if (value == null)
        {
            return;
        }
        // Set before the type check, so a value of the wrong type also ends the time in which null
        // keeps the template's picture.
        hasShown = true;
        if (value is not SpriteRenderer carrier)
        {
            Log.Error($"{WidgetPathManager.GetPathInView(Transform)}: {SpriteBinding.MemberName}: ===arg invalid, it need arg is sprite.");
            return;
        }
        ResourceManager.SetSprite(Target, carrier);
        if (SetNativeSize)
        {
            // Must follow SetSprite, since the native size is that of the sprite shown.
            Target.SetNativeSize();
        }
        if (GetComponent<LayoutElement>() is { } layout)
        {
            PlaceInLayout(layout, carrier);
        }
    }

    public void UpdateColor(object? value)
    {
        if (Target != null && value != null)
        {
            Target.Color = (Color)value;
        }
    }

    public void UpdateHSV(object? value)
    {
        if (value != null)
        {
            // Only WhiteBlack turns the image grey; another id takes the grey away.
            ImageColorMgr.SetImageColor(Target, (int)value == ImageColorMgr.HSVId.WhiteBlack);
        }
    }

    private void PlaceInLayout(LayoutElement layout, SpriteRenderer carrier)
    {
        if (RefreshLayout)
        {
            layout.PreferredWidth = -1;
        }
        if (SetLayoutIgnoreWhenEmpty)
        {
            // Assigned both ways, so the element takes its room again as soon as a sprite with
            // another name arrives.
            layout.IgnoreLayout = carrier.Sprite?.Name == ResourceManagerBase.NullIconName;
        }
    }
}
