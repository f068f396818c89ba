namespace Rules;

/// <summary>As the rows of the skills number them.</summary>
public enum SkillTargetType
{
    Enemy = 1,
    Ally = 2,
    Itself = 3,
    AllyOrItself = 4,
    Owner = 5,
    Anyone = 6,
    OwnPet = 7,
    DamageSource = 8,
    Self = 9,
    StrongMonster = 10,
    BuffCarrier = 11,
}
