namespace Game;

/// <summary>Items that lie in no bag: they stand for numbers of the role or its guild.</summary>
public static class SpecialItem
{
    public const int Exp = 1;
    public const int Gold = 2;
    public const int Diamond = 3;
    public const int Honor = 5;
    public const int SkillPoint = 11;
    public const int GuildFund = 13;

    public static bool IsSpecial(int itemId) => itemId is Exp or Gold or Diamond;
}
