namespace Game;

/// <summary>Brings the dead back unhurt, with the attributes with which they came into the fight.</summary>
internal static class LocalBattleEffectReliveHandler
{
    public static void AppRelive(LocalBattleEffect effect)
    {
        if (!effect.IsCommunicateMix)
        {
            effect.TargetIDs.ForEach(AppRelive);
        }
    }

    public static void AppRelive(long targetID)
    {
        if (EntityWorld.Instance.GetEntityByID(targetID) is not { BattleBaseAttrs: { } attrs, BackUpBattleBaseAttrs: { } backUp } target)
        {
            return;
        }
        attrs.AssignAllAttrs(backUp);
        LocalAgent.SetSpiritCurHp(target, target.RealHpLmt, false);
        target.Hp = target.RealHpLmt;
    }
}
