namespace FSM;

/// <summary>Marks a method as the enter callback of a state, for tools that draw the machine.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FSMEnterCallbackAttribute : Attribute
{
    public FSMEnterCallbackAttribute(int stateID) => StateID = stateID;

    public int StateID { get; }
}
