/*
 * Adapts the shared casting to monsters: the pause between active skills and the range of a
 * Configure search come from the monster's row. A cast decided here and one ordered by the server
 * take separate ways through the base class, so both overrides end in TellCast, which passes the
 * skill on to guides and dialogues.
 */
using GameData;

namespace EntitySubSystem;

public class MonsterSkillManager : SkillManager
{
    public override void OnCreate(EntityParent owner)
    {
        base.OnCreate(owner);
        PositiveSkillInterval = Row?.skillInterval ?? 0;
    }

    public override bool ClientCastSkillByID(int skillID)
    {
        // A refused cast must stay unannounced, so TellCast waits for the base class to accept it.
        if (!base.ClientCastSkillByID(skillID))
        {
            return false;
        }
        TellCast(skillID);
        return true;
    }

    protected override void ServerHandleSkill(Skill skill, ActorParent actor, int actionPriority, Vector3 dir, bool isClientHandle, int uniqueID)
    {
        base.ServerHandleSkill(skill, actor, actionPriority, dir, isClientHandle, uniqueID);
        TellCast(skill.id);
    }

    /// <summary>It looks in one cone only, or as far as its own row says.</summary>
    protected override EntityParent? FindTarget(Skill skill, TargetRangeType rangeType, float rushDistance)
    {
        var reach = GetReach(skill, rangeType, rushDistance);
        if (rangeType == TargetRangeType.Configure)
        {
            // GetReach sets no limit for Configure. Without a row the range becomes 0, not
            // unlimited.
            reach = reach with { Outer = Row?.range ?? 0 };
        }
        return owner.GetTarget(skill.targetType, reach, skill.getTarget);
    }

    private Monster? Row => DataReader<Monster>.Get(owner.TypeID);

    private void TellCast(int skillID)
    {
        if (owner.IsLogicBoss && DataReader<Skill>.Get(skillID) is { talk: 1 })
        {
            BubbleDialogueManager.Instance.BubbleDialogueTrigger(BubbleType.TargetMonsterSkill, 0);
        }
        EventDispatcher.BroadcastAsync(GuideManager.EventNames.MonsterCastSkill, owner.TypeID, skillID);
        EventDispatcher.BroadcastAsync(EventNames.BattleDialogTrigger, BattleDialogType.Skill, (EntityMonster)owner, skillID.ToString());
    }
}
