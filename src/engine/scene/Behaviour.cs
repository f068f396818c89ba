using System.Collections;

namespace Engine;

/// <summary>
/// A component with a life of its own. Order: Awake, OnEnable, Start (before its first frame), then every frame
/// FixedUpdate (none or several), Update, routines, LateUpdate; at the end OnDisable, OnDestroy.
/// </summary>
public abstract class Behaviour : Component
{
    [Saved] private bool enabled = true;

    internal readonly int[] Slots = [-1, -1, -1];
    internal bool IsStarted;
    internal List<Routine>? Routines;
    private bool isRunning;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
            {
                return;
            }
            enabled = value;
            if (IsAwake && !IsDestroyed)
            {
                Refresh();
            }
        }
    }

    public bool IsActiveAndEnabled => isRunning;

    /// <summary>Runs the routine's first step at once and the others as what it yields says. Ends with the object's activity.</summary>
    public Routine? StartRoutine(IEnumerator steps)
    {
        if (!SceneObject.ActiveInHierarchy)
        {
            Log.Error($"'{Name}' is inactive and can't start a routine of {GetType().Name}");
            return null;
        }
        return World.Current.Routines.Start(this, steps);
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();

    public void StopRoutine(IEnumerator steps) => Routines?.Find(r => r.Steps == steps)?.Stop();

    public void StopAllRoutines()
    {
        while (Routines is { Count: > 0 } running)
        {
            running[^1].Stop();
        }
    }

    protected virtual void Awake()
    {
    }

    protected virtual void OnEnable()
    {
    }

    protected virtual void Start()
    {
    }

    protected virtual void Update()
    {
    }

    protected virtual void FixedUpdate()
    {
    }

    protected virtual void LateUpdate()
    {
    }

    protected virtual void OnDisable()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    /// <summary>A collider of this object and another one began to share room, and one of them is a trigger.</summary>
    protected virtual void OnTriggerEnter(Collider other)
    {
    }

    /// <summary>In every fixed step after that.</summary>
    protected virtual void OnTriggerStay(Collider other)
    {
    }

    /// <summary>They parted, or the other one was switched off or destroyed.</summary>
    protected virtual void OnTriggerExit(Collider other)
    {
    }

    protected virtual void OnApplicationPause(bool paused)
    {
    }

    protected virtual void OnApplicationQuit()
    {
    }

    internal override void Wake()
    {
        if (!IsAwake)
        {
            base.Wake();
            Guard(static b => b.Awake());
        }
        Refresh();
    }

    internal override void Sleep()
    {
        StopAllRoutines();
        Refresh();
    }

    internal override void Retire()
    {
        if (IsDestroyed)
        {
            return;
        }
        StopAllRoutines();
        SetRunning(false);
        if (IsAwake)
        {
            Guard(static b => b.OnDestroy());
        }
        base.Retire();
    }

    internal void CallStart() => Guard(static b => b.Start());

    internal void CallUpdate() => Update();

    internal void CallFixedUpdate() => FixedUpdate();

    internal void CallLateUpdate() => LateUpdate();

    internal void CallPause(bool paused) => Guard(b => b.OnApplicationPause(paused));

    internal void CallQuit() => Guard(static b => b.OnApplicationQuit());

    internal void CallTrigger(TriggerEvent what, Collider other)
    {
        try
        {
            switch (what)
            {
                case TriggerEvent.Enter:
                    OnTriggerEnter(other);
                    break;
                case TriggerEvent.Stay:
                    OnTriggerStay(other);
                    break;
                default:
                    OnTriggerExit(other);
                    break;
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }

    private void Refresh() => SetRunning(enabled && SceneObject.ActiveInHierarchy && !IsDestroyed);

    private void SetRunning(bool run)
    {
        if (isRunning == run)
        {
            return;
        }
        isRunning = run;
        if (run)
        {
            World.Current.Calls.Add(this);
            Guard(static b => b.OnEnable());
        }
        else
        {
            World.Current.Calls.Remove(this);
            Guard(static b => b.OnDisable());
        }
    }

    /// <summary>A failing callback is logged and stops neither the frame nor the other components.</summary>
    private void Guard(Action<Behaviour> callback)
    {
        try
        {
            callback(this);
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }
}
