namespace Game;

/// <summary>Delivers queued broadcasts, one a frame, and more while many wait: in a big fight a stun would come seconds after its blow.</summary>
public class EventDispatcherHelper : Behaviour
{
    private const int MostWaiting = 8;

    private readonly Queue<Action> todo_queue = new();

    public void AddTask(Action broadcast) => todo_queue.Enqueue(broadcast);

    protected override void Awake() => KeepOnLoad(SceneObject);

    protected override void Update()
    {
        for (var count = Math.Max(1, todo_queue.Count - MostWaiting); count > 0 && todo_queue.TryDequeue(out var broadcast); count--)
        {
            broadcast();
        }
    }
}
