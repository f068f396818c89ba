namespace Practice;

/// <summary>What every role of a career can do besides its skills, by the buttons of a fight.</summary>
public static class CareerSkills
{
    private const int SkillsOfCareer = 1000;
    private const int PlainBlow = 101;

    /// <summary>The roll, which all share.</summary>
    private const int Roll = 4180;

    public static IEnumerable<BattleSkillInfo> Of(int career) =>
    [
        new BattleSkillInfo { skillIdx = 1, skillId = career * SkillsOfCareer + PlainBlow },
        new BattleSkillInfo { skillIdx = 8, skillId = Roll },
    ];
}
