/*
 * Names two star states as compile-time constants, which callers embed when built.
 */
namespace Game;

public static class Const
{
    public const string STAR_ACTIVE_TRUE = "fb_star_1";
    public const string STAR_ACTIVE_FALSE = "fb_star_2";
}
