namespace Game;

/// <summary>Texts of the standard dialogs.</summary>
public static class ChineseID
{
    public const int CancelChineseID = 505113;
    public const int OKChineseID = 505114;
    public const int TipChineseID = 621264;
}
