namespace Game;

/// <summary>
/// The game's scroll view. Beyond the engine's it settles on pages or on items after a drag, and glides to them on
/// command. Pages count along the horizontal axis if that scrolls, otherwise along the vertical one.
/// </summary>
public partial class ScrollRectCustom : ScrollView
{
    /// <summary>Content that grows or shrinks by this much counts as built anew.</summary>
    public static float ERROR_RANGE_2_CONTENT_BOUND_CHANGE = 10;

    private const float GlideSeconds = 0.2f;
    private const float StillSpeed = 0.01f;

    [Saved] private bool m_MovePage;

    /// <summary>A drag settles on an item of the content's layout.</summary>
    public bool m_childCenter;

    /// <summary>The guide may forbid to drag.</summary>
    public bool GuideLock = true;

    /// <summary>The share of a step that a drag must cover to count.</summary>
    public float MinMovePercent = 0.1f;

    /// <summary>How near, in units, counts as arrived.</summary>
    public float ErrorRange = 1;

    /// <summary>A rest of the content longer than this is a page of its own.</summary>
    public float PageMINError = 50;

    public Action<PointerEvent>? onBeginDrag;
    public Action<PointerEvent>? onEndDrag;
    public Action<PointerEvent>? onDrag;

    /// <summary>Told the speed while the content runs on after a drag.</summary>
    public Action<Vector2>? onScroll;

    public Action<int>? OnPageChanged;

    /// <summary>Told the page when a glide has ended or was cut off.</summary>
    public Action<int>? OnMoveStopped;

    /// <summary>Runs when the content has got another length.</summary>
    public Action? OnHasBuilt;

    private LayoutGroup m_layout;
    private float contentLength;
    private float contentStart;
    private float glideTarget;
    private float glideSpeed;

    /// <summary>The page mode: a step is as long as the view.</summary>
    public bool movePage
    {
        get => m_MovePage;
        set => m_MovePage = value;
    }

    /// <summary>A drag of this view is under way.</summary>
    public bool HasBeginDrag { get; private set; }

    /// <summary>The content glides to a page or an item.</summary>
    public bool IsShifting { get; private set; }

    private int Axis => Horizontal ? 0 : 1;

    private bool IsScrolling => Content != null && (Horizontal || Vertical);

    /// <summary>How far the content is scrolled from its start. Contents move left or up.</summary>
    private float Scrolled
    {
        get => Horizontal ? srcPoint.X - Content!.AnchoredPosition.X : Content!.AnchoredPosition.Y - srcPoint.Y;
        set => Content!.AnchoredPosition = Horizontal
            ? Content.AnchoredPosition with { X = srcPoint.X - value }
            : Content.AnchoredPosition with { Y = srcPoint.Y + value };
    }

    private float ViewLength => ViewBounds.Size[Axis];

    private float MaxScrolled => MathF.Max(0, GetContentBoundsSize() - ViewLength);

    /// <summary>The last page can be reached in full, also when it isn't full itself.</summary>
    protected override Rect ContentBounds
    {
        get
        {
            var bounds = base.ContentBounds;
            if (!m_MovePage || !IsScrolling)
            {
                return bounds;
            }
            var missing = GetPageNum(bounds) * GetMinSpacing() - bounds.Size[Axis];
            return Horizontal
                ? new Rect(bounds.X, bounds.Y, bounds.Width + missing, bounds.Height)
                : new Rect(bounds.X, bounds.Y - missing, bounds.Width, bounds.Height + missing);
        }
    }

    /// <summary>The length of a page or an item, 0 without a layout.</summary>
    public float GetMinSpacing()
    {
        if (!IsScrolling)
        {
            return 0;
        }
        return m_MovePage ? ViewLength : m_layout switch
        {
            GridLayoutGroup grid => grid.Spacing[Axis] + grid.CellSize[Axis],
            LineLayoutGroup line => line.Spacing + (Content!.ChildCount > 0 ? ((RectTransform)Content.GetChild(0)).Size[Axis] : 0),
            _ => 0,
        };
    }

    /// <summary>0 outside the page mode.</summary>
    public int GetPageNum() => m_MovePage && IsScrolling ? GetPageNum(base.ContentBounds) : 0;

    /// <summary>Along the axis of the pages; in the page mode whole pages.</summary>
    public float GetContentBoundsSize() => IsScrolling ? ContentBounds.Size[Axis] : 0;

    /// <summary>There is nothing to scroll to, so the view takes neither drags nor the wheel. The last row of a list counts, whatever it hides.</summary>
    public bool IsLessOnePage() => !IsScrolling || GetContentBoundsSize() <= ViewLength + (m_MovePage ? PageMINError : ErrorRange);

    public override void OnBeginDrag(PointerEvent e)
    {
        if (IsLocked() || IsLessOnePage())
        {
            return;
        }
        onBeginDrag?.Invoke(e);
        if (e.Button != PointerButton.Left)
        {
            return;
        }
        isPageDue = true;
        HasBeginDrag = true;
        StopShifting();
        contentStart = Scrolled;
        base.OnBeginDrag(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (!HasBeginDrag || IsLocked())
        {
            return;
        }
        onDrag?.Invoke(e);
        isPageDue = true;
        base.OnDrag(e);
    }

    /// <summary>A drag that has begun ends, whatever was locked meanwhile.</summary>
    public override void OnEndDrag(PointerEvent e)
    {
        if (!HasBeginDrag)
        {
            return;
        }
        onEndDrag?.Invoke(e);
        base.OnEndDrag(e);
        if (IsDragging)
        {
            return;
        }
        HasBeginDrag = false;
        if (m_MovePage || m_childCenter)
        {
            Settle();
        }
    }

    public override void OnScroll(PointerEvent e)
    {
        if (!IsLessOnePage())
        {
            base.OnScroll(e);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        if (Content != null)
        {
            srcPoint = Content.AnchoredPosition;
            m_layout = Content.GetComponent<LayoutGroup>()!;
        }
        Arrow2First = _Arrow2First;
        Arrow2Last = _Arrow2Last;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        HasBeginDrag = false;
        StopShifting();
    }

    protected override void LateUpdate()
    {
        if (Content == null || HasJustBuilt())
        {
            return;
        }
        if (IsShifting)
        {
            Glide(FrameClock.UnscaledDeltaTime);
        }
        else
        {
            base.LateUpdate();
        }
        ReportPage();
    }

    protected override void MoveOn(float seconds)
    {
        base.MoveOn(seconds);
        if (!IsDragging && Velocity.Length() > StillSpeed)
        {
            onScroll?.Invoke(Velocity);
        }
    }

    private bool IsLocked() => GuideLock && GuideLocks.ForbidsDragging;

    private int GetPageNum(Rect content)
    {
        var (length, page) = (content.Size[Axis], GetMinSpacing());
        return page <= 0 ? 0 : (int)(length / page) + (length % page > PageMINError ? 1 : 0);
    }

    private bool HasJustBuilt()
    {
        var length = GetContentBoundsSize();
        if (MathF.Abs(length - contentLength) < ERROR_RANGE_2_CONTENT_BOUND_CHANGE)
        {
            return false;
        }
        contentLength = length;
        isPageDue = true;
        if (OnHasBuilt == null)
        {
            return false;
        }
        OnHasBuilt();
        return true;
    }

    /// <summary>On to the next step in the direction of the drag, or back when the drag was too short.</summary>
    private void Settle()
    {
        var step = GetMinSpacing();
        if (step <= 0)
        {
            return;
        }
        var moved = Scrolled - contentStart;
        var steps = Scrolled / step;
        GlideTo(step * (MathF.Abs(moved) < step * MinMovePercent ? MathF.Round(steps) : moved > 0 ? MathF.Ceiling(steps) : MathF.Floor(steps)));
    }

    private void Glide(float seconds)
    {
        var next = Scrolled + glideSpeed * seconds;
        Scrolled = glideSpeed > 0 ? MathF.Min(next, glideTarget) : MathF.Max(next, glideTarget);
        if (MathF.Abs(Scrolled - glideTarget) <= ErrorRange)
        {
            Scrolled = glideTarget;
            StopShifting();
        }
    }

    private void StopShifting()
    {
        if (IsShifting)
        {
            IsShifting = false;
            OnMoveStopped?.Invoke(CurrentPageIndex);
        }
    }
}
