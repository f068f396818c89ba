namespace Rules;

/// <summary>What an effect does, as its row numbers it. What isn't here brings action points and buffs only.</summary>
public enum EffectKind
{
    None = 0,
    Damage = 1,
    Treat = 2,
    SummonMonster = 3,
    Relive = 4,
    Fuse = 7,
    SummonPet = 8,
    Blink = 10,
    Hit = 11,
}
