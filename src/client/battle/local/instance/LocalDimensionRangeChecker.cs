namespace Game;

/// <summary>Tells at intervals who stands in a circle on the ground.</summary>
public sealed class LocalDimensionRangeChecker
{
    private static int LocalDimensionRangeCheckerID;

    private readonly Vector2 center;
    private readonly float range;
    private readonly Action<int, List<long>> callBack;
    private readonly List<long> insider = [];
    private readonly uint timer;

    /// <param name="center">x and z in metres</param>
    /// <param name="interval">milliseconds</param>
    /// <param name="callBack">the checker's number and the ids of those inside, in a list that is used again</param>
    public LocalDimensionRangeChecker(Vector2 center, float range, int interval, Action<int, List<long>> callBack)
    {
        ID = ++LocalDimensionRangeCheckerID;
        (this.center, this.range, this.callBack) = (center, range, callBack);
        timer = TimerHeap.AddTimer(0, interval, Check);
    }

    public int ID { get; }

    public void StopCheck() => TimerHeap.DelTimer(timer);

    private void Check()
    {
        insider.Clear();
        foreach (var entity in EntityWorld.Instance.AllEntities.Values)
        {
            if (entity.Actor is { } actor && Vector2.Distance(center, Utils.GetVectorNoY(actor.FixTransform.Position)) < range)
            {
                insider.Add(entity.ID);
            }
        }
        callBack(ID, insider);
    }
}
