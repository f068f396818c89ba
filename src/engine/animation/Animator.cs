/*
 * Plays a controller's states on a tree of nodes. StepAll steps the enabled animators through
 * Advance; Open builds the nodes and the first state's player on first use, and Step then moves
 * time, root motion, events and the fade before Show writes the pose. The field current is what
 * plays and next is what a fade leads to; next becomes current when the fade ends. Play, CrossFade
 * and Restart replace these players, even from within an event that Step is calling, so Step
 * compares them again after each round of calls.
 */
namespace Engine;

public enum AnimatorCulling
{
    Always,

    /// <summary>Time and events go on while nobody sees the model, its nodes rest.</summary>
    WhenVisible,
}

/// <summary>What an animator plays, as of now.</summary>
/// <param name="PathHash">Of the state's name with its layer before it.</param>
/// <param name="NormalizedTime">1 is the end; loops count on.</param>
/// <param name="Length">Seconds.</param>
public readonly record struct AnimatorStateInfo(int PathHash, int NameHash, float NormalizedTime, float Length, float Speed, float AnimatorSpeed, string Tag, bool Loop)
{
    /// <summary>
    /// Matches the name alone or with its layer in front, as it is compared with both hashes.
    /// </summary>
    public bool IsName(string name)
    {
        var hash = Animator.StringToHash(name);
        return hash == NameHash || hash == PathHash;
    }
}

/// <summary>Moves the object by an animation's root motion instead of the animator.</summary>
public interface IRootMotionReceiver
{
    /// <summary>
    /// Called in the middle of a step, after DeltaPosition and DeltaRotation are set and before the
    /// events. The animator then leaves the object where it is, so the receiver has to move it.
    /// </summary>
    void OnRootMotion(Animator animator);
}

/// <summary>Plays the states of a controller on the nodes below its object. It moves them between Update and LateUpdate.</summary>
public sealed class Animator : Behaviour
{
    /// <summary>
    /// Scales the time of the states, but not that of a fade, which runs on the seconds passed in.
    /// </summary>
    public float Speed = 1;
    public bool ApplyRootMotion;
    public AnimatorCulling Culling;

    private static readonly List<Animator> Running = [];
    /// <summary>
    /// A copy of Running for the length of StepAll, since events may enable or disable animators
    /// and a list must not change while it is enumerated.
    /// </summary>
    private static readonly List<Animator> Stepping = [];

    [Saved] private AnimationController? controller;
    /// <summary>
    /// The controller that nodes and current were built for. Open builds them anew when it differs
    /// from the one set.
    /// </summary>
    private AnimationController? opened;
    private AnimatedNodes? nodes;
    private StatePlayer? current;
    private StatePlayer? next;
    private float fadeLength;
    private float fadeTime;
    /// <summary>
    /// Set when a fade is interrupted by another: the blend then starts from the frozen pose, and
    /// current is neither advanced nor sampled.
    /// </summary>
    private bool isFrozen;
    /// <summary>
    /// The end pose of a finished state has been applied, so Step has nothing to do until Play,
    /// CrossFade or Restart clears this.
    /// </summary>
    private bool isSettled;
    private List<Renderer>? renderers;

    public AnimationController? Controller
    {
        get => controller;
        set
        {
            if (!ReferenceEquals(controller, value))
            {
                controller = value;
                Restart();
            }
        }
    }

    /// <summary>Layer 0 is the only one.</summary>
    public AnimatorStateInfo CurrentState => Open() ? current!.GetInfo(Speed) : default;

    /// <summary>What a cross-fade leads to.</summary>
    public AnimatorStateInfo NextState => next?.GetInfo(Speed) ?? default;

    public bool IsInTransition => next is not null;

    /// <summary>How far the animation's root went in this frame, in the world.</summary>
    public Vector3 DeltaPosition { get; private set; }

    public Quaternion DeltaRotation { get; private set; } = Quaternion.Identity;

    /// <summary>The object's rotation with this frame's root motion.</summary>
    public Quaternion RootRotation => Quaternion.Normalize(Transform.Rotation * DeltaRotation);

    /// <summary>The number of a state's name, the same in every run.</summary>
    public static int StringToHash(string name)
    {
        // FNV-1a over the UTF-16 units of the name. The product wraps at 32 bits, and the cast can
        // make it negative: "a" gives -468965076.
        var hash = 2166136261u;
        foreach (var letter in name)
        {
            hash = (hash ^ letter) * 16777619;
        }
        return (int)hash;
    }

    public bool HasState(string name) => HasState(StringToHash(name));

    /// <summary>
    /// Asks the controller directly, so unlike Play it neither opens it nor logs a warning.
    /// </summary>
    public bool HasState(int hash) => controller?.Find(hash) is not null;

    public void Play(string name, float? normalizedTime = null) => Play(StringToHash(name), normalizedTime);

    /// <summary>Goes to a state at once. Without a time, a state that already plays goes on.</summary>
    public void Play(int hash, float? normalizedTime = null)
    {
        // Find has to come first: it opens the controller, and current is set only then. An
        // explicit time, even 0, restarts a state that already plays; so does any call during a
        // fade.
        if (Find(hash) is not { } state || (normalizedTime is null && next is null && ReferenceEquals(current!.State, state)))
        {
            return;
        }
        current = new StatePlayer(state, nodes!, normalizedTime ?? 0);
        (next, isFrozen, isSettled) = (null, false, false);
    }

    public void CrossFade(string name, float normalizedDuration, float normalizedTime = 0) =>
        CrossFade(StringToHash(name), normalizedDuration, normalizedTime);

    /// <summary>Blends into a state.</summary>
    /// <param name="normalizedDuration">As a part of the current state's length.</param>
    public void CrossFade(int hash, float normalizedDuration, float normalizedTime = 0)
    {
        if (Find(hash) is not { } state)
        {
            return;
        }
        if (normalizedDuration <= 0)
        {
            // The time passed on is never null here, so the state restarts even if it already
            // plays.
            Play(hash, normalizedTime);
            return;
        }
        if (next is not null)
        {
            // A third state comes in during a fade. The mix reached so far is frozen as the
            // source, so that the pose doesn't jump.
            nodes!.Freeze();
            isFrozen = true;
        }
        // The fade takes its part of the current clip: 0.25 of a clip of 2 seconds is half a
        // second.
        next = new StatePlayer(state, nodes!, normalizedTime);
        (fadeTime, fadeLength, isSettled) = (0, normalizedDuration * current!.State.Clip.Length, false);
    }

    /// <summary>Moves on and shows the result at once.</summary>
    public void Advance(float seconds)
    {
        if (!Open())
        {
            return;
        }
        Step(seconds);
    }

    internal bool IsPlaying(StatePlayer player) => ReferenceEquals(player, current) || ReferenceEquals(player, next);

    internal static void StepAll(float seconds)
    {
        Stepping.Clear();
        Stepping.AddRange(Running);
        foreach (var animator in Stepping)
        {
            if (!animator.IsActiveAndEnabled)
            {
                continue;
            }
            try
            {
                animator.Advance(seconds);
            }
            catch (Exception e)
            {
                Log.Exception(e, animator);
            }
        }
    }

    protected override void OnEnable() => Running.Add(this);

    protected override void OnDisable()
    {
        Running.Remove(this);
        // Disabling only the component keeps state and time for later; switching off the object
        // starts over.
        if (!SceneObject.ActiveInHierarchy)
        {
            Restart();
        }
    }

    private void Restart()
    {
        nodes?.Reset();
        (opened, nodes, current, next) = (null, null, null, null);
        (isFrozen, isSettled, renderers) = (false, false, null);
    }

    /// <summary>
    /// True when there is something to play; current and nodes are then set, which the code behind
    /// it relies on.
    /// </summary>
    private bool Open()
    {
        if (!controller || controller.States.Length == 0)
        {
            return false;
        }
        if (!ReferenceEquals(opened, controller))
        {
            opened = controller;
            nodes = new AnimatedNodes(Transform);
            current = new StatePlayer(controller.States[0], nodes, 0);
        }
        return true;
    }

    private AnimationState? Find(int hash)
    {
        if (!Open())
        {
            return null;
        }
        var state = controller!.Find(hash);
        if (state is null)
        {
            Log.Warning($"the controller '{controller.Name}' of '{Name}' has no such state ({hash})");
        }
        return state;
    }

    private void Step(float seconds)
    {
        (DeltaPosition, DeltaRotation) = (Vector3.Zero, Quaternion.Identity);
        if (isSettled)
        {
            return;
        }
        // Kept aside because the calls below may replace both fields.
        var playing = current!;
        var coming = next;
        if (!isFrozen)
        {
            playing.Advance(seconds * Speed);
        }
        coming?.Advance(seconds * Speed);
        // During a fade the coming state alone leads the root, from the first step on.
        MoveRoot(coming ?? playing);
        if (!isFrozen)
        {
            playing.CallEvents(this);
        }
        if (ReferenceEquals(next, coming))
        {
            coming?.CallEvents(this);
        }
        // A call may have switched the object off.
        if (current is null)
        {
            return;
        }
        // A fade that an event has just begun starts to count in the next step.
        if (ReferenceEquals(next, coming) && coming is not null)
        {
            Fade(seconds);
        }
        if (Culling == AnimatorCulling.Always || IsVisible())
        {
            Show();
        }
    }

    private void Fade(float seconds)
    {
        fadeTime += seconds;
        if (fadeTime >= fadeLength)
        {
            (current, next, isFrozen) = (next, null, false);
        }
    }

    private void Show()
    {
        if (!isFrozen)
        {
            current!.Sample();
        }
        if (next is not null)
        {
            // The source has to be put aside before next is sampled into the same nodes. At 0.2 of
            // 0.5 seconds the mix is 0.4.
            nodes!.KeepAsSource(isFrozen);
            next.Sample();
            nodes.Mix(fadeTime / fadeLength);
        }
        nodes!.Apply();
        // Set only after the pose was applied, so a hidden model still gets its end pose once it
        // is seen.
        isSettled = next is null && current!.IsOver;
    }

    private void MoveRoot(StatePlayer player)
    {
        if (!ApplyRootMotion || !player.GetRootMotion(out var move, out var turn))
        {
            return;
        }
        (DeltaPosition, DeltaRotation) = (Vector3.Transform(move * Transform.WorldScale, Transform.Rotation), turn);
        if (GetComponent<IRootMotionReceiver>() is { } receiver)
        {
            receiver.OnRootMotion(this);
            return;
        }
        Transform.Position += DeltaPosition;
        Transform.Rotation = RootRotation;
    }

    private bool IsVisible()
    {
        // Looked up once and kept until Restart. Without any renderer the model counts as visible.
        renderers ??= GetComponentsInChildren<Renderer>(true);
        foreach (var renderer in renderers)
        {
            if (renderer && renderer.IsVisible)
            {
                return true;
            }
        }
        return renderers.Count == 0;
    }
}
