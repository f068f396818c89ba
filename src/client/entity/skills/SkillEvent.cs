namespace Game;

/// <summary>Each comes with the entity's id (long).</summary>
public static class SkillEvent
{
    public const string CancelUseSkill = "SkillEvent.CancelUseSkill";
    public const string EndRepeatUseSkill = "SkillEvent.EndRepeatUseSkill";
}
