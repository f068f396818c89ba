namespace Game;

/// <summary>The role made of light.</summary>
public partial class ActorSelf
{
    /// <param name="bIn">false: it goes</param>
    public void Switch2Disintegrate(bool bIn) => XUtility.AddMissingComponent<BeamController>(FixGameObject).Beam(FixTransform, bIn);

    public void Switch2Hologram() => XUtility.AddMissingComponent<Hologram>(FixGameObject).Initialization(FixTransform);
}
