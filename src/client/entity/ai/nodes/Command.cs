using AIMind;

namespace AIRuntime;

/// <summary>
/// A node of a behaviour tree. It knows only its parameters: one tree serves everybody who thinks with it, and asks
/// and moves its owner.
/// </summary>
public abstract class Command
{
    public virtual IReadOnlyList<Command> Children => [];

    /// <summary>Whether it held or was done.</summary>
    public abstract bool Proc(IAIProc theOwner);

    public virtual void AddChild(Command node) => Log.Error($"{GetType().Name} has no place for {node.GetType().Name}");
}
