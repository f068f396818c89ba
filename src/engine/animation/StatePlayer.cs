namespace Engine;

/// <summary>A state that an animator plays: its time, its events, and where its tracks lead.</summary>
internal sealed class StatePlayer
{
    private readonly AnimatedNodes nodes;
    private readonly int[] targets;
    private readonly int[] hints;
    private int positionHint;
    private int rotationHint;
    private float time;
    private float before;
    private bool isEndTold;

    public StatePlayer(AnimationState state, AnimatedNodes nodes, float normalizedTime)
    {
        (State, this.nodes) = (state, nodes);
        targets = Array.ConvertAll(state.Clip.Tracks, nodes.Find);
        hints = new int[targets.Length];
        time = before = normalizedTime * state.Clip.Length;
        isEndTold = !state.Clip.Loop && normalizedTime >= 1;
    }

    public AnimationState State { get; }

    /// <summary>True for a clip that has ended and told so.</summary>
    public bool IsOver => !State.Clip.Loop && time >= State.Clip.Length && isEndTold;

    /// <summary>Seconds within the clip.</summary>
    private float ClipTime => State.Clip.Loop ? Wrap(time) : Math.Clamp(time, 0, State.Clip.Length);

    public AnimatorStateInfo GetInfo(float animatorSpeed) => new(
        State.PathHash, State.NameHash, time / State.Clip.Length, State.Clip.Length, State.Speed, animatorSpeed, State.Tag, State.Clip.Loop);

    public void Advance(float seconds)
    {
        before = time;
        time += seconds * State.Speed;
    }

    public void Sample()
    {
        nodes.Rest();
        var tracks = State.Clip.Tracks;
        var at = ClipTime;
        for (var i = 0; i < tracks.Length; i++)
        {
            if (targets[i] >= 0)
            {
                nodes.Values[targets[i]] = tracks[i].Curve.Evaluate(at, ref hints[i]);
            }
        }
    }

    /// <summary>Calls what lies between the last time and this one; ends when a call sends the animator elsewhere.</summary>
    public void CallEvents(Animator animator)
    {
        var clip = State.Clip;
        if (clip.Events.Length == 0 || time <= before)
        {
            isEndTold |= time >= clip.Length;
            return;
        }
        if (!clip.Loop)
        {
            var isEnd = time >= clip.Length;
            if (!isEndTold)
            {
                isEndTold = isEnd;
                CallBetween(animator, before, isEnd ? float.MaxValue : time);
            }
            return;
        }
        var cycle = MathF.Floor(before / clip.Length) * clip.Length;
        for (var from = before; from < time; from = cycle)
        {
            var end = cycle + clip.Length;
            if (!CallBetween(animator, from - cycle, MathF.Min(time, end) - cycle))
            {
                return;
            }
            cycle = end;
        }
    }

    /// <summary>The root's way since the last time, in the model's space.</summary>
    public bool GetRootMotion(out Vector3 move, out Quaternion turn)
    {
        (move, turn) = (Vector3.Zero, Quaternion.Identity);
        var clip = State.Clip;
        if (clip.RootPosition is null && clip.RootRotation is null)
        {
            return false;
        }
        var (from, to) = clip.Loop ? (Wrap(before), Wrap(time)) : (MathF.Min(before, clip.Length), MathF.Min(time, clip.Length));
        if (clip.Loop && to < from)
        {
            AddMotion(from, clip.Length, ref move, ref turn);
            from = 0;
        }
        AddMotion(from, to, ref move, ref turn);
        return true;
    }

    private void AddMotion(float from, float to, ref Vector3 move, ref Quaternion turn)
    {
        var start = Quaternion.Identity;
        if (State.Clip.RootRotation is { } rotation)
        {
            start = AsQuaternion(rotation.Evaluate(from, ref rotationHint));
            turn *= Quaternion.Inverse(start) * AsQuaternion(rotation.Evaluate(to, ref rotationHint));
        }
        if (State.Clip.RootPosition is { } position)
        {
            var way = position.Evaluate(to, ref positionHint) - position.Evaluate(from, ref positionHint);
            move += Vector3.Transform(new Vector3(way.X, way.Y, way.Z), Quaternion.Inverse(start));
        }
    }

    private bool CallBetween(Animator animator, float from, float to)
    {
        foreach (var call in State.Clip.Events)
        {
            if (call.Time < from || call.Time >= to)
            {
                continue;
            }
            AnimationEvent.Send(animator, call, GetInfo(animator.Speed));
            if (!animator.IsPlaying(this))
            {
                return false;
            }
        }
        return true;
    }

    private static Quaternion AsQuaternion(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    private float Wrap(float seconds)
    {
        var length = State.Clip.Length;
        var wrapped = seconds % length;
        return wrapped < 0 ? wrapped + length : wrapped;
    }
}
