using System.Runtime.CompilerServices;

namespace FSM;

/// <summary>
/// A machine over two 32-bit enumerations. A subclass names callbacks and transitions in <see cref="DoInit"/>;
/// after that <see cref="Resume"/> starts it, <see cref="React"/> moves it and <see cref="Update"/> runs it each frame.
/// </summary>
public abstract class FSMSystem<TEvent, TState>
    where TEvent : struct, Enum
    where TState : struct, Enum
{
    protected readonly Dictionary<int, FSMState> StateMap = [];

    /// <summary>None before the machine was started.</summary>
    public FSMState? CurrentState { get; private set; }

    public void Init()
    {
        StateMap.Clear();
        foreach (TState state in Enum.GetValues<TState>())
        {
            StateMap.Add(ToInt(state), new FSMState(ToInt(state)));
        }

        DoInit();
    }

    public FSMState GetState(TState stateID) => GetState(ToInt(stateID));

    public FSMState GetState(int stateID) => StateMap[stateID];

    public void InitState(TState stateID, FSMState.EnterCallback? onEnter, FSMState.UpdateCallback? onUpdate, FSMState.ExitCallBack? onExit)
    {
        var state = GetState(stateID);
        Fill(ref state.OnEnter, onEnter, "重复设置的Enter函数");
        Fill(ref state.OnUpdate, onUpdate, "重复设置的Update函数");
        Fill(ref state.OnExit, onExit, "重复设置的Exit函数");
    }

    public void InitTransition(TState src, TEvent eventID, TState dst) => GetState(src).AddTransition(ToInt(eventID), GetState(dst));

    /// <summary>Jumps to a state, whether or not a transition leads there.</summary>
    public void Resume(TState firstState)
    {
        CurrentState?.Exit();
        CurrentState = GetState(firstState);
        CurrentState.Enter(-1, null);
    }

    /// <summary>
    /// Follows the event's transition and returns the state entered, or null when there is none.
    /// The enter callback may react again: the machine then ends up further on than the returned state.
    /// </summary>
    public FSMState? React(TEvent eventID)
    {
        var previous = CurrentState;
        var next = previous?.GetTransition(ToInt(eventID));
        if (next == null)
        {
            return null;
        }

        previous!.Exit();
        CurrentState = next;
        next.Enter(ToInt(eventID), previous);
        return next;
    }

    /// <summary>Reacts on the main thread's next pass; callable from any thread.</summary>
    public void ReactSync(TEvent eventID) => Loom.QueueOnMainThread(() => React(eventID));

    public void Update() => CurrentState?.Update();

    protected abstract void DoInit();

    private static void Fill<T>(ref T? slot, T? callback, string takenMessage) where T : Delegate
    {
        if (slot == null)
        {
            slot = callback;
        }
        else
        {
            Log.Error(takenMessage);
        }
    }

    private static int ToInt<T>(T value) where T : struct, Enum => Unsafe.As<T, int>(ref value);
}
