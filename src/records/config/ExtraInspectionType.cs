namespace GameData;

/// <summary>What a further check of a condition looks at.</summary>
public enum ExtraInspectionType
{
    HasBuff = 1,
    AttrState = 2,
    CurrentAction = 3,
}

/// <summary>At whom it looks: the owner of the condition, or a side of what happened.</summary>
public enum ExtraCheckerType
{
    Self = 1,
    OffensiveSide = 2,
    DefensiveSide = 3,
}
