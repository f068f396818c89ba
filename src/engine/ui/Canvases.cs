namespace Engine;

/// <summary>Draws the interface. The camera's target and view are set when it is called.</summary>
internal static class Canvases
{
    /// <summary>The canvases that this camera shows.</summary>
    public static void Draw(Camera camera)
    {
    }

    /// <summary>The canvases that lie over the whole window.</summary>
    public static void DrawOverlay()
    {
    }
}
