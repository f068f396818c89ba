using AIMind;

namespace AIRuntime;

/// <summary>Changes the answer of its one child. Without a child it answers no.</summary>
public abstract class DecoratorNode : Command
{
    private Command[] child = [];

    public override IReadOnlyList<Command> Children => child;

    public override void AddChild(Command node)
    {
        if (child.Length == 0)
        {
            child = [node];
        }
        else
        {
            base.AddChild(node);
        }
    }

    public override bool Proc(IAIProc theOwner) => child.Length > 0 && Answer(child[0], theOwner);

    protected abstract bool Answer(Command node, IAIProc theOwner);
}

public sealed class Not : DecoratorNode
{
    protected override bool Answer(Command node, IAIProc theOwner) => !node.Proc(theOwner);
}

/// <summary>Leaves the answer as it is.</summary>
public sealed class Success : DecoratorNode
{
    protected override bool Answer(Command node, IAIProc theOwner) => node.Proc(theOwner);
}

/// <summary>Always holds; its child rests.</summary>
public sealed class Impulse : DecoratorNode
{
    public override bool Proc(IAIProc theOwner) => true;

    protected override bool Answer(Command node, IAIProc theOwner) => true;
}
