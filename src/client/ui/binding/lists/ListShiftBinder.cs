namespace Foundation.Core.Databinding;

/// <summary>Moves a scroll view as the model says, see <see cref="ListShifts"/>.</summary>
public class ListShiftBinder : BindingBase
{
    public BindingInfo ShiftBinding = new();

    /// <summary>The scroll view; without it the parent is one.</summary>
    public Transform Target2ScrollRect;

    private ScrollRectCustom? m_thisScrollRectCustom;

    public override void InitBinding() => ShiftBinding.Action = UpdateShift;

    public void UpdateShift(object? value) => ListShifts.SetShift(FindScrollView(this, Target2ScrollRect, ref m_thisScrollRectCustom), value);

    internal static ScrollRectCustom? FindScrollView(Component list, Transform target, ref ScrollRectCustom? known)
    {
        if (known == null)
        {
            var place = target != null ? target : list.Transform.Parent;
            known = place == null ? null : place.GetComponent<ScrollRectCustom>();
        }
        return known;
    }
}
