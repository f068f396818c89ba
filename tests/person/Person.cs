#nullable enable
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Numerics;
using Engine;
using Game;
using XNetwork;

namespace Play;

/// <summary>
/// Plays as a person does: finds things on the screen by their name or their words, presses, drags, types and waits.
/// What is hidden or covered can't be pressed.
/// </summary>
public sealed class Person(EngineHost host)
{
    private const float Frame = 1f / 30;
    private const float DoubleClick = 0.3f;
    private const int LongestChase = 30; // frames

    /// <summary>Frames in which a server has answered, unless the machine is busy.</summary>
    private const int UsualWait = 6;

    /// <summary>Slower than the clock from then on, or the client would take a busy server for a dead one.</summary>
    private static readonly TimeSpan LongPause = TimeSpan.FromMilliseconds(60);

    /// <summary>Between two frames; with a real server the world needs real time.</summary>
    public TimeSpan Pause { get; init; }

    /// <summary>How long it waits with a real server, when the game's own time is over.</summary>
    public TimeSpan WaitsFor { get; init; } = Patience.Span;

    public Hand Hand { get; init; } = new();

    /// <summary>How many frames share a picture, for a processor that draws needs most of its time for that.</summary>
    public int FramesOfPicture { get; init; } = 1;

    /// <summary>After each frame.</summary>
    public Action? Stepped { get; set; }

    private int frame, awaited;
    private SceneObject? pressed;
    private float pressedAt = float.MinValue;

    /// <summary>A frame that is drawn for certain.</summary>
    public void Look()
    {
        frame = 0;
        Step();
    }

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
        {
            if (FramesOfPicture > 1)
            {
                host.Draws = frame++ % FramesOfPicture == 0;
            }
            host.Step(Frame);
            Stepped?.Invoke();
            // A film has no world that needs the time.
            if (Pause > TimeSpan.Zero && !MoviePlayer.IsPlaying)
            {
                awaited = IsServerAwaited ? awaited + 1 : 0;
                Thread.Sleep(awaited > UsualWait ? LongPause : Pause);
            }
        }
    }

    /// <summary>Frames until the condition holds; fails with what was awaited and the errors that came instead.</summary>
    /// <param name="seconds">of game time; with a real server it takes as long as it has to</param>
    public void WaitFor(string what, Func<bool> condition, float seconds = 20)
    {
        var errors = new ConcurrentQueue<string>();
        void Listen(LogKind kind, string message, string stack)
        {
            if (kind is LogKind.Error or LogKind.Exception)
            {
                errors.Enqueue($"\n{message}\n{stack}");
            }
        }
        Log.Received += Listen;
        try
        {
            var start = Stopwatch.GetTimestamp();
            for (var left = seconds; !condition(); left -= Frame)
            {
                if (left <= 0 && (Pause == TimeSpan.Zero || Stopwatch.GetElapsedTime(start) > WaitsFor))
                {
                    throw new TimeoutException($"waited in vain for {what}{string.Concat(errors)}");
                }
                Step();
            }
        }
        finally
        {
            Log.Received -= Listen;
        }
    }

    /// <summary>An element that can be seen, by its object's name.</summary>
    public RectTransform? Find(string name, string? below = null) => Visible(below).FirstOrDefault(rect => rect.Name == name);

    /// <summary>An element that can be seen, by the words that it shows.</summary>
    public RectTransform? FindText(string words, string? below = null) =>
        Visible(below).FirstOrDefault(rect => rect.GetComponent<Text>() is { } text && text.Content.Contains(words));

    public bool Sees(string words) => FindText(words) is not null;

    public string? WordsOf(string name, string? below = null) =>
        Find(name, below)?.SceneObject.GetComponentInChildren<Text>()?.Content;

    public void Click(string name, string? below = null) => Click($"'{name}'", () => Find(name, below));

    public void ClickText(string words, string? below = null) => Click($"the words '{words}'", () => FindText(words, below));

    /// <summary>Presses until the view is gone: the first press may only bring its numbers to their end, if they still count.</summary>
    public void ClickAway(string name, string view)
    {
        Click(name, view);
        WaitFor($"the end of {view}", () =>
        {
            if (Find(name, view) is { } button && IsWithinReach(button))
            {
                Click(button);
            }
            return Find(name, view) is null;
        });
    }

    /// <summary>A button of the town's lower rows, which are folded up at first.</summary>
    public void ClickInMenu(string button)
    {
        Click("btnSwitchBottom", "TownUI");
        Click(button, "TownUI");
    }

    public void Click(RectTransform target)
    {
        // What has come below the pointer with the last press is seen first, or the press would count as a double click.
        while (FrameClock.UnscaledTime - pressedAt < DoubleClick && pressed != EventSystem.FindHit(PointOf(target)))
        {
            Step();
        }
        // It may make room for others meanwhile.
        Vector2? point = null;
        for (var i = 0; i < LongestChase && target && point != PointOf(target); i++)
        {
            point = PointOf(target);
            Hand.Move(point.Value);
            Step();
        }
        ClickHere(point!.Value);
    }

    public void ClickAt(Vector2 point)
    {
        Hand.Move(point);
        Step();
        ClickHere(point);
    }

    /// <summary>Pictures of a story hide everything else and wait for a tap anywhere.</summary>
    /// <returns>whether something was hidden</returns>
    public bool TurnPage()
    {
        if (!UIManagerControl.Instance.IsFakeHideAllUI)
        {
            return false;
        }
        ClickAt(new Vector2(600, 300));
        return true;
    }

    private void ClickHere(Vector2 point)
    {
        (pressed, pressedAt) = (EventSystem.FindHit(point), FrameClock.UnscaledTime);
        Hand.Press();
        Step();
        Hand.Release();
        Step(2);
    }

    public void Drag(RectTransform target, Vector2 by, int frames = 10)
    {
        var start = PointOf(target);
        Hand.Move(start);
        Step();
        Hand.Press();
        for (var i = 1; i <= frames; i++)
        {
            Hand.Move(start + by * i / frames);
            Step();
        }
        Hand.Release();
        Step(2);
    }

    /// <summary>Replaces what an input field holds.</summary>
    public void TypeInto(string field, string words)
    {
        Click(field);
        Press(Key.End);
        for (var left = WordsOf(field)?.Length ?? 0; left > 0; left--)
        {
            Press(Key.Backspace);
        }
        foreach (var letter in words)
        {
            Hand.Type(letter);
            Step();
        }
        Step();
    }

    public void Press(Key key, int frames = 1)
    {
        Hand.Press(key);
        Step(frames);
        Hand.Release(key);
        Step();
    }

    /// <summary>The middle of the element in pixels from the lower left corner.</summary>
    public static Vector2 PointOf(RectTransform target)
    {
        var center = target.Rect.Center;
        var world = target.TransformPoint(new Vector3(center, 0));
        return ScreenPoints.FromWorld(target.GetComponentInParent<Canvas>()?.Root.WorldCamera, world);
    }

    private static bool IsServerAwaited =>
        !NetworkService.Instance.UnderWay.IsEmpty || Enum.GetValues<ServerType>().Any(static type => NetworkService.Instance.GetConnection(type) is { ConnectState: NetworkConnectState.Connecting });

    private void Click(string what, Func<RectTransform?> find)
    {
        Vector2? last = null;
        try
        {
            // Nothing takes clicks while a window is on its way or right after the last click, and nobody hits what still slides.
            WaitFor(what + " within reach", () =>
            {
                var point = find() is { } target && IsWithinReach(target) ? PointOf(target) : (Vector2?)null;
                var stands = point is not null && point == last;
                last = point;
                return stands && !UIStateSystem.IsEventSystemLock(false);
            });
        }
        catch (TimeoutException late)
        {
            throw new TimeoutException($"{late.Message}: {WhyNot(find())}");
        }
        Click(find()!);
    }

    private static string WhyNot(RectTransform? target)
    {
        if (UIStateSystem.IsEventSystemLock(false))
        {
            return UIStateSystem.PrintMessage();
        }
        if (target is null)
        {
            return "it isn't shown; open are " + string.Join(", ", EngineObject.FindObjectsOfType<UIBase>().Where(view => view.isVisible).Select(view => view.prefabName));
        }
        var path = "";
        for (var part = EventSystem.FindHit(PointOf(target))?.Transform; part != null; part = part.Parent)
        {
            path = $"{part.Name}/{path}";
        }
        return path.Length > 0 ? "it lies behind " + path : $"nothing takes a press at {PointOf(target)}";
    }

    /// <summary>Whether a press on it reaches it, or what it is a part of.</summary>
    public static bool IsWithinReach(RectTransform target)
    {
        var button = EventSystem.FindHandler<IPointerClick>(target.SceneObject)?.Transform ?? target;
        return EventSystem.Current is not null && EventSystem.FindHit(PointOf(target)) is { } hit && hit.Transform.IsChildOf(button);
    }

    private static IEnumerable<RectTransform> Visible(string? below)
    {
        foreach (var canvas in EngineObject.FindObjectsOfType<Canvas>().Where(c => c.IsRoot && c.Enabled).OrderByDescending(c => c.SortingOrder))
        {
            var roots = below is null
                ? [canvas.RectTransform]
                : canvas.SceneObject.GetComponentsInChildren<RectTransform>().Where(rect => rect.Name == below);
            foreach (var rect in roots.SelectMany(root => root.SceneObject.GetComponentsInChildren<RectTransform>()))
            {
                yield return rect;
            }
        }
    }
}
