using System.Globalization;

namespace Engine;

/// <summary>A place on a way: when it is reached, where it is, and what is looked at there.</summary>
[Saved]
public struct PathPoint(float seconds, Vector3 position, Vector3 look)
{
    public float Seconds = seconds;
    public Vector3 Position = position;
    public Vector3 Look = look;

    /// <summary>In templates: "seconds,x,y,z,x,y,z".</summary>
    public PathPoint(string text) : this(0, default, default)
    {
        if (Array.ConvertAll(text.Split(','), part => float.Parse(part, CultureInfo.InvariantCulture)) is not [var time, .. { Length: 6 } rest])
        {
            throw new FormatException($"'{text}' is no point of a way");
        }
        (Seconds, Position, Look) = (time, new Vector3(rest), new Vector3(rest.AsSpan(3)));
    }
}

/// <summary>
/// Leads an object, mostly a camera, along a smooth way through the scene. It starts softly, ends softly, and calls out what
/// is marked on the way.
/// </summary>
public sealed class CameraPath : Behaviour
{
    /// <summary>In the order in which they are reached, the first one at 0.</summary>
    public PathPoint[] Points = [];

    /// <summary>The moments that have names, in order: seconds, and the names.</summary>
    public float[] EventTimes = [];
    public string[] EventNames = [];

    /// <summary>The name of the way that follows this one.</summary>
    public string NextPath = "";

    private float time;
    private int nextEvent;
    private int nextPoint;

    /// <summary>What moves.</summary>
    public Transform? AnimatedObject { get; set; }

    public bool IsPlaying { get; private set; } = true;

    public event Action<string>? EventReached;

    /// <summary>With the number of the point.</summary>
    public event Action<int>? PointReached;

    public event Action? Finished;

    public void Play() => IsPlaying = true;

    public void Pause() => IsPlaying = false;

    protected override void LateUpdate()
    {
        if (!IsPlaying || Points.Length == 0)
        {
            return;
        }
        Show();
        while (IsPlaying && nextEvent < EventTimes.Length && EventTimes[nextEvent] <= time)
        {
            nextEvent++;
            EventReached?.Invoke(EventNames[nextEvent - 1]);
        }
        while (nextPoint < Points.Length && Points[nextPoint].Seconds <= time)
        {
            nextPoint++;
            PointReached?.Invoke(nextPoint - 1);
        }
        if (!IsPlaying)
        {
            return;
        }
        if (time >= Points[^1].Seconds && nextEvent == EventTimes.Length)
        {
            IsPlaying = false;
            Finished?.Invoke();
            return;
        }
        time += FrameClock.DeltaTime;
    }

    private void Show()
    {
        if (AnimatedObject is not { } moved || !moved)
        {
            return;
        }
        var (position, look) = At(time);
        (moved.Position, moved.Rotation) = (position, Rotations.Look(look - position));
    }

    /// <summary>At each point it goes the way from the last point to the next; at both ends it stands.</summary>
    private (Vector3 Position, Vector3 Look) At(float seconds)
    {
        var next = Array.FindIndex(Points, point => point.Seconds > seconds);
        if (next <= 0)
        {
            var end = next == 0 ? Points[0] : Points[^1];
            return (end.Position, end.Look);
        }
        var (from, to) = (Points[next - 1], Points[next]);
        var length = to.Seconds - from.Seconds;
        var share = (seconds - from.Seconds) / length;
        return (
            Bend(from.Position, SpeedAt(next - 1, static p => p.Position) * length, to.Position, SpeedAt(next, static p => p.Position) * length, share),
            Bend(from.Look, SpeedAt(next - 1, static p => p.Look) * length, to.Look, SpeedAt(next, static p => p.Look) * length, share));
    }

    /// <summary>Metres a second.</summary>
    private Vector3 SpeedAt(int point, Func<PathPoint, Vector3> part)
    {
        if (point == 0 || point == Points.Length - 1)
        {
            return Vector3.Zero;
        }
        var (before, after) = (Points[point - 1], Points[point + 1]);
        return (part(after) - part(before)) / (after.Seconds - before.Seconds);
    }

    private static Vector3 Bend(Vector3 from, Vector3 leaving, Vector3 to, Vector3 arriving, float t)
    {
        var (t2, t3) = (t * t, t * t * t);
        return from * (2 * t3 - 3 * t2 + 1) + leaving * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) + arriving * (t3 - t2);
    }
}
