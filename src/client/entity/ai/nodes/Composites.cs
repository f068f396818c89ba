using AIMind;

namespace AIRuntime
{
    public abstract class CompositeNode : Command
    {
        /// <summary>Walked as the list that it is, which allocates nothing.</summary>
        protected readonly List<Command> children = [];

        public override IReadOnlyList<Command> Children => children;

        public override void AddChild(Command node) => children.Add(node);
    }

    /// <summary>Tries its children in turn until one succeeds.</summary>
    public class Selector : CompositeNode
    {
        public override bool Proc(IAIProc theOwner)
        {
            foreach (var child in children)
            {
                if (child.Proc(theOwner))
                {
                    return true;
                }
            }
            return false;
        }
    }

    /// <summary>Goes through its children as long as they succeed.</summary>
    public class Sequence : CompositeNode
    {
        public override bool Proc(IAIProc theOwner)
        {
            foreach (var child in children)
            {
                if (!child.Proc(theOwner))
                {
                    return false;
                }
            }
            return true;
        }
    }
}

namespace AIMind
{
    public sealed class SelectorNode : AIRuntime.Selector;

    public sealed class SequenceNode : AIRuntime.Sequence;
}
