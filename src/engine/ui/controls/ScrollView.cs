/*
 * Moves a content rectangle behind a viewport and keeps up to two scrollbars in step with it.
 * Drag, wheel and scrollbar events set the content's anchored position as they arrive. LateUpdate
 * then lets MoveOn spring it back or run it on, and TellChanges update the bars and call the
 * listener if anything differs from the last report. That order matters, since MoveOn measures the
 * drag speed against the lastPosition that TellChanges overwrites. Limits at the edges come from
 * GetExcess, which turns a planned move into the correction that has to be added to it.
 */
namespace Engine;

public enum MovementType
{
    /// <summary>The content can be moved anywhere.</summary>
    Unrestricted = 0,

    /// <summary>The content gives way beyond its edges and comes back.</summary>
    Elastic = 1,

    /// <summary>The content stops at its edges.</summary>
    Clamped = 2,
}

/// <summary>Shows a part of its content, which is moved by dragging, by the wheel or by scrollbars.</summary>
[Require(typeof(RectTransform))]
public class ScrollView : Behaviour, IPrepareDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>Units for a notch of the wheel at sensitivity 1.</summary>
    private const float NotchLength = 40;

    [Saved] private RectTransform? content;
    [Saved] private RectTransform? viewport;
    [Saved] private Scrollbar? horizontalScrollbar;
    [Saved] private Scrollbar? verticalScrollbar;

    /// <summary>
    /// Units a second. MoveOn measures it during a drag and uses it up afterwards; wheel input, a
    /// new press and disabling reset it.
    /// </summary>
    private Vector2 velocity;
    /// <summary>
    /// In the viewport's coordinates, whereas contentStart is an anchored position; OnDrag only
    /// uses the difference between two such points.
    /// </summary>
    private Vector2 dragStart;
    private Vector2 contentStart;
    private Vector2 lastPosition;
    private Rect lastContent;
    private Rect lastView;
    /// <summary>
    /// True while ShowBars writes to the bars, so that their listeners don't take the new values
    /// for user input.
    /// </summary>
    private bool isFollowingBars;

    /// <summary>Told the new <see cref="NormalizedPosition"/>.</summary>
    public Action<Vector2>? ValueChanged { get; set; }

    /// <summary>What moves.</summary>
    public RectTransform? Content
    {
        // Gives a real null whenever == reports one, because the `is null` and pattern tests used
        // elsewhere bypass an overloaded ==.
        get => content == null ? null : content;
        set => content = value;
    }

    /// <summary>What the content shows through; the own rectangle unless set.</summary>
    public RectTransform Viewport
    {
        get => viewport == null ? (RectTransform)Transform : viewport;
        set => viewport = value;
    }

    [field: Saved] public bool Horizontal { get; set; } = true;

    [field: Saved] public bool Vertical { get; set; } = true;

    [field: Saved] public MovementType MovementType { get; set; } = MovementType.Elastic;

    /// <summary>Seconds that the way back from beyond the edges takes, about.</summary>
    [field: Saved] public float Elasticity { get; set; } = 0.1f;

    /// <summary>True lets the content run on after a drag.</summary>
    [field: Saved] public bool Inertia { get; set; } = true;

    /// <summary>The share of the speed that is left after a second.</summary>
    [field: Saved] public float DecelerationRate { get; set; } = 0.135f;

    [field: Saved] public float ScrollSensitivity { get; set; } = 1;

    public Scrollbar? HorizontalScrollbar
    {
        get => horizontalScrollbar == null ? null : horizontalScrollbar;
        set => Exchange(ref horizontalScrollbar, value, OnHorizontalBar);
    }

    public Scrollbar? VerticalScrollbar
    {
        get => verticalScrollbar == null ? null : verticalScrollbar;
        set => Exchange(ref verticalScrollbar, value, OnVerticalBar);
    }

    /// <summary>Hides a scrollbar while everything fits in.</summary>
    [field: Saved] public bool HideScrollbars { get; set; } = true;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set => velocity = value;
    }

    public bool IsDragging { get; protected set; }

    /// <summary>From (0, 0), the left and lower edges of the content, to (1, 1).</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalNormalizedPosition, VerticalNormalizedPosition);
        set => (HorizontalNormalizedPosition, VerticalNormalizedPosition) = (value.X, value.Y);
    }

    public float HorizontalNormalizedPosition
    {
        get => GetNormalized(0);
        set => SetNormalized(0, value);
    }

    public float VerticalNormalizedPosition
    {
        get => GetNormalized(1);
        set => SetNormalized(1, value);
    }

    /// <summary>The viewport's rectangle in its own coordinates.</summary>
    protected Rect ViewBounds => Viewport.Rect;

    /// <summary>The content's rectangle in the viewport's coordinates.</summary>
    protected virtual Rect ContentBounds
    {
        get
        {
            // Without content the rectangle is empty. Otherwise two opposite corners define it,
            // which holds only while the content is not rotated against the viewport.
            if (Content is not { } moving)
            {
                return default;
            }
            Span<Vector3> corners = stackalloc Vector3[4];
            moving.GetWorldCorners(corners);
            var toView = Viewport.ToLocal;
            var a = Vector3.Transform(corners[0], toView);
            var b = Vector3.Transform(corners[2], toView);
            return new Rect(a.X, a.Y, b.X - a.X, b.Y - a.Y);
        }
    }

    /// <summary>
    /// Ends the run only; elastic content beyond an edge still springs back.
    /// </summary>
    public void StopMovement() => velocity = Vector2.Zero;

    public virtual void OnPrepareDrag(PointerEvent e)
    {
        if (e.Button == PointerButton.Left)
        {
            velocity = Vector2.Zero;
        }
    }

    public virtual void OnBeginDrag(PointerEvent e)
    {
        // The drag starts only if the pointer maps to a point in the viewport, so OnDrag can rely
        // on both start values.
        if (e.Button == PointerButton.Left && Content is { } moving
            && Viewport.TryGetLocalPoint(e.Position, e.PressCamera, out dragStart))
        {
            contentStart = moving.AnchoredPosition;
            IsDragging = true;
        }
    }

    public virtual void OnDrag(PointerEvent e)
    {
        if (!IsDragging || e.Button != PointerButton.Left || Content is not { } moving
            || !Viewport.TryGetLocalPoint(e.Position, e.PressCamera, out var point))
        {
            return;
        }
        // Computed from the start of the drag, not from the last event, so neither rounding nor
        // the elastic give adds up.
        var target = contentStart + point - dragStart;
        // GetExcess expects a move from the current place, not a position. Adding its result puts
        // the target exactly on the edge.
        var excess = GetExcess(target - moving.AnchoredPosition);
        target += excess;
        if (MovementType == MovementType.Elastic)
        {
            var view = ViewBounds.Size;
            // Lets the content out again by a reduced distance. Pulled 50 units past the edge of a
            // 100 unit view, it ends about 21.6 units beyond.
            target -= new Vector2(Stretch(excess.X, view.X), Stretch(excess.Y, view.Y));
        }
        SetContentPosition(target);
    }

    public virtual void OnEndDrag(PointerEvent e)
    {
        if (e.Button == PointerButton.Left)
        {
            IsDragging = false;
        }
    }

    public virtual void OnScroll(PointerEvent e)
    {
        if (Content is not { } moving)
        {
            return;
        }
        // Y is flipped, so a positive wheel delta lowers the content and brings parts nearer its
        // top into view.
        var notches = new Vector2(e.ScrollDelta.X, -e.ScrollDelta.Y);
        // With a single scrolling axis, the stronger wheel direction drives it, so an ordinary
        // wheel also moves a horizontal view: a delta of (0, 1) becomes (-1, 0), 40 units to the
        // left at sensitivity 1.
        if (Vertical != Horizontal)
        {
            var strongest = MathF.Abs(notches.Y) > MathF.Abs(notches.X) ? notches.Y : notches.X;
            notches = Vertical ? new Vector2(0, strongest) : new Vector2(strongest, 0);
        }
        var target = moving.AnchoredPosition + notches * ScrollSensitivity * NotchLength;
        // Elastic content gets the whole correction too, so the wheel stops at the edge instead of
        // stretching past it.
        if (MovementType != MovementType.Unrestricted)
        {
            target += GetExcess(target - moving.AnchoredPosition);
        }
        velocity = Vector2.Zero;
        SetContentPosition(target);
    }

    protected override void OnEnable()
    {
        Listen(HorizontalScrollbar, OnHorizontalBar, true);
        Listen(VerticalScrollbar, OnVerticalBar, true);
        ShowBars();
    }

    protected override void OnDisable()
    {
        Listen(HorizontalScrollbar, OnHorizontalBar, false);
        Listen(VerticalScrollbar, OnVerticalBar, false);
        // A drag cut off by disabling must not stay open, or MoveOn would skip spring and run
        // after the next enabling.
        IsDragging = false;
        velocity = Vector2.Zero;
    }

    protected override void LateUpdate()
    {
        // MoveOn and TellChanges use Content without a check of their own and depend on this one.
        if (Content is null)
        {
            return;
        }
        MoveOn(FrameClock.UnscaledDeltaTime);
        TellChanges();
    }

    /// <summary>Moves the content along the axes that scroll.</summary>
    protected virtual void SetContentPosition(Vector2 position)
    {
        if (Content is not { } moving)
        {
            return;
        }
        var old = moving.AnchoredPosition;
        // An axis that doesn't scroll keeps its old coordinate, whatever the caller worked out for
        // it.
        position = new Vector2(Horizontal ? position.X : old.X, Vertical ? position.Y : old.Y);
        if (position != old)
        {
            moving.AnchoredPosition = position;
        }
    }

    /// <summary>The way back from beyond the edges, or the run after a drag.</summary>
    protected virtual void MoveOn(float seconds)
    {
        var position = Content!.AnchoredPosition;
        if (IsDragging)
        {
            if (Inertia && seconds > 0)
            {
                // Blends in the newest speed by ten times the frame time: a fifth at 0.02 s, all
                // of it from 0.1 s on. Holding the pointer still before release lets the speed
                // fade, so the content doesn't shoot off.
                velocity = Vector2.Lerp(velocity, (position - lastPosition) / seconds, MathF.Min(seconds * 10, 1));
            }
            return;
        }
        var excess = GetExcess(Vector2.Zero);
        if (excess == Vector2.Zero && velocity == Vector2.Zero)
        {
            return;
        }
        // The axes are handled apart, so one can spring back while the other still runs.
        for (var axis = 0; axis < 2; axis++)
        {
            if (MovementType == MovementType.Elastic && excess[axis] != 0)
            {
                (position[axis], velocity[axis]) = SpringBack(position[axis], position[axis] + excess[axis], velocity[axis], seconds);
            }
            else if (Inertia)
            {
                // The power makes the slowdown independent of the frame rate: at 0.135, a speed of
                // 1000 is 135 after a second, however many frames that took.
                velocity[axis] *= MathF.Pow(DecelerationRate, seconds);
                // Fading alone would hardly reach zero; the cut below 1 unit a second lets the
                // early return above take effect.
                velocity[axis] = MathF.Abs(velocity[axis]) < 1 ? 0 : velocity[axis];
                position[axis] += velocity[axis] * seconds;
            }
            else
            {
                velocity[axis] = 0;
            }
        }
        if (MovementType == MovementType.Clamped)
        {
            position += GetExcess(position - Content.AnchoredPosition);
        }
        SetContentPosition(position);
    }

    /// <summary>Updates the scrollbars and tells the listener when content, view or position have changed.</summary>
    protected void TellChanges()
    {
        // Sizes count as well as position, since resizing the content or the view also changes the
        // bars and the normalized position.
        var (position, shown, view) = (Content!.AnchoredPosition, ContentBounds, ViewBounds);
        if (position == lastPosition && shown == lastContent && view == lastView)
        {
            return;
        }
        (lastPosition, lastContent, lastView) = (position, shown, view);
        // The new state is stored before this, so a listener that moves the content causes another
        // report in the next frame.
        ShowBars();
        ValueChanged?.Invoke(NormalizedPosition);
    }

    /// <summary>How far a moved content must go back to fill the view again.</summary>
    protected Vector2 GetExcess(Vector2 moved)
    {
        if (MovementType == MovementType.Unrestricted)
        {
            return Vector2.Zero;
        }
        var (view, shown) = (ViewBounds, ContentBounds);
        return new Vector2(
            Horizontal ? Excess(view.X, view.XMax, shown.X + moved.X, shown.XMax + moved.X, false) : 0,
            Vertical ? Excess(view.Y, view.YMax, shown.Y + moved.Y, shown.YMax + moved.Y, true) : 0);
    }

    /// <summary>Short contents stay at the left or the top.</summary>
    private static float Excess(float viewMin, float viewMax, float min, float max, bool restsAtMax)
    {
        // Content that fits is aligned to one side. In a view from 0 to 100, content from 20 to 60
        // must go 40 up vertically, but 20 to the left horizontally.
        if (max - min <= viewMax - viewMin)
        {
            return Settle(restsAtMax ? viewMax - max : viewMin - min);
        }
        // Larger content can leave a gap on one side at most. Content from -30 to 90 in a view
        // from 0 to 100 must move by 10.
        return min > viewMin ? Settle(viewMin - min) : max < viewMax ? Settle(viewMax - max) : 0;
    }

    /// <summary>
    /// Drops tiny remainders from rounding, which would otherwise keep MoveOn busy with content
    /// that is already in place.
    /// </summary>
    private static float Settle(float distance) => MathF.Abs(distance) < 0.01f ? 0 : distance;

    /// <summary>The further beyond the edge, the harder it gets.</summary>
    private static float Stretch(float excess, float viewSize)
    {
        if (viewSize <= 0)
        {
            return 0;
        }
        // The result starts at 0.55 of the excess and approaches the view size without reaching
        // it, as pull / (1 + pull) stays below 1.
        var pull = MathF.Abs(excess) * 0.55f / viewSize;
        return MathF.Sign(excess) * viewSize * pull / (1 + pull);
    }

    private (float Position, float Velocity) SpringBack(float from, float to, float speed, float seconds)
    {
        // Solves a critically damped spring exactly for the time step, so long frames don't make
        // it unstable. With elasticity 0.1 the stiffness is 20; from 10 units away at rest, 0.05 s
        // leaves about 7.4 units and a speed of about -74. The lower limit avoids a division by
        // zero.
        var stiffness = 2 / MathF.Max(Elasticity, 0.0001f);
        var away = from - to;
        var push = (speed + stiffness * away) * seconds;
        var fading = MathF.Exp(-stiffness * seconds);
        var next = to + (away + push) * fading;
        var nextSpeed = (speed - stiffness * push) * fading;
        // Needs both nearness and low speed, so content that passes its goal quickly isn't stopped
        // there.
        var isHome = MathF.Abs(next - to) < 0.05f && MathF.Abs(nextSpeed) < 1;
        return isHome ? (to, 0) : (next, nextSpeed);
    }

    private float GetNormalized(int axis)
    {
        var (view, shown) = (ViewBounds, ContentBounds);
        // The distance the content can travel. A view from 0 to 100 over content from -50 to 250
        // has 200 to spare and gives 0.25. Beyond the edges the result leaves the range 0 to 1;
        // content that fits gives just 0 or 1.
        var spare = shown.Size[axis] - view.Size[axis];
        return spare > 0.001f
            ? (view.Min[axis] - shown.Min[axis]) / spare
            : view.Min[axis] > shown.Min[axis] ? 1 : 0;
    }

    private void SetNormalized(int axis, float value)
    {
        if (Content is not { } moving)
        {
            return;
        }
        var (view, shown) = (ViewBounds, ContentBounds);
        var position = moving.AnchoredPosition;
        // GetNormalized solved for the content's lower edge, less where that edge is now. The
        // value is not limited to 0 to 1.
        var move = view.Min[axis] - value * (shown.Size[axis] - view.Size[axis]) - shown.Min[axis];
        if (MathF.Abs(move) > 0.01f)
        {
            // The move is in viewport units and is added unconverted, so content and viewport need
            // the same scale. Setting the position directly also moves an axis that is closed to
            // dragging.
            position[axis] += move;
            moving.AnchoredPosition = position;
            // Stops the run on this axis, which would carry the content away from the place just
            // set.
            velocity[axis] = 0;
        }
    }

    private void ShowBars()
    {
        isFollowingBars = true;
        ShowBar(HorizontalScrollbar, 0);
        ShowBar(VerticalScrollbar, 1);
        isFollowingBars = false;
    }

    private void ShowBar(Scrollbar? bar, int axis)
    {
        if (bar is null)
        {
            return;
        }
        var (view, shown) = (ViewBounds.Size[axis], ContentBounds.Size[axis]);
        // The visible share: a view of 100 over content of 400 gives 0.25. Empty content counts as
        // wholly visible, which avoids dividing by zero.
        bar.Size = shown > 0 ? view / shown : 1;
        bar.Value = GetNormalized(axis);
        if (HideScrollbars)
        {
            bar.SceneObject.SetActive(shown > view + 0.01f);
        }
    }

    private void OnHorizontalBar(float value)
    {
        if (!isFollowingBars)
        {
            HorizontalNormalizedPosition = value;
        }
    }

    private void OnVerticalBar(float value)
    {
        if (!isFollowingBars)
        {
            VerticalNormalizedPosition = value;
        }
    }

    private void Exchange(ref Scrollbar? field, Scrollbar? next, Action<float> listener)
    {
        // The old bar must be released before the field is overwritten. While disabled, the new
        // bar is only stored, and OnEnable subscribes to it later.
        Listen(field, listener, false);
        field = next;
        if (IsActiveAndEnabled)
        {
            Listen(field, listener, true);
            ShowBars();
        }
    }

    private static void Listen(Scrollbar? bar, Action<float> listener, bool on)
    {
        if (bar == null)
        {
            return;
        }
        // Removing first keeps the listener from being added twice; removing one that isn't there
        // does nothing.
        bar.ValueChanged -= listener;
        if (on)
        {
            bar.ValueChanged += listener;
        }
    }
}
