namespace Game;

/// <summary>Another player's role in town. It walks from one place to the next that the server tells.</summary>
public class ActorCityPlayer : ActorParentContainer<EntityCityPlayer>
{
    /// <summary>Milliseconds that it runs on the spot: the next place is mostly on its way.</summary>
    private const uint StopTime = 300;

    private uint stopTimer;

    protected override void OnWalkEnd()
    {
        TimerHeap.DelTimer(stopTimer);
        stopTimer = TimerHeap.AddTimer(StopTime, 0, () =>
        {
            if (IsClearTargetPosition)
            {
                CastAction("idle");
            }
        });
    }

    protected override void OnDestroy()
    {
        TimerHeap.DelTimer(stopTimer);
        base.OnDestroy();
    }
}
