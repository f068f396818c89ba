/*
 * Pins down the rules of EventDispatcher: order of delivery, matching signatures, changes during a
 * broadcast, queued broadcasts and cleanup. Its table of listeners is static and outlives a test,
 * so each test works under a random name of its own. xUnit builds a new instance for each test,
 * which also gives it an empty list of what was heard.
 */
namespace Game.Tests;

public class EventDispatcherTests
{
    private readonly string name = Guid.NewGuid().ToString();
    private readonly List<string> heard = new();

    [Fact]
    public void ListenersHearInTheOrderTheyCame()
    {
        // Without listeners a broadcast has to pass quietly.
        EventDispatcher.Broadcast(name);
        EventDispatcher.AddListener(name, First);
        EventDispatcher.AddListener(name, Second);
        EventDispatcher.AddListener(name, First);

        EventDispatcher.Broadcast(name);
        // First is registered twice and a removal takes the later entry: 1, 2, 1 becomes 1, 2.
        EventDispatcher.RemoveListener(name, First);
        EventDispatcher.Broadcast(name);

        Assert.Equal(["1", "2", "1", "1", "2"], heard);
    }

    [Fact]
    public void ArgumentsReachTheirListeners()
    {
        EventDispatcher.AddListener<int, string, Vector3, bool>(name, (a, b, c, d) => heard.Add($"{a} {b} {c.Z} {d}"));

        EventDispatcher.Broadcast(name, 7, "x", new Vector3(1, 2, 3), true);

        Assert.Equal(["7 x 3 True"], heard);
    }

    [Fact]
    public void ChangesDuringABroadcastCountFromTheNextOne()
    {
        EventDispatcher.AddListener(name, ChangeListeners);
        EventDispatcher.AddListener(name, First);

        // First is removed while this broadcast runs and still hears it, and Second is added and
        // doesn't. The listeners are those present when the broadcast began.
        EventDispatcher.Broadcast(name);
        Assert.Equal(["1"], heard);

        EventDispatcher.Broadcast(name);
        Assert.Equal(["1", "2"], heard);

        void ChangeListeners()
        {
            EventDispatcher.RemoveListener(name, ChangeListeners);
            EventDispatcher.RemoveListener(name, First);
            EventDispatcher.AddListener(name, Second);
        }
    }

    [Fact]
    public void AnotherSignatureIsRefused()
    {
        Callback<int> whole = _ => heard.Add("int");
        EventDispatcher.AddListener(name, whole);

        // The int listener fixes the signature of the name. Adding, removing or broadcasting with
        // another one throws, and must leave the listener in place.
        var refused = Assert.Throws<EventDispatcher.ListenerException>(() => EventDispatcher.AddListener<long>(name, _ => { }));
        Assert.StartsWith($"Attempting to add listener with inconsistent signature for event type {name}. ", refused.Message);
        Assert.Throws<EventDispatcher.ListenerException>(() => EventDispatcher.RemoveListener(name, First));
        Assert.Throws<EventDispatcher.BroadcastException>(() => EventDispatcher.Broadcast(name, 1L));
        Assert.Throws<EventDispatcher.BroadcastException>(() => EventDispatcher.Broadcast(name, 1, 2));
        Assert.Empty(heard);

        // Once the last listener is gone the name is free to take another signature.
        EventDispatcher.RemoveListener(name, whole);
        EventDispatcher.AddListener(name, First);
        EventDispatcher.Broadcast(name);
        Assert.Equal(["1"], heard);
    }

    [Fact]
    public void AFailingListenerEndsTheBroadcast()
    {
        EventDispatcher.AddListener(name, () => throw new InvalidOperationException());
        EventDispatcher.AddListener(name, First);

        Assert.Throws<InvalidOperationException>(() => EventDispatcher.Broadcast(name));
        Assert.Empty(heard);
    }

    [Fact]
    public void QueuedBroadcastsComeOneAFrame()
    {
        using var host = new EngineHost(HostOptions.Headless);
        // Both are queued before anyone listens, so the listeners are looked up at delivery, not
        // when the broadcast is queued.
        EventDispatcher.BroadcastAsync(name, 1);
        EventDispatcher.BroadcastAsync(name, 2);
        EventDispatcher.AddListener<int>(name, number => heard.Add(number.ToString()));
        Assert.Empty(heard);

        host.Step(0.1f);
        Assert.Equal(["1"], heard);
        host.Step(0.1f);
        Assert.Equal(["1", "2"], heard);

        // Hundreds in a big fight don't wait for seconds.
        for (var number = 3; number <= 300; number++)
        {
            EventDispatcher.BroadcastAsync(name, number);
        }
        host.Step(0.1f);
        // Two were heard before and 298 are waiting. One frame has to deliver at least 278 of
        // them, yet not all, so the rate grows with the length of the queue.
        Assert.InRange(heard.Count, 280, 299);
    }

    [Fact]
    public void CleanupKeepsPermanentNames()
    {
        EventDispatcher.AddListener(name, First);
        // Marks the names other tests left in the static table as well, so Cleanup drops only the
        // one added after this loop.
        foreach (var permanent in EventDispatcher.eventTable.Keys)
        {
            EventDispatcher.MarkAsPermanent(permanent);
        }
        EventDispatcher.AddListener(name + "x", Second);
        EventDispatcher.Cleanup();

        EventDispatcher.Broadcast(name + "x");
        EventDispatcher.Broadcast(name);

        Assert.Equal(["1"], heard);
    }

    [Fact]
    public void EveryEventNameIsItsOwn()
    {
        var values = typeof(EventNames).GetFields().Select(field => (string)field.GetValue(null)).ToList();

        // A repeated value would make the distinct sequence shorter and fail the comparison.
        Assert.Equal(values, values.Distinct());
        // The value differs from the name of the field, so it can't be derived from it.
        Assert.Equal("OnReflashDifficulty", EventNames.OpenActivityUI);
        Assert.Equal("BigWheelInfoNty", EventNames.BigWheelInfoNty);
    }

    private void First() => heard.Add("1");

    private void Second() => heard.Add("2");
}
