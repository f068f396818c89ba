namespace Engine;

public enum SelectionState
{
    Normal = 0,
    Highlighted = 1,
    Pressed = 2,
    Disabled = 3,
}

public enum Transition
{
    None = 0,
    ColorTint = 1,
    SpriteSwap = 2,
}

/// <summary>Base of the controls: shows by colour or sprite whether it is pointed at, pressed or switched off.</summary>
public class Selectable : Behaviour, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, ISelect, IDeselect
{
    [Saved] private bool interactable = true;
    [Saved] private Graphic? targetGraphic;
    [Saved] private Color normalColor = Color.White;
    [Saved] private Color highlightedColor = new(0.96f, 0.96f, 0.96f);
    [Saved] private Color pressedColor = new(0.78f, 0.78f, 0.78f);
    [Saved] private Color disabledColor = new(0.78f, 0.78f, 0.78f, 0.5f);
    [Saved] private Sprite? highlightedSprite;
    [Saved] private Sprite? pressedSprite;
    [Saved] private Sprite? disabledSprite;

    private Sprite? normalSprite;
    private bool isPointedAt;

    /// <summary>False greys the control out and lets it ignore its user.</summary>
    public bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable != value)
            {
                interactable = value;
                RefreshState();
            }
        }
    }

    [field: Saved] public Transition Transition { get; set; } = Transition.ColorTint;

    /// <summary>What changes its look; the graphic of the own object unless set.</summary>
    public Graphic? TargetGraphic
    {
        get => targetGraphic != null ? targetGraphic : GetComponent<Graphic>();
        set => targetGraphic = value;
    }

    public Color NormalColor
    {
        get => normalColor;
        set => SetLook(ref normalColor, value);
    }

    public Color HighlightedColor
    {
        get => highlightedColor;
        set => SetLook(ref highlightedColor, value);
    }

    public Color PressedColor
    {
        get => pressedColor;
        set => SetLook(ref pressedColor, value);
    }

    public Color DisabledColor
    {
        get => disabledColor;
        set => SetLook(ref disabledColor, value);
    }

    /// <summary>Seconds from one colour to the next.</summary>
    [field: Saved] public float FadeDuration { get; set; } = 0.1f;

    public Sprite? HighlightedSprite
    {
        get => highlightedSprite;
        set => SetLook(ref highlightedSprite, value);
    }

    public Sprite? PressedSprite
    {
        get => pressedSprite;
        set => SetLook(ref pressedSprite, value);
    }

    public Sprite? DisabledSprite
    {
        get => disabledSprite;
        set => SetLook(ref disabledSprite, value);
    }

    public RectTransform RectTransform => (RectTransform)Transform;

    /// <summary>Whether it obeys its user now: neither it nor a group above it is switched off.</summary>
    public bool IsInteractable => interactable && (CanvasGroup.Above(Transform)?.AllowsInput ?? true);

    /// <summary>A finger or the mouse is down on it, also while it doesn't obey.</summary>
    public bool IsPressed { get; private set; }

    protected SelectionState CurrentState =>
        !IsInteractable ? SelectionState.Disabled
        : IsPressed ? SelectionState.Pressed
        : isPointedAt ? SelectionState.Highlighted
        : SelectionState.Normal;

    public void Select() => EventSystem.Current?.Select(SceneObject);

    public virtual void OnPointerEnter(PointerEvent e)
    {
        isPointedAt = true;
        DoStateTransition(CurrentState, false);
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        isPointedAt = false;
        DoStateTransition(CurrentState, false);
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (e.Button != PointerButton.Left)
        {
            return;
        }
        if (IsInteractable && e.MayClick)
        {
            Select();
        }
        IsPressed = true;
        DoStateTransition(CurrentState, false);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        if (e.Button == PointerButton.Left)
        {
            IsPressed = false;
            DoStateTransition(CurrentState, false);
        }
    }

    public virtual void OnSelect()
    {
    }

    public virtual void OnDeselect()
    {
    }

    /// <summary>Shows a state; at once or with the fade between colours.</summary>
    protected virtual void DoStateTransition(SelectionState state, bool instant)
    {
        if (TargetGraphic is not { } target)
        {
            return;
        }
        if (Transition == Transition.ColorTint)
        {
            target.FadeTint(ColorOf(state), instant ? 0 : FadeDuration);
        }
        else if (Transition == Transition.SpriteSwap && target is Image image)
        {
            var isSwapped = image.Sprite == highlightedSprite || image.Sprite == pressedSprite || image.Sprite == disabledSprite;
            normalSprite = isSwapped ? normalSprite ?? image.Sprite : image.Sprite;
            image.Sprite = SpriteOf(state) ?? normalSprite;
        }
    }

    protected override void OnEnable()
    {
        (isPointedAt, IsPressed) = (false, false);
        DoStateTransition(CurrentState, true);
    }

    protected override void OnDisable()
    {
        if (EventSystem.Current is { } events && events.Selected == SceneObject)
        {
            events.Select(null);
        }
    }

    internal void RefreshState()
    {
        if (IsActiveAndEnabled)
        {
            DoStateTransition(CurrentState, false);
        }
    }

    internal override void OnAncestorsChanged() => RefreshState();

    private void SetLook<T>(ref T field, T value)
    {
        field = value;
        if (IsActiveAndEnabled)
        {
            DoStateTransition(CurrentState, true);
        }
    }

    private Color ColorOf(SelectionState state) => state switch
    {
        SelectionState.Highlighted => highlightedColor,
        SelectionState.Pressed => pressedColor,
        SelectionState.Disabled => disabledColor,
        _ => normalColor,
    };

    private Sprite? SpriteOf(SelectionState state) => state switch
    {
        SelectionState.Highlighted => highlightedSprite,
        SelectionState.Pressed => pressedSprite,
        SelectionState.Disabled => disabledSprite,
        _ => null,
    };
}
