/*
 * Carries one ray hit as event arguments, set only at construction.
 */
namespace Game;

public class CollisionInfo(RaycastHit hit) : EventArgs
{
    public RaycastHit Hit { get; } = hit;
}
