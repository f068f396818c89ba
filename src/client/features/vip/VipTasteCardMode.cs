namespace Game;

/// <summary>What the window about VIP cards says.</summary>
public static class VipTasteCardMode
{
    /// <summary>A trial card can be used.</summary>
    public const int Taste = 1;

    /// <summary>The trial is over.</summary>
    public const int Expire = 2;

    /// <summary>The card of the own level has run out.</summary>
    public const int MyVip = 3;
}
