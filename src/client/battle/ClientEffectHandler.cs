using GameData;
using Package;

namespace Game;

/// <summary>
/// Plays the effects of skills and finds whom they touch. What comes of it is decided elsewhere: by the server, or by
/// the client's own battle.
/// </summary>
public sealed class ClientEffectHandler
{
    /// <summary>Milliseconds between the shakes of one effect.</summary>
    private const int CameraEffectGap = 20;

    /// <summary>Of all that is still to come.</summary>
    private readonly HashSet<uint> timers = [];

    private enum EffectType
    {
        Damage = 1,
        SummonMonster = 3,
        Drain = 5,
        SummonPet = 8,
        ManualSkill = 9,
        Blink = 10,
        Hit = 11,
    }

    public static ClientEffectHandler Instance { get; } = new();

    /// <param name="delay">milliseconds</param>
    public void TriggerEffect(int delay, EffectMessage message)
    {
        if (delay > 0)
        {
            Schedule(delay, 1, () => InitEffect(message));
        }
        else
        {
            InitEffect(message);
        }
    }

    /// <summary>What has begun ends, what was to come doesn't.</summary>
    public void ResetEffect()
    {
        foreach (var timer in timers)
        {
            TimerHeap.DelTimer(timer);
        }
        timers.Clear();
        ShakeCamera.Instance?.ResetData();
    }

    private void InitEffect(EffectMessage message)
    {
        var effect = message.effectData;
        if (effect.cameraRelyPickup == 0)
        {
            ShakeFor(message);
        }
        StartEffect(false, message);
        if (effect.time > 1)
        {
            Schedule(effect.interval, effect.time - 1, () => StartEffect(true, message));
        }
    }

    private void StartEffect(bool isRepeat, EffectMessage message)
    {
        var effect = message.effectData;
        if (effect.bullet > 0)
        {
            CastBullet(message);
        }
        else
        {
            HandleEffect(isRepeat, message);
        }
        if (effect.audio > 0 && message.casterActor is ActorParent { AudioPlayer: { } player })
        {
            player.RoleId = effect.id;
            SoundManager.Instance.PlayPlayer(player, effect.audio);
        }
    }

    /// <summary>Every hit of a bullet counts as a first one.</summary>
    private void CastBullet(EffectMessage message)
    {
        var (effect, actor) = (message.effectData, message.casterActor);
        if (!actor)
        {
            return;
        }
        CommandCenter.ExecuteCommand(actor.Transform, new BulletFXCmd
        {
            fxID = effect.bullet,
            point = EffectPlace.FindBullet(effect, actor.Transform),
            offset = effect.bulletOffset,
            bulletLife = effect.collisionTimes,
            collisionCallback = (bullet, point, target) => OnBulletHit(message, bullet, point, target),
        });
    }

    private void OnBulletHit(EffectMessage message, Actor bullet, XPoint point, ActorParent target)
    {
        var effect = message.effectData;
        if (target?.GetEntity() is not { } entity || !message.caster.IsTargetType(entity, effect.targetType))
        {
            return;
        }
        ShakeCamera.Instance?.HandleCameraEffect(effect.bulletCameraEffect);
        if (effect.bulletFx > 0 && bullet)
        {
            FXManager.Instance.PlayFX(effect.bulletFx, null, bullet.Transform.Position, bullet.Transform.Rotation);
        }
        HandleEffect(false, message with { casterActor = bullet, basePoint = point, isClientHandle = true });
    }

    private void HandleEffect(bool isRepeat, EffectMessage message)
    {
        if (message.caster is not { IsDead: false, IsFighting: true } caster || !message.casterActor)
        {
            return;
        }
        var effect = message.effectData;
        var targets = new List<EffectTargetInfo>();
        if (message.basePoint is { } point && FindsTargets(effect))
        {
            Strike(isRepeat, message, new EffectArea(effect, point), targets);
        }
        var skillID = message.skillData?.id ?? 0;
        if (isRepeat)
        {
            GlobalBattleNetwork.Instance.SendUpdateEffect(caster.ID, skillID, effect.id, targets, message.UID, message.basePoint, message.isClientHandle);
        }
        else
        {
            GlobalBattleNetwork.Instance.SendAddEffect(caster.ID, skillID, effect.id, targets, message.UID, message.basePoint, message.isClientHandle);
        }
    }

    private void Strike(bool isRepeat, EffectMessage message, EffectArea area, List<EffectTargetInfo> targets)
    {
        var effect = message.effectData;
        var frameRatios = new List<float>();
        foreach (var entity in FindEntities(message.caster, effect, area))
        {
            targets.Add(new EffectTargetInfo { targetId = entity.ID });
            ShowHit(isRepeat, message, entity, frameRatios);
        }
        var hasBroken = BreakContainers(effect, area);
        if (targets.Count > 0 && !isRepeat)
        {
            if (effect.cameraRelyPickup == 1)
            {
                ShakeFor(message);
            }
            frameRatios.Sort();
            CommandCenter.ExecuteCommand(message.casterActor.Transform, new FrozeFrameCmd
            {
                count = targets.Count,
                rate = effect.frameFroze,
                time = effect.frameTime,
                interval = effect.frameInterval,
                timeRateList = frameRatios,
            });
        }
        if (message.casterActor is ActorFX bullet && (targets.Count > 0 || hasBroken))
        {
            bullet.bulletLife--;
        }
    }

    private static void ShowHit(bool isRepeat, EffectMessage message, EntityParent entity, List<float> frameRatios)
    {
        var (effect, actor) = (message.effectData, entity.Actor!);
        var isBlow = (EffectType)effect.type1 is EffectType.Damage or EffectType.Drain or EffectType.Hit;
        if (isBlow && message.caster.IsEntitySelfType)
        {
            BattleBlackboard.Instance.ContinueCombo = true;
        }
        if (GameTables.Instance.Row<AvatarModel>(entity.FixModelID) is { } model)
        {
            frameRatios.Add(model.frameRatio);
            if ((!isRepeat || effect.cycleHit != 0) && (!entity.IsUnconspicuous || effect.forcePickup != 0))
            {
                if (isBlow && SystemConfig.IsShaderEffectOn)
                {
                    actor.Flash();
                }
                if (effect.hitFx != 0)
                {
                    actor.PlayHitFx(message.casterActor.Transform, effect.hitFx, model.undAtkFxScale, model.undAtkFxOffset);
                }
            }
        }
        if (InstanceManager.IsServerBattle)
        {
            actor.PlayHitSound(effect.hitAudio);
        }
    }

    private static List<EntityParent> FindEntities(EntityParent caster, Effect effect, EffectArea area)
    {
        var found = new List<EntityParent>();
        if (!SystemConfig.IsEffectOn)
        {
            return found;
        }
        foreach (var entity in EntityWorld.Instance.AllEntities.Values)
        {
            if (entity.Actor is { } actor
                && caster.IsTargetType(entity, effect.targetType)
                && CanBeTouched(entity, effect)
                && area.Covers(actor.FixTransform.Position, XUtility.GetHitRadius(actor.FixTransform)))
            {
                found.Add(entity);
            }
        }
        return found;
    }

    /// <summary>What one does to oneself always arrives.</summary>
    private static bool CanBeTouched(EntityParent entity, Effect effect) => (SkillTargetType)effect.targetType == SkillTargetType.Itself
        || (EntityWorld.StateFilter(entity, effect.forcePickup == 1) && EntityWorld.AltitudeFilter(entity, effect.antiaircraft));

    private static bool FindsTargets(Effect effect) => (EffectType)effect.type1
        is not (EffectType.SummonMonster or EffectType.SummonPet or EffectType.ManualSkill or EffectType.Blink);

    /// <summary>Blows at enemies break chests and obstacles, too.</summary>
    private static bool BreakContainers(Effect effect, EffectArea area)
    {
        if ((EffectType)effect.type1 != EffectType.Damage || (SkillTargetType)effect.targetType != SkillTargetType.Enemy)
        {
            return false;
        }
        var hit = ContainerGear.Containers.FindAll(container => area.Covers(container.Transform.Position, container.hitRange));
        hit.ForEach(container => container.OnHit(effect.id));
        return hit.Count > 0;
    }

    /// <summary>The player's own blows are felt, those of the player's pets, and those of monsters.</summary>
    private void ShakeFor(EffectMessage message)
    {
        var caster = message.caster;
        if (!caster.IsEntitySelfType && !caster.IsEntityMonsterType && !GlobalBattleNetwork.Instance.CheckIsSelf(caster.OwnerID))
        {
            return;
        }
        for (var i = 0; i < message.effectData.cameraEffect.Count; i++)
        {
            var id = message.effectData.cameraEffect[i];
            Schedule(i * CameraEffectGap, 1, () => ShakeCamera.Instance?.HandleCameraEffect(id));
        }
    }

    /// <summary>Does something so many times, first after the delay and then again after the same.</summary>
    private void Schedule(int delay, int times, Action action)
    {
        uint timer = 0;
        timer = TimerHeap.AddTimer((uint)delay, delay, () =>
        {
            times--;
            if (times < 1)
            {
                TimerHeap.DelTimer(timer);
                timers.Remove(timer);
            }
            action();
        });
        timers.Add(timer);
    }
}
