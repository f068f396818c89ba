namespace Engine;

/// <summary>
/// Turns the input of a frame into events of the interface: finds what lies under each pointer and tells the
/// nearest object, from there upwards, that has a handler for it. One is in charge at a time.
/// </summary>
public sealed class EventSystem : Behaviour
{
    private const float DoubleClickSeconds = 0.3f;

    private static readonly List<EventSystem> Active = [];
    private static readonly Action<IPointerEnter, PointerEvent> Enter = static (h, e) => h.OnPointerEnter(e);
    private static readonly Action<IPointerExit, PointerEvent> Exit = static (h, e) => h.OnPointerExit(e);
    private static readonly Action<IPointerDown, PointerEvent> Down = static (h, e) => h.OnPointerDown(e);
    private static readonly Action<IPointerUp, PointerEvent> Up = static (h, e) => h.OnPointerUp(e);
    private static readonly Action<IPointerClick, PointerEvent> Click = static (h, e) => h.OnPointerClick(e);
    private static readonly Action<IPrepareDrag, PointerEvent> PrepareDrag = static (h, e) => h.OnPrepareDrag(e);
    private static readonly Action<IBeginDrag, PointerEvent> BeginDrag = static (h, e) => h.OnBeginDrag(e);
    private static readonly Action<IDrag, PointerEvent> Drag = static (h, e) => h.OnDrag(e);
    private static readonly Action<IEndDrag, PointerEvent> EndDrag = static (h, e) => h.OnEndDrag(e);
    private static readonly Action<IDrop, PointerEvent> Drop = static (h, e) => h.OnDrop(e);
    private static readonly Action<IScroll, PointerEvent> Scroll = static (h, e) => h.OnScroll(e);
    private static readonly Action<ISelect, PointerEvent?> SelectCall = static (h, _) => h.OnSelect();
    private static readonly Action<IDeselect, PointerEvent?> DeselectCall = static (h, _) => h.OnDeselect();
    private static readonly Action<IUpdateSelected, PointerEvent?> UpdateSelected = static (h, _) => h.OnUpdateSelected();
    private static readonly Action<ICancel, PointerEvent?> Cancel = static (h, _) => h.OnCancel();

    private readonly PointerEvent[] mouse = [new(), new(), new()];
    private readonly List<PointerEvent> fingers = [];
    private SceneObject? selected;
    private (Vector2 Position, float Time, SceneObject? Target) lastPress;

    /// <summary>The one in charge; none while the interface takes no input.</summary>
    public static EventSystem? Current => Active.Count > 0 ? Active[^1] : null;

    /// <summary>Pixels that a pressed pointer moves before it drags.</summary>
    [field: Saved] public float DragThreshold { get; set; } = 10;

    /// <summary>The object that has the keyboard's attention.</summary>
    public SceneObject? Selected => selected == null ? null : selected;

    /// <summary>Whether the mouse, or the finger of this number, is over an interface element.</summary>
    public bool IsPointerOver(int pointerId = PointerEvent.Mouse)
    {
        if (pointerId < 0)
        {
            return mouse[0].Hit != null;
        }
        foreach (var finger in fingers)
        {
            if (finger.PointerId == pointerId)
            {
                return finger.Hit != null;
            }
        }
        return false;
    }

    /// <summary>Whether the finger of this number came down beside all interface elements.</summary>
    public bool HasLandedBeside(int fingerId)
    {
        foreach (var finger in fingers)
        {
            if (finger.PointerId == fingerId)
            {
                return finger.PressHit is null;
            }
        }
        return false;
    }

    /// <summary>The foremost object that a press at this place would hit.</summary>
    public static SceneObject? FindHit(Vector2 point) => Canvases.Raycast(point, out _)?.SceneObject;

    public void Select(SceneObject? target)
    {
        if (target == selected && target is not null == selected is not null)
        {
            return;
        }
        var old = selected;
        selected = target;
        Send(old, DeselectCall, null);
        if (selected == target)
        {
            Send(target, SelectCall, null);
        }
    }

    /// <summary>Calls every enabled handler of this kind on the object; false when there is none.</summary>
    public static bool Send<T>(SceneObject? target, Action<T, PointerEvent> call, PointerEvent? e) where T : class, IEventHandler
    {
        if (target == null || !target.ActiveInHierarchy)
        {
            return false;
        }
        var isHandled = false;
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not T handler || components[i] is Behaviour { IsActiveAndEnabled: false })
            {
                continue;
            }
            isHandled = true;
            try
            {
                call(handler, e!);
            }
            catch (Exception failure)
            {
                Log.Exception(failure, target);
            }
        }
        return isHandled;
    }

    /// <summary>The object itself, or the nearest one above it, that has an enabled handler of this kind.</summary>
    public static SceneObject? FindHandler<T>(SceneObject? start) where T : class, IEventHandler
    {
        for (var t = start == null ? null : start.Transform; t is not null; t = t.Parent)
        {
            if (Handles<T>(t.SceneObject))
            {
                return t.SceneObject;
            }
        }
        return null;
    }

    protected override void OnEnable() => Active.Add(this);

    protected override void OnDisable()
    {
        Active.Remove(this);
        Select(null);
        foreach (var pointer in mouse)
        {
            Forget(pointer);
        }
        foreach (var finger in fingers)
        {
            Forget(finger);
        }
        fingers.Clear();
    }

    internal static void Step() => Current?.Process();

    internal static void Reset() => Active.Clear();

    private void Process()
    {
        if (Input.TouchCount > 0)
        {
            ProcessTouches();
        }
        else
        {
            ProcessMouse();
        }
        if (selected is null)
        {
            return;
        }
        Send(selected, UpdateSelected, null);
        if (Input.GetKeyDown(Key.Escape))
        {
            Send(selected, Cancel, null);
        }
    }

    private void ProcessMouse()
    {
        var left = mouse[0];
        Point(left, Input.MousePosition);
        Hover(left, left.Hit);
        for (var i = 0; i < mouse.Length; i++)
        {
            var pointer = mouse[i];
            pointer.Button = (PointerButton)i;
            (pointer.Position, pointer.Delta, pointer.Hit, pointer.Camera) = (left.Position, left.Delta, left.Hit, left.Camera);
            if (Input.GetMouseButtonDown(i))
            {
                Press(pointer);
            }
            Move(pointer);
            if (Input.GetMouseButtonUp(i))
            {
                Release(pointer);
            }
        }
        if (Input.ScrollDelta != Vector2.Zero)
        {
            left.ScrollDelta = Input.ScrollDelta;
            Send(FindScroll(left.Hit), Scroll, left);
        }
    }

    private void ProcessTouches()
    {
        for (var i = 0; i < Input.TouchCount; i++)
        {
            var touch = Input.Touches[i];
            var finger = FingerOf(touch.FingerId);
            Point(finger, touch.Position);
            finger.Delta = touch.Delta;
            Hover(finger, finger.Hit);
            if (touch.Phase == TouchPhase.Began)
            {
                Press(finger);
            }
            Move(finger);
            if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled)
            {
                finger.MayClick &= touch.Phase == TouchPhase.Ended;
                Release(finger);
                Hover(finger, null);
                fingers.Remove(finger);
            }
        }
    }

    private PointerEvent FingerOf(int id)
    {
        foreach (var known in fingers)
        {
            if (known.PointerId == id)
            {
                return known;
            }
        }
        var finger = new PointerEvent(id);
        fingers.Add(finger);
        return finger;
    }

    private static void Point(PointerEvent pointer, Vector2 position)
    {
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        var hit = Canvases.Raycast(position, out var camera);
        (pointer.Hit, pointer.Camera) = (hit == null ? null : hit.SceneObject, camera);
    }

    private void Press(PointerEvent pointer)
    {
        (pointer.PressPosition, pointer.PressHit, pointer.PressCamera) = (pointer.Position, pointer.Hit, pointer.Camera);
        (pointer.IsDragging, pointer.DragsAtOnce) = (false, false);
        pointer.ClickTarget = FindHandler<IPointerClick>(pointer.Hit);
        pointer.MayClick = !IsMeantForOther(pointer);
        if (selected is not null && pointer.MayClick && FindHandler<ISelect>(pointer.Hit) != selected)
        {
            Select(null);
        }
        pointer.Pressed = FindHandler<IPointerDown>(pointer.Hit) ?? pointer.ClickTarget;
        CountClick(pointer);
        Send(pointer.Pressed, Down, pointer);
        pointer.Dragged = FindDrag(pointer.Hit);
        Send(pointer.Dragged, PrepareDrag, pointer);
    }

    /// <summary>The second half of a double click, when the first has brought something else under the pointer.</summary>
    private bool IsMeantForOther(PointerEvent pointer)
    {
        var now = FrameClock.UnscaledTime;
        if (lastPress.Target is not null && lastPress.Target != pointer.ClickTarget && now - lastPress.Time < DoubleClickSeconds
            && Vector2.Distance(pointer.Position, lastPress.Position) < DragThreshold)
        {
            return true;
        }
        lastPress = (pointer.Position, now, pointer.ClickTarget);
        return false;
    }

    private static void CountClick(PointerEvent pointer)
    {
        var now = FrameClock.UnscaledTime;
        var isAgain = pointer.ClickTarget == pointer.LastClicked && now - pointer.LastClickTime < DoubleClickSeconds;
        pointer.ClickCount = isAgain ? pointer.ClickCount + 1 : 1;
        (pointer.LastClicked, pointer.LastClickTime) = (pointer.ClickTarget, now);
    }

    private void Move(PointerEvent pointer)
    {
        if (pointer.Dragged == null || pointer.Delta == Vector2.Zero)
        {
            return;
        }
        if (!pointer.IsDragging)
        {
            if (!pointer.DragsAtOnce && Vector2.Distance(pointer.Position, pointer.PressPosition) < DragThreshold)
            {
                return;
            }
            pointer.IsDragging = true;
            Send(pointer.Dragged, BeginDrag, pointer);
            if (pointer.Pressed != pointer.Dragged)
            {
                Send(pointer.Pressed, Up, pointer);
                (pointer.Pressed, pointer.MayClick) = (null, false);
            }
        }
        Send(pointer.Dragged, Drag, pointer);
    }

    /// <summary>A click is a press and a release on the same object without a drag that belongs to another one.</summary>
    private static void Release(PointerEvent pointer)
    {
        Send(pointer.Pressed, Up, pointer);
        var target = FindHandler<IPointerClick>(pointer.Hit);
        if (pointer.MayClick && target == pointer.ClickTarget)
        {
            Send(target, Click, pointer);
        }
        else if (pointer.IsDragging)
        {
            Send(FindHandler<IDrop>(pointer.Hit), Drop, pointer);
        }
        Forget(pointer);
    }

    private static void Forget(PointerEvent pointer)
    {
        if (pointer.IsDragging)
        {
            Send(pointer.Dragged, EndDrag, pointer);
        }
        (pointer.Pressed, pointer.PressHit, pointer.Dragged, pointer.ClickTarget) = (null, null, null, null);
        (pointer.IsDragging, pointer.MayClick) = (false, false);
    }

    /// <summary>Every object above the one under the pointer counts as entered too.</summary>
    private static void Hover(PointerEvent pointer, SceneObject? target)
    {
        var hovered = pointer.Hovered;
        for (var i = 0; i < hovered.Count; i++)
        {
            var known = hovered[i];
            if (target == null || known == null || !target.Transform.IsChildOf(known.Transform))
            {
                hovered.RemoveAt(i--);
                Send(known, Exit, pointer);
            }
        }
        for (var t = target == null ? null : target.Transform; t is not null; t = t.Parent)
        {
            if (!hovered.Contains(t.SceneObject))
            {
                hovered.Add(t.SceneObject);
                Send(t.SceneObject, Enter, pointer);
            }
        }
    }

    private static SceneObject? FindDrag(SceneObject? start)
    {
        var found = FindHandler<IDrag>(start);
        while (found is not null && !TakesDrag(found))
        {
            found = FindHandler<IDrag>(found.Transform.Parent?.SceneObject);
        }
        return found;
    }

    private static SceneObject? FindScroll(SceneObject? start)
    {
        var found = FindHandler<IScroll>(start);
        while (found is not null && !TakesScroll(found))
        {
            found = FindHandler<IScroll>(found.Transform.Parent?.SceneObject);
        }
        return found;
    }

    private static bool TakesDrag(SceneObject target)
    {
        for (var i = 0; i < target.Components.Count; i++)
        {
            if (target.Components[i] is IDrag { TakesDrag: true } and Behaviour { IsActiveAndEnabled: true })
            {
                return true;
            }
        }
        return false;
    }

    private static bool TakesScroll(SceneObject target)
    {
        for (var i = 0; i < target.Components.Count; i++)
        {
            if (target.Components[i] is IScroll { TakesScroll: true } and Behaviour { IsActiveAndEnabled: true })
            {
                return true;
            }
        }
        return false;
    }

    private static bool Handles<T>(SceneObject target) where T : class
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is T && components[i] is not Behaviour { IsActiveAndEnabled: false })
            {
                return true;
            }
        }
        return false;
    }
}
