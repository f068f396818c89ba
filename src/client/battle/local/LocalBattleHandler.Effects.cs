using GameData;
using Package;

namespace Game;

/// <summary>What the effects of skills do.</summary>
public sealed partial class LocalBattleHandler
{
    /// <param name="isAddEffect">it strikes for the first time</param>
    private void HandleTriggerEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> targets, XPoint? basePoint, bool isAddEffect, bool isCommunicateMix)
    {
        if (DataReader<Effect>.Get(effectID) is not { } row)
        {
            return;
        }
        var caster = EntityWorld.Instance.GetEntityByID(casterID);
        var effect = new LocalBattleEffect(row, caster, targets.ConvertAll(info => info.targetId), basePoint, skillID, isAddEffect, isCommunicateMix);
        if (isAddEffect)
        {
            PayCaster(effect);
            Report(effect, casterID);
        }
        foreach (var id in effect.TargetIDs)
        {
            if (EntityWorld.Instance.GetEntityByID(id) is { } target && LocalAgent.GetEntityUsable(target, isCommunicateMix))
            {
                AddActPoint(target, row.targetPoint);
            }
        }
        Apply(effect);
        effect.TargetIDs.ForEach(id => ChangeBuffs(effect, id));
    }

    private static void PayCaster(LocalBattleEffect effect)
    {
        if (effect.TargetIDs.Count > 0 && LocalAgent.GetEntityUsable(effect.Caster, effect.IsCommunicateMix) && effect.Caster.BattleBaseAttrs is { } attrs)
        {
            AddActPoint(effect.Caster, BattleCalculator.CalculateEffectCasterActPoint(attrs, effect.Row.casterPoint));
        }
    }

    /// <summary>Blows and healing are reported one by one, with whom they met.</summary>
    private static void Report(LocalBattleEffect effect, long casterID)
    {
        if (effect.IsCommunicateMix && effect.Kind is not (EffectKind.None or EffectKind.Damage or EffectKind.Treat))
        {
            GlobalBattleNetwork.Instance.SendClientDriveBattleEffectDamage(
                casterID, 0, effect.SkillID, effect.Row.id, true, false, null, null, effect.BasePoint, true,
                new BattleReckoning { CasterHp = effect.Caster?.Hp ?? 0 });
        }
    }

    private void Apply(LocalBattleEffect effect)
    {
        switch (effect.Kind)
        {
            case EffectKind.Damage:
                LocalBattleEffectCalculatorDamageHandler.AppDamage(effect);
                break;
            case EffectKind.Treat:
                LocalBattleEffectCalculatorTreatHandler.AppTheat(effect);
                break;
            case EffectKind.SummonMonster:
                LocalBattleEffectSummonMonsterHandler.AppSummonMonster(effect);
                break;
            case EffectKind.Relive:
                LocalBattleEffectReliveHandler.AppRelive(effect);
                break;
            case EffectKind.Fuse:
                AppFuse(effect.Caster, effect.SkillID);
                break;
            case EffectKind.SummonPet:
                LocalBattleEffectSummonPetHandler.AppSummonPet(effect);
                break;
            case EffectKind.Blink:
                LocalBattleEffectBlinkHandler.AppBlink(effect);
                break;
            case EffectKind.Hit:
                effect.TargetIDs.ForEach(id => LocalBattleHitHandler.AppHit(effect, EntityWorld.Instance.GetEntityByID(id)));
                break;
        }
    }

    private void ChangeBuffs(LocalBattleEffect effect, long targetID)
    {
        var row = effect.Row;
        row.addLoopBuff.ForEach(Add);
        if (effect.IsAddEffect)
        {
            row.addBuff.ForEach(Add);
            row.removeBuff.ForEach(buffID => AppRemoveBuff(buffID, targetID));
        }
        if (effect.Caster?.GetSkillLevelByID(effect.SkillID) is not { } level)
        {
            return;
        }
        foreach (var pair in row.gradeAddLoopBuffId.Where(pair => pair.key == level))
        {
            Add(pair.value);
        }
        foreach (var pair in row.gradeAddBuffId.Where(pair => effect.IsAddEffect && pair.key == level))
        {
            Add(pair.value);
        }

        void Add(int buffID) => AppAddBuff(buffID, effect.Caster, targetID, effect.SkillID, row.element, effect.IsCommunicateMix);
    }
}
