/*
 * Turns events of the animations into commands: each event method packs the event, or one of its
 * parameters, into a command and passes it to Send. Send drops it unless the animator is steadily
 * in the state that the event came from and an actor is found at or above this object; otherwise
 * CommandCenter runs the actor's handler before the call returns. OnRootMotion goes another way
 * and writes straight to the ActorParent, without a command. Both ways share the actor lookup, and
 * Awake has to run first for events to count.
 */
using System.Globalization;

namespace Game;

/// <summary>
/// Beside the animator of a model: turns the marked moments of its animations into commands to its actor. The animations
/// call the methods by their names.
/// </summary>
public class ActorEventReceiver : Behaviour, IRootMotionReceiver
{
    /// <summary>
    /// Set in Awake. While it is null, CheckEventIsValid turns down every event.
    /// </summary>
    private Animator? m_animator;
    private Actor? m_actor;

    /// <summary>
    /// Looked up at first use and then kept. As long as the kept one tests false the search is
    /// repeated, so a model that gets its actor later still finds it.
    /// </summary>
    private Actor? actor => m_actor ? m_actor : m_actor = GetComponentInParent<Actor>();

    public void OnActionEnd(AnimationEvent e) => Send(e, new AnimationEndCmd { actName = e.StringParameter });

    /// <summary>
    /// The whole event goes along because a handler may need two of its parameters: ActorModel
    /// reads the effect's id from the int and the skill's tag from the string.
    /// </summary>
    public void Effect(AnimationEvent e) => Send(e, new SkillEffectCmd { args = e });

    public void AddSkill(AnimationEvent e) => Send(e, new AddSkillCmd { skillMessage = e.StringParameter });

    public void RemoveSkill(AnimationEvent e) => Send(e, new RemoveSkillCmd { skillMessage = e.StringParameter });

    public void ActivePart(AnimationEvent e) => Send(e, new ActivePartCmd { args = e });

    public void DeactivePart(AnimationEvent e) => Send(e, new DeactivePartCmd { args = e });

    public void ChangeAI(AnimationEvent e) => Send(e, new ChangeAICmd { args = e });

    public void Combo(AnimationEvent e) => Send(e, new CheckComboCmd());

    public void Termination(AnimationEvent e) => Send(e, new SetTerminationCmd { actionName = e.StringParameter });

    public void AllowChangeSpeed(AnimationEvent e) => Send(e, new AllowChangeSpeedCmd());

    public void ChangeSpeed(AnimationEvent e) =>
        Send(e, new NotifyPropChangedCmd { propName = ActorProperty.AnimFactor, propValue = e.FloatParameter, propTag = e.StringParameter });

    /// <summary>
    /// A factor of 1 ends what ChangeSpeed began; no tag is passed here.
    /// </summary>
    public void ChangeSpeedOver(AnimationEvent e) => Send(e, new NotifyPropChangedCmd { propName = ActorProperty.AnimFactor, propValue = 1 });

    public void AllowChangeDirection(AnimationEvent e) => Send(e, new AllowChangeDirectionCmd());

    public void LockFaceForward(AnimationEvent e) => Send(e, new LockFaceForwardCmd());

    /// <summary>
    /// This class only ever switches root motion on; switching it off is up to whoever handles the
    /// action.
    /// </summary>
    public void MoveOn(AnimationEvent e) => Send(e, new RootMotionCmd { rootMotion = true });

    public void ColliderOff(AnimationEvent e) => Send(e, new IgnoreCollisionCmd { closeCollision = true });

    public void ChangeHeight(AnimationEvent e) =>
        Send(e, new NotifyPropChangedCmd { propName = ActorProperty.ModelHeight, propValue = e.FloatParameter });

    /// <summary>
    /// Sets no propValue, so the command's own default stands for the height.
    /// </summary>
    public void ChangeHeightOver(AnimationEvent e) => Send(e, new NotifyPropChangedCmd { propName = ActorProperty.ModelHeight });

    public void ActionStraight(AnimationEvent e) => Send(e, new ActionStraightCmd { rate = e.FloatParameter });

    public void audio(AnimationEvent e) => Send(e, new AudioEventCmd { args = e });

    public void audio2D(AnimationEvent e) => Send(e, new Audio2DEventCmd { args = e });

    public void fx(AnimationEvent e) => Send(e, new FXEventCmd { args = e });

    public void ShowTexture(AnimationEvent e) => Send(e, new ShowTextureCmd { textureNames = e.StringParameter });

    public void HideTexture(AnimationEvent e) => Send(e, new HideTextureCmd { textureNames = e.StringParameter });

    public void ChangeWeaponSlot(AnimationEvent e) => Send(e, new ChangeWeaponSlotCmd { slot_name = e.StringParameter });

    public void ChangeWeaponSlotWithoutChangePosition(AnimationEvent e) =>
        Send(e, new ChangeWeaponSlotWithoutChangePositionCmd { slot_name = e.StringParameter });

    public void ChangeWeaponSlotWithoutChangePositionOver(AnimationEvent e) => Send(e, new ChangeWeaponSlotWithoutChangePositionOverCmd());

    public void Traverse(AnimationEvent e) => Send(e, new TraverseCmd { className = e.StringParameter });

    /// <summary>
    /// If the event's object isn't a SceneObject, or has no CameraData, the command still goes out
    /// with null data, so its handler has to allow for that.
    /// </summary>
    public void TweenCamera(AnimationEvent e) =>
        Send(e, new TweenCameraCmd { data = (e.ObjectParameter as SceneObject)?.GetComponent<CameraData>(), time = e.FloatParameter });

    public void CameraPosition(AnimationEvent e)
    {
        // Expects distance and height with a semicolon between: "5.5;2" gives distance 5.5 and
        // height 2. Further parts are ignored; with fewer than two an error is logged and nothing
        // is sent.
        if (e.StringParameter.Split(';') is not [var distance, var height, ..])
        {
            Log.Error("CameraPosition=参数少于2个");
            return;
        }
        // Parsed with the invariant culture, so the dot stays the decimal sign whatever the
        // language of the system.
        Send(e, new CameraPositionCmd
        {
            distance = float.Parse(distance, CultureInfo.InvariantCulture),
            height = float.Parse(height, CultureInfo.InvariantCulture),
        });
    }

    public void PointBPriority(AnimationEvent e) => Send(e, new PointBPriorityCmd { number = e.IntParameter });

    public void JumpFollow(AnimationEvent e) => Send(e, new JumpFollowCmd { jumpFollow = e.IntParameter });

    public void ShowRoles(AnimationEvent e) => Send(e, new ShowRolesCmd());

    public void BornBegin(AnimationEvent e) => Send(e, new BornBeginCmd());

    public void BornEnd(AnimationEvent e) => Send(e, new BornEndCmd());

    public void UltraSkill(AnimationEvent e) => Send(e, new UltraSkillCmd { args = e.StringParameter });

    public void SkillBegin(AnimationEvent e) => Send(e, new SkillBeginCmd());

    public void PlaybackSpeed(AnimationEvent e) => Send(e, new PlaybackSpeedCmd { speed = e.FloatParameter });

    public void OnSlowMotionIntroduction(AnimationEvent e) => Send(e, new SlowMotionIntroductionCmd { time = e.IntParameter });

    /// <summary>The animation moves the whole model over the ground and lifts only what is drawn.</summary>
    public void OnRootMotion(Animator animator)
    {
        // Only an ActorParent that allows it is moved, and only by the animator it holds as
        // FixAnimator; motion from another animator is ignored.
        if (actor is not ActorParent { CanAnimatorApplyMotion: true } mover || mover.FixAnimator != animator)
        {
            return;
        }
        // Flattened to the ground so that a leaning animation doesn't tilt the actor. If the root
        // points straight up or down nothing is left, and normalizing zero would give NaN, so the
        // old direction is kept.
        var forward = Vector3.Transform(Vector3.UnitZ, animator.RootRotation) with { Y = 0 };
        if (forward != Vector3.Zero)
        {
            mover.FixTransform.Forward = Vector3.Normalize(forward);
        }
        if (!mover.FreezeY)
        {
            // Added to this object's own local height, step by step: 0.2 up and later 0.2 down
            // bring the model back to where it was drawn.
            Transform.LocalPosition += Vector3.UnitY * animator.DeltaPosition.Y;
        }
        if (!mover.FreezeXZ)
        {
            // Y is cleared because the rise is dealt with above; passed on here it would reach the
            // actor as well.
            mover.MarkActionMove(animator.DeltaPosition with { Y = 0 });
        }
    }

    protected override void Awake() => m_animator = GetComponent<Animator>();

    /// <summary>
    /// The receiver's own transform is the target because CommandCenter looks for actors on that
    /// very object and not on its parents.
    /// </summary>
    private void Send(AnimationEvent e, BaseCommand command)
    {
        if (CheckEventIsValid(e) && actor is { } receiver)
        {
            CommandCenter.ExecuteCommand(receiver.Transform, command);
        }
    }

    /// <summary>While one animation blends into another neither counts.</summary>
    private bool CheckEventIsValid(AnimationEvent e) => m_animator is { IsInTransition: false } animator && animator.CurrentState == e.State;
}
