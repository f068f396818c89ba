/*
 * Holds fixed points in the unit square: the first letter gives X (L 0, M 0.5), the second Y (L 0,
 * M 0.5, R 1).
 */
namespace Game;

/// <summary>Pivots of interface elements.</summary>
public static class ConstVector2
{
    public static readonly Vector2 MM = new(0.5f, 0.5f);
    public static readonly Vector2 LM = new(0, 0.5f);
    public static readonly Vector2 MR = new(0.5f, 1);
    public static readonly Vector2 LR = new(0, 1);
    public static readonly Vector2 ML = new(0.5f, 0);
}
