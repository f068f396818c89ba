/*
 * Publishes the component that awoke last as a static instance; ThreadEvent carries a text key and
 * a list of untyped arguments.
 */
namespace Game;

public class ThreadManager : Behaviour
{
    public static ThreadManager Instance { get; private set; }

    protected override void Awake() => Instance = this;
}

public class ThreadEvent
{
    public string Key;
    public readonly List<object> evParams = new();
}
