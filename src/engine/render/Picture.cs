namespace Engine;

/// <summary>
/// Draws a frame: every camera in its order clears, draws the objects of its layers and then the canvases that hang
/// before it; the overlay canvases come last.
/// </summary>
internal static class Picture
{
    public static void DrawFrame()
    {
        Gpu.Forget();
        Gpu.SetTarget(null, new Rect(0, 0, Screen.Width, Screen.Height));
        Gpu.Clear(Color.Black);
        Camera.Sort();
        for (var i = 0; i < Camera.All.Count; i++)
        {
            Draw(Camera.All[i]);
        }
        Gpu.SetTarget(null, new Rect(0, 0, Screen.Width, Screen.Height));
        Canvases.DrawOverlay();
    }

    public static void Draw(Camera camera)
    {
        var area = camera.PixelRect;
        if (area.Width < 1 || area.Height < 1)
        {
            return;
        }
        Gpu.SetTarget(camera.TargetTexture ? camera.TargetTexture : null, area);
        Clear(camera);
        Gpu.SetView(camera.ViewMatrix * camera.ProjectionMatrix, camera.Transform.Position);
        Canvases.Draw(camera);
    }

    private static void Clear(Camera camera)
    {
        switch (camera.ClearMode)
        {
            case ClearMode.Sky:
            case ClearMode.Color:
                Gpu.Clear(camera.BackgroundColor);
                break;
            case ClearMode.Depth:
                Gpu.Clear(null);
                break;
        }
    }
}
