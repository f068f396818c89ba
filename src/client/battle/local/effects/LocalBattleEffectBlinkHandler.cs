using Package;

namespace Game;

/// <summary>Moves the caster at once.</summary>
internal static class LocalBattleEffectBlinkHandler
{
    private const int SpawnPoint = 3;

    public static void AppBlink(LocalBattleEffect effect)
    {
        if (effect.Caster is not { Actor: not null } caster)
        {
            return;
        }
        var place = effect.Row.@base == SpawnPoint
            ? LocalAgent.GetSpawnPosition(effect.Row.summonId)
            : effect.BasePoint?.ApplyOffset(effect.Row.offset).position;
        if (place is { } to)
        {
            // To a whole metre.
            LocalBattleProtocolSimulator.SendTeleport(caster.ID, new Pos { x = (int)to.X * 100, y = (int)to.Z * 100 });
        }
    }
}
