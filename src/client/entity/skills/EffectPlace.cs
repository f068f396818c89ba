using GameData;

namespace EntitySubSystem;

/// <summary>Where an effect begins, as its row numbers it.</summary>
public enum EffectBasePointType
{
    Self = 1,
    Target = 2,
    SpawnPoint = 3,
    TriggerPoint = 4,
    PrescribedPoint = 5,
}

/// <summary>Finds the places at which the effects of skills begin.</summary>
public static class EffectPlace
{
    /// <summary>Some effects begin where their caster or target is when they strike, others where they were at the cast.</summary>
    public static bool BeginsWhereItStrikes(Effect effect) => effect.type2 is 3 or 4;

    /// <summary>Null for an effect without a place, such as one at a target that has gone.</summary>
    public static XPoint? Find(Effect effect, Transform caster, long targetID)
    {
        var point = (EffectBasePointType)effect.@base switch
        {
            EffectBasePointType.Self => new XPoint(caster),
            EffectBasePointType.Target when EntityWorld.Instance.GetEntityByID(targetID)?.Actor is { } target =>
                new XPoint { position = target.FixTransform.Position, rotation = caster.Rotation },
            EffectBasePointType.SpawnPoint when effect.summonId != 0 => Face(effect, FindSpawnPoint(effect.summonId, caster.Position.Y)),
            EffectBasePointType.PrescribedPoint when effect.coord.Count > 2 => Face(effect, ToPosition(effect.coord)),
            _ => null,
        };
        if (point != null && effect.tremble != 0)
        {
            point.position += Scatter(effect.tremble * 0.01f);
        }
        return point;
    }

    /// <summary>Where a bullet starts: at its caster, or somewhere round it.</summary>
    public static XPoint FindBullet(Effect effect, Transform caster) =>
        new(caster) { position = caster.Position + Scatter(effect.bulletRange) };

    /// <summary>Anywhere in a circle, everywhere alike.</summary>
    private static Vector3 Scatter(float radius)
    {
        var (sin, cos) = MathF.SinCos(Random.Shared.NextSingle() * MathF.Tau);
        return new Vector3(sin, 0, cos) * radius * MathF.Sqrt(Random.Shared.NextSingle());
    }

    private static Vector3 FindSpawnPoint(int number, float height)
    {
        var place = MapDataManager.Instance.GetPoint(MySceneManager.Instance.CurSceneID, number) * 0.01f;
        return MySceneManager.GetTerrainPoint(place.X, place.Y, height);
    }

    private static XPoint Face(Effect effect, Vector3 position)
    {
        var way = effect.orientation.Count > 2 ? ToPosition(effect.orientation) - position : Vector3.UnitZ;
        return new XPoint { position = position, rotation = way == Vector3.Zero ? Quaternion.Identity : Rotations.Look(way) };
    }

    private static Vector3 ToPosition(List<int> centimetres) => new Vector3(centimetres[0], centimetres[1], centimetres[2]) * 0.01f;
}
