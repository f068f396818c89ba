namespace Foundation.Core.Databinding;

/// <summary>Fills a bar by a share from 0 to 1; an image that isn't of the filled kind is cut to that share of its width.</summary>
public class FillAmmountBinder : BindingBase
{
    [NotSaved] public Image Target;
    public BindingInfo FillValueBinding = new();
    [NotSaved] public float InitWidth;

    public override void InitBinding()
    {
        Target = GetComponent<Image>()!;
        FillValueBinding.Action = UpdateFill;
        if (Target != null && Target.Type != ImageType.Filled)
        {
            InitWidth = Target.RectTransform.Size.X;
        }
    }

    public void UpdateFill(object? value)
    {
        if (Target == null || value == null)
        {
            return;
        }
        var share = MathF.Min(1, (float)value);
        if (Target.Type == ImageType.Filled)
        {
            Target.FillAmount = share;
        }
        else
        {
            Target.RectTransform.SetSize(0, share * InitWidth);
        }
    }
}
