using GameData;

namespace Game;

/// <summary>A skill has come to one of its effects.</summary>
/// <param name="UID">The number of this run of the effect.</param>
/// <param name="casterActor">What carries the effect: the caster's body or a bullet.</param>
/// <param name="basePoint">Where its area lies; null when it has none.</param>
/// <param name="isClientHandle">The client finds the targets, whoever the caster is.</param>
public sealed record EffectMessage(
    int UID, EntityParent caster, Actor casterActor, Skill? skillData, Effect effectData, XPoint? basePoint, bool isClientHandle);
