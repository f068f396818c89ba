using GameData;

namespace EntitySubSystem;

// The effects of its skills: some begin where their caster or target was at the cast, others where they are by then.
public partial class SkillManager
{
    /// <summary>Numbers the runs of effects, whoever casts them.</summary>
    private static int effectPoolID;

    private readonly Dictionary<int, EffectMaterial> effectMessageCache = [];

    public void ActionTriggerEffect(int effectID) => TriggerEffect(effectID, CurActionSkillID);

    /// <summary>Those of the skill itself, and those of moments of its action.</summary>
    private static IEnumerable<int> FindEffects(Skill skill, ActorParent actor) =>
        skill.attAction.Length > 0 && actor.FixAnimator?.Controller is { } controller
            ? skill.effect.Concat(XUtility.GetActionEffects(controller, skill.attAction))
            : skill.effect;

    /// <summary>Keeps what is fixed from the cast on.</summary>
    private void MarkStaticEffects(Skill skill, ActorParent actor, bool isClientHandle)
    {
        var targetID = owner.AITarget?.ID ?? 0;
        foreach (var effectID in FindEffects(skill, actor))
        {
            if (DataReader<Effect>.Get(effectID) is { } effect)
            {
                var point = EffectPlace.BeginsWhereItStrikes(effect) ? null : EffectPlace.Find(effect, actor.FixTransform, targetID);
                effectMessageCache[effectID] = new EffectMaterial(isClientHandle, targetID, point);
            }
        }
    }

    private void TriggerEffects(Skill skill)
    {
        foreach (var effectID in skill.effect)
        {
            TriggerEffect(effectID, skill.id);
        }
    }

    private void TriggerEffect(int effectID, int skillID)
    {
        if (owner.Actor is not { } actor || DataReader<Effect>.Get(effectID) is not { } effect)
        {
            return;
        }
        var material = effectMessageCache.GetValueOrDefault(effectID, new EffectMaterial(true, 0, null));
        var point = EffectPlace.BeginsWhereItStrikes(effect) ? EffectPlace.Find(effect, actor.FixTransform, material.skillTargetID) : material.basePoint;
        if (effect.aiEffectMove == 1 && point != null)
        {
            Warn(effect.targetType, [.. new EffectArea(effect, point).Shapes]);
        }
        var message = new EffectMessage(++effectPoolID, owner, actor, FindSkill(skillID), effect, point, material.isClientHandle);
        ClientEffectHandler.Instance.TriggerEffect(effect.delay, message);
        if (effect.fx != 0 && point != null)
        {
            CommandCenter.ExecuteCommand(actor.FixTransform, new BulletFXCmd
            {
                fxID = effect.fx,
                point = point,
                scale = DataReader<AvatarModel>.Get(owner.FixModelID)?.scale ?? 1,
            });
        }
    }

    /// <summary>The areas of an effect whose place is known already.</summary>
    private IEnumerable<GraghMessage> GetAreas(int effectID) =>
        effectMessageCache.GetValueOrDefault(effectID)?.basePoint is { } point && DataReader<Effect>.Get(effectID) is { aiEffectMove: 1 } effect
            ? new EffectArea(effect, point).Shapes
            : [];

    /// <summary>What an effect knows from its cast.</summary>
    private sealed record EffectMaterial(bool isClientHandle, long skillTargetID, XPoint? basePoint);
}
