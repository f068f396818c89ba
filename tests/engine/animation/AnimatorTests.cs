namespace Engine.Tests;

public sealed class AnimatorTests : IDisposable
{
    private static readonly List<string> Calls = [];

    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly Animator animator;
    private readonly Transform hand;

    public AnimatorTests()
    {
        Calls.Clear();
        var model = new SceneObject("model");
        hand = new SceneObject("Hand").Transform;
        hand.SetParent(model.Transform, false);
        animator = model.AddComponent<Animator>();
        animator.Controller = new AnimationController(
            new AnimationState("idle", Move("idle", 1, 0, 0, loop: true)),
            new AnimationState("run", Move("run", 1, 0, 10, loop: true, new ClipEvent(0, "Step"), new ClipEvent(0.5f, "Step"))),
            new AnimationState("hit", Move("hit", 0.5f, 0, 4, loop: false, new ClipEvent(0.25f, "Fx", "dust", 1.5f, 7), new ClipEvent(0.5f, "End", "hit"))));
    }

    public void Dispose() => host.Dispose();

    private sealed class Receiver : Behaviour
    {
        public Action<AnimationEvent>? OnFx;

        private void Step() => Calls.Add("step");

        private void End(string action) => Calls.Add($"end {action}");

        private void Fx(AnimationEvent call)
        {
            Calls.Add($"{call.StringParameter} {call.FloatParameter} {call.IntParameter} {call.State == call.Animator.CurrentState} {call.Animator.IsInTransition}");
            OnFx?.Invoke(call);
        }
    }

    [Fact]
    public void AStatePlaysFromANormalizedTimeAtTheAnimatorsSpeed()
    {
        animator.Play("run", 0.2f);
        animator.Speed = 2;
        host.Step(0.1f);
        Assert.Equal(4, hand.LocalPosition.X, 3);
        Assert.True(animator.CurrentState.IsName("run"));
        Assert.Equal(0.4f, animator.CurrentState.NormalizedTime, 3);

        animator.Speed = 0;
        host.Step(0.1f);
        Assert.Equal(4, hand.LocalPosition.X, 3);
        animator.Play("run");
        Assert.Equal(0.4f, animator.CurrentState.NormalizedTime, 3);
        Assert.False(animator.HasState("fly"));
    }

    /// <summary>The end of a view's way out does that.</summary>
    [Fact]
    public void ACallMaySwitchItsObjectOff()
    {
        animator.SceneObject.AddComponent<Receiver>().OnFx = call => call.Animator.SceneObject.SetActive(false);
        animator.Play("hit");
        animator.Advance(0.3f);
        Assert.False(animator.SceneObject.ActiveSelf);
    }

    [Fact]
    public void ACrossFadeMixesAndEndsInTheNewState()
    {
        animator.Play("idle");
        animator.CrossFade("hit", 0.2f, 0.5f);
        host.Step(0.1f);
        Assert.True(animator.IsInTransition && animator.CurrentState.IsName("idle") && animator.NextState.IsName("hit"));
        Assert.Equal(4 * 0.7f / 2, hand.LocalPosition.X, 2);
        host.Step(0.1f);
        Assert.False(animator.IsInTransition);
        Assert.True(animator.CurrentState.IsName("hit"));
        Assert.Equal(4 * 0.9f, hand.LocalPosition.X, 2);
    }

    [Fact]
    public void EventsReachTheObjectsComponentsOnceEachTimeAround()
    {
        animator.SceneObject.AddComponent<Receiver>();
        animator.Play("run");
        host.StepSeconds(2.25f);
        Assert.Equal(["step", "step", "step", "step", "step"], Calls);

        Calls.Clear();
        animator.Play("hit", 0);
        host.StepSeconds(2);
        Assert.Equal(["dust 1.5 7 True False", "end hit"], Calls);

        Calls.Clear();
        animator.CrossFade("run", 1);
        animator.CrossFade("hit", 10);
        host.StepSeconds(0.4f);
        Assert.Equal(["dust 1.5 7 False True"], Calls);
    }

    [Fact]
    public void AnEventThatStartsAnotherStateCutsOffTheRestOfItsOwn()
    {
        animator.SceneObject.AddComponent<Receiver>().OnFx = call => call.Animator.Play("idle");
        animator.Play("hit");
        host.Step(0.3f);
        host.Step(0.3f);
        Assert.True(animator.CurrentState.IsName("idle"));
        Assert.Single(Calls);
    }

    [Fact]
    public void ADisabledAnimatorHoldsItsPoseAndAnInactiveObjectBeginsAnew()
    {
        animator.Play("run", 0.5f);
        host.Step(0);
        animator.Enabled = false;
        host.Step(0.3f);
        animator.Enabled = true;
        Assert.Equal(5, hand.LocalPosition.X, 3);
        Assert.True(animator.CurrentState.IsName("run"));

        animator.SceneObject.SetActive(false);
        Assert.Equal(0, hand.LocalPosition.X);
        animator.SceneObject.SetActive(true);
        Assert.True(animator.CurrentState.IsName("idle"));
    }

    [Fact]
    public void RootMotionMovesTheObjectOnlyWhenAsked()
    {
        var walk = new AnimationClip
        {
            Length = 1,
            Loop = true,
            RootPosition = new Curve([0, 1], [Vector4.Zero, new Vector4(0, 0, 3, 0)], Interpolation.Linear),
        };
        animator.Controller = new AnimationController(new AnimationState("walk", walk));
        host.StepSeconds(0.5f);
        Assert.Equal(Vector3.Zero, animator.Transform.Position);

        animator.ApplyRootMotion = true;
        animator.Transform.EulerAngles = new Vector3(0, 90, 0);
        host.StepSeconds(2);
        Assert.Equal(6, animator.Transform.Position.X, 2);
        Assert.Equal(0, animator.Transform.Position.Z, 2);
    }

    [Fact]
    public void InterfaceElementsAndTheirPropertiesAreAnimatedToo()
    {
        var panel = new SceneObject("panel", typeof(RectTransform), typeof(Image));
        var fade = new AnimationClip
        {
            Length = 1,
            Tracks =
            [
                new AnimationTrack("", TrackKind.Position, new Curve([0, 1], [Vector4.Zero, new Vector4(50, 20, 0, 0)])),
                new AnimationTrack("", TrackKind.Property, new Curve([0, 1], [Vector4.One, Vector4.Zero], Interpolation.Linear)) { Property = "Image.Color" },
            ],
        };
        panel.AddComponent<Animator>().Controller = new AnimationController(new AnimationState("animOfUI", fade));
        host.StepSeconds(0.5f);
        Assert.Equal(0.5f, panel.GetComponent<Image>()!.Color.A, 2);
        host.StepSeconds(0.6f);
        Assert.Equal(new Vector2(50, 20), ((RectTransform)panel.Transform).AnchoredPosition);
    }

    private static AnimationClip Move(string name, float length, float from, float to, bool loop, params ClipEvent[] events) => new()
    {
        Name = name,
        Length = length,
        Loop = loop,
        Events = events,
        Tracks = [new AnimationTrack("Hand", TrackKind.Position, new Curve([0, length], [new(from, 0, 0, 0), new(to, 0, 0, 0)], Interpolation.Linear))],
    };
}
