using GameData;
using Package;

namespace Game;

/// <summary>What the strikes of a buff are reckoned with. Both rows go by the caster's skill.</summary>
internal static class LocalBattleBuffCalculatorHandler
{
    public static XDict<AttrType, long> GetBuffCasterTempAttr(Buff buff, EntityParent caster, BuffState state) =>
        LocalBattleBlowHandler.GetTempAttrs(LocalBattleBuffPropHandler.GetCasterProp(buff, caster, state.FromSkillLevel), state.FromSkillAttrChange);

    public static XDict<AttrType, long> GetBuffTargetTempAttr(Buff buff, EntityParent caster, BuffState state) =>
        LocalBattleBlowHandler.GetTempAttrs(LocalBattleBuffPropHandler.GetTargetProp(buff, caster, state.FromSkillLevel), state.FromSkillAttrChange);

    /// <summary>On the mixed road the server hears of it first.</summary>
    public static void Heal(
        Buff buff, EntityParent caster, EntityParent target, BuffState state, BattleAction_Treat.TreatSrcType kind, long benefit)
    {
        if (benefit == 0)
        {
            return;
        }
        if (state.IsCommunicateMix)
        {
            GlobalBattleNetwork.Instance.SendClientDriveBattleBuffDamage(
                caster.ID,
                target.ID,
                buff.id,
                true,
                LocalAgent.MakeClientDrvBuffInfo(caster.ID),
                LocalAgent.MakeClientDrvBuffInfo(target.ID),
                new BattleReckoning { CasterHp = caster.Hp, TargetHp = LocalBattleBlowHandler.GetHealedHp(target, benefit, true), HpChange = benefit });
        }
        LocalBattleBlowHandler.Heal(target, caster, state.FromSkillID, kind, benefit, state.IsCommunicateMix);
    }
}
