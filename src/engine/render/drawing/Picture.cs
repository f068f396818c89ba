namespace Engine;

/// <summary>
/// Draws a frame: every camera in its order clears, draws the objects of its layers and then the canvases that hang
/// before it; the overlay canvases come last.
/// </summary>
internal static class Picture
{
    /// <summary>Grows with every drawing: what was worked out for an earlier one may be out of date.</summary>
    public static int Number { get; private set; }

    public static void DrawFrame()
    {
        Number++;
        CollectedAssets.Free();
        Gpu.Forget();
        var window = new Rect(0, 0, Screen.Width, Screen.Height);
        if (MoviePlayer.IsPlaying)
        {
            Gpu.SetTarget(null, window);
            Gpu.Clear(Color.Black);
            MoviePlayer.Draw();
            return;
        }
        TemporaryTextures.DropUnused();
        SmoothFrame.Begin();
        Gpu.SetTarget(null, window);
        Gpu.Clear(Color.Black);
        Camera.Sort();
        for (var i = 0; i < Camera.All.Count; i++)
        {
            Draw(Camera.All[i]);
            EngineHost.Current?.Window?.Look();
        }
        SmoothFrame.End();
        Gpu.SetTarget(null, window);
        Canvases.DrawOverlay();
    }

    /// <summary>One camera outside the frame's order.</summary>
    public static void DrawOnly(Camera camera, Material? replacement = null)
    {
        Number++;
        var before = Camera.Drawing;
        Draw(camera, replacement);
        Camera.Drawing = before;
    }

    private static void Draw(Camera camera, Material? replacement = null)
    {
        var area = camera.PixelRect;
        if (area.Width < 1 || area.Height < 1)
        {
            return;
        }
        Camera.Drawing = camera;
        SunShadow.Refresh(camera);
        Gpu.SetTarget(camera.TargetTexture ? camera.TargetTexture : null, area);
        Clear(camera);
        var viewProjection = camera.ViewMatrix * camera.ProjectionMatrix;
        Gpu.SetView(viewProjection, camera.Transform.Position);
        if (replacement is not null)
        {
            SceneDrawing.Draw(camera, viewProjection, replacement);
            return;
        }
        SceneDrawing.Draw(camera, viewProjection);
        Canvases.Draw(camera);
        var components = camera.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is ICameraPainter painter && components[i] is Behaviour { IsActiveAndEnabled: true })
            {
                painter.Paint(camera);
            }
        }
        CameraEffects.Run(camera);
    }

    private static void Clear(Camera camera)
    {
        switch (camera.ClearMode)
        {
            case ClearMode.Color:
                Gpu.Clear(camera.BackgroundColor);
                break;
            case ClearMode.Sky:
            case ClearMode.Depth:
                Gpu.Clear(null);
                break;
        }
    }
}
