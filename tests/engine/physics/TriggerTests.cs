/*
 * Checks which colliders report meetings and in what order. Add gives each collider a Listener
 * that writes its callbacks into the test's one list, so the order between both sides can be
 * compared. Steps of the host find the meetings, while destroying an object reports the parting at
 * once.
 */
namespace Engine.Tests;

public class TriggerTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> calls = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void BothSidesHearOfMeetingsAndPartings()
    {
        var gate = Add<BoxCollider>("gate", 0);
        gate.IsTrigger = true;
        var bullet = Add<SphereCollider>("bullet", -5);
        host.StepSeconds(0.1f);
        Assert.Empty(calls);

        // The centres are 0.9 apart, so the shapes overlap although neither centre lies within the
        // other shape.
        bullet.Transform.Position = new Vector3(-0.9f, 0, 0);
        // Two enters and two stays make four calls; stopping there keeps later stays out of the
        // exact comparison.
        host.StepUntil(() => calls.Count > 3);
        Assert.Equal(["gate enter bullet", "bullet enter gate", "gate stay bullet", "bullet stay gate"], calls);

        calls.Clear();
        EngineObject.DestroyNow(bullet.SceneObject);
        // No step lies between, so DestroyNow itself must bring the exit.
        Assert.Contains("gate exit bullet", calls);
        host.StepSeconds(0.1f);
        Assert.DoesNotContain("gate stay bullet", calls);
    }

    [Fact]
    public void SolidShapesAreNoTriggers()
    {
        Add<BoxCollider>("a", 0);
        Add<BoxCollider>("b", 0);
        host.StepSeconds(0.1f);
        Assert.Empty(calls);
    }

    [Theory]
    [InlineData(1.3f, true)]
    [InlineData(1.5f, false)]
    public void TurnedBoxesReachFartherWithTheirCorners(float distance, bool meets)
    {
        Add<BoxCollider>("a", 0).IsTrigger = true;
        // The centres are 1.105 or 1.275 apart. A straight half side of 0.5 and a turned half
        // diagonal of 0.707 reach 1.207, so just the first pair meets. Unturned boxes would reach
        // only 1.
        Add<BoxCollider>("b", distance * 0.85f).Transform.LocalEulerAngles = new Vector3(0, 45, 0);
        host.StepSeconds(0.1f);
        Assert.Equal(meets, calls.Count > 0);
    }

    private T Add<T>(string name, float x) where T : Collider
    {
        var collider = new SceneObject(name).AddComponent<T>();
        collider.Transform.Position = new Vector3(x, 0, 0);
        collider.SceneObject.AddComponent<Listener>().Calls = calls;
        return collider;
    }

    private sealed class Listener : Behaviour
    {
        public List<string> Calls { get; set; } = [];

        protected override void OnTriggerEnter(Collider other) => Calls.Add($"{Name} enter {other.Name}");

        protected override void OnTriggerStay(Collider other) => Calls.Add($"{Name} stay {other.Name}");

        protected override void OnTriggerExit(Collider other) => Calls.Add($"{Name} exit {other.Name}");
    }
}
