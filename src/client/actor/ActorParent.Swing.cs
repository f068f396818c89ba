/*
 * Circles or backs away for a set time. MoveAroundCenter and MoveBackCenter check that the action
 * is allowed and the model has it, then StartSwing stores mode and time and casts it. UpdateSwing
 * counts the time down, turns the actor and casts again, until time runs out, the centre is gone
 * or another action has taken over. Each of these ends puts CurMoveMode back to MoveByPoint.
 */
namespace Game;

// Steps sideways and backwards that keep an eye on somebody. The animations move it; here it is only turned.
public partial class ActorParent
{
    /// <summary>
    /// Seconds left. The swing ends below 0, so a 0 set from elsewhere takes effect at the next
    /// UpdateSwing in which time has passed.
    /// </summary>
    private float moveByCenterTime;

    /// <summary>The side to which it circles.</summary>
    public bool IsRight { get; set; }

    private string SwingAction => IsRight ? ActionStatusName.SWINGRIGHT : ActionStatusName.SWINGLEFT;

    /// <summary>
    /// Both sides must be allowed to start, whichever IsRight picks; to go on, MaySwingOn is
    /// content with one.
    /// </summary>
    private bool CanSwing => CanChangeActionTo(ActionStatusName.SWINGRIGHT) && CanChangeActionTo(ActionStatusName.SWINGLEFT);

    /// <param name="time">seconds</param>
    /// <returns>false when it can't</returns>
    public bool MoveAroundCenter(float time)
    {
        if (!CanSwing || !HasAction(SwingAction))
        {
            return false;
        }
        StartSwing(MoveMode.MoveAroundByCenter, time, SwingAction);
        return true;
    }

    public bool MoveBackCenter(float time)
    {
        if (!CanChangeActionTo(ActionStatusName.SWINGBACK) || !HasAction(ActionStatusName.SWINGBACK))
        {
            return false;
        }
        StartSwing(MoveMode.MoveBackByCenter, time, ActionStatusName.SWINGBACK);
        return true;
    }

    public void StopAllMove()
    {
        if (CurMoveMode == MoveMode.MoveByPoint)
        {
            StopMoveToPoint();
            return;
        }
        // CurMoveMode stays as it is here; the next UpdateSwing finds no swing action and resets
        // it.
        moveByCenterTime = 0;
        if (IsSwinging)
        {
            CastAction(ActionStatusName.IDLE);
        }
    }

    public void StopAIMove() => StopAllMove();

    /// <summary>
    /// One test for left, right and back, so the names of all three must begin with SWING.
    /// </summary>
    private bool IsSwinging => CurActionStatus.StartsWith(ActionStatusName.SWING, StringComparison.Ordinal);

    private void StartSwing(MoveMode mode, float time, string action)
    {
        (CurMoveMode, moveByCenterTime) = (mode, time);
        CastAction(action);
    }

    private void UpdateSwing(float time)
    {
        if (!IsSwinging || !MaySwingOn())
        {
            // No idle is cast here, as it would cut off the action that took over.
            CurMoveMode = MoveMode.MoveByPoint;
            return;
        }
        moveByCenterTime -= time;
        // With 0.05 left and 0.1 passed it is -0.05 and ends; at exactly 0 it goes on once more.
        if (moveByCenterTime < 0 || GetEntity()?.MoveAroundCenter?.Actor is not { } center || !center)
        {
            CurMoveMode = MoveMode.MoveByPoint;
            CastAction(ActionStatusName.IDLE);
            return;
        }
        LookAt(center.FixTransform.Position);
        // Cast at each update, so a change of IsRight while circling turns it the other way.
        CastAction(CurMoveMode == MoveMode.MoveBackByCenter ? ActionStatusName.SWINGBACK : SwingAction);
    }

    /// <summary>At a wall it stands rather than tread on the spot.</summary>
    /// <param name="before">where it was before the animation moved it</param>
    private void EndSwingAtWall(Vector3 before)
    {
        // If the animation wanted 0.2 and it came only 0.04 far, that is under the quarter, 0.05,
        // and it stops. An offset of zero never counts as a wall.
        if (CurMoveMode != MoveMode.MoveByPoint && Vector3.Distance(before, FixTransform.Position) < actionMoveOffset.Length() / 4)
        {
            moveByCenterTime = 0;
        }
    }

    private bool MaySwingOn()
    {
        if (StateMoveFactor == 0)
        {
            return false;
        }
        return CurMoveMode == MoveMode.MoveBackByCenter
            ? CanChangeActionTo(ActionStatusName.SWINGBACK)
            : CanChangeActionTo(ActionStatusName.SWINGLEFT) || CanChangeActionTo(ActionStatusName.SWINGRIGHT);
    }
}
