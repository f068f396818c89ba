namespace Game;

/// <summary>Somebody in a cut-scene, who does one thing after the other and is idle when nothing is left.</summary>
public class CameraPathNpc
{
    /// <summary>Seconds of a run whose row names none.</summary>
    private const float UsualRun = 1;

    private readonly ActorModel npc;
    private readonly Queue<string> actionQueue;
    private readonly Vector3 positionTo;
    private readonly float angleTo;
    private readonly float moveTime;

    /// <param name="positionTo">where its runs lead</param>
    /// <param name="angleFrom">degrees to the right that it turns by now; the other ones when it runs</param>
    /// <param name="moveTime">seconds of a run</param>
    public CameraPathNpc(
        ActorModel npc, IEnumerable<string> actionQueue, Vector3 positionFrom, Vector3 positionTo, float angleFrom, float angleTo, float moveTime)
    {
        (this.npc, this.actionQueue) = (npc, new Queue<string>(actionQueue));
        (this.positionTo, this.angleTo, this.moveTime) = (positionTo, angleTo, moveTime > 0 ? moveTime : UsualRun);
        npc.ForgetArrival();
        npc.SetPosition(positionFrom);
        Turn(angleFrom);
        DressAsSelf();
        DoAction();
    }

    private static bool IsRunAction(string action) => action is ActionStatusName.RUN or ActionStatusName.RUN_CITY;

    private void DoAction()
    {
        npc.ForgetArrival();
        if (!actionQueue.TryDequeue(out var action))
        {
            npc.PreciseSetAction(ActionStatusName.IDLE);
            return;
        }
        if (!IsRunAction(action))
        {
            npc.SetAction(action, DoAction);
            return;
        }
        npc.SetAction(action, null);
        Turn(angleTo);
        npc.MoveTo(positionTo, Vector3.Distance(npc.Transform.Position, positionTo) / moveTime, DoAction);
    }

    private void Turn(float degrees) => npc.SetForward(Vector3.Transform(npc.Transform.Forward, Rotations.AxisAngle(Vector3.UnitY, degrees)));

    /// <summary>Who has the player's model is the player.</summary>
    private void DressAsSelf()
    {
        if (EntityWorld.Instance is { ActSelf: { } self, EntSelf.EquipCustomizationer: { } worn } && self.resGUID == npc.resGUID)
        {
            npc.EquipOn(worn.GetIdOfWeapon(), 0);
            npc.EquipOn(worn.GetIdOfClothes(), 0);
        }
    }
}
