/*
 * Numbers the two professions from 1, so a default zero matches neither.
 */
namespace Game;

public static class ProfessionID
{
    public const int BOY = 1;
    public const int GIRL = 2;
}
