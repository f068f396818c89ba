namespace Game;

/// <summary>Somebody in a story scene.</summary>
public class TimelineNpc
{
    /// <summary>Stands for the model of the player's role.</summary>
    public const int Player = 1;

    private readonly ActorModel npc;

    private TimelineNpc(ActorModel npc) => this.npc = npc;

    /// <returns>null without a model</returns>
    public static TimelineNpc? Create(int modelId)
    {
        var self = EntityWorld.Instance.EntSelf;
        if (TimelineGlobal.Cast.Get(modelId == Player ? self?.FixModelID ?? 0 : modelId) is not { } npc)
        {
            return null;
        }
        if (modelId == Player && self != null)
        {
            npc.EquipOn(self.EquipCustomizationer.GetIdOfWeapon(), 0);
            npc.EquipOn(self.EquipCustomizationer.GetIdOfClothes(), 0);
        }
        return new TimelineNpc(npc);
    }

    public static bool IsMove(string action) => action is ActionStatusName.RUN or ActionStatusName.RUN_CITY;

    public void Place(Vector3 position, Vector3 way)
    {
        npc.ForgetArrival();
        npc.SetPosition(position);
        var (x, z) = (npc.Transform.Position.X, npc.Transform.Position.Z);
        npc.Transform.Position = MySceneManager.GetTerrainPoint(x, z, position.Y); // ways lie at the foot of a terrace
        npc.SetForward(way);
    }

    /// <summary>Only the dead don't get up afterwards.</summary>
    public void Act(string action) => npc.SetAction(action, action == ActionStatusName.DIE ? null : Rest);

    public void Run(string action, Vector3 to, float seconds)
    {
        npc.SetAction(action, null);
        npc.MoveTo(to, Vector3.Distance(npc.Transform.Position, to) / seconds, Rest);
    }

    private void Rest() => npc.PreciseSetAction(ActionStatusName.IDLE);
}
