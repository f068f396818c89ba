using GameData;
using Package;

namespace Game;

/// <summary>The skills that the player takes into a fight that the client runs, with all that makes them better.</summary>
public class SkillDataManager : BaseSubSystemManager
{
    private readonly List<BattleSkillInfo> staticSkills = [];

    public static SkillDataManager Instance { get; } = new();

    public override void Release() => staticSkills.Clear();

    /// <summary>What the role's career knows.</summary>
    public void SetFixedSkill(List<BattleSkillInfo> skills)
    {
        staticSkills.Clear();
        staticSkills.AddRange(skills);
        EntityWorld.Instance.EntSelf?.RefreshStaticSkills(skills);
    }

    /// <summary>Adds to the skills of a fight those of the player, and changes them all as the player's progress says.</summary>
    /// <param name="appointedBattleSkillInfos">take the place of the player's own</param>
    public void ConstructBattleSkillInfo(
        List<BattleSkillInfo> battleSkillInfos, List<BattleSkillInfo>? appointedBattleSkillInfos, List<BattleSkillExtend> battleSkillExtends)
    {
        battleSkillInfos.AddRange(appointedBattleSkillInfos ?? [.. staticSkills, .. SkillUIManager.Instance.GetBattleSkillData()]);
        GetChanges().Apply(battleSkillInfos, battleSkillExtends);
    }

    /// <summary>Action points that a fight begins with besides its own.</summary>
    public int GetSkillProInitActPoint() => GetChanges().InitActPoint;

    /// <summary>Seconds that the pet stays longer.</summary>
    public int GetPetExistTimeChange(Pet pet) => GetChanges().PetTime(pet);

    protected override void AddListener() => Answer<PushFixedSkill>(down => SetFixedSkill(down.skills));

    private static SkillChanges GetChanges()
    {
        var changes = new SkillChanges(GameTables.Instance);
        foreach (var extender in ListManager.OfType<ISkillExtender>())
        {
            foreach (var (id, level) in extender.GetSkillExtendIDs())
            {
                changes.Extend(id, level);
            }
            foreach (var talent in extender.GetTalents())
            {
                changes.Extend(talent);
            }
            foreach (var id in extender.GetDamageIncreaseIDs())
            {
                changes.Strengthen(id);
            }
        }
        return changes;
    }
}
