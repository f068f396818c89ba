namespace Game;

/// <summary>Touches pass through its object to whatever lies behind.</summary>
public class IgnoreCanvasRaycast : Behaviour, IRaycastFilter
{
    public bool CanHit(Vector2 point, Camera? camera) => false;
}
