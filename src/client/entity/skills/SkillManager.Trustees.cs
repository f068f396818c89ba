using GameData;

namespace EntitySubSystem;

// Skills that move their caster or find their targets by themselves. The server leaves them to one client and waits for their end.
public partial class SkillManager
{
    /// <summary>Actions in the order in which they began, with the server's number; 0 for those that this client began.</summary>
    private readonly List<(string Action, int UniqueID)> serverTrusteeSkillActionStatusName = [];

    public void ClearSkillTrusteeMessage() => serverTrusteeSkillActionStatusName.Clear();

    private static bool CheckSkillTrustee(Skill skill, ActorParent actor) =>
        FindEffects(skill, actor).Any(IsManaged)
        || (skill.attAction.Length > 0
            && actor.FixAnimator?.Controller is { } controller
            && controller.Clips.FirstOrDefault(clip => clip.Name == skill.attAction) is { } action
            && action.Events.Any(clipEvent => clipEvent.Function == "MoveOn"));

    private static bool IsManaged(int effectID) => DataReader<Effect>.Get(effectID) is { } effect
        && (EffectPlace.BeginsWhereItStrikes(effect) || effect.bullet != 0 || (effect.tremble != 0 && effect.fx != 0));

    private void AddTrustee(Skill skill, int uniqueID)
    {
        owner.IsSkillInTrustee = true;
        serverTrusteeSkillActionStatusName.Add((skill.attAction, uniqueID));
        if (skill.attAction.Length == 0)
        {
            ServerTrusteeSkillActionEnd("", owner.ID);
        }
    }

    private void ServerTrusteeSkillActionEnd(string actName, long id)
    {
        if (id != owner.ID)
        {
            return;
        }
        var index = serverTrusteeSkillActionStatusName.FindIndex(entry => entry.Action == actName);
        if (index < 0)
        {
            return;
        }
        var uniqueID = serverTrusteeSkillActionStatusName[index].UniqueID;
        serverTrusteeSkillActionStatusName.RemoveAt(index);
        if (serverTrusteeSkillActionStatusName.Count == 0)
        {
            owner.IsSkillInTrustee = false;
        }
        if (owner.Actor is { } actor)
        {
            actor.StopMoveToPoint();
            GlobalBattleNetwork.Instance.SendEndSkillManage(owner.ID, actor.FixTransform.Position, actor.FixTransform.Forward, uniqueID);
        }
    }
}
