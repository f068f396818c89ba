namespace Engine;

/// <summary>Keys with the codes that the window reports.</summary>
public enum Key
{
    None = 0,
    Space = 32, Apostrophe = 39, Comma = 44, Minus = 45, Period = 46, Slash = 47,
    D0 = 48, D1, D2, D3, D4, D5, D6, D7, D8, D9,
    Semicolon = 59, Equal = 61,
    A = 65, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    BackQuote = 96,
    Escape = 256, Enter, Tab, Backspace, Insert, Delete, Right, Left, Down, Up, PageUp, PageDown, Home, End,
    F1 = 290, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12,
    KeypadDivide = 331,
    KeypadEnter = 335,
    LeftShift = 340, LeftControl, LeftAlt, LeftSuper, RightShift, RightControl, RightAlt,
}

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}

public record struct Touch(int FingerId, Vector2 Position, Vector2 Delta, TouchPhase Phase);

/// <summary>
/// Mouse, fingers and keys as of this frame. Positions are in pixels from the lower left corner.
/// The window feeds it, and so do tests: what they press between two frames happens in the next.
/// </summary>
public static class Input
{
    private const int ButtonCount = 3;

    private static readonly Queue<Func<bool>> Pending = [];
    private static readonly HashSet<Key> Held = [];
    private static readonly HashSet<Key> Pressed = [];
    private static readonly HashSet<Key> Released = [];
    private static readonly bool[] Buttons = new bool[ButtonCount];
    private static readonly bool[] ButtonsDown = new bool[ButtonCount];
    private static readonly bool[] ButtonsUp = new bool[ButtonCount];
    private static readonly List<Touch> Fingers = [];
    private static Vector2 lastPosition;

    public static Vector2 MousePosition { get; private set; }

    public static Vector2 MouseDelta { get; private set; }

    /// <summary>Notches since the last frame; up and right are positive.</summary>
    public static Vector2 ScrollDelta { get; private set; }

    /// <summary>What was typed since the last frame, without keys that type nothing.</summary>
    public static string TypedText { get; private set; } = "";

    public static IReadOnlyList<Touch> Touches => Fingers;

    public static int TouchCount => Fingers.Count;

    public static bool GetMouseButton(int button) => Buttons[button];

    public static bool GetMouseButtonDown(int button) => ButtonsDown[button];

    public static bool GetMouseButtonUp(int button) => ButtonsUp[button];

    /// <summary>Some key is down, whichever, or was for less than a frame.</summary>
    public static bool AnyKey => Held.Count > 0 || Pressed.Count > 0;

    public static bool GetKey(Key key) => Held.Contains(key);

    public static bool GetKeyDown(Key key) => Pressed.Contains(key);

    public static bool GetKeyUp(Key key) => Released.Contains(key);

    /// <summary>Whoever asks later in this frame doesn't see the key go down.</summary>
    internal static void TakeKeyDown(Key key) => Pressed.Remove(key);

    /// <summary>"Horizontal" or "Vertical", from the arrow keys and WASD: -1, 0 or 1.</summary>
    public static float GetAxis(string name) => name switch
    {
        "Horizontal" => Sign(Key.D, Key.Right) - Sign(Key.A, Key.Left),
        "Vertical" => Sign(Key.W, Key.Up) - Sign(Key.S, Key.Down),
        _ => 0,
    };

    /// <summary>A click belongs where it was made: the pointer goes on in the next frame.</summary>
    public static void MovePointer(Vector2 position) => Add(() => MousePosition = position, () => !IsClicking());

    /// <summary>Once a frame, so that two quick clicks stay two.</summary>
    public static void PressPointer(int button = 0) => Add(
        () =>
        {
            Buttons[button] = true;
            ButtonsDown[button] = true;
        },
        () => !ButtonsUp[button]);

    public static void ReleasePointer(int button = 0) => Add(() =>
    {
        Buttons[button] = false;
        ButtonsUp[button] = true;
    });

    public static void Scroll(Vector2 notches) => Add(() => ScrollDelta += notches);

    public static void PressKey(Key key) => Add(
        () =>
        {
            Held.Add(key);
            Pressed.Add(key);
        },
        () => !Released.Contains(key));

    public static void ReleaseKey(Key key) => Add(() =>
    {
        Held.Remove(key);
        Released.Add(key);
    });

    public static void Type(string text) => Add(() => TypedText += text);

    /// <summary>A tap that is shorter than a frame lasts for one, and so does every landing of a finger.</summary>
    public static void SetTouch(int fingerId, Vector2 position, TouchPhase phase) => Add(
        () =>
        {
            var index = Fingers.FindIndex(t => t.FingerId == fingerId);
            if (index < 0)
            {
                Fingers.Add(new Touch(fingerId, position, Vector2.Zero, phase));
                return;
            }
            var before = Fingers[index];
            Fingers[index] = new Touch(fingerId, position, before.Delta + position - before.Position, phase);
        },
        () => !Fingers.Exists(t => t.FingerId == fingerId && t.Phase is TouchPhase.Began or TouchPhase.Ended or TouchPhase.Cancelled));

    internal static void BeginFrame()
    {
        ForgetLastFrame();
        while (Pending.TryPeek(out var next) && next())
        {
            Pending.Dequeue();
        }
        MouseDelta = MousePosition - lastPosition;
        lastPosition = MousePosition;
    }

    internal static void Reset()
    {
        Pending.Clear();
        Held.Clear();
        Fingers.Clear();
        Array.Clear(Buttons);
        ForgetLastFrame();
        MousePosition = lastPosition = Vector2.Zero;
    }

    /// <param name="fits">false keeps it, and all that came after it, for the next frame</param>
    private static void Add(Action happen, Func<bool>? fits = null) => Pending.Enqueue(() =>
    {
        if (fits?.Invoke() == false)
        {
            return false;
        }
        happen();
        return true;
    });

    private static bool IsClicking() => Array.IndexOf(ButtonsDown, true) >= 0 || Array.IndexOf(ButtonsUp, true) >= 0;

    private static void ForgetLastFrame()
    {
        Pressed.Clear();
        Released.Clear();
        Array.Clear(ButtonsDown);
        Array.Clear(ButtonsUp);
        ScrollDelta = Vector2.Zero;
        TypedText = "";
        for (var i = Fingers.Count - 1; i >= 0; i--)
        {
            if (Fingers[i].Phase is TouchPhase.Ended or TouchPhase.Cancelled)
            {
                Fingers.RemoveAt(i);
            }
            else
            {
                Fingers[i] = Fingers[i] with { Delta = Vector2.Zero, Phase = TouchPhase.Stationary };
            }
        }
    }

    private static int Sign(Key a, Key b) => Held.Contains(a) || Held.Contains(b) ? 1 : 0;
}
