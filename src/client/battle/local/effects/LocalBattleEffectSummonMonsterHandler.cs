namespace Game;

/// <summary>Calls a monster for its caster, from a place that the row counts from one of several.</summary>
internal static class LocalBattleEffectSummonMonsterHandler
{
    // What the row counts from.
    private const int Itself = 1;
    private const int Target = 2;
    private const int SpawnPoint = 3;
    private const int Place = 5;

    // When the place was chosen doesn't matter here; the other numbers of type2 are for areas.
    private const int FixedWhenCast = 2;
    private const int FixedWhenItStrikes = 4;

    public static void AppSummonMonster(LocalBattleEffect effect)
    {
        if (effect.IsCommunicateMix || effect.Row.type2 is not (FixedWhenCast or FixedWhenItStrikes) || effect.Caster is not { } caster)
        {
            return;
        }
        var row = effect.Row;
        if (row.@base == SpawnPoint && caster.Actor is { } actor)
        {
            LocalAgent.SummonMonster(row.monsterId, caster.Lv, caster.ID, caster.Camp, row.summonId, actor.FixTransform.Rotation, row.offset);
        }
        else if (GetPoint(effect) is { } point)
        {
            LocalAgent.SummonMonster(row.monsterId, caster.Lv, caster.ID, caster.Camp, point.ApplyOffset(row.offset).position);
        }
    }

    private static XPoint? GetPoint(LocalBattleEffect effect) => effect.Row.@base switch
    {
        Itself or Target => effect.BasePoint,
        Place when effect.Row.coord is [var x, var y, var z, ..] => Face(new Vector3(x, y, z) * 0.01f, effect.Row.orientation),
        _ => null,
    };

    private static XPoint Face(Vector3 position, List<int> orientation) => new()
    {
        position = position,
        rotation = orientation is [var x, var y, var z, ..] ? Rotations.Look(new Vector3(x, y, z) * 0.01f - position) : Quaternion.Identity,
    };
}
