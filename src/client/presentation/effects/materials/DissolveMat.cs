/*
 * Moves the dissolve amount of a particle system from StartAmount to EndAmount, counted from when
 * it is enabled.
 */
namespace Game;

/// <summary>Lets particles dissolve in the course of their life.</summary>
public class DissolveMat : Behaviour
{
    public float StartAmount;
    public float EndAmount = 1;

    private ParticleSystem? mParticleSystem;
    private float mDeltaTime;

    protected override void OnEnable() => (mParticleSystem, mDeltaTime) = (GetComponent<ParticleSystem>(), 0);

    protected override void Update()
    {
        if (mParticleSystem is not { } particles || !particles)
        {
            return;
        }
        mDeltaTime += FrameClock.DeltaTime;
        // With a delay of 1 and Life.Y of 2, second 2 gives 0.5. Up to the delay nothing is
        // written; the lower bound prevents a division by zero.
        var share = (mDeltaTime - particles.Delay) / MathF.Max(particles.Life.Y, 0.001f);
        if (share > 0)
        {
            particles.Material?.SetFloat(ShaderPIDManager._Amount, float.Lerp(StartAmount, EndAmount, MathF.Min(share, 1)));
        }
    }
}
