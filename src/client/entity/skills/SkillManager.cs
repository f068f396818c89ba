using GameData;

namespace EntitySubSystem;

/// <summary>Which skills an entity may use and at whom, what happens when it does, and when it is struck itself.</summary>
public partial class SkillManager : SubSystem, ISkillManager
{
    protected const int ActiveSkill = 1;

    /// <summary>Used last, whether its action still plays or not.</summary>
    protected int curSkillID;

    /// <summary>For developers: the log tells why the player's role doesn't use a skill.</summary>
    public static bool IsOpenLog { get; set; }

    public int CurActionSkillID { get; private set; }

    public override void OnDestroy()
    {
        base.OnDestroy();
        ResetData();
    }

    public void ResetData()
    {
        curSkillID = CurActionSkillID = 0;
        ResetCoolDowns();
        effectMessageCache.Clear();
        owner.IsSkillInTrustee = false;
    }

    protected override void AddListeners()
    {
        Listen<long, int>(ActorActionEvent.SetActionSkillID, SetActionSkillID);
        Listen<string, long>(ActorActionEvent.CheckSkillTrustee, ServerTrusteeSkillActionEnd);
    }

    /// <summary>A missing row is a fault of the tables, which the log tells.</summary>
    protected static Skill? FindSkill(int skillID) => skillID == 0 ? null : DataReader<Skill>.Get(skillID);

    private void SetActionSkillID(long id, int skillID)
    {
        if (id == owner.ID && owner.IsInBattle)
        {
            CurActionSkillID = skillID;
        }
    }
}
