namespace Engine;

/// <summary>Sets a number by dragging. Without a handle it is a progress bar.</summary>
public class Slider : Selectable, IDrag, IPrepareDrag
{
    [Saved] private RectTransform? fillRect;
    [Saved] private RectTransform? handleRect;
    [Saved] private SlideDirection direction;
    [Saved] private float minValue;
    [Saved] private float maxValue = 1;
    [Saved] private bool wholeNumbers;
    [Saved] private float value;

    private float grip;

    public Action<float>? ValueChanged { get; set; }

    /// <summary>Grows with the value inside its parent.</summary>
    public RectTransform? FillRect
    {
        get => fillRect == null ? null : fillRect;
        set
        {
            fillRect = value;
            Show();
        }
    }

    /// <summary>Moves with the value inside its parent.</summary>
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

    public float MinValue
    {
        get => minValue;
        set
        {
            minValue = value;
            Value = this.value;
            Show();
        }
    }

    public float MaxValue
    {
        get => maxValue;
        set
        {
            maxValue = value;
            Value = this.value;
            Show();
        }
    }

    public bool WholeNumbers
    {
        get => wholeNumbers;
        set
        {
            wholeNumbers = value;
            Value = this.value;
        }
    }

    public float Value
    {
        get => value;
        set
        {
            var next = Math.Clamp(value, MathF.Min(minValue, maxValue), MathF.Max(minValue, maxValue));
            next = wholeNumbers ? MathF.Round(next) : next;
            if (next != this.value)
            {
                this.value = next;
                Show();
                ValueChanged?.Invoke(next);
            }
        }
    }

    /// <summary>The value as a share of its range.</summary>
    public float NormalizedValue
    {
        get => maxValue == minValue ? 0 : (value - minValue) / (maxValue - minValue);
        set => Value = minValue + (maxValue - minValue) * value;
    }

    public void OnPrepareDrag(PointerEvent e) => e.DragsAtOnce = true;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (e.Button != PointerButton.Left || !IsInteractable || Track is not { } track || !track.TryGetLocalPoint(e.Position, e.PressCamera, out var local))
        {
            return;
        }
        // Taking the handle anywhere but at its middle doesn't move it.
        var isOnHandle = HandleRect is { } handle && e.PressHit is { } hit && hit.Transform.IsChildOf(handle);
        grip = isOnHandle ? direction.ShareOf(track, local) - NormalizedValue : 0;
        NormalizedValue = direction.ShareOf(track, local) - grip;
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (e.Button == PointerButton.Left && IsInteractable && Track is { } track && track.TryGetLocalPoint(e.Position, e.PressCamera, out var local))
        {
            NormalizedValue = direction.ShareOf(track, local) - grip;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    private RectTransform? Track => (HandleRect ?? FillRect)?.Parent as RectTransform;

    private void Show()
    {
        var share = Math.Clamp(NormalizedValue, 0, 1);
        if (FillRect is { } fill)
        {
            if (fill.GetComponent<Image>() is { Type: ImageType.Filled } image)
            {
                image.FillAmount = share;
            }
            else
            {
                direction.Span(fill, 0, share);
            }
        }
        if (HandleRect is { } handle)
        {
            direction.Span(handle, share, share);
        }
    }
}
