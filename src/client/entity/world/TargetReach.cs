namespace Game;

/// <summary>How far and where a search for targets looks.</summary>
/// <param name="Outer">metres; -1 has no end, and then <paramref name="Inner"/> doesn't count</param>
/// <param name="Inner">metres around the caster that are too near</param>
/// <param name="Angle">degrees of the whole cone ahead; -1 looks all around</param>
/// <param name="ForwardFixAngle">degrees by which the cone is turned</param>
/// <param name="Altitude">who stands higher is out of reach</param>
public readonly record struct TargetReach(float Outer, float Inner, int Angle, int ForwardFixAngle, int Altitude);

/// <summary>On whose side a target must be.</summary>
/// <param name="Camp">-1 for any</param>
/// <param name="IsSame">of this camp, or a foe of it</param>
/// <param name="IsContainsSelf">whether the caster may be its own target</param>
public readonly record struct CampRule(int Camp, bool IsSame, bool IsContainsSelf)
{
    private const int Any = -1;

    public static readonly CampRule None = new(Any, false, true);

    public bool Allows(EntityParent entity, EntityParent caster) =>
        (Camp == Any || (IsSame ? entity.Camp == Camp : Camps.AreFoes(Camp, entity.Camp))) && (IsContainsSelf || entity.ID != caster.ID);
}
