namespace Practice;

/// <summary>The pet that a role is for a while, and what the role was before.</summary>
internal sealed record Form(Fighter Pet, List<BattleSkillInfo> OwnSkills, long OwnSpeed)
{
    public required DateTime Ends { get; init; }
}
