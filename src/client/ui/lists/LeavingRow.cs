namespace Game;

/// <summary>A row of a <see cref="ListView"/> that slides out of it before the list is made anew.</summary>
public abstract class LeavingRow : BaseUIBehaviour
{
    /// <summary>Milliseconds.</summary>
    public const uint delDuration = 350;

    /// <summary>Units to the left.</summary>
    private const float WayOut = 1000;

    /// <param name="member">a bool of the row's model that it sets to true when the row shall leave</param>
    protected void BindLeaving(string member)
    {
        var binder = Bind<ActionBinder>(".");
        binder.actoncall_bool = DelAnim;
        binder.CallActionOfBoolBinding.MemberName = member;
    }

    /// <summary>The list keeps its rows until this one has gone.</summary>
    private void DelAnim(bool isLeaving)
    {
        if (!isLeaving || GetComponentInParent<ListViewBinder>() is not { } list)
        {
            return;
        }
        list.Enabled = false;
        var rect = (RectTransform)Transform;
        StartRoutine(Auto.MoveToAnchoredPosition(rect, rect.AnchoredPosition - new Vector2(WayOut, 0), delDuration / 1000f, EaseType.Linear));
        TimerHeap.AddTimer(delDuration, 0, () =>
        {
            if (list != null)
            {
                list.Enabled = true;
            }
        });
    }
}
