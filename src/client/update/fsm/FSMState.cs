namespace FSM;

/// <summary>One state of a machine: what happens on the way in, every frame and on the way out, and where each event leads.</summary>
public class FSMState
{
    /// <summary>eventID is -1 and preState null when the machine was set to the state instead of led there by an event.</summary>
    public delegate void EnterCallback(int eventID, FSMState? preState, FSMState currentState);
    public delegate void UpdateCallback(FSMState currentState);
    public delegate void ExitCallBack(FSMState currentState);

    public readonly Dictionary<int, FSMState> TransitionMap = [];
    public EnterCallback? OnEnter;
    public UpdateCallback? OnUpdate;
    public ExitCallBack? OnExit;

    public FSMState(int id) => StateID = id;

    public int StateID { get; }

    public void AddTransition(int eventID, FSMState state) => TransitionMap.Add(eventID, state);

    public FSMState? GetTransition(int eventID) => TransitionMap.GetValueOrDefault(eventID);

    public void Enter(int eventID, FSMState? preState) => OnEnter?.Invoke(eventID, preState, this);

    public void Update() => OnUpdate?.Invoke(this);

    public void Exit() => OnExit?.Invoke(this);
}
