/*
 * Tests who hears what through managers, components and Subscriptions: server answers, the end of
 * a component's listening, and listeners that fail. Each test runs in its own GameScreen, which
 * also collects the errors that a test takes with TakeErrors. Asker and Ear are the smallest
 * possible listeners and only write down what reaches them.
 */
using Package;
using Play;

namespace Game.Tests;

public sealed class ListeningTests : IDisposable
{
    private const string Event = "ListeningTests.Event";

    private readonly GameScreen screen = new();

    public void Dispose() => screen.Dispose();

    [Fact]
    public void AnswersReachTheirHandlerAndRefusalsThePlayer()
    {
        using var network = new NetworkRig(screen);
        var levels = new List<int>();
        var refusals = new List<short>();
        new Asker(levels, refusals).Init();
        News.Hear(new WorldLvInfoNty { worldLv = 7 });
        // A missing message must not reach the handler, so levels stays at one entry.
        News.Hear<WorldLvInfoNty>(null);
        Assert.Equal([7], levels);
        // With this status the message goes to the refusal handler instead: 8 never reaches
        // levels, and the player gets to see a text.
        News.Hear(new WorldLvInfoNty { worldLv = 8 }, Status.ALL_TASK_RECEIVED);
        Assert.Equal([7], levels);
        Assert.Equal([Status.ALL_TASK_RECEIVED], refusals);
        screen.Player.WaitFor("the refusal", () => screen.Player.Sees("Quest attempts depleted"), 2);
        screen.TakeErrors();
    }

    [Fact]
    public void AComponentHearsNothingMoreOnceItIsGone()
    {
        var ear = new SceneObject("ear").AddComponent<Ear>();
        // Being inactive doesn't end the listening, so 1 is still heard. Destruction does, and the
        // step lets it take effect before the second broadcast.
        ear.SceneObject.SetActive(false);
        EventDispatcher.Broadcast(Event, 1);
        EngineObject.Destroy(ear.SceneObject);
        screen.Player.Step();
        EventDispatcher.Broadcast(Event, 2);
        Assert.Equal([1], ear.Heard);
    }

    [Fact]
    public void AFailingListenerIsReportedAndTheEventGoesOnToThoseWhoStillListen()
    {
        var heard = 0;
        var subscriptions = new Subscriptions();
        subscriptions.Add(Event, (int _) => throw new InvalidOperationException("no ears"));
        subscriptions.Add(Event, (int number) =>
        {
            heard += number;
            // Ends all three in the middle of a broadcast. The third must then stay silent, so the
            // sum is 1 and not 2, and the second broadcast causes no further error.
            subscriptions.End();
        });
        subscriptions.Add(Event, (int number) => heard += number);

        EventDispatcher.Broadcast(Event, 1);
        EventDispatcher.Broadcast(Event, 1);

        Assert.Equal(1, heard);
        Assert.Contains("no ears", Assert.Single(screen.TakeErrors()));
    }

    private sealed class Asker(List<int> levels, List<short> refusals) : BaseSubSystemManager
    {
        public override void Release()
        {
        }

        protected override void AddListener() => Answer<WorldLvInfoNty>(down => levels.Add(down.worldLv), refusals.Add);
    }

    private sealed class Ear : BaseEventListener
    {
        public List<int> Heard { get; } = [];

        protected override void AddListeners() => Listen<int>(Event, Heard.Add);
    }
}
