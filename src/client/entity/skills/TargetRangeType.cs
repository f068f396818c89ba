namespace Game;

/// <summary>How far a search for a target goes.</summary>
public enum TargetRangeType
{
    /// <summary>As far as the skill reaches.</summary>
    SkillRange = 0,
    Configure = 1,
    World = 2,
}
