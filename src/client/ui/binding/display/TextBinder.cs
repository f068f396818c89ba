/*
 * Writes a model's value and colour into a text, which may sit on a child, even an inactive one.
 * InitBinding finds it and registers the two update methods.
 */
namespace Foundation.Core.Databinding;

/// <summary>Shows a value as text, for instance as "{0}%".</summary>
public class TextBinder : BindingBase
{
    [NotSaved] public Text Label;
    public BindingInfo LabelBinding = new();

    /// <summary>A <see cref="Color"/>.</summary>
    public BindingInfo ColorBinding = new();

    /// <summary>Makes the element as high as its text.</summary>
    public bool SetHeight;

    public string FormatString = "";

    public override void InitBinding()
    {
        Label = GetComponentInChildren<Text>(true)!;
        LabelBinding.Action = UpdateLabel;
        ColorBinding.Action = UpdateColor;
    }

    public void UpdateLabel(object? value)
    {
        if (Label == null)
        {
            return;
        }
        var text = value?.ToString() ?? "";
        // The value is already a string here, so a number format has no effect: 0.5 with "{0:P}"
        // stays "0.5". Null becomes empty text, which "{0}%" shows as "%".
        Label.Content = string.IsNullOrEmpty(FormatString) ? text : string.Format(FormatString, text);
        if (SetHeight)
        {
            // Needs the new content, from which the preferred height follows; axis 1 is the
            // height.
            Label.RectTransform.SetSize(1, Label.PreferredHeight);
        }
    }

    public void UpdateColor(object? value)
    {
        if (Label != null && value != null)
        {
            Label.Color = (Color)value;
        }
    }
}
