namespace Game;

/// <summary>Slows an actor's animations down for a time; the newest order counts until it ends.</summary>
public class AnimatorSpeedSystem : AbstractColleague
{
    private readonly DS_TimerCMDStack timerStack;

    public AnimatorSpeedSystem() => timerStack = new DS_TimerCMDStack(() => SetSpeed(1));

    public override void OnCreate()
    {
    }

    public override void OnDestroy()
    {
    }

    public void DoSingleFroze(SingleTimerCmd cmd) =>
        timerStack.Push(new FuncWithEndTime(SteadyClock.Now.AddMilliseconds(cmd.seconds), () => SetSpeed(cmd.rate)));

    private void SetSpeed(float rate)
    {
        if (mediator is ActorParent actor && actor)
        {
            actor.FrozenActionSpeed = rate;
        }
    }
}
