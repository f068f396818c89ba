namespace Engine;

/// <summary>From points of the screen to points of the interface.</summary>
public static class ScreenPoints
{
    /// <summary>The point of the rectangle's plane under a point of the screen, in the rectangle's coordinates.</summary>
    /// <param name="camera">The camera that shows the canvas; none for overlays.</param>
    public static bool TryGetLocalPoint(this RectTransform rect, Vector2 screen, Camera? camera, out Vector2 local)
    {
        var toLocal = rect.ToLocal;
        if (camera == null)
        {
            var flat = Vector3.Transform(new Vector3(screen, 0), toLocal);
            local = new Vector2(flat.X, flat.Y);
            return true;
        }
        var ray = camera.ScreenPointToRay(screen);
        var start = Vector3.Transform(ray.Origin, toLocal);
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        var distance = -start.Z / direction.Z;
        var hit = start + direction * distance;
        local = new Vector2(hit.X, hit.Y);
        return distance >= 0 && float.IsFinite(distance);
    }

    /// <summary>The pixel where a point of the world shows.</summary>
    public static Vector2 FromWorld(Camera? camera, Vector3 world)
    {
        var point = camera == null ? world : camera.WorldToScreenPoint(world);
        return new Vector2(point.X, point.Y);
    }
}
