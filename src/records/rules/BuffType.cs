namespace Rules;

/// <summary>What a buff does, as its row numbers it.</summary>
public enum BuffType
{
    None = 0,
    Damage = 1,
    Theat = 2,
    Taunt = 3,
    Fix = 4,
    Static = 5,
    Shift = 6,
    ChangeAttrs = 7,
    Endure = 8,
    Drain = 9,
    IgnoreFormula = 10,
    CloseRenderer = 11,
    MoveCast = 12,
    Filter = 13,
    Dizzy = 14,
    Unconspicuous = 15,
    Aura = 16,
    Weak = 17,
    Incurable = 18,
    Theat2 = 19,
}
