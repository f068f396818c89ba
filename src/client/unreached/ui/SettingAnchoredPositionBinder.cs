/*
 * Sets an element's anchored position from a bound Vector2.
 */
namespace Foundation.Core.Databinding;

/// <summary>Moves its element.</summary>
public class SettingAnchoredPositionBinder : BindingBase
{
    public BindingInfo AnchoredPositionBinding = new();

    public override void InitBinding() => AnchoredPositionBinding.Action = SetAnchoredPosition;

    public void SetAnchoredPosition(object? value)
    {
        // Null fails this test too, so it is logged with the view path and member name, and the
        // element stays put.
        if (value is not Vector2 position)
        {
            Log.Error($"{WidgetPathManager.GetPathInView(Transform)}: {AnchoredPositionBinding.MemberName}: arg is not Vector2");
        }
        else if (Transform is RectTransform rect)
        {
            rect.AnchoredPosition = position;
        }
    }
}
