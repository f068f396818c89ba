using Package;

namespace Practice;

/// <summary>What every role of a career can do, by the buttons of a fight.</summary>
public static class CareerSkills
{
    private const int SkillsOfCareer = 1000;

    /// <summary>Their buttons, and their numbers within a career.</summary>
    private static readonly (int Button, int Number)[] Own = [(1, 101), (11, 111), (12, 112), (13, 113)];

    /// <summary>The roll, which all share.</summary>
    private static readonly (int Button, int Skill) Roll = (8, 4180);

    public static IEnumerable<BattleSkillInfo> Of(int career) => Own
        .Select(skill => (skill.Button, Skill: career * SkillsOfCareer + skill.Number))
        .Append(Roll)
        .Select(skill => new BattleSkillInfo { skillIdx = skill.Button, skillId = skill.Skill });
}
