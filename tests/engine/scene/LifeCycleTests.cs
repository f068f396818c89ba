/*
 * Checks the order of component callbacks, routines, copying and scene loads. Probe writes the
 * name of each callback into a static list, which the constructor empties before each test;
 * Failing throws on each update, and Runner is there to start routines. Each test steps its own
 * headless host frame by frame and compares the calls made so far. What happens at once and what
 * waits for a step is the point of most checks, so moving a step changes their meaning.
 */
using System.Collections;

namespace Engine.Tests;

public class LifeCycleTests : IDisposable
{
    /// <summary>
    /// Static so that probes can reach it without being given anything. xUnit runs the tests of one
    /// class one after another, so they don't mix their calls.
    /// </summary>
    private static readonly List<string> Calls = [];

    private readonly EngineHost host = new(HostOptions.Headless);

    public LifeCycleTests() => Calls.Clear();

    public void Dispose() => host.Dispose();

    private class Probe : Behaviour
    {
        public Probe? Other;
        /// <summary>
        /// The start value differs from the 11 set in the copying test, so a copy that was merely
        /// built anew would be noticed.
        /// </summary>
        public int Number = 7;

        protected override void Awake() => Note("Awake");

        protected override void OnEnable() => Note("OnEnable");

        protected override void Start() => Note("Start");

        protected override void FixedUpdate() => Note("FixedUpdate");

        protected override void Update() => Note("Update");

        protected override void LateUpdate() => Note("LateUpdate");

        protected override void OnDisable() => Note("OnDisable");

        protected override void OnDestroy() => Note("OnDestroy");

        private void Note(string call) => Calls.Add(call);
    }

    private sealed class Failing : Behaviour
    {
        protected override void Update() => throw new InvalidOperationException("broken");
    }

    private sealed class Runner : Behaviour;

    [Fact]
    public void CallbacksComeInTheConventionalOrder()
    {
        var sceneObject = new SceneObject("a");
        sceneObject.AddComponent<Probe>();
        host.Step(0.02f);
        EngineObject.Destroy(sceneObject);
        // Destroy only marks the object: it lives through the next frame, whose Update and
        // LateUpdate still come before OnDisable and OnDestroy.
        Assert.True(sceneObject != null);
        // A frame of no length runs no FixedUpdate, which is why the list below has just one.
        host.Step(0);

        Assert.Equal(
            ["Awake", "OnEnable", "Start", "FixedUpdate", "Update", "LateUpdate", "Update", "LateUpdate", "OnDisable", "OnDestroy"],
            Calls);
        // The comparison is the engine's own: a destroyed object equals null although the variable
        // still holds it.
        Assert.True(sceneObject == null);
    }

    [Fact]
    public void InactiveObjectsWakeWithTheirParentAndLoseTheirRoutines()
    {
        var parent = new SceneObject("parent");
        parent.SetActive(false);
        var child = new SceneObject("child");
        child.Transform.SetParent(parent.Transform);
        var runner = child.AddComponent<Runner>();
        child.AddComponent<Probe>();
        // Components added below an inactive parent stay asleep; not even Awake is called.
        Assert.Empty(Calls);

        parent.SetActive(true);
        // Both calls come within SetActive, while Start waits for the next frame.
        Assert.Equal(["Awake", "OnEnable"], Calls);

        var steps = 0;
        runner.StartRoutine(Count());
        host.Step(0.01f);
        parent.SetActive(false);
        host.Step(0.01f);
        // The routine counts once when started and once in the first step. The second step adds
        // nothing, since switching off the parent ended it.
        Assert.Equal(2, steps);

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    [Fact]
    public void AFailingCallbackStopsNeitherTheFrameNorItsNeighbours()
    {
        var errors = 0;
        // Counts exceptions alone, so other messages in the log don't disturb the result.
        void Count(LogKind kind, string message, string stack) => errors += kind == LogKind.Exception ? 1 : 0;
        Log.Received += Count;
        var sceneObject = new SceneObject("a");
        // Added before the probe so that the exception comes first and could keep the probe from
        // being called.
        sceneObject.AddComponent<Failing>();
        sceneObject.AddComponent<Probe>();
        host.Step(0.01f);
        // The event is static and would otherwise go on calling this test's counter.
        Log.Received -= Count;

        Assert.Equal(1, errors);
        Assert.Contains("Update", Calls);
        Assert.Contains("LateUpdate", Calls);
    }

    [Fact]
    public void RoutinesWaitForFramesTimesAndEachOther()
    {
        var runner = new SceneObject("a").AddComponent<Runner>();
        var log = new List<string>();
        runner.StartRoutine(Outer());
        // A routine runs up to its first yield within StartRoutine, before any step.
        Assert.Equal(["begin"], log);
        host.Step(0.1f);
        Assert.Equal(["begin", "frame", "inner"], log);
        // At half speed a step of 0.1 counts as 0.05, so the wait of 0.1 can't be over after one
        // step but is after the next two.
        FrameClock.TimeScale = 0.5f;
        host.Step(0.1f);
        Assert.DoesNotContain("inner end", log);
        host.Step(0.1f);
        host.Step(0.1f);
        Assert.Equal(["begin", "frame", "inner", "inner end", "end"], log);

        IEnumerator Outer()
        {
            log.Add("begin");
            yield return null;
            log.Add("frame");
            // Yielding another routine starts it in the same frame and holds this one until it has
            // ended.
            yield return Inner();
            log.Add("end");
        }

        IEnumerator Inner()
        {
            log.Add("inner");
            yield return new WaitSeconds(0.1f);
            log.Add("inner end");
        }
    }

    [Fact]
    public void CopiesKeepValuesAndPointIntoThemselves()
    {
        var root = new SceneObject("root");
        var a = new SceneObject("a");
        a.Transform.SetParent(root.Transform);
        a.Transform.LocalPosition = new Vector3(1, 2, 3);
        var first = root.AddComponent<Probe>();
        first.Number = 11;
        first.Other = a.AddComponent<Probe>();

        var copy = EngineObject.Instantiate(root);
        var twin = copy.GetComponent<Probe>()!;
        Assert.Equal(11, twin.Number);
        // The reference led to a probe below the copied root, so in the copy it must lead to the
        // copied child and not to the first one.
        Assert.Same(copy.Transform.Find("a")!.GetComponent<Probe>(), twin.Other);
        Assert.Equal(new Vector3(1, 2, 3), copy.Transform.GetChild(0).LocalPosition);
    }

    [Fact]
    public void KeptObjectsSurviveASingleSceneLoad()
    {
        var kept = new SceneObject("kept");
        EngineObject.KeepOnLoad(kept);
        var lost = new SceneObject("lost");
        var asset = new SceneAsset();
        asset.Roots.Add(EngineObject.Instantiate(new SceneObject("new")));
        // Scenes are looked up by name through this function; null stands for a name it doesn't
        // know.
        Scenes.Source = name => name == "town" ? asset : null;

        var load = Scenes.LoadAsync("town");
        // Loading needs frames to go on, so the host is stepped until it is over; a false result
        // would mean that it never finished.
        Assert.True(host.StepUntil(() => load.IsOver));
        Assert.True(kept);
        Assert.False(lost);
        Assert.NotNull(SceneObject.Find("new"));
    }
}
