/*
 * Plays a skill on a displayed model. PlaySkillImmediate resets the model, stores the skill, fixes
 * the places of its effects in CastSkill and starts the action, whose events then come back
 * through the On... handlers. Each effect passes from TriggerEffect, which may delay it, to
 * BeginEffect, which repeats it, and StartEffect, which fires a bullet or strikes. The timers are
 * kept in effectTimers so that CancelEffects can stop what is still to come.
 */
using GameData;

namespace XEngineActor;

// Shows skills as a fighter would play them, without a fight.
public partial class ActorModel
{
    /// <summary>Where the effects of the skill begin that were fixed at its cast.</summary>
    private readonly Dictionary<int, XPoint?> effectPoints = [];

    /// <summary>Of effects that are still to come.</summary>
    private readonly List<uint> effectTimers = [];

    /// <summary>
    /// Also decides which tagged events count: while it is 0, IsMeant lets them all through.
    /// </summary>
    private int mCurrentSkill;

    /// <summary>0 before the first one.</summary>
    public int GetCurrentSkill() => mCurrentSkill;

    /// <param name="skillEnd">runs also when the model can't do that</param>
    public void PlaySkillImmediate(Skill dataSkill, Action? skillEnd)
    {
        // Comes before the new id and callback are stored, so that the reset works on the old
        // skill and not on this one.
        ResetAll();
        (mCurrentSkill, m_uiDisplaySkillEnd) = (dataSkill.id, skillEnd);
        // Has to come before the action plays, because the events of the action look up the points
        // that are fixed here.
        CastSkill(dataSkill);
        PlayOrEnd(dataSkill.attAction);
    }

    public override void OnSkillEffect(SkillEffectCmd cmd)
    {
        if (IsMeant(cmd.args))
        {
            TriggerEffect(cmd.args.IntParameter);
        }
    }

    /// <summary>Where a view shows whole chains of skills, the next one follows.</summary>
    public override void OnCheckCombo(CheckComboCmd cmd)
    {
        // Combo holds the id of the next skill; 0 ends the chain.
        if (ModelDisplayManager.IsAlwaysCombo && DataReader<Skill>.Get(mCurrentSkill) is { combo: > 0 and var next })
        {
            ModelDisplayManager.Instance.ShowSkill(this, next, static () => CurrenciesUIViewModel.Show(true));
        }
    }

    public override void OnFXEvent(FXEventCmd cmd)
    {
        // An id below 1 names no effect, so a message is shown instead of playing one.
        if (cmd.args.IntParameter < 1)
        {
            Toast.Show(530020);
            return;
        }
        fxSystem.OnPlayActionFX(new PlayActionFXCmd { fxID = cmd.args.IntParameter, scale = DataReader<AvatarModel>.Get(resGUID)?.scale ?? 1 });
    }

    public override void OnPlayActionFX(PlayActionFXCmd cmd) => fxSystem.OnPlayActionFX(cmd);

    public override void OnRemoveActionFX(RemoveActionFXCmd cmd) => fxSystem.OnRemoveActionFX(cmd);

    public override void OnRemoveAllFX(RemoveAllFXCmd cmd) => fxSystem.RemoveAllFX();

    public override void OnBulletFX(BulletFXCmd cmd) => fxSystem.OnBulletFX(cmd);

    public override void OnHitFX(HitFXCmd cmd) => fxSystem.OnHitFX(cmd);

    public override void OnAudioEvent(AudioEventCmd cmd)
    {
        if (IsMeant(cmd.args))
        {
            PlaySound(cmd.args.IntParameter);
        }
    }

    public override void OnAudio2DEvent(Audio2DEventCmd cmd)
    {
        if (IsMeant(cmd.args))
        {
            SoundManager.PlayUI(cmd.args.IntParameter, false);
        }
    }

    /// <summary>Skills can share an animation; a tag says which one an event belongs to.</summary>
    private bool IsMeant(AnimationEvent args) =>
        args.StringParameter.Length == 0 || mCurrentSkill == 0 || DataReader<Skill>.Get(mCurrentSkill)?.eventTag == args.StringParameter;

    /// <summary>The effects of the action itself come when it reaches them.</summary>
    private void CastSkill(Skill skill)
    {
        var ofAction = skill.attAction.Length > 0 && GetAnimator()?.Controller is { } controller ? XUtility.GetActionEffects(controller, skill.attAction) : [];
        foreach (var id in skill.effect.Concat(ofAction))
        {
            // Effects that begin where they strike are left out; TriggerEffect finds their place
            // only when they are due, after the model may have moved.
            if (DataReader<Effect>.Get(id) is { } effect && !EffectPlace.BeginsWhereItStrikes(effect))
            {
                effectPoints[id] = EffectPlace.Find(effect, Transform, 0);
            }
        }
        // Follows the loop because TriggerEffect reads the points stored there.
        skill.effect.ForEach(TriggerEffect);
    }

    private void TriggerEffect(int id)
    {
        if (DataReader<Effect>.Get(id) is not { } effect)
        {
            return;
        }
        // An effect with no stored point gets null: it then strikes nobody and shows no fx, but
        // its bullet and sound still come.
        var point = EffectPlace.BeginsWhereItStrikes(effect) ? EffectPlace.Find(effect, Transform, 0) : effectPoints.GetValueOrDefault(id);
        if (effect.delay > 0)
        {
            // The point is settled now and not when the delay is over, so a model that moves
            // meanwhile doesn't shift the effect.
            effectTimers.Add(TimerHeap.AddTimer((uint)effect.delay, 0, () => BeginEffect(effect, point)));
        }
        else
        {
            BeginEffect(effect, point);
        }
        // The fx begins at once, even where the blow itself is delayed.
        if (point != null && effect.fx != 0)
        {
            fxSystem.OnBulletFX(new BulletFXCmd { fxID = effect.fx, point = point, scale = 1, useY = true });
        }
    }

    private void BeginEffect(Effect effect, XPoint? point)
    {
        StartEffect(effect, point);
        // The first start is already done. With time 3, left is 2: the timer starts the effect
        // twice more, left falls to 1 and then 0, and the timer deletes itself. A time of 0 or 1
        // gives a single start.
        var left = effect.time - 1;
        if (left < 1)
        {
            return;
        }
        // Declared before the call so that the callback can capture it and delete its own timer.
        uint timer = 0;
        timer = TimerHeap.AddTimer((uint)effect.interval, effect.interval, () =>
        {
            StartEffect(effect, point);
            if (--left < 1)
            {
                TimerHeap.DelTimer(timer);
            }
        });
        effectTimers.Add(timer);
    }

    private void StartEffect(Effect effect, XPoint? point)
    {
        // A bullet takes the place of the blow: it is sent without a collisionCallback, and Strike
        // isn't reached.
        if (effect.bullet > 0)
        {
            fxSystem.OnBulletFX(new BulletFXCmd
            {
                fxID = effect.bullet,
                point = EffectPlace.FindBullet(effect, Transform),
                offset = effect.bulletOffset,
                scale = 1,
                useY = true,
            });
        }
        else if (point != null)
        {
            Strike(effect, point);
        }
        if (effect.audio > 0)
        {
            PlaySound(effect.audio);
        }
    }

    /// <summary>
    /// Without a SoundManager the call is skipped and the model stays silent.
    /// </summary>
    private void PlaySound(int id) => SoundManager.Instance?.PlayPlayer(audioPlayer!, id);

    /// <summary>
    /// Stops delayed starts and repeats; effects already on show are left to fxSystem.
    /// </summary>
    private void CancelEffects()
    {
        effectTimers.ForEach(TimerHeap.DelTimer);
        effectTimers.Clear();
    }
}
