namespace Game;

public interface ITickable
{
    /// <param name="delta">Seconds of game time since the last frame.</param>
    void Tick(float delta);
}

/// <summary>Ticks objects that are no components, every frame and for good. Add them between frames.</summary>
public class TickEngine
{
    private readonly TickBehaviour _ticker;

    public TickEngine()
    {
        var ticker = SceneObject.Find("Ticker");
        _ticker = ticker ? ticker.GetComponent<TickBehaviour>()! : new SceneObject("Ticker").AddComponent<TickBehaviour>();
    }

    public void Add(ITickable tickable) => _ticker.Add(tickable);
}

public class TickBehaviour : Behaviour
{
    private readonly List<ITickable> _ticked = new();

    public void Add(ITickable tickable) => _ticked.Add(tickable);

    protected override void Update()
    {
        foreach (var tickable in _ticked)
        {
            tickable.Tick(FrameClock.DeltaTime);
        }
    }
}
