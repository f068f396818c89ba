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

    private static bool BeginsWhereItStrikes(Effect effect) => effect.type2 is 3 or 4;

    /// <summary>Keeps what is fixed from the cast on.</summary>
    private void MarkStaticEffects(Skill skill, ActorParent actor, bool isClientHandle)
    {
        var targetID = owner.AITarget?.ID ?? 0;
        foreach (var effectID in FindEffects(skill, actor))
        {
            if (DataReader<Effect>.Get(effectID) is { } effect)
            {
                var point = BeginsWhereItStrikes(effect) ? null : GetEffectBasePoint(effect, actor, targetID);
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
        var point = BeginsWhereItStrikes(effect) ? GetEffectBasePoint(effect, actor, material.skillTargetID) : material.basePoint;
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

    /// <summary>Null for an effect without a place, such as one at a target that has gone.</summary>
    private static XPoint? GetEffectBasePoint(Effect effect, ActorParent actor, long targetID)
    {
        var point = (EffectBasePointType)effect.@base switch
        {
            EffectBasePointType.Self => new XPoint(actor.FixTransform),
            EffectBasePointType.Target when EntityWorld.Instance.GetEntityByID(targetID)?.Actor is { } target =>
                new XPoint { position = target.FixTransform.Position, rotation = actor.FixTransform.Rotation },
            EffectBasePointType.SpawnPoint when effect.summonId != 0 => Face(effect, FindSpawnPoint(effect.summonId, actor.FixTransform.Position.Y)),
            EffectBasePointType.PrescribedPoint when effect.coord.Count > 2 => Face(effect, ToPosition(effect.coord)),
            _ => null,
        };
        if (point != null && effect.tremble != 0)
        {
            point.position += Scatter(effect.tremble * 0.01f);
        }
        return point;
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

    /// <summary>Anywhere in a circle, everywhere alike.</summary>
    private static Vector3 Scatter(float radius)
    {
        var (sin, cos) = MathF.SinCos(Random.Shared.NextSingle() * MathF.Tau);
        return new Vector3(sin, 0, cos) * radius * MathF.Sqrt(Random.Shared.NextSingle());
    }

    /// <summary>What an effect knows from its cast.</summary>
    private sealed record EffectMaterial(bool isClientHandle, long skillTargetID, XPoint? basePoint);
}
