namespace Engine;

/// <summary>All canvases that are switched on: fits them to the screen, draws them and finds what lies under the pointer.</summary>
internal static class Canvases
{
    private static readonly List<Canvas> Enabled = [];

    public static void Add(Canvas canvas) => Enabled.Add(canvas);

    public static void Remove(Canvas canvas) => Enabled.Remove(canvas);

    public static void Reset() => Enabled.Clear();

    /// <summary>Gives the canvases the size of the screen. Comes before anything that asks for places.</summary>
    public static void Fit()
    {
        for (var i = 0; i < Enabled.Count; i++)
        {
            Enabled[i].Fit();
        }
    }

    /// <summary>The canvases that this camera shows, in its present target.</summary>
    public static void Draw(Camera camera)
    {
        Sort();
        var target = camera.PixelRect;
        for (var i = 0; i < Enabled.Count; i++)
        {
            var canvas = Enabled[i];
            if (canvas.Drawer == canvas && canvas.IsShown && IsShownBy(camera, canvas))
            {
                canvas.Picture.Draw(canvas, camera, target);
            }
        }
    }

    /// <summary>The canvases that lie over the whole window.</summary>
    public static void DrawOverlay()
    {
        Sort();
        var target = new Rect(0, 0, Screen.Width, Screen.Height);
        Gpu.SetView(
            Matrix4x4.CreateScale(2f / Screen.Width, 2f / Screen.Height, 1) * Matrix4x4.CreateTranslation(-1, -1, 0),
            Vector3.Zero);
        for (var i = 0; i < Enabled.Count; i++)
        {
            var canvas = Enabled[i];
            if (canvas.Drawer == canvas && canvas.IsOverlay && canvas.IsShown)
            {
                canvas.Picture.Draw(canvas, null, target);
            }
        }
    }

    /// <summary>The foremost element that the pointer can hit there.</summary>
    public static Graphic? Raycast(Vector2 point, out Camera? camera)
    {
        Sort();
        for (var i = Enabled.Count - 1; i >= 0; i--)
        {
            var canvas = Enabled[i];
            camera = canvas.IsOverlay ? null : canvas.WorldCamera;
            if (canvas.Drawer == canvas && canvas.IsShown && (camera is null || camera.TargetTexture == null)
                && canvas.RectTransform.TryGetLocalPoint(point, camera, out var canvasPoint)
                && Raycast(canvas, point, canvasPoint, camera) is { } hit)
            {
                return hit;
            }
        }
        camera = null;
        return null;
    }

    private static Graphic? Raycast(Canvas canvas, Vector2 point, Vector2 canvasPoint, Camera? camera)
    {
        canvas.Picture.Arrange(canvas);
        var graphics = canvas.Picture.Graphics;
        for (var i = graphics.Count - 1; i >= 0; i--)
        {
            var graphic = graphics[i];
            if (graphic.RaycastTarget
                && (graphic.Clip is null || graphic.Clip.Area.Contains(canvasPoint))
                && graphic.NearCanvas!.GetComponent<GraphicRaycaster>() is { IsActiveAndEnabled: true } raycaster
                && graphic.Contains(canvasPoint, raycaster.IgnoreReversed)
                && (graphic.Group?.TakesPointer ?? true)
                && PassesFilters(graphic.Transform, canvas.Transform, point, camera))
            {
                return graphic;
            }
        }
        return null;
    }

    private static bool PassesFilters(Transform from, Transform to, Vector2 point, Camera? camera)
    {
        for (var t = from; t is not null && t != to; t = t.Parent)
        {
            var components = t.SceneObject.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is IRaycastFilter filter and not Behaviour { IsActiveAndEnabled: false } && !filter.CanHit(point, camera))
                {
                    return false;
                }
            }
        }
        return true;
    }

    private static bool IsShownBy(Camera camera, Canvas canvas) =>
        !canvas.IsOverlay
        && (camera.CullingMask & 1 << canvas.SceneObject.Layer) != 0
        && (canvas.Mode == CanvasMode.World || canvas.WorldCamera == camera);

    /// <summary>Brings the canvases into drawing order; what compares equal keeps its order.</summary>
    private static void Sort()
    {
        for (var i = 1; i < Enabled.Count; i++)
        {
            var canvas = Enabled[i];
            var to = i;
            for (; to > 0 && IsBehind(canvas, Enabled[to - 1]); to--)
            {
                Enabled[to] = Enabled[to - 1];
            }
            Enabled[to] = canvas;
        }
    }

    private static bool IsBehind(Canvas a, Canvas b)
    {
        if (a.IsOverlay != b.IsOverlay)
        {
            return b.IsOverlay;
        }
        if (!a.IsOverlay && a.WorldCamera != b.WorldCamera)
        {
            var (first, second) = (a.WorldCamera?.Depth ?? 0, b.WorldCamera?.Depth ?? 0);
            if (first != second)
            {
                return first < second;
            }
        }
        if (a.SortingOrder != b.SortingOrder)
        {
            return a.SortingOrder < b.SortingOrder;
        }
        return a.Root.PlaneDistance > b.Root.PlaneDistance;
    }
}
