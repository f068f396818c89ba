/*
 * Plays an NPC's animations and keeps their speed. CastAction picks the state to show, notes it
 * beside the action's own name and starts it; OnAnimationEnd reads both notes to decide whether
 * the NPC goes back to its idle. A speed passes from FrameActionSpeed through UpdateActionSpeed to
 * RealActionSpeed, which hands it to the animator.
 */
namespace Game;

/// <summary>Its animations. In town some actions have a form of their own.</summary>
public abstract partial class NPCBehavior
{
    private const string CitySuffix = "_city";

    /// <summary>Null before the model is there, and for one that doesn't move.</summary>
    protected Animator? animator;

    public float FrameActionSpeed
    {
        get;
        set
        {
            if (value != field)
            {
                field = value;
                UpdateActionSpeed();
            }
        }
    } = 1;

    public float RealActionSpeed
    {
        get;
        // Kept even while there is no animator. CastAction calls UpdateActionSpeed after each
        // start, so a speed set before the model came still reaches it.
        set
        {
            field = value;
            if (animator)
            {
                animator.Speed = value;
            }
        }
    } = 1;

    public string CurActionStatus { get; private set; } = "";

    /// <summary>The state of the animations that shows it.</summary>
    public string CurOutPutAction { get; private set; } = "";

    /// <summary>What it does when nothing else is to be done.</summary>
    public string DefaultIdleActionStatus { get; protected set; } = ActionStatusName.IDLE;

    public void CastAction(string actionName)
    {
        // An action cast too early is dropped, not queued, and both names stay as they were.
        if (!animator || animator.Controller == null)
        {
            return;
        }
        CurActionStatus = actionName;
        CurOutPutAction = GetOutPutAction(actionName);
        animator.Play(CurOutPutAction);
        UpdateActionSpeed();
    }

    public string GetOutPutAction(string actionName) => HasAction(actionName + CitySuffix) ? actionName + CitySuffix : actionName;

    public virtual void UpdateActionSpeed() => RealActionSpeed = FrameActionSpeed;

    public void OnNotifyPropChanged(NotifyPropChangedCmd cmd)
    {
        if (cmd.propName == ActorProperty.AnimFactor)
        {
            FrameActionSpeed = cmd.propValue;
        }
    }

    public virtual void OnAnimationEnd(AnimationEndCmd cmd)
    {
        // A late end of a state that has been replaced must not cut short the new one. Before the
        // first cast the name is empty and every end passes.
        if (CurOutPutAction.Length > 0 && CurOutPutAction != cmd.actName)
        {
            return;
        }
        if (ActionStatusName.IsDieAction(CurActionStatus))
        {
            DeadAnimationEnd();
        }
        else if (FindAction() is not { loop: not 0 })
        {
            // Reached with loop 0 or without a row; any other loop lets the action run on.
            CastAction(DefaultIdleActionStatus);
        }
    }

    protected virtual void DeadAnimationEnd()
    {
    }

    protected bool HasAction(string actionName) => animator && animator.HasState(actionName);

    /// <summary>
    /// Looks up the plain action name, without the town suffix. An empty name only means that
    /// nothing was cast, so it isn't logged.
    /// </summary>
    private GameData.Action? FindAction()
    {
        var row = DataReader<GameData.Action>.Contains(CurActionStatus) ? DataReader<GameData.Action>.Get(CurActionStatus) : null;
        if (row == null && CurActionStatus.Length > 0)
        {
            Log.Error("Action表不存在 " + CurActionStatus);
        }
        return row;
    }
}
