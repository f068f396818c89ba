/*
 * Checks how long effect parts live, how many particles they hold and where these go. Add puts a
 * part on an object of its own; a test then sets its values before the first step, and the
 * headless host moves time on. Counts are compared as ranges where they depend on how the time is
 * cut into frames.
 */
namespace Engine.Tests;

public sealed class EffectTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void ParticlesStartAtOnceAndByTheirRateAndEnd()
    {
        var sparks = Add<ParticleSystem>();
        (sparks.Burst, sparks.Rate, sparks.Duration, sparks.Life, sparks.MaxParticles) = (5, 20, 0.5f, new Vector2(0.3f), 8);

        host.StepSeconds(0.1f);
        // The burst gives 5 and 0.1 seconds at rate 20 give 2 more, or 1 if the last is not yet
        // due. By 0.25 seconds it would be 10, but MaxParticles holds it at 8.
        Assert.InRange(sparks.Count, 6, 7);
        host.StepSeconds(0.15f);
        Assert.Equal(8, sparks.Count);
        host.StepSeconds(0.5f);
        // Emission ends at 0.5 and a particle lives 0.3, so the last may be there until 0.8: alive
        // at 0.75, over at 0.85.
        Assert.True(sparks.IsAlive);
        host.StepSeconds(0.1f);
        Assert.Equal((0, false), (sparks.Count, sparks.IsAlive));

        // Switching the object off and on starts the effect anew, and it counts as alive before
        // its first particle.
        sparks.SceneObject.SetActive(false);
        sparks.SceneObject.SetActive(true);
        Assert.True(sparks.IsAlive);
        host.Step(0.02f);
        Assert.Equal(5, sparks.Count);
    }

    /// <summary>Thrown upwards at 5 m/s a thing comes back after a good second; its object may be gone by then.</summary>
    [Fact]
    public void ParticlesFallAndStayBehindUnlessTheyAreCarried()
    {
        var (left, carried) = (Add<ParticleSystem>(), Add<ParticleSystem>());
        foreach (var sparks in new[] { left, carried })
        {
            (sparks.Burst, sparks.Shape, sparks.Angle, sparks.StartSpeed) = (1, ParticleShape.Disc, 0, new Vector2(5));
            (sparks.Life, sparks.Gravity, sparks.StartSize) = (new Vector2(2), 1, new Vector2(0.1f));
        }
        carried.IsCarried = true;
        host.Step(0.02f);
        left.Transform.Position = carried.Transform.Position = new Vector3(10, 0, 0);
        host.StepSeconds(0.5f);

        // Half a second at 5 m/s under normal gravity gives 2.5 - 1.23, about 1.27.
        Assert.InRange(left.Bounds.Center.Y, 1.1f, 1.4f);
        Assert.Equal((0, 10), (left.Bounds.Center.X, carried.Bounds.Center.X));
    }

    [Fact]
    public void PartsWaitAndRunAsFastAsTheyAreTold()
    {
        var arc = Add<EffectMesh>();
        (arc.Delay, arc.Duration, arc.PlaybackSpeed) = (0.2f, 0.2f, 0.5f);
        // Delay and duration add up to 0.4, which takes 0.8 seconds at half speed, between the two
        // checks.
        host.StepSeconds(0.7f);
        Assert.True(arc.IsAlive);
        host.StepSeconds(0.15f);
        Assert.False(arc.IsAlive);
    }

    private static T Add<T>() where T : EffectPart
    {
        var part = new SceneObject("part").AddComponent<T>();
        part.Color = part.EndColor = Color.White;
        return part;
    }
}
