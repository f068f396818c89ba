namespace Game;

/// <summary>Delivers queued broadcasts, one a frame.</summary>
public class EventDispatcherHelper : Behaviour
{
    private readonly Queue<Action> todo_queue = new();

    public void AddTask(Action broadcast) => todo_queue.Enqueue(broadcast);

    protected override void Awake() => KeepOnLoad(SceneObject);

    protected override void Update()
    {
        if (todo_queue.TryDequeue(out var broadcast))
        {
            broadcast();
        }
    }
}
