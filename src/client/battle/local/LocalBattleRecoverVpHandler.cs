namespace Game;

/// <summary>Brings back the VP that blows take, faster to who is weak.</summary>
internal static class LocalBattleRecoverVpHandler
{
    /// <param name="deltaTime">seconds</param>
    public static void UpdateVp(float deltaTime)
    {
        foreach (var entity in EntityWorld.Instance.AllEntities.Values)
        {
            RecoverVp(entity, deltaTime);
        }
    }

    private static void RecoverVp(EntityParent target, float deltaTime)
    {
        if (target.Vp == target.RealVpLmt)
        {
            return;
        }
        var rate = target.IdleVpResume + (target.IsWeak ? target.VpResume : 0);
        target.Vp = (int)Math.Min(target.TryAddValue(AttrType.Vp, (int)(rate * deltaTime)), target.RealVpLmt);
    }
}
