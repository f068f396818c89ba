/*
 * Bundles two public, mutable whole numbers that start at zero.
 */
namespace Game;

public class DClass
{
    public int f1;
    public int f2;
}
