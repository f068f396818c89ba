namespace Engine;

/// <summary>A handle that is as long as the part that shows, and moves with it.</summary>
public class Scrollbar : Selectable, IDrag, IPrepareDrag
{
    [Saved] private RectTransform? handleRect;
    [Saved] private SlideDirection direction;
    [Saved] private float value;
    [Saved] private float size = 0.2f;

    private float grip;

    public Action<float>? ValueChanged { get; set; }

    public RectTransform? HandleRect
    {
        get => handleRect == null ? null : handleRect;
        set
        {
            handleRect = value;
            Show();
        }
    }

    public SlideDirection Direction
    {
        get => direction;
        set
        {
            direction = value;
            Show();
        }
    }

    /// <summary>From 0, the start, to 1, the end.</summary>
    public float Value
    {
        get => value;
        set
        {
            var next = Math.Clamp(value, 0, 1);
            if (next != this.value)
            {
                this.value = next;
                Show();
                ValueChanged?.Invoke(next);
            }
        }
    }

    /// <summary>The handle's length as a share of the bar.</summary>
    public float Size
    {
        get => size;
        set
        {
            var next = Math.Clamp(value, 0, 1);
            if (next != size)
            {
                size = next;
                Show();
            }
        }
    }

    public void OnPrepareDrag(PointerEvent e) => e.DragsAtOnce = true;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.Button != PointerButton.Left || !IsInteractable || !TryGetShare(e, out var share))
        {
            return;
        }
        var start = value * (1 - size);
        var isOnHandle = share >= start && share <= start + size;
        grip = isOnHandle ? share - start : size / 2;
        Follow(share);
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsInteractable && TryGetShare(e, out var share))
        {
            Follow(share);
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    private bool TryGetShare(PointerEvent e, out float share)
    {
        share = 0;
        if (HandleRect?.Parent is not RectTransform track || !track.TryGetLocalPoint(e.Position, e.PressCamera, out var local))
        {
            return false;
        }
        share = direction.ShareOf(track, local);
        return true;
    }

    private void Follow(float share)
    {
        if (size < 1)
        {
            Value = (share - grip) / (1 - size);
        }
    }

    private void Show()
    {
        if (HandleRect is { } handle)
        {
            var start = value * (1 - size);
            direction.Span(handle, start, start + size);
        }
    }
}
