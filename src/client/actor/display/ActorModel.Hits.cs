/*
 * Lets displayed models hit each other: an effect started by a skill reaches Strike, which finds
 * the candidates in its area and gives each the hit effect, the sound and HandleHit. HandleHit
 * plays a reaction that the struck model has, then moves and turns it. While candidates is empty,
 * nobody is hit.
 */
using GameData;

namespace XEngineActor;

// Blows between models.
public partial class ActorModel
{
    private const int Damage = 1;

    /// <summary>The models beside it that its skills can hit.</summary>
    public List<ActorModel> candidates { get; } = [];

    /// <summary>Those among them that an effect touches.</summary>
    public List<ActorModel> CheckCandidatesByEffectShape(XPoint basePoint, Effect effectData)
    {
        var area = new EffectArea(effectData, basePoint);
        // FindAll makes a new list, so a reaction may change candidates while Strike goes through
        // the result.
        return candidates.FindAll(model => model && area.Covers(model.Transform.Position, XUtility.GetHitRadius(model.Transform)));
    }

    /// <summary>Reacts to a blow, and is pushed by it.</summary>
    public void HandleHit(Effect effectData, XPoint basePoint)
    {
        var hitAction = GetHitAction(effectData.hitAction);
        if (!CanPlay(hitAction))
        {
            return;
        }
        PreciseSetAction(hitAction);
        // A missing or shorter list, or a distance of 0, means a reaction on the spot, without a
        // turn.
        if (effectData.hitMove is not [not 0 and var distance, var time, ..])
        {
            return;
        }
        var source = effectData.hitBase == 1 ? basePoint.ApplyOffset(effectData.offset) : basePoint;
        // Points from the struck model to the source, so a negative distance drives it away: -2
        // with time 4 is a move of 2 at speed 0.5.
        var way = (source.position - Transform.Position) with { Y = 0 };
        way = way == Vector3.Zero ? way : Vector3.Normalize(way);
        if (time > 0)
        {
            MoveTo(Transform.Position + way * distance, MathF.Abs(distance) / time, null);
            // Keeps the agent from turning the model along its path, so it goes on facing the
            // source.
            NavAgent.UpdateRotation = false;
        }
        SetForward(way);
    }

    /// <summary>Not all can be thrown up.</summary>
    private string GetHitAction(string name)
    {
        // Falls from FLOAT2 to FLOAT to HIT, whichever can be played first; HIT itself is checked
        // by the caller.
        if (name == ActionStatusName.FLOAT2 && !CanPlay(name))
        {
            name = ActionStatusName.FLOAT;
        }
        return name == ActionStatusName.FLOAT && !CanPlay(name) ? ActionStatusName.HIT : name;
    }

    private void Strike(Effect effect, XPoint point)
    {
        if (effect.type1 != Damage)
        {
            return;
        }
        foreach (var model in CheckCandidatesByEffectShape(point, effect))
        {
            model.fxSystem.OnHitFX(new HitFXCmd { fxID = effect.hitFx, caster = Transform, scale = 1 });
            model.PlaySound(effect.hitAudio);
            model.HandleHit(effect, point);
        }
    }
}
