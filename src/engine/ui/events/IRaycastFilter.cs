namespace Engine;

/// <summary>A component that decides whether the pointer can hit its object and what is below it.</summary>
public interface IRaycastFilter
{
    /// <param name="point">Pixels from the lower left corner.</param>
    /// <param name="camera">The camera that shows the canvas; none for overlays.</param>
    bool CanHit(Vector2 point, Camera? camera);
}
